/*
 * Gathers the separately written parts of the Evergarden into the one `ContentModule` object; the
 * quest table and its order are not members of it and are exported from `quests.ts` by themselves.
 */
import type { ContentModule } from '../contentModule';
import { evergardenCamps } from './mobs';
import { evergardenNpcs } from './npcs';
import { evergardenGroundObjects } from './objects';
import { evergardenPlaces } from './places';
import { evergardenTownProps } from './props';
import { evergardenRoads, evergardenZone } from './zone';

export const evergardenModule: ContentModule = {
  zone: evergardenZone,
  roads: evergardenRoads,
  camps: evergardenCamps,
  npcs: evergardenNpcs,
  groundObjects: evergardenGroundObjects,
  props: evergardenTownProps,
  places: evergardenPlaces,
};
