// Where the large dressing of the far zones stands: rocks, willows, palms, thorns and clipped trees.
// All of it follows from the seed, so everybody finds the same.

import { castleAt } from '../../castles/castles';
import { distanceToSegment, distXZ, type Point, type Pos } from '../../shared/geometry';
import { hash01 } from '../../shared/noise';
import { FULL_TURN, lerp } from '../../shared/numbers';
import type { Steps } from '../../shared/steps';
import { pointAtBearing } from '../../towns/plan';
import { touchesProp } from '../../towns/propColliders';
import type { TownProps } from '../../zones/assembly';
import { drakelandsZone } from '../../zones/drakelands/zone';
import { evergardenZone } from '../../zones/evergarden/zone';
import { galecrestZone } from '../../zones/galecrest/zone';
import { palmreachZone } from '../../zones/palmreach/zone';
import { veiledHollowTownProps } from '../../zones/veiledHollow/props';
import { veiledHollowZone } from '../../zones/veiledHollow/zone';
import { willowfenTownProps } from '../../zones/willowfen/props';
import { willowfenZone } from '../../zones/willowfen/zone';
import { type Bounds, type Circle, distanceToBounds, type ZoneDef } from '../../zones/zoneDef';
import { zoneRectangle } from '../chunk';
import { WATER_LEVEL } from '../forms/shaper';
import { craters, distanceToStrip, lavaChannels, lavaPools, volcanoCones } from '../forms/volcanoes';
import { terrainHeight } from '../lattice';
import { roadDistance } from '../roads';
import { crowdsSpot, inDressingExclusion } from '../spots';
import { hollowBoulders, hollowCoastRocks } from './hollowRocks';
import { type ScatterItem, scatterInBounds } from './scatter';
import { gridOf, lastSeedKept, type SpotSearch, slopeOver } from './spotSearch';
import { type PlacingRule, type Strewn, type StrewnPoint, type StrewRule, strewPoints, strewSpots } from './strewing';

interface Spot extends Pos {
  rot: number;
  /** Of its body; 0 for none. */
  r: number;
}
/** `fp` is the width of its footprint, in yards. */
export type RockClusterSpot = Spot & { fp: number };
export type WillowSpot = Spot & { s: number };

const STRIP = 30; // yards

function* rocksIn(seed: number, area: Bounds): Steps<ScatterItem[]> {
  const rocks: ScatterItem[] = [];
  for (let minX = area.minX; minX < area.maxX; minX += STRIP) {
    const strip = scatterInBounds(seed, { ...area, minX, maxX: Math.min(area.maxX, minX + STRIP) });
    rocks.push(...strip.filter(({ kind }) => kind === 'rock'));
    yield;
  }
  return rocks;
}

const ROUND_WYRMWATCH = 40; // yards

export function spotClearOfLandmarks(x: number, z: number): boolean {
  const within = (other: Point, yards: number) => distXZ(other, { x, z }) < yards;
  return !(
    roadDistance(x, z) < 6 ||
    within(drakelandsZone.hub, ROUND_WYRMWATCH) ||
    castleAt(x, z, 4) ||
    lavaPools.some((pool) => within(pool, 1.5 * pool.r + 6)) ||
    volcanoCones.some((cone) => within(cone, cone.craterR + 10)) ||
    drakelandsZone.pois.some((poi) => within(poi, 13)) ||
    craters.some((crater) => within(crater, 1.5 * crater.r + 5)) ||
    lavaChannels.some((channel) => distanceToStrip(channel, x, z).dist < 0.8 * channel.w + 4) ||
    crowdsSpot(x, z)
  );
}

/** From the middle of a cluster outward. */
const TIERS = [
  { least: 1, footprint: [11, 15], ring: 3.2, body: 0.2 },
  { least: 2, footprint: [7, 10], ring: 7.5, body: 0.18 },
  { least: 3, footprint: [3.5, 6], ring: 11, body: 0 },
];

/** The lowest ground under a footprint, if that is level enough to bear it. */
function footingOf(at: Point, footprint: number, seed: number): number | undefined {
  if (slopeOver(1.2, at, seed) > 0.14) return undefined;
  const rim = [0, 1, 2, 3].map((quarter) => pointAtBearing(at, (quarter * Math.PI) / 2, 0.32 * footprint));
  const heights = [at, ...rim].map(({ x, z }) => terrainHeight(x, z, seed));
  return Math.max(...heights) - Math.min(...heights) > 0.7 ? undefined : Math.min(...heights);
}

export const drakelandsScatterSpots = lastSeedKept(function* (seed): Steps<readonly RockClusterSpot[]> {
  const roll = (a: number, b: number, salt: number) => hash01(a, b, seed + salt);
  const rocks = yield* rocksIn(seed, { minX: 195, maxX: 535, minZ: 1825, maxZ: 2410 });
  const isOpen = ({ x, z }: Point) => terrainHeight(x, z, seed) >= 1 && spotClearOfLandmarks(x, z);
  const spots: RockClusterSpot[] = [];
  for (const { x, z } of gridOf({ minX: 200, maxX: 530, minZ: 1830, maxZ: 2405 }, 12)) {
    const centre = { x: x + (roll(x + 1, z, 821) - 0.5) * 9, z: z + (roll(x, z + 1, 831) - 0.5) * 9 };
    if (roll(x, z, 811) >= 0.055 || !isOpen(centre)) continue;
    yield;
    for (const [tier, { least, footprint, ring, body }] of TIERS.entries()) {
      for (let n = 0; n < least + Math.round(roll(x, z, 852 + tier)); n++) {
        const out = tier + n === 0 ? 0 : ring * (0.55 + 0.45 * roll(x, z + n + 13 * tier, 856));
        const at = pointAtBearing(centre, FULL_TURN * roll(x + n, z + 7 * tier, 855), out);
        const fp = lerp(footprint[0], footprint[1], roll(at.z, at.x, 857));
        if (!isOpen(at) || rocks.some((rock) => distXZ(rock, at) < 0.4 * fp + 1.4 * rock.scale)) continue;
        const y = footingOf(at, fp, seed);
        if (y !== undefined) spots.push({ ...at, y, fp, rot: FULL_TURN * roll(at.x, at.z, 858), r: fp * body });
      }
    }
  }
  return spots;
});

interface WillowRules {
  zone: ZoneDef;
  /** Where they may stand, and where the rocks are that they avoid. */
  zRange: [from: number, to: number];
  rocks: Bounds;
  crowded(at: Point): boolean;
  /** Where the oldest stand close together. */
  grove?: Circle;
  /** The salts of the rolls count up from these, ten at a time. */
  byLakes: { salt: number; fromShore: number; scale: [least: number, span: number]; companions?: boolean };
  inland: {
    salt: number;
    grid: Bounds;
    step: number;
    share: number;
    stray: number;
    fromShore: number;
    scale: [number, number];
  };
}

const GROVE_TRIES = 48;

function* willowSpots(
  { zone, zRange, crowded, byLakes, inland, ...rules }: WillowRules,
  seed: number,
): Steps<readonly WillowSpot[]> {
  const rocks = yield* rocksIn(seed, rules.rocks);
  const spots: WillowSpot[] = [];
  function plant(at: Point, s: number, turn: number): boolean {
    const ground = terrainHeight(at.x, at.z, seed);
    if (at.z < zRange[0] || at.z > zRange[1] || ground < WATER_LEVEL + 0.6 || slopeOver(0.9, at, seed) >= 0.34)
      return false;
    if (roadDistance(at.x, at.z) < 5 || crowded(at) || crowdsSpot(at.x, at.z) || touchesProp(seed, at.x, at.z, 1))
      return false;
    if (rocks.some((rock) => distXZ(rock, at) < 2.2 * rock.scale + 1)) return false;
    spots.push({ ...at, y: ground - 0.15, s, rot: FULL_TURN * turn, r: Math.max(0.85, 0.14 * s) });
    return true;
  }

  const ofLake = (a: number, b: number, step: number) => hash01(a, b, seed + byLakes.salt + 10 * step);
  for (const lake of zone.lakes) {
    yield;
    for (let n = 0; n < 2 + Math.floor(3 * ofLake(lake.x, lake.z, 0)); n++) {
      const out = lake.radius + byLakes.fromShore + 7 * ofLake(lake.x, n, 2);
      const { x, z } = pointAtBearing(lake, FULL_TURN * ofLake(n, lake.x + lake.z, 1), out);
      const scale = byLakes.scale[0] + byLakes.scale[1] * ofLake(n, lake.z, 3);
      if (!plant({ x, z }, scale, ofLake(lake.x + n, n, 4)) || !byLakes.companions || ofLake(x, z, 6) >= 0.55) continue;
      plant(
        pointAtBearing({ x, z }, FULL_TURN * ofLake(z, x, 7), 8 + 4 * ofLake(x + 1, z, 8)),
        1.28 * scale,
        ofLake(z, x + 1, 9),
      );
    }
  }

  for (let n = 0; rules.grove && n < GROVE_TRIES; n++) {
    const at = pointAtBearing(rules.grove, 2.4 * n, rules.grove.radius * Math.sqrt(n / GROVE_TRIES));
    if (!spots.some((other) => distXZ(other, at) < 9)) plant(at, 10 + (n % 4), n / 7);
  }

  const ofLand = (a: number, b: number, step: number) => hash01(a, b, seed + inland.salt + 10 * step);
  for (const cell of gridOf(inland.grid, inland.step)) {
    const x = cell.x + (ofLand(cell.x + 1, cell.z, 1) - 0.5) * inland.stray;
    const z = cell.z + (ofLand(cell.x, cell.z + 1, 2) - 0.5) * inland.stray;
    if (ofLand(cell.x, cell.z, 0) > inland.share) continue;
    yield;
    if (zone.lakes.some((lake) => distXZ(lake, { x, z }) < lake.radius + inland.fromShore)) continue;
    plant({ x, z }, inland.scale[0] + inland.scale[1] * ofLand(x, z, 3), ofLand(z, x, 4));
  }
  return spots;
}

const nearAny = (at: Point, others: readonly (Point | [number, number])[], yards: number): boolean =>
  others.some((other) => distXZ(at, Array.isArray(other) ? { x: other[0], z: other[1] } : other) < yards);
const nearDecor = (at: Point, { decorProps = [] }: TownProps, yards: number): boolean =>
  decorProps.some((prop) => !prop.wild && distXZ(at, prop) < (prop.r ?? 3) + yards);

// biome-ignore format: a table
export const veiledHollowScatterSpots = lastSeedKept((seed) => willowSpots({
  zone: veiledHollowZone,
  zRange: [918, 1250],
  rocks: { minX: -180, maxX: 180, minZ: 910, maxZ: 1290 },
  crowded: (at) =>
    nearAny(at, [veiledHollowZone.hub], veiledHollowZone.hub.radius + 6) || nearAny(at, [veiledHollowZone.graveyard], 14) ||
    nearAny(at, veiledHollowTownProps.buildings, 9) || nearDecor(at, veiledHollowTownProps, 4),
  byLakes: { salt: 2601, fromShore: 9, scale: [6.5, 3] },
  inland: {
    salt: 2651, grid: { minX: -160, maxX: 170, minZ: 930, maxZ: 1240 }, step: 26, share: 0.24, stray: 15, fromShore: 12,
    scale: [7, 3],
  },
}, seed));

export function nearFenProps(at: Point, margin: number): boolean {
  const { campfires, buildings, stalls, wells, crates, fences } = willowfenTownProps;
  return (
    nearAny(at, [...campfires, ...buildings], 8 + margin) ||
    nearAny(at, stalls, 4 + margin) ||
    nearAny(at, wells, 3 + margin) ||
    nearAny(at, crates, 2.5 + margin) ||
    nearDecor(at, willowfenTownProps, 2 + margin) ||
    fences.some(
      ({ x1, z1, x2, z2 }) => distanceToSegment({ x: x1, z: z1 }, { x: x2, z: z2 }, at.x, at.z) < 2.2 + margin,
    )
  );
}

// biome-ignore format: a table
export const willowfenScatterSpots = lastSeedKept((seed) => willowSpots({
  zone: willowfenZone,
  zRange: [188, 692],
  rocks: { minX: -540, maxX: -180, minZ: 180, maxZ: 700 },
  crowded: (at) => nearAny(at, [willowfenZone.hub], 15) || nearFenProps(at, 2),
  grove: { x: -430, z: 468, radius: 40 },
  byLakes: { salt: 2101, fromShore: 10, scale: [7, 3.5], companions: true },
  inland: {
    salt: 2301, grid: { minX: -515, maxX: -205, minZ: 206, maxZ: 660 }, step: 24, share: 0.3, stray: 14, fromShore: 14,
    scale: [7.5, 3.5],
  },
}, seed));

const isFree = ({ x, z }: Point, seed: number): boolean =>
  !inDressingExclusion(x, z) &&
  scatterInBounds(seed, { minX: x - 2, maxX: x + 2, minZ: z - 2, maxZ: z + 2 }).length === 0;

/** Trunks of this radius, strewn by rules, wherever no tree or rock stands already. */
function planted(zone: ZoneDef, radius: number, rules: readonly StrewRule[]) {
  return lastSeedKept(function* (seed): Steps<readonly (Strewn & Spot)[]> {
    const spots: (Strewn & Spot)[] = [];
    for (const spot of yield* strewSpots(zone, rules, seed)) {
      yield;
      if (!isFree(spot, seed)) continue;
      const r = radius * spot.s;
      // Only the trunk must reach the ground on a slope, not the rim of the crown.
      spots.push({ ...spot, r, y: terrainHeight(spot.x, spot.z, seed) - 0.04 - r * slopeOver(1, spot, seed) });
    }
    return spots;
  });
}

export const palmSpots = planted(palmreachZone, 0.35, [
  { keys: ['palm'], step: 10, share: 0.5, scale: [0.85, 1.4], fromRoad: [5, 20] },
  { keys: ['palm'], step: 15, share: 0.45, scale: [0.85, 1.4], fromRoad: [20, Infinity], heights: [0.5, 5] },
]);

/** Even far from the castle, somebody has been out with the shears. */
export const topiarySpots = planted(evergardenZone, 0.55, [
  { keys: ['topiaryCone', 'topiaryBalls'], step: 9, share: 0.55, scale: [1, 1.3], fromRoad: [6, 11] },
  { keys: ['topiaryCone', 'topiaryBalls'], step: 24, share: 0.4, scale: [1.3, 2], fromRoad: [14, 90] },
]);

/** The wind comes off the sea. */
export const DOWNWIND = Math.PI;

export const thornSpots = planted(galecrestZone, 0.3, [
  { keys: ['windThorn'], step: 20, share: 0.45, scale: [1, 1.9], fromRoad: [7, 90], facing: DOWNWIND },
]);

const HOLLOW_TREES: PlacingRule = { step: 12, share: 0.5, scale: [1.1, 1.7], fromRoad: [6, 60] };

/** Blossoming and weeping ones, between its willows and boulders. */
export const hollowTreeSpots = lastSeedKept(function* (seed): Steps<readonly (StrewnPoint & Spot)[]> {
  const taken = [...(yield* veiledHollowScatterSpots.inSteps(seed)), ...(yield* hollowBoulders.inSteps(seed))];
  const spots: (StrewnPoint & Spot)[] = [];
  for (const spot of yield* strewPoints(veiledHollowZone, HOLLOW_TREES, seed, 7200)) {
    yield;
    if (isFree(spot, seed) && !nearAny(spot, taken, 6)) spots.push({ ...spot, r: 0.32 * spot.s });
  }
  return spots;
});

const hollowCoastStones = lastSeedKept(function* (seed): Steps<readonly Spot[]> {
  return Object.values(yield* hollowCoastRocks.inSteps(seed)).flat();
});

const SPOTS_BY_ZONE: [ZoneDef, SpotSearch<readonly Spot[]>][] = [
  [veiledHollowZone, veiledHollowScatterSpots],
  [veiledHollowZone, hollowBoulders],
  [veiledHollowZone, hollowCoastStones],
  [veiledHollowZone, hollowTreeSpots],
  [galecrestZone, thornSpots],
  [willowfenZone, willowfenScatterSpots],
  [drakelandsZone, drakelandsScatterSpots],
  [palmreachZone, palmSpots],
  [evergardenZone, topiarySpots],
];

/** Before anybody comes to a zone, or his first steps there would wait for it. */
export function* findSolidSpots({ id }: ZoneDef, seed: number): Steps {
  for (const [zone, spots] of SPOTS_BY_ZONE) if (zone.id === id) yield* spots.inSteps(seed);
}

/** Those that have a body. A zone's are worked out only when somebody comes there. */
export function solidSpotsIn(seed: number, area: Bounds): Spot[] {
  const reaches = ({ minX, maxX, minZ, maxZ }: Bounds) =>
    area.maxX >= minX && area.minX <= maxX && area.maxZ >= minZ && area.minZ <= maxZ;
  return SPOTS_BY_ZONE.flatMap(([zone, spotsOf]) => (reaches(zoneRectangle(zone)) ? spotsOf(seed) : [])).filter(
    (spot) => spot.r > 0 && distanceToBounds(area, spot.x, spot.z) <= spot.r,
  );
}
