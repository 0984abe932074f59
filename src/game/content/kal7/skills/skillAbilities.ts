// Bars, spellbook and icons know abilities only: each skill and ultimate as one of them.
import type { AbilityDef } from '../../abilities/ability';
import { type Kal7ClassDef, kal7Classes, kal7ClassRangeYards, kal7CombatProfile } from '../classes';
import { kal7Yards } from '../units';
import { kal7SkillNames, kal7UltimateNames } from './names';
import { type Kal7SkillDef, kal7SkillLearnLevel } from './skill';
import { kal7ClassSkills, kal7SkillDealsDamage } from './skills';
import { isKal7SelfOnlySkill, kal7SkillDescription, kal7UltimateDescription } from './skillTexts';

const SKILL_PREFIX = 'kal7_skill_';
const ULTIMATE_PREFIX = 'kal7_ultimate_';
export const KAL7_ULTIMATE_COOLDOWN = 'kal7_ult';
const MAGIC_CLASSES = [2, 3];

export function kal7SkillAbilityId(skillId: number): string {
  return SKILL_PREFIX + skillId;
}

export function kal7UltimateAbilityId(classId: number): string {
  return ULTIMATE_PREFIX + classId;
}

/** The number behind an ability's id; undefined for abilities of other kinds. */
export function kal7SkillIdOf(abilityId: string): number | undefined {
  return numberBehind(abilityId, SKILL_PREFIX);
}

export function kal7UltimateClassOf(abilityId: string): number | undefined {
  return numberBehind(abilityId, ULTIMATE_PREFIX);
}

function numberBehind(abilityId: string, prefix: string): number | undefined {
  return abilityId.startsWith(prefix) ? Number(abilityId.slice(prefix.length)) : undefined;
}

export function kal7SkillAbility(
  skill: Kal7SkillDef,
  classRangeYards: number,
  cost: number,
  skillLevel = 1,
): AbilityDef {
  const selfOnly = isKal7SelfOnlySkill(skill);
  const reach = skill.castRangePx === undefined ? classRangeYards : kal7Yards(skill.castRangePx);
  return {
    id: kal7SkillAbilityId(skill.skillId),
    name: kal7SkillNames[skill.skillId] ?? skill.displayName,
    class: 'warrior',
    cost,
    castTime: 0,
    cooldown: skill.cooldownMs / 1000,
    range: selfOnly ? 0 : reach,
    school: MAGIC_CLASSES.includes(skill.classId) ? 'arcane' : 'physical',
    requiresTarget: skill.requiresTarget && !selfOnly,
    learnLevel: kal7SkillLearnLevel(skill),
    effects: kal7SkillDealsDamage(skill) ? noFixedDamage() : [],
    description: kal7SkillDescription(skill, skillLevel),
  };
}

export function kal7UltimateAbility(classId: number): AbilityDef {
  const { ultimate } = kal7CombatProfile(classId);
  return {
    id: kal7UltimateAbilityId(classId),
    name: kal7UltimateNames[classId],
    class: 'warrior',
    cost: 0,
    castTime: 0,
    cooldown: ultimate.cooldownMs / 1000,
    range: kal7Yards(ultimate.rangePx),
    school: ultimate.channel === 'magic' ? 'arcane' : 'physical',
    requiresTarget: true,
    learnLevel: 1,
    effects: noFixedDamage(),
    description: kal7UltimateDescription(classId),
  };
}

/** What it deals follows from the character's power and not from the row. */
function noFixedDamage(): AbilityDef['effects'] {
  return [{ type: 'directDamage', min: 0, max: 0 }];
}

function abilitiesOf(row: Kal7ClassDef): AbilityDef[] {
  const range = kal7ClassRangeYards(row);
  const skills = kal7ClassSkills(row.classId).map((skill) => kal7SkillAbility(skill, range, 0));
  return [...skills, kal7UltimateAbility(row.classId)];
}

/** All of them as a beginner has them, in the order of their ids. */
export const kal7SkillAbilityCatalog: readonly AbilityDef[] = kal7Classes
  .flatMap(abilitiesOf)
  .sort((a, b) => (a.id < b.id ? -1 : 1));

const byId: ReadonlyMap<string, AbilityDef> = new Map(kal7SkillAbilityCatalog.map((row) => [row.id, row]));

export function kal7SkillAbilityById(abilityId: string): AbilityDef | undefined {
  return byId.get(abilityId);
}
