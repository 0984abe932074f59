// How an account stands with those who keep order: shut out, silenced, counted or branded.
import type { Database, SqlValue } from './database';

export interface Standing {
  bannedAt: number | null;
  suspendedUntil: number | null;
  mutedUntil: number | null;
  muteReason: string | null;
  /** Lines that the filter has stopped. */
  strikes: number;
  /** How many lines he may say in General within so many minutes; null for who has no limit of his own. */
  generalMessages: number | null;
  generalMinutes: number | null;
  /** Of time played, until his characters lose the mark of a cheater. Null without one. */
  brandSeconds: number | null;
  brandReason: string | null;
  brandedAt: number | null;
}

const COLUMNS: Record<keyof Standing, string> = {
  bannedAt: 'banned_at',
  suspendedUntil: 'suspended_until',
  mutedUntil: 'muted_until',
  muteReason: 'mute_reason',
  strikes: 'strikes',
  generalMessages: 'general_messages',
  generalMinutes: 'general_minutes',
  brandSeconds: 'brand_seconds',
  brandReason: 'brand_reason',
  brandedAt: 'branded_at',
};
const FIELDS = Object.keys(COLUMNS) as (keyof Standing)[];
const SELECT = `SELECT ${FIELDS.map((field) => `${COLUMNS[field]} AS ${field}`).join()} FROM accounts WHERE id = ?`;

export class Standings {
  constructor(private readonly db: Database) {}

  of(accountId: number): Standing {
    return this.db.one(SELECT, accountId) as Standing;
  }

  /** False when he stood like that before. */
  change(accountId: number, changes: Partial<Standing>): boolean {
    const fields = FIELDS.filter((field) => changes[field] !== undefined);
    const columns = fields.map((field) => COLUMNS[field]).join();
    const marks = fields.map(() => '?').join();
    const values = fields.map((field) => changes[field] as SqlValue);
    const sql = `UPDATE accounts SET (${columns}) = (${marks}) WHERE id = ? AND (${columns}) IS NOT (${marks})`;
    return this.db.run(sql, ...values, accountId, ...values) > 0;
  }

  branded(): { accountId: number; secondsLeft: number }[] {
    const sql = 'SELECT id AS accountId, brand_seconds AS secondsLeft FROM accounts WHERE brand_seconds IS NOT NULL';
    return this.db.all(sql);
  }
}

/** In a word, and until when. */
export function standingOf({ bannedAt, suspendedUntil }: Pick<Standing, 'bannedAt' | 'suspendedUntil'>, now: number) {
  const isSuspended = suspendedUntil !== null && suspendedUntil > now;
  const status = bannedAt !== null ? 'banned' : isSuspended ? 'suspended' : 'active';
  return { status, suspendedUntil: isSuspended ? new Date(suspendedUntil).toISOString() : null };
}
