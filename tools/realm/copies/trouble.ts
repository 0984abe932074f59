// A damaged database and a full disk, in words that tell the keeper what to do.
import { defaultSettings } from '../settings';
import { isDiskFull } from '../store/room';
import { copiesOf } from './copies';

function damaged(data: string, said: string): string {
  const day = copiesOf(data).at(-1);
  const where = data === defaultSettings.data ? '' : ` --data "${data}"`;
  const way = day
    ? `Its newest copy is of ${day}. This goes back to it, and sets aside what is there now:\n  npm run realm -- restore${where}`
    : 'There is no copy of it yet. Keep the folder as it is: a tool for SQLite may still read most of it.';
  return `The realm's data in ${data} is damaged (${said}). ${way}`;
}

const full = (data: string): string =>
  `The disk that holds ${data} is full. Make room and start the realm again: all that was saved is still there.`;

/** Its message is all that a keeper needs to read. */
export class DiskTrouble extends Error {
  override readonly stack = this.message;
}

/** Other errors are answered as they are. */
export function inPlainWords(error: unknown, data: string): unknown {
  if (isDiskFull(error)) return new DiskTrouble(full(data));
  const isDamage = error instanceof Error && 'code' in error && /^SQLITE_(CORRUPT|NOTADB)/.test(String(error.code));
  return isDamage ? new DiskTrouble(damaged(data, error.message)) : error;
}
