import { artFiles, artMarks } from './artMarks';

/** Digits, as a build writes them. */
const MARK_LENGTH = 5;
const marks = new Map<string, string>();
for (const [folder, names] of Object.entries(artFiles)) {
  for (const name of names.split(' ')) {
    const from = marks.size * MARK_LENGTH;
    marks.set(folder + name, artMarks.slice(from, from + MARK_LENGTH));
  }
}

/** A file's address changes with its content, and only then: a browser asks for it once and keeps it for good. */
export function artAddress(path: string): string {
  const mark = marks.get(path);
  return mark ? `${path}?v=${mark}` : path;
}

/** Of all files that a build has made; none on the dev server. */
export const artPaths = (): string[] => [...marks.keys()];
