// One row of the skill catalogue. Coefficients are basis points of the caster's power, magnitudes are fractions
// (a dodge boost's is a flat rating).

export type Kal7HardControl = 'stun' | 'knockdown' | 'dazed' | 'freeze';
export type Kal7ControlKind =
  | Kal7HardControl
  | 'root'
  | 'slow'
  | 'silence'
  | 'burn'
  | 'blind'
  | 'damage-boost'
  | 'defense-break'
  | 'defense-boost'
  | 'dodge-boost';
export type Kal7EffectKind = Kal7ControlKind | 'pull' | 'area-impact' | 'magic-shield' | 'heal-pulse' | 'self-heal';

export type Kal7SkillRole = 'aoe' | 'debuff' | 'single-target' | 'survival-utility' | 'execution' | 'mobility';

export interface Kal7SkillEffect {
  readonly effect: Kal7EffectKind;
  /** Absent: the enemies that the skill hits. */
  readonly subject?: 'target' | 'actor' | 'party';
  readonly durationMs?: number;
  readonly magnitude?: number;
  /** With `maxSecondaryTargets`: others in the area are hit too, for a share of the damage. */
  readonly areaRadiusPx?: number;
  readonly maxSecondaryTargets?: number;
  readonly secondaryDamageBasisPoints?: number;
  readonly areaShape?: 'circle' | 'frontal-strip';
  readonly areaLengthPx?: number;
  readonly areaWidthPx?: number;
  /** Absent: the circle lies round the target. */
  readonly areaOrigin?: 'actor' | 'forward';
  readonly areaForwardOffsetPx?: number;
  readonly pullToActor?: boolean;
  readonly pushFromActorYards?: number;
  readonly chargeToTarget?: boolean;
  /** The chance of a control against creatures and against players; absent: certain. */
  readonly pveChanceBasisPoints?: number;
  readonly pvpChanceBasisPoints?: number;
  readonly minimumRank?: number;
  readonly rank10Magnitude?: number;
  readonly rank10HealMaxHpBasisPoints?: number;
  readonly healMaxHpBasisPoints?: number;
  readonly partyRadiusPx?: number;
  readonly maxPartyTargets?: number;
  readonly utility?: 'heal';
}

export interface Kal7DamageComponent {
  readonly attackId: number;
  /** 1: of attack power; 2: of spell power. */
  readonly damageType: number;
  readonly damageAttribute: number;
  readonly coefficient: number;
  readonly levelUpCoefficient: number;
  readonly impactCount: number;
}

/** Whether each impact deals its component's coefficient, or all of them share it. */
export type Kal7AllocationMode = 'per-impact' | 'row-total-impact-vector';

export interface Kal7SkillDamage {
  readonly components: readonly Kal7DamageComponent[];
  readonly aggregateCoefficient: number;
  readonly aggregateLevelUpCoefficient: number;
  readonly allocationMode: Kal7AllocationMode;
}

export interface Kal7SkillDef {
  readonly skillId: number;
  readonly classId: number;
  readonly slot: number;
  readonly displayName: string;
  readonly unlock: { readonly kind: 'initial-deck' } | { readonly kind: 'level'; readonly level: number };
  readonly cooldownMs: number;
  readonly skillCostType: number;
  /** Basis points of the mana cost status. */
  readonly skillCost: number;
  readonly attackAnimationMs: number;
  readonly hitCount: number;
  readonly requiresTarget: boolean;
  readonly browserRangePx: number;
  /** Absent: the class's range. */
  readonly castRangePx?: number;
  readonly attackIds: readonly number[];
  readonly damage: Kal7SkillDamage | null;
  readonly roles: readonly Kal7SkillRole[];
  readonly minTargets: number | null;
  readonly effect: Kal7SkillEffect | null;
  readonly additionalEffects?: readonly Kal7SkillEffect[];
  readonly provenance: 'native-catalog' | 'authorial-v1';
  readonly sourceRuntimeStatus: string;
}

/** What an `authorial-v1` row deals in place of a damage block. */
export interface Kal7AuthorialDamage {
  readonly damage: { readonly physicalCoefficient?: number; readonly magicCoefficient?: number };
}

export type Kal7DamageTuple = readonly [
  attackId: number,
  coefficient: number,
  levelUpCoefficient: number,
  impactCount?: number,
];

export function buildKal7SkillDamage(
  tuples: readonly Kal7DamageTuple[],
  damageType = 1,
  damageAttribute = 0,
  allocationMode: Kal7AllocationMode = 'per-impact',
): Kal7SkillDamage {
  return joinDamage(
    tuples.map(([attackId, coefficient, levelUpCoefficient, impactCount = 1]) => ({
      attackId,
      damageType,
      damageAttribute,
      coefficient,
      levelUpCoefficient,
      impactCount,
    })),
    allocationMode,
  );
}

/** For a skill that draws on both powers. */
export function joinDamage(
  components: readonly Kal7DamageComponent[],
  allocationMode: Kal7AllocationMode = 'per-impact',
): Kal7SkillDamage {
  const perImpact = allocationMode === 'per-impact';
  const sum = (read: (row: Kal7DamageComponent) => number): number =>
    components.reduce((total, row) => total + read(row) * (perImpact ? row.impactCount : 1), 0);
  return {
    components,
    aggregateCoefficient: sum((row) => row.coefficient),
    aggregateLevelUpCoefficient: sum((row) => row.levelUpCoefficient),
    allocationMode,
  };
}

export function kal7SkillLearnLevel(skill: Kal7SkillDef): number {
  return skill.unlock.kind === 'initial-deck' ? 1 : Math.max(1, Math.floor(skill.unlock.level));
}

/** The main effect, then the others. */
export function kal7SkillEffects(skill: Kal7SkillDef): readonly Kal7SkillEffect[] {
  const further = skill.additionalEffects ?? [];
  return skill.effect ? [skill.effect, ...further] : further;
}
