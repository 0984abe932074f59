// Maps, models and pictures, each a file in the data folder. In the database a megabyte would hold up every save, and with it
// the worlds. A file gets a name of its own, is never written again, and belongs to one row: so a link to it is a copy.
import { randomUUID } from 'node:crypto';
import { closeSync, fsyncSync, mkdirSync, openSync, rmSync, writeFileSync } from 'node:fs';
import { copyFile, link, open, rm } from 'node:fs/promises';
import { join } from 'node:path';
import type { Database } from './database';
import type { Room } from './room';

/** As the columns `file` and `byte_size` have it. */
export interface StoredFile {
  file: string;
  byteSize: number;
}

/** Bytes, or a file that they have been written to already. */
export type Content = Uint8Array | StoredFile;

/**
 * How long a file outlives its row: for who has just read the row, and for a power cut, after which the database may be
 * some seconds older than the files.
 */
const OUTLIVES_SECONDS = 60;

export const filesFolder = (data: string): string => join(data, 'files');

export class Files {
  private readonly folder: string;

  constructor(
    private readonly db: Database,
    data: string,
    private readonly room: Room,
  ) {
    this.folder = filesFolder(data);
    mkdirSync(this.folder, { recursive: true, mode: 0o700 });
  }

  pathOf(file: string): string {
    return join(this.folder, file);
  }

  /** The name of a new file, for whoever writes it. Within a minute a row must have it, or it is removed. */
  reserve(): string {
    this.room.keepReserve();
    const file = randomUUID();
    this.db.run('INSERT INTO loose_files (file) VALUES (?)', file);
    return file;
  }

  /** Has `name` put the content into a row. If it doesn't, nothing of it stays. */
  async keep<Result>(content: Content, name: (stored: StoredFile) => Result): Promise<Result> {
    if (!(content instanceof Uint8Array)) return this.hand(content, name);
    const file = this.reserve();
    const handle = await open(this.pathOf(file), 'wx', 0o600);
    try {
      await handle.writeFile(content);
      await handle.sync();
    } finally {
      await handle.close();
    }
    return this.hand({ file, byteSize: content.length }, name);
  }

  /** For a second row with the same content. */
  async copy<Result>(original: StoredFile, name: (stored: StoredFile) => Result): Promise<Result> {
    const file = this.reserve();
    const [from, to] = [this.pathOf(original.file), this.pathOf(file)];
    // Not every file system has links.
    await link(from, to).catch(() => copyFile(from, to));
    return this.hand({ file, byteSize: original.byteSize }, name);
  }

  private hand<Result>(stored: StoredFile, name: (stored: StoredFile) => Result): Result {
    // As after a machine has slept.
    if (!this.db.one('SELECT 1 FROM loose_files WHERE file = ?', stored.file))
      throw new Error(`The file ${stored.file} has been removed before anything named it.`);
    return name(stored);
  }

  /** Removes what no row names any more, or never has. Triggers keep the list, whoever deletes the row. */
  clearLoose(): void {
    const sql = 'SELECT file FROM loose_files WHERE since <= unixepoch() - ? LIMIT 100';
    for (const { file } of this.db.all<{ file: string }>(sql, OUTLIVES_SECONDS)) this.removeLoose(file);
  }

  /** At once, unless a row names it. */
  removeLoose(file: string): void {
    if (this.db.run('DELETE FROM loose_files WHERE file = ?', file) > 0)
      void rm(this.pathOf(file), { force: true }).catch(() => {});
  }
}

/** What a table held in a column of bytes, while nobody plays. After a crash it is done again, under the same names. */
export function moveToFiles(db: Database, data: string, table: string, column: string): void {
  db.exec(`ALTER TABLE ${table} ADD file TEXT; ALTER TABLE ${table} ADD byte_size INTEGER NOT NULL DEFAULT 0`);
  const folder = filesFolder(data);
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  for (const { id } of db.all<{ id: number }>(`SELECT rowid AS id FROM ${table} WHERE ${column} IS NOT NULL`)) {
    const row = db.one<{ content: ArrayBuffer }>(
      `SELECT CAST(${column} AS BLOB) AS content FROM ${table} WHERE rowid = ?`,
      id,
    );
    const bytes = new Uint8Array(row?.content ?? []);
    const file = `${table}-${id}`;
    // A copy of the data may share the file of that name.
    rmSync(join(folder, file), { force: true });
    const handle = openSync(join(folder, file), 'wx', 0o600);
    writeFileSync(handle, bytes);
    fsyncSync(handle);
    closeSync(handle);
    db.run(`UPDATE ${table} SET file = ?, byte_size = ? WHERE rowid = ?`, file, bytes.length, id);
  }
  db.exec(`ALTER TABLE ${table} DROP COLUMN ${column}`);
}
