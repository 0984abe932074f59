import type { ContentModule } from '../contentModule';
import { farshoreEscorts } from './escorts';
import { farshoreCamps, farshoreMobs } from './mobs';
import { farshoreNpcs } from './npcs';
import { farshoreGroundObjects } from './objects';
import { farshorePlaces } from './places';
import { farshoreTownProps } from './props';
import { farshoreQuestOrder, farshoreQuests } from './quests';
import { farshoreRoads, farshoreZone } from './zone';

export const farshoreModule: ContentModule = {
  zone: farshoreZone,
  roads: farshoreRoads,
  mobs: farshoreMobs,
  camps: farshoreCamps,
  npcs: farshoreNpcs,
  quests: farshoreQuests,
  questOrder: farshoreQuestOrder,
  escorts: farshoreEscorts,
  groundObjects: farshoreGroundObjects,
  props: farshoreTownProps,
  places: farshorePlaces,
};
