// Basic attack, ultimate and skills: what refuses them, and the impacts that they send.
import {
  KAL7_ULTIMATE_HEAL_BPS,
  type Kal7DamageChannel,
  kal7ClassById,
  kal7ClassRangeYards,
  kal7CombatProfile,
} from '../../../content/kal7/classes';
import { kal7ScaleByLevel } from '../../../content/kal7/levelScale';
import {
  type Kal7SkillDef,
  type Kal7SkillEffect,
  kal7SkillEffects,
  kal7SkillLearnLevel,
} from '../../../content/kal7/skills/skill';
import {
  KAL7_ULTIMATE_COOLDOWN,
  kal7SkillAbilityId,
  kal7UltimateAbilityId,
} from '../../../content/kal7/skills/skillAbilities';
import { kal7SkillById } from '../../../content/kal7/skills/skills';
import { isKal7SelfOnlySkill } from '../../../content/kal7/skills/skillTexts';
import { kal7SkillAbilities } from '../../../content/kal7/skills/visuals';
import { kal7AuthorialDamage } from '../../../content/kal7/skills/warriorDeck';
import { kal7Yards } from '../../../content/kal7/units';
import type { Id } from '../../../content/shared/constants';
import { angleToward, distXZ } from '../../../content/shared/geometry';
import { isStunned } from '../../auras/control';
import { comesLate } from '../../casting/targeting';
import { isHiddenFrom, isHostileTo } from '../../combat/relations';
import { standUp } from '../../items/using';
import { hasLineOfSight } from '../../movement/sight';
import { startCharge } from '../../movement/steering';
import { forceDismount } from '../../riding/mounts';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { kal7SkillRefusals } from '../progress/messages';
import { kal7AreaTargets } from './areas';
import { KAL7_CONTEXT_CAPS } from './balance';
import { isKal7HardControlled, isKal7Silenced } from './controls';
import { kal7HealShare, kal7ManaFromHeal, restoreKal7Health, restoreKal7Mana } from './healing';
import { queueKal7Impact } from './impacts';
import { kal7ContextOf, kal7StatusValues } from './sides';

const BASIC_COOLDOWN = 'kal7_basic';
const DEFAULT_RANGE = 4; // yards
const ULTIMATE_REACH = 1.5;
/** The impacts of a skill land within this part of its blow. */
const FIRST_IMPACT = 0.4;
const LAST_IMPACT = 0.8;
/** A blow looks finished this long after its last impact. */
const FOLLOW_THROUGH_MS = 200;

export type Kal7Refusal =
  | 'unknown-skill'
  | 'wrong-class'
  | 'not-unlocked'
  | 'dead'
  | 'controlled'
  | 'silenced'
  | 'on-cooldown'
  | 'on-gcd'
  | 'no-mp'
  | 'no-target'
  | 'out-of-range';
export type Kal7Attempt = { ok: true } | { ok: false; reason: Kal7Refusal };

const refuse = (reason: Kal7Refusal): Kal7Attempt => ({ ok: false, reason });

export function explainKal7Refusal(ctx: WorldContext, pid: Id, reason: Kal7Refusal, targetId?: Id | null): void {
  const unit = ctx.entities.get(pid);
  const target = ctx.entities.get(targetId ?? unit?.targetId ?? -1);
  const isLate = reason === 'no-target' && unit !== undefined && comesLate(ctx, unit, target ?? null);
  if (!isLate) ctx.error(pid, kal7SkillRefusals[reason]);
}

export function kal7ClassRangeOf(unit: Entity): number {
  const row = kal7ClassById(unit.kal7?.classId ?? 0);
  return row ? kal7ClassRangeYards(row) : DEFAULT_RANGE;
}

export function kal7BasicRange(unit: Entity): number {
  return Math.min(kal7ClassRangeOf(unit), kal7Yards(kal7CombatProfile(unit.kal7?.classId ?? 1).basic.rangePx));
}

export function kal7UltimateRange(unit: Entity): number {
  const { rangePx } = kal7CombatProfile(unit.kal7?.classId ?? 1).ultimate;
  return Math.min(kal7ClassRangeOf(unit) * ULTIMATE_REACH, kal7Yards(rangePx));
}

/** The one given, or else the one he has chosen; none when he may not strike it. */
export function kal7AttackTarget(ctx: WorldContext, unit: Entity, targetId: Id | null | undefined): Entity | null {
  const target = ctx.entities.get(targetId ?? unit.targetId ?? -1);
  if (!target || target.dead || isHiddenFrom(ctx, unit, target)) return null;
  return isHostileTo(ctx, unit, target) ? target : null;
}

const isBound = (unit: Entity): boolean => isStunned(unit) || isKal7HardControlled(unit);

/** Still in the middle of his last action. */
function isLocked(unit: Entity): boolean {
  return unit.gcdRemaining > 0 || unit.castingAbility !== null;
}

function isInReach(ctx: WorldContext, unit: Entity, target: Entity, range: number): boolean {
  return distXZ(unit.pos, target.pos) <= range && hasLineOfSight(ctx, unit, target);
}

function powerOf(unit: Entity, channel: Kal7DamageChannel): number {
  return channel === 'magic' ? unit.spellPower : unit.attackPower;
}

export function kal7PowerDamage(power: number, coefficientBps: number): number {
  return Math.max(1, Math.floor((power * coefficientBps) / 10000));
}

function groupId(ctx: WorldContext, unit: Entity, action: string, target: Entity): string {
  return `${unit.id}:${action}:${Math.round(ctx.time * 1000)}:${target.id}`;
}

/** Free of mount and chair, and turned to whom he strikes. The blow itself holds him for its length. */
function beginAction(unit: Entity, target: Entity, durationMs: number): void {
  standUp(unit);
  forceDismount(unit);
  if (target !== unit) unit.facing = angleToward(unit.pos, target.pos);
  unit.gcdRemaining = durationMs / 1000;
}

function kal7AttackDurationMs(impactOffsetMs: readonly number[]): number {
  return Math.max(...impactOffsetMs) + FOLLOW_THROUGH_MS;
}

export function startKal7Attack(ctx: WorldContext, unitId: Id, targetId?: Id | null): Kal7Attempt {
  const unit = ctx.entities.get(unitId);
  const target = unit && !unit.dead ? kal7AttackTarget(ctx, unit, targetId) : null;
  if (!unit || !target) return refuse('no-target');
  if (isBound(unit)) return refuse('controlled');
  if (!isInReach(ctx, unit, target, kal7BasicRange(unit))) return refuse('out-of-range');
  if (unit.cooldowns.has(BASIC_COOLDOWN)) return refuse('on-cooldown');
  if (isLocked(unit)) return refuse('on-gcd');

  const { basic } = kal7CombatProfile(unit.kal7?.classId ?? 1);
  const { attackSpeedBps } = KAL7_CONTEXT_CAPS[kal7ContextOf(ctx, target)];
  const haste = Math.min(unit.kal7?.mountBasicAttackSpeedBps ?? 0, attackSpeedBps);
  const interval = (basic.cadenceMs * 10000) / (10000 + haste) / 1000;
  const durationMs = kal7AttackDurationMs(basic.impactOffsetMs);
  standUp(unit);
  forceDismount(unit);
  unit.facing = angleToward(unit.pos, target.pos);
  unit.cooldowns.set(BASIC_COOLDOWN, interval);
  announceAttack(ctx, unit, target, 'basic', basic.channel, durationMs);
  const actionGroupId = groupId(ctx, unit, 'basic', target);
  for (const offset of basic.impactOffsetMs) {
    queueKal7Impact(unit, target, {
      dueAt: ctx.time + offset / 1000,
      rawDamage: kal7PowerDamage(powerOf(unit, basic.channel), basic.coefficient),
      channel: basic.channel,
      attackKind: 'basic',
      name: null,
      gaugeGain: basic.gaugeGainPerImpact,
      spiritProcEligible: true,
      actionGroupId,
    });
  }
  return { ok: true };
}

function announceAttack(
  ctx: WorldContext,
  unit: Entity,
  target: Entity,
  action: 'basic' | 'ultimate',
  channel: Kal7DamageChannel,
  durationMs: number,
  ability?: string,
): void {
  const pose = channel === 'magic' ? 'cast' : 'weapon';
  const ids = { sourceId: unit.id, targetId: target.id };
  ctx.emit({ type: 'kal7AttackStart', ...ids, action, pose, durationMs, ...(ability && { ability }) });
}

function kal7SkillCooldown(ctx: WorldContext, unit: Entity, target: Entity, ms: number): number {
  const { cooldownReductionBps } = KAL7_CONTEXT_CAPS[kal7ContextOf(ctx, target)];
  const reduction = Math.min(kal7StatusValues(unit)[95] ?? 0, cooldownReductionBps);
  return (ms * (10000 - reduction)) / 10000 / 1000;
}

export function isKal7UltimateReady(unit: Entity): boolean {
  const { requiredGauge } = kal7CombatProfile(unit.kal7?.classId ?? 1).ultimate;
  return (unit.kal7UltGauge ?? 0) >= requiredGauge && !unit.cooldowns.has(KAL7_ULTIMATE_COOLDOWN);
}

export function castKal7Ultimate(ctx: WorldContext, unitId: Id, targetId?: Id | null): Kal7Attempt {
  const unit = ctx.entities.get(unitId);
  if (!unit || unit.dead) return refuse('no-target');
  if (unit.level < 1) return refuse('not-unlocked');
  const target = kal7AttackTarget(ctx, unit, targetId);
  if (!target) return refuse('no-target');
  if (isBound(unit)) return refuse('controlled');
  if (isKal7Silenced(unit)) return refuse('silenced');
  const classId = unit.kal7?.classId ?? 1;
  const { ultimate } = kal7CombatProfile(classId);
  if ((unit.kal7UltGauge ?? 0) < ultimate.requiredGauge) return refuse('no-mp');
  if (!isInReach(ctx, unit, target, kal7UltimateRange(unit))) return refuse('out-of-range');
  if (unit.cooldowns.has(KAL7_ULTIMATE_COOLDOWN)) return refuse('on-cooldown');
  if (isLocked(unit)) return refuse('on-gcd');

  const durationMs = kal7AttackDurationMs(ultimate.impactOffsetMs);
  beginAction(unit, target, durationMs);
  unit.kal7UltGauge = 0;
  unit.cooldowns.set(KAL7_ULTIMATE_COOLDOWN, kal7SkillCooldown(ctx, unit, target, ultimate.cooldownMs));
  const ability = classId === 1 ? kal7UltimateAbilityId(1) : undefined;
  announceAttack(ctx, unit, target, 'ultimate', ultimate.channel, durationMs, ability);
  if (ability) {
    const healed = restoreKal7Health(unit, kal7HealShare(unit, unit, KAL7_ULTIMATE_HEAL_BPS));
    restoreKal7Mana(unit, kal7ManaFromHeal(unit, healed));
    ctx.emit({
      type: 'spellfx',
      sourceId: unit.id,
      targetId: target.id,
      school: 'physical',
      fx: 'nova',
      ability,
      impactDelayMs: ultimate.impactOffsetMs.at(-1),
      attackAnimationStarted: true,
    });
  }
  const actionGroupId = groupId(ctx, unit, 'ultimate', target);
  for (const offset of ultimate.impactOffsetMs) {
    queueKal7Impact(unit, target, {
      dueAt: ctx.time + offset / 1000,
      rawDamage: kal7PowerDamage(powerOf(unit, ultimate.channel), ultimate.perImpactCoefficient),
      channel: ultimate.channel,
      attackKind: 'skill',
      name: kal7ClassById(classId)?.ultimateDisplayName ?? 'Ultimate',
      gaugeGain: 0,
      spiritProcEligible: true,
      actionGroupId,
      attackAnimationStarted: true,
    });
  }
  return { ok: true };
}

export function kal7SkillCost(unit: Entity, skill: Kal7SkillDef): number {
  const spared = Math.min(10000, kal7StatusValues(unit)[97] ?? 0);
  return Math.floor(((unit.kal7?.manaCostStat ?? 0) * skill.skillCost * (10000 - spared)) / 1e8);
}

/** All that refuses a skill but its target. */
export function kal7SkillRefusal(unit: Entity, skill: Kal7SkillDef | undefined): Kal7Refusal | null {
  if (!skill) return 'unknown-skill';
  if (skill.classId !== unit.kal7?.classId) return 'wrong-class';
  if (unit.level < kal7SkillLearnLevel(skill)) return 'not-unlocked';
  if (unit.dead) return 'dead';
  if (isBound(unit)) return 'controlled';
  if (isKal7Silenced(unit)) return 'silenced';
  if (unit.cooldowns.has(String(skill.skillId))) return 'on-cooldown';
  if (isLocked(unit)) return 'on-gcd';
  return unit.resource < kal7SkillCost(unit, skill) ? 'no-mp' : null;
}

export function kal7SkillRange(unit: Entity, skill: Kal7SkillDef): number {
  return skill.castRangePx === undefined ? kal7ClassRangeOf(unit) : kal7Yards(skill.castRangePx);
}

interface SkillBlow {
  rawDamage: number;
  channel: Kal7DamageChannel;
}

/** One entry an impact, in their order. */
export function kal7SkillBlows(
  skill: Kal7SkillDef,
  attackPower: number,
  spellPower: number,
  rank: number,
): SkillBlow[] {
  const authored = skill.provenance === 'authorial-v1' ? kal7AuthorialDamage[skill.skillId] : undefined;
  if (authored) {
    const { physicalCoefficient = 0, magicCoefficient = 0 } = authored.damage;
    const sum =
      Math.floor((attackPower * physicalCoefficient) / 10000) + Math.floor((spellPower * magicCoefficient) / 10000);
    const channel = physicalCoefficient >= magicCoefficient ? 'physical' : 'magic';
    return [{ rawDamage: kal7ScaleByLevel(Math.max(1, sum), rank), channel }];
  }
  return (skill.damage?.components ?? []).flatMap((row) => {
    const channel = row.damageType === 2 ? 'magic' : 'physical';
    const coefficient = row.coefficient + (Math.max(1, rank) - 1) * row.levelUpCoefficient;
    const whole = kal7PowerDamage(channel === 'magic' ? spellPower : attackPower, coefficient);
    const shared = skill.damage?.allocationMode === 'row-total-impact-vector';
    const rawDamage = shared ? Math.floor(whole / row.impactCount) : whole;
    return Array.from({ length: row.impactCount }, () => ({ rawDamage, channel }) as const);
  });
}

export function castKal7Skill(ctx: WorldContext, unitId: Id, skillId: number, targetId?: Id | null): Kal7Attempt {
  const unit = ctx.entities.get(unitId);
  if (!unit) return refuse('no-target');
  const skill = kal7SkillById(skillId);
  const refusal = kal7SkillRefusal(unit, skill);
  if (refusal || !skill) return refuse(refusal ?? 'unknown-skill');
  const foe = kal7AttackTarget(ctx, unit, targetId);
  const aimed = skill.requiresTarget && !isKal7SelfOnlySkill(skill);
  if (aimed && !foe) return refuse('no-target');
  if (aimed && foe && !isInReach(ctx, unit, foe, kal7SkillRange(unit, skill))) return refuse('out-of-range');

  const target = aimed && foe ? foe : unit;
  const rank = ctx.players.get(unitId)?.kal7SkillLevels?.[skillId] ?? 1;
  unit.resource -= kal7SkillCost(unit, skill);
  unit.cooldowns.set(String(skillId), kal7SkillCooldown(ctx, unit, foe ?? unit, skill.cooldownMs));
  beginAction(unit, target, skill.attackAnimationMs);
  if (foe && aimed && skill.effect?.chargeToTarget) startCharge(ctx, unit, foe);
  showSkill(ctx, unit, target, skill);
  sendSkill(ctx, unit, target, skill, rank);
  return { ok: true };
}

function showSkill(ctx: WorldContext, unit: Entity, target: Entity, skill: Kal7SkillDef): void {
  const visual = kal7SkillAbilities[skill.skillId];
  if (!visual) return;
  ctx.emit({
    type: 'spellfx',
    sourceId: unit.id,
    targetId: target.id,
    ...visual,
    skill: kal7SkillAbilityId(skill.skillId),
    impactDelayMs: skill.attackAnimationMs * FIRST_IMPACT,
  });
}

/** Damage first and spread over the blow, then what follows from having hit. */
function sendSkill(ctx: WorldContext, unit: Entity, target: Entity, skill: Kal7SkillDef, rank: number): void {
  const blows = kal7SkillBlows(skill, unit.attackPower, unit.spellPower, rank);
  const skillFields = { skillId: skill.skillId, skillLevel: rank };
  const none = {
    rawDamage: 0,
    channel: 'physical',
    attackKind: 'skill',
    name: skill.displayName,
    gaugeGain: 0,
  } as const;
  const dueAt = (index: number): number => {
    const share = blows.length > 1 ? index / (blows.length - 1) : 0;
    return ctx.time + (skill.attackAnimationMs * (FIRST_IMPACT + (LAST_IMPACT - FIRST_IMPACT) * share)) / 1000;
  };
  for (const [place, { unit: struck, share }] of struckBy(ctx, unit, target, skill).entries()) {
    const actionGroupId = groupId(ctx, unit, String(skill.skillId), struck);
    for (const [index, { rawDamage, channel }] of blows.entries()) {
      queueKal7Impact(unit, struck, {
        ...none,
        ...skillFields,
        dueAt: dueAt(index),
        rawDamage: Math.max(1, Math.floor((rawDamage * share) / 10000)),
        channel,
        spiritProcEligible: struck === target,
        actionGroupId,
        attackAnimationStarted: true,
      });
    }
    queueKal7Impact(unit, struck, {
      ...none,
      ...skillFields,
      dueAt: dueAt(blows.length - 1),
      spiritProcEligible: false,
      actionGroupId,
      applySkillEffect: true,
      effectOnly: true,
      atTarget: place === 0,
      requiresLandedImpact: blows.length > 0,
    });
  }
  if (kal7SkillEffects(skill).some(isForCaster)) {
    queueKal7Impact(unit, unit, {
      ...none,
      ...skillFields,
      dueAt: ctx.time,
      spiritProcEligible: false,
      applySkillEffect: true,
      effectOnly: true,
    });
  }
}

function isForCaster({ subject }: Kal7SkillEffect): boolean {
  return subject === 'actor' || subject === 'party';
}

/** Whom a skill strikes, and with which share of its damage in basis points. */
function struckBy(
  ctx: WorldContext,
  unit: Entity,
  target: Entity,
  skill: Kal7SkillDef,
): { unit: Entity; share: number }[] {
  if (isKal7SelfOnlySkill(skill)) return [];
  const spec = skill.effect;
  const most = spec?.maxSecondaryTargets ?? 0;
  const others = spec && most > 0 ? kal7AreaTargets(ctx, unit, target, spec, most + Number(target === unit)) : [];
  const share = spec?.secondaryDamageBasisPoints ?? 10000;
  // A blow round the caster has no target of its own: the nearest takes it whole.
  if (target === unit) return others.map((other, index) => ({ unit: other, share: index === 0 ? 10000 : share }));
  return [{ unit: target, share: 10000 }, ...others.map((other) => ({ unit: other, share }))];
}
