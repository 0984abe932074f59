import { expect, test } from 'vitest';
import { resolveHitVfxProfile, resolveVfxProfile, VfxAdmissionBudget } from './admission';

const times = <T>(count: number, value: T): T[] => new Array(count).fill(value);

test('one caster is reduced from his seventh effect and dropped from his thirteenth, until a second has passed', () => {
  const budget = new VfxAdmissionBudget();
  expect(times(13, 0).map(() => budget.admit(1, 5))).toEqual([...times(6, 0), ...times(6, 1), 2]);
  expect([budget.peek(2, 5), budget.peek(1, 5.99), budget.peek(1, 6)]).toEqual([0, 2, 0]);
  expect(budget.casters.has(2)).toBe(false);
});

test('accents have eight places a second of their own', () => {
  const budget = new VfxAdmissionBudget();
  expect(times(9, 0).map(() => budget.admitAccent(0))).toEqual([...times(8, true), false]);
  expect([budget.peek(1, 0), budget.admitAccent(1)]).toEqual([0, true]);
});

test('casters long silent are forgotten', () => {
  const budget = new VfxAdmissionBudget();
  for (let caster = 0; caster < 1000; caster++) budget.admit(caster, caster);
  expect(budget.casters.size).toBeLessThanOrEqual(64);
});

test('bursts thin out with tier and quality', () => {
  const plain = { archetype: 'bolt', palette: 'fire', bolt: { style: 'rock', volley: 6 } } as const;
  expect(([0, 1, 2] as const).map((tier) => resolveVfxProfile(plain, 1, tier))).toMatchObject([
    { burstCount: 14, volley: 4 },
    { burstCount: 7, volley: 4 },
    { burstCount: 6, volley: 1 },
  ]);
  expect(resolveVfxProfile(plain, 0, 1).burstCount).toBe(4);
  const rich = { ...plain, impact: { sparks: 30 } };
  expect([true, false].map((crit) => resolveHitVfxProfile(rich, crit, 1).burstCount)).toEqual([17, 11]);
});
