// What Lanternmere is made of: paper between hoops. The least hang on strings, and in the largest one lives.

import type { Matrix4 } from 'three';
import { clamp, FULL_TURN, lerp } from '../../../../src/game/content/shared/numbers';
import { at, between, distance, onSlackLine, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { cord, cutLeaves, honey, litPapers, molasses, oiledPaper, paleHoney, papers, underRoof } from './paints';

/** Of a paper body. `light` is how much of its lamp's gets there. */
export type PaperRing = readonly [out: number, y: number, light: number];

/** Paper round an upright, with a corner at each of the `turns`. `colourOf` is asked for what lies below a ring. */
export function spunPaper(
  model: SolidModel,
  rings: readonly PaperRing[],
  turns: readonly number[],
  colourOf: (ring: number) => Paint,
): void {
  const point = ([out, y]: PaperRing, turn: number): Triple => [out * Math.sin(turn), y, out * Math.cos(turn)];
  for (const turn of turns) {
    const next = turn + FULL_TURN / turns.length;
    for (let ring = 1; ring < rings.length; ring++) {
      const [low, high] = [rings[ring - 1], rings[ring]];
      const corners = [point(low, turn), point(low, next), point(high, next), point(high, turn)];
      model.face(corners, colourOf(ring), [low[2], low[2], high[2], high[2]]);
    }
  }
}

/** Hangs from `place` by a hook that is `drop` long. One on a mast has none. */
export function lantern(
  model: SolidModel,
  [x, y, z]: Triple,
  radius: number,
  { colour = model.pick(papers), cap = cord, tall = 2.1, sides = 6, drop = 0.06 + 0.35 * radius } = {},
): void {
  const height = tall * radius;
  const foot = y - height - 0.12 - drop;
  const rings: PaperRing[] = [
    [0, 0.02, 0.4],
    [0.55 * radius, 0, 0.5],
    [radius, 0.3 * height, 1],
    [radius, 0.68 * height, 0.92],
    [0.5 * radius, height, 0.42],
  ];
  model.within(at(x, foot, z), () => spunPaper(model, rings, around(sides, 0.5), () => colour));
  lathe(model, at(x, foot + height - 0.02, z), [0.58 * radius, 0, 0.5 * radius, 0.1, 0, 0.14], cap, 4);
  if (drop) lathe(model, at(x, y - drop - 0.03, z), [0.018, 0, 0.018, drop + 0.05], cap, 3);
}

/** From one point to another, with lanterns on it. Where one is `missing`, its cord still hangs. */
export function lanternLine(
  model: SolidModel,
  from: Triple,
  to: Triple,
  sag: number,
  { count = 12, size = 0.3, missing = -1 } = {},
): void {
  const point = (share: number) => onSlackLine(from, to, sag, share);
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

/** Of a lantern that one lives in: shares of its height and its width, and how much of the lamp's light gets there. */
const BELLY = [
  { up: 0, out: 0.7, light: 0.2 },
  { up: 0.26, out: 0.96, light: 0.72 },
  { up: 0.62, out: 1, light: 1 },
  { up: 0.87, out: 0.84, light: 0.42 },
  { up: 1, out: 0.64, light: 0.1 },
];
/** Yards that paper stands out before its frame: between two hoops, and where one holds it. */
const BULGE = { free: 0.065, held: 0.02 };
/** Yards of a sheet that are pasted to its frame, at either side and at either end. */
const PASTED = { sides: 0.16, ends: 0.13 };
/** Yards between two hoops. */
const HOOP = 0.42;
/** Yards. What is narrower is seen from too far away for fibres, and for light that fades toward its edges. */
const BROAD = 0.9;
const FIBRES = 7;

/** A place on a sheet, as shares of its width and height, `out` yards before its frame. */
type OnPaper = (u: number, v: number, out: number) => Triple;

/** In the pulp, where they shade the light. */
function fibres(model: SolidModel, on: OnPaper): void {
  for (let k = 0; k < FIBRES; k++) {
    const [u, v, turn] = [0.15 + 0.7 * model.random(), 0.2 + 0.6 * model.random(), model.stray(1.2)];
    const [x, y] = [0.1 * Math.cos(turn), 0.1 * Math.sin(turn)];
    const [thinX, thinY] = [-0.04 * y, 0.04 * x + 0.005];
    const ends = [on(u - x, v - y, BULGE.free), on(u + x, v + y, BULGE.free)];
    const middle = [on(u - thinX, v - thinY, BULGE.free), on(u + thinX, v + thinY, BULGE.free)];
    model.face([ends[0], middle[0], ends[1], middle[1]], litPapers[3], 0.9);
  }
}

/**
 * Drawn over thin hoops between which it bellies, and pasted to its frame. `low` and `high` say how much light reaches
 * its lower and its upper edge; the corners run from the lower left.
 */
function litPaper(model: SolidModel, corners: Triple[], low: number, high: number): void {
  const [a, b, c, d] = corners;
  model.face(corners, oiledPaper, 0.86 + model.stray(0.06));
  const [wide, tall] = [distance(a, b), distance(a, d)];
  const within = (share: number, margin: number) => margin + share * (1 - 2 * margin);
  const on: OnPaper = (u, v, out) => {
    const along = within(u, PASTED.sides / wide);
    const [x, y, z] = between(between(a, b, along), between(d, c, along), within(v, PASTED.ends / tall));
    const push = 1 + out / Math.hypot(x, z);
    return [x * push, y, z * push];
  };
  const rows = 2 * Math.max(1, Math.round(tall / HOOP));
  const columns = wide > BROAD ? 6 : 2;
  const lightAt = (u: number, v: number) => lerp(low, high, v) * (1 - 0.6 * (2 * u - 1) ** 2);
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++) {
      const places = [
        [column, row],
        [column + 1, row],
        [column + 1, row + 1],
        [column, row + 1],
      ];
      const shade = Math.floor(litPapers.length * lightAt((column + 0.5) / columns, (row + 0.5) / rows));
      model.face(
        places.map(([x, y]) => on(x / columns, y / rows, y % 2 ? BULGE.free : BULGE.held)),
        litPapers[clamp(shade, 0, litPapers.length - 1)],
        places.map(([, y]) => (y % 2 ? 1 : 0.76)),
      );
    }
  if (wide > BROAD) fibres(model, on);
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
  const rings = BELLY.map(({ up, out }) =>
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
        litPaper(model, [low[side], low[next], high[next], high[side]], BELLY[ring].light, BELLY[ring + 1].light);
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
