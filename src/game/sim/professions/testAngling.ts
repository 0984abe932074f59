// For tests and stories that fish.
import { DEFAULT_SEED } from '../../content/shared/constants';
import { angleToward, type Point } from '../../content/shared/geometry';
import { groundHeight } from '../../content/terrain/height';
import { currentWaterLevel } from '../../content/terrain/water';
import { isSteepGround } from '../movement/ground';
import { run } from '../world/testWorld';
import type { World } from '../world/world';
import type { WorldEvent } from '../world/worldEvent';
import { findWaterPoint } from './waterPoint';

const BEARINGS = 24;

/** Dry and level ground on a lake's shore from which a line reaches the water. */
export function fishingPlaceAt(
  lake: Point & { radius: number },
  suits: (place: Point) => boolean = () => true,
): (Point & { facing: number }) | undefined {
  for (let out = 3; out < 2 * lake.radius + 14; out++) {
    for (let bearing = 0; bearing < BEARINGS; bearing++) {
      const angle = (2 * Math.PI * bearing) / BEARINGS;
      const place = { x: lake.x + Math.sin(angle) * out, z: lake.z + Math.cos(angle) * out };
      const dry = groundHeight(place.x, place.z, DEFAULT_SEED) > currentWaterLevel();
      if (!dry || isSteepGround(DEFAULT_SEED, place.x, place.z)) continue;
      const facing = angleToward(place, lake);
      if (findWaterPoint({ x: 0, y: 0, z: 0 }, place, facing, DEFAULT_SEED) && suits(place))
        return { ...place, facing };
    }
  }
  return undefined;
}

/** Casts, waits for the bite and reels in. */
export function landOne(world: World, rodId: string): WorldEvent[] {
  world.useItem(rodId);
  run(world, 15, () => world.player.fishReelDeadlineTick > 0);
  world.useItem(rodId);
  return world.tick();
}
