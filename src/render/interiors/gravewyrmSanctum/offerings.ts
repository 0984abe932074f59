// What people have brought to the bones. Theirs is the only warm light here.

import { torchStyles } from '../dressings';
import type { Works } from '../works';

const AMBER = torchStyles.crypt;

/** Heaped up against the walls, out of everybody's way: what, where, how it is turned and how large. */
const HEAPS: readonly (readonly [kind: string, x: number, z: number, yaw: number, size: number])[] = [
  ['chest_gold', 10.2, 61.1, 3.4, 1.5],
  ['coin_stack_medium', 11.8, 60.6, 0.8, 2.1],
  ['skull', 9.4, 60.1, 2.6, 1.4],
  ['candle_triple', 12.9, 61.4, 1, 2],
  ['trunk_large_A', 16.6, 61.1, 2.9, 1.5],
  ['coin_stack_medium', 15.2, 60.5, 2.1, 1.7],
  ['skull_candle', 18.2, 60.7, 2.8, 1.7],
  ['candle_triple', 19.4, 61.3, 2, 1.8],
  ['chest_gold', -16.8, 61.2, 2.8, 1.5],
  ['coin_stack_medium', -15.4, 60.7, 1.4, 2.1],
  ['skull_candle', -17.9, 60.2, 3.6, 1.6],
  ['chest', -10.4, 61.2, 3, 1.5],
  ['coin_stack_medium', -11.8, 60.7, 0.2, 1.8],
  ['skull', -9.2, 60.3, 3.3, 1.4],
  ['candle_triple', -12.7, 61.5, 0.4, 2],
  ['candle_triple', -19.4, 61.3, 1.2, 1.8],
  ['chest', -21.4, 14.2, 1.7, 1.3],
  ['coin_stack_medium', -20.9, 13.2, 0.4, 1.5],
  ['skull', -21.6, 10.4, 1.2, 1.3],
  ['gravestone', -21.7, 6.6, 1.57, 1.6],
  ['candle_triple', -21.1, 7.8, 0.3, 1.6],
  ['coin_stack_medium', 21.1, 31.3, 2, 1.6],
  ['trunk_large_A', 21.5, 27.6, -1.5, 1.3],
  ['skull_candle', 20.9, 28.9, -1.2, 1.4],
  ['gravestone', 21.7, 22.4, -1.57, 1.6],
  ['candle_triple', 21.1, 21.2, 1.3, 1.6],
];

const BRAZIERS: readonly (readonly [x: number, z: number, size: number])[] = [
  [14, 61.2, 1.7],
  [-14, 61.2, 1.7],
  [-21.4, 12, 1.2],
  [21.4, 30, 1.2],
  [-21.4, 92, 1.2],
  [21.4, 128, 1.2],
];

export function layOfferings({ cast, fires }: Works): void {
  for (const [kind, x, z, yaw, size] of HEAPS) cast.add(kind, x, 0, z, yaw, size);
  for (const [x, z, size] of BRAZIERS) {
    cast.add('infernal_brazier', x, 0, z, x, size);
    fires.flame(x, 1.16 * size, z, 0.95 * size, AMBER);
    fires.light(0.96 * x, 3.1 * size, z - 0.8, AMBER.light, 34 * size, 9.5 * size);
    fires.addTorchGlow(x, z, AMBER.light, 0.1, 0.6 * size);
  }
}
