// Skills as they are outside any deck; a deck may take one over and change single fields.

import { areaImpact, hardControl, NEARBY, root, skillRow, unlockOf, weaken } from './rows';
import type { Kal7SkillDef } from './skill';

const rows: readonly Kal7SkillDef[] = [
  skillRow(1, { skillId: 2101, displayName: 'Esfera Flamejante', roles: ['single-target'], blows: [1, 'spell', 1] }),
  skillRow(2, {
    skillId: 2111,
    displayName: 'Esfera Gelada',
    roles: ['single-target'],
    blows: [1, 'spell', 2],
    effect: { ...weaken('slow'), ...NEARBY },
  }),
  skillRow(3, {
    skillId: 2501,
    displayName: 'Vórtice das Trevas',
    roles: ['aoe'],
    blows: [3, 'spell', 4],
    effect: { ...root, ...NEARBY },
  }),
  skillRow(4, {
    skillId: 2301,
    displayName: 'Tempestade de Relâmpagos',
    roles: ['aoe'],
    blows: [4, 'spell', 3],
    effect: { ...hardControl('dazed'), ...NEARBY },
  }),
  skillRow(5, {
    skillId: 2503,
    displayName: 'Escudo Mágico',
    roles: ['survival-utility'],
    effect: { effect: 'magic-shield', subject: 'actor', durationMs: 8000, magnitude: 0.3 },
  }),
  skillRow(2, {
    skillId: 3101,
    displayName: 'Espada de Raio Solar',
    roles: ['single-target', 'debuff'],
    blows: [2, 'both', 6],
    effect: weaken('blind'),
  }),
  skillRow(5, { skillId: 3503, displayName: 'Cura', roles: ['survival-utility'] }),
  skillRow(1, { skillId: 4101, displayName: 'Tiro Rápido', roles: ['single-target'], blows: [3, 'attack'] }),
  skillRow(2, {
    skillId: 4106,
    displayName: 'Vendaval de Golpe de Dor',
    roles: ['single-target', 'debuff'],
    blows: [5, 'attack'],
    effect: weaken('slow'),
  }),
  skillRow(3, {
    skillId: 4102,
    displayName: 'Seta da Ilusão',
    roles: ['aoe', 'single-target'],
    blows: [2, 'attack'],
  }),
  skillRow(2, {
    skillId: 5101,
    displayName: 'Lâmina Crescente',
    roles: ['aoe'],
    blows: [2, 'attack'],
    effect: { ...hardControl('knockdown'), ...NEARBY },
  }),
  skillRow(3, {
    skillId: 5104,
    displayName: 'Pontapé Nirvana',
    roles: ['single-target'],
    blows: [1, 'attack'],
    effect: hardControl('knockdown'),
  }),
  skillRow(4, {
    skillId: 5301,
    displayName: 'Golpe Duplo',
    roles: ['aoe', 'single-target'],
    blows: [2, 'attack'],
    effect: areaImpact,
  }),
];

export const kal7BaseSkills: ReadonlyMap<number, Kal7SkillDef> = new Map(rows.map((row) => [row.skillId, row]));

export function kal7BaseSkill(skillId: number): Kal7SkillDef {
  const row = kal7BaseSkills.get(skillId);
  if (!row) throw new Error(`Missing extracted KAL7 skill ${skillId}`);
  return row;
}

/** A deck's row made from the base row; a changed effect replaces the whole effect. */
export function overlay(slot: number, skillId: number, changes: Partial<Kal7SkillDef> = {}): Kal7SkillDef {
  return { ...kal7BaseSkill(skillId), ...changes, slot, unlock: unlockOf(slot) };
}
