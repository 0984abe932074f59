/*
 * Gathers the spirit models that one class's ability visuals name, so that they can be loaded
 * before a cast needs them.
 */
import { abilityList } from '../../../game/content/abilities/abilityDefs';
import type { PlayerClass } from '../../../game/content/shared/constants';
import { profilePicture } from '../../profilePicture';
import { designedVisuals } from '../visuals/visualDefs';
import type { SpiritModel } from './spiritModels';

/** The creatures that a class's abilities call on. */
export function classSpiritModels(playerClass: PlayerClass): readonly SpiritModel[] {
  const called = () =>
    abilityList.flatMap((def) => (def.class === playerClass && designedVisuals[def.id]?.spirit?.model) || []);
  // Several abilities may share a creature; the set keeps one of each, in ability order.
  return profilePicture()?.spiritModels ?? [...new Set(called())];
}
