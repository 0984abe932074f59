// What stands about between the halls.

import { snow } from '../highwatch/paints';
import { bank, drift } from '../highwatch/snowfall';
import { at, type Triple } from '../solid/faces';
import { lathe, shard } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { beastHead } from './carving';
import { iceBlock, icicles } from './ice';
import { carved, carvedShade, coals, fur, hides, logEnd, logs, pitch } from './paints';

/** A pelt, nose down. */
function pelt(model: SolidModel, [x, y, z]: Triple, size: number, paint: p.Paint): void {
  const half = 0.3 * size;
  model.sheet(
    [
      [x - half, y - size, z + 0.04],
      [x, y - 1.2 * size, z + 0.08],
      [x + half, y - size, z + 0.04],
      [x + 0.8 * half, y, z],
      [x - 0.8 * half, y, z],
    ],
    paint,
  );
}

/** A counter of logs under somebody's best bearskin. */
export function hideStall(model: SolidModel): void {
  for (const side of bothSides) {
    model.pole([1.1 * side, 0, 0.72], [1.1 * side, 2.1, 0.72], 0.1, logs[0]);
    model.pole([1.1 * side, 0, -0.7], [1.1 * side, 2.45, -0.7], 0.1, logs[1]);
    beastHead(model, at(1.1 * side, 2.35, -0.7, side > 0 ? -0.5 : Math.PI + 0.5), 0.36);
  }
  // It sags under the snow, and its paws hang down.
  const roof = (x: number, up: number): Triple => [x * 1.3, 2.05 + 0.35 * up - 0.16 * (1 - x * x), 1 - 1.95 * up];
  for (const [k, x] of [-1, -0.5, 0, 0.5].entries())
    for (const up of [0, 0.5]) {
      const quad = [roof(x, up), roof(x + 0.5, up), roof(x + 0.5, up + 0.5), roof(x, up + 0.5)];
      model.sheet(quad, k % 3 ? hides[0] : hides[1]);
    }
  for (const x of [-1, 0, 1]) pelt(model, [1.05 * x, 2.06 - 0.14 * (1 - x * x), 1.02], x ? 0.5 : 0.3, hides[1]);
  model.box(at(0, 2.12, -0.25, 0, 0.17), [1.9, 0.12, 1], snow, { taper: 0.8, jitter: 0.06 });
  for (const y of [0.18, 0.5]) model.pole([-1.05, y, 0.5], [1.05, y, 0.5], 0.18, logs[2], { ends: logEnd });
  model.box(at(0, 0.68, 0.48), [2.2, 0.12, 0.72], carved, { closed: true });
  for (const [k, x] of [-0.75, -0.2, 0.3].entries())
    model.lump(at(x, 0.88, 0.45), [0.24, 0.13, 0.2], k % 2 ? fur : hides[k]);
  lathe(model, at(0.82, 0.8, 0.45), [0.1, 0, 0.2, 0.12, 0.16, 0.26, 0, 0.24], p.iron, 7);
  model.lump(at(0.82, 1.04, 0.45), [0.13, 0.05, 0.13], coals);
  for (const x of spread(-0.8, 0.8, 4)) pelt(model, [x, 2, -0.68], 0.75, model.pick([...hides, fur]));
}

/** Against the wind, and clear, so that one sees what else is coming. */
export function iceWall(model: SolidModel): void {
  const rows = [
    [-0.5, 0.5],
    [-0.85, 0, 0.85],
  ];
  for (const [row, places] of rows.entries())
    for (const x of places)
      iceBlock(model, at(x, 0.78 * row, model.stray(0.02)), [row && x ? 0.3 : 0.98, 0.78, 0.46], row === 1 && x === 0);
  model.box(at(0, 1.54, 0), [1.98, 0.16, 0.5], snow, { taper: 0.85, jitter: 0.04 });
  for (const side of bothSides) drift(model, at(0, 0, 0.2 * side, side > 0 ? 0 : Math.PI), 1.9, 0.28, 0.35);
}

/** Thirty-one pairs, toes to the fire. The side toward +z is the well's. */
export function bootRing(model: SolidModel): void {
  const boots = [p.leather, hides[1], pitch[2], hides[0]];
  for (const [k, turn] of spread(0.95, 2 * Math.PI - 0.95, 31).entries()) {
    const out = 2.5 + 0.42 * (k % 2) + model.stray(0.06);
    const size = k % 7 === 3 ? 0.7 : 1;
    const paint = boots[k % boots.length];
    model.within(at(0, 0, 0, turn).multiply(at(0, 0, out, Math.PI + model.stray(0.15))), () => {
      for (const side of bothSides) {
        const x = 0.11 * side * size;
        model.box(at(x, 0, 0.07 * size), [0.15 * size, 0.12 * size, 0.36 * size], paint);
        // One in a while has fallen over, asleep.
        model.box(at(x, 0.1 * size, -0.04 * size), [0.15 * size, 0.26 * size, 0.17 * size], paint);
        model.box(at(x, 0.34 * size, -0.04 * size), [0.2 * size, 0.09 * size, 0.22 * size], fur);
      }
    });
  }
}

/** What the wind has carried against a hall. */
export function hallDrift(model: SolidModel): void {
  bank(model, at(0, 0, -0.5), 4.6, [1.5, 0.3], 0.95);
}

/** One of the hall beasts, with a kettle of the hearth's own coals in its teeth. Answers where the light is. */
export function kettleLamp(model: SolidModel): Triple {
  model.lump(at(0, 0, 0), [0.6, 0.32, 0.55], snow);
  model.pole([0, 0, 0], [0, 4.2, 0], 0.19, logs[0], { taper: 0.75, sides: 7 });
  for (const y of [1.1, 2.9]) lathe(model, at(0, y, 0), [0.21, 0, 0.23, 0.1, 0.21, 0.2], carvedShade, 7);
  beastHead(model, at(0.06, 4.42, 0, Math.PI), 0.62);
  model.beam([-0.6, 4.78, 0], [-0.6, 4.3, 0], 0.05, p.iron);
  lathe(model, at(-0.6, 3.62, 0), [0, 0, 0.26, 0.05, 0.38, 0.3, 0.31, 0.5], p.iron, 8);
  lathe(model, at(-0.6, 4.1, 0), [0.3, 0, 0, 0.16], p.paint('lampGlow', 0xff9a3c, null), 8);
  shard(model, at(-0.6, 4.1, 0), 0.5, 0.19, p.paint('lampFlame', 0xffa03a, null));
  icicles(model, [-0.35, 4.62, 0], [0.25, 4.4, 0.1], 3, 0.45);
  return [-0.6, 4.25, 0];
}
