// Characters as others know them, and the ties between them: friendships, requests, and the lists of the unwelcome.
import type { GuildRank } from '../../../src/game/content/community/guilds';
import type { Acquaintance } from '../../../src/game/sim/social/socialInfo';
import { nameKey } from './characters';
import type { Database } from './database';

/** As last saved. */
export interface Person extends Acquaintance {
  id: number;
  activeTitle: string | null;
  lastLogin: number | null;
  guildId: number | null;
  rank: GuildRank;
  joinedAt: number | null;
  /** His account is neither banned nor deactivated. */
  inGoodStanding: 0 | 1;
}

/** Each leads from a character to another. A friendship is two; a request leads from who is asked to who asks. */
export type Tie = 'friend' | 'request' | 'ignored' | 'blocked';

export const SELECT_PEOPLE = `SELECT id, name, class AS cls, level, active_title AS activeTitle, last_played_at AS lastLogin,
  guild_id AS guildId, guild_rank AS rank, guild_joined_at AS joinedAt,
  in_good_standing AS inGoodStanding FROM characters`;

/** Sorts after every letter. */
const LAST_SIGN = '\u{10ffff}';

export class People {
  constructor(private readonly db: Database) {}

  byId(id: number): Person | undefined {
    return this.db.one(`${SELECT_PEOPLE} WHERE id = ?`, id);
  }

  named(realm: string, name: string): Person | undefined {
    return this.db.one(`${SELECT_PEOPLE} WHERE name_key = ? AND realm = ?`, nameKey(name), realm);
  }

  /** In the order of the names, in which an exact match comes before all that go on. */
  beginningWith(realm: string, start: string, most: number): Acquaintance[] {
    const key = nameKey(start);
    // The plus has SQLite go by the names. Without it, it would go through the whole realm.
    return this.db.all(
      `SELECT name, class AS cls, level FROM characters
       WHERE name_key >= ? AND name_key < ? AND +realm = ? AND in_good_standing ORDER BY name_key LIMIT ?`,
      key,
      key + LAST_SIGN,
      realm,
      most,
    );
  }

  tiedTo(id: number, tie: Tie): Person[] {
    const others = 'SELECT other_id FROM ties WHERE character_id = ? AND kind = ?';
    return this.db.all(`${SELECT_PEOPLE} WHERE id IN (${others}) ORDER BY name_key`, id, tie);
  }

  /** Those who have him on any list of theirs. */
  whoList(id: number): number[] {
    const sql = 'SELECT DISTINCT character_id AS id FROM ties WHERE other_id = ?';
    return this.db.all<{ id: number }>(sql, id).map((row) => row.id);
  }

  count(id: number, tie: Tie): number {
    return this.db.count('SELECT count(*) AS count FROM ties WHERE character_id = ? AND kind = ?', id, tie);
  }

  has(id: number, tie: Tie, otherId: number): boolean {
    const sql = 'SELECT 1 FROM ties WHERE character_id = ? AND kind = ? AND other_id = ?';
    return this.db.one(sql, id, tie, otherId) !== undefined;
  }

  /** Friends, members of one guild, or characters of one account. */
  areAcquainted(id: number, otherId: number): boolean {
    const sql = `SELECT 1 FROM characters AS one JOIN characters AS other ON other.id = ?
      WHERE one.id = ? AND (one.account_id = other.account_id OR one.guild_id = other.guild_id)`;
    return this.has(id, 'friend', otherId) || this.db.one(sql, otherId, id) !== undefined;
  }

  tie(id: number, tie: Tie, otherId: number): void {
    this.db.run('INSERT INTO ties (character_id, kind, other_id) VALUES (?, ?, ?)', id, tie, otherId);
  }

  /** False when there was none. */
  untie(id: number, tie: Tie, otherId: number): boolean {
    return this.db.run('DELETE FROM ties WHERE character_id = ? AND kind = ? AND other_id = ?', id, tie, otherId) > 0;
  }

  /** Ends a friendship, and the requests of both. */
  estrange(id: number, otherId: number): void {
    this.db.run(
      `DELETE FROM ties WHERE kind IN ('friend', 'request')
       AND (character_id = ? AND other_id = ? OR character_id = ? AND other_id = ?)`,
      id,
      otherId,
      otherId,
      id,
    );
  }

  befriend(id: number, otherId: number): void {
    this.db.transaction(() => {
      this.estrange(id, otherId);
      this.tie(id, 'friend', otherId);
      this.tie(otherId, 'friend', id);
    });
  }
}
