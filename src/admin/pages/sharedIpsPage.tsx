import { useState } from 'preact/hooks';
import { AdminSection, DataTable, IpLink, Pager, StatusBadge } from '../kit/parts';
import { useAdminData, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { formatDateTime, formatInteger } from '../session/format';

interface SharedIpRow {
  ip: string;
  accountCount: number;
  lastSeenAt: string;
  blocked: boolean;
}

interface ListWish {
  page: number;
  sort: string;
  dir: 'asc' | 'desc';
}

function SharedIpsList({
  online,
  wish,
  setWish,
}: {
  online: boolean;
  wish: ListWish;
  setWish: (wish: ListWish) => void;
}) {
  const { page, sort, dir } = wish;
  const path = withQuery('/admin/api/shared-ips', { page, sort, dir, online: online ? '1' : undefined });
  const { data, failed } = useAdminData<{ rows: SharedIpRow[]; total: number; page: number; limit: number }>(path);
  if (failed) return <p>{lookupAdminText('sharedIps.loadFailed')}</p>;
  if (!data) return <p>{lookupAdminText('sharedIps.loading')}</p>;
  if (data.total === 0)
    return <p class="hint">{lookupAdminText(online ? 'sharedIps.onlineEmpty' : 'sharedIps.empty')}</p>;
  const accounts = lookupAdminText('sharedIps.colAccounts');
  return (
    <>
      <DataTable
        rows={data.rows}
        keyOf={({ ip }) => ip}
        sort={sort}
        dir={dir}
        onSort={(column) => setWish({ page: 1, sort: column, dir: column === sort && dir === 'desc' ? 'asc' : 'desc' })}
        columns={[
          {
            label: lookupAdminText('blockedIps.colIp'),
            cell: ({ ip, blocked }) => (
              <>
                <IpLink ip={ip} />{' '}
                {blocked && <StatusBadge variant="bad">{lookupAdminText('blockedIps.blockedBadge')}</StatusBadge>}
              </>
            ),
          },
          { id: 'accounts', label: accounts, cell: ({ accountCount }) => `${formatInteger(accountCount)} ${accounts}` },
          {
            id: 'last_seen',
            label: lookupAdminText('ipAssociations.colLastSeen'),
            cell: ({ lastSeenAt }) => formatDateTime(lastSeenAt),
          },
        ]}
      />
      {/* On a later page it also leads back, should the list have become shorter. */}
      {(data.total > data.limit || page > 1) && (
        <Pager {...data} layout="footer" onPage={(wanted) => setWish({ ...wish, page: wanted })} />
      )}
    </>
  );
}

export default function SharedIpsPage() {
  const [online, setOnline] = useState(false);
  const [wish, setWish] = useState<ListWish>({ page: 1, sort: 'accounts', dir: 'desc' });
  return (
    <AdminSection>
      <p class="hint">{lookupAdminText(online ? 'sharedIps.onlineDescription' : 'sharedIps.allDescription')}</p>
      <label class="toggle">
        <input
          type="checkbox"
          checked={online}
          onChange={({ currentTarget }) => {
            setOnline(currentTarget.checked);
            setWish({ ...wish, page: 1 });
          }}
        />
        {lookupAdminText('sharedIps.onlineOnly')}
      </label>
      <p class="warning">{lookupAdminText('sharedIps.warning')}</p>
      <SharedIpsList key={String(online)} online={online} wish={wish} setWish={setWish} />
    </AdminSection>
  );
}
