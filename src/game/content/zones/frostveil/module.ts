import type { ContentModule } from '../contentModule';
import { frostveilEscorts } from './escorts';
import { frostveilCamps, frostveilMobs } from './mobs';
import { frostveilNpcs } from './npcs';
import { frostveilGroundObjects } from './objects';
import { frostveilPlaces } from './places';
import { frostveilTownProps } from './props';
import { frostveilQuestOrder, frostveilQuests } from './quests';
import { frostveilRoads, frostveilZone } from './zone';

export const frostveilModule: ContentModule = {
  zone: frostveilZone,
  roads: frostveilRoads,
  mobs: frostveilMobs,
  camps: frostveilCamps,
  npcs: frostveilNpcs,
  quests: frostveilQuests,
  questOrder: frostveilQuestOrder,
  escorts: frostveilEscorts,
  groundObjects: frostveilGroundObjects,
  props: frostveilTownProps,
  places: frostveilPlaces,
};
