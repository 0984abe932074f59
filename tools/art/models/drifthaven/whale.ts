// She lay down here before there was anybody to name the place after her.

import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { bone } from './bones';
import { bottleLine, clamShell } from './glass';
import { darkDrift, net, oldBone, seaLight, strandSand } from './paints';

/** One half of the lower jaw, from its joint in the sand to its tip. The other is the same, turned half round. */
const JAW = spine(4.7, 0, 0, 5.6, 2.4, 0, 6, 5.2, 0, 5.5, 8.4, 0, 4.1, 11.6, 0, 2.1, 14.2, 0, -0.25, 16, 0);
const GIRTH = [1, 0.66, 0.62, 0.6, 0.54, 0.42, 0.2];
/** Where the part ends that stands, and the part begins that hangs overhead. */
const KNEE = 0.5;

/** Each tooth points over the gap, and a little back down the throat. */
function teeth(model: SolidModel, from: number, to: number): void {
  for (let k = from; k <= to; k++) {
    const leg = Math.floor(k / 2);
    const [a, b] = [JAW[leg], JAW[Math.min(leg + 1, JAW.length - 1)]];
    const share = (k % 2) / 2 + 0.25;
    const root: Triple = [a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share, 0];
    const way = Math.atan2(b[1] - a[1], b[0] - a[0]) + Math.PI / 2;
    const length = 1.15 + GIRTH[leg] - 0.04 * k;
    const tip: Triple = [root[0] + length * Math.cos(way), root[1] + length * Math.sin(way) - 0.1, 0];
    model.pole(root, tip, 0.42 - 0.018 * k, oldBone, { taper: 0.3, sides: 5 });
  }
}

export function jawFoot(model: SolidModel): void {
  bone(model, JAW, GIRTH, { to: KNEE + 0.04, steps: 3, sides: 8 });
  teeth(model, 1, 5);
  model.lump(at(4.6, 0.1, 0), [1.15, 0.75, 0.85], oldBone, { rough: 0.1 });
  for (const y of [1.5, 1.72, 5.1])
    lathe(model, at(5.35 + 0.12 * y, y, 0, 0, 0, -0.25), [0.74, 0, 0.76, 0.16], darkDrift, 8);
}

/** What she last closed her mouth on: a glass float from a net that nobody has ever seen. */
export function jawArch(model: SolidModel): void {
  for (const side of bothSides)
    model.within(at(0, 0, 0, side > 0 ? 0 : Math.PI), () => {
      bone(model, JAW, GIRTH, { from: KNEE, steps: 3, sides: 8 });
      teeth(model, 6, 10);
      bottleLine(model, [5.1, 8.6, 0], [0.9, 7.4, 0], 0.75, 6, 0.6);
      model.beam([0.3, 15.4, 0], [0.5, 7.7, 0], 0.07, darkDrift);
    });
  lathe(model, at(0, 14.9, 0), [0.5, 0, 0.62, 0.2, 0.6, 0.6, 0.45, 0.8], darkDrift, 7);
  lathe(model, at(0, 5.6, 0), [0, 0, 0.62, 0.16, 1.06, 0.65, 1.2, 1.2, 1.06, 1.75, 0.62, 2.24, 0, 2.4], seaLight, 10);
  for (const turn of spread(0, (Math.PI * 3) / 4, 4)) model.hoop(at(0, 6.8, 0, turn), 1.27, 0.07, 0.08, net, 12);
  for (const y of [-0.6, 0, 0.6])
    lathe(
      model,
      at(0, 6.77 + y, 0),
      [Math.sqrt(1.5 - y * y), 0, Math.sqrt(1.5 - y * y) + 0.05, 0.05, Math.sqrt(1.5 - y * y), 0.1],
      net,
      12,
    );
}

export function whaleRib(model: SolidModel): void {
  const curve = spine(0, 0, 0, -0.6, 1.6, 0, -0.95, 3.9, 0, -0.55, 6.3, 0, 0.5, 8, 0, 1.75, 8.9, 0);
  bone(model, curve, [0.46, 0.34, 0.34, 0.3, 0.22, 0.07], { flat: 0.6 });
  lathe(model, at(0, 0, 0), [0.85, 0, 0.6, 0.2, 0.2, 0.36], strandSand, 7);
  for (const y of [2.2, 2.36, 2.52]) lathe(model, at(-0.73, y, 0), [0.37, 0, 0.38, 0.11], darkDrift, 7);
}

/** From rib to rib over the road. */
export function ribLights(model: SolidModel): void {
  bottleLine(model, [-3, 1.1, 0], [3, 1.1, 0], 0.7, 7, 0.62);
}

/** Her back: one walks up it, from the tail to the fire. */
export function spineWalk(model: SolidModel): void {
  for (const [k, z] of spread(-1.65, 1.65, 4).entries()) {
    const [size, turn] = [0.62 + model.stray(0.04), model.stray(0.09)];
    model.within(at(model.stray(0.06), 0, z, turn), () => {
      lathe(model, at(0, 0, 0), [1.25 * size, 0.02, 1.15 * size, 0.075, 0, 0.075], darkDrift, 9);
      lathe(
        model,
        at(0, 0, 0),
        [size, 0.05, 0.94 * size, 0.16, 0.5 * size, 0.14, 0, 0.15],
        k % 2 ? oldBone : p.bone,
        9,
      );
      for (const side of bothSides) {
        const wing: Triple[] = [
          [side * 0.5, 0.13, 0.2],
          [side * 1.3, 0.11, 0.42],
          [side * 1.42, 0.1, 0.2],
          [side * 0.55, 0.13, -0.16],
        ];
        model.face(side > 0 ? wing : [...wing].reverse(), oldBone);
      }
    });
  }
}

/** It has never gone out, and nobody has ever been told to mind it. */
export function strangersFire(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [1.25, 0, 1.1, 0.1, 0.5, 0.2, 0, 0.24], p.ember, 9);
  for (const turn of spread(0, (2 * Math.PI * 8) / 9, 9))
    model.within(at(0, 0, 0, turn + model.stray(0.1)), () => {
      const log = spine(0, 0.34, 0.15, model.stray(0.08), 0.2, 1.1, model.stray(0.1), 0.11, 2 + model.stray(0.3));
      bone(model, log, [0.1, 0.14, 0.17], { paint: darkDrift, sides: 5, steps: 1, flat: 1 });
      model.lump(at(0.62, 0.12, 1.35), [0.24, 0.2, 0.2], oldBone);
    });
  for (const turn of [0.5, 2.7])
    clamShell(model, at(1.9 * Math.sin(turn), 0.05, 1.9 * Math.cos(turn), turn, -0.9), 0.42);
}
