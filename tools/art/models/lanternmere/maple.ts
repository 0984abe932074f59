// It was here before the town. All else hangs on it.

import type { LeafyBuilder } from '../foliage/leafage';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { strawDoll } from './harvest';
import { lantern, lanternLine, mapleLeaf, type PaperRing, spunPaper } from './lanterns';
import { amber, brass, cord, cutLeaves, honey, litPapers, mapleBark, mast, molasses, oldAmber, plinth } from './paints';

/** Trunk, roots and what is drawn from them. The kerb was built for water. */
export function mapleWell(model: SolidModel): void {
  for (const turn of around(13)) {
    const stone = at(0, 0, 0, turn).multiply(at(0, 0, 1.5));
    model.box(stone, [0.74, 0.62 + model.stray(0.05), 0.42], plinth, { vary: 0.12 });
  }
  lathe(model, at(0, 0, 0), [1.35, 0.4, 0, 0.45], oldAmber, 12);
  const trunk = spine(0, 0, 0, 0.1, 1.6, 0, -0.12, 3.6, 0.1, 0.1, 5.6, 0, 0, 7.8, 0);
  bough(model, trunk, 1.02, mapleBark, { tip: 0.62, sides: 9 });
  for (const [k, turn] of around(8, 0.3).entries()) {
    const long = k % 2 ? 2.5 : 2.15;
    model.within(at(0, 0, 0, turn + model.stray(0.12)), () =>
      bough(model, spine(0, 1.9, 0.5, 0, 0.95, 1.1, 0.1, 0.68, 1.7, 0.05, 0.02, long), 0.42, mapleBark, { tip: 0.3 }),
    );
  }
  for (const [k, turn] of around(6, 0.5).entries()) {
    const [y, out] = [1.75 + 0.35 * (k % 2), 0.98];
    model.within(at(0, 0, 0, turn), () => {
      model.pole([0, y, 0.7], [0, y - 0.06, out + 0.32], 0.05, brass, { sides: 4 });
      lathe(model, at(0, y - 0.62, out + 0.26), [0.17, 0, 0.22, 0.4, 0.2, 0.4, 0.19, 0.34, 0, 0.34], honey, 7);
      lathe(model, at(0, y - 0.27, out + 0.26), [0.19, 0, 0, 0.01], amber, 6);
    });
  }
  // Bark and cord have grown into each other.
  for (const y of [3.1, 3.3, 5.2])
    lathe(model, at(-0.03, y, 0.05), [0.92 - 0.05 * y, 0, 0.93 - 0.05 * y, 0.13], molasses, 9);
  for (const [turn, y] of [
    [2.6, 4],
    [4.4, 4.6],
    [0.8, 4.4],
  ])
    model.within(at(0, 0, 0, turn), () => {
      bough(model, spine(0, y, 0.4, 0, y + 0.5, 1.15, 0, y + 0.55, 1.6), 0.17, mapleBark, { tip: 0.5 });
      lantern(model, [0, y + 0.45, 1.5], 0.32);
    });
}

/** Low over the fire side, so that the great lantern hangs free. */
const puffs = (random: () => number) => {
  const tiers = [
    { count: 10, out: 5.9, y: 2.1, radius: 2.1 },
    { count: 7, out: 3.7, y: 4, radius: 2.2 },
    { count: 4, out: 1.5, y: 5.8, radius: 2 },
  ];
  return tiers.flatMap(({ count, out, y, radius }, tier) =>
    around(count, 0.4 * tier).map((turn, k) => ({
      x: out * Math.sin(turn) * (0.94 + 0.14 * random()),
      y: y + 0.45 * (k % 2) + 0.3 * random(),
      z: out * Math.cos(turn) * (0.94 + 0.14 * random()),
      radius: radius * (0.9 + 0.2 * random()),
    })),
  );
};

export const mapleCrown: LeafyBuilder = (leafage, model) => {
  const grown = puffs(leafage.random);
  leafage.bush(grown, { flat: 0.72, card: 1.75, cards: 20, core: 0.84 }, [0xb43a22, 0xff7a3c]);
  for (const { x, y, z } of grown.slice(0, 10))
    bough(
      model,
      [
        [0, 0.2, 0],
        [0.5 * x, 0.75, 0.5 * z],
        [0.95 * x, y - 0.4, 0.95 * z],
      ],
      0.3,
      mapleBark,
      { tip: 0.35 },
    );
  // Nearest the well those that children reach from a ladder.
  for (const [k, turn] of around(14).entries()) {
    const out = k % 2 ? 6.3 : 3.7;
    const top: Triple = [out * Math.sin(turn), 0.95, out * Math.cos(turn)];
    lantern(model, top, k % 3 ? 0.3 : 0.4);
    model.pole(top, [top[0], 2, top[2]], 0.03, cord, { sides: 3 });
  }
};

/** Over the fire, which lights it: the one that has never been allowed to go out. */
export function greatLantern(model: SolidModel): void {
  const [foot, height, radius] = [0.5, 3.4, 1.75];
  const folds = spread(0, 1, 13).map((up, k): PaperRing => {
    const belly = 0.5 + 0.5 * Math.sin(Math.PI * (0.06 + 0.88 * up)) ** 0.6;
    return k % 2 ? [0.955 * radius * belly, foot + height * up, 0.72] : [radius * belly, foot + height * up, 1];
  });
  // The fire below it, and its own, are nearest to its middle.
  const colourOf = (fold: number) => litPapers[Math.round(4.4 * Math.sin((Math.PI * fold) / folds.length))];
  spunPaper(model, folds, around(12), colourOf);
  for (const turn of around(4, 0.5))
    model.within(at(0, 0, 0, turn), () => mapleLeaf(model, at(0, foot + 1.3, radius + 0.03), 1.15, cutLeaves[0]));
  for (const [y, out] of [
    [foot - 0.12, 1.02],
    [foot + height - 0.08, 1.02],
  ])
    lathe(model, at(0, y, 0), [0.7 * out, 0, out, 0.02, out, 0.22, 0.6 * out, 0.26], molasses, 12);
  lathe(model, at(0, foot + height + 0.1, 0), [0.65, 0, 0.2, 0.25, 0.08, 0.5], brass, 8);
  model.pole([0, foot + height + 0.4, 0], [0, foot + height + 1.3, 0], 0.06, molasses, { sides: 5 });
  for (const turn of around(8)) {
    const [x, z] = [0.85 * Math.sin(turn), 0.85 * Math.cos(turn)];
    model.pole([x, foot - 0.05, z], [x, 0.02, z], 0.05, cutLeaves[2], { sides: 4, taper: 1.8 });
  }
  strawDoll(model, at(0, foot + height + 0.16, 0.5), 0.9);
}

/** From the crown to a house's ring. It falls toward +x. */
export function lanternString(model: SolidModel): void {
  lanternLine(model, [-6, 3.1, 0], [6, 1.75, 0], 0.95, { count: 13, size: 0.3 });
}

/** Out over the Mere. From the hills it looks like a necklace with a bead gone. */
export function mereString(model: SolidModel): void {
  const masts = [-10, 0, 10];
  for (const [k, x] of masts.entries()) {
    const top = 5.9 - 0.3 * (k % 2);
    bough(model, spine(x, 0, 0, x + 0.12, 3, 0.05, x, top, 0), 0.14, mast, { tip: 0.6 });
    lantern(model, [x, top + 0.95, 0], 0.4, { drop: 0 });
  }
  lanternLine(model, [-10, 5.7, 0], [0, 5.4, 0], 1.1, { count: 9, size: 0.3 });
  lanternLine(model, [0, 5.4, 0], [10, 5.7, 0], 1.1, { count: 9, size: 0.3, missing: 5 });
}
