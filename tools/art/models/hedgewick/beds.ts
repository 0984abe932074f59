// What lies on the ground of Hedgewick, where one keeps off the grass.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { clipped, fullRose, grownOut, rose } from './hedge';
import {
  box,
  joint,
  lavender,
  path,
  pebbles,
  petalBricks,
  petals,
  roses,
  shoots,
  thyme,
  weathered,
  whitewash,
  yew,
} from './paints';

/** A strip between two curves that are given by their turns round the middle; it lies flat. */
function band(
  model: SolidModel,
  inner: (turn: number) => number,
  outer: (turn: number) => number,
  paint: Paint,
  y: number,
  steps = 48,
  vary = 0.08,
): void {
  for (const turn of around(steps)) {
    const next = turn + (2 * Math.PI) / steps;
    const point = (angle: number, radius: number): Triple => [radius * Math.sin(angle), y, radius * Math.cos(angle)];
    model.face(
      [point(turn, inner(turn)), point(turn, outer(turn)), point(next, outer(next)), point(next, inner(next))],
      paint,
      1 - vary + model.stray(vary),
    );
  }
}

/** Courses that follow both edges, on a bed of dark sand that shows in the joints. */
function laid(
  model: SolidModel,
  inner: (turn: number) => number,
  outer: (turn: number) => number,
  paints: readonly Paint[],
  [courses, long]: readonly [number, number],
): void {
  band(model, inner, outer, joint, 0.07, 60);
  const gap = 0.035;
  for (let course = 0; course < courses; course++)
    for (const turn of around(long, course % 2 ? 0.5 : 0)) {
      const next = turn + (2 * Math.PI) / long;
      const corner = (angle: number, share: number, inward: number): Triple => {
        const radius = inner(angle) + (outer(angle) - inner(angle)) * share + inward;
        return [radius * Math.sin(angle), 0.1, radius * Math.cos(angle)];
      };
      const [from, to] = [turn + gap / 5, next - gap / 5];
      const [low, high] = [course / courses, (course + 1) / courses];
      model.face(
        [corner(from, low, gap), corner(from, high, 0), corner(to, high, 0), corner(to, low, gap)],
        model.pick(paints),
        0.9 + model.stray(0.1),
      );
    }
}

/** A rose as wide as the square, in brick, pebble and thyme. One is allowed to walk on it. */
export function roseCourt(model: SolidModel): void {
  const lobes = (radius: number, shift: number) => (turn: number) =>
    radius * (0.8 + 0.2 * Math.abs(Math.sin(2.5 * turn + shift)) ** 0.7);
  const [outer, inner] = [lobes(6.2, 0), lobes(3.6, Math.PI / 2)];
  const heart = () => 1.25;
  const within = (edge: (turn: number) => number, yards: number) => (turn: number) => edge(turn) - yards;
  band(model, within(outer, 0.22), outer, pebbles[1], 0.1, 60);
  laid(model, inner, within(outer, 0.22), petalBricks, [6, 40]);
  band(model, within(inner, 0.2), inner, path, 0.1, 40);
  laid(model, heart, within(inner, 0.2), pebbles, [5, 22]);
  band(model, () => 0.95, heart, path, 0.1, 20);
  lathe(model, at(0, 0, 0), [0.95, 0, 0.95, 0.08, 0, 0.1], thyme, 10);
}

/** Thyme and lavender in a knot, no higher than a shoe. */
export function knotBed(model: SolidModel): void {
  const half = 2.7;
  const edge = (x: number, z: number, width: number, depth: number) =>
    model.box(at(x, 0, z), [width, 0.2, depth], box[0], { taper: 0.96 });
  for (const side of bothSides) {
    edge(0, side * half, 2 * half + 0.3, 0.3);
    edge(side * half, 0, 0.3, 2 * half - 0.3);
  }
  model.face(
    [
      [-half, 0.07, half],
      [half, 0.07, half],
      [half, 0.07, -half],
      [-half, 0.07, -half],
    ],
    pebbles[0],
    0.85,
  );
  const loop = (turn: number) => 2.35 * (0.62 + 0.38 * Math.cos(4 * turn));
  const other = (turn: number) => 2.35 * (0.62 - 0.38 * Math.cos(4 * turn));
  for (const [k, way] of [loop, other].entries())
    band(
      model,
      (turn) => way(turn) - 0.14,
      (turn) => way(turn) + 0.14,
      [thyme, yew[2]][k],
      0.16 + 0.02 * k,
      48,
    );
  for (const turn of around(4, 0.5))
    fullRose(model, [2.1 * Math.sin(turn), 0.08, 2.1 * Math.cos(turn)], 0.32, lavender);
  for (const turn of around(8)) fullRose(model, [1.45 * Math.sin(turn), 0.08, 1.45 * Math.cos(turn)], 0.2, roses[1]);
  model.lump(at(0, 0.2, 0), [0.42, 0.4, 0.42], box[1]);
}

/** Laid along a house: the foot of its hedge, with this week's clippings, which nobody has swept. */
export function hedgeFoot(model: SolidModel): void {
  clipped(
    model,
    { x: 1.95, z: 0.32, corner: 0.25 },
    [
      [0.12, 0],
      [0.08, 0.34],
      [-0.08, 0.5],
    ],
    { paints: [...box, yew[2]], rough: 0.04 },
  );
  for (const [k, x] of spread(-1.65, 1.65, 7).entries()) rose(model, [x, 0.36, 0.12], 0.17, roses[k % 2]);
  clippings(model, 1.9, 0.9, 16);
}

function clippings(model: SolidModel, reach: number, depth: number, count: number): void {
  for (let k = 0; k < count; k++) {
    const [x, z, turn] = [model.stray(reach), 0.35 + depth * model.random(), 6 * model.random()];
    const paint = k % 6 === 0 ? petals[0] : k % 3 ? shoots[k % 2] : box[0];
    model.within(at(x, 0.07, z, turn), () =>
      model.face(
        [
          [-0.06, 0, 0.13],
          [0.07, 0.02, 0.05],
          [0.02, 0.05, -0.15],
          [-0.09, 0.02, -0.04],
        ],
        paint,
      ),
    );
  }
}

/** What the wind brings down from the roofs, and lays in lines. */
export function petalDrift(model: SolidModel): void {
  for (let k = 0; k < 34; k++) {
    const along = model.stray(2.2);
    const place = at(
      along,
      0.08,
      0.5 * Math.sin(1.4 * along) + model.stray(0.45 + 0.2 * Math.abs(along)),
      6 * model.random(),
    );
    const size = 0.06 + 0.05 * model.random();
    model.within(place, () =>
      model.face(
        [
          [-size, 0, size],
          [size, 0.02, size],
          [0.7 * size, 0.04, -size],
          [-0.7 * size, 0.02, -size],
        ],
        petals[k % 3 ? 0 : 1],
      ),
    );
  }
  model.face(
    [
      [0, 0, 0.02],
      [0.02, 0, 0],
      [0, 0, -0.02],
    ],
    pebbles[0],
  );
}

/** A daisy has been seen. There is a rope round it. */
export function ropedDaisy(model: SolidModel): void {
  const posts = around(4, 0.5).map((turn): Triple => [0.75 * Math.sin(turn), 0, 0.75 * Math.cos(turn)]);
  for (const [k, [x, , z]] of posts.entries()) {
    const [nextX, , nextZ] = posts[(k + 1) % 4];
    lathe(model, at(x, 0, z), [0.07, 0, 0.06, 0.62, 0.1, 0.7, 0, 0.82], whitewash, 6);
    const middle: Triple = [(x + nextX) / 2, 0.4, (z + nextZ) / 2];
    model.beam([x, 0.6, z], middle, 0.05, petals[0]);
    model.beam(middle, [nextX, 0.6, nextZ], 0.05, petals[0]);
  }
  model.beam([0, 0, 0], [0.02, 0.36, 0], 0.035, shoots[0]);
  for (const turn of around(8))
    model.within(at(0, 0.36, 0, turn, 1.2), () =>
      model.sheet(
        [
          [-0.04, 0, 0],
          [0.04, 0, 0],
          [0.05, 0.17, 0],
          [-0.05, 0.17, 0],
        ],
        whitewash,
      ),
    );
  lathe(model, at(0, 0.35, 0), [0.07, 0, 0, 0.06], shoots[1], 6);
  for (const side of bothSides) grownOut(model, [at(0.12 * side, 0, 0.05)], 0.16, 3);
}

/** Half a hedge, and the barrow of whoever was at it. */
export function clippingsHeap(model: SolidModel): void {
  for (const [x, z, size] of [
    [0, 0, 0.8],
    [0.7, 0.3, 0.5],
    [-0.6, 0.25, 0.55],
    [0.1, -0.55, 0.5],
  ])
    model.lump(at(x, 0.05, z), [size, 0.55 * size, size], model.pick(box), { rough: 0.3 });
  clippings(model, 1.5, 1, 14);
  model.beam([-0.5, 0.3, 0.4], [0.9, 1.35, -0.35], 0.07, weathered);
  model.within(at(0.95, 1.38, -0.38, 0.5, 0, -0.9), () => {
    model.box(at(0, 0, 0), [0.7, 0.07, 0.07], weathered, { closed: true });
    for (const x of spread(-0.3, 0.3, 6)) model.beam([x, 0, 0], [x, 0.06, 0.2], 0.03, weathered);
  });
}
