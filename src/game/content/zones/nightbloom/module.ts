import type { ContentModule } from '../contentModule';
import { nightbloomCamps } from './mobs';
import { nightbloomNpcs } from './npcs';
import { nightbloomGroundObjects } from './objects';
import { nightbloomPlaces } from './places';
import { nightbloomTownProps } from './props';
import { nightbloomRoads, nightbloomZone } from './zone';

export const nightbloomModule: ContentModule = {
  zone: nightbloomZone,
  roads: nightbloomRoads,
  camps: nightbloomCamps,
  npcs: nightbloomNpcs,
  groundObjects: nightbloomGroundObjects,
  props: nightbloomTownProps,
  places: nightbloomPlaces,
};
