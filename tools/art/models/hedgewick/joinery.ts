// The little that is built at Hedgewick, and painted white so that it can be told from what grows.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { rose, roseRow } from './hedge';
import { box, brass, gloom, lacquer, pane, roses, weathered, whitewash } from './paints';

/** Yards by which a window stands out of its hedge, that no leaf hangs over it. */
const CLEAR = 0.12;

/** A flat strip that looks to +z. */
function lath(model: SolidModel, [x0, y0]: number[], [x1, y1]: number[], width = 0.07, paint = whitewash, z = 0): void {
  const length = Math.hypot(x1 - x0, y1 - y0);
  const [x, y] = [(-(y1 - y0) / length) * (width / 2), ((x1 - x0) / length) * (width / 2)];
  const corners: Triple[] = [
    [x0 - x, y0 - y, z],
    [x1 - x, y1 - y, z],
    [x1 + x, y1 + y, z],
    [x0 + x, y0 + y, z],
  ];
  model.face(corners, paint);
}

/** Laths crossed on the skew, within a frame whose foot is on `place`. */
export function trellis(model: SolidModel, place: Matrix4, width: number, height: number, mesh = 0.62): void {
  const half = width / 2;
  model.within(place, () => {
    for (let start = mesh / 2 - height; start < width; start += mesh) {
      const [from, to] = [Math.max(0, start), Math.min(width, start + height)];
      for (const side of bothSides)
        lath(
          model,
          [side * (from - half), from - start],
          [side * (to - half), to - start],
          0.075,
          whitewash,
          side * 0.008,
        );
    }
    for (const x of [-half, half]) model.box(at(x, 0, 0), [0.13, height, 0.1], whitewash);
    for (const y of [0, height]) model.box(at(0, y - 0.05, 0), [width + 0.13, 0.12, 0.11], whitewash);
  });
}

/** Its box of roses is on the sill. */
export function casement(model: SolidModel, place: Matrix4, width: number, height: number, inBloom = true): void {
  const half = width / 2;
  model.within(place.clone().multiply(at(0, 0, CLEAR)), () => {
    model.box(at(0, -0.1, -0.14), [width + 0.32, height + 0.22, 0.4], whitewash);
    model.face(
      [
        [-half, 0, 0.075],
        [half, 0, 0.075],
        [half, height, 0.075],
        [-half, height, 0.075],
      ],
      pane,
    );
    lath(model, [0, 0], [0, height], 0.09, whitewash, 0.09);
    lath(model, [-half, 0.55 * height], [half, 0.55 * height], 0.09, whitewash, 0.092);
    if (!inBloom) return;
    model.box(at(0, -0.4, 0.16), [width + 0.3, 0.3, 0.34], weathered);
    roseRow(model, [-half, -0.14, 0.2], [half, -0.14, 0.2], Math.round(width / 0.3) + 1, 0.19);
  });
}

/** Over every door there hung a pair of shears. The board is paler where they were. */
function shearsBoard(model: SolidModel, y: number): void {
  model.box(at(0, y, -0.1), [1.5, 0.62, 0.3], whitewash, { closed: true });
  for (const side of bothSides) {
    lath(model, [0.12 * side, y + 0.24], [-0.62 * side, y + 0.5], 0.13, gloom, 0.062);
    lath(model, [0.12 * side, y + 0.24], [0.6 * side, y + 0.1], 0.07, gloom, 0.062);
  }
}

export function gardenDoor(model: SolidModel, place: Matrix4, height = 2.3): void {
  const width = 0.56 * height;
  model.within(place, () => {
    for (const side of bothSides) {
      model.box(at(side * (width / 2 + 0.42), 0, 0.3), [0.42, 0.42, 0.42], whitewash, { taper: 1.1 });
      const potted = side * (width / 2 + 0.42);
      model.lump(at(potted, 0.78, 0.3), [0.34, 0.4, 0.34], box[1], { rough: 0.05 });
      for (const [k, x] of [-0.2, 0.05, 0.24].entries())
        rose(model, [potted + x, 0.72 + 0.17 * (k % 2), 0.56], 0.16, roses[k % 2]);
    }
    model.box(at(0, 0, 0.45), [width + 0.5, 0.14, 0.7], weathered);
  });
  // A hedge is thickest at its foot.
  model.within(place.clone().multiply(at(0, 0, 0.24)), () => {
    for (const side of bothSides)
      model.box(at(side * (width / 2 + 0.14), 0, -0.1), [0.26, height + 0.1, 0.5], whitewash);
    model.box(at(0, 0, -0.02), [width, height, 0.14], lacquer);
    for (const x of spread(-0.3 * width, 0.3 * width, 3)) lath(model, [x, 0.1], [x, height - 0.1], 0.04, gloom, 0.056);
    model.lump(at(0.32 * width, 0.46 * height, 0.1), [0.07, 0.07, 0.07], brass, { rough: 0 });
    model.box(at(0, height, -0.06), [width + 0.75, 0.16, 0.66], whitewash, { closed: true });
    shearsBoard(model, height + 0.14);
  });
}

/** Somebody came down it, meaning to go up again. */
export function ladder(model: SolidModel, place: Matrix4, length: number, width = 0.7): void {
  model.within(place, () => {
    for (const side of bothSides)
      model.beam([(side * width) / 2, 0, 0], [0.34 * side * width, length, 0], 0.1, weathered, 0.12);
    const rungs = Math.round(length / 0.55);
    for (const k of spread(1, rungs - 1, rungs - 1)) {
      const half = (width / 2) * (1 - (0.32 * k) / rungs);
      model.box(at(0, (length * k) / rungs, 0), [2 * half, 0.07, 0.07], weathered, { closed: true });
    }
  });
}
