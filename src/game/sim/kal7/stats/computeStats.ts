// All combat numbers of a KAL7 character, worked out anew from what he has. Unit, windows and realm all ask here.

import { trainingStatusValues } from '../../../content/kal7/growth/training';
import { kal7ClassLevelRow, kal7LevelColumns } from '../../../content/kal7/levelTable';
import { KAL7_STATUS, type Kal7StatKey, kal7StatKeyStatusIds } from '../../../content/kal7/statuses';
import {
  type Kal7CodexContext,
  kal7CodexStatBonuses,
  kal7MountStatBonuses,
  kal7SpiritStatBonuses,
} from './collections';
import { kal7GearStatSources, kal7ItemPenetration, kal7WornPieces } from './gear';
import { type Kal7StatContribution, Kal7StatLedger } from './ledger';

/**
 * The codex can do without a level, but here it picks the row of base values and must be given.
 */
export interface Kal7StatInput extends Kal7CodexContext {
  level: number;
}

/**
 * Values and contributions come from one ledger and agree with each other. Penetration and mount
 * speeds are kept beside it and have no contributions to explain them.
 */
export interface Kal7StatSources {
  readonly values: ReadonlyMap<number, number>;
  readonly contributions: readonly Kal7StatContribution[];
  readonly penetrationBps: number;
  readonly penetrationDefenseBps: number;
  readonly mountMoveSpeedBps: number;
  readonly mountBasicAttackSpeedBps: number;
}

/**
 * Gathers every source into one ledger: level, gear, training, then spirit, mount and codex. The
 * sums don't hang on this order, but the contributions are listed in it.
 */
export function kal7StatSources(input: Kal7StatInput): Kal7StatSources {
  const { classId, level } = input;
  const row = kal7ClassLevelRow(classId, level);
  // Stops here rather than going on without base values, which would leave the character with only
  // what gear, training and collections give.
  if (!row) throw new Error(`kal7 level row missing for class ${classId} level ${level}`);

  const ledger = new Kal7StatLedger();
  const fromLevel = { sourceKind: 'level', sourceId: `level:${classId}:${level}` } as const;
  for (const [statusId, column] of kal7LevelColumns) ledger.add(fromLevel, statusId, row[column]);
  kal7GearStatSources(ledger, input);
  ledger.addAll(
    { sourceKind: 'training', sourceId: `training:${classId}` },
    trainingStatusValues(classId, input.kal7Training),
  );

  // Worked out once, ahead of the loop, since the codex goes through all its collections at each
  // call.
  const spirit = kal7SpiritStatBonuses(input.kal7Spirits);
  const mount = kal7MountStatBonuses(input.kal7Mounts);
  const codex = kal7CodexStatBonuses(input);
  // Collections speak in stat keys and the ledger in status ids, so this loop translates. A key
  // without a bonus passes 0, which the ledger drops, so no empty entries appear among the
  // contributions.
  for (const key of Object.keys(kal7StatKeyStatusIds) as Kal7StatKey[]) {
    const statusId = kal7StatKeyStatusIds[key];
    ledger.add({ sourceKind: 'spirit', sourceId: 'spirit:collection-equipped' }, statusId, spirit.stats[key] ?? 0);
    ledger.add({ sourceKind: 'mount', sourceId: 'mount:collection-equipped' }, statusId, mount.stats[key] ?? 0);
    ledger.add({ sourceKind: 'codex', sourceId: 'codex:completed-collections' }, statusId, codex.stats[key] ?? 0);
  }

  // Pieces store penetration under id 0, which the ledger refuses, so it is summed here by a
  // second pass over the worn pieces.
  const gear = { penetrationBps: 0, penetrationDefenseBps: 0 };
  for (const { item, instance } of kal7WornPieces(input)) {
    const piece = kal7ItemPenetration(item, instance);
    gear.penetrationBps += piece.penetrationBps;
    gear.penetrationDefenseBps += piece.penetrationDefenseBps;
  }
  // Spirit, mount and codex can add only to the piercing side; the defensive side comes from gear
  // alone.
  return {
    ...ledger.snapshot(),
    penetrationBps: gear.penetrationBps + spirit.penetrationBps + mount.penetrationBps + codex.penetrationBps,
    penetrationDefenseBps: gear.penetrationDefenseBps,
    mountMoveSpeedBps: mount.moveSpeedBps ?? 0,
    mountBasicAttackSpeedBps: mount.basicAttackSpeedBps ?? 0,
  };
}

const statusOf = kal7StatKeyStatusIds;

/** The numbers that have a name of their own, by status. */
const namedStatuses = {
  maxHp: statusOf.maxHp,
  maxMana: statusOf.maxMana,
  manaCost: KAL7_STATUS.manaCost,
  physicalAttack: statusOf.physicalAttack,
  magicAttack: statusOf.magicAttack,
  physicalDefense: statusOf.physicalDefense,
  magicDefense: statusOf.magicDefense,
  accuracy: statusOf.accuracy,
  dodge: statusOf.dodge,
  critical: statusOf.critical,
  avoidCritical: statusOf.avoidCritical,
  criticalOutcome: statusOf.criticalOutcome,
  pvpDamageBps: statusOf.pvpDamage,
  pvpDamageReductionBps: statusOf.pvpDamageReduction,
  monsterDamageBps: statusOf.monsterDamage,
  bossDamageBps: statusOf.bossDamage,
  monsterDamageReductionBps: statusOf.monsterDamageReduction,
  bossDamageReductionBps: statusOf.bossDamageReduction,
  skillDamageBps: statusOf.skillDamage,
  skillDamageReductionBps: statusOf.skillDamageReduction,
  allDamageBps: statusOf.allDamage,
  allDamageReductionBps: statusOf.allDamageReduction,
  stunSuccessBps: statusOf.stunSuccess,
  stunResistanceBps: statusOf.stunResistance,
} as const;

/**
 * The keys follow the map above, so a status added there is computed below and also reaches the
 * unit's own stats type.
 */
export type Kal7NamedStats = Record<keyof typeof namedStatuses, number>;

export interface Kal7StatSet extends Kal7NamedStats, Omit<Kal7StatSources, 'values' | 'contributions'> {
  /**
   * Holds every status that received something, named or not. One that nothing touched is absent,
   * so readers need a default.
   */
  readonly statusValues: Readonly<Record<number, number>>;
  readonly combatPower: number;
}

export function computeKal7Stats(input: Kal7StatInput): Kal7StatSet {
  // The contributions are dropped here; whoever wants to explain a number has to ask
  // kal7StatSources for them.
  const { values, contributions: _, ...further } = kal7StatSources(input);
  const named = {} as Kal7NamedStats;
  // Fills in 0 where nothing contributed, so a named number is never undefined.
  for (const key of Object.keys(namedStatuses) as (keyof Kal7NamedStats)[]) {
    named[key] = values.get(namedStatuses[key]) ?? 0;
  }
  const statusValues = Object.freeze(Object.fromEntries(values));
  return { ...named, ...further, statusValues, combatPower: kal7CombatPower(named) };
}

/** One number to compare characters by; nothing depends on it. */
export function kal7CombatPower(stats: Kal7NamedStats): number {
  // Only the better attack counts, so a fighter and a caster of equal strength compare as equals.
  const attack = Math.max(stats.physicalAttack, stats.magicAttack);
  const defenses = stats.physicalDefense + stats.magicDefense;
  const ratings = stats.accuracy + stats.dodge + stats.critical + stats.avoidCritical;
  // With 1000 health, attacks of 50 and 20, defenses of 40 together and ratings of 40 together
  // this gives 1000 + 1500 + 400 + 400 = 3300.
  return stats.maxHp + 30 * attack + 10 * defenses + 10 * ratings;
}
