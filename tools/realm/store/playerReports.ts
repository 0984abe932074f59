import type { Database } from './database';
import type { Room } from './room';

/** One side of a report. The name is kept as it was, since the character may be deleted before anybody reads it. */
interface Character {
  id: number;
  accountId: number;
  name: string;
}

export interface ReportAgainst {
  id: number;
  createdAt: number;
  reason: string;
  details: string;
  reporterName: string;
  reporterAccountId: number;
  targetName: string;
  closedAt: number | null;
  closedBy: string | null;
  closingNote: string | null;
}

/** What players have said of each other, for those who look after the realm. */
export class PlayerReports {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly room: Room,
  ) {}

  add(reporter: Character, target: Character, reason: string, details: string): void {
    const sql = `INSERT INTO player_reports (created_at, reason, details,
        reporter_account_id, reporter_character_id, reporter_name, target_account_id, target_character_id, target_name)
      VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`;
    const sides = [reporter, target].flatMap(({ accountId, id, name }) => [accountId, id, name]);
    this.room.add('player_reports', reporter.accountId, () => this.db.run(sql, this.now(), reason, details, ...sides));
  }

  /** What an account has sent after a moment, the earliest first. */
  sentSince(accountId: number, since: number) {
    return this.db.all<{ at: number; targetId: number }>(
      `SELECT created_at AS at, target_character_id AS targetId FROM player_reports
       WHERE reporter_account_id = ? AND created_at > ? ORDER BY created_at`,
      accountId,
      since,
    );
  }

  /** Accounts with reports that nobody has closed, the latest reported first. */
  queue(limit: number) {
    return this.db.all<{ accountId: number; openReports: number; latestReason: string; latestReportAt: number }>(
      // SQLite takes a bare column from the row that has the maximum.
      `SELECT target_account_id AS accountId, count(*) AS openReports, reason AS latestReason,
       max(created_at) AS latestReportAt FROM player_reports WHERE closed_at IS NULL
       GROUP BY target_account_id ORDER BY latestReportAt DESC LIMIT ?`,
      limit,
    );
  }

  openCount(): number {
    return this.db.count('SELECT count(*) AS count FROM player_reports WHERE closed_at IS NULL');
  }

  /** Against an account, the latest first. Of more than are wanted the open ones stay: nobody could close what he can't see. */
  against(accountId: number, limit: number) {
    const wanted = `SELECT id FROM player_reports WHERE target_account_id = ?
      ORDER BY closed_at IS NOT NULL, id DESC LIMIT ?`;
    return this.db.all<ReportAgainst>(
      `SELECT id, created_at AS createdAt, reason, details, reporter_name AS reporterName,
       reporter_account_id AS reporterAccountId, target_name AS targetName, closed_at AS closedAt,
       (SELECT username FROM accounts WHERE id = closed_by) AS closedBy, closing_note AS closingNote
       FROM player_reports WHERE id IN (${wanted}) ORDER BY id DESC`,
      accountId,
      limit,
    );
  }

  /** The account that it is about; undefined when it was closed before, or never there. */
  close(id: number, adminId: number, note: string): number | undefined {
    const sql =
      'UPDATE player_reports SET closed_at = ?, closed_by = ?, closing_note = ? WHERE id = ? AND closed_at IS NULL';
    if (this.db.run(sql, this.now(), adminId, note, id) === 0) return undefined;
    const target = 'SELECT target_account_id AS accountId FROM player_reports WHERE id = ?';
    return this.db.one<{ accountId: number }>(target, id)?.accountId;
  }

  /** Only those that he has sent: who has reported him is not his to know. */
  exportOf(accountId: number) {
    return this.db.all<{ createdAt: number; target: string; reason: string; details: string }>(
      `SELECT created_at AS createdAt, target_name AS target, reason, details FROM player_reports
       WHERE reporter_account_id = ? ORDER BY id`,
      accountId,
    );
  }
}
