// Seeing somebody safely along his route: he walks, is ambushed, stands his ground, and walks on.
import { type Id, TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { distXZ, facingToward } from '../../content/shared/geometry';
import { own } from '../../content/shared/records';
import { escortDefs } from '../../content/zones/allZones';
import type { EscortDef } from '../../content/zones/escort';
import { hasLostControl, isRooted } from '../auras/control';
import { deliver, playersInEarshot } from '../chat/speech';
import { turnOn } from '../combat/engagement';
import { mobSwing } from '../mobs/mobSwing';
import { mobRangeProfile, mobTemplateOf } from '../mobs/templates';
import { travelToward } from '../movement/steering';
import type { Entity } from '../world/entity';
import type { GameWorld } from '../world/gameWorld';
import type { PlayerRecord } from '../world/playerRecord';
import { createMob } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';
import { completeEscortObjective } from './objectives';

export interface EscortRun {
  escortId: string;
  /** Null while he is away, until `respawnAt`. */
  npcId: Id | null;
  respawnAt: number;
  run: Journey | null;
}

interface Journey {
  waypointIndex: number;
  startedAt: number;
  ambushIds: Id[];
  fired: boolean[];
  lastX: number;
  lastZ: number;
  stuckTicks: number;
}

/** Somebody who waits for one player alone goes by this until he is fetched. */
export const ownEscortId = (pid: Id): string => `waits-for-${pid}`;

// yards
export const ESCORT_REACH = 5;
const AT_HIS_POST = 0.5;
const WAYPOINT_RADIUS = 2.5;
const AMBUSH_RADIUS = 5;
const STUCK_STEP = 0.02;

const STUCK_TICKS = 60;
const RUN_SECONDS = 600;
/** He stays for his last words, or lies there, this long. */
const PARTING_SECONDS = 6;
/** So little that one blow takes an ambusher off him. */
const AMBUSH_THREAT = 1;

/** Whether he stands ready to be led home by this player: at his post, not on the road with another. */
export function offersEscort({ player, questLog }: Pick<GameWorld, 'player' | 'questLog'>, npc: Entity): boolean {
  if (npc.dead || !npc.escortId) return false;
  const def = own(escortDefs, npc.escortId);
  if (!def) return npc.escortId === ownEscortId(player.id);
  return questLog.get(def.questId)?.state === 'active' && distXZ(npc.pos, def.start) <= AT_HIS_POST;
}

export function placeEscorts(ctx: WorldContext, defs: readonly EscortDef[]): void {
  for (const def of defs) {
    const state: EscortRun = { escortId: def.id, npcId: null, respawnAt: 0, run: null };
    ctx.escortRuns.set(def.id, state);
    spawnEscorted(ctx, def, state);
  }
}

function spawnEscorted(ctx: WorldContext, def: EscortDef, state: EscortRun): void {
  const template = mobTemplateOf(def.npcMobId, ctx.kal7RuntimeMobTemplates);
  state.respawnAt = 0;
  if (!template) return;
  const npc = createMob(ctx.nextId++, template, template.minLevel, ctx.groundPos(def.start.x, def.start.z));
  npc.hostile = false;
  npc.escortId = def.id;
  npc.facing = facingToward(def.start, def.waypoints[0] ?? def.start, 0);
  npc.prevFacing = npc.facing;
  ctx.addEntity(npc);
  state.npcId = npc.id;
}

/** The run belongs to nobody: whoever has the quest may start it, and all who keep up are credited. */
export function startEscortRun(ctx: WorldContext, unit: Entity, player: PlayerRecord): boolean {
  let chosen: { state: EscortRun; npc: Entity } | undefined;
  let least = ESCORT_REACH;
  for (const state of ctx.escortRuns.values()) {
    const npc = ctx.entities.get(state.npcId ?? 0);
    if (!npc || npc.dead || state.run || distXZ(unit.pos, npc.pos) >= least) continue;
    if (player.questLog.get(escortDefs[state.escortId].questId)?.state !== 'active') continue;
    chosen = { state, npc };
    least = distXZ(unit.pos, npc.pos);
  }
  if (!chosen) return false;

  const { state, npc } = chosen;
  const { x: lastX, z: lastZ } = npc.pos;
  state.run = { waypointIndex: 0, startedAt: ctx.time, ambushIds: [], fired: [], lastX, lastZ, stuckTicks: 0 };
  say(ctx, escortDefs[state.escortId], npc, 'startText');
  return true;
}

function say(ctx: WorldContext, def: EscortDef, npc: Entity, line: 'startText' | 'successText' | 'failText'): void {
  const listeners = playersInEarshot(ctx, npc, def.creditRadius);
  deliver(ctx, listeners, { channel: 'say', fromId: npc.id, from: npc.name, words: def[line] });
}

export function updateEscortRuns(ctx: WorldContext): void {
  for (const state of ctx.escortRuns.values()) {
    const def = escortDefs[state.escortId];
    const { npcId, respawnAt, run } = state;
    const npc = ctx.entities.get(npcId ?? 0);
    if (npcId === null) {
      if (respawnAt > 0 && ctx.time >= respawnAt) spawnEscorted(ctx, def, state);
    } else if (!npc || npc.dead || (run && ctx.time - run.startedAt > RUN_SECONDS)) endRun(ctx, def, state, 'failText');
    else if (!run || fightAmbushers(ctx, npc, run)) continue;
    else if (run.waypointIndex < def.waypoints.length) walkOn(ctx, def, npc, run);
    else {
      creditEscort(ctx, def, npc);
      endRun(ctx, def, state, 'successText');
    }
  }
}

function walkOn(ctx: WorldContext, def: EscortDef, npc: Entity, run: Journey): void {
  if (hasLostControl(npc) || isRooted(npc)) return;
  const waypoint = def.waypoints[run.waypointIndex];
  const stuck = Math.hypot(npc.pos.x - run.lastX, npc.pos.z - run.lastZ) < STUCK_STEP;
  run.stuckTicks = stuck ? run.stuckTicks + 1 : 0;
  run.lastX = npc.pos.x;
  run.lastZ = npc.pos.z;
  if (distXZ(npc.pos, waypoint) > WAYPOINT_RADIUS && run.stuckTicks < STUCK_TICKS) {
    travelToward(ctx, npc, waypoint, def.moveSpeed);
    return;
  }
  run.stuckTicks = 0;
  fireEscortAmbushes(ctx, def, run, npc);
  run.waypointIndex++;
}

function fireEscortAmbushes(ctx: WorldContext, def: EscortDef, run: Journey, npc: Entity): void {
  for (const [index, { atWaypoint, mobId, count, radius = AMBUSH_RADIUS }] of def.ambushes.entries()) {
    if (atWaypoint !== run.waypointIndex || run.fired[index]) continue;
    run.fired[index] = true;
    const template = mobTemplateOf(mobId, ctx.kal7RuntimeMobTemplates);
    for (let place = 0; template && place < count; place++) {
      const angle = (2 * Math.PI * place) / count;
      const at = ctx.groundPos(npc.pos.x + Math.sin(angle) * radius, npc.pos.z + Math.cos(angle) * radius);
      const ambusher = createMob(ctx.nextId++, template, template.minLevel, at);
      ambusher.summonedAdd = true;
      ambusher.runScoped = true;
      ctx.addEntity(ambusher);
      turnOn(ambusher, npc, AMBUSH_THREAT);
      run.ambushIds.push(ambusher.id);
    }
  }
}

/** True while any ambusher lives. When the last has fallen he is whole again. */
function fightAmbushers(ctx: WorldContext, npc: Entity, run: Journey): boolean {
  let nearest: Entity | undefined;
  for (const id of run.ambushIds) {
    const ambusher = ctx.entities.get(id);
    if (!ambusher || ambusher.dead) continue;
    // One that was led off and gave up comes back to what it came for.
    if (ambusher.aiState === 'idle') turnOn(ambusher, npc, AMBUSH_THREAT);
    if (!nearest || distXZ(npc.pos, ambusher.pos) < distXZ(npc.pos, nearest.pos)) nearest = ambusher;
  }
  if (nearest) defend(ctx, npc, nearest);
  else if (npc.inCombat) {
    npc.inCombat = false;
    npc.hp = npc.maxHp;
  }
  return nearest !== undefined;
}

function defend(ctx: WorldContext, npc: Entity, foe: Entity): void {
  npc.inCombat = true;
  npc.swingTimer = Math.max(0, npc.swingTimer - TICK_SECONDS);
  if (hasLostControl(npc)) return;
  npc.facing = facingToward(npc.pos, foe.pos, npc.facing);
  const { meleeRange } = mobRangeProfile(npc.templateId, npc.scale);
  if (npc.swingTimer > TIMER_EPSILON || distXZ(npc.pos, foe.pos) > meleeRange) return;
  npc.swingTimer = npc.weapon.speed;
  mobSwing(ctx, npc, foe);
  if (foe.threat.has(npc.id)) foe.threat.set(npc.id, AMBUSH_THREAT);
}

function creditEscort(ctx: WorldContext, def: EscortDef, npc: Entity): void {
  for (const pid of playersInEarshot(ctx, npc, def.creditRadius)) {
    const who = ctx.resolve(pid);
    if (who && !who.e.dead) completeEscortObjective(ctx, who.meta, def);
  }
}

function endRun(ctx: WorldContext, def: EscortDef, state: EscortRun, line: 'successText' | 'failText'): void {
  const npc = ctx.entities.get(state.npcId ?? 0);
  // Their corpses stay until they decay.
  for (const id of state.run?.ambushIds ?? []) if (!ctx.entities.get(id)?.dead) ctx.dropEntity(id);
  if (npc) {
    say(ctx, def, npc, line);
    npc.inCombat = false;
    npc.despawnTimer = Math.min(PARTING_SECONDS, def.respawnSeconds);
  }
  state.run = null;
  state.npcId = null;
  state.respawnAt = ctx.time + def.respawnSeconds;
}
