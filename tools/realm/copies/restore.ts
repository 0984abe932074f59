// Going back to a copy, while the realm is down. What lay in its place is set aside, and never deleted.
import { copyFileSync, existsSync, mkdirSync, renameSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import { filesFolder } from '../store/files';
import { lockDataFolder } from '../store/lock';
import { databasePath } from '../store/store';
import { copiesFolder, copiesOf, filesIn, linkFolder, putBeside, syncFile } from './copies';

export interface Restored {
  /** Of the copy. */
  day: string;
  /** Where the former database lies now. */
  aside: string;
}

/** Without a day, to the newest copy. */
export function restoreCopy(data: string, day = copiesOf(data).at(-1), now = Date.now()): Restored {
  if (!day || !copiesOf(data).includes(day)) {
    const days = copiesOf(data).join(', ');
    throw new Error(days ? `There is no copy of that day. There are those of ${days}.` : `${data} has no copies.`);
  }
  const unlock = lockDataFolder(data);
  try {
    const database = databasePath(data);
    const copy = join(copiesFolder(data), day);
    const incoming = `${database}-incoming`;
    // First what can fail for want of room.
    try {
      copyFileSync(databasePath(copy), incoming);
      syncFile(incoming);
    } catch (error) {
      rmSync(incoming, { force: true });
      throw error;
    }
    const aside = join(data, 'set-aside', new Date(now).toISOString().replace(/[:.]/g, '-'));
    mkdirSync(aside, { recursive: true, mode: 0o700 });
    const journals = [`${database}-wal`, `${database}-shm`].filter(existsSync);
    for (const file of [database, ...journals].filter(existsSync)) putBeside(file, join(aside, basename(file)));
    linkFolder(filesFolder(data), filesFolder(aside));
    linkFolder(filesFolder(copy), filesFolder(data));
    // The old journal must be gone before the copy takes its place, or it would be played over it.
    for (const file of journals) rmSync(file);
    renameSync(incoming, database);
    // The copy's database knows nothing of those that came later.
    const known = new Set(filesIn(filesFolder(copy)));
    for (const file of filesIn(filesFolder(data))) if (!known.has(file)) rmSync(join(filesFolder(data), file));
    return { day, aside };
  } finally {
    unlock();
  }
}
