// Where the tables of all zones meet. The order of the modules decides ties and seeded placement: fill, never reorder.

import { petTemplates } from '../pets/petTemplates';
import type { Point } from '../shared/geometry';
import { points } from '../towns/plan';
import type { GroundObjectKind, TownProps } from './assembly';
import { eastbrookCamps, eastbrookChapelCamps, eastbrookMobs, tunnelkingCamp } from './eastbrook/mobs';
import { eastbrookNpcs } from './eastbrook/npcs';
import { eastbrookGroundObjects } from './eastbrook/objects';
import { eastbrookPlaces } from './eastbrook/places';
import { eastbrookProps } from './eastbrook/props';
import { eastbrookQuestOrder, eastbrookQuests } from './eastbrook/quests';
import { eastbrookRoads, eastbrookZone } from './eastbrook/zone';
import type { EscortDef } from './escort';
import * as later from './laterZones';
import { fenbridgePlaces } from './mirefen/fenbridgeScenery';
import { mirefenCamps, mirefenMobs } from './mirefen/mobs';
import { mirefenNpcs } from './mirefen/npcs';
import { mirefenGroundObjects } from './mirefen/objects';
import { mirefenPlaces } from './mirefen/places';
import { mirefenProps } from './mirefen/props';
import { mirefenQuestOrder, mirefenQuests } from './mirefen/quests';
import { mirefenRoads, mirefenZone } from './mirefen/zone';
import type { MobTemplate, SpawnCamp } from './mob';
import type { NpcDef } from './npcDef';
import type { Place } from './place';
import type { QuestDef } from './quest';
import { highwatchPlaces } from './thornpeak/highwatch';
import { thornpeakCamps, thornpeakMobs } from './thornpeak/mobs';
import { thornpeakNpcs } from './thornpeak/npcs';
import { thornpeakGroundObjects } from './thornpeak/objects';
import { thornpeakPlaces } from './thornpeak/places';
import { thornpeakProps } from './thornpeak/props';
import { thornpeakQuestOrder, thornpeakQuests } from './thornpeak/quests';
import { thornpeakRoads, thornpeakZone } from './thornpeak/zone';
import { trainingDummyCamps, trainingDummyTemplates } from './trainingDummies';
import { spiritHealer, townGuests } from './worldNpcs';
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
    places: eastbrookPlaces,
  },
  {
    zone: mirefenZone,
    roads: mirefenRoads,
    mobs: mirefenMobs,
    camps: mirefenCamps,
    npcs: mirefenNpcs,
    quests: mirefenQuests,
    questOrder: mirefenQuestOrder,
    groundObjects: mirefenGroundObjects,
    props: mirefenProps,
    places: [...mirefenPlaces, ...fenbridgePlaces],
  },
  {
    zone: thornpeakZone,
    roads: thornpeakRoads,
    mobs: thornpeakMobs,
    camps: thornpeakCamps,
    npcs: thornpeakNpcs,
    quests: thornpeakQuests,
    questOrder: thornpeakQuestOrder,
    groundObjects: thornpeakGroundObjects,
    props: thornpeakProps,
    places: [...thornpeakPlaces, ...highwatchPlaces],
  },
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
  { zone: later.galecrestZone, roads: later.galecrestRoads },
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
  petTemplates,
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
