import type { ContentModule } from '../contentModule';
import { palmreachEscorts } from './escorts';
import { palmreachCamps } from './mobs';
import { palmreachNpcs } from './npcs';
import { palmreachGroundObjects } from './objects';
import { palmreachPlaces } from './places';
import { palmreachTownProps } from './props';
import { palmreachRoads, palmreachZone } from './zone';

export const palmreachModule: ContentModule = {
  zone: palmreachZone,
  roads: palmreachRoads,
  camps: palmreachCamps,
  npcs: palmreachNpcs,
  escorts: palmreachEscorts,
  groundObjects: palmreachGroundObjects,
  props: palmreachTownProps,
  places: palmreachPlaces,
};
