// What comes back by itself in each two-second step.

/** Of mana, within five seconds of spending some. */
export const CASTING_MANA_SHARE = 0.3;

/** Out of combat only. */
export function healthPerStep(stamina: number): number {
  return Math.round(0.3 * stamina + 2);
}

export function manaPerStep(spirit: number, level: number): number {
  return 5 + 0.05 * level + 0.3 * spirit;
}
