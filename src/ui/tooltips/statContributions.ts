// What a stat gives and where it comes from. The shares are found by asking the world's own formula "what if",
// so there is no second set of rules that could drift.
import { classDefs } from '../../game/content/classes/classDefs';
import { computeTalentMods } from '../../game/content/classes/talentMods';
import { type PrimaryStat, primaryStatKeys, weaponDps } from '../../game/content/items/item';
import type { PlayerClass } from '../../game/content/shared/constants';
import { armorMitigation } from '../../game/content/shared/formulas';
import { CASTING_MANA_SHARE, healthPerStep, manaPerStep } from '../../game/content/shared/regeneration';
import {
  catFormAgility,
  type PlayerStats,
  statConversionFactors as per,
  playerStats,
  type WornGear,
} from '../../game/sim/combat/playerStats';
import { parryChance } from '../../game/sim/combat/stats';
import type { Aura } from '../../game/sim/world/aura';
import type { Entity } from '../../game/sim/world/entity';

export type StatId =
  | PrimaryStat
  | 'armor'
  | 'attackPower'
  | 'spellPower'
  | 'dps'
  | 'critChance'
  | 'dodge'
  | 'parry'
  | 'critRating'
  | 'hasteRating'
  | 'hitRating'
  | 'warfare';
export type StatEffectKind =
  | 'attackPower'
  | 'rangedAttackPower'
  | 'armor'
  | 'maxHealth'
  | 'maxMana'
  | 'healthRegen'
  | 'manaRegen'
  | 'manaRegenCombat'
  | 'critPct'
  | 'dodgePct'
  | 'spellCritPct'
  | 'dpsFromAp'
  | 'damageReduction';
export interface StatEffect {
  kind: StatEffectKind;
  value: number;
  level?: number;
}
export interface StatSource {
  kind: 'base' | 'attributes' | 'gear' | 'buff' | 'talents';
  value: number;
  fromStat?: PrimaryStat;
  name?: string;
}
export interface StatContribution {
  stat: StatId;
  statValue: number; // percentages from 0 to 100
  warfareDamageReduction?: number;
  effects: StatEffect[];
  sources: StatSource[];
  notes: ('minorForClass' | 'baseChanceNote' | 'dpsApproxNote')[];
}

type Numbers = Pick<PlayerStats, 'stats' | 'attackPower' | 'spellPower' | 'critChance' | 'dodgeChance'>;
interface Breakdown {
  total(numbers: Numbers): number;
  /** The part that the attributes give, and the attribute, where it is only one. */
  attributes?(numbers: Numbers, cls: PlayerClass, unarmoredAgility: number): number;
  fromStat?: PrimaryStat;
}

const PERCENT = 100;
const NO_GEAR: WornGear = { equipment: {}, instances: {} };
export const PERCENT_STATS: readonly StatId[] = ['critChance', 'dodge', 'parry'];

const BREAKDOWNS: Partial<Record<StatId, Breakdown>> = {
  ...Object.fromEntries(primaryStatKeys.map((key) => [key, { total: ({ stats }: Numbers) => stats[key] }])),
  armor: {
    total: ({ stats }) => stats.armor,
    attributes: ({ stats }, _, unarmored) => (stats.agi - unarmored) * per.armorPerAgility,
    fromStat: 'agi',
  },
  attackPower: {
    total: ({ attackPower }) => attackPower,
    attributes: ({ stats }, cls) => stats.str * classDefs[cls].powerPer.str + stats.agi * classDefs[cls].powerPer.agi,
  },
  spellPower: {
    total: ({ spellPower }) => spellPower,
    attributes: ({ stats }) => Math.round(stats.int * per.spellPowerPerIntellect),
    fromStat: 'int',
  },
  critChance: {
    total: ({ critChance }) => critChance * PERCENT,
    attributes: ({ stats }) => stats.agi * per.critPerAgility * PERCENT,
    fromStat: 'agi',
  },
  dodge: {
    total: ({ dodgeChance }) => dodgeChance * PERCENT,
    attributes: ({ stats }) => stats.agi * per.dodgePerAgility * PERCENT,
    fromStat: 'agi',
  },
};

function parrySources(unit: Entity): StatSource[] {
  const chance = parryChance(unit);
  if (chance === 0) return [];
  return [
    { kind: 'base', value: per.baseChance * PERCENT },
    { kind: 'attributes', fromStat: 'str', value: (chance - per.baseChance) * PERCENT },
  ];
}

/** Dresses a bare character step by step: gear, then each aura. What is still missing then is the talents'. */
export function statSourceBreakdown(stat: StatId, cls: PlayerClass, unit: Entity): StatSource[] {
  const breakdown = BREAKDOWNS[stat];
  if (!breakdown) return stat === 'parry' ? parrySources(unit) : [];
  const { level, auras } = unit;
  const worn = { equipment: unit.equippedItems, instances: unit.equippedInstances };
  const untalented = computeTalentMods(cls, { spec: null, rows: {} }, level);
  const fromAttributes = (numbers: Numbers, active: readonly Aura[]) => {
    const unarmored = active.some(({ kind }) => kind === 'form_cat') ? catFormAgility(level) : 0;
    return breakdown.attributes?.(numbers, cls, unarmored) ?? 0;
  };

  let listed = 0;
  const growthWith = (gear: WornGear, active: Aura[]) => {
    const numbers = playerStats(cls, level, gear, untalented, active);
    const growth = breakdown.total(numbers) - fromAttributes(numbers, active) - listed;
    listed += growth;
    return growth;
  };
  const sources: StatSource[] = [
    { kind: 'base', value: growthWith(NO_GEAR, []) },
    { kind: 'attributes', value: fromAttributes(unit, auras), fromStat: breakdown.fromStat },
    { kind: 'gear', value: growthWith(worn, []) },
    ...auras.map(
      ({ name }, index): StatSource => ({ kind: 'buff', name, value: growthWith(worn, auras.slice(0, index + 1)) }),
    ),
  ];
  const remainder = breakdown.total(unit) - fromAttributes(unit, auras) - listed;
  const least = PERCENT_STATS.includes(stat) ? 0.1 : 1;
  if (Math.abs(remainder) >= least - 1e-9) sources.push({ kind: 'talents', value: remainder });
  return sources.filter(({ value }) => Math.abs(value) > 1e-6);
}

function statValueOf(stat: StatId, unit: Entity): number {
  if (stat === 'dps') return weaponDps(unit.weapon) + unit.attackPower / per.attackPowerPerDamageSecond;
  if (stat === 'parry') return parryChance(unit) * PERCENT;
  if (stat === 'warfare') return unit.stats.pvpOffense * PERCENT;
  if (stat === 'critRating' || stat === 'hasteRating' || stat === 'hitRating') return unit[stat];
  return BREAKDOWNS[stat]?.total(unit) ?? 0;
}

function statEffects(stat: StatId, cls: PlayerClass, { stats, level, attackPower }: Entity): StatEffect[] {
  const { powerPer, resourceType } = classDefs[cls];
  const { str, agi, sta, int, spi, armor } = stats;
  const mana = resourceType === 'mana' ? 1 : 0;
  const gives: Partial<Record<StatId, Partial<Record<StatEffectKind, number>>>> = {
    str: { attackPower: str * powerPer.str },
    agi: {
      attackPower: agi * powerPer.agi,
      rangedAttackPower: cls === 'hunter' ? agi * per.rangedPowerPerAgility : 0,
      critPct: agi * per.critPerAgility * PERCENT,
      dodgePct: agi * per.dodgePerAgility * PERCENT,
      armor: agi * per.armorPerAgility,
    },
    sta: { maxHealth: sta * per.healthPerStamina, healthRegen: healthPerStep(sta) },
    int: { maxMana: mana * int * per.manaPerIntellect, spellCritPct: mana * int * per.spellCritPerIntellect * PERCENT },
    spi: {
      manaRegen: mana * manaPerStep(spi, level),
      manaRegenCombat: mana * manaPerStep(spi, level) * CASTING_MANA_SHARE,
    },
    armor: { damageReduction: armorMitigation(armor, level) * PERCENT },
    attackPower: { dpsFromAp: attackPower / per.attackPowerPerDamageSecond },
  };
  return Object.entries(gives[stat] ?? {}).flatMap(([kind, value]) =>
    value ? { kind: kind as StatEffectKind, value, level } : [],
  );
}

/** The value alone, for a cell of the sheet. */
export function statReading(
  stat: StatId,
  unit: Entity,
): Pick<StatContribution, 'stat' | 'statValue' | 'warfareDamageReduction'> {
  return {
    stat,
    statValue: statValueOf(stat, unit),
    ...(stat === 'warfare' && { warfareDamageReduction: unit.stats.pvpDefense * PERCENT }),
  };
}

export function statContributions(stat: StatId, cls: PlayerClass, unit: Entity): StatContribution {
  const reading = statReading(stat, unit);
  const notes: StatContribution['notes'] = [];
  if (['int', 'spi', 'spellPower'].includes(stat) && classDefs[cls].resourceType !== 'mana')
    notes.push('minorForClass');
  if (PERCENT_STATS.includes(stat) && reading.statValue > 0) notes.push('baseChanceNote');
  if (stat === 'dps') notes.push('dpsApproxNote');
  return { ...reading, effects: statEffects(stat, cls, unit), sources: statSourceBreakdown(stat, cls, unit), notes };
}
