// What the tests of a rift are built from, whatever its theme.

import { ashlar, coldFlag, flame, joint } from '../interiors/paints';
import { at, type Triple } from '../solid/faces';
import { beddedRock } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel } from '../solid/solidModel';

const abyss = p.paint('rift_mouth', 0x0a0612, 'Leaves');
const ice = p.paint('rift_block_ice', 0x7cc4f0, 'Metal');
const deepIce = p.paint('rift_block_deep', 0x3f8ccc, 'Metal');
const frost = p.paint('rift_block_frost', 0xcfeaff, 'Metal');

/** Fills a lane of ice: two yards wide and deep, to be stretched. */
export function iceBlock(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.98, 1.5, 1.98], ice, { bevel: 0.16, jitter: 0.03, taper: 0.95 });
  model.box(at(0, 1.46, 0, 0.04), [1.7, 0.14, 1.7], frost, { bevel: 0.06, jitter: 0.05, taper: 0.9 });
  for (const side of bothSides) {
    model.box(at(0.4 * side, 0.2, 0.99 * side, 0, 0, 0.5 * side), [0.1, 0.8, 0.03], deepIce);
    model.box(at(0.99 * side, 0.5, -0.3 * side, Math.PI / 2, 0, 0.3), [0.08, 0.7, 0.03], deepIce);
  }
}

/** A small rift: a boulder goes into one and comes out of the other. The opening faces both ways. */
export function laneMouth(model: SolidModel): void {
  for (const [k, turn] of around(11).entries())
    model.within(at(0, 1.75, 0, 0, 0, turn), () =>
      model.box(at(0, 2, 0, 0, 0, model.stray(0.05)), [1.1, 0.62, 0.8 - 0.12 * (k % 2)], k % 3 ? ashlar : coldFlag, {
        closed: true,
        bevel: 0.07,
        jitter: 0.03,
      }),
    );
  const rim = around(20).map((turn): Triple => [2.05 * Math.sin(turn), 1.75 + 2.05 * Math.cos(turn), 0]);
  const inner = rim.map(([x, y]): Triple => [0.84 * x, 1.75 + 0.84 * (y - 1.75), 0]);
  for (const [k, a] of rim.entries()) {
    const next = (k + 1) % rim.length;
    model.sheet([a, rim[next], inner[next], inner[k]], flame);
    model.sheet([inner[k], inner[next], [0, 1.75, 0]], abyss);
  }
}

/** Two yards of it, along z. */
export function kerb(model: SolidModel): void {
  for (const [k, z] of [-0.5, 0.5].entries())
    model.box(at(model.stray(0.03), 0, z, model.stray(0.03)), [0.36, 0.16 + 0.03 * k, 0.96], k ? ashlar : coldFlag, {
      bevel: 0.04,
    });
  model.box(at(0, 0, 0), [0.3, 0.06, 2], joint, { bevel: 0 });
}

/** A piece of the world that was here before. */
export function debris(model: SolidModel): void {
  beddedRock(model, at(0, 0, 0), [1, 0.9, 0.9], { bed: 0.5, narrowing: 0.35, turf: false });
}
