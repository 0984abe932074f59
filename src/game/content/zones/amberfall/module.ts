import type { ContentModule } from '../contentModule';
import { amberfallCamps, amberfallMobs } from './mobs';
import { amberfallNpcs } from './npcs';
import { amberfallGroundObjects } from './objects';
import { amberfallPlaces } from './places';
import { amberfallTownProps } from './props';
import { amberfallQuestOrder, amberfallQuests } from './quests';
import { amberfallRoads, amberfallZone } from './zone';

export const amberfallModule: ContentModule = {
  zone: amberfallZone,
  roads: amberfallRoads,
  mobs: amberfallMobs,
  camps: amberfallCamps,
  npcs: amberfallNpcs,
  quests: amberfallQuests,
  questOrder: amberfallQuestOrder,
  groundObjects: amberfallGroundObjects,
  props: amberfallTownProps,
  places: amberfallPlaces,
};
