// Signing in through an outside service. One whom it vouches for, but who has no account yet, gets a link token, and
// with that either makes an account or joins the identity to one that he has.
import { randomInt } from 'node:crypto';
import { refusals } from '../../../src/game/session/api/refusals';
import type { Account } from '../store/accounts';
import { beginSession, credentials, identify } from './proof';
import { type Call, openRoute, Refusal, type Route, text, textOrNone } from './route';

export interface IdentityProvider {
  /** As in its routes: `auth/<name>`. */
  name: string;
  /** Whom the token stands for, the same at every sign-in; null for one that it doesn't vouch for. */
  subjectOf(identityToken: string): string | null;
}

interface Identity {
  provider: string;
  subject: string;
  /** Offered as his user name. */
  username: string;
}

/** Short enough to take four digits when it is taken. */
function usernameFrom(displayName: string): string {
  const name = displayName.normalize('NFKD').trim().replace(/\s+/g, '_').replace(/\W/g, '').slice(0, 20);
  return name.length >= 3 ? name : 'Traveller';
}

function createAccount({ store }: Call, username: string): Account {
  let account = store.accounts.create({ username, passwordHash: null });
  for (let tries = 0; !account && tries < 20; tries++)
    account = store.accounts.create({ username: username + randomInt(1000, 10_000), passwordHash: null });
  if (!account) throw new Refusal(409, refusals.usernameTaken);
  return account;
}

export function identityRoutes({ name: provider, subjectOf }: IdentityProvider): Route[] {
  function waitingIdentity({ store, body }: Call<{ linkToken: string }>): Identity {
    const found = store.tokens.find('identityLink', body.linkToken);
    const identity: Identity | undefined = found && JSON.parse(found.subject);
    if (identity?.provider !== provider) throw new Refusal(400, refusals.invalidLink);
    return identity;
  }

  function link(call: Call<{ linkToken: string }>, accountFor: (identity: Identity) => Account) {
    const { db, accounts, tokens } = call.store;
    return db.transaction(() => {
      const identity = waitingIdentity(call);
      const account = accountFor(identity);
      if (!accounts.linkIdentity(account.id, provider, identity.subject)) throw new Refusal(400, refusals.invalidLink);
      tokens.redeem('identityLink', call.body.linkToken);
      return beginSession(call, account);
    });
  }

  return [
    openRoute(`POST auth/${provider}`, { identityToken: text, displayName: textOrNone }, (call) => {
      const { body, store } = call;
      const subject = subjectOf(body.identityToken);
      if (!subject) throw new Refusal(401, refusals.verificationFailed);
      const account = store.accounts.byIdentity(provider, subject);
      if (account) return beginSession(call, account);
      const identity: Identity = { provider, subject, username: usernameFrom(body.displayName) };
      const linkToken = store.tokens.issue('identityLink', null, JSON.stringify(identity));
      return { choose: true, linkToken, username: identity.username };
    }),

    openRoute(`POST auth/${provider}/new`, { linkToken: text }, (call) =>
      link(call, ({ username }) => createAccount(call, username)),
    ),

    openRoute(`POST auth/${provider}/link`, { linkToken: text, ...credentials }, async (call) => {
      // Before a code is spent on a link that has run out.
      waitingIdentity(call);
      const account = await identify(call);
      return account ? link(call, () => account) : { twoFactorRequired: true };
    }),
  ];
}
