import type { ContentModule } from '../contentModule';
import { evergardenCamps, evergardenMobs } from './mobs';
import { evergardenNpcs } from './npcs';
import { evergardenGroundObjects } from './objects';
import { evergardenPlaces } from './places';
import { evergardenTownProps } from './props';
import { evergardenQuestOrder, evergardenQuests } from './quests';
import { evergardenRoads, evergardenZone } from './zone';

export const evergardenModule: ContentModule = {
  zone: evergardenZone,
  roads: evergardenRoads,
  mobs: evergardenMobs,
  camps: evergardenCamps,
  npcs: evergardenNpcs,
  quests: evergardenQuests,
  questOrder: evergardenQuestOrder,
  groundObjects: evergardenGroundObjects,
  props: evergardenTownProps,
  places: evergardenPlaces,
};
