// Auras that wait for the next cast and are used up by it.
import type { KnownAbility } from '../../content/abilities/ability';
import { type AbilityEffect, findEffect } from '../../content/abilities/effect';
import { effectCategory } from '../../content/abilities/effectCategory';
import { removeAura, removeAuras } from '../auras/applyAura';
import { auraOfKind } from '../auras/find';
import { spendCharge } from '../auras/states';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import type { Cast } from './cast';

const NONE: readonly Aura[] = [];

function waitsForCast({ kind }: Aura): boolean {
  return kind === 'next_cast_free' || kind === 'next_cast_cheap' || kind === 'next_cast_instant';
}

/**
 * At most one that lowers the cost and one that makes it instant. `castOut`: the whole cast time has been spent, so a
 * proc that came meanwhile and promises an instant cast is kept for the next.
 */
export function findEmpowerments(caster: Entity, known: KnownAbility, castOut = false): readonly Aura[] {
  if (!caster.auras.some(waitsForCast)) return NONE;
  const fitting = caster.auras.filter(
    (aura) => waitsForCast(aura) && (aura.empowerAbilities?.includes(known.def.id) ?? true),
  );
  const instant = fitting.find((aura) => aura.kind === 'next_cast_instant');
  const price = (kind: Aura['kind']) =>
    fitting.find((aura) => aura.kind === kind && !(castOut && aura.name === instant?.name));
  const discount = known.cost > 0 ? (price('next_cast_free') ?? price('next_cast_cheap')) : undefined;
  const hastens = known.castTime > 0 && !known.def.empowerStages && !castOut;
  return [discount, hastens ? instant : undefined].filter((aura) => aura !== undefined);
}

export function empoweredAbility(known: KnownAbility, auras: readonly Aura[]): KnownAbility {
  let result = known;
  for (const { kind, value } of auras) {
    if (kind === 'next_cast_instant') result = { ...result, castTime: 0 };
    else if (kind === 'next_cast_free') result = { ...result, cost: 0, freeCast: true };
    else result = { ...result, cost: Math.round(known.cost * value) };
  }
  return result;
}

/** A proc made of several auras of one name goes as a whole. */
export function spendEmpowerments(ctx: WorldContext, cast: Cast, auras: readonly Aura[]): void {
  const { caster } = cast;
  for (const aura of auras) {
    cast.empoweredBy.push(aura.name);
    spendCharge(ctx, caster, aura);
    if (caster.auras.includes(aura)) continue;
    removeAuras(
      ctx,
      caster,
      (other) => other.name === aura.name && (waitsForCast(other) || other.kind === 'cast_shield'),
    );
  }
}

const AMOUNT_FIELDS = ['min', 'max', 'amount', 'bonus', 'total'];

function enlarged<T extends object>(record: T, factor: number): T {
  const amounts = Object.entries(record).filter(([key, value]) => AMOUNT_FIELDS.includes(key) && value > 0);
  return { ...record, ...Object.fromEntries(amounts.map(([key, value]) => [key, Math.round(value * factor)])) };
}

/** Only amounts grow: a speed factor or a share would turn into nonsense. */
export function enlargeEffect(effect: AbilityEffect, factor: number): AbilityEffect {
  if (effect.type !== 'empoweredCone') return enlarged(effect, factor);
  return { ...effect, stages: effect.stages.map((stage) => enlarged(stage, factor)) };
}

export function consumeOverload(ctx: WorldContext, cast: Cast): void {
  const { caster, known } = cast;
  const overload = auraOfKind(caster, 'overload');
  if (!overload || known.def.school === 'physical' || known.cost <= 0) return;
  removeAura(ctx, caster, overload);
  cast.known = { ...known, effects: known.effects.map((effect) => enlargeEffect(effect, 1 + overload.value)) };
}

export function consumeNextBlowAuras(ctx: WorldContext, cast: Cast): void {
  const { caster } = cast;
  const { effects, def } = cast.known;
  const sureCrit = auraOfKind(caster, 'next_attack_crit');
  if (sureCrit && effects.some(({ type }) => type !== 'dot' && effectCategory(type) === 'damage')) {
    cast.forceCrit = true;
    spendCharge(ctx, caster, sureCrit);
  }
  const echo = auraOfKind(caster, 'power_echo');
  if (echo && def.school !== 'physical' && findEffect(effects, 'directDamage', 'heal')) {
    cast.echo = { name: echo.name, share: echo.value };
    removeAura(ctx, caster, echo);
  }
}
