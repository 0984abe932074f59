// Nothing here was meant to be a house: poles that drifted in, palm on top, and the sea's bottles for lamps.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { bone } from './bones';
import { bottle, bottleLine, clamShell } from './glass';
import {
  bottles,
  brownDrift,
  cane,
  creamSail,
  darkDrift,
  freshThatch,
  paleDrift,
  palmThatch,
  seaworn,
  silverDrift,
  strandSand,
  unlit,
  whalebone,
} from './paints';
import { saddleRoof, sail, thatch } from './thatch';

const SHIP_BOARDS = [paleDrift, brownDrift, silverDrift, brownDrift, seaworn];

/** A pole that was a tree on another coast. */
function post(model: SolidModel, x: number, z: number, height: number, girth = 0.15): void {
  const bend = model.stray(0.12);
  // The middle alone strays. Foot and head keep to `x` and `z`, so a post still meets the deck or
  // roof it was placed for.
  const spine: Triple[] = [
    [x, 0, z],
    [x + bend, 0.5 * height, z + model.stray(0.06)],
    [x, height, z],
  ];
  bone(model, spine, [1.2 * girth, girth, 0.85 * girth], { paint: silverDrift, sides: 5, steps: 1, flat: 1 });
  model.leg(spine[0], 1.2 * girth);
}

/** Split cane upright on `place`, along x. */
function caneWall(model: SolidModel, place: Matrix4, width: number, height: number): void {
  // The count is rounded first and the staves are then cut to fit, so no odd stave is left at the
  // end. A width of 3.5 gives 10 staves of 0.33; a width under 0.17 would round to none.
  const staves = Math.round(width / 0.34);
  model.within(place, () => {
    for (const x of spread(-width / 2 + 0.17, width / 2 - 0.17, staves))
      model.box(at(x, 0, 0), [width / staves - 0.02, height, 0.1], model.pick([cane, cane, silverDrift]), {
        vary: 0.16,
      });
    // These two rails lie on the +z side, so `place` has to turn +z outward, as the callers do for
    // side and back walls.
    for (const y of [0.2, 0.72])
      model.beam([-width / 2, y * height, 0.08], [width / 2, y * height, 0.08], 0.09, darkDrift);
  });
}

function deck(model: SolidModel, y: number, width: number, [from, to]: readonly [number, number]): void {
  const boards = Math.round((to - from) / 0.42);
  for (const z of spread(from + 0.2, to - 0.2, boards))
    model.box(at(model.stray(0.06), y, z), [width + model.stray(0.1), 0.12, (to - from) / boards - 0.03], silverDrift, {
      vary: 0.2,
      closed: true,
    });
}

/** Round, of a ship's, and lit. It looks along +z. */
function porthole(model: SolidModel, place: Matrix4, radius = 0.34): void {
  // Hoop and bars stand out before the pane, which is at the origin. The callers put `place` 0.07
  // or 0.08 in front of a wall's middle, since the staves reach 0.05 and would otherwise cover the
  // glass.
  model.within(place, () => {
    model.hoop(at(0, 0, 0.04), radius + 0.1, 0.13, 0.16, whalebone, 9);
    model.disc(at(0, 0, 0), radius, 0.06, p.pane, 8);
    model.beam([0, -radius, 0.09], [0, radius, 0.09], 0.05, darkDrift);
    model.beam([-radius, 0, 0.09], [radius, 0, 0.09], 0.05, darkDrift);
  });
}

/** Shells on strings in place of a door, between jambs that a whale has given. */
function shellDoor(model: SolidModel, place: Matrix4, width: number, height: number): void {
  model.within(place, () => {
    for (const side of bothSides) {
      // The jambs bulge outward and then cross over the middle of the door. With a width of 1 the
      // one at +x stands at 0.7, bulges to 0.748 and ends at -0.06, beyond the other's tip.
      const [x, lean] = [side * (width / 2 + 0.08), 0.12 * side];
      const jamb: Triple[] = [
        [x + lean, 0, 0.08],
        [x + 1.4 * lean, 0.6 * height, 0.08],
        [-0.06 * side, height + 0.45, 0.1],
      ];
      bone(model, jamb, [0.13, 0.12, 0.06], { sides: 5 });
    }
    // The strings hang lowest in the middle and end at about half the door's height, so that the
    // cupboard behind shows. For a door of 1.25 by 2.1 the hem is at 1.05 in the middle and 1.2 at
    // the sides.
    for (const x of spread(-0.4 * width, 0.4 * width, 5))
      for (const [k, y] of spread(0.95 * height, 0.5 * height + 0.3 * Math.abs(x), 5).entries())
        lathe(model, at(x, y, 0.1), [0, 0, 0.055, 0.07, 0, 0.14], k % 2 ? whalebone : creamSail, 4);
  });
}

/** Boards with two shelves on them, which one sees from the door; and what the owner sees by. */
function cupboard(model: SolidModel, place: Matrix4, width: number, height: number): void {
  model.within(place, () => {
    for (const x of spread(-0.4 * width, 0.4 * width, 5))
      model.box(at(x, 0, 0), [0.2 * width - 0.02, height, 0.06], model.pick(SHIP_BOARDS), { vary: 0.12 });
    // The lower shelf, `k` 0, gets jars and the upper one bottles. A bottle hangs down from its
    // place: 0.4 up and 0.34 long, it has its foot 0.06 over `y`, just clear of the shelf's top at
    // 0.05.
    for (const [k, y] of [0.24 * height, 0.56 * height].entries()) {
      model.box(at(0, y, 0.16), [width, 0.05, 0.3], silverDrift, { closed: true });
      for (const x of spread(-0.32 * width, 0.32 * width, 3))
        if (k) bottle(model, [x, y + 0.4, 0.17], 0.34);
        else lathe(model, at(x, y + 0.05, 0.17), [0.08, 0, 0.14, 0.12, 0.08, 0.26, 0, 0.22], cane, 6);
    }
    model.beam([0.1, height, 0.42], [0.1, height - 0.25, 0.42], 0.03, darkDrift);
    bottle(model, [0.1, height - 0.22, 0.42], 0.42, bottles[0]);
  });
}

type Size = readonly [width: number, height: number];

/** The wall at `z` that one enters by. */
function frontWall(model: SolidModel, z: number, [width, height]: Size, [doorWidth, doorHeight]: Size): void {
  // What the door leaves is halved. A wall of 3.5 with a door of 1 gets two panels of 1.25,
  // centred 1.125 to either side, and the box over the door fills up to the wall's height.
  const part = (width - doorWidth) / 2;
  for (const side of bothSides) caneWall(model, at((side * (doorWidth + part)) / 2, 0, z), part, height);
  model.box(at(0, doorHeight, z), [doorWidth, height - doorHeight, 0.1], silverDrift);
  shellDoor(model, at(0, 0, z + 0.05), doorWidth, doorHeight);
  cupboard(model, at(0, 0, z - 1.15), doorWidth + 0.9, doorHeight);
}

const SHIP_BOARD = 0.26; // yards

/** Boards round what lies under a floor, with gaps that a crab gets through. */
function skirting(model: SolidModel, place: Matrix4, [width, height, depth]: Triple): void {
  const rows = Math.round(height / SHIP_BOARD);
  const board = (from: number, to: number, row: number, z: number) => {
    const size: Triple = [to - from - 0.024, height / rows - 0.035, 0.05];
    model.box(at((from + to) / 2, (row * height) / rows, z), size, model.pick(SHIP_BOARDS), {
      vary: 0.14,
      closed: true,
    });
  };
  model.within(place, () => {
    // The dark core lies just behind the fronts of the boards, so a gap shows darkness and not the
    // far side. `vary: 0` keeps it even.
    model.box(at(0, 0, 0), [width - 0.14, height, depth - 0.14], unlit, { vary: 0 });
    for (const [side, turn] of around(4).entries())
      model.within(at(0, 0, 0, turn), () => {
        // On odd sides length and distance change places: for 3.5 by 2.8 the boards are 3.5 long
        // at 1.35 out, then 2.8 long at 1.7 out.
        const [long, out] = side % 2 ? [depth, width] : [width, depth];
        for (let row = 0; row < rows; row++) {
          const joint = long * model.stray(0.3);
          board(-long / 2, joint, row, out / 2 - 0.05);
          board(joint, long / 2, row, out / 2 - 0.05);
        }
      });
  });
}

/** Sand that the wind has brought, over the feet of all that stands on a plot. */
function drifted(model: SolidModel, x: number, z: number, width: number, depth: number, height: number): void {
  // The profile has a radius of 1, so `width` and `depth` are half of what the sand covers, while
  // `height` is not scaled. The scaling stands on the right of the product; on the left it would
  // move the heap as well.
  lathe(
    model,
    at(x, 0, z).multiply(at(0, 0, 0).makeScale(width, 1, depth)),
    [1, 0, 0.8, 0.45 * height, 0.45, 0.85 * height, 0, height],
    strandSand,
    9,
  );
}

/** An oil jar from some captain's table. */
function jar(model: SolidModel, x: number, z: number, height: number, paint = p.copper): void {
  const r = 0.42 * height;
  // The last pair goes back down inside the mouth, which leaves it hollow. The paint is copied
  // with another `stuff`, so the shared `copper` and `teal` stay as they are.
  lathe(
    model,
    at(x, 0, z),
    [0.55 * r, 0, r, 0.5 * height, 0.5 * r, 0.85 * height, 0.65 * r, height, 0, 0.85 * height],
    { ...paint, stuff: 'Wood' },
    7,
  );
}

/**
 * The door looks along +z. What is inside `within` is measured from the floor, the rest from the
 * ground, so a change of `floor` lifts the walls but not the roof, the sail or the tall posts.
 */
export function thatchHouse(model: SolidModel): void {
  const floor = 1.05;
  for (const x of [-1.95, 0, 1.95]) for (const z of [-2, -0.2, 1.35]) post(model, x, z, floor, 0.17);
  for (const x of bothSides) for (const z of [-2, 2.25]) post(model, 2.12 * x, z, 3.2);
  skirting(model, at(0, 0, -0.6), [3.5, floor, 2.8]);
  // Under the deck's front, on either side of the steps, lies what the next tide shouldn't have.
  for (const side of bothSides) {
    model.box(at(1.2 * side, 0.46, 1.06), [0.95, 0.05, 0.46], silverDrift, { closed: true });
    bottle(model, [0.82 * side, floor, 1.25], 0.32, bottles[0]);
  }
  lathe(model, at(1.1, 0.51, 1.05), [0.13, 0, 0.17, 0.12, 0.13, 0.26, 0, 0.22], cane, 7);
  lathe(model, at(1.45, 0.51, 1.05), [0.1, 0, 0.12, 0.1, 0.05, 0.22, 0.07, 0.28], whalebone, 6);
  lathe(model, at(-1.2, 0.51, 1.08), [0.24, 0, 0.24, 0.09, 0.1, 0.09, 0.1, 0.02], cane, 9);
  deck(model, floor, 4.5, [-2.3, 1.55]);
  // The deck's top is at `floor` + 0.12, so the feet of the walls are sunk 0.02 into it.
  model.within(at(0, floor + 0.1, 0), () => {
    frontWall(model, 0.7, [3.5, 2.1], [1, 1.95]);
    caneWall(model, at(0, 0, -2, Math.PI), 3.5, 2.1);
    for (const side of bothSides) {
      // A length of 2.7 about -0.65 runs from -2 to 0.7, exactly from the back wall to the front
      // one.
      caneWall(model, at(1.75 * side, 0, -0.65, (side * Math.PI) / 2), 2.7, 2.1);
      porthole(model, at(1.82 * side, 1.2, -0.65, (side * Math.PI) / 2));
      porthole(model, at(1.2 * side, 1.25, 0.77), 0.27);
    }
    porthole(model, at(0, 1.2, -2.07, Math.PI));
  });
  saddleRoof(model, { x: 2.35, z: 2.05, eaves: 2.95, ridge: 5.95, rise: 1.05, prow: 0.42, tail: 0.98 });
  // A sail that has seen better winds.
  sail(
    model,
    [
      [-2.1, 3.35, 0.9],
      [2.1, 3.35, 0.9],
      [2.25, 2.55, 2.42],
      [-2.25, 2.55, 2.42],
    ],
    0.14,
    7,
  );
  bottleLine(model, [-2.1, 2.5, 2.35], [2.1, 2.5, 2.35], 0.22, 6, 0.42);
  // The steps are solid to the ground: 0.87, 0.57 and 0.27 high. They are 0.32 deep but 0.3 apart,
  // so they overlap a little.
  for (const [k, z] of [1.75, 2.05, 2.35].entries())
    model.box(at(0, 0, z), [1.3, floor - 0.3 * (k + 0.6), 0.32], silverDrift, { vary: 0.14 });
  for (const side of bothSides) {
    drifted(model, 1.75 * side, 1.95, 0.72, 0.52, 0.34);
    drifted(model, 2.1 * side, -0.9, 0.38, 1.4, 0.4);
  }
  jar(model, -1.3, 2, 0.95);
  jar(model, -1.95, 1.85, 0.7, p.teal);
  clamShell(model, at(1.65, 0.1, 1.9, 0.3, -0.5), 0.7);
  model.beam([1.1, 0, 2.2], [1.35, 2.3, 1.62], 0.09, darkDrift);
  model.box(at(1.36, 2.2, 1.6, 0, 0, 0.06), [0.26, 0.75, 0.05], silverDrift, { taper: 0.6 });
}

/** Two roofs, a lookout in the saddle, and beds for whoever was washed up. */
export function castawayInn(model: SolidModel): void {
  const floor = 0.55;
  for (const x of bothSides) {
    // At 2.75 out the lower roof is about 2.53 high, so these posts end just under it.
    for (const z of [-3.2, -1.1, 1.1, 3.2]) post(model, 2.75 * x, z, 2.5, 0.17);
    drifted(model, 2.55 * x, -1.6, 0.42, 1.6, 0.4);
    drifted(model, 2 * x, 3.05, 0.9, 0.4, 0.32);
  }
  skirting(model, at(0, 0, -0.2), [4.9, floor, 5.6]);
  deck(model, floor, 5.6, [-3.3, 2.75]);
  for (const [k, z] of [2.9, 3.25].entries()) model.box(at(0, 0, z), [1.7, floor - 0.2 * (k + 0.4), 0.38], silverDrift);
  model.within(at(0, floor + 0.1, 0), () => {
    for (const end of bothSides) {
      caneWall(model, at(1.95 * end, 0, -0.5, (end * Math.PI) / 2), 4.2, 3);
      for (const z of [-1.6, 0.6]) porthole(model, at(2.02 * end, 1.15, z, (end * Math.PI) / 2), 0.38);
      porthole(model, at(1.3 * end, 1.3, 1.68), 0.34);
    }
    frontWall(model, 1.6, [3.9, 3], [1.25, 2.1]);
    caneWall(model, at(0, 0, -2.6, Math.PI), 3.9, 3);
  });
  // The lower roof goes all round; its corners are cut, since a palm leaf can't be mitred.
  for (const [turn, half, reach] of [
    [0, 2.9, 3.4],
    [Math.PI / 2, 3.4, 2.9],
    [Math.PI, 2.9, 3.4],
    [-Math.PI / 2, 3.4, 2.9],
  ])
    model.within(at(0, 0, 0, turn), () =>
      thatch(
        model,
        (along, up, lift) => [along * (half - 1.15 * up), 2.35 + 1.35 * up + lift, reach - 1.15 * up + 0.4 * lift],
        3,
        Math.round(half / 0.36),
      ),
    );
  // With `up` at 1 the slopes below have come to 3.7 high and 1.75 out at the sides. These eaves
  // are lower and wider, and so cover their upper edge.
  saddleRoof(model, { x: 2.25, z: 2.6, eaves: 3.55, ridge: 5.55, rise: 1.05, prow: 0.75, tail: 0.95 });
  lookout(model, 5.5);
  // The inn's sign is what it is called after, and is always lit.
  model.beam([0, 5.1, 3], [0, 4.9, 3.42], 0.1, darkDrift);
  for (const side of bothSides) bottleLine(model, [0, 4.2, 3.3], [2.6 * side, 2.6, 3.35], 0.25, 5, 0.46);
  jar(model, -2.2, 3.1, 1);
  jar(model, 2.35, 3, 0.8, p.teal);
  clamShell(model, at(1.55, 0.1, 3.05, -0.2, -0.5), 0.6);
}

/** Someone sits here and watches what the tide brings. */
function lookout(model: SolidModel, y: number): void {
  lathe(model, at(0, y, 0), [0.3, 0, 0.78, 0.3, 0.82, 0.42, 0, 0.42], silverDrift, 8);
  for (const x of bothSides)
    for (const z of bothSides)
      model.beam([0.52 * x, y + 0.4, 0.52 * z], [0.5 * x, y + 1.35, 0.5 * z], 0.08, silverDrift);
  bottle(model, [0, y + 1.3, 0], 0.55);
  // Three tiers, 0.98, 0.68 and 0.38 wide from the middle. They are 0.5 high but only 0.36 apart,
  // so the upper ones sit down over the lower. `k` also serves as a turn in radians, which keeps
  // their corners out of line.
  for (const [k, up] of [0, 0.36, 0.72].entries())
    lathe(
      model,
      at(0, y + 1.15 + up, 0, k),
      [0, 0.05, 0.98 - 0.3 * k, 0, 0.3 - 0.14 * k, 0.5],
      k % 2 ? palmThatch : freshThatch,
      9,
    );
}
