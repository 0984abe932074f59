// Landmarks of the Wildheart Basin: limestone that the jungle has had for a thousand years, and what its trolls made of
// wood and bone.

import type { Matrix4 } from 'three';
import { bough, hornedSkull, tatters, tusk } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { beddedRock, moss, tussock } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { skull } from '../solid/wares';

const lime = p.paint('limestone', 0xc9bb93, 'Stone');
const oldLime = p.paint('limestone_old', 0xa99d78, 'Stone');
const mossyLime = p.paint('limestone_mossy', 0x8d9a62, 'Stone');
const ochre = p.paint('ochre', 0xb5532f, 'Plaster');
const turquoise = p.paint('turquoise', 0x3f9c92, 'Plaster');
const wornTurquoise = p.paint('worn_turquoise', 0x86a08a, 'Stone');
const darkWood = p.paint('jungle_wood', 0x5f4630, 'Wood');
const palmThatch = p.paint('palm_thatch', 0xb08a48, 'Leaves');
const vine = p.paint('vine', 0x55803a, 'Leaves');
/** Two spots of water-light, seen from the gate. */
const eyeFire = p.paint('jaguarGlow', 0x7ff0d0, null);
/**
 * The order matters: canopyMass takes the last one, the darkest, by its index.
 */
const crowns = [0x3f7a3a, 0x4f8c42, 0x356c38].map((hex, k) => p.paint(`canopy_${k}`, hex, 'Leaves'));

/**
 * Repeats serve as weights: with an even pick, two blocks in five are fresh, two old and one
 * mossy.
 */
const anyLime = (model: SolidModel): p.Paint => model.pick([lime, lime, oldLime, oldLime, mossyLime]);

/** Blocks in courses, each set back a little. */
function stonework(model: SolidModel, [x, y, z]: Triple, [w, h, d]: Triple, course = 1.25): void {
  // The course is a wish, not a measure. The height is divided evenly among the rounded number of
  // rows, so the wall ends exactly at h: 10 at 1.25 gives eight rows, and 2 at a course of 2 gives
  // one. The floor of 1 keeps a low wall from vanishing.
  const rows = Math.max(1, Math.round(h / course));
  for (let row = 0; row < rows; row++) {
    const inset = 0.03 * row;
    // Odd rows take longer blocks, so that on a wide wall the joints do not line up. A width of 26
    // gives 12 blocks in even rows and 10 in odd ones.
    const columns = Math.max(1, Math.round(w / (row % 2 ? 2.6 : 2.1)));
    const width = (w - 2 * inset) / columns;
    for (let k = 0; k < columns; k++)
      model.box(
        at(x - w / 2 + inset + (k + 0.5) * width, y + (row * h) / rows, z),
        [width, h / rows, d - 2 * inset],
        anyLime(model),
        {
          bevel: 0.09,
          jitter: 0.012,
          vary: 0.13,
        },
      );
  }
}

function hangingVines(model: SolidModel, [x0, x1]: [number, number], y: number, z: number, longest: number): void {
  // There are at least two places, one at each end of the span. A width of 4.6 gives four, while
  // 1.6 would round to one and is raised to two. About a third of the places are then left bare.
  for (const x of spread(x0, x1, Math.max(2, Math.round((x1 - x0) / 1.3)))) {
    if (model.random() < 0.35) continue;
    const length = longest * (0.35 + 0.65 * model.random());
    const [half, sway] = [0.13 + 0.1 * model.random(), model.stray(0.25)];
    // The strand narrows to 0.1 at its tip and swings 0.12 toward +z on the way down. A caller
    // facing +z gets vines that hang clear of the wall; the height and z given are those of the
    // upper edge.
    model.sheet(
      [
        [x + sway - 0.05, y - length, z + 0.12],
        [x + sway + 0.05, y - length, z + 0.12],
        [x + half, y, z],
        [x - half, y, z],
      ],
      vine,
      0.85 + model.stray(0.15),
    );
  }
}

/** One walks in under a jaguar's jaw, and out under another. Its posts are the bodies that stop one. */
export function jaguarGate(model: SolidModel): void {
  for (const side of bothSides) {
    // Centred at 10.5 and 5 wide, each post has its inner face at 8, which leaves 16 between them
    // to walk through. The gate's other numbers hang on this.
    stonework(model, [10.5 * side, 0, 0], [5, 10, 6]);
    model.box(at(10.5 * side, 10, 0), [5.6, 0.7, 6.6], oldLime, { bevel: 0.12, closed: true });
    for (const z of [-2.4, 0.4, 2.6]) tussock(model, at(13.1 * side, 0, z), 1.5, vine);
    for (const z of bothSides) model.lump(at(8.4 * side, 0.1, 2.9 * z), [0.9, 0.5, 0.6], moss);
  }
  // At 17 wide it runs half a unit into either post, so the joint is buried. Its course of 2 makes
  // it a single row of blocks.
  stonework(model, [0, 8.7, 0], [17, 2, 4.6], 2);
  // The face is carved once toward +z and repeated after a half turn, so a change to gateFace
  // shows on both sides.
  for (const turn of [0, Math.PI]) model.within(at(0, 0, 0, turn), () => gateFace(model));
  for (const x of [-5, -1, 4]) model.lump(at(x, 10.8, -0.8), [1.6, 0.5, 1.3], moss);
}

/** Brow, eyes, muzzle, ears; tusks and vines down the posts. */
function gateFace(model: SolidModel): void {
  for (const side of bothSides) {
    // The panels sit on the post's front at z 3. The test on y paints the lower one turquoise and
    // the upper one ochre.
    for (const y of [2.6, 5.4]) carvedPanel(model, at(10.5 * side, y, 3), y > 3);
    // The half turn on the left mirrors the sweep, and the last PI turns the tusk over so that it
    // hangs. The other tusks of the face are placed in the same way.
    tusk(model, at(6.9 * side, 8.9, 2.2, side > 0 ? 0 : Math.PI, Math.PI), 3.4, 0.5, { sweep: 0.7 });
    // A top edge at 10.2 and z 3.25 is tucked into the post's cap, which spans y 10 to 10.7 and
    // reaches z 3.3, so the vines seem to come from under it.
    hangingVines(model, [10.5 * side - 2.3, 10.5 * side + 2.3], 10.2, 3.25, 5);
  }
  model.box(at(0, 9.4, 2.3), [8.4, 2.7, 1.6], lime, { taper: 0.86, bevel: 0.25 });
  model.box(at(0, 8.6, 3.2), [4, 1.9, 1.8], oldLime, { taper: 0.9, bevel: 0.25, closed: true });
  model.lump(at(0, 10.3, 4), [0.8, 0.4, 0.45], ochre, { rough: 0.06 });
  for (const side of bothSides) {
    model.lump(at(2.6 * side, 10.9, 3), [0.62, 0.45, 0.3], turquoise, { rough: 0.05 });
    // The pupil is taller than wide and set 0.25 further out than the eye, or the turquoise would
    // swallow it.
    model.lump(at(2.6 * side, 10.9, 3.25), [0.24, 0.36, 0.16], p.gloom, { rough: 0 });
    model.box(at(2.6 * side, 11.3, 2.8, 0, 0, -0.18 * side), [2.2, 0.4, 0.9], oldLime, { closed: true });
    model.box(at(3.7 * side, 11.9, 1.8, 0, 0, -0.2 * side), [1.8, 1.6, 0.8], lime, { taper: 0.35, bevel: 0.12 });
    tusk(model, at(1.4 * side, 8.9, 4, side > 0 ? 0 : Math.PI, Math.PI), 1.8, 0.26, { sweep: 0.5 });
  }
  hangingVines(model, [-8, 8], 8.9, 2.45, 2.4);
}

/** A jaguar's rosette in a frame: a ring of spots about a heart. */
function carvedPanel(model: SolidModel, place: Matrix4, bright: boolean): void {
  model.within(place, () => {
    model.box(at(0, 0, 0), [3.4, 2, 0.3], oldLime, { bevel: 0.08 });
    model.box(at(0, 0.2, 0.06), [2.9, 1.6, 0.28], bright ? ochre : turquoise, { bevel: 0.03 });
    model.lump(at(0, 1, 0.34), [0.34, 0.34, 0.08], lime, { rough: 0.05 });
    // The spots lie on an ellipse rather than a circle because the field is 2.9 by 1.6. Its centre
    // at y 1 is the middle of both frame and field.
    for (const turn of around(7))
      model.lump(at(0.95 * Math.sin(turn), 1 + 0.6 * Math.cos(turn), 0.34), [0.24, 0.17, 0.07], lime, { rough: 0.05 });
  });
}

/** The near side has steps; on top a shrine with a mask over its door. */
export function ritualPyramid(model: SolidModel): void {
  for (let tier = 0; tier < 4; tier++) {
    const [w, d] = [26 - 4.6 * tier, 17 - 3.6 * tier];
    // The tiers shrink by 3.6 in depth but move back only 0.9, so the treads are uneven: 2.7 deep
    // on the near side, where the fronts stand at -7, -4.3, -1.6 and 1.1, and 0.9 deep at the
    // back.
    const z = 1.5 + 1.5 * tier * 0.6;
    stonework(model, [0, 2.45 * tier, z], [w, 2.3, d], 1.15);
    // The tiers are 2.3 tall but rise by 2.45. This trim, from 2.12 to 2.48 above the tier's foot,
    // covers the 0.15 between.
    model.box(at(0, 2.45 * tier + 2.12, z), [w + 0.5, 0.36, d + 0.5], tier % 2 ? ochre : oldLime, {
      bevel: 0.08,
      closed: true,
    });
    for (const side of bothSides)
      model.lump(at((side * w) / 2.6, 2.45 * tier + 2.5, z - d / 2 + 0.6), [1.5, 0.3, 0.7], moss);
  }
  // The steps are pillars that all start from the ground, so nothing hollow shows from the side.
  // Fourteen rises of 0.7 make 9.8, the height at which the shrine's floor is set.
  for (let step = 0; step < 14; step++)
    model.box(at(0, 0, -9.9 + 0.62 * step), [5.4, 0.7 * (step + 1), 0.66], step % 3 ? lime : oldLime, {
      bevel: 0.05,
      vary: 0.1,
    });
  for (const side of bothSides) {
    for (const [k, y] of [1.6, 4.2, 6.8].entries()) {
      model.box(at(3.4 * side, 0, -8.6 + 2.6 * k), [1.1, y + 1.2, 2.4], oldLime, { bevel: 0.1 });
      model.lump(at(3.4 * side, y + 1.5, -9 + 2.6 * k), [0.55, 0.5, 0.7], turquoise, { rough: 0.12 });
    }
  }
  stonework(model, [0, 9.8, 4.5], [10, 5.4, 7], 1.35);
  model.box(at(0, 15.2, 4.5), [11, 0.6, 8], ochre, { closed: true, bevel: 0.1 });
  model.box(at(0, 15.8, 4.5), [9, 1.5, 6], lime, { taper: 0.7, bevel: 0.12 });
  // The shrine's front is at z 1, and this dark slab runs from 0.65 to 1.15, so it breaks the
  // surface and reads as a doorway without a hole being cut.
  model.box(at(0, 9.8, 0.9), [2.6, 3.3, 0.5], p.gloom, { bevel: 0 });
  model.lump(at(0, 14.1, 0.85), [1.5, 1.05, 0.5], turquoise, { rough: 0.05 });
  for (const side of bothSides) {
    model.lump(at(0.55 * side, 14.3, 0.42), [0.28, 0.2, 0.14], p.ember, { rough: 0 });
    // Three feathers on either side, rolled by their own turn so that they point away from the
    // mask. Comparing with 0.95 is exact because it is the very number in this list; a computed
    // turn would need another test.
    for (const turn of [0.5, 0.95, 1.4])
      model.box(
        at(1.3 * side * Math.sin(turn), 14.1 + 1.2 * Math.cos(turn), 1, 0, 0, -side * turn),
        [0.5, 1.3, 0.14],
        turn === 0.95 ? ochre : p.saffron,
        {
          taper: 0.3,
        },
      );
  }
  // These vines are on the side that faces -z, so their forward swing carries the tips back toward
  // the wall, from 0.42 to 0.54. They still clear it, for it stands at 1.
  hangingVines(model, [-5, 5], 15.3, 0.42, 3);
}

export function canopyPlatform(model: SolidModel): void {
  for (const x of bothSides)
    for (const z of bothSides)
      model.pole([2.1 * x, 0, 2.1 * z], [1.9 * x, 9.3, 1.9 * z], 0.34, darkWood, { taper: 0.7, sides: 7 });
  for (const z of spread(-2.9, 2.9, 8))
    model.box(at(0, 7.3, z), [6.6, 0.18, 0.76], model.pick([darkWood, p.oak]), { closed: true });
  for (const side of bothSides) {
    model.beam([-3, 7.2, 2.4 * side], [3, 7.2, 2.4 * side], 0.26, darkWood);
    model.beam([-3.2, 8.4, 3 * side], [3.2, 8.4, 3 * side], 0.1, p.sacking);
  }
  for (const rung of spread(0.6, 7, 12)) model.beam([-0.5, rung, 3.1], [0.5, rung, 3.1], 0.1, p.oak);
  for (const x of [-0.5, 0.5]) model.beam([x, 0, 3.2], [x, 7.6, 3.05], 0.12, darkWood);
  roof(model, 9.1, 3.9, 2.4);
}

function roof(model: SolidModel, y: number, radius: number, height: number): void {
  // Three skirts of thatch, each raised by 0.3 of the height and turned a little so that the nine
  // sides do not line up. A skirt ends 0.42 further in than its share: the first at 0.58, under
  // the second's eave at 0.72. The last share is 0.42 itself, so it closes to a point.
  for (const [k, share] of [1, 0.72, 0.42].entries())
    model.turned(
      at(0, y + 0.3 * k * height, 0, 0.3 * k),
      [
        [radius * share, -0.25],
        [radius * share * 0.98, 0.1],
        [radius * (share - 0.42), 0.45 * height],
      ],
      palmThatch,
      { sides: 9, rough: 0.07, vary: 0.16 },
    );
}

/** Along x, sagging. */
export function ropeBridge(model: SolidModel): void {
  // The height falls in a straight line from 0.55 at x 7 or -7 to 0.1 in the middle. Planks, ropes
  // and hangers all read it, so the bridge bends as one.
  const sag = (x: number) => 0.55 - (1 - Math.abs(x) / 7) * 0.45;
  for (const x of spread(-6.5, 6.5, 14))
    model.box(
      at(x, sag(x) - 0.1, 0, model.stray(0.05), 0, model.stray(0.05)),
      [0.8, 0.14, 3.1],
      model.pick([p.oak, darkWood, p.driftwood]),
      { closed: true },
    );
  for (const z of bothSides) {
    for (const x of bothSides) model.pole([7 * x, 0, 1.8 * z], [7.1 * x, 2.7, 1.85 * z], 0.2, darkWood, { taper: 0.8 });
    // The hand rope bends more than the deck: 1.5 above it in the middle, 2 above it at the ends.
    // There it comes to 2.55, below the post tops at 2.7.
    const rope = spread(-7, 7, 9).map((x): Triple => [x, sag(x) + 1.5 + 0.5 * (Math.abs(x) / 7) ** 2, 1.75 * z]);
    // It starts at 1 because each length of rope reaches back to the point before it; nine points
    // make eight lengths.
    for (let k = 1; k < rope.length; k++) {
      model.beam(rope[k - 1], rope[k], 0.09, p.sacking);
      model.beam(rope[k], [rope[k][0], sag(rope[k][0]), 1.6 * z], 0.05, p.sacking);
    }
  }
}

/** Bent poles under hides, a heap of bones beside the hole. */
export function beastDen(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [4.1, 0],
      [3.9, 1.6],
      [3.2, 2.9],
      [1.8, 3.8],
      [0, 4.1],
    ],
    p.soil,
    { sides: 10, rough: 0.06, vary: 0.14 },
  );
  for (const turn of around(9)) {
    // Turns a distance from the axis and a height into a point at this pole's bearing. The last
    // radius given below is -0.3, past the axis, so the poles cross over the top.
    const reach = (r: number, y: number): Triple => [r * Math.sin(turn), y, r * Math.cos(turn)];
    // The sine and cosine fold the turn into -PI to PI, so that one just short of a full circle
    // counts as near 0: 6 becomes about -0.28. Poles within 0.5 of +z are left out, which keeps
    // the hole open.
    if (Math.abs(Math.atan2(Math.sin(turn), Math.cos(turn))) > 0.5)
      bough(model, [reach(4.5, 0), reach(4.05, 2), reach(2.4, 4), reach(-0.3, 4.9)], 0.2, darkWood, { tip: 0.4 });
  }
  for (const [turn, size] of [
    [1.4, 1.7],
    [2.8, 1.9],
    [4.5, 1.6],
  ])
    model.lump(
      at(3 * Math.sin(turn), 2.6, 3 * Math.cos(turn)),
      [size, 0.8, size],
      model.pick([p.leather, palmThatch]),
      { rough: 0.12 },
    );
  model.disc(at(0, 1.4, 3.5, 0, -0.12), 1.45, 0.5, p.gloom, 11);
  for (const side of bothSides)
    tusk(model, at(1.7 * side, 0, 4, side > 0 ? 0.2 : Math.PI - 0.2), 3.6, 0.24, { sweep: 1.3 });
  hornedSkull(model, at(0, 3.1, 3.7, 0, 0.3), 1.2);
  // The x serves as the turn as well, so the skulls look different ways without a third number.
  for (const [x, z] of [
    [2.6, 4.3],
    [2.2, 4.9],
    [-2.7, 4.6],
  ])
    skull(model, at(x, 0, z, x), 0.4);
}

/** It looks both ways: at who comes, and after who goes. */
export function maskTotem(model: SolidModel): void {
  model.pole([0, 0, 0], [0, 5.4, 0], 0.44, darkWood, { taper: 0.75, sides: 8 });
  for (const turn of [0, Math.PI]) model.within(at(0, 0, 0, turn), () => masks(model));
  // The fan stands at z 0, between the two faces, so one set of feathers serves both.
  for (const turn of spread(-1.1, 1.1, 7))
    model.box(
      at(0.35 * Math.sin(turn), 5.1, 0, 0, 0, -turn),
      [0.2, 1.5, 0.07],
      model.pick([ochre, p.saffron, turquoise]),
      { taper: 0.3 },
    );
  tatters(model, at(0, 3.5, 0.1), 1.8, 0.9, p.redCloth);
  for (const turn of around(5)) tussock(model, at(0.6 * Math.sin(turn), 0, 0.6 * Math.cos(turn)), 0.8, vine, 4);
}

function masks(model: SolidModel): void {
  for (const [k, y] of [1, 2.7, 4.4].entries()) {
    const paint = [turquoise, p.bone, ochre][k];
    // The masks grow upward: 0.8, 0.94, 1.08. The tallest is 1.4 times 1.08, about 1.51, and they
    // stand 1.7 apart, so none meets the next. The paints are taken by the same index, so the two
    // lists must stay equally long.
    const size = 0.8 + 0.14 * k;
    model.box(at(0, y - 0.65 * size, 0.34), [1.25 * size, 1.4 * size, 0.4], paint, {
      taper: 1.12,
      bevel: 0.1,
      closed: true,
    });
    model.box(at(0, y + 0.3 * size, 0.56), [1.4 * size, 0.22 * size, 0.28], darkWood, { closed: true });
    for (const side of bothSides) {
      model.lump(at(0.33 * side * size, y + 0.12 * size, 0.6), [0.15 * size, 0.12 * size, 0.09], p.gloom, { rough: 0 });
      model.box(at(0.8 * side * size, y, 0.3, 0, 0, -0.5 * side), [0.5 * size, 0.16, 0.1], p.saffron);
    }
    model.box(at(0, y - 0.5 * size, 0.55), [0.75 * size, 0.24 * size, 0.14], p.gloom);
    for (const x of [-0.22, 0, 0.22]) model.box(at(x * size, y - 0.44 * size, 0.62), [0.09, 0.15 * size, 0.06], p.bone);
  }
}

export function ancestorRuin(model: SolidModel): void {
  for (const [x, height, tilt] of [
    [-2.1, 5.8, -0.16],
    [1.7, 6.6, 0.12],
    [0, 3.8, 0],
  ]) {
    // Tilting a slab lifts one edge of its foot, by at most 1.05 times sin 0.16, or about 0.17.
    // Sinking it 0.2 keeps that edge in the ground.
    model.within(at(x, -0.2, 0, 0, 0, -tilt), () => {
      stonework(model, [0, 0, 0], [2.1, height, 1.5], 1.3);
      model.box(at(0, height - 1.7, 0.75), [1.4, 1.3, 0.2], height > 6 ? turquoise : ochre, { bevel: 0.08 });
    });
    model.lump(at(x, height - 0.2, 0), [0.9, 0.25, 0.7], moss);
  }
  hangingVines(model, [-2.8, -1.2], 5.4, 0.85, 3);
  for (const turn of around(7)) tussock(model, at(3.4 * Math.sin(turn), 0, 1.4 * Math.cos(turn)), 1.2, vine);
}

export function limestoneCliff(model: SolidModel): void {
  beddedRock(model, at(0, 0, 0), [6.5, 15, 4.5], { bed: 2.2, narrowing: 0.35 });
  beddedRock(model, at(4.6, 0, 2.2), [3.4, 8, 3], { bed: 1.7 });
  hangingVines(model, [-4, 4], 11, 4.1, 6);
}

/** A buttress of the valley's rim. */
export function rimRib(model: SolidModel): void {
  beddedRock(model, at(0, 0, 0), [4.6, 17, 4.2], { bed: 2.6, narrowing: 0.5 });
}

/** A stretch of forest, seen from below and far off. */
export function canopyMass(model: SolidModel): void {
  for (const [k, turn] of around(9).entries()) {
    // Every third crown stands close to the middle and is raised by 5, so the mass is domed: 17 to
    // 22 there against 12 to 17 around it.
    const out = k % 3 === 0 ? 3 : 7.5;
    const size = 4.5 + 2.5 * model.random();
    const height = 12 + 5 * model.random() + (k % 3 === 0 ? 5 : 0);
    model.lump(at(out * Math.sin(turn), height, out * Math.cos(turn)), [size, 0.72 * size, size], model.pick(crowns), {
      rough: 0.2,
      vary: 0.12,
    });
    // Trunks go under the odd crowns alone and run up to the crown's centre, so their tops are
    // hidden in the leaves.
    if (k % 2)
      model.pole(
        [out * Math.sin(turn), 0, out * Math.cos(turn)],
        [out * Math.sin(turn), height, out * Math.cos(turn)],
        0.8,
        p.bark,
        { taper: 0.7 },
      );
  }
  model.lump(at(0, 4, 0), [11, 7, 11], crowns[2], { rough: 0.16 });
}

/** Of the ring about the arena. What is carved in it is worn, or it would look like a mark of the fight. */
export function ringSlab(model: SolidModel): void {
  model.box(at(0, 0, 0), [4.5, 0.3, 2.7], lime, { bevel: 0.1 });
  model.box(at(0, 0.25, 0), [3.3, 0.08, 1.7], oldLime, { bevel: 0.03 });
  model.lump(at(0, 0.3, 0), [0.42, 0.1, 0.42], wornTurquoise, { rough: 0.1 });
  for (const turn of around(6))
    model.lump(at(1.1 * Math.sin(turn), 0.3, 0.55 * Math.cos(turn)), [0.24, 0.08, 0.17], mossyLime, { rough: 0.1 });
}

/** Edges a runnel, sunk into the ground. */
export function runnelKerb(model: SolidModel): void {
  // Stones of 1.42 are set 1.5 apart, leaving a joint of 0.08. Pieces laid 3 apart along x carry
  // on the same rhythm.
  for (const x of spread(-0.75, 0.75, 2))
    model.box(at(x, 0, 0, model.stray(0.05)), [1.42, 0.3, 0.52], anyLime(model), { bevel: 0.07, vary: 0.12 });
}

/** Three bones hold the bowl. */
export function boneBrazier(model: SolidModel): void {
  for (const turn of around(3))
    bough(
      model,
      [
        [0.75 * Math.sin(turn), 0, 0.75 * Math.cos(turn)],
        [0.35 * Math.sin(turn), 0.9, 0.35 * Math.cos(turn)],
        [0.62 * Math.sin(turn), 2, 0.62 * Math.cos(turn)],
      ],
      0.12,
      p.bone,
      { tip: 0.6 },
    );
  model.turned(
    at(0, 1.35, 0),
    [
      [0.2, 0],
      [0.62, 0.35],
      [0.55, 0.4],
      [0, 0.3],
    ],
    p.copper,
    { sides: 9 },
  );
}

/**
 * The head of the valley: the pyramid that the one with the shrine is only the threshold of. A unit of it is five yards,
 * for it is never seen from near. Its foot is at z 0.
 */
export const greatPyramid = (model: SolidModel): void => model.within(at(0, 0, 0, Math.PI), () => raiseTerraces(model));

/** Toward +z. */
function raiseTerraces(model: SolidModel): void {
  const rise = 1.5;
  for (let tier = 0; tier < 7; tier++) {
    // Each terrace loses 1.5 of its half width and stands 1.25 further back, so the half widths
    // run from 14 down to 5. The stair's cheeks below repeat the 1.25 and must follow it.
    const [half, y, z] = [14 - 1.5 * tier, rise * tier, 1.25 * tier];
    terrace(model, half, y, z, rise);
    overgrow(model, half, y + rise, z);
  }
  // The stair, straight up to the sanctuary.
  const top = 7 * rise;
  // Unlike the smaller pyramid's, these steps are one riser thick. They climb 10.5 over 18 times
  // 0.48, a slope of about 1.22, close to the terraces' 1.5 over 1.25, so the stair keeps to their
  // line. The depth of 0.9 laps each step under the next.
  for (let step = 0; step < 18; step++)
    model.box(at(0, (step * top) / 18, -0.35 + 0.48 * step), [2.5, top / 18, 0.9], step % 3 ? lime : oldLime, {
      bevel: 0.03,
    });
  for (const side of bothSides)
    for (let tier = 0; tier < 7; tier++) {
      // The inner side is at 1.275, just clear of the stair's 1.25. At 1.75 tall the block stands
      // 0.25 above the tread of its own terrace.
      model.box(at(1.65 * side, rise * tier, 1.25 * tier - 0.3), [0.75, 1.75, 1.3], oldLime, { bevel: 0.07 });
      model.lump(at(1.65 * side, rise * tier + 1.85, 1.25 * tier - 0.5), [0.34, 0.3, 0.4], turquoise, { rough: 0.12 });
    }
  model.box(at(0, top, 10.4), [7.4, 2.3, 3], lime, { bevel: 0.1 });
  model.box(at(0, top + 2.3, 10.4), [8, 0.4, 3.5], ochre, { closed: true });
  model.box(at(0, top + 2.7, 10.4), [6.4, 1.6, 1.2], oldLime, { taper: 0.8 });
  // The sanctuary's front is at z 8.9 and these slabs begin at 8.81, so they show as dark doors on
  // its face.
  for (const x of [-2.1, 0, 2.1]) model.box(at(x, top, 8.86), [1.1, 1.6, 0.1], p.gloom, { bevel: 0 });
  // What has grown out of its heart.
  bough(
    model,
    [
      [0.4, top + 3, 11],
      [-0.2, top + 6, 11.2],
      [0.5, top + 8.6, 11],
    ],
    1,
    p.bark,
    { tip: 0.6, sides: 7 },
  );
  for (const [x, y, z, r] of [
    [0, 10.2, 11, 3.4],
    [-3.4, 8.6, 10.6, 2.5],
    [3.5, 9, 11, 2.7],
    [1.2, 8.2, 8.8, 2],
  ])
    model.lump(at(x, top + y, z), [r, 0.68 * r, r], model.pick(crowns), { rough: 0.2, vary: 0.12 });
}

/** A slope, a frieze of dark niches in a frame, and a cornice that throws a line of shade. */
function terrace(model: SolidModel, half: number, y: number, z: number, rise: number): void {
  const [sill, brow] = [y + 0.36 * rise, y + 0.84 * rise];
  // Bays come out about 2 wide whatever the terrace: 14 bays of exactly 2 for a half width of 14,
  // and 13 of about 1.92 for 12.5.
  const pieces = Math.round(half);
  for (const [k, x] of spread(-half, half, pieces + 1).entries()) {
    // The spread gives one more point than there are bays; the last is merely the far edge of the
    // bay before it.
    if (k === pieces) break;
    const next = x + (2 * half) / pieces;
    const paint = anyLime(model);
    // The corners run from next back to x, which is counter-clockwise when seen from the front at
    // -z. The wall and the niches keep the same order.
    model.face(
      [
        [next, y, z - 0.34],
        [x, y, z - 0.34],
        [x, sill, z],
        [next, sill, z],
      ],
      paint,
      0.9 + model.stray(0.08),
    );
    model.face(
      [
        [next, sill, z],
        [x, sill, z],
        [x, y + rise, z],
        [next, y + rise, z],
      ],
      anyLime(model),
      0.92 + model.stray(0.1),
    );
    for (const share of [0.27, 0.73]) {
      const middle = x + share * (next - x);
      if (model.random() < 0.1) continue;
      // Given as offsets from the niche's middle and shares of the height. With a rise of 1.5 it
      // spans about 0.11 to 0.62 above the sill and ends below the cornice. Standing 0.015 before
      // the wall keeps the two surfaces from flickering through one another.
      const niche = [
        [0.26, 0.1],
        [-0.26, 0.1],
        [-0.26, 0.55],
        [0.26, 0.55],
      ].map(([aside, up]): [number, number, number] => [middle + aside, sill + up * rise * 0.75, z - 0.015]);
      model.face(niche, p.gloom, 1);
    }
    // Here and there a stretch of the cornice has come down.
    if (model.random() < 0.12) continue;
    // The 0.84 at which it starts and its own 0.16 make up the full rise, so its top is level with
    // the tread. It juts 0.18 in front of the wall, and the extra 0.02 of width closes the joint
    // with its neighbour.
    model.box(at((x + next) / 2, brow, z + 0.42), [next - x + 0.02, 0.16 * rise, 1.2], tierTrim(model), {
      bevel: 0.05,
      closed: true,
    });
  }
  // The next terrace stands 1.25 further back, so a tread of 1.3 runs slightly under it and leaves
  // no slit.
  const back = z + 1.3;
  model.face(
    [
      [-half, y + rise, z - 0.1],
      [half, y + rise, z - 0.1],
      [half, y + rise, back],
      [-half, y + rise, back],
    ].reverse() as Triple[],
    mossyLime,
    0.95,
  );
  for (const side of bothSides) {
    const end: Triple[] = [
      [side * half, y, z],
      [side * half, y, back + 8],
      [side * half, y + rise, back + 8],
      [side * half, y + rise, z],
    ];
    // The same outline seen from the left and from the right runs in opposite directions.
    // Reversing the right one makes both counter-clockwise from outside.
    model.face(side > 0 ? end.reverse() : end, oldLime, 0.8);
  }
}

const tierTrim = (model: SolidModel): p.Paint => model.pick([lime, lime, ochre, mossyLime]);

/** Bushes on a tread, thickest toward its ends, and what hangs from them over the frieze. */
function overgrow(model: SolidModel, half: number, y: number, z: number): void {
  for (const x of spread(-half, half, Math.round(half))) {
    const out = Math.abs(x) / half;
    // Nothing grows within 2.4 of the middle, which keeps the stair and its cheeks free; those end
    // at 2.025. Beyond that the chance rises with the square of the distance: about 0.44 halfway
    // out and certain at the ends.
    if (Math.abs(x) < 2.4 || model.random() > 0.25 + 0.75 * out * out) continue;
    const size = 0.42 + 0.75 * model.random() * (0.4 + 0.6 * out);
    model.lump(at(x, y + 0.35 * size, z + 0.55), [1.15 * size, 0.8 * size, 0.8 * size], model.pick(crowns), {
      rough: 0.22,
      vary: 0.14,
    });
    // The strand begins at z - 0.24, just in front of the cornice's edge at z - 0.18, so it falls
    // past it instead of through it.
    if (model.random() < 0.7) {
      const [length, width] = [0.5 + 0.9 * model.random(), 0.16 + 0.24 * model.random()];
      model.face(
        [
          [x + width, y + 0.05, z - 0.24],
          [x + 0.3 * width, y - length, z - 0.2],
          [x - 0.3 * width, y - length, z - 0.2],
          [x - width, y + 0.05, z - 0.24],
        ].reverse() as Triple[],
        vine,
        0.85 + model.stray(0.15),
      );
    }
  }
}

/** A jaguar's head as high as a house, from whose jaws a spring falls. A unit is two yards, and its lip is at y 2. */
export const jaguarSpout = (model: SolidModel): void => model.within(at(0, 0, 0, Math.PI), () => carveHead(model));

/** It looks to -z. */
function carveHead(model: SolidModel): void {
  // The extras are spread last, so a caller can override the bevel or jitter set here as well as
  // add a taper.
  const stone = (place: Matrix4, size: Triple, more = {}) =>
    model.box(place, size, anyLime(model), { bevel: 0.16, jitter: 0.02, closed: true, ...more });
  // Neck and skull, in courses.
  for (const [row, [w, h, d]] of (
    [
      [9, 2.3, 4.6],
      [9.6, 2.2, 4.4],
      [9.2, 2.1, 4.2],
      [7.6, 1.4, 3.6],
    ] as Triple[]
  ).entries()) {
    // These are the running sums of the heights above: 2.3, then 2.2 more, then 2.1 more. Changing
    // a course's height means changing the entries after it. Three and four blocks by turns keep
    // the joints apart.
    const y = [0, 2.3, 4.5, 6.6][row];
    const columns = 3 + (row % 2);
    for (let k = 0; k < columns; k++)
      stone(at(-w / 2 + ((k + 0.5) * w) / columns, y, 2.6 + 0.18 * row), [w / columns, h, d]);
  }
  // Lower jaw, the throat, and the muzzle over it.
  stone(at(0, 0.5, -0.7), [5, 1.5, 3.6], { taper: 0.94 });
  for (const side of bothSides) stone(at(2.75 * side, 0.2, 0.1), [1.3, 3.7, 2.3], { taper: 0.9 });
  // The lower jaw ends at y 2 and the muzzle begins at 4. This dark slab runs from 1.9 to 4.2, so
  // it fills the open mouth and its edges are hidden in the stone.
  model.box(at(0, 1.9, 0.5), [4.3, 2.3, 0.5], p.gloom, { bevel: 0 });
  stone(at(0, 4, -0.9), [5, 1.9, 3.6], { taper: 0.84 });
  stone(at(0, 5.3, 0.3), [2.5, 1.6, 2.6], { taper: 0.8 });
  model.lump(at(0, 5.6, -2.25), [1.1, 0.5, 0.55], ochre, { rough: 0.07 });
  for (const side of bothSides) {
    // Whiskers' pads, fangs, eyes under heavy brows, round ears.
    model.lump(at(1.5 * side, 4.5, -2.3), [1.15, 0.75, 0.7], lime, { rough: 0.08 });
    // The outer fang is the long one: from 4.15 down 2.1 it comes almost to the lip at y 2. The
    // inner is less than half that.
    for (const [x, length] of [
      [1.75, 2.1],
      [0.75, 1],
    ])
      tusk(model, at(x * side, 4.15, -2.2, side > 0 ? 0 : Math.PI, Math.PI), length, 0.3, { sweep: 0.35 });
    tusk(model, at(2.05 * side, 1.9, -2.1, side > 0 ? Math.PI : 0), 1.3, 0.26, { sweep: 0.3 });
    model.lump(at(2.55 * side, 6.1, 0.35), [0.95, 0.62, 0.4], p.gloom, { rough: 0.05 });
    // Smaller than the dark socket and set 0.25 further toward -z, so the glow stands out with a
    // dark rim about it.
    model.lump(at(2.5 * side, 6.1, 0.1), [0.62, 0.46, 0.32], eyeFire, { rough: 0 });
    stone(at(2.6 * side, 6.6, 0.1, 0, 0, 0.2 * side), [3, 0.75, 1.7]);
    // The quarter turn points the profile's axis to -z, the way the head looks. The profile rises
    // to its rim at 0.5 and sinks to 0.1 in the middle, which makes the ear a shallow dish open to
    // the front.
    model.turned(
      at(3.7 * side, 7.5, 1.9, 0, -Math.PI / 2),
      [
        [1.35, -0.4],
        [1.25, 0.5],
        [0.7, 0.45],
        [0, 0.1],
      ],
      oldLime,
      { sides: 9, rough: 0.03 },
    );
    for (const [x, y] of [
      [3.9, 4.9],
      [4.1, 3.2],
      [3.3, 2.2],
    ]) {
      model.lump(at(x * side, y, 0.45), [0.52, 0.42, 0.16], ochre, { rough: 0.1 });
      // The pale heart lies further forward than its ochre spot, since -z is the front here; at
      // the same depth it would be buried.
      model.lump(at(x * side, y, 0.32), [0.22, 0.18, 0.12], lime, { rough: 0.1 });
    }
  }
  for (const [x, y, z, size] of [
    [-2.6, 8, 1.7, 1.1],
    [0.4, 8.2, 2.4, 1.5],
    [3.1, 7.2, 3.6, 1.3],
    [-4.6, 5.9, 2.2, 0.9],
    [4.6, 6, 2.6, 0.8],
  ])
    model.lump(at(x, y, z), [1.4 * size, 0.5 * size, size], moss, { rough: 0.2 });
  hangingVines(model, [-4.6, -3], 6.6, 0.2, 4.2);
  hangingVines(model, [3.2, 4.7], 6.7, 0.2, 3.6);
}
