// What the pages are put together from.
import type { ComponentChildren } from 'preact';
import { useEffect, useId } from 'preact/hooks';
import { lookupAdminText } from '../language/adminText';
import { formatDateTime, formatInteger, formatRelativeTime } from '../session/format';
import { adminRouteHref } from '../shell/route';
import { useAccountDetail, useNavigator } from '../shell/services';

interface AdminSectionProps {
  title?: string;
  titleContent?: ComponentChildren;
  hint?: string;
  children: ComponentChildren;
}

export function AdminSection({ title, titleContent, hint, children }: AdminSectionProps) {
  return (
    <section class="card">
      {(title || titleContent) && (
        <header>
          <h2>{titleContent ?? title}</h2>
          {hint && <p class="hint">{hint}</p>}
        </header>
      )}
      {children}
    </section>
  );
}

export type BadgeVariant = 'neutral' | 'success' | 'warn' | 'bad' | 'admin';

interface StatusBadgeProps {
  variant?: BadgeVariant;
  size?: 'medium' | 'compact';
  children: ComponentChildren;
}

export function StatusBadge({ variant, size, children }: StatusBadgeProps) {
  return <span class={['badge', variant, size].filter(Boolean).join(' ')}>{children}</span>;
}

/** When a character was last here, as the cell of a table. */
export const lastPlayedCell = ({ online, lastPlayedAt }: { online: boolean; lastPlayedAt: string | null }) =>
  online ? (
    <StatusBadge variant="success">{lookupAdminText('moderation.badgeOnline')}</StatusBadge>
  ) : (
    formatRelativeTime(lastPlayedAt)
  );

interface AccountBadgesProps {
  isAdmin?: boolean;
  isAi?: boolean;
  isStreamer?: boolean;
  online?: boolean;
  suspendedUntil?: string | null;
  size?: 'medium' | 'compact';
  status?: string;
}

export function AccountBadges(props: AccountBadgesProps) {
  const { isAdmin, isAi, isStreamer, online, suspendedUntil = null, size = 'compact', status } = props;
  const badge = (shown: boolean | undefined, variant: BadgeVariant, text: string) =>
    shown && (
      <StatusBadge variant={variant} size={size}>
        {text}
      </StatusBadge>
    );
  return (
    <span class="badges">
      {badge(isAdmin, 'admin', lookupAdminText('accounts.badgeAdmin'))}
      {badge(isAi, 'neutral', lookupAdminText('accounts.badgeAi'))}
      {badge(isStreamer, 'success', lookupAdminText('accounts.badgeStreamer'))}
      {badge(online, 'success', lookupAdminText('moderation.badgeOnline'))}
      {badge(status === 'banned', 'bad', lookupAdminText('accounts.badgeBanned'))}
      {badge(
        status === 'suspended',
        'warn',
        lookupAdminText('detail.suspendedUntil', { value: formatDateTime(suspendedUntil) }),
      )}
      {badge(status === 'active', 'neutral', lookupAdminText('detail.statusActive'))}
    </span>
  );
}

interface PagerProps {
  total: number;
  page: number;
  limit: number;
  layout?: 'inline' | 'footer';
  onPage: (page: number) => void;
}

/** Of a list that has become shorter it turns back to the last page that there still is. */
export function Pager({ total, page, limit, layout = 'inline', onPage }: PagerProps) {
  const pages = Math.max(1, Math.ceil(total / limit));
  useEffect(() => {
    if (page > pages) onPage(pages);
  }, [page, pages]);
  const values = { page: formatInteger(page), pages: formatInteger(pages), total: formatInteger(total) };
  return (
    <nav class={`pagination ${layout}`} aria-label={lookupAdminText('accounts.paginationLabel')}>
      <button type="button" disabled={page <= 1} onClick={() => onPage(page - 1)}>
        {lookupAdminText('accounts.prev')}
      </button>
      <span>{lookupAdminText('accounts.pager', values)}</span>
      <button type="button" disabled={page >= pages} onClick={() => onPage(page + 1)}>
        {lookupAdminText('accounts.next')}
      </button>
    </nav>
  );
}

interface ToggleFieldProps {
  checked: boolean;
  label: string;
  onChange: (checked: boolean) => void;
}

export function ToggleField({ checked, label, onChange }: ToggleFieldProps) {
  return (
    <label class="toggle">
      <input
        type="checkbox"
        role="switch"
        aria-checked={checked}
        checked={checked}
        onChange={(event) => onChange(event.currentTarget.checked)}
      />
      {label}
    </label>
  );
}

interface SearchBoxProps {
  value: string;
  placeholder: string;
  label?: string;
  onType: (text: string) => void;
}

export function SearchBox({ value, placeholder, label = placeholder, onType }: SearchBoxProps) {
  return (
    <input
      type="search"
      value={value}
      placeholder={placeholder}
      aria-label={label}
      onInput={(event) => onType(event.currentTarget.value)}
    />
  );
}

export function Field({ label, children }: { label: string; children: (id: string) => ComponentChildren }) {
  const id = useId();
  return (
    <div class="field">
      <label for={id}>{label}</label>
      {children(id)}
    </div>
  );
}

/** Opens the account's detail over the page. */
export function AccountLink({
  accountId,
  children,
  onChange,
}: {
  accountId: number;
  children: ComponentChildren;
  onChange?: () => void;
}) {
  const detail = useAccountDetail();
  return (
    <button type="button" class="link" onClick={() => detail.open(accountId, onChange)}>
      {children}
    </button>
  );
}

export function IpLink({ ip }: { ip: string }) {
  const { navigate } = useNavigator();
  const route = { page: 'ip', ip } as const;
  return (
    <a href={adminRouteHref(route)} onClick={(event) => navigate(event, route)}>
      {ip}
    </a>
  );
}

export function GuildLink({ guildId, children }: { guildId: number; children: ComponentChildren }) {
  const { navigate } = useNavigator();
  const route = { page: 'guilds', guildId } as const;
  return (
    <a href={adminRouteHref(route)} onClick={(event) => navigate(event, route)}>
      {children}
    </a>
  );
}

export interface Column<Row> {
  /** What a click on the heading sorts by. */
  id?: string;
  label: string;
  numeric?: boolean;
  cell: (row: Row) => ComponentChildren;
}

interface DataTableProps<Row> {
  columns: readonly Column<Row>[];
  rows: readonly Row[];
  keyOf: (row: Row) => string | number;
  sort?: string;
  dir?: 'asc' | 'desc';
  onSort?: (column: string) => void;
  onChoose?: (row: Row) => void;
}

const ARROWS = { asc: ' ▲', desc: ' ▼' };

export function DataTable<Row>({ columns, rows, keyOf, sort, dir = 'asc', onSort, onChoose }: DataTableProps<Row>) {
  return (
    <div class="table-scroll">
      <table>
        <thead>
          <tr>
            {columns.map(({ id, label, numeric }) => {
              const isSorted = id !== undefined && id === sort;
              const order = dir === 'asc' ? 'ascending' : 'descending';
              return (
                <th
                  key={label}
                  class={[numeric && 'num', onSort && id && 'sortable'].filter(Boolean).join(' ')}
                  aria-sort={onSort && id ? (isSorted ? order : 'none') : undefined}
                >
                  {onSort && id ? (
                    <button type="button" onClick={() => onSort(id)}>
                      {label}
                      {isSorted && ARROWS[dir]}
                    </button>
                  ) : (
                    label
                  )}
                </th>
              );
            })}
          </tr>
        </thead>
        <tbody>
          {rows.map((row) => (
            <tr key={keyOf(row)} class={onChoose ? 'choosable' : ''} onClick={onChoose && (() => onChoose(row))}>
              {columns.map(({ label, numeric, cell }) => (
                <td key={label} class={numeric ? 'num' : ''}>
                  {cell(row)}
                </td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}
