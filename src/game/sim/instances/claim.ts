// A free copy is filled for a party, and emptied again.
import type { DungeonObject } from '../../content/instances/dungeonDefs';
import type { DungeonDifficulty, Id } from '../../content/shared/constants';
import type { Point, Pos } from '../../content/shared/geometry';
import { fillPlaceholders } from '../../content/shared/placeholders';
import type { MobTemplate } from '../../content/zones/mob';
import { clearGroundEffects } from '../casting/groundEffects';
import { mobTemplateOf } from '../mobs/templates';
import type { Entity } from '../world/entity';
import { createMob, createObject } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';
import { worldMessages } from '../world/worldMessages';
import { type DungeonInstance, dungeonOf, freeState, instanceAt, placeInCopy } from './copies';
import { rulesOf } from './encounters';
import { instanceMessages } from './messages';
import { applyDungeonMobMechanics, dungeonMobLevel, type ScalingOptions, scaleDungeonMobTemplate } from './scaling';

/** A creature as strong as the copy makes it. It belongs to the copy from now on; the caller puts it into the world. */
export function createCopyMob(
  ctx: WorldContext,
  copy: DungeonInstance,
  template: MobTemplate,
  at: Pos,
  options?: ScalingOptions,
): Entity {
  const { dungeonId, difficulty } = copy;
  const rolled = ctx.rng.int(template.minLevel, template.maxLevel);
  const scaled = scaleDungeonMobTemplate(template, dungeonId, difficulty, options);
  const mob = createMob(ctx.nextId++, scaled, dungeonMobLevel(dungeonId, difficulty, rolled), at);
  applyDungeonMobMechanics(mob, dungeonId, difficulty, options);
  copy.mobIds.push(mob.id);
  return mob;
}

function spawnMob(ctx: WorldContext, copy: DungeonInstance, mobId: string, place: Point): void {
  const template = mobTemplateOf(mobId);
  if (!template) throw new Error(`${copy.dungeonId} wants a creature called ${mobId}`);
  const { x, z } = placeInCopy(copy, place);
  const mob = createCopyMob(ctx, copy, template, ctx.groundPos(x, z));
  // Toward the entrance.
  mob.facing = Math.PI;
  mob.prevFacing = Math.PI;
  ctx.addEntity(mob);
}

function spawnObject(ctx: WorldContext, copy: DungeonInstance, templateId: string, name: string, place: Point): Entity {
  const { x, z } = placeInCopy(copy, place);
  const object = createObject(ctx.nextId++, ctx.groundPos(x, z), templateId, name);
  ctx.addEntity(object);
  copy.objectIds.push(object.id);
  return object;
}

function placeObject(ctx: WorldContext, copy: DungeonInstance, row: DungeonObject): void {
  const object = spawnObject(ctx, copy, row.templateId ?? `ground_${row.itemId}`, row.name, row);
  if (!row.templateId) object.objectItemId = row.itemId;
  object.dungeonId = row.dungeonId ?? null;
  if (row.templateId === 'dungeon_door') ctx.dungeonDoorIds.push(object.id);
}

export function openExit(ctx: WorldContext, copy: DungeonInstance, place: Point): Id {
  const { id, name } = dungeonOf(copy);
  const exit = spawnObject(ctx, copy, 'dungeon_exit', fillPlaceholders(instanceMessages.exitName, { name }), place);
  exit.dungeonId = id;
  return exit.id;
}

export function claimDungeonInstance(
  ctx: WorldContext,
  copy: DungeonInstance,
  partyKey: string,
  difficulty: DungeonDifficulty,
): void {
  Object.assign(copy, freeState(), { partyKey, difficulty, claimedAt: ctx.time });
  const { spawns, objects = [], exitOffset } = dungeonOf(copy);
  for (const spawn of spawns) spawnMob(ctx, copy, spawn.mobId, spawn);
  for (const row of objects) placeObject(ctx, copy, row);
  copy.exitId = openExit(ctx, copy, exitOffset);
  rulesOf(copy)?.onClaim?.(ctx, copy);
}

/** Spirits that wander outside have lost their way back, and their bodies. */
function forgetTheFallen(ctx: WorldContext, claimId: Id): void {
  for (const [key, binding] of ctx.ghostInstanceBindings) {
    if (binding.kind === 'dungeon' && binding.claimId === claimId) ctx.ghostInstanceBindings.delete(key);
  }
  for (const pid of ctx.players.keys()) {
    const unit = ctx.entities.get(pid);
    if (unit?.corpseInstanceId !== claimId) continue;
    unit.corpseInstanceId = null;
    unit.corpsePos = null;
    ctx.notice(pid, worldMessages.corpseGone);
  }
}

export function releaseDungeonInstance(ctx: WorldContext, copy: DungeonInstance): void {
  const { exitId } = copy;
  rulesOf(copy)?.onRelease?.(ctx, copy);
  const isInside = ({ pos }: { pos: Point }) => instanceAt(ctx, pos) === copy;
  for (const entity of ctx.entities.values()) {
    if (entity.kind !== 'player' && entity.ownerId === null && isInside(entity)) ctx.dropEntity(entity.id);
  }
  clearGroundEffects(ctx, (at) => instanceAt(ctx, at) === copy);
  if (exitId !== null) {
    forgetTheFallen(ctx, exitId);
    for (const [key, lock] of ctx.dungeonResetLocks) {
      const isEndless = lock.availableAt === Infinity && lock.claimId === exitId;
      if (isEndless || lock.availableAt <= ctx.time) ctx.dungeonResetLocks.delete(key);
    }
  }
  Object.assign(copy, freeState());
}
