// The daily contest's points, its days and its prizes.
import type { Database } from './database';
import { recordIn } from './storedJson';

export interface RewardEvent {
  id: number;
  /** An ISO time. */
  createdAt: string;
  points: number;
  /** Of the account on that day, this event included. */
  totalPoints: number;
  kind: string;
  meta: Record<string, unknown>;
}

export interface DayRow {
  accountId: number;
  rank: number;
  name: string;
  points: number;
}

export interface Payout {
  day: string;
  rank: number;
  name: string;
  prizeUsd: number;
}

export interface RewardBan {
  reason: string | null;
  expiresAt: number | null;
}

const HISTORY_ROWS = 50;

/**
 * On a day, and as of now. Of equals, who got there first stands above. Whose characters are all gone, or banned, has no
 * place, nor has who is shut out of the contest, whatever he had collected before.
 */
const PLACED = `FROM reward_scores AS score WHERE day = ?
  AND EXISTS (SELECT 1 FROM characters WHERE account_id = score.account_id AND in_good_standing)
  AND NOT EXISTS (SELECT 1 FROM reward_bans AS ban
    WHERE ban.account_id = score.account_id AND (ban.expires_at IS NULL OR ban.expires_at > ?))
  AND NOT EXISTS (SELECT 1 FROM reward_address_bans WHERE household =
    (SELECT household FROM homes WHERE account_id = score.account_id ORDER BY last_seen_at DESC LIMIT 1))`;
const BY_POINTS = 'ORDER BY points DESC, reached_by';
/** An account goes by the character with whom it played last. */
const NAME = `(SELECT name FROM characters WHERE account_id = score.account_id AND in_good_standing
  ORDER BY last_played_at DESC, id LIMIT 1)`;

export class Rewards {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  /** False for a second spin of a day. */
  add(accountId: number, day: string, points: number, kind: 'spin' | 'task', meta: object): boolean {
    const id = this.db.insert(
      `INSERT INTO reward_events (account_id, day, at, points, kind, meta) VALUES (?, ?, ?, ?, ?, ?)
       ON CONFLICT DO NOTHING`,
      accountId,
      day,
      this.now(),
      points,
      kind,
      JSON.stringify(meta),
    );
    return id !== undefined;
  }

  /** Of an account's day, the latest first. */
  eventsOf(accountId: number, day: string, limit = -1): RewardEvent[] {
    const rows = this.db.all<RewardEvent & { at: number; meta: string }>(
      `SELECT id, at, points, sum(points) OVER (ORDER BY id) AS totalPoints, kind, meta FROM reward_events
       WHERE account_id = ? AND day = ? ORDER BY id DESC LIMIT ?`,
      accountId,
      day,
      limit,
    );
    return rows.map(({ at, meta, ...row }) => ({
      ...row,
      createdAt: new Date(at).toISOString(),
      meta: recordIn(meta) ?? {},
    }));
  }

  board(day: string, page: number, pageSize: number): { rows: DayRow[]; total: number } {
    const before = page * pageSize;
    const rows = this.db.all<Omit<DayRow, 'rank'>>(
      `SELECT account_id AS accountId, ${NAME} AS name, points ${PLACED} ${BY_POINTS} LIMIT ? OFFSET ?`,
      day,
      this.now(),
      pageSize,
      before,
    );
    return { rows: rows.map((row, index) => ({ ...row, rank: before + index + 1 })), total: this.playersOn(day) };
  }

  playersOn(day: string): number {
    return this.db.count(`SELECT count(*) AS count ${PLACED}`, day, this.now());
  }

  rankOf(accountId: number, day: string): number | null {
    const now = this.now();
    const own = this.db.one<{ points: number; reachedBy: number }>(
      `SELECT points, reached_by AS reachedBy ${PLACED} AND account_id = ?`,
      day,
      now,
      accountId,
    );
    if (!own) return null;
    const above = `SELECT count(*) AS count ${PLACED} AND (points, -reached_by) >= (?, ?)`;
    return this.db.count(above, day, now, own.points, -own.reachedBy);
  }

  /** Days before this one on which somebody took part, and whose prizes are still to be given. */
  unclosedDays(today: string): string[] {
    const rows = this.db.all<{ day: string }>(
      `SELECT DISTINCT day FROM reward_scores
       WHERE day < ? AND day > coalesce((SELECT max(day) FROM reward_days), '') ORDER BY day`,
      today,
    );
    return rows.map(({ day }) => day);
  }

  closeDay(day: string, prizesUsd: readonly number[]): void {
    this.db.transaction(() => {
      const closing = 'INSERT INTO reward_days (day, closed_at) VALUES (?, ?) ON CONFLICT DO NOTHING';
      if (this.db.run(closing, day, this.now()) === 0) return;
      const sql = `INSERT INTO reward_payouts (day, rank, account_id, name, points, prize_usd) VALUES (?, ?, ?, ?, ?, ?)`;
      for (const { rank, accountId, name, points } of this.board(day, 0, prizesUsd.length).rows)
        this.db.run(sql, day, rank, accountId, name, points, prizesUsd[rank - 1]);
    });
  }

  /** The latest day first. */
  history(): Payout[] {
    const sql = `SELECT day, rank, name, prize_usd AS prizeUsd FROM reward_payouts ORDER BY day DESC, rank LIMIT ?`;
    return this.db.all(sql, HISTORY_ROWS);
  }

  /** For the owner's own copy. */
  exportOf(accountId: number) {
    const sql = 'SELECT at, points, kind FROM reward_events WHERE account_id = ? ORDER BY id';
    const prizes = 'SELECT day, rank, prize_usd AS prizeUsd FROM reward_payouts WHERE account_id = ? ORDER BY day';
    return { points: this.db.all(sql, accountId), prizes: this.db.all(prizes, accountId) };
  }

  banOf(accountId: number): RewardBan | undefined {
    return this.db.one(
      `SELECT reason, expires_at AS expiresAt FROM reward_bans
       WHERE account_id = ? AND (expires_at IS NULL OR expires_at > ?)`,
      accountId,
      this.now(),
    );
  }

  /** For good without an end. */
  ban(accountId: number, { reason, expiresAt }: RewardBan): void {
    const sql = 'INSERT OR REPLACE INTO reward_bans (account_id, reason, expires_at) VALUES (?, ?, ?)';
    this.db.run(sql, accountId, reason, expiresAt);
  }

  /** False when there was none. */
  liftBan(accountId: number): boolean {
    return this.db.run('DELETE FROM reward_bans WHERE account_id = ?', accountId) > 0;
  }
}
