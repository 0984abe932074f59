// Where a land's own plants and stones lie between its places: by rules, and by the seed.

import { type DecorKey, decorModels } from '../models/decor';
import { distXZ, type Point, type Pos } from '../shared/geometry';
import { hash01 } from '../shared/noise';
import { FULL_TURN, lerp } from '../shared/numbers';
import { touchesProp } from '../towns/propColliders';
import type { Circle, ZoneDef } from '../zones/zoneDef';
import { zoneRectangle } from './chunk';
import { slopeAt } from './height';
import { terrainHeight } from './lattice';
import { roadDistance } from './roads';
import { crowdsSpot } from './spots';
import { WATER_LEVEL } from './water';

const ROAD_CLEARANCE = 3; // yards
const STEEPEST = 0.6;

type Range = readonly [from: number, to: number];

export interface StrewRule {
  /** A key named twice comes twice as often. */
  keys: readonly DecorKey[];
  /** Yards between the points that are tried, and the share of them that is taken. */
  step: number;
  share: number;
  scale?: Range;
  /** Yards from the nearest road: `[3, 12]` lines the roads. */
  fromRoad?: Range;
  /** Yards above the water; dry land if absent. What is put under the water swims on it. */
  heights?: Range;
  /** All are turned about this way. */
  facing?: number;
  /** Only here. */
  within?: readonly Circle[];
  where?(x: number, z: number): boolean;
}

export interface Strewn extends Pos {
  key: DecorKey;
  rot: number;
  /** Its scale. */
  s: number;
}

const isIn = (value: number, [from, to]: Range) => value >= from && value <= to;

export function strewSpots(zone: ZoneDef, rules: readonly StrewRule[], seed: number): Strewn[] {
  const { minX, maxX, minZ, maxZ } = zoneRectangle(zone);
  return rules.flatMap((rule, index) => {
    const { keys, step, share, scale = [0.8, 1.25], fromRoad = [ROAD_CLEARANCE, Infinity], heights = [0.3, 99] } = rule;
    const isWanted = (at: Point) =>
      (rule.within?.some((circle) => distXZ(circle, at) < circle.radius) ?? distXZ(at, zone.hub) > zone.hub.radius) &&
      (rule.where?.(at.x, at.z) ?? true) &&
      isIn(roadDistance(at.x, at.z), fromRoad);
    const spots: Strewn[] = [];
    for (let left = minX; left < maxX; left += step) {
      for (let near = minZ; near < maxZ; near += step) {
        const roll = (salt: number) => hash01(left, near, seed + 7100 + 10 * index + salt);
        const [x, z] = [left + step * roll(1), near + step * roll(2)];
        if (roll(0) >= share || !isWanted({ x, z })) continue;
        const ground = terrainHeight(x, z, seed);
        if (!isIn(ground - WATER_LEVEL, heights) || crowdsSpot(x, z) || touchesProp(seed, x, z, 0.8)) continue;
        const afloat = heights[1] < 0;
        const slope = afloat ? 0 : slopeAt(x, z, seed);
        if (slope > STEEPEST) continue;
        const key = keys[Math.floor(keys.length * roll(3))];
        const s = lerp(scale[0], scale[1], roll(4));
        // Its downhill edge must touch the ground too.
        const y = afloat ? WATER_LEVEL + 0.03 : ground - 0.04 - 0.3 * slope * s * decorModels[key].size[0];
        spots.push({
          key,
          x,
          y,
          z,
          rot: rule.facing === undefined ? FULL_TURN * roll(5) : rule.facing + 0.4 * (roll(5) - 0.5),
          s,
        });
      }
    }
    return spots;
  });
}
