import { expect, it } from 'vitest';
import { SeededRandom } from '../../../../src/game/content/shared/random';
import { at } from '../solid/faces';
import { SolidModel } from '../solid/solidModel';
import { bank, snowOn } from './snowfall';

const [half, ridge] = [5, 4];

it.each<[string, (model: SolidModel) => void]>([
  ['on a roof', (model) => snowOn(model, (along, up, lift) => [half * along, ridge * up, lift], 0.2, 3)],
  ['in the open', (model) => bank(model, at(0, 0, 0), 2 * half, [1.2, 0.7], 0.5)],
])('lies %s without a seam through which the dark could glitter', (_, build) => {
  const random = new SeededRandom(7);
  const model = new SolidModel(() => random.next());
  build(model);

  const edges = new Map<string, { ends: number[][]; faces: number }>();
  for (const { positions, indices } of model.parts.values())
    for (let k = 0; k < indices.length; k++) {
      const next = k % 3 === 2 ? k - 2 : k + 1;
      const ends = [indices[k], indices[next]].map((index) => positions.slice(3 * index, 3 * index + 3));
      const key = ends.map(String).sort().join(' ');
      edges.set(key, { ends, faces: (edges.get(key)?.faces ?? 0) + 1 });
    }
  const isRim = (ends: number[][]) =>
    ends.every(([x]) => Math.abs(x) === half) ||
    ends.every(([, y]) => y === ridge || y === 0) ||
    ends.every(([, , z]) => z === 0);
  const open = [...edges.values()].filter(({ ends, faces }) => faces === 1 && !isRim(ends));
  expect(edges.size).toBeGreaterThan(30);
  expect(open).toEqual([]);
});
