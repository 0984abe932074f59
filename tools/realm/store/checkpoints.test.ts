import { mkdtempSync, rmSync, statSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { letFilesGo } from '../testRealm';
import { Checkpoints } from './checkpoints';
import { databasePath, openStore } from './store';

function openNotes() {
  const data = mkdtempSync(join(tmpdir(), 'checkpoints-'));
  const path = databasePath(data);
  const { db } = openStore(data, Date.now);
  const said: string[] = [];
  /** `carried` is the database whose log is looked at. */
  const checkpointsOf = (carried: string) => {
    const checkpoints = new Checkpoints(db, carried, (line) => void said.push(line));
    onTestFinished(async () => {
      await checkpoints.stop();
      db.close();
      await letFilesGo();
      rmSync(data, { recursive: true });
    });
    return checkpoints;
  };
  db.exec('CREATE TABLE notes (text BLOB)');
  const write = (megabytes: number) => {
    for (let written = 0; written < megabytes; written++) db.run('INSERT INTO notes VALUES (zeroblob(1000000))');
  };
  const logBytes = () => statSync(`${path}-wal`).size;
  return { data, path, db, said, checkpointsOf, write, logBytes };
}

it('carries a long log over while the store is in use, and empties it', async () => {
  const { path, db, said, checkpointsOf, write, logBytes } = openNotes();
  const checkpoints = checkpointsOf(path);
  for (const megabytes of [140, 40]) {
    write(megabytes);
    expect(logBytes()).toBeGreaterThan(megabytes * 1e6);
    await checkpoints.look();
    expect(logBytes()).toBeLessThan(10_000);
  }
  expect(db.count('SELECT count(*) AS count FROM notes')).toBe(180);
  expect(said).toEqual([]);
});

it('carries it over itself when it is very long and the thread fails', async () => {
  const { data, db, said, checkpointsOf, write, logBytes } = openNotes();
  const broken = join(data, 'broken');
  const checkpoints = checkpointsOf(broken);
  const lookAtBroken = () => {
    writeFileSync(broken, 'no database'.repeat(1000));
    writeFileSync(`${broken}-wal`, '');
    truncateSync(`${broken}-wal`, 140e6);
    return checkpoints.look();
  };
  write(40);
  await lookAtBroken();
  write(1);
  expect(logBytes()).toBeGreaterThan(40e6);
  await lookAtBroken();
  write(1);
  expect(logBytes()).toBeLessThan(1.1e6);
  expect(db.count('SELECT count(*) AS count FROM notes')).toBe(42);
  expect(said).toHaveLength(2);
});
