import { type ConfirmRow, row } from '../actions/pendingAction';
import { useAdminData, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';

/** Whoever has signed in from an address is shut out with it, so a block names them first. */
export function useAccountsAt(ip: string): ConfirmRow {
  const { data, failed } = useAdminData<{ accounts: { username: string }[] }>(withQuery('/admin/api/ip', { ip }));
  const names = data?.accounts.map(({ username }) => username).join(', ');
  const none = lookupAdminText(data ? 'ipAssociations.empty' : failed ? 'ipAssociations.loadFailed' : 'detail.loading');
  return row('overview.accounts', names || none);
}
