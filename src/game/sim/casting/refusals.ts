// Why a press casts nothing. Each function answers the first reason it finds, or null.

import type { KnownAbility } from '../../content/abilities/ability';
import { type AbilityEffectKind, type EffectOf, findEffect } from '../../content/abilities/effect';
import { isInstanceSpace } from '../../content/instances/space';
import { itemDefs } from '../../content/items/itemDefs';
import { isBeastShape } from '../auras/auraKinds';
import { isRooted, isSchoolLocked, isSilenced, isStunned } from '../auras/control';
import { auraOfKind, findAura, hasAuraKind } from '../auras/find';
import { kitOf } from '../classes/classHooks';
import { isInFrontOf } from '../combat/melee';
import { findChargePath } from '../movement/paths';
import { isSwimming } from '../movement/swimming';
import { keepsPetsOut, noPetText } from '../pets/orders';
import { livingPetOf, petOf } from '../pets/pets';
import type { Entity } from '../world/entity';
import { keyedMessages } from '../world/keyedMessages';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import type { Cast } from './cast';
import { cooldownKey } from './cooldowns';
import { dispellableAuras } from './effects/buffs';
import { castingMessages as messages } from './messages';
import { facesTarget, lostTargetRefusal, rangeRefusal, sightRefusal } from './targeting';

const POLYMORPH_FAMILIES = ['beast', 'humanoid'];

function controlRefusal(caster: Entity, { def, effects }: KnownAbility): string | null {
  if (hasAuraKind(caster, 'ice_block') || hasAuraKind(caster, 'stasis')) return messages.stunned;
  // What breaks control would be useless if control forbade it.
  if (findEffect(effects, 'breakControl')) return null;
  if (isStunned(caster)) return messages.stunned;
  if (hasAuraKind(caster, 'fear')) return messages.afraid;
  if (hasAuraKind(caster, 'polymorph')) return messages.bewitched;
  if (def.wordless) return null;
  if (isSilenced(caster, def.school)) return messages.silenced;
  return isSchoolLocked(caster, def.school) ? messages.schoolLocked : null;
}

function shapeRefusal(caster: Entity, { def, effects }: KnownAbility): string | null {
  if (def.requiresForm === 'bear') return hasAuraKind(caster, 'form_bear') ? null : messages.needsBear;
  if (def.requiresForm === 'cat') return hasAuraKind(caster, 'form_cat') ? null : messages.needsCat;
  if (def.usableInForm) return null;
  const cannotHeal = hasAuraKind(caster, 'form_moonkin') && findEffect(effects, 'heal', 'hot', 'aoeHeal');
  return cannotHeal || caster.auras.some(({ kind }) => isBeastShape(kind)) ? messages.shapeshifted : null;
}

/** What he suffers, the shape that he wears, and where he is. */
export function stateRefusal(caster: Entity, known: KnownAbility): string | null {
  const refusal = controlRefusal(caster, known) ?? shapeRefusal(caster, known);
  if (refusal) return refusal;
  if (known.def.requiresOutOfCombat && caster.inCombat) return messages.inCombat;
  return known.def.requiresOutsideInstance && isInstanceSpace(caster.pos.x) ? messages.notHere : null;
}

export function movesFreely(caster: Entity, known: KnownAbility): boolean {
  const byAbility = known.castWhileMoving === true || known.def.castWhileMoving === true;
  return byAbility || hasAuraKind(caster, 'ice_floes') || hasAuraKind(caster, 'processional_grace');
}

function isMoving(ctx: WorldContext, caster: Entity, { moveInput: keys }: PlayerRecord): boolean {
  const airborne = !caster.onGround && !isSwimming(ctx.cfg.seed, caster);
  return airborne || caster.chargeTargetId !== null || keys.forward || keys.back || keys.strafeLeft || keys.strafeRight;
}

export function gearRefusal({ offhandItemId, mainhandItemId }: Entity, { def }: KnownAbility): string | null {
  if (def.requiresShield && !itemDefs[offhandItemId ?? '']?.shield) return messages.needsShield;
  return def.requiresDagger && !itemDefs[mainhandItemId ?? '']?.weapon?.dagger ? messages.needsDagger : null;
}

/** All that depends on the caster alone. */
export function casterRefusal(
  ctx: WorldContext,
  caster: Entity,
  record: PlayerRecord,
  known: KnownAbility,
): string | null {
  const { def } = known;
  const refusal = stateRefusal(caster, known);
  if (refusal) return refusal;
  const hidden = caster.stealthed || known.ignoreStealthRequirement;
  if (def.requiresStealth && !hidden) return messages.needsStealth;
  const unarmed = gearRefusal(caster, known);
  if (unarmed) return unarmed;
  if (def.requiresAuraKind) {
    const aura = auraOfKind(caster, def.requiresAuraKind);
    if (!aura || (aura.stacks ?? 1) < (def.requiresAuraStacks ?? 1)) return messages.notReady;
  }
  if (def.requiresDodgeProc && ctx.time > caster.overpowerUntil) return messages.notReady;
  const takesTime = known.castTime > 0 || def.channel !== undefined;
  return takesTime && !movesFreely(caster, known) && isMoving(ctx, caster, record) ? messages.moving : null;
}

function familyRefusal({ target }: Cast, families: readonly string[] | undefined): string | null {
  return target?.kind === 'mob' && families && !families.includes(target.mobFamily ?? '')
    ? messages.invalidTarget
    : null;
}

function chargeRefusal(ctx: WorldContext, { caster, target }: Cast): string | null {
  if (!target || target === caster) return messages.noTarget;
  if (isRooted(caster)) return messages.rooted;
  return findChargePath(ctx, caster, target).length === 0 ? messages.unreachable : null;
}

function ownPetRefusal(_ctx: WorldContext, { caster }: Cast): string | null {
  return keepsPetsOut(caster) ? keyedMessages.error.petsNotAllowedInDelves : null;
}

type EffectCheck<K extends AbilityEffectKind> = (ctx: WorldContext, cast: Cast, effect: EffectOf<K>) => string | null;

/** Effects that would do nothing refuse before anything is paid. */
const effectChecks: { [K in AbilityEffectKind]?: EffectCheck<K> } = {
  polymorph: (_ctx, cast) => familyRefusal(cast, POLYMORPH_FAMILIES),
  incapacitate: (_ctx, cast, { families }) => familyRefusal(cast, families),
  charge: chargeRefusal,
  feralCharge: chargeRefusal,
  hunterBloodhook: chargeRefusal,
  summonDemon: ownPetRefusal,
  summonPet: ownPetRefusal,
  summonUndead: (ctx, cast, { temporary }) => (temporary ? null : ownPetRefusal(ctx, cast)),
  tamePet: ownPetRefusal,
  dismissPet: (ctx, { caster }) => (petOf(ctx, caster.id) ? null : noPetText(caster)),
  petBuff: (ctx, { caster }) => (livingPetOf(ctx, caster.id) ? null : noPetText(caster, messages.noPet)),
  afflictionCruelPact: (_ctx, { caster }, { hpPct }) => (caster.hp <= caster.maxHp * hpPct ? messages.tooWeak : null),
  repositionToAim: (_ctx, { caster }) => (isRooted(caster) ? messages.rooted : null),
  hunterTrailbreak: (_ctx, { caster }) => (isRooted(caster) ? messages.rooted : null),
  lifeTap: (_ctx, { caster }, { hp }) => (caster.hp <= hp ? messages.tooWeak : null),
  consumeAura: (_ctx, { caster, target }, { auras }) =>
    auras.some((id) => target && findAura(target, id, caster.id)) ? null : messages.nothingToConsume,
  dispel(_ctx, cast, { steal, requiresDispellable }) {
    if (steal && !cast.hostile) return messages.invalidTarget;
    return requiresDispellable && dispellableAuras(cast).length === 0 ? messages.nothingToConsume : null;
  },
};

function effectRefusal(ctx: WorldContext, cast: Cast): string | null {
  for (const effect of cast.known.effects) {
    const refusal = (effectChecks[effect.type] as EffectCheck<AbilityEffectKind> | undefined)?.(ctx, cast, effect);
    if (refusal) return refusal;
  }
  return null;
}

/** For an ability that only finishes the wounded. Bars ask it too. */
export function isTooHealthy(caster: Entity, { def }: KnownAbility, target: Entity): boolean {
  const gate = def.requiresTargetHpBelow ?? def.executeThreshold ?? Infinity;
  return (
    target.hp >= target.maxHp * gate && !target.template?.dummy && !kitOf(caster).waives?.(caster, def.id, 'health')
  );
}

function enemyStateRefusal(cast: Cast, target: Entity): string | null {
  const { caster, id, known } = cast;
  if (isTooHealthy(caster, known, target)) return messages.targetTooHealthy;
  const outOfReach = rangeRefusal(cast);
  if (outOfReach) return outOfReach;
  if (!facesTarget(caster, target)) return messages.notFacing;
  const needsBack = findEffect(known.effects, 'weaponStrike')?.requiresBehind;
  const exposed = !needsBack || !isInFrontOf(target, caster) || kitOf(caster).waives?.(caster, id, 'behind');
  return exposed ? null : messages.notBehind;
}

export function classRefusal(ctx: WorldContext, cast: Cast): string | null {
  const { shortage, refusal } = kitOf(cast.caster);
  return shortage?.(cast.caster, cast.known) ?? refusal?.(ctx, cast) ?? null;
}

/** All that depends on the target, then the class's own reasons, then the cooldown. */
export function castRefusal(ctx: WorldContext, cast: Cast): string | null {
  const { caster, target, known } = cast;
  if (known.def.spendsCombo && caster.comboPoints === 0) return messages.noComboPoints;
  // A queued strike is aimed when the swing comes.
  const aiming = known.def.onNextSwing
    ? null
    : ((target && cast.hostile ? enemyStateRefusal(cast, target) : rangeRefusal(cast)) ?? sightRefusal(ctx, cast));
  const refusal = lostTargetRefusal(ctx, cast) ?? aiming ?? classRefusal(ctx, cast);
  if (refusal) return refusal;
  return caster.cooldowns.has(cooldownKey(known)) ? messages.notReady : effectRefusal(ctx, cast);
}
