import {
  CAST_CRAFTING,
  CAST_DISENCHANTING,
  CAST_ENCHANTING_APPLY,
  CAST_FISHING,
  CAST_GATHERING,
  CAST_SALVAGING,
  CAST_TOOL_RECHARGE,
  type Id,
  isProfessionCastKind,
  TICK_SECONDS,
  TIMER_EPSILON,
} from '../../content/shared/constants';
import { clamp } from '../../content/shared/formulas';
import { hasLostControl, isSchoolBlocked } from '../auras/control';
import { hasAuraKind } from '../auras/find';
import { kitOf } from '../classes/classHooks';
import { CAST_WARD } from '../instances/raid/tuning';
import { completeDisenchant, completeSalvage } from '../professions/breaking';
import { completeCraft } from '../professions/crafting';
import { completeEnchant } from '../professions/enchanting';
import { advanceFishing } from '../professions/fishing';
import { completeGatherCast } from '../professions/gathering';
import { completeToolRecharge } from '../professions/toolSlots';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { carryOut } from './carryOut';
import { type Cast, emptyResult } from './cast';
import { movesFreely } from './refusals';
import { deliverEffects } from './resolve';
import { startQueuedCast } from './startCast';
import { lostTargetRefusal, RANGE_TOLERANCE, rangeRefusal, sightRefusal } from './targeting';

const PUSHBACK_SECONDS = 0.4;
const MAX_PUSHBACKS = 2;

const professionCompletions: Record<string, (ctx: WorldContext, unit: Entity, record: PlayerRecord) => void> = {
  [CAST_GATHERING]: completeGatherCast,
  [CAST_CRAFTING]: completeCraft,
  [CAST_DISENCHANTING]: completeDisenchant,
  [CAST_ENCHANTING_APPLY]: completeEnchant,
  [CAST_SALVAGING]: completeSalvage,
  [CAST_TOOL_RECHARGE]: completeToolRecharge,
};

const NO_PROFESSION_CAST = {
  gatherCastNodeId: '',
  gatherCastToolRarity: '',
  gatherCastEffectConfirmed: false,
  craftCastRecipeId: '',
  craftCastCommission: false,
  craftCastBatchRemaining: 0,
  craftCastBatchTotal: 0,
  enchantCastItemId: '',
  enchantCastBagSlot: 0,
  enchantCastEnchantId: '',
  enchantCastEquipSlot: '',
  enchantCastConfirmReplace: false,
  enchantCastTargetPin: '',
  toolRechargeCastProfessionId: '',
  fishBiteAtTick: 0,
  fishReelDeadlineTick: 0,
  fishCastZoneId: '',
} satisfies Partial<Entity>;

/** Every cast ends here, with exactly one `castStop`. */
export function closeCastBar(ctx: WorldContext, unit: Entity, success: boolean): void {
  const record = ctx.players.get(unit.id);
  const channel = unit.channeling ? record?.runningCast : undefined;
  if (record) record.runningCast = undefined;
  unit.castingAbility = null;
  unit.castRemaining = 0;
  unit.castTargetId = null;
  unit.castAim = null;
  unit.channeling = false;
  unit.channelTicksLeft = 0;
  if (channel) kitOf(unit).onChannelEnd?.(ctx, channel, success);
  ctx.emit({ type: 'castStop', entityId: unit.id, success });
}

export function stopCast(ctx: WorldContext, unit: Entity): void {
  Object.assign(unit, NO_PROFESSION_CAST);
  unit.queuedCastAbility = null;
  unit.queuedCastAim = null;
  closeCastBar(ctx, unit, false);
}

export function cancelProfessionCast(ctx: WorldContext, unit: Entity): void {
  if (isProfessionCastKind(unit.castingAbility)) stopCast(ctx, unit);
}

export function castsWhileMoving(ctx: WorldContext, unit: Entity): boolean {
  // A wardstone holds him by its own rule, as long as he stays near.
  if (unit.castingAbility === CAST_WARD) return true;
  const cast = ctx.players.get(unit.id)?.runningCast;
  return cast !== undefined && movesFreely(unit, cast.known);
}

/** A blow delays a cast, and cuts a channel short by the same time. */
export function pushBackCast(ctx: WorldContext, unit: Entity): void {
  const known = ctx.players.get(unit.id)?.runningCast?.known;
  const pushbacks = unit.castPushbacks ?? 0;
  if (!known || known.damagePushbackImmune || known.def.empowerStages) return;
  if (pushbacks >= MAX_PUSHBACKS || hasAuraKind(unit, 'cast_shield')) return;
  const seconds = PUSHBACK_SECONDS * (1 - unit.castPushbackReduction) * (1 - (kitOf(unit).steadiness?.(unit) ?? 0));
  unit.castPushbacks = pushbacks + 1;
  if (unit.channeling) {
    unit.castRemaining = Math.max(0, unit.castRemaining - seconds);
    unit.channelTicksLeft = Math.min(unit.channelTicksLeft, Math.ceil(unit.castRemaining / unit.channelTickEvery));
  } else {
    unit.castRemaining = Math.min(unit.castTotal, unit.castRemaining + seconds);
  }
}

function channelTick(ctx: WorldContext, cast: Cast): void {
  cast.caster.channelTicksLeft -= 1;
  deliverEffects(ctx, { ...cast, result: emptyResult() });
}

function advanceChannel(ctx: WorldContext, unit: Entity, cast: Cast): void {
  unit.channelTickTimer -= TICK_SECONDS;
  if (unit.channelTickTimer <= TIMER_EPSILON && unit.channelTicksLeft > 0) {
    unit.channelTickTimer += unit.channelTickEvery;
    channelTick(ctx, cast);
  }
  if (unit.castRemaining > TIMER_EPSILON) return;
  // A channel that completes pays all it still owes. A reflected tick may kill the caster, which ends it.
  while (unit.channelTicksLeft > 0) channelTick(ctx, cast);
  if (unit.channeling) closeCastBar(ctx, unit, true);
}

function completeCast(ctx: WorldContext, cast: Cast, empowerLevel: number | undefined): void {
  if (empowerLevel) cast.known = { ...cast.known, empowerLevel };
  closeCastBar(ctx, cast.caster, true);
  carryOut(ctx, cast, true);
}

/** Other casts ask for this only at their end: a long prayer over a body that is gone would be time lost. */
function strayedRefusal(ctx: WorldContext, cast: Cast): string | null {
  const { targetsDead } = cast.known.def;
  const strayed = targetsDead || cast.caster.channeling ? rangeRefusal(cast, RANGE_TOLERANCE) : null;
  return strayed ?? (targetsDead ? sightRefusal(ctx, cast) : null);
}

/** True when the cast had to stop. */
function breaksOff(ctx: WorldContext, unit: Entity, cast: Cast | undefined): boolean {
  const { def } = cast?.known ?? {};
  const silenced = def !== undefined && !def.wordless && isSchoolBlocked(unit, def.school);
  const reason = cast && (lostTargetRefusal(ctx, cast) ?? strayedRefusal(ctx, cast));
  if (!hasLostControl(unit) && !silenced && !reason) return false;
  // That the enemy fell before the spell was ready is no mistake of the player's.
  if (reason && !(cast?.hostile && cast.target?.dead)) ctx.error(unit.id, reason);
  stopCast(ctx, unit);
  return true;
}

/** One tick of a living player's cast. */
export function advanceCast(ctx: WorldContext, unit: Entity, record: PlayerRecord): void {
  const { castingAbility } = unit;
  const cast = record.runningCast;
  if (castingAbility !== null && breaksOff(ctx, unit, cast)) return;
  if (castingAbility === CAST_FISHING) advanceFishing(ctx, unit, record);
  else if (castingAbility !== null) {
    unit.castRemaining -= TICK_SECONDS;
    if (cast && unit.channeling) {
      advanceChannel(ctx, unit, cast);
    } else if (cast && unit.castRemaining <= TIMER_EPSILON) {
      completeCast(ctx, cast, cast.known.def.empowerStages);
    } else if (unit.castRemaining <= TIMER_EPSILON) {
      closeCastBar(ctx, unit, true);
      professionCompletions[castingAbility]?.(ctx, unit, record);
    }
  }
  if (unit.castingAbility === null) startQueuedCast(ctx, unit);
}

/** Lets go of a held cast at the stage it has reached; a tap gives the first. */
export function releaseEmpoweredCast(ctx: WorldContext, pid: Id, abilityId: string): void {
  const record = ctx.players.get(pid);
  const cast = record?.runningCast;
  if (record && cast?.id !== abilityId) record.queuedTap = ctx.entities.get(pid)?.queuedCastAbility === abilityId;
  const stages = cast?.known.def.empowerStages;
  if (!cast || !stages || cast.id !== abilityId || breaksOff(ctx, cast.caster, cast)) return;
  const { castTotal, castRemaining } = cast.caster;
  completeCast(ctx, cast, clamp(Math.floor((1 - castRemaining / castTotal) * stages + 1e-9), 1, stages));
}
