// The rocks along the shore of the Palmreach, and the boulders in its woods.

import { activeWorld } from '../../activeWorld';
import { distXZ, type Point } from '../../shared/geometry';
import { hash01 } from '../../shared/noise';
import { touchesProp } from '../../towns/propColliders';
import { palmreachZone } from '../../zones/palmreach/zone';
import type { Bounds } from '../../zones/zoneDef';
import { landField } from '../forms/landField';
import { WATER_LEVEL } from '../forms/shaper';
import { terrainHeight } from '../lattice';
import { roadDistance } from '../roads';
import { inDressingExclusion } from '../spots';

interface PalmreachRock extends Point {
  scale: number;
  /** 0, 1 or 2. */
  variant: number;
}

type Range = readonly [from: number, to: number];

interface Rule {
  first: Point;
  last: Point;
  step: number;
  share: number;
  /** How far it strays from its grid point, all told. */
  stray: number;
  /** How far inland, by the land field, and how high. */
  inland: Range;
  heights: Range;
  fromRoad: number;
  fromVillage: number;
  size: readonly [least: number, span: number];
  giants: { share: number; size: number };
  /** The salts of its rolls count up from here, ten at a time. */
  salt: number;
}

/** As deep as a boulder may lie and still break the surface. */
export const SHALLOWS = WATER_LEVEL - 0.9;

const rules: readonly Rule[] = [
  {
    first: { x: -536, z: 710 },
    last: { x: -184, z: 1250 },
    step: 8,
    share: 0.7,
    stray: 7,
    inland: [0.045, 0.24],
    heights: [SHALLOWS, 3.6],
    fromRoad: 4,
    fromVillage: 18,
    size: [0.85, 0.5],
    giants: { share: 0.09, size: 1.4 },
    salt: 5101,
  },
  {
    first: { x: -530, z: 716 },
    last: { x: -190, z: 1244 },
    step: 14,
    share: 0.34,
    stray: 11,
    inland: [0.24, Infinity],
    heights: [-3.7, 9],
    fromRoad: 5,
    fromVillage: 22,
    size: [0.95, 0.6],
    giants: { share: 0.12, size: 1.35 },
    salt: 5171,
  },
];
const PROP_CLEARANCE = 3; // yards
const CAMP_SHARE = 0.7; // of its radius

function isFree(at: Point, height: number, rule: Rule, seed: number): boolean {
  const field = landField(at.x, at.z);
  if (field < rule.inland[0] || field > rule.inland[1] || height < rule.heights[0] || height > rule.heights[1])
    return false;
  if (distXZ(at, palmreachZone.hub) < rule.fromVillage || roadDistance(at.x, at.z) < rule.fromRoad) return false;
  if (activeWorld().camps.some(({ center, radius }) => distXZ(at, center) < CAMP_SHARE * radius)) return false;
  return !inDressingExclusion(at.x, at.z) && !touchesProp(seed, at.x, at.z, PROP_CLEARANCE);
}

function rockAt(gridX: number, gridZ: number, rule: Rule, seed: number): PalmreachRock | null {
  const { salt, stray, size, giants } = rule;
  if (hash01(gridX, gridZ, seed + salt) > rule.share) return null;
  const x = gridX + (hash01(gridX, gridZ, seed + salt + 10) - 0.5) * stray;
  const z = gridZ + (hash01(gridZ, gridX, seed + salt + 20) - 0.5) * stray;
  if (!isFree({ x, z }, terrainHeight(x, z, seed), rule, seed)) return null;
  const isGiant = hash01(x + 3, z, seed + salt + 60) < giants.share;
  return {
    x,
    z,
    scale: (size[0] + size[1] * hash01(x, z, seed + 5131)) * (isGiant ? giants.size : 1),
    variant: Math.floor(3 * hash01(x, z, seed + 5151)),
  };
}

/** Its lower edges count as inside. Each is decided by its place alone, so that only what is asked for is worked out. */
export function palmreachRocksIn(seed: number, { minX, maxX, minZ, maxZ }: Bounds): PalmreachRock[] {
  const rocks: PalmreachRock[] = [];
  for (const rule of rules) {
    const { first, last, step, stray } = rule;
    const start = (from: number, least: number) => from + step * Math.max(0, Math.ceil((least - stray - from) / step));
    for (let x = start(first.x, minX); x <= Math.min(last.x, maxX + stray); x += step) {
      for (let z = start(first.z, minZ); z <= Math.min(last.z, maxZ + stray); z += step) {
        const rock = rockAt(x, z, rule, seed);
        if (rock && rock.x >= minX && rock.x < maxX && rock.z >= minZ && rock.z < maxZ) rocks.push(rock);
      }
    }
  }
  return rocks;
}
