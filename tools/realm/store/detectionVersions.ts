import { isoTime } from './adminHistory';
import type { Database } from './database';
import { recordIn } from './storedJson';

export interface DetectionVersion {
  id: number;
  createdAt: string;
  adminUsername: string | null;
  note: string;
  beforeData: Record<string, unknown>;
  afterData: Record<string, unknown>;
}

const SHOWN = 50;

/** What has been set about detection, each time as a whole. */
export class DetectionVersions {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  current(): Record<string, unknown> {
    const latest = this.db.one<{ overrides: string }>(
      'SELECT overrides FROM detection_versions ORDER BY id DESC LIMIT 1',
    );
    return recordIn(latest?.overrides ?? null) ?? {};
  }

  add(adminId: number, note: string, overrides: object): void {
    const sql = 'INSERT INTO detection_versions (at, admin_id, note, overrides) VALUES (?, ?, ?, ?)';
    this.db.run(sql, this.now(), adminId, note, JSON.stringify(overrides));
  }

  /** The latest first. */
  latest(): DetectionVersion[] {
    const rows = this.db.all<{
      id: number;
      at: number;
      adminUsername: string | null;
      note: string;
      overrides: string;
      before: string | null;
    }>(
      `SELECT id, at, (SELECT username FROM accounts WHERE id = admin_id) AS adminUsername, note, overrides,
       lag(overrides) OVER (ORDER BY id) AS before FROM detection_versions ORDER BY id DESC LIMIT ?`,
      SHOWN,
    );
    return rows.map(({ at, overrides, before, ...row }) => ({
      ...row,
      createdAt: isoTime(at) as string,
      beforeData: recordIn(before) ?? {},
      afterData: recordIn(overrides) ?? {},
    }));
  }
}
