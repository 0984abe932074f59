import type { CollisionShape } from '../shared/geometry';
import { clamp } from '../shared/numbers';
import type { Placement } from '../zones/assembly';

/** Yards, for a model of which its author doesn't say how much room it takes. */
export const autoCollideRadius = (scale: number): number => clamp(0.8 * scale, 0.3, 8);

/** 0 where one walks through it. */
export const placementRadius = ({ collide, collideRadius, scale }: Placement): number =>
  collide ? (collideRadius ?? autoCollideRadius(scale)) : 0;

/** A round wall each, however high the model may be. */
export function placementColliders(placements: readonly Placement[] = []): CollisionShape[] {
  return placements
    .filter(({ collide }) => collide)
    .map((placement) => ({ type: 'circle', x: placement.x, z: placement.z, r: placementRadius(placement) }));
}
