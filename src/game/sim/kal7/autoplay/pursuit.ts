import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';

const GAIN = 0.05; // yards that count as progress
const LEAST_STEP = 0.01;
const GIVE_UP_AFTER = 40; // ticks

export interface Kal7Pursuit {
  targetId: Id;
  lastX: number;
  lastZ: number;
  stalledTicks: number;
  bestDistanceToTarget?: number;
}

/** Whether a chase still gets anywhere. */
export function trackKal7Pursuit(
  previous: Kal7Pursuit | undefined,
  targetId: Id,
  pos: Point,
  distance: number,
): { pursuit: Kal7Pursuit; stalled: boolean } {
  const known = previous?.targetId === targetId ? previous : undefined;
  const best = known?.bestDistanceToTarget;
  const gains = Number.isFinite(distance)
    ? best === undefined || distance < best - GAIN
    : known !== undefined && distXZ({ x: known.lastX, z: known.lastZ }, pos) >= LEAST_STEP;
  const stalledTicks = !known || gains ? 0 : known.stalledTicks + 1;
  const pursuit: Kal7Pursuit = {
    targetId,
    lastX: pos.x,
    lastZ: pos.z,
    stalledTicks,
    ...(Number.isFinite(distance) && { bestDistanceToTarget: Math.min(best ?? Infinity, distance) }),
  };
  return { pursuit, stalled: stalledTicks >= GIVE_UP_AFTER };
}
