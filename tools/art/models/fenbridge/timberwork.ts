// How the marsh builds: on piles, of boards and logs, under reed.

import type { Matrix4 } from 'three';
import { fenbridgeOwnColours } from '../../../../src/game/content/models/fenbridgeSurfaces';
import { lerp } from '../../../../src/game/content/shared/numbers';
import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { wallsOf } from '../town/masonry';
import type { WallPlace } from '../town/shell';

/**
 * Builds fenland structures and their furnishings by adding boxes, beams, poles and faces to the
 * SolidModel passed in. The two storey builders take the same footprint and heights, and both
 * return the placement function from `wallsOf`, so a caller can set further things on the walls
 * just raised. The gable, fish, frame and vat are drawn in local coordinates under a `place`
 * matrix, while the deck, storeys and thatch sit around the model's own origin. Small random draws
 * from the model keep boards, logs and reed from looking uniform.
 */
export const reed = p.paint('reed_thatch', fenbridgeOwnColours.reedThatch, 'Leaves');
export const weathered = p.paint('weathered_wood', fenbridgeOwnColours.weatheredWood, 'Wood');
export const rope = p.paint('rope', 0xa89468, 'Cloth');
export const mirelight = p.paint('mirelightGlow', 0x8fe86a, null);
/**
 * The order matters: `logStorey` takes entry 2, the palest, for the cut ends of its logs, while
 * `hideFrame` picks from the whole list.
 */
export const hides = [0xb98a58, 0x8a5c3a, 0xcdb48a].map((hex, k) => p.paint(`hide_${k}`, hex, 'Cloth'));
const fishSkin = p.paint('fish_skin', 0xa9bcb8, 'Cloth');

/** Doors open at this height. */
export const DECK = 0.5;

/** Boards on piles over the whole plot, for that is where the rules stop a walker. */
export function deck(model: SolidModel, width: number, depth: number, height = DECK): void {
  // A dark block whose top meets the underside of the boards, so the gaps between them show gloom
  // and not the ground.
  model.box(at(0, 0, 0), [width - 0.7, height - 0.1, depth - 0.7], p.gloom, { bevel: 0, jitter: 0 });
  // A width of 6 gives round(13.04) = 13 boards at a pitch of about 0.46. Each is 0.42 wide, which
  // leaves a gap of some 0.04.
  const boards = Math.round(width / 0.46);
  for (const x of spread(0.23 - width / 2, width / 2 - 0.23, boards))
    model.box(at(x, height - 0.1, 0), [0.42, 0.1, depth - 0.2 * model.random()], weathered, { vary: 0.2 });
  for (const side of bothSides) {
    const z = side * (depth / 2 - 0.2);
    model.beam([0.1 - width / 2, height - 0.2, z], [width / 2 - 0.1, height - 0.2, z], 0.2);
    for (const x of spread(0.2 - width / 2, width / 2 - 0.2, Math.round(width / 1.7))) {
      // Piles within 1 of a corner rise 0.55 above the deck as posts; the others stop at the
      // underside of the boards. With width 6 and height 0.5, the piles at ±2.8 reach 1.05 and
      // those at ±0.93 reach 0.4.
      const top = height + (Math.abs(x) > width / 2 - 1 ? 0.55 : -0.1);
      model.pole([x, 0, z], [x, top, z], 0.19, p.timber, { ends: weathered });
    }
  }
}

/**
 * A footprint measured over its outer faces, with `from` and `to` as the heights of its foot and
 * top.
 */
interface Storey {
  width: number;
  depth: number;
  from: number;
  to: number;
  /** Of its middle. */
  z?: number;
}

/** Upright boards, none as long as the next, between corner posts. */
export function boardedStorey(model: SolidModel, { width, depth, from, to, z = 0 }: Storey, paint: p.Paint): WallPlace {
  const on = wallsOf(width, depth, z);
  // The core stands 0.02 inside the footprint on each side and backs the boards, so nobody sees
  // through the gaps.
  model.box(at(0, from, z), [width - 0.04, to - from, depth - 0.04], p.timber, { bevel: 0, jitter: 0, closed: true });
  for (const side of ['front', 'right', 'back', 'left'] as const) {
    const half = (side === 'front' || side === 'back' ? width : depth) / 2;
    // A wall 4 long has half = 2, hence 9 boards, each 4 / 9 - 0.04 = 0.40 wide.
    const boards = Math.round(half / 0.22);
    for (const along of spread(0.2 - half, half - 0.2, boards)) {
      // The same amount raises the foot and shortens the board, so the tops stay level at `to` and
      // only the feet are ragged.
      const short = 0.14 * model.random();
      model.box(on(side, along, from + short), [(2 * half) / boards - 0.04, to - from - short, 0.08], paint, {
        vary: 0.24,
      });
    }
    model.within(on(side, 0, to - 0.12, 0.04), () => model.beam([-half, 0, 0], [half, model.stray(0.05), 0], 0.2));
  }
  for (const [u, v] of fourCorners) {
    const [x, back] = [(u * width) / 2, z + (v * depth) / 2];
    model.pole([x, from, back], [x + model.stray(0.05), to, back], 0.17, p.timber);
  }
  return on;
}

/** Round logs that cross at the corners. */
export function logStorey(model: SolidModel, { width, depth, from, to, z = 0 }: Storey): WallPlace {
  const radius = 0.23;
  // Its faces lie 0.08 outside the logs' centre lines but 0.15 inside their outer curve, which
  // fills the chinks and still lets the logs stand proud.
  model.box(at(0, from, z), [width - 0.3, to - from, depth - 0.3], p.timber, { bevel: 0, jitter: 0 });
  const [x, back] = [width / 2 - radius, depth / 2 - radius];
  const log = (start: Triple, end: Triple) => model.pole(start, end, radius, p.oak, { ends: hides[2], sides: 7 });
  // Courses rise by 0.414, less than the 0.46 thickness of a log, so they bed into each other.
  // Side logs sit one radius higher to interlock at the corners. Since only `y` is checked against
  // `to`, the topmost log may reach almost 0.46 above it.
  for (let y = from + radius; y < to; y += 1.8 * radius) {
    for (const side of bothSides) {
      const out = 0.5 + model.stray(0.1);
      log([-x - out, y, z + side * back], [x + out, y, z + side * back]);
      log([side * x, y + radius, z - back - out], [side * x, y + radius, z + back + out]);
    }
  }
  return wallsOf(width, depth, z);
}

/** Boards that close the end of a roof, in the x-y plane of `place`. */
export function boardedGable(model: SolidModel, place: Matrix4, half: number, height: number, paint: p.Paint): void {
  model.within(place, () => {
    // Each board is cut to the slope near its outer edge, not its middle, to stay under the roof.
    // With half = 2, a board at x = 0 gets 0.91 of the height and the last, at 1.78, gets 0.1.
    for (const x of spread(0.22 - half, half - 0.22, Math.round(half / 0.21)))
      model.box(at(x, 0, 0), [0.43, height * (1 - (Math.abs(x) + 0.2) / (half + 0.2)), 0.1], paint, { vary: 0.24 });
  });
}

interface Thatch {
  width: number;
  depth: number;
  eaves: number;
  ridge: number;
  /** 0 makes a cone. */
  ridgeLength: number;
  /** How far the slope hangs in, like a hat's brim; below 0 it swells like a loaf. */
  brim?: number;
  /** 1 is an oval, near 0 a rectangle. */
  roundness?: number;
}

/** Layer on layer of reed, each with a ragged foot. */
export function thatch(
  model: SolidModel,
  { width, depth, eaves, ridge, ridgeLength, brim = 0.1, roundness = 0.45 }: Thatch,
): void {
  // A rise of 3.1 gives 5 layers; one under 0.31 rounds to none, and no slopes are drawn.
  const layers = Math.round((ridge - eaves) / 0.62);
  const angles = around(36, 0.5);
  // The sign is taken out first because a negative number to a fractional power is NaN. At
  // roundness 0.45 a share of 0.5 becomes 0.73, which pushes the outline toward the corners.
  const squared = (share: number) => Math.sign(share) * Math.abs(share) ** roundness;
  const point = (angle: number, up: number, lift: number): Triple => {
    // The sine vanishes at eaves and ridge, so `brim` bends only what lies between: halfway up,
    // 0.1 moves the slope in as far as 0.6.
    const inward = up + brim * Math.sin(up * Math.PI);
    return [
      lerp(width / 2, ridgeLength / 2, inward) * squared(Math.sin(angle)),
      lerp(eaves, ridge, up) + lift + 0.12 * (1 - up) * Math.sin(3 * angle + 1),
      lerp(depth / 2, 0.04, inward) * squared(Math.cos(angle)),
    ];
  };
  for (let layer = 0; layer < layers; layer++) {
    const top = Math.min(1, (layer + 1.25) / layers);
    // One foot height per angle, shared by the two faces that meet there; separate draws would
    // open cracks.
    const feet = angles.map(() => Math.max(0, (layer + model.stray(0.16)) / layers));
    for (const [k, from] of angles.entries()) {
      const next = (k + 1) % angles.length;
      const to = angles[next];
      const [a, b] = [point(from, feet[k], 0.26), point(to, feet[next], 0.26)];
      const [underA, underB] = [point(from, feet[k], -0.04), point(to, feet[next], -0.04)];
      const tone = 0.92 + model.stray(0.08);
      model.face([a, b, point(to, top, 0.04), point(from, top, 0.04)], reed, tone);
      model.face([underA, underB, b, a], reed, 0.72 * tone);
      if (layer === 0) model.face([underB, underA, [0, eaves + 0.5, 0]], reed, 0.5);
    }
  }
  // Crossed spars hold the ridge down.
  if (ridgeLength < 1) return;
  model.pole([-ridgeLength / 2 - 0.3, ridge, 0], [ridgeLength / 2 + 0.3, ridge, 0], 0.2, reed);
  for (const x of spread(-ridgeLength / 2, ridgeLength / 2, 1 + Math.round(ridgeLength / 1.1)))
    for (const side of bothSides) model.beam([x, ridge - 0.45, side * 0.6], [x, ridge + 0.5, -side * 0.3], 0.09);
}

/** Hangs by its tail from `place`, its flat toward +z. */
export function hungFish(model: SolidModel, place: Matrix4, length: number): void {
  const outline = [
    [0, -1],
    [0.17, -0.72],
    [0.14, -0.4],
    [0.03, -0.16],
    [0.15, 0],
  ];
  model.turned(
    place.clone().multiply(at(0, 0, 0).makeScale(1, 1, 0.4)),
    outline.map(([radius, y]) => [radius * length, y * length]),
    fishSkin,
    { sides: 4, vary: 0.2 },
  );
}

/** A skin laced into four poles; the frame stands on `place`. */
export function hideFrame(model: SolidModel, place: Matrix4, width: number, height: number): void {
  const hide = model.pick(hides);
  const [half, middle] = [width / 2, 0.56 * height];
  model.within(place, () => {
    for (const side of bothSides) {
      model.pole([side * half, 0, 0], [side * half, height, 0], 0.055, p.timber, { sides: 5 });
      const y = middle + side * 0.39 * height;
      model.pole([-half - 0.12, y, 0.05], [half + 0.12, y, 0.05], 0.045, p.timber, { sides: 5 });
    }
    // The legs' corners reach farthest.
    const rim = around(16).map((angle, k): Triple => {
      const reach = k % 4 === 2 ? 1.15 : k % 4 ? 0.72 : 0.82;
      return [0.9 * half * reach * Math.cos(angle), middle + 0.37 * height * reach * Math.sin(angle), 0.03];
    });
    for (const [k, corner] of rim.entries()) {
      model.sheet([[0, middle, 0.08], corner, rim[(k + 1) % rim.length]], hide, 0.92 + model.stray(0.06));
      if (k % 4 === 2)
        model.beam(corner, [Math.sign(corner[0]) * half, corner[1] + 0.2 * (corner[1] - middle), 0.03], 0.025, rope);
    }
  });
}

/** An open tub on `place`, filled to a hand below its rim. */
export function vat(model: SolidModel, place: Matrix4, radius: number, height: number, liquor: p.Paint): void {
  const inner = radius - 0.07;
  model.turned(
    place,
    [
      [0.88 * radius, 0],
      [radius, height],
      [inner, height],
      [inner, height - 0.12],
    ],
    p.oak,
    { sides: 11, vary: 0.2 },
  );
  model.turned(
    place,
    [
      [inner, height - 0.12],
      [0, height - 0.12],
    ],
    liquor,
    { sides: 11, vary: 0 },
  );
  model.turned(
    place,
    [
      [0.98 * radius, 0.6 * height],
      [radius, 0.72 * height],
    ],
    p.iron,
    { sides: 11 },
  );
}
