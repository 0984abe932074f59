// What the works of a delve show that their entities don't say. Apart from their bodies, which only a delve fetches.
import type { Id } from '../../../game/content/shared/constants';

const SHINES = 0.8; // seconds

/** Set by whoever knows the run: a passage keeps its template when it opens. */
export const delvePassage = { isOpen: false };

/** The shrine that has just been lit, and until when; `Infinity` until its next picture. Their order is read one by one. */
const lit = { id: -1, until: 0 };

export const lightShrine = (id: Id): void => void Object.assign(lit, { id, until: Infinity });

export function isShining(id: Id, time: number): boolean {
  if (lit.id !== id) return false;
  if (lit.until === Infinity) lit.until = time + SHINES;
  return time <= lit.until;
}
