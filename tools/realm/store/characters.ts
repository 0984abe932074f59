// A character is his save and his bars, as JSON, and beside them the few columns by which he is listed or ranked.
import type { ModularAppearance } from '../../../src/game/content/models/appearance';
import type { PlayerClass } from '../../../src/game/content/shared/constants';
import type { SavedCharacter } from '../../../src/game/sim/saving/savedCharacter';
import { signedAnew } from '../../../src/game/sim/saving/signedAnew';
import type { Database } from './database';
import { Looks } from './looks';
import type { Room } from './room';

/** As chosen on the start screens, or as he last left the world. */
export interface Look {
  skin: number;
  appearance: ModularAppearance | null;
  helmHidden: boolean;
}

export interface CharacterRow {
  id: number;
  accountId: number;
  realm: string;
  name: string;
  cls: PlayerClass;
  level: number;
  playtimeSeconds: number;
  createdAt: number;
  lastPlayedAt: number | null;
  /** His account is neither banned nor deactivated. */
  inGoodStanding: 0 | 1;
  /** He stays out of the world until he has another name. */
  mustRename: 0 | 1;
  /** JSON, like the next two, which are null until he has entered. */
  look: string;
  saved: string | null;
  barLayout: string | null;
}

export interface NewCharacter {
  accountId: number;
  realm: string;
  name: string;
  cls: PlayerClass;
  look: Look;
}

const SELECT = `SELECT id, account_id AS accountId, realm, name, class AS cls, level, playtime_seconds AS playtimeSeconds,
  created_at AS createdAt, last_played_at AS lastPlayedAt, in_good_standing AS inGoodStanding, must_rename AS mustRename,
  look, saved, bar_layout AS barLayout FROM characters`;

/** SQLite knows the case of the English letters only. By way of the capitals, "ß" meets "ss" and "ς" meets "σ". */
export const nameKey = (name: string): string => name.normalize('NFKC').toUpperCase().toLowerCase();

const whole = (saved: unknown): number => Math.floor(Number(saved) || 0);

export class Characters {
  private readonly looks: Looks;

  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly room: Room,
  ) {
    this.looks = new Looks(db, 'character_looks');
  }

  /** A realm that is started under a new name takes its characters along. */
  nameRealm(profile: string, name: string): void {
    // Even the same name, set anew, would be looked for in every character's row.
    const sql = `INSERT INTO realms (name, profile) VALUES (?, ?)
      ON CONFLICT (profile) DO UPDATE SET name = excluded.name WHERE name != excluded.name`;
    this.db.run(sql, name, profile);
  }

  /** As last noted: who was in a party. */
  grouped(realm: string): number[] {
    const kept = this.db.one<{ grouped: string }>('SELECT grouped FROM realms WHERE name = ?', realm)?.grouped;
    return JSON.parse(kept ?? '[]');
  }

  noteGrouped(realm: string, ids: readonly number[]): void {
    this.db.run('UPDATE realms SET grouped = ? WHERE name = ?', JSON.stringify(ids), realm);
  }

  /** Undefined when the name is taken, in whatever case, or looks like one that is. */
  create({ accountId, realm, name, cls, look }: NewCharacter): CharacterRow | undefined {
    this.room.keepReserve();
    return this.db.transaction(() => {
      if (this.looks.isTaken(name)) return undefined;
      const id = this.db.insert(
        `INSERT INTO characters (account_id, realm, name, name_key, class, look, created_at)
         VALUES (?, ?, ?, ?, ?, ?, ?) ON CONFLICT (name_key) DO NOTHING`,
        accountId,
        realm,
        name,
        nameKey(name),
        cls,
        JSON.stringify(look),
        this.now(),
      );
      if (id === undefined) return undefined;
      this.looks.note(id, name);
      return this.owned(accountId, id);
    });
  }

  /** Another account's character is as unknown as one that doesn't exist. */
  owned(accountId: number, id: number): CharacterRow | undefined {
    return this.db.one(`${SELECT} WHERE id = ? AND account_id = ?`, id, accountId);
  }

  named(name: string): CharacterRow | undefined {
    return this.db.one(`${SELECT} WHERE name_key = ?`, nameKey(name));
  }

  /** On every realm. */
  ofAccount(accountId: number): CharacterRow[] {
    return this.db.all(`${SELECT} WHERE account_id = ? ORDER BY id`, accountId);
  }

  /** Deleted ones among them. */
  everCreated(): number {
    return this.db.count('SELECT sum(characters_created) AS count FROM realms');
  }

  byId(id: number): CharacterRow | undefined {
    return this.db.one(`${SELECT} WHERE id = ?`, id);
  }

  /** Without reading anything long. */
  namesOf(accountId: number): string[] {
    const sql = 'SELECT name FROM characters WHERE account_id = ? ORDER BY id';
    return this.db.all<{ name: string }>(sql, accountId).map(({ name }) => name);
  }

  /** False when he needs another name already. */
  orderRename(id: number): boolean {
    return this.db.run('UPDATE characters SET must_rename = 1 WHERE id = ? AND NOT must_rename', id) > 0;
  }

  /** False when the name is taken, as for `create`. What he has made bears the new one. */
  rename(id: number, name: string): boolean {
    const before = this.byId(id);
    const sql = `UPDATE OR IGNORE characters SET name = ?, name_key = ?, must_rename = 0 WHERE id = ?`;
    if (!before || this.looks.isTaken(name, id) || this.db.run(sql, name, nameKey(name), id) === 0) return false;
    this.looks.note(id, name);
    if (before.saved) this.setSaved(id, signedAnew(JSON.parse(before.saved), before.name, name));
    return true;
  }

  setLook(id: number, look: Look): void {
    this.db.run('UPDATE characters SET look = ? WHERE id = ?', JSON.stringify(look), id);
  }

  save(id: number, saved: SavedCharacter, barLayout: object | null): void {
    const look: Look = { skin: whole(saved.skin), appearance: saved.appearance, helmHidden: saved.helmHidden };
    const written = this.db.run(
      `UPDATE characters SET saved = ?, look = ?, bar_layout = ?, level = ?, lifetime_xp = ?, prestige_rank = ?,
       renown = ?, active_title = ?, playtime_seconds = ?, last_played_at = ? WHERE id = ?`,
      JSON.stringify(saved),
      JSON.stringify(look),
      barLayout && JSON.stringify(barLayout),
      saved.level,
      whole(saved.lifetimeXp),
      whole(saved.prestigeRank),
      whole(saved.renown),
      typeof saved.activeTitle === 'string' ? saved.activeTitle : null,
      whole(saved.playtimeSeconds),
      this.now(),
      id,
    );
    // Half of a trade must not be committed.
    if (written === 0) throw new Error(`There is no character ${id} to save`);
  }

  /** Of one who is out of the world, where `save` is his. */
  setSaved(id: number, saved: object): void {
    this.db.run('UPDATE characters SET saved = ? WHERE id = ?', JSON.stringify(saved), id);
  }

  delete(id: number): void {
    this.db.run('DELETE FROM characters WHERE id = ?', id);
  }
}
