// The world of the campaign: twenty maps side by side, each shut in by its own cliffs or its own water.
import { notePassages } from '../../activeWorld';
import { distXZ, type Point } from '../../shared/geometry';
import { runAtOnce, type Steps } from '../../shared/steps';
import { straightStretches, walkedLine } from '../../terrain/roads';
import { bearingTo, pointAtBearing } from '../../towns/plan';
import {
  type BlockerSegment,
  emptyTownProps,
  type FullTownProps,
  type NoticeboardSite,
  type TerrainEdit,
  type WorldAssembly,
} from '../../zones/assembly';
import type { SpawnCamp } from '../../zones/mob';
import type { NpcDef } from '../../zones/npcDef';
import type { Place } from '../../zones/place';
import { builtWith } from '../../zones/placing';
import type { BiomeId, Circle, ZoneDef } from '../../zones/zoneDef';
import { type Kal7ArcMap, kal7ArcMaps } from './arcMaps';
import { kal7NpcTemplateId } from './arcNpcs';
import { type Kal7AuthoredMap, kal7AuthoredMaps } from './authoredMaps';
import { kal7MobCamps } from './camps';
import { kal7ResourceNodes } from './gathering';
import { kal7Greetings, kal7Welcomes } from './greetings';
import { mergeBiomeGrids, paintedWhole } from './land/biomePainting';
import { kal7DressingRecipe, withBody } from './land/dressings';
import { kal7Furnishing, kal7Stands, reachOf } from './land/furnishing';
import { kal7Hubs } from './land/hubs';
import { kal7OpenLand } from './land/openLand';
import { strew } from './land/strewing';
import { kal7Underfoot } from './land/underfoot';
import { kal7LegacyWorld } from './legacyWorld';
import { kal7ArcPeople } from './people';
import { type Kal7MapPlacement, kal7MapPlacements } from './placement';
import { kal7PortalEnd, kal7TravelPortals } from './portals';
import { kal7SiteNames } from './siteNames';

/** Yards. */
const HUB_RADIUS = 26;
const GATE_RADIUS = 8;

/** Everything that a map brings into the world. */
interface MapParts {
  readonly zone: ZoneDef;
  readonly camps: readonly SpawnCamp[];
  readonly people: readonly NpcDef[];
  readonly roads: readonly (readonly Point[])[];
  /** Those with lamps. */
  readonly litRoads: readonly (readonly Point[])[];
  readonly props: FullTownProps;
  readonly graveyard: Point;
  readonly noticeboard: Point;
  readonly crystals: readonly Point[];
  readonly places: readonly Place[];
  readonly terrainEdits: readonly TerrainEdit[];
}

interface PlacedParts extends MapParts {
  readonly map: Kal7ArcMap;
  readonly placement: Kal7MapPlacement;
}

const WET: readonly BiomeId[] = ['marsh', 'fen', 'jungle'];
const RIM = { step: 12, radius: 16, outside: 5, cliff: 15, water: -11 };

/** The land ends in a cliff, and wet land in deep water. */
function rimOf({ xMin, xMax, zMin, zMax }: Kal7MapPlacement, biome: BiomeId): TerrainEdit[] {
  const delta = WET.includes(biome) ? RIM.water : RIM.cliff;
  const edits: TerrainEdit[] = [];
  const add = (x: number, z: number): void => void edits.push({ x, z, radius: RIM.radius, delta, falloff: 'smooth' });
  const [west, east, south, north] = [xMin - RIM.outside, xMax + RIM.outside, zMin - RIM.outside, zMax + RIM.outside];
  for (let x = west; x <= east; x += RIM.step) {
    add(x, south);
    add(x, north);
  }
  for (let z = south + RIM.step; z < north; z += RIM.step) {
    add(west, z);
    add(east, z);
  }
  return edits;
}

/** And nobody climbs or swims out of it. */
function wallsOf({ xMin, xMax, zMin, zMax }: Kal7MapPlacement): BlockerSegment[] {
  return [
    { x1: xMin, z1: zMin, x2: xMax, z2: zMin },
    { x1: xMax, z1: zMin, x2: xMax, z2: zMax },
    { x1: xMax, z1: zMax, x2: xMin, z2: zMax },
    { x1: xMin, z1: zMax, x2: xMin, z2: zMin },
  ];
}

const GOODS = [
  'baked_bread',
  'spring_water',
  'minor_healing_potion',
  'minor_mana_potion',
  'lesser_healing_potion',
  'lesser_mana_potion',
  'healing_potion',
  'mana_potion',
  'copper_mining_pick',
  'gathering_sickle',
];

function person(map: Kal7ArcMap, npcId: string, pos: Point, facing: number): NpcDef {
  const { name, title, sells } = kal7ArcPeople.find((row) => row.npcId === npcId) ?? {
    name: npcId,
    title: '',
    sells: false,
  };
  return {
    id: kal7NpcTemplateId(map.mapId, npcId),
    name,
    title,
    pos,
    facing,
    color: sells ? 0x7d3c98 : 0x8a6d3b,
    questIds: [],
    greeting: kal7Greetings[npcId] ?? '',
    ...(sells && { vendorItems: GOODS }),
  };
}

const gatesOf = ({ portalIn, portalOut }: Kal7MapPlacement): Circle[] =>
  [portalIn, portalOut].map((at) => ({ ...at, radius: GATE_RADIUS }));

function zoneOf(
  map: Kal7ArcMap,
  placement: Kal7MapPlacement,
  rest: Pick<ZoneDef, 'graveyard' | 'lakes' | 'pois' | 'lampsOf'>,
): ZoneDef {
  const { xMin, xMax, zMin, zMax, hub } = placement;
  return {
    id: `kal7_${map.mapId}`,
    name: map.name,
    xMin,
    xMax,
    zMin,
    zMax,
    levelRange: [map.levelMin, map.levelMax],
    biome: map.biome,
    hub: { ...hub, radius: HUB_RADIUS, name: map.name },
    gates: gatesOf(placement),
    welcome: `${kal7Welcomes[map.sequence - 1]} Levels ${map.levelMin} to ${map.levelMax}.`,
    ...rest,
  };
}

/** By hand: what stands there is listed with the map. */
function authoredParts(map: Kal7ArcMap, placement: Kal7MapPlacement, authored: Kal7AuthoredMap): MapParts {
  const { hub, graveyard, decorPlacements } = authored;
  const props = emptyTownProps();
  const isFire = ({ key }: { key: string }): boolean => key === 'bonfire';
  props.buildings.push(...authored.buildings);
  props.ruinRings.push(...authored.ruinRings);
  props.decorProps?.push(
    ...decorPlacements.filter((row) => !isFire(row)).map(({ poiId: _poi, origin: _origin, ...prop }) => withBody(prop)),
  );
  props.graveyards.push(graveyard);
  if (map.sequence === 1) {
    props.wells.push({ x: 2607, z: -18, r: 1.5 });
    props.stalls.push({ x: 2597, z: 14, rot: 0.4, r: 1.6 }, { x: 2617, z: 11, rot: -0.6, r: 1.6 });
    props.tents.push({ x: 2478, z: 105, rot: 1.1, scale: 1 }, { x: 2510, z: 128, rot: -1.4, scale: 1 });
    props.crates.push([2484, 111], [2506, 107], [2634, 2]);
    props.campfires.push([2507, 123], [2592, -1]);
    props.fences.push(
      { x1: 2564, z1: -35, x2: 2562, z2: 18, kind: 'stone' },
      { x1: 2638, z1: -30, x2: 2641, z2: 22, kind: 'stone' },
    );
    props.graveyards.push({ x: 2498, z: 205 });
  }
  if (map.sequence === 2) {
    const reeds = [
      [2960, 48],
      [3000, 92],
      [3078, 54],
      [3205, 25],
      [3288, 112],
      [3330, 145],
      [3110, 218],
      [3225, 205],
    ];
    props.marshReeds.push(...(reeds as [number, number][]));
    props.crates.push([2925, 76], [2938, 101], [3110, -88]);
    props.campfires.push([3110, 190], [3175, 202], [3130, 202]);
  }
  if (map.sequence === 3) {
    props.campfires.push([hub.x, hub.z - 17]);
    props.crates.push([hub.x - 17, hub.z + 31], [hub.x + 33, hub.z + 30]);
  }
  if (map.sequence === 4)
    props.campfires.push(...decorPlacements.filter(isFire).map(({ x, z }) => [x, z] as [number, number]));
  return {
    zone: zoneOf(map, placement, {
      graveyard,
      lakes: [...authored.lakes],
      pois: authored.pointsOfInterest.map(({ id, label, pos }) => ({ id, label, ...pos })),
    }),
    camps: kal7MobCamps(map, placement),
    people: authored.npcPlacements.map(({ npcId, pos, facing }) => person(map, npcId, pos, facing)),
    roads: authored.roads,
    litRoads: authored.litRoads,
    props,
    graveyard,
    noticeboard: authored.noticeboard,
    crystals: crystalsOf(placement),
    places: [],
    terrainEdits: authored.terrainEdits,
  };
}

const crystalsOf = ({ sites }: Kal7MapPlacement): Point[] =>
  [sites[1], sites[3]].map(({ pos }) => ({ x: pos.x + 12, z: pos.z - 12 }));

export function kal7SettlementProps(
  props: FullTownProps,
  { hub: { x, z }, sites }: Kal7MapPlacement,
  { isCity, biome }: Kal7ArcMap,
): void {
  const [, a, b, , c] = sites.map(({ pos }) => pos);
  if (isCity) {
    props.buildings.push(
      { kind: 'inn', x: x - 22, z: z + 12, w: 6, d: 7, rot: 0.45 },
      { kind: 'house', x: x + 22, z: z + 12, w: 6, d: 6, rot: -0.45 },
      { kind: 'chapel', x: x - 22, z: z - 12, w: 5, d: 7, rot: 2.7 },
      { kind: 'house', x: x + 22, z: z - 12, w: 6, d: 6, rot: -2.7 },
      { kind: 'house', x: x + 14, z: z + 22, w: 5, d: 5, rot: 0.2 },
    );
    props.stalls.push({ x: x - 13, z: z + 20, rot: 0.4, r: 1.6 }, { x: x + 13, z: z + 20, rot: -0.4, r: 1.6 });
    props.fences.push(
      { x1: x - 31, z1: z - 22, x2: x - 31, z2: z + 24, kind: 'stone' },
      { x1: x + 31, z1: z - 22, x2: x + 31, z2: z + 24, kind: 'stone' },
    );
    props.wells.push({ x: x + 16, z: z - 18, r: 1.5 });
  }
  const sideOf = (at: Point, inTheMiddle: number): number => Math.sign(at.x - x) || inTheMiddle;
  props.tents.push({ x: a.x + 9, z: a.z - 7, rot: -1.2, scale: 1 }, { x: b.x - 9, z: b.z - 7, rot: 1.2, scale: 1 });
  props.crates.push([a.x + 6, a.z - 9], [b.x - 6, b.z - 9]);
  props.campfires.push([x + 6, z + 2], [a.x + 6 * sideOf(a, 1), a.z], [b.x + 6 * sideOf(b, -1), b.z]);
  props.graveyards.push({ x: x + 5, z: z - 10 });
  if (biome === 'marsh' || biome === 'fen') {
    const reeds = [
      [-104, 74],
      [-98, 108],
      [-92, 142],
      [92, 72],
      [100, 112],
      [104, 146],
    ];
    props.marshReeds.push(...reeds.map(([dx, dz]): [number, number] => [x + dx, z + dz]));
  }
  if (['cave', 'haunt', 'desert', 'volcano', 'night'].includes(biome)) {
    props.ruinRings.push({ x: x + 45, z: z + 110, ringR: 7, columns: 6 });
    props.mines.push({ x: c.x - 8, z: c.z + 6, rot: Math.atan2(x - c.x, z - c.z) });
  }
}

/** Where people stand about the hub. */
const STANDING = [
  { x: -9, z: 7 },
  { x: 9, z: 8 },
  { x: -11, z: -5 },
  { x: 11, z: -3 },
  { x: 1, z: 13 },
];

function gridParts(map: Kal7ArcMap, placement: Kal7MapPlacement): MapParts {
  const { hub, sites, portalIn, portalOut } = placement;
  const mirrored = map.sequence % 2 === 0;
  const dressing = kal7DressingRecipe(map.mapId, hub, mirrored);
  const [s1, s2, s3, s4, s5, s6] = sites.map(({ pos }) => pos);
  const roads = [
    [portalIn, hub, s1, s3, s5, s6, portalOut],
    [hub, s2, s4, s6],
  ];
  const graveyard = { x: hub.x + 5, z: hub.z - 10 };
  const props = emptyTownProps();
  kal7SettlementProps(props, placement, map);
  Object.assign(props, builtWith(dressing.village, props));
  props.mines.push(...dressing.mines);
  const clear = {
    roads: [
      ...roads,
      ...roads.map((road) =>
        walkedLine(throughPortals(road, placement), [{ ...hub, radius: HUB_RADIUS }, ...gatesOf(placement)]),
      ),
    ],
    places: [
      { at: hub, radius: 38 },
      { at: portalOut, radius: 13 },
      ...sites.map(({ pos }) => ({ at: pos, radius: 19 })),
      ...kal7Stands(map.mapId).foes.map((at) => ({ at, radius: 19 })),
      ...dressing.decorProps.map((at) => ({ at, radius: 9 })),
      ...dressing.lakes.map((lake) => ({ at: lake, radius: 1.5 * lake.radius })),
      ...[...props.mines, ...props.ruinRings].map((at) => ({ at, radius: 12 })),
    ],
  };
  const strewn = strew(map.sequence, placement, clear, dressing.strewn);
  props.decorProps?.push(...[...dressing.decorProps, ...strewn].map(withBody));
  const siteNames = kal7SiteNames(map.sequence);
  return {
    zone: zoneOf(map, placement, {
      graveyard,
      lakes: [...dressing.lakes],
      lampsOf: dressing.lampsOf,
      pois: sites.map(({ id, pos }, index) => ({ id: `kal7_${map.mapId}_${id}`, label: siteNames[index], ...pos })),
    }),
    camps: kal7MobCamps(map, placement),
    people: kal7ArcPeople
      .filter(({ mapId }) => mapId === map.mapId)
      .map(({ npcId }, index) => {
        const { x, z } = STANDING[index % STANDING.length];
        return person(map, npcId, { x: hub.x + x, z: hub.z + z }, Math.atan2(-x, -z));
      }),
    roads,
    litRoads: roads,
    props,
    graveyard,
    noticeboard: { x: hub.x - 7, z: hub.z - 9 },
    crystals: crystalsOf(placement),
    places: dressing.places,
    terrainEdits: dressing.terrainEdits,
  };
}

/** Beside the board, and not before the eyes of who arrives. */
const mailboxOf = ({ noticeboard: { x, z } }: Pick<MapParts, 'noticeboard'>): Point => ({ x: x - 4, z: z + 1 });

/** Where something stands already, or somebody. */
function takenBy(part: PlacedParts): Circle[] {
  const { placement, props, people, crystals, noticeboard, graveyard, zone } = part;
  const circles = (radius: number, points: readonly Point[]): Circle[] => points.map(({ x, z }) => ({ x, z, radius }));
  const pairs = [...props.marshReeds, ...props.crates, ...props.campfires].map(([x, z]) => ({ x, z }));
  return [
    ...(props.decorProps ?? []).map((prop) => ({ x: prop.x, z: prop.z, radius: reachOf(prop) })),
    ...props.buildings.map(({ x, z, w, d }) => ({ x, z, radius: Math.hypot(w, d) / 2 })),
    ...props.ruinRings.map(({ x, z, ringR }) => ({ x, z, radius: ringR })),
    ...zone.lakes,
    ...circles(5, [...props.mines, graveyard, ...props.graveyards]),
    ...circles(2, [
      ...props.tents,
      ...props.stalls,
      ...props.wells,
      ...pairs,
      ...crystals,
      noticeboard,
      mailboxOf(part),
    ]),
    ...circles(
      2,
      people.map(({ pos }) => pos),
    ),
    ...circles(
      2,
      kal7ResourceNodes.filter(({ zoneId }) => zoneId === `kal7_${placement.mapId}`).map(({ pos }) => pos),
    ),
  ];
}

/** Yards from the hub to the great thing that everybody sees who arrives. */
const SEEN_AHEAD = 30;

/** With all that lines its roads, lies about its hub and stands about its errands. */
function furnished(part: PlacedParts): PlacedParts {
  const { map, placement, props, camps, zone } = part;
  const roads = part.roads.map((road) => throughPortals(road, placement));
  const walked = roads.map((road) => walkedLine(road, straightStretches([zone])));
  const { underfoot } = kal7Hubs[map.mapId] ?? kal7OpenLand[map.mapId];
  if (underfoot) {
    const { hub, portalIn } = placement;
    const wayIn = bearingTo(hub, portalIn);
    const toGreatThing = [hub, pointAtBearing(hub, wayIn, -SEEN_AHEAD)];
    const clear = { roads: [...roads, ...walked, toGreatThing], taken: takenBy(part) };
    props.decorProps?.push(...kal7Underfoot(map.sequence, { hub, wayIn }, clear, underfoot));
  }
  const { decorProps, places } = kal7Furnishing(placement, { roads, walked, camps, taken: takenBy(part) });
  props.decorProps?.push(...decorProps);
  return { ...part, places: [...places, ...part.places] };
}

/** Apart from the ids of the built-in boards. */
const FIRST_BOARD_ID = 2_000_000_701;
const BOARD = { width: 2.4, depth: 0.6, height: 2.6, interactionRadius: 4 };

/** Whoever arrives walks north, and reads it from there. */
export const kal7BoardAt = ({ x, z }: Point): Pick<NoticeboardSite, 'x' | 'z' | 'rotation' | 'frontStandingPoint'> => ({
  x,
  z,
  rotation: Math.PI,
  frontStandingPoint: { x, z: z - 2 },
});

function boardOf(map: Kal7ArcMap, at: Point): NoticeboardSite {
  return {
    ...BOARD,
    id: `noticeboard-${map.mapId}`,
    entityId: FIRST_BOARD_ID + map.sequence,
    templateId: 'noticeboard_eastbrook',
    assetId: '/models/props/eastbrook_noticeboard.glb',
    name: 'Noticeboard',
    ...kal7BoardAt(at),
  };
}

const BEYOND_PORTAL = 4; // yards

/**
 * A road runs on behind its portal, so that nothing grows in the way. It also has a point where one lands: who looks for
 * the nearest one from there must not be led back through the portal.
 */
function throughPortals(road: readonly Point[], { hub, portalIn, portalOut }: Kal7MapPlacement): Point[] {
  return road.flatMap((at): Point[] => {
    if (![portalIn, portalOut].some((portal) => distXZ(portal, at) < 1)) return [{ ...at }];
    const { x, z } = kal7PortalEnd(at, hub).landing;
    const share = BEYOND_PORTAL / distXZ(at, hub);
    const beyond = { x: at.x + (at.x - hub.x) * share, z: at.z + (at.z - hub.z) * share };
    return at === road[0] ? [beyond, { ...at }, { x, z }] : [{ x, z }, { ...at }, beyond];
  });
}

export const buildKal7CampaignWorld = (maps?: readonly Kal7ArcMap[]): WorldAssembly => runAtOnce(campaignSteps(maps));

function* campaignSteps(maps: readonly Kal7ArcMap[] = kal7ArcMaps): Steps<WorldAssembly> {
  const parts: ReturnType<typeof furnished>[] = [];
  for (const map of maps) {
    const placement = kal7MapPlacements[map.sequence - 1];
    const authored = kal7AuthoredMaps[map.mapId];
    parts.push(
      furnished({
        map,
        placement,
        ...(authored ? authoredParts(map, placement, authored) : gridParts(map, placement)),
      }),
    );
    yield;
  }
  const props = emptyTownProps();
  for (const part of parts) {
    for (const key of Object.keys(props) as (keyof FullTownProps)[]) {
      (props[key] as unknown[]).push(...((part.props[key] as unknown[]) ?? []));
    }
  }
  const biomePaint = mergeBiomeGrids(
    parts.flatMap(({ map: { mapId }, placement }) => {
      const { looks } = kal7OpenLand[mapId];
      return looks ? paintedWhole(placement, looks) : (kal7AuthoredMaps[mapId]?.biomePaint ?? []);
    }),
  );
  const start = parts[0].placement.hub;
  return {
    zones: parts.map(({ zone }) => zone),
    camps: parts.flatMap(({ camps }) => camps),
    npcs: Object.fromEntries(parts.flatMap(({ people }) => people.map((row) => [row.id, row]))),
    groundObjects: [
      {
        itemId: 'kal7_object_energy_crystal',
        name: 'Energy Crystal',
        positions: parts.flatMap(({ crystals }) => crystals),
      },
    ],
    roads: parts.flatMap(({ roads, placement }) => roads.map((road) => throughPortals(road, placement))),
    litRoads: parts.flatMap(({ litRoads, placement }) => litRoads.map((road) => throughPortals(road, placement))),
    props,
    places: parts.flatMap(({ places }) => places),
    playerStart: { x: start.x, z: start.z - 6 },
    services: {
      stations: [],
      mailboxes: parts.map(mailboxOf),
      noticeboards: parts.map(({ map, noticeboard }) => boardOf(map, noticeboard)),
      musterBoards: [],
      graveyards: parts.map(({ map, graveyard }) => ({ id: `kal7-${map.mapId}`, name: map.name, ...graveyard })),
    },
    resourceNodes: kal7ResourceNodes.filter(({ zoneId }) => maps.some(({ mapId }) => zoneId === `kal7_${mapId}`)),
    blockers: parts.flatMap(({ placement }) => wallsOf(placement)),
    terrainEdits: parts.flatMap(({ map, placement, terrainEdits }) => [
      ...terrainEdits,
      ...rimOf(placement, map.biome),
    ]),
    ...(biomePaint && { biomePaint }),
  };
}

let whole: WorldAssembly | undefined;

/** At once, and all of it only the first time. */
export function profileWorldContent(mapCount?: number): WorldAssembly {
  if (mapCount !== undefined) return runAtOnce(profileWorldSteps(mapCount));
  whole ??= runAtOnce(profileWorldSteps());
  return whole;
}

/** Of its first maps only, if asked; without any of them the one old quest is left. */
export function* profileWorldSteps(mapCount = kal7ArcMaps.length): Steps<WorldAssembly> {
  if (mapCount <= 0) return kal7LegacyWorld();
  const built = yield* campaignSteps(kal7ArcMaps.slice(0, mapCount));
  notePassages(built, kal7TravelPortals(built));
  return built;
}
