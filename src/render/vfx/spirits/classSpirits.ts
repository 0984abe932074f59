import { abilityList } from '../../../game/content/abilities/abilityDefs';
import type { PlayerClass } from '../../../game/content/shared/constants';
import { designedVisuals } from '../visuals/visualDefs';
import type { SpiritModel } from './spiritModels';

/** The creatures that a class's abilities call on. */
export const classSpiritModels = (playerClass: PlayerClass): SpiritModel[] => [
  ...new Set(abilityList.flatMap((def) => (def.class === playerClass && designedVisuals[def.id]?.spirit?.model) || [])),
];
