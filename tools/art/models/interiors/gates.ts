// Doors that are landmarks.

import { at, type Triple } from '../solid/faces';
import { moss, tussock } from '../solid/growth';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { skull } from '../solid/wares';
import { anyAshlar, anyFlag, coldFlag } from './paints';

const scales = p.paint('serpent_scales', 0x4f8f6a, 'Stone');
const belly = p.paint('serpent_belly', 0xc9b678, 'Stone');
const crest = p.paint('serpent_crest', 0xb8502e, 'Stone');

/** A serpent that bites its tail, standing upright. One walks through where it holds nothing. */
export function gateBasin(model: SolidModel): void {
  const steps = 26;
  const spot = (k: number): Triple => {
    // It begins and ends at the top, a little to one side.
    const turn = 0.16 + ((2 * Math.PI - 0.1) * k) / steps;
    return [4.3 * Math.sin(turn), 5.05 + 4.7 * Math.cos(turn), 0.25 * Math.sin(3 * turn)];
  };
  for (let k = 0; k < steps; k++) {
    const [from, to] = [spot(k), spot(k + 1)];
    const thick = 0.34 + 0.42 * Math.min(1, (k + 1) / 9);
    model.pole(from, to, thick, k % 2 ? scales : p.paint('serpent_dark', 0x3c7458, 'Stone'), { sides: 8, taper: 1.04 });
    const outward = Math.atan2(from[0], from[1] - 5.05);
    if (k > 3 && k % 2 === 0)
      model.box(
        at(
          from[0] + thick * 0.8 * Math.sin(outward),
          from[1] + thick * 0.8 * Math.cos(outward),
          from[2],
          0,
          0,
          -outward,
        ),
        [0.4, 0.55, 0.16],
        crest,
        {
          taper: 0.2,
        },
      );
    model.lump(
      at(from[0] - thick * 0.7 * Math.sin(outward), from[1] - thick * 0.7 * Math.cos(outward), from[2]),
      [0.3, 0.3, 0.42],
      belly,
      { rough: 0.06 },
    );
  }
  model.within(at(-0.35, 9.75, 0, 0, 0, 0.12), () => {
    model.box(at(0, -0.5, 0), [1.9, 0.75, 1.5], scales, { taper: 0.85, bevel: 0.16, closed: true });
    model.box(at(0.9, -0.45, 0), [1.3, 0.5, 1.15], belly, { taper: 0.8, bevel: 0.12, closed: true });
    model.box(at(0.9, -0.95, 0, 0, 0, -0.14), [1.2, 0.3, 1], scales, { bevel: 0.08, closed: true });
    for (const side of bothSides) {
      model.lump(at(0.2, 0, 0.7 * side), [0.26, 0.2, 0.14], p.ember, { rough: 0 });
      for (const x of [0.7, 1.3])
        model.turned(
          at(x, -0.42, 0.42 * side, 0, Math.PI),
          [
            [0.09, 0],
            [0, 0.42],
          ],
          p.bone,
          { sides: 4 },
        );
    }
  });
  for (const side of bothSides) {
    model.box(at(4.1 * side, 0, 0), [1.7, 1.2, 1.9], anyFlag(model), { bevel: 0.12 });
    model.lump(at(4.1 * side, 1.2, 0.3), [0.8, 0.25, 0.7], moss);
    for (const z of [-0.9, 0.9]) tussock(model, at(4.7 * side, 0, z), 1.3, p.leaf);
  }
}

/** Two leaves of bronze that have been shut for an age, and the seal across them. */
export function royalDoor(model: SolidModel): void {
  const bronze = p.paint('old_bronze', 0x7d6a44, 'Metal');
  const green = p.paint('verdigris', 0x5c8c7c, 'Metal');
  for (const side of bothSides) {
    for (const [k, y] of spread(0, 5.4, 7).entries())
      model.box(at(2.5 * side, y, 0), [k % 2 ? 1 : 1.16, 0.92, 1.1], anyAshlar(model), { bevel: 0.07 });
    model.box(at(1 * side, 0, 0), [1.96, 6, 0.4], bronze, { bevel: 0.05 });
    for (const y of [0.5, 2.3, 4.1]) {
      model.box(at(1 * side, y, 0.2), [1.5, 1.5, 0.12], green, { bevel: 0.04 });
      model.lump(at(1 * side, y + 0.75, 0.3), [0.3, 0.3, 0.1], bronze, { rough: 0.05 });
    }
    model.hoop(at(0.42 * side, 2.5, 0.34), 0.26, 0.06, 0.08, p.iron);
    skull(model, at(2.5 * side, 6.35, 0.1), 0.7);
  }
  model.box(at(0, 6, 0), [6.4, 0.8, 1.2], coldFlag, { closed: true, bevel: 0.08 });
  model.box(at(0, 6.8, 0), [4.6, 0.9, 1], anyFlag(model), { taper: 0.3, bevel: 0.06 });
  model.hoop(at(0, 3.3, 0.34), 0.95, 0.16, 0.14, p.gold, 14);
  model.disc(at(0, 3.3, 0.34), 0.72, 0.08, p.witchlight, 12);
  model.box(at(0, 2.85, 0.44), [0.14, 0.9, 0.06], p.gloom);
  for (const x of [-0.3, 0, 0.3])
    model.box(at(x, 3.55 + (x === 0 ? 0.1 : 0), 0.44), [0.12, 0.3, 0.06], p.gloom, { taper: 0.3 });
  model.beam([-2, 1.4, 0.4], [2, 5.1, 0.4], 0.14, p.iron);
  model.beam([2, 1.4, 0.4], [-2, 5.1, 0.4], 0.14, p.iron);
}
