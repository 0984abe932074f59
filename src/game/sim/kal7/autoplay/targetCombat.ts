// A character who has been told to attack, or was attacked, goes on by himself until it is over.
import type { Id } from '../../../content/shared/constants';
import { angleToward, distXZ } from '../../../content/shared/geometry';
import { hasMoveInput } from '../../../content/shared/moveInput';
import { MOVEMENT } from '../../../content/shared/movement';
import { hasLostControl, isRooted } from '../../auras/control';
import { castingMessages } from '../../casting/messages';
import { isHostileTo, pvpController } from '../../combat/relations';
import { standUp } from '../../items/using';
import { moveSpeedMultiplier } from '../../movement/playerMotion';
import { hasLineOfSight } from '../../movement/sight';
import { duelFor } from '../../pvp/duels';
import { forceDismount } from '../../riding/mounts';
import { type Entity, isEatingOrDrinking } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { castKal7Skill, castKal7Ultimate, startKal7Attack } from '../combat/attacks';
import { kal7SlowedSpeed } from '../combat/controls';
import { defendsHimselfFrom } from '../combat/openWorldFights';
import { kal7SkillRefusals } from '../progress/messages';
import { type AcquireCircle, kal7EngageRange, pickKal7AutoSkill } from './autoSkill';
import { type Kal7Pursuit, trackKal7Pursuit } from './pursuit';
import { type Kal7Route, walkKal7Route } from './routes';

export const ACQUIRE_RADIUS = 30; // yards
const AT_HEELS = 10; // yards

export interface Kal7TargetCombat {
  targetId: Id;
  /** Who began it: the attack command, a blow taken, or the auto quest. */
  owner: 'player' | 'retaliation' | 'journey';
  route?: Kal7Route;
  pursuit?: Kal7Pursuit;
}

/** Casting, carried, or out of his own hands. */
export function isKal7Busy(unit: Entity): boolean {
  return unit.castingAbility !== null || unit.chargeTargetId !== null || hasLostControl(unit);
}

/** A meal, a trade, a duel or a match comes first: what fights or quests by itself waits for its end. */
export function isKal7Occupied(ctx: WorldContext, unit: Entity): boolean {
  if (isEatingOrDrinking(unit) || ctx.trades.has(unit.id) || ctx.lentFighters.has(unit.id)) return true;
  return duelFor(ctx, unit.id) !== null;
}

/** By a held key, or by whom he follows: then nothing else walks him. */
export function isKal7Steered(unit: Entity, { moveInput }: PlayerRecord): boolean {
  return hasMoveInput(moveInput) || unit.followTargetId !== null;
}

/** The auto quest does the walking, unless it has paused or waits for its player. */
export function isKal7LedByStory({ kal7AutoQuest: quest }: PlayerRecord): boolean {
  return quest?.suspended === false && quest.waitsAt === undefined;
}

/** He goes where his fights go, and not where he or his story means to. */
export function isKal7LedByFights(unit: Entity, record: PlayerRecord): boolean {
  const { autoBattle, kal7TargetCombat } = record;
  if (isKal7Steered(unit, record) || isKal7LedByStory(record)) return false;
  return kal7TargetCombat !== undefined || autoBattle?.mode === 'battle';
}

export function kal7MoveSpeed(unit: Entity): number {
  return kal7SlowedSpeed(unit, MOVEMENT.runSpeed * moveSpeedMultiplier(unit));
}

function drawWeapon(unit: Entity): void {
  forceDismount(unit);
  standUp(unit);
  unit.autoAttack = true;
}

export function stopKal7TargetCombat(unit: Entity, record: PlayerRecord): void {
  record.kal7TargetCombat = undefined;
  unit.autoAttack = false;
}

function hindranceOf(unit: Entity): 'dead' | 'controlled' | 'on-gcd' | null {
  if (unit.dead) return 'dead';
  if (hasLostControl(unit)) return 'controlled';
  return isKal7Busy(unit) ? 'on-gcd' : null;
}

export function startKal7TargetCombat(
  ctx: WorldContext,
  pid: Id,
  owner: Kal7TargetCombat['owner'] = 'player',
): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { e: unit, meta: record } = who;
  const hindrance = hindranceOf(unit);
  if (hindrance) {
    // A charge begins the fight by itself when it arrives.
    if (owner === 'player' && unit.chargeTargetId === null) ctx.error(pid, kal7SkillRefusals[hindrance]);
    return false;
  }
  const target = ctx.entities.get(unit.targetId ?? -1);
  if (target?.dead) return false;
  if (!target || !isHostileTo(ctx, unit, target)) {
    ctx.error(pid, castingMessages.invalidTarget);
    return false;
  }
  drawWeapon(unit);
  record.kal7TargetCombat = { targetId: target.id, owner };
  record.lastActiveTick = ctx.tickCount;
  return true;
}

/** Whoever began the fight keeps it, also past a charge. */
export function fightsKal7Already(ctx: WorldContext, pid: Id): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { autoBattle, kal7TargetCombat } = who.meta;
  if (autoBattle?.mode === 'battle' && !autoBattle.suspended) return true;
  return who.e.autoAttack && kal7TargetCombat !== undefined && kal7TargetCombat.targetId === who.e.targetId;
}

/** Towards the one whom he fights he goes by himself, until he is near enough for whatever he can do. */
export function runsUpToKal7Foe(ctx: WorldContext, pid: Id, targetId: Id | null): boolean {
  const who = ctx.resolve(pid);
  if (!who?.e.autoAttack || who.meta.kal7TargetCombat?.targetId !== targetId) return false;
  return !hasMoveInput(who.meta.moveInput) && !isRooted(who.e);
}

function isOpponent(ctx: WorldContext, unit: Entity, attacker: Entity): boolean {
  if (isHostileTo(ctx, unit, attacker)) return true;
  const aggressor = pvpController(ctx, attacker)?.id;
  return (
    aggressor !== undefined &&
    unit.openWorldPvpAggressorId === aggressor &&
    (unit.openWorldPvpAggressionUntil ?? 0) > ctx.time
  );
}

export function startKal7Retaliation(ctx: WorldContext, pid: Id, attackerId: Id): boolean {
  const who = ctx.resolve(pid);
  const attacker = ctx.entities.get(attackerId);
  if (!who || !attacker || attacker.dead || who.e.dead || who.e.hp <= 0 || who.e === attacker) return false;
  const { e: unit, meta: record } = who;
  if (!isOpponent(ctx, unit, attacker)) return false;
  const running = record.kal7TargetCombat;
  if (running && unit.autoAttack && unit.targetId === running.targetId && isTargetValid(ctx, unit, running.targetId)) {
    return running.targetId === attackerId;
  }
  // Auto-battle chooses its fights itself while it may, but never one with a player.
  const chooses = record.autoBattle?.mode === 'battle' && !record.autoBattle.suspended && !isKal7Occupied(ctx, unit);
  if (chooses && !pvpController(ctx, attacker)) return false;
  drawWeapon(unit);
  unit.targetId = attackerId;
  record.kal7TargetCombat = { targetId: attackerId, owner: 'retaliation' };
  return true;
}

/** The nearest creature that is after him, once it has come close. Mounted, he outrides them. */
export function kal7PursuerOf(ctx: WorldContext, unit: Entity): Entity | undefined {
  if (unit.mountKey || !ctx.engagedPids.has(unit.id)) return undefined;
  let nearest: Entity | undefined;
  let least = AT_HEELS;
  ctx.grid.forEachInRadius(unit.pos.x, unit.pos.z, AT_HEELS, (mob) => {
    const distance = distXZ(unit.pos, mob.pos);
    if (mob.aggroTargetId !== unit.id || mob.dead || distance > least || !hasLineOfSight(ctx, unit, mob)) return;
    nearest = mob;
    least = distance;
  });
  return nearest;
}

function isTargetValid(ctx: WorldContext, unit: Entity, targetId: Id): boolean {
  const target = ctx.entities.get(targetId);
  return target !== undefined && !target.dead && isOpponent(ctx, unit, target);
}

export function updateKal7Retaliation(ctx: WorldContext): void {
  for (const record of ctx.players.values()) {
    const combat = record.kal7TargetCombat;
    const unit = combat && ctx.entities.get(record.entityId);
    if (!unit) continue;
    if (!unit.autoAttack) record.kal7TargetCombat = undefined;
    else fightOn(ctx, unit, record, combat);
  }
}

function fightOn(ctx: WorldContext, unit: Entity, record: PlayerRecord, combat: Kal7TargetCombat): void {
  const target = ctx.entities.get(combat.targetId);
  const steering = hasMoveInput(record.moveInput);
  const over = unit.dead || unit.targetId !== combat.targetId || !isTargetValid(ctx, unit, combat.targetId);
  // Striking on by himself when the quarrel is long past would make a murderer of him, and lead him after what goes home.
  const isPast = target && (target.aiState === 'evade' || !defendsHimselfFrom(ctx, unit, target));
  const satisfied = combat.owner === 'retaliation' && (steering || isPast);
  if (!target || over || satisfied) {
    stopKal7TargetCombat(unit, record);
    return;
  }
  if (isKal7Busy(unit)) return;
  const { x, z } = unit.pos;
  const circle = { anchorX: x, anchorZ: z, acquireRadiusYards: ACQUIRE_RADIUS };
  const engaged = engageKal7Target(ctx, unit, record, target, circle, false);
  if (engaged === 'acted') {
    combat.route = undefined;
    combat.pursuit = undefined;
  } else if (engaged === 'too-far' && !steering && !isRooted(unit)) {
    const { pursuit, stalled } = trackKal7Pursuit(combat.pursuit, target.id, unit.pos, distXZ(unit.pos, target.pos));
    combat.pursuit = pursuit;
    if (stalled) stopKal7TargetCombat(unit, record);
    else combat.route = walkKal7Route(ctx, unit, target.pos, kal7MoveSpeed(unit), combat.route);
  }
}

/** One moment of a fight: what helps himself, the ultimate if he may, the best skill, else a plain blow. */
export function engageKal7Target(
  ctx: WorldContext,
  unit: Entity,
  record: PlayerRecord,
  target: Entity,
  circle: AcquireCircle,
  ultimate: boolean,
): 'acted' | 'too-far' {
  const choice = pickKal7AutoSkill(ctx, unit, target, circle, record.kal7DisabledAutoSkills);
  if (choice?.selfUtility && castKal7Skill(ctx, unit.id, choice.skillId).ok) return 'acted';
  if (ultimate && castKal7Ultimate(ctx, unit.id, target.id).ok) return 'acted';
  const near = distXZ(unit.pos, target.pos) <= kal7EngageRange(unit, choice, ultimate);
  const centred = choice?.actorCentered === true && !ultimate;
  if (!centred && !(near && hasLineOfSight(ctx, unit, target))) return 'too-far';
  unit.facing = angleToward(unit.pos, target.pos);
  const cast = choice && !choice.selfUtility && castKal7Skill(ctx, unit.id, choice.skillId, target.id).ok;
  if (!cast) startKal7Attack(ctx, unit.id, target.id);
  return 'acted';
}
