import type { LeafyBuilder } from '../foliage/leafage';
import { bough } from '../solid/boughs';
import { at } from '../solid/faces';
import { spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around } from '../solid/solidModel';

/** A short trunk, and limbs as thick as other trees: it is also set up four times as large. */
export const oakTree: LeafyBuilder = (leafage, model) => {
  bough(model, spine(0, 0, 0, 0.08, 1.1, 0, -0.04, 2.2, 0.04, 0, 3.4, 0), 0.5, p.bark, { tip: 0.6, sides: 8 });
  for (const turn of around(6, 0.4))
    model.within(at(0, 0, 0, turn + model.stray(0.2)), () =>
      bough(model, spine(0, 0.75, 0.2, 0, 0.25, 0.55, 0, 0.02, 1.05), 0.22, p.bark, { tip: 0.3, sides: 5 }),
    );
  const tiers = [
    { count: 7, out: 1.75, y: 3.5, radius: 1.05 },
    { count: 5, out: 1.2, y: 4.75, radius: 1.05 },
    { count: 1, out: 0, y: 5.75, radius: 1.1 },
  ];
  const puffs = tiers.flatMap(({ count, out, y, radius }, tier) =>
    around(count, 0.5 * tier).map((turn, k) => ({
      x: out * Math.sin(turn),
      y: y + 0.4 * (k % 2) + 0.2 * leafage.random(),
      z: out * Math.cos(turn),
      radius: radius * (0.92 + 0.16 * leafage.random()),
    })),
  );
  leafage.bush(puffs, { flat: 0.74, card: 1.5, cards: 22, core: 0.84 }, [0x3d6e38, 0xa2c254]);
  for (const { x, y, z } of puffs.slice(0, 7))
    bough(model, spine(0, 1.9, 0, 0.45 * x, 2.5, 0.45 * z, 0.9 * x, y - 0.3, 0.9 * z), 0.2, p.bark, {
      tip: 0.4,
      sides: 5,
    });
};
