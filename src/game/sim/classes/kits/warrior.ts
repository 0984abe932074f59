// Rage in, cooldowns out: stances, free strikes and the rewards of a kill.
import { MASTERY_GUARDED_REDUCTION, MASTERY_GUARDED_THRESHOLD } from '../../../content/shared/formulas';
import { applyAura, removeAura } from '../../auras/applyAura';
import { isStance } from '../../auras/auraKinds';
import { auraOfKind, findAura, hasAuraKind } from '../../auras/find';
import { makeAura } from '../../auras/makeAura';
import { type AuraSpec, endState, grantState, rollWound } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { refundCharge, trimCooldowns } from '../../casting/cooldowns';
import { knowsAbility, learntAbility, modsOf, withCost } from '../../casting/known';
import { cue } from '../../combat/cues';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { ClassKit } from '../classKit';
import { countTo } from '../procs';

const STANCE_SECONDS = 3600;
const MEASURED_FURY_COST = 0.9;
const TWINSTRIKE_KEEP_CHANCE = 0.2;
const DEEP_WOUND_SHARE = 0.2;
const TRANCE_STRIKES = ['mortal_strike', 'heroic_strike'];
const MAJOR_OFFENSIVES = ['recklessness', 'avatar', 'bladestorm', 'breachmaker', 'emboldening_roar'];
const CHANCE = { battleTrance: 0.15, revenge: 0.3, suddenDeath: 0.1 };

const BATTLE_TRANCE: AuraSpec = {
  id: 'battle_trance',
  name: 'Battle Trance',
  kind: 'next_cast_free',
  duration: 8,
  empowerAbilities: TRANCE_STRIKES,
};
const FREE_REVENGE: AuraSpec = {
  id: 'revenge_free',
  name: 'Revenge',
  kind: 'next_cast_free',
  duration: 6,
  empowerAbilities: ['revenge'],
};
const SUDDEN_DEATH: AuraSpec = {
  id: 'sudden_death',
  name: 'Sudden Death',
  kind: 'next_execute_free',
  duration: 10,
  empowerAbilities: ['execute'],
};
const VICTORY_RUSH: AuraSpec = { id: 'victory_rush', name: 'Victory Rush', kind: 'victory_rush', duration: 15 };
const BATTLE_RHYTHM: AuraSpec = {
  id: 'battle_rhythm_rage',
  name: 'Battle Rhythm',
  kind: 'buff_rage_gen',
  duration: 0.05,
  value: 0.2,
};
const COLOSSAL_MIGHT: AuraSpec = {
  id: 'colossal_might_cap',
  name: 'Colossal Might',
  kind: 'internal_cd',
  duration: 30,
};
const DEEP_WOUND: AuraSpec = {
  id: 'deep_wounds',
  name: 'Gaping Wounds',
  kind: 'dot',
  duration: 6,
  tickInterval: 2,
  finalDamage: true,
};

/** A warrior is never without a stance; one that he no longer knows has gone with the change of talents. */
export function syncWarriorStanceAura(ctx: WorldContext, unit: Entity): void {
  for (const { kind } of unit.auras) if (isStance(kind)) return;
  const kind = modsOf(ctx, unit).spec === 'fury' ? 'berserker_stance' : 'battle_stance';
  const def = learntAbility(ctx, unit, kind)?.def;
  if (def)
    applyAura(ctx, unit, makeAura(unit, kind, def.name, kind, STANCE_SECONDS, 0, 'physical', { grantedBy: kind }));
}

function procOn(ctx: WorldContext, unit: Entity, chance: number, proc: AuraSpec): void {
  if (ctx.rng.chance(chance) && grantState(ctx, unit, proc)) cue(ctx, unit, unit, 'physical', 'procSurge');
}

function spendOverpower(ctx: WorldContext, cast: Cast): void {
  const charge = auraOfKind(cast.caster, 'overpower_charge');
  if (charge && removeAura(ctx, cast.caster, charge)) cast.damageMult *= 1 + charge.value;
}

export const warriorKit: ClassKit = {
  guardsFront: true,
  tick: syncWarriorStanceAura,

  adjust(ctx, unit, known) {
    if (known.def.id === 'execute' && findAura(unit, SUDDEN_DEATH.id)) return withCost(known, 0);
    return knowsAbility(ctx, unit, 'measured_fury')
      ? withCost(known, Math.round(known.cost * MEASURED_FURY_COST))
      : known;
  },

  waives: (unit, _id, gate) => gate === 'health' && findAura(unit, SUDDEN_DEATH.id) !== undefined,

  beforeCast(ctx, cast) {
    const { caster, id } = cast;
    if (id === 'execute') endState(ctx, caster, SUDDEN_DEATH);
    if (id === 'mortal_strike') spendOverpower(ctx, cast);
    if (id === 'red_harvest' && knowsAbility(ctx, caster, 'cleaving_blows')) refundCharge(caster, 'raging_gale');
    if (cast.mods.global.battleRhythm > 0 && countTo(caster, BATTLE_RHYTHM.id, 3))
      grantState(ctx, caster, BATTLE_RHYTHM);
  },

  onPaid(ctx, { caster, spent, mods }) {
    trimCooldowns(ctx, caster, COLOSSAL_MIGHT, MAJOR_OFFENSIVES, spent * mods.global.cdrPerRage);
  },

  afterCast(ctx, { caster, id, result }) {
    if (TRANCE_STRIKES.includes(id) && result.connected) procOn(ctx, caster, CHANCE.battleTrance, BATTLE_TRANCE);
    const lucky = id === 'raging_gale' && knowsAbility(ctx, caster, 'diabolical_twinstrike');
    if (lucky && ctx.rng.chance(TWINSTRIKE_KEEP_CHANCE)) refundCharge(caster, id);
  },

  onWeaponHit(ctx, unit, target, { damage, crit }) {
    if (crit && knowsAbility(ctx, unit, 'deep_wounds'))
      rollWound(ctx, unit, target, DEEP_WOUND, damage * DEEP_WOUND_SHARE);
    if (knowsAbility(ctx, unit, 'sudden_death') && knowsAbility(ctx, unit, 'execute'))
      procOn(ctx, unit, CHANCE.suddenDeath, SUDDEN_DEATH);
  },

  onDefended(ctx, unit) {
    if (knowsAbility(ctx, unit, 'revenge')) procOn(ctx, unit, CHANCE.revenge, FREE_REVENGE);
  },

  damageTakenMult(ctx, unit, amount) {
    const guarded = modsOf(ctx, unit).global.stanceMastery > 0 && hasAuraKind(unit, 'defensive_stance');
    return guarded && amount >= unit.maxHp * MASTERY_GUARDED_THRESHOLD ? 1 - MASTERY_GUARDED_REDUCTION : 1;
  },

  onKill(ctx, unit) {
    if (knowsAbility(ctx, unit, 'victory_rush')) grantState(ctx, unit, VICTORY_RUSH);
  },
};
