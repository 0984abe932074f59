// Maps that players have made, and the models that they have uploaded for them.
import type { Database } from './database';
import type { StoredFile } from './files';
import type { Room } from './room';

/** Its file holds the document as JSON. */
export interface StoredMap extends StoredFile {
  id: number;
  accountId: number;
  name: string;
  version: number;
  isPublic: number;
}

export interface MapRow {
  id: number;
  name: string;
  updatedAt: number;
  isPublic: number;
}

export interface StoredAsset {
  id: number;
  sha256: string;
  name: string;
  byteSize: number;
}

const IN_GOOD_STANDING = 'banned_at IS NULL AND deactivated_at IS NULL';
const PUBLIC = `FROM maps JOIN accounts ON accounts.id = maps.account_id WHERE is_public AND ${IN_GOOD_STANDING}`;
const ROW = 'maps.id, maps.name, maps.updated_at AS updatedAt, is_public AS isPublic';
const ASSET = `SELECT held.id, held.sha256, held.name, byte_size AS byteSize
  FROM map_assets AS held JOIN map_asset_files USING (sha256)`;

export class Maps {
  constructor(
    private readonly db: Database,
    private readonly now: () => number,
    private readonly room: Room,
  ) {}

  create(accountId: number, name: string, { file, byteSize }: StoredFile): number {
    const sql = `INSERT INTO maps (account_id, name, file, byte_size, version, updated_at) VALUES (?, ?, ?, ?, 1, ?)`;
    return this.room.add('maps', accountId, () =>
      this.db.insert(sql, accountId, name, file, byteSize, this.now()),
    ) as number;
  }

  update({ id, accountId }: Pick<StoredMap, 'id' | 'accountId'>, name: string, { file, byteSize }: StoredFile): void {
    const sql = `UPDATE maps SET name = ?, file = ?, byte_size = ?, version = version + 1, updated_at = ? WHERE id = ?`;
    this.room.add('maps', accountId, () => this.db.run(sql, name, file, byteSize, this.now(), id));
  }

  /** As the account may read it: his own, or one that is open to everybody. */
  readable(id: number, accountId = 0): StoredMap | undefined {
    return this.db.one(
      `SELECT maps.id, account_id AS accountId, name, file, byte_size AS byteSize, version, is_public AS isPublic
       FROM maps JOIN accounts ON accounts.id = account_id
       WHERE maps.id = ? AND (account_id = ? OR (is_public AND ${IN_GOOD_STANDING}))`,
      id,
      accountId,
    );
  }

  ofAccount(accountId: number): MapRow[] {
    return this.db.all(`SELECT ${ROW} FROM maps WHERE account_id = ? ORDER BY updated_at DESC, id DESC`, accountId);
  }

  public(page: number, limit: number): { rows: MapRow[]; total: number } {
    const rows = this.db.all<MapRow>(
      `SELECT ${ROW} ${PUBLIC} ORDER BY maps.updated_at DESC, maps.id DESC LIMIT ? OFFSET ?`,
      limit,
      (page - 1) * limit,
    );
    return { rows, total: this.db.count(`SELECT count(*) AS count ${PUBLIC}`) };
  }

  publish(id: number, isPublic: boolean): void {
    this.db.run('UPDATE maps SET is_public = ? WHERE id = ?', isPublic, id);
  }

  delete(id: number): void {
    this.db.run('DELETE FROM maps WHERE id = ?', id);
  }

  // Models: the file lies there once, and goes with the last who holds it.

  assetsOf(accountId: number): StoredAsset[] {
    return this.db.all(`${ASSET} WHERE account_id = ? ORDER BY held.id DESC`, accountId);
  }

  holdAsset(accountId: number, name: string, sha256: string, { file, byteSize }: StoredFile) {
    const known = () =>
      this.db.one<StoredAsset>(`${ASSET} WHERE account_id = ? AND held.sha256 = ?`, accountId, sha256);
    return this.db.transaction((): { asset: StoredAsset; existing: boolean } => {
      const held = known();
      if (held) return { asset: held, existing: true };
      const add = 'INSERT INTO map_asset_files (sha256, file, byte_size) VALUES (?, ?, ?) ON CONFLICT DO NOTHING';
      const hold = 'INSERT INTO map_assets (account_id, sha256, name) VALUES (?, ?, ?)';
      const write = () => {
        this.db.run(add, sha256, file, byteSize);
        this.db.run(hold, accountId, sha256, name);
      };
      this.room.add('map_asset_files', null, write, accountId);
      return { asset: known() as StoredAsset, existing: false };
    });
  }

  /** False when the account has no such model. */
  dropAsset(accountId: number, id: number): boolean {
    return this.db.transaction(() => {
      const isGone = this.db.run('DELETE FROM map_assets WHERE id = ? AND account_id = ?', id, accountId) > 0;
      this.db.run('DELETE FROM map_asset_files WHERE sha256 NOT IN (SELECT sha256 FROM map_assets)');
      return isGone;
    });
  }

  assetFile(sha256: string): string | undefined {
    return this.db.one<StoredFile>('SELECT file FROM map_asset_files WHERE sha256 = ?', sha256)?.file;
  }
}
