/*
 * Draws a quay, the ribs of a wreck and a broken mast, each by adding timbers and cloth straight
 * to the model it is given. They share no state beyond the two paints below, and `stray` and
 * `pick` make the quay's planks uneven.
 */
import { bough, streamer, tatters, tusk } from '../solid/boughs';
import { at } from '../solid/faces';
import { spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { lantern } from '../solid/wares';

const wreckWood = p.paint('wreck_wood', 0x5c5248, 'Wood');
const weed = p.paint('weed', 0x3f6a45, 'Leaves');

/** Its deck is 3.2 above the feet of its piles. */
export function quay(model: SolidModel): void {
  for (const x of spread(-3.2, 3.2, 11))
    model.box(at(x, 3.05, model.stray(0.08)), [0.6, 0.15, 3], model.pick([p.oak, p.driftwood]), {
      vary: 0.14,
      closed: true,
    });
  for (const side of bothSides) {
    model.beam([-3.5, 2.9, 1.25 * side], [3.5, 2.9, 1.25 * side], 0.26);
    // The middle piles stop inside the deck's thickness, at 3.1; the outer ones rise to 3.9, and
    // the lantern sits on one of them.
    for (const x of [-3.2, 0, 3.2]) model.pole([x, 0, 1.55 * side], [x, x ? 3.9 : 3.1, 1.55 * side], 0.17, wreckWood);
  }
  lantern(model, at(3.2, 3.9, 1.55), 0.7);
}

/** All that the sea has left of a ship: keel and ribs. */
export function wreckRibs(model: SolidModel): void {
  bough(model, spine(0, 0.2, -7, 0, 0.3, 3, 0, 1.6, 6, 0, 5, 7.4), 0.42, wreckWood, { tip: 0.5 });
  for (const [k, z] of spread(-6, 4.5, 8).entries()) {
    for (const turn of [0, Math.PI]) {
      // Every third rib is broken off at 3.6, and the 2 shifts the count on the other side: ribs
      // 1, 4 and 7 are short on one side, 2 and 5 on the other, so no pair is short together.
      // Whole ribs are longest, 7, at k = 3.
      const length = (k + (turn ? 2 : 0)) % 3 === 1 ? 3.6 : 7 - 0.5 * Math.abs(k - 3);
      tusk(model, at(0, 0.2, z, turn, 0, -1.4), length, 0.26, { sweep: 0.26 * length, paint: wreckWood });
    }
  }
  for (const y of [0.7, 1.3]) model.beam([1.6 + 0.9 * y, y, -5], [1.6 + 0.9 * y, y, 1 + 2 * y], 0.12, p.driftwood, 0.5);
  for (const z of [-3, 0]) streamer(model, [3.4, 3, z], 1.8, 0.6, weed);
}

export function brokenMast(model: SolidModel): void {
  model.lump(at(0, 0, 0), [1, 0.5, 0.9], p.greyStone);
  model.within(at(0, 0, 0, 0, 0, 0.28), () => {
    model.pole([0, 0, 0], [0, 7.5, 0], 0.24, wreckWood, { taper: 0.6 });
    model.beam([-2, 6, 0.2], [2, 6.2, 0.2], 0.18, wreckWood);
    tatters(model, at(0, 6, 0.3), 3.6, 3, p.awning);
  });
}
