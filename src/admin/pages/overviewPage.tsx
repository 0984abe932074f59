import { BarChart, LineChart } from '../kit/charts';
import { AdminSection } from '../kit/parts';
import { statsRefreshMs, useAdminData } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { formatBytes, formatChartLabel, formatDurationShort, formatInteger } from '../session/format';

interface Overview {
  playersOnline: number;
  accounts: number;
  characters: number;
  openReports: number;
  uptimeSeconds: number;
  memoryBytes: number;
  visitors: { page: string; count: number }[];
  population: { at: string; players: number }[];
  registrations: { at: string; accounts: number }[];
}

export default function OverviewPage() {
  const { data, failed } = useAdminData<Overview>('/admin/api/overview', statsRefreshMs);
  if (!data) return <p>{lookupAdminText(failed ? 'overview.loadFailed' : 'overview.loading')}</p>;
  const figures = [
    ['overview.playersOnline', formatInteger(data.playersOnline)],
    ['overview.openReports', formatInteger(data.openReports)],
    ['overview.accounts', formatInteger(data.accounts)],
    ['overview.characters', formatInteger(data.characters)],
    ['overview.uptime', formatDurationShort(data.uptimeSeconds)],
    ['overview.memory', formatBytes(data.memoryBytes)],
  ] as const;
  return (
    <>
      <dl class="figures">
        {figures.map(([label, value]) => (
          <div key={label} class="card">
            <dt>{lookupAdminText(label)}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      <div class="columns">
        <AdminSection title={lookupAdminText('overview.population')}>
          <LineChart
            points={data.population.map(({ at, players }) => ({ label: formatChartLabel(at, 'hour'), value: players }))}
          />
        </AdminSection>
        <AdminSection title={lookupAdminText('overview.registrations')}>
          <BarChart
            points={data.registrations.map(({ at, accounts }) => ({
              label: formatChartLabel(at, 'day'),
              value: accounts,
            }))}
          />
        </AdminSection>
      </div>
      <AdminSection title={lookupAdminText('overview.visitors')}>
        {data.visitors.length === 0 && <p class="hint">{lookupAdminText('overview.noVisitors')}</p>}
        <dl>
          {data.visitors.map(({ page, count }) => (
            <div key={page}>
              <dt>{page}</dt>
              <dd>{formatInteger(count)}</dd>
            </div>
          ))}
        </dl>
      </AdminSection>
    </>
  );
}
