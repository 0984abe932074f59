// The Fenway hangs on two hundred fathoms of rope, and the rope hangs on a tree.

import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { boards, eelLamp, rope, slack, sleepyWindow } from './fittings';
import { bogOak, eelskin, fenRope, freshReed, gnarledBark, silverPlank, sleeper, tarredRope, wattle } from './paints';
import { nightcap } from './thatch';

/** A trunk with its feet apart. The ropes run over its fork. */
export function fenwayMast(model: SolidModel): void {
  bough(model, spine(0, 0, 0, 0.08, 3.2, 0.05, -0.06, 6.4, 0, 0, 9.2, 0), 0.42, gnarledBark, { tip: 0.6, sides: 7 });
  for (const side of bothSides) {
    model.pole([0, 0, 1.05 * side], [0, 3.3, 0.1 * side], 0.2, bogOak, { taper: 0.8 });
    bough(model, spine(0, 8.4, 0, 0, 9.1, 0.35 * side, 0, 9.9, 0.5 * side), 0.24, gnarledBark, { tip: 0.6 });
  }
  for (const y of [3.1, 3.35, 6, 6.25, 6.5, 8.1])
    lathe(model, at(0, y, 0), [0.42, 0, 0.46, 0.1, 0.42, 0.2], fenRope, 7);
}

/** The bridge's own boards, which lie across it. Along x. */
export function fenwayBoards(model: SolidModel): void {
  for (const x of spread(-1.75, 1.75, 8))
    model.box(at(x, 0.04, model.stray(0.1), model.stray(0.03)), [0.45, 0.12, 3.5 + model.stray(0.2)], silverPlank, {
      vary: 0.2,
    });
  for (const side of bothSides) rope(model, slack([-2, 0.14, 1.62 * side], [2, 0.14, 1.62 * side], 0, 2), 0.13);
}

/** From mast to mast along x, with what carries the boards. `draped`, so that it follows them up the bank. */
export function fenwayRopes(model: SolidModel): void {
  const knots = slack([-5.75, 9.1, 0], [5.75, 7.1, 0], 5.1, 10);
  rope(model, knots, 0.22);
  for (const [x, y] of knots.slice(1, -1)) {
    model.beam([x, y, 0], [x, 0.15, 0], 0.08, fenRope);
    lathe(model, at(x, y - 0.12, 0), [0.1, 0, 0.2, 0.12, 0.1, 0.24], bogOak, 5);
  }
  eelLamp(model, knots[5], 0.7);
}

/** The tollman lives up here, and is having his forty winks below. */
export function tollHut(model: SolidModel): void {
  for (const z of [-0.7, 0.7]) model.beam([-4.5, 1.9, z], [4.5, 1.9, z], 0.32, bogOak);
  boards(model, 2.2, 3.7, [-1.3, 1.3]);
  model.box(at(0, 2.3, 0), [2.6, 1.7, 1.9], wattle);
  for (const side of bothSides) {
    const turn = side > 0 ? 0 : Math.PI;
    for (const x of bothSides) sleepyWindow(model, at(0.62 * x, 2.85, 0.95 * side, turn), 0.72);
    model.beam([3.9 * side, 3.9, 0], [1.7 * side, 2.2, 0], 0.14, fenRope);
    eelLamp(model, [3.2 * side, 1.8, 0.7], 0.85);
    eelLamp(model, [3.2 * side, 1.8, -0.7], 0.85);
  }
  nightcap(model, {
    spine: spine(
      0,
      3.7,
      0,
      0,
      4.2,
      0,
      0,
      4.85,
      0,
      0.15,
      5.5,
      0,
      0.7,
      6.05,
      0,
      1.45,
      6.1,
      0,
      2.05,
      5.5,
      0,
      2.25,
      4.8,
      0,
    ),
    girth: [
      [2.1, 1.75],
      [1.9, 1.6],
      [1.4, 1.25],
      [1, 0.95],
      [0.74, 0.72],
      [0.54, 0.54],
      [0.36, 0.36],
      [0.14, 0.14],
    ],
    layers: 10,
  });
  eelLamp(model, [2.27, 4.85, 0], 0.7);
  hammock(model);
}

/** What one sees of him are his boots. */
function hammock(model: SolidModel): void {
  const sag = slack([-2.7, 1.7, 0], [2.7, 1.7, 0], 1.3, 8);
  const edge = ([x, y]: Triple, side: number, k: number): Triple => {
    const wide = 0.52 * Math.sin((Math.PI * k) / 8);
    return [x, y + 0.55 * wide, side * wide];
  };
  for (let k = 1; k < sag.length; k++)
    for (const side of bothSides)
      model.sheet(
        [sag[k - 1], sag[k], edge(sag[k], side, k), edge(sag[k - 1], side, k - 1)],
        k % 2 ? eelskin : freshReed,
      );
  model.lump(at(-0.15, 0.72, 0), [0.95, 0.3, 0.36], wattle, { rough: 0.08 });
  model.beam([-0.5, 0.75, 0.34], [-0.35, 0.25, 0.5], 0.15, wattle);
  for (const z of [-0.2, 0.2]) {
    model.box(at(1.25, 0.72, z, 0, 0, -0.9), [0.26, 0.5, 0.24], bogOak, { closed: true });
    model.box(at(1.72, 0.92, 1.2 * z, 0.8 * z, 0, -0.12), [0.26, 0.62, 0.3], bogOak, { closed: true });
  }
  model.lump(at(-1.35, 1.02, 0), [0.28, 0.26, 0.26], sleeper, { rough: 0.05 });
  model.pole([-1.45, 1.12, 0], [-2, 1.3, 0.1], 0.27, eelskin, { taper: 0.15 });
}

/** From the masts over people's heads to the willow, which is what holds it all up. Along x, rising. */
export function willowRope(model: SolidModel): void {
  const knots = slack([-15, 0.9, 0], [15, 6.7, 0], 1.45, 14);
  rope(model, knots, 0.12, tarredRope);
  // Where it is lower a lamp would hang before one's eyes.
  for (const k of [9, 11]) eelLamp(model, knots[k], 0.7);
}

/** Rails of the bridge. Nobody leans on them twice. */
export function ropeRail(model: SolidModel): void {
  for (const x of spread(-0.95, 0.95, 2)) model.pole([x, 0, 0], [x, 1.2, 0], 0.09, silverPlank, { sides: 5 });
  for (const y of [0.62, 1.1]) rope(model, slack([-0.95, y, 0], [0.95, y, 0], 0.14, 4), 0.09);
}
