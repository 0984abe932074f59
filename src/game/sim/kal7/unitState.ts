// What a unit carries under KAL7 beside its classic fields.
import type { Kal7ControlKind } from '../../content/kal7/skills/skill';
import type { Id } from '../../content/shared/constants';
import type { Kal7AttackKind } from './combat/damage';
import type { Kal7NamedStats } from './stats/computeStats';

/** Worked out anew at each change, and constant in between. */
export interface Kal7UnitStats
  extends Omit<Kal7NamedStats, 'maxHp' | 'maxMana' | 'manaCost' | 'physicalAttack' | 'magicAttack'> {
  classId: number;
  statusValues: Readonly<Record<number, number>>;
  manaCostStat: number;
  penetrationBps: number;
  penetrationDefenseBps: number;
  mountMoveSpeedBps: number;
  mountBasicAttackSpeedBps: number;
}

export interface Kal7ControlEffect {
  effectId: string;
  kind: Kal7ControlKind;
  remaining: number;
  duration: number;
  /** A fraction. */
  magnitude: number;
  sourceId: Id;
  burn?: { name: string; tickRemaining: number; ticksRemaining: number; periodicRawDamage: number };
}

export interface Kal7ControlState {
  active: Kal7ControlEffect[];
  /** World time before which no new hard control takes hold. */
  controlImmuneUntil: number;
  hardControlHistory?: { effectId: string; sourceId: Id; appliedAt: number; duration: number }[];
  /** Which control earned which part of the immunity. */
  controlImmunityByEffectId?: Record<string, { sourceId: Id; until: number }>;
}

export interface Kal7ShieldState {
  skillId: number;
  remaining: number;
  magnitude: number;
}

/** A blow on its way: it is settled against the moment at which it lands. */
export interface Kal7PendingImpact {
  dueAt: number;
  sourceId: Id;
  targetId: Id;
  rawDamage: number;
  channel: 'physical' | 'magic';
  attackKind: Kal7AttackKind;
  name: string | null;
  gaugeGain: number;
  spiritProcEligible: boolean;
  /** Shared by all impacts of one action. */
  actionGroupId?: string;
  skillId?: number;
  skillLevel?: number;
  applySkillEffect?: boolean;
  effectOnly?: boolean;
  /** It strikes the skill's own target, and none of those around it. */
  atTarget?: boolean;
  /** Its effects need an earlier impact of the group that has hit. */
  requiresLandedImpact?: boolean;
  attackAnimationStarted?: boolean;
  forceHit?: boolean;
  forceCritical?: boolean;
  periodic?: boolean;
  spiritProcAttempted?: boolean;
  actionLanded?: boolean;
}
