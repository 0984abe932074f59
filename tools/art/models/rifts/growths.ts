// What the halls of several rifts have in common: crystals that stand in clumps, patches that spread over a floor, and
// cracks through which the rift shines.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import { around, type SolidModel } from '../solid/solidModel';

/** One crystal: a prism with a slanted point. */
export function crystal(model: SolidModel, place: Matrix4, height: number, radius: number, paint: Paint): void {
  model.turned(
    place,
    [
      [radius * 0.72, 0],
      [radius, height * 0.28],
      [radius * 0.82, height * 0.74],
      [0, height],
    ],
    paint,
    { sides: 5, rough: 0.07, vary: 0.16 },
  );
}

/** Crystals that lean away from the middle of their clump, the tallest within. */
export function clump(
  model: SolidModel,
  place: Matrix4,
  count: number,
  height: number,
  paints: readonly Paint[],
  reach = 0.5,
): void {
  model.within(place, () => {
    crystal(model, at(0, 0, 0, 3 * model.random(), model.stray(0.1)), height, height * 0.16, paints[0]);
    for (const [k, turn] of around(count).entries()) {
      const tall = height * (0.35 + 0.4 * model.random());
      model.within(at(0, 0, 0, turn + model.stray(0.3)), () =>
        crystal(
          model,
          at(0, 0, reach * (0.6 + 0.4 * model.random()), 0, 0.25 + 0.4 * model.random()),
          tall,
          tall * 0.2,
          paints[k % paints.length],
        ),
      );
    }
  });
}

/** Lies on the floor in a few lobes, highest in its middle. */
export function patch(model: SolidModel, radius: number, height: number, paint: Paint, points = 14, tone = 1): void {
  const [lobes, phase] = [2 + Math.floor(2 * model.random()), 6 * model.random()];
  const ringAt = (share: number, y: number) =>
    around(points).map((turn): Triple => {
      const out =
        share * radius * (0.8 + 0.14 * Math.sin(lobes * turn + phase) + 0.07 * Math.sin(5 * turn + 2 * phase));
      return [out * Math.sin(turn), y, out * Math.cos(turn)];
    });
  const rings = [ringAt(1, 0.012), ringAt(0.8, 0.02 + 0.6 * height), ringAt(0.45, 0.02 + height)];
  for (let k = 0; k < points; k++) {
    const next = (k + 1) % points;
    for (const [ring, share] of [0.8, 0.96].entries())
      model.face([rings[ring][k], rings[ring][next], rings[ring + 1][next], rings[ring + 1][k]], paint, tone * share);
    model.face([rings[2][k], rings[2][next], [0, 0.02 + 1.05 * height, 0]], paint, tone);
  }
}

/** A crack that forks as it runs along the ground, from `place` toward +z. */
export function crack(model: SolidModel, place: Matrix4, length: number, width: number, paint: Paint, forks = 1): void {
  model.within(place, () => {
    let [x, z, heading] = [0, 0, 0];
    const steps = 4;
    for (let step = 0; step < steps; step++) {
      const wide = width * (1 - step / steps);
      const next = heading + model.stray(0.7);
      const run = (length / steps) * (0.8 + 0.4 * model.random());
      const [nx, nz] = [x + run * Math.sin(next), z + run * Math.cos(next)];
      const thin = width * (1 - (step + 1) / steps);
      model.face(
        [
          [x - wide / 2, 0.035, z],
          [nx - thin / 2, 0.035, nz],
          [nx + thin / 2 + 0.01, 0.035, nz],
          [x + wide / 2, 0.035, z],
        ],
        paint,
      );
      if (forks > 0 && step === 1)
        crack(model, at(nx, 0, nz, next + (model.random() < 0.5 ? 0.9 : -0.9)), length * 0.5, thin, paint, forks - 1);
      [x, z, heading] = [nx, nz, next];
    }
  });
}

/** A thing of nature that has been drawn once and is set down many times, each time a little otherwise. */
export function strewn(
  model: SolidModel,
  count: number,
  [from, to]: readonly [number, number],
  build: (k: number) => void,
): void {
  for (const [k, turn] of around(count, model.random()).entries()) {
    const out = from + (to - from) * model.random();
    model.within(at(out * Math.sin(turn), 0, out * Math.cos(turn), 6 * model.random()), () => build(k));
  }
}
