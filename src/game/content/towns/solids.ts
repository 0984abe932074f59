// From the bodies of a model, in its own frame, to shapes that stand in the world.

import type { DecorBody } from '../models/decor/decorModel';
import type { CollisionShape, Point, Pos } from '../shared/geometry';
import { type Lot, lotContainsPoint } from './buildings';
import { rotateOffset } from './plan';

const ROOF_SHARE = 0.4; // of a building's height

interface Stance extends Pos {
  rot: number;
  scale: number;
}

export function box({ x, z }: Point, width: number, depth: number, rot: number, cameraTopY: number): CollisionShape {
  return { type: 'obb', x, z, hw: width / 2, hd: depth / 2, rot, cameraTopY };
}

export function climbable(shape: CollisionShape, top: number): CollisionShape {
  return { ...shape, moveTopY: top, standable: true, cameraTopY: top };
}

/** A building's walls, and a roof that falls from its ridge to both sides. */
export function roofed(lot: Lot, ridge: number, height: number): CollisionShape {
  const roof = height * ROOF_SHARE;
  return {
    ...climbable(box(lot, lot.w, lot.d, lot.rot, ridge), ridge),
    topSlope: { kind: 'ridge', axis: 'x', pitch: roof / (lot.d / 2), eaveY: ridge - roof },
  };
}

export function standingBody(body: DecorBody, stance: Stance, height: number): CollisionShape {
  const { y, rot, scale } = stance;
  const centre = rotateOffset(stance, rot, (body.x ?? 0) * scale, (body.z ?? 0) * scale);
  const cameraTopY = y + height * scale;
  const shape: CollisionShape =
    'r' in body
      ? { type: 'circle', ...centre, r: body.r * scale, cameraTopY }
      : box(centre, 2 * body.hw * scale, 2 * body.hd * scale, rot, cameraTopY);
  return body.top === undefined ? shape : climbable(shape, y + body.top * scale);
}

export const reachOf = (shape: CollisionShape): number =>
  shape.type === 'circle' ? shape.r : Math.hypot(shape.hw, shape.hd);

/** Whether a small circle touches it. */
export const touches = (shape: CollisionShape, x: number, z: number, radius: number): boolean =>
  shape.type === 'circle'
    ? Math.hypot(x - shape.x, z - shape.z) < shape.r + radius
    : lotContainsPoint({ ...shape, w: 2 * shape.hw, d: 2 * shape.hd }, x, z, radius);
