// Lists of all accounts, characters and guilds for who looks after the realm. Each page is found in an index and only then
// read, since a character's row is long.
import type { PlayerClass } from '../../../src/game/content/shared/constants';
import { nameKey } from './characters';
import type { Database, SqlValue } from './database';

export interface ListWish {
  search: string;
  sort: string;
  dir: 'asc' | 'desc';
  limit: number;
  offset: number;
}

export interface AccountRow {
  id: number;
  username: string;
  createdAt: number;
  lastLogin: number | null;
  characterCount: number;
  isAdmin: 0 | 1;
  isAi: 0 | 1;
  isStreamer: 0 | 1;
  bannedAt: number | null;
  suspendedUntil: number | null;
  deactivatedAt: number | null;
}

export interface ListedCharacter {
  id: number;
  name: string;
  class: PlayerClass;
  realm: string;
  level: number;
  saved: string | null;
  accountId: number;
  username: string;
  guildId: number | null;
  guildName: string | null;
  guildRank: string;
  createdAt: number;
  updatedAt: number | null;
}

export interface GuildListing {
  id: number;
  name: string;
  createdAt: number;
  members: number;
  leader: string | null;
}

/** The columns by which a list may be ordered, by the names that a request may use. No other text gets into a statement. */
export const ACCOUNT_ORDERS = { id: 'id', username: 'username', created_at: 'created_at' } as const;
export const CHARACTER_ORDERS = {
  // Ids grow with time, and that has an index with the names in it.
  id: 'created_at',
  name: 'name_key',
  class: 'class',
  level: 'level',
  created_at: 'created_at',
  updated_at: 'last_played_at',
} as const;

/** For `LIKE … ESCAPE '\'`, in which the search's own signs mean themselves. */
const containing = (search: string): string => `%${search.replace(/[\\%_]/g, '\\$&')}%`;

export class Directory {
  constructor(private readonly db: Database) {}

  accounts(wish: ListWish): { rows: AccountRow[]; total: number } {
    const column = ACCOUNT_ORDERS[wish.sort as keyof typeof ACCOUNT_ORDERS];
    const where = `username LIKE ? ESCAPE '\\'`;
    return this.page<AccountRow>(
      'accounts',
      column,
      where,
      containing(wish.search.trim()),
      wish,
      (ids) =>
        `SELECT id, username, created_at AS createdAt, banned_at AS bannedAt, suspended_until AS suspendedUntil,
       deactivated_at AS deactivatedAt, is_ai AS isAi, is_streamer AS isStreamer,
       (SELECT max(last_seen_at) FROM address_accounts WHERE account_id = accounts.id) AS lastLogin,
       (SELECT count(*) FROM characters WHERE account_id = accounts.id) AS characterCount,
       EXISTS (SELECT 1 FROM roles WHERE account_id = accounts.id) AS isAdmin
       FROM accounts WHERE id IN (${ids})`,
    );
  }

  characters(wish: ListWish): { rows: ListedCharacter[]; total: number } {
    const column = CHARACTER_ORDERS[wish.sort as keyof typeof CHARACTER_ORDERS];
    const where = `name_key LIKE ? ESCAPE '\\'`;
    return this.page<ListedCharacter>(
      'characters',
      column,
      where,
      containing(nameKey(wish.search.trim())),
      wish,
      (ids) =>
        `SELECT characters.id, characters.name, class, characters.realm, level, saved, account_id AS accountId, username, guild_id AS guildId,
       guilds.name AS guildName, guild_rank AS guildRank, characters.created_at AS createdAt, last_played_at AS updatedAt
       FROM characters JOIN accounts ON accounts.id = account_id LEFT JOIN guilds ON guilds.id = guild_id
       WHERE characters.id IN (${ids})`,
    );
  }

  guilds({ search, limit, offset }: Pick<ListWish, 'search' | 'limit' | 'offset'>): {
    rows: GuildListing[];
    total: number;
  } {
    const where = `name_key LIKE ? ESCAPE '\\'`;
    const sought = containing(nameKey(search.trim()));
    const rows = this.db.all<GuildListing>(
      `SELECT id, name, created_at AS createdAt, (SELECT count(*) FROM characters WHERE guild_id = guilds.id) AS members,
       (SELECT name FROM characters WHERE guild_id = guilds.id AND guild_rank = 'leader') AS leader
       FROM guilds WHERE ${where} ORDER BY name_key LIMIT ? OFFSET ?`,
      sought,
      limit,
      offset,
    );
    return { rows, total: this.db.count(`SELECT count(*) AS count FROM guilds WHERE ${where}`, sought) };
  }

  private page<Row extends { id: number }>(
    table: string,
    column: string,
    where: string,
    sought: SqlValue,
    { dir, limit, offset }: ListWish,
    select: (ids: string) => string,
  ): { rows: Row[]; total: number } {
    const direction = dir === 'asc' ? 'ASC' : 'DESC';
    const order = column === 'id' ? `id ${direction}` : `${column} ${direction}, id ${direction}`;
    const ids = this.db
      .all<{ id: number }>(
        `SELECT id FROM ${table} WHERE ${where} ORDER BY ${order} LIMIT ? OFFSET ?`,
        sought,
        limit,
        offset,
      )
      .map(({ id }) => id);
    const marks = ids.map(() => '?').join();
    const found = new Map(this.db.all<Row>(select(marks), ...ids).map((row) => [row.id, row]));
    const total = this.db.count(`SELECT count(*) AS count FROM ${table} WHERE ${where}`, sought);
    return { rows: ids.flatMap((id) => found.get(id) ?? []), total };
  }
}
