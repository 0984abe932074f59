// Gives each file of the art an address that changes with its content, wherever a page, a style sheet or code names it.
import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { posix } from 'node:path';

/** Path to mark. */
export type ContentMarks = ReadonlyMap<string, string>;

const MARK_LENGTH = 5;
/** As a style sheet or a page writes it. */
const NAMED = /(?<=[("'])\/[\w/-]+\.(?:png|jpg|webp|webm|woff2|webmanifest)(?=["')])/g;

export const markOf = (content: string | Uint8Array): string =>
  createHash('sha256').update(content).digest('hex').slice(0, MARK_LENGTH);

export async function markAll(files: readonly (readonly [path: string, file: string])[]): Promise<Map<string, string>> {
  const marks = new Map<string, string>();
  for (const [path, file] of files) marks.set(path, markOf(await readFile(file)));
  return marks;
}

export const withMarks = (text: string, marks: ContentMarks): string =>
  text.replace(NAMED, (path) => (marks.has(path) ? `${path}?v=${marks.get(path)}` : path));

/** The module that the pages look them up in. */
export function marksModule(marks: ContentMarks): string {
  const kinds: Record<string, string[]> = {};
  const digits: Record<string, string> = {};
  for (const [path, mark] of [...marks].sort()) {
    const { dir, name, ext } = posix.parse(path);
    const kind = `${dir === '/' ? '' : dir}/*${ext}`;
    kinds[kind] = [...(kinds[kind] ?? []), name];
    digits[kind] = (digits[kind] ?? '') + mark;
  }
  const files = Object.entries(kinds).map(([kind, names]) => [kind, names.join(' ')] as const);
  return `export const artFiles = ${JSON.stringify(Object.fromEntries(files))};
export const artMarks = '${Object.values(digits).join('')}';`;
}
