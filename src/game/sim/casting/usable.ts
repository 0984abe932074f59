import type { KnownAbility } from '../../content/abilities/ability';
import { castingMessages } from './messages';

/** Effects whose rules the game doesn't have yet, by the sentence that refuses them. */
const MISSING_RULES = {
  summonUnavailable: ['summonDemon', 'summonPet', 'summonUndead', 'summonPyreColossus', 'armyOfDead', 'tamePet'],
  noPet: [
    'dismissPet',
    'petBuff',
    'packCommand',
    'unleashBeast',
    'hunterStampede',
    'commandUndead',
    'reapingCommand',
    'sacrificeUndead',
    'empowerUndeadArmy',
  ],
  abilityUnavailable: [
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
  ],
} as const;

export type MissingEffectKind = (typeof MISSING_RULES)[keyof typeof MISSING_RULES][number];

const refusals = new Map<string, string>(
  Object.entries(MISSING_RULES).flatMap(([message, kinds]) =>
    kinds.map((kind) => [kind, castingMessages[message as keyof typeof MISSING_RULES]] as const),
  ),
);

/** Why the ability can never be cast, or null. Such a press costs nothing, and bars draw the slot as not usable. */
export function abilityUnavailable({ effects }: KnownAbility): string | null {
  for (const { type } of effects) {
    const refusal = refusals.get(type);
    if (refusal) return refusal;
  }
  return null;
}
