// Plain JavaScript, since a thread starts without the TypeScript loader.
import { statSync } from 'node:fs';
import { workerData } from 'node:worker_threads';
import { register } from 'tsx/esm/api';

register();
const { Database } = await import('./database.ts');

const MOST_ROUNDS = 20;
const LOG_HEAD_BYTES = 32;
const PAGE_HEAD_BYTES = 24;

const db = new Database(workerData);
try {
  db.exec('PRAGMA synchronous = NORMAL; PRAGMA wal_autocheckpoint = 0; PRAGMA journal_size_limit = 0');
  const { user_version } = db.one('PRAGMA user_version');
  const { page_size } = db.one('PRAGMA page_size');
  const write = `PRAGMA user_version = ${user_version}`;
  const isAll = (pages) =>
    statSync(`${workerData}-wal`).size === LOG_HEAD_BYTES + pages * (PAGE_HEAD_BYTES + page_size);

  for (let round = 0; round < MOST_ROUNDS; round++) {
    // SQLite loses commits when a checkpoint finds all carried over already, at the very moment at which the log begins anew.
    // So there must be something to carry.
    db.exec(write);
    // No commit waits for this kind.
    const { checkpointed } = db.one('PRAGMA wal_checkpoint(PASSIVE)');
    // What was committed meanwhile needs another round, which is shorter.
    if (!isAll(checkpointed)) continue;
    // Whoever writes first to a log that begins anew waits for the disk, and all other commits wait for him. It keeps a power
    // cut from mixing the new log with what is left of the old: of an emptied one nothing is left, so there is no need to wait.
    db.exec(`PRAGMA wal_checkpoint(TRUNCATE); PRAGMA synchronous = OFF; ${write}; PRAGMA synchronous = NORMAL`);
    break;
  }
} catch (error) {
  // The library's own errors arrive without their words.
  throw new Error(error.message);
} finally {
  db.close();
}
