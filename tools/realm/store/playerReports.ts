import type { Database } from './database';

/** One side of a report. The name is kept as it was, since the character may be deleted before anybody reads it. */
interface Character {
  id: number;
  accountId: number;
  name: string;
}

/** What players have said of each other, for those who look after the realm. */
export class PlayerReports {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
  ) {}

  add(reporter: Character, target: Character, reason: string, details: string): void {
    this.db.run(
      `INSERT INTO player_reports (created_at, reason, details,
         reporter_account_id, reporter_character_id, reporter_name, target_account_id, target_character_id, target_name)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
      ...[
        this.now(),
        reason,
        details,
        ...[reporter, target].flatMap(({ accountId, id, name }) => [accountId, id, name]),
      ],
    );
  }

  /** What an account has sent after a moment, the earliest first. */
  sentSince(accountId: number, since: number) {
    return this.db.all<{ at: number; targetId: number }>(
      `SELECT created_at AS at, target_character_id AS targetId FROM player_reports
       WHERE reporter_account_id = ? AND created_at > ? ORDER BY created_at`,
      accountId,
      since,
    );
  }

  /** Only those that he has sent: who has reported him is not his to know. */
  exportOf(accountId: number) {
    return this.db.all<{ createdAt: number; target: string; reason: string; details: string }>(
      `SELECT created_at AS createdAt, target_name AS target, reason, details FROM player_reports
       WHERE reporter_account_id = ? ORDER BY id`,
      accountId,
    );
  }
}
