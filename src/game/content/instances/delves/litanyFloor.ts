// The ground of the flooded rooms. One wades through shallow water and sinks to the hips in deep; islands stand out of
// both, with sides gentle enough to climb.
import { smoothstep } from '../../shared/numbers';
import type { LitanyRoomLayout } from './litanyRooms';

/** Yards over the room's floor, as all below. */
export const BLACKWATER_LEVEL = -0.17;
export const ISLAND_TOP = 0.12;
const BEDS = {
  shallow: { depth: 0.42, bank: 1.4 },
  deep: { depth: 1.05, bank: 2 },
} as const;
const ISLAND_SLOPE = 1.2;

export function litanyFloorAt(
  { hazards, islands }: Pick<LitanyRoomLayout, 'hazards' | 'islands'>,
  x: number,
  z: number,
): number {
  let floor = 0;
  for (const pool of hazards) {
    const { rx = pool.r, rz = pool.r } = pool;
    const out = Math.hypot((x - pool.x) / rx, (z - pool.z) / rz);
    if (out >= 1) continue;
    const { depth, bank } = BEDS[pool.tier ?? 'deep'];
    floor = Math.min(floor, -depth * smoothstep(0, bank, (1 - out) * Math.min(rx, rz)));
  }
  for (const island of islands) {
    const beside = Math.max(0, Math.abs(x - island.x) - island.hw, Math.abs(z - island.z) - island.hd);
    floor = Math.max(floor, ISLAND_TOP - ISLAND_SLOPE * beside);
  }
  return floor;
}
