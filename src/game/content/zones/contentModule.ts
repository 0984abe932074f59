import type { Point } from '../shared/geometry';
import type { GroundObjectKind, TownProps } from './assembly';
import type { EscortDef } from './escort';
import type { SpawnCamp } from './mob';
import type { NpcDef } from './npcDef';
import type { Place } from './place';
import type { ZoneDef } from './zoneDef';

/** What one region brings to the world. A table it lacks counts as empty. Creatures join in `allMobs`, quests in `allQuests`. */
export interface ContentModule {
  zone?: ZoneDef;
  roads?: Point[][];
  camps?: SpawnCamp[];
  npcs?: Record<string, NpcDef>;
  escorts?: Record<string, EscortDef>;
  groundObjects?: GroundObjectKind[];
  props?: TownProps;
  places?: Place[];
}
