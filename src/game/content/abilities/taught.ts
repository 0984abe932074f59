import type { AbilityDef } from './ability';
import type { AbilityEffectKind } from './effect';

/** Effects whose rules the game doesn't have yet: pets, the deep specialisations, the ball game. */
const UNBUILT_EFFECTS = [
  'summonDemon',
  'summonPet',
  'summonUndead',
  'summonPyreColossus',
  'armyOfDead',
  'tamePet',
  'dismissPet',
  'petBuff',
  'packCommand',
  'unleashBeast',
  'hunterStampede',
  'commandUndead',
  'reapingCommand',
  'sacrificeUndead',
  'empowerUndeadArmy',
  'hunterBloodhook',
  'hunterShrapnel',
  'necromancyOssuaryMark',
  'afflictionEvilEye',
  'afflictionAccomplice',
  'afflictionSentence',
  'afflictionNeedle',
  'afflictionCruelPact',
  'afflictionViolence',
  'afflictionCoven',
  'afflictionVicarious',
  'afflictionLitany',
  'afflictionJudgment',
  'afflictionPossession',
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
  return !def.hiddenFromPlayer && !def.requiresPet && !def.effects.some(({ type }) => unbuilt.has(type));
}
