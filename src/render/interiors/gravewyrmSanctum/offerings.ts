// What people have brought to the bones. Theirs is the only warm light here.

import { torchStyles } from '../dressings';
import { raiseChamber } from '../storeys';
import type { Works } from '../works';

const AMBER = torchStyles.crypt;

/** What, where, how it is turned and how large. */
type Heap = readonly [kind: string, x: number, z: number, yaw: number, size: number];

/** Two niches in the front of the gate, on either side of the head: nobody can walk through what stands in them. */
const NICHE = { from: 13, to: 23, front: 62, back: 67 };
const NICHES: readonly { side: number; heaps: readonly Heap[] }[] = [
  {
    side: 1,
    heaps: [
      ['chest_gold', 18.9, 64.4, 3.4, 1.5],
      ['coin_stack_medium', 17.8, 62.9, 0.8, 2.1],
      ['trunk_large_A', 21, 64.7, 2.9, 1.4],
      ['coin_stack_medium', 20.2, 63, 2.1, 1.7],
      ['candle_triple', 18.9, 62.5, 1, 2],
      ['skull_candle', 21.3, 62.8, 2.8, 1.7],
    ],
  },
  {
    side: -1,
    heaps: [
      ['chest_gold', 18.7, 64.4, 2.8, 1.5],
      ['coin_stack_medium', 17.7, 62.9, 1.4, 2.1],
      ['chest', 20.9, 64.6, 3.4, 1.5],
      ['coin_stack_medium', 19.9, 62.9, 0.2, 1.8],
      ['candle_triple', 21.3, 62.6, 0.4, 2],
      ['skull_candle', 18.8, 62.6, 3.6, 1.6],
    ],
  },
];
const BRAZIER = { x: 15.9, z: 63.8, size: 1.7 };

/** Elsewhere nothing comes up to a knee. */
const ALONG_THE_WALLS: readonly Heap[] = [
  ['skull', 12.6, 61.3, 2.6, 1.4],
  ['coin_stack_medium', 11.6, 61.2, 2.6, 1.7],
  ['skull', -12.4, 61.4, 3.3, 1.4],
  ['candle_triple', -11.5, 61.4, 1.2, 1.4],
  ['skull', -21.5, 10.4, 1.2, 1.3],
  ['candle_triple', -21.4, 8.2, 0.3, 1.4],
  ['coin_stack_medium', -21.3, 13.4, 0.4, 1.6],
  ['coin_stack_medium', 21.3, 31.6, 2, 1.6],
  ['skull_candle', 21.4, 28.4, -1.2, 1.3],
  ['candle_triple', 21.4, 27.2, 1.3, 1.4],
];

/** On the walls beyond, at which side and z. */
const TORCHES: readonly (readonly [side: number, z: number])[] = [
  [-1, 12],
  [1, 30],
  [-1, 89],
  [1, 129],
];
const TORCH = { x: 21.9, height: 2.6, size: 1.7 };

export function layOfferings(works: Works): void {
  for (const { side, heaps } of NICHES) fillNiche(works, side, heaps);
  for (const [kind, x, z, yaw, size] of ALONG_THE_WALLS) works.cast.add(kind, x, 0, z, yaw, size);
  for (const [side, z] of TORCHES) hangTorch(works, side, z);
}

function fillNiche(works: Works, side: number, heaps: readonly Heap[]): void {
  const { cast, fires } = works;
  const { from, to, front, back } = NICHE;
  const outline = [
    { x: side * to, z: back },
    { x: side * from, z: back },
    { x: side * from, z: front },
  ];
  const seenFrom = raiseChamber(works, side < 0 ? outline.reverse() : outline, Math.PI);
  for (const [kind, x, z, yaw, size] of heaps) cast.add(kind, side * x, 0, z, yaw, size, { seenFrom });
  const { x, z, size } = BRAZIER;
  cast.add('infernal_brazier', side * x, 0, z, x, size, { seenFrom });
  fires.flame(side * x, 1.16 * size, z, 0.95 * size, AMBER);
  fires.light(side * x, 3.1 * size, front - 1, AMBER.light, 60, 16);
  fires.addTorchGlow(side * x, z, AMBER.light, 0.1, 0.6 * size);
}

function hangTorch({ cast, fires }: Works, side: number, z: number): void {
  const { x, height, size } = TORCH;
  cast.add('torch_mounted', side * x, height, z, -side * (Math.PI / 2), size);
  const flame = side * (x - 0.45 * size);
  fires.flame(flame, height + 0.6 * size, z, 0.95, AMBER);
  fires.light(flame - side, height + 1.8, z, AMBER.light, 42, 11);
  fires.addTorchGlow(flame, z, AMBER.light, 0.1, 0.7);
}
