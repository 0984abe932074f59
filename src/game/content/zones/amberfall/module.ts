import type { ContentModule } from '../contentModule';
import { amberfallCamps } from './mobs';
import { amberfallNpcs } from './npcs';
import { amberfallGroundObjects } from './objects';
import { amberfallPlaces } from './places';
import { amberfallTownProps } from './props';
import { amberfallRoads, amberfallZone } from './zone';

export const amberfallModule: ContentModule = {
  zone: amberfallZone,
  roads: amberfallRoads,
  camps: amberfallCamps,
  npcs: amberfallNpcs,
  groundObjects: amberfallGroundObjects,
  props: amberfallTownProps,
  places: amberfallPlaces,
};
