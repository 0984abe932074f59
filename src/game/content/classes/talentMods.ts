import type { PlayerClass } from '../shared/constants';
import { normalizeTalentAllocation } from './allocation';
import { specBonusFor, talentDefs } from './talentDefs';
import {
  type AbilityTalentMod,
  emptyTalentMods,
  FULL_MASTERY_LEVEL,
  type TalentAllocation,
  type TalentEffect,
  type TalentMods,
} from './talents';

/** Sums a build up into one fresh record. Choices that the class or the level doesn't allow count for nothing. */
export function computeTalentMods(
  cls: PlayerClass,
  allocation: TalentAllocation,
  level = FULL_MASTERY_LEVEL,
): TalentMods {
  const mods = emptyTalentMods();
  const table = talentDefs[cls];
  if (!table) return mods;
  const build = normalizeTalentAllocation(cls, allocation, level);

  const spec = table.specs.find(({ id }) => id === build.spec);
  if (spec) {
    mods.spec = spec.id;
    mods.role = spec.role;
    mods.grants.push({ ability: spec.signature, rank: 1 });
    addTalentEffect(mods, spec.mastery.effect, Math.min(1, level / FULL_MASTERY_LEVEL));
    const bonus = specBonusFor(cls, spec.id) ?? {};
    addTalentEffect(mods, bonus);
    for (const ability of bonus.grants ?? []) mods.grants.push({ ability, rank: 1 });
  }
  for (const row of table.rows) {
    const option = row.options.find(({ id }) => id === build.rows[row.level]);
    if (!option) continue;
    mods.selected[option.id] = true;
    addTalentEffect(mods, option.effect);
  }
  return mods;
}

/** `factor` scales the numbers only: grants, flags, riders and procs come whole. */
export function addTalentEffect(mods: TalentMods, effect: TalentEffect, factor = 1): void {
  addAmounts(mods.stats, effect.stats, factor);
  addAmounts(mods.global, effect.global, factor);
  for (const entry of effect.ability ?? []) {
    const {
      ability,
      addEffects = [],
      castWhileMoving,
      damagePushbackImmune,
      ignoreStealthRequirement,
      ...amounts
    } = entry;
    const mod = mods.abilities[ability] ?? emptyAbilityMod();
    mods.abilities[ability] = mod;
    addAmounts(mod, amounts, factor);
    if (castWhileMoving) mod.castWhileMoving = true;
    if (damagePushbackImmune) mod.damagePushbackImmune = true;
    if (ignoreStealthRequirement) mod.ignoreStealthRequirement = true;
    mod.addEffects.push(...addEffects.map((rider) => ({ ...rider })));
  }
  if (effect.grant) mods.grants.push({ ability: effect.grant.ability, rank: effect.grant.rank ?? 1 });
  if (effect.proc) mods.procs.push(effect.proc);
}

function addAmounts<K extends string>(
  totals: Record<NoInfer<K>, number>,
  amounts: Partial<Record<K, number>> | undefined,
  factor: number,
): void {
  for (const key in amounts) totals[key] += (amounts[key] ?? 0) * factor;
}

function emptyAbilityMod(): AbilityTalentMod {
  return {
    dmgPct: 0,
    dmgPctVsDotted: 0,
    flatDmg: 0,
    costPct: 0,
    castPct: 0,
    cooldownPct: 0,
    cooldownFlat: 0,
    durationFlat: 0,
    critPct: 0,
    buffPct: 0,
    bonusCharges: 0,
    castWhileMoving: false,
    damagePushbackImmune: false,
    ignoreStealthRequirement: false,
    addEffects: [],
  };
}
