// What is nothing but leaves, or nearly.

import type { LeafyBuilder } from '../foliage/leafage';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, spread } from '../solid/solidModel';

const greens = [
  [0x2f7438, 0x62c256],
  [0x3c8a42, 0x88d05e],
  [0x2a6c42, 0x50ac5c],
] as const;

const autumn = [0xf2c04a, 0xe8902e, 0xc4502e];

export const leafDrift: LeafyBuilder = (leafage) => {
  leafage.heap([1.3, 0.4, 1.2]);
  for (const [k, turn] of around(6).entries()) {
    const place = at(0, 0, 0, turn + leafage.random()).multiply(
      at(0, k % 2 ? 0.24 : 0.06, k % 2 ? 0.5 : 0.82, 0, 0.22),
    );
    leafage.card(place, 'sprig', k % 2 ? 0.42 : 0.36, autumn[k % 3]);
  }
};

export const broadLeaves: LeafyBuilder = (leafage, model) => {
  for (const [k, turn] of around(9).entries()) {
    const [length, rise] = k % 3 === 0 ? [0.85, 1.55] : k % 3 === 1 ? [1.15, 1.05] : [1.2, 0.6];
    const rib = [0, 0.35, 0.7, 1].map((out): [number, number] => [
      rise * Math.sin(1.9 * out) * 1.05 + 0.04,
      0.06 + length * out ** 1.25,
    ]);
    leafage.leaf(at(0, 0, 0, turn + 0.3 * leafage.random()), 'broad', rib, { width: 0.62, colours: greens[k % 3] });
  }
  lathe(model, at(0, 0.5, 0), [0, 0, 0.1, 0.6, 0, 0.95], p.redCloth, 4);
};

/** A dead tree that creepers have made a curtain of. */
export const vineTangle: LeafyBuilder = (leafage, model) => {
  bough(model, spine(-2.4, 0, 0, -2.2, 4.5, 0.2, -0.6, 7, 0, 2.6, 6.6, -0.2), 0.42, p.bark, { tip: 0.4, sides: 4 });
  for (const [k, x] of spread(-2.2, 2.6, 9).entries()) {
    const top = 6.8 - 0.2 * x * x * (x < 0 ? 1.5 : 0.1);
    const length = 3.2 + 2.4 * leafage.random();
    const rib = [0, 0.5, 1].map((down): [number, number] => [-length * down, 0.25 * Math.sin(2 * down)]);
    for (const across of [0, 1.5])
      leafage.leaf(at(x, top, 0, 3 * leafage.random() + across), 'vine', rib, {
        width: 1.15,
        colours: [greens[k % 3][1], greens[k % 3][0]],
        fold: 0,
        hangs: true,
      });
    if (k % 2 === 0) continue;
    const arch = [0, 0.5, 1].map((out): [number, number] => [1.4 * out - 2.2 * out * out, 1.7 * out]);
    leafage.leaf(at(x, top - 0.1, 0, k % 4 === 1 ? 0.4 : 2.9), 'frond', arch, { width: 0.95, colours: greens[k % 3] });
  }
};

const palmBark = p.paint('palm_bark', 0xa08560, 'Bark');

export const palm: LeafyBuilder = (leafage, model) => {
  const rings = [0, 0.08, 0.35, 0.68, 1];
  for (let k = 1; k < rings.length; k++) {
    const [from, to] = [rings[k - 1], rings[k]].map((up): Triple => [Math.sin(3.14 * up) * 0.5, 7.5 * up, 0]);
    model.pole(from, to, k === 1 ? 0.42 : 0.32 - 0.035 * k, palmBark, { taper: k === 1 ? 0.6 : 0.87, sides: 5 });
  }
  for (const [k, turn] of around(9).entries()) {
    const [length, rise] = k % 2 ? [3.6, 0.4] : [3.1, 0.95];
    const rib = [0, 0.3, 0.65, 1].map((out): [number, number] => [
      length * (rise * out - 0.78 * out * out),
      length * out * (1 - 0.08 * out),
    ]);
    leafage.leaf(at(0, 7.5, 0, turn), 'frond', rib, { width: 1.5, colours: greens[k % 3], fold: 0.55 });
  }
  lathe(model, at(0, 6.95, 0), [0, 0, 0.42, 0.25, 0, 0.6], p.leather, 4);
};
