// How strong the creatures of the campaign are. A character of their level is the measure: they take so many of its
// blows, and theirs take such a share of its health.
import { clamp } from '../shared/numbers';
import { KAL7_MAX_LEVEL, kal7ClassLevelRow, kal7LevelStatus } from './levelTable';

export type Kal7MobRank = 'normal' | 'veteran' | 'guardian';

/** Factors on the blows it takes, on its own, and on the experience it is worth; a defence in basis points. */
const rankFactors: Readonly<Record<Kal7MobRank, { hits: number; damage: number; xp: number; defense: number }>> = {
  normal: { hits: 1, damage: 1, xp: 1, defense: 10000 },
  veteran: { hits: 3, damage: 1.1, xp: 3, defense: 11500 },
  // He stands for long, and one who plays by himself never uses his ultimate: his blows must leave time for that.
  guardian: { hits: 10, damage: 0.48, xp: 10, defense: 13000 },
};
const ATTACK_SHARE_BPS = 9000;
const ELITE_HEALTH_DIVISOR = 2.3;

/** Basis points, by family; one without a row counts as humanoid. */
const familyFactors: Readonly<Record<string, { physical: number; magic: number; dodge: number }>> = {
  humanoid: { physical: 10000, magic: 10000, dodge: 10000 },
  beast: { physical: 9500, magic: 9000, dodge: 11000 },
  reptile: { physical: 10500, magic: 9000, dodge: 10000 },
  dragonkin: { physical: 11000, magic: 10500, dodge: 9000 },
  spider: { physical: 9000, magic: 9500, dodge: 11000 },
  undead: { physical: 10500, magic: 9500, dodge: 9000 },
  demon: { physical: 9500, magic: 11000, dodge: 10000 },
  elemental: { physical: 11000, magic: 9500, dodge: 9500 },
  troll: { physical: 10500, magic: 9500, dodge: 9500 },
  ogre: { physical: 11000, magic: 9000, dodge: 9000 },
  mudfin: { physical: 9500, magic: 10500, dodge: 10000 },
  burrower: { physical: 10000, magic: 9500, dodge: 10500 },
};

export function kal7MobRankOf(template: { elite?: boolean; boss?: boolean }): Kal7MobRank {
  if (template.boss) return 'guardian';
  return template.elite ? 'veteran' : 'normal';
}

export function kal7MobXpFactor(rank: Kal7MobRank): number {
  return rankFactors[rank].xp;
}

export interface Kal7LevelBaseline {
  readonly maxHp: number;
  readonly primaryAttack: number;
  readonly physicalDefense: number;
  readonly accuracy: number;
}

const levelOf = (level: number): number => clamp(Math.floor(level), 1, KAL7_MAX_LEVEL);

export function kal7LevelBaseline(level: number): Kal7LevelBaseline {
  const row = kal7ClassLevelRow(1, levelOf(level)) ?? kal7ClassLevelRow(1, 1);
  if (!row) throw new Error('KAL7 player level table is missing level 1');
  return {
    maxHp: kal7LevelStatus(row, 1),
    primaryAttack: Math.max(kal7LevelStatus(row, 20), kal7LevelStatus(row, 22)),
    physicalDefense: kal7LevelStatus(row, 24),
    accuracy: kal7LevelStatus(row, 28),
  };
}

export function kal7MobAccuracy(level: number): number {
  return kal7LevelBaseline(level).accuracy;
}

const MOST_HITS = 14;

export function kal7MobHpAttack(level: number, rank: Kal7MobRank = 'normal'): { maxHp: number; attack: number } {
  const at = levelOf(level);
  const baseline = kal7LevelBaseline(at);
  const factors = rankFactors[rank];
  const hits = Math.min(MOST_HITS, 5 + Math.floor((at - 1) / 20));
  const perHit = Math.max(1, Math.floor((baseline.primaryAttack * ATTACK_SHARE_BPS) / 10000));
  const share = at <= 10 ? 0.06 : at <= 20 ? 0.08 : 0.1;
  const blow = Math.max(1, Math.round(baseline.maxHp * share * factors.damage));
  return {
    maxHp: Math.round(perHit * hits * factors.hits),
    attack: Math.ceil((blow * (100 + baseline.physicalDefense)) / 100),
  };
}

export interface Kal7MobStatCurve {
  readonly hpBase: number;
  readonly hpPerLevel: number;
  readonly dmgBase: number;
  readonly dmgPerLevel: number;
  readonly statAnchorLevel: number;
}

/** Straight lines between the two ends of a band. */
export function kal7MobStatCurve(
  minLevel: number,
  maxLevel: number,
  rank: Kal7MobRank = 'normal',
  elite = false,
): Kal7MobStatCurve {
  const low = Math.max(1, Math.floor(minLevel));
  const high = Math.max(low, Math.floor(maxLevel));
  const span = Math.max(1, high - low);
  const health = (level: number): number => {
    const { physicalDefense } = kal7MobDefenses(level, 'humanoid', rank);
    const unguarded = (kal7MobHpAttack(level, rank).maxHp * 100) / (100 + physicalDefense);
    return elite ? unguarded / ELITE_HEALTH_DIVISOR : unguarded;
  };
  const attack = (level: number): number => kal7MobHpAttack(level, rank).attack;
  const perLevel = (read: (level: number) => number): number =>
    Math.max(1, Math.round((read(high) - read(low)) / span));
  return {
    hpBase: Math.round(health(low)),
    hpPerLevel: perLevel(health),
    dmgBase: Math.round(attack(low)),
    dmgPerLevel: perLevel(attack),
    statAnchorLevel: low,
  };
}

export interface Kal7MobDefenses {
  physicalDefense: number;
  magicDefense: number;
  dodge: number;
  avoidCritical: number;
}

/**
 * What the great foes of each map set against steel and against spells. Gear and skills grow by leaps, which no curve
 * over levels follows; so each of them stands for half a minute to a minute, whoever comes, and whether or not he has
 * found the map's better blade by then.
 */
const guardianDefenses: readonly (readonly [steel: number, spells: number])[] = [
  [50, 45],
  [90, 90],
  [105, 105],
  [220, 260],
  [205, 295],
  [265, 310],
  [200, 212],
  [280, 320],
  [235, 235],
  [210, 250],
  [175, 215],
  [190, 215],
  [165, 210],
  [190, 205],
  [150, 185],
  [140, 195],
  [135, 175],
  [155, 200],
  [145, 165],
  [120, 160],
];

/** The hill city tempers blades and hands out armour while its story runs. Its first great foes are met without. */
const earlyDefenses: Readonly<Record<number, readonly [steel: number, spells: number]>> = { 4: [150, 175] };
const LAST_QUEST = 6;

/** By the map's place in the arc, from 1, and by that of the quest on its map. */
export function kal7GuardianDefenses(sequence: number, order: number) {
  const [steel, spells] = (order < LAST_QUEST && earlyDefenses[sequence]) || guardianDefenses[sequence - 1];
  return { kal7PhysicalDefense: steel, kal7MagicDefense: spells };
}

const dodgeWeights: Readonly<Record<Kal7MobRank, number>> = { normal: 10000, veteran: 9000, guardian: 7500 };

export function kal7MobDefenses(
  level: number,
  family = 'humanoid',
  rank: Kal7MobRank = 'normal',
  armor = 0,
  overrides: Partial<Kal7MobDefenses> = {},
): Kal7MobDefenses {
  const at = levelOf(level);
  const factors = familyFactors[family] ?? familyFactors.humanoid;
  const { defense } = rankFactors[rank];
  const common = Math.floor((150 * at) / (at + 50));
  const physical = armor > 0 ? Math.floor((100 * armor) / (85 * at + 400)) : common;
  const defenses: Kal7MobDefenses = {
    physicalDefense: Math.floor((physical * defense * factors.physical) / 1e8),
    magicDefense: Math.floor((common * defense * factors.magic) / 1e8),
    dodge: Math.max(1, Math.floor(((120 + 8 * (at - 1)) * factors.dodge * dodgeWeights[rank]) / 2e9)),
    avoidCritical: Math.max(1, Math.floor((140 + 10 * (at - 1)) * 0.035)),
  };
  for (const key of Object.keys(defenses) as (keyof Kal7MobDefenses)[]) {
    const override = overrides[key];
    if (Number.isFinite(override)) defenses[key] = override as number;
  }
  return defenses;
}
