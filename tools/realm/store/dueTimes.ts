import type { DueTimes } from '../../../src/game/sim/mobs/dueTimes';
import type { Database } from './database';

/** Kept by the wall's clock, so that the waits run on while the realm is down. */
export class StoredDueTimes {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  of(realm: string): DueTimes {
    const sql = 'SELECT creature, due_at AS dueAt FROM due_times WHERE realm = ?';
    const rows = this.db.all<{ creature: string; dueAt: number }>(sql, realm);
    return new Map(rows.map(({ creature, dueAt }) => [creature, (dueAt - this.now()) / 1000]));
  }

  replace(realm: string, times: DueTimes): void {
    const { db } = this;
    db.transaction(() => {
      db.run('DELETE FROM due_times WHERE realm = ?', realm);
      for (const [creature, seconds] of times) {
        const dueAt = Math.round(this.now() + seconds * 1000);
        db.run('INSERT INTO due_times (realm, creature, due_at) VALUES (?, ?, ?)', realm, creature, dueAt);
      }
    });
  }
}
