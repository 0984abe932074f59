// What passes between characters and is kept with none of them: letters, listings, proceeds, and the guilds' banks.
import { GUILD_BANK_LOG } from '../../../src/game/content/economy/counters';
import type { InventoryEntry } from '../../../src/game/content/items/item';
import type { GoodsBook, GuildBankEntry, GuildBankState } from '../../../src/game/sim/economy/keeper';
import type { Database } from './database';
import type { Guilds } from './guilds';
import type { Room } from './room';
import { recordIn } from './storedJson';

/** The realm's running time and its next ids, which go with every save. */
export interface GoodsClock {
  runningSeconds: number;
  nextMailId: number;
  nextListingId: number;
}

/** A row as it is now, or null where it has gone. */
export interface GoodsRow {
  book: GoodsBook;
  id: number | string;
  entry: object | null;
}

export interface JournalRow {
  guildId: number;
  /** Null for what the staff has done. */
  actorId: number | null;
  entry: GuildBankEntry;
}

export interface GoodsChanges {
  clock: GoodsClock;
  rows: GoodsRow[];
  guildBanks: [guildId: number, state: GuildBankState][];
  journal: JournalRow[];
}

/** As the client's log of a guild bank reads it. */
export interface GuildBankLogRecord {
  id: number;
  at: number;
  actor: string | null;
  op: GuildBankEntry['op'];
  itemId?: string;
  count?: number;
  copper?: number;
}

export class Goods {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly room: Room,
    private readonly guilds: Guilds,
  ) {}

  clockOf(realm: string): GoodsClock {
    const clock = this.db.one<GoodsClock>(
      `SELECT running_seconds AS runningSeconds, next_mail_id AS nextMailId, next_listing_id AS nextListingId
       FROM realms WHERE name = ?`,
      realm,
    );
    return clock ?? { runningSeconds: 0, nextMailId: 1, nextListingId: 1 };
  }

  /** One that can't be read is null. It stays in the file as it is. */
  all(realm: string, book: GoodsBook): unknown[] {
    const rows = this.db.all<{ entry: string }>(`SELECT entry FROM ${book} WHERE realm = ? ORDER BY id`, realm);
    return rows.map(({ entry }) => recordIn(entry));
  }

  guildBank(guildId: number): GuildBankState {
    const row = this.db.one<{ treasury: number; purchasedSlots: number; inventory: string }>(
      'SELECT treasury, purchased_slots AS purchasedSlots, inventory FROM guild_banks WHERE guild_id = ?',
      guildId,
    );
    // Goods were once marked with who had brought them.
    const unmarked = (key: string, value: unknown) => (key === 'storedBy' ? undefined : value);
    const inventory: InventoryEntry[] = JSON.parse(row?.inventory ?? '[]', unmarked);
    return { treasury: row?.treasury ?? 0, purchasedSlots: row?.purchasedSlots ?? 0, inventory };
  }

  save(realm: string, { clock, rows, guildBanks, journal }: GoodsChanges): void {
    const { db } = this;
    const { runningSeconds, nextMailId, nextListingId } = clock;
    const setClock = 'UPDATE realms SET running_seconds = ?, next_mail_id = ?, next_listing_id = ? WHERE name = ?';
    db.run(setClock, runningSeconds, nextMailId, nextListingId, realm);
    for (const { book, id, entry } of rows) {
      if (entry) {
        const put = `INSERT INTO ${book} (realm, id, entry) VALUES (?, ?, ?)
          ON CONFLICT (realm, id) DO UPDATE SET entry = excluded.entry`;
        db.run(put, realm, id, JSON.stringify(entry));
      } else db.run(`DELETE FROM ${book} WHERE realm = ? AND id = ?`, realm, id);
    }
    for (const [guildId, { treasury, purchasedSlots, inventory }] of guildBanks) {
      db.run(
        `INSERT INTO guild_banks (guild_id, treasury, purchased_slots, inventory) VALUES (?, ?, ?, ?)
         ON CONFLICT (guild_id) DO UPDATE SET treasury = excluded.treasury, purchased_slots = excluded.purchased_slots,
         inventory = excluded.inventory`,
        guildId,
        treasury,
        purchasedSlots,
        JSON.stringify(inventory),
      );
    }
    for (const { guildId, actorId, entry } of journal) {
      const sql = 'INSERT INTO guild_bank_journal (guild_id, at, actor_id, entry) VALUES (?, ?, ?, ?)';
      const write = () => db.run(sql, guildId, this.now(), actorId, JSON.stringify(entry));
      this.room.add('guild_bank_journal', guildId, write, this.guilds.leaderOf(guildId) ?? null);
    }
  }

  /** The whole story of a guild's bank, as far back as there is room for it. */
  journalOf(guildId: number): GuildBankEntry[] {
    const sql = 'SELECT entry FROM guild_bank_journal WHERE guild_id = ? ORDER BY id';
    return this.db.all<{ entry: string }>(sql, guildId).map(({ entry }) => JSON.parse(entry));
  }

  /** The latest entries first. */
  guildBankLog(guildId: number): GuildBankLogRecord[] {
    const rows = this.db.all<{ id: number; at: number; actor: string | null; entry: string }>(
      `SELECT id, at, (SELECT name FROM characters WHERE id = actor_id) AS actor, entry FROM guild_bank_journal
       WHERE guild_id = ? ORDER BY id DESC LIMIT ?`,
      guildId,
      GUILD_BANK_LOG,
    );
    return rows.map(({ id, at, actor, entry }) => {
      const { op, goods, copperDelta, copperPaid }: GuildBankEntry = JSON.parse(entry);
      const copper = Math.abs(copperDelta ?? copperPaid ?? 0);
      const what = goods ? { itemId: goods.itemId, count: goods.count } : { copper };
      return { id, at, actor, op, ...what };
    });
  }
}
