// Where the harbour ends, which nobody could say exactly.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, crate, sack } from '../solid/wares';
import { lamp } from './boats';
import { bundle } from './bundles';
import { bulrush, deckPlank, gilt, greenReed, netting, paleSedge, reed, rope, sedge, tar, tarredPlank } from './paints';

/** Twice as tall as a man, which is why it was worth building a harbour behind it. */
export function tallReeds(model: SolidModel): void {
  for (const [k, turn] of around(30).entries()) {
    const out = 2.3 * Math.sqrt(((k * 0.618) % 1) + 0.02);
    const height = (4.9 - 0.55 * out) * (0.72 + 0.3 * model.random());
    const [x, z, lean] = [out * Math.sin(turn * 5), out * Math.cos(turn * 5), 0.09 + 0.07 * out];
    model.within(at(x, 0, z, 6 * model.random(), lean * model.random()), () => {
      const blade: Triple[] = [
        [-0.11, 0, 0],
        [0.11, 0, 0],
        [0.085, 0.62 * height, 0.04 * height],
        [0, height, 0.14 * height],
        [-0.085, 0.62 * height, 0.04 * height],
      ];
      model.blade(blade, k % 3 ? sedge : paleSedge, 0.8 + 0.2 * model.random());
      if (k % 4) return;
      model.beam([0, 0.4 * height, 0], [0, height + 0.25, 0], 0.05, paleSedge);
      lathe(model, at(0, height - 0.5, 0), [0, 0, 0.13, 0.08, 0.13, 0.7, 0, 0.8], bulrush, 5);
    });
  }
}

/** A pier: what was sold on it last still stands there. */
export function tarredPier(model: SolidModel): void {
  for (const z of spread(-5.6, 5.6, 5))
    for (const side of bothSides) {
      const top = z > 5 || Math.abs(z) < 1 ? 4 : 3.2;
      model.pole([1.55 * side, 0, z], [1.62 * side, top + model.stray(0.12), z], 0.2, tar);
    }
  for (const side of bothSides) model.beam([1.3 * side, 2.2, -6], [1.3 * side, 2.2, 6], 0.26, tarredPlank);
  for (const z of spread(-5.8, 5.8, 19))
    model.box(at(model.stray(0.08), 2.33, z, model.stray(0.03)), [3.1, 0.13, 0.56], deckPlank, {
      vary: 0.2,
      closed: true,
    });
  crate(model, at(-0.8, 2.46, -3.2, 0.2), 0.85);
  crate(model, at(-0.7, 2.46, -2.1, -0.1), 0.7);
  barrel(model, at(0.95, 2.46, 1.8), 0.9);
  sack(model, at(0.9, 2.46, 0.9), 0.7);
  for (const y of [2.5, 2.65, 2.8]) lathe(model, at(0.6, y, 4.2), [0.35, 0, 0.55, 0.07, 0.35, 0.14], rope, 8);
  // A crane, to lift what is too heavy to be legal.
  model.pole([-1.35, 2.4, 4.6], [-1.2, 8.6, 4.6], 0.2, tar, { taper: 0.7 });
  model.beam([-1.9, 6.6, 3.3], [0.9, 9.6, 9.4], 0.18, tarredPlank);
  model.beam([0.85, 9.5, 9.3], [0.85, 6, 9.3], 0.06, rope);
  lamp(model, [0.85, 6.2, 9.3], 0.42, gilt);
}

/** What lies about on a harbour square: boards where it was worst, a net, and rope, rope, rope. */
export function wharfSquare(model: SolidModel): void {
  for (const turn of around(26)) {
    const length = 2.1 + model.stray(0.35);
    for (const [out, share] of [
      [3.4, 1],
      [5.55, 0.82],
    ])
      if (model.random() < share)
        model.within(at(0, 0, 0, turn + model.stray(0.03)), () =>
          model.box(
            at(0, 0, out + model.stray(0.1)),
            [out * 0.225, 0.1, length],
            model.random() < 0.3 ? tarredPlank : deckPlank,
            {
              vary: 0.22,
            },
          ),
        );
  }
  // In the middle is a great coil: the end of it has never been found.
  for (const [k, out] of spread(0.35, 2.15, 6).entries()) {
    const sides = 10 + 2 * k;
    const ring = around(sides, 0.5 * k).map((turn): Triple => [out * Math.sin(turn), 0.07, out * Math.cos(turn)]);
    for (const [corner, from] of ring.entries())
      model.beam(from, ring[(corner + 1) % sides], 0.3, k % 2 ? rope : reed, 0.16);
  }
  bundle(
    model,
    [
      [2.1, 0.08, 0.4],
      [3.4, 0.16, 1.6],
      [4.2, 0.16, 3.6],
      [6.4, 0.1, 4.4],
    ],
    0.13,
    { paint: rope, bound: 0, sides: 4 },
  );
  for (const x of spread(-6.6, -3.4, 8)) {
    model.beam([x, 0.14, -5], [x + 0.8, 0.14, -1.9], 0.04, netting);
    model.beam([x + 0.8, 0.14, -5], [x, 0.14, -1.9], 0.04, netting);
  }
  for (const z of spread(-5, -1.9, 7))
    lathe(model, at(-3.2 + model.stray(0.1), 0.05, z), [0, 0, 0.13, 0.1, 0, 0.22], greenReed, 5);
}
