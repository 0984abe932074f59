// The garrison that bars the road: a ring of wall with a gate wherever a road leaves it, and what soldiers keep inside.
// Its riding school is here too.

import { GATE_TOWERS } from '../../models/decor/garrison';
import { distXZ, type Point } from '../../shared/geometry';
import { FULL_TURN } from '../../shared/numbers';
import { bearingTo, pointAtBearing, rotateOffset } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import type { Place } from '../place';
import { prop, row } from '../placing';
import { coursePoint } from './stables';
import { thornpeakRoads, thornpeakZone } from './zone';

const [fromTheMarsh, toTheOgres, toStormcrag, toTheSanctum] = thornpeakRoads;
const { x: hubX, z: hubZ } = thornpeakZone.hub;

/** A tower or a gate, with the points at which the wall comes to it and leaves it. */
interface Strongpoint {
  body: DecorProp;
  comes: Point;
  leaves: Point;
}

/** So many yards along the way out. */
function gate([from, to]: Point[], yards: number): Strongpoint {
  const outward = bearingTo(from, to);
  const middle = pointAtBearing(from, outward, yards);
  const [comes, leaves] = [-1, 1].map((side) => rotateOffset(middle, outward, side * (GATE_TOWERS.x + 1), 0));
  return { body: prop('gatehouse', middle.x, middle.z, outward), comes, leaves };
}

function tower(x: number, z: number, scale = 1): Strongpoint {
  const body = prop('beaconTower', x, z, bearingTo({ x: hubX, z: hubZ }, { x, z }), scale);
  return { body, comes: body, leaves: body };
}

/** Against the sun, as bearings grow. */
const ring = [
  gate(toTheSanctum, 15),
  gate(toStormcrag, 22),
  tower(29.5, 659, 1.3),
  tower(22.5, 637.5),
  gate(fromTheMarsh.toReversed(), 26),
  tower(-20, 637),
  tower(-28.5, 654),
  gate(toTheOgres, 22),
];

const BREACH: Point = { x: -28.5, z: 663 };

function curtainWall(): DecorProp[] {
  const pieces = ring.flatMap(({ leaves }, k) => row('rampart', [leaves, ring[(k + 1) % ring.length].comes]));
  const [breached] = pieces.toSorted((a, b) => distXZ(a, BREACH) - distXZ(b, BREACH));
  return pieces.map((piece) => (piece === breached ? { ...piece, key: 'rampartMended' } : piece));
}

// biome-ignore format: a table
export const highwatchScenery: DecorProp[] = [
  ...ring.map(({ body }) => body),
  ...curtainWall(),
  // the south yard
  prop('garrisonBanner', -4.2, 645.4, 3.14), prop('garrisonBanner', 4.6, 645.4, 3.14), prop('stores', -9.5, 638.6, 0.2),
  prop('wagon', -12.5, 642.5, 1.3), prop('brazier', -4.6, 629.6), prop('woodpile', 9.6, 638.4, -0.2),
  // round the square
  prop('garrisonBanner', 6.2, 665, -2.2), prop('weaponRack', -8.6, 675.6, 2.6), prop('stores', 22.5, 666.5, 1.2),
  prop('stores', -22, 660.5, 1.4), prop('woodpile', -23.5, 656.5, 1.5), prop('brazier', -9, 660.2), prop('cart', 22, 652.5, 0.4),
  // the drill ground, and what waits for the ogres
  prop('archeryButt', 9, 687, -2.9), prop('archeryButt', 11.5, 686.4, -2.8), prop('archeryButt', 14, 685.6, -2.7),
  prop('weaponRack', 5.6, 681, -1.57), prop('ballista', -11.5, 682.5, -1), prop('stores', -7.5, 686.2, 2.9), prop('brazier', 4, 676.5),
  // the riding school
  prop('horseStalls', 339.5, 595.5, 2.9), prop('hayBales', 346, 591.5, 0.3), prop('trough', 377.6, 599.5, 1.57),
  prop('hayBales', 377.5, 591, 1.4), prop('cart', 358.5, 608.5, 0.8), prop('trough', 390, 604.6), prop('hayBales', 412, 607.6),
  prop('lanternPost', 359.2, 589, 0), prop('lanternPost', 370.8, 589, 3.14),
];

const CLEARING = {
  trees: { spacing: 12, scale: [1, 1], species: [] },
  undergrowth: { density: 0, kinds: [] },
} as const;

const TRACK_LEGS = 16;
/** Where the hooves have worn the turf away. */
const ridingTrack = Array.from({ length: TRACK_LEGS }, (_, leg): Place => {
  const [{ x, z }, to] = [leg, leg + 1].map((end) => coursePoint((FULL_TURN * end) / TRACK_LEGS));
  return { x, z, to, radius: 4.2, edge: 1.5, ground: 'trodden', flowers: 0 };
});

// biome-ignore format: a table
export const highwatchPlaces: Place[] = [
  { x: hubX, z: hubZ + 2, radius: 33, edge: 4, ground: 'gravel', flowers: 0, ...CLEARING },
  { x: hubX, z: hubZ + 2, radius: 30, edge: 4, ground: 'deadGrass', strength: 0.3 },
  { x: hubX, z: hubZ + 2, radius: 16, edge: 3, ground: 'flagstones' },
  { x: hubX, z: hubZ - 28, to: { x: hubX, z: hubZ + 32 }, radius: 4.5, edge: 1.5, ground: 'flagstones' },
  { x: 345, z: 593, to: { x: 371, z: 599 }, radius: 10, edge: 4, ground: 'trodden', ...CLEARING },
  ...ridingTrack,
];
