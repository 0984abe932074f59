import type { PlayerClass } from '../../../game/content/shared/constants';

/** What a class calls up or turns into in the middle of a fight, when there is no time to fetch it. */
export const classCompanionKeys: Readonly<Partial<Record<PlayerClass, readonly string[]>>> = {
  mage: ['form_sheep', 'mob_water_elemental'],
  hunter: ['greyjaw', 'mob_boar', 'mob_raptor'],
  priest: ['mob_demonalt'],
  shaman: ['form_ghost_wolf'],
  druid: ['form_bear', 'form_cat', 'form_travel'],
  warlock: [
    'mob_emberkin',
    'mob_gloomshade',
    'skel_minion',
    'skel_warrior',
    'skel_mage',
    'mob_gravewing',
    'mob_pyre_colossus',
    'form_metamorph',
  ],
};
