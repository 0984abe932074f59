import { join } from 'node:path';
import { Database } from './database';

/** How long a copy may take, of which another one waits for the end. */
const COPYING_MS = 30 * 60_000;

/**
 * Claims something for this process, and answers how to let go. The claim is a transaction left open on an empty database:
 * the system ends it with the process, however that ends, so there is never a stale lock to clear.
 */
function claim(file: string, waitMs: number): () => void {
  const lock = new Database(file, waitMs);
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    throw error;
  }
  return () => {
    lock.exec('ROLLBACK');
    lock.close();
  };
}

export function lockDataFolder(folder: string): () => void {
  try {
    return claim(join(folder, 'realm.lock'), 0);
  } catch (cause) {
    throw new Error(`Another realm is running on the data in ${folder}.`, { cause });
  }
}

/** The realm makes a copy each day, and its keeper when he likes. */
export const awaitCopying = (folder: string): (() => void) => claim(join(folder, 'copy.lock'), COPYING_MS);
