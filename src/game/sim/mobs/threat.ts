// Whom a creature hates, and so whom it attacks.
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { GUARDED_STANCE_THREAT } from '../../content/shared/formulas';
import { distXZ } from '../../content/shared/geometry';
import { knowsAbility, playerMods } from '../casting/known';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { startEvade } from './evading';
import { canDetectTarget } from './senses';
import { mobRangeProfile } from './templates';

/** A challenger must pass the victim's threat by this much: little at arm's length, more from afar. */
const PULL_NEAR_FACTOR = 1.1;
const PULL_FAR_FACTOR = 1.3;
const MIN_PULL_REACH = 6; // yards
/** Longer than any hall. Whose poison still works on it may long have gone through a door, to another end of the world. */
const OUT_OF_REACH = 1000; // yards

/** A pet that is set to hold enemies deals a fraction of its owner's damage, and must anger them more than he does. */
const GUARDING_PET_THREAT = 8;

const SHUFFLE_TARGET_MOB = 'nythraxis_heroic_rogue_add';
const SHUFFLE_INTERVAL = 3; // seconds
const SHUFFLE_AVOID_CLASSES = ['warrior', 'rogue', 'hunter'];

export function threatFactor(ctx: WorldContext, source: Entity): number {
  if (source.petAutoTaunt) return GUARDING_PET_THREAT;
  const record = ctx.players.get(source.id);
  let factor = record ? 1 + playerMods(record).global.threatPct : 1;
  if (knowsAbility(ctx, source, 'righteous_fury')) factor *= 1 + GUARDED_STANCE_THREAT;
  for (const aura of source.auras) {
    if (aura.kind === 'defensive_stance') factor *= 1 + GUARDED_STANCE_THREAT;
    else if (aura.kind === 'sacred_form') factor *= 1 - (aura.value3 ?? 0);
  }
  return factor;
}

/** Threat for something the source did; his stance and talents weigh it. */
export function addThreat(ctx: WorldContext, mob: Entity, source: Entity, amount: number): void {
  if (mob.kind !== 'mob' || mob.dead || mob.aiState === 'evade' || mob.ownerId !== null || source === mob) return;
  addFlatThreat(mob, source.id, amount * threatFactor(ctx, source));
}

export function addFlatThreat(mob: Entity, id: Id, amount: number): void {
  mob.threat.set(id, Math.max(0, (mob.threat.get(id) ?? 0) + amount));
}

/** Every creature forgets the unit; those that were after it turn to the next or go home. */
export function dropFromThreat(ctx: WorldContext, id: Id): void {
  for (const mob of ctx.entities.values()) {
    if (mob.kind !== 'mob' || !(mob.inCombat || mob.threat.size > 0)) continue;
    mob.threat.delete(id);
    if (mob.forcedTargetId === id) {
      mob.forcedTargetId = null;
      mob.forcedTargetTimer = 0;
    }
    if (mob.aggroTargetId !== id) continue;
    mob.aggroTargetId = null;
    if (!mob.dead) retargetMobOrEvade(ctx, mob);
  }
}

function validVictim(ctx: WorldContext, mob: Entity, id: Id | null): Entity | null {
  const unit = id === null ? undefined : ctx.entities.get(id);
  return unit && canDetectTarget(mob, unit) && distXZ(mob.pos, unit.pos) <= OUT_OF_REACH ? unit : null;
}

/** Also forgets those who are gone, dead or hidden. On a tie the first to arrive stays on top. */
export function topThreatTarget(ctx: WorldContext, mob: Entity): Entity | null {
  let top: Entity | null = null;
  let most = -Infinity;
  for (const [id, threat] of mob.threat) {
    ctx.mobScanCounters.threatEntryVisits++;
    const unit = validVictim(ctx, mob, id);
    if (!unit) mob.threat.delete(id);
    else if (threat > most) {
      top = unit;
      most = threat;
    }
  }
  return top;
}

export function tickForcedTarget(mob: Entity): void {
  if (mob.forcedTargetTimer > 0) mob.forcedTargetTimer -= TICK_SECONDS;
  if (mob.forcedTargetTimer <= 0) mob.forcedTargetId = null;
}

/** Keeps or switches the victim, and answers with it. */
export function updateMobTarget(ctx: WorldContext, mob: Entity): Entity | null {
  if (mob.templateId === SHUFFLE_TARGET_MOB) return updateShuffleTarget(ctx, mob);
  tickForcedTarget(mob);
  let victim = validVictim(ctx, mob, mob.forcedTargetId);
  if (!victim) {
    const current = validVictim(ctx, mob, mob.aggroTargetId);
    victim = current ? strongestChallenger(ctx, mob, current) : topThreatTarget(ctx, mob);
  }
  if (victim) mob.aggroTargetId = victim.id;
  return victim;
}

function strongestChallenger(ctx: WorldContext, mob: Entity, victim: Entity): Entity {
  if (mob.threat.size < 2) return victim;
  const held = mob.threat.get(victim.id) ?? 0;
  let best = victim;
  let most = held;
  for (const [id, threat] of mob.threat) {
    ctx.mobScanCounters.threatEntryVisits++;
    if (threat <= most) continue;
    const unit = validVictim(ctx, mob, id);
    if (!unit) {
      mob.threat.delete(id);
      continue;
    }
    const reach = Math.max(MIN_PULL_REACH, mobRangeProfile(mob.templateId, mob.scale).meleeRange);
    if (threat <= held * (distXZ(mob.pos, unit.pos) <= reach ? PULL_NEAR_FACTOR : PULL_FAR_FACTOR)) continue;
    best = unit;
    most = threat;
  }
  return best;
}

export function retargetMobOrEvade(ctx: WorldContext, mob: Entity): void {
  const next = mob.ownerId === null ? topThreatTarget(ctx, mob) : null;
  if (!next && mob.ownerId === null) {
    startEvade(ctx, mob);
    return;
  }
  mob.aggroTargetId = next?.id ?? null;
  mob.aiState = next ? 'chase' : 'idle';
  mob.inCombat = next !== null;
  if (next) mob.despawnTimer = undefined;
}

/** Deaf to threat and taunts: a new player every few seconds, the frail ones first. */
export function updateShuffleTarget(ctx: WorldContext, mob: Entity): Entity | null {
  mob.forcedTargetId = null;
  mob.forcedTargetTimer = 0;
  mob.shuffleTargetTimer -= TICK_SECONDS;
  const current = validVictim(ctx, mob, mob.aggroTargetId);
  if (current && mob.shuffleTargetTimer > 0) return current;

  topThreatTarget(ctx, mob);
  const players = [...mob.threat.keys()].flatMap((id) => ctx.resolve(id)?.e ?? []);
  const frail = players.filter((player) => !SHUFFLE_AVOID_CLASSES.includes(player.templateId));
  const victim = players.length > 0 ? ctx.rng.pick(frail.length > 0 ? frail : players) : null;
  mob.aggroTargetId = victim?.id ?? null;
  if (!victim) return null;
  mob.aiState = 'chase';
  mob.inCombat = true;
  mob.shuffleTargetTimer = SHUFFLE_INTERVAL;
  return victim;
}
