// The open land's grass, grown by the valley's own rules: as high as a knee where nobody walks, and flowers by the water.

import { Frustum, type Vector3 } from 'three';
import {
  WILDHEART_TRAILS,
  wildheartFloor,
  wildheartTrailDistance,
  wildheartTrailX,
  wildheartWaterMask,
} from '../../../game/content/instances/wildheartField';
import { fractalNoise, latticeHash, valueNoise } from '../../../game/content/shared/noise';
import { lerp, smoothstep } from '../../../game/content/shared/numbers';
import type { Steps } from '../../../game/content/shared/steps';
import { linearRgb, type Rgb } from '../../../game/content/terrain/paint/palette';
import { graphicsProfile } from '../../../game/settings/graphics';
import { runInSlices } from '../../pacing/gpuWorkQueue';
import { GrassChunkStreamer } from '../../terrain/plants/grassChunkStreamer';
import { GRASS_CHUNK_SIZE, SPREAD, sowTufts } from '../../terrain/plants/tufts';
import { heightOverWater, runnelShare } from './fieldWater';
import type { WildheartSoil } from './soil';

const PLANTS = 95; // on 100 square yards, as in the jungle above
const REED = linearRgb(0x5c7c3a);
/** Yards from the middle of a trail. */
const TRODDEN = 3.2;
const EDGE = { aside: 89, near: -28, far: 246 };
const STEEPEST = 1.1;

const ground: Rgb = { r: 0, g: 0, b: 0 };

/** They stand in drifts. */
const flowering = (x: number, z: number, byWater: boolean): number =>
  Math.max(byWater ? 0.08 : 0, smoothstep(0.62, 0.72, fractalNoise(0.13 * x, 0.13 * z, 55, 2)));

interface Sprout {
  size: number;
  stretch: number;
  shade: number;
  /** 0 for grass, or the number of a flower's colour. */
  flower: number;
  reed: boolean;
}

const sprout: Sprout = { size: 0, stretch: 0, shade: 1, flower: 0, reed: false };

/** What grows at a point; the next call overwrites the answer. */
function sproutAt(x: number, y: number, z: number, roll: (kind: number) => number): Sprout | null {
  if (Math.abs(x) > EDGE.aside || z < EDGE.near || z > EDGE.far) return null;
  const fromTrail = wildheartTrailDistance(x, z);
  if (fromTrail < 0.5 + 0.9 * roll(1)) return null;
  for (const side of WILDHEART_TRAILS) if (Math.abs(x - wildheartTrailX(side, z)) < TRODDEN) return null;
  if (runnelShare(x, z) > 0.4) return null;
  const overWater = heightOverWater(x, y, z);
  sprout.reed = overWater < 0.55 && overWater > -0.3 && roll(2) < 0.62 && valueNoise(0.16 * x, 0.16 * z, 23) > 0.56;
  if (!sprout.reed && overWater < 0.14) return null;
  // Only the sides of the valley are steep.
  if (Math.abs(x) > 50 && Math.hypot(wildheartFloor(x + 1, z) - y, wildheartFloor(x, z + 1) - y) > STEEPEST)
    return null;

  // About the water no grass grows, but low herbs, and flowers among them.
  const byWater = wildheartWaterMask(x, z) > 0.2;
  const isFlower = !sprout.reed && roll(3) < (byWater ? 0.2 : 0.13) * flowering(x, z, byWater);
  sprout.flower = isFlower ? 1 + Math.floor(fractalNoise(0.03 * x, 0.03 * z, 66, 1) * 3.99) : 0;
  const isTall = !byWater && fromTrail > 5 && valueNoise(0.55 * x, 0.55 * z, 31) > 0.72;
  const wild = smoothstep(1, 12, fromTrail);
  sprout.size = sprout.reed ? 0.8 : isFlower ? 0.55 : isTall ? 1.1 : byWater ? 0.6 : lerp(0.66, 0.95, wild);
  sprout.stretch = sprout.reed ? 2.7 : isFlower ? 1.9 : isTall ? 2.3 : byWater ? 0.9 : lerp(1, 1.9, wild);
  sprout.shade = isTall ? 0.88 : 1.06;
  return sprout;
}

function growSquare(soil: WildheartSoil, x0: number, z0: number, density: number): Steps<Float32Array> {
  const salt = x0 * 31 + z0 * 7919;
  let place = 0;
  const roll = (kind: number): number => latticeHash(place, salt, kind);
  return sowTufts(PLANTS, density, (index, tufts, at) => {
    place = index;
    const x = x0 + ((index * SPREAD.x + 0.03 * roll(5)) % 1) * GRASS_CHUNK_SIZE;
    const z = z0 + ((index * SPREAD.z + 0.03 * roll(6)) % 1) * GRASS_CHUNK_SIZE;
    const y = wildheartFloor(x, z);
    const plant = sproutAt(x, y, z, roll);
    if (!plant) return false;
    soil.colourAt(x, z, ground);
    const { r, g, b } = plant.reed ? REED : ground;
    const shade = plant.shade * (0.88 + 0.24 * roll(10));
    tufts[at] = x;
    tufts[at + 1] = y - 0.03;
    tufts[at + 2] = z;
    tufts[at + 3] = plant.size * (0.75 + 0.5 * roll(9));
    tufts[at + 4] = shade * r;
    tufts[at + 5] = shade * g;
    tufts[at + 6] = shade * b;
    tufts[at + 8] = 40 * roll(11);
    tufts[at + 9] = plant.stretch * (0.85 + 0.3 * roll(12));
    tufts[at + 10] = plant.flower;
    return true;
  });
}

/** `home` is where the valley stands in the world, once it does; grown about `arrival` by then. */
export async function buildWildheartGrass(
  soil: WildheartSoil,
  home: Vector3,
  arrival: Vector3,
): Promise<GrassChunkStreamer> {
  const isInside = (x: number, z: number) => Math.abs(x) < EDGE.aside + 3 && z > EDGE.near - 3 && z < EDGE.far + 3;
  const grass = new GrassChunkStreamer(graphicsProfile(), {
    origin: home,
    groundAt: (x, z) => (isInside(x, z) ? soil : null),
    heightAt: wildheartFloor,
    grow: (x0, z0, density) => growSquare(soil, x0, z0, density),
  });
  const sight = { focus: arrival, frustum: new Frustum() };
  await runInSlices(
    (function* () {
      while (grass.buildNext(sight)) yield;
    })(),
  );
  return grass;
}
