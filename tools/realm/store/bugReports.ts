import type { Database } from './database';
import type { StoredFile } from './files';
import type { Room } from './room';
import { recordIn } from './storedJson';

export interface Screenshot extends StoredFile {
  /** Such as `image/jpeg`. */
  type: string;
}

export class BugReports {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly room: Room,
  ) {}

  /** `meta` is JSON: the client's diagnostic record. */
  add(accountId: number, description: string, meta: string | null, screenshot: Screenshot | null): void {
    const sql = `INSERT INTO bug_reports (account_id, created_at, description, meta, screenshot_type, file, byte_size)
      VALUES (?, ?, ?, ?, ?, ?, ?)`;
    const { type = null, file = null, byteSize = 0 } = screenshot ?? {};
    this.room.add('bug_reports', accountId, () =>
      this.db.run(sql, accountId, this.now(), description, meta, type, file, byteSize),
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
    const sql = `SELECT screenshot_type AS type, file, byte_size AS byteSize FROM bug_reports
      WHERE id = ? AND file IS NOT NULL`;
    return this.db.one(sql, id);
  }

  /** One by one, since each may be long. */
  *exportOf(accountId: number) {
    const ids = this.db.all<{ id: number }>('SELECT id FROM bug_reports WHERE account_id = ? ORDER BY id', accountId);
    const sql = 'SELECT created_at AS createdAt, description, meta FROM bug_reports WHERE id = ?';
    for (const { id } of ids) {
      const row = this.db.one<{ meta: string | null }>(sql, id);
      if (row) yield { ...row, meta: recordIn(row.meta) };
    }
  }
}
