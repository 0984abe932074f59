// How much visitors and players may add to a realm's data, in bytes: one table for every kind of record that could fill a disk.
// What isn't in it is bounded by its number: ten characters an account, so many letters a box.
import { statfsSync } from 'node:fs';
import { refusals } from '../../../src/game/session/api/refusals';
import { crowdsAround } from '../households';
import type { Addresses } from './addresses';
import type { Database } from './database';

const MB = 1024 * 1024;
const DAY_MS = 24 * 60 * 60_000;
/** So long a ban may still be lifted, and its player find all that he has made. */
export const BAN_STANDS_MS = 30 * DAY_MS;
/** The part of the disk that is kept for what characters save. Whatever can wait is refused before it takes that. */
export const RESERVE_BYTES = 256 * MB;
/**
 * Of each kind a household may have as much as is left for everybody else: so none ever takes the last. Where the oldest go there
 * is nothing left in the end, and each may have this part of the whole.
 */
const LEAST_SHARE = 1 / 16;
/** Records that make way for a new one. More would have to only after a bound has been lowered. */
const MOST_TO_GO = 20;
/** In place of an owner: the sum of all. */
const EVERYBODY = -1;

interface Bound {
  /** The column that says whose it is. */
  owner: string;
  one: number;
  all: number;
  /** In place of `HELD`, where nobody owns it alone. */
  held?: string;
  /** What is a player's own is refused; of what only tells of something, the oldest goes. */
  full: 'refused' | 'oldestGoes';
  /**
   * Rows that make way before anybody is refused, the largest first, so that they are few. In `given` are the `owner` of the
   * new one, the time before which a ban has become `final`, and whether all `is_full`, or only a household has too much.
   */
  makeWay?: string;
  /** Also below the reserve: it is little, and comes with what has to be saved. */
  always?: true;
}

/** By table. Each has its triggers by `countBytes`. */
export const BOUNDS = {
  perf_reports: { owner: 'account_id', one: 8 * MB, all: 64 * MB, full: 'oldestGoes' },
  bug_reports: { owner: 'account_id', one: 16 * MB, all: 256 * MB, full: 'oldestGoes' },
  player_reports: { owner: 'reporter_account_id', one: MB, all: 32 * MB, full: 'oldestGoes' },
  /** One press makes a card anew. */
  cards: {
    owner: 'character_id',
    one: 3 * MB,
    all: 1024 * MB,
    full: 'refused',
    makeWay: `SELECT cards.rowid AS id FROM cards JOIN characters ON characters.id = character_id
      JOIN accounts ON accounts.id = account_id
      WHERE (banned_at IS NOT NULL OR (level = 1 AND (SELECT is_full FROM given))) AND character_id != (SELECT owner FROM given)
      ORDER BY banned_at IS NULL, byte_size DESC`,
  },
  maps: {
    owner: 'account_id',
    one: 50 * MB,
    all: 2048 * MB,
    full: 'refused',
    makeWay: `SELECT maps.id FROM accounts JOIN maps ON account_id = accounts.id WHERE banned_at < (SELECT final FROM given)
      ORDER BY byte_size DESC`,
  },
  /** Shared by all who hold them. What one account may hold is in `routes/maps.ts`. */
  map_asset_files: {
    owner: '',
    held: `SELECT total(byte_size) AS count FROM map_asset_files
      WHERE sha256 IN (SELECT sha256 FROM homes JOIN map_assets USING (account_id) WHERE household BETWEEN ?2 AND ?3)`,
    one: 4096 * MB,
    all: 4096 * MB,
    full: 'refused',
    makeWay: `SELECT DISTINCT map_asset_files.rowid AS id FROM accounts JOIN map_assets AS held ON account_id = accounts.id
      JOIN map_asset_files USING (sha256) WHERE banned_at < (SELECT final FROM given) AND NOT EXISTS (
        SELECT 1 FROM map_assets JOIN accounts ON accounts.id = account_id
        WHERE sha256 = held.sha256 AND (banned_at IS NULL OR banned_at >= (SELECT final FROM given))
      ) ORDER BY byte_size DESC`,
  },
  unstuck_reports: { owner: 'account_id', one: MB / 4, all: 16 * MB, full: 'oldestGoes', always: true },
  chat_incidents: { owner: 'account_id', one: MB / 4, all: 16 * MB, full: 'oldestGoes', always: true },
  sign_ins: { owner: 'account_id', one: MB / 16, all: 64 * MB, full: 'oldestGoes', always: true },
  guild_bank_journal: {
    owner: 'guild_id',
    one: 2 * MB,
    all: 256 * MB,
    full: 'oldestGoes',
    always: true,
  },
} satisfies Record<string, Bound>;

export type BoundedKind = keyof typeof BOUNDS;

/** What the households from ?2 to ?3 have. However many accounts live there, that is soon told. */
const HELD = 'SELECT total(bytes) AS count FROM household_bytes WHERE kind = ?1 AND household BETWEEN ?2 AND ?3';
/** The owner who has most, of the household that has most. */
const LARGEST = `SELECT owner AS count FROM kept_at WHERE kind = ?1 AND household = (
    SELECT household FROM household_bytes WHERE kind = ?1 AND household BETWEEN ?2 AND ?3 ORDER BY bytes DESC LIMIT 1
  ) ORDER BY bytes DESC LIMIT 1`;

interface GreedyCrowd {
  /** The one among them who has most. */
  owner: number;
  /** The sum of all at which they have no more than their share. */
  most: number;
}

/** Its message reaches the player. */
export class NoRoom extends Error {
  constructor() {
    super(refusals.noRoom);
  }
}

/** The disk has no byte left, the reserve included. */
export function isDiskFull(error: unknown): boolean {
  return error instanceof Error && 'code' in error && /^(SQLITE_FULL|ENOSPC)/.test(String(error.code));
}

/** On the disk that holds it. */
export function freeBytesBeside(path: string): number {
  const { blocks, bavail, bsize } = statfsSync(path);
  // Some file systems don't say.
  return blocks === 0 ? Number.POSITIVE_INFINITY : bavail * bsize;
}

export class Room {
  constructor(
    private readonly db: Database,
    private readonly folder: string,
    private readonly now: () => number,
    private readonly addresses: Addresses,
  ) {}

  freeBytes(): number {
    return freeBytesBeside(this.folder);
  }

  /** Before anything is added that can wait until there is room again. */
  keepReserve(): void {
    if (this.freeBytes() < RESERVE_BYTES) throw new NoRoom();
  }

  /**
   * Lets `write` add or change a record of this owner's, and keeps all sums within their bounds; else it throws, and nothing is
   * written. Who has too much already, from a time with another bound, may still change what he has. `accountId`: for whose
   * household it counts.
   */
  add<Result>(kind: BoundedKind, owner: number | null, write: () => Result, accountId = owner): Result {
    const bound: Bound = BOUNDS[kind];
    if (!bound.always) this.keepReserve();
    return this.db.transaction(() => {
      const before = this.used(kind, owner);
      const result = write();
      if (this.used(kind, owner) > before) this.keepBounds(kind, owner, accountId);
      return result;
    });
  }

  /** In bytes. Null stands for visitors, who have no account. */
  used(kind: BoundedKind, owner: number | null = EVERYBODY): number {
    return this.db.count('SELECT bytes AS count FROM kept_bytes WHERE kind = ? AND owner = ?', kind, owner ?? 0);
  }

  private keepBounds(kind: BoundedKind, owner: number | null, accountId: number | null): void {
    const bound: Bound = BOUNDS[kind];
    const home = accountId === null ? undefined : this.addresses.homeOf(accountId);
    if (home && owner !== null) this.countAtHome(kind, owner, home, accountId);
    const crowd = home ? this.crowdBeyondShare(kind, home) : undefined;
    if (bound.makeWay) this.makeWay(kind, owner, crowd?.most ?? bound.all, bound.makeWay);
    for (let gone = 0; gone < MOST_TO_GO; gone++) {
      const whose = this.whoHasTooMuch(kind, owner, crowd);
      if (whose === undefined) return;
      if (bound.full === 'refused') throw new NoRoom();
      this.dropOldest(kind, whose);
    }
  }

  /** All that this owner has counts from now on for the household of whoever has just added to it. */
  private countAtHome(kind: BoundedKind, owner: number, home: string, accountId: number | null): void {
    const sql = `INSERT INTO kept_at (kind, owner, household, account_id, bytes) VALUES (?, ?, ?, ?, ?)
      ON CONFLICT DO UPDATE SET household = excluded.household, account_id = excluded.account_id
      WHERE (household, account_id) != (excluded.household, excluded.account_id)`;
    this.db.run(sql, kind, owner, home, accountId, this.used(kind, owner));
  }

  /** He himself comes first, then his household, then all. */
  private whoHasTooMuch(kind: BoundedKind, owner: number | null, crowd?: GreedyCrowd): number | null | undefined {
    const { one, all } = BOUNDS[kind];
    if (this.used(kind, owner) > one) return owner;
    if (crowd && this.used(kind) > crowd.most && this.used(kind, crowd.owner) > 0) return crowd.owner;
    return this.used(kind) > all ? EVERYBODY : undefined;
  }

  /** Where a household, or the network around it, has more than its share. */
  private crowdBeyondShare(kind: BoundedKind, home: string): GreedyCrowd | undefined {
    const { all, full, held = HELD }: Bound = BOUNDS[kind];
    const used = this.used(kind);
    const left = all - used;
    const share = full === 'refused' ? left : Math.max(left, all * LEAST_SHARE);
    for (const { first, last, worth } of crowdsAround(home)) {
      // Not even if all were theirs.
      if (used / worth <= share) continue;
      const excess = this.db.count(held, kind, first, last) / worth - share;
      // Whatever goes, be it theirs or not, leaves as much more for everybody.
      if (excess > 0) return { owner: this.db.count(LARGEST, kind, first, last), most: Math.min(all, used - excess) };
    }
  }

  private makeWay(kind: BoundedKind, owner: number | null, most: number, query: string): void {
    if (this.used(kind) <= most) return;
    const sql = `WITH given AS (SELECT ? AS owner, ? AS final, ? AS is_full) ${query} LIMIT ${MOST_TO_GO}`;
    const isFull = this.used(kind) > BOUNDS[kind].all;
    for (const { id } of this.db.all<{ id: number }>(sql, owner, this.now() - BAN_STANDS_MS, isFull)) {
      if (this.used(kind) <= most) return;
      this.db.run(`DELETE FROM ${kind} WHERE rowid = ?`, id);
    }
  }

  private dropOldest(kind: BoundedKind, owner: number | null): void {
    const oldest = `DELETE FROM ${kind} WHERE rowid = (SELECT min(rowid) FROM ${kind}`;
    if (owner === EVERYBODY) this.db.run(`${oldest})`);
    else this.db.run(`${oldest} WHERE ${BOUNDS[kind].owner} IS ?)`, owner);
  }
}
