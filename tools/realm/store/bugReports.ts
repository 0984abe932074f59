import type { Database } from './database';
import { recordIn } from './storedJson';

export interface Screenshot {
  /** Such as `image/jpeg`. */
  type: string;
  bytes: Buffer;
}

export class BugReports {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  /** `meta` is JSON: the client's diagnostic record. */
  add(accountId: number, description: string, meta: string | null, screenshot: Screenshot | null): void {
    this.db.run(
      `INSERT INTO bug_reports (account_id, created_at, description, meta, screenshot_type, screenshot)
       VALUES (?, ?, ?, ?, ?, ?)`,
      ...[accountId, this.now(), description, meta, screenshot?.type ?? null, screenshot?.bytes ?? null],
    );
  }

  /** When the account's reports after a moment were sent, the earliest first. */
  timesSince(accountId: number, since: number): number[] {
    const sql = 'SELECT created_at AS at FROM bug_reports WHERE account_id = ? AND created_at > ? ORDER BY created_at';
    return this.db.all<{ at: number }>(sql, accountId, since).map(({ at }) => at);
  }

  /** The latest first, without their pictures. */
  page(limit: number, offset: number) {
    const rows = this.db.all<{
      id: number;
      accountId: number;
      username: string;
      createdAt: number;
      description: string;
      meta: string | null;
      hasScreenshot: 0 | 1;
    }>(
      `SELECT bug_reports.id, account_id AS accountId, username, bug_reports.created_at AS createdAt, description, meta,
       screenshot_type IS NOT NULL AS hasScreenshot FROM bug_reports JOIN accounts ON accounts.id = account_id
       ORDER BY bug_reports.id DESC LIMIT ? OFFSET ?`,
      limit,
      offset,
    );
    return { rows, total: this.db.count('SELECT count(*) AS count FROM bug_reports') };
  }

  screenshotOf(id: number): Screenshot | undefined {
    const sql =
      'SELECT screenshot_type AS type, screenshot AS bytes FROM bug_reports WHERE id = ? AND screenshot IS NOT NULL';
    return this.db.one(sql, id);
  }

  exportOf(accountId: number) {
    const sql = 'SELECT created_at AS createdAt, description, meta FROM bug_reports WHERE account_id = ? ORDER BY id';
    return this.db.all<{ meta: string | null }>(sql, accountId).map((row) => ({ ...row, meta: recordIn(row.meta) }));
  }
}
