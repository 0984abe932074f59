// What the great crossbows shoot. There is a form to be filled in for each.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, type SolidModel } from '../solid/solidModel';
import { beamWood, lime, oxblood, shoe, strap } from './paints';

interface BoltCut {
  length: number;
  thick: number;
  /** Its head is in something: only the rest is built, feathers up. */
  isBuried?: boolean;
}

/** Along the upright of `place`, head up. Its feathers are planks. */
export function greatBolt(model: SolidModel, place: Matrix4, { length, thick, isBuried = false }: BoltCut): void {
  const tail = isBuried ? length : 0;
  const up = isBuried ? -1 : 1;
  const vane = Math.min(0.42 * length, 8.5 * thick);
  const wide = 0.5 * vane;
  model.within(place, () => {
    lathe(model, at(0, 0, 0), [thick, 0, thick, length], beamWood, 6);
    const end = tail - up * 0.02;
    lathe(model, at(0, isBuried ? length - 0.2 : 0, 0), [1.35 * thick, 0, 1.35 * thick, 0.2, 0, 0.2], strap, 6);
    for (const turn of around(3, 0.25))
      model.within(at(0, end, 0, turn), () => {
        const strips = 4;
        for (let k = 0; k < strips; k++) {
          const [low, high] = [k, k + 1].map((step) => up * (0.3 * vane + (0.75 * vane * step) / strips));
          const reach = thick + wide;
          const swept = -up * 0.42 * vane;
          const strip: Triple[] = [
            [0, low, thick * 0.5],
            [0, low + swept, reach],
            [0, high + swept, reach],
            [0, high, thick * 0.5],
          ];
          model.sheet(strip, k % 2 ? lime : oxblood);
        }
      });
    if (isBuried) return;
    const neck = length;
    lathe(model, at(0, neck - 0.25, 0), [1.5 * thick, 0, 1.5 * thick, 0.3], strap, 6);
    lathe(model, at(0, neck, 0), [1.2 * thick, 0, 3 * thick, 0.5 * thick, 0, 9 * thick], shoe, 4);
  });
}
