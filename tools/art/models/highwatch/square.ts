// What stands about in the square, and is counted every morning.

import { at } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import type { Slope } from '../solid/slope';
import { bothSides, type SolidModel } from '../solid/solidModel';
import { crate, sack } from '../solid/wares';
import { boards, spear } from './hoarding';
import { hornLantern } from './horns';
import { coals, darkOiled, granite, oiled, quoin, snow, watchBlue } from './paints';
import { snowOn } from './snowfall';
import { courses } from './stonework';

/** A counter that brings its own lee. One sees over its back. */
export function leeStall(model: SolidModel): void {
  boards(model, at(0, 0, -0.75, Math.PI), 1.15, 1.1);
  boards(model, at(0, 0, -0.75), 1.15, 1.1);
  for (const side of bothSides) {
    boards(model, at(side * 1.15, 0, -0.45, (side * Math.PI) / 2), 0.35, 1.05);
    model.beam([1.08 * side, 0, 0.75], [1.08 * side, 1.95, 0.75], 0.15, darkOiled);
    model.beam([1.08 * side, 0, -0.75], [1.08 * side, 2.55, -0.75], 0.15, darkOiled);
  }
  const slope: Slope = (along, up, lift) => [along * 1.35, 1.95 + 0.75 * up + lift, 1.1 - 2.05 * up];
  model.sheet([slope(-1, 0, 0), slope(1, 0, 0), slope(1, 1, 0), slope(-1, 1, 0)], watchBlue);
  snowOn(model, slope, 0.35, 4);
  model.box(at(0, 0, 0.5), [1.9, 0.82, 0.55], oiled);
  model.box(at(0, 0.82, 0.5), [2.15, 0.1, 0.72], p.paleWood, { closed: true });
  hornLantern(model, at(0.8, 1.25, 0.4), 0.7);
  for (const [k, x] of [-0.7, -0.25, 0.2].entries())
    lathe(model, at(x, 0.92, 0.5), [0.12, 0, 0.17, 0.1, 0.1, 0.28 + 0.05 * k, 0, 0.3], k % 2 ? p.copper : p.steel, 6);
  crate(model, at(-0.75, 0, -0.25, 0.1), 0.6);
  sack(model, at(0.2, 0, -0.3), 0.7);
}

/** Sockets for two hundred, and a spear in one of four. None is so long that it would bar the view of the square. */
export function spearRail(model: SolidModel): void {
  for (const side of bothSides)
    model.within(at(0, 0, 0, side > 0 ? 0 : Math.PI), () =>
      courses(model, (along, y, out) => [along, y, 0.2 + 0.5 * out], 1, 0, 0.75, false),
    );
  model.box(at(0, 0.73, 0), [2, 0.16, 0.52], quoin, { closed: true });
  spear(model, [model.stray(0.3), 0.8, 0], 1.5);
  model.box(at(0, 0.88, 0), [1.98, 0.09, 0.42], snow, { taper: 0.85 });
}

/** Fire behind three stones, with its back to the north. */
export function leeFire(model: SolidModel): void {
  for (const [turn, height] of [
    [Math.PI - 0.95, 1.15],
    [Math.PI, 1.45],
    [Math.PI + 0.95, 1.2],
  ])
    model.within(at(0, 0, 0, turn), () => {
      model.box(at(0, 0, 0.36, 0, 0.05), [0.6, height, 0.2], model.pick(granite), { jitter: 0.06, vary: 0.1 });
      model.box(at(0, height - 0.02, 0.36), [0.56, 0.1, 0.24], snow, { taper: 0.7 });
    });
  lathe(model, at(0, 0, 0), [0.2, 0, 0.1, 0.35, 0.34, 0.65, 0.28, 0.65, 0, 0.55], p.iron, 7);
  model.lump(at(0, 0.66, 0), [0.24, 0.1, 0.24], coals);
}
