// Where blows are about to fall, as a player sees it: circles on the ground, and what great creatures draw breath for.

import type { Id } from '../../../src/game/content/shared/constants';
import { angleToward, distXZ, type Point, wrapAngle } from '../../../src/game/content/shared/geometry';
import { clamp } from '../../../src/game/content/shared/numbers';
import type { Entity } from '../../../src/game/sim/world/entity';

/** Round a point, or only on one side of it. Times are the world's. */
export interface ComingBlow extends Point {
  reach: number;
  side?: { facing: number; halfArc: number };
  /** From when it can be seen. */
  since: number;
  until: number;
  sourceId?: Id;
  /** Whom it spares, though he stands there. */
  sparedId?: Id | null;
}

/** So far beyond its rim one feels safe, in yards. */
const CLEARANCE = 0.8;

/** How far it is from there to the nearest point that the blow doesn't reach. Outside it is less than nothing. */
export function wayOut(blow: ComingBlow, point: Point): number {
  const out = distXZ(blow, point);
  const ahead = blow.reach - out;
  if (!blow.side) return ahead;
  const within = blow.side.halfArc - Math.abs(wrapAngle(angleToward(blow, point) - blow.side.facing));
  return Math.min(ahead, out * Math.sin(clamp(within, -Math.PI / 2, Math.PI / 2)));
}

export const isWithin = (blow: ComingBlow, point: Point): boolean => wayOut(blow, point) > -CLEARANCE;

/** Breaths and great casts, for as long as they are under way. */
export function castBlow({ id, pos, facing, template, ...foe }: Entity, time: number): ComingBlow | null {
  const { castingAbility, castTotal, castRemaining } = foe;
  const { breathCone, bigCast } = template ?? {};
  if (!castingAbility) return null;
  const cast = {
    x: pos.x,
    z: pos.z,
    sourceId: id,
    since: time - castTotal + castRemaining,
    until: time + castRemaining,
  };
  if (castingAbility === bigCast?.castId) return { ...cast, reach: bigCast.radius };
  if (castingAbility !== breathCone?.castId) return null;
  return { ...cast, reach: breathCone.range, side: { facing, halfArc: (breathCone.arcDeg * Math.PI) / 360 } };
}
