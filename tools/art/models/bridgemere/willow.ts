// The one thing in Bridgemere that is older than the bridge, and holds it up. It has begun to nod.

import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { spine } from '../solid/lathe';
import { around, type SolidModel } from '../solid/solidModel';
import { eelLamp } from './fittings';
import { paleWillow, willowBark, willowLeaf, willowShade } from './paints';

/**
 * willowLeaf stands twice, so it gets about half of what is painted by turns. innWillow counts by
 * 4 and takes entry 2 for the crown: keep length and order in step with it.
 */
const LEAVES = [willowLeaf, willowShade, paleWillow, willowLeaf];

/** It leans toward +x, over the square: there everything hangs further out, and lower. */
const nod = (turn: number) => Math.max(0, Math.sin(turn));

/** Strands all round, in locks. None comes lower than the model's foot. */
function curtain(model: SolidModel, radius: number, top: number, length: number, count: number): void {
  for (const [k, about] of around(count).entries()) {
    const turn = about + model.stray(0.5 / count);
    // Seven waves round the tree, from 0 to 1. The radius shifts them, so the locks of the three
    // curtains don't line up.
    const lock = 0.5 + 0.5 * Math.sin(7 * turn + radius);
    const drop = length * (0.5 + 0.32 * lock + 0.18 * model.random());
    const [out, from] = [radius * (0.95 + 0.1 * lock) + 1.1 * nod(turn), top - nod(turn)];
    // Half a strand's angle. Strands stand 2π / count apart and are 1.6π / count wide, so a fifth
    // stays open: with 44 strands, 6.5 of every 8.2 degrees are leaf.
    const wide = (0.8 * Math.PI) / count;
    const point = (lean: number, reach: number, down: number): Triple => [
      0.9 + out * reach * Math.sin(turn + lean * wide),
      Math.max(0.02, from - down),
      out * reach * Math.cos(turn + lean * wide),
    ];
    const rungs = [
      [point(-0.7, 0.8, -0.7), point(0.7, 0.8, -0.7)],
      [point(-1, 1, 0.1 * drop), point(1, 1, 0.1 * drop)],
      [point(-0.8, 1.06, 0.55 * drop), point(0.8, 1.06, 0.55 * drop)],
    ];
    const paint = LEAVES[k % LEAVES.length];
    // Two quads join the three rungs and a triangle closes the tip. The corners run the same way
    // round in all three, so they face outward together.
    for (const [row, tone] of [1, 0.94].entries())
      model.blade([rungs[row + 1][0], rungs[row + 1][1], rungs[row][1], rungs[row][0]], paint, tone);
    model.blade([point(0, 1.04, drop), rungs[2][1], rungs[2][0]], paint, 0.88);
  }
}

export function innWillow(model: SolidModel): void {
  // The trunk's spine passes through this point, so the seven boughs start inside its wood and
  // show no open ends.
  const crotch: Triple = [0.5, 4.2, 0];
  bough(model, spine(0, 1.5, 0, 0.1, 3, 0, ...crotch, 1, 6.6, 0.1, 1.1, 9, 0), 0.8, willowBark, { tip: 0.4, sides: 7 });
  for (const [k, turn] of around(7, 0.2).entries()) {
    const out = 3.6 + 1.3 * nod(turn);
    const [x, z] = [0.9 + out * Math.sin(turn), out * Math.cos(turn)];
    bough(model, [crotch, [0.6 * x, 6.9, 0.6 * z], [x, 8.2 - nod(turn), z]], 0.34, willowBark, { tip: 0.4 });
    model.lump(at(x, 8.3 - nod(turn) + model.stray(0.25), z, k), [2.3, 1.35, 2.1], LEAVES[k % 4], { rough: 0.12 });
    const lamp: Triple = [1.15 * x, 2.4 + model.stray(0.6), 1.15 * z];
    eelLamp(model, lamp, 0.85);
    // The cord ends inside the lump of leaves above it, which is centred 0.4 higher and 1.35 tall
    // each way.
    model.beam(lamp, [1.05 * x, 7.9 - nod(turn), 1.05 * z], 0.05, willowBark);
  }
  for (const turn of around(4))
    model.lump(at(1 + 1.7 * Math.sin(turn), 9.7, 1.7 * Math.cos(turn), turn), [2, 1.3, 1.8], LEAVES[2], {
      rough: 0.12,
    });
  model.lump(at(1.2, 10.6, 0), [1.6, 1, 1.5], willowLeaf, { rough: 0.12 });
  // The longest strands here would end at 8 - 8.6 = -0.6 and are stopped at 0.02. Those of the
  // inner curtains end at 1.4 or higher, even on the leaning side.
  curtain(model, 5.7, 8, 8.6, 44);
  curtain(model, 4.4, 9, 6.6, 30);
  curtain(model, 2.9, 10.2, 3.6, 20);
}
