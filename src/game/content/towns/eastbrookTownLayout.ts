/*
 * Works out the plan of Eastbrook when the module loads and exports it frozen, with lookups by id.
 * Much of it derives from other parts: gates from road ends, roads from gates, stations from the
 * fronts of buildings, and several NPCs from stations. The constants therefore have to stand in
 * this order, after those they read. Moving a building takes its derived points along, but spots
 * and routes written as plain coordinates stay where they are.
 */
import { distXZ, type Point } from '../shared/geometry';
import type { BuildingKind } from '../zones/assembly';
import { grandArmouryLandmark, makeBuildingPlacement } from './buildings';
import {
  bearingTo,
  byId,
  deepFreeze,
  gateOnCircle,
  inFrontOf,
  mailboxSpot,
  mustFind,
  npcSpot,
  placeModel,
  pointAtBearing,
  points,
  roadThrough,
  rotateOffset,
  segmentFootprint,
  stationSpot,
} from './plan';
import type { FencePlacement, LandmarkPlacement, Placement, RingWall, StationSpot, TownLayout } from './town';
import { eastbrookWallSegments } from './walls';

/**
 * The wall is centred on 0, 0 instead, so a distance from the square is not a distance from the
 * middle of the ring.
 */
const square: Point = { x: 0, z: 2 };
const RING_RADIUS = 4.75; // the path round the well
const GATE_WIDTH = 5;

const model = (name: string) => `/models/props/${name}.glb`;
const towardSquare = (x: number, z: number) => bearingTo({ x, z }, square);

/**
 * The name yields both the id and the model's path: `inn` becomes `eastbrook_inn` and
 * `/models/props/eastbrook_inn.glb`. Without a clearance, `undefined` is passed on, and
 * `makeBuildingPlacement` falls back to its default of 1.5. Doors sit in the middle of the front
 * here.
 */
function building(
  name: string,
  kind: BuildingKind,
  x: number,
  z: number,
  size: [number, number, number],
  rotation: number,
  clearance?: number,
) {
  const id = `eastbrook_${name}`;
  return makeBuildingPlacement(id, model(id), kind, { x, z }, ...size, rotation, 0, clearance);
}

const { landmark, plot, nativeBounds, aboveGradeHeight, foundationDepth } = grandArmouryLandmark;
/**
 * Size and place come from the landmark's record, so they are changed there. The height passed is
 * the full 16.35, foundation included. The clearance of 1 beyond a half depth of 4.5 matches the
 * 5.5 yards at which `frontApproachWorld` lies.
 */
const armoury: LandmarkPlacement = {
  ...building('grand_armoury', 'house', plot.x, plot.z, [plot.w, nativeBounds.height, plot.d], plot.rot, 1),
  landmark,
  aboveGradeHeight,
  foundationDepth,
};
/**
 * Keep the bank first: `hasEastbrook` takes the id of entry 0 as the sign that a world has this
 * town.
 */
const buildings = [
  building('bank', 'house', 18, 10.5, [7, 7.8, 5.5], towardSquare(18, 10.5)),
  building('smithy', 'house', 4.8, 19.7, [7, 7.5, 5.5], -2.876775),
  building('inn', 'inn', -12.5, 16.5, [7.5, 8.5, 6], towardSquare(-12.5, 16.5), 0.8),
  building('chapel', 'chapel', -21, -2.3, [5.5, 7, 6], 1.368826),
  building('weaving_workshop', 'house', -7.2, -21, [5.5, 5.8, 4.5], 0.30338),
  building('toolworks', 'house', 6.2, -18, [5.5, 5.8, 4.5], -0.3006056700423954),
];
const built = (name: string) => mustFind(buildings, `eastbrook_${name}`, 'Eastbrook building');
const bank = built('bank');
const smithy = built('smithy');
const inn = built('inn');
const chapel = built('chapel');
const weavery = built('weaving_workshop');
const toolworks = built('toolworks');

/**
 * Stands 0.75 off the middle of the square. With its radius of 1.5 it reaches 2.25 yards at most,
 * which leaves the path free, whose inner edge is at 4.75 - 1.5 = 3.25.
 */
const wellBeacon = {
  id: 'eastbrook_civic_well_beacon',
  assetId: model('eastbrook_civic_well_beacon'),
  position: { x: -0.75, z: 2 },
  radius: 1.5,
  height: 3.1,
  nativeDimensions: { width: 3.2, height: 3.1, depth: 3.2 },
};

/**
 * The three benches stand 2.9 yards from the middle of the square; as that lies at z 2, north and
 * south come to 4.9 and -0.9.
 */
function bench(side: string, x: number, z: number, rotation: number) {
  const size = { width: 1.8, height: 1, depth: 0.6 };
  return placeModel(`eastbrook_civic_bench_${side}`, '/models/dungeon/bench.glb', { x, z }, rotation, size);
}

/**
 * The standing point is measured from the stall's middle: 1.6 yards, thus 0.5 beyond the front
 * edge at half the depth of 2.2. `radiusFromCivic` is derived, about 9.3 for the world market, and
 * follows the stall when it moves.
 */
function stall(name: string, canopyVariant: string, position: Point, rotation: number) {
  const size = { width: 2.8, height: 2.7, depth: 2.2 };
  const placed = placeModel(
    `eastbrook_market_stall_${name}`,
    model('eastbrook_market_stall'),
    position,
    rotation,
    size,
  );
  return {
    ...placed,
    canopyVariant,
    radiusFromCivic: distXZ(position, square),
    frontStandingPoint: rotateOffset(position, rotation, 0, 1.6),
  };
}
const worldMarket = stall('world_market', 'gold', { x: -5.5, z: 9.5 }, 2.508844);
const provisions = stall('provisions', 'green', { x: -9, z: 0.5 }, 1.405648);

/** Both ends are given in the smithy's own frame. */
function yardFence(side: string, from: [number, number], to: [number, number]): FencePlacement {
  // Both ends are turned before the footprint is made, so that the yard follows the smithy. The
  // front lies towards positive z, hence the negative values behind it: the side fences stop at
  // -3.2, short of the back wall at -2.75.
  const id = `eastbrook_fence_smithy_${side}`;
  const start = rotateOffset(smithy.position, smithy.rotation, ...from);
  const end = rotateOffset(smithy.position, smithy.rotation, ...to);
  const width = 0.28;
  return {
    id,
    assetId: model('fence'),
    district: 'smithy_yard',
    start,
    end,
    width,
    height: 0.9,
    footprint: segmentFootprint(id, start, end, width),
  };
}

const ring: RingWall = {
  assetId: model('eastbrook_wall_wing'),
  center: { x: 0, z: 0 },
  radius: 28.4,
  thickness: 0.65,
  height: 2.7,
  maximumSegmentSpan: 6.5,
};

/** Where each road leaves the town, just outside the wall; its gate is cut where the line to this point meets the ring. */
const roadEnds = {
  east: { x: 28.506, z: 7.593 },
  northeast: { x: 20.348, z: 21.359 },
  north: { x: -7.469, z: 28.539 },
  northwest: { x: -23.95, z: 17.224 },
  southwest: { x: -21.495, z: -20.204 },
  bandit: { x: 20.86, z: -20.86 },
};
/**
 * An entry in `roadEnds` is enough to get a gate, but the road itself still has to be listed in
 * the layout.
 */
type RoadId = keyof typeof roadEnds;

function gateOf(roadId: RoadId) {
  const { x, z } = roadEnds[roadId];
  // Slides the road's end along its line from the origin onto the ring. East lies 29.5 yards out,
  // so the scale is 28.4 / 29.5 and the gate comes to about 27.44, 7.31. This holds only while the
  // ring's centre is 0, 0, since the centre is not subtracted.
  const scale = ring.radius / Math.hypot(x, z);
  return gateOnCircle(ring, `eastbrook_gate_${roadId}`, roadId, { x: x * scale, z: z * scale }, GATE_WIDTH);
}
const gates = (Object.keys(roadEnds) as RoadId[]).map(gateOf);

/** From the ring round the well, through the given points and the gate. */
function road(id: RoadId, ...through: [number, number][]) {
  // The first point given sets where the road leaves the path round the well: for north, 0, 8 lies
  // straight ahead of the square at 0, 2, so the road begins at 0, 6.75. At least one point is
  // therefore needed, and it is also kept as `existingRoadPoint`.
  const inside = points(...through);
  const ringExit = pointAtBearing(square, bearingTo(square, inside[0]), RING_RADIUS);
  const gate = mustFind(gates, `eastbrook_gate_${id}`, 'Eastbrook wall gate');
  return { ...roadThrough(gate, [ringExit, ...inside], [roadEnds[id]]), existingRoadPoint: inside[0] };
}

/**
 * Three stations take the standing point before a door. The kitchens lie 2.5 yards to the side
 * instead, away from the inn's own standing point.
 */
const forge = stationSpot('eastbrook', 'forge', 'forgemistress_darva', smithy.frontStandingPoint);
const kitchens = stationSpot('eastbrook', 'kitchens', 'cook_marlow', inFrontOf(inn, 1.5, 2.5));
const loom = stationSpot('eastbrook', 'loom', 'weaver_ottilie', weavery.frontStandingPoint);
const workbench = stationSpot('eastbrook', 'toolworks', 'tinker_gizzel', toolworks.frontStandingPoint);

/**
 * The second point is written out again as the end of `mailbox_route`; move both together.
 */
const mailbox = mailboxSpot('eastbrook', { x: 0, z: -7.5 }, { x: 0, z: -6.4 });
const board = placeModel(
  'eastbrook_noticeboard',
  model('eastbrook_noticeboard'),
  { x: 10, z: -8 },
  towardSquare(10, -8),
  { width: 2.4, height: 2.6, depth: 0.6 },
);
/**
 * The standing point turns with the board, and `noticeboard_route` ends at it, so that the route
 * follows when the board is moved.
 */
const noticeboard = {
  ...board,
  entityId: 2_000_000_001,
  templateId: 'noticeboard_eastbrook',
  name: 'Notice Board',
  frontStandingPoint: rotateOffset(board.position, board.rotation, 0, 1.4),
  interactionRadius: 4,
};

/**
 * The NPC takes over the rotation of the building or stall and so looks the same way as its front.
 */
const before = (id: string, place: Placement, yards: number) =>
  npcSpot(id, inFrontOf(place, yards), place.rotation, place.id);
const facingSquare = (id: string, x: number, z: number, anchorId: string) =>
  npcSpot(id, { x, z }, towardSquare(x, z), anchorId);
/**
 * Shifts along the front from the station, not from the building. The smith at -2 and the
 * forgemistress at 2 thus stand 4 yards apart with the forge between them.
 */
const beside = (id: string, station: StationSpot, { rotation }: Placement, lateral: number) =>
  npcSpot(id, rotateOffset(station.position, rotation, lateral, 0), rotation, station.id);

const npcs = [
  before('the_merchant', worldMarket, 0.8),
  facingSquare('marshal_redbrook', 4.5, 5.5, wellBeacon.id),
  before('trader_wilkes', provisions, 0.8),
  npcSpot('apothecary_lin', { x: 2.8431593444121797, z: 9.717148252611294 }, -2.788602, 'eastbrook_gate_northeast'),
  before('brother_aldric', chapel, chapel.frontClearance),
  beside('smith_haldren', forge, smithy, -2),
  facingSquare('fisherman_brandt', -22, 4, 'eastbrook_gate_northwest'),
  npcSpot('foreman_odell', { x: -8, z: -9.5 }, 0.607802, 'eastbrook_gate_southwest'),
  before('bursar_fernando', bank, bank.frontClearance),
  facingSquare('card_master', 10.5, 1, armoury.id),
  npcSpot('chronicler_saul', { x: 0, z: -14.5 }, toolworks.rotation, mailbox.id),
  beside('forgemistress_darva', forge, smithy, 2),
  beside('cook_marlow', kitchens, inn, 1.75),
  beside('weaver_ottilie', loom, weavery, 2),
  beside('tinker_gizzel', workbench, toolworks, 2),
  facingSquare('fury', -22.5, -7.5, chapel.id),
];

/**
 * `find` may come back empty. Throwing stops the module from loading if the id in the list
 * changes, and lets the code below read his position without further checks.
 */
const bursar = npcs.find((spot) => spot.id === 'bursar_fernando');
if (!bursar) throw new Error('missing Eastbrook bursar');

/**
 * The x here is a wish: `bankerChestsOf` moves the chest further aside where the bursar's body
 * needs it, to at least 1.09 + 0.2 plus his radius.
 */
const bankerChest = {
  id: 'eastbrook_banker_chest',
  assetId: model('banker_chest'),
  attachedToNpcId: bursar.id,
  bakedIntoBankAsset: false,
  targetHeight: 1.3,
  halfWidth: 1.09,
  halfDepth: 0.65,
  /** In the bursar's frame. */
  preferredLocalPlacement: { x: 1.15, z: -0.7, rotation: 0 },
};

/** A grid of 9 by 5 points over the chest. */
const bankerChestSamplePoints = Array.from({ length: 45 }, (_, index) => {
  // The index runs through 5 depths before it moves to the next of 9 columns. Index 0 gives the
  // corner at 0.06, -1.35, index 22 the chest's middle at 1.15, -0.7, and index 44 the far corner
  // at 2.24, -0.05.
  const { halfWidth, halfDepth, preferredLocalPlacement: middle } = bankerChest;
  const lateral = middle.x + halfWidth * (Math.floor(index / 5) / 4 - 1);
  return rotateOffset(bursar.position, bursar.facing, lateral, middle.z + halfDepth * ((index % 5) / 2 - 1));
});

/** A way that must stay open for a body of this radius. */
const route = (name: string, bodyRadius: number, path: Point[]) => ({
  id: `eastbrook_${name}`,
  bodyRadius,
  points: path,
});

/**
 * The armoury is kept apart from `buildings`, so code that wants all of them has to join both
 * lists. The routes to the noticeboard, graveyard and armoury begin on the path round the well:
 * 2.85, -1.8 is 4.75 yards from the square. Change `RING_RADIUS` and these starts need changing
 * too.
 */
const layout = {
  id: 'eastbrook_civic_layout_v2',
  preservedBuildings: [armoury],
  buildings,
  civic: {
    center: square,
    ring: { radius: RING_RADIUS, pathHalfWidth: 1.5 },
    wellBeacon,
    benches: [bench('north', 0, 4.9, Math.PI), bench('south', 0, -0.9, 0), bench('west', -2.9, 2, Math.PI / 2)],
  },
  market: { arrangement: 'distributed', axisYaw: null, stalls: [worldMarket, provisions] },
  fences: [
    yardFence('west', [-4.5, -4.9], [-4.5, -3.2]),
    yardFence('outer', [-4.2, -5.2], [4.2, -5.2]),
    yardFence('east', [4.5, -4.9], [4.5, -3.2]),
  ],
  wall: { ...ring, gates, segments: eastbrookWallSegments(ring, gates) },
  roads: [
    road('north', [0, 8]),
    road('east', [8, 2], [15, 3.5], [23, 4.5]),
    road('bandit', [6, -6], [8, -12]),
    road('northwest', [-8, 6], [-15, 8], [-21, 11]),
    road('southwest', [-6, -6], [-10, -8], [-20, -9], [-22, -12], [-17.851916681798443, -16.779722011586674]),
    road('northeast', [6, 8], [12, 14]),
  ],
  services: {
    playerStart: { id: 'eastbrook_player_start', position: { x: 2, z: -2 }, bodyRadius: 0.5 },
    mailbox,
    noticeboard,
    graveyard: {
      id: 'gy_eastbrook',
      position: { x: -14, z: -14 },
      legacyReleasePoint: { x: -12, z: -14 },
      healerTemplateId: 'spirit_healer',
      healerFacing: Math.PI,
      headstones: points([-14, -14], [-11.8, -14], [-9.6, -14], [-14, -11.4], [-11.8, -11.4], [-9.6, -11.4]).map(
        (position, index) => ({ id: `gy_eastbrook_headstone_${index}`, position }),
      ),
    },
    rest: { id: 'eastbrook_inn_rest', buildingId: inn.id },
    stations: [forge, kitchens, loom, workbench],
    npcs,
    routes: [
      route('player_start_to_square', 0.8, points([2, -2], [2, 0], [2, 2])),
      route('mailbox_route', 0.5, points([2, -2], [1, -5], [0, -6.4])),
      route('noticeboard_route', 0.5, [...points([2.85, -1.8], [6, -6]), noticeboard.frontStandingPoint]),
      route(
        'graveyard_route',
        0.5,
        points([-2.85, -1.8], [-6, -6], [-10, -8], [-12.9, -10], [-12.9, -12.6], [-14, -14]),
      ),
      route('armoury_approach', 0.8, points([4.75, 2], [8, 0], [10, -3], [12, -5.5])),
    ],
    bankerChest,
    bankerChestSamplePoints,
  },
};

/**
 * `satisfies` checks the plan against `TownLayout` yet keeps its more exact type for those who
 * import it.
 */
export const eastbrookTownLayout = deepFreeze(layout) satisfies TownLayout;
/**
 * The armoury is added by hand, since `layout.buildings` lacks it.
 */
export const eastbrookBuildingsById = byId([armoury, ...layout.buildings]);
export const eastbrookNpcSpotsById = byId(npcs);
export const eastbrookStationsById = byId(layout.services.stations);
