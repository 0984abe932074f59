// What spiders make of a wood.

import { at, between, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';

const silk = p.paint('silk', 0xcfd4d6, 'Leaves');
const deadWood = p.paint('dead_wood', 0x4a423d, 'Bark');

/** A flat ribbon that is broad across `facing`: a round thread would cost six times as much. */
function thread(model: SolidModel, from: Triple, to: Triple, width: number, facing: 'front' | 'up'): void {
  const [dx, dy, dz] = to.map((part, axis) => part - from[axis]);
  // At right angles to the thread, within the upright plane or within the level one. A thread that
  // runs along the facing axis gets no width at all, so a hanging thread needs 'front'.
  const across = facing === 'front' ? [-dy, dx, 0] : [-dz, 0, dx];
  // Dividing by the length here saves scaling `across`. For a thread along [3, 4, 0] of width 0.05
  // the half is 0.005, and the edges lie 0.025 to either side. The 1 stands in when the length is
  // 0.
  const half = width / 2 / (Math.hypot(...across) || 1);
  const beside = (point: Triple, side: number) =>
    point.map((part, axis) => part + side * half * across[axis]) as Triple;
  model.blade([beside(from, -1), beside(to, -1), beside(to, 1), beside(from, 1)], silk);
}

/** Spokes from the hub to each anchor, and rounds that sag between them. Here and there one is torn. */
function orb(model: SolidModel, hub: Triple, anchors: Triple[], rounds: number, facing: 'front' | 'up'): void {
  // Neighbours in the list are joined, and the last to the first, so the anchors must go round the
  // hub in order.
  for (const [k, anchor] of anchors.entries()) {
    const next = anchors[(k + 1) % anchors.length];
    thread(model, hub, anchor, 0.05, facing);
    for (const share of spread(0.14, 0.84, rounds)) {
      // One piece in ten or so is left out, and the spokes stay whole.
      if (model.random() < 0.1) continue;
      const [from, to] = [between(hub, anchor, share), between(hub, next, share)];
      // The middle of each piece is drawn a tenth of the way to the hub, not towards the ground.
      const sag = between(between(from, to, 0.5), hub, 0.1);
      thread(model, from, sag, 0.034, facing);
      thread(model, sag, to, 0.034, facing);
    }
  }
}

/** Something wrapped, with its foot on the place. */
function wrapped(model: SolidModel, place: ReturnType<typeof at>, height: number): void {
  // Radius and height for a body of height 1, scaled below. The bands that follow are 0.03 to
  // 0.045 wider than the body at their heights, so a new shape needs new bands.
  const shape = [
    [0, 0],
    [0.17, 0.08],
    [0.27, 0.3],
    [0.25, 0.55],
    [0.15, 0.82],
    [0.03, 1],
  ];
  model.turned(
    place,
    shape.map(([r, y]) => [r * height, y * height]),
    p.bone,
    { rough: 0.07, vary: 0.1 },
  );
  for (const [y, r] of [
    [0.22, 0.27],
    [0.4, 0.295],
    [0.58, 0.27],
    [0.74, 0.22],
  ]) {
    // `multiply` changes the matrix it is called on. Without the copy each band would start from
    // the one before, and the caller's place would be altered.
    const band = place.clone().multiply(at(0, y * height, 0, model.stray(3), model.stray(0.3)));
    model.turned(
      band,
      [
        [r * height, 0],
        [r * height, 0.045 * height],
      ],
      silk,
    );
  }
}

/** A crooked trunk through the points, with snags. */
function snag(model: SolidModel, spine: Triple[], radius: number): void {
  const [foot] = spine;
  // Five roots run from 0.6 up the trunk down to the ground. They use just x and z of the first
  // point, which is taken to stand at height 0.
  for (const angle of around(5, 0.3))
    model.pole(
      [foot[0], 0.6, foot[2]],
      [foot[0] + 2.3 * radius * Math.sin(angle), 0, foot[2] + 2.3 * radius * Math.cos(angle)],
      0.6 * radius,
      deadWood,
      { taper: 0.4, sides: 5 },
    );
  for (let k = 1; k < spine.length; k++) {
    const thick = radius * 0.72 ** (k - 1);
    // Starts a little before the joint to close the bend. The taper of 0.72 equals the factor in
    // `thick`, so each piece ends as thick as the next begins; the last runs out to a point.
    model.pole(between(spine[k - 1], spine[k], -0.06), spine[k], thick, deadWood, {
      taper: k === spine.length - 1 ? 0.1 : 0.72,
      sides: 7,
    });
    // The tip bears no branch.
    if (k === spine.length - 1) break;
    const [x, y, z] = spine[k];
    // Branches go to +z and -z in turn.
    const elbow: Triple = [x + model.stray(0.7), y + 0.6, z + (k % 2 ? 0.8 : -0.8)];
    model.pole(spine[k], elbow, 0.4 * thick, deadWood, { taper: 0.6, sides: 5 });
    model.pole(elbow, [elbow[0] + model.stray(0.4), y + 1.5, elbow[2]], 0.24 * thick, deadWood, {
      taper: 0.1,
      sides: 4,
    });
  }
}

/** Between two dead trees, and high enough to walk under at a stoop. */
export function greatWeb(model: SolidModel): void {
  for (const side of bothSides)
    snag(
      model,
      [
        [side * 2.7, 0, 0],
        [side * 2.9, 1.8, 0],
        [side * 2.5, 3.6, 0],
        [side * 1.7, 4.9, 0],
        [side * 0.3, 5.5, 0],
      ],
      0.42,
    );
  // The right half, from the foot upward. The mirrored half is reversed to come down again on the
  // left, which keeps the twelve anchors in order round the hub; otherwise threads would cross the
  // web.
  const half: Triple[] = [
    [1.3, 0.1, 0],
    [2.5, 0.7, 0],
    [2.7, 2, 0],
    [2.4, 3.4, 0],
    [1.7, 4.8, 0],
    [0.5, 5.35, 0],
  ];
  orb(model, [0.15, 2.6, 0.15], [...half, ...half.map(([x, y, z]): Triple => [-x, y, z]).reverse()], 7, 'front');
  wrapped(model, at(-1.1, 2.5, 0.1, 0, 0, 0.4), 1);
}

export function cocoonTree(model: SolidModel): void {
  snag(
    model,
    [
      [0, 0, 0],
      [0.25, 1.7, 0],
      [-0.1, 3.2, 0],
      [0.2, 4.6, 0],
      [0, 6, 0],
    ],
    0.5,
  );
  for (const side of bothSides) {
    // `side` also shifts the heights, so the right bough forks at 3.4 and the left at 2.6.
    const [fork, elbow, tip]: Triple[] = [
      [0, 3 + 0.4 * side, 0],
      [side * 1.3, 4 + 0.3 * side, 0],
      [side * 2.7, 4.1 + 0.3 * side, 0],
    ];
    model.pole(fork, elbow, 0.2, deadWood, { taper: 0.7 });
    model.pole(elbow, tip, 0.14, deadWood, { taper: 0.2 });
    const [x, y] = between(elbow, tip, 0.6);
    // The thread ends 1.1 below the bough, and the bundle's top is at 2.6 - 1.55 = 1.05 below it,
    // so the end is hidden inside.
    thread(model, [x, y, 0], [x, y - 1.1, 0], 0.05, 'front');
    wrapped(model, at(x, y - 2.6, 0), 1.55);
    // Hung on the bough's own elbow and fork, so the web follows when those points move.
    orb(
      model,
      [side * 0.8, 2.6, 0],
      [[side * 0.4, 1, 0], [side * 1.5, 2.2, 0], elbow, fork, [side * 0.2, 2.2, 0]],
      4,
      'front',
    );
  }
}

/** Spun over the litter, round a funnel. */
export function groundWeb(model: SolidModel): void {
  const rim = around(10).map((angle): Triple => {
    const reach = 1.9 + model.stray(0.35);
    return [reach * Math.sin(angle), 0.1, reach * Math.cos(angle)];
  });
  // The hub lies at the funnel's mouth, above the rim at 0.1, so the web slopes down on every
  // side.
  orb(model, [0.1, 0.42, 0], rim, 6, 'up');
  model.turned(
    at(0.1, 0, 0),
    [
      [0.42, 0],
      [0.3, 0.4],
      [0.18, 0.44],
    ],
    silk,
    { rough: 0.12 },
  );
  // A dark lid just below the funnel's edge, which makes it look deep.
  model.turned(
    at(0.1, 0.4, 0),
    [
      [0.22, 0],
      [0, 0],
    ],
    p.gloom,
  );
}

export function cocoons(model: SolidModel): void {
  wrapped(model, at(0, 0, 0, 0, 0.1), 1.25);
  for (const angle of around(4, 0.2)) {
    wrapped(model, at(0.42 * Math.sin(angle), 0, 0.42 * Math.cos(angle), angle, 0.3), 0.6 + 0.3 * model.random());
    // The offset of 0.7 leads each thread to the ground between two of the small bundles, which
    // stand about 1.57 apart.
    thread(model, [0, 1, 0], [1.1 * Math.sin(angle + 0.7), 0.03, 1.1 * Math.cos(angle + 0.7)], 0.04, 'up');
  }
}
