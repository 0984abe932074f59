// How fights begin, and how one slips out of them.

import { distXZ } from '../../content/shared/geometry';
import { mobYell } from '../chat/speech';
import { onInstancePull } from '../instances/bossRoom';
import { onDelvePull } from '../instances/delves/updateDelveRuns';
import { pullPack } from '../mobs/packs';
import { isInert } from '../mobs/templates';
import { addFlatThreat, dropFromThreat } from '../mobs/threat';
import { livingPetOf } from '../pets/pets';
import { dropPetTarget } from '../pets/petTargets';
import { isUnderCupTruce } from '../pvp/vcup/match';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { isHostileTo } from './relations';

export const COMBAT_LINGER_SECONDS = 5;
const TAUNT_SECONDS = 3;
const STRIKING_DISTANCE = 20; // yards
/** A `combatTimer` long past every window. */
export const LONG_AGO = 99;

function isWild(unit: Entity): boolean {
  return unit.kind === 'mob' && unit.ownerId === null && !unit.dead && !isInert(unit) && !unit.escortId;
}

function isPlayerSide(unit: Entity): boolean {
  return unit.kind === 'player' || unit.ownerId !== null;
}

/** Whether a mob may be drawn into a fight by this unit at all. */
export function mayEngage(ctx: WorldContext, mob: Entity, unit: Entity): boolean {
  if (mob.dead || mob.aiState === 'evade' || unit.dead || Boolean(mob.jailed) !== Boolean(unit.jailed)) return false;
  if (isUnderCupTruce(ctx, unit)) return false;
  const questId = mob.template?.requiresQuestId;
  return !questId || ctx.players.get(unit.ownerId ?? unit.id)?.questLog.has(questId) === true;
}

/** False for two of the same side. */
export function enterCombat(ctx: WorldContext, attacker: Entity, victim: Entity): boolean {
  if (attacker === victim || !(isHostileTo(ctx, attacker, victim) || isHostileTo(ctx, victim, attacker))) return false;
  markFighting(attacker);
  markFighting(victim);
  if (isWild(victim) && isPlayerSide(attacker) && victim.aiState !== 'evade') {
    if (victim.aiState === 'idle') aggroMob(ctx, victim, attacker, true);
    else victim.aggroTargetId ??= attacker.id;
  }
  // Not for what it left behind: a poison still ticking must not call it back from home.
  const startsIt = victim.kind === 'player' && isWild(attacker) && attacker.aiState === 'idle';
  if (startsIt && distXZ(attacker.pos, victim.pos) <= STRIKING_DISTANCE) aggroMob(ctx, attacker, victim, false);
  return true;
}

function markFighting(unit: Entity): void {
  if (unit.dead || unit.aiState === 'evade') return;
  unit.combatTimer = 0;
  unit.inCombat = true;
}

/** The bare turning of an idle mob; its leash is measured from here. */
export function turnOn(mob: Entity, foe: Entity, threat = 1): void {
  mob.aiState = 'chase';
  mob.aggroTargetId = foe.id;
  mob.inCombat = true;
  mob.leashAnchor = { ...mob.pos };
  mob.wanderTarget = null;
  mob.despawnTimer = mob.summonedAdd ? undefined : mob.despawnTimer;
  addFlatThreat(mob, foe.id, threat);
}

export function aggroMob(ctx: WorldContext, mob: Entity, foe: Entity, linkPack: boolean): boolean {
  if (mob.aiState !== 'idle' || !isWild(mob) || !mayEngage(ctx, mob, foe)) return false;
  turnOn(mob, foe);
  if (isPlayerSide(foe) && !mob.yelledEngage) {
    mob.yelledEngage = true;
    mobYell(ctx, mob, mob.template?.yells?.engage, mob.template?.battleYells?.range);
  }
  if (isPlayerSide(foe)) onInstancePull(ctx, mob, foe);
  if (mob.mobBoss) onDelvePull(ctx, mob);
  if (linkPack && !ctx.rules.pull(ctx, mob, foe)) pullPack(ctx, mob, foe);
  return true;
}

export function applyTaunt(ctx: WorldContext, taunter: Entity, mob: Entity): boolean {
  if (mob.kind !== 'mob' || !mayEngage(ctx, mob, taunter)) return false;
  mob.threat.set(taunter.id, Math.max(1, ...mob.threat.values()));
  const deaf = !isWild(mob) || mob.template?.ignoreTaunt || (mob.mobBoss && taunter.ownerId !== null);
  if (!deaf) {
    mob.forcedTargetId = taunter.id;
    mob.forcedTargetTimer = TAUNT_SECONDS;
    if (mob.aiState === 'idle') aggroMob(ctx, mob, taunter, false);
    mob.aggroTargetId = taunter.id;
    if (mob.aiState === 'flee') {
      mob.aiState = 'attack';
      mob.fleeTimer = 0;
      mob.fleeReturnTimer = 0;
    }
  }
  enterCombat(ctx, taunter, mob);
  return true;
}

/** The unit and its pet are forgotten by all their foes, and are out of combat at once. */
export function dropThreatAndCombat(ctx: WorldContext, unit: Entity): void {
  const pet = livingPetOf(ctx, unit.id);
  if (pet) {
    dropPetTarget(pet);
    dropThreatAndCombat(ctx, pet);
  }
  dropFromThreat(ctx, unit.id);
  unit.inCombat = false;
  unit.combatTimer = LONG_AGO;
  unit.targetId = null;
  unit.autoAttack = false;
  unit.queuedOnSwing = null;
}

/** A player is in combat while a creature is after him or his pet, and for a while after the last blow. */
export function updateCombatFlags(ctx: WorldContext): void {
  const engaged = ctx.engagedPids;
  if (engaged.size > 0) engaged.clear();
  for (const mob of ctx.entities.values()) {
    if (mob.aggroTargetId === null || mob.dead || mob.kind !== 'mob') continue;
    if (mob.ownerId !== null) {
      if (mob.combatTimer < COMBAT_LINGER_SECONDS) engaged.add(mob.ownerId);
    } else engaged.add(ctx.entities.get(mob.aggroTargetId)?.ownerId ?? mob.aggroTargetId);
  }
  for (const pid of ctx.players.keys()) {
    const player = ctx.entities.get(pid);
    if (player) player.inCombat = !player.dead && (engaged.has(pid) || player.combatTimer < COMBAT_LINGER_SECONDS);
  }
}
