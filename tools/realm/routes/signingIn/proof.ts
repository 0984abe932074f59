// Showing that one is the owner of an account. Every route that asks for a password or a code comes through here, so
// that none of them is a quiet place to guess.
import type { SignedIn } from '../../../../src/game/session/api/records';
import { type RefusalText, refusals } from '../../../../src/game/session/api/refusals';
import type { Account } from '../../store/accounts';
import { passwordMatches } from '../../store/passwords';
import { type Call, Refusal, type SignedInCall, text, textOrNone } from '../route';
import { requireGoodStanding, requireOpenAddress } from '../standing';

/** Answers what to call when it was right. */
function attempt({ guesses, address }: Call, what: 'password' | 'code', username: string): () => void {
  const succeeded = guesses.begin(what, username, address);
  if (!succeeded) throw new Refusal(429, refusals.tooManyFailed);
  return succeeded;
}

/** The account as it is afterwards; undefined for a wrong password and an unknown name alike. */
async function accountBy(
  call: Call,
  username: string,
  password: string,
  admits: (account: Account) => boolean = () => true,
): Promise<Account | undefined> {
  const succeeded = attempt(call, 'password', username);
  const { accounts } = call.store;
  const hash = accounts.byName(username)?.passwordHash;
  if (!(await passwordMatches(password, hash, call))) return undefined;
  // It may have been changed while the hash was being worked out.
  const account = accounts.byName(username);
  if (!account || account.passwordHash !== hash || !admits(account)) return undefined;
  succeeded();
  return account;
}

/** After a wait, in which the token may have been withdrawn. */
export function requireSession({ store, sessionId }: SignedInCall): void {
  if (!store.tokens.stands(sessionId)) throw new Refusal(401, refusals.notAuthenticated);
}

/** Not 401 when it is wrong: that would tell the page that its session is over. */
export async function requirePassword(
  call: SignedInCall,
  password: string,
  refusal: RefusalText = refusals.passwordIncorrect,
): Promise<void> {
  if (!(await accountBy(call, call.account.username, password))) throw new Refusal(403, refusal);
  requireSession(call);
}

export function requireCode(call: Call, account: Account, accepted: () => boolean, refusal: Refusal): void {
  const succeeded = attempt(call, 'code', account.username);
  if (!accepted()) throw refusal;
  succeeded();
}

export const credentials = { username: text, password: text, code: textOrNone, recoveryCode: textOrNone };

/**
 * Name, password and, where it is on, the second factor. Null: the password was right, and a code is needed too.
 * Whom `admits` turns away hears, and counts, as if his password had been wrong.
 */
export async function identify(
  call: Call<Record<keyof typeof credentials, string>>,
  admits?: (account: Account) => boolean,
): Promise<Account | null> {
  const { username, password, code, recoveryCode } = call.body;
  const { secondFactors } = call.store;
  requireOpenAddress(call);
  const account = await accountBy(call, username.trim(), password, admits);
  if (!account) throw new Refusal(401, refusals.invalidCredentials);
  requireGoodStanding(call, account);
  if (secondFactors.stateOf(account.id) !== 'on') return account;
  if (!code && !recoveryCode) return null;
  const accepted = () =>
    code ? secondFactors.acceptCode(account.id, code) : secondFactors.acceptRecoveryCode(account.id, recoveryCode);
  requireCode(call, account, accepted, new Refusal(401, refusals.signInCode));
  return account;
}

export function beginSession(call: Call, account: Account): SignedIn {
  requireOpenAddress(call);
  requireGoodStanding(call, account);
  const { store, address } = call;
  const { id, username, email } = account;
  store.accounts.noteSignIn(id, address);
  return { token: store.tokens.issue('session', id), username, emailMissing: !email, accountId: id };
}

/** After tokens were ended: their sockets follow. */
export function closeEndedSessions({ realms, store }: Pick<Call, 'realms' | 'store'>, accountId: number): void {
  realms.endSockets(accountId, (tokenId) => !store.tokens.stands(Number(tokenId)));
}
