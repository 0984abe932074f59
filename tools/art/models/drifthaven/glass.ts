// Drifthaven's light: bottles that nobody drank here, with a spark in each.

import type { Matrix4 } from 'three';
import { at, between, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, type SolidModel } from '../solid/solidModel';
import { bottles, darkDrift, whalebone } from './paints';

/** Hangs by its neck from `place`. */
export function bottle(model: SolidModel, [x, y, z]: Triple, length = 0.5, glass = model.pick(bottles)): void {
  const [neck, body] = [0.09 * length, 0.25 * length];
  lathe(
    model,
    at(x, y - length, z),
    [0, 0.06 * length, body, 0, body, 0.55 * length, neck, 0.78 * length, neck, length],
    glass,
    5,
  );
}

/** A line from one point to another, with bottles and shells on it by turns. */
export function bottleLine(model: SolidModel, from: Triple, to: Triple, sag: number, count: number, size = 0.5): void {
  const point = (share: number): Triple => {
    const [x, y, z] = between(from, to, share);
    return [x, y - 4 * sag * share * (1 - share), z];
  };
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
