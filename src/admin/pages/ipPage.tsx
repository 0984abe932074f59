import { AccountBadges, AccountLink, AdminSection, DataTable, StatusBadge } from '../kit/parts';
import { useAdminData, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';
import { formatDateTime } from '../session/format';
import { type AdminRoute, adminRouteHref } from '../shell/route';
import { useNavigator } from '../shell/services';
import { useIpBlocking } from './blockedIpsPage';

interface IpAnswer {
  ip: string;
  blocked: boolean;
  rewardsBanned: boolean;
  accounts: {
    accountId: number;
    username: string;
    lastSeenAt: string;
    online: boolean;
    isAdmin: boolean;
    status: string;
    suspendedUntil: string | null;
  }[];
}

export default function IpPage({ route }: { route: AdminRoute }) {
  const { back } = useNavigator();
  const ip = route.ip ?? '';
  const { data, failed, reload } = useAdminData<IpAnswer>(withQuery('/admin/api/ip', { ip }));
  const { ask, dialog, unblock } = useIpBlocking(reload);
  return (
    <>
      <a href={adminRouteHref({ page: 'shared-ips' })} onClick={back}>
        {lookupAdminText('ipAssociations.back')}
      </a>
      <AdminSection
        titleContent={
          <>
            {ip}{' '}
            {data?.blocked && <StatusBadge variant="bad">{lookupAdminText('blockedIps.blockedBadge')}</StatusBadge>}{' '}
            {data?.rewardsBanned && (
              <StatusBadge variant="warn">{lookupAdminText('ipAssociations.rewardsBanned')}</StatusBadge>
            )}
          </>
        }
        hint={lookupAdminText('sharedIps.warning')}
      >
        {failed && <p>{lookupAdminText('ipAssociations.loadFailed')}</p>}
        {data &&
          adminSession.can('moderation.act') &&
          (!data.blocked && data.accounts.some(({ isAdmin }) => isAdmin) ? (
            <p class="hint">{lookupAdminText('blockedIps.adminProtected')}</p>
          ) : (
            <>
              {data.blocked && <p class="hint">{lookupAdminText('effect.unblock')}</p>}
              <button type="button" onClick={() => (data.blocked ? unblock(ip) : ask(ip))}>
                {lookupAdminText(data.blocked ? 'blockedIps.unblock' : 'blockedIps.add')}
              </button>
            </>
          ))}
        {data?.accounts.length === 0 && <p class="hint">{lookupAdminText('ipAssociations.empty')}</p>}
        {data && data.accounts.length > 0 && (
          <DataTable
            rows={data.accounts}
            keyOf={({ accountId }) => accountId}
            columns={[
              {
                label: lookupAdminText('characters.colAccount'),
                cell: ({ accountId, username, ...standing }) => (
                  <>
                    <AccountLink accountId={accountId} onChange={reload}>
                      {username}
                    </AccountLink>{' '}
                    <AccountBadges {...standing} />
                  </>
                ),
              },
              {
                label: lookupAdminText('ipAssociations.colLastSeen'),
                cell: ({ lastSeenAt }) => formatDateTime(lastSeenAt),
              },
            ]}
          />
        )}
      </AdminSection>
      {dialog}
    </>
  );
}
