import type { MobTemplate } from '../zones/mob';

export const valeCupBallId = 'vale_cup_ball';

/** Inert: the game moves it. */
export const valeCupBallTemplate: MobTemplate = {
  id: valeCupBallId,
  name: 'Boarball',
  family: 'beast',
  minLevel: 1,
  maxLevel: 1,
  hpBase: 1,
  hpPerLevel: 0,
  dmgBase: 0,
  dmgPerLevel: 0,
  attackSpeed: 999,
  armorPerLevel: 0,
  moveSpeed: 0,
  aggroRadius: 0,
  loot: [],
  scale: 1.54,
  color: 0xf4f4f4,
  ccImmune: true,
  xpMult: 0,
};
