// The boulders of the Veiled Hollow, and the rocks of its coast.

import { distXZ, type Point, type Pos } from '../../shared/geometry';
import { hash01 } from '../../shared/noise';
import { FULL_TURN } from '../../shared/numbers';
import type { Steps } from '../../shared/steps';
import { pointAtBearing } from '../../towns/plan';
import { touchesProp } from '../../towns/propColliders';
import { veiledHollowZone } from '../../zones/veiledHollow/zone';
import { length } from '../cellIndex';
import { landField } from '../forms/landField';
import { WATER_LEVEL } from '../forms/shaper';
import { terrainHeight } from '../lattice';
import { roadDistance } from '../roads';
import { crowdsSpot } from '../spots';
import { gridOf, type Lean, lastSeedKept, leanOver } from './spotSearch';

export interface HollowRock extends Pos {
  s: number;
  rot: number;
  /** Of its body; 0 for none. */
  r: number;
  variant: number;
  tint: number;
  lean?: Lean;
}

const ROCK_BODY = 0.6; // yards of radius at scale 1

/** The ground's height, if a boulder may stand there. */
function boulderGround({ x, z }: Point, seed: number): number | undefined {
  const { hub } = veiledHollowZone;
  if (distXZ(hub, { x, z }) < hub.radius + 6 || roadDistance(x, z) < 4) return undefined;
  const ground = terrainHeight(x, z, seed);
  return ground < WATER_LEVEL + 1 || crowdsSpot(x, z) || touchesProp(seed, x, z, 2) ? undefined : ground;
}

const BOULDER_TINTS = [0x9aa0a6, 0x8b9096, 0xa8adb2, 0x7f8489];
/** One steps over what is smaller. */
const LEAST_SOLID_BOULDER = 1.1;

export const hollowBoulders = lastSeedKept(function* (seed): Steps<readonly HollowRock[]> {
  const { zMin, zMax } = veiledHollowZone;
  const boulders: HollowRock[] = [];
  for (const { x, z } of gridOf({ minX: -168, maxX: 168, minZ: zMin + 16, maxZ: zMax - 20 }, 10)) {
    const roll = (salt: number) => hash01(x, z, seed + salt);
    if (roll(491) > 0.06) continue;
    yield;
    const tint = BOULDER_TINTS[Math.floor(97 * roll(531)) % 4];
    const boulder = (at: Point, s: number, rot: number) => {
      const y = boulderGround(at, seed);
      const r = s < LEAST_SOLID_BOULDER ? 0 : ROCK_BODY * s;
      return y === undefined ? [] : [{ ...at, y, s, rot, tint, r, variant: 0, lean: leanOver(1, at, seed) }];
    };
    const at = { x: x + (roll(501) - 0.5) * 8, z: z + (roll(511) - 0.5) * 8 };
    const main = boulder(at, 0.9 + 2.2 * roll(521), 33 * Math.PI * roll(491));
    boulders.push(...main);
    if (main.length === 0 || roll(541) >= 0.35) continue;
    const bearing = FULL_TURN * roll(551);
    boulders.push(...boulder(pointAtBearing(at, bearing, 2.2), 0.6 + 0.9 * roll(561), 5 * bearing));
  }
  return boulders;
});

/** By variant, at scale 1: two slabs, then two teeth. */
export const SEA_ROCK_HEIGHTS = [0.55, 0.75, 1.5, 2];
const ROCK_TINTS = [0x7d7090, 0x6c6482, 0x8c7c98, 0x655e78];
const MOST_SEA_ROCKS = 520;
const MOST_SEA_STACKS = 44;
const SHORES = { minX: -176, maxX: 176, minZ: 948, maxZ: 1436 };
/** What the land field holds where these cliffs meet the water. */
const WATERLINE = 0.2;

const oneOf = (choices: readonly number[], roll: number) => choices[Math.floor(roll * choices.length)];

/** Wherever the land falls steeply into the sea: rocks at its foot, now and then a stack before it and a rock on top. */
export const hollowCoastRocks = lastSeedKept(function* (seed) {
  const roll = (a: number, b: number, salt: number) => hash01(a, b, seed + salt);
  const groundAt = ({ x, z }: Point) => terrainHeight(x, z, seed);
  const seaRocks: HollowRock[] = [];
  const seaStacks: HollowRock[] = [];

  /** Without a body: a row of them could keep a swimmer from the land. */
  function rockAtFoot({ x, z }: Point, foot: Point, k: number, lean: Lean): void {
    const at = { x: foot.x + (roll(x + k, z, 1641) - 0.5) * 4.5, z: foot.z + (roll(x, z + k, 1651) - 0.5) * 4.5 };
    if (seaRocks.length === MOST_SEA_ROCKS || groundAt(at) > -2.7) return;
    const variant = Math.floor(SEA_ROCK_HEIGHTS.length * roll(x - k, z + k, 1681));
    const size = roll(x + 3 * k, z, 1661);
    const s = variant < 2 ? 2.2 + 2.6 * size : 0.9 + 1.7 * size;
    const y = Math.max(groundAt(at), WATER_LEVEL - 1.3, WATER_LEVEL + 0.6 - SEA_ROCK_HEIGHTS[variant] * s);
    const tint = oneOf(ROCK_TINTS, roll(x + k, z - k, 1691));
    seaRocks.push({ ...at, y, s, rot: FULL_TURN * roll(x, z + 3 * k, 1671), variant, tint, lean, r: 0 });
  }

  function stackBefore({ x, z }: Point, foot: Point, uphill: Point): void {
    const s = 2.2 + 2.2 * roll(x, z, 1721);
    seaStacks.push({
      x: foot.x - uphill.x * (4 + 6 * roll(x, z, 1701)),
      y: WATER_LEVEL - 1.6,
      z: foot.z - uphill.z * (4 + 6 * roll(z, x, 1711)),
      s,
      r: ROCK_BODY * s,
      rot: FULL_TURN * roll(z, x, 1731),
      variant: 2 + Math.floor(2 * roll(x + 1, z, 1741)),
      tint: oneOf(ROCK_TINTS, roll(x, z + 1, 1746)),
    });
  }

  function rockOnTop({ x, z }: Point, foot: Point, uphill: Point): void {
    let at = foot;
    for (let step = 0; step < 5 && groundAt(at) < 2.7; step++) at = { x: at.x + 3 * uphill.x, z: at.z + 3 * uphill.z };
    if (groundAt(at) <= -0.3 || crowdsSpot(at.x, at.z) || roadDistance(at.x, at.z) < 4) return;
    const s = 1.2 + 1.5 * roll(z, x, 1751);
    seaRocks.push({
      ...at,
      y: groundAt(at) - 0.4,
      s,
      r: ROCK_BODY * s,
      rot: FULL_TURN * roll(2 * x, z, 1761),
      variant: 2 + Math.floor(2 * roll(x, 2 * z, 1771)),
      tint: oneOf(ROCK_TINTS, roll(z, 2 * x, 1781)),
      lean: leanOver(1, at, seed),
    });
  }

  for (const cell of gridOf(SHORES, 5)) {
    const { x, z } = cell;
    const foot = { x: x + (roll(x, z, 1601) - 0.5) * 4, z: z + (roll(x, z, 1611) - 0.5) * 4 };
    const luck = roll(x, z, 1621);
    const inland = landField(foot.x, foot.z) - WATERLINE;
    if (z === SHORES.minZ) yield;
    if (luck > 0.62 || inland > 0.3 || groundAt(foot) > -2.9 || groundAt(foot) < -6.5) continue;
    const lean = leanOver(1, foot, seed);
    const slope = length(lean.gx, lean.gz);
    if (slope < 0.5) continue;
    const uphill = { x: lean.gx / slope, z: lean.gz / slope };
    for (let k = 0; k < 1 + Math.floor(2.4 * roll(x, z, 1631)); k++) rockAtFoot(cell, foot, k, lean);
    if (luck < 0.09 && inland < 0.08 && seaStacks.length < MOST_SEA_STACKS) stackBefore(cell, foot, uphill);
    if (luck < 0.3 && seaRocks.length < MOST_SEA_ROCKS) rockOnTop(cell, foot, uphill);
  }
  return { seaRocks, seaStacks };
});
