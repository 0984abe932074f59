// Gallowmere has burnt candles for so long that their tallow has become a building material.

import { type Matrix4, Vector3 } from 'three';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, type Profile, type SolidModel, spread } from '../solid/solidModel';
import { moulding } from './moulding';
import { blackBeam, candleFlame, candleLight, paleTrim, tallow } from './paints';

export function candle(model: SolidModel, place: Matrix4, height: number, radius = 0.07, flame = candleFlame): void {
  const outline = [1.5 * radius, 0, radius, 0.18 * height, 0.9 * radius, height, 0, 0.94 * height];
  model.within(place, () => {
    lathe(model, at(0, 0, 0), outline, tallow, 5);
    lathe(model, at(0, height, 0), [0, 0, 1.05 * radius, 1.6 * radius, 0, 5.5 * radius], flame, 4);
  });
}

/** Runs of tallow that hang from an edge along x, in unequal lengths. */
export function drips(model: SolidModel, place: Matrix4, width: number, longest: number, count = 5): void {
  model.within(place, () => {
    for (const x of spread(-width / 2, width / 2, count)) {
      const [length, half] = [longest * (0.25 + 0.75 * model.random()), 0.05 + 0.04 * model.random()];
      const outline = [0, 0, 0.75 * half, 0.1, 0.5 * half, 0.4 * length, 1.2 * half, length];
      lathe(model, at(x + model.stray(0.06), -length, 0), outline, tallow, 3);
    }
  });
}

/** A drift of old candles, the tall ones in its middle. */
export function candleHeap(model: SolidModel, place: Matrix4, radius: number, count: number, flame?: Paint): void {
  model.within(place, () => {
    lathe(model, at(0, 0, 0), [radius, 0, 0.85 * radius, 0.07, 0.4 * radius, 0.2, 0, 0.26], tallow, 7);
    for (const [k, turn] of around(count).entries()) {
      const out = radius * (k % 2 ? 0.65 : 0.25);
      const height = 0.62 - 0.35 * (out / radius) + model.stray(0.1);
      candle(model, at(out * Math.sin(turn), 0.06, out * Math.cos(turn)), height, 0.065, flame);
    }
  });
}

const LOBE: Profile = [
  [1, 0],
  [0.93, 0.6],
  [0.55, 0.95],
  [0, 1.02],
];

/** Tallow that has run from `place` along +z, and set there in lobes. */
export function runOff(model: SolidModel, place: Matrix4, length: number, width: number, height = 0.16): void {
  model.within(place, () => {
    for (const [k, z] of spread(0, length, Math.max(2, Math.round(length / (0.7 * width)))).entries()) {
      const size = width * (1 - (0.45 * z) / length) * (0.9 + 0.25 * model.random());
      const form = new Vector3(0.62 * size, height * (1.25 - 0.12 * k), 0.75 * size);
      const lobe = at(model.stray(0.12 * width), 0, z).scale(form);
      model.turned(lobe, LOBE, tallow, { sides: 7, rough: 0.07, vary: 0.04 });
    }
  });
}

/** Narrow and pointed, with a candle behind it and what has run down from it under the sill. */
export function candleWindow(model: SolidModel, place: Matrix4, width = 0.55, height = 1.3, run = 0.7): void {
  const [half, shoulder] = [width / 2, height - 0.8 * width];
  const corner = (x: number, y: number): Triple => [x, y, 0.03];
  const shoulders = [corner(half, shoulder), corner(-half, shoulder)];
  const tip = corner(0, height);
  const outline = [corner(-half, 0), corner(half, 0), shoulders[0], tip, shoulders[1]];
  /** From which height on a pane has which tone: brightest round the flame. */
  const tones = [
    [0, 1],
    [0.3 * shoulder, 0.9],
    [0.62 * shoulder, 0.6],
  ];
  model.within(place, () => {
    for (const [k, [low, tone]] of tones.entries()) {
      const high = tones[k + 1]?.[0] ?? shoulder;
      model.face([corner(-half, low), corner(half, low), corner(half, high), corner(-half, high)], candleLight, tone);
    }
    model.face([shoulders[1], shoulders[0], tip], candleLight, 0.36);
    moulding(model, outline, 0.1, 0.08);
    model.beam([0, 0, 0.05], [0, height, 0.05], 0.045, blackBeam);
    model.beam([-half, 0.55 * shoulder, 0.05], [half, 0.55 * shoulder, 0.05], 0.045, blackBeam);
    model.box(at(0, -0.1, 0.12), [width + 0.3, 0.1, 0.3], paleTrim, { closed: true });
    candle(model, at(0.1, 0, 0.16), 0.26, 0.055);
    if (run > 0) drips(model, at(0, -0.05, 0.24), width + 0.1, run, 4);
  });
}
