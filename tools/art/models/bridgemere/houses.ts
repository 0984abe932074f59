// Asleep on their legs, with their caps pulled down over their ears.

import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { boards, dormer, eelLamp, ladder, rope, slack, sleepyWindow, stilt } from './fittings';
import { bogOak, eel, fenRope, gnarledBark, wattle, withy } from './paints';
import { nightcap } from './thatch';

/** Over the corner at the right hand of whoever comes out. */
const NOD = (-3 * Math.PI) / 4;

/** Woven between posts. */
function walls(model: SolidModel, [width, height, depth]: Triple): void {
  model.box(at(0, 0, 0), [width, height, depth], wattle);
  // Up to where the thatch is parted over a door.
  model.box(at(0, height, 0), [width - 0.4, 0.6, depth - 0.4], wattle);
  for (const x of bothSides)
    for (const z of bothSides) model.box(at((x * width) / 2, 0, (z * depth) / 2), [0.24, height, 0.24], bogOak);
  for (const y of [0.12, 0.5]) {
    for (const side of bothSides) {
      const [x, z] = [(side * width) / 2 + 0.03 * side, (side * depth) / 2 + 0.03 * side];
      model.beam([-width / 2, y * height, z], [width / 2, y * height, z], 0.1, withy);
      model.beam([x, y * height, -depth / 2], [x, y * height, depth / 2], 0.1, withy);
    }
  }
}

function door(model: SolidModel, z: number, width: number, height: number): void {
  model.box(at(0, 0, z), [width + 0.3, height + 0.14, 0.12], bogOak);
  model.box(at(0, 0, z + 0.06), [width, height, 0.1], eel);
  for (const y of [0.3, 0.72]) model.box(at(0, y * height, z + 0.1), [width, 0.1, 0.08], withy);
}

export function nightcapHouse(model: SolidModel): void {
  const floor = 1.3;
  for (const x of [-1.95, 0, 1.95]) for (const z of [-1.95, 0, 1.95]) if (x || z) stilt(model, x, z, floor);
  boards(model, floor, 4.7, [-2.3, 2.55]);
  model.within(at(0, floor + 0.12, 0), () => {
    walls(model, [3.8, 2, 3.6]);
    door(model, 1.8, 0.95, 1.75);
    for (const side of bothSides) {
      sleepyWindow(model, at(1.25 * side, 0.62, 1.82));
      sleepyWindow(model, at(1 * side, 0.62, -1.82, Math.PI), 0.95);
      sleepyWindow(model, at(1.92 * side, 0.62, 0, (side * Math.PI) / 2), 0.95);
    }
  });
  ladder(model, 2.55, floor, 1.1);
  nightcap(model, {
    spine: [
      [0, 3.05, 0],
      [0, 3.9, 0],
      [0, 4.95, 0],
      [0.1, 6, 0],
      [0.6, 7, 0],
      [1.6, 7.3, 0],
      [2.6, 6.65, 0],
      [3.15, 5.4, 0],
      [3.15, 4.5, 0],
    ],
    girth: [
      [2.85, 2.85],
      [2.5, 2.5],
      [1.75, 1.75],
      [1.2, 1.2],
      [0.95, 0.95],
      [0.8, 0.82],
      [0.55, 0.56],
      [0.32, 0.32],
      [0.1, 0.1],
    ],
    layers: 14,
    parting: 0.5,
    turned: NOD,
  });
  eelLamp(model, [3.15 * Math.cos(NOD), 4.6, -3.15 * Math.sin(NOD)], 0.75);
}

/** The willow was here first. Its roots hold the floor, and the roof was laid round it. */
export function willowInn(model: SolidModel): void {
  const floor = 1;
  for (const x of bothSides) {
    for (const z of [-2.9, 0, 2.9]) {
      const root = spine(1.5 * x, 4.6, 0.55 * z, 2.55 * x, 3.2, 0.9 * z, 2.62 * x, 1.4, z, 2.8 * x, 0, 1.08 * z);
      const branch = spine(2.6 * x, 1.5, z, 2.1 * x, 0.7, 1.1 * z, 1.6 * x, 0, 1.12 * z);
      bough(model, root, 0.42, gnarledBark, { tip: 0.75, sides: 6 });
      bough(model, branch, 0.24, gnarledBark, { tip: 0.6 });
      model.leg(root[3], 0.31);
      model.leg(branch[2], 0.15);
    }
    eelLamp(model, [2.75 * x, 3.65, 3.2], 0.6);
    eelLamp(model, [2.75 * x, 3.65, -3.2], 0.6);
  }
  boards(model, floor, 5.5, [-3.2, 3.1]);
  model.within(at(0, floor + 0.12, 0), () => {
    walls(model, [4.3, 3, 5.2]);
    door(model, 2.6, 1.2, 2);
    for (const side of bothSides) {
      sleepyWindow(model, at(1.45 * side, 0.9, 2.62), 1);
      sleepyWindow(model, at(1.1 * side, 0.9, -2.62, Math.PI), 1.1);
      for (const z of [-1.45, 1.45]) sleepyWindow(model, at(2.17 * side, 0.85, z, (side * Math.PI) / 2), 1.15);
    }
  });
  ladder(model, 3.1, floor, 1.6);
  nightcap(model, {
    spine: spine(0, 3.75, 0, 0, 4.5, 0, 0, 5.4, 0, 0, 6.1, 0, 0, 6.9, 0),
    girth: [
      [2.85, 3.35],
      [2.65, 3.1],
      [2.05, 2.4],
      [1.45, 1.6],
      [1, 1.05],
    ],
    layers: 8,
    parting: 0.35,
  });
  for (const side of bothSides) {
    for (const z of [-1, 1]) dormer(model, at(2.4 * side, 4.6, 1.15 * z, (side * Math.PI) / 2));
    dormer(model, at(0, 4.6, 2.85 * side, side > 0 ? 0 : Math.PI));
  }
  bough(model, spine(0, 5.6, 0, 0.05, 6.8, 0, 0, 7.8, 0), 0.95, gnarledBark, { tip: 0.82, sides: 8 });
  rope(model, slack([1.05, 7.1, 0], [-1.05, 7.1, 0], -0.02, 2), 0.16);
  // The soup of the day, whichever day it is.
  model.beam([-2.3, 3.4, 2.9], [-2.3, 3.4, 3.5], 0.1, bogOak);
  lathe(model, at(-2.3, 2.55, 3.3), [0.14, 0, 0.32, 0.18, 0.36, 0.36, 0.26, 0.3, 0, 0.3], withy, 8);
  for (const x of spread(-0.2, 0.2, 2)) model.beam([-2.3 + x, 2.85, 3.3], [-2.3, 3.4, 3.3], 0.04, fenRope);
}
