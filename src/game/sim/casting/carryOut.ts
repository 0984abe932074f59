import { removeAura } from '../auras/applyAura';
import { auraOfKind } from '../auras/find';
import { kitOf } from '../classes/classHooks';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { type Cast, createCast } from './cast';
import { cooldownKey, startAbilityCooldown } from './cooldowns';
import { costRefusal, spendAbilityCost } from './cost';
import {
  consumeNextBlowAuras,
  consumeOverload,
  empoweredAbility,
  findEmpowerments,
  spendEmpowerments,
} from './empowerments';
import { currentAbility, playerMods } from './known';
import { classRefusal } from './refusals';
import { resolveAbilityCast } from './resolve';
import { noteUse } from './secondTap';
import { lostTargetRefusal, RANGE_TOLERANCE, rangeRefusal, sightRefusal } from './targeting';

/** The world has moved on while the cast ran. */
function lateRefusal(ctx: WorldContext, cast: Cast): string | null {
  const unreachable = lostTargetRefusal(ctx, cast) ?? rangeRefusal(cast, RANGE_TOLERANCE) ?? sightRefusal(ctx, cast);
  return unreachable ?? classRefusal(ctx, cast);
}

/**
 * The moment an ability takes effect: an instant one, a channel at its start, or (`castOut`) one whose cast bar has run
 * out. False when it is refused, and then nothing is paid; a miss or a resist costs the full price.
 */
export function carryOut(ctx: WorldContext, cast: Cast, castOut = false): boolean {
  const { caster } = cast;
  const { def } = cast.known;
  const empowerments = findEmpowerments(caster, cast.known, castOut);
  const priced = empoweredAbility(cast.known, empowerments);
  const refusal = (castOut ? lateRefusal(ctx, cast) : null) ?? costRefusal(caster, priced);
  if (refusal) {
    ctx.error(caster.id, refusal);
    return false;
  }

  if (priced.freeCast) cast.known = { ...cast.known, freeCast: true };
  cast.points = def.spendsCombo ? caster.comboPoints : 0;
  spendEmpowerments(ctx, cast, empowerments);
  consumeOverload(ctx, cast);
  consumeNextBlowAuras(ctx, cast);
  kitOf(caster).beforeCast?.(ctx, cast);
  const required =
    def.requiresAuraKind && def.consumesRequiredAura !== false && auraOfKind(caster, def.requiresAuraKind);
  if (required) removeAura(ctx, caster, required);

  spendAbilityCost(ctx, cast, priced.cost);
  startAbilityCooldown(caster, cooldownKey(cast.known), cast.known.cooldown, cast.known.bonusCharges);
  noteUse(ctx, caster.id, cast.id);
  resolveAbilityCast(ctx, cast);
  return true;
}

/** The main hand swings: a queued ability rides on it, or lapses if it can't be paid. True when it took the swing. */
export function strikeWithQueuedAbility(
  ctx: WorldContext,
  caster: Entity,
  record: PlayerRecord,
  target: Entity,
): boolean {
  const known = caster.queuedOnSwing === null ? null : currentAbility(ctx, caster, caster.queuedOnSwing);
  caster.queuedOnSwing = null;
  if (!known || costRefusal(caster, empoweredAbility(known, findEmpowerments(caster, known)))) return false;
  return carryOut(ctx, createCast({ caster, mods: playerMods(record), known, target, hostile: true, aim: null }));
}
