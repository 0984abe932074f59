import type { ContentModule } from '../contentModule';
import { galecrestCamps, galecrestMobs } from './mobs';
import { galecrestNpcs } from './npcs';
import { galecrestGroundObjects } from './objects';
import { galecrestPlaces } from './places';
import { galecrestTownProps } from './props';
import { galecrestQuestOrder, galecrestQuests } from './quests';
import { galecrestRoads, galecrestZone } from './zone';

export const galecrestModule: ContentModule = {
  zone: galecrestZone,
  roads: galecrestRoads,
  mobs: galecrestMobs,
  camps: galecrestCamps,
  npcs: galecrestNpcs,
  quests: galecrestQuests,
  questOrder: galecrestQuestOrder,
  groundObjects: galecrestGroundObjects,
  props: galecrestTownProps,
  places: galecrestPlaces,
};
