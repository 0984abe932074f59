import type { ContentModule } from '../contentModule';
import { willowfenCamps } from './mobs';
import { willowfenNpcs } from './npcs';
import { willowfenGroundObjects } from './objects';
import { willowfenPlaces } from './places';
import { willowfenTownProps } from './props';
import { willowfenRoads, willowfenZone } from './zone';

export const willowfenModule: ContentModule = {
  zone: willowfenZone,
  roads: willowfenRoads,
  camps: willowfenCamps,
  npcs: willowfenNpcs,
  groundObjects: willowfenGroundObjects,
  props: willowfenTownProps,
  places: willowfenPlaces,
};
