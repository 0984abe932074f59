import { type Id, MELEE_RANGE, TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { clamp, ENRAGE_ATTACK_SPEED, MASTERY_BERSERKER_HASTE, rageFromDamage } from '../../content/shared/formulas';
import { distXZ } from '../../content/shared/geometry';
import { hasLostControl, isDisarmed } from '../auras/control';
import { hasAuraKind, multiplyAuras } from '../auras/find';
import { breakGhostWolf, breakStealth } from '../auras/stealth';
import { strikeWithQueuedAbility } from '../casting/carryOut';
import { gainResource } from '../casting/cost';
import { playerMods } from '../casting/known';
import { castingMessages } from '../casting/messages';
import { comesLate, enemyRefusal, facesTarget, seesTarget } from '../casting/targeting';
import { kitOf } from '../classes/classHooks';
import { standUp } from '../items/using';
import { canDetectTarget } from '../mobs/senses';
import { hasLineOfSight } from '../movement/sight';
import { isUnderCupTruce } from '../pvp/vcup/match';
import { forceDismount } from '../riding/mounts';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { rageGenMultiplier } from './chances';
import { enterCombat, mayEngage } from './engagement';
import { resolveMeleeHit } from './melee';
import { fireRangedShot } from './projectiles';

const SWING_FACTOR = { min: 0.3, max: 3 };
const LINGERING = 1.5; // seconds
const ATTACK_HINT_EVERY = 3; // seconds

/** Above 1 a unit swings more slowly. */
export function swingIntervalMult(unit: Entity): number {
  const haste = multiplyAuras(unit, 'buff_haste') * (hasAuraKind(unit, 'enrage') ? 1 + ENRAGE_ATTACK_SPEED : 1);
  return clamp(multiplyAuras(unit, 'attackspeed') / haste, SWING_FACTOR.min, SWING_FACTOR.max);
}

function targetOf(ctx: WorldContext, unit: Entity): Entity | null {
  return unit.targetId === null ? null : (ctx.entities.get(unit.targetId) ?? null);
}

export function startAutoAttack(ctx: WorldContext, pid: Id, arriving = false): void {
  if (ctx.rules.startAttack(ctx, pid, arriving)) return;
  const player = ctx.resolve(pid)?.e;
  if (!player || isUnderCupTruce(ctx, player)) return;
  const target = targetOf(ctx, player);
  const refusal = player.dead ? castingMessages.dead : enemyRefusal(ctx, player, target);
  if (refusal) {
    if (player.dead || !comesLate(ctx, player, target)) ctx.error(pid, refusal);
    return;
  }
  forceDismount(player);
  standUp(player);
  player.autoAttack = true;
  if (target && !player.castingAbility) alarm(ctx, player, target);
}

/**
 * A creature within reach knows what is coming, wherever he looks and however long his blade still takes. One that can't see him
 * yet would lose him at once, and go home.
 */
function alarm(ctx: WorldContext, player: Entity, target: Entity): void {
  const isBeside = target.kind === 'mob' && target.ownerId === null && distXZ(player.pos, target.pos) <= MELEE_RANGE;
  if (!isBeside || !canAttack(ctx, player) || !seesTarget(ctx, player, target)) return;
  if (canDetectTarget(target, player) && mayEngage(ctx, target, player)) enterCombat(ctx, player, target);
}

export function stopAutoAttack(ctx: WorldContext, pid: Id): void {
  const player = ctx.resolve(pid)?.e;
  if (!player) return;
  player.autoAttack = false;
  player.queuedOnSwing = null;
}

function canAttack(ctx: WorldContext, unit: Entity): boolean {
  if (hasLostControl(unit) || hasAuraKind(unit, 'form_fireball') || hasAuraKind(unit, 'form_travel')) return false;
  return unit.valkyrsCalling === undefined && !kitOf(unit).holdsBack?.(ctx, unit);
}

function showIntent(ctx: WorldContext, unit: Entity): void {
  breakGhostWolf(ctx, unit);
  breakStealth(ctx, unit);
}

function whiteSwing(
  ctx: WorldContext,
  unit: Entity,
  record: PlayerRecord,
  target: Entity,
  hand: 'mainhand' | 'offhand',
): boolean {
  const hit = resolveMeleeHit(ctx, unit, target, 0, null, { autoAttackHand: hand });
  if (hit && unit.resourceType === 'rage') {
    const talent = 1 + playerMods(record).global.autoRagePct;
    gainResource(unit, rageFromDamage(hit.damage, unit.level) * rageGenMultiplier(unit) * talent);
  }
  return hit !== null;
}

function swingBothHands(ctx: WorldContext, unit: Entity, record: PlayerRecord, target: Entity): void {
  const { global } = playerMods(record);
  const mastered = global.stanceMastery > 0 && hasAuraKind(unit, 'berserker_stance');
  const pace = () => swingIntervalMult(unit) / (1 + unit.meleeHaste + (mastered ? MASTERY_BERSERKER_HASTE : 0));
  if (unit.swingTimer <= TIMER_EPSILON) {
    const landed =
      !strikeWithQueuedAbility(ctx, unit, record, target) && whiteSwing(ctx, unit, record, target, 'mainhand');
    if (landed && !target.dead && global.extraAttackPct > 0 && ctx.rng.chance(global.extraAttackPct)) {
      whiteSwing(ctx, unit, record, target, 'mainhand');
    }
    unit.swingTimer = unit.weapon.speed * pace();
  }
  const { offhandWeapon } = unit;
  if (offhandWeapon && unit.offhandSwingTimer <= TIMER_EPSILON && !target.dead && !unit.dead) {
    whiteSwing(ctx, unit, record, target, 'offhand');
    unit.offhandSwingTimer = offhandWeapon.speed * pace();
  }
}

/** The timers run whether or not the player attacks, so that the first swing after a pause comes at once. */
export function updateAutoAttack(ctx: WorldContext, unit: Entity, record: PlayerRecord): void {
  unit.swingTimer = Math.max(0, unit.swingTimer - TICK_SECONDS);
  unit.offhandSwingTimer = Math.max(0, unit.offhandSwingTimer - TICK_SECONDS);
  if (!unit.autoAttack || ctx.rules.ownAttacks) return;
  const target = targetOf(ctx, unit);
  const dazed = hasAuraKind(unit, 'polymorph') || hasAuraKind(unit, 'incapacitate') || hasAuraKind(unit, 'stasis');
  if (!target || dazed || enemyRefusal(ctx, unit, target)) {
    // What he has queued waits for the next foe.
    unit.autoAttack = false;
    return;
  }
  const mainReady = unit.swingTimer <= TIMER_EPSILON;
  const ready = mainReady || (unit.offhandWeapon !== null && unit.offhandSwingTimer <= TIMER_EPSILON);
  if (!ready || unit.castingAbility || isDisarmed(unit) || !canAttack(ctx, unit)) return;

  const distance = distXZ(unit.pos, target.pos);
  const ranged = kitOf(unit).rangedWeapon?.(unit);
  const shot = ranged && distance >= ranged.minRange && distance <= ranged.maxRange ? ranged : null;
  const isReached = shot
    ? mainReady && hasLineOfSight(ctx, unit, target)
    : distance <= MELEE_RANGE && seesTarget(ctx, unit, target);
  if (!isReached) {
    // Neither bow nor blade reaches a foe who stands there. One who runs in is there for a moment only.
    const isBetween = ranged && distance > MELEE_RANGE && distance < ranged.minRange;
    record.tooNearSince = isBetween ? (record.tooNearSince ?? ctx.time) : undefined;
    if (isBetween && ctx.time - (record.tooNearSince ?? 0) >= LINGERING) remind(ctx, record, castingMessages.tooClose);
    return;
  }
  record.tooNearSince = undefined;
  if (!facesTarget(unit, target)) {
    remind(ctx, record, castingMessages.notFacing);
    return;
  }
  showIntent(ctx, unit);
  if (shot) {
    fireRangedShot(ctx, unit, target, shot);
    unit.swingTimer = (shot.speed * swingIntervalMult(unit)) / (1 + unit.rangedHaste);
  } else swingBothHands(ctx, unit, record, target);
}

/** Only now and then: who runs from a fight has his back to it all the while. */
function remind(ctx: WorldContext, record: PlayerRecord, text: string): void {
  if (ctx.time < (record.attackHintDue ?? 0)) return;
  record.attackHintDue = ctx.time + ATTACK_HINT_EVERY;
  ctx.error(record.entityId, text);
}
