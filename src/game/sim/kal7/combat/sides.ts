// The two sides of a blow, read off their units.

import { type Kal7MobDefenses, kal7MobDefenses, kal7MobRankOf } from '../../../content/kal7/mobCurves';
import { KAL7_STATUS } from '../../../content/kal7/statuses';
import type { MobTemplate } from '../../../content/zones/mob';
import { pvpController } from '../../combat/relations';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { Kal7Context } from './balance';
import { kal7DefenseFactor, kal7DodgeBonus } from './controls';
import type { Kal7CombatStats, Kal7TargetKind } from './damage';

const NO_VALUES: Readonly<Record<number, number>> = {};

export function kal7StatusValues(unit: Entity): Readonly<Record<number, number>> {
  return unit.kal7?.statusValues ?? NO_VALUES;
}

export function kal7TargetKind(ctx: WorldContext, unit: Entity): Kal7TargetKind {
  if (pvpController(ctx, unit)) return 'player';
  return unit.mobBoss ? 'boss' : 'monster';
}

export function kal7ContextOf(ctx: WorldContext, unit: Entity): Kal7Context {
  return kal7TargetKind(ctx, unit) === 'player' ? 'pvp' : 'pve';
}

export function kal7AttackerStats({ kal7 }: Entity): Partial<Kal7CombatStats> {
  if (!kal7) return {};
  const { statusValues } = kal7;
  return {
    accuracy: kal7.accuracy,
    critical: kal7.critical,
    criticalOutcome: kal7.criticalOutcome || 10,
    penetrationBps: kal7.penetrationBps,
    pvpDamageBps: kal7.pvpDamageBps,
    monsterDamageBps: kal7.monsterDamageBps,
    bossDamageBps: kal7.bossDamageBps,
    allDamageBps: kal7.allDamageBps,
    skillDamageBps: kal7.skillDamageBps,
    basicDamageBps: (statusValues[KAL7_STATUS.normalAttackDamage] ?? 0) + (statusValues[159] ?? 0),
  };
}

/** A creature's, by its template's level, family and rank. */
function mobDefenses(unit: Entity, template: MobTemplate): Kal7MobDefenses {
  return kal7MobDefenses(unit.level, template.family, kal7MobRankOf(template), unit.stats.armor, {
    physicalDefense: template.kal7PhysicalDefense,
    magicDefense: template.kal7MagicDefense,
    dodge: template.kal7Dodge,
    avoidCritical: template.kal7AvoidCritical,
  });
}

export function kal7DefenderStats(unit: Entity): Partial<Kal7CombatStats> {
  const { kal7, template } = unit;
  const values = kal7StatusValues(unit);
  const own = kal7 ?? (template && mobDefenses(unit, template));
  const factor = kal7DefenseFactor(unit);
  return {
    dodge: (own?.dodge ?? 0) + kal7DodgeBonus(unit),
    avoidCritical: own?.avoidCritical ?? 0,
    criticalDamageReduction: values[33] ?? 0,
    physicalDefense: Math.floor((own?.physicalDefense ?? 0) * factor),
    magicDefense: Math.floor((own?.magicDefense ?? 0) * factor),
    penetrationDefenseBps: kal7?.penetrationDefenseBps ?? 0,
    pvpDamageReductionBps: kal7?.pvpDamageReductionBps ?? 0,
    monsterDamageReductionBps: kal7?.monsterDamageReductionBps ?? 0,
    bossDamageReductionBps: (kal7?.bossDamageReductionBps ?? 0) + (template?.kal7BossDamageReductionBps ?? 0),
    allDamageReductionBps: kal7?.allDamageReductionBps ?? 0,
    skillDamageReductionBps: kal7?.skillDamageReductionBps ?? 0,
    basicDamageReductionBps: values[160] ?? 0,
  };
}

/** What is left of a blow behind a magic shield. */
export function kal7ShieldedShare({ kal7Shield }: Entity): number {
  return 1 - Math.min(1, kal7Shield?.magnitude ?? 0);
}
