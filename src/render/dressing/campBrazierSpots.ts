// Whoever camps keeps a fire. Where the content has lit none for him, he gets a brazier: under its legs grass may grow.

import { decorModels } from '../../game/content/models/decor';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { hash01 } from '../../game/content/shared/noise';
import type { Steps } from '../../game/content/shared/steps';
import { floorHeight } from '../../game/content/terrain/height';
import { roadDistance } from '../../game/content/terrain/roads';
import { currentWaterLevel } from '../../game/content/terrain/water';
import type { PlacedDecor } from '../../game/content/towns/placedDecor';
import { mobTemplates } from '../../game/content/zones/allMobs';
import type { SpawnCamp } from '../../game/content/zones/mob';
import { isBlocked } from '../../game/sim/movement/colliders';

const FIRE_KEEPERS = new Set(['humanoid', 'troll', 'ogre', 'burrower']);
const SEARCH_RADII = [3, 6, 9]; // yards
const ROAD_CLEARANCE = 4;
/** A fire this near is the camp's own. */
const SHARED_WITHIN = 20;

/** Off the road where that can be, else as far from it as can be. */
function freeSpotNear(centre: Point, seed: number): Point | undefined {
  const ring = (radius: number) =>
    Array.from({ length: 8 }, (_, k) => ({
      x: centre.x + radius * Math.sin((k * Math.PI) / 4),
      z: centre.z + radius * Math.cos((k * Math.PI) / 4),
    }));
  let [best, clearance]: [Point | undefined, number] = [undefined, -1];
  for (const spot of [centre, ...SEARCH_RADII.flatMap(ring)]) {
    const fromRoad = roadDistance(spot.x, spot.z);
    if (fromRoad <= clearance || isBlocked(seed, spot.x, spot.z, 1)) continue;
    [best, clearance] = [spot, fromRoad];
    if (clearance >= ROAD_CLEARANCE) break;
  }
  return best;
}

export function* campBrazierSpots(
  camps: readonly SpawnCamp[],
  decor: readonly PlacedDecor[],
  seed: number,
): Steps<PlacedDecor[]> {
  const fires = decor.filter(({ key }) => decorModels[key].fire);
  const given = fires.length;
  for (const { mobId, center, count } of camps) {
    if (count < 2 || !FIRE_KEEPERS.has(mobTemplates[mobId]?.family)) continue;
    const spot = fires.some((fire) => distXZ(fire, center) < SHARED_WITHIN) ? undefined : freeSpotNear(center, seed);
    yield;
    if (!spot) continue;
    const y = floorHeight(spot.x, spot.z, seed);
    const rot = 2 * Math.PI * hash01(spot.x, spot.z, seed + 33);
    if (y > currentWaterLevel() + 0.3) fires.push({ ...spot, y, key: 'brazier', rot, scale: 1, drop: 0 });
  }
  return fires.slice(given);
}
