import type { ContentModule } from '../contentModule';
import { galecrestCamps } from './mobs';
import { galecrestNpcs } from './npcs';
import { galecrestGroundObjects } from './objects';
import { galecrestPlaces } from './places';
import { galecrestTownProps } from './props';
import { galecrestRoads, galecrestZone } from './zone';

export const galecrestModule: ContentModule = {
  zone: galecrestZone,
  roads: galecrestRoads,
  camps: galecrestCamps,
  npcs: galecrestNpcs,
  groundObjects: galecrestGroundObjects,
  props: galecrestTownProps,
  places: galecrestPlaces,
};
