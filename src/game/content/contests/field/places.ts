// Where things are on Thornhollow Fields, from its middle. What stands here for Crimson stands for Azure turned by half.
import type { Point } from '../../shared/geometry';
import type { Bounds } from '../../zones/zoneDef';
import type { FieldTeam } from '../battleground';

// Yards.
export const BG_FIELD_HALF_X = 50;
export const BG_FIELD_HALF_Z = 140;

/** The same spot for the other team; a rotation turns with it. */
export function turned<T extends Point>(spot: T): T {
  const twin = { ...spot, x: -spot.x || 0, z: -spot.z || 0 };
  if ('rot' in twin && typeof twin.rot === 'number') twin.rot += Math.PI;
  return twin;
}

export const bothSides = <T extends Point>(half: readonly T[]): T[] => half.flatMap((spot) => [spot, turned(spot)]);

export interface FieldBase {
  readonly team: FieldTeam;
  readonly flag: Point;
  readonly spawns: readonly Point[];
  readonly banner: Point;
}
/** A rectangle by its middle and half its sides. */
export interface FieldYard extends Point {
  readonly hw: number;
  readonly hd: number;
}

// biome-ignore format: a table
export const bgFieldTeams: readonly [FieldBase, FieldBase] = [
  {
    team: 0,
    flag: { x: 0, z: -118 },
    spawns: [{ x: -7, z: -117 }, { x: 0, z: -113 }, { x: 7, z: -117 }, { x: -3.5, z: -114.5 }, { x: 3.5, z: -114.5 }],
    banner: { x: 0, z: -126 },
  },
  {
    team: 1,
    flag: { x: 0, z: 118 },
    spawns: [{ x: 7, z: 117 }, { x: 0, z: 113 }, { x: -7, z: 117 }, { x: 3.5, z: 114.5 }, { x: -3.5, z: 114.5 }],
    banner: { x: 0, z: 126 },
  },
];

/** Their graveyards, by team. */
export const bgFieldYards: readonly [FieldYard, FieldYard] = [
  { x: 33, z: -130, hw: 9, hd: 6 },
  { x: -33, z: 130, hw: 9, hd: 6 },
];

/** The keeps, by team: whoever waits for the battle waits inside. */
export const bgFieldKeeps: readonly [FieldYard, FieldYard] = [
  { x: 0, z: -124, hw: 18, hd: 16 },
  { x: 0, z: 124, hw: 18, hd: 16 },
];

/** Where runes of speed lie. */
export const bgFieldPoints: readonly Point[] = [
  { x: 0, z: -91 },
  { x: 0, z: 91 },
  { x: -38, z: 0 },
  { x: 38, z: 0 },
];

/** Where those for battle or defence do. */
export const bgFieldPointPair: readonly Point[] = [
  { x: 13, z: -48 },
  { x: -13, z: 48 },
];

/** The gate of each keep toward the field, by team. */
export const bgFieldGates: readonly Point[] = bothSides([{ x: 0, z: -108 }]);
export const BG_GATE_WIDTH = 10; // yards

export interface FieldRegion extends Bounds {
  name: string;
}

// biome-ignore format: a table
/** The first that holds a point names it. */
export const bgFieldRegions: readonly FieldRegion[] = [
  { name: 'Crimson Keep', minX: -18, minZ: -140, maxX: 18, maxZ: -108 },
  { name: 'Azure Keep', minX: -18, minZ: 108, maxX: 18, maxZ: 140 },
  { name: 'The Ruin Courtyard', minX: -50, minZ: -56, maxX: 50, maxZ: 56 },
  { name: 'Crimson Field', minX: -50, minZ: -108, maxX: 50, maxZ: -56 },
  { name: 'Azure Field', minX: -50, minZ: 56, maxX: 50, maxZ: 108 },
  { name: 'Thornhollow Fields', minX: -50, minZ: -140, maxX: 50, maxZ: 140 },
];
