// Where the tables of all zones meet. The order of the modules decides ties and seeded placement: fill, never reorder.

import { amberfallBossCamps } from './amberfall/mobs';
import { amberfallModule } from './amberfall/module';
import type { ContentModule } from './contentModule';
import { drakelandsBossCamps, drakelandsBroodCamps } from './drakelands/mobs';
import { drakelandsModule } from './drakelands/module';
import { eastbrookCamps, eastbrookChapelCamps, tunnelkingCamp } from './eastbrook/mobs';
import { eastbrookNpcs } from './eastbrook/npcs';
import { eastbrookGroundObjects } from './eastbrook/objects';
import { eastbrookPlaces } from './eastbrook/places';
import { eastbrookProps } from './eastbrook/props';
import { eastbrookRoads, eastbrookZone } from './eastbrook/zone';
import { evergardenKnightCamps } from './evergarden/mobs';
import { evergardenModule } from './evergarden/module';
import { farshoreModule } from './farshore/module';
import { frostveilHowlerCamps } from './frostveil/mobs';
import { frostveilModule } from './frostveil/module';
import { galecrestShoreCamps } from './galecrest/mobs';
import { galecrestModule } from './galecrest/module';
import { glimmermereModule } from './glimmermere/module';
import { fenbridgePlaces } from './mirefen/fenbridgeScenery';
import { mirefenCamps } from './mirefen/mobs';
import { mirefenNpcs } from './mirefen/npcs';
import { mirefenGroundObjects } from './mirefen/objects';
import { mirefenPlaces } from './mirefen/places';
import { mirefenProps } from './mirefen/props';
import { mirefenRoads, mirefenZone } from './mirefen/zone';
import type { SpawnCamp } from './mob';
import { nightbloomWightCamps } from './nightbloom/mobs';
import { nightbloomModule } from './nightbloom/module';
import { palmreachModule } from './palmreach/module';
import { highwatchPlaces } from './thornpeak/highwatch';
import { thornpeakCamps } from './thornpeak/mobs';
import { thornpeakNpcs } from './thornpeak/npcs';
import { thornpeakGroundObjects } from './thornpeak/objects';
import { thornpeakPlaces } from './thornpeak/places';
import { thornpeakProps } from './thornpeak/props';
import { thornpeakRoads, thornpeakZone } from './thornpeak/zone';
import { trainingDummyCamps } from './trainingDummies';
import { veiledHollowModule } from './veiledHollow/module';
import { willowfenToadCamps } from './willowfen/mobs';
import { willowfenModule } from './willowfen/module';
import { spiritHealer, townGuests } from './worldNpcs';
import { wraithwoodModule } from './wraithwood/module';
import type { ZoneDef } from './zoneDef';

const starterModules: ContentModule[] = [
  {
    zone: eastbrookZone,
    roads: eastbrookRoads,
    camps: eastbrookCamps,
    npcs: eastbrookNpcs,
    groundObjects: eastbrookGroundObjects,
    props: eastbrookProps,
    places: eastbrookPlaces,
  },
  {
    zone: mirefenZone,
    roads: mirefenRoads,
    camps: mirefenCamps,
    npcs: mirefenNpcs,
    groundObjects: mirefenGroundObjects,
    props: mirefenProps,
    places: [...mirefenPlaces, ...fenbridgePlaces],
  },
  {
    zone: thornpeakZone,
    roads: thornpeakRoads,
    camps: thornpeakCamps,
    npcs: thornpeakNpcs,
    groundObjects: thornpeakGroundObjects,
    props: thornpeakProps,
    places: [...thornpeakPlaces, ...highwatchPlaces],
  },
  glimmermereModule,
];

const expansionModules: ContentModule[] = [
  veiledHollowModule,
  drakelandsModule,
  frostveilModule,
  amberfallModule,
  willowfenModule,
  nightbloomModule,
  wraithwoodModule,
  palmreachModule,
  evergardenModule,
  galecrestModule,
  farshoreModule,
];

export const contentModules: readonly ContentModule[] = [...starterModules, ...expansionModules];

/** On a shared id the later table wins. */
function joined<Row>(tables: (Record<string, Row> | undefined)[]): Record<string, Row> {
  return Object.assign({}, ...tables);
}

export const zoneList: ZoneDef[] = contentModules.flatMap((module) => module.zone ?? []);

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
  ...drakelandsBossCamps,
  ...frostveilHowlerCamps,
  ...amberfallBossCamps,
  ...willowfenToadCamps,
  ...nightbloomWightCamps,
  ...galecrestShoreCamps,
  ...evergardenKnightCamps,
  ...drakelandsBroodCamps,
  ...trainingDummyCamps,
];

export const escortDefs = joined(contentModules.map((module) => module.escorts));
