// What was carved for the wyrm, and what its cult has brought since.

import { bough, hornedSkull } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { archFill } from '../town/fittings';
import { snow } from './rocks';

const face = p.paint('carved_slate', 0x5c6678, 'Stone');
const relief = p.paint('carved_relief', 0x9aa2b0, 'Stone');
const recess = p.paint('carved_recess', 0x353b49, 'Stone');
const graveGlow = p.paint('graveGlow', 0x6fe8c0, null);

/** Square, banded and tapering, with a line of signs that shine. */
function pier(model: SolidModel, x: number, z: number, width: number, height: number): void {
  model.box(at(x, 0, z), [1.35 * width, 0.12 * height, 1.35 * width], relief, { taper: 0.85, bevel: 0.12 });
  model.box(at(x, 0, z), [width, height, width], face, { taper: 0.85 });
  model.box(at(x, 0.92 * height, z), [0.95 * width, 0.08 * height, 0.95 * width], relief, {
    taper: 1.35,
    closed: true,
  });
  for (const [k, share] of spread(0.24, 0.78, 5).entries()) {
    const place = at(x, share * height, z + 0.5 * width * (1 - 0.15 * share), 0, 0, k % 2 ? 0.7 : -0.7);
    model.box(place, [0.08 * width, 0.3 * width, 0.08], graveGlow);
    model.box(
      place.multiply(at(0.15 * width, 0.1 * width, 0, 0, 0, Math.PI / 2)),
      [0.06 * width, 0.3 * width, 0.08],
      graveGlow,
    );
  }
}

/** A wyrm that spreads its wings over the whole front, its head above the door. */
export function sanctumFront(model: SolidModel): void {
  for (const [width, height] of [
    [26, 10],
    [19, 14],
    [10, 17.5],
  ]) {
    const depth = 4 + height / 10;
    model.box(at(0, 0, -depth / 2 + height / 40), [width, height, depth], face, { bevel: 0 });
    model.box(at(0, height, -2.2), [width + 0.9, 0.6, 6], relief, { closed: true });
    model.box(at(0, height + 0.6, -2.2), [width + 0.5, 0.3, 5.6], snow, { taper: 0.94 });
  }
  for (const [k, paint] of [relief, recess, relief, p.gloom].entries())
    model.within(at(0, 0, 0.5), () => archFill(model, 7.4 - 0.9 * k, 9 - 0.55 * k, 0.06 * k + 0.04, paint));
  model.box(at(0, 0, 0.76), [0.1, 7.2, 0.05], graveGlow);
  model.hoop(at(0, 3.6, 0.78), 1.3, 0.14, 0.08, graveGlow, 14);
  hornedSkull(model, at(0, 10, 1.6, 0, 0.38), 5.6, relief, graveGlow);
  for (const side of bothSides) {
    const [shoulder, wrist]: Triple[] = [
      [side * 1.5, 11, 0.7],
      [side * 7, 15.6, 0.9],
    ];
    const fingers: Triple[] = [
      [side * 13.4, 11.6, 0.7],
      [side * 11.8, 7.6, 0.7],
      [side * 8.2, 6.8, 0.7],
      [side * 4.6, 8.4, 0.7],
      shoulder,
    ];
    bough(model, [shoulder, wrist, [side * 6.8, 17.4, 0.9]], 0.6, relief);
    for (const [k, tip] of fingers.entries()) {
      if (tip !== shoulder) bough(model, [wrist, tip], 0.32, relief, { tip: 0.3 });
      if (k > 0) model.sheet([wrist, fingers[k - 1], tip], recess, 1 - 0.08 * (k % 2));
    }
    pier(model, side * 4.7, 1, 1.5, 8);
    pier(model, side * 11.6, 0.8, 1.5, 6.4);
    model.within(at(side * 8.2, 1, 0.3), () => {
      archFill(model, 2.8, 4.8, 0.04, relief);
      archFill(model, 2.1, 4.4, 0.1, recess);
      hornedSkull(model, at(0, 1.4, 0.5, 0, 0.5), 1.6, relief, graveGlow);
    });
  }
}

/** They line the last of the road. */
export function wyrmPillar(model: SolidModel): void {
  pier(model, 0, 0, 1.2, 4.8);
  hornedSkull(model, at(0, 4.85, 0, 0, 0.15), 1.7, relief, graveGlow);
}

/** A young wyrm's skull on a slab, with coals behind its eyes. */
export function wyrmAltar(model: SolidModel): void {
  model.box(at(0, 0, 0), [3.8, 0.35, 4.6], recess, { taper: 0.95 });
  model.box(at(0, 0.35, -0.2), [2.6, 0.6, 3.4], face);
  hornedSkull(model, at(0, 1.1, 0, 0, -0.1), 3.6, p.bone, p.ember);
  for (const side of bothSides) {
    model.turned(
      at(side * 1.45, 0.35, 1.8),
      [
        [0.15, 0],
        [0.12, 0.6],
        [0.36, 0.85],
        [0, 0.85],
      ],
      p.iron,
      { sides: 6 },
    );
    model.lump(at(side * 1.45, 1.3, 1.8), [0.22, 0.25, 0.22], p.ember);
  }
}
