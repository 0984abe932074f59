// The course and the yard of a riding school. One rides through arch and jumps along z.

import { RACE_ARCH } from '../../../../src/game/content/models/sizes';
import { at, between, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { banner, flowers } from '../solid/wares';

const white = p.paint('white_paint', 0xf1ece0, 'Wood');
const red = p.paint('red_paint', 0xc2412f, 'Wood');

function stripedPole(model: SolidModel, from: Triple, to: Triple, radius: number, paint: p.Paint, stripes = 7): void {
  // Even pieces are white, so an odd number of stripes, such as the usual 7, gives a pole that is
  // white at both ends.
  for (let k = 0; k < stripes; k++)
    model.pole(between(from, to, k / stripes), between(from, to, (k + 1) / stripes), radius, k % 2 ? paint : white);
}

export function raceArch(model: SolidModel): void {
  // The middle line of a post: a post of the game's radius then ends exactly at half the game's
  // width.
  const x = RACE_ARCH.width / 2 - RACE_ARCH.postRadius;
  for (const side of bothSides) {
    model.box(at(side * x, 0, 0), [0.5, 0.5, 0.8], p.stone);
    stripedPole(model, [side * x, 0.4, 0], [side * x, 4.7, 0], 0.21, red);
    model.lump(at(side * x, 4.8, 0), [0.22, 0.22, 0.22], p.gold, { rough: 0 });
    model.beam([side * x, 4.3, 0], [0, 4.65, 0], 0.24, white);
    banner(model, at(side * (x - 0.75), 4.2, 0), 0.7, 1.3, p.redCloth);
  }
  for (const [k, middle] of spread(-3.6, 3.6, 13).entries()) {
    // Follows the underside of the sloping beams. They drop 0.35 from 4.65 in the middle to 4.3 at
    // x, and 4.53 is their middle line less half their thickness of 0.24.
    const y = 4.53 - (0.35 * Math.abs(middle)) / x;
    model.sheet(
      [
        [middle - 0.27, y, 0],
        [middle + 0.27, y, 0],
        [middle, y - 0.6, 0.05],
      ],
      [p.redCloth, p.saffron, p.teal][k % 3],
    );
  }
  model.disc(at(0, 4.62, -0.16), 0.36, 0.32, red);
  for (const side of bothSides) model.hoop(at(0, 4.62, side * 0.17), 0.26, 0.08, 0.05, p.gold);
}

/** The upright on which the poles rest, with a slatted wing outside it. */
function standard(model: SolidModel, x: number, z: number, height: number, paint: p.Paint): void {
  // The side that faces away from the course, so x must not be 0, or the slats would fold into the
  // upright.
  const out = Math.sign(x);
  model.box(at(x, 0, z), [0.16, height - 0.12, 0.16], white);
  model.box(at(x, height - 0.12, z), [0.22, 0.12, 0.22], paint, { taper: 0.3, closed: true });
  model.box(at(x, 0, z), [0.16, 0.1, 0.8], white);
  // The slats fall away outward: at a height of 1.7 the painted one is about 1.24 high and the
  // white one about 0.95.
  for (const k of [1, 2])
    model.box(at(x + out * 0.2 * k, 0, z), [0.12, height * (0.9 - 0.17 * k), 0.06], k % 2 ? paint : white);
  model.box(at(x + out * 0.22, 0.5, z - 0.05), [0.5, 0.1, 0.05], white);
}

export function jumpVertical(model: SolidModel): void {
  for (const side of bothSides) {
    standard(model, side * 3.28, 0, 1.7, red);
    flowers(model, at(side * 2.3, 0, 0.2), 1.2);
  }
  // The poles end at 3.25, a little inside the uprights, whose inner faces are at 3.2, so no gap
  // shows.
  for (const y of [0.4, 0.78, 1.16]) stripedPole(model, [-3.25, y, 0], [3.25, y, 0], 0.075, red);
}

export function jumpOxer(model: SolidModel): void {
  for (const end of bothSides) {
    for (const side of bothSides) standard(model, side * 3.53, end * 0.5, 1.85, p.townBlue);
    for (const y of [0.85, 1.2]) stripedPole(model, [-3.5, y, end * 0.5], [3.5, y, end * 0.5], 0.075, p.townBlue);
  }
  for (const x of spread(-2.9, 2.9, 9))
    model.lump(at(x, 0.35, 0, model.stray(0.3)), [0.52, 0.5, 0.42], p.leaf, { vary: 0.15 });
}

export function trough(model: SolidModel): void {
  for (const side of bothSides) {
    model.box(at(0, 0.12, side * 0.34), [2.4, 0.56, 0.1], p.driftwood, { vary: 0.12 });
    model.box(at(side * 1.08, 0, 0), [0.12, 0.7, 0.8], p.timber);
  }
  // The water stands at 0.57, below the rim of the long boards at 0.68, and runs slightly into the
  // wood on all four sides to close the seams.
  model.box(at(0, 0.15, 0), [2.1, 0.42, 0.6], p.water, { bevel: 0, jitter: 0 });
}

export function hayBales(model: SolidModel): void {
  for (const [x, y, z] of [
    [-0.62, 0, -0.38],
    [0.62, 0, -0.36],
    [-0.58, 0, 0.38],
    [0.64, 0, 0.38],
    [0.1, 0.64, -0.1],
  ]) {
    // The four bales on the ground stray little, so that they hardly cut into one another. The
    // fifth lies on top, at exactly the height of one bale, and may turn further.
    model.within(at(x, y, z, model.stray(y ? 0.4 : 0.05)), () => {
      model.box(at(0, 0, 0), [1.18, 0.64, 0.7], p.straw, { bevel: 0.1, jitter: 0.04, vary: 0.12 });
      // The straps are 0.02 higher and 0.03 deeper than the bale, so they show on its faces.
      for (const side of bothSides) model.box(at(side * 0.28, 0, 0), [0.04, 0.66, 0.73], p.timber);
    });
  }
}
