import { useEffect, useRef, useState } from 'preact/hooks';
import { useAutoRefresh } from '../kit/autoRefresh';
import { classLabel, zoneLabel } from '../kit/labels';
import { AccountLink, AdminSection, type Column, DataTable, Pager, SearchBox, ToggleField } from '../kit/parts';
import { onlinePlayersRefreshMs, useAdminData } from '../kit/useAdminData';
import { adminFormatLocale, lookupAdminText } from '../language/adminText';
import type { OnlinePlayer, PlayerLocation } from '../records';
import { formatDurationShort, formatInteger } from '../session/format';
import { describeLocation, queryOnlinePlayers } from './onlinePlayers';

const REFRESH_KEY = 'quillmarch_admin_online_players_auto_refresh';
const TOOLTIP = { width: 260, height: 170, gap: 6 };
const labels = { class: classLabel, zone: zoneLabel };

/** Above its cell when there is no room below, and never out of the window. */
export function placeTooltip(cell: DOMRect, viewport: { width: number; height: number }) {
  const side = viewport.height - cell.bottom < TOOLTIP.height && cell.top > TOOLTIP.height ? 'above' : 'below';
  const wanted = viewport.width - cell.right;
  const right = Math.max(TOOLTIP.gap, Math.min(wanted, viewport.width - TOOLTIP.width - TOOLTIP.gap));
  const arrowRight = Math.max(10, wanted - right + cell.width / 2);
  const offset = side === 'above' ? viewport.height - cell.top + TOOLTIP.gap : cell.bottom + TOOLTIP.gap;
  return { side, right, arrowRight, offset };
}

interface LocationTooltipProps {
  location?: PlayerLocation | null;
  x: number;
  z: number;
  zone?: string | null;
}

export function LocationTooltip({ location = null, x, z, zone = null }: LocationTooltipProps) {
  const [place, setPlace] = useState<ReturnType<typeof placeTooltip> | null>(null);
  const cell = useRef<HTMLButtonElement>(null);
  const { secondary, details } = describeLocation(location, x, z, zone);
  const close = () => setPlace(null);
  const open = () =>
    cell.current &&
    setPlace(placeTooltip(cell.current.getBoundingClientRect(), { width: innerWidth, height: innerHeight }));
  useEffect(() => {
    if (!place) return;
    addEventListener('scroll', close, true);
    addEventListener('resize', close);
    return () => {
      removeEventListener('scroll', close, true);
      removeEventListener('resize', close);
    };
  }, [place !== null]);
  return (
    <>
      <button
        type="button"
        class="link"
        ref={cell}
        aria-label={details.join('. ')}
        onPointerEnter={open}
        onPointerLeave={close}
        onFocus={open}
        onBlur={close}
        onKeyDown={({ key }) => key === 'Escape' && close()}
      >
        {secondary}
      </button>
      {place && (
        <div
          class={`location-tooltip${place.side === 'above' ? ' above' : ''}`}
          style={{
            right: `${place.right}px`,
            '--arrow-right': `${place.arrowRight}px`,
            [place.side === 'above' ? 'bottom' : 'top']: `${place.offset}px`,
          }}
        >
          {details.map((line) => (
            <div key={line}>{line}</div>
          ))}
        </div>
      )}
    </>
  );
}

interface OnlinePlayersTableProps {
  players: readonly OnlinePlayer[];
  sort: string;
  dir?: 'asc' | 'desc';
  onSort?: (column: string) => void;
}

export function OnlinePlayersTable({ players, sort, dir = 'asc', onSort }: OnlinePlayersTableProps) {
  if (players.length === 0) return <p class="hint">{lookupAdminText('online.empty')}</p>;
  const columns: Column<OnlinePlayer>[] = [
    { id: 'name', label: lookupAdminText('online.colCharacter'), cell: ({ name }) => name },
    { id: 'class', label: lookupAdminText('online.colClass'), cell: (player) => classLabel(player.class) },
    { id: 'level', label: lookupAdminText('online.colLevel'), numeric: true, cell: ({ level }) => level },
    { id: 'zone', label: lookupAdminText('online.colZone'), cell: ({ zone }) => zoneLabel(zone) },
    {
      label: lookupAdminText('online.colPos'),
      cell: ({ location, x, z, zone }) => <LocationTooltip location={location} x={x} z={z} zone={zone} />,
    },
    { id: 'hp', label: lookupAdminText('online.colHp'), numeric: true, cell: ({ hp, maxHp }) => `${hp}/${maxHp}` },
    {
      id: 'session',
      label: lookupAdminText('online.colSession'),
      numeric: true,
      cell: ({ sessionSeconds }) => formatDurationShort(sessionSeconds),
    },
    {
      id: 'lastSave',
      label: lookupAdminText('online.colLastSave'),
      numeric: true,
      cell: ({ lastSaveSecondsAgo }) =>
        lookupAdminText('common.ago', { value: formatDurationShort(lastSaveSecondsAgo) }),
    },
    {
      id: 'account',
      label: lookupAdminText('online.colAcct'),
      numeric: true,
      cell: ({ accountId }) => <AccountLink accountId={accountId}>{formatInteger(accountId)}</AccountLink>,
    },
  ];
  return <DataTable rows={players} columns={columns} keyOf={({ pid }) => pid} sort={sort} dir={dir} onSort={onSort} />;
}

export default function OnlinePlayersPage() {
  const [autoRefresh, setAutoRefresh] = useAutoRefresh(REFRESH_KEY);
  const { data, failed, reload } = useAdminData<{ players: OnlinePlayer[] }>(
    '/admin/api/online',
    autoRefresh ? onlinePlayersRefreshMs : null,
  );
  const [{ query, sort, dir, page }, setList] = useState({
    query: '',
    sort: 'name',
    dir: 'asc' as 'asc' | 'desc',
    page: 1,
  });
  const players = data?.players ?? [];
  const view = queryOnlinePlayers(players, { query, sort, dir, page, locale: adminFormatLocale(), labels });
  const count =
    view.total === players.length
      ? lookupAdminText('onlinePlayers.count', { count: formatInteger(players.length) })
      : lookupAdminText('onlinePlayers.countFiltered', {
          shown: formatInteger(view.total),
          total: formatInteger(players.length),
        });
  return (
    <AdminSection>
      <div class="toolbar">
        <SearchBox
          value={query}
          placeholder={lookupAdminText('onlinePlayers.searchPlaceholder')}
          label={lookupAdminText('onlinePlayers.searchLabel')}
          onType={(text) => setList({ query: text, sort, dir, page: 1 })}
        />
        <span>{count}</span>
        <span class="hint">{lookupAdminText('onlinePlayers.sortHint')}</span>
        <ToggleField
          checked={autoRefresh}
          label={lookupAdminText('onlinePlayers.autoRefresh', { minutes: onlinePlayersRefreshMs / 60_000 })}
          onChange={(on) => setAutoRefresh(on, reload)}
        />
        <button type="button" onClick={reload}>
          {lookupAdminText('onlinePlayers.refresh')}
        </button>
        <Pager {...view} onPage={(wanted) => setList({ query, sort, dir, page: wanted })} />
      </div>
      {failed ? (
        <p>{lookupAdminText('onlinePlayers.loadFailed')}</p>
      ) : !data ? (
        <p>{lookupAdminText('onlinePlayers.loading')}</p>
      ) : players.length > 0 && view.total === 0 ? (
        <p class="hint">{lookupAdminText('onlinePlayers.filteredEmpty')}</p>
      ) : (
        <OnlinePlayersTable
          players={view.rows}
          sort={sort}
          dir={dir}
          onSort={(column) =>
            setList({ query, sort: column, dir: column === sort && dir === 'asc' ? 'desc' : 'asc', page: 1 })
          }
        />
      )}
    </AdminSection>
  );
}
