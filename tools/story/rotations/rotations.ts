import type { PlayerClass } from '../../../src/game/content/shared/constants';
import { druid } from './classes/druid';
import { hunter } from './classes/hunter';
import { mage } from './classes/mage';
import { paladin } from './classes/paladin';
import { priest } from './classes/priest';
import { rogue } from './classes/rogue';
import { shaman } from './classes/shaman';
import { warlock } from './classes/warlock';
import { warrior } from './classes/warrior';
import type { Rotation } from './rotation';

/** By class, then by specialisation. */
export const rotations: Record<PlayerClass, Record<string, Rotation>> = {
  warrior,
  paladin,
  hunter,
  rogue,
  priest,
  shaman,
  mage,
  warlock,
  druid,
};
