// Every kind of creature. They stand apart from `allZones`, so that the item tables can read their loot without the land.

import { valeCupBallId, valeCupBallTemplate } from '../contests/ball';
import { devuFamiliarId, devuFamiliarTemplate } from '../contests/devu';
import { dungeonMobs } from '../instances/dungeonMobs';
import { petTemplates } from '../pets/petTemplates';
import { amberfallMobs } from './amberfall/mobs';
import { drakelandsMobs } from './drakelands/mobs';
import { eastbrookMobs } from './eastbrook/mobs';
import { evergardenMobs } from './evergarden/mobs';
import { farshoreMobs } from './farshore/mobs';
import { frostveilMobs } from './frostveil/mobs';
import { galecrestMobs } from './galecrest/mobs';
import { glimmermereMobs } from './glimmermere/mobs';
import { mirefenMobs } from './mirefen/mobs';
import type { MobTemplate } from './mob';
import { nightbloomMobs } from './nightbloom/mobs';
import { palmreachMobs } from './palmreach/mobs';
import { thornpeakMobs } from './thornpeak/mobs';
import { trainingDummyTemplates } from './trainingDummies';
import { veiledHollowMobs } from './veiledHollow/mobs';
import { willowfenMobs } from './willowfen/mobs';
import { wraithwoodMobs } from './wraithwood/mobs';

export const farMobTemplates: Record<string, MobTemplate> = {
  ...veiledHollowMobs,
  ...drakelandsMobs,
  ...frostveilMobs,
  ...amberfallMobs,
  ...willowfenMobs,
  ...nightbloomMobs,
  ...wraithwoodMobs,
  ...palmreachMobs,
  ...evergardenMobs,
  ...galecrestMobs,
  ...farshoreMobs,
};

/** On a shared id the later table wins. */
export const mobTemplates: Record<string, MobTemplate> = {
  ...eastbrookMobs,
  ...mirefenMobs,
  ...thornpeakMobs,
  ...glimmermereMobs,
  ...dungeonMobs,
  ...trainingDummyTemplates,
  ...petTemplates,
  [valeCupBallId]: valeCupBallTemplate,
  [devuFamiliarId]: devuFamiliarTemplate,
  ...farMobTemplates,
};
