/*
 * Works out the plan of Fenbridge when the module loads and exports it frozen, with lookups by id
 * for buildings and NPC spots. Buildings and props come first, and some of their sockets are then
 * replaced or added in place; the layout, its services and the NPCs read the results. Those
 * changes must therefore stay above the layout and the freezing. Walls and roads both start from
 * the same gates, so a gate that moves takes its road's crossing along.
 */
import { distXZ, type Point } from '../shared/geometry';
import { lerp } from '../shared/numbers';
import type { BuildingKind, TownProps } from '../zones/assembly';
import { frontSocket, makeBuildingPlacement } from './buildings';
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
import type { Dimensions, Placement, RingGate, TownLayout } from './town';
import { ringWallSegments, withGateArch } from './walls';

/** Every building and civic prop faces this point. */
const centre: Point = { x: 0, z: 303 };
const BOARDWALK_LENGTH = 4;

const model = (id: string) => `/models/props/${id}.glb`;

/**
 * No clearance is passed, so customers stand at the default 1.5 yards from the front.
 * `entranceOffset` shifts the door along the front and leaves the building itself in place.
 */
function building(
  name: string,
  kind: BuildingKind,
  x: number,
  z: number,
  size: [number, number, number],
  entranceOffset = 0,
) {
  const id = `fenbridge_${name}`;
  return makeBuildingPlacement(id, model(id), kind, { x, z }, ...size, bearingTo({ x, z }, centre), entranceOffset);
}

/**
 * `standingDistance` counts from the prop's middle, unlike a building's clearance, which counts
 * from its front. The provision stall's 1.7 is thus 0.9 beyond its front edge.
 */
function civicProp(name: string, position: Point, size: Dimensions, standingDistance: number) {
  const placed = placeModel(
    `fenbridge_${name}`,
    model(`fenbridge_${name}`),
    position,
    bearingTo(position, centre),
    size,
  );
  return { ...placed, frontStandingPoint: rotateOffset(position, placed.rotation, 0, standingDistance) };
}

/**
 * Must stay first in `layout.buildings`, since `hasFenbridge` takes the id of entry 0 as the sign
 * that a world has this town.
 */
const gatehouse = building('warden_gatehouse', 'house', 9, 282, [7.8, 10.5, 7]);
const inn = building('crooked_reed_inn', 'inn', -21.25, 317, [9, 8.8, 8], -2.8);
const chapel = building('lantern_chapel', 'chapel', -19.5, 294, [7, 8.6, 7]);
const apothecary = building('moonwort_apothecary', 'house', 17.8, 291.5, [7, 7.2, 6]);
const strongbox = building('gilded_strongbox', 'house', 19.2, 309.5, [7.5, 7.4, 6.5], 1.75);
const tannery = building('hesk_tannery', 'house', -2, 320, [12, 7.2, 7]);
const lodge = building('scout_lodge', 'house', -13.5, 325.5, [8, 7.6, 6.5]);

const stall = civicProp('provision_stall', { x: -14, z: 313 }, { width: 3.2, height: 2.8, depth: 1.6 }, 1.7);
/**
 * The vendor stands at the stall's end, not behind it: 2.5 to the side is 0.9 beyond the half
 * width of 1.6.
 */
const vendorStandingPoint = rotateOffset(stall.position, stall.rotation, -2.5, 0.15);
const archive = frontSocket(chapel, 'archive', -2.4);
const teller = frontSocket(strongbox, 'teller', -1.25);
const vat = inFrontOf(tannery, 1.5, -2.5);

// The id and `localPosition` come from the inn's front, but the points in the world are those of
// the stall, which stands apart from the building.
inn.sockets.provisionCounter = {
  ...frontSocket(inn, 'provision_counter', 0),
  position: stall.position,
  standingPoint: vendorStandingPoint,
};
chapel.sockets.archive = archive;
// There is no place on the front to name, as the vat stands 1.5 yards before it. The same point
// serves as the place and as where one stands.
tannery.sockets.station = { id: `${tannery.id}_station`, localPosition: null, position: vat, standingPoint: vat };
// The bank serves its customers at the window, not at the door.
strongbox.sockets.teller = teller;
// The entrance keeps its own position at the door, 3 yards along the front from the window; just
// the point where one stands moves. Both fields must change, because `makeBuildingPlacement` has
// already copied the door's point into `frontStandingPoint`.
strongbox.frontStandingPoint = teller.standingPoint;
strongbox.sockets.entrance.standingPoint = teller.standingPoint;

const ring = {
  idPrefix: 'fenbridge_palisade_wing',
  assetId: model('fenbridge_palisade_wing'),
  center: centre,
  radius: 31.5,
  thickness: 0.75,
  height: 3.4,
  maximumSegmentSpan: 12,
};
const gate = (side: string, roadId: string, x: number, z: number) =>
  withGateArch(gateOnCircle(ring, `fenbridge_gate_${side}`, roadId, { x, z }, 6), centre);
/**
 * South and north lie exactly 31.5 from the centre at z 303. Here `west` has positive x and `east`
 * negative, the reverse of Eastbrook's road ends.
 */
const gates = [
  gate('south', 'south_causeway', 0, 271.5),
  gate('west', 'west_marsh', 30.5, 313),
  gate('east', 'east_marsh', -30.5, 314),
  gate('north', 'north_fen', 0, 334.5),
];
const gateNamed = (side: string) => mustFind(gates, `fenbridge_gate_${side}`, 'Fenbridge wall gate');

/** Two more points on the gate's axis make the road pass it squarely. */
function squareRoad(through: RingGate, inside: Point[], outside: Point[]) {
  // Negative yards lead back towards the centre, so -4 is inside the gate and 4 outside. Without
  // them the west road would come to its gate slantwise from 26, 316.
  const onAxis = (yards: number) => pointAtBearing(through.crossing, bearingTo(centre, through.crossing), yards);
  return roadThrough(through, [...inside, onAxis(-4)], [onAxis(4), ...outside]);
}

const boardwalks = [points([0, 274], [0, 298]), points([-2, 302], [-14, 308]), points([2, 302], [14, 300])]
  .flatMap(([from, to]) => {
    // Pieces keep their length of 4, so their number is rounded and their middles are spread
    // evenly. The first way, 24 yards long, gets 6 pieces with middles at z 276, 280 and so on to
    // 296; the second, about 13.4 long, gets 3 with small gaps.
    const pieces = Math.max(1, Math.round(distXZ(from, to) / BOARDWALK_LENGTH));
    const { rotation } = segmentFootprint('', from, to, 0);
    return Array.from({ length: pieces }, (_, piece) => {
      const share = (piece + 0.5) / pieces;
      return { position: { x: lerp(from.x, to.x, share), z: lerp(from.z, to.z, share) }, rotation };
    });
  })
  .map(({ position, rotation }, index) => {
    // The number runs on through all three ways, 00 to 11, so a piece added to an earlier way
    // renumbers those that follow.
    const id = `fenbridge_boardwalk_${String(index).padStart(2, '0')}`;
    const size = { width: BOARDWALK_LENGTH, height: 0.15, depth: 1.4 };
    return { ...placeModel(id, model('fenbridge_boardwalk'), position, rotation, size), blocking: false };
  });

/**
 * Lies 3.3 yards inside the south gate, to one side of the causeway that runs along x 0.
 */
const musterOrder = (side: string, x: number) => ({
  id: `fenbridge_muster_order_${side}`,
  assetId: '/models/quest/fenbridge_muster_order.glb',
  itemId: 'fen_muster_order',
  position: { x, z: 274.8 },
  blocking: false,
});

/**
 * The 1.5 equals the default clearance of `frontSocket`, so an NPC given a socket's lateral stands
 * on its standing point. The bursar's -1.25 and the chronicler's -2.4 repeat the numbers of
 * `teller` and `archive` and have to change with them.
 */
const before = (id: string, place: Placement, lateral: number, anchorId = place.id) =>
  npcSpot(id, inFrontOf(place, 1.5, lateral), place.rotation, anchorId);

// biome-ignore format: a table
const preservedProps: Pick<TownProps, 'docks' | 'tents' | 'marshReeds' | 'crates' | 'campfires' | 'mudHuts' | 'ruinRings'> = {
  docks: [{ x: -66, z: 305, rot: 1.68, hutLocal: { x: 2.8, z: 2.4, hw: 1.7, hd: 1.5 } }],
  tents: [
    { x: 12, z: 474, rot: 0.5, scale: 1 }, { x: 20, z: 466, rot: 2.1, scale: 1 }, { x: -22, z: 486, rot: 1.2, scale: 1 },
    { x: -28, z: 494, rot: -0.7, scale: 1 }, { x: -3, z: 505, rot: 2.9, scale: 1.3 },
  ],
  marshReeds: [
    [-82, 334], [-85, 337], [-97, 344], [-112, 338], [-74, 316], [-77, 295], [-96, 287], [-110, 274], [-123, 274],
  ],
  crates: [[14, 468], [18, 471], [-23, 491], [2, 504]],
  campfires: [[16, 470], [-25, 489], [0, 506]],
  mudHuts: [[-78, 269], [-83, 266], [-74, 275], [-117, 346], [-123, 354]],
  ruinRings: [{ x: 100, z: 435, ringR: 7, columns: 7 }],
};

/**
 * The hub's centre at z 300 is not the civic centre at 303, from which walls and bearings are
 * taken. The south road runs from outside inwards, so its far points come before the gate; the
 * other three run outwards.
 */
const layout = {
  id: 'fenbridge_rebuild_v1',
  zoneId: 'mirefen_marsh',
  hub: { center: { x: 0, z: 300 }, radius: 34 },
  buildings: [gatehouse, inn, chapel, apothecary, strongbox, tannery, lodge],
  civic: {
    center: centre,
    ring: { radius: 4.5, pathHalfWidth: 1.5 },
    cistern: {
      id: 'fenbridge_mirelight_cistern',
      assetId: model('fenbridge_mirelight_cistern'),
      position: centre,
      radius: 1.8,
      height: 2.6,
      nativeDimensions: { width: 3.6, height: 2.6, depth: 3.6 },
    },
    provisionStall: { ...stall, customerStandingPoint: stall.frontStandingPoint, vendorStandingPoint },
    musterBoard: civicProp('muster_board', { x: -6, z: 278 }, { width: 2.4, height: 2.6, depth: 0.6 }, 1.4),
  },
  wall: { ...ring, gates, segments: ringWallSegments(ring, gates) },
  roads: [
    roadThrough(gateNamed('south'), points([0, 80], [0, 180], [-8, 240]), points([0, 298])),
    squareRoad(
      gateNamed('west'),
      points([4.5, 303], [7, 307], [10, 315], [19, 318], [26, 316]),
      points([45, 336], [92, 350], [102, 392], [90, 420]),
    ),
    squareRoad(
      gateNamed('east'),
      points([-4.5, 303], [-8, 302], [-15, 305], [-22, 310]),
      points([-40, 370], [-80, 420]),
    ),
    roadThrough(
      gateNamed('north'),
      points([0, 307.5], [4, 313], [9, 318], [11, 324], [7.5, 330]),
      points([10, 400], [20, 470], [45, 515]),
    ),
  ],
  repeated: { boardwalks, musterOrders: [musterOrder('west', -3.75), musterOrder('east', 3.75)] },
  services: {
    bank: {
      id: 'fenbridge_bank_service',
      buildingId: strongbox.id,
      npcId: 'bursar_petra_vell',
      entrance: strongbox.sockets.entrance,
      teller,
    },
    mailbox: mailboxSpot('fenbridge', { x: 6, z: 294 }, { x: 6, z: 296 }),
    graveyard: {
      id: 'gy_fenbridge',
      name: 'Fenbridge Barrow',
      position: { x: -18, z: 286 },
      healerTemplateId: 'spirit_healer',
      healerFacing: Math.PI,
    },
    rest: { id: 'fenbridge_inn_rest', buildingId: inn.id },
    stations: [stationSpot('fenbridge', 'tannery', 'tanner_hesk', vat)],
    npcs: [
      before('warden_fenwick', gatehouse, -2.4),
      before('brother_aldric_fen', chapel, 0),
      npcSpot('provisioner_hale', vendorStandingPoint, stall.rotation, stall.id),
      before('herbalist_yara', apothecary, 0),
      before('scout_maren', lodge, 2.2),
      before('bursar_petra_vell', strongbox, -1.25, teller.id),
      before('chronicler_osric_fenn', chapel, -2.4, archive.id),
      before('tanner_hesk', tannery, -4.5),
    ],
  },
  preservedProps,
};

export const fenbridgeTownLayout = deepFreeze(layout) satisfies TownLayout;
export const fenbridgeBuildingsById = byId(layout.buildings);
/**
 * `apronsOf` looks up the chronicler here by his id, so renaming him needs a change there as well.
 */
export const fenbridgeNpcSpotsById = byId(layout.services.npcs);
