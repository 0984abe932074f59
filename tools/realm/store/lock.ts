import { join } from 'node:path';
import { Database } from './database';

/**
 * Claims a data folder for this process, and answers how to let go. The claim is a transaction left open on an empty
 * database: the system ends it with the process, however that ends, so there is never a stale lock to clear.
 */
export function lockDataFolder(folder: string): () => void {
  const lock = new Database(join(folder, 'realm.lock'), 0);
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch (cause) {
    lock.close();
    throw new Error(`Another realm is running on the data in ${folder}.`, { cause });
  }
  return () => {
    lock.exec('ROLLBACK');
    lock.close();
  };
}
