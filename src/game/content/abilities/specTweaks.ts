import type { KnownAbility } from './ability';

/** The few abilities that a specialisation reshapes: ability id, then spec id, then the change to a fresh entry. */
export const specTweaks: Record<string, Record<string, (entry: KnownAbility) => void>> = {
  execute: {
    arms(entry) {
      entry.cost = 10;
    },
    fury(entry) {
      entry.cost = 0;
      entry.cooldown = 6;
      entry.effects.push({ type: 'gainResource', amount: 20 });
    },
  },
  drain_life: {
    affliction(entry) {
      for (const effect of entry.effects) if (effect.type === 'drainTick') effect.healFrac = 1;
    },
  },
  ice_block: {
    frost(entry) {
      entry.bonusCharges = 1;
      entry.charges = 2;
    },
  },
};
