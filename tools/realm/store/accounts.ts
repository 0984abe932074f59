import { ADMIN_ROLES, isAdminRole } from '../../../src/admin/rights';
import { isRecord } from '../../../src/game/content/shared/records';
import type { AccountAdmin, AccountCosmetics } from '../../../src/game/sim/world/playerRecord';
import { noteHome } from './addresses';
import type { Database } from './database';
import type { Room } from './room';
import type { Sorvium } from './sorvium';
import { recordIn } from './storedJson';

export interface Account {
  id: number;
  username: string;
  /** Null for one whose only way in is an outside service. */
  passwordHash: string | null;
  /** Empty when none was given. */
  email: string;
  createdAt: number;
  deactivatedAt: number | null;
  bannedAt: number | null;
  suspendedUntil: number | null;
}

export interface NewAccount {
  username: string;
  passwordHash: string | null;
  email?: string;
  marketingOptIn?: boolean;
  locale?: string;
  referral?: string;
  /** JSON: how he found the game. */
  attribution?: string | null;
}

const SELECT = `SELECT id, username, password_hash AS passwordHash, email, created_at AS createdAt,
  deactivated_at AS deactivatedAt, banned_at AS bannedAt, suspended_until AS suspendedUntil FROM accounts`;

const textsIn = (stored: unknown): string[] =>
  Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : [];

export class Accounts {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly sorvium: Sorvium,
    private readonly room: Room,
  ) {}

  /** Undefined when the name is taken, in whatever case. */
  create(account: NewAccount): Account | undefined {
    this.room.keepReserve();
    const { username, passwordHash, email = '', marketingOptIn = false, locale, referral, attribution } = account;
    const id = this.db.insert(
      `INSERT INTO accounts (username, password_hash, email, marketing_opt_in, locale, referral, attribution, created_at)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?) ON CONFLICT (username) DO NOTHING`,
      username,
      passwordHash,
      email,
      marketingOptIn,
      locale ?? null,
      referral || null,
      attribution ?? null,
      this.now(),
    );
    return id === undefined ? undefined : this.byId(id);
  }

  byId(id: number): Account | undefined {
    return this.db.one(`${SELECT} WHERE id = ?`, id);
  }

  byName(username: string): Account | undefined {
    return this.db.one(`${SELECT} WHERE username = ?`, username);
  }

  /** The account that somebody's identity at an outside service leads to. */
  byIdentity(provider: string, subject: string): Account | undefined {
    const owner = 'SELECT account_id FROM identities WHERE provider = ? AND subject = ?';
    return this.db.one(`${SELECT} WHERE id = (${owner})`, provider, subject);
  }

  /** False when that identity belongs to an account already. */
  linkIdentity(id: number, provider: string, subject: string): boolean {
    const sql = 'INSERT INTO identities (provider, subject, account_id) VALUES (?, ?, ?) ON CONFLICT DO NOTHING';
    return this.db.run(sql, provider, subject, id) > 0;
  }

  /** Who he is at that service, if he is anybody there. */
  identityOf(id: number, provider: string): string | undefined {
    const sql = 'SELECT subject FROM identities WHERE provider = ? AND account_id = ?';
    return this.db.one<{ subject: string }>(sql, provider, id)?.subject;
  }

  unlinkIdentity(id: number, provider: string): void {
    this.db.run('DELETE FROM identities WHERE provider = ? AND account_id = ?', provider, id);
  }

  setPasswordHash(id: number, hash: string): void {
    this.db.run('UPDATE accounts SET password_hash = ? WHERE id = ?', hash, id);
  }

  /** `confirmed`: a link sent to that address has been opened. */
  setEmail(id: number, email: string, confirmed = false): void {
    this.db.run('UPDATE accounts SET email = ?, email_confirmed = ? WHERE id = ?', email, confirmed, id);
  }

  confirmEmail(id: number): void {
    this.db.run("UPDATE accounts SET email_confirmed = 1 WHERE id = ? AND email != ''", id);
  }

  hasConfirmedEmail(id: number): boolean {
    return this.db.one('SELECT 1 FROM accounts WHERE id = ? AND email_confirmed', id) !== undefined;
  }

  deactivate(id: number): void {
    this.db.run('UPDATE accounts SET deactivated_at = ? WHERE id = ?', this.now(), id);
  }

  /** False for one that wasn't deactivated. */
  reactivate(id: number): boolean {
    const sql = 'UPDATE accounts SET deactivated_at = NULL WHERE id = ? AND deactivated_at IS NOT NULL';
    return this.db.run(sql, id) > 0;
  }

  noteSignIn(id: number, address: string): void {
    const at = this.now();
    const write = () => this.db.run('INSERT INTO sign_ins (account_id, at, address) VALUES (?, ?, ?)', id, at, address);
    this.db.transaction(() => {
      noteHome(this.db, id, address, at);
      this.room.add('sign_ins', id, write);
      // From where he has come since the first that is still kept.
      const before = 'account_id = ? AND last_seen_at < (SELECT min(at) FROM sign_ins WHERE account_id = ?)';
      for (const table of ['address_accounts', 'homes']) this.db.run(`DELETE FROM ${table} WHERE ${before}`, id, id);
    });
  }

  /** False when he has it already. */
  grant(id: number, role: string): boolean {
    return this.db.run('INSERT INTO roles (account_id, role) VALUES (?, ?) ON CONFLICT DO NOTHING', id, role) > 0;
  }

  /** False when he hasn't got it. */
  revoke(id: number, role: string): boolean {
    return this.db.run('DELETE FROM roles WHERE account_id = ? AND role = ?', id, role) > 0;
  }

  staff(): { accountId: number; username: string; role: string }[] {
    return this.db.all(
      `SELECT account_id AS accountId, username, role FROM roles JOIN accounts ON accounts.id = account_id
       ORDER BY username, role`,
    );
  }

  /** Null for all who aren't staff. */
  rightsOf(id: number): AccountAdmin | null {
    const rows = this.db.all<{ role: string }>('SELECT role FROM roles WHERE account_id = ? ORDER BY role', id);
    const roles = rows.map(({ role }) => role);
    const permissions = new Set<string>(roles.flatMap((role) => (isAdminRole(role) ? ADMIN_ROLES[role] : [])));
    return roles.length > 0 ? { roles, permissions: [...permissions] } : null;
  }

  cosmeticsOf(id: number): AccountCosmetics {
    const row = this.db.one<{ cosmetics: string | null }>('SELECT cosmetics FROM accounts WHERE id = ?', id);
    const { mechChromaIds, weaponSkinLoadout } = recordIn(row?.cosmetics ?? null) ?? {};
    const weaponSkinIds = this.sorvium.ownedSkins(id);
    const chosen = Object.entries(isRecord(weaponSkinLoadout) ? weaponSkinLoadout : {});
    return {
      mechChromaIds: textsIn(mechChromaIds),
      weaponSkinIds,
      weaponSkinLoadout: Object.fromEntries(
        chosen.filter((pair): pair is [string, string] => weaponSkinIds.includes(pair[1] as string)),
      ),
    };
  }

  /** Not the weapon skins: those are bought, and no save may add to them. */
  setCosmetics(id: number, { mechChromaIds, weaponSkinLoadout }: AccountCosmetics): void {
    const kept = JSON.stringify({ mechChromaIds, weaponSkinLoadout });
    this.db.run('UPDATE accounts SET cosmetics = ? WHERE id = ?', kept, id);
  }

  /** For the owner's own copy. Columns are named one by one, so that no later secret can slip in. */
  exportOf(id: number) {
    const account = this.db.one<{ attribution: string | null; marketingOptIn: number }>(
      `SELECT username, email, created_at AS createdAt, marketing_opt_in AS marketingOptIn, locale, referral, attribution
       FROM accounts WHERE id = ?`,
      id,
    );
    return {
      ...account,
      marketingOptIn: account?.marketingOptIn === 1,
      attribution: recordIn(account?.attribution ?? null),
      roles: this.rightsOf(id)?.roles ?? [],
      cosmetics: this.cosmeticsOf(id),
      identities: this.db.all('SELECT provider, subject FROM identities WHERE account_id = ?', id),
      signIns: this.db.all('SELECT at, address FROM sign_ins WHERE account_id = ? ORDER BY at', id),
    };
  }
}
