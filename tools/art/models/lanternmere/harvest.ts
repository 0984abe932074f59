// It has been the last week of harvest for as long as anybody knows, and somewhere it must all go.

import type { Matrix4 } from 'three';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, bothSides, type SolidModel } from '../solid/solidModel';
import { barrel } from '../solid/wares';
import { honey, oldRind, ribbon, rind, sheafStraw, stalk } from './paints';

const ROUND = [
  [0.45, 0],
  [0.9, 0.22],
  [1, 0.5],
  [0.84, 0.8],
  [0.4, 0.98],
  [0.12, 0.9],
] as const;

/** Where its skin is: `turn` round it and at which ring from the ground. */
export function pumpkinRing(radius: number, height: number, lobes: number, ring: number): Triple[] {
  const [out, up] = ROUND[ring];
  return around(2 * lobes, -0.5).map((turn, k) => {
    const reach = radius * out * (k % 2 ? 1 : 0.86);
    return [reach * Math.sin(turn), height * up, reach * Math.cos(turn)];
  });
}
export const PUMPKIN_RINGS = ROUND.length;

export function pumpkin(model: SolidModel, place: Matrix4, radius: number, lobes = radius > 0.45 ? 7 : 5): void {
  const [height, paint] = [1.45 * radius, model.random() < 0.7 ? rind : oldRind];
  model.within(place, () => {
    const rings = radius > 0.45 ? ROUND.keys() : [0, 2, 3, 5];
    const skin = [...rings].map((ring) => pumpkinRing(radius, height, lobes, ring));
    for (const [k, high] of skin.slice(1).entries()) {
      const low = skin[k];
      for (const side of low.keys()) {
        const next = (side + 1) % low.length;
        model.face([low[side], low[next], high[next], high[side]], paint, side % 2 ? 0.98 : 0.84);
      }
    }
    const top = 0.86 * height;
    const curl = spine(0, top, 0, 0.05 * radius, top + 0.3 * radius, 0, 0.3 * radius, top + 0.45 * radius, 0);
    bough(model, curl, 0.13 * radius, stalk, { tip: 0.6, sides: 4 });
  });
}

/** Plaited from the last sheaf. It is always the last sheaf, so there are a great many. It sits on `place`. */
export function strawDoll(model: SolidModel, place: Matrix4, size = 1): void {
  model.within(place.clone().multiply(at(0, 0, 0).makeScale(size, size, size)), () => {
    lathe(model, at(0, 0, 0), [0.24, 0, 0.15, 0.22, 0.08, 0.42, 0.14, 0.56], sheafStraw, 6);
    lathe(model, at(0, 0.36, 0), [0.1, 0, 0.1, 0.07], ribbon, 6);
    lathe(model, at(0, 0.54, 0), [0.08, 0, 0.15, 0.1, 0.14, 0.22, 0, 0.3], sheafStraw, 6);
    for (const side of bothSides) {
      model.beam([0.1 * side, 0.5, 0], [0.34 * side, 0.3 + model.stray(0.14), 0.08], 0.07, sheafStraw);
      model.beam([0.1 * side, 0.05, 0.1], [0.13 * side, -0.14, 0.34], 0.08, sheafStraw);
    }
  });
}

export function sheaf(model: SolidModel, place: Matrix4, height = 1.5): void {
  const girth = 0.26 * height;
  model.within(place, () => {
    const outline = [
      girth,
      0,
      0.55 * girth,
      0.48 * height,
      0.6 * girth,
      0.54 * height,
      1.2 * girth,
      height,
      0,
      0.9 * height,
    ];
    lathe(model, at(0, 0, 0), outline, sheafStraw, 7);
    lathe(model, at(0, 0.46 * height, 0), [0.62 * girth, 0, 0.62 * girth, 0.1 * height], ribbon, 7);
  });
}

/** What a round house leaves free of its plot. */
export function harvestCorner(model: SolidModel, [x, z]: readonly [number, number], kind: number): void {
  const [inX, inZ] = [-Math.sign(x), -Math.sign(z)];
  if (kind === 0) {
    pumpkin(model, at(x, 0, z, 1), 0.58);
    pumpkin(model, at(x + 0.72 * inX, 0, z - 0.1 * inZ, 2), 0.34);
    pumpkin(model, at(x, 0, z + 0.8 * inZ), 0.3);
  } else if (kind === 1) {
    barrel(model, at(x, 0, z));
    pumpkin(model, at(x + 0.75 * inX, 0, z), 0.36);
  } else {
    sheaf(model, at(x, 0, z, 0, 0.06 * inZ, -0.06 * inX), 1.55);
    sheaf(model, at(x + 0.6 * inX, 0, z + 0.05, 0, 0, 0.1), 1.35);
    sheaf(model, at(x, 0, z + 0.65 * inZ), 1.4);
  }
}

export const spout = (model: SolidModel, from: Triple, to: Triple, paint: Paint = honey): void =>
  model.beam(from, to, 0.2, paint, 0.12);
