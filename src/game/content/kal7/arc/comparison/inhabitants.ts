// Who lives in the classic land while the campaign is played there: its people beside the towns' own places, its creatures
// in the camps of those whom they replace.
import { builtinWorld } from '../../../builtinWorld';
import { distXZ, type Point } from '../../../shared/geometry';
import { clamp } from '../../../shared/numbers';
import { scatterInBounds } from '../../../terrain/growth/scatter';
import { roadDistance } from '../../../terrain/roads';
import { touchesProp } from '../../../towns/propColliders';
import type { SpawnCamp } from '../../../zones/mob';
import type { NpcDef } from '../../../zones/npcDef';
import { type ZoneDef, zoneHolds } from '../../../zones/zoneDef';
import { kal7MapPlacements } from '../placement';
import { type Kal7ArcMapProjection, remapAuthoredPoint } from '../projection';
import { isDry } from './placements';

const BODY = 0.7; // yards
const ELBOW_ROOM = 3;
const BESIDE_ROAD = 5;
const GOLDEN_ANGLE = 2.4;
const TRIES = 120;

/** Spots that nobody has taken yet, outside walls and trees and out of the water. */
export class FreeSpots {
  private readonly taken: Point[] = [];

  constructor(private readonly seed: number) {}

  /** The nearest to `at`, in that land if one is given, that is at least so far from it; itself when there is none. */
  find(at: Point, least = 0, land?: ZoneDef): Point {
    for (let n = 0; n < TRIES; n++) {
      const reach = least + 1.4 * Math.sqrt(n);
      const spot = { x: at.x + Math.sin(n * GOLDEN_ANGLE) * reach, z: at.z + Math.cos(n * GOLDEN_ANGLE) * reach };
      if ((land && !zoneHolds(land, spot.x, spot.z)) || !this.isFree(spot)) continue;
      this.taken.push(spot);
      return spot;
    }
    this.taken.push(at);
    return at;
  }

  private isFree(spot: Point): boolean {
    const { x, z } = spot;
    const round = { minX: x - 2, maxX: x + 2, minZ: z - 2, maxZ: z + 2 };
    return (
      isDry(x, z, this.seed) &&
      !touchesProp(this.seed, x, z, BODY) &&
      this.taken.every((other) => distXZ(other, spot) >= ELBOW_ROOM) &&
      // Nobody stands in the way, and no portal catches whoever walks by.
      roadDistance(x, z) >= BESIDE_ROAD &&
      scatterInBounds(this.seed, round).length === 0
    );
  }
}

/** Beside the people of the same land, or on its roads. */
export function placeCampaignNpcs(
  npcs: readonly NpcDef[],
  projections: readonly Kal7ArcMapProjection[],
  mapOf: (npc: NpcDef) => string,
  spots: FreeSpots,
): Record<string, NpcDef> {
  return Object.fromEntries(
    npcs.flatMap((npc) => {
      const projection = projections.find(({ mapId }) => mapId === mapOf(npc));
      if (!projection) return [];
      const pos = spots.find(remapAuthoredPoint(projections, projection.mapId, npc.pos), 4);
      const { x, z } = projection.portalIn;
      return [[npc.id, { ...npc, pos, facing: Math.atan2(x - pos.x, z - pos.z) }]];
    }),
  );
}

/** On the map on which their centre lies. Those of a map that isn't here are left out. */
export function remapCampaignCamps(
  camps: readonly SpawnCamp[],
  projections: readonly Kal7ArcMapProjection[],
): SpawnCamp[] {
  return camps.flatMap((camp) => {
    const { x, z } = camp.center;
    const map = kal7MapPlacements.find(({ xMin, xMax, zMin, zMax }) => x >= xMin && x < xMax && z >= zMin && z < zMax);
    const projection = projections.find(({ mapId }) => mapId === map?.mapId);
    if (!projection) return [];
    const { localScale = 1 } = projection;
    return [
      {
        ...camp,
        center: remapAuthoredPoint(projections, projection.mapId, camp.center),
        radius: camp.radius * localScale,
      },
    ];
  });
}

const CLEARANCE = { people: 14, doors: 18, story: 16 }; // yards
const RADIUS = { least: 6, most: 30, growth: 1.35 };
const COUNT = { least: 3, factor: 0.75, nearStory: 5 };

const FIXED_POINTS = [
  { x: -96, z: 724, clear: 40 },
  { x: 390, z: 2264, clear: 20 },
  { x: 351, z: 2294, clear: 18 },
];

interface Surroundings {
  readonly zones: readonly ZoneDef[];
  readonly people: readonly Point[];
  readonly doors: readonly Point[];
  /** Where the story is played: one camp near each at most. */
  readonly story: readonly Point[];
  readonly seed: number;
}

/** The classic camps, each with the creatures that the campaign has nearest to it. */
export function placeCampaignCamps(
  mapped: readonly SpawnCamp[],
  { zones, people, doors, story, seed }: Surroundings,
): SpawnCamp[] {
  const guarded = [...story.map((at) => ({ ...at, clear: CLEARANCE.story })), ...FIXED_POINTS];
  const claimed = new Set<object>();
  const seen = new Set<string>();
  const gap = (at: Point, others: readonly Point[], clearance: number): number =>
    Math.min(...others.map((other) => distXZ(other, at) - clearance), RADIUS.most);
  return builtinWorld.camps.flatMap((camp): SpawnCamp[] => {
    const { center } = camp;
    const zone = zones.find((each) => zoneHolds(each, center.x, center.z));
    const key = `${center.x},${center.z}`;
    if (!zone || seen.has(key) || !isDry(center.x, center.z, seed)) return [];
    seen.add(key);
    const near = mapped.filter((each) => zoneHolds(zone, each.center.x, each.center.z));
    if (near.length === 0) return [];
    const kin = near.reduce((best, each) => (distXZ(each.center, center) < distXZ(best.center, center) ? each : best));
    const room = Math.min(gap(center, people, CLEARANCE.people), gap(center, doors, CLEARANCE.doors));
    const radius = Math.min(clamp(camp.radius * RADIUS.growth, RADIUS.least, RADIUS.most), room);
    if (radius < RADIUS.least) return [];
    const touched = guarded.filter((point) => distXZ(point, center) < radius + point.clear);
    if (touched.some((point) => claimed.has(point))) return [];
    for (const point of touched) claimed.add(point);
    const wished = Math.max(COUNT.least, Math.ceil(camp.count * COUNT.factor));
    const count = touched.length > 0 ? Math.min(COUNT.nearStory, wished) : wished;
    return [{ ...kin, center, radius, count, offStream: true }];
  });
}
