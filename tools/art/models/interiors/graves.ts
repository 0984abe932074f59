// What the dead are given: coffins, stones, shrines, candles; and what is left of them.

import type { Matrix4 } from 'three';
import { COFFINS, TOMB } from '../../../../src/game/content/models/sizes';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { skull as skullOn } from '../solid/wares';
import { anyAshlar, anyFlag, coldFlag, darkWood, flame, joint, wax } from './paints';

const [WIDTH, LENGTH] = [2 * TOMB.halfWidth, 2 * TOMB.halfDepth];

/** Its lid is as steep as the one that feet stand on. */
function coffinOf(model: SolidModel, { ridge, eave }: { ridge: number; eave: number }, decorated: boolean): void {
  const [w, d] = [WIDTH / 2 - 0.06, LENGTH / 2 - 0.06];
  model.box(at(0, 0, 0), [WIDTH - 0.05, 0.2, LENGTH - 0.05], anyFlag(model), { bevel: 0.05 });
  model.box(at(0, 0.18, 0), [WIDTH - 0.42, eave - 0.38, LENGTH - 0.42], anyAshlar(model), { bevel: 0.04 });
  for (const x of bothSides) {
    for (const z of spread(-d + 0.25, d - 0.25, decorated ? 5 : 3))
      model.box(at(x * (w - 0.14), 0.18, z), [0.2, eave - 0.36, 0.26], anyFlag(model), { bevel: 0.04 });
    model.box(at(0, 0.18, x * (d - 0.12)), [WIDTH - 0.5, eave - 0.42, 0.14], decorated ? coldFlag : joint, {
      bevel: 0.03,
    });
  }
  const lid = decorated ? coldFlag : anyFlag(model);
  model.box(at(0, eave - 0.2, 0), [WIDTH, 0.2, LENGTH], lid, { bevel: 0.04, closed: true, jitter: 0.005 });
  const [a, b]: Triple[] = [
    [0, ridge, d - 0.3],
    [0, ridge, -d + 0.3],
  ];
  const corner = (x: number, z: number): Triple => [x * w, eave, z * d];
  model.face([corner(1, 1), corner(1, -1), b, a], lid, 1.05);
  model.face([corner(-1, -1), corner(-1, 1), a, b], lid, 0.95);
  model.face([corner(-1, 1), corner(1, 1), a], lid, 0.9);
  model.face([corner(1, -1), corner(-1, -1), b], lid, 0.9);
  if (!decorated) return;
  // A knight in relief.
  const lying = (z: number, y: number) => at(0, ridge - 0.1 + y, z);
  model.box(lying(-0.2, 0), [0.5, 0.16, 1.7], anyFlag(model), { taper: 0.7, bevel: 0.05 });
  model.lump(lying(0.95, 0.1), [0.2, 0.16, 0.24], anyFlag(model), { rough: 0.05 });
  model.box(lying(-0.15, 0.12), [0.1, 0.08, 1.5], p.iron);
}
export const coffin = (model: SolidModel): void => coffinOf(model, COFFINS.plain, false);
export const coffinDecorated = (model: SolidModel): void => coffinOf(model, COFFINS.decorated, true);

export function gravestone(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.86, 0.14, 0.4], anyFlag(model), { bevel: 0.03 });
  model.box(at(0, 0.12, 0, 0, 0.03, 0.03), [0.66, 0.62, 0.2], anyAshlar(model), { bevel: 0.03 });
  model.disc(at(0, 0.72, -0.1, 0, 0.03, 0.03), 0.33, 0.2, anyAshlar(model), 10);
  model.box(at(0, 0.42, 0.1, 0, 0.03, 0.03), [0.09, 0.4, 0.05], coldFlag);
  model.box(at(0, 0.62, 0.1, 0, 0.03, 0.03), [0.3, 0.09, 0.05], coldFlag);
}

/** A cross that has settled. */
export function gravemarkerA(model: SolidModel): void {
  model.within(at(0, 0, 0, 0, -0.06, 0.09), () => {
    model.box(at(0, 0, 0), [0.3, 0.12, 0.26], anyFlag(model));
    model.box(at(0, 0.1, 0), [0.15, 0.82, 0.15], anyAshlar(model), { bevel: 0.02 });
    model.box(at(0, 0.56, 0), [0.6, 0.14, 0.16], anyAshlar(model), { bevel: 0.02, closed: true });
  });
}

/** A slab over a mound. */
export function graveB(model: SolidModel): void {
  model.lump(at(0, 0, 0.05), [0.45, 0.2, 0.28], p.soil);
  model.box(at(0, 0, -0.14, 0, -0.16), [0.74, 0.95, 0.14], anyAshlar(model), { taper: 0.82, bevel: 0.03 });
  for (const y of [0.4, 0.55, 0.7]) model.box(at(0, y, -0.07 - 0.13 * y, 0, -0.16), [0.42, 0.04, 0.03], joint);
}

function candle(model: SolidModel, place: Matrix4, height: number, radius = 0.05): void {
  model.within(place, () => {
    model.turned(
      at(0, 0, 0),
      [
        [radius * 1.5, 0],
        [radius, 0.05],
        [radius * 0.92, height],
        [0, height - 0.015],
      ],
      wax,
      { sides: 6, rough: 0.06 },
    );
    model.turned(
      at(0, height, 0),
      [
        [0, 0],
        [0.032, 0.045],
        [0.02, 0.09],
        [0, 0.16],
      ],
      flame,
      { sides: 4, vary: 0 },
    );
  });
}

export const candleLit = (model: SolidModel): void => candle(model, at(0, 0, 0), 0.28, 0.055);

export function candleTriple(model: SolidModel): void {
  model.lump(at(0, 0, 0), [0.22, 0.045, 0.2], wax, { rough: 0.1 });
  candle(model, at(0, 0, 0), 0.36, 0.06);
  candle(model, at(0.14, 0, 0.08), 0.22, 0.055);
  candle(model, at(-0.1, 0, 0.13), 0.14, 0.055);
}

export const skull = (model: SolidModel): void => skullOn(model, at(0, 0, 0, 0, 0.12), 0.27);

export function skullCandle(model: SolidModel): void {
  skullOn(model, at(0, 0, 0), 0.27);
  model.lump(at(0, 0.27, 0), [0.1, 0.04, 0.1], wax);
  candle(model, at(0, 0.26, 0), 0.13, 0.045);
}

function aedicule(model: SolidModel, lit: boolean): void {
  model.box(at(0, 0, 0), [1, 0.26, 0.8], anyFlag(model), { bevel: 0.04 });
  model.box(at(0, 0.24, -0.2), [0.86, 0.9, 0.36], joint, { bevel: 0 });
  for (const side of bothSides)
    model.box(at(side * 0.37, 0.24, 0.06), [0.18, 0.92, 0.36], anyAshlar(model), { bevel: 0.03 });
  model.box(at(0, 1.14, 0), [1, 0.12, 0.72], coldFlag, { closed: true, bevel: 0.03 });
  model.box(at(0, 1.25, 0), [0.84, 0.35, 0.6], anyFlag(model), { taper: 0.12, bevel: 0.02 });
  // Somebody prays in it.
  model.turned(
    at(0, 0.26, 0.05),
    [
      [0.17, 0],
      [0.12, 0.35],
      [0.13, 0.48],
      [0.04, 0.56],
    ],
    coldFlag,
    { sides: 7 },
  );
  model.lump(at(0, 0.86, 0.06), [0.085, 0.11, 0.09], coldFlag, { rough: 0.04 });
  if (!lit) return;
  for (const [x, height] of [
    [-0.34, 0.2],
    [-0.2, 0.12],
    [0.22, 0.15],
    [0.36, 0.24],
  ])
    candle(model, at(x, 0.25, 0.31), height, 0.04);
}
export const shrine = (model: SolidModel): void => aedicule(model, false);
export const shrineCandles = (model: SolidModel): void => aedicule(model, true);

export function plaqueCandles(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.9, 0.16, 0.3], anyFlag(model), { bevel: 0.03 });
  model.box(at(0, 0.14, -0.06), [0.74, 1.02, 0.14], anyAshlar(model), { bevel: 0.04, taper: 0.9 });
  for (const y of [0.55, 0.68, 0.81, 0.94]) model.box(at(model.stray(0.05), y, 0.02), [0.44, 0.045, 0.03], joint);
  for (const x of [-0.3, -0.12, 0.26]) candle(model, at(x, 0.15, 0.08), 0.1 + 0.14 * model.random(), 0.04);
}

/** Rises out of the floor in which the rest of it lies. */
export function ribcage(model: SolidModel): void {
  model.box(at(0, 0.22, 0, 0, 0, 0), [0.09, 0.08, 1], p.bone, { closed: true });
  for (const z of spread(-0.4, 0.4, 5))
    for (const side of bothSides) {
      const reach = 0.4 - 0.25 * Math.abs(z) ** 1.5;
      const rib: Triple[] = [
        [0, 0.27, z],
        [side * reach, 0.38, z + 0.03],
        [side * reach * 0.95, 0.55, z + 0.06],
        [side * reach * 0.5, 0.62, z + 0.1],
      ];
      bough(model, rib, 0.034, p.bone, { tip: 0.5, sides: 4 });
    }
}

const longBone =
  (bend: number) =>
  (model: SolidModel): void => {
    bough(
      model,
      [
        [-0.26, 0.04, 0],
        [0, 0.05, bend],
        [0.26, 0.04, 0],
      ],
      0.03,
      p.bone,
      { tip: 0.9, sides: 4 },
    );
    for (const side of bothSides)
      for (const z of bothSides)
        model.lump(at(side * 0.27, 0.045, z * 0.03), [0.045, 0.04, 0.045], p.bone, { rough: 0.06 });
  };
export const boneA = longBone(0.02);
export const boneB = longBone(0.07);

export function bonePile(model: SolidModel): void {
  for (const [k, turn] of around(9).entries()) {
    const out = 0.18 + 0.2 * model.random();
    model.within(
      at(out * Math.sin(turn), 0.04 + 0.1 * (k % 3), out * Math.cos(turn), 3 * model.random(), 0, model.stray(0.4)),
      () => longBone(0.05)(model),
    );
  }
  for (const [x, z, turn] of [
    [0, 0.05, 0.3],
    [-0.28, 0.2, -0.7],
    [0.25, -0.1, 1.2],
  ])
    skullOn(model, at(x, x === 0 ? 0.26 : 0.06, z, turn), 0.27);
}

/** What came down from a wall, its back to -x. */
export function rubbleHalf(model: SolidModel): void {
  for (const [k, z] of spread(-0.8, 0.8, 6).entries()) {
    const size = 0.34 + 0.26 * model.random();
    model.box(
      at(-0.4 + 0.1 * (k % 2), 0, z, 2 * model.random(), model.stray(0.2), model.stray(0.2)),
      [1.3 * size, size, size],
      anyAshlar(model),
      {
        jitter: 0.07,
      },
    );
    model.box(
      at(0.1 + 0.3 * model.random(), 0, z + model.stray(0.2), 3 * model.random(), 0, model.stray(0.3)),
      [0.8 * size, 0.5 * size, 0.6 * size],
      anyAshlar(model),
      {
        jitter: 0.08,
      },
    );
  }
  model.box(at(-0.35, 0.4, 0.1, 0.5, 0.2, 0.3), [0.62, 0.5, 0.5], anyAshlar(model), { jitter: 0.06 });
  model.box(at(-0.42, 0.35, -0.6, 1.2, 0.1, 0.2), [0.5, 0.4, 0.4], coldFlag, { jitter: 0.06 });
}

/** A coffin's lid that leans on a wall. */
export function looseLid(model: SolidModel): void {
  model.box(at(0, 0, 0, 0, -0.25), [0.8, 2, 0.12], darkWood, { bevel: 0.02 });
}
