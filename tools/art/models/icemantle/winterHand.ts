// One winter put its hand to the fire, as anybody would. They counted its fingers after.

import type { Vector3 } from 'three';
import { PALM_FACES } from '../../../../src/game/content/models/decor/icemantle';
import { snow } from '../highwatch/paints';
import { drift } from '../highwatch/snowfall';
import { at, type Triple } from '../solid/faces';
import { lathe, shard } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, type SolidModel } from '../solid/solidModel';
import { frozen, icicle, icicles, type Ring } from './ice';
import { handIce, ice, logEnd, logs } from './paints';

/** How far it leans over the fire, in radians. */
const LEAN = 0.13;
/** Room under its wrist for what hangs from the cuff. */
const HEM = 0.6;
/** Yards from where it is palest to where it is bluest. */
const DEEPENS = 8.5;

/** Snow on top of it, and a palm paler than its back. `foot` is how far its part stands above the well. */
const tinted =
  (model: SolidModel, foot: number) =>
  (middle: Vector3, normal: Vector3): Paint => {
    if (normal.y > 0.6) return snow;
    const away = (middle.y + foot) / DEEPENS - 0.2 * normal.z + model.stray(0.05);
    return handIce[Math.max(0, Math.min(handIce.length - 1, Math.floor(away * handIce.length)))];
  };

interface Finger {
  root: Triple;
  /** Away from upright, toward +x. */
  aside: number;
  length: number;
  width: number;
  /** How far it bends toward the fire from joint to joint. */
  curl?: number;
  /** Share of it that is left. */
  left?: number;
}

function finger(model: SolidModel, { root, aside, length, width, curl = 0.3, left = 1 }: Finger): Triple {
  const rings: Ring[] = [];
  let [x, y, z] = root;
  let bent = 0.05;
  const steps = [0, 0.16, 0.17, 0.07, 0.14, 0.13, 0.07, 0.12, 0.1, 0.04];
  // Thick at the joints, as the fingers of the old are.
  const sizes = [1.05, 0.98, 0.94, 1.1, 0.88, 0.8, 0.95, 0.74, 0.56, 0.2];
  let gone = 0;
  for (const [k, step] of steps.entries()) {
    if (gone + step > left) break;
    gone += step;
    if (k === 3 || k === 6 || k === 8) bent += curl;
    const far = step * length;
    x += far * Math.sin(aside) * Math.cos(bent);
    y += far * Math.cos(aside) * Math.cos(bent);
    z += far * Math.sin(bent);
    rings.push({ at: [x, y, z], wide: width * sizes[k], deep: width * sizes[k] * 0.95 });
  }
  frozen(model, rings, { sides: 8, rough: 0.03, tint: tinted(model, 1.9) });
  return [x, y, z];
}

/** Out of the well, where it came up, to just over people's heads. */
export function winterWell(model: SolidModel): void {
  const wrist: Ring[] = [
    { at: [0, 0, 0], wide: 1.3, deep: 1.3 },
    { at: [0, 0.7, 0], wide: 1.12, deep: 1.08 },
    { at: [0, 1.5, 0], wide: 1, deep: 0.92 },
    { at: [0, 2.2, 0], wide: 1.02, deep: 0.86 },
  ];
  // A well's model is never turned, and the hand is.
  model.within(at(0, 0, 0, PALM_FACES), () => frozen(model, wrist, { sides: 12, rough: 0.04, tint: tinted(model, 0) }));
  // The kerb gave way to it, log by log.
  for (const [k, turn] of around(9).entries()) {
    const tilt = 0.12 + 0.3 * model.random();
    model.within(at(0, 0, 0, turn).multiply(at(0, 0, 1.34, model.stray(0.12), tilt)), () => {
      model.pole([-0.5, 0.16, 0], [0.5, 0.16 + model.stray(0.08), 0], 0.17, logs[k % logs.length], { ends: logEnd });
      if (k % 3) model.pole([-0.46, 0.46, 0], [0.46, 0.46, 0], 0.16, logs[(k + 1) % logs.length], { ends: logEnd });
    });
    if (k % 2)
      lathe(
        model,
        at(0, 0, 0, turn + 0.3).multiply(at(0, 0, 1.2, 0, 0.35)),
        [0.24, 0, 0.2, 0.5, 0, 1.25],
        ice[k % 4],
        5,
      );
  }
  for (const turn of around(5, 0.4)) drift(model, at(0, 0, 0, turn).multiply(at(0, 0, 1.25)), 1.4, 0.32, 0.3);
}

/** The hem of its mantle, turned back so as not to singe. */
function cuff(model: SolidModel, y: number): void {
  const points = around(11).map((turn, k): [Triple, Triple, Triple] => {
    const [out, up] = [1.8 + 0.22 * (k % 2) + model.stray(0.1), model.stray(0.12)];
    const on = (reach: number, height: number): Triple => [
      reach * Math.sin(turn),
      height,
      0.86 * reach * Math.cos(turn),
    ];
    return [on(0.95, y - 0.9), on(out, y + up), on(1.05, y + 0.55)];
  });
  for (const [k, [foot, rim, top]] of points.entries()) {
    const [nextFoot, nextRim, nextTop] = points[(k + 1) % points.length];
    model.face([foot, nextFoot, nextRim, rim], handIce[k % 2 ? 8 : 10]);
    model.face([rim, nextRim, nextTop, top], snow);
    icicle(model, rim, 0.5 + 0.4 * model.random());
    icicles(model, rim, nextRim, 2, 0.55);
  }
}

/** The rest of it. Its palm is turned to +z. */
export function winterHand(model: SolidModel): void {
  model.within(at(0, HEM, 0, 0, LEAN), () => {
    const palm: Ring[] = [
      { at: [0, 0, 0], wide: 1.08, deep: 0.9 },
      { at: [0.05, 0.9, 0], wide: 1.25, deep: 0.92 },
      { at: [0.1, 1.9, 0], wide: 1.85, deep: 1 },
      { at: [0.05, 3, 0.02], wide: 2.3, deep: 1.05 },
      { at: [0, 4.1, 0.05], wide: 2.45, deep: 0.92 },
      { at: [0, 5, 0.1], wide: 2.4, deep: 0.8 },
      { at: [0, 5.5, 0.12], wide: 2.2, deep: 0.62 },
    ];
    frozen(model, palm, { sides: 16, rough: 0.03, tint: tinted(model, 1.3) });
    cuff(model, 1.1);
    const tips = [
      finger(model, { root: [-1.85, 4.7, 0.1], aside: -0.42, length: 3.9, width: 0.56 }),
      finger(model, { root: [-0.68, 5, 0.1], aside: -0.12, length: 5.2, width: 0.66, left: 0.63 }),
      finger(model, { root: [0.58, 5.1, 0.1], aside: 0.06, length: 5.4, width: 0.65, curl: 0.24 }),
      finger(model, { root: [1.75, 4.9, 0.1], aside: 0.24, length: 5.5, width: 0.63, curl: 0.22 }),
      finger(model, { root: [1.7, 1.9, 0.3], aside: 1.02, length: 4.6, width: 0.72, curl: 0.2 }),
    ];
    for (const [k, [x, y, z]] of tips.entries()) {
      if (k === 1) continue;
      icicle(model, [x, y - 0.15, z - 0.1], 2 + 0.6 * model.random());
      icicle(model, [x * 0.96, y - 0.35, z - 0.5], 1.2);
    }
    for (const x of [-1.85, -0.65, 0.6, 1.75])
      for (const aside of [-0.35, 0.1, 0.45])
        shard(
          model,
          at(x + 0.5 * aside, 4.9, -0.5, aside, -0.75, -0.5 * aside),
          1.1 - 0.8 * Math.abs(aside),
          0.16,
          handIce[4],
        );
    // Under the thumb, along the edge of the hand, and from each joint.
    icicles(model, [2.2, 2.3, 0.35], [4.9, 4.2, 0.8], 9, 3);
    icicles(model, [-1.4, 1.4, 0.1], [-2.5, 3.9, 0.1], 7, 2.4);
    icicles(model, [-2.2, 5.4, 0.3], [-3.2, 7.1, 0.9], 5, 1.7);
    icicles(model, [2.4, 6.1, 0.3], [3.2, 8.6, 0.9], 4, 1.5);
    icicles(model, [-1.9, 4.9, 0.75], [1.9, 4.9, 0.75], 5, 1);
  });
}
