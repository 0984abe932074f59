import type { ContentModule } from '../contentModule';
import { wraithwoodEscorts } from './escorts';
import { wraithwoodCamps, wraithwoodMobs } from './mobs';
import { wraithwoodNpcs } from './npcs';
import { wraithwoodGroundObjects } from './objects';
import { wraithwoodPlaces } from './places';
import { wraithwoodTownProps } from './props';
import { wraithwoodQuestOrder, wraithwoodQuests } from './quests';
import { wraithwoodRoads, wraithwoodZone } from './zone';

export const wraithwoodModule: ContentModule = {
  zone: wraithwoodZone,
  roads: wraithwoodRoads,
  mobs: wraithwoodMobs,
  camps: wraithwoodCamps,
  npcs: wraithwoodNpcs,
  quests: wraithwoodQuests,
  questOrder: wraithwoodQuestOrder,
  escorts: wraithwoodEscorts,
  groundObjects: wraithwoodGroundObjects,
  props: wraithwoodTownProps,
  places: wraithwoodPlaces,
};
