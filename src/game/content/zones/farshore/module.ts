/*
 * Gathers the separate tables of the Farshore into the one object that stands for the region.
 */
import type { ContentModule } from '../contentModule';
import { farshoreEscorts } from './escorts';
import { farshoreCamps } from './mobs';
import { farshoreNpcs } from './npcs';
import { farshoreGroundObjects } from './objects';
import { farshorePlaces } from './places';
import { farshoreTownProps } from './props';
import { farshoreRoads, farshoreZone } from './zone';

/**
 * The quests are not a field here; `quests.ts` exports them, and their order, by itself.
 */
export const farshoreModule: ContentModule = {
  zone: farshoreZone,
  roads: farshoreRoads,
  camps: farshoreCamps,
  npcs: farshoreNpcs,
  escorts: farshoreEscorts,
  groundObjects: farshoreGroundObjects,
  props: farshoreTownProps,
  places: farshorePlaces,
};
