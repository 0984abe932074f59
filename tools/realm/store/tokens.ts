// Tokens are handed out once and never kept: who reads the database learns only their hashes.
import { createHash, randomBytes } from 'node:crypto';
import type { Database } from './database';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

/** How long each kind is good for, and how many of them an account has at a time: a new one ends the oldest. */
const KINDS = {
  session: { lifetimeMs: 30 * 24 * HOUR_MS, most: 50 },
  /** To the console, and to nothing of the game. */
  admin: { lifetimeMs: 12 * HOUR_MS, most: 20 },
  passwordReset: { lifetimeMs: HOUR_MS, most: 3 },
  /** Its subject is the new address. */
  emailChange: { lifetimeMs: 24 * HOUR_MS, most: 1 },
  /** Of no account yet: its subject is an identity at an outside service. */
  identityLink: { lifetimeMs: 10 * MINUTE_MS, most: 1 },
  /** From the browser to the desktop app. */
  desktopLogin: { lifetimeMs: 2 * MINUTE_MS, most: 1 },
  /** Its subject is the address that is to be signed with. */
  walletLink: { lifetimeMs: 5 * MINUTE_MS, most: 1 },
  /** Sent to an outside service and back, so that nobody's answer can be taken for another's. */
  outsideState: { lifetimeMs: 10 * MINUTE_MS, most: 5 },
  /** Its subject is whom that service has named. */
  outsideCode: { lifetimeMs: 2 * MINUTE_MS, most: 5 },
};
export type TokenKind = keyof typeof KINDS;

export interface TokenRecord {
  id: number;
  accountId: number | null;
  subject: string;
}

export const sha256 = (text: string): string => createHash('sha256').update(text).digest('hex');

export class Tokens {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  /** 64 hexadecimal digits. */
  issue(kind: TokenKind, accountId: number | null, subject = ''): string {
    const token = randomBytes(32).toString('hex');
    const { lifetimeMs, most } = KINDS[kind];
    this.db.run('DELETE FROM tokens WHERE account_id IS ? AND expires_at <= ?', accountId, this.now());
    this.db.run(
      `DELETE FROM tokens WHERE id IN
       (SELECT id FROM tokens WHERE account_id = ? AND kind = ? ORDER BY id DESC LIMIT -1 OFFSET ?)`,
      accountId,
      kind,
      most - 1,
    );
    this.db.run(
      'INSERT INTO tokens (token_hash, kind, account_id, subject, expires_at) VALUES (?, ?, ?, ?, ?)',
      sha256(token),
      kind,
      accountId,
      subject,
      this.now() + lifetimeMs,
    );
    return token;
  }

  find(kind: TokenKind, token: string): TokenRecord | undefined {
    return this.db.one(
      'SELECT id, account_id AS accountId, subject FROM tokens WHERE token_hash = ? AND kind = ? AND expires_at > ?',
      sha256(token),
      kind,
      this.now(),
    );
  }

  /** Another one would end one that may be on its way. */
  hasMost(accountId: number, kind: TokenKind): boolean {
    const sql = 'SELECT count(*) AS count FROM tokens WHERE account_id = ? AND kind = ? AND expires_at > ?';
    return this.db.count(sql, accountId, kind, this.now()) >= KINDS[kind].most;
  }

  /** Finds one that works only once, and ends it. */
  redeem(kind: TokenKind, token: string): TokenRecord | undefined {
    const found = this.find(kind, token);
    if (found) this.end(found.id);
    return found;
  }

  stands(id: number): boolean {
    return this.db.count('SELECT count(*) AS count FROM tokens WHERE id = ?', id) > 0;
  }

  end(id: number): void {
    this.db.run('DELETE FROM tokens WHERE id = ?', id);
  }

  endKind(accountId: number, kind: TokenKind): void {
    this.db.run('DELETE FROM tokens WHERE account_id = ? AND kind = ?', accountId, kind);
  }

  /** Of every kind: links that are still on their way go too. */
  endAll(accountId: number, exceptId: number | null = null): void {
    this.db.run('DELETE FROM tokens WHERE account_id = ? AND id IS NOT ?', accountId, exceptId);
  }
}
