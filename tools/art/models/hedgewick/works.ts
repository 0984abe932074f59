// What a village of gardeners can't do without: a smithy for edges, a glasshouse to market under, water and a barrow.

import { fourCorners } from '../solid/block';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { wheel } from '../solid/wares';
import { clipped, fullRose, grownOut, lid, roseRow, swelling } from './hedge';
import { casement, gardenDoor } from './joinery';
import {
  box,
  brass,
  dampClay,
  glass,
  gloom,
  lacquer,
  lime,
  pane,
  roses,
  terracotta,
  weathered,
  whitewash,
  yew,
  zinc,
} from './paints';

type Course = readonly [top: number, paint: Paint];

const [clay, , paleClay] = terracotta;
// Two of a paint for each stain: clay takes the colours of its neighbours at its edges, and only between them its own.
// biome-ignore format: a table
const potRim: Course[] = [[0.6, dampClay], [1.1, dampClay], [1.9, paleClay]];
// biome-ignore format: a table
const potWall: Course[] = [
  [2.25, lime], [2.7, clay], [4.5, clay], [4.85, clay],
  [5.15, lime], [5.45, lime], [5.85, clay], [6.4, clay], [6.7, clay],
  [6.9, lime], [7.1, lime], [7.45, clay], [8.2, clay],
];

/** Round walls from `foot` to where the last of the `courses` ends. Only there and at its foot is it level. */
function stained(model: SolidModel, foot: number, [wide, narrow]: readonly [number, number], courses: Course[]): void {
  const sides = 20;
  const height = courses[courses.length - 1][0] - foot;
  const on = (turn: number, y: number): Triple => {
    const up = (y - foot) / height;
    const wave = up > 0 && up < 1 ? 0.12 * Math.sin(3 * turn + y) + 0.08 * Math.sin(7 * turn + 2 * y) : 0;
    const radius = wide + (narrow - wide) * (up + wave / height);
    return [radius * Math.sin(turn), y + wave, radius * Math.cos(turn)];
  };
  for (const left of around(sides, 0.5)) {
    const right = left + (2 * Math.PI) / sides;
    let low = foot;
    for (const [top, paint] of courses) {
      // A tone for each corner keeps a face whole, and so without a seam.
      model.face([on(left, low), on(right, low), on(right, top), on(left, top)], paint, [1, 1, 1, 1]);
      low = top;
    }
  }
}

/** The largest flowerpot that was ever fired came out of the kiln cracked. It stands on its head, and draws well. */
export function potSmithy(model: SolidModel): void {
  const [foot, rim, top, height] = [4.7, 1.9, 3.3, 8.2];
  stained(model, 0, [foot, foot], potRim);
  lathe(model, at(0, 0, 0), [foot, rim, foot - 0.55, rim + 0.25], lime, 20);
  stained(model, rim, [foot - 0.55, top], potWall);
  lathe(
    model,
    at(0, 0, 0),
    [top, height, 0.85 * top, height + 0.25, 1, height + 0.1, 0.9, height - 0.5],
    terracotta[1],
    20,
  );
  lathe(model, at(0, height - 0.4, 0), [1, 0, 0, 0], gloom, 8);
  model.socket('Socket_Smoke', [0, height, 0]);
  model.within(at(0, 0, foot + 0.02), () => {
    model.box(at(0, 0, -0.75), [3.4, 3.2, 1.6], terracotta[1]);
    gardenDoor(model, at(0, 0, 0.12), 2.3);
  });
  for (const turn of [0.8, -0.8, 1.8, -1.8, Math.PI])
    model.within(at(0, 0, 0, turn).multiply(at(0, 3.2, 4.02, 0, -0.13)), () => casement(model, at(0, 0, 0), 0.95, 1.2));
  // Soil has blown into the saucer's place, and seeds with it.
  for (const turn of around(9, 0.3)) {
    if (Math.cos(turn) > 0.7) continue;
    const place = at((foot + 0.1) * Math.sin(turn), 0.3, (foot + 0.1) * Math.cos(turn));
    model.lump(place, [0.6, 0.55, 0.6], model.pick(yew));
  }
  const crown = around(8).map((turn) => at(2.5 * Math.sin(turn), height + 0.1, 2.5 * Math.cos(turn), turn, 0.5));
  grownOut(model, crown, 1.1);
}

/** What is sold here is mostly cucumbers. */
export function glassMarket(model: SolidModel): void {
  const [x, z, eaves, ridge] = [3.6, 2.7, 3, 6.2];
  clipped(model, { x, z, corner: 0.2 }, [
    [0.2, 0],
    [0.1, 0.9],
  ]);
  lid(model, { x, z }, 0.9, box);
  const wall = (from: Triple, to: Triple, up: Triple, over: Triple, columns: number) => {
    model.face([from, to, up, over], glass, 1.05);
    for (const share of spread(0, 1, columns + 1)) {
      const mix = (a: Triple, b: Triple) => a.map((part, axis) => part + (b[axis] - part) * share) as Triple;
      model.beam(mix(from, to), mix(over, up), share === 0 || share === 1 ? 0.2 : 0.1, whitewash);
    }
  };
  for (const side of bothSides) {
    wall(
      [-x * side, 0.9, z * side],
      [x * side, 0.9, z * side],
      [x * side, eaves, z * side],
      [-x * side, eaves, z * side],
      6,
    );
    wall([-x * side, eaves, z * side], [x * side, eaves, z * side], [x * side, ridge, 0], [-x * side, ridge, 0], 6);
    wall(
      [x * side, 0.9, z * side],
      [x * side, 0.9, -z * side],
      [x * side, eaves, -z * side],
      [x * side, eaves, z * side],
      4,
    );
    model.face(
      [
        [x * side, eaves, z * side],
        [x * side, eaves, -z * side],
        [x * side, ridge, 0],
      ],
      glass,
      1.1,
    );
    model.beam([-x, eaves, z * side], [x, eaves, z * side], 0.2, whitewash);
    for (const along of spread(-2.7, 2.7, 4)) {
      model.lump(at(along, 1.5, (z + 0.14) * side), [0.55, 0.5, 0.1], yew[2]);
      model.lump(at(along + 0.4, 1.35, (z + 0.2) * side, 0, 0, 0.5), [0.1, 0.32, 0.1], yew[1]);
    }
  }
  model.beam([-x - 0.1, ridge, 0], [x + 0.1, ridge, 0], 0.26, whitewash);
  for (const k of spread(-3, 3, 7)) lathe(model, at(k, ridge + 0.1, 0), [0.12, 0, 0, 0.6], whitewash, 4);
  gardenDoor(model, at(0, 0, z + 0.25), 2.2);
  for (const along of [-2, 2]) model.disc(at(along, 2.4, z + 0.1), 0.24, 0.05, pane, 8);
}

/** It isn't a well so much as a habit of filling the can. */
export function canWell(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [1.5, 0, 1.42, 0.62, 1.5, 0.66, 1.5, 0.84, 1.1, 0.84, 1.08, 0.4], whitewash, 12);
  lathe(model, at(0, 0.45, 0), [1.1, 0, 0, 0], zinc, 12);
  for (const [k, turn] of around(12, 0.5).entries())
    fullRose(model, [1.28 * Math.sin(turn), 0.82, 1.28 * Math.cos(turn)], 0.16, roses[k % 2]);
  for (const side of bothSides) {
    model.beam([1.22 * side, 0.6, 0], [1.1 * side, 3.1, 0], 0.2, whitewash);
    swelling(model, at(1.1 * side, 3.35, 0), [0.34, 0.34, 0.34], { paints: [box], sides: 7, rows: 4 });
  }
  model.beam([-1.15, 2.85, 0], [1.15, 2.85, 0], 0.14, whitewash);
  // Tipped, so that the last drop is the well's.
  model.within(at(0, 2.45, 0.1, 0, 0.62), () => {
    lathe(model, at(0, -0.75, 0), [0, 0, 0.74, 0, 0.78, 0.1, 0.64, 1.15, 0.66, 1.25, 0.5, 1.2], zinc, 10);
    lathe(model, at(0, 0.35, 0), [0.6, 0, 0, 0.02], gloom, 10);
    model.pole([0, -0.5, 0.6], [0, 0.55, 1.55], 0.15, zinc, { taper: 0.6 });
    lathe(model, at(0, 0.5, 1.5, 0, 0.8), [0.1, 0, 0.36, 0.3, 0, 0.38], brass, 8);
    model.hoop(at(0, 0.45, -0.5, Math.PI / 2), 0.55, 0.1, 0.12, lacquer, 9);
  });
}

/** A shop that is wheeled in at night, when the gnomes don't get it first. */
export function barrowStall(model: SolidModel): void {
  model.box(at(0, 0.55, -0.05), [1.5, 0.55, 1.15], lacquer, { taper: 1.18, closed: true });
  wheel(model, at(0.92, 0.42, -0.05), 0.42, weathered);
  for (const side of bothSides) {
    model.beam([0.95, 0.42, 0.3 * side - 0.05], [-1.15, 0.85, 0.5 * side - 0.05], 0.1, weathered);
    model.beam([-0.5, 0, 0.5 * side], [-0.45, 0.6, 0.45 * side], 0.12, weathered);
  }
  for (const x of spread(-0.55, 0.55, 4))
    for (const z of [-0.35, 0.2]) {
      lathe(model, at(x, 1.02, z), [0.11, 0, 0.16, 0.26], terracotta[0], 6);
      model.lump(at(x, 1.4, z), [0.19, 0.17, 0.19], box[1]);
      fullRose(model, [x, 1.48, z], 0.15, roses[z > 0 ? 0 : 1]);
    }
  model.beam([0, 0.9, -0.1], [0, 2.55, -0.1], 0.09, whitewash);
  for (const [k, turn] of around(8).entries()) {
    const [a, b] = [turn, turn + Math.PI / 4].map(
      (angle): Triple => [1.2 * Math.sin(angle), 2.05, 1.05 * Math.cos(angle)],
    );
    model.sheet([a, b, [0, 2.68, 0]], k % 2 ? whitewash : lacquer);
    model.face([[a[0], 1.88, a[2]], [b[0], 1.88, b[2]], b, a], k % 2 ? lacquer : whitewash);
  }
  model.box(at(0, 1.6, 0.75), [0.22, 0.3, 0.22], pane);
  for (const [x, z] of fourCorners)
    model.beam([0.12 * x, 1.58, 0.75 + 0.12 * z], [0.12 * x, 1.95, 0.75 + 0.12 * z], 0.03, gloom);
  roseRow(model, [-0.6, 1.08, 0.52], [0.6, 1.08, 0.52], 6, 0.13);
}
