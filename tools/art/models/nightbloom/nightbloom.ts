// What the people of the Nightbloom have set up to the moon, and what they have buried their kings under.

import { nightbloomDecor } from '../../../../src/game/content/models/decor/nightbloom';
import type { ArtRow } from '../../pipeline/artRow';
import { type LeafyBuilder, leafyRows } from '../foliage/leafage';
import { decorRows } from '../props/decorRows';
import { bough, tusk } from '../solid/boughs';
import { at } from '../solid/faces';
import { looseStones, tussock } from '../solid/growth';
import { lathe, shard, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';

const moonstone = p.paint('moonstone', 0xc9c8e6, 'Stone');
const slate = p.paint('night_slate', 0x6a6a9a, 'Rock');
const turf = p.paint('night_turf', 0x5e626a, 'Leaves');
const stem = p.paint('moon_stem', 0x4a72a0, 'Leaves');
const silver = p.paint('silver', 0xd8dcea, 'Metal');
const moonlight = p.paint('moonGlow', 0xcfd8ff, null);
const rose = p.paint('roseGlow', 0xffa8e0, null);
const gravelight = p.paint('graveGlow', 0x7fe0c8, null);

/** Lying on its back, with its horns up. */
function crescent(model: SolidModel, y: number, size: number, paint: p.Paint): void {
  for (const turn of [0, Math.PI])
    tusk(model, at(0, y, 0, turn, 0, -Math.PI / 2), 2.3 * size, 0.28 * size, { sweep: 2.3, paint });
}

function nightgate(model: SolidModel): void {
  for (const turn of [0, Math.PI]) {
    model.within(at(0, 0, 0, turn), () => {
      model.box(at(5, 0, 0), [2.8, 1, 2.8], slate);
      lathe(model, at(5, 1, 0), [1.15, 0, 0.95, 0.5, 0.9, 4.6, 1.15, 5], moonstone);
      tusk(model, at(5, 5.8, 0), 7, 0.9, { sweep: 1.35, paint: moonstone });
      for (const y of [2.2, 3.4, 4.6]) lathe(model, at(5, y, 0), [0.96, 0, 0.96, 0.14], moonlight);
      for (const [k, x] of [1.9, 3.2].entries()) {
        model.beam([x, 10 - 0.9 * k, 0], [x, 7.6 - k, 0], 0.04, silver);
        shard(model, at(x, 6.9 - k, 0), 0.8, 0.2, rose);
      }
    });
  }
  model.lump(at(0, 11.2, 0), [1.1, 1.1, 1.1], moonlight, { rough: 0 });
}

/** It stands in the middle of the pool. */
function moonwell(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [3.2, 0, 3.2, 0.7, 2.8, 0.7, 2.8, 0.5], moonstone, 12);
  lathe(model, at(0, 0.55, 0), [2.85, 0, 0, 0], moonlight, 12);
  lathe(model, at(0, 0.5, 0), [0.9, 0, 0.45, 0.6, 0.35, 2.2, 0.7, 2.7, 0, 2.8], moonstone);
  crescent(model, 3.5, 2.2, silver);
  model.lump(at(0, 5.6, 0), [0.9, 0.9, 0.9], moonlight, { rough: 0 });
}

function moonPillar(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.7, 0, 0.7, 0.4, 0.42, 0.55, 0.34, 3.2, 0.55, 3.5, 0, 3.55], moonstone);
  crescent(model, 3.7, 0.55, moonlight);
}

function vigilStone(model: SolidModel): void {
  model.box(at(0, -0.2, 0, 0, 0, 0.04), [2.2, 6.4, 1.2], slate, { taper: 0.62, jitter: 0.06, bevel: 0.2 });
  looseStones(model, [1.1, 0.7], 5, 0.45, [slate]);
  const stars = spine(-0.4, 1.6, 0, 0.3, 2.5, 0, -0.25, 3.5, 0, 0.1, 4.8, 0);
  for (const turn of [0, Math.PI]) {
    model.within(at(0, 0, 0.62, 0, -0.035).premultiply(at(0, 0, 0, turn)), () => {
      for (const [k, star] of stars.entries()) {
        model.disc(at(...star), 0.17, 0.06, moonlight, 5);
        if (k > 0) model.beam(stars[k - 1], star, 0.05, moonlight);
      }
    });
  }
}

function starGlass(model: SolidModel): void {
  for (const turn of around(3))
    model.within(at(0, 0, 0, turn), () => model.beam([0, 0, 0.9], [0, 1.7, 0], 0.11, p.oak));
  model.pole([0, 1.3, -0.8], [0, 2.8, 1.1], 0.14, p.gold, { taper: 2, ends: moonlight, sides: 8 });
  model.hoop(at(0, 1.8, 0, Math.PI / 2), 0.55, 0.07, 0.06, silver);
}

function barrow(radius: number) {
  return (model: SolidModel): void => {
    const height = 0.62 * radius;
    const outline: [number, number][] = [1, 0.92, 0.7, 0.38, 0].map((out) => [radius * out, height * (1 - out ** 2.2)]);
    model.turned(at(0, 0, 0), outline, turf, { sides: 12, rough: 0.04, vary: 0.1 });
    for (const turn of around(12).slice(1))
      model.box(
        at(0, 0, 0, turn).multiply(at(0, 0, radius)),
        [0.2 * radius, 0.2 * radius + model.stray(0.2), 0.5],
        slate,
        { taper: 0.7, jitter: 0.08 },
      );
    const [half, door] = [0.2 * radius, 0.46 * radius];
    model.within(at(0, 0, 0.84 * radius), () => {
      for (const side of bothSides)
        model.box(at(1.25 * half * side, 0, 0), [0.6 * half, door, 0.5 * radius], moonstone, { jitter: 0.05 });
      model.box(at(0, door, 0), [3.6 * half, 0.6 * half, 0.56 * radius], moonstone, { jitter: 0.05, closed: true });
      model.box(at(0, 0, 0.17 * radius), [2 * half, door, 0.1], p.gloom);
      model.box(at(0, 0, 0.185 * radius), [0.16 * half, 0.9 * door, 0.1], gravelight, { taper: 0.3 });
      for (const x of spread(-half, half, 3))
        model.disc(at(x, door + 0.3 * half, 0.28 * radius), 0.14 * half, 0.05, gravelight, 4);
    });
  };
}

/** Bells on a bowed stalk, as tall as a door. Of each only the heart shines: a whole bell of light has no shape. */
const moonBells: LeafyBuilder = (leafage, model) => {
  tussock(model, at(0, 0, 0), 0.8, stem, 5);
  const stalk = spine(0, 0, 0, 0, 1.4, 0.05, 0, 2.1, 0.45, 0, 2.1, 1);
  bough(model, stalk, 0.05, stem, { tip: 0.5, sides: 3 });
  for (const [, y, z] of stalk.slice(1)) {
    const colours = y > 2 ? ([0x6878f0, 0xe0e8ff] as const) : ([0xb858d0, 0xffc8f0] as const);
    const rib: [number, number][] = [
      [0, 0.02],
      [-0.16, 0.13],
      [-0.42, 0.22],
    ];
    for (const turn of around(5))
      leafage.leaf(at(0, y, z + 0.16, turn), 'broad', rib, { width: 0.3, colours, fold: 0 });
    lathe(model, at(0, y - 0.48, z + 0.16), [0, 0, 0.08, 0.03, 0.1, 0.12, 0, 0.3], y > 2 ? moonlight : rose, 5);
  }
};

/** Each of the fern's blues, from its foot to its tip. */
const moonlit = [
  [0x5a68c8, 0xe8eeff],
  [0x2c60c0, 0x78b8ff],
  [0x3a3cc0, 0x9890ff],
] as const;

const silverFern: LeafyBuilder = (leafage, model) => {
  for (const [k, turn] of around(8).entries()) {
    const [reach, rise] = k % 3 ? [0.85, 0.6] : [0.55, 0.85];
    const rib = [0, 0.35, 0.7, 1].map((out): [number, number] => [
      rise * Math.sin(1.95 * out) + 0.03,
      0.06 + reach * out ** 1.2,
    ]);
    leafage.leaf(at(0, 0, 0, turn + 0.3 * leafage.random()), 'fern', rib, { width: 0.56, colours: moonlit[k % 3] });
  }
  // It has to be seen over the fronds.
  shard(model, at(0, 0.3, 0), 0.75, 0.13, moonlight);
};

const builders = {
  nightgate,
  moonwell,
  moonPillar,
  vigilStone,
  starGlass,
  kingsBarrow: barrow(7.5),
  smallBarrow: barrow(3.6),
};
const { silverFern: fern, moonBells: bells, ...solid } = nightbloomDecor;

export const rows: ArtRow[] = [
  ...decorRows(solid, builders).map((row) => ({ ...row, wave: 2 })),
  ...leafyRows({ silverFern: fern, moonBells: bells }, { silverFern, moonBells }),
];
