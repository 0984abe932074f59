// What comes back by itself in each two-second step.

/** For so long after he has spent some, only a share of a caster's mana comes back. */
export const MANA_REST_SECONDS = 5;
export const CASTING_MANA_SHARE = 0.3;

/** Out of combat only. */
export function healthPerStep(stamina: number): number {
  return Math.round(0.3 * stamina + 2);
}

export function manaPerStep(spirit: number, level: number): number {
  return 5 + 0.05 * level + 0.3 * spirit;
}
