// What a skill's text promises, before the target's defences.
import { kal7CombatProfile } from '../../../content/kal7/classes';
import { type Kal7SkillDef, kal7SkillEffects } from '../../../content/kal7/skills/skill';
import { kal7SkillIdOf, kal7UltimateClassOf } from '../../../content/kal7/skills/skillAbilities';
import { kal7SkillById } from '../../../content/kal7/skills/skills';
import { kal7PowerDamage, kal7SkillBlows } from './attacks';
import { kal7BurnTickDamage } from './controls';

/** Null for a skill that deals none, and for any other ability. */
export function kal7AbilityDamageEstimate(
  abilityId: string,
  rank: number,
  attackPower: number,
  spellPower: number,
  bonusBps = 0,
): number | null {
  const raised = (damage: number) => Math.floor((damage * (10000 + bonusBps)) / 10000);
  const ultimateOf = kal7UltimateClassOf(abilityId);
  if (ultimateOf !== undefined) {
    const { channel, perImpactCoefficient, impactOffsetMs } = kal7CombatProfile(ultimateOf).ultimate;
    const power = channel === 'magic' ? spellPower : attackPower;
    return raised(kal7PowerDamage(power, perImpactCoefficient)) * impactOffsetMs.length;
  }
  const skill = kal7SkillById(kal7SkillIdOf(abilityId) ?? 0);
  const blows = skill ? kal7SkillBlows(skill, attackPower, spellPower, rank) : [];
  if (blows.length === 0) return null;
  return blows.reduce((sum, { rawDamage }) => sum + raised(rawDamage), 0);
}

/** Null for a skill that sets nothing on fire. */
export function kal7BurnEstimate(skill: Kal7SkillDef, spellPower: number): { perTick: number; total: number } | null {
  const burn = kal7SkillEffects(skill).find(({ effect }) => effect === 'burn');
  if (!burn) return null;
  const perTick = kal7BurnTickDamage(spellPower, burn.magnitude ?? 0);
  return { perTick, total: perTick * Math.floor((burn.durationMs ?? 0) / 1000) };
}
