// The north of the Drakelands: dunes, cones, craters, and lava in basins of its own.

import type { Point } from '../../shared/geometry';
import { fractalNoise } from '../../shared/noise';
import { clamp01, lerp, smoothstep } from '../../shared/numbers';
import { length } from '../cellIndex';
import type { Shaper } from './shaper';

export const volcanoCones = [
  { x: 374, z: 2398, r: 40, h: 30, craterR: 10, craterD: 12 },
  { x: 206, z: 2266, r: 38, h: 26, craterR: 9, craterD: 10 },
  { x: 272, z: 2386, r: 38, h: 22, craterR: 0, craterD: 0 },
];

/** The floor is level within `padK` of the radius. */
export const craters = [
  { x: 390, z: 2320, r: 26, padK: 0.95, floor: 6 }, // the Caldera
  { x: 482, z: 2356, r: 14, padK: 0.95, floor: 3 },
  { x: 500, z: 2290, r: 13, padK: 0.8, floor: 3 },
];

/** `h` is the height of the bed. */
export const lavaPools = [
  { x: 440, z: 2206, r: 12, h: 2.2 },
  { x: 320, z: 2236, r: 11, h: 2.2 },
  { x: 338, z: 2206, r: 7, h: 1.8 },
];

export interface LavaChannel {
  w: number;
  path: (Point & { h: number })[];
}
export const lavaChannels: LavaChannel[] = [
  {
    w: 5,
    path: [
      { x: 320, z: 2236, h: 2.2 },
      { x: 332, z: 2222, h: 2 },
      { x: 338, z: 2206, h: 1.8 },
    ],
  },
];

const LAVA_FIELD = { minX: 260, maxX: 480, minZ: 2160, maxZ: 2360 };
/** Yards over its bed, and how far it reaches under the foot of its banks. */
export const LAVA = { depth: 0.25, underBanks: 1.5 };
export const poolBed = ({ r }: { r: number }): number => 1.15 * r;
export const channelBed = ({ w }: LavaChannel): number => 0.55 * w;

const nearest = { dist: 0, h: 0 };

/** To the middle line, and the height of the bed there. The next call overwrites the answer. */
export function distanceToStrip({ path }: LavaChannel, x: number, z: number): Readonly<typeof nearest> {
  nearest.dist = Infinity;
  for (let leg = 1; leg < path.length; leg++) {
    const from = path[leg - 1];
    const to = path[leg];
    const dx = to.x - from.x;
    const dz = to.z - from.z;
    const along = clamp01(((x - from.x) * dx + (z - from.z) * dz) / (dx * dx + dz * dz));
    const dist = length(x - from.x - dx * along, z - from.z - dz * along);
    if (dist >= nearest.dist) continue;
    nearest.dist = dist;
    nearest.h = lerp(from.h, to.h, along);
  }
  return nearest;
}

const inLavaField = (x: number, z: number): boolean =>
  z >= LAVA_FIELD.minZ && z <= LAVA_FIELD.maxZ && x >= LAVA_FIELD.minX && x <= LAVA_FIELD.maxX;

/** Minus infinity where there is none. Toward its edges it lies under the ground. */
export function lavaSurfaceAt(x: number, z: number): number {
  if (!inLavaField(x, z)) return -Infinity;
  for (const pool of lavaPools) {
    if (length(x - pool.x, z - pool.z) < poolBed(pool) + LAVA.underBanks) return pool.h + LAVA.depth;
  }
  for (const channel of lavaChannels) {
    const { dist, h } = distanceToStrip(channel, x, z);
    if (dist < channelBed(channel) + LAVA.underBanks) return h + LAVA.depth;
  }
  return -Infinity;
}

/** Yards to the nearest bed of lava: negative inside, infinity far from all. */
export function lavaDistance(x: number, z: number): number {
  let least = Infinity;
  if (!inLavaField(x, z)) return least;
  for (const pool of lavaPools) least = Math.min(least, length(x - pool.x, z - pool.z) - poolBed(pool));
  for (const channel of lavaChannels)
    least = Math.min(least, distanceToStrip(channel, x, z).dist - channelBed(channel));
  return least;
}

export const conesAndDunes: Shaper = {
  bounds: { minX: 150, maxX: 600, minZ: 1810, maxZ: 2460 },
  shape(x, z, height, seed) {
    let rise = 0;
    for (const cone of volcanoCones) {
      const { r, h, craterR, craterD } = cone;
      const out = length(x - cone.x, z - cone.z);
      if (out >= r) continue;
      rise += h * (1 - smoothstep(0.22 * r, r, out));
      if (out < 1.5 * craterR) rise -= craterD * (1 - smoothstep(0.55 * craterR, 1.5 * craterR, out));
    }
    const sandy =
      smoothstep(2000, 2140, z) *
      (1 - smoothstep(2310, 2370, z)) *
      smoothstep(176, 206, x) *
      (1 - smoothstep(540, 570, x));
    if (sandy > 0) rise += (fractalNoise(0.018 * x, 0.085 * z, seed + 41, 2) - 0.5) * 5 * sandy;
    return height + rise;
  },
};

/** Up from `foot`, highest at `crest`, gone at `end`. */
const bank = (foot: number, crest: number, end: number, out: number): number =>
  smoothstep(foot, crest, out) * (1 - smoothstep(crest, end, out));

export const lavaBeds: Shaper = {
  bounds: LAVA_FIELD,
  shape(x, z, height) {
    if (!inLavaField(x, z)) return height;
    let shaped = height;
    let fromPools = Infinity;
    for (const pool of lavaPools) {
      const out = length(x - pool.x, z - pool.z) - poolBed(pool);
      fromPools = Math.min(fromPools, out);
      if (out < 7) shaped = lerp(pool.h, shaped, smoothstep(0, 4.5, out)) + 1.5 * bank(-1, 2, 6.5, out);
    }
    for (const channel of lavaChannels) {
      const { dist, h } = distanceToStrip(channel, x, z);
      const out = dist - channelBed(channel);
      // Its banks stop short of the pools, which they would else cut in two.
      const banks = 1.2 * bank(-0.5, 2, 6, out) * smoothstep(-2, 1.5, fromPools);
      if (out < 6.5) shaped = lerp(h, shaped, smoothstep(0, 3.5, out)) + banks;
    }
    return shaped;
  },
};

export const craterFloors: Shaper = {
  bounds: { minX: 320, maxX: 540, minZ: 2250, maxZ: 2400 },
  shape(x, z, height) {
    let shaped = height;
    for (const crater of craters) {
      const { r, padK, floor } = crater;
      const out = length(x - crater.x, z - crater.z) / r;
      if (out >= 2.4) continue;
      const rim = padK < 0.9 ? bank(0.7, 1.05, 2.2, out) : bank(1.02, 1.45, 2.4, out);
      shaped = lerp(floor, shaped, smoothstep(padK, padK + 0.4, out)) + 2.4 * rim;
    }
    return shaped;
  },
};
