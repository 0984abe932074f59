// The skill catalogue: a deck of twelve for each class.
import { kal7ClassIds } from '../classes';
import { arbalistDeck } from './arbalistDeck';
import { kal7BaseSkills } from './baseSkills';
import { elementalistDeck } from './elementalistDeck';
import { lancerDeck } from './lancerDeck';
import type { Kal7SkillDef } from './skill';
import { taoistDeck } from './taoistDeck';
import { kal7AuthorialDamage, warriorDeck } from './warriorDeck';

export const kal7Skills: readonly Kal7SkillDef[] = [
  ...warriorDeck,
  ...elementalistDeck,
  ...taoistDeck,
  ...arbalistDeck,
  ...lancerDeck,
  ...[...kal7BaseSkills.values()].filter((row) => !kal7ClassIds.includes(row.classId)),
];

const byId: ReadonlyMap<number, Kal7SkillDef> = new Map(kal7Skills.map((row) => [row.skillId, row]));
const byClass: ReadonlyMap<number, readonly Kal7SkillDef[]> = new Map(
  kal7Skills.map(({ classId }) => [
    classId,
    kal7Skills.filter((row) => row.classId === classId).sort((a, b) => a.slot - b.slot),
  ]),
);

export function kal7SkillById(skillId: number): Kal7SkillDef | undefined {
  return byId.get(skillId);
}

/** In the order of their slots. */
export function kal7ClassSkills(classId: number): readonly Kal7SkillDef[] {
  return byClass.get(classId) ?? [];
}

export function kal7SkillDealsDamage(skill: Kal7SkillDef): boolean {
  return skill.damage !== null || (skill.provenance === 'authorial-v1' && skill.skillId in kal7AuthorialDamage);
}
