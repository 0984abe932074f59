// The last word on the ground: what people have levelled, banked up or dug out.

import { builtinWorld } from '../../builtinWorld';
import { castles } from '../../castles/castles';
import { boundsOf, type Castle, padBlend } from '../../castles/keep';
import { SOWFIELD } from '../../contests/sowfield';
import { HEDGE_MAZE } from '../../mazes/hedgeMaze';
import { BEACON_STAIR } from '../../models/beaconStair';
import { distanceToSegment, distXZ, type Point } from '../../shared/geometry';
import { clamp01, lerp, smoothstep } from '../../shared/numbers';
import { paddock } from '../../zones/thornpeak/stables';
import { type Bounds, type Circle, distanceToBounds } from '../../zones/zoneDef';
import { length } from '../cellIndex';
import { roadDistance } from '../roads';
import { boundsAround, lowerTo, type Shaper, WATER_LEVEL as W } from './shaper';

/** The ground before any of this. */
type NaturalHeight = (x: number, z: number, seed: number) => number;

function grown({ minX, maxX, minZ, maxZ }: Bounds, yards: number): Bounds {
  return { minX: minX - yards, maxX: maxX + yards, minZ: minZ - yards, maxZ: maxZ + yards };
}

/** The paddock with a verge, so that its fences stand level too, and the yard north of it. */
const stableGround = { ...grown(paddock, 2), maxZ: paddock.maxZ + 10, height: paddock.height, blend: 20 };
const mazeGround = { ...grown(HEDGE_MAZE, 4), height: HEDGE_MAZE.ground, blend: 14 };

/** A level rectangle, whose edges run out into the land over `blend` yards. */
function levelling(field: Bounds & { height: number; blend: number }): Shaper {
  return {
    bounds: grown(field, field.blend),
    shape(x, z, height) {
      const outside = distanceToBounds(field, x, z);
      return outside < field.blend ? lerp(field.height, height, smoothstep(0, field.blend, outside)) : height;
    },
  };
}

/** The Last Keep's pad gives way to this lake. */
const KEEP_LAKE = { x: 456, z: 1988, radius: 11, shore: 18 };

function castlePad(castle: Castle): Shaper {
  const { pad } = castle.layout;
  return {
    bounds: grown(boundsOf(pad), castle.blend),
    shape(x, z, height) {
      const dry = smoothstep(KEEP_LAKE.radius, KEEP_LAKE.shore, length(x - KEEP_LAKE.x, z - KEEP_LAKE.z));
      return lerp(pad.h, height, 1 - padBlend(castle, x, z) * dry);
    },
  };
}

/** Level within its radius: at `height`, or else at that of its middle. */
interface RoundPad extends Circle {
  blend: number;
  height?: number;
}

const LARGE_BED = 6; // yards of radius
const flowerBeds: RoundPad[] = (builtinWorld.props.decorProps ?? [])
  .filter(({ key, r = 0 }) => key.startsWith('flowerBed') && r >= LARGE_BED)
  .map(({ x, z, r = 0 }) => ({ x, z, radius: r + 1, blend: 7 }));
const bridgemere: RoundPad = { x: -360, z: 362, radius: 15, blend: 4, height: 2 };
/** The Farshore's hill lifts this lake dry, and would leave a pit of it. */
const dryPond: RoundPad = { x: 388, z: 26, radius: 5, blend: 14, height: 11 };
/** He stands on the bank of the Lily Basin. */
const lastGardener: RoundPad = { x: 348, z: 1160, radius: 3, blend: 7 };
/** Under his tent, on the steep shore of the Glimmermere. */
const tidewatcher: RoundPad = { x: -62, z: 783, radius: 1.5, blend: 4 };

/** Remembers, seed by seed, how high some point lies. */
function anchor(natural: NaturalHeight, { x, z }: Point): (seed: number) => number {
  const heights = new Map<number, number>();
  return (seed) => {
    const height = heights.get(seed) ?? natural(x, z, seed);
    heights.set(seed, height);
    return height;
  };
}

function roundPads(natural: NaturalHeight, list: readonly RoundPad[]): Shaper {
  const pads = list.map((pad) => ({ ...pad, middle: anchor(natural, pad) }));
  return {
    bounds: boundsAround(pads.map((pad) => ({ ...pad, radius: pad.radius + pad.blend }))),
    shape(x, z, height, seed) {
      let level = height;
      for (const pad of pads) {
        const out = length(x - pad.x, z - pad.z) - pad.radius;
        if (out < pad.blend) level = lerp(pad.height ?? pad.middle(seed), level, smoothstep(0, pad.blend, out));
      }
      return level;
    },
  };
}

/** Bands that rise evenly from the height of one end to that of the other, and stay dry. */
// biome-ignore format: a table
const GRADED_WAYS: [fromX: number, fromZ: number, toX: number, toZ: number][] = [
  [382, 6, 406, 28], // past the Farshore's pond
  [-360, 988, -372, 1016], // past the pool in the Emerald Tangle
  [-412, 442, -408, 476], // through the edge of Willowweep
  [62, 974, 88, 982], // down to the Starfall Basin
  [-2, 1815, -3, 1895], // over the neck in the far north of the Frostveil
  [-75, 857, -63, 846], // out of two clefts in the peaks, which one can fall into
  [33, 778, 29, 795],
];
/** Yards. */
const GRADING = { halfWidth: 3.5, blend: 7, lowest: W + 0.5 };

function gradedWay(natural: NaturalHeight, [fromX, fromZ, toX, toZ]: (typeof GRADED_WAYS)[number]): Shaper {
  const [from, to] = [
    { x: fromX, z: fromZ },
    { x: toX, z: toZ },
  ];
  const [start, end] = [anchor(natural, from), anchor(natural, to)];
  const reach = GRADING.halfWidth + GRADING.blend;
  return {
    bounds: boundsAround([from, to].map((point) => ({ ...point, radius: reach }))),
    shape(x, z, height, seed) {
      const out = distanceToSegment(from, to, x, z);
      if (out >= reach) return height;
      const along = clamp01(((x - fromX) * (toX - fromX) + (z - fromZ) * (toZ - fromZ)) / distXZ(from, to) ** 2);
      const even = Math.max(GRADING.lowest, lerp(start(seed), end(seed), along));
      return lerp(even, height, smoothstep(GRADING.halfWidth, reach, out));
    },
  };
}

const TARN = { x: 300, z: 560, radius: 32 };
const mirrorTarn: Shaper = {
  bounds: boundsAround([TARN]),
  shape(x, z, height) {
    const out = length(x - TARN.x, z - TARN.z);
    return lowerTo(W - 2.2 + 8.2 * smoothstep(5, 26, out), height, 1 - smoothstep(26, TARN.radius, out));
  },
};

/** Under all of its foot, and banked up toward the cliff, where a cell of the lattice may reach beyond the edge. */
const beaconGround: RoundPad[] = [0, 2.2].map((seaward) => ({
  x: BEACON_STAIR.x + 0.2 * seaward,
  z: BEACON_STAIR.z - seaward,
  radius: BEACON_STAIR.balconyOut + 1,
  blend: 3,
  height: BEACON_STAIR.ground,
}));
const BEACON_RAMP = { x: 503.3, z: 325.3, radius: 10.6, alongX: 0.8360259786005205, alongZ: 0.5486979929717658 };

/** Cut into the headland, from the Old Beacon down to the water. */
function beaconRamp(natural: NaturalHeight): Shaper {
  const head = anchor(natural, { x: 497, z: 321 });
  const foot = anchor(natural, { x: 507, z: 327 });
  const { alongX, alongZ } = BEACON_RAMP;
  return {
    bounds: boundsAround([BEACON_RAMP]),
    shape(x, z, height, seed) {
      const along = (x - BEACON_RAMP.x) * alongX + (z - BEACON_RAMP.z) * alongZ;
      const across = (x - BEACON_RAMP.x) * alongZ - (z - BEACON_RAMP.z) * alongX;
      const share = (1 - smoothstep(1.4, 4.4, Math.abs(across))) * (1 - smoothstep(6.94, 8.4, Math.abs(along)));
      if (share === 0) return height;
      const ramp = lerp(head(seed), Math.max(foot(seed), -3.75), clamp01((along + 6.94) / 13.88)) - 0.15;
      return lowerTo(ramp, height, share);
    },
  };
}

const HEART_ISLET = { x: 110, z: 985, radius: 11, height: W + 0.4, shore: 5 };
const CAUSEWAY_START = { x: 76, z: 977 };

/** The heart crystal stands dry in the Starfall Basin, and its road runs out to it on a bank. */
const heartIslet: Shaper = {
  bounds: boundsAround([{ ...HEART_ISLET, radius: 48 }]),
  shape(x, z, height) {
    if (height >= HEART_ISLET.height || distanceToSegment(CAUSEWAY_START, HEART_ISLET, x, z) > 20) return height;
    const offIslet = length(x - HEART_ISLET.x, z - HEART_ISLET.z) - HEART_ISLET.radius;
    const out = Math.min(offIslet, roadDistance(x, z) - 4.5);
    return lerp(HEART_ISLET.height, height, smoothstep(0, HEART_ISLET.shore, out));
  },
};

/** In the order they are applied: what must be exactly level comes last. */
export function localFlattenings(natural: NaturalHeight): Shaper[] {
  return [
    roundPads(natural, flowerBeds),
    roundPads(natural, beaconGround),
    ...[bridgemere, lastGardener, tidewatcher, dryPond].map((pad) => roundPads(natural, [pad])),
    ...GRADED_WAYS.map((way) => gradedWay(natural, way)),
    mirrorTarn,
    beaconRamp(natural),
    heartIslet,
    ...[SOWFIELD.pad, stableGround, mazeGround].map(levelling),
    ...castles.map(castlePad),
  ];
}
