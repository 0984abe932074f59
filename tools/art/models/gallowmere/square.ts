// What stands in the open in Gallowmere.

import { crow } from '../hollow/wraithwood';
import { bough } from '../solid/boughs';
import { at, between, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { candle, candleHeap, drips, runOff } from './candles';
import { headstone, ledger } from './graves';
import { blackBeam, paleTrim, tallow, tarred } from './paints';

/** Its kerb is headstones, and has been lit for so long that it is hard to find the water. */
export function gallowsWell(model: SolidModel): void {
  for (const turn of around(11))
    headstone(model, at(0, 0, 0, turn).multiply(at(0, 0, 1.28, 0, -0.06)), 0.74, 0.95 + model.stray(0.14));
  lathe(model, at(0, 0.35, 0), [1.25, 0, 0, 0], p.gloom, 11);
  for (const turn of around(7, 0.3)) {
    candleHeap(model, at(0, 0, 0, turn).multiply(at(0, 0.74, 1.1)), 0.4, 5);
    drips(model, at(0, 0, 0, turn).multiply(at(0, 0.84, 1.45)), 0.6, 0.75, 4);
  }
}

/** The arm of the gallows, and the one thing that it has been asked to hold since. */
export function candleWheel(model: SolidModel): void {
  const arm = spine(-3.75, 13.1, 0, -1.4, 14.1, 0, 3.75, 14.6, 0);
  bough(model, arm, 0.38, blackBeam, { tip: 0.85, sides: 4 });
  model.beam([-3.4, 10.2, 0], [-0.3, 14.1, 0], 0.34, blackBeam);
  drips(model, at(0.9, 14.05, 0), 5, 1.1, 10);
  for (const [x, y, turn] of [
    [3.1, 14.85, 0.6],
    [2, 14.8, -1.2],
    [-0.9, 14.5, 2],
  ])
    model.within(at(x, y, 0).multiply(at(0, 0, 0).makeScale(1.5, 1.5, 1.5)), () => crow(model, [0, 0, 0], turn));

  model.beam([0, 14.2, 0], [0, 10.9, 0], 0.1, p.iron);
  model.within(at(0, 7.7, 0, 0.2, 0.05, -0.06), () => {
    for (const [radius, y, count] of [
      [3, 0, 18],
      [1.7, 1.7, 10],
    ] as const) {
      model.hoop(at(0, y, 0, 0, Math.PI / 2), radius, 0.24, 0.28, blackBeam, 16);
      for (const turn of around(count))
        model.within(at(0, y, 0, turn), () => {
          candle(model, at(0, 0.1, radius - 0.12), 0.62 + model.stray(0.2), 0.15);
          drips(model, at(0, -0.05, radius - 0.1), 0.5, 1.5, 2);
        });
    }
    for (const turn of around(4)) {
      model.within(at(0, 0, 0, turn), () => {
        model.beam([0, 0, 0], [0, 0, 2.9], 0.14, blackBeam);
        model.beam([0, 0, 2.9], [0, 3.2, 0.05], 0.07, p.iron);
      });
    }
  });
}

/** It stands in the well's kerb, has bent a little under every sentence, and is forgiven one candle at a time. */
export function gallowsPost(model: SolidModel): void {
  const post = spine(0, 0, 0, -1, 3.6, 0.1, -2.05, 7.8, 0, -2.25, 12.6, 0, -1.75, 16.4, 0);
  bough(model, post, 0.55, blackBeam, { tip: 0.65, sides: 4 });
  // Its heart: through a seam one would see the sky.
  bough(model, post, 0.49, blackBeam, { tip: 0.62, sides: 4 });
  for (const [k, from] of post.slice(0, -1).entries()) {
    const [to, width] = [post[k + 1], 0.74 - 0.07 * k];
    const isTop = k === post.length - 2;
    for (const share of isTop ? [0.1] : [0.1, 0.9])
      model.beam(between(from, to, share), between(from, to, share + 0.05), width + 0.12, p.iron);
    for (const [nail, share] of (isTop ? [] : [0.3, 0.55, 0.8]).entries()) {
      const [x, y, z] = between(from, to, share);
      const out = (0.5 * width + 0.1) * ((nail + k) % 2 ? -1 : 1);
      model.within(at(x, y, z + out), () => {
        model.box(at(0, -0.07, 0), [0.3, 0.07, 0.26], paleTrim, { closed: true });
        candle(model, at(0, 0, 0), 0.36, 0.09);
        drips(model, at(0, -0.04, 0), 0.24, 0.8, 2);
      });
    }
  }
  for (const z of bothSides) model.beam([0.2, 0, 0.75 * z], [-1.15, 4.3, 0.06 * z], 0.28, blackBeam);
}

/** A coffin for a counter, and dips by the pair on the rail above it. */
export function candleStall(model: SolidModel): void {
  for (const side of bothSides) {
    model.beam([1.05 * side, 0, -0.6], [1.1 * side, 2.6, -0.55], 0.14, blackBeam);
    model.beam([1.05 * side, 0, 0.55], [1.02 * side, 2.05, 0.6], 0.14, blackBeam);
  }
  for (const [k, x] of spread(-1.05, 1.05, 7).entries())
    model.box(
      at(x, 2.05, 0.72, 0, -Math.PI / 2 + 0.42),
      [0.36, 1.45 + model.stray(0.1), 0.06],
      k % 2 ? tarred : blackBeam,
      { vary: 0.2 },
    );
  model.box(at(0, 0, 0.35), [2, 0.8, 0.62], tarred, { taper: 0.94 });
  model.box(at(0, 0.8, 0.35), [2.15, 0.1, 0.76], paleTrim, { closed: true });
  for (const y of [1.85, 2]) model.beam([-1.05, y, 0.6], [1.05, y, 0.6], 0.05, blackBeam);
  for (const x of spread(-0.85, 0.85, 9))
    lathe(model, at(x, 1.42 + model.stray(0.06), 0.6), [0, 0, 0.05, 0.04, 0.035, 0.4], tallow, 4);
  candleHeap(model, at(-0.6, 0.9, 0.35), 0.3, 5);
  for (const x of [0.1, 0.35, 0.6]) candle(model, at(x, 0.9, 0.3), 0.3 + 0.2 * x, 0.07);
  // At her back are the kettle, and what it is fed with.
  lathe(model, at(0.55, 0, -0.85), [0.35, 0, 0.45, 0.4, 0.42, 0.7, 0.36, 0.64, 0, 0.6], p.iron, 7);
  lathe(model, at(0.55, 0.62, -0.85), [0.36, 0, 0, 0.04], tallow, 7);
  for (const [x, y, turn] of [
    [-0.75, 0, 0.1],
    [-0.2, 0, -0.15],
    [-0.5, 0.38, 0.3],
  ])
    model.box(at(x, y, -0.95, turn), [0.5, 0.38, 0.42], tallow);
}

/** Lids that were ordered, and not fetched. */
export function coffinFence(model: SolidModel): void {
  for (const y of [0.3, 0.85]) model.beam([-1, y, -0.06], [1, y + model.stray(0.05), -0.06], 0.09, blackBeam, 0.06);
  for (const x of spread(-0.75, 0.75, 4)) {
    const [height, half] = [1.15 + model.stray(0.16), 0.2];
    const lid: Triple[] = [
      [-0.6 * half, 0, 0],
      [0.6 * half, 0, 0],
      [half, 0.68 * height, 0],
      [0.55 * half, height, 0],
      [-0.55 * half, height, 0],
      [-half, 0.68 * height, 0],
    ];
    model.within(at(x, 0, 0, 0, 0, model.stray(0.07)), () => model.sheet(lid, tarred, 0.9 + model.stray(0.2)));
    model.box(at(x, 0.35 * height, 0.01), [0.05, 0.5 * height, 0.03], paleTrim);
    model.box(at(x, 0.66 * height, 0.01), [0.2, 0.05, 0.03], paleTrim);
  }
  candle(model, at(-1, 0.88, -0.06), 0.3, 0.06);
}

/** All feet to the well, and over them what has dripped from the wheel since. */
export function ledgerRing(model: SolidModel): void {
  for (const [radius, count, share] of [
    [2.85, 18, 1],
    [4.85, 31, 0.96],
    [6.85, 44, 0.7],
  ] as const)
    for (const turn of around(count, 0.5 * model.random()))
      if (model.random() < share) ledger(model, radius * Math.sin(turn), radius * Math.cos(turn), turn, 1.92);
  for (const [k, turn] of around(11).entries())
    runOff(
      model,
      at(0, 0, 0, turn + model.stray(0.12)).multiply(at(0, 0, 1.5)),
      k % 3 ? 0.35 + 0.4 * model.random() : 1.2 + 0.7 * model.random(),
      k % 3 ? 1.05 : 0.85,
    );
  for (const turn of around(7, 0.4))
    runOff(
      model,
      at(0, 0, 0, turn).multiply(at(0, 0, 2.9 + model.stray(0.4), turn)),
      0.3,
      0.3 + 0.25 * model.random(),
      0.14,
    );
}

/** Head to foot, as they fit best. */
export function ledgerPath(model: SolidModel): void {
  for (const z of spread(-3, 3, 4))
    for (const [k, x] of [-1.16, -0.39, 0.39, 1.16].entries())
      if (k % 3 || model.random() < 0.75) ledger(model, x, z + model.stray(0.05), k % 2 ? Math.PI : 0, 1.94);
}
