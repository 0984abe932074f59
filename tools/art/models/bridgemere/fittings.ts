// What half the models of Bridgemere have: lamps, slack ropes, eels, and windows that can hardly keep awake.

import type { Matrix4 } from 'three';
import { bough } from '../solid/boughs';
import { at, between, onSlackLine, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { tube } from '../solid/tube';
import { bogOak, eel, eelBelly, fenRope, greenLight, silverPlank } from './paints';
import { brow } from './thatch';

/** An eelskin blown up like a bladder, with a light in it. It hangs by its top from `place`. */
export function eelLamp(model: SolidModel, [x, y, z]: Triple, size = 0.6): void {
  model.beam([x, y, z], [x, y - 0.35 * size, z], 0.05, bogOak);
  const [r, foot] = [0.27 * size, y - 0.98 * size];
  lathe(model, at(x, foot, z), [0, 0, 0.75 * r, 0.08 * size, r, 0.3 * size, 0.7 * r, 0.54 * size], greenLight, 7);
  lathe(model, at(x, foot + 0.52 * size, z), [1.2 * r, 0, 0, 0.28 * size], bogOak, 7);
}

/** The places of a slack rope's knots. */
export function slack(from: Triple, to: Triple, sag: number, parts: number): Triple[] {
  return spread(0, 1, parts + 1).map((share) => onSlackLine(from, to, sag, share));
}

export function rope(model: SolidModel, knots: readonly Triple[], width: number, paint = fenRope): void {
  for (let k = 1; k < knots.length; k++) model.beam(knots[k - 1], knots[k], width, paint);
}

/** Hangs by its tail, and doesn't mind. */
export function hungEel(model: SolidModel, [x, y, z]: Triple, length: number): void {
  const sway = model.stray(0.12);
  const spine: Triple[] = [
    [x, y - length, z + 0.5 * sway],
    [x + sway, y - 0.6 * length, z],
    [x - 0.5 * sway, y - 0.25 * length, z],
    [x, y, z],
  ];
  bough(model, spine, 0.085, model.pick([eel, eel, eelBelly]), { tip: 0.35, sides: 4 });
}

/** Looks along +z. The thatch is its lid, and has sunk by half. */
export function sleepyWindow(model: SolidModel, place: Matrix4, width = 0.85): void {
  model.within(place, () => {
    model.box(at(0, 0, 0), [width, 0.8 * width, 0.12], p.pane, { vary: 0 });
    model.box(at(0, -0.12, 0.02), [1.25 * width, 0.13, 0.24], bogOak);
    model.beam([0, 0, 0.08], [0, 0.8 * width, 0.08], 0.07, bogOak);
    brow(model, at(0, 0.83 * width, 0.06), [0.78 * width, 0.42 * width, 0.4 * width]);
  });
}

/** The same in a roof, which it lifts like a brow. */
export function dormer(model: SolidModel, place: Matrix4): void {
  model.within(place, () => {
    sleepyWindow(model, at(0, 0, 0), 0.95);
    brow(model, at(0, 0.74, -0.5), [0.92, 0.5, 0.95]);
    for (const side of bothSides) model.box(at(0.5 * side, -0.1, -0.35), [0.14, 0.9, 0.8], bogOak);
  });
}

/** Up to a deck's front edge at `z`. */
export function ladder(model: SolidModel, z: number, height: number, width: number): void {
  const [top, foot] = [z - 0.06, z + 0.42];
  for (const side of bothSides) {
    const rail: Triple = [(side * width) / 2, 0, foot];
    model.beam(rail, [rail[0], height + 0.1, top], 0.11, bogOak);
    model.leg(rail, 0.07);
  }
  for (const up of spread(0.2, 0.86, Math.round(height / 0.32)))
    model.box(at(0, up * height, foot + (top - foot) * up), [width, 0.08, 0.26], silverPlank, {
      vary: 0.14,
      closed: true,
    });
}

export function boards(
  model: SolidModel,
  y: number,
  width: number,
  [from, to]: readonly [number, number],
  count = Math.round((to - from) / 0.5),
): void {
  const deep = (to - from) / count;
  for (const z of spread(from + deep / 2, to - deep / 2, count))
    model.box(at(model.stray(0.07), y, z), [width + model.stray(0.12), 0.13, deep - 0.04], silverPlank, {
      vary: 0.18,
      closed: true,
    });
}

/** A leg in the water. Where it enters the mud it is upright. Nothing grows about its foot, which may be further down. */
export function stilt(model: SolidModel, x: number, z: number, height: number, splay = 0.12): void {
  const [footX, footZ] = [x * (1 + splay), z * (1 + splay)];
  const line = [0, 0.35, 0.7, 1].map((up): Triple => {
    const [atX, , atZ] = between([footX, 0, footZ], [x, 0, z], up ** 1.8);
    return [atX, up * height, atZ];
  });
  tube(model, line, (point) => 0.15 - 0.012 * point, bogOak);
  model.leg(line[0], 0.15);
}
