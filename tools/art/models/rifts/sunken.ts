// Sunken: a temple that the tide left for a while.

import { anyAshlar, flame } from '../interiors/paints';
import { bough, streamer } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { strewn } from './growths';

/**
 * These paints are made once, when the module loads, and the builders below share them.
 */
const coral = p.paint('rift_coral', 0xe0705e, 'Plaster');
const pinkCoral = p.paint('rift_coral_pink', 0xe8a0a8, 'Plaster');
const kelp = p.paint('rift_kelp', 0x4f8a4a, 'Leaves');
const sand = p.paint('rift_sand', 0xb4a688, 'Plaster');
const shell = p.paint('rift_shell', 0xe8d8cc, 'Plaster');
const paleKelp = p.paint('rift_kelp_pale', 0x8fae5a, 'Leaves');
const rust = p.paint('rift_rust', 0x8a5a42, 'Metal');
const hull = p.paint('rift_hull', 0x66665a, 'Wood');
/**
 * The pillar takes an entry by index and the pool rim draws one at random.
 */
const corals = [coral, pinkCoral];

/** Branches that fork twice. */
function branching(model: SolidModel, height: number, paint: p.Paint): void {
  // A single draw shifts the whole ring of four stems, so two corals of the same height still face
  // differently.
  for (const turn of around(4, model.random()))
    model.within(at(0, 0, 0, turn), () => {
      // Both forks start from this one point, so they stay joined to the stem when the shape is
      // changed. The measures are shares of height: at height 2 the elbow is at [0, 1, 0.44] and
      // the fork tips at [0.4, 2, 0.56] and [-0.4, 2, 0.56].
      const elbow: Triple = [0, height * 0.5, height * 0.22];
      bough(model, [[0, 0, 0], elbow], height * 0.1, paint, { tip: 0.8 });
      for (const side of bothSides)
        bough(
          model,
          [elbow, [side * height * 0.16, height * 0.78, height * 0.3], [side * height * 0.2, height, height * 0.28]],
          height * 0.075,
          paint,
          { tip: 0.6 },
        );
    });
}

/**
 * Sets shells round the vertical axis of the current frame, at radius from it and at random
 * heights between from and to. Each one costs a draw from the model's random numbers, on top of
 * the one for the ring, so another count also changes what is drawn for later parts.
 */
function limpets(model: SolidModel, count: number, radius: number, [from, to]: readonly [number, number]): void {
  for (const turn of around(count, model.random())) {
    const y = from + (to - from) * model.random();
    // The outer frame picks height and direction. The inner one steps out by radius and tips a
    // quarter turn, so that the shell's own axis lies level. The last profile point falls back
    // from 0.1 to 0.04, which leaves a hollow at the tip.
    model.within(at(0, y, 0, turn), () =>
      model.turned(
        at(0, 0, radius, 0, Math.PI / 2),
        [
          [0.16, 0],
          [0.08, 0.1],
          [0.05, 0.04],
        ],
        shell,
        { sides: 6 },
      ),
    );
  }
}

export function pillar(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [1, 0],
      [0.92, 0.4],
      [0.72, 0.5],
    ],
    anyAshlar(model),
    { sides: 12 },
  );
  // The drums stand 1.6 apart and are 1.6 tall, so they meet without gaps, and the last ends at
  // 5.3 + 1.6 = 6.9, where the capital begins. Change one of these numbers and the others must
  // follow. The small turn by k keeps their edges from lining up.
  for (const [k, y] of [0.5, 2.1, 3.7, 5.3].entries())
    model.turned(
      at(0, y, 0, 0.13 * k),
      [
        [0.64, 0],
        [0.7, 0.12],
        [0.68, 1.5],
        [0.62, 1.6],
      ],
      anyAshlar(model),
      { sides: 12, rough: 0.015 },
    );
  // The last point has radius 0, which closes the top.
  model.turned(
    at(0, 6.9, 0),
    [
      [0.66, 0],
      [1, 0.5],
      [1, 0.8],
      [0, 0.85],
    ],
    anyAshlar(model),
    { sides: 12 },
  );
  // A radius of 0.66 is a little less than the drums' 0.7, so the shells are rooted in the stone
  // and don't hover before it.
  limpets(model, 9, 0.66, [0.8, 4.4]);
  // Rounding the size chooses the colour: 1.3 and 1 give index 1, pink, while 1.5 rounds to 2 and
  // gives index 0. A new size can therefore change the colour too. The same turn serves for place
  // and facing, so the tilt of 0.35 goes along the line out from the axis.
  for (const [turn, y, size] of [
    [0.4, 0.4, 1.3],
    [2.4, 0.4, 1],
    [4.4, 0.4, 1.5],
  ])
    model.within(at(0.62 * Math.sin(turn), y, 0.62 * Math.cos(turn), turn, 0.35), () =>
      branching(model, size, corals[Math.round(size) % 2]),
    );
  // Starting at 0.76 keeps the weed outside the drums, which are 0.7 at their widest.
  for (const turn of around(5))
    streamer(model, [0.76 * Math.sin(turn), 5.4 + model.stray(1), 0.76 * Math.cos(turn)], 2.2, 0.34, kelp);
  for (const turn of around(2, 0.25))
    model.lump(at(0.86 * Math.sin(turn), 3.9, 0.86 * Math.cos(turn)), [0.24, 0.3, 0.24], flame, { rough: 0.03 });
}

/** Open, and what it keeps is lit. */
export function tomb(model: SolidModel): void {
  model.lump(at(0, 0, 0), [1.1, 0.3, 2.05], sand, { rough: 0.06 });
  // Spans a fan between a short hinge and a wide edge, with nine ribs in both rows. The front half
  // lies low and ignores lift; the back half rises, and lift moves its edge along x. With lift
  // 0.25 the middle rib ends at [-0.25, 1.9, 0]. Odd ribs are raised by 0.12, which makes the
  // folds.
  const halfShell = (lift: number, back: boolean) => {
    const ribs = spread(-1, 1, 9);
    const edge = ribs.map(
      (share, k): Triple => [
        back ? -0.5 + lift : 0.95,
        (k % 2 ? 0.12 : 0) + (back ? 1.9 * Math.cos(share * 0.9) : 0.5),
        1.85 * share,
      ],
    );
    // The hinge needs as many points as the edge, because the sheets pair them by index.
    const hinge = ribs.map((share): Triple => [-0.8, 0.3, 0.7 * share]);
    // Starts at 1, since a sheet joins a rib to the one before it: nine ribs give eight sheets.
    for (let k = 1; k < ribs.length; k++)
      model.sheet([hinge[k - 1], edge[k - 1], edge[k], hinge[k]], k % 2 ? shell : pinkCoral, back ? 1 : 0.9);
  };
  halfShell(0, false);
  halfShell(0.25, true);
  model.lump(at(0.05, 0.72, 0), [0.4, 0.4, 0.4], flame, { rough: 0.01, vary: 0 });
  model.within(at(-0.7, 0, 1.6), () => branching(model, 1.1, coral));
  model.within(at(-0.7, 0, -1.7), () => branching(model, 0.8, pinkCoral));
}

export function clutterA(model: SolidModel): void {
  branching(model, 1.6, coral);
  // Half the height of its neighbour, and by that half as thick, since branching scales everything
  // from height.
  model.within(at(0.4, 0, 0.35), () => branching(model, 0.8, pinkCoral));
  model.lump(at(-0.35, 0.1, 0.4), [0.2, 0.16, 0.2], flame, { rough: 0.05 });
}

/** Jars that nobody came back for. */
export function clutterB(model: SolidModel): void {
  // Size scales the whole profile but the foot's radius of 0.1. The last point drops from size to
  // 0.96 of it, inside the lip, so the mouth looks hollow.
  for (const [x, z, lean, size] of [
    [-0.2, -0.1, 0.1, 1.2],
    [0.4, 0.2, 0.34, 0.95],
  ])
    model.turned(
      at(x, 0, z, x * 3, lean),
      [
        [0.1, 0],
        [0.34 * size, 0.45 * size],
        [0.3 * size, 0.7 * size],
        [0.11 * size, 0.92 * size],
        [0.17 * size, size],
        [0.08 * size, 0.96 * size],
      ],
      p.copper,
      { sides: 9 },
    );
  // Buries the feet, which a leaning jar would otherwise show.
  model.lump(at(0.05, 0, 0.1), [0.75, 0.16, 0.7], sand, { rough: 0.08 });
}

/** Weed that hangs where the water stood, with fans of coral at its foot. */
export function wallA(model: SolidModel): void {
  for (const x of spread(-1.8, 1.8, 10))
    streamer(model, [x, 5.2 + model.stray(0.5), 0.34 + model.stray(0.08)], 2.6 + 1.6 * model.random(), 0.44, kelp);
  for (const [x, size, paint] of [
    [-1.1, 1.6, coral],
    [0.6, 2, pinkCoral],
  ] as const) {
    // The fan's upper edge is an arc, highest in the middle: for size 1.6 it stands at 1.6 there
    // and at about 0.73 at both ends. The cosine in z ripples it between 0.4 and 0.6.
    const rim = spread(-1, 1, 9).map(
      (share): Triple => [
        x + size * 0.62 * Math.sin(share * 1.3),
        size * Math.cos(share * 1.1),
        0.5 + 0.1 * Math.cos(5 * share),
      ],
    );
    // Triangles from one root to the arc; the changing last number sets the folds apart.
    for (let k = 1; k < rim.length; k++) model.sheet([[x, 0, 0.4], rim[k - 1], rim[k]], paint, k % 2 ? 1 : 0.8);
  }
}

/** Part of a ship, which came in by the wall. */
export function wallB(model: SolidModel): void {
  // The ribs get shorter by 0.5, from 4.8 down to 3.3. The last point has to stay above the one at
  // height 3, or the rib would bend back down.
  for (const [k, x] of [-1.5, -0.5, 0.5, 1.5].entries())
    bough(
      model,
      [
        [x, 0, 0.9],
        [x, 1.2, 0.66],
        [x + 0.05, 3, 0.3],
        [x + 0.1, 4.8 - 0.5 * k, 0.34],
      ],
      0.17,
      hull,
      { tip: 0.6, sides: 5 },
    );
  // Index 3, at height 2.3, is left out and makes the hole in the planking. Higher planks are
  // shorter and lie further back, as the ribs lean to the wall.
  for (const [k, y] of spread(0.5, 3.5, 6).entries())
    if (k !== 3)
      model.box(
        at(model.stray(0.2), y, 0.62 - 0.1 * k, 0, -0.16, model.stray(0.03)),
        [3.5 - 0.3 * k, 0.42, 0.1],
        hull,
        { closed: true },
      );
  limpets(model, 4, 0.7, [0.4, 1.2]);
  streamer(model, [0.6, 3.6, 0.5], 1.5, 0.4, kelp);
}

export function floor(model: SolidModel): void {
  // The first thing strewn is a star of five arms, and the return keeps a shell from being laid on
  // top of it. The other three are shells, tipped by 1.2, not quite a quarter turn, so they lie on
  // their side.
  strewn(model, 4, [0.2, 1.2], (k) => {
    if (k === 0) {
      for (const turn of around(5))
        model.within(at(0, 0.08, 0, turn), () => model.box(at(0, 0, 0.14), [0.1, 0.05, 0.3], coral, { taper: 0.5 }));
      return;
    }
    model.turned(
      at(0, 0.06, 0, 0, 1.2),
      [
        [0.12, 0],
        [0.07, 0.14],
        [0, 0.28],
      ],
      shell,
      { sides: 6 },
    );
  });
}

export function ring(model: SolidModel): void {
  model.lump(at(0, 0, 0), [0.4, 0.14, 0.4], sand, { rough: 0.08 });
  branching(model, 0.8, pinkCoral);
  // Sits among the branches, which reach 0.8.
  model.lump(at(0, 0.74, 0), [0.23, 0.23, 0.23], flame, { rough: 0.01, vary: 0 });
}

/** Around a pool: sand, shells and the first shoots of a reef. */
export function rim(model: SolidModel): void {
  model.lump(at(0, 0.01, 0), [0.78, 0.17, 0.42], sand, { rough: 0.1, vary: 0.03 });
  model.within(at(-0.3, 0.1, 0), () => branching(model, 0.5, model.pick(corals)));
  model.lump(at(0.36, 0.16, 0.06), [0.2, 0.12, 0.16], shell, { rough: 0.05 });
}

/** Weed as high as a tower, which stands in the water as if it were there. */
export function forest(model: SolidModel): void {
  for (const [k, x] of [-1.9, -0.8, 0.5, 1.7].entries()) {
    const [tall, lean] = [7.6 + 2.8 * model.random(), model.stray(0.5)];
    // The stem's centre line, from foot at 0 to top at 1. Stem and leaves both ask this function,
    // so the leaves stay attached however it sways. With k in the phase, neighbours don't bend
    // alike.
    const at0 = (share: number): Triple => [
      x + lean * share + 0.4 * Math.sin(5 * share + k),
      tall * share,
      0.5 + 0.35 * (k % 2) + 0.3 * Math.sin(4 * share + 2 * k),
    ];
    bough(model, spread(0, 1, 7).map(at0), 0.13, kelp, { tip: 0.4, sides: 4 });
    // Leaves alternate left and right, and shrink from 1.48 at the foot to 1.01 at the top. Every
    // third is pale, beginning with the lowest.
    for (const [n, share] of spread(0.04, 0.98, 15).entries()) {
      const [px, py, pz] = at0(share);
      const side = n % 2 ? 1 : -1;
      const long = 1.5 - 0.5 * share;
      model.blade(
        [
          [px, py - 0.1, pz],
          [px + side * 0.42 * long, py + 0.2 * long, pz + 0.2],
          [px + side * 0.66 * long, py + 1.25 * long, pz + model.stray(0.3)],
          [px + side * 0.16 * long, py + 0.62 * long, pz],
        ],
        n % 3 ? kelp : paleKelp,
        0.8 + 0.4 * share,
      );
    }
  }
}

/** Dropped by somebody who needed it more than he knew. */
export function anchor(model: SolidModel): void {
  // The iron, its chain and its weed share one tilted frame. Sand and corals are added after it,
  // so that they stay level on the ground.
  model.within(at(0, 0.2, 0.5, 0, -0.07, 0.1), () => {
    model.box(at(0, 0.8, 0), [0.95, 9, 0.7], rust, { taper: 0.78, bevel: 0.1 });
    // A parabola: 0.7 high in the middle and 3.6 at both ends.
    const arm = spread(-1, 1, 11).map((share): Triple => [4.3 * share, 0.7 + 2.9 * share ** 2, 0]);
    // Ten beams join eleven points. The absolute value runs from 9 down to 1 and up again, so the
    // arm is 1.03 thick in the middle and 0.47 at the ends, alike on both sides.
    for (let k = 1; k < arm.length; k++)
      model.beam(arm[k - 1], arm[k], 1.1 - 0.07 * Math.abs(2 * k - arm.length), rust, 0.75);
    for (const side of bothSides)
      model.within(at(side * 4.3, 3.3, 0.1, 0, 0, side * 0.62), () =>
        model.box(at(0, -0.7, 0), [2.2, 2.3, 0.5], rust, { taper: 0.12, closed: true, bevel: 0.06 }),
      );
    model.pole([-3.4, 8.6, 0], [3.4, 8.6, 0], 0.42, hull, { sides: 8 });
    for (const x of [-2.6, -1.2, 1.2, 2.6]) model.hoop(at(x, 8.6, 0, Math.PI / 2), 0.52, 0.12, 0.2, rust, 8);
    // The shank ends at 0.8 + 9 = 9.8, and the ring reaches down to about 9.65, so it passes
    // through the iron.
    model.hoop(at(0, 10.8, 0, 0.3), 1.15, 0.28, 0.3, rust, 12);
    // Links 1.25 apart with a radius of 0.95 overlap, and turning them by 1.8 and 0.3 in turn
    // makes them look threaded.
    for (const k of [0, 1, 2, 3])
      model.hoop(at(0.12 * k, 12.4 + 1.25 * k, 0.1, k % 2 ? 0.3 : 1.8), 0.95, 0.3, 0.3, rust, 9);
    for (const x of spread(-3.2, 3.2, 6)) streamer(model, [x, 8.3, 0.3], 1.6 + 1.4 * model.random(), 0.5, kelp);
    limpets(model, 7, 0.5, [1.6, 7]);
  });
  model.lump(at(0, 0, 0.3), [5.2, 0.5, 1.3], sand, { rough: 0.07 });
  for (const [x, size, paint] of [
    [-4.9, 2.2, coral],
    [-3, 1.3, pinkCoral],
    [4.4, 1.9, pinkCoral],
  ] as const)
    model.within(at(x, 0.1, 0.9), () => branching(model, size, paint));
}
