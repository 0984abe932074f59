// Where the living are lodged, for the time being.

import { at } from '../solid/faces';
import { bothSides, type SolidModel } from '../solid/solidModel';
import { barrel } from '../solid/wares';
import { candle, candleWindow, drips } from './candles';
import { crookedChimney, leanTo, raiseCrooked } from './crookedHouse';
import { coffinDoor, shodWith, waitingStones } from './graves';
import { blackBeam, paleTrim } from './paints';

export function tarredHouse(model: SolidModel): void {
  model.within(at(0.25, 0, 0), () => {
    const on = raiseCrooked(model, { x: 1.55, z: 2.2, eaves: 3.4, ridge: 7.1, lean: [-0.9, 0.5], jetty: 2.7 });
    coffinDoor(model, on('front', -0.7, 0));
    candleWindow(model, on('front', 0.78, 1.05), 0.55, 1.35);
    for (const along of [-0.75, 0.75]) candleWindow(model, on('front', along, 2.95), 0.5, 1.2);
    candleWindow(model, on('front', 0, 4.55), 0.44, 1.25, 0.8);
    candleWindow(model, on('back', 0, 2.95), 0.55, 1.3);
    candleWindow(model, on('back', 0, 4.7), 0.4, 1);
    candleWindow(model, on('back', -0.7, 1), 0.5, 1.2);
    shodWith(model, on('front', 0.75, 0), 1.5);
    shodWith(model, on('back', 0, 0), 3);
  });
  // A bay with a gable of its own, and on the other side a roof that comes down to one's knees.
  model.within(at(1.3, 0, -0.35, Math.PI / 2), () => {
    const on = raiseCrooked(model, { x: 0.85, z: 1.15, eaves: 2.9, ridge: 6.4, lean: [0.55, 0], builtOn: true });
    candleWindow(model, on('front', 0, 0.95), 0.62, 1.5);
    candleWindow(model, on('front', 0, 3.1), 0.44, 1.1, 0.8);
    shodWith(model, on('front', 0, 0), 1.8);
  });
  leanTo(model, at(-1.3, 0, -0.2, -Math.PI / 2), 3.6, 1.55, [1.55, 3.4]);
  shodWith(model, at(-2.6, 0, 0.35, -Math.PI / 2), 1.1);
  model.within(at(-1.05, 0, -0.1, -Math.PI / 2), () => {
    const on = raiseCrooked(model, {
      x: 1.2,
      z: 1.05,
      foot: 2.1,
      eaves: 3.9,
      ridge: 7.6,
      lean: [-0.8, 0],
      builtOn: true,
    });
    for (const along of [-0.55, 0.55]) candleWindow(model, on('front', along, 2.75), 0.52, 1.3, 0.6);
    candleWindow(model, on('front', 0, 4.5), 0.42, 1.1, 0.6);
  });
  waitingStones(model, -2.15, 2.15);
  waitingStones(model, 2.35, 2.1, Math.PI / 2);
  waitingStones(model, 2.3, -2.3, Math.PI);
  crookedChimney(model, [0.75, 4.6, -1.5], 3);
}

/** Two gables that have been telling each other something for a hundred years. */
export function tarredInn(model: SolidModel): void {
  for (const side of bothSides)
    model.within(at(1.26 * side, 0, side > 0 ? -0.1 : 0), () => {
      const on = raiseCrooked(model, {
        x: 1.1,
        z: side > 0 ? 2.5 : 2.65,
        eaves: side > 0 ? 4 : 3.6,
        ridge: side > 0 ? 7.3 : 6.5,
        lean: [-0.75 * side, -0.2 * side],
        jetty: 2.7,
      });
      candleWindow(model, on('front', 0.25 * side, 1), 0.62, 1.35);
      candleWindow(model, on('front', 0, 3), 0.6, 1.3, 1);
      candleWindow(model, on('front', 0, 4.75), 0.4, 1.05, 0.6);
      candleWindow(model, on('back', 0, 3), 0.55, 1.2);
      candleWindow(model, on('back', 0, 1), 0.55, 1.2);
      const outer = side > 0 ? 'right' : 'left';
      for (const along of [-1.75, 1.6]) candleWindow(model, on(outer, along, 1.1), 0.5, 1.25);
      shodWith(model, on(outer, 0, 0), 4.8);
      model.within(at(0.2 * side, 0, -0.25, (side * Math.PI) / 2), () => {
        const cross = raiseCrooked(model, {
          x: 0.85,
          z: 1.2,
          eaves: side > 0 ? 4.3 : 3.9,
          ridge: side > 0 ? 7 : 7.4,
          lean: [0.6 * side, 0],
          builtOn: true,
        });
        candleWindow(model, cross('front', 0, 1), 0.6, 1.5);
        candleWindow(model, cross('front', 0, 3.1), 0.55, 1.35, 0.7);
        candleWindow(model, cross('front', 0, 4.9), 0.34, 0.8, 0.5);
      });
      shodWith(model, on('back', 0, 0), 2.4);
      shodWith(model, on('front', 0.4 * side, 0), 1.6);
    });
  model.within(at(0, 0, 2.75), () => {
    coffinDoor(model, at(0, 0, 0));
    for (const side of bothSides) model.beam([0.5 * side, 3.5, 0], [0.5 * side, 3.3, 0.6], 0.09, blackBeam);
    model.box(at(0, 2.78, 0.55, 0, 0, 0.05), [1.35, 0.56, 0.09], paleTrim, { closed: true });
    for (const [x, height] of [
      [-0.42, 0.26],
      [-0.05, 0.4],
      [0.36, 0.2],
    ])
      candle(model, at(x, 3.32, 0.55), height, 0.09);
    drips(model, at(0, 2.8, 0.58), 1.1, 0.6, 6);
  });
  crookedChimney(model, [0, 4.2, -1.2], 2.8);
  for (const z of [2, 2.8]) barrel(model, at(-2.45, 0, z), 0.7);
  waitingStones(model, 2.35, 2.9);
}
