import type { Database, SqlValue } from './database';
import type { Room } from './room';

const EXPORTED_AT_ONCE = 500;
const KEPT_MS = 30 * 86_400_000;

/** The head of a report, by column. */
export type PerfReportHead = Record<string, SqlValue>;

/** How the game runs on the players' machines. No page shows them; whoever runs the realm reads the table. */
export class PerfReports {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly room: Room,
  ) {}

  /** The column names come from the route's own table, and never from a request. */
  add(accountId: number | null, head: PerfReportHead, rawSummary: string | null): void {
    const row: PerfReportHead = { created_at: this.now(), account_id: accountId, ...head, raw_summary: rawSummary };
    const columns = Object.keys(row);
    const places = columns.map(() => '?').join(', ');
    const sql = `INSERT INTO perf_reports (${columns.join(', ')}) VALUES (${places})`;
    this.room.add('perf_reports', accountId, () => this.db.run(sql, ...columns.map((name) => row[name])));
  }

  /** Also while nobody plays. */
  forgetOld(): void {
    this.db.run('DELETE FROM perf_reports WHERE created_at < ?', this.now() - KEPT_MS);
  }

  /** Page by page, since there may be thousands. */
  *exportOf(accountId: number) {
    const sql = `SELECT id, created_at AS createdAt, os_family AS os, browser_family AS browser, gl_renderer AS gpu,
        fps_avg AS fps, zone_or_scenario AS place
      FROM perf_reports WHERE account_id = ? AND id > ? ORDER BY id LIMIT ?`;
    for (let last = 0, rows = []; ; last = rows[EXPORTED_AT_ONCE - 1].id) {
      rows = this.db.all<{ id: number }>(sql, accountId, last, EXPORTED_AT_ONCE);
      yield* rows;
      if (rows.length < EXPORTED_AT_ONCE) return;
    }
  }
}
