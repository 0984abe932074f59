// Once a tick: whoever was marked is judged. Once a second: who sees what.
import { zoneAt } from '../../content/activeWorld';
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { dayOf, lockoutNowMs } from '../instances/lockouts';
import { type DeedKey, grantDeed, markVisited, noteItemDiscovered } from '../quests/deeds';
import type { Entity } from '../world/entity';
import { isBot, type PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { forgetIdleEncounters } from './encounters';
import { allDeedKeys, evaluateDeeds } from './judging';
import { showCurator } from './reliquary';

const LOOK_TICKS = Math.round(1 / TICK_SECONDS);
// yards
const POINT_RANGE = 20;
const WITNESS_RANGE = 60;

export function updateDeeds(ctx: WorldContext): void {
  if (ctx.tickCount % LOOK_TICKS === 0) lookAround(ctx);
  if (ctx.deedDirtyPids.size === 0) return;
  const marked = ctx.deedDirtyKeys;
  ctx.deedDirtyPids = new Set();
  ctx.deedDirtyKeys = new Map();
  for (const [pid, keys] of marked) {
    const who = ctx.resolve(pid);
    if (!who) continue;
    // Lent levels and gear prove nothing. What he does meanwhile is judged when he is himself again.
    if (who.meta.fiestaRestore) keepMarks(ctx, pid, keys);
    else if (keys.has('retro')) retroDeedCheck(ctx, who.meta, who.e);
    else evaluateDeeds(ctx, who.meta, who.e, keys as Set<DeedKey>);
  }
}

function keepMarks(ctx: WorldContext, pid: Id, keys: Set<string>): void {
  ctx.deedDirtyKeys.set(pid, keys);
  ctx.deedDirtyPids.add(pid);
}

function lookAround(ctx: WorldContext): void {
  ctx.utcDay = dayOf(lockoutNowMs(ctx));
  forgetIdleEncounters(ctx);
  const bossId = ctx.worldBossEntityIds.find((id) => id !== null && ctx.entities.get(id)?.dead === false);
  const boss = bossId ? ctx.entities.get(bossId) : undefined;
  for (const pid of ctx.players.keys()) {
    const unit = ctx.entities.get(pid);
    if (!unit || unit.dead) continue;
    const { id, pois } = zoneAt(unit.pos.x, unit.pos.z);
    for (const poi of pois)
      if (poi.id && distXZ(poi, unit.pos) <= POINT_RANGE) markVisited(ctx, pid, `poi:${id}:${poi.id}`);
    if (boss && distXZ(boss.pos, unit.pos) <= WITNESS_RANGE) markVisited(ctx, pid, `witness:${boss.templateId}`);
  }
}

/** For a character from before anybody counted, or before a deed was thought of. */
function retroDeedCheck(ctx: WorldContext, record: PlayerRecord, unit: Entity): void {
  if (isBot(record)) return;
  ctx.utcDay ||= dayOf(lockoutNowMs(ctx));
  for (const { itemId } of record.inventory) noteItemDiscovered(ctx, record.entityId, itemId);
  for (const itemId of Object.values(record.equipment)) if (itemId) noteItemDiscovered(ctx, record.entityId, itemId);
  if ([...record.craftSkills].some(([craft, skill]) => craft !== 'enchanting' && skill > 0))
    grantDeed(ctx, record, 'prog_first_craft', true);
  evaluateDeeds(ctx, record, unit, allDeedKeys, true);
  showCurator(ctx, record);
}
