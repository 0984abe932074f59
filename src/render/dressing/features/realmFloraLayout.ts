// Where the Veiled Hollow's flora and rocks stand. Boulders and trees have bodies, so the rules know their places.

import type { Point } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { landField } from '../../../game/content/terrain/landField';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { roadDistance } from '../../../game/content/terrain/roads';
import { gridOf, hollowBoulders, hollowTreeSpots } from '../../../game/content/terrain/scatterSpots';
import { crowdsSpot } from '../../../game/content/terrain/spots';
import { type PlacingRule, type StrewnPoint, strewPoints } from '../../../game/content/terrain/strewing';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { circle } from '../../../game/content/zones/zoneDef';
import { veiledHollowZone } from '../../../game/content/zones/veiledHollow/zone';
import type { PropPlacement } from '../zoneFeature';

/** Yards of rise for a yard along x, and along z. */
interface Lean {
  gx: number;
  gz: number;
}

export interface FloraSpot extends PropPlacement {
  variant?: number;
  lean?: Lean;
}

/** By variant, at scale 1: two slabs, then two teeth. */
export const SEA_ROCK_HEIGHTS = [0.55, 0.75, 1.5, 2];
const ROCK_TINTS = [0x7d7090, 0x6c6482, 0x8c7c98, 0x655e78];
const MOST_SEA_ROCKS = 520;
const MOST_SEA_STACKS = 44;
const SHORES = { minX: -176, maxX: 176, minZ: 948, maxZ: 1436 };

const ROSE = 0xff8fd0;
const VIOLET = 0xb48cff;
const TEAL = 0x6fe8dc;
const GOLD = 0xffd88a;
const GLEAMING_DEEP = circle(-80, 1170, 55);
const SHALLOWS = circle(76, 1164, 50);
const STARFALL = circle(110, 985, 48);
const STAG_MEADOWS = circle(0, 1112, 40);

const oneOf = (choices: readonly number[], roll: number) => choices[Math.floor(roll * choices.length)];

function leanAt({ x, z }: Point, seed: number): Lean {
  const rise = (dx: number, dz: number) => terrainHeight(x + dx, z + dz, seed) - terrainHeight(x - dx, z - dz, seed);
  return { gx: rise(1, 0) / 2, gz: rise(0, 1) / 2 };
}

/** Wherever the land falls steeply into the sea: rocks at its foot, now and then a stack before it and a rock on top. */
function coastRocks(seed: number): Record<'seaRocks' | 'seaStacks', FloraSpot[]> {
  const roll = (a: number, b: number, salt: number) => hash01(a, b, seed + salt);
  const groundAt = ({ x, z }: Point) => terrainHeight(x, z, seed);
  const seaRocks: FloraSpot[] = [];
  const seaStacks: FloraSpot[] = [];

  function rockAtFoot({ x, z }: Point, foot: Point, k: number, lean: Lean): void {
    const at = { x: foot.x + (roll(x + k, z, 1641) - 0.5) * 4.5, z: foot.z + (roll(x, z + k, 1651) - 0.5) * 4.5 };
    if (seaRocks.length === MOST_SEA_ROCKS || groundAt(at) > -2.7) return;
    const variant = Math.floor(SEA_ROCK_HEIGHTS.length * roll(x - k, z + k, 1681));
    const size = roll(x + 3 * k, z, 1661);
    const s = variant < 2 ? 2.2 + 2.6 * size : 0.9 + 1.7 * size;
    const y = Math.max(groundAt(at), WATER_LEVEL - 1.3, WATER_LEVEL + 0.6 - SEA_ROCK_HEIGHTS[variant] * s);
    const tint = oneOf(ROCK_TINTS, roll(x + k, z - k, 1691));
    seaRocks.push({ ...at, y, s, rot: FULL_TURN * roll(x, z + 3 * k, 1671), variant, tint, lean });
  }

  function stackBefore({ x, z }: Point, foot: Point, uphill: Point): void {
    seaStacks.push({
      x: foot.x - uphill.x * (4 + 6 * roll(x, z, 1701)),
      y: WATER_LEVEL - 1.6,
      z: foot.z - uphill.z * (4 + 6 * roll(z, x, 1711)),
      s: 2.2 + 2.2 * roll(x, z, 1721),
      rot: FULL_TURN * roll(z, x, 1731),
      variant: 2 + Math.floor(2 * roll(x + 1, z, 1741)),
      tint: oneOf(ROCK_TINTS, roll(x, z + 1, 1746)),
    });
  }

  function rockOnTop({ x, z }: Point, foot: Point, uphill: Point): void {
    let at = foot;
    for (let step = 0; step < 5 && groundAt(at) < 2.7; step++) at = { x: at.x + 3 * uphill.x, z: at.z + 3 * uphill.z };
    if (groundAt(at) <= -0.3 || crowdsSpot(at.x, at.z) || roadDistance(at.x, at.z) < 4) return;
    seaRocks.push({
      ...at,
      y: groundAt(at) - 0.4,
      s: 1.2 + 1.5 * roll(z, x, 1751),
      rot: FULL_TURN * roll(2 * x, z, 1761),
      variant: 2 + Math.floor(2 * roll(x, 2 * z, 1771)),
      tint: oneOf(ROCK_TINTS, roll(z, 2 * x, 1781)),
      lean: leanAt(at, seed),
    });
  }

  for (const cell of gridOf(SHORES, 5)) {
    const { x, z } = cell;
    const foot = { x: x + (roll(x, z, 1601) - 0.5) * 4, z: z + (roll(x, z, 1611) - 0.5) * 4 };
    const luck = roll(x, z, 1621);
    const inland = landField(foot.x, foot.z);
    if (luck > 0.62 || inland > 0.3 || groundAt(foot) > -2.9 || groundAt(foot) < -6.5) continue;
    const lean = leanAt(foot, seed);
    const slope = Math.hypot(lean.gx, lean.gz);
    if (slope < 0.5) continue;
    const uphill = { x: lean.gx / slope, z: lean.gz / slope };
    for (let k = 0; k < 1 + Math.floor(2.4 * roll(x, z, 1631)); k++) rockAtFoot(cell, foot, k, lean);
    if (luck < 0.09 && inland < 0.08 && seaStacks.length < MOST_SEA_STACKS) stackBefore(cell, foot, uphill);
    if (luck < 0.3 && seaRocks.length < MOST_SEA_ROCKS) rockOnTop(cell, foot, uphill);
  }
  return { seaRocks, seaStacks };
}

export function realmFloraLayout(seed: number) {
  const tinted = (tints: number[]) => (spot: StrewnPoint) => ({ ...spot, tint: oneOf(tints, (7 * spot.pick) % 1) });
  const sown = (salt: number, tints: number[], ...rules: PlacingRule[]): FloraSpot[] =>
    rules.flatMap((rule, n) => strewPoints(veiledHollowZone, rule, seed, salt + 10 * n)).map(tinted(tints));
  const trees = hollowTreeSpots(seed);
  // biome-ignore format: a table
  return {
    mushrooms: sown(7300, [TEAL, TEAL, VIOLET],
      { step: 9, share: 0.3, scale: [1, 2.2], fromRoad: [4, 50] },
      { step: 5, share: 0.4, scale: [1, 2.6], within: [GLEAMING_DEEP] }),
    crystals: sown(7320, [VIOLET, VIOLET, ROSE],
      { step: 16, share: 0.25, scale: [0.9, 1.6], fromRoad: [4, 70] },
      { step: 6, share: 0.4, scale: [0.8, 1.7], within: [SHALLOWS] }),
    flowers: sown(7340, [ROSE, ROSE, VIOLET, TEAL],
      { step: 3, share: 0.45, scale: [1.8, 2.9], fromRoad: [2.8, 10] },
      { step: 4, share: 0.4, scale: [1.8, 2.9], within: [STAG_MEADOWS] }),
    starbuds: sown(7360, [GOLD, GOLD, TEAL],
      { step: 10, share: 0.3, scale: [0.8, 1.3], fromRoad: [3, 40] },
      { step: 4.5, share: 0.45, scale: [0.8, 1.5], within: [STARFALL] }),
    willows: trees.filter(({ pick }) => pick < 0.3).map(tinted([0x58b0a8, 0x9a78c8])),
    blossoms: trees.filter(({ pick }) => pick >= 0.3).map(tinted([0xf0a2d0, 0xe488c0, 0xcf9cec])),
    boulders: hollowBoulders(seed).map((boulder): FloraSpot => ({ ...boulder, lean: leanAt(boulder, seed) })),
    ...coastRocks(seed),
  };
}
