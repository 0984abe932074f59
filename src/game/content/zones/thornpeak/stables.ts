// The riding school. It stands out in the Galecrest, but its people, horses and lesson belong to the peaks.

import type { Point } from '../../shared/geometry';
import { pointAtBearing } from '../../towns/plan';
import type { FenceProp, JumpKind, RaceJump } from '../assembly';
import type { Bounds } from '../zoneDef';

export const STABLE_HORSE_ID = 'stable_horse';

/** The course lies south of the divider; north of it are the yard and, from `pastureMinX` on, the pasture. */
export const paddock = {
  minX: 330,
  maxX: 426,
  minZ: 546,
  maxZ: 606,
  dividerZ: 588,
  pastureMinX: 380,
  entrance: { minX: 360, maxX: 370 },
  height: 6,
} as const;

const { minX, maxX, minZ, maxZ, dividerZ, pastureMinX, entrance } = paddock;
const FENCE_CLEARANCE = 2; // yards

/** Where the horses graze. */
export const pasture: Bounds = {
  minX: pastureMinX + FENCE_CLEARANCE,
  maxX: maxX - FENCE_CLEARANCE,
  minZ: dividerZ + FENCE_CLEARANCE,
  maxZ: maxZ - FENCE_CLEARANCE,
};

export const paddockFences: FenceProp[] = [
  { x1: minX, z1: minZ, x2: minX, z2: dividerZ },
  { x1: minX, z1: minZ, x2: maxX, z2: minZ },
  { x1: maxX, z1: minZ, x2: maxX, z2: maxZ },
  { x1: pastureMinX, z1: maxZ, x2: maxX, z2: maxZ },
  { x1: pastureMinX, z1: dividerZ, x2: pastureMinX, z2: maxZ },
  { x1: minX, z1: dividerZ, x2: entrance.minX, z2: dividerZ },
  { x1: entrance.maxX, z1: dividerZ, x2: maxX, z2: dividerZ },
];

/** In yards. */
export const jumpKinds: Record<JumpKind, { width: number; depth: number; maxHeight: number }> = {
  vertical: { width: 7.5, depth: 0.8, maxHeight: 1.7 },
  oxer: { width: 8, depth: 1.8, maxHeight: 1.85 },
};

const oval = { x: 378, z: 567, halfX: 36, halfZ: 15 };

/** A point of the riding line and the way one rides through it; `turn` is in radians from the line's north end. */
export function coursePoint(turn: number): Point & { dir: number } {
  const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
  return {
    x: oval.x + oval.halfX * sin,
    z: oval.z + oval.halfZ * cos,
    dir: Math.atan2(oval.halfX * cos, -oval.halfZ * sin),
  };
}

/** One at every eighth of the lap; the arch stands in for the last. */
const jumps = Array.from(
  { length: 7 },
  (_, index): RaceJump => ({
    ...coursePoint(((index + 1) * Math.PI) / 4),
    kind: index % 2 ? 'oxer' : 'vertical',
  }),
);

export const raceCourse = {
  arch: { x: 390, z: oval.z + oval.halfZ, dir: Math.PI / 2 },
  archHalfWidth: 5,
  jumps,
  jumpHalfWidth: jumpKinds.oxer.width / 2 + 0.35,
  timeLimitSeconds: 20,
};

const RUN_UP = 8; // yards before the arch

/** Where a lesson begins and a race starts. */
export const raceStart: Point = pointAtBearing(raceCourse.arch, raceCourse.arch.dir, -RUN_UP);
