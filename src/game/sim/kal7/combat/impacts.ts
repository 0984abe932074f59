// Blows on their way. Nothing is hit when it is aimed at: each impact is settled when it lands, and not at all when one
// of the two is no longer there.
import { type Kal7SpiritSkill, kal7SpiritSkill } from '../../../content/kal7/collections/spirits';
import { kal7SkillEffects } from '../../../content/kal7/skills/skill';
import { kal7SkillById } from '../../../content/kal7/skills/skills';
import { KAL7_STATUS } from '../../../content/kal7/statuses';
import type { School } from '../../../content/shared/constants';
import { dealDamage } from '../../combat/damage';
import { isHostileTo, pvpController } from '../../combat/relations';
import { hasLineOfSight } from '../../movement/sight';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { Kal7PendingImpact } from '../unitState';
import { kal7PartyInRange } from './areas';
import { KAL7_CONTEXT_CAPS } from './balance';
import { kal7OutgoingDamageFactor } from './controls';
import { type Kal7DamageOutcome, type Kal7DamageRequest, resolveKal7Damage } from './damage';
import { restoreKal7Health, restoreKal7Mana } from './healing';
import {
  kal7AttackerStats,
  kal7ContextOf,
  kal7DefenderStats,
  kal7ShieldedShare,
  kal7StatusValues,
  kal7TargetKind,
} from './sides';
import { applyKal7SkillEffect } from './skillEffects';

const FULL_GAUGE = 100;
const PARTY_REACH = { radiusYards: 20, maxTargets: 5 };

export function queueKal7Impact(
  source: Entity,
  target: Entity,
  impact: Omit<Kal7PendingImpact, 'sourceId' | 'targetId'>,
): void {
  source.kal7PendingImpacts ??= [];
  source.kal7PendingImpacts.push({ ...impact, sourceId: source.id, targetId: target.id });
}

/** Once a tick: what has come due lands, in the order in which it was sent. */
export function landKal7Impacts(ctx: WorldContext): void {
  for (const unit of ctx.entities.values()) {
    const impacts = unit.kal7PendingImpacts;
    if (!impacts) continue;
    const isDue = (impact: Kal7PendingImpact): boolean => impact.dueAt <= ctx.time + 1e-9;
    if (!impacts.some(isDue)) continue;
    const due = impacts.filter(isDue);
    const pending = impacts.filter((impact) => !due.includes(impact));
    unit.kal7PendingImpacts = pending.length > 0 ? pending : undefined;
    resolveKal7Impacts(ctx, pending, due);
  }
}

export function resolveKal7Impacts(
  ctx: WorldContext,
  pending: readonly Kal7PendingImpact[],
  due: readonly Kal7PendingImpact[],
): void {
  const markGroup = (impact: Kal7PendingImpact, mark: 'spiritProcAttempted' | 'actionLanded'): void => {
    impact[mark] = true;
    if (impact.actionGroupId === undefined) return;
    for (const other of [...due, ...pending]) if (other.actionGroupId === impact.actionGroupId) other[mark] = true;
  };
  for (const impact of due) {
    const source = ctx.entities.get(impact.sourceId);
    const target = ctx.entities.get(impact.targetId);
    if (!source || !target || source.dead || target.dead || !reaches(ctx, source, target, impact)) continue;
    if (impact.effectOnly) applyEffects(ctx, source, target, impact);
    else strike(ctx, source, target, impact, markGroup);
  }
}

function reaches(ctx: WorldContext, source: Entity, target: Entity, impact: Kal7PendingImpact): boolean {
  if (impact.effectOnly && source === target) return true;
  if (!isHostileTo(ctx, source, target)) return false;
  return pvpController(ctx, target) === null || hasLineOfSight(ctx, source, target);
}

function applyEffects(ctx: WorldContext, source: Entity, target: Entity, impact: Kal7PendingImpact): void {
  const { requiresLandedImpact = false, skillLevel = 1 } = impact;
  const skill = impact.applySkillEffect ? kal7SkillById(impact.skillId ?? 0) : undefined;
  if (!skill || (requiresLandedImpact && !impact.actionLanded)) return;
  for (const spec of kal7SkillEffects(skill)) {
    const forCaster = spec.subject === 'actor' || spec.subject === 'party';
    if (forCaster !== (source === target) || (spec.subject === 'target' && !impact.atTarget)) continue;
    // A pulse of healing finds the group by itself.
    const shared = spec.subject === 'party' && spec.effect !== 'heal-pulse';
    for (const unit of shared ? kal7PartyInRange(ctx, source, PARTY_REACH) : [target]) {
      applyKal7SkillEffect(ctx, source, unit, skill, skillLevel, spec, !requiresLandedImpact);
    }
  }
}

function strike(
  ctx: WorldContext,
  source: Entity,
  target: Entity,
  impact: Kal7PendingImpact,
  markGroup: (impact: Kal7PendingImpact, mark: 'spiritProcAttempted' | 'actionLanded') => void,
): void {
  const { channel, attackKind, forceHit, forceCritical, periodic = false } = impact;
  const roll = (forced: boolean | undefined): number | undefined =>
    forced === undefined ? Math.floor(ctx.rng.next() * 10000) : undefined;
  const request: Kal7DamageRequest = {
    rawDamage: Math.floor(impact.rawDamage * kal7OutgoingDamageFactor(source) * kal7ShieldedShare(target)),
    channel,
    attackKind,
    attacker: kal7AttackerStats(source),
    defender: kal7DefenderStats(target),
    targetKind: kal7TargetKind(ctx, target),
    hitRoll: roll(forceHit),
    criticalRoll: roll(forceCritical),
    forceHit,
    forceCritical,
    buildBalance: { attackerLevel: source.level, defenderLevel: target.level },
  };
  const mayProc = impact.spiritProcEligible && !impact.spiritProcAttempted;
  const { resolved, attempted } = resolveKal7SpiritProc(ctx, source, target, request, mayProc);
  if (attempted) markGroup(impact, 'spiritProcAttempted');
  if (!resolved.hit) return;
  markGroup(impact, 'actionLanded');
  const dealt = dealDamage(ctx, source, target, resolved.damage, {
    school: channel === 'magic' ? 'arcane' : 'physical',
    crit: resolved.critical,
    ability: impact.name,
    direct: !periodic,
    indirect: periodic,
    overTime: periodic,
    final: true,
    attackAnimationStarted: impact.attackAnimationStarted || attackKind !== 'skill',
  });
  if (!periodic) drain(ctx, source, target, dealt);
  if (impact.gaugeGain > 0) {
    source.kal7UltGauge = Math.min(FULL_GAUGE, (source.kal7UltGauge ?? 0) + impact.gaugeGain);
  }
}

/** Health and mana for a share of what one has dealt. */
function drain(ctx: WorldContext, source: Entity, target: Entity, dealt: number): void {
  const caps = KAL7_CONTEXT_CAPS[kal7ContextOf(ctx, target)];
  const values = kal7StatusValues(source);
  const health = Math.min(values[KAL7_STATUS.healthDrain] ?? 0, caps.healthDrainBps);
  const mana = Math.min(values[KAL7_STATUS.manaDrain] ?? 0, caps.manaDrainBps);
  if (source.dead) return;
  if (health > 0) restoreKal7Health(source, Math.floor((dealt * health) / 10000));
  if (mana > 0) restoreKal7Mana(source, Math.floor((dealt * mana) / 10000));
}

interface SpiritProc {
  resolved: Kal7DamageOutcome;
  /** One action tries once. */
  attempted: boolean;
  skill?: Kal7SpiritSkill;
  healthRestored: number;
  manaRestored: number;
}

export function resolveKal7SpiritProc(
  ctx: WorldContext,
  source: Entity,
  target: Entity,
  request: Kal7DamageRequest,
  allowSpiritProc: boolean,
): SpiritProc {
  const resolved = resolveKal7Damage(request);
  const bareDodge = { ...request.defender, dodge: target.kal7?.dodge ?? 0 };
  const tried = resolved.hit || resolveKal7Damage({ ...request, buildBalance: undefined, defender: bareDodge }).hit;
  const attempted = allowSpiritProc && tried;
  const none: SpiritProc = { resolved, attempted, healthRestored: 0, manaRestored: 0 };
  const record = ctx.players.get(source.id);
  const skill = attempted ? kal7SpiritSkill(record?.kal7Spirits?.equippedSpiritId ?? '') : undefined;
  if (!record || !skill || ctx.time < (record.kal7SpiritSkillReadyAt ?? 0)) return none;
  const healthLeft = Math.floor((Math.max(0, target.hp) * 10000) / Math.max(1, target.maxHp));
  if (skill.kind === 'execute' && healthLeft > (skill.targetHpThresholdBps ?? 0)) return none;
  if (!resolved.hit || Math.floor(ctx.rng.next() * 10000) >= skill.chanceBps) return none;

  record.kal7SpiritSkillReadyAt = ctx.time + skill.cooldownMs / 1000;
  const share = (whole: number, bps = 0): number => (bps > 0 ? Math.max(1, Math.floor((whole * bps) / 10000)) : 0);
  const healthRestored = restoreKal7Health(source, share(source.maxHp, skill.healMaxHpBps));
  const manaRestored = restoreKal7Mana(source, share(source.maxResource, skill.restoreMaxMpBps));
  const raised = resolveKal7Damage({
    ...request,
    rawDamage: Math.max(1, Math.floor((request.rawDamage * (10000 + (skill.bonusDamageBps ?? 0))) / 10000)),
    attacker: {
      ...request.attacker,
      penetrationBps: Math.min(10000, (request.attacker.penetrationBps ?? 0) + (skill.penetrationBps ?? 0)),
    },
    ...(skill.forceCritical && { forceCritical: true }),
  });
  ctx.emit({
    type: 'spellfx',
    sourceId: source.id,
    targetId: target.id,
    school: `kal7/spirit/${skill.kind}` as School,
    fx: 'flourish',
  });
  return { resolved: raised, attempted, skill, healthRestored, manaRestored };
}
