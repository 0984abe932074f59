import { classDefs } from '../classes/classDefs';
import type { TalentMods } from '../classes/talents';
import type { PlayerClass } from '../shared/constants';
import type { AbilityDef, KnownAbility, TalentScale } from './ability';
import { abilityDefs } from './abilityDefs';
import { lengthenEffect, scaleAbilityEffect, strengthenBuff } from './scaling';
import { specTweaks } from './specTweaks';
import { isTaught } from './taught';

/** Everything a player can cast: the class's own list in its order, then what the build grants. */
export function resolveKnownAbilities(
  cls: PlayerClass,
  level: number,
  mods?: TalentMods,
  questsDone?: ReadonlySet<string>,
): KnownAbility[] {
  const { abilities: own, grantsWaitForLevel } = classDefs[cls];
  const granted = new Set(mods?.grants.map((grant) => grant.ability));
  const known: KnownAbility[] = [];
  for (const id of new Set([...own, ...granted])) {
    const def = abilityDefs[id];
    if (!def || !isTaught(def)) continue;
    const isGranted = granted.has(id);
    const waitsForLevel = !isGranted || (grantsWaitForLevel && own.includes(id));
    if (waitsForLevel && def.learnLevel > level) continue;
    if (!isGranted && def.requiresQuest && !questsDone?.has(def.requiresQuest)) continue;
    if (!isGranted && !specAllowsAbility(def, mods?.spec ?? null, level)) continue;
    known.push(buildAbilityAtRank(def, level, mods));
  }
  return known;
}

export function specAllowsAbility(def: AbilityDef, spec: string | null, level: number): boolean {
  if (spec === null) return !def.specs;
  if (def.specs && !def.specs.includes(spec)) return false;
  return !(def.excludeSpecs?.includes(spec) && level >= (def.excludeSpecsAtLevel ?? 0));
}

/** A fresh entry at the highest rank that `level` reaches, whether or not the ability is learnt; talents are applied. */
export function buildAbilityAtRank(def: AbilityDef, level: number, mods?: TalentMods): KnownAbility {
  const entry: KnownAbility = {
    def,
    rank: 1,
    cost: def.cost,
    castTime: def.castTime,
    cooldown: def.cooldown,
    effects: def.effects,
    threatFlat: def.threat?.flat ?? 0,
    threatMult: def.threat?.mult ?? 1,
    bonusCharges: 0,
  };
  for (const rank of def.ranks ?? []) {
    if (rank.level > level) continue;
    entry.rank = rank.rank;
    entry.cost = rank.cost;
    entry.effects = rank.effects;
    entry.castTime = rank.castTime ?? entry.castTime;
    entry.threatFlat = rank.threatFlat ?? entry.threatFlat;
  }
  entry.effects = entry.effects.map((effect) => ({ ...effect }));
  if (def.maxCharges) {
    entry.charges = def.maxCharges;
    entry.bonusCharges = def.maxCharges - 1;
  }
  if (mods?.spec) specTweaks[def.id]?.[mods.spec]?.(entry);
  if (mods) applyTalentModifiers(entry, mods);
  return entry;
}

export function abilityTalentMultipliers(def: AbilityDef, mods: TalentMods): { dmgMult: number; healMult: number } {
  const own = mods.abilities[def.id]?.dmgPct ?? 0;
  const physical = def.school === 'physical' || def.scalesWith === 'ranged';
  return {
    dmgMult: 1 + (physical ? mods.global.meleeDmgPct : mods.global.spellDmgPct) + own,
    healMult: 1 + mods.global.healPct + own,
  };
}

/** Changes `entry` in place; once only, since the numbers compound. */
export function applyTalentModifiers(entry: KnownAbility, mods: TalentMods): void {
  const mod = mods.abilities[entry.def.id];
  const { dmgMult, healMult } = abilityTalentMultipliers(entry.def, mods);
  const scale: TalentScale = {
    damage: dmgMult,
    healing: healMult,
    dot: 1 + mods.global.dotDmgPct,
    hot: 1 + mods.global.hotHealPct,
    absorb: 1 + mods.global.absorbPct,
  };
  const flat = mod?.flatDmg ?? 0;

  if (mods.global.petDmgPct !== 0) entry.petScale = 1 + mods.global.petDmgPct;
  if (mod) entry.effects = [...entry.effects, ...mod.addEffects.map((effect) => ({ ...effect, rider: true }))];
  if (flat !== 0 || Object.values(scale).some((factor) => factor !== 1)) {
    entry.effects = entry.effects.map((effect) => scaleAbilityEffect(effect, scale, flat));
    entry.talentScale = scale;
  }
  if (!mod) return;

  entry.cost = Math.max(0, Math.round(entry.cost * (1 + mod.costPct)));
  entry.castTime = Math.max(0, entry.castTime * (1 + mod.castPct));
  entry.cooldown = Math.max(0, Math.max(0, entry.cooldown * (1 + mod.cooldownPct)) + mod.cooldownFlat);
  if (mod.durationFlat) entry.effects = entry.effects.map((effect) => lengthenEffect(effect, mod.durationFlat));
  if (mod.castWhileMoving) entry.castWhileMoving = true;
  if (mod.damagePushbackImmune) entry.damagePushbackImmune = true;
  if (mod.ignoreStealthRequirement) entry.ignoreStealthRequirement = true;
  if (mod.bonusCharges) {
    entry.bonusCharges += mod.bonusCharges;
    entry.charges = (entry.charges ?? 1) + mod.bonusCharges;
  }
  if (mod.buffPct) entry.effects = entry.effects.map((effect) => strengthenBuff(effect, 1 + mod.buffPct));
}
