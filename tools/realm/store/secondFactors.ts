// Six digits from an authenticator app, and the recovery codes for when the app is gone.
import { randomInt } from 'node:crypto';
import { Secret, TOTP } from 'otpauth';
import type { TwoFactorSetup } from '../../../src/game/session/api/records';
import type { Database } from './database';
import { sha256 } from './tokens';

const STEP_SECONDS = 30;
const RECOVERY_CODES = 10;
/** Without the signs that a hand copies wrongly: 0 and o, 1, i and l. */
const RECOVERY_SIGNS = 'abcdefghjkmnpqrstuvwxyz23456789';

function newRecoveryCode(): string {
  const group = () => Array.from({ length: 4 }, () => RECOVERY_SIGNS[randomInt(RECOVERY_SIGNS.length)]).join('');
  return [group(), group(), group()].join('-');
}

const recoveryHash = (accountId: number, code: string): string =>
  sha256(`${accountId}:${code.toLowerCase().replace(/[\s-]/g, '')}`);

export class SecondFactors {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  stateOf(accountId: number): 'off' | 'begun' | 'on' {
    const row = this.db.one<{ enabled: number }>('SELECT enabled FROM second_factors WHERE account_id = ?', accountId);
    if (!row) return 'off';
    return row.enabled ? 'on' : 'begun';
  }

  /** A new key, which counts for nothing until a code has shown that the app has it. */
  begin(accountId: number, username: string): TwoFactorSetup {
    const secret = new Secret({ size: 20 });
    this.db.run('INSERT OR REPLACE INTO second_factors (account_id, secret) VALUES (?, ?)', accountId, secret.base32);
    const otpauthUri = new TOTP({ issuer: 'Ostravel', label: username, secret, period: STEP_SECONDS }).toString();
    return { secret: secret.base32, otpauthUri };
  }

  /** Of this step or the one before or after; a step that has been used, or passed over, is good no more. */
  acceptCode(accountId: number, code: string): boolean {
    const row = this.db.one<{ secret: string }>('SELECT secret FROM second_factors WHERE account_id = ?', accountId);
    if (!row || !/^\d{6}$/.test(code)) return false;
    const timestamp = this.now();
    const totp = new TOTP({ secret: Secret.fromBase32(row.secret), period: STEP_SECONDS });
    const stepsOff = totp.validate({ token: code, timestamp, window: 1 });
    if (stepsOff === null) return false;
    const step = totp.counter({ timestamp }) + stepsOff;
    const sql = 'UPDATE second_factors SET last_step = ? WHERE account_id = ? AND last_step < ?';
    return this.db.run(sql, step, accountId, step) > 0;
  }

  /** Each is good once. */
  acceptRecoveryCode(accountId: number, code: string): boolean {
    const sql = 'DELETE FROM recovery_codes WHERE account_id = ? AND code_hash = ?';
    return this.db.run(sql, accountId, recoveryHash(accountId, code)) > 0;
  }

  /** Answers the recovery codes, which can't be shown a second time. */
  enable(accountId: number): string[] {
    const codes = Array.from({ length: RECOVERY_CODES }, newRecoveryCode);
    this.db.transaction(() => {
      this.db.run('UPDATE second_factors SET enabled = 1 WHERE account_id = ?', accountId);
      for (const code of codes)
        this.db.run(
          'INSERT INTO recovery_codes (account_id, code_hash) VALUES (?, ?)',
          accountId,
          recoveryHash(accountId, code),
        );
    });
    return codes;
  }

  disable(accountId: number): void {
    this.db.transaction(() => {
      this.db.run('DELETE FROM second_factors WHERE account_id = ?', accountId);
      this.db.run('DELETE FROM recovery_codes WHERE account_id = ?', accountId);
    });
  }
}
