// What keeps Wickharbor where it is.

import type { Matrix4 } from 'three';
import { bone } from '../drifthaven/bones';
import { at, between, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { bothSides, type SolidModel } from '../solid/solidModel';
import { hemp, ironwork, rust } from './paints';

export function rope(model: SolidModel, points: readonly Triple[], thick = 0.08, paint = hemp): void {
  bone(
    model,
    points,
    points.map(() => thick),
    { paint, sides: thick > 0.06 ? 4 : 3, steps: 1, flat: 1 },
  );
}

/** Between two points, hanging through by `sag`; against the wind it may be pushed along x by `drift`. */
export function slack(from: Triple, to: Triple, sag: number, drift = 0, legs = 5): Triple[] {
  return Array.from({ length: legs + 1 }, (_, k): Triple => {
    const [x, y, z] = between(from, to, k / legs);
    const belly = 4 * (k / legs) * (1 - k / legs);
    return [x + drift * belly, y - sag * belly, z];
  });
}

/** A ship's, hanging from the ring at `place`: its shank down along y, its arms along z. */
export function anchor(model: SolidModel, place: Matrix4, length: number, paint: Paint = ironwork): void {
  const k = length;
  model.within(place, () => {
    rope(
      model,
      [
        [0, 0, 0],
        [0, -0.97 * k, 0],
      ],
      0.042 * k,
      paint,
    );
    rope(
      model,
      [
        [-0.3 * k, -0.2 * k, 0],
        [0.3 * k, -0.2 * k, 0],
      ],
      0.036 * k,
      paint,
    );
    for (const side of bothSides) {
      const arm: Triple[] = [
        [0, -0.97 * k, 0],
        [0, -0.92 * k, 0.2 * k * side],
        [0, -0.72 * k, 0.37 * k * side],
      ];
      bone(model, arm, [0.055 * k, 0.045 * k, 0.03 * k], { paint, sides: 4, steps: 1, flat: 1 });
      const [root, tip]: Triple[] = [
        [0, -0.84 * k, 0.3 * k * side],
        [0, -0.6 * k, 0.43 * k * side],
      ];
      for (const half of bothSides)
        model.sheet([root, [0.1 * k * half, -0.75 * k, 0.31 * k * side], tip], rust, half > 0 ? 1 : 0.8);
    }
  });
}

/** Lies on the ground. */
export function coil(model: SolidModel, place: Matrix4, radius: number, turns = 3, paint = hemp): void {
  for (let turn = 0; turn < turns; turn++)
    lathe(
      model,
      place.clone().multiply(at(model.stray(0.03), 0.1 * turn, model.stray(0.03))),
      [radius, 0, radius * 1.02, 0.09, 0.62 * radius, 0.11, 0.6 * radius, 0],
      paint,
      8,
    );
}
