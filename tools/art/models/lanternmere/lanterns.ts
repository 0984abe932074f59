// What Lanternmere is made of: paper between hoops. The least hang on strings, and in the largest one lives.

import type { Matrix4 } from 'three';
import { lerp } from '../../../../src/game/content/shared/numbers';
import { at, between, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { cord, cutLeaves, honey, molasses, oiledPaper, paleHoney, papers, underRoof, wall } from './paints';

/** Hangs from `place`. */
export function lantern(
  model: SolidModel,
  [x, y, z]: Triple,
  radius: number,
  { colour = model.pick(papers), cap = cord, tall = 2.1, sides = 6 } = {},
): void {
  const height = tall * radius;
  const foot = y - height - 0.12;
  const outline = [0, 0.02, 0.55 * radius, 0, radius, 0.3 * height, radius, 0.68 * height, 0.5 * radius, height];
  lathe(model, at(x, foot, z), outline, colour, sides);
  lathe(model, at(x, foot + height - 0.02, z), [0.58 * radius, 0, 0.5 * radius, 0.1, 0, 0.14], cap, 4);
}

/** From one point to another, with lanterns on it. Where one is `missing`, its cord still hangs. */
export function lanternLine(
  model: SolidModel,
  from: Triple,
  to: Triple,
  sag: number,
  { count = 12, size = 0.3, missing = -1 } = {},
): void {
  const point = (share: number): Triple => {
    const [x, y, z] = between(from, to, share);
    return [x, y - 4 * sag * share * (1 - share), z];
  };
  for (let k = 0; k <= count; k++) {
    const [here, next] = [point(k / (count + 1)), point((k + 1) / (count + 1))];
    model.pole(here, next, 0.035, cord, { sides: 3 });
    if (k === 0) continue;
    const [x, y, z] = here;
    if (k === missing) model.pole([x, y, z], [x + 0.05, y - 0.5, z], 0.025, cord, { sides: 3 });
    else lantern(model, here, size * (k % 3 === 1 ? 1.25 : 0.95), { tall: k % 3 === 1 ? 1.7 : 2.2 });
  }
}

const LOBES = [
  [0, 1],
  [0.95, 0.82],
  [-0.95, 0.82],
  [1.85, 0.5],
  [-1.85, 0.5],
];

/** A maple leaf, flat on `place`, with its stalk down. Its middle lobe is `size` long. */
export function mapleLeaf(model: SolidModel, place: Matrix4, size: number, paint: Paint): void {
  model.within(place, () => {
    for (const [turn, length] of LOBES) {
      const point = (along: number, aside: number): Triple => {
        const [u, v] = [along * length * size, aside * length * size];
        return [u * Math.sin(turn) + v * Math.cos(turn), u * Math.cos(turn) - v * Math.sin(turn), 0];
      };
      model.face([point(0, 0), point(0.55, 0.25), point(1, 0), point(0.55, -0.25)], paint);
    }
    model.face(
      [
        [-0.02 * size, -0.45 * size, 0],
        [0.02 * size, -0.45 * size, 0],
        [0.02 * size, 0, 0],
        [-0.02 * size, 0, 0],
      ],
      paint,
    );
  });
}

/** Rows of wooden leaves on a round roof that is flat at its eaves and steep at its top. */
export function leafRoof(
  model: SolidModel,
  { y, radius, rise, top, leaf = 0.85 }: { y: number; radius: number; rise: number; top: number; leaf?: number },
): void {
  const out = (up: number) => lerp(top, radius, Math.max(0, 1 - up) ** 1.5);
  const on = (turn: number, up: number, lift: number): Triple => {
    const reach = out(up) + 0.4 * lift;
    return [reach * Math.sin(turn), y + rise * up + lift, reach * Math.cos(turn)];
  };
  const core = [0, 0.2, 0.45, 0.75, 1].flatMap((up) => [0.95 * out(up), y + rise * up - 0.04]);
  lathe(model, at(0, 0, 0), [0.4 * radius, y + 0.02, ...core], underRoof, 10);
  const rows = Math.max(3, Math.round(Math.hypot(rise, radius - top) / (0.6 * leaf)));
  for (let row = 0; row < rows; row++) {
    const low = (row - 0.25) / rows;
    const high = (row + 1.15) / rows;
    const count = Math.max(5, Math.round((2 * Math.PI * out(low + 0.05)) / leaf));
    for (const turn of around(count, row % 2 ? 0.5 : 0)) {
      const wide = (0.56 * 2 * Math.PI) / count;
      const dip = row === 0 ? 0.07 : model.stray(0.03);
      const point = (aside: number, up: number, lift: number) => on(turn + aside * wide, lerp(low, high, up), lift);
      const tip = point(0, -dip, 0.1);
      const crown = point(0, 1, 0.05);
      const paint = model.pick(cutLeaves);
      const [left, right] = [-1, 1].map((side) => ({
        notch: point(0.4 * side, 0.34, 0.1),
        tooth: point(side, 0.16, 0.05),
        top: point(0.8 * side, 1, 0),
      }));
      model.face([tip, right.notch, crown, left.notch], paint, 0.96 + model.stray(0.04));
      model.face([right.notch, right.tooth, right.top, crown], paint, 0.86 + model.stray(0.06));
      model.face([left.tooth, left.notch, crown, left.top], paint, 0.74 + model.stray(0.06));
    }
  }
}

/** How wide a lantern is at shares of its height. */
const BELLY = [
  [0, 0.7],
  [0.26, 0.96],
  [0.62, 1],
  [0.87, 0.84],
  [1, 0.64],
] as const;
/** As if one light burnt in its middle. */
const SHINE = [0.62, 0.92, 0.86, 0.55];

/** Bright in its middle, where the lamp behind it is. */
export function litPaper(model: SolidModel, corners: Triple[], tone = 1): void {
  const middle = between(between(corners[0], corners[2], 0.5), between(corners[1], corners[3], 0.5), 0.5);
  const [out, up] = [1 + 0.025 / Math.hypot(middle[0], middle[2]), 0.32];
  model.face(corners, oiledPaper, 0.9 + model.stray(0.06));
  const inner = corners.map((corner) => {
    const [x, y, z] = between(corner, middle, up);
    return [x * out, y, z * out] as Triple;
  });
  model.face(inner, wall, tone);
}

interface Storey {
  foot: number;
  height: number;
  radius: number;
  sides?: number;
  /** Its lowest panels are boards. */
  boarded?: boolean;
  frame?: number;
}

/** A lantern to live in: a flat side looks to +z. */
export function paperWalls(
  model: SolidModel,
  { foot, height, radius, sides = 8, boarded = false, frame = 0.15 }: Storey,
): void {
  const rings = BELLY.map(([up, out]) =>
    around(sides, -0.5).map(
      (turn): Triple => [out * radius * Math.sin(turn), foot + up * height, out * radius * Math.cos(turn)],
    ),
  );
  for (let ring = 0; ring < rings.length; ring++) {
    for (let side = 0; side < sides; side++) {
      const next = (side + 1) % sides;
      const low = rings[ring];
      if (ring !== 2 || height > 2.5) model.beam(low[side], low[next], ring % 4 ? 0.7 * frame : 1.3 * frame, molasses);
      if (ring + 1 === rings.length) continue;
      const high = rings[ring + 1];
      model.beam(low[side], high[side], frame, molasses);
      if (!boarded || ring > 0) {
        litPaper(model, [low[side], low[next], high[next], high[side]], SHINE[ring] + model.stray(0.05));
        continue;
      }
      const joints = spread(0, 1, 5);
      for (let k = 1; k < joints.length; k++) {
        const edge = (from: Triple, to: Triple) => [between(from, to, joints[k - 1]), between(from, to, joints[k])];
        const [a, b] = edge(low[side], low[next]);
        const [d, c] = edge(high[side], high[next]);
        model.face([a, b, c, d], k % 2 ? honey : paleHoney, 0.9 + model.stray(0.1));
      }
    }
  }
}
