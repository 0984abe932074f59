import { useAutoRefresh } from '../kit/autoRefresh';
import { BarChart } from '../kit/charts';
import { AdminSection, ToggleField } from '../kit/parts';
import { statsRefreshMs, useAdminData } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import type { CalibrationHistogram } from '../records';
import { formatDecimal } from '../session/format';
import { histogramBars, histogramPercentile } from './histogram';

const REFRESH_KEY = 'quillmarch_admin_calibration_auto_refresh';

interface Calibration {
  histograms: CalibrationHistogram[];
}

const numberText = (value: number | null): string => (value === null ? '-' : formatDecimal(value, 1));

export function calibrationExport(answer: Calibration): { name: string; json: string } {
  const at = new Date().toISOString().replace(/[:.]/g, '-');
  return { name: `detection-calibration-${at}.json`, json: JSON.stringify(answer, null, 2) };
}

function download(answer: Calibration): void {
  const { name, json } = calibrationExport(answer);
  const address = URL.createObjectURL(new Blob([json], { type: 'application/json' }));
  const link = Object.assign(document.createElement('a'), { href: address, download: name });
  try {
    document.body.append(link);
    link.click();
  } finally {
    link.remove();
    URL.revokeObjectURL(address);
  }
}

function Histogram({ histogram }: { histogram: CalibrationHistogram }) {
  const { id, count, sum, min, max } = histogram;
  const statistics = [
    ['calibration.statMin', min],
    ['calibration.statP50', histogramPercentile(histogram, 0.5)],
    ['calibration.statP95', histogramPercentile(histogram, 0.95)],
    ['calibration.statP99', histogramPercentile(histogram, 0.99)],
    ['calibration.statMax', max],
    ['calibration.statMean', count > 0 ? sum / count : null],
  ] as const;
  return (
    <section>
      <h3>
        {id} <small>{lookupAdminText('calibration.samples', { count: numberText(count) })}</small>
      </h3>
      <BarChart points={histogramBars(histogram)} />
      <dl class="inline">
        {statistics.map(([label, value]) => (
          <div key={label}>
            <dt>{lookupAdminText(label)}</dt>
            <dd>{numberText(value)}</dd>
          </div>
        ))}
      </dl>
    </section>
  );
}

export default function DetectionCalibrationPage() {
  const [autoRefresh, setAutoRefresh] = useAutoRefresh(REFRESH_KEY);
  const { data, failed, reload } = useAdminData<Calibration>(
    '/admin/api/detection-calibration',
    autoRefresh ? statsRefreshMs : null,
  );
  return (
    <AdminSection>
      <p class="hint">{lookupAdminText('calibration.description')}</p>
      <div class="toolbar">
        <button type="button" disabled={!data} onClick={() => data && download(data)}>
          {lookupAdminText('calibration.downloadJson')}
        </button>
        <ToggleField
          checked={autoRefresh}
          label={lookupAdminText('calibration.autoRefresh', { seconds: statsRefreshMs / 1000 })}
          onChange={(on) => setAutoRefresh(on, reload)}
        />
      </div>
      {failed ? (
        <p>{lookupAdminText('calibration.loadFailed')}</p>
      ) : !data ? (
        <p>{lookupAdminText('calibration.loading')}</p>
      ) : data.histograms.length === 0 ? (
        <p class="hint">{lookupAdminText('calibration.empty')}</p>
      ) : (
        <div class="columns">
          {data.histograms.map((histogram) => (
            <Histogram key={histogram.id} histogram={histogram} />
          ))}
        </div>
      )}
    </AdminSection>
  );
}
