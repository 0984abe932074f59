import { expect, it } from 'vitest';
import { resolveKnownAbilities } from '../../../game/content/abilities/known';
import { computeTalentMods } from '../../../game/content/classes/talentMods';
import { knownSignature, spellbookModel } from './spellbookModel';

const mods = computeTalentMods('warrior', { spec: 'arms', rows: { 5: 'war_row_double_charge' } }, 6);
const knownAt = (level: number) => resolveKnownAbilities('warrior', level, mods);

it("lists what is known, what is to come for this specialisation, and a talent's gift last", () => {
  const rows = spellbookModel('warrior', knownAt(6), 'arms', 6);
  const isKnown = Object.fromEntries(rows.map(({ def, known }) => [def.id, known !== null]));
  expect(isKnown).toMatchObject({ slam: true, cleave: false });
  expect(isKnown).not.toHaveProperty('whirlwind');
  expect(isKnown).not.toHaveProperty('heroic_strike');
  expect(rows.at(-1)?.def.id).toBe('intervene');
});

it('notices a new rank', () => {
  expect(knownAt(16).map(({ def }) => def.id)).toEqual(knownAt(15).map(({ def }) => def.id));
  expect(knownSignature(knownAt(16))).not.toBe(knownSignature(knownAt(15)));
});
