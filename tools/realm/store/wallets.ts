// The one wallet that an account may name as its own, and the requests that a browser answers for the desktop app.
import { randomBytes } from 'node:crypto';
import type { Database } from './database';
import { recordIn } from './storedJson';
import { sha256 } from './tokens';

export const HANDOFF_MS = 5 * 60_000;

export interface Handoff {
  accountId: number;
  /** Of the quote that is to be paid; null for one that links a wallet. */
  reference: string | null;
  result: Record<string, unknown> | null;
}

export class Wallets {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  linkedTo(accountId: number): string | null {
    return (
      this.db.one<{ address: string }>('SELECT address FROM wallets WHERE account_id = ?', accountId)?.address ?? null
    );
  }

  /** In place of an earlier one. False when the address is another account's. */
  link(accountId: number, address: string): boolean {
    return this.db.transaction(() => {
      const owner = this.db.one<{ id: number }>('SELECT account_id AS id FROM wallets WHERE address = ?', address)?.id;
      if (owner !== undefined) return owner === accountId;
      this.unlink(accountId);
      this.db.run('INSERT INTO wallets (account_id, address, at) VALUES (?, ?, ?)', accountId, address, this.now());
      return true;
    });
  }

  unlink(accountId: number): void {
    this.db.run('DELETE FROM wallets WHERE account_id = ?', accountId);
  }

  /** Answers its code: 43 letters, digits, `_` and `-`. */
  handOff(accountId: number, reference: string | null): string {
    const code = randomBytes(32).toString('base64url');
    const now = this.now();
    this.db.run('DELETE FROM wallet_handoffs WHERE expires_at <= ?', now);
    const sql = 'INSERT INTO wallet_handoffs (code_hash, account_id, reference, expires_at) VALUES (?, ?, ?, ?)';
    this.db.run(sql, sha256(code), accountId, reference, now + HANDOFF_MS);
    return code;
  }

  handoff(code: string): Handoff | undefined {
    const row = this.db.one<Omit<Handoff, 'result'> & { result: string | null }>(
      `SELECT account_id AS accountId, reference, result FROM wallet_handoffs WHERE code_hash = ? AND expires_at > ?`,
      sha256(code),
      this.now(),
    );
    return row && { ...row, result: recordIn(row.result) };
  }

  /** False when it has been answered already. */
  completeHandoff(code: string, result: object): boolean {
    const sql = 'UPDATE wallet_handoffs SET result = ? WHERE code_hash = ? AND expires_at > ? AND result IS NULL';
    return this.db.run(sql, JSON.stringify(result), sha256(code), this.now()) > 0;
  }
}
