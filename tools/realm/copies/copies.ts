// The daily copies of a realm's data: a folder for each day, in which the files lie as they do in the data itself.
import { closeSync, copyFileSync, existsSync, fsyncSync, linkSync, mkdirSync, openSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { databasePath } from '../store/store';

export const copiesFolder = (data: string): string => join(data, 'copies');

export const dayOf = (ms: number): string => new Date(ms).toISOString().slice(0, 10);

/** Their days, such as 2030-01-31, the newest last. */
export function copiesOf(data: string): string[] {
  const folder = copiesFolder(data);
  const days = filesIn(folder).filter((name) => /^\d{4}-\d\d-\d\d$/.test(name));
  return days.filter((day) => existsSync(databasePath(join(folder, day)))).sort();
}

/** The same file under a second name; a copy where the file system knows no links. Nothing for one that has just gone. */
export function putBeside(from: string, to: string): void {
  try {
    linkSync(from, to);
  } catch {
    if (existsSync(from)) copyFileSync(from, to);
  }
}

export const filesIn = (folder: string): string[] => (existsSync(folder) ? readdirSync(folder) : []);

/** All that `to` doesn't have yet. */
export function linkFolder(from: string, to: string): void {
  mkdirSync(to, { recursive: true, mode: 0o700 });
  const known = new Set(readdirSync(to));
  for (const file of filesIn(from)) if (!known.has(file)) putBeside(join(from, file), join(to, file));
}

/** Before a file gets its name, which could lead to half of it after a power cut. */
export function syncFile(path: string): void {
  const file = openSync(path, 'r+');
  fsyncSync(file);
  closeSync(file);
}
