// How Moonrest builds: petal beside petal round a middle, closed below and open above.

import type { Matrix4 } from 'three';
import { lerp } from '../../../../src/game/content/shared/numbers';
import { type PetalLook, type PetalPoint, petalSkin } from '../foliage/petals';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import * as p from '../solid/paints';
import { around, type SolidModel } from '../solid/solidModel';
import { blueTile, gutter, moonSilver, nightTile, paleTile, starlight } from './paints';

/**
 * A row of a petal that stands in a ring: its distance from the middle, its height, half the angle that it spans, and
 * how far its edges are drawn in, as a share of its distance.
 */
export type RingRow = readonly [out: number, y: number, half: number, cup?: number];

export function ringPetal(model: SolidModel, turn: number, rows: readonly RingRow[], look: PetalLook): void {
  const point: PetalPoint = (row, side) => {
    const [out, y, half, cup = 0.05] = rows[row];
    // Cupped, but for its edges, which turn out again.
    const inward = cup * (side ** 2 - 0.7 * side ** 8);
    const [angle, reach] = [turn + side * half, out * (1 - inward) + 0.03 * Math.cos(4 * Math.PI * side)];
    return [reach * Math.sin(angle), y, reach * Math.cos(angle)];
  };
  petalSkin(model, rows.length, point, look);
}

/** A ring of them, edge to edge. */
export function bloom(model: SolidModel, count: number, rows: readonly RingRow[], look: PetalLook, offset = 0): void {
  for (const turn of around(count, offset)) ringPetal(model, turn, rows, look);
}

/** A place on a ring's petal that looks outward, `out` yards before it. */
export function onPetal(rows: readonly RingRow[], turn: number, y: number, out = 0): Matrix4 {
  const above = Math.max(
    1,
    rows.findIndex((row) => row[1] >= y),
  );
  const [low, high] = [rows[above - 1], rows[above]];
  const share = (y - low[1]) / (high[1] - low[1]);
  const lean = Math.atan2(high[0] - low[0], high[1] - low[1]);
  return at(0, 0, 0, turn).multiply(at(0, y, low[0] + (high[0] - low[0]) * share + out, 0, lean));
}

type Outline = readonly (readonly [out: number, y: number])[];

/** A raised line up a wall or a roof. */
export function rib(model: SolidModel, turn: number, outline: Outline, width = 0.1, paint = moonSilver): void {
  const point = ([out, y]: Outline[number], aside: number, raised: number): Triple => {
    const angle = turn + aside / Math.max(out, 0.2);
    return [(out + raised) * Math.sin(angle), y + 0.3 * raised, (out + raised) * Math.cos(angle)];
  };
  for (let k = 1; k < outline.length; k++) {
    const [low, high] = [outline[k - 1], outline[k]];
    const crest = [point(low, 0, 0.8 * width), point(high, 0, 0.8 * width)];
    model.face([point(low, -width, -0.02), crest[0], crest[1], point(high, -width, -0.02)], paint);
    model.face([crest[0], point(low, width, -0.02), point(high, width, -0.02), crest[1]], paint, 0.9);
  }
}

/** The round foot of a tile: how far aside, as a share of half its width, and how far up its row. */
const TILE_FOOT = [
  [-1, 0.34],
  [-0.62, 0.06],
  [0, -0.08],
  [0.62, 0.06],
  [1, 0.34],
];
/** How light it is there, and at its head, which lies in the shade of the next row. */
const TILE_LIGHT = [0.9, 1, 1.1, 1, 0.9, 0.45, 0.45];

function tile(model: SolidModel, on: (side: number, up: number, lift: number) => Triple): void {
  const foot = TILE_FOOT.map(([side, up]) => on(side, up, 0.1 - 0.06 * up));
  const light = 0.86 + model.stray(0.16);
  model.face(
    [...foot, on(1, 1.12, 0.02), on(-1, 1.12, 0.02)],
    model.pick([nightTile, nightTile, blueTile, paleTile]),
    TILE_LIGHT.map((share) => share * light),
  );
}

/** Round tiles in rows, each over the joints of the row below, between silver ribs. */
export function tiledDome(model: SolidModel, outline: Outline, ribs = 8, tiles = 2): void {
  const count = ribs * tiles;
  const half = (0.94 * Math.PI) / count;
  const under = outline.flatMap(([out, y]) => [out - 0.02, y]);
  lathe(model, at(0, 0, 0), under, gutter, count);
  for (let row = 1; row < outline.length; row++) {
    const [low, high] = [outline[row - 1], outline[row]];
    for (const turn of around(count, row % 2 ? 0.5 : 0))
      tile(model, (side, up, lift) => {
        const [angle, out] = [turn + side * half, lerp(low[0], high[0], up) + lift];
        return [out * Math.sin(angle), lerp(low[1], high[1], up) + 0.4 * lift, out * Math.cos(angle)];
      });
  }
  for (const turn of around(ribs)) rib(model, turn, outline, 0.09);
}

/** What a roof ends in: a flower's own lamps, on stalks of silver. */
export function stamens(model: SolidModel, y: number, height: number, size: number): void {
  lathe(model, at(0, y, 0), [0.5 * size, 0, 0.2 * size, 0.5 * size, 0.4 * size, 0.8 * size, 0, size], moonSilver, 6);
  for (const [k, turn] of around(4, 0.25).entries()) {
    const [out, top] = [size * (k % 2 ? 1.25 : 0.8), height - (k % 2 ? 0.75 : 0.35) * size];
    model.within(at(0, 0, 0, turn), () => {
      bough(model, spine(0, y, 0, 0, (y + top) / 2, 0.25 * out, 0, top, out), 0.13 * size, moonSilver, {
        tip: 0.7,
        sides: 3,
      });
      model.lump(at(0, top, out), [0.28 * size, 0.38 * size, 0.28 * size], starlight, { rough: 0 });
    });
  }
}

/** Pointed as a bud is. Corners in the x-y plane, counter-clockwise from the lower left. */
const budOutline = (half: number, height: number): [number, number][] => [
  [-0.86 * half, 0],
  [0.86 * half, 0],
  [half, 0.42 * height],
  [0.72 * half, 0.72 * height],
  [0, height],
  [-0.72 * half, 0.72 * height],
  [-half, 0.42 * height],
];

/** A flat thing of that outline which looks along +z, with its rim. */
function budSlab(model: SolidModel, half: number, height: number, [back, front]: number[], paint: Paint): void {
  const outline = budOutline(half, height);
  model.face(
    outline.map(([x, y]): Triple => [x, y, front]),
    paint,
  );
  for (const [k, [x, y]] of outline.entries()) {
    const [nextX, nextY] = outline[(k + 1) % outline.length];
    model.face(
      [
        [x, y, back],
        [nextX, nextY, back],
        [nextX, nextY, front],
        [x, y, front],
      ],
      paint,
      0.85,
    );
  }
}

export function budWindow(model: SolidModel, place: Matrix4, half = 0.32, height = 1.15): void {
  model.within(place, () => {
    budSlab(model, half + 0.12, height + 0.2, [-0.25, 0.05], moonSilver);
    model.within(at(0, 0.08, 0), () => budSlab(model, half, height, [0.04, 0.08], p.pane));
    model.box(at(0, 0.08, 0.09), [0.05, height - 0.1, 0.03], nightTile);
    model.box(at(0, 0.42 * height, 0.09), [1.9 * half, 0.05, 0.03], nightTile);
  });
}

/** Two leaves under a light, and half a moon for a step. */
export function budDoor(model: SolidModel, place: Matrix4, half = 0.62, height = 2.5): void {
  model.within(place, () => {
    budSlab(model, half + 0.2, height + 0.3, [-0.7, 0], moonSilver);
    budSlab(model, half, height, [0, 0.04], p.pane);
    model.box(at(0, 0, 0.03), [1.82 * half, 0.6 * height, 0.06], nightTile);
    model.box(at(0, 0, 0.06), [0.05, 0.6 * height, 0.05], moonSilver);
    model.box(at(0, 0.6 * height, 0.05), [2 * half, 0.09, 0.08], moonSilver, { closed: true });
    model.box(at(0, 0.64 * height, 0.05), [0.06, 0.32 * height, 0.05], moonSilver);
    for (const side of [-0.16, 0.16]) model.disc(at(side, 0.3 * height, 0.09), 0.06, 0.05, moonSilver, 6);
    lathe(model, at(0, 0, -0.1), [half + 0.35, 0, half + 0.3, 0.14, 0, 0.14], moonSilver, 10);
  });
}
