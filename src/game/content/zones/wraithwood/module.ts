import type { ContentModule } from '../contentModule';
import { wraithwoodEscorts } from './escorts';
import { wraithwoodCamps } from './mobs';
import { wraithwoodNpcs } from './npcs';
import { wraithwoodGroundObjects } from './objects';
import { wraithwoodPlaces } from './places';
import { wraithwoodTownProps } from './props';
import { wraithwoodRoads, wraithwoodZone } from './zone';

export const wraithwoodModule: ContentModule = {
  zone: wraithwoodZone,
  roads: wraithwoodRoads,
  camps: wraithwoodCamps,
  npcs: wraithwoodNpcs,
  escorts: wraithwoodEscorts,
  groundObjects: wraithwoodGroundObjects,
  props: wraithwoodTownProps,
  places: wraithwoodPlaces,
};
