import type { Point } from '../shared/geometry';
import type { GroundObjectKind, TownProps } from './assembly';
import type { EscortDef } from './escort';
import type { MobTemplate, SpawnCamp } from './mob';
import type { NpcDef } from './npcDef';
import type { Place } from './place';
import type { QuestDef } from './quest';
import type { ZoneDef } from './zoneDef';

/** What one region brings to the world. A table it lacks counts as empty. */
export interface ContentModule {
  zone?: ZoneDef;
  roads?: Point[][];
  mobs?: Record<string, MobTemplate>;
  camps?: SpawnCamp[];
  npcs?: Record<string, NpcDef>;
  quests?: Record<string, QuestDef>;
  questOrder?: string[];
  escorts?: Record<string, EscortDef>;
  groundObjects?: GroundObjectKind[];
  props?: TownProps;
  places?: Place[];
}
