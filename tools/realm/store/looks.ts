import { nameLook } from '../names';
import type { Database } from './database';

/** What the names of characters, or of guilds, look like. From a time without a rule some may share a look. */
export class Looks {
  constructor(
    private readonly db: Database,
    private readonly table: 'character_looks' | 'guild_looks',
  ) {}

  /** `ownId`: of who bears that name, or is to have it. */
  isTaken(name: string, ownId = 0): boolean {
    return this.db.one(`SELECT 1 FROM ${this.table} WHERE look = ? AND id != ?`, nameLook(name), ownId) !== undefined;
  }

  note(id: number, name: string): void {
    this.db.run(`INSERT OR REPLACE INTO ${this.table} (id, look) VALUES (?, ?)`, id, nameLook(name));
  }
}
