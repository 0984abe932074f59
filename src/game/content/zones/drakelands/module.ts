import type { ContentModule } from '../contentModule';
import { drakelandsCamps } from './mobs';
import { drakelandsNpcs } from './npcs';
import { drakelandsGroundObjects } from './objects';
import { drakelandsPlaces } from './places';
import { drakelandsTownProps } from './props';
import { drakelandsRoads, drakelandsZone } from './zone';

export const drakelandsModule: ContentModule = {
  zone: drakelandsZone,
  roads: drakelandsRoads,
  camps: drakelandsCamps,
  npcs: drakelandsNpcs,
  groundObjects: drakelandsGroundObjects,
  props: drakelandsTownProps,
  places: drakelandsPlaces,
};
