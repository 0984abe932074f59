// Guilds and their calendars. Membership is in the character's own row, so nobody can be in two.
import type { GuildRank } from '../../../src/game/content/community/guilds';
import type { GuildEvent } from '../../../src/game/sim/social/socialInfo';
import { nameKey } from './characters';
import type { Database } from './database';
import { Looks } from './looks';
import { type Person, SELECT_PEOPLE } from './people';

export interface GuildRow {
  id: number;
  name: string;
  motd: string;
  motdSetBy: string;
}

const SELECT = `SELECT id, name, motd, coalesce((SELECT name FROM characters WHERE id = motd_set_by), '') AS motdSetBy
  FROM guilds`;

export class Guilds {
  private readonly looks: Looks;

  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {
    this.looks = new Looks(db, 'guild_looks');
  }

  /** Undefined when the name is taken, in whatever case, or looks like one that is. */
  found(name: string, leaderId: number): number | undefined {
    return this.db.transaction(() => {
      if (this.looks.isTaken(name)) return undefined;
      const sql = 'INSERT INTO guilds (name, name_key, created_at) VALUES (?, ?, ?) ON CONFLICT (name_key) DO NOTHING';
      const id = this.db.insert(sql, name, nameKey(name), this.now());
      if (id === undefined) return undefined;
      this.looks.note(id, name);
      this.join(id, leaderId, 'leader');
      return id;
    });
  }

  /** False when the name is taken, as for `found`. */
  rename(id: number, name: string): boolean {
    const sql = 'UPDATE OR IGNORE guilds SET name = ?, name_key = ? WHERE id = ?';
    if (this.looks.isTaken(name, id) || this.db.run(sql, name, nameKey(name), id) === 0) return false;
    this.looks.note(id, name);
    return true;
  }

  byId(id: number): GuildRow | undefined {
    return this.db.one(`${SELECT} WHERE id = ?`, id);
  }

  of(characterId: number): GuildRow | undefined {
    return this.db.one(`${SELECT} WHERE id = (SELECT guild_id FROM characters WHERE id = ?)`, characterId);
  }

  /** That of its members, who are all of one. */
  realmOf(id: number): string | undefined {
    const sql = 'SELECT realm FROM characters WHERE guild_id = ? LIMIT 1';
    return this.db.one<{ realm: string }>(sql, id)?.realm;
  }

  /** The account of whoever leads it. */
  leaderOf(id: number): number | undefined {
    const sql = "SELECT account_id AS accountId FROM characters WHERE guild_id = ? AND guild_rank = 'leader'";
    return this.db.one<{ accountId: number }>(sql, id)?.accountId;
  }

  /** The character who leads it, if his account has been banned or deactivated since before then. */
  leaderGoneSince(id: number, before: number): number | undefined {
    const sql = `SELECT characters.id FROM characters JOIN accounts ON accounts.id = account_id
      WHERE guild_id = ? AND guild_rank = 'leader' AND coalesce(banned_at, deactivated_at) < ?`;
    return this.db.one<{ id: number }>(sql, id, before)?.id;
  }

  members(id: number): Person[] {
    return this.db.all(`${SELECT_PEOPLE} WHERE guild_id = ? ORDER BY name_key`, id);
  }

  size(id: number): number {
    return this.db.count('SELECT count(*) AS count FROM characters WHERE guild_id = ?', id);
  }

  /** He is the leader of a guild that has further members, who could do nothing about his being gone. */
  leadsOthers(characterId: number): boolean {
    const sql = `SELECT 1 FROM characters AS own JOIN characters AS mate USING (guild_id)
      WHERE own.id = ? AND own.guild_rank = 'leader' AND mate.id != own.id LIMIT 1`;
    return this.db.one(sql, characterId) !== undefined;
  }

  join(id: number, characterId: number, rank: GuildRank = 'member'): void {
    const sql = 'UPDATE characters SET guild_id = ?, guild_rank = ?, guild_joined_at = ? WHERE id = ?';
    this.db.run(sql, id, rank, this.now(), characterId);
  }

  leave(characterId: number): void {
    this.db.run('UPDATE characters SET guild_id = NULL WHERE id = ?', characterId);
  }

  setRank(characterId: number, rank: GuildRank): void {
    this.db.run('UPDATE characters SET guild_rank = ? WHERE id = ?', rank, characterId);
  }

  setBillboard(id: number, text: string, authorId: number): void {
    this.db.run('UPDATE guilds SET motd = ?, motd_set_by = ? WHERE id = ?', text, authorId, id);
  }

  /** Its events go with it, and its members are without one. */
  disband(id: number): void {
    this.db.run('DELETE FROM guilds WHERE id = ?', id);
  }

  events(id: number): GuildEvent[] {
    return this.db.all(
      `SELECT id, day, hour, title, note, coalesce((SELECT name FROM characters WHERE id = created_by), '') AS createdBy
       FROM guild_events WHERE guild_id = ? ORDER BY id`,
      id,
    );
  }

  /** Answers the event's id. */
  book(id: number, { day, hour, title, note = '' }: Omit<GuildEvent, 'id'>, bookerId: number): number {
    const sql = 'INSERT INTO guild_events (guild_id, day, hour, title, note, created_by) VALUES (?, ?, ?, ?, ?, ?)';
    return this.db.insert(sql, id, day, hour, title, note, bookerId) as number;
  }

  /** False when the guild has no such event. */
  cancel(id: number, eventId: number): boolean {
    return this.db.run('DELETE FROM guild_events WHERE id = ? AND guild_id = ?', eventId, id) > 0;
  }

  forgetEventsBefore(id: number, day: string): void {
    this.db.run('DELETE FROM guild_events WHERE guild_id = ? AND day < ?', id, day);
  }
}
