// Instances lie far out along x, each kind in a band of its own; z tells the copies apart.
// Everything stays below x 131072, where a 32-bit float still resolves a hundredth of a yard.

import type { Point } from '../shared/geometry';
import type { Bounds } from '../zones/zoneDef';
import { type DelveDef, delveList } from './delves/delveDefs';
import { type DungeonDef, dungeonDefs } from './dungeonDefs';

export const INSTANCE_SPACE_FROM = 100_000;

/** A lattice of origins: columns along x, rows along z. */
interface InstanceBand {
  space: string;
  minX: number;
  maxX: number;
  firstX: number;
  columns: number;
  columnPitch: number;
  rows: number;
  rowPitch: number;
  /** What may stand about an origin. */
  extent: Bounds;
}

const square = (half: number): Bounds => ({ minX: -half, maxX: half, minZ: -half, maxZ: half });
const across = (half: number, minZ: number, maxZ: number): Bounds => ({ minX: -half, maxX: half, minZ, maxZ });

// biome-ignore format: a table
export const instanceBands = [
  { space: 'arena', minX: 100_300, maxX: 100_700, firstX: 100_500, columns: 1, columnPitch: 0, rows: 16, rowPitch: 400, extent: across(34, -30, 36) },
  { space: 'fixedLayout', minX: 100_800, maxX: 101_200, firstX: 101_000, columns: 1, columnPitch: 0, rows: 8, rowPitch: 400, extent: square(46) },
  { space: 'practicePitch', minX: 101_300, maxX: 101_700, firstX: 101_500, columns: 1, columnPitch: 0, rows: 8, rowPitch: 400, extent: across(60, -45, 45) },
  { space: 'battleground', minX: 102_200, maxX: 102_800, firstX: 102_500, columns: 1, columnPitch: 0, rows: 4, rowPitch: 600, extent: across(50, -140, 140) },
  { space: 'delve', minX: 103_900, maxX: 106_900, firstX: 104_200, columns: 5, columnPitch: 600, rows: 24, rowPitch: 1600, extent: across(40, -10, 900) },
  { space: 'dungeon', minX: 107_000, maxX: 112_500, firstX: 107_250, columns: 11, columnPitch: 500, rows: 24, rowPitch: 800, extent: across(232, -31, 249) },
  /** A column for each run, a row for each of its floors. */
  { space: 'rift', minX: 113_900, maxX: 121_200, firstX: 114_000, columns: 48, columnPitch: 150, rows: 8, rowPitch: 400, extent: across(40, -160, 160) },
] as const satisfies InstanceBand[];

export type InstanceSpace = (typeof instanceBands)[number]['space'];
export type Space = InstanceSpace | 'overworld' | 'void';

const bandOf = Object.fromEntries(instanceBands.map((band) => [band.space, band])) as Record<
  InstanceSpace,
  InstanceBand
>;
const dungeonBand = bandOf.dungeon;
/** Copies of each dungeon. */
export const DUNGEON_SLOTS = dungeonBand.rows;
/** A copy begins this far before its origin. */
const BEFORE_ORIGIN = 40; // yards

export function spaceAt(x: number): Space {
  if (!(x > INSTANCE_SPACE_FROM)) return 'overworld';
  for (const band of instanceBands) if (x >= band.minX && x < band.maxX) return band.space;
  return 'void';
}

export const isInstanceSpace = (x: number): boolean => x > INSTANCE_SPACE_FROM;

export function instanceOrigin(space: InstanceSpace, column: number, row: number): Point {
  const { firstX, columnPitch, rowPitch } = bandOf[space];
  return { x: firstX + columnPitch * column, z: rowPitch * row };
}

export const dungeonInstanceOrigin = (index: number, slot: number): Point => instanceOrigin('dungeon', index, slot);

export const dungeonsByIndex: readonly DungeonDef[] = Object.values(dungeonDefs).sort((a, b) => a.index - b.index);
const byColumn: (DungeonDef | undefined)[] = [];
for (const dungeon of dungeonsByIndex) byColumn[dungeon.index] = dungeon;

export function dungeonAtX(x: number): DungeonDef | null {
  if (spaceAt(x) !== 'dungeon') return null;
  return byColumn[Math.round((x - dungeonBand.firstX) / dungeonBand.columnPitch)] ?? null;
}

/** Where one must go to get from one place to another: what lies in a dungeon is reached by its door. */
export function wayTo(goal: Point, from: Point): Point {
  const dungeon = dungeonAtX(goal.x);
  return dungeon && dungeonAtX(from.x) !== dungeon ? dungeon.doorPos : goal;
}

export const dungeonSlotAt = (z: number): number => Math.floor((z + BEFORE_ORIGIN) / dungeonBand.rowPitch);

const delveBand = bandOf.delve;
/** Runs of one delve that can be at once. */
export const DELVE_SLOTS = delveBand.rows;

export function delveDefAt(x: number): DelveDef | null {
  if (spaceAt(x) !== 'delve') return null;
  return delveList[Math.round((x - delveBand.firstX) / delveBand.columnPitch)] ?? null;
}

export const delveSlotOrigin = (index: number, slot: number): Point => instanceOrigin('delve', index, slot);
export const delveSlotAt = (z: number): number => Math.floor((z + BEFORE_ORIGIN) / delveBand.rowPitch);

const riftBand = bandOf.rift;
/** Runs that can be at once. */
export const RIFT_SLOTS = riftBand.columns;

/** The run whose column of floors holds an x. */
export function riftSlotAt(x: number): number | null {
  const slot = Math.round((x - riftBand.firstX) / riftBand.columnPitch);
  return spaceAt(x) === 'rift' && slot >= 0 && slot < RIFT_SLOTS ? slot : null;
}
