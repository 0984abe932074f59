/*
 * Gathers the separate tables of Frostveil into the one object that stands for the region.
 */
import type { ContentModule } from '../contentModule';
import { frostveilEscorts } from './escorts';
import { frostveilCamps } from './mobs';
import { frostveilNpcs } from './npcs';
import { frostveilGroundObjects } from './objects';
import { frostveilPlaces } from './places';
import { frostveilTownProps } from './props';
import { frostveilRoads, frostveilZone } from './zone';

/**
 * It has the same fields as `farshoreModule`, so the two regions can be handled alike.
 */
export const frostveilModule: ContentModule = {
  zone: frostveilZone,
  roads: frostveilRoads,
  camps: frostveilCamps,
  npcs: frostveilNpcs,
  escorts: frostveilEscorts,
  groundObjects: frostveilGroundObjects,
  props: frostveilTownProps,
  places: frostveilPlaces,
};
