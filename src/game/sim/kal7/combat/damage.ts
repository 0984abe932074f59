// One blow between two units under KAL7. Whole numbers and basis points throughout, every division rounded down.
import { clamp } from '../../../content/shared/numbers';
import { isRecord } from '../../../content/shared/records';
import {
  KAL7_CRITICAL_RULES,
  KAL7_DAMAGE_RULES,
  KAL7_HIT_RULES,
  KAL7_LEVEL_BOUNDS,
  KAL7_PENETRATION_CAPS,
  KAL7_RATING_CURVES,
  type Kal7Context,
  kal7RatingBps,
} from './balance';

const LARGEST = Number.MAX_SAFE_INTEGER;

/** Field, its default, and the largest value that is one. */
const combatStats = {
  physicalAttack: [0, LARGEST],
  magicAttack: [0, LARGEST],
  physicalDefense: [0, LARGEST],
  magicDefense: [0, LARGEST],
  accuracy: [0, LARGEST],
  dodge: [0, LARGEST],
  critical: [0, LARGEST],
  avoidCritical: [0, LARGEST],
  criticalOutcome: [10, LARGEST],
  criticalDamageReduction: [0, LARGEST],
  penetrationBps: [0, 10000],
  penetrationDefenseBps: [0, 10000],
  pvpDamageBps: [0, 10000],
  pvpDamageReductionBps: [0, 10000],
  monsterDamageBps: [0, 10000],
  monsterDamageReductionBps: [0, 10000],
  bossDamageBps: [0, 10000],
  bossDamageReductionBps: [0, 10000],
  allDamageBps: [0, 10000],
  allDamageReductionBps: [0, 10000],
  skillDamageBps: [0, 10000],
  skillDamageReductionBps: [0, 10000],
  basicDamageBps: [0, 10000],
  basicDamageReductionBps: [0, 10000],
} as const;

export type Kal7CombatStats = Record<keyof typeof combatStats, number>;

export type Kal7TargetKind = 'player' | 'boss' | 'monster';
export type Kal7AttackKind = 'basic' | 'skill';

export interface Kal7DamageRequest {
  rawDamage: number;
  channel: 'physical' | 'magic';
  attacker: Partial<Kal7CombatStats>;
  defender: Partial<Kal7CombatStats>;
  /** The other party: it decides which bonuses count. */
  targetKind: Kal7TargetKind;
  attackKind: Kal7AttackKind;
  /** From 0 to 9999. */
  hitRoll?: number;
  criticalRoll?: number;
  forceHit?: boolean;
  forceCritical?: boolean;
  /** Ratings are weighed at these levels; without them both count as beginners. */
  buildBalance?: { attackerLevel: number; defenderLevel: number };
}

export interface Kal7DamageOutcome {
  channel: 'physical' | 'magic';
  targetKind: Kal7TargetKind;
  rawDamage: number;
  hit: boolean;
  hitChanceBps: number;
  hitRoll: number;
  critical: boolean;
  criticalChanceBps: number;
  criticalRoll: number;
  criticalMultiplierBps: number;
  contextMultiplierBps: number;
  defense: number;
  effectiveDefense: number;
  netPenetrationBps: number;
  damage: number;
}

/** A value that isn't a whole number within its bounds counts as its default, not as the nearest bound. */
export function kal7SafeInt(value: unknown, fallback = 0, minimum = 0, maximum = LARGEST): number {
  const whole = Math.floor(Number(value));
  return Number.isSafeInteger(whole) && whole >= minimum && whole <= maximum ? whole : fallback;
}

export function normalizeKal7CombatStats(input: unknown): Kal7CombatStats {
  const given = isRecord(input) ? input : {};
  const stats = {} as Kal7CombatStats;
  for (const key in combatStats) {
    const [fallback, maximum] = combatStats[key as keyof Kal7CombatStats];
    stats[key as keyof Kal7CombatStats] = kal7SafeInt(given[key], fallback, 0, maximum);
  }
  return stats;
}

export interface Kal7Multipliers {
  offensiveAddendBps: number;
  offensiveMultiplierBps: number;
  damageReductionBps: number;
  finalMultiplierBps: number;
}

export function kal7DamageMultipliers(
  offensiveAddendsBps: readonly number[],
  defensiveReductionBps: number,
  defensiveRating = 0,
  level = 1,
  context: Kal7Context = 'pve',
): Kal7Multipliers {
  const rules = KAL7_DAMAGE_RULES;
  const pvp = context === 'pvp';
  const mostAdded = pvp ? rules.maximumOffensiveAddendPvpBps : rules.maximumOffensiveAddendPveBps;
  const mostReduced = pvp ? rules.maximumReductionPvpBps : rules.maximumReductionPveBps;

  const added = offensiveAddendsBps.reduce((sum, addend) => sum + kal7SafeInt(addend, 0, -10000, 100_000), 0);
  const offensiveAddendBps = clamp(added, rules.minimumOffensiveAddendBps, mostAdded);
  const flat = Math.min(kal7SafeInt(defensiveReductionBps), mostReduced);
  const rated = kal7RatingBps(defensiveRating, level, { ...KAL7_RATING_CURVES.damageReduction, capBps: mostReduced });
  const damageReductionBps = Math.min(mostReduced, 10000 - Math.floor(((10000 - flat) * (10000 - rated)) / 10000));
  const offensiveMultiplierBps = 10000 + offensiveAddendBps;
  const finalMultiplierBps = Math.max(
    rules.minimumFinalMultiplierBps,
    Math.floor((offensiveMultiplierBps * (10000 - damageReductionBps)) / 10000),
  );
  return { offensiveAddendBps, offensiveMultiplierBps, damageReductionBps, finalMultiplierBps };
}

const bonusAgainst = { player: 'pvpDamage', boss: 'bossDamage', monster: 'monsterDamage' } as const;
const bonusOf = { basic: 'basicDamage', skill: 'skillDamage' } as const;

export function kal7BalancedMultipliers(
  attacker: Kal7CombatStats,
  defender: Kal7CombatStats,
  targetKind: Kal7TargetKind,
  attackKind: Kal7AttackKind,
  defenderLevel: number,
): Kal7Multipliers {
  const against = bonusAgainst[targetKind];
  const by = bonusOf[attackKind];
  return kal7DamageMultipliers(
    [attacker.allDamageBps, attacker[`${by}Bps`], attacker[`${against}Bps`]],
    defender.allDamageReductionBps + defender[`${by}ReductionBps`] + defender[`${against}ReductionBps`],
    0,
    defenderLevel,
    targetKind === 'player' ? 'pvp' : 'pve',
  );
}

export function kal7ContextMultiplierBps(
  attacker: Kal7CombatStats,
  defender: Kal7CombatStats,
  targetKind: Kal7TargetKind,
  attackKind: Kal7AttackKind,
): number {
  const against = bonusAgainst[targetKind];
  // On this path a skill's own bonus counts for nothing, and the defence against skills does.
  const byKind =
    attackKind === 'basic'
      ? attacker.basicDamageBps - defender.basicDamageReductionBps
      : -defender.skillDamageReductionBps;
  const sum =
    attacker.allDamageBps -
    defender.allDamageReductionBps +
    byKind +
    attacker[`${against}Bps`] -
    defender[`${against}ReductionBps`];
  return 10000 + clamp(sum, 1000 - 10000, 30000 - 10000);
}

function hitChance(
  accuracy: number,
  dodge: number,
  attackerLevel: number,
  defenderLevel: number,
  base: number,
): number {
  const { precision } = KAL7_RATING_CURVES;
  const chance =
    base + kal7RatingBps(accuracy, attackerLevel, precision) - kal7RatingBps(dodge, defenderLevel, precision);
  const highest = base === KAL7_HIT_RULES.contestedBaseHitBps ? KAL7_HIT_RULES.maximumHitBps : 10000;
  return clamp(chance, KAL7_HIT_RULES.minimumHitBps, highest);
}

function criticalChance(critical: number, avoided: number, attackerLevel: number, defenderLevel: number): number {
  const chance = kal7RatingBps(critical, attackerLevel, KAL7_RATING_CURVES.criticalChance);
  const evaded = kal7RatingBps(avoided, defenderLevel, KAL7_RATING_CURVES.criticalEvasion);
  return Math.floor((chance * (10000 - evaded)) / 10000);
}

function criticalMultiplier(
  attacker: Kal7CombatStats,
  defender: Kal7CombatStats,
  attackerLevel: number,
  defenderLevel: number,
  context: Kal7Context,
): number {
  const rules = KAL7_CRITICAL_RULES;
  const raised = kal7RatingBps(attacker.criticalOutcome, attackerLevel, KAL7_RATING_CURVES.criticalDamage);
  const lowered = kal7RatingBps(defender.criticalDamageReduction, defenderLevel, KAL7_RATING_CURVES.criticalProtection);
  const highest = context === 'pvp' ? rules.maximumMultiplierPvpBps : rules.maximumMultiplierPveBps;
  return clamp(rules.baseMultiplierBps + raised - lowered, rules.minimumMultiplierBps, highest);
}

function netPenetration(piercing: number, guarded: number, context: Kal7Context): number {
  const caps = KAL7_PENETRATION_CAPS;
  return clamp(piercing - guarded, 0, context === 'pvp' ? caps.maximumPvpBps : caps.maximumPveBps);
}

/** A defence of 100 halves a blow. */
function throughDefense(damage: number, defense: number, penetrationBps: number): [effective: number, left: number] {
  const effective = Math.floor((defense * (10000 - penetrationBps)) / 10000);
  return [effective, Math.max(1, Math.floor((damage * 100) / (100 + effective)))];
}

/** A forced hit has the best roll, a forced miss one that no chance reaches. */
function rollFor(forced: boolean | undefined, roll: number | undefined): number {
  if (forced === true) return 0;
  return forced === false ? 10000 : kal7SafeInt(roll, 0, 0, 9999);
}

export function resolveKal7Damage(request: Kal7DamageRequest): Kal7DamageOutcome {
  const raw = kal7SafeInt(request.rawDamage);
  const channel = request.channel === 'magic' ? 'magic' : 'physical';
  const attacker = normalizeKal7CombatStats(request.attacker);
  const defender = normalizeKal7CombatStats(request.defender);
  const { targetKind, attackKind, buildBalance } = request;
  const context = targetKind === 'player' ? 'pvp' : 'pve';
  const { minimum, maximum } = KAL7_LEVEL_BOUNDS;
  const attackerLevel = kal7SafeInt(buildBalance?.attackerLevel ?? 1, 1, minimum, maximum);
  const defenderLevel = kal7SafeInt(buildBalance?.defenderLevel ?? 1, 1, minimum, maximum);

  const baseHit = buildBalance ? KAL7_HIT_RULES.contestedBaseHitBps : KAL7_HIT_RULES.legacyNeutralHitBps;
  const hitChanceBps = hitChance(attacker.accuracy, defender.dodge, attackerLevel, defenderLevel, baseHit);
  const hitRoll = rollFor(request.forceHit, request.hitRoll);
  const hit = raw > 0 && hitRoll < hitChanceBps;

  const criticalChanceBps = criticalChance(attacker.critical, defender.avoidCritical, attackerLevel, defenderLevel);
  const criticalRoll = rollFor(request.forceCritical, request.criticalRoll);
  const critical = hit && (request.forceCritical === true || criticalRoll < criticalChanceBps);
  const criticalMultiplierBps = criticalMultiplier(attacker, defender, attackerLevel, defenderLevel, context);
  const withCritical = (damage: number): number =>
    critical ? Math.max(1, Math.floor((damage * criticalMultiplierBps) / 10000)) : damage;

  let contextMultiplierBps: number;
  let dealt: number;
  if (buildBalance) {
    const multipliers = kal7BalancedMultipliers(attacker, defender, targetKind, attackKind, defenderLevel);
    contextMultiplierBps = multipliers.finalMultiplierBps;
    dealt = balancedDamage(raw, multipliers, withCritical);
  } else {
    contextMultiplierBps = kal7ContextMultiplierBps(attacker, defender, targetKind, attackKind);
    dealt = Math.max(1, Math.floor((withCritical(raw) * contextMultiplierBps) / 10000));
  }

  const defense = channel === 'magic' ? defender.magicDefense : defender.physicalDefense;
  const netPenetrationBps = netPenetration(attacker.penetrationBps, defender.penetrationDefenseBps, context);
  const [effectiveDefense, damage] = throughDefense(dealt, defense, netPenetrationBps);
  return {
    channel,
    targetKind,
    rawDamage: raw,
    hit,
    hitChanceBps,
    hitRoll,
    critical,
    criticalChanceBps,
    criticalRoll,
    criticalMultiplierBps,
    contextMultiplierBps,
    defense,
    effectiveDefense,
    netPenetrationBps,
    damage: hit ? damage : 0,
  };
}

function balancedDamage(
  raw: number,
  { offensiveMultiplierBps, damageReductionBps, finalMultiplierBps }: Kal7Multipliers,
  withCritical: (damage: number) => number,
): number {
  const share = (damage: number, bps: number): number => Math.max(1, Math.floor((damage * bps) / 10000));
  const reduced = share(withCritical(share(raw, offensiveMultiplierBps)), 10000 - damageReductionBps);
  const { minimumFinalMultiplierBps } = KAL7_DAMAGE_RULES;
  if (finalMultiplierBps > minimumFinalMultiplierBps) return reduced;
  // However well guarded, a quarter of the blow comes through.
  return Math.max(reduced, withCritical(share(raw, minimumFinalMultiplierBps)));
}
