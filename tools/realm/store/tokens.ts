// Tokens are handed out once and never kept: who reads the database learns only their hashes.
import { createHash, randomBytes } from 'node:crypto';
import type { Database } from './database';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

const LIFETIME_MS = {
  session: 30 * 24 * HOUR_MS,
  /** To the console, and to nothing of the game. */
  admin: 12 * HOUR_MS,
  passwordReset: HOUR_MS,
  /** Its subject is the new address. */
  emailChange: 24 * HOUR_MS,
  /** Of no account yet: its subject is an identity at an outside service. */
  identityLink: 10 * MINUTE_MS,
  /** From the browser to the desktop app. */
  desktopLogin: 2 * MINUTE_MS,
  /** Its subject is the address that is to be signed with. */
  walletLink: 5 * MINUTE_MS,
  /** Sent to an outside service and back, so that nobody's answer can be taken for another's. */
  outsideState: 10 * MINUTE_MS,
  /** Its subject is whom that service has named. */
  outsideCode: 2 * MINUTE_MS,
};
export type TokenKind = keyof typeof LIFETIME_MS;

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
    this.db.run('DELETE FROM tokens WHERE account_id IS ? AND expires_at <= ?', accountId, this.now());
    this.db.run(
      'INSERT INTO tokens (token_hash, kind, account_id, subject, expires_at) VALUES (?, ?, ?, ?, ?)',
      ...[sha256(token), kind, accountId, subject, this.now() + LIFETIME_MS[kind]],
    );
    return token;
  }

  find(kind: TokenKind, token: string): TokenRecord | undefined {
    return this.db.one(
      'SELECT id, account_id AS accountId, subject FROM tokens WHERE token_hash = ? AND kind = ? AND expires_at > ?',
      ...[sha256(token), kind, this.now()],
    );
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
