// Plain JavaScript, since a thread starts without the TypeScript loader.
import { statSync } from 'node:fs';
import { workerData } from 'node:worker_threads';
import { register } from 'tsx/esm/api';

register();
const { Database } = await import('./database.ts');

const MOST_ROUNDS = 20;

const logBytes = () => statSync(`${workerData}-wal`).size;

const db = new Database(workerData);
try {
  db.exec('PRAGMA synchronous = NORMAL; PRAGMA wal_autocheckpoint = 0; PRAGMA journal_size_limit = 0');
  const { user_version } = db.one('PRAGMA user_version');
  const write = () => db.exec(`PRAGMA user_version = ${user_version}`);
  const before = logBytes();
  // SQLite loses commits when a checkpoint finds all carried over already, at the very moment at which the log begins anew. So
  // there must be something to carry.
  write();
  // What is committed during a round needs another, which is shorter.
  for (let round = 0; round < MOST_ROUNDS && logBytes() >= before; round++) {
    // No commit waits for this kind.
    db.exec('PRAGMA wal_checkpoint(PASSIVE)');
    // When all has been carried over, the next to write begins the log anew, and waits for the disk: rather this thread
    // than a tick.
    write();
  }
} catch (error) {
  // The library's own errors arrive without their words.
  throw new Error(error.message);
} finally {
  db.close();
}
