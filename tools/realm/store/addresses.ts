// Network addresses: who has signed in from where, and from where nobody may.
import { householdOf } from '../households';
import type { Database } from './database';

export interface AddressRow {
  ip: string;
  accountCount: number;
  lastSeenAt: number;
  blocked: boolean;
}

export interface Block {
  ip: string;
  createdAt: number;
  adminUsername: string | null;
  reason: string;
  expiresAt: number | null;
}

const ORDERS = { accounts: 'accounts', last_seen: 'last_seen_at' } as const;
export type AddressOrder = keyof typeof ORDERS;

/** By the household, since a device has a new long address each day. */
export function noteHome(db: Database, accountId: number, address: string, at: number): void {
  const sql = `INSERT INTO homes (household, account_id, address, last_seen_at) VALUES (?, ?, ?, ?)
    ON CONFLICT DO UPDATE SET address = excluded.address, last_seen_at = excluded.last_seen_at`;
  db.run(sql, householdOf(address), accountId, address, at);
}

export class Addresses {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  /** Of each household in which more than one account is at home the latest; only of some, when `among` names them. */
  shared(
    sort: AddressOrder,
    dir: 'asc' | 'desc',
    limit: number,
    offset: number,
    among?: readonly string[],
  ): { rows: AddressRow[]; total: number } {
    const from = `FROM households WHERE accounts > 1${among ? ' AND household IN (SELECT value FROM json_each(?))' : ''}`;
    const given = among ? [JSON.stringify(among)] : [];
    const rows = this.db.all<Omit<AddressRow, 'blocked'>>(
      `SELECT address AS ip, accounts AS accountCount, last_seen_at AS lastSeenAt ${from}
       ORDER BY ${ORDERS[sort]} ${dir === 'asc' ? 'ASC' : 'DESC'}, household LIMIT ? OFFSET ?`,
      ...given,
      limit,
      offset,
    );
    const total = this.db.count(`SELECT count(*) AS count ${from}`, ...given);
    return { rows: rows.map((row) => ({ ...row, blocked: this.isBlocked(row.ip) })), total };
  }

  /** Those of its whole household, whom a block would keep out. */
  accountsAt(address: string, limit: number) {
    return this.db.all<{ accountId: number; username: string; lastSeenAt: number }>(
      `SELECT account_id AS accountId, username, last_seen_at AS lastSeenAt FROM homes
       JOIN accounts ON accounts.id = account_id WHERE household = ? ORDER BY last_seen_at DESC LIMIT ?`,
      householdOf(address),
      limit,
    );
  }

  /** The latest first. */
  ofAccount(accountId: number, limit: number) {
    return this.db.all<{ ip: string; startedAt: number }>(
      `SELECT address AS ip, last_seen_at AS startedAt FROM address_accounts WHERE account_id = ?
       ORDER BY last_seen_at DESC LIMIT ?`,
      accountId,
      limit,
    );
  }

  /** He has signed in from that household before. */
  isHomeOf(accountId: number, address: string): boolean {
    const sql = 'SELECT 1 FROM homes WHERE household = ? AND account_id = ?';
    return this.db.one(sql, householdOf(address), accountId) !== undefined;
  }

  /** The household from which he has last signed in. */
  homeOf(accountId: number): string | undefined {
    const sql = 'SELECT household FROM homes WHERE account_id = ? ORDER BY last_seen_at DESC LIMIT 1';
    return this.db.one<{ household: string }>(sql, accountId)?.household;
  }

  /** Of anybody who has an account here. */
  isHome(address: string): boolean {
    return this.db.one('SELECT 1 FROM homes WHERE household = ? LIMIT 1', householdOf(address)) !== undefined;
  }

  /** One of the staff has signed in from there. */
  isOfStaff(address: string): boolean {
    const sql = 'SELECT 1 FROM homes JOIN roles USING (account_id) WHERE household = ? LIMIT 1';
    return this.db.one(sql, householdOf(address)) !== undefined;
  }

  isBlocked(address: string): boolean {
    const sql = 'SELECT 1 FROM blocked_addresses WHERE household = ? AND (expires_at IS NULL OR expires_at > ?)';
    return this.db.one(sql, householdOf(address), this.now()) !== undefined;
  }

  block(address: string, adminId: number, reason: string, expiresAt: number | null): void {
    this.db.run(
      `INSERT OR REPLACE INTO blocked_addresses (address, household, at, admin_id, reason, expires_at)
       VALUES (?, ?, ?, ?, ?, ?)`,
      address,
      householdOf(address),
      this.now(),
      adminId,
      reason,
      expiresAt,
    );
  }

  /** Answers which blocks are gone: all that kept it out, whichever of its household's addresses they were made for. */
  unblock(address: string): string[] {
    const sql = 'DELETE FROM blocked_addresses WHERE household = ? RETURNING address AS ip, expires_at AS expiresAt';
    const gone = this.db.all<Pick<Block, 'ip' | 'expiresAt'>>(sql, householdOf(address));
    return gone.filter(({ expiresAt }) => expiresAt === null || expiresAt > this.now()).map(({ ip }) => ip);
  }

  blocks(limit: number, offset: number): { rows: Block[]; total: number } {
    const standing = 'FROM blocked_addresses WHERE expires_at IS NULL OR expires_at > ?';
    const rows = this.db.all<Block>(
      `SELECT address AS ip, at AS createdAt, (SELECT username FROM accounts WHERE id = admin_id) AS adminUsername,
       reason, expires_at AS expiresAt ${standing} ORDER BY at DESC, address LIMIT ? OFFSET ?`,
      this.now(),
      limit,
      offset,
    );
    return { rows, total: this.db.count(`SELECT count(*) AS count ${standing}`, this.now()) };
  }

  /** Whoever plays in that household takes no part in the daily contest. */
  banFromRewards(address: string): void {
    const sql = 'INSERT OR IGNORE INTO reward_address_bans (address, household, at) VALUES (?, ?, ?)';
    this.db.run(sql, address, householdOf(address), this.now());
  }

  allowRewards(address: string): void {
    this.db.run('DELETE FROM reward_address_bans WHERE household = ?', householdOf(address));
  }

  isBannedFromRewards(address: string): boolean {
    return this.barsRewards(householdOf(address));
  }

  /** By his last sign-in. */
  barsRewardsOf(accountId: number): boolean {
    return this.barsRewards(this.homeOf(accountId) ?? '');
  }

  private barsRewards(household: string): boolean {
    return this.db.one('SELECT 1 FROM reward_address_bans WHERE household = ?', household) !== undefined;
  }
}
