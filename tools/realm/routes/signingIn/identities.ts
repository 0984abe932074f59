// Signing in through an outside service. One whom it vouches for, but who has no account yet, gets a link token, and
// with that either makes an account or joins the identity to one that he has.
import { randomInt } from 'node:crypto';
import { refusals } from '../../../../src/game/session/api/refusals';
import type { Account } from '../../store/accounts';
import type { Profile } from '../../store/profiles';
import { NEW_ACCOUNTS_A_DAY } from '../accountFields';
import { type Call, openRoute, Refusal, type Route, text, textOrNone } from '../route';
import { beginSession, credentials, identify } from './proof';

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
  /** What the service knows of him, for the account that he gets. */
  profile?: Partial<Profile>;
  /** The published card that has led him here; counted only for a new account. */
  ref?: string;
}

/** Short enough to take four digits when it is taken. */
function usernameFrom(displayName: string): string {
  const name = displayName.normalize('NFKD').trim().replace(/\s+/g, '_').replace(/\W/g, '').slice(0, 20);
  return name.length >= 3 ? name : 'Traveller';
}

function createAccount({ store }: Call, { username, ref = '' }: Identity): Account {
  const create = (name: string) => store.accounts.create({ username: name, passwordHash: null, referral: ref });
  let account = create(username);
  for (let tries = 0; !account && tries < 20; tries++) account = create(username + randomInt(1000, 10_000));
  if (!account) throw new Refusal(409, refusals.usernameTaken);
  store.cards.noteRecruit(account.id, ref);
  return account;
}

/** Into the account that he has here; else he must choose one. */
export function signInAs(call: Call, { name, ...who }: Omit<Identity, 'username'> & { name: string }) {
  const { accounts, tokens } = call.store;
  const account = accounts.byIdentity(who.provider, who.subject);
  if (account) return beginSession(call, account);
  const identity: Identity = { ...who, username: usernameFrom(name) };
  const linkToken = tokens.issue('identityLink', null, JSON.stringify(identity));
  return { choose: true, linkToken, username: identity.username };
}

/** For who has just been told to choose: a new account, or one that he proves to be his. */
export function joinRoutes(provider: string): Route[] {
  function waitingIdentity({ store, body }: Call<{ linkToken: string }>): Identity {
    const found = store.tokens.find('identityLink', body.linkToken);
    const identity: Identity | undefined = found && JSON.parse(found.subject);
    if (identity?.provider !== provider) throw new Refusal(400, refusals.invalidLink);
    return identity;
  }

  function link(call: Call<{ linkToken: string }>, accountFor: (identity: Identity) => Account) {
    const { db, accounts, profiles, tokens } = call.store;
    return db.transaction(() => {
      const identity = waitingIdentity(call);
      const account = accountFor(identity);
      const { subject, profile } = identity;
      // A service that tells us of him is shown on the account, which can show only one.
      if (profile) accounts.unlinkIdentity(account.id, provider);
      if (!accounts.linkIdentity(account.id, provider, subject)) throw new Refusal(400, refusals.invalidLink);
      if (profile) profiles.change(account.id, profile);
      tokens.redeem('identityLink', call.body.linkToken);
      call.realms.refreshAccount(account.id);
      return beginSession(call, account);
    });
  }

  return [
    openRoute(
      `POST auth/${provider}/new`,
      { linkToken: text },
      (call) => link(call, (identity) => createAccount(call, identity)),
      { dailyLimit: NEW_ACCOUNTS_A_DAY },
    ),

    openRoute(`POST auth/${provider}/link`, { linkToken: text, ...credentials }, async (call) => {
      // Before a code is spent on a link that has run out.
      waitingIdentity(call);
      const account = await identify(call);
      return account ? link(call, () => account) : { twoFactorRequired: true };
    }),
  ];
}

export function identityRoutes({ name: provider, subjectOf }: IdentityProvider): Route[] {
  return [
    openRoute(`POST auth/${provider}`, { identityToken: text, displayName: textOrNone }, (call) => {
      const subject = subjectOf(call.body.identityToken);
      if (!subject) throw new Refusal(401, refusals.verificationFailed);
      return signInAs(call, { provider, subject, name: call.body.displayName });
    }),

    ...joinRoutes(provider),
  ];
}
