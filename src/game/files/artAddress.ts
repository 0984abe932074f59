import { artFiles, artMarks } from './artMarks';

const paths = Object.entries(artFiles).flatMap(([kind, names]) =>
  names.split(' ').map((name) => kind.replace('*', name)),
);
/** A build decides how many digits tell two states of a file apart. */
const digits = artMarks.length / paths.length;
const marks = new Map(paths.map((path, k) => [path, artMarks.slice(k * digits, (k + 1) * digits)]));

/** A file's address changes with its content, and only then: a browser asks for it once and keeps it for good. */
export function artAddress(path: string): string {
  const mark = marks.get(path);
  return mark ? `${path}?v=${mark}` : path;
}

/** The paths of all files that a build has made; none on the dev server. */
export const artPaths = (): readonly string[] => paths;
