// What stands in a delve's way besides its walls, and only for a while: doors, chests, graves.
import type { CollisionShape, Point } from '../../shared/geometry';
import type { DelveObjectKind } from './delveModules';

/** Where it stands in the world. */
export interface DelveSolid extends Point {
  kind: DelveObjectKind;
}

const chest = { r: 0.9, height: 1.2 };

const circles: Partial<Record<DelveObjectKind, { r: number; height: number }>> = {
  reward_chest: chest,
  locked_chest: chest,
  drowned_reliquary: { r: 1.3, height: 2.2 },
  cracked_grave: { r: 1.1, height: 0.8 },
  destructible_wall: { r: 2, height: 4 },
};
/** From wall to wall. */
const DOOR = { hw: 24, hd: 1.2 };

/** Null for what one steps on or reaches past. */
export function delveSolidShape({ kind, x, z }: DelveSolid): CollisionShape | null {
  if (kind === 'locked_door') return { type: 'obb', x, z, rot: 0, ...DOOR };
  const round = circles[kind];
  return round ? { type: 'circle', x, z, r: round.r, cameraTopY: round.height } : null;
}
