import type { ContentModule } from '../contentModule';
import { palmreachEscorts } from './escorts';
import { palmreachCamps, palmreachMobs } from './mobs';
import { palmreachNpcs } from './npcs';
import { palmreachGroundObjects } from './objects';
import { palmreachPlaces } from './places';
import { palmreachTownProps } from './props';
import { palmreachQuestOrder, palmreachQuests } from './quests';
import { palmreachRoads, palmreachZone } from './zone';

export const palmreachModule: ContentModule = {
  zone: palmreachZone,
  roads: palmreachRoads,
  mobs: palmreachMobs,
  camps: palmreachCamps,
  npcs: palmreachNpcs,
  quests: palmreachQuests,
  questOrder: palmreachQuestOrder,
  escorts: palmreachEscorts,
  groundObjects: palmreachGroundObjects,
  props: palmreachTownProps,
  places: palmreachPlaces,
};
