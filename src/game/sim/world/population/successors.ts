import { isInstanceSpace } from '../../../content/instances/space';
import type { Entity } from '../entity';
import type { WorldContext } from '../worldContext';

/** The camp has a new one after this long. */
const SUCCESSOR_AFTER = 60; // seconds

/** For a creature that leaves its camp in another way than by dying. One that never had a camp has none. */
export function sendSuccessor(ctx: WorldContext, mob: Entity): void {
  const { templateId, template, level, spawnPos, facing, dungeonId, wanderRadius, respawnTimer } = mob;
  const isPassing = mob.summonedAdd || mob.runScoped || mob.devSpawnOwnerId !== undefined || mob.ownerId !== null;
  if (isPassing || mob.escortId !== undefined || template?.worldBoss || isInstanceSpace(spawnPos.x)) return;
  // One that lies dead had to wait for longer, perhaps.
  const timer = Math.max(SUCCESSOR_AFTER, respawnTimer);
  ctx.pendingMobRespawns.push({ templateId, level, pos: { ...spawnPos }, facing, dungeonId, wanderRadius, timer });
}
