import type { ContentModule } from '../contentModule';
import { drakelandsCamps, drakelandsMobs } from './mobs';
import { drakelandsNpcs } from './npcs';
import { drakelandsGroundObjects } from './objects';
import { drakelandsPlaces } from './places';
import { drakelandsTownProps } from './props';
import { drakelandsQuestOrder, drakelandsQuests } from './quests';
import { drakelandsRoads, drakelandsZone } from './zone';

export const drakelandsModule: ContentModule = {
  zone: drakelandsZone,
  roads: drakelandsRoads,
  mobs: drakelandsMobs,
  camps: drakelandsCamps,
  npcs: drakelandsNpcs,
  quests: drakelandsQuests,
  questOrder: drakelandsQuestOrder,
  groundObjects: drakelandsGroundObjects,
  props: drakelandsTownProps,
  places: drakelandsPlaces,
};
