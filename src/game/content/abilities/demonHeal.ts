import { CAST_DEMON_HEAL } from '../shared/constants';
import type { AbilityDef, KnownAbility } from './ability';
import { buildAbilityAtRank } from './known';

const MANA = { base: 15, perLevel: 4 };

/** It is pressed on the pet bar, and so stands in no spellbook. */
const def: AbilityDef = {
  id: CAST_DEMON_HEAL,
  name: 'Demon Heal',
  class: 'warlock',
  description: '',
  learnLevel: 1,
  school: 'shadow',
  wordless: true,
  cost: 0,
  castTime: 0,
  cooldown: 0,
  channel: { duration: 5, ticks: 5 },
  range: Infinity,
  requiresTarget: true,
  targetType: 'friendly',
  effects: [{ type: 'petHeal', pct: 0.08 }],
};

export function demonHeal(level: number): KnownAbility {
  return { ...buildAbilityAtRank(def, level), cost: MANA.base + MANA.perLevel * level };
}
