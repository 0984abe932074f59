import type { Database, SqlValue } from './database';

const KEPT_MS = 30 * 86_400_000;
const KEPT_REPORTS = 20_000;

/** The head of a report, by column. */
export type PerfReportHead = Record<string, SqlValue>;

/** How the game runs on the players' machines. No page shows them; whoever runs the realm reads the table. */
export class PerfReports {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  /** The column names come from the route's own table, and never from a request. */
  add(accountId: number | null, head: PerfReportHead, rawSummary: string | null): void {
    const row: PerfReportHead = { created_at: this.now(), account_id: accountId, ...head, raw_summary: rawSummary };
    const columns = Object.keys(row);
    const places = columns.map(() => '?').join(', ');
    this.db.transaction(() => {
      this.db.run(
        `INSERT INTO perf_reports (${columns.join(', ')}) VALUES (${places})`,
        ...columns.map((name) => row[name]),
      );
      this.db.run('DELETE FROM perf_reports WHERE id <= (SELECT max(id) FROM perf_reports) - ?', KEPT_REPORTS);
    });
  }

  /** Also while nobody plays. */
  forgetOld(): void {
    this.db.run('DELETE FROM perf_reports WHERE created_at < ?', this.now() - KEPT_MS);
  }

  exportOf(accountId: number) {
    const sql = `SELECT created_at AS createdAt, os_family AS os, browser_family AS browser, gl_renderer AS gpu,
        fps_avg AS fps, zone_or_scenario AS place
      FROM perf_reports WHERE account_id = ? ORDER BY id`;
    return this.db.all(sql, accountId);
  }
}
