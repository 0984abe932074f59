import type { ContentModule } from '../contentModule';
import { willowfenCamps, willowfenMobs } from './mobs';
import { willowfenNpcs } from './npcs';
import { willowfenGroundObjects } from './objects';
import { willowfenPlaces } from './places';
import { willowfenTownProps } from './props';
import { willowfenQuestOrder, willowfenQuests } from './quests';
import { willowfenRoads, willowfenZone } from './zone';

export const willowfenModule: ContentModule = {
  zone: willowfenZone,
  roads: willowfenRoads,
  mobs: willowfenMobs,
  camps: willowfenCamps,
  npcs: willowfenNpcs,
  quests: willowfenQuests,
  questOrder: willowfenQuestOrder,
  groundObjects: willowfenGroundObjects,
  props: willowfenTownProps,
  places: willowfenPlaces,
};
