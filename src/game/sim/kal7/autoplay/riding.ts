// Whoever is walked a long way rides it, if he can.
import { distXZ, type Point } from '../../../content/shared/geometry';
import { isMountBlocked, ownsMount, summonMount } from '../../riding/mounts';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';

/** Any nearer, and he is there before he sits. */
const WORTH_RIDING = 60; // yards

/** Answers whether he stands and waits for his mount. It refuses nothing aloud: he hasn't asked for one. */
export function callKal7Mount(ctx: WorldContext, unit: Entity, record: PlayerRecord, goal: Point): boolean {
  if (unit.mountKey) return false;
  if (unit.mountCastRemaining > 0) return true;
  if (unit.inCombat || distXZ(unit.pos, goal) <= WORTH_RIDING) return false;
  const mount = ctx.rules.chosenMount(record);
  if (!mount || !record.ridingTrained || !ownsMount(record, mount) || isMountBlocked(ctx, unit)) return false;
  return summonMount(ctx, unit.id, mount);
}
