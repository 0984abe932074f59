import type { AccountSummary } from '../../../src/game/session/api/records';
import { refusals } from '../../../src/game/session/api/refusals';
import { lookOf } from '../store/characterStore';
import type { Store } from '../store/store';
import { recordIn } from '../store/storedJson';
import { soundEmail } from './accountFields';
import { inPieces } from './longAnswer';
import { plainPage } from './plainPage';
import { openRoute, Refusal, route, text } from './route';
import { closeEndedSessions, requirePassword } from './signingIn/proof';

/** Of a route that writes one each time. */
const LETTERS_AN_HOUR = 10;

const sameText = (a: string, b: string): boolean => a.trim().toLowerCase() === b.toLowerCase();

const noticePage = (status: number, sentence: string): Response =>
  plainPage(status, `<p>${sentence}</p><a href="/" style="color:#e2b95b">To the game</a>`);

/** His own lists alone: that he stands on another's is that player's business. */
function tiesOf({ people, guilds, cards }: Store, id: number) {
  const [friends, ignored, blocked] = (['friend', 'ignored', 'blocked'] as const).map((tie) =>
    people.tiedTo(id, tie).map(({ name }) => name),
  );
  return { friends, ignored, blocked, guild: guilds.of(id)?.name ?? null, card: cards.slugOf(id) ?? null };
}

export const accountRoutes = [
  route(
    'GET account',
    null,
    ({ account, store }): AccountSummary => ({
      username: account.username,
      email: account.email,
      createdAt: new Date(account.createdAt).toISOString(),
      characterCount: store.characters.ofAccount(account.id).length,
      twoFactorEnabled: store.secondFactors.stateOf(account.id) === 'on',
    }),
  ),

  route(
    'GET account/export',
    null,
    ({ account, store, mail, now }) => {
      function* characters() {
        for (const character of store.characters.ofAccount(account.id)) {
          const { id, name, cls, level, realm, createdAt, lastPlayedAt, saved, barLayout } = character;
          const kept = { look: lookOf(character), saved: recordIn(saved), barLayout: recordIn(barLayout) };
          yield { id, name, class: cls, level, realm, createdAt, lastPlayedAt, ...kept, ...tiesOf(store, id) };
        }
      }
      const twoFactorEnabled = store.secondFactors.stateOf(account.id) === 'on';
      mail.send('dataExported', account);
      return inPieces({
        exportedAt: () => new Date(now()).toISOString(),
        account: () => ({ ...store.accounts.exportOf(account.id), twoFactorEnabled }),
        community: () => ({
          ...store.profiles.of(account.id),
          swag: store.profiles.memberOf(account.id).claimedSwagIds,
        }),
        characters,
        bugReports: () => store.bugReports.exportOf(account.id),
        playerReports: () => store.playerReports.exportOf(account.id),
        stoppedMessages: () => store.chatFilter.incidentsOf(account.id, -1),
        performanceReports: () => store.perfReports.exportOf(account.id),
        wallet: () => store.wallets.linkedTo(account.id),
        sorvium: () => store.sorvium.exportOf(account.id),
        dailyRewards: () => store.rewards.exportOf(account.id),
        maps: () => store.maps.ofAccount(account.id),
        models: () => store.maps.assetsOf(account.id),
      });
    },
    { hourlyLimit: LETTERS_AN_HOUR },
  ),

  route(
    'POST account/email',
    { password: text, email: text },
    async (call) => {
      const { account, body, store, mail, link } = call;
      const email = soundEmail(body.email);
      await requirePassword(call, body.password);
      if (sameText(email, account.email)) throw new Refusal(400, refusals.emailUnchanged);
      // It ends an earlier one, whose link may have gone to a mistyped address.
      const token = store.tokens.issue('emailChange', account.id, email);
      mail.send('confirmEmail', { ...account, email }, link(`/api/account/email/confirm?token=${token}`));
      mail.send('emailChanging', account, email);
    },
    { hourlyLimit: LETTERS_AN_HOUR },
  ),

  openRoute('GET account/email/confirm', null, ({ query, store, wantsPage }) => {
    const changed = store.db.transaction(() => {
      const wish = store.tokens.redeem('emailChange', query.token ?? '');
      if (!wish?.accountId) return false;
      store.accounts.setEmail(wish.accountId, wish.subject, true);
      // Those went to the old address.
      store.tokens.endKind(wish.accountId, 'passwordReset');
      return true;
    });
    if (wantsPage)
      return changed
        ? noticePage(200, 'Your email address has been changed.')
        : noticePage(400, 'This link is invalid or has expired.');
    if (!changed) throw new Refusal(400, refusals.invalidLink);
  }),

  route('POST account/email/initial', { email: text }, ({ account, body, store }) => {
    if (account.email) throw new Refusal(409, refusals.emailAlreadySet);
    store.accounts.setEmail(account.id, soundEmail(body.email));
  }),

  route('POST account/deactivate', { username: text, password: text }, async (call) => {
    const { account, body, store, realms } = call;
    if (!sameText(body.username, account.username)) throw new Refusal(400, refusals.usernameMismatch);
    await requirePassword(call, body.password);
    if (realms.hasInWorld(account.id)) throw new Refusal(409, refusals.charactersOnline);
    if (store.characters.ofAccount(account.id).some(({ id }) => store.guilds.leadsOthers(id)))
      throw new Refusal(409, refusals.accountLeadsGuild);
    store.db.transaction(() => {
      store.accounts.deactivate(account.id);
      store.tokens.endAll(account.id);
    });
    closeEndedSessions(call, account.id);
  }),
];
