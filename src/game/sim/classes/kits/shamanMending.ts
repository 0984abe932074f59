// Mending Current: a share of every heal gathers on its target, trickles out, and can be let loose at once.
import { TIMER_EPSILON } from '../../../content/shared/constants';
import { limitBearers, removeAura } from '../../auras/applyAura';
import { findAura } from '../../auras/find';
import { type AuraSpec, grantState, spendCharge } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { mostHurt } from '../../casting/effects/healing';
import { cue } from '../../combat/cues';
import { applyHeal } from '../../combat/healing';
import { friendliesInRadius } from '../../combat/relations';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';

const STEP = 3; // seconds
const POOL_CAP = 0.3; // share of the maximum health
const STORED_SHARES: Record<string, number> = { healing_wave: 0.5, tidecall: 0.4 };
const STORED = { otherwise: 0.25, lifespring: 1.2, mastery: 1.2, exalted: 1.5, onNeighbour: 0.5, neighbourReach: 10 };
const BURST = { factor: 1.25, echo: 0.4, keptBack: 0.25, shield: 0.5 };
const STONEWARD_HEAL = 0.05; // share of the maximum health

export const MENDING_CURRENT: AuraSpec = {
  id: 'shaman_mending_current',
  name: 'Mending Current',
  kind: 'hot',
  duration: 12,
  tickInterval: STEP,
  school: 'nature',
};
const ECHOING_HEAL: AuraSpec = {
  id: 'shaman_echoing_elements_heal',
  name: 'Echoing Elements',
  kind: 'hot',
  duration: 2,
  tickInterval: 2,
  school: 'nature',
};
const UNLEASHED_SHIELD: AuraSpec = {
  id: 'shaman_unleash_weapon_absorb',
  name: 'Unleash Weapon',
  kind: 'absorb',
  duration: 8,
  school: 'nature',
};
const STONEWARD: AuraSpec = {
  id: 'shaman_stoneward',
  name: 'Stoneward',
  kind: 'tally',
  duration: 60,
  charges: 6,
  icdMax: 3,
  school: 'nature',
};

export function addMendingCurrent(ctx: WorldContext, shaman: Entity, unit: Entity, amount: number): void {
  const cap = Math.round(unit.maxHp * POOL_CAP);
  const current = findAura(unit, MENDING_CURRENT.id, shaman.id);
  const before = current?.value ?? 0;
  const value = Math.min(cap, before + Math.round(amount));
  if (unit.dead || value <= 0) return;
  if (current) Object.assign(current, { value, remaining: current.duration, tickTimer: STEP });
  else grantState(ctx, shaman, { ...MENDING_CURRENT, value }, unit);
  const bloom = (pool: number) => Math.ceil((pool / cap) * 3);
  if (bloom(value) > bloom(before)) cue(ctx, shaman, unit, 'nature', 'wardBloom');
}

export function storeMendingCurrentFromHeal(
  ctx: WorldContext,
  { caster, id, mods }: Cast,
  healed: Entity,
  whole: number,
): void {
  const lifespring = findAura(caster, 'lifespring_weapon') !== undefined;
  let share = STORED_SHARES[id] ?? STORED.otherwise;
  if (lifespring) share *= STORED.lifespring * (mods.selected.sha_r14_imbue_mastery ? STORED.mastery : 1);
  if (findAura(caster, 'shaman_primal_exaltation')) share *= STORED.exalted;
  addMendingCurrent(ctx, caster, healed, whole * share);
  if (id !== 'tidecall' || !lifespring || !mods.selected.sha_r20_living_weapon) return;
  const hurt = friendliesInRadius(ctx, caster, healed.pos, STORED.neighbourReach).filter(
    (unit) => unit !== healed && unit.hp < unit.maxHp,
  );
  const neighbour = mostHurt(hurt);
  if (neighbour) addMendingCurrent(ctx, caster, neighbour, whole * STORED.onNeighbour);
}

function pour(ctx: WorldContext, shaman: Entity, unit: Entity, amount: number, name = MENDING_CURRENT.name): number {
  return applyHeal(ctx, shaman, unit, amount, name, { abilityId: MENDING_CURRENT.id, secondary: true });
}

/** The pool pays out evenly over the steps that are left. */
export function tickMendingCurrent(ctx: WorldContext, shaman: Entity, aura: Aura, unit: Entity): void {
  if (shaman.dead) {
    removeAura(ctx, unit, aura);
    return;
  }
  const steps = Math.max(1, Math.floor((aura.remaining + 1e3 * TIMER_EPSILON) / STEP) + 1);
  const amount = Math.min(aura.value, Math.ceil(aura.value / steps));
  aura.value -= amount;
  if (amount > 0) pour(ctx, shaman, unit, amount);
}

/** Takes the pool off the unit; 0 without one. */
function drain(ctx: WorldContext, shaman: Entity, unit: Entity): number {
  const current = findAura(unit, MENDING_CURRENT.id, shaman.id);
  if (!current || !removeAura(ctx, unit, current) || current.value <= 0) return 0;
  cue(ctx, shaman, unit, 'nature', 'echoBurst');
  return current.value;
}

export function consumeMendingCurrent(ctx: WorldContext, { caster, mods }: Cast, unit: Entity): void {
  const pool = drain(ctx, caster, unit);
  if (pool === 0) return;
  const burst = Math.round(pool * BURST.factor);
  pour(ctx, caster, unit, burst);
  if (mods.selected.sha_r20_echoing_elements)
    grantState(ctx, caster, { ...ECHOING_HEAL, value: Math.max(1, Math.round(burst * BURST.echo)) }, unit);
  if (mods.selected.sha_r20_deep_reservoir) addMendingCurrent(ctx, caster, unit, pool * BURST.keptBack);
}

export function unleashLifespring(ctx: WorldContext, shaman: Entity, unit: Entity): void {
  const pool = drain(ctx, shaman, unit);
  const value =
    pool > 0 ? Math.round(pour(ctx, shaman, unit, pool * BURST.factor, UNLEASHED_SHIELD.name) * BURST.shield) : 0;
  if (value > 0) grantState(ctx, shaman, { ...UNLEASHED_SHIELD, value }, unit);
}

export function applyStoneward(ctx: WorldContext, { caster, target }: Cast): void {
  limitBearers(ctx, caster, STONEWARD.id, target ?? caster);
  grantState(ctx, caster, STONEWARD, target ?? caster);
}

/** The unit has just been hurt. Each shaman's ward heals it by itself, the newest first. */
export function triggerStoneward(ctx: WorldContext, unit: Entity): void {
  const { auras } = unit;
  for (let i = auras.length - 1; i >= 0; i--) if (auras[i].id === STONEWARD.id) healByStoneward(ctx, unit, auras[i]);
}

function healByStoneward(ctx: WorldContext, unit: Entity, ward: Aura): void {
  if ((ward.icd ?? 0) > TIMER_EPSILON) return;
  const shaman = ctx.entities.get(ward.sourceId);
  if (!shaman || shaman.dead) {
    removeAura(ctx, unit, ward);
    return;
  }
  ward.icd = ward.icdMax;
  spendCharge(ctx, unit, ward);
  applyHeal(ctx, shaman, unit, unit.maxHp * STONEWARD_HEAL, ward.name, { abilityId: ward.id, secondary: true });
}
