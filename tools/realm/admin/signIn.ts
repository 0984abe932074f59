import { type AdminRole, isAdminRole } from '../../../src/admin/rights';
import { credentials, identify } from '../routes/signingIn/proof';
import type { Account } from '../store/accounts';
import { type AdminCall, AdminRefusal, accountIn, adminRoute, reasonOrNone, recorded, shortWords } from './adminRoute';

/** What the console needs to know of who works it, and of the realm, before it shows anything. */
const whoAmI = ({ store, dailyRewards }: AdminCall, { id, username }: Account) => ({
  username,
  ...(store.accounts.rightsOf(id) ?? { roles: [], permissions: [] }),
  dailyRewards: dailyRewards.enabled,
});

function knownRole(name: string): AdminRole {
  if (!isAdminRole(name)) throw new AdminRefusal(400, 'There is no such role.');
  return name;
}

export const adminSignInRoutes = [
  adminRoute('POST login', 'open', credentials, async (call) => {
    const { store, address } = call;
    const account = await identify(
      { ...call, realm: call.realms.names[0], wantsPage: false },
      ({ id }) => store.accounts.rightsOf(id) !== null,
    );
    if (!account) return { twoFactorRequired: true };
    store.accounts.noteSignIn(account.id, address);
    return { token: store.tokens.issue('admin', account.id), ...whoAmI(call, account), twoFactorRequired: false };
  }),

  adminRoute('GET me', 'staff', null, (call) => whoAmI(call, call.admin)),

  adminRoute('POST logout', 'staff', null, ({ store, tokenId }) => store.tokens.end(tokenId)),

  adminRoute('GET staff', 'staff.view', null, ({ store }) => ({ staff: store.accounts.staff() })),

  adminRoute(
    'POST staff/grant',
    'staff.manage',
    { username: shortWords, role: shortWords, reason: reasonOrNone },
    (call) => {
      const { body, store } = call;
      const role = knownRole(body.role);
      const account = store.accounts.byName(body.username);
      if (!account) throw new AdminRefusal(404, 'There is no such account.');
      recorded(call, { action: 'grant_role', accountId: account.id, subject: role, reason: body.reason }, () =>
        store.accounts.grant(account.id, role),
      );
      call.realms.reviewWatchers();
    },
  ),

  adminRoute('POST staff/:id/revoke', 'staff.manage', { role: shortWords, reason: reasonOrNone }, (call) => {
    const { body, store } = call;
    const { id } = accountIn(call);
    const role = knownRole(body.role);
    const admins = store.accounts.staff().filter((one) => one.role === 'admin');
    if (role === 'admin' && admins.length === 1 && admins[0].accountId === id)
      throw new AdminRefusal(409, 'The last administrator keeps the role.');
    recorded(call, { action: 'revoke_role', accountId: id, subject: role, reason: body.reason }, () =>
      store.accounts.revoke(id, role),
    );
    call.realms.reviewWatchers();
  }),
];
