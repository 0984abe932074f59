import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, it, onTestFinished } from 'vitest';
import { letFilesGo } from '../testRealm';
import { Database } from './database';
import { filesFolder, moveToFiles } from './files';
import { openStore } from './store';

let data: string;
beforeEach(() => {
  data = mkdtempSync(join(tmpdir(), 'files-'));
  onTestFinished(async () => {
    await letFilesGo();
    rmSync(data, { recursive: true });
  });
});

it('keeps the file that a row names, and removes any other', async () => {
  const { db, accounts, maps, files } = openStore(data, Date.now);
  onTestFinished(() => db.close());
  const accountId = accounts.create({ username: 'Ada', passwordHash: null })?.id ?? 0;
  const text = (words: string) => Buffer.from(words);
  const id = await files.keep(text('first'), (stored) => maps.create(accountId, 'Hills', stored));
  const copyId = await files.copy(maps.readable(id, accountId) as never, (stored) =>
    maps.create(accountId, '', stored),
  );
  await files.keep(text('second'), (stored) => maps.update({ id, accountId }, 'Hills', stored));
  await files.keep(text('refused'), () => {});
  const left = () => readdirSync(filesFolder(data)).map((file) => readFileSync(files.pathOf(file), 'utf8'));
  files.clearLoose();
  expect(left()).toHaveLength(4);

  const later = () => {
    db.run('UPDATE loose_files SET since = since - 61');
    files.clearLoose();
    return expect.poll(() => left().sort());
  };
  await later().toEqual(['first', 'second']);
  maps.delete(copyId);
  await later().toEqual(['second']);
});

it('moves what the database held into files, after a crash as well', () => {
  const db = new Database(join(data, 'old.sqlite'));
  onTestFinished(() => db.close());
  db.exec(`CREATE TABLE cards (id INTEGER PRIMARY KEY, png BLOB); INSERT INTO cards VALUES (7, x'00ff'), (8, NULL)`);
  const move = () => moveToFiles(db, data, 'cards', 'png');
  const crash = () => {
    move();
    throw new Error('no power');
  };
  expect(() => db.transaction(crash)).toThrow('no power');
  db.transaction(move);
  const rows = db.all<{ file: string }>('SELECT * FROM cards');
  expect(rows).toEqual([
    { id: 7, file: 'cards-7', byte_size: 2 },
    { id: 8, file: null, byte_size: 0 },
  ]);
  expect([...readFileSync(join(filesFolder(data), rows[0].file))]).toEqual([0, 255]);
  expect(existsSync(join(filesFolder(data), 'cards-8'))).toBe(false);
});
