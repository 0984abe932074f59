import type { KnownAbility } from '../../content/abilities/ability';
import type { Id, PlayerClass } from '../../content/shared/constants';
import { removeAura } from '../auras/applyAura';
import { isForm } from '../auras/auraKinds';
import { findAura, multiplyAuras } from '../auras/find';
import { kitOf } from '../classes/classHooks';
import { standUp } from '../items/using';
import { forceDismount } from '../riding/mounts';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { releaseEmpoweredCast } from './advanceCast';
import { carryOut } from './carryOut';
import { type Cast, createCast } from './cast';
import { costRefusal } from './cost';
import { empoweredAbility, findEmpowerments } from './empowerments';
import { currentAbility, playerMods } from './known';
import { castingMessages } from './messages';
import { casterRefusal, castRefusal } from './refusals';
import { isSecondTap, noteUse } from './secondTap';
import { type CastRequest, chooseTarget } from './targeting';

/** A press this shortly before the player is free again waits for that moment. */
const QUEUE_WINDOW = 0.4; // seconds

export function playerGcdFor(cls: PlayerClass): number {
  return cls === 'rogue' ? 1 : 1.5;
}

/** A second press ends it, at no cost. */
export function isToggle(caster: Entity, { kind, id }: Aura): boolean {
  const byKind = kind === 'stealth' || kind === 'sacred_form' || kind === 'ice_block' || isForm(kind);
  return byKind || kitOf(caster).toggles?.includes(id) === true;
}

function switchOff(ctx: WorldContext, caster: Entity, { def }: KnownAbility): boolean {
  const own = findAura(caster, def.id, caster.id);
  if (own && isToggle(caster, own)) return removeAura(ctx, caster, own);
  return kitOf(caster).takesRecast?.(ctx, caster, def.id) === true;
}

/** A second blast at once is worth its charge. These would only end, or begin anew, what has just begun. */
function gainsNothing(caster: Entity, { def }: KnownAbility): boolean {
  if (caster.leap) return true;
  return caster.auras.some((aura) => aura.grantedBy === def.id && (def.offGcd || isToggle(caster, aura)));
}

function beginCastBar(ctx: WorldContext, record: PlayerRecord, cast: Cast, seconds: number): void {
  const { caster } = cast;
  record.runningCast = cast;
  caster.castingAbility = cast.id;
  caster.castTotal = seconds;
  caster.castRemaining = seconds;
  caster.castTargetId = cast.target?.id ?? null;
  caster.castAim = cast.aim;
  caster.castPushbacks = 0;
  ctx.emit({ type: 'castStart', entityId: caster.id, ability: cast.id, time: seconds });
  kitOf(caster).onCastBar?.(ctx, cast, seconds);
}

export function beginCast(ctx: WorldContext, record: PlayerRecord, cast: Cast, castTime: number): void {
  const { caster } = cast;
  const { channel, onNextSwing, offGcd } = cast.known.def;
  standUp(caster);
  forceDismount(caster);
  record.lastActiveTick = ctx.tickCount;
  if (!offGcd) caster.gcdRemaining = playerGcdFor(record.cls);

  if (onNextSwing) {
    caster.queuedOnSwing = cast.id;
    caster.targetId = cast.target?.id ?? caster.targetId;
    caster.autoAttack = true;
  } else if (castTime > 0) {
    const haste = (1 + caster.spellHaste) * multiplyAuras(caster, 'buff_spellhaste');
    beginCastBar(ctx, record, cast, (castTime / haste) * multiplyAuras(caster, 'cast_slow'));
  } else if (carryOut(ctx, cast) && channel) {
    caster.channeling = true;
    caster.channelTickEvery = channel.duration / channel.ticks;
    caster.channelTickTimer = caster.channelTickEvery;
    caster.channelTicksLeft = channel.ticks;
    beginCastBar(ctx, record, cast, channel.duration);
  }
}

/** Answers the refusal, or null when the press was taken. */
function press(
  ctx: WorldContext,
  caster: Entity,
  record: PlayerRecord,
  abilityId: string,
  request: CastRequest,
): string | null {
  const known = currentAbility(ctx, caster, abilityId);
  if (!known || known.def.passive) return castingMessages.unknownAbility;
  if (caster.dead) return castingMessages.dead;
  const ending = `end of ${known.def.id}`;
  if (isSecondTap(ctx, caster.id, ending)) return null;
  if (isSecondTap(ctx, caster.id, known.def.id) && gainsNothing(caster, known)) return null;
  if (switchOff(ctx, caster, known)) {
    noteUse(ctx, caster.id, ending);
    return null;
  }

  const busyFor = caster.castingAbility && !known.def.usableWhileCasting ? caster.castRemaining : null;
  const wait = Math.max(busyFor ?? 0, known.def.offGcd ? 0 : caster.gcdRemaining);
  if (wait > QUEUE_WINDOW) return busyFor === null ? castingMessages.notReady : castingMessages.busy;
  if (wait > 0 || busyFor !== null) {
    caster.queuedCastAbility = abilityId;
    caster.queuedCastAim = request.aim ?? null;
    caster.queuedCastTargetId = request.targetId ?? null;
    record.queuedTap = false;
    return null;
  }

  const empowered = empoweredAbility(known, findEmpowerments(caster, known));
  const aiming = casterRefusal(ctx, caster, record, empowered) ?? chooseTarget(ctx, caster, known, request);
  if (aiming === null || typeof aiming === 'string') return aiming;
  const cast = createCast({ caster, mods: playerMods(record), known, ...aiming });
  const refusal = castRefusal(ctx, cast) ?? costRefusal(caster, empowered);
  if (!refusal) beginCast(ctx, record, cast, empowered.castTime);
  return refusal;
}

/** Every press of an ability comes here. Cost and cooldown are paid when the cast succeeds, not when it starts. */
export function startCast(ctx: WorldContext, pid: Id, abilityId: string, request: CastRequest = {}): void {
  if (ctx.rules.cast(ctx, pid, abilityId, request.targetId)) return;
  const player = ctx.resolve(pid);
  const refusal = player && press(ctx, player.e, player.meta, abilityId, request);
  if (refusal) ctx.error(pid, refusal);
}

export function startQueuedCast(ctx: WorldContext, caster: Entity): void {
  const abilityId = caster.queuedCastAbility;
  if (abilityId === null || caster.gcdRemaining > 0) return;
  caster.queuedCastAbility = null;
  startCast(ctx, caster.id, abilityId, { targetId: caster.queuedCastTargetId, aim: caster.queuedCastAim });
  if (ctx.players.get(caster.id)?.queuedTap) releaseEmpoweredCast(ctx, caster.id, abilityId);
}
