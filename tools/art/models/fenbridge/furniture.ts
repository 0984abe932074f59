// What stands between Fenbridge's houses, and round them.

import type { Matrix4 } from 'three';
import { fourCorners } from '../solid/block';
import { sheaf } from '../solid/crops';
import { at, type Triple } from '../solid/faces';
import { moss } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { lantern, shield } from '../solid/wares';
import { hideFrame, hides, hungFish, mirelight, reed, rope, vat, weathered } from './timberwork';

/**
 * A shaft and its sharpened point are two turned pieces that share the ring at the shoulder, 0.9
 * of the radius wide, and both have six sides, so they meet without a step. With radius 0.28 and
 * height 3.4 the shoulder is at 3.4 - 0.616 = 2.784.
 */
function stake(model: SolidModel, place: Matrix4, radius: number, height: number): void {
  const shoulder = height - 2.2 * radius;
  // Weathered holds two of the three places in the list, to weight the pick towards it.
  const paint = model.pick([weathered, weathered, p.oak]);
  model.turned(
    place,
    [
      [radius, 0],
      [0.97 * radius, shoulder / 2],
      [0.9 * radius, shoulder],
    ],
    paint,
    { sides: 6, vary: 0.2 },
  );
  model.turned(
    place,
    [
      [0.9 * radius, shoulder],
      [0, height],
    ],
    hides[2],
    { sides: 6, vary: 0.15 },
  );
}

export function palisadeWing(model: SolidModel): void {
  // The 22 stakes stand 0.5 apart and are 0.56 thick at the foot, so they overlap and leave no
  // gap.
  for (const [k, x] of spread(-5.25, 5.25, 22).entries()) {
    // The first stake has a set height, so one point of the wing stands at 3.4 whatever the random
    // draws give the rest.
    const height = k === 0 ? 3.4 : 3.05 + model.stray(0.28);
    stake(model, at(x, 0, model.stray(0.04), model.stray(0.3), model.stray(0.025), model.stray(0.015)), 0.28, height);
  }
  const knots = spread(-5.5, 5.5, 6);
  for (const y of [0.95, 2.05]) {
    // Only the inner knots wander. The two at x -5.5 and 5.5 keep the exact height, so the ropes
    // of wings set end to end on level ground meet. The heights are drawn once, before the loop
    // over the sides, so the front and back ropes match.
    const heights = knots.map((x) => y + (Math.abs(x) < 5 ? model.stray(0.1) : 0));
    // At 0.31 the ropes run just outside the stakes' radius of 0.28.
    for (const side of bothSides)
      for (let k = 1; k < knots.length; k++)
        model.beam([knots[k - 1], heights[k - 1], side * 0.31], [knots[k], heights[k], side * 0.31], 0.12, rope);
  }
}

export function gateArch(model: SolidModel): void {
  for (const side of bothSides) {
    model.box(at(side * 3.3, 0, 0), [0.6, 0.9, 1], p.greyStone, { bevel: 0.08 });
    // Starts 0.05 below the top of the stone foot to hide the joint, and ends at 0.85 + 3.55 =
    // 4.4, where the pointed cap begins.
    model.box(at(side * 3.3, 0.85, 0), [0.56, 3.55, 0.7], p.timber, { taper: 0.9 });
    model.box(at(side * 3.3, 4.4, 0), [0.5, 0.4, 0.62], hides[2], { taper: 0.1 });
    // Slightly wider and deeper than the post (0.6 by 0.76 against 0.56 by 0.7), so the rope bands
    // stand proud of it.
    for (const y of [1.5, 3.7]) model.box(at(side * 3.3, y, 0), [0.6, 0.2, 0.76], rope, { closed: true });
    // Each half of the crossbeam rises from 4.16 at its outer end to 4.36 at x 0, where the two
    // meet in a low crest.
    model.beam([side * 3.6, 4.16, 0], [0, 4.36, 0], 0.32, p.oak, 0.5);
    for (const face of bothSides) lantern(model, at(side * 3.3, 2.6, face * 0.36), 0.62, mirelight);
    // The stubs begin 0.9 from the middle, which leaves room for the shields.
    for (const x of spread(0.9, 2.6, 4)) model.box(at(side * x, 4.4, 0), [0.16, 0.36, 0.16], weathered, { taper: 0.1 });
  }
  // The offset is multiplied on after the turn, so it runs along the turned z: one shield lands at
  // z 0.27 and the other at -0.27, each facing outwards.
  for (const turn of [0, Math.PI]) shield(model, at(0, 4.4, 0, turn).multiply(at(0, 0, 0.27)), 0.4);
}

export function boardwalk(model: SolidModel): void {
  for (const side of bothSides) model.box(at(0, 0, side * 0.48), [4, 0.09, 0.14], p.timber);
  // Nine planks of 0.4 stand 0.445 apart, which leaves narrow gaps. The outer edges come to 1.78 +
  // 0.2 = 1.98, just within the bearers' length of 4.
  for (const x of spread(-1.78, 1.78, 9)) {
    const size: Triple = [0.4, 0.06, 1.3 + model.stray(0.08)];
    model.box(at(x, 0.09, model.stray(0.04), model.stray(0.03)), size, weathered, { vary: 0.25 });
  }
}

export function mirelightCistern(model: SolidModel): void {
  for (let ring = 0; ring < 3; ring++) {
    // The phase grows by 0.5 with each course, so a course doesn't start at the same angle as the
    // one below it.
    for (const angle of around(12, ring / 2)) {
      // The top course is wider and deeper than the two under it and makes the rim, whose upper
      // face is at 0.62 + 0.3 = 0.92.
      const size: Triple = [ring === 2 ? 0.93 : 0.86, 0.3, ring === 2 ? 0.5 : 0.36];
      model.box(at(0, ring * 0.31, 0, angle).multiply(at(0, 0, 1.53)), size, model.anyStone(0.5), {
        vary: 0.14,
        closed: ring === 2,
      });
    }
  }
  // The glowing band lies a little inside the outer face of the lower stones, 1.66 against 1.53 +
  // 0.18 = 1.71, so it shows through the gaps between them.
  model.turned(
    at(0, 0.55, 0),
    [
      [1.66, 0],
      [1.66, 0.07],
    ],
    mirelight,
    { sides: 12, vary: 0 },
  );
  // Both points of the profile are at one height, which turns into a flat disc. Its radius of 1.4
  // reaches past the stones' inner faces, so the edge of the water is hidden in the wall.
  model.turned(
    at(0, 0.66, 0),
    [
      [1.4, 0],
      [0, 0],
    ],
    p.paint('mirewaterGlow', 0x3f9a5e, null),
    { sides: 12, vary: 0.2 },
  );
  // The leaves float 0.02 above the water, so that the two surfaces don't fight.
  for (const angle of around(4, 0.3))
    model.turned(
      at(0, 0.68, 0, angle).multiply(at(0, 0, 0.8)),
      [
        [0.2, 0],
        [0, 0.01],
      ],
      p.leaf,
    );
  // Three bog oaks lean together and hold the light.
  for (const angle of around(3, 0.5)) {
    // One leg is described in a frame that is turned about the centre for each of the three. The
    // upper pole starts a little below the lower one's end to cover the joint, and runs past the
    // axis to z -0.18, so that the three cross at the top.
    model.within(at(0, 0, 0, angle), () => {
      model.pole([0, 0.85, 1.5], [0.08, 1.8, 1.15], 0.11, p.timber, { taper: 0.85 });
      model.pole([0.08, 1.76, 1.17], [0, 2.6, -0.18], 0.095, p.timber, { taper: 0.7 });
      model.lump(at(0.3, 0.93, 1.5), [0.3, 0.07, 0.2], moss);
    });
  }
  model.beam([0, 2.45, 0], [0, 2, 0], 0.04, p.iron);
  lantern(model, at(0, 1.35, 0), 1, mirelight);
}

/**
 * The profile turns inwards at its last point without rising, which makes a flat lip round the
 * filling.
 */
function basket(model: SolidModel, place: Matrix4, radius: number, filling: p.Paint): void {
  model.turned(
    place,
    [
      [0.7 * radius, 0],
      [radius, radius],
      [0.85 * radius, radius],
    ],
    p.straw,
    { vary: 0.2 },
  );
  // Matrix4.multiply changes the matrix it is called on; without the clone the caller's `place`
  // would be moved.
  model.lump(place.clone().multiply(at(0, 0.85 * radius, 0)), [0.85 * radius, 0.4 * radius, 0.85 * radius], filling);
}

export function provisionStall(model: SolidModel): void {
  // Posts with positive z are the front ones and are shorter, 2.3 against 2.7. Over the 1.24
  // between their tops that is a slope of about 0.31 radians, which the roof bundles below follow
  // with their tilt of 0.3.
  for (const [x, z] of fourCorners)
    model.pole([x * 1.45, 0, z * 0.65], [x * 1.42, z > 0 ? 2.3 : 2.7, z * 0.62], 0.08, weathered);
  for (const x of spread(-1.2, 1.2, 7)) model.box(at(x, 0, 0.68), [0.37, 0.9, 0.07], p.townBlue, { vary: 0.25 });
  model.box(at(0, 0.88, 0.42), [3, 0.1, 0.75], p.oak, { closed: true });
  for (const x of spread(-1.42, 1.42, 9))
    model.box(at(x, 2.42, model.stray(0.04), 0, 0.3), [0.38, 0.16, 1.55], reed, { vary: 0.15, closed: true });
  model.pole([-1.45, 2.1, 0.66], [1.45, 2.1, 0.66], 0.03, p.timber);
  // The fish hang from the rail above, so their y and z must stay the same as its 2.1 and 0.66.
  for (const x of [-1.15, -0.85, -0.55, 0.8, 1.1]) hungFish(model, at(x, 2.1, 0.66), 0.55 + model.stray(0.1));
  for (const [x, filling] of [
    [-1, p.paleLeaf],
    [0.45, p.pumpkin],
    [1.05, p.blossom],
  ] as const)
    basket(model, at(x, 0.98, 0.45), 0.26, filling);
  // A quarter turn lays these two flat, just above the counter's top at 0.98.
  for (const x of [-0.45, -0.15]) hungFish(model, at(x, 1.03, 0.72, 0, Math.PI / 2), 0.55);
  for (const x of [-0.8, 0.7]) basket(model, at(x, 0, -0.35), 0.42, p.steel);
}

export function musterBoard(model: SolidModel): void {
  for (const side of bothSides) {
    model.pole([side * 1.05, 0, 0], [side * 1.05, 2.25, 0], 0.13, weathered);
    model.box(at(side * 1.05, 0, 0), [0.3, 0.25, 0.6], p.greyStone);
  }
  // Planks of 0.3 are set about 0.317 apart, so a thin line shows between them.
  for (const y of spread(0.85, 1.8, 4))
    model.box(at(0, y, 0.05), [2.3, 0.3, 0.1], p.timber, { vary: 0.2, closed: true });
  model.beam([-1.2, 2.16, 0.05], [1.2, 2.18, 0.05], 0.12, p.oak, 0.4);
  for (const [x, y] of [
    [-0.62, 1.35],
    [-0.05, 1.15],
    [0.58, 1.42],
  ]) {
    // Paper, writing and seal share one frame, so the random tilt turns them together. Its z of
    // 0.11 clears the planks, whose front face is at 0.1.
    model.within(at(x, y, 0.11, 0, 0, model.stray(0.1)), () => {
      model.box(at(0, 0, 0), [0.42, 0.56, 0.012], p.linen);
      for (const line of spread(0.2, 0.44, 4))
        model.box(at(0, line, 0.008), [0.28 + model.stray(0.04), 0.02, 0.01], p.iron);
      model.disc(at(0.1, 0.09, 0), 0.05, 0.025, p.redCloth, 6);
    });
  }
  model.turned(
    at(0, 2.23, 0.02, 0, 0, 0.1),
    [
      [0.3, 0],
      [0.2, 0.07],
      [0.19, 0.2],
      [0.1, 0.32],
      [0, 0.37],
    ],
    p.steel,
  );
}

/**
 * The leaning frame has a strut behind it on both sides. At height 1.4 a lean of -0.12 carries the
 * frame from z -0.3 to about -0.47, and the struts end there, at -0.48.
 */
export function tanneryStation(model: SolidModel): void {
  hideFrame(model, at(0, 0, -0.3, 0, -0.12), 1.3, 1.8);
  for (const side of bothSides) model.pole([side * 0.65, 0, -0.8], [side * 0.65, 1.4, -0.48], 0.04, p.timber);
  vat(model, at(0.35, 0, 0.35), 0.4, 0.5, p.soil);
  model.pole([-0.45, 0.05, 0.75], [-0.45, 0.75, -0.05], 0.13, p.bark, { ends: p.paleWood });
  // The tilt of 0.72 is the slope of the log beneath, which rises 0.7 over a run of 0.8; change
  // either and the hide no longer lies along it.
  model.box(at(-0.45, 0.52, 0.33, 0, 0.72), [0.36, 0.05, 0.5], hides[2], { closed: true });
}

/** A crooked bough; the caged flame hangs toward -x. */
export function witchflameLamp(model: SolidModel): void {
  const bough: Triple[] = [
    [0, 0, 0],
    [0.1, 1.5, 0.05],
    [-0.08, 2.8, -0.05],
    [0.32, 4, 0],
    [0.2, 5, 0],
    [-0.35, 5.35, 0],
    [-0.95, 5.1, 0],
  ];
  // Seven points give six lengths, thinning from 0.178 to 0.068. A lump at the start of each one
  // covers the bend between two poles.
  for (let k = 1; k < bough.length; k++) {
    model.pole(bough[k - 1], bough[k], 0.2 - 0.022 * k, p.bark, { taper: 0.88 });
    model.lump(at(...bough[k - 1]), [0.22 - 0.02 * k, 0.2, 0.22 - 0.02 * k], p.bark);
  }
  model.pole([0.3, 3.9, 0], [0.85, 4.5, 0.1], 0.06, p.bark, { taper: 0.2 });
  for (const [x, y] of [
    [0.6, 4.2],
    [0.1, 5.05],
    [-0.9, 5.1],
  ])
    model.sheet(
      [
        [x - 0.09, y, 0.1],
        [x + 0.09, y, 0.1],
        [x, y - 0.75, 0.12],
      ],
      p.paint('hanging_moss', 0x7d8f5c, 'Bark'),
    );
  const cage = p.paint('cage', p.iron.hex, 'Bark');
  model.beam([-0.48, 5.3, 0], [-0.48, 4.9, 0], 0.035, cage);
  // The cage is built from its own floor upwards. Its bars close at 4.1 + 0.85 = 4.95, just above
  // the hanger's lower end at 4.9, so the two join.
  model.within(at(-0.48, 4.1, 0), () => {
    model.turned(
      at(0, 0, 0),
      [
        [0, -0.06],
        [0.2, 0.04],
        [0, 0.06],
      ],
      cage,
      { sides: 6 },
    );
    // Both beams of a bar share the point at height 0.45, where the cage is widest; the upper one
    // then runs in to the axis.
    for (const angle of around(5)) {
      model.within(at(0, 0, 0, angle), () => {
        model.beam([0, 0.02, 0.18], [0, 0.45, 0.29], 0.035, cage);
        model.beam([0, 0.45, 0.29], [0, 0.85, 0], 0.035, cage);
      });
    }
    // The flame must stay inside the bars. It is widest, 0.19, at height 0.22, where the bars
    // stand about 0.23 out, and its tip at 0.62 is below their meeting point at 0.85.
    model.turned(
      at(0, 0.06, 0),
      [
        [0.08, 0],
        [0.19, 0.16],
        [0.11, 0.36],
        [0, 0.56],
      ],
      p.paint('lastingFlame', 0xb6f05a, null),
      { sides: 6, vary: 0 },
    );
    // Given in the cage's frame, near the middle of the flame.
    model.socket('LightSocket', [0, 0.35, 0]);
  });
}

/** A jar of mirelight on a bent sapling. */
export function mirelightPost(model: SolidModel): void {
  const sapling: Triple[] = [
    [-0.35, 0, 0],
    [-0.42, 1.7, 0],
    [-0.2, 2.7, 0],
    [0.45, 2.95, 0],
  ];
  // The three lengths thin from 0.105 to 0.055 towards the tip.
  for (let k = 1; k < sapling.length; k++)
    model.pole(sapling[k - 1], sapling[k], 0.13 - 0.025 * k, p.driftwood, { taper: 0.8 });
  model.lump(at(-0.35, 0.05, 0), [0.3, 0.16, 0.28], moss);
  // The cord ends at 2.55, inside the lid, which spans 2.42 to 2.62 and also hides the open neck
  // of the jar at 2.47.
  model.beam([0.35, 2.9, 0], [0.35, 2.55, 0], 0.03, rope);
  model.turned(
    at(0.35, 2.05, 0),
    [
      [0, 0],
      [0.14, 0.02],
      [0.22, 0.2],
      [0.12, 0.42],
    ],
    mirelight,
    { vary: 0.2 },
  );
  model.turned(
    at(0.35, 2.42, 0),
    [
      [0, 0.02],
      [0.29, 0],
      [0, 0.2],
    ],
    reed,
  );
}

export function smokingRack(model: SolidModel): void {
  // The legs of a pair lean past each other and cross at a height of about 1.72. The upper rail,
  // at 1.8, rests in that fork; the lower one, at 1.05, lies against the legs on the positive z
  // side, which stand at z 0.215 there.
  for (const end of bothSides)
    for (const side of bothSides)
      model.pole([end * 1.4, 0, side * 0.55], [end * 1.4, 2.1, -side * 0.12], 0.055, p.driftwood);
  for (const [y, z] of [
    [1.8, 0],
    [1.05, 0.25],
  ]) {
    model.pole([-1.6, y, z], [1.6, y, z], 0.04, p.driftwood);
    for (const x of spread(-1.1, 1.1, 7)) hungFish(model, at(x, y, z, model.stray(0.4)), 0.55 + model.stray(0.12));
  }
}

export function eelTraps(model: SolidModel): void {
  // Two traps lie side by side, 0.72 apart, which just clears their greatest width of 0.7, and the
  // third lies in the hollow between them.
  for (const [x, y, turn] of [
    [-0.36, 0.33, 0.1],
    [0.36, 0.33, -0.08],
    [0, 0.88, 0.2],
  ]) {
    // The quarter turn lays the trap along z. It is 1.5 long, so starting at -0.75 centres it.
    model.within(at(x, y, -0.75, turn, Math.PI / 2), () => {
      // The last point goes back down from 1.5 to 1.15 and inwards to 0.08, which folds the mouth
      // into a funnel.
      model.turned(
        at(0, 0, 0),
        [
          [0, 0],
          [0.12, 0],
          [0.33, 0.7],
          [0.3, 1.3],
          [0.35, 1.5],
          [0.08, 1.15],
        ],
        p.thatch,
        { sides: 9, vary: 0.22 },
      );
      // The hoops' radius of 0.345 is a little more than the basket's 0.33 at that height, so they
      // show on the outside.
      for (const along of [0.7, 1.25])
        model.turned(
          at(0, along, 0),
          [
            [0.345, 0],
            [0.345, 0.07],
          ],
          p.timber,
          { sides: 9 },
        );
    });
  }
}

export function dryingNet(model: SolidModel): void {
  for (const side of bothSides) model.pole([side * 1.9, 0, 0], [side * 2, 2.2, 0], 0.07, p.driftwood);
  // `across` runs from -1 to 1 and `down` from 0 to 1. The top edge sags by 0.35 in the middle:
  // knot(1, 0) is at height 2.05 and knot(0, 0) at 1.7. The foot is 12 per cent narrower than the
  // top and ripples in z.
  const knot = (across: number, down: number): Triple => [
    1.95 * across * (1 - 0.12 * down),
    2.05 - 1.3 * down - 0.35 * (1 - across ** 2),
    0.2 * down * Math.sin(5 * across),
  ];
  const [columns, rows] = [spread(-1, 1, 13), spread(0, 1, 5)];
  for (const [i, across] of columns.entries()) {
    // All three coordinates of a knot are linear in `down`, so this one straight beam passes
    // through the knots of all the rows. A curve added there would need a beam for each row
    // instead.
    model.beam(knot(across, 0), knot(across, 1), 0.025, rope);
    // Floats hang on the odd columns, six of the thirteen.
    if (i % 2) model.lump(at(...knot(across, 1)), [0.09, 0.08, 0.09], p.pumpkin, { rough: 0 });
    // The first column has no neighbour to its left to be tied to.
    if (i > 0) for (const down of rows) model.beam(knot(columns[i - 1], down), knot(across, down), 0.025, rope);
  }
}

const reeds = [0xc4ab70, 0xdcc48a, 0xa89a62].map((hex, k) => p.paint(`cut_reed_${k}`, hex, 'Leaves'));
const plume = p.paint('reed_plume', 0x94765a, 'Leaves');
const withe = p.paint('withe', 0x6e4f36, 'Leaves');

/** For next year's roofs, and for the mending of this year's. */
export function reedSheaves(model: SolidModel): void {
  // Both sheaves share these paints and differ only in size, number of stalks and lean.
  const look = { stalks: reeds, cord: withe, ears: plume };
  sheaf(model, at(-0.12, 0, -0.12), { ...look, height: 1.95, radius: 0.55, count: 60 });
  sheaf(model, at(0.46, 0, 0.4, 0.85, -0.2), { ...look, height: 1.3, radius: 0.26, count: 30 });
}
