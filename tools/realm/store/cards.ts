// Published player cards, one a character, and who came to the game by way of one.
import { handleOf } from '../../../src/game/content/community/cards';
import type { CharacterRow } from './characters';
import type { Database } from './database';
import type { StoredFile } from './files';
import type { Room } from './room';

/** Its file is the picture. */
export interface Card {
  slug: string;
  characterId: number;
  accountId: number;
  lang: string;
  publishedAt: number;
  file: string;
}

const SELECT = `SELECT slug, character_id AS characterId, account_id AS accountId, lang, published_at AS publishedAt, file
  FROM cards JOIN characters ON id = character_id`;

export class Cards {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly room: Room,
  ) {}

  /** Answers its slug, which a character keeps: links that were passed round lead to his newest card. */
  publish(
    { id, name, accountId }: Pick<CharacterRow, 'id' | 'name' | 'accountId'>,
    { file, byteSize }: StoredFile,
    lang: string,
  ): string {
    const handle = handleOf(name);
    // No handle holds a hyphen, so the second form is never taken.
    const free = handle && !this.db.one('SELECT 1 FROM cards WHERE slug = ?', handle);
    const slug = this.slugOf(id) ?? (free ? handle : `${handle || 'hero'}-${id}`);
    const sql = `INSERT INTO cards (character_id, slug, lang, published_at, file, byte_size) VALUES (?, ?, ?, ?, ?, ?)
      ON CONFLICT (character_id) DO UPDATE
      SET lang = excluded.lang, published_at = excluded.published_at, file = excluded.file, byte_size = excluded.byte_size`;
    this.room.add('cards', id, () => this.db.run(sql, id, slug, lang, this.now(), file, byteSize), accountId);
    return slug;
  }

  /** Not that of an account which is banned or deactivated. */
  bySlug(slug: string): Card | undefined {
    return this.db.one(`${SELECT} WHERE slug = ? AND in_good_standing`, slug);
  }

  slugOf(characterId: number): string | undefined {
    return this.db.one<Card>('SELECT slug FROM cards WHERE character_id = ?', characterId)?.slug;
  }

  /** The newest first. */
  ofAccount(accountId: number): Card[] {
    return this.db.all(`${SELECT} WHERE account_id = ? ORDER BY published_at DESC`, accountId);
  }

  /** For an account that has just been made. A `ref` that is nobody's slug counts for nobody. */
  noteRecruit(accountId: number, ref: string): void {
    const owner = this.bySlug(ref)?.accountId;
    if (owner) this.db.run('UPDATE accounts SET recruited_by = ? WHERE id = ?', owner, accountId);
  }

  recruitsOf(accountId: number): number {
    return this.db.count('SELECT count(*) AS count FROM accounts WHERE recruited_by = ?', accountId);
  }
}
