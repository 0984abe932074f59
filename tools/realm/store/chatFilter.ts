// The words that nobody is to read, and who has tried to write them.
import type { Database } from './database';
import type { Room } from './room';

/** Words of the first are starred out; one of the second stops the whole line. */
export const FILTER_LISTS = ['masked', 'stopped'] as const;
export type FilterList = (typeof FILTER_LISTS)[number];

export interface FilterWord {
  id: number;
  list: FilterList;
  word: string;
}

export interface Incident {
  channel: string;
  term: string;
  /** What has been done about it. */
  action: string;
  muteSeconds: number;
  message: string;
}

export class ChatFilter {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly room: Room,
  ) {}

  words(): FilterWord[] {
    return this.db.all('SELECT id, list, word FROM filter_words ORDER BY word_key, id');
  }

  /** False when the list has it already. */
  add(list: FilterList, word: string, key: string): boolean {
    const sql = 'INSERT INTO filter_words (list, word, word_key) VALUES (?, ?, ?) ON CONFLICT DO NOTHING';
    return this.db.insert(sql, list, word, key) !== undefined;
  }

  /** The word that it was. */
  remove(id: number): FilterWord | undefined {
    const found = this.db.one<FilterWord>('SELECT id, list, word FROM filter_words WHERE id = ?', id);
    this.db.run('DELETE FROM filter_words WHERE id = ?', id);
    return found;
  }

  note(accountId: number, { channel, term, action, muteSeconds, message }: Incident): void {
    const sql = `INSERT INTO chat_incidents (account_id, at, channel, term, action, mute_seconds, message)
      VALUES (?, ?, ?, ?, ?, ?, ?)`;
    this.room.add('chat_incidents', accountId, () =>
      this.db.run(sql, accountId, this.now(), channel, term, action, muteSeconds, message),
    );
  }

  /** The latest first; all of them for a limit of -1. */
  incidentsOf(accountId: number, limit: number) {
    return this.db.all<Incident & { id: number; createdAt: number }>(
      `SELECT id, at AS createdAt, channel, term, action, mute_seconds AS muteSeconds, message FROM chat_incidents
       WHERE account_id = ? ORDER BY id DESC LIMIT ?`,
      accountId,
      limit,
    );
  }
}
