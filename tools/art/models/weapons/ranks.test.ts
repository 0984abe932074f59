/*
 * Builds the weapons at four ranks, adds up the area of their triangles and fails with the names
 * of those that grow too little from one rank to the next.
 */
import { expect, test } from 'vitest';
import type { ArmorRank } from '../../../../src/game/content/models/bodyParts';
import { weaponModelList } from '../../../../src/game/content/models/weaponModels';
import type { Part } from '../kit/body';
import { cross, minus, type Vec } from '../kit/maths';
import { armoury } from './armoury';
import { ranked } from './ranks';

/**
 * From lowest to highest, since the test compares neighbours.
 */
const RANKS: readonly ArmorRank[] = ['common', 'uncommon', 'rare', 'epic'];
/** Nobody fights with them, so they have no rank. */
const TOOLS: readonly string[] = ['fishing_rod', 'work_mallet'];

function surfaceOf(parts: Part[]): number {
  let sum = 0;
  for (const { shape } of parts) {
    // A part without a shape adds no area.
    const { pos, idx } = shape?.() ?? { pos: [], idx: [] };
    for (let i = 0; i < idx.length; i += 3) {
      const [a, b, c] = [pos[idx[i]], pos[idx[i + 1]], pos[idx[i + 2]]];
      // The cross product's length is twice the triangle's area.
      sum += Math.hypot(...(cross(minus(b, a), minus(c, a)) as Vec)) / 2;
    }
  }
  return sum;
}

test('each rank of a weapon is larger than the one below', () => {
  const weapons = weaponModelList.filter((model) => !TOOLS.includes(model));
  const small = weapons.filter((model) => {
    const sizes = RANKS.map((rank) => surfaceOf(ranked(model, armoury[model](), rank)));
    // A rank must add at least 1.5%: after 2.00, a size of 2.02 fails and 2.04 passes.
    return sizes.some((size, i) => i > 0 && size < 1.015 * sizes[i - 1]);
  });
  expect(small).toEqual([]);
});
