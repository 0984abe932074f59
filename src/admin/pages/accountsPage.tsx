import { AccountBadges, AccountLink, AdminSection, DataTable, Pager, SearchBox } from '../kit/parts';
import { useListing } from '../kit/useListing';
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
  const { data, failed, reload, sort, dir, sortBy, turnTo, typed, type } = useListing<AccountListing>(
    '/admin/api/accounts',
    'created_at',
  );
  return (
    <AdminSection>
      <div class="toolbar">
        <SearchBox value={typed} placeholder={lookupAdminText('accounts.searchPlaceholder')} onType={type} />
        {data && <Pager {...data} onPage={turnTo} />}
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
