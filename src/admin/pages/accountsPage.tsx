import { useState } from 'preact/hooks';
import { AccountBadges, AccountLink, AdminSection, DataTable, Pager, SearchBox } from '../kit/parts';
import { useAdminData, useSearch, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { formatDateTime, formatRelativeTime } from '../session/format';

interface AccountListing {
  id: number;
  username: string;
  createdAt: string;
  lastLogin: string | null;
  characterCount: number;
  isAdmin: boolean;
  isAi: boolean;
  isStreamer: boolean;
  online: boolean;
  deactivated: boolean;
  status: string;
  suspendedUntil: string | null;
}

export default function AccountsPage() {
  const [{ sort, dir, page }, setList] = useState({ sort: 'created_at', dir: 'desc' as 'asc' | 'desc', page: 1 });
  const { typed, search, type } = useSearch(() => setList((before) => ({ ...before, page: 1 })));
  const path = withQuery('/admin/api/accounts', { page, search, sort, dir });
  const { data, failed, reload } = useAdminData<{ rows: AccountListing[]; total: number; page: number; limit: number }>(
    path,
  );
  const sortBy = (column: string) =>
    setList({ sort: column, dir: column === sort && dir === 'desc' ? 'asc' : 'desc', page: 1 });
  return (
    <AdminSection>
      <div class="toolbar">
        <SearchBox value={typed} placeholder={lookupAdminText('accounts.searchPlaceholder')} onType={type} />
        {data && <Pager {...data} onPage={(wanted) => setList({ sort, dir, page: wanted })} />}
      </div>
      {failed && <p>{lookupAdminText('accounts.loadFailed')}</p>}
      {data?.rows.length === 0 && <p class="hint">{lookupAdminText('accounts.empty')}</p>}
      {data && data.rows.length > 0 && (
        <DataTable
          rows={data.rows}
          keyOf={({ id }) => id}
          sort={sort}
          dir={dir}
          onSort={sortBy}
          columns={[
            { id: 'id', label: lookupAdminText('characters.colId'), numeric: true, cell: ({ id }) => id },
            {
              id: 'username',
              label: lookupAdminText('characters.colAccount'),
              cell: ({ id, username }) => (
                <AccountLink accountId={id} onChange={reload}>
                  {username}
                </AccountLink>
              ),
            },
            { label: lookupAdminText('moderation.colStatus'), cell: (account) => <AccountBadges {...account} /> },
            {
              label: lookupAdminText('moderation.colCharacters'),
              numeric: true,
              cell: ({ characterCount }) => characterCount,
            },
            {
              id: 'created_at',
              label: lookupAdminText('characters.colCreated'),
              cell: ({ createdAt }) => formatDateTime(createdAt),
            },
            { label: lookupAdminText('accounts.colLastLogin'), cell: ({ lastLogin }) => formatRelativeTime(lastLogin) },
          ]}
        />
      )}
    </AdminSection>
  );
}
