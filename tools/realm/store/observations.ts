// What the realm has seen of itself and of its players, as far back as it matters.
import type { Database } from './database';
import type { Room } from './room';
import { recordIn } from './storedJson';

const DAY_MS = 24 * 60 * 60_000;
const KEPT_DAYS = 90;

export interface UnstuckReport {
  accountId: number;
  name: string;
  outcome: string;
  reason: string;
  area: object;
  /** Reports of one cell are of one trap. */
  cell: string;
  place: object;
}

/** Each table with the time by which its rows grow old. */
const FORGOTTEN = {
  population: 'at',
  unstuck_reports: 'at',
  chat_incidents: 'at',
  sign_ins: 'at',
  address_accounts: 'last_seen_at',
  homes: 'last_seen_at',
};

export class Observations {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly room: Room,
  ) {}

  countPlayers(players: number): void {
    this.db.run('INSERT OR REPLACE INTO population (at, players) VALUES (?, ?)', this.now(), players);
  }

  /** The most players of each hour of the last day. */
  populationByHour(): { at: number; players: number }[] {
    const sql = `SELECT at / 3600000 * 3600000 AS at, max(players) AS players FROM population WHERE at > ?
      GROUP BY at / 3600000 ORDER BY at`;
    return this.db.all(sql, this.now() - DAY_MS);
  }

  /** Every one of the last 30 days, those without any as well. */
  registrationsByDay(): { at: number; accounts: number }[] {
    const firstDay = Math.floor(this.now() / DAY_MS) - 29;
    const sql = `SELECT created_at / ${DAY_MS} AS day, count(*) AS accounts FROM accounts WHERE created_at >= ?
      GROUP BY day`;
    const rows = this.db.all<{ day: number; accounts: number }>(sql, firstDay * DAY_MS);
    const byDay = new Map(rows.map(({ day, accounts }) => [day, accounts]));
    return Array.from({ length: 30 }, (_, n) => ({
      at: (firstDay + n) * DAY_MS,
      accounts: byDay.get(firstDay + n) ?? 0,
    }));
  }

  noteUnstuck({ accountId, name, outcome, reason, area, cell, place }: UnstuckReport): void {
    const sql = `INSERT INTO unstuck_reports (at, account_id, name, outcome, reason, area, cell, place)
      VALUES (?, ?, ?, ?, ?, ?, ?, ?)`;
    const where = [JSON.stringify(area), cell, JSON.stringify(place)];
    this.room.add('unstuck_reports', accountId, () =>
      this.db.run(sql, this.now(), accountId, name, outcome, reason, ...where),
    );
  }

  /** The latest first, from before a report's id. */
  unstuckReports(days: number, limit: number, beforeId: number) {
    const rows = this.db.all<{
      id: number;
      createdAt: number;
      accountId: number;
      name: string;
      outcome: string;
      reason: string;
      area: string;
      place: string;
    }>(
      `SELECT id, at AS createdAt, account_id AS accountId, name, outcome, reason, area, place FROM unstuck_reports
       WHERE at > ? AND id < ? ORDER BY id DESC LIMIT ?`,
      this.now() - days * DAY_MS,
      beforeId,
      limit,
    );
    return rows.map((row) => ({ ...row, area: recordIn(row.area) ?? {}, place: recordIn(row.place) ?? {} }));
  }

  unstuckHotspots(days: number, limit: number) {
    const rows = this.db.all<{ count: number; area: string; place: string; lastAt: number }>(
      `SELECT count(*) AS count, area, place, max(at) AS lastAt FROM unstuck_reports WHERE at > ?
       GROUP BY cell ORDER BY count DESC, lastAt DESC LIMIT ?`,
      this.now() - days * DAY_MS,
      limit,
    );
    return rows.map((row) => ({ ...row, area: recordIn(row.area) ?? {}, place: recordIn(row.place) ?? {} }));
  }

  forgetOld(): void {
    const before = this.now() - KEPT_DAYS * DAY_MS;
    for (const [table, time] of Object.entries(FORGOTTEN))
      this.db.run(`DELETE FROM ${table} WHERE ${time} < ?`, before);
  }
}
