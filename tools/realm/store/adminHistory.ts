import type { Database } from './database';

export interface AdminDeed {
  adminId: number;
  /** Such as `suspend`: the console has a word for each. */
  action: string;
  accountId?: number | null;
  /** Whom or what it was done to, beyond the account: a character, an address, a guild. */
  subject?: string;
  reason?: string;
  expiresAt?: number | null;
}

export interface HistoryRow {
  id: number;
  action: string;
  adminUsername: string | null;
  createdAt: string;
  reason: string;
  expiresAt: string | null;
  accountId: number | null;
  username: string | null;
  subject: string;
}

const SELECT = `SELECT id, action, (SELECT username FROM accounts WHERE id = admin_id) AS adminUsername, at, reason,
  expires_at AS endsAt, account_id AS accountId, (SELECT username FROM accounts WHERE id = account_id) AS username,
  subject FROM admin_history`;

export const isoTime = (ms: number | null): string | null => (ms === null ? null : new Date(ms).toISOString());

/** All that the staff has ever done. Nothing is taken out again. */
export class AdminHistory {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  add({ adminId, action, accountId = null, subject = '', reason = '', expiresAt = null }: AdminDeed): void {
    this.db.run(
      `INSERT INTO admin_history (at, admin_id, action, account_id, subject, reason, expires_at)
       VALUES (?, ?, ?, ?, ?, ?, ?)`,
      this.now(),
      adminId,
      action,
      accountId,
      subject,
      reason,
      expiresAt,
    );
  }

  /** The latest first. */
  page(limit: number, offset: number): { rows: HistoryRow[]; total: number } {
    const rows = this.read(`${SELECT} ORDER BY id DESC LIMIT ? OFFSET ?`, limit, offset);
    return { rows, total: this.db.count('SELECT count(*) AS count FROM admin_history') };
  }

  ofAccount(accountId: number, limit: number): HistoryRow[] {
    return this.read(`${SELECT} WHERE account_id = ? ORDER BY id DESC LIMIT ?`, accountId, limit);
  }

  private read(sql: string, ...values: number[]): HistoryRow[] {
    return this.db
      .all<HistoryRow & { at: number; endsAt: number | null }>(sql, ...values)
      .map(({ at, endsAt, ...row }) => ({ ...row, createdAt: isoTime(at) as string, expiresAt: isoTime(endsAt) }));
  }
}
