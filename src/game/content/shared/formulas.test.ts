import { expect, test } from 'vitest';
import { fillTextTemplate } from '../texts';
import {
  armorMitigation,
  hitChanceByLevel,
  killXp,
  levelForXp,
  levelProgress,
  missChanceByLevel,
  xpForLevel,
  xpToNextPrestige,
} from './formulas';
import { distXZ, wrapAngle } from './geometry';
import { SeededRandom } from './random';
import { spreadOverlappingPoints } from './spreadPoints';

test.each([
  [20, 20, 145],
  [21, 20, 158],
  [25, 20, 204],
  [15, 20, 45],
  [12, 20, 0],
  [1, 5, 10],
])('a mob of level %i gives a player of level %i %i experience', (mob, player, xp) => {
  expect(killXp(mob, player)).toBe(xp);
});

test('lifetime experience marks levels, virtual ones too', () => {
  expect([-5, 399, 400, 1300, 2 ** 53].map(levelForXp)).toEqual([1, 1, 2, 3, 200]);
  expect(xpForLevel(22) - xpForLevel(20)).toBe(23200 + 25520);
  expect(levelProgress(2 ** 53)).toEqual({ level: 200, into: 1, span: 1 });
  expect(xpToNextPrestige(xpForLevel(20) + 200, 0)).toBe(23000);
});

test('chances by level gap, and armour', () => {
  const gaps = [-10, 0, 1, 2, 5];
  expect(gaps.map((gap) => hitChanceByLevel(11, 11 + gap))).toEqual([0.99, 0.96, 0.935, 0.82, 0.75]);
  expect(gaps.map((gap) => missChanceByLevel(11, 11 + gap))).toEqual([0.03, 0.05, 0.075, 0.19, 0.26]);
  expect([-50, 2100, 1e6].map((armor) => armorMitigation(armor, 20))).toEqual([0, 0.5, 0.75]);
});

test('angles wrap, also those that no loop would finish', () => {
  expect([3 * Math.PI, -3 * Math.PI, Infinity, NaN].map(wrapAngle)).toEqual([Math.PI, -Math.PI, 0, 0]);
  expect(Math.abs(wrapAngle(1e300))).toBeLessThanOrEqual(Math.PI);
});

test('seeds are taken as 32 bits, and 0 has a stand-in', () => {
  const first = (seed: number) => new SeededRandom(seed).next();
  expect(first(1)).toBeCloseTo(0.6270739406, 9);
  expect([0, -1, 7 + 2 ** 32].map(first)).toEqual([2654435769, 2 ** 32 - 1, 7].map(first));
});

test('crowded points move apart, the first stays', () => {
  const points = spreadOverlappingPoints(
    'town',
    [0, 0, 0, 0, 5].map((x) => ({ x, z: 0 })),
  );
  expect([points[0], points[4]]).toEqual([
    { x: 0, z: 0 },
    { x: 5, z: 0 },
  ]);
  for (const a of points) for (const b of points) if (a !== b) expect(distXZ(a, b)).toBeGreaterThanOrEqual(4);
});

test('templates take 0 as a value, and leave what has none', () => {
  const filled = fillTextTemplate('$N hits $C for $d, {count} of {constructor}', { name: 'A$&', damage: 0, count: 3 });
  expect(filled).toBe('A$& hits $C for 0, 3 of {constructor}');
});
