// Where the tables of all zones meet. The order of the modules decides ties and seeded placement: fill, never reorder.

import type { Point } from '../shared/geometry';
import { fenbridgeTownLayout } from '../towns/fenbridgeTownLayout';
import { points } from '../towns/plan';
import type { GroundObjectKind, TownProps } from './assembly';
import { eastbrookCamps, eastbrookChapelCamps, eastbrookMobs, tunnelkingCamp } from './eastbrook/mobs';
import { eastbrookNpcs } from './eastbrook/npcs';
import { eastbrookGroundObjects } from './eastbrook/objects';
import { eastbrookProps } from './eastbrook/props';
import { eastbrookQuestOrder, eastbrookQuests } from './eastbrook/quests';
import { eastbrookRoads, eastbrookZone } from './eastbrook/zone';
import * as later from './laterZones';
import type { MobTemplate, SpawnCamp } from './mob';
import type { NpcDef } from './npcDef';
import type { QuestDef } from './quest';
import { trainingDummyCamps, trainingDummyTemplates } from './trainingDummies';
import { spiritHealer, townGuests } from './worldNpcs';
import type { ZoneDef } from './zoneDef';

export interface EscortDef {
  id: string;
  start: Point;
  waypoints: Point[];
}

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
}

const starterModules: ContentModule[] = [
  {
    zone: eastbrookZone,
    roads: eastbrookRoads,
    mobs: eastbrookMobs,
    camps: eastbrookCamps,
    npcs: eastbrookNpcs,
    quests: eastbrookQuests,
    questOrder: eastbrookQuestOrder,
    groundObjects: eastbrookGroundObjects,
    props: eastbrookProps,
  },
  {
    zone: later.mirefenZone,
    roads: fenbridgeTownLayout.roads.map((road) => road.points.map((point) => ({ ...point }))),
  },
  { zone: later.thornpeakZone },
  {}, // the Glimmermere: a lake inside Thornpeak Heights, without a zone of its own
];

const expansionModules: ContentModule[] = [
  { zone: later.veiledHollowZone },
  { zone: later.drakelandsZone },
  { zone: later.frostveilZone },
  { zone: later.amberfallZone },
  { zone: later.willowfenZone },
  { zone: later.nightbloomZone },
  { zone: later.wraithwoodZone },
  { zone: later.palmreachZone },
  { zone: later.evergardenZone },
  { zone: later.galecrestZone },
  { zone: later.farshoreZone, roads: [points([150, -46], [173, -30], [195, -14], [217, 1], [238, 12], [252, 15])] },
];

export const contentModules: readonly ContentModule[] = [...starterModules, ...expansionModules];

/** On a shared id the later table wins. */
function joined<Row>(tables: (Record<string, Row> | undefined)[]): Record<string, Row> {
  return Object.assign({}, ...tables);
}

export const zoneList: ZoneDef[] = contentModules.flatMap((module) => module.zone ?? []);

export const mobTemplates = joined([
  ...starterModules.map((module) => module.mobs),
  trainingDummyTemplates,
  ...expansionModules.map((module) => module.mobs),
]);

export const npcDefs = joined([
  ...starterModules.map((module) => module.npcs),
  townGuests,
  ...expansionModules.map((module) => module.npcs),
  { spirit_healer: spiritHealer },
]);

export const campList: SpawnCamp[] = [
  ...starterModules.flatMap((module) => module.camps ?? []),
  ...eastbrookChapelCamps,
  tunnelkingCamp,
  ...expansionModules.flatMap((module) => module.camps ?? []),
  ...trainingDummyCamps,
];

export const questDefs = joined(contentModules.map((module) => module.quests));
export const worldQuestOrder: string[] = contentModules.flatMap((module) => module.questOrder ?? []);
export const escortDefs = joined(contentModules.map((module) => module.escorts));
