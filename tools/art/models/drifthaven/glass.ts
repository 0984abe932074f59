// Drifthaven's light: bottles that nobody drank here, with a spark in each.

import type { Matrix4 } from 'three';
import { at, onSlackLine, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, type SolidModel } from '../solid/solidModel';
import { bottles, cane, darkDrift, whalebone } from './paints';

/** Shares of a bottle's length: how far out, and how high. */
const BOTTLE = [
  [0, 0.06],
  [0.25, 0],
  [0.25, 0.55],
  [0.09, 0.78],
  [0.09, 0.94],
] as const;

/** Hangs by its neck from `place`, with its cork in. */
export function bottle(model: SolidModel, [x, y, z]: Triple, length = 0.5, glass = model.pick(bottles)): void {
  const sides = around(6);
  // What shines has no shade, and would look cut out of paper.
  const light = (turn: number) => 0.8 + 0.24 * Math.cos(turn + 0.9);
  model.within(at(x, y - length, z), () => {
    for (const turn of sides) {
      const next = turn + sides[1];
      const ring = ([out, up]: (typeof BOTTLE)[number]) =>
        [turn, next].map((way): Triple => [length * out * Math.sin(way), length * up, length * out * Math.cos(way)]);
      for (let k = 1; k < BOTTLE.length; k++) {
        const [[a, b], [d, c]] = [ring(BOTTLE[k - 1]), ring(BOTTLE[k])];
        model.face([a, b, c, d], glass, [light(turn), light(next), light(next), light(turn)]);
      }
    }
    lathe(
      model,
      at(0, 0.9 * length, 0),
      [0.07, 0, 0.1, 0.1, 0, 0.1].map((part) => part * length),
      cane,
      5,
    );
  });
}

/** A line from one point to another, with bottles and shells on it by turns. */
export function bottleLine(model: SolidModel, from: Triple, to: Triple, sag: number, count: number, size = 0.5): void {
  const point = (share: number) => onSlackLine(from, to, sag, share);
  for (let k = 0; k < count + 1; k++) {
    model.beam(point(k / (count + 1)), point((k + 1) / (count + 1)), 0.05, darkDrift);
    if (k > 0) bottle(model, point(k / (count + 1)), size * (0.85 + 0.3 * model.random()));
  }
}

/** The foot of a bottle, let into a wall. It looks along +z. */
export function bottleEnd(model: SolidModel, place: Matrix4, radius: number): void {
  const ring = (size: number, lift: number) =>
    around(6, 0.5)
      .map((turn): Triple => [size * radius * Math.sin(turn), size * radius * Math.cos(turn), lift])
      .reverse();
  const glass = model.pick(bottles);
  model.within(place, () => {
    model.face(ring(1, 0.01), glass, 0.55);
    model.face(ring(0.62, 0.02), glass, 1);
  });
}

/** Round glass that held up a net, and still hangs in it. It looks along +z from `place`. */
export function glassFloat(model: SolidModel, place: Matrix4, radius: number): void {
  const sides = around(8, 0.5);
  const point = (turn: number, out: number): Triple => [
    radius * out * Math.sin(turn),
    radius * out * Math.cos(turn),
    0.75 * radius * Math.sqrt(1 - out * out),
  ];
  const glass = model.pick(bottles);
  // The sun stands over its left shoulder.
  const light = (turn: number, out: number) => 0.74 + 0.3 * out * Math.cos(turn + 0.7) - 0.18 * out * out;
  model.within(place, () => {
    for (const turn of sides) {
      const next = turn + sides[1] - sides[0];
      const rim = [point(next, 1), point(turn, 1), point(turn, 0.6), point(next, 0.6)];
      model.face(rim, glass, [light(next, 1), light(turn, 1), light(turn, 0.6), light(next, 0.6)]);
      model.face([point(next, 0.6), point(turn, 0.6), [0, 0, 0.75 * radius]], glass, [
        light(next, 0.6),
        light(turn, 0.6),
        light(0, 0),
      ]);
    }
    // Two cords of the net run over it.
    const reach = [-1, -0.6, 0, 0.6, 1];
    for (const turn of [Math.PI / 4, -Math.PI / 4])
      for (let k = 1; k < reach.length; k++) {
        const edge = (out: number, aside: number): Triple => {
          const [x, y, z] = point(turn, out);
          return [1.04 * x + aside * Math.cos(turn), 1.04 * y - aside * Math.sin(turn), z + 0.012];
        };
        const [from, to] = [reach[k - 1], reach[k]];
        model.face([edge(from, 0.014), edge(to, 0.014), edge(to, -0.014), edge(from, -0.014)], darkDrift, 0.6);
      }
  });
}

/** One half of a great clam, open toward +z and up, with a wavy lip. */
export function clamShell(model: SolidModel, place: Matrix4, size: number, paint = whalebone): void {
  const ribs = 7;
  const lip = (k: number, deep: number): Triple => {
    const turn = ((k / ribs - 0.5) * Math.PI * 5) / 6;
    const out = size * (k % 2 ? 0.86 : 1) * deep;
    return [out * Math.sin(turn), out * Math.cos(turn), 0.42 * size * deep * deep];
  };
  model.within(place, () => {
    for (let k = 0; k < ribs; k++)
      for (const [low, high] of [
        [0.05, 0.6],
        [0.6, 1],
      ])
        model.sheet([lip(k, low), lip(k, high), lip(k + 1, high), lip(k + 1, low)], paint, k % 2 ? 0.82 : 1);
  });
}
