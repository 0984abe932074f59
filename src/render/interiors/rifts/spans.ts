// Where something can reach from wall to wall over a floor, however it was laid this time.

import type { HallLayout } from '../../../game/content/instances/rooms';
import type { Point } from '../../../game/content/shared/geometry';
import { clamp } from '../../../game/content/shared/numbers';
import { WALL_FACE } from '../halls';

/** Half of the way from wall to wall. Every outline is the same on both sides. */
export function halfWidthAt({ shellPolygon, wallX, zMin, zMax }: HallLayout, at: number): number {
  if (!shellPolygon) return wallX;
  const z = clamp(at, zMin, zMax);
  let half = 0;
  for (const [k, a] of shellPolygon.entries()) {
    const b = shellPolygon[(k + 1) % shellPolygon.length];
    if (a.x <= 0 || b.x <= 0 || a.z === b.z) continue;
    const share = (z - a.z) / (b.z - a.z);
    if (share >= 0 && share <= 1) half = Math.max(half, a.x + (b.x - a.x) * share);
  }
  return half;
}

export interface Span {
  z: number;
  half: number;
}

/** About every so many yards from the way in to the dais, between the walls that reach into the hall. */
export function spansOf(layout: HallLayout, every: number, first = 12): Span[] {
  const { zMin, dais, stubs } = layout;
  const spans: Span[] = [];
  for (let z = zMin + first; z < dais.z + dais.r / 2; z += every) {
    const isFree = (at: number) => stubs.every((stub) => Math.abs(at - stub.z) > stub.hd + 1.5);
    const free = [0, 3, -3, 6, -6].map((aside) => z + aside).find(isFree);
    if (free !== undefined) spans.push({ z: free, half: halfWidthAt(layout, free) });
  }
  return spans;
}

/** The face of a wall at a z, on the side of smaller (-1) or larger x (1), and the way that it looks. */
export function wallAt(layout: HallLayout, side: number, z: number): Point & { yaw: number } {
  const half = halfWidthAt(layout, z);
  const slope = (halfWidthAt(layout, z + 1) - halfWidthAt(layout, z - 1)) / 2;
  const yaw = Math.atan2(-side, slope);
  return { x: side * half + WALL_FACE * Math.sin(yaw), z: z + WALL_FACE * Math.cos(yaw), yaw };
}
