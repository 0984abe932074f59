// Creatures and players made out of nothing. Each is marked as its maker's, and goes when he does.

import type { Id, PlayerClass } from '../../content/shared/constants';
import { clamp, MAX_LEVEL } from '../../content/shared/formulas';
import type { Point } from '../../content/shared/geometry';
import { dropThreatAndCombat } from '../combat/engagement';
import { clearTargetsOn } from '../mobs/evading';
import { mobTemplateOf } from '../mobs/templates';
import { placeOnGround } from '../movement/ground';
import type { Entity } from '../world/entity';
import { addPlayer, removePlayer, setPlayerLevel } from '../world/population/players';
import { createMob } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';

const DEV_SPAWN_CAP = 20;
const ROW_WIDTH = 5;
const FIRST_ROW = 6; // yards
const ROW_STEP = 2;
const FAN_STEP = Math.PI / 6;
const BESIDE = 3; // yards

export function addDevMob(ctx: WorldContext, owner: Entity, templateId: string, level: number, at: Point): Id[] {
  const template = mobTemplateOf(templateId);
  if (!template) return [];
  const mob = createMob(ctx.nextId++, template, clamp(level, 1, MAX_LEVEL), ctx.groundPos(at.x, at.z));
  mob.devSpawnOwnerId = owner.id;
  ctx.addEntity(mob);
  return [mob.id];
}

/** Fanned out before their owner, row behind row. */
export function spawnDevMobs(ctx: WorldContext, pid: Id, templateId: string, count = 1, level?: number): Id[] {
  const owner = ctx.entities.get(pid);
  const template = mobTemplateOf(templateId);
  if (!owner || !template) return [];
  const total = clamp(count, 1, DEV_SPAWN_CAP);
  const mobLevel = level ?? clamp(owner.level, template.minLevel, template.maxLevel);
  return Array.from({ length: total }).flatMap((_, index) => {
    const row = Math.floor(index / ROW_WIDTH);
    const rowSize = Math.min(ROW_WIDTH, total - row * ROW_WIDTH);
    const bearing = owner.facing + ((index % ROW_WIDTH) - (rowSize - 1) / 2) * FAN_STEP;
    const distance = FIRST_ROW + ROW_STEP * row;
    const at = { x: owner.pos.x + Math.sin(bearing) * distance, z: owner.pos.z + Math.cos(bearing) * distance };
    return addDevMob(ctx, owner, templateId, mobLevel, at);
  });
}

export function removeDevUnit(ctx: WorldContext, id: Id): void {
  const unit = ctx.entities.get(id);
  if (!unit) return;
  clearTargetsOn(ctx, unit);
  if (ctx.players.has(id)) removePlayer(ctx, id);
  else ctx.dropEntity(id);
}

export function despawnDevSpawns(ctx: WorldContext, pid: Id, mode: 'target' | 'spawned'): number {
  const targetId = ctx.entities.get(pid)?.targetId;
  const own = [...ctx.entities.values()].filter(
    (unit) => unit.devSpawnOwnerId === pid && (mode !== 'target' || unit.id === targetId),
  );
  for (const { id } of own) removeDevUnit(ctx, id);
  return own.length;
}

/** As if he had vanished, except that he keeps his target. */
export function resetCombatAndThreat(ctx: WorldContext, unit: Entity): void {
  const { targetId } = unit;
  dropThreatAndCombat(ctx, unit);
  unit.targetId = targetId;
  unit.queuedCastAbility = null;
  unit.queuedCastAim = null;
}

function isNameTaken(ctx: WorldContext, name: string): boolean {
  return [...ctx.players.values()].some((player) => player.name.toLowerCase() === name.toLowerCase());
}

/** A player of his maker's level whom nobody steers. If the name is taken he gets a number. */
export function addBot(ctx: WorldContext, owner: Entity, baseName: string, cls: PlayerClass, at: Point): Entity {
  let name = baseName;
  for (let number = 2; isNameTaken(ctx, name); number++) name = baseName + number;
  const record = addPlayer(ctx, cls, name);
  const bot = ctx.entities.get(record.entityId) as Entity;
  record.isDevBot = true;
  bot.devSpawnOwnerId = owner.id;
  placeOnGround(ctx, bot, at.x, at.z);
  setPlayerLevel(ctx, bot.id, owner.level);
  return bot;
}

/** Answers his id, or -1 for a name that is empty or taken. */
export function spawnDevBot(ctx: WorldContext, owner: Entity, typed: string): Id {
  const name = typed.trim();
  if (!name || isNameTaken(ctx, name)) return -1;
  return addBot(ctx, owner, name, 'mage', { x: owner.pos.x + BESIDE, z: owner.pos.z + BESIDE }).id;
}
