// Instances lie far out along x, each kind in a band of its own; z tells the copies apart.
// Everything stays below x 131072, where a 32-bit float still resolves a hundredth of a yard.

import { type DungeonDef, dungeonDefs } from './dungeonDefs';

const INSTANCE_SPACE_FROM = 100_000;
const FIRST_DUNGEON_X = 107_250;
const DUNGEON_PITCH = 500;

const instanceBands = [
  { space: 'arena', minX: 100_300, maxX: 100_700 },
  { space: 'fixedLayout', minX: 100_800, maxX: 101_200 },
  { space: 'practicePitch', minX: 101_300, maxX: 101_700 },
  { space: 'battleground', minX: 102_200, maxX: 102_800 },
  { space: 'delve', minX: 103_900, maxX: 106_900 },
  { space: 'dungeon', minX: 107_000, maxX: 112_500 },
  { space: 'rift', minX: 113_900, maxX: 121_200 },
] as const;

export type Space = (typeof instanceBands)[number]['space'] | 'overworld' | 'void';

export function spaceAt(x: number): Space {
  if (!(x > INSTANCE_SPACE_FROM)) return 'overworld';
  return instanceBands.find((band) => x >= band.minX && x < band.maxX)?.space ?? 'void';
}

/** The battleground doesn't count: it is open ground, with the overworld's colliders. */
export function isInstanceSpace(x: number): boolean {
  return x > INSTANCE_SPACE_FROM && spaceAt(x) !== 'battleground';
}

export function dungeonAtX(x: number): DungeonDef | null {
  if (spaceAt(x) !== 'dungeon') return null;
  const index = Math.round((x - FIRST_DUNGEON_X) / DUNGEON_PITCH);
  return Object.values(dungeonDefs).find((dungeon) => dungeon.index === index) ?? null;
}

/** No delve is open yet. */
export function delveAt(_x: number): { id: string; name: string; index: number } | null {
  return null;
}
