// The crossbow over Wyrmwatch's only well. One winch serves both, so the garrison either drinks or shoots.

import { CatmullRomCurve3, type Matrix4, Vector3 } from 'three';
import { bough } from '../solid/boughs';
import { at, between, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { pane } from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { greatBolt } from './bolts';
import { warHat } from './hats';
import { beamWood, clay, lime, logs, oxblood, rope, shoe, strap, wellWater } from './paints';

/** From the middle outward, of a bow that is drawn: across and forward, at size 1. */
const LIMB = [
  [0, 0],
  [1.4, 0.25],
  [2.9, 0.1],
  [4.3, -0.6],
  [5.4, -1.7],
  [6, -2.7],
  [6.5, -2.9],
] as const;
const NUT = -3.6;
/** Yards from the axle forward to the bow. */
const BOW = 3.6;

/** Aims along +z of `place` and turns on its origin. */
export function crossbow(model: SolidModel, place: Matrix4, size: number, detail = true): void {
  const s = (x: number, y: number, z: number): Triple => [x * size, y * size, z * size];
  model.within(place, () => {
    model.beam(s(0, -0.1, -2.9), s(0, -0.1, BOW + 0.9), 0.95 * size, beamWood, 0.8 * size);
    for (const z of detail ? spread(-2.5, 3.9, 5) : [-2.2, 3.4])
      model.box(at(0, -0.5 * size, z * size), s(1.08, 0.92, 0.26), strap, { closed: true });
    for (const side of bothSides) {
      const limb = LIMB.map(([x, z]) => s(side * x, 0, BOW + z));
      const bent = new CatmullRomCurve3(limb.map((point) => new Vector3(...point)));
      const steps = detail ? 14 : limb.length - 1;
      const line = spread(0, 1, steps + 1).map((share) => bent.getPoint(share).toArray());
      bough(model, line, 0.6 * size, oxblood, { tip: 0.4, sides: detail ? 9 : 6 });
      // Bound where it would split first.
      for (const k of detail ? [1, 4] : [2]) {
        const [from, to] = [between(limb[k], limb[k + 1], 0.02), between(limb[k], limb[k + 1], 0.34)];
        const thick = 0.7 * size * (1 - (0.6 * k) / 6);
        model.pole(from, to, thick, k % 2 ? lime : shoe, { sides: 9 });
      }
      const tip = limb[limb.length - 1];
      const nock: Triple = [tip[0] - side * 0.25 * size, tip[1], tip[2]];
      model.pole(nock, s(side * 0.18, 0.2, BOW + NUT), 0.085 * size, rope, { sides: 4 });
    }
    model.box(at(0, 0.1 * size, (BOW + NUT) * size), s(0.8, 0.5, 0.5), shoe, { closed: true });
    greatBolt(model, at(0, 0.42 * size, (BOW + NUT + 0.1) * size, 0, Math.PI / 2), {
      length: 6.4 * size,
      thick: 0.23 * size,
    });
  });
}

/** Yards from the ground to where it turns on its frame. */
const AXLE = 4.5;
const AIM = 0.62; // radians above the horizon
const SIZE = 1.15;

/** By night its gunners work under their own hats: light that goes up comes down again, with a dragon. */
export function greatBow(model: SolidModel): void {
  const turns = 3;
  crossbow(model, at(0, turns, 0, 0, -AIM), SIZE);
  for (const side of bothSides)
    for (const [x, z] of [LIMB[2], LIMB[4]]) {
      const along = (BOW + z) * SIZE;
      const [right, up, ahead] = [side * x * SIZE, turns + along * Math.sin(AIM), along * Math.cos(AIM)];
      model.beam([right, up - 1.3, ahead], [right, up, ahead], 0.07, rope);
      warHat(model, at(right, up - 1.5, ahead), 1.5);
      lathe(model, at(right, up - 1.95, ahead), [0, 0, 0.17, 0.1, 0.2, 0.3, 0.12, 0.45], pane, 6);
    }
}

/** Spoked, with a rim of handles, in the y-z plane. */
function winchWheel(model: SolidModel, place: Matrix4, radius: number): void {
  model.within(place, () => {
    model.hoop(at(0, 0, 0), radius, 0.17, 0.16, oxblood, 12);
    model.disc(at(0, 0, -0.14), 0.26, 0.28, strap, 8);
    for (const turn of around(4)) {
      const [x, y] = [1.28 * radius * Math.cos(turn), 1.28 * radius * Math.sin(turn)];
      model.beam([-x, -y, 0], [x, y, 0], 0.1, beamWood);
    }
  });
}

/** Forty mugs hang on its kerb, one of them yours if somebody is on leave. */
export function bowWell(model: SolidModel): void {
  const kerb = 0.95;
  for (const turn of around(16)) {
    model.within(at(0, 0, 0, turn), () =>
      model.box(at(0, 0, 1.3), [0.53, kerb, 0.28], model.pick(clay), { vary: 0.08 }),
    );
  }
  lathe(model, at(0, 0, 0), [1.48, kerb - 0.05, 1.5, kerb + 0.1, 1.08, kerb + 0.12, 1.08, kerb - 0.3], logs[2], 16);
  lathe(model, at(0, 0, 0), [1.2, kerb - 0.25, 0, kerb - 0.25], wellWater, 12);
  for (const [k, turn] of around(40).entries())
    model.within(at(0, 0, 0, turn), () =>
      lathe(model, at(0, k % 2 ? 0.62 : 0.36, 1.5), [0.06, 0, 0.075, 0.15, 0, 0.12], shoe, 4),
    );
  for (const x of bothSides) {
    for (const z of bothSides) model.beam([0.95 * x, kerb, 1.05 * z], [0.62 * x, AXLE + 0.2, 0.12 * z], 0.3, beamWood);
    model.beam([0.88 * x, 2.1, 0.85], [0.88 * x, 2.1, -0.85], 0.2, beamWood);
    winchWheel(model, at(1.15 * x, 2.75, 0, Math.PI / 2), 1.05);
  }
  model.pole([-1.2, 2.75, 0], [1.2, 2.75, 0], 0.24, logs[2], { sides: 8 });
  model.pole([-0.35, 2.75, 0], [0.35, 2.75, 0], 0.34, rope, { sides: 8 });
  model.pole([-0.95, AXLE, 0], [0.95, AXLE, 0], 0.2, strap, { sides: 8 });
  model.beam([0.1, 2.6, 0.3], [0.1, 1.65, 0.3], 0.06, rope);
  lathe(model, at(0.1, 1.15, 0.3), [0.2, 0, 0.29, 0.45, 0.24, 0.45, 0, 0.36], oxblood, 8);
}
