import { AdminSection, DataTable } from '../kit/parts';
import { statsRefreshMs, useAdminData } from '../kit/useAdminData';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import { formatDecimal, formatInteger } from '../session/format';

interface TickReport {
  ticks: number;
  stages: { stage: string; median: number; p95: number; worst: number }[];
}

export default function TickPerfPage() {
  const { data, failed } = useAdminData<TickReport>('/admin/api/tick-perf', statsRefreshMs);
  const figure = (key: AdminTextKey, of: 'median' | 'p95' | 'worst') => ({
    label: lookupAdminText(key),
    numeric: true,
    cell: (row: TickReport['stages'][number]) => formatDecimal(row[of], 3),
  });
  return (
    <AdminSection
      title={lookupAdminText('tickPerf.title')}
      hint={lookupAdminText('tickPerf.hint', { count: formatInteger(data?.ticks ?? 0) })}
    >
      {failed && <p>{lookupAdminText('tickPerf.loadFailed')}</p>}
      {data && (
        <DataTable
          rows={data.stages}
          keyOf={({ stage }) => stage}
          columns={[
            { label: lookupAdminText('tickPerf.colStage'), cell: ({ stage }) => stage },
            figure('tickPerf.colMedian', 'median'),
            figure('tickPerf.colP95', 'p95'),
            figure('tickPerf.colWorst', 'worst'),
          ]}
        />
      )}
    </AdminSection>
  );
}
