// Low stone under turf, and whatever else was heavy. A house is known by where its door stands to the wind.

import type { Matrix4 } from 'three';
import { at } from '../solid/faces';
import { bothSides, type SolidModel } from '../solid/solidModel';
import { bench, cask, cowl, halfDoor, pane } from './fittings';
import { chalk, paleSlab, slab, turf } from './paints';
import { coil } from './rigging';
import { raiseWave, type Side } from './wave';

/** Where a house's chimney turns to, as a turn round y: away from the wind. */
const turnTo: Record<Side, number> = { right: 0, front: -Math.PI / 2, left: Math.PI, back: Math.PI / 2 };

/** On top of the turf, `along` yards downwind of the plot's middle. */
export const roofTop = (lee: Side, along: number, across: number, y: number) =>
  at(0, 0, 0, turnTo[lee]).multiply(at(along, y, across));

const COTTAGE = { long: 5, wide: 5, crest: 6.3 };

/** The wind goes past the door. */
export function beamHouse(model: SolidModel): void {
  const on = raiseWave(model, 'right', COTTAGE);
  halfDoor(model, on('front', 0.15, 0));
  pane(model, on('front', 0.75, 2.95), 0.75, 0.8);
  pane(model, on('back', 0.5, 1.2));
  pane(model, on('right', 0, 1.25, 0.02), 0.8, 0.85);
  cowl(model, roofTop('right', 0.35, -1.1, 5.4), 2.6);
  cask(model, 2.1, 1.6, 0.75);
  coil(model, at(2.1, 0, -1.5), 0.36, 3);
  coil(model, at(-1.3, 0, 2.3), 0.22, 2);
}

/** The door is in the lee, and so is everybody whom it belongs to. */
export function leeHouse(model: SolidModel): void {
  const on = raiseWave(model, 'front', COTTAGE);
  halfDoor(model, on('front', 0, 0));
  for (const side of bothSides) pane(model, on('front', 1.45 * side, 1.15), 0.62, 0.75);
  pane(model, on('front', 0, 3.05, 0.02), 1.1, 0.8);
  pane(model, on('left', 0.4, 1.3));
  pane(model, on('right', 0.3, 1.3));
  cowl(model, roofTop('front', 0.3, 1.2, 5.4), 2.6);
  bench(model, at(-1.5, 0, 2.15), 1.3);
  cask(model, 1.95, 2.05, 0.75);
}

/** The door looks the wind in the face, from as far back as it can. */
export function luffHouse(model: SolidModel): void {
  const on = raiseWave(model, 'back', { ...COTTAGE, doorway: true });
  porch(model, at(0, 0, 0), 2.05);
  pane(model, on('left', 0.6, 1.3));
  pane(model, on('right', 0.6, 1.3));
  pane(model, on('back', 0, 1.3), 0.8, 0.85);
  cowl(model, roofTop('back', 0.3, -1.1, 5.4), 2.6);
}

/** Comes out of the turf as a burrow does. Its door is `front` yards before `place`. */
export function porch(model: SolidModel, place: Matrix4, front: number, size = 1): void {
  model.within(place.clone().multiply(at(0, 0, front).multiply(at(0, 0, 0).makeScale(size, size, size))), () => {
    for (const side of bothSides) {
      model.box(at(0.86 * side, 0, -0.9), [0.68, 2.3, 2.1], chalk[0], { vary: 0.1 });
      model.box(at(0.95 * side, 0, 0.2, 0.1 * side), [0.62, 1.2, 0.5], paleSlab, { taper: 0.8 });
    }
    model.box(at(0, 0, -1.1), [1.5, 2.3, 1.6], chalk[1]);
    model.box(at(0, 2.28, -0.75, 0, 0.05), [2.7, 0.28, 2.5], slab, { closed: true });
    model.box(at(0, 2.5, -0.9, 0, 0.05), [2.4, 0.3, 2.1], turf[1], { taper: 0.8 });
    halfDoor(model, at(0, 0, -0.25), 1, 1.95);
  });
}
