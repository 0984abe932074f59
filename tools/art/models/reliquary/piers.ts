// What stands where pillars stood, in the rooms that have no golden hands: a bell, the dead, a tomb on end. Each is as high
// as three men, stands on a pillar's stump, and looks to +z.

import { anyAshlar, anyFlag, coldFlag, darkWood, joint, oldWood } from '../interiors/paints';
import { bough } from '../solid/boughs';
import { at } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { bellAt, bones, candle, marble, marbleShade, smallSkull } from './parts';

/** Yards: what is left of the pillar. */
const STUMP = 0.86;

function bellPier(model: SolidModel): void {
  model.box(at(0, STUMP, 0), [2.6, 0.28, 1.5], anyFlag(model), { bevel: 0.06, closed: true });
  for (const side of bothSides) {
    model.beam([1.1 * side, STUMP + 0.2, 0], [1.72 * side, 6.1, 0], 0.36, oldWood, 0.44);
    model.beam([1.56 * side, 4.7, 0], [0.7 * side, 5.94, 0], 0.22, darkWood);
    model.pole([0.5 * side, 5.9, 0], [0.2 * side, 4.75, 0], 0.07, p.iron, { sides: 5 });
  }
  model.box(at(0, 5.84, 0), [4.5, 0.4, 0.52], darkWood, { bevel: 0.05, closed: true });
  // A little roof of its own, though it never rained here.
  for (const side of bothSides)
    for (const [k, out] of [0.74, 0.43, 0.12].entries())
      model.box(
        at(0, 6.22 + 0.24 * k, out * side, 0, 0.62 * side),
        [4.9 - 0.12 * k, 0.09, 0.5],
        k % 2 ? oldWood : darkWood,
        { closed: true, jitter: 0.03 },
      );
  bellAt(model, 2.5, 2.35);
  model.pole([0.8, 5.8, 0.26], [0.86, 1.3, 0.6], 0.04, p.sacking, { sides: 4 });
  for (const x of [-0.8, -0.58, 0.72]) candle(model, x, STUMP + 0.28, 0.56, 0.16 + 0.16 * model.random());
}

/** Skull on skull, with bands of long bones between. */
function skullPier(model: SolidModel): void {
  model.turned(
    at(0, STUMP, 0),
    [
      [0.72, 0],
      [0.66, 4.3],
      [0.9, 4.9],
    ],
    joint,
    { sides: 10 },
  );
  for (let row = 0; row < 10; row++) {
    const [y, flare] = [STUMP + 0.02 + 0.45 * row, 0.13 * Math.max(0, row - 7)];
    if (row % 4 === 3) {
      for (const turn of around(15))
        for (const rise of [0.08, 0.24])
          model.within(at(0, y + rise, 0, turn), () =>
            model.lump(at(0, 0.05, 0.74 + flare), [0.12, 0.075, 0.12], model.pick(bones), { rough: 0.1 }),
          );
      continue;
    }
    for (const turn of around(10, 0.5 * (row % 2)))
      model.within(at(0, y, 0, turn), () => smallSkull(model, 0, 0, 0.64 + flare, 0.54));
  }
  for (const turn of around(7)) model.within(at(0, 5.55, 0, turn), () => smallSkull(model, 0, 0, 0.5, 0.56));
  smallSkull(model, 0, 5.75, 0.1, 0.85);
}

/** A tomb that was set on end, so that who lies in it can see who comes. */
function tombPier(model: SolidModel): void {
  const [half, foot, top] = [0.95, STUMP + 0.2, 5.3];
  model.box(at(0, STUMP, 0), [2.3, 0.24, 1.7], anyFlag(model), { bevel: 0.06, closed: true });
  model.box(at(0, foot, -0.25), [2 * half, top - foot, 0.9], anyAshlar(model), { bevel: 0.05 });
  for (const side of bothSides) {
    model.box(at(side * (half - 0.14), foot, 0.3), [0.28, top - foot - 0.5, 0.36], anyAshlar(model), { bevel: 0.05 });
    for (const y of spread(foot + 0.5, top - 1, 4))
      model.box(at(side * (half - 0.14), y, 0.34), [0.34, 0.14, 0.38], coldFlag, { closed: true, bevel: 0.03 });
    model.box(at(0.5 * side, top - 0.62, 0.26, 0, 0, -0.72 * side), [1.35, 0.26, 0.5], coldFlag, {
      closed: true,
      bevel: 0.05,
    });
  }
  model.box(at(0, top - 0.06, -0.2), [2 * half + 0.2, 0.24, 1.1], anyFlag(model), { bevel: 0.05, closed: true });
  // Crowned, veiled, and asleep.
  model.turned(
    at(0, foot + 0.04, 0.22),
    [
      [0.5, 0],
      [0.4, 0.7],
      [0.34, 1.6],
      [0.44, 2.2],
      [0.36, 2.5],
      [0.14, 2.68],
    ],
    marble,
    { sides: 10, rough: 0.05 },
  );
  model.lump(at(0, foot + 2.96, 0.3), [0.23, 0.3, 0.24], marble, { rough: 0.03 });
  model.lump(at(0, foot + 3, 0.2), [0.33, 0.38, 0.24], marbleShade, { rough: 0.05 });
  model.box(at(0, foot + 3.16, 0.26), [0.5, 0.16, 0.46], p.gold, { taper: 1.1, jitter: 0.02 });
  for (const side of bothSides) {
    bough(
      model,
      [
        [0.4 * side, foot + 2.35, 0.26],
        [0.46 * side, foot + 1.75, 0.42],
        [0.05 * side, foot + 1.95, 0.72],
      ],
      0.12,
      marbleShade,
      { tip: 0.6, sides: 6 },
    );
    model.box(at(0.24 * side, foot, 0.6), [0.1, 1.6, 0.1], marbleShade, { taper: 0.6, jitter: 0.02 });
  }
  model.box(at(0, foot + 0.7, 0.86), [0.1, 1.5, 0.05], p.iron, { bevel: 0 });
  model.box(at(0, foot + 1.72, 0.86), [0.42, 0.08, 0.07], p.iron, { bevel: 0, closed: true });
  for (const x of [-0.95, -0.7, 0.8, 0.98]) candle(model, x, STUMP + 0.24, 0.66, 0.14 + 0.2 * model.random());
}

export const piers = { bell_pier: bellPier, skull_pier: skullPier, tomb_pier: tombPier };
