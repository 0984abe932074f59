import { refusals } from '../../../../src/game/session/api/refusals';
import { hashPassword } from '../../store/passwords';
import { soundPassword } from '../accountFields';
import { type Call, openRoute, Refusal, route, text } from '../route';
import { closeEndedSessions, requirePassword, requireSession } from './proof';

/** Whoever knew the old one is out, but for the session that made the change. */
function replacePassword(call: Call, accountId: number, hash: string, keptSessionId: number | null): void {
  const { db, accounts, tokens } = call.store;
  db.transaction(() => {
    accounts.setPasswordHash(accountId, hash);
    tokens.endAll(accountId, keptSessionId);
  });
  closeEndedSessions(call, accountId);
}

export const passwordRoutes = [
  route('POST account/password', { currentPassword: text, newPassword: text }, async (call) => {
    const password = soundPassword(call.body.newPassword);
    await requirePassword(call, call.body.currentPassword, refusals.currentPassword);
    const hash = await hashPassword(password, call);
    requireSession(call);
    replacePassword(call, call.account.id, hash, call.sessionId);
  }),

  // The answer is the same for every name.
  openRoute('POST password/forgot', { username: text }, ({ body, store, mail, link }) => {
    const account = store.accounts.byName(body.username.trim());
    if (!account?.email || account.deactivatedAt !== null) return;
    // Nobody can fill another's mailbox, or end the links in it by asking for new ones.
    if (store.tokens.hasMost(account.id, 'passwordReset')) return;
    mail.send('passwordReset', account, link(`/?reset=${store.tokens.issue('passwordReset', account.id)}`));
  }),

  // The second factor stays on: a way into somebody's mail must not be enough.
  openRoute('POST password/reset', { token: text, password: text }, async (call) => {
    const owner = () => {
      const accountId = call.store.tokens.find('passwordReset', call.body.token)?.accountId;
      if (!accountId) throw new Refusal(400, refusals.invalidLink);
      return accountId;
    };
    owner();
    const hash = await hashPassword(soundPassword(call.body.password), call);
    // Asked again, since another call may have used the link meanwhile.
    const accountId = owner();
    replacePassword(call, accountId, hash, null);
    // The link had gone there.
    call.store.accounts.confirmEmail(accountId);
  }),
];
