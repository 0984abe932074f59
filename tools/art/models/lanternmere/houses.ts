// People here live as their lights do. Doors look to +z.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { harvestCorner, pumpkin, sheaf, strawDoll } from './harvest';
import { lantern, leafRoof, mapleLeaf, paperWalls } from './lanterns';
import { amber, brass, cutLeaves, honey, litPapers, molasses, oiledPaper, paleHoney, plinth, wall } from './paints';

const CRIMSON = cutLeaves[0];

/** Boards between posts, one cut leaf over them, and a step whose middle lies `step` yards before them. */
function door(model: SolidModel, place: Matrix4, { width = 1.1, height = 2, step = 0.3 } = {}): void {
  // Everything is placed from the middle of the sill: z = 0 is the front of the boards, and the
  // step's top ends just below, at -0.3 + 0.26 = -0.04.
  model.within(place, () => {
    model.box(at(0, 0, -0.35), [width, height, 0.7], honey, { vary: 0.02 });
    for (const x of spread(-0.25 * width, 0.25 * width, 2)) model.beam([x, 0, 0.01], [x, height, 0.01], 0.03, molasses);
    mapleLeaf(model, at(0, 0.95, 0.03), 0.42, CRIMSON);
    for (const side of bothSides)
      model.box(at(side * (width / 2 + 0.07), 0, -0.3), [0.17, height + 0.1, 0.8], molasses);
    const awning = (side: number): Triple[] => [
      [0, height + 0.62, -0.4],
      [0, height + 0.26, 0.5],
      [side * 0.62 * width, height + 0.02, 0.3],
      [side * 0.88 * width, height + 0.06, -0.3],
    ];
    // Mirroring x turns the order of the corners round, so this half is reversed to face the same
    // way as the other.
    model.sheet([...awning(-1)].reverse(), cutLeaves[2]);
    model.sheet(awning(1), cutLeaves[0]);
    model.box(at(0, -0.3, step), [width + 0.3, 0.26, 0.5], plinth);
  });
}

/** By which a lantern is hung up. */
function ring(model: SolidModel, y: number, radius: number): void {
  // The hoop's lowest point is at `y`, and the foot starts 0.35 below it to sink into the roof: on
  // the lantern house at 6.75 - 0.35 = 6.4, under a roof top of 5.25 + 1.4 = 6.65.
  lathe(model, at(0, y - 0.35, 0), [1.1 * radius, 0, 0.5 * radius, 0.2, 0.3 * radius, 0.45], brass, 7);
  model.hoop(at(0, y + radius, 0), radius, 0.3 * radius, 0.3 * radius, brass, 10);
}

export function lanternHouse(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [2.35, 0, 2.2, 0.5, 0, 0.5], plinth, 8);
  paperWalls(model, { foot: 0.5, height: 5.1, radius: 3.05, boarded: true });
  // The eaves begin below the paper's top at 0.5 + 5.1 = 5.6, so the roof closes over the rim,
  // which has drawn in to 0.64 * 3.05 = 1.95.
  leafRoof(model, { y: 5.25, radius: 2.45, rise: 1.4, top: 0.5 });
  ring(model, 6.75, 0.62);
  model.socket('Socket_Smoke', [0, 7.9, 0]);
  door(model, at(0, 0.5, 2.86), { step: 0.12 });
  // On the paper, and dark when it is lit.
  for (const turn of [1, 2, 6, 7])
    model.within(at(0, 0, 0, (turn * Math.PI) / 4), () => mapleLeaf(model, at(0, 2.55, 2.86), 0.85, CRIMSON));
  for (const [k, x] of [2.4, -2.4].entries()) {
    // With kind `k` in front and `2 * k` behind, the +x side gets pumpkins twice, the -x side a
    // barrel in front and sheaves behind.
    harvestCorner(model, [x, 2.35], k);
    harvestCorner(model, [x, -2.35], 2 * k);
  }
}

/** The inn stands in its own press, and what runs out in front is what it sells. */
export function pressInn(model: SolidModel): void {
  // Stretches what is drawn within it along z, so round profiles become oval. Parts placed outside
  // must reckon with that: the staves' faces at 2.16 + 0.08 = 2.24 come to lie at 3.0, hence the
  // door at 3.02.
  const basket = at(0, 0, 0).makeScale(1, 1, 1.34);
  model.within(basket, () => {
    lathe(model, at(0, 0, 0), [2.35, 0, 2.45, 0.62, 2.3, 0.7, 0, 0.7], honey, 16);
    for (const y of [0.1, 0.42]) lathe(model, at(0, y, 0), [2.44, 0, 2.47, 0.13], molasses, 16);
    lathe(model, at(0, 0.7, 0), [2.02, 0, 2.06, 1.8, 2.02, 3.7], wall, 16);
    for (const turn of around(20, 0.5)) {
      const wide = 0.44 + model.stray(0.03);
      model.within(at(0, 0.6, 0, turn), () =>
        model.box(at(0, 0, 2.16), [wide, 3.8, 0.16], model.pick([honey, paleHoney]), { vary: 0.12 }),
      );
    }
    for (const y of [1.25, 2.6, 3.85]) lathe(model, at(0, y, 0), [2.27, 0, 2.31, 0.12, 2.27, 0.24], molasses, 16);
  });
  model.within(at(0, 0, 0).makeScale(1, 1, 1.26), () =>
    leafRoof(model, { y: 4.3, radius: 2.6, rise: 1.25, top: 0.8, leaf: 0.85 }),
  );
  lathe(model, at(0, 5.4, 0), [1.05, 0, 1.05, 0.32, 0.5, 0.42], molasses, 8);
  // The screw, and the bar with which six men turn it.
  const thread = spread(5.7, 7.2, 9).flatMap((y, k) => [k % 2 ? 0.36 : 0.24, y]);
  // Turned at the origin because the profile already holds its full heights. Radii of 0.24 and
  // 0.36 take turns, which gives closed ridges and no real spiral; the collar below and the knob
  // above cover both ends.
  lathe(model, at(0, 0, 0), thread, brass, 8);
  for (const side of bothSides) {
    model.box(at(2.68 * side, 0, 0), [0.55, 6.95, 0.75], molasses, { vary: 0.03 });
    model.beam([2.5 * side, 5, 0], [1.5 * side, 6.3, 0], 0.28, molasses);
    model.box(at(2.68 * side, 6.9, 0), [0.62, 0.3, 0.85], brass, { taper: 0.7 });
  }
  model.box(at(0, 6.15, 0), [5.8, 0.62, 0.85], honey, { closed: true, vary: 0.03 });
  lathe(model, at(0, 7.1, 0), [0.45, 0, 0.5, 0.2, 0.4, 0.55, 0, 0.65], brass, 8);
  model.beam([-1.5, 7.4, -1.7], [1.5, 7.4, 1.7], 0.2, honey);
  for (const side of bothSides) {
    // Hung from undersides: the bar's at 7.4 - 0.1 = 7.3, the crossbeam's at 6.15. Here x and z
    // share `side`, since the bar runs slantwise.
    lantern(model, [1.45 * side, 7.3, 1.65 * side], 0.34);
    lantern(model, [1.9 * side, 6.15, 0.3], 0.4);
  }
  door(model, at(0, 0.6, 3.02), { width: 1.25, height: 2.05 });
  // Its sign stands under the tap.
  model.beam([1.25, 0.6, 2.5], [1.5, 0.52, 3.25], 0.2, paleHoney, 0.12);
  model.beam([1.5, 0.52, 3.2], [1.52, 0.1, 3.25], 0.11, amber);
  lathe(model, at(1.52, 0, 3.12), [0.34, 0, 0.4, 0.36, 0.34, 0.38, 0.32, 0.32], honey, 9);
  lathe(model, at(1.52, 0.31, 3.12), [0.33, 0, 0, 0.01], amber, 9);
  for (const [k, [x, z]] of [
    [2.35, 2.95],
    [-2.35, 2.95],
    [-2.4, -2.9],
    [2.4, -2.9],
  ].entries())
    harvestCorner(model, [x, z], k % 3);
  // The dolls sit on top of the crossbeam, at 6.15 + 0.62 = 6.77.
  strawDoll(model, at(-1.2, 6.77, 0.1, 0.2), 1.1);
  strawDoll(model, at(-1.75, 6.77, 0.1, -0.2), 0.95);
}

/** Three lanterns on one string, and behind them a fourth that lies down, for the congregation. */
export function lanternChapel(model: SolidModel): void {
  nave(model);
  model.within(at(0, 0, 1.5), () => {
    lathe(model, at(0, 0, 0), [1.9, 0, 1.75, 0.4, 0, 0.4], plinth, 8);
    paperWalls(model, { foot: 0.4, height: 3.6, radius: 1.9, boarded: true, frame: 0.14 });
    leafRoof(model, { y: 3.78, radius: 2.2, rise: 1.2, top: 0.85, leaf: 0.75 });
    // Each upper storey starts inside the roof below it: this one at 4.75, under a top of 3.78 +
    // 1.2 = 4.98, the next at 7.6, under 6.7 + 1.05 = 7.75. If one height changes, those above
    // must move too.
    paperWalls(model, { foot: 4.75, height: 2.1, radius: 1.35, sides: 6, frame: 0.12 });
    leafRoof(model, { y: 6.7, radius: 1.7, rise: 1.05, top: 0.55, leaf: 0.7 });
    paperWalls(model, { foot: 7.6, height: 1.35, radius: 0.88, sides: 6, frame: 0.1 });
    leafRoof(model, { y: 8.85, radius: 1.2, rise: 0.95, top: 0.18, leaf: 0.6 });
    ring(model, 9.95, 0.4);
    for (const turn of around(6, 0.5)) lantern(model, [2.02 * Math.sin(turn), 3.8, 2.02 * Math.cos(turn)], 0.2);
    door(model, at(0, 0.4, 1.86), { width: 1, height: 1.9, step: 0.19 });
  });
  for (const side of bothSides) {
    sheaf(model, at(1.95 * side, 0, 2.95), 1.5);
    pumpkin(model, at(2.1 * side, 0, 2.25), 0.32);
  }
}

function nave(model: SolidModel): void {
  const outline = [
    [2.1, 0],
    [2.15, 1.3],
    [1.9, 2.5],
    [1.2, 3.35],
    [0, 3.75],
  ];
  // Up the +x side and down the other. The ridge is left out of the mirrored half, or it would be
  // there twice.
  const whole = [
    ...outline,
    ...outline
      .slice(0, -1)
      .reverse()
      .map(([x, y]) => [-x, y]),
  ];
  const folds = spread(-3.35, 0.6, 11);
  const section = (k: number) =>
    whole.map(([x, y]): Triple => [x * (k % 2 ? 0.9 : 1), y * (k % 2 ? 0.95 : 1), folds[k]]);
  for (const k of folds.keys()) {
    const here = section(k);
    if (k % 2 === 0) for (let i = 1; i < here.length; i++) model.beam(here[i - 1], here[i], 0.14, molasses);
    if (k === 0) continue;
    const before = section(k - 1);
    for (let i = 1; i < here.length; i++) {
      const isWall = i === 1 || i === here.length - 1;
      // Seen from +x the way back is to the right.
      const corners = [here[i - 1], before[i - 1], before[i], here[i]];
      // The lowest strip on either side is boards. Above it, bands up to an odd fold are dark and
      // the others are lit, dim at the ribbed fold (`here`) and full at the drawn-in one
      // (`before`).
      if (isWall || k % 2) model.face(corners, isWall ? honey : oiledPaper, 0.9 + model.stray(0.08));
      else model.face(corners, litPapers[2], [0.5, 1, 1, 0.5]);
    }
  }
  // A section runs anticlockwise as seen from +z; reversed, it faces -z and closes the far end.
  model.face([...section(0)].reverse(), oiledPaper, 0.9);
  model.within(at(0, 1.2, -3.42, Math.PI), () => mapleLeaf(model, at(0, 0, 0), 1.4, CRIMSON));
  // A quarter turn lets their legs hang down the side of the ridge, whose top is at 3.75.
  for (const z of [-2.9, -2.1, -1.35, -0.55])
    strawDoll(model, at(model.stray(0.05), 3.78, z, model.stray(0.6) + 1.57), 1);
}
