import type { MobTemplate } from '../zones/mob';
import { reliquaryMobs } from './delves/mobs';
import { drownedTempleMobs } from './drownedTemple/mobs';
import { gravewyrmSanctumMobs } from './gravewyrmSanctum/mobs';
import { hollowCryptMobs } from './hollowCrypt/mobs';
import { nythraxisMobs } from './nythraxis/mobs';
import { allRiftMobs } from './rifts/riftMobs';
import { sunkenBastionMobs } from './sunkenBastion/mobs';
import { wildheartMobs } from './wildheartBasin/mobs';

/** Whoever lives in a dungeon, and whoever its bosses call. */
export const dungeonMobs: Record<string, MobTemplate> = {
  ...hollowCryptMobs,
  ...sunkenBastionMobs,
  ...gravewyrmSanctumMobs,
  ...nythraxisMobs,
  ...drownedTempleMobs,
  ...wildheartMobs,
  ...reliquaryMobs,
  ...allRiftMobs,
};
