import type { LeafyBuilder } from '../foliage/leafage';
import { at } from '../solid/faces';
import { around } from '../solid/solidModel';

const blues = [
  [0x46746c, 0xa8d4c4],
  [0x3f6a70, 0x8cbcc0],
] as const;

/** Sea holly: stiff pale leaves, and heads on stalks. */
export const farshoreShrub: LeafyBuilder = (leafage) => {
  for (const [k, turn] of around(8).entries()) {
    const [reach, rise] = k % 2 ? [0.62, 0.42] : [0.45, 0.62];
    const rib = [0, 0.5, 1].map((out): [number, number] => [rise * Math.sin(1.9 * out) + 0.02, reach * out]);
    leafage.leaf(at(0, 0, 0, turn + 0.3 * leafage.random()), 'fern', rib, { width: 0.42, colours: blues[k % 2] });
  }
  for (const [k, turn] of around(4).entries()) {
    const top = 0.72 + 0.06 * k;
    const stalk = [0, 1].map((up): [number, number] => [top * up, 0.16 * up]);
    const place = at(0, 0, 0, turn);
    leafage.leaf(place, 'plain', stalk, { width: 0.04, colours: [0x5f8f84, 0x9cc8b8], fold: 0 });
    leafage.blossom(place.clone().multiply(at(0, top, 0.17, 0, 0.5)), 0.13, 0xe0587e);
  }
};

/** Marram. */
export const farshoreTuft: LeafyBuilder = (leafage) => leafage.tuft(at(0, 0, 0), 0.32, [0x9c9a58, 0xe4dea2]);
