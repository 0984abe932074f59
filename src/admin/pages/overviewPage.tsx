import { BarChart, LineChart } from '../kit/charts';
import { AdminSection, StatusBadge } from '../kit/parts';
import { statsRefreshMs, useAdminData } from '../kit/useAdminData';
import { type AdminTextKey, lookupAdminText } from '../language/adminText';
import type { RealmHealth } from '../records';
import { formatBytes, formatChartLabel, formatDurationShort, formatInteger } from '../session/format';

interface Overview {
  health: RealmHealth;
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

/** For a day of the realm's, which is one of UTC: read as an instant, it is the day before in all of America. */
const dayLabel = (iso: string): string => formatChartLabel(`${iso.slice(0, 10)}T00:00`, 'day');

function HealthLine({ health: { disk, copy, tick } }: Pick<Overview, 'health'>) {
  const isWell = disk.isWell && copy.isWell && tick.isWell;
  const figure = (label: AdminTextKey, part: { isWell: boolean }, value: string | null) => (
    <StatusBadge variant={!part.isWell ? 'bad' : value ? 'success' : 'neutral'} size="medium">
      {lookupAdminText(label, { value: value ?? lookupAdminText('common.emptyValue') })}
    </StatusBadge>
  );
  return (
    <p class="card health">
      <b>{lookupAdminText(isWell ? 'overview.well' : 'overview.unwell')}</b>
      {figure('overview.freeDisk', disk, disk.freeBytes === null ? null : formatBytes(disk.freeBytes))}
      {figure('overview.lastCopy', copy, copy.day && dayLabel(copy.day))}
      {figure('overview.slowestTick', tick, formatInteger(tick.worstMs))}
    </p>
  );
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
      {/* Of a realm that is down, the last answer would go on saying that it is well. */}
      {failed ? (
        <p class="card health">
          <b>{lookupAdminText('overview.loadFailed')}</b>
        </p>
      ) : (
        <HealthLine health={data.health} />
      )}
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
              label: dayLabel(at),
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
