// Signing in to the desktop app: the browser, which is signed in, gets a code, and hands it to the app in a link.
import { refusals } from '../../../../src/game/session/api/refusals';
import { openRoute, Refusal, route, textOrNone } from '../route';
import { beginSession } from './proof';

export const desktopLoginRoutes = [
  route('POST desktop-login/code', null, ({ store, account }) => ({
    code: store.tokens.issue('desktopLogin', account.id),
  })),

  openRoute('POST desktop-login/exchange', { code: textOrNone }, (call) => {
    const { accounts, tokens } = call.store;
    const { accountId } = tokens.redeem('desktopLogin', call.body.code) ?? {};
    const account = accountId ? accounts.byId(accountId) : undefined;
    if (!account) throw new Refusal(400, refusals.desktopCode);
    return beginSession(call, account);
  }),
];
