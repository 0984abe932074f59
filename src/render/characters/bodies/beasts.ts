// All that has no hands to fight with: beasts, spirits, elementals, things.
import { type BodyTable, creature, untinted } from './bodyRows';

export const beastBodies: BodyTable = {
  mob_wolf: creature('wolf', 1.15, [0.04, 0.1, 0.2]),
  greyjaw: creature('greyjaw', 1.3, [0.04, 0.1, 0.2]),
  mob_boar: creature('wild_boar', 1, [0, 0.16, 0.27]),
  mob_bear: creature('bear_form', 1.6, [0, 0.14, 0.36]),
  form_bear: creature('bear_form', 1.7, [0, 0.14, 0.36], untinted),
  form_cat: creature('cat_form', 1, [0.02, 0.08, 0.22], untinted),
  form_travel: creature('wolf', 1.25, [0.04, 0.1, 0.2], { tint: 0x9fd0ff }),
  mob_alpaca: creature('alpaca', 1.5, [0, 0.1, 0.24]),
  form_sheep: creature('alpaca', 1.1, [0, 0.1, 0.24], untinted),
  mob_stable_horse: creature('stable_horse', 2, [-0.08, 0.14, 0.36]),
  mob_spider: creature('spider', 0.9, [0.02, 0.1, 0.26]),
  mob_gloomshade: creature('gloomshade', 1.8, [0.08, 0.04, 0.3], { ...untinted, hover: 0.2 }),
};
