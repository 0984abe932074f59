// The garrison that bars the road: a ring of wall with a gate wherever a road leaves it, and what soldiers keep inside.
// Its riding school is here too.

import { GATE_TOWERS } from '../../models/decor/garrison';
import { distXZ, type Point } from '../../shared/geometry';
import { FULL_TURN } from '../../shared/numbers';
import { bearingTo, pointAtBearing, points, rotateOffset } from '../../towns/plan';
import type { DecorProp } from '../assembly';
import type { Place } from '../place';
import { each, prop, row } from '../placing';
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
  return { body: prop('hornGate', middle.x, middle.z, outward), comes, leaves };
}

function tower(x: number, z: number, scale = 1): Strongpoint {
  const body = prop('watchTower', x, z, bearingTo({ x: hubX, z: hubZ }, { x, z }), scale);
  return { body, comes: body, leaves: body };
}

/** Against the sun, as bearings grow. */
const ring = [
  gate(toTheSanctum, 15),
  gate(toStormcrag, 22),
  tower(31.5, 659.5, 1.3),
  tower(22.5, 637.5),
  gate(fromTheMarsh.toReversed(), 26),
  tower(-20, 637),
  tower(-28.5, 654),
  gate(toTheOgres, 22),
];

const BREACH: Point = { x: -28.5, z: 663 };

function curtainWall(): DecorProp[] {
  const pieces = ring.flatMap(({ leaves }, k) => row('watchWall', [leaves, ring[(k + 1) % ring.length].comes]));
  const [breached] = pieces.toSorted((a, b) => distXZ(a, BREACH) - distXZ(b, BREACH));
  return pieces.map((piece, k) => {
    if (piece === breached) return { ...piece, key: 'breachedWall' };
    return k % 3 === 1 ? { ...piece, key: 'hoardedWall' } : piece;
  });
}

/** It turns on the well: all that it is made of is placed from there. */
const theHorn = [prop('hornCradle', 0, 662), prop('greatHorn', 4.75, 659.8), prop('hornReed', -5.6, 661)];

// biome-ignore format: a table
export const highwatchScenery: DecorProp[] = [
  ...ring.map(({ body }) => body),
  ...curtainWall(),
  // the south yard
  prop('leeFire', -4.2, 645.4, 3.14), prop('leeFire', 4.6, 645.4, 3.14), prop('stores', -9.5, 638.6, 0.2),
  prop('wagon', -12.5, 642.5, 1.3), prop('brazier', -4.6, 629.6), prop('woodpile', 9.6, 638.4, -0.2),
  // round the square
  prop('garrisonBanner', 6.2, 665, -2.2), prop('weaponRack', -8.6, 675.6, 2.6), prop('stores', 22.5, 666.5, 1.2),
  prop('stores', -22, 660.5, 1.4), prop('woodpile', -23.5, 656.5, 1.5), prop('hornStep', -9, 660.2), prop('cart', 22, 652.5, 0.4),
  ...theHorn,
  prop('duckboards', -10.4, 663.8, 1.1), prop('duckboards', -12, 657, 0.5), prop('duckboards', 10.5, 667, -0.9),
  // what has been shovelled aside
  ...each('snowBank', points([-19.2, 663], [-17.5, 670.5], [-20, 652], [-13, 645.8], [18.5, 674.5], [10.2, 675], [21.5, 657], [21, 664.5], [12.2, 651.5], [4.6, 648.5],
    [-6.4, 624], [6.8, 621], [-7.2, 616], [6.2, 612.5])),
  // the drill ground, and what waits for the ogres
  prop('archeryButt', 9, 687, -2.9), prop('archeryButt', 11.5, 686.4, -2.8), prop('archeryButt', 14, 685.6, -2.7),
  prop('weaponRack', 5.6, 681, -1.57), prop('ballista', -11.5, 682.5, -1), prop('stores', -7.5, 686.2, 2.9), prop('leeFire', 4, 676.5, 3.14),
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

/** From the square to each door, to the drill ground and along the wall, where the sentries walk. */
const trodden = (
  [
    [9, 666, 13.5, 668],
    [10, 660, 15, 661],
    [-8, 664, -13, 664],
    [-9, 654, -13.5, 652],
    [4, 672, 8, 683],
    [-3, 640, -12, 642],
    [3, 640, 10, 644],
    [-14, 642, -22, 652],
    [-22, 652, -23, 664],
    [13, 642, 23, 652],
    [23, 652, 24, 666],
  ] as const
).map(
  ([x, z, toX, toZ]): Place => ({
    x,
    z,
    to: { x: toX, z: toZ },
    radius: 1.5,
    edge: 0.9,
    ground: 'packedSnow',
    strength: 0.85,
  }),
);

// biome-ignore format: a table
export const highwatchPlaces: Place[] = [
  { x: hubX, z: hubZ + 2, radius: 66, edge: 24, ground: 'snow', strength: 0.85 },
  { x: hubX, z: hubZ + 2, radius: 37, edge: 8, ground: 'snow' },
  { x: hubX, z: hubZ + 2, radius: 33, edge: 4, ground: 'snow', flowers: 0, ...CLEARING },
  { x: hubX, z: hubZ + 2, radius: 17, edge: 5, ground: 'packedSnow', strength: 0.8 },
  ...trodden,
  { x: hubX, z: hubZ - 1, radius: 12.5, edge: 2, ground: 'oldPaving' },
  { x: -3.2, z: 652.5, radius: 2, unlit: true },
  { x: hubX, z: hubZ - 28, to: { x: hubX, z: hubZ + 32 }, radius: 3.4, edge: 1.5, ground: 'oldPaving' },
  { x: 345, z: 593, to: { x: 371, z: 599 }, radius: 10, edge: 4, ground: 'trodden', ...CLEARING },
  ...ridingTrack,
];
