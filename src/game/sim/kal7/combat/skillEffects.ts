// What a skill does beside its damage.

import { kal7ScaleByLevel } from '../../../content/kal7/levelScale';
import type { Kal7ControlKind, Kal7SkillDef, Kal7SkillEffect } from '../../../content/kal7/skills/skill';
import { kal7EffectDurationMs, kal7ShieldMagnitude } from '../../../content/kal7/skills/skillTexts';
import { kal7Yards } from '../../../content/kal7/units';
import { distXZ } from '../../../content/shared/geometry';
import { isHostileTo } from '../../combat/relations';
import { applyKnockback, dragToward } from '../../movement/forced';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { kal7PartyInRange } from './areas';
import {
  applyKal7Control,
  endKal7Boost,
  kal7ControlCategory,
  kal7ControlChanceBps,
  kal7ControlDurationMs,
} from './controls';
import { kal7HealShare, kal7ManaFromHeal, restoreKal7Health, restoreKal7Mana } from './healing';
import { kal7StatusValues, kal7TargetKind } from './sides';

const PULLED_TO = 1.6; // yards
const IMPROVED_RANK = 10;

const controlKinds: Record<Kal7ControlKind, true> = {
  stun: true,
  knockdown: true,
  dazed: true,
  freeze: true,
  root: true,
  slow: true,
  silence: true,
  burn: true,
  blind: true,
  'damage-boost': true,
  'defense-break': true,
  'defense-boost': true,
  'dodge-boost': true,
};

function isControl(effect: string): effect is Kal7ControlKind {
  return Object.hasOwn(controlKinds, effect);
}

export function kal7EffectId(skill: Kal7SkillDef, { effect }: Kal7SkillEffect): string {
  return `kal7_${skill.skillId}_${effect}`;
}

export function applyKal7SkillEffect(
  ctx: WorldContext,
  actor: Entity,
  unit: Entity,
  skill: Kal7SkillDef,
  rank: number,
  spec: Kal7SkillEffect,
  scaled: boolean,
): void {
  if (unit.dead || rank < (spec.minimumRank ?? 1)) return;
  const onSelf = unit === actor;
  if (spec.effect === 'magic-shield' && onSelf) {
    actor.kal7Shield = {
      skillId: skill.skillId,
      remaining: (spec.durationMs ?? 0) / 1000,
      magnitude: kal7ShieldMagnitude(spec, rank),
    };
  } else if (spec.effect === 'heal-pulse' && onSelf) pulse(ctx, actor, spec, rank);
  else if (spec.effect === 'self-heal' && onSelf) {
    const improved = rank >= IMPROVED_RANK ? spec.rank10HealMaxHpBasisPoints : undefined;
    restoreKal7Health(actor, kal7HealShare(actor, actor, improved ?? spec.healMaxHpBasisPoints ?? 0));
  } else if ((spec.subject === 'actor' && onSelf) || (spec.subject === 'party' && !isHostileTo(ctx, actor, unit))) {
    strengthen(ctx, actor, unit, skill, rank, spec);
  } else if (isHostileTo(ctx, actor, unit)) afflict(ctx, actor, unit, skill, rank, spec, scaled);
}

function pulse(ctx: WorldContext, actor: Entity, spec: Kal7SkillEffect, rank: number): void {
  const share = kal7ScaleByLevel(spec.healMaxHpBasisPoints ?? 0, rank);
  const reach = { radiusYards: kal7Yards(spec.partyRadiusPx ?? 0), maxTargets: spec.maxPartyTargets ?? 1 };
  let healed = 0;
  for (const member of kal7PartyInRange(ctx, actor, reach)) {
    healed += restoreKal7Health(member, kal7HealShare(actor, member, share));
  }
  restoreKal7Mana(actor, kal7ManaFromHeal(actor, healed));
}

function magnitudeAt(spec: Kal7SkillEffect, rank: number): number {
  const improved = rank >= IMPROVED_RANK ? spec.rank10Magnitude : undefined;
  return improved ?? spec.magnitude ?? 0;
}

function strengthen(
  ctx: WorldContext,
  actor: Entity,
  unit: Entity,
  skill: Kal7SkillDef,
  rank: number,
  spec: Kal7SkillEffect,
): void {
  if (!isControl(spec.effect)) return;
  const effectId = kal7EffectId(skill, spec);
  // Some outlast their skill's rest: cast again, it would be paid for and change nothing.
  endKal7Boost(unit, effectId, actor.id);
  applyKal7Control(ctx, unit, {
    effectId,
    kind: spec.effect,
    durationSeconds: kal7EffectDurationMs(skill, spec, rank) / 1000,
    magnitude: magnitudeAt(spec, rank),
    name: skill.displayName,
    sourceId: actor.id,
  });
}

function afflict(
  ctx: WorldContext,
  actor: Entity,
  target: Entity,
  skill: Kal7SkillDef,
  rank: number,
  spec: Kal7SkillEffect,
  scaled: boolean,
): void {
  kal7Displace(ctx, actor, target, spec);
  if (!isControl(spec.effect)) return;
  const category = kal7ControlCategory(spec.effect);
  const targetKind = kal7TargetKind(ctx, target);
  const values = kal7StatusValues(actor);
  if (category) {
    const base = targetKind === 'player' ? spec.pvpChanceBasisPoints : spec.pveChanceBasisPoints;
    const chance = kal7ControlChanceBps(base ?? 10000, category, values, kal7StatusValues(target), targetKind);
    const certain = base === undefined && (chance >= 10000 || chance <= 0);
    if (certain ? chance <= 0 : Math.floor(ctx.rng.next() * 10000) >= chance) return;
  }
  const duration = scaled ? kal7ScaleByLevel(spec.durationMs ?? 0, rank) : (spec.durationMs ?? 0);
  const magnitude = Math.round(magnitudeAt(spec, rank) * 10000);
  applyKal7Control(ctx, target, {
    effectId: kal7EffectId(skill, spec),
    kind: spec.effect,
    durationSeconds: (category ? kal7ControlDurationMs(duration, category, values, targetKind) : duration) / 1000,
    magnitude: (scaled ? kal7ScaleByLevel(magnitude, rank) : magnitude) / 10000,
    name: skill.displayName,
    sourceId: actor.id,
  });
}

/** Bosses, and who can't be bound, stay where they are. A pull only draws nearer, and a push only drives away. */
function kal7Displace(
  ctx: WorldContext,
  actor: Entity,
  target: Entity,
  { pullToActor, pushFromActorYards = 0 }: Kal7SkillEffect,
): void {
  if (target.mobBoss || target.ccImmune || target.template?.ccImmune) return;
  const distance = distXZ(actor.pos, target.pos);
  if (pullToActor && distance > PULLED_TO) dragToward(ctx, target, actor.pos, distance - PULLED_TO);
  else if (distance < pushFromActorYards) applyKnockback(ctx, actor, target, pushFromActorYards - distance);
}
