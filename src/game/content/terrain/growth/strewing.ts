// Where a land's own plants and stones lie between its places: by rules, and by the seed.

import { type DecorKey, decorModels } from '../../models/decor';
import { distXZ, type Point, type Pos } from '../../shared/geometry';
import { hash01 } from '../../shared/noise';
import { FULL_TURN, lerp } from '../../shared/numbers';
import type { Steps } from '../../shared/steps';
import { touchesProp } from '../../towns/propColliders';
import type { Circle, ZoneDef } from '../../zones/zoneDef';
import { zoneRectangle } from '../chunk';
import { slopeAt } from '../height';
import { terrainHeight } from '../lattice';
import { roadDistance } from '../roads';
import { crowdsSpot } from '../spots';
import { WATER_LEVEL } from '../water';

const ROAD_CLEARANCE = 3; // yards
const STEEPEST = 0.6;

type Range = readonly [from: number, to: number];

export interface PlacingRule {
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

export interface StrewRule extends PlacingRule {
  /** A key named twice comes twice as often. */
  keys: readonly DecorKey[];
}

export interface Strewn extends Pos {
  key: DecorKey;
  rot: number;
  /** Its scale. */
  s: number;
  /** For what is draped: how many yards the ground rises under it in a yard toward x, and toward z. */
  rise?: readonly [toX: number, toZ: number];
}

export interface StrewnPoint extends Omit<Strewn, 'key'> {
  slope: number;
  /** From 0 to 1, to choose among kinds or colours. */
  pick: number;
}

const isIn = (value: number, [from, to]: Range) => value >= from && value <= to;

/** The salts of its rolls count up from `salt`, six in all. */
export function* strewPoints(zone: ZoneDef, rule: PlacingRule, seed: number, salt: number): Steps<StrewnPoint[]> {
  const { minX, maxX, minZ, maxZ } = zoneRectangle(zone);
  const { step, share, scale = [0.8, 1.25], fromRoad = [ROAD_CLEARANCE, Infinity], heights = [0.3, 99] } = rule;
  const isWanted = (at: Point) =>
    (rule.within?.some((circle) => distXZ(circle, at) < circle.radius) ?? distXZ(at, zone.hub) > zone.hub.radius) &&
    (rule.where?.(at.x, at.z) ?? true) &&
    isIn(roadDistance(at.x, at.z), fromRoad);
  const afloat = heights[1] < 0;
  const points: StrewnPoint[] = [];
  for (let left = minX; left < maxX; left += step) {
    for (let near = minZ; near < maxZ; near += step) {
      const roll = (n: number) => hash01(left, near, seed + salt + n);
      const [x, z] = [left + step * roll(1), near + step * roll(2)];
      if (roll(0) >= share || !isWanted({ x, z })) continue;
      const ground = terrainHeight(x, z, seed);
      if (!isIn(ground - WATER_LEVEL, heights) || crowdsSpot(x, z) || touchesProp(seed, x, z, 0.8)) continue;
      const slope = afloat ? 0 : slopeAt(x, z, seed);
      if (slope > STEEPEST) continue;
      const y = afloat ? WATER_LEVEL + 0.03 : ground - 0.04;
      const rot = rule.facing === undefined ? FULL_TURN * roll(5) : rule.facing + 0.4 * (roll(5) - 0.5);
      points.push({ x, y, z, rot, s: lerp(scale[0], scale[1], roll(4)), slope, pick: roll(3) });
    }
    yield;
  }
  return points;
}

function riseUnder({ x, z }: Point, width: number, seed: number): [toX: number, toZ: number] {
  const half = width / 2;
  const between = (a: Point, b: Point) => (terrainHeight(b.x, b.z, seed) - terrainHeight(a.x, a.z, seed)) / width;
  return [between({ x: x - half, z }, { x: x + half, z }), between({ x, z: z - half }, { x, z: z + half })];
}

export function* strewSpots(zone: ZoneDef, rules: readonly StrewRule[], seed: number): Steps<Strewn[]> {
  const spots: Strewn[] = [];
  for (const [index, { keys, ...rule }] of rules.entries()) {
    for (const { slope, pick, ...spot } of yield* strewPoints(zone, rule, seed, 7100 + 10 * index)) {
      const key = keys[Math.floor(keys.length * pick)];
      const { size, draped } = decorModels[key];
      const width = spot.s * size[0];
      if (draped) spots.push({ ...spot, key, rise: riseUnder(spot, width, seed) });
      // Its downhill edge must touch the ground too.
      else spots.push({ ...spot, key, y: spot.y - 0.3 * slope * width });
    }
  }
  return spots;
}
