// Filling the world with its content, and bringing back what has left it.

import { hasCustomTopology } from '../../../content/activeWorld';
import { dungeonDefs } from '../../../content/instances/dungeonDefs';
import { TICK_SECONDS, TIMER_EPSILON } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { currentWaterLevel } from '../../../content/terrain/water';
import { STILTS } from '../../../content/towns/placedDecor';
import { escortDefs, npcDefs } from '../../../content/zones/allZones';
import type { NpcDef } from '../../../content/zones/npcDef';
import { worldBossList } from '../../../content/zones/worldBosses';
import { seedHouseListings } from '../../economy/market';
import { mobTemplateOf } from '../../mobs/templates';
import { findSafePos } from '../../movement/paths';
import { placeEscorts } from '../../quests/escorts';
import type { Entity } from '../entity';
import type { WorldContext } from '../worldContext';
import { spawnCamp } from './camps';
import { createEntity, createMob, createObject } from './units';

/** The healer waits beside the spot where spirits arrive, not on it. */
const HEALER_OFFSET = { x: 0, z: 3 };

export function spawnContent(ctx: WorldContext): void {
  const { camps, npcs, groundObjects, props, services } = ctx.worldContent;
  const keptFree = ctx.rules.clearings(ctx);
  for (const camp of camps) spawnCamp(ctx, camp, keptFree);
  for (const def of Object.values(npcs ?? {})) if (!def.dynamic) spawnNpc(ctx, def, def.pos);
  for (const { x, z } of services.graveyards) {
    spawnNpc(ctx, npcDefs.spirit_healer, findSafePos(ctx, x + HEALER_OFFSET.x, z + HEALER_OFFSET.z, -Infinity));
  }
  for (const { itemId, name, positions } of groundObjects) {
    for (const at of positions) {
      const object = spawnObject(ctx, `ground_${itemId}`, name, at);
      object.objectItemId = itemId;
      if (props.mudHuts.some(([x, z]) => x === at.x && z === at.z)) raiseToHutFloor(object);
    }
  }
  for (const at of services.mailboxes) ctx.postOffice.mailboxIds.push(spawnObject(ctx, 'mailbox', 'Mailbox', at).id);
  seedHouseListings(ctx);
  for (const board of services.noticeboards) {
    turn(spawnObject(ctx, board.templateId, board.name, board, board.entityId), board.rotation);
  }
  if (hasCustomTopology(ctx.worldContent)) return;

  for (const dungeon of Object.values(dungeonDefs)) {
    if (dungeon.overworldDoor === false) continue;
    const door = spawnObject(ctx, 'dungeon_door', dungeon.name, dungeon.doorPos);
    door.dungeonId = dungeon.id;
    ctx.dungeonDoorIds.push(door.id);
  }
  placeEscorts(ctx, Object.values(escortDefs));
  ctx.worldBossEntityIds = worldBossList.map(() => null);
  ctx.worldBossNextAt = worldBossList.map((boss) => boss.firstAfterSeconds);
}

/** A hut in the shallows stands on stilts. */
function raiseToHutFloor({ pos, prevPos }: Entity): void {
  pos.y = Math.max(pos.y, currentWaterLevel() + STILTS);
  prevPos.y = pos.y;
}

function turn(unit: Entity, facing: number): void {
  unit.facing = facing;
  unit.prevFacing = facing;
}

const NPC_LEVEL = 10;
const NPC_HEALTH = 500;

export function spawnNpc(ctx: WorldContext, def: NpcDef, at: Point): Entity {
  const npc = createEntity(ctx.nextId++, ctx.groundPos(at.x, at.z));
  npc.kind = 'npc';
  npc.templateId = def.id;
  npc.name = def.name;
  npc.level = NPC_LEVEL;
  npc.maxHp = NPC_HEALTH;
  npc.hp = NPC_HEALTH;
  npc.color = def.color;
  npc.questIds = [...def.questIds];
  npc.vendorItems = [...(def.vendorItems ?? [])];
  if (def.devVendor) npc.devVendor = true;
  if (def.banker) ctx.bankerIds.push(npc.id);
  if (def.market) ctx.market.merchantIds.push(npc.id);
  turn(npc, def.facing);
  ctx.addEntity(npc);
  return npc;
}

function spawnObject(ctx: WorldContext, templateId: string, name: string, at: Point, id = ctx.nextId++): Entity {
  const object = createObject(id, ctx.groundPos(at.x, at.z), templateId, name);
  ctx.addEntity(object);
  return object;
}

/** A camp's creature that was led away, not killed, is replaced by a new one. */
export function updatePendingMobRespawns(ctx: WorldContext): void {
  const pending = ctx.pendingMobRespawns;
  for (let index = pending.length - 1; index >= 0; index--) {
    const entry = pending[index];
    entry.timer -= TICK_SECONDS;
    if (entry.timer > TIMER_EPSILON) continue;
    pending.splice(index, 1);
    const template = mobTemplateOf(entry.templateId, ctx.kal7RuntimeMobTemplates);
    if (!template) continue;
    const mob = createMob(ctx.nextId++, template, entry.level, entry.pos);
    mob.dungeonId = entry.dungeonId;
    mob.wanderRadius = entry.wanderRadius ?? 0;
    turn(mob, entry.facing);
    ctx.addEntity(mob);
  }
}

export function updateWorldBosses(ctx: WorldContext): void {
  for (let slot = 0; slot < ctx.worldBossNextAt.length; slot++) {
    let boss: Entity | undefined = ctx.entities.get(ctx.worldBossEntityIds[slot] ?? 0);
    if (boss?.dead && boss.corpseTimer <= 0) {
      for (const id of [...boss.summonedIds, boss.id]) ctx.dropEntity(id);
      boss = undefined;
    }
    if (ctx.time >= ctx.worldBossNextAt[slot]) {
      const { mobId, pos, intervalSeconds } = worldBossList[slot];
      ctx.worldBossNextAt[slot] += intervalSeconds;
      boss ??= spawnCamp(ctx, { mobId, center: pos, radius: 0, count: 1 })[0];
    }
    ctx.worldBossEntityIds[slot] = boss?.id ?? null;
  }
}

/** Far camps sleep. The dead don't: their clocks must run for them to come back. */
export function shouldSkipIdleMobTick(ctx: WorldContext, mob: Entity): boolean {
  const radius = ctx.cfg.idleMobTickRadius ?? 0;
  if (radius <= 0 || mob.aiState !== 'idle' || mob.dead || mob.inCombat) return false;
  return mob.ownerId === null && mob.auras.length === 0 && !ctx.playerGrid.hasInRadius(mob.pos.x, mob.pos.z, radius);
}
