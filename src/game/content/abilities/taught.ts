import type { AbilityDef } from './ability';
import type { AbilityEffectKind } from './effect';

/** Effects whose rules the game doesn't have yet: those of the ball game. */
const UNBUILT_EFFECTS = [
  'ballKick',
  'ballShoot',
  'ballPass',
  'sportDash',
  'sportShove',
] as const satisfies AbilityEffectKind[];

export type UnbuiltEffectKind = (typeof UNBUILT_EFFECTS)[number];

const unbuilt = new Set<AbilityEffectKind>(UNBUILT_EFFECTS);

/** Nobody is handed a button that could never be pressed; the row waits in its table until its rules come. */
export function isTaught(def: AbilityDef): boolean {
  return !def.hiddenFromPlayer && !def.effects.some(({ type }) => unbuilt.has(type));
}
