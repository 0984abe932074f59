// Gallowmere has burnt candles for so long that their tallow has become a building material.

import { type Matrix4, Vector3 } from 'three';
import { at } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { candleFlame, tallow } from './paints';

export function candle(model: SolidModel, place: Matrix4, height: number, radius = 0.07, flame = candleFlame): void {
  model.within(place, () => {
    lathe(
      model,
      at(0, 0, 0),
      [1.5 * radius, 0, radius, 0.18 * height, 0.9 * radius, height, 0, 0.94 * height],
      tallow,
      5,
    );
    lathe(model, at(0, height, 0), [0, 0, 1.05 * radius, 1.6 * radius, 0, 5.5 * radius], flame, 4);
  });
}

/** Runs of tallow that hang from an edge along x, in unequal lengths. */
export function drips(model: SolidModel, place: Matrix4, width: number, longest: number, count = 5): void {
  model.within(place, () => {
    for (const x of spread(-width / 2, width / 2, count)) {
      const [length, half] = [longest * (0.25 + 0.75 * model.random()), 0.05 + 0.04 * model.random()];
      lathe(
        model,
        at(x + model.stray(0.06), -length, 0),
        [0, 0, 0.75 * half, 0.1, 0.5 * half, 0.4 * length, 1.2 * half, length],
        tallow,
        3,
      );
    }
  });
}

/** A drift of old candles, the tall ones in its middle. */
export function candleHeap(model: SolidModel, place: Matrix4, radius: number, count: number, flame?: Paint): void {
  model.within(place, () => {
    lathe(model, at(0, 0, 0), [radius, 0, 0.85 * radius, 0.07, 0.4 * radius, 0.2, 0, 0.26], tallow, 7);
    for (const [k, turn] of around(count).entries()) {
      const out = radius * (k % 2 ? 0.65 : 0.25);
      candle(
        model,
        at(out * Math.sin(turn), 0.06, out * Math.cos(turn)),
        0.62 - 0.35 * (out / radius) + model.stray(0.1),
        0.065,
        flame,
      );
    }
  });
}

/** Tallow that has run from `place` along +z, and set there in lobes. */
export function runOff(model: SolidModel, place: Matrix4, length: number, width: number, height = 0.16): void {
  model.within(place, () => {
    for (const [k, z] of spread(0, length, Math.max(2, Math.round(length / (0.7 * width)))).entries()) {
      const size = width * (1 - (0.45 * z) / length) * (0.9 + 0.25 * model.random());
      const lobe = at(model.stray(0.12 * width), 0, z).scale(
        new Vector3(0.62 * size, height * (1.25 - 0.12 * k), 0.75 * size),
      );
      model.turned(
        lobe,
        [
          [1, 0],
          [0.93, 0.6],
          [0.55, 0.95],
          [0, 1.02],
        ],
        tallow,
        { sides: 7, rough: 0.07, vary: 0.04 },
      );
    }
  });
}
