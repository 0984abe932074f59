// The three ways of training: constitution and inner force never fail, solitude may.

import { kal7ClassPowerKeys } from '../gear/equipment';
import { type Kal7MaterialFamily, type Kal7MaterialKey, type Kal7MaterialRank, kal7RankedMaterial } from '../materials';
import { KAL7_STATUS } from '../statuses';

export type Kal7MeridianKind = 'constitution' | 'innerForce';
export const KAL7_MERIDIAN_LEVELS = 5;
export const KAL7_MERIDIAN_ENERGY = 100;
export const KAL7_SOLITUDE_LEVELS = 10;

export interface Kal7TrainingState {
  version: 1;
  constitution: number[];
  innerForce: number[];
  solitude?: { conceptionVessel: number[] };
}

export interface Kal7MeridianBranch {
  /** What one level adds to each of its statuses. */
  readonly raises: (classId: number, level: number) => readonly (readonly [statusId: number, value: number])[];
  /** Its own herb or shard; higher levels also ask for a pill. */
  readonly material: Kal7MaterialKey;
  readonly pill: Kal7MaterialKey;
}

const perLevel =
  (statusId: number, value: number): Kal7MeridianBranch['raises'] =>
  (_, level) => [[statusId, value * level]];

/** What inner force adds to the class's attack, by level. */
const HYBRID_FORCE = [0, 8, 18, 30, 44, 60];
const SINGLE_FORCE = [0, 10, 22, 36, 52, 70];

export const kal7MeridianBranches: Readonly<Record<Kal7MeridianKind, readonly Kal7MeridianBranch[]>> = {
  constitution: [
    { raises: perLevel(24, 6), material: 'herbLeaf', pill: 'lesserYangPill' },
    { raises: perLevel(26, 6), material: 'herbRoot', pill: 'lesserYinPill' },
    { raises: perLevel(1, 100), material: 'reishi', pill: 'greaterYangPill' },
    { raises: perLevel(6, 20), material: 'flowerOil', pill: 'greaterYinPill' },
    { raises: perLevel(29, 4), material: 'unihornSlice', pill: 'lesserYinPill' },
    { raises: perLevel(28, 4), material: 'centuryFruit', pill: 'lesserYangPill' },
    {
      raises: (classId, level) =>
        kal7ClassPowerKeys(classId).map((key) => [key === 'physicalAttack' ? 20 : 22, 9 * level] as const),
      material: 'reishi',
      pill: 'greaterYangPill',
    },
  ],
  innerForce: [
    {
      raises: (classId, level) => [
        [classId === 2 ? 22 : 20, (classId === 3 || classId === 5 ? HYBRID_FORCE : SINGLE_FORCE)[level]],
      ],
      material: 'solarShard',
      pill: 'greaterYangPill',
    },
    { raises: perLevel(40, 5), material: 'boundlessShard', pill: 'greaterYinPill' },
    { raises: perLevel(24, 6), material: 'etherealShard', pill: 'lesserYangPill' },
    { raises: perLevel(26, 6), material: 'lunarShard', pill: 'lesserYinPill' },
  ],
};

const PILL_FROM_LEVEL = 3;

/** What the step to `level` asks for. */
export function kal7MeridianMaterials(
  branch: Kal7MeridianBranch,
  level: number,
): readonly (readonly [key: Kal7MaterialKey, count: number])[] {
  const herbs = [branch.material, 2 * level] as const;
  return level < PILL_FROM_LEVEL ? [herbs] : [herbs, [branch.pill, level - PILL_FROM_LEVEL + 1]];
}

export interface Kal7SolitudeBranch {
  readonly id: number;
  readonly unlockLevel: number;
  readonly statusId: number;
  readonly valuePerLevel: number;
  readonly materialFamily: Kal7MaterialFamily;
}

export const kal7SolitudeBranches: readonly Kal7SolitudeBranch[] = (
  [
    [1, 300, 'unihorn'],
    [6, 60, 'flowerOil'],
    [44, 30, 'centuryFruit'],
    [40, 30, 'greaterYangPill'],
    [42, 30, 'greaterYinPill'],
    [30, 10, 'lesserYangPill'],
    [29, 10, 'lesserYinPill'],
  ] as const
).map(([statusId, valuePerLevel, materialFamily], index) => ({
  id: index + 1,
  unlockLevel: 20 + 10 * index,
  statusId,
  valuePerLevel,
  materialFamily,
}));

const SOLITUDE_TIERS: readonly { last: number; darksteel: number; rank: Kal7MaterialRank; count: number }[] = [
  { last: 4, darksteel: 1000, rank: 'rare', count: 5 },
  { last: 8, darksteel: 10_000, rank: 'epic', count: 3 },
  { last: 10, darksteel: 50_000, rank: 'legendary', count: 2 },
];

/** Chances are basis points. */
export interface Kal7SolitudeStep {
  readonly targetLevel: number;
  readonly statusValue: number;
  readonly darksteelCost: number;
  readonly successBps: number;
  readonly failBps: number;
  readonly criticalFailBps: number;
  readonly requirements: readonly { readonly key: Kal7MaterialKey; readonly count: number }[];
}

export function solitudeTrainingStep(branchId: number, targetLevel: number): Kal7SolitudeStep | undefined {
  const branch = kal7SolitudeBranches[branchId - 1];
  const tier = SOLITUDE_TIERS.find(({ last }) => targetLevel <= last);
  if (!branch || !tier || !Number.isInteger(targetLevel) || targetLevel < 1) return undefined;
  const successBps = 8600 - 600 * targetLevel;
  const criticalFailBps = 200 * targetLevel;
  return {
    targetLevel,
    statusValue: branch.valuePerLevel * targetLevel,
    darksteelCost: tier.darksteel,
    successBps,
    failBps: 10000 - successBps - criticalFailBps,
    criticalFailBps,
    requirements: [
      { key: kal7RankedMaterial('noirsoulHerb', tier.rank), count: 1 },
      { key: kal7RankedMaterial(branch.materialFamily, tier.rank), count: tier.count },
    ],
  };
}

export type Kal7SolitudeOutcome = 'success' | 'failure' | 'critical-failure';

/** `draw` lies from 0 up to 1. */
export function kal7SolitudeOutcome(draw: number, step: Kal7SolitudeStep): Kal7SolitudeOutcome {
  const roll = Math.floor(draw * 10000);
  if (roll < step.successBps) return 'success';
  return roll < step.successBps + step.failBps ? 'failure' : 'critical-failure';
}

/** All that training has added, by status. */
export function trainingStatusValues(classId: number, training: Kal7TrainingState | undefined): Map<number, number> {
  const values = new Map<number, number>();
  const add = (statusId: number, value: number): void => {
    if (value !== 0) values.set(statusId, (values.get(statusId) ?? 0) + value);
  };
  for (const kind of ['constitution', 'innerForce'] as const) {
    for (const [index, branch] of kal7MeridianBranches[kind].entries()) {
      const level = training?.[kind]?.[index] ?? 0;
      for (const [statusId, value] of branch.raises(classId, level)) add(statusId, value);
    }
  }
  for (const [index, branch] of kal7SolitudeBranches.entries()) {
    add(branch.statusId, branch.valuePerLevel * (training?.solitude?.conceptionVessel[index] ?? 0));
  }
  return values;
}

const rewardStatuses = {
  'hunting-xp': [KAL7_STATUS.huntingXp, 161],
  'reward-xp': [KAL7_STATUS.rewardXp],
  'hunting-copper': [KAL7_STATUS.huntingCopper],
  'reward-copper': [KAL7_STATUS.rewardCopper],
  energy: [KAL7_STATUS.energyGain],
  darksteel: [KAL7_STATUS.darksteelGain],
} as const;

export type Kal7RewardKind = keyof typeof rewardStatuses;

export function scaleKal7Reward(
  amount: number,
  kind: Kal7RewardKind,
  statusValues: Readonly<Record<number, number>> | undefined,
): number {
  const boost = rewardStatuses[kind].reduce((sum, statusId) => sum + (statusValues?.[statusId] ?? 0), 0);
  // Split, since a late level's experience times 10,000 no longer fits into a whole number.
  return amount + Math.floor(amount / 10000) * boost + Math.floor(((amount % 10000) * boost) / 10000);
}
