import type { ContentModule } from '../contentModule';
import { nightbloomCamps, nightbloomMobs } from './mobs';
import { nightbloomNpcs } from './npcs';
import { nightbloomGroundObjects } from './objects';
import { nightbloomPlaces } from './places';
import { nightbloomTownProps } from './props';
import { nightbloomQuestOrder, nightbloomQuests } from './quests';
import { nightbloomRoads, nightbloomZone } from './zone';

export const nightbloomModule: ContentModule = {
  zone: nightbloomZone,
  roads: nightbloomRoads,
  mobs: nightbloomMobs,
  camps: nightbloomCamps,
  npcs: nightbloomNpcs,
  quests: nightbloomQuests,
  questOrder: nightbloomQuestOrder,
  groundObjects: nightbloomGroundObjects,
  props: nightbloomTownProps,
  places: nightbloomPlaces,
};
