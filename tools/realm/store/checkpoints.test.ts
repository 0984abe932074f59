import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { Checkpoints } from './checkpoints';
import { databasePath, openStore } from './store';

it('carries a long log over while the store is in use, and has it begin anew', async () => {
  const data = mkdtempSync(join(tmpdir(), 'checkpoints-'));
  const { db } = openStore(data, Date.now);
  const said: string[] = [];
  const checkpoints = new Checkpoints(db, databasePath(data), (line) => void said.push(line));
  onTestFinished(async () => {
    await checkpoints.stop();
    db.close();
    rmSync(data, { recursive: true });
  });
  const logBytes = () => statSync(`${databasePath(data)}-wal`).size;
  db.exec('CREATE TABLE notes (text BLOB)');
  const write = (bytes: number) => db.run('INSERT INTO notes VALUES (zeroblob(?))', bytes);

  // So long only when the thread has failed.
  for (const megabytes of [140, 40]) {
    for (let written = 0; written < megabytes; written++) write(1e6);
    expect(logBytes()).toBeGreaterThan(megabytes * 1e6);
    await checkpoints.look();
    write(1);
    expect(logBytes()).toBeLessThan(100_000);
  }
  expect(db.count('SELECT count(*) AS count FROM notes')).toBe(182);
  expect(said).toEqual([]);
});
