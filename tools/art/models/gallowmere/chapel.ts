// No roof, no parish, and every pew taken.

import type { Matrix4 } from 'three';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { candle, candleHeap, candleWindow, drips } from './candles';
import { raiseCrooked } from './crookedHouse';
import { coffinDoor, headstone, waitingStones } from './graves';
import { moulding } from './moulding';
import { blackBeam, graveStone, oldGraveStone, paleTrim, shroudLight, tarred, waxLight } from './paints';

/** Of the nave: half its width, and where it begins and ends. */
const HALF = 2;
const ALTAR = -3;
const PORCH = 1.6;

export function rooflessChapel(model: SolidModel): void {
  model.within(at(0, 0, 2.25), () => belfry(model));
  for (const side of bothSides) waitingStones(model, 1.8 * side, 2.8);
  model.box(at(0, 0, (ALTAR + PORCH) / 2), [2 * HALF, 0.12, PORCH - ALTAR], graveStone);
  nave(model);
  service(model);
}

function belfry(model: SolidModel): void {
  const on = raiseCrooked(model, { x: 0.85, z: 0.8, eaves: 6.9, ridge: 10.2, lean: [1, 0.25] });
  coffinDoor(model, on('front', 0, 0));
  candleWindow(model, on('front', 0, 3.3), 0.45, 1.5, 1);
  const opening = spine(-0.4, 0, 0.02, 0.4, 0, 0.02, 0.4, 1, 0.02, 0, 1.5, 0.02, -0.4, 1, 0.02);
  for (const side of ['front', 'back', 'left', 'right'] as const)
    model.within(on(side, 0, 5.4), () => {
      model.face(opening, p.gloom);
      moulding(model, opening, 0.1, 0.06);
      lathe(model, at(0, 0.35, 0.12), [0.24, 0, 0.2, 0.12, 0.13, 0.5, 0, 0.62], p.linen, 6);
    });
}

/** What is left of the walls, board by board, and the ribs that held the roof. */
function nave(model: SolidModel): void {
  for (const side of bothSides) {
    for (const [k, z] of spread(ALTAR, PORCH, 13).entries()) {
      const height = (z > 0.4 ? 2.6 : 1.25) + 0.55 * Math.sin(k * 1.9 + side) + model.stray(0.25);
      const leaning = at(side * HALF, 0, z, 0, 0, model.stray(0.04));
      model.box(leaning, [0.12, height, 0.37], tarred, { vary: 0.25, taper: 0.96 });
    }
    for (const z of spread(ALTAR + 0.6, PORCH - 0.8, 4))
      headstone(model, at(side * (HALF + 0.22), 0, z, (side * Math.PI) / 2, -0.14), 0.7, 0.9);
  }
  for (const [k, z] of spread(ALTAR, PORCH - 0.2, 5).entries()) {
    const top: Triple = [0.35 * Math.sin(k * 2), 6.3 - 0.25 * k, z];
    for (const side of bothSides) {
      const knee: Triple = [side * 1.25, 5, z];
      model.beam([side * HALF, 0, z], [side * (HALF + 0.12), 3.3, z], 0.2, blackBeam);
      model.beam([side * (HALF + 0.12), 3.2, z], knee, 0.17, blackBeam);
      // One has come down.
      if (k !== 3 || side < 0) model.beam(knee, top, 0.16, blackBeam);
    }
  }
  model.beam([0.1, 6.25, ALTAR - 0.2], [0, 5.5, 0.6], 0.16, blackBeam);
  drips(model, at(0, 6.2, ALTAR), 0.5, 0.8, 3);
}

function service(model: SolidModel): void {
  for (const z of spread(-1.75, 1, 4)) {
    for (const side of bothSides) {
      model.box(at(side * 1.05, 0.1, z), [1.5, 0.4, 0.36], paleTrim);
      model.box(at(side * 1.05, 0.5, z + 0.2), [1.5, 0.45, 0.08], paleTrim);
      for (const x of [0.6, 1.05, 1.5])
        if (model.random() < 0.85) mourner(model, at(side * x, 0.5, z, Math.PI + model.stray(0.3)));
      candle(model, at(side * 0.25, 0.12, z), 0.75, 0.07, waxLight);
    }
  }
  model.box(at(0, 0.1, -2.45), [1.1, 0.85, 0.4], oldGraveStone);
  mourner(model, at(0, 0.45, -2.95).multiply(at(0, 0, 0).makeScale(1.5, 1.7, 1.5)));
  for (const side of bothSides) candleHeap(model, at(1.2 * side, 0.12, -2.75), 0.5, 7, waxLight);
}

/** Bowed over a light of its own. Who it is, is under the hood. */
function mourner(model: SolidModel, place: Matrix4): void {
  model.within(place, () => {
    lathe(model, at(0, 0, 0.05), [0.21, 0, 0.17, 0.16, 0.2, 0.36, 0.13, 0.52], shroudLight, 7);
    // The hood falls forward over the face, and its tip hangs down behind.
    const hood = spine(0, 0.44, -0.03, 0, 0.66, 0.04, 0, 0.76, -0.1, 0, 0.68, -0.29, 0, 0.48, -0.36);
    bough(model, hood, 0.19, shroudLight, { tip: 0.12, sides: 6 });
    model.lump(at(0, 0.6, 0.17, 0, 0.35), [0.1, 0.13, 0.07], p.gloom, { rough: 0 });
    for (const side of bothSides) {
      model.beam([0.22 * side, 0.42, 0], [0.17 * side, 0.25, 0.24], 0.13, shroudLight);
      model.beam([0.18 * side, 0.25, 0.22], [0.02 * side, 0.33, 0.38], 0.11, shroudLight);
    }
    lathe(model, at(0, 0.36, 0.38), [0, 0, 0.05, 0.06, 0, 0.2], waxLight, 4);
  });
}
