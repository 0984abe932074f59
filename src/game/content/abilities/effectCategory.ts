import type { AbilityEffectKind } from './effect';

/** `breakCC` is control that a blow would break, so the action bar must not start swinging after it. */
export type EffectCategory = 'damage' | 'breakCC' | 'other';

const fragileControl = new Set<AbilityEffectKind>(['aoeFear', 'incapacitate', 'polymorph', 'temporalHourglass']);

const damaging = new Set<AbilityEffectKind>([
  'weaponDamage',
  'weaponStrike',
  'directDamage',
  'veilboundMarch',
  'valkyrsCalling',
  'finisherDamage',
  'dot',
  'consumeDot',
  'aoeDamage',
  'chainDamage',
  'groundAoE',
  'frozenOrb',
  'aoeRoot',
  'empoweredCone',
  'drainTick',
  'hunterStampede',
  'reapingCommand',
  'afflictionLitany',
  'afflictionSentence',
  'afflictionViolence',
  'destructionConflagrate',
  'packCommand',
  'unleashBeast',
  'hunterBloodhook',
  'hunterShrapnel',
]);

export function effectCategory(kind: AbilityEffectKind): EffectCategory {
  if (fragileControl.has(kind)) return 'breakCC';
  return damaging.has(kind) ? 'damage' : 'other';
}
