// What gives the marsh and the peaks a shape of their own: the one lies a step above the water, the other stands
// in walls beside its roads. Both give way to whatever the game needs to reach.

import { builtinWorld } from '../../builtinWorld';
import { distanceToSegment, type Point } from '../../shared/geometry';
import { fractalNoise, ridgeNoise } from '../../shared/noise';
import { lerp, smoothstep } from '../../shared/numbers';
import { IMPACT_SITE } from '../../zones/mirefen/impactSite';
import { mirefenZone } from '../../zones/mirefen/zone';
import { thornpeakZone } from '../../zones/thornpeak/zone';
import type { Circle } from '../../zones/zoneDef';
import { CellIndex, length } from '../cellIndex';
import { roadDistance } from '../roads';
import { interactionSpots } from '../spots';
import type { Shaper } from './shaper';

/** A circle, or with `to` a band. */
type Stretch = Circle & { to?: Point };

const distanceTo = (stretch: Stretch, x: number, z: number): number =>
  distanceToSegment(stretch, stretch.to ?? stretch, x, z);

/** Answers 0 on every spot and on a share of every camp's radius, and 1 from `margin` yards beyond them. */
function freedom(ofCamp: number, margin: number): (x: number, z: number) => number {
  let cells: CellIndex<Circle> | undefined;
  return (x, z) => {
    if (!cells) {
      cells = new CellIndex<Circle>(16);
      const kept = [
        ...builtinWorld.camps.map(({ center, radius }) => ({ ...center, radius: Math.max(4, ofCamp * radius) })),
        ...interactionSpots.map(({ x, z, rIn }) => ({ x, z, radius: rIn })),
      ];
      for (const circle of kept) cells.add(circle, circle.x, circle.z, circle.radius + margin);
    }
    let free = 1;
    for (const kept of cells.at(x, z))
      free = Math.min(free, smoothstep(0, margin, length(x - kept.x, z - kept.z) - kept.radius));
    return free;
  };
}

/** Yards above the water. A pool is so shallow that everybody wades through it. */
const MIRE = { floor: 0.55, causeway: 0.9, pool: -0.5 };
/** How much of the hills' height is left in the mire. */
const MIRE_RELIEF = 0.16;

/** Beside those that lie where they like. */
const dugPools: Stretch[] = [
  { x: 86, z: 450, to: { x: 102, z: 453 }, radius: 10 }, // round the Drowned Chapel
  { x: 32, z: 520, to: { x: 64, z: 512 }, radius: 9 }, // the Bastion's moat
  { x: -76, z: 392, to: { x: -104, z: 398 }, radius: 4.5 }, // the ditch before the mounds
  { x: -20, z: 212, to: { x: -19, z: 224 }, radius: 8 }, // on both hands of the causeway
  { x: 9, z: 216, to: { x: 9, z: 246 }, radius: 8 },
];

/** Those who came to stay chose it: no pool lies here. */
const firmGround: Stretch[] = [
  { x: -88, z: 424, to: { x: -122, z: 482 }, radius: 17 }, // the mounds
  { x: 16, z: 474, to: { x: -20, z: 498 }, radius: 19 }, // the Gravecallers
  { x: 71, z: 299, to: { x: 96, z: 336 }, radius: 20 }, // the thicket
];

export function mire(waterLevel: number): Shaper {
  const { hub } = mirefenZone;
  const freeForPools = freedom(0.5, 4);
  return {
    bounds: { minX: -165, maxX: 165, minZ: 185, maxZ: 550 },
    shape(x, z, height) {
      // Or the outermost pools would end on a ruled line.
      const inward = 30 * fractalNoise(0.05 * x, 0.05 * z, 9313, 2);
      const sunk =
        smoothstep(185, 200 + inward, z) *
        (1 - smoothstep(522, 550, z)) *
        (1 - smoothstep(140 - inward, 165, Math.abs(x))) *
        smoothstep(hub.radius + 4, hub.radius + 26, length(x - hub.x, z - hub.z)) *
        (1 - smoothstep(2.5, 12, height));
      if (sunk === 0) return height;
      const road = roadDistance(x, z);
      const relief = MIRE_RELIEF * Math.max(0, height - waterLevel - 1.3);
      const floor = MIRE.floor + relief + MIRE.causeway * (1 - smoothstep(2.5, 6.5, road));
      let wet = smoothstep(0.45, 0.6, fractalNoise(0.08 * x, 0.08 * z, 9311, 2));
      for (const firm of firmGround) wet *= smoothstep(1, 1.25, distanceTo(firm, x, z) / firm.radius);
      for (const pool of dugPools) wet = Math.max(wet, 1 - smoothstep(0.6, 1.2, distanceTo(pool, x, z) / pool.radius));
      if (wet > 0) wet *= smoothstep(4, 8, road) * freeForPools(x, z);
      return lerp(height, Math.min(height, waterLevel + lerp(floor, MIRE.pool, wet)), sunk);
    },
  };
}

const CRATER = { depth: 0.9, wall: 0.7 }; // yards

export const crater: Shaper = {
  bounds: { minX: IMPACT_SITE.x - 16, maxX: IMPACT_SITE.x + 16, minZ: IMPACT_SITE.z - 16, maxZ: IMPACT_SITE.z + 16 },
  shape(x, z, height) {
    const out = length(x - IMPACT_SITE.x, z - IMPACT_SITE.z) / IMPACT_SITE.rimRadius;
    const wall = smoothstep(0.3, 1, out) * (1 - smoothstep(1, 1.7, out));
    return height + CRATER.wall * wall - CRATER.depth * (1 - smoothstep(0.2, 1, out));
  },
};

// biome-ignore format: a table
const massifs: (Stretch & { height: number })[] = [
  // the gorge that the road climbs out of the marsh
  { x: -20, z: 546, to: { x: -17, z: 568 }, radius: 17, height: 17 },
  { x: 22, z: 552, to: { x: 15, z: 574 }, radius: 16, height: 20 },
  { x: -24, z: 622, radius: 13, height: 10 },
  // Stalker Ridge
  { x: -92, z: 600, to: { x: -72, z: 636 }, radius: 20, height: 24 },
  // over the burrows
  { x: 100, z: 664, to: { x: 136, z: 636 }, radius: 30, height: 36 },
  // the defile on the way to the sanctum, under the Thornpeak itself
  { x: -19, z: 712, to: { x: -17, z: 792 }, radius: 16, height: 15 },
  { x: 16, z: 728, to: { x: 16, z: 792 }, radius: 14, height: 13 },
  { x: 42, z: 756, radius: 36, height: 44 },
  { x: 96, z: 812, radius: 18, height: 20 },
  { x: -104, z: 840, radius: 38, height: 42 },
  { x: 112, z: 876, radius: 28, height: 30 },
  // the wall that the sanctum is cut into
  { x: -26, z: 904, to: { x: 26, z: 904 }, radius: 21, height: 34 },
];

const freeForRock = freedom(1, 9);

export const highlands: Shaper = {
  bounds: { minX: -160, maxX: 180, minZ: 520, maxZ: 935 },
  shape(x, z, height) {
    let rise = 0;
    let ragged: number | undefined;
    for (const massif of massifs) {
      const out = distanceTo(massif, x, z) / massif.radius;
      if (out > 1.25) continue;
      ragged ??= 0.5 * (fractalNoise(0.09 * x, 0.09 * z, 9321, 2) - 0.5);
      const inside = Math.max(0, 1 - out + ragged);
      // A cliff for a foot, and a point for a top.
      rise = Math.max(rise, massif.height * (0.35 * smoothstep(0, 0.3, inside) + 0.65 * inside));
    }
    if (rise === 0) return height;
    const { hub } = thornpeakZone;
    const crest = 0.62 + 0.5 * ridgeNoise(0.05 * x, 0.05 * z, 9323);
    const free = smoothstep(4.5, 11, roadDistance(x, z)) * smoothstep(36, 48, length(x - hub.x, z - hub.z));
    return height + rise * crest * free * freeForRock(x, z);
  },
};
