// Walls of dressed stone, laid in courses over a dark core that shows in the joints.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import { darkStone, type Paint } from '../solid/paints';
import { around, type SolidModel } from '../solid/solidModel';
import type { WallPlace } from './shell';

const COURSE = 0.62; // yards
const JOINT = 0.035;
const turns = { front: 0, right: Math.PI / 2, back: Math.PI, left: -Math.PI / 2 };

/** Places on the four walls of a block whose middle lies at `z`. */
export function wallsOf(width: number, depth: number, z = 0): WallPlace {
  return (side, along, y, out = 0) =>
    at(0, 0, z, turns[side]).multiply(at(along, y, (side === 'front' || side === 'back' ? depth : width) / 2 + out));
}

function ashlar(model: SolidModel, width: number, height: number, stones: readonly Paint[]): void {
  const courses = Math.max(1, Math.round(height / COURSE));
  const rise = height / courses;
  for (let course = 0; course < courses; course++) {
    for (let left = -width / 2, right = left; left < width / 2; left = right) {
      right = left + 0.65 + 0.8 * model.random();
      if (right > width / 2 - 0.4) right = width / 2;
      const size: Triple = [right - left - JOINT, rise - JOINT, 0.12 + 0.1 * model.random()];
      model.box(at((left + right) / 2, course * rise, 0), size, model.pick(stones), { vary: 0.12, jitter: 0.06 });
    }
  }
}

/** Stands on `place`. A piece of a longer wall has `openEnds`. */
export function masonry(
  model: SolidModel,
  place: Matrix4,
  [width, height, depth]: Triple,
  stones: readonly Paint[],
  { openEnds = false } = {},
): void {
  model.within(place, () => {
    model.box(at(0, 0, 0), [width, height, depth], darkStone, { bevel: 0, jitter: 0, closed: true });
    for (const [k, turn] of around(4).entries()) {
      if (openEnds && k % 2) continue;
      const [length, out] = k % 2 ? [depth, width / 2] : [width, depth / 2];
      model.within(at(0, 0, 0, turn).multiply(at(0, 0, out)), () =>
        ashlar(model, openEnds ? length : length + 0.14, height, stones),
      );
    }
  });
}
