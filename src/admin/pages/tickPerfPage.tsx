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
  // The first is the whole tick, and the others are its parts.
  const table = (rows: TickReport['stages']) => (
    <DataTable
      rows={rows}
      keyOf={({ stage }) => stage}
      columns={[
        { label: lookupAdminText('tickPerf.colStage'), cell: ({ stage }) => stage },
        figure('tickPerf.colMedian', 'median'),
        figure('tickPerf.colP95', 'p95'),
        figure('tickPerf.colWorst', 'worst'),
      ]}
    />
  );
  return (
    <AdminSection
      title={lookupAdminText('tickPerf.title')}
      hint={lookupAdminText('tickPerf.hint', { count: formatInteger(data?.ticks ?? 0) })}
    >
      {failed && <p>{lookupAdminText('tickPerf.loadFailed')}</p>}
      {data && (
        <>
          {table(data.stages.slice(0, 1))}
          <details>
            <summary>{lookupAdminText('tickPerf.stages')}</summary>
            {table(data.stages.slice(1))}
          </details>
        </>
      )}
    </AdminSection>
  );
}
