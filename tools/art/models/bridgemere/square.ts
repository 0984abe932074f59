// What stands and lies about on the one dry bed in the fen.

import { CatmullRomCurve3, Vector3 } from 'three';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { tussock } from '../solid/growth';
import { lathe, spine } from '../solid/lathe';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { eelLamp, hungEel } from './fittings';
import * as own from './paints';

/** The town's larder, and who guards it. */
export function heronWell(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [1.5, 0, 1.32, 0.4, 1.4, 0.85, 1.2, 0.9, 1.14, 0.5], own.withy, 14);
  for (const [y, r] of [
    [0.08, 1.5],
    [0.4, 1.4],
    [0.74, 1.46],
  ])
    lathe(model, at(0, y, 0), [r - 0.12, 0, r, 0.02, r, 0.15, r - 0.12, 0.15], own.bogOak, 14);
  lathe(model, at(0, 0.62, 0), [1.16, 0, 0, 0], own.stillWater, 12);
  for (const [k, turn] of around(6).entries()) {
    const coil = spread(0, 1.5, 4).map((more): Triple => {
      const [out, way] = [0.42 + 0.09 * k, turn + more];
      return [out * Math.sin(way), 0.66, out * Math.cos(way)];
    });
    bough(model, coil, 0.095, k % 3 ? own.eel : own.eelBelly, { tip: 0.3, sides: 4 });
  }
  model.within(at(-0.95, 0.88, 0.78, 2.2).multiply(at(0, 0, 0).makeScale(1.25, 1.2, 1.25)), () => {
    model.beam([0.05, 0, 0], [0, 1.15, 0], 0.07, own.withy);
    model.beam([-0.1, 1.1, 0.05], [-0.12, 0.75, 0.3], 0.06, own.withy);
    model.lump(at(0, 1.42, -0.08, 0, 0.45), [0.27, 0.32, 0.72], own.heronGrey, { rough: 0.05 });
    model.lump(at(0, 1.5, 0.4), [0.2, 0.34, 0.2], own.heronWhite, { rough: 0.05 });
    bough(model, spine(0, 1.6, 0.3, 0, 2.05, 0.12, 0, 2.3, 0.3), 0.15, own.heronWhite, { tip: 0.8 });
    model.lump(at(0, 2.28, 0.38), [0.16, 0.15, 0.24], own.heronWhite, { rough: 0.03 });
    bough(model, spine(0, 2.25, 0.5, 0, 1.72, 0.78), 0.085, own.withy, { tip: 0.1, sides: 4 });
    bough(model, spine(0, 2.38, 0.34, 0, 2.4, 0, 0, 2.2, -0.32), 0.07, own.eel, { tip: 0.2, sides: 4 });
  });
}

/** Under a leaf of the moat's own lilies. */
export function lilyStall(model: SolidModel): void {
  for (const [x, z] of [
    [-0.85, -0.7],
    [0.85, -0.7],
    [0, 0.1],
  ])
    bough(model, spine(x, 0, z, 1.15 * x, 1.2, z, 0.5 * x, 2.3, 0.5 * z), 0.1, own.sedge, { tip: 0.7 });
  model.within(at(0, 2.3, 0, 0.3, 0.16), () => {
    const notch = 0.35;
    const sides = 13;
    const rim = (k: number, out: number, y: number): Triple => {
      const turn = notch + ((2 * Math.PI - 2 * notch) * k) / sides + 0.8;
      return [out * Math.sin(turn), y, 0.88 * out * Math.cos(turn)];
    };
    for (let k = 0; k < sides; k++) {
      const tone = k % 2 ? 1 : 0.86;
      model.sheet([[0, 0, 0], rim(k, 1.25, 0.02), rim(k + 1, 1.25, 0.02)], own.lilyPad, tone);
      model.sheet(
        [rim(k, 1.25, 0.02), rim(k, 1.34, 0.24), rim(k + 1, 1.34, 0.24), rim(k + 1, 1.25, 0.02)],
        own.willowShade,
      );
    }
  });
  model.box(at(0, 0.72, 0.5), [2.3, 0.12, 0.8], own.silverPlank, { closed: true });
  for (const x of [-0.75, 0.75]) lathe(model, at(x, 0, 0.5), [0.3, 0, 0.42, 0.4, 0.34, 0.74], own.withy, 8);
  for (const x of spread(-0.95, 0.95, 6)) hungEel(model, [x, 2.1, 0.72], 0.8);
  model.beam([-1.1, 2.1, 0.72], [1.1, 2.1, 0.72], 0.07, own.bogOak);
  for (const x of [-0.8, 0.8]) model.beam([x, 2.1, 0.72], [0.85 * x, 2.36, 0.6], 0.04, own.fenRope);
  for (const x of [-0.8, -0.35, 0.5])
    lathe(model, at(x, 0.84, 0.4), [0.12, 0, 0.19, 0.12, 0.15, 0.26, 0, 0.22], own.withy, 6);
  eelLamp(model, [0.85, 2.2, -0.2], 0.5);
}

/** Dried, smoked or merely asleep. */
export function eelRack(model: SolidModel): void {
  for (const x of bothSides)
    for (const z of bothSides)
      model.pole([1.7 * x, 0, 0.5 * z], [1.55 * x, 2.45, -0.12 * z], 0.08, own.bogOak, { sides: 5 });
  for (const [y, z] of [
    [2.2, 0],
    [1.5, 0.24],
  ]) {
    model.beam([-1.75, y, z], [1.75, y, z], 0.09, own.withy);
    for (const x of spread(-1.4, 1.4, 8)) hungEel(model, [x + model.stray(0.06), y, z], 0.95 + model.stray(0.2));
  }
}

/** From the well, which it curls up around like everything else here. It comes off the bridge. */
const WALK = [
  [-4, -11.5],
  [-4.5, -8],
  [-6.1, -3.6],
  [-5.6, 0.8],
  [-2.7, 3.1],
  [0.9, 3.1],
  [2.9, 0.6],
  [2.1, -2],
  [-0.3, -2.8],
] as const;

export function eelWalk(model: SolidModel): void {
  const curve = new CatmullRomCurve3(WALK.map(([x, z]) => new Vector3(x, 0, z)));
  const count = Math.round(curve.getLength() / 0.52);
  for (const share of spread(0, 1, count)) {
    const [{ x, z }, way] = [curve.getPointAt(share), curve.getTangentAt(share)];
    const turn = Math.atan2(way.x, way.z) + model.stray(0.05);
    const width = 3.3 - 1.9 * share + model.stray(0.25);
    model.box(at(x, 0, z, turn), [width, 0.13, 0.49], own.silverPlank, { vary: 0.2 });
  }
}

/** To a door, along x. It lies on two poles, clear of the mud. */
export function gangway(model: SolidModel): void {
  for (const side of bothSides) model.box(at(0, 0, 0.55 * side), [4, 0.12, 0.14], own.bogOak);
  for (const x of spread(-1.75, 1.75, 8))
    model.box(at(x, 0.1, model.stray(0.1), model.stray(0.05)), [0.42, 0.12, 1.7 + model.stray(0.25)], own.silverPlank, {
      vary: 0.2,
    });
}

/** Water with a bank of mud, and what grows on both. */
function pool(model: SolidModel, radius: number, steps: number): void {
  const reach = around(steps).map((turn) => radius * (1 + 0.08 * Math.sin(2 * turn + 1) + 0.07 * Math.sin(5 * turn)));
  const point = (k: number, share: number, y: number): Triple => {
    const turn = (2 * Math.PI * k) / steps;
    const out = reach[k % steps] * share;
    return [out * Math.sin(turn), y, out * Math.cos(turn)];
  };
  for (let k = 0; k < steps; k++) {
    const ring = (from: number, to: number, low: number, high: number, paint: typeof own.eel, tone = 1) =>
      model.face(
        [point(k, to, high), point(k + 1, to, high), point(k + 1, from, low), point(k, from, low)],
        paint,
        tone,
      );
    ring(0.02, 0.5, 0.11, 0.11, own.stillWater, 0.8);
    ring(0.5, 0.86, 0.11, 0.11, own.stillWater);
    ring(0.84, 0.93, 0.1, 0.15, own.bankMud, 0.8);
    ring(0.93, 1.04, 0.15, 0.01, own.bankMud);
    if (k % 2) tussock(model, at(...point(k, 0.9 + model.stray(0.06), 0.1)), 0.75, own.sedge, 6);
    if (k % 4 === 1) {
      const [x, , z] = point(k, 0.74, 0);
      lathe(model, at(x, 0.12, z), [0.5, 0, 0.44, 0.05, 0, 0.05], own.lilyPad, 8);
      if (k % 8 === 1) lathe(model, at(x + 0.1, 0.15, z), [0.06, 0, 0.2, 0.14, 0, 0.22], own.lilyRim, 6);
    }
  }
}

/** What the houses stand in. */
export const stiltPool = (model: SolidModel): void => pool(model, 4.5, 20);
export const fenPuddle = (model: SolidModel): void => pool(model, 1.6, 11);
