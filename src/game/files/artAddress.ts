import { artMarks } from './artMarks';

/** A file's address changes with its content, and only then: a browser asks for it once and keeps it for good. */
export function artAddress(path: string): string {
  const cut = path.lastIndexOf('/') + 1;
  const mark = artMarks[path.slice(0, cut)]?.[path.slice(cut)];
  return mark ? `${path}?v=${mark}` : path;
}
