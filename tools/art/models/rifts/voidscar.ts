// Voidscar: the place has come apart, and its pieces still remember where they stood.

import { flame } from '../interiors/paints';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { clump, crystal } from './growths';

const voidStone = p.paint('rift_void_stone', 0x5f5478, 'Stone');
const paleVoid = p.paint('rift_void_pale', 0x8a7ca8, 'Stone');
const voidCrystal = p.paint('rift_void_crystal', 0x4a2c78, 'Metal');
const abyss = p.paint('rift_abyss', 0x120a1e, 'Leaves');
/**
 * Taken by k % 2, so neighbouring pieces differ in shade.
 */
const stones = [voidStone, paleVoid];

/** Drums that hang in the air, a hand's breadth apart. */
export function pillar(model: SolidModel): void {
  model.box(at(0, 0, 0, 0.4), [1.8, 0.5, 1.8], voidStone, { bevel: 0.1 });
  // One shaft of light from 0.4 to 7.4, through the middle of the drums. It is what shows in the
  // gaps between them.
  model.turned(
    at(0, 0.4, 0),
    [
      [0.2, 0],
      [0.13, 3],
      [0.2, 7],
    ],
    flame,
    { sides: 5, vary: 0 },
  );
  // Even drums are 0.95 tall and odd ones 1.15, so the gaps differ: the first ends at 1.55 and the
  // next begins at 2, but that one ends at 3.15, just 0.15 below the third. Keep a drum's height
  // below the step to its neighbour.
  for (const [k, y] of [0.6, 2, 3.3, 4.7, 6.1].entries()) {
    const tall = 0.95 + 0.2 * (k % 2);
    model.within(at(model.stray(0.16), y, model.stray(0.16), 0.7 * k, model.stray(0.09), model.stray(0.09)), () => {
      // The profile begins and ends at radius 0, because a floating drum shows its underside as
      // well as its top.
      model.turned(
        at(0, 0, 0),
        [
          [0, 0],
          [0.66, 0.06],
          [0.74, 0.2],
          [0.72, tall - 0.1],
          [0.62, tall],
          [0, tall],
        ],
        stones[k % 2],
        { sides: 8, rough: 0.05 },
      );
      // Placed in the drum's own frame, so the marks shift and tilt with the stone. Their height
      // goes with tall.
      for (const turn of around(3, 0.2 * k))
        model.within(at(0, tall * 0.3, 0, turn), () =>
          model.box(at(0, 0, 0.7), [0.1, tall * 0.42, 0.05], flame, { closed: true, vary: 0 }),
        );
    });
  }
  // Splinters at distance 1, clear of the drums with their radius of 0.74.
  for (const [turn, y, size] of [
    [0.5, 1.7, 0.2],
    [2.2, 3, 0.26],
    [3.9, 4.4, 0.18],
    [5.3, 2.5, 0.16],
  ])
    model.box(at(1 * Math.sin(turn), y, 1 * Math.cos(turn), turn, 0.5, 0.4), [size, 1.5 * size, size], paleVoid, {
      closed: true,
      jitter: 0.1,
    });
}

/** A slab that has left its plinth. */
export function tomb(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.9, 0.6, 3.9], voidStone, { bevel: 0.1 });
  // The light lies on the plinth's top at 0.6, and the slab hangs at 1.15, which leaves about half
  // a unit for it to be seen.
  model.box(at(0, 0.6, 0), [1.3, 0.05, 3.3], flame, { vary: 0 });
  // The slab and its marks share this tilted frame. The marks sit at 0.34, the slab's thickness,
  // and would float or sink if one were changed without the other.
  model.within(at(0.08, 1.15, 0.1, 0.05, 0.05, -0.08), () => {
    model.box(at(0, 0, 0), [1.9, 0.34, 3.7], paleVoid, { bevel: 0.08, closed: true, jitter: 0.02 });
    for (const z of [-1.1, 0, 1.1]) {
      // Two strokes turned by 0.8 and -0.8 make a cross.
      model.box(at(0, 0.34, z, 0.8), [0.7, 0.04, 0.1], flame, { vary: 0 });
      model.box(at(0, 0.34, z, -0.8), [0.7, 0.04, 0.1], flame, { vary: 0 });
    }
  });
  for (const [x, z] of [
    [-0.8, -1.8],
    [0.85, 1.6],
  ])
    clump(model, at(x, 0, z), 3, 1, [voidCrystal], 0.2);
}

export function clutterA(model: SolidModel): void {
  // The dark crystal is named twice, which leaves the light one place in three.
  clump(model, at(0, 0, 0), 6, 1.8, [voidCrystal, voidCrystal, flame], 0.5);
}

/** Stones that circle nothing. */
export function clutterB(model: SolidModel): void {
  model.lump(at(0, 1.1, 0), [0.26, 0.26, 0.26], flame, { rough: 0.02, vary: 0 });
  // Three heights in turn, 0.75, 1.07 and 1.39, so that the ring looks loose.
  for (const [k, turn] of around(7).entries())
    model.box(
      at(0.66 * Math.sin(turn), 0.75 + 0.32 * (k % 3), 0.66 * Math.cos(turn), turn, 0.4 * k, 0.3),
      [0.26, 0.34, 0.2],
      stones[k % 2],
      { closed: true, jitter: 0.1 },
    );
  model.box(at(0, 0, 0, 0.3), [0.9, 0.2, 0.9], voidStone, { bevel: 0.08 });
}

/** A tear, with the dark behind it. */
export function wallA(model: SolidModel): void {
  // A closed outline of 13 points, whose last falls on the first. Both have to stay free of stray,
  // or the outline wouldn't close at the top.
  const almond = (half: number, z: number, reach: number): Triple[] =>
    spread(0, 1, 13).map((share): Triple => {
      const angle = 2 * Math.PI * share;
      const ragged = 1 + (share > 0.02 && share < 0.98 ? model.stray(0.14) : 0);
      // The cosine goes below zero late in the round, and a negative number to the power 0.2 is
      // NaN, so Math.abs is needed. The low power pinches the outline mostly where the cosine
      // comes near 0, which makes the two sides unequal.
      return [
        half * Math.sin(angle) * Math.abs(Math.cos(angle / 2 - 0.8)) ** 0.2 * ragged,
        3.1 + reach * Math.cos(angle) * ragged,
        z,
      ];
    });
  // Each call draws its own stray numbers, so the glowing border between the two outlines varies
  // in width.
  const [rim, mouth] = [almond(1.15, 0.2, 2.7), almond(0.72, 0.22, 2.1)];
  // Twelve steps for 13 points, since k + 1 is read as well.
  for (let k = 0; k < 12; k++) {
    model.face([rim[k + 1], rim[k], mouth[k], mouth[k + 1]], flame);
    // Fills the mouth with triangles to its middle. Like the border above, it names the later
    // point first, so both face the same way.
    model.face([mouth[k + 1], mouth[k], [0, 3.1, 0.21]], abyss);
  }
  for (const [k, turn] of around(9, 0.3).entries())
    model.box(
      at(1.45 * Math.sin(turn), 3 + 2.5 * Math.cos(turn), 0.36 + 0.12 * (k % 3), 0, 0, turn + model.stray(0.6)),
      [0.3, 0.5, 0.24],
      stones[k % 2],
      { closed: true, jitter: 0.12 },
    );
}

/** A stone with a law on it that no longer holds. */
export function wallB(model: SolidModel): void {
  // Stone and signs lean together. The signs lie at 0.26, just before the front at 0.25.
  model.within(at(0, 0, 0.3, 0, 0, 0.05), () => {
    model.box(at(0, 0, 0), [1.5, 4.4, 0.5], paleVoid, { taper: 0.74, bevel: 0.08 });
    // The shifts repeat after three and after two rows, so no two of the six rows have the same
    // sign.
    for (const [k, y] of spread(0.8, 3.5, 6).entries()) {
      model.box(at(-0.2 + 0.14 * (k % 3), y, 0.26), [0.5, 0.07, 0.04], flame, { vary: 0 });
      model.box(at(0.24 - 0.2 * (k % 2), y - 0.16, 0.26), [0.08, 0.3, 0.04], flame, { vary: 0 });
    }
  });
  // Subtracting side makes the clumps unequal: 1.2 on one side and 1.8 on the other.
  for (const side of bothSides) clump(model, at(side * 1.2, 0, 0.4), 4, 1.5 - 0.3 * side, [voidCrystal], 0.26);
}

export function ring(model: SolidModel): void {
  model.box(at(0, 0, 0, 0.4), [0.55, 0.24, 0.55], voidStone, { bevel: 0.05 });
  // Begins at 0.5, above the foot's top at 0.24, so it floats.
  crystal(model, at(0, 0.5, 0), 0.9, 0.2, flame);
  for (const turn of around(3))
    model.within(at(0, 0.2, 0, turn), () => crystal(model, at(0, 0, 0.3, 0, 0.2), 0.8, 0.09, voidCrystal));
}

/** Around a hole: flags that haven't fallen in yet. */
export function rim(model: SolidModel): void {
  for (const [k, x] of [-0.5, 0.05, 0.55].entries())
    model.box(
      at(x, 0.06 + 0.14 * (k % 2), model.stray(0.1), model.stray(0.5), 0.16, model.stray(0.2)),
      [0.5, 0.14, 0.5],
      stones[k % 2],
      {
        closed: true,
        jitter: 0.08,
      },
    );
}

/** A flag of the hall's floor that has left it, and what broke off with it. */
function slab(model: SolidModel, corners: number, reach: number): void {
  // Corners as x and z, at 0.75 to 1.15 times reach. With six evenly spread corners a line between
  // two neighbours of one corner passes at most 0.575 of reach from the middle, so no corner can
  // dent the outline. With eight it could, and the top is drawn as one face.
  const rim = around(corners, model.random()).map((turn): [number, number] => {
    const out = reach * (0.75 + 0.4 * model.random());
    return [out * Math.sin(turn), out * Math.cos(turn)];
  });
  // The remainder turns the corner after the last into the first, so the loop below can ask for k
  // + 1.
  const edge = (k: number, y: number): Triple => [rim[k % corners][0], y, rim[k % corners][1]];
  model.within(at(0, 1, 0, 0, 0.24, 0.2), () => {
    const top = rim.map((_, k) => edge(k, 0.3));
    model.face(top, paleVoid);
    for (let k = 0; k < corners; k++) {
      model.face([edge(k, 0), edge(k + 1, 0), edge(k + 1, 0.3), edge(k, 0.3)], voidStone);
      // The underside runs to a single point 0.9 below. Here k + 1 comes before k, because these
      // faces are seen from below.
      model.face([edge(k + 1, 0), edge(k, 0), [0, -0.9, 0]], voidStone, 0.8);
    }
  });
  // Pieces at three heights, outside the tilted frame, so they don't follow the slab.
  for (const [k, turn] of around(3, 0.4).entries())
    model.box(
      at(0.6 * reach * Math.sin(turn), 0.1 + 0.3 * k, 0.6 * reach * Math.cos(turn), turn, 0.6, 0.4),
      [0.3, 0.4, 0.24],
      stones[k % 2],
      { closed: true, jitter: 0.1 },
    );
}

/**
 * The first is wider but has one corner less.
 */
export const slabA = (model: SolidModel): void => slab(model, 5, 1.5);
export const slabB = (model: SolidModel): void => slab(model, 6, 1.1);
