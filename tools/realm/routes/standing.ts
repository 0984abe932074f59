// Who is shut out of the realm, and with which words.
import { refusals } from '../../../src/game/session/api/refusals';
import type { Account } from '../store/accounts';
import { type Call, Refusal } from './route';

/** Null for an account that may play. */
export function barOf({ deactivatedAt, bannedAt, suspendedUntil }: Account, now: number): Refusal | null {
  if (deactivatedAt !== null) return new Refusal(403, refusals.deactivated);
  if (bannedAt !== null) return new Refusal(403, refusals.banned);
  if (suspendedUntil === null || suspendedUntil <= now) return null;
  const params = { date: new Date(suspendedUntil).toISOString() };
  return new Refusal(403, refusals.suspended, { code: 'moderation.suspended_until', params });
}

export function requireGoodStanding(call: Call, account: Account): void {
  const bar = barOf(account, call.now());
  if (bar) throw bar;
}

export function requireOpenAddress({ store, address }: Call): void {
  if (store.addresses.isBlocked(address)) throw new Refusal(403, refusals.rejected);
}
