// What a user name, a new password and an address must be. Each answers the value to keep, or refuses.
import { PASSWORD_LENGTH, refusals } from '../../../src/game/session/api/refusals';
import { Refusal } from './route';

/** From a household, with those that fail. An account stays for good, and so do its ten characters. */
export const NEW_ACCOUNTS_A_DAY = 200;

const MAX_EMAIL_LENGTH = 254;

export function soundUsername(typed: string): string {
  const username = typed.trim();
  if (!/^\w{3,24}$/.test(username)) throw new Refusal(400, refusals.usernameShape);
  return username;
}

export function soundPassword(password: string): string {
  if (password.length < PASSWORD_LENGTH.least) throw new Refusal(400, refusals.passwordShort);
  if (password.length > PASSWORD_LENGTH.most) throw new Refusal(400, refusals.passwordLong);
  return password;
}

export function soundEmail(typed: string): string {
  const email = typed.trim();
  const sound = email.length <= MAX_EMAIL_LENGTH && /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email) && !/\p{C}/u.test(email);
  if (!sound) throw new Refusal(400, refusals.emailInvalid);
  return email;
}
