// What the works of a delve show that their entities don't say. Apart from their bodies, which only a delve fetches.
import type { Id } from '../../game/content/shared/constants';

const SHINES = 0.8; // seconds

/** Set by whoever knows the run: a passage keeps its template when it opens. */
export const delvePassage = { isOpen: false };

/** Shrines that have just been lit, and until when; `Infinity` until their next picture. */
const shining = new Map<Id, number>();

export const lightShrine = (id: Id): void => void shining.set(id, Infinity);

export function isShining(id: Id, time: number): boolean {
  const until = shining.get(id);
  if (until === undefined) return false;
  if (until === Infinity) shining.set(id, time + SHINES);
  else if (time > until) return !shining.delete(id);
  return true;
}
