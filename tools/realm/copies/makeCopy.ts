// Makes one copy of a realm's data, which may be running meanwhile: in another process, since this waits for the disk. What
// stands under a day's name is whole and has been checked.
import { mkdirSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { Database } from '../store/database';
import { filesFolder } from '../store/files';
import { awaitCopying } from '../store/lock';
import { databasePath } from '../store/store';
import { copiesFolder, linkFolder, syncFile } from './copies';

/** In place of an earlier one of that day. Answers where it lies. */
export function makeCopy(data: string, day: string): string {
  const folder = copiesFolder(data);
  const unfinished = join(folder, 'unfinished');
  const linkFiles = () => linkFolder(filesFolder(data), filesFolder(unfinished));
  // Two at once would take each other's half away, and could leave an empty one under the day's name.
  const letNextCopy = awaitCopying(data);
  try {
    rmSync(unfinished, { recursive: true, force: true });
    mkdirSync(unfinished, { recursive: true, mode: 0o700 });
    // Before and after: files come and go while the database is copied.
    linkFiles();
    const copy = databasePath(unfinished);
    const source = new Database(databasePath(data));
    let found: string | undefined;
    try {
      source.run('VACUUM INTO ?', copy);
      // A connection of its own would hold the file beyond its end, and Windows moves no folder with an open file.
      source.run('ATTACH ? AS made', copy);
      found = source.one<{ quick_check: string }>('PRAGMA made.quick_check(1)')?.quick_check;
      source.exec('DETACH made');
    } finally {
      source.close();
    }
    linkFiles();
    if (found !== 'ok') throw new Error(`The copy is damaged: ${found}`);
    syncFile(copy);
    rmSync(join(folder, day), { recursive: true, force: true });
    renameSync(unfinished, join(folder, day));
    return join(folder, day);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
    letNextCopy();
  }
}
