// How units leave the world.
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { removeRadiatedAuras } from '../../classes/kits/paladin';
import { clearEntityMarker } from '../../groups/markers';
import { clearTargetsOn } from '../../mobs/evading';
import { despawnPet } from '../../pets/summoning';
import type { WorldContext } from '../worldContext';

/** Also notes where every unit stands before any rule moves it. */
export function updateDespawnDecay(ctx: WorldContext): void {
  for (const entity of ctx.entities.values()) {
    const { pos, prevPos } = entity;
    prevPos.x = pos.x;
    prevPos.y = pos.y;
    prevPos.z = pos.z;
    entity.prevFacing = entity.facing;
    if (entity.overheadEmoteId !== null && ctx.time >= entity.overheadEmoteUntil) {
      entity.overheadEmoteId = null;
      entity.overheadEmoteUntil = 0;
    }
    if (entity.despawnTimer === undefined) continue;
    entity.despawnTimer -= TICK_SECONDS;
    if (entity.despawnTimer > 0) continue;
    if (entity.ownerId !== null) despawnPet(ctx, entity);
    removeEntityIndexes(ctx, entity.id);
  }
}

export function removeEntityIndexes(ctx: WorldContext, id: Id): void {
  clearEntityMarker(ctx, id);
  const entity = ctx.entities.get(id);
  if (!entity) return;
  if (entity.kind === 'player') removeRadiatedAuras(ctx, entity);
  clearTargetsOn(ctx, entity);
  ctx.deedRuntime.encounters.delete(id);
  ctx.deedRuntime.menderTainted.delete(id);
  ctx.brood.delete(entity);
  ctx.grid.remove(entity);
  ctx.playerGrid.remove(entity);
  if (entity.kind === 'object') {
    ctx.riftPortalIds = ctx.riftPortalIds.filter((other) => other !== id);
    ctx.dungeonDoorIds = ctx.dungeonDoorIds.filter((other) => other !== id);
  }
  ctx.entities.delete(id);
}
