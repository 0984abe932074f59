// It has been the last week of harvest for as long as anybody knows, and somewhere it must all go.

import type { Matrix4 } from 'three';
import * as crops from '../solid/crops';
import { at } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { bothSides, type SolidModel } from '../solid/solidModel';
import { barrel } from '../solid/wares';
import { oldRind, paleStraw, ribbon, rind, sheafStraw, stalk } from './paints';

export const pumpkin = (model: SolidModel, place: Matrix4, radius: number): void =>
  crops.pumpkin(model, place, radius, { skin: model.random() < 0.7 ? rind : oldRind, stalk });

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

export const sheaf = (model: SolidModel, place: Matrix4, height = 1.5): void =>
  crops.sheaf(model, place, { height, radius: 0.25 * height, stalks: [sheafStraw, paleStraw], cord: ribbon });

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
