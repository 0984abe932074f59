// What stands and lies about between the houses.

import { lerp } from '../../../../src/game/content/shared/numbers';
import type { LeafyBuilder } from '../foliage/leafage';
import { bough } from '../solid/boughs';
import { pumpkinSkin } from '../solid/crops';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { pumpkin, strawDoll } from './harvest';
import { lantern, lanternLine, mapleLeaf } from './lanterns';
import {
  amber,
  cutLeaves,
  flesh,
  floorLeaves,
  honey,
  molasses,
  oldAmber,
  paleHoney,
  paper,
  rind,
  stalk,
  wall,
} from './paints';

const STALL = { radius: 1.18, height: 2.15, lobes: 10, flesh: 0.13 };
/** Its hatch: between two rows of its skin, and so many columns to either side. */
const HATCH = { from: 2, to: 5, half: 6 };

/** A great pumpkin with a hatch toward +z, lit from within. */
function hollowPumpkin(model: SolidModel): void {
  const { rows, turns, point, light } = pumpkinSkin([STALL.radius, STALL.height], STALL.lobes);
  const patch = (turn: number, next: number, row: number, under = 0) => [
    point(turn, row - 1, under),
    point(next, row - 1, under),
    point(next, row, under),
    point(turn, row, under),
  ];
  const turnAt = (column: number) => column * turns[1];
  for (let column = -HATCH.half; column < turns.length - HATCH.half; column++) {
    const [turn, next] = [turnAt(column), turnAt(column + 1)];
    const isHatch = column < HATCH.half;
    for (let row = 1; row < rows; row++) {
      if (isHatch && row > HATCH.from && row <= HATCH.to) continue;
      model.face(patch(turn, next, row), rind, [light(turn), light(next), light(next), light(turn)]);
      const isInside = row > 1 && row < rows - 1;
      if (isInside) model.face(patch(turn, next, row, STALL.flesh).reverse(), wall, 0.5 + 0.08 * row);
    }
    if (!isHatch) continue;
    const cut = (row: number) => [
      point(turn, row),
      point(next, row),
      point(next, row, STALL.flesh),
      point(turn, row, STALL.flesh),
    ];
    model.face(cut(HATCH.from), flesh);
    model.face(cut(HATCH.to).reverse(), flesh, 0.8);
  }
  for (const turn of [turnAt(-HATCH.half), turnAt(HATCH.half)])
    for (let row = HATCH.from + 1; row <= HATCH.to; row++) {
      const [outer, inner] = [0, STALL.flesh].map((under) => [point(turn, row - 1, under), point(turn, row, under)]);
      model.sheet([outer[0], inner[0], inner[1], outer[1]], flesh);
    }
}

/** Last year's winner. It is always last year's. */
export function pumpkinStall(model: SolidModel): void {
  hollowPumpkin(model);
  model.within(at(0, 0, 0, Math.PI), () => mapleLeaf(model, at(0, 0.9, STALL.radius + 0.02, 0, -0.04), 0.62, paper));
  bough(model, spine(0, 1.95, 0, 0.03, 2.2, 0, 0.14, 2.42, 0.02, 0.42, 2.55, 0.05), 0.17, stalk, {
    tip: 0.6,
    sides: 6,
  });
  mapleLeaf(model, at(-0.2, 2.12, 0.25, 0.5, -1.2), 0.5, stalk);
  lathe(model, at(0, 0.3, 0), [0.8, 0, 0, 0.01], honey, 12);
  model.box(at(0, 1.02, -0.78), [1.2, 0.06, 0.34], honey, { closed: true });
  for (const x of [-0.4, 0, 0.4]) lathe(model, at(x, 1.08, -0.74), [0.1, 0, 0.13, 0.14, 0.07, 0.26, 0, 0.3], amber, 6);
  model.box(at(0, 0.55, 0.85), [1.9, 0.1, 0.62], honey, { closed: true });
  for (const side of bothSides) model.beam([0.8 * side, 0, 1.05], [0.8 * side, 0.56, 1.05], 0.12, molasses);
  for (const [k, x] of spread(-0.72, 0.72, 5).entries())
    if (k % 2) lathe(model, at(x, 0.65, 0.9), [0.1, 0, 0.13, 0.14, 0.07, 0.26, 0, 0.3], amber, 6);
    else pumpkin(model, at(x, 0.65, 0.9, k), 0.17);
  // Its own tendrils hold the lanterns.
  for (const side of bothSides) {
    const tendril = spine(
      0.3 * side,
      2.02,
      0.3,
      0.5 * side,
      2.1,
      0.7,
      0.62 * side,
      2.02,
      1.02,
      0.64 * side,
      1.86,
      1.08,
    );
    bough(model, tendril, 0.05, stalk, { tip: 0.5, sides: 4 });
    lantern(model, [0.64 * side, 1.88, 1.08], 0.17);
  }
}

export function lanternFence(model: SolidModel): void {
  for (const side of bothSides) {
    model.box(at(0.94 * side, 0, 0), [0.13, 1.35, 0.13], molasses);
    pumpkin(model, at(0.94 * side, 1.3, 0), 0.13);
  }
  for (const y of [0.35, 0.72]) model.beam([-1, y, 0], [1, y + 0.04, 0], 0.1, honey, 0.07);
  lanternLine(model, [-0.94, 1.32, 0], [0.94, 1.32, 0], 0.08, { count: 3, size: 0.17 });
}

/** A yoke that somebody has stood up. */
export function lanternYoke(model: SolidModel): void {
  bough(model, spine(0, 0, 0, 0.06, 1.6, 0, 0, 3.3, 0), 0.12, honey, { tip: 0.7 });
  bough(model, spine(0, 3.1, 0, 0.5, 3.2, 0, 0.85, 3.02, 0), 0.07, molasses, { tip: 0.6, sides: 4 });
  bough(model, spine(0, 3.1, 0, -0.5, 3.2, 0, -0.85, 3.02, 0), 0.07, molasses, { tip: 0.6, sides: 4 });
  lantern(model, [0.78, 3, 0], 0.36, { colour: paper });
  lantern(model, [-0.78, 3, 0], 0.28);
  lantern(model, [0, 3.96, 0], 0.26, { drop: 0 });
  for (const turn of [0.4, 2.2, 4.3]) pumpkin(model, at(0.3 * Math.sin(turn), 0, 0.3 * Math.cos(turn), turn), 0.2);
}

/** The land's street lamp. Each paint that shines would cost all lamps another draw call: it has one. */
export function roadLantern(model: SolidModel): void {
  bough(model, spine(0, 0, 0, 0.08, 2, 0, 0.02, 4, 0, -0.1, 5, 0, -0.5, 5.4, 0, -0.95, 5.2, 0), 0.16, honey, {
    tip: 0.45,
  });
  for (const y of [1.2, 1.4, 3.4]) lathe(model, at(0.05, y, 0), [0.17, 0, 0.17, 0.09], molasses, 6);
  lantern(model, [-0.9, 5.1, 0], 0.48, { colour: paper, cap: molasses, sides: 8, tall: 2 });
  lantern(model, [0.02, 3.5, 0.26], 0.18, { colour: paper, cap: molasses });
  pumpkin(model, at(0.2, 0, 0.25), 0.22);
  pumpkin(model, at(-0.1, 0, -0.28), 0.17);
  model.socket('LightSocket', [-0.9, 4.5, 0]);
}

const VEINS = [
  [0, 1],
  [0.86, 0.86],
  [-0.86, 0.86],
  [1.72, 0.56],
  [-1.72, 0.56],
];
/** Half the width of a lobe at shares of its length: it has teeth. As far as the first it shares its edge with the next lobe. */
const TEETH = [
  [0.05, 0.023],
  [0.2, 0.092],
  [0.32, 0.147],
  [0.44, 0.202],
  [0.54, 0.248],
  [0.57, 0.17],
  [0.68, 0.14],
  [0.77, 0.16],
  [0.8, 0.08],
  [0.9, 0.045],
  [1, 0],
];

/** A plank ends at each of them. */
const LOBE = TEETH.flatMap(([along, aside], k) => {
  const [before, beside] = TEETH[Math.max(0, k - 1)];
  return k
    ? [
        [(along + before) / 2, (aside + beside) / 2],
        [along, aside],
      ]
    : [[along, aside]];
});

/** A flat piece of floor, whichever way round its corners are given. */
function inlay(model: SolidModel, corners: Triple[], paint: Paint, tone = 1): void {
  const [[ax, , az], [bx, , bz], [cx, , cz]] = corners;
  const looksUp = (bz - az) * (cx - ax) > (bx - ax) * (cz - az);
  model.face(looksUp ? corners : corners.reverse(), paint, tone);
}

/** Yards. It is sunk by 0.05, and no boot may vanish in it. */
const FLOOR = { plank: 0.075, vein: 0.1 };

/** The square's floor: a leaf as large as the square, its stalk toward the road. */
export function leafFloor(model: SolidModel): void {
  const size = 13;
  const { plank: top, vein } = FLOOR;
  lathe(model, at(0, 0, 0), [0.8, 0, 0.75, vein - 0.01, 0, vein - 0.01], floorLeaves[1], 14);
  for (const [turn, length] of VEINS) {
    const point = (along: number, aside: number, lift: number): Triple => {
      const [u, v] = [along * length * size, aside * length * size];
      return [u * Math.sin(turn) + v * Math.cos(turn), lift, u * Math.cos(turn) - v * Math.sin(turn)];
    };
    const rib = (along: number) => Math.max(0.02, along - 0.13 * Math.sin(Math.PI * along));
    for (const side of bothSides)
      for (let k = 1; k < LOBE.length; k++) {
        const [[from, near], [to, far]] = [LOBE[k - 1], LOBE[k]];
        // Without gaps: from afar they would be dotted lines.
        const plank = [
          point(rib(from), 0, top),
          point(from, near * side, top),
          point(to, far * side, top),
          point(rib(to), 0, top),
        ];
        const foot = [point(from, near * side, 0), point(to, far * side, 0)];
        model.sheet([foot[0], foot[1], plank[2], plank[1]], floorLeaves[3]);
        const paint = floorLeaves[(2 * k + (side > 0 ? 1 : 0) + Math.round(3 * length)) % floorLeaves.length];
        inlay(model, plank, paint, 0.9 + model.stray(0.1));
      }
    const girth = (along: number) => lerp(0.11, 0.03, along) / (length * size);
    for (const from of spread(0, 0.9, 10)) {
      const to = from + 0.1;
      const strip = [
        point(from, -girth(from), vein),
        point(from, girth(from), vein),
        point(to, girth(to), vein),
        point(to, -girth(to), vein),
      ];
      inlay(model, strip, oldAmber);
    }
  }
  const stem = spread(0, 1, 9).map((along): Triple => [-1.8 * along ** 2, 0, -7 * along]);
  for (let k = 1; k < stem.length; k++) {
    const [a, b] = [stem[k - 1], stem[k]];
    const strip = (half: number, lift: number): Triple[] => [
      [a[0] - half, lift, a[2]],
      [b[0] - half, lift, b[2]],
      [b[0] + half, lift, b[2]],
      [a[0] + half, lift, a[2]],
    ];
    inlay(model, strip(0.22, top), floorLeaves[1], 0.9 + model.stray(0.05));
    inlay(model, strip(0.06, vein), oldAmber);
  }
}

/** Against the houses' feet: what has been carried home, and what blew after it. */
export const harvestBank: LeafyBuilder = (leafage, model) => {
  leafage.heap([1.7, 0.45, 0.75]);
  for (const [x, z, radius] of [
    [-1.05, 0.02, 0.3],
    [-0.5, -0.22, 0.24],
    [0.35, 0.05, 0.36],
    [0.95, -0.15, 0.26],
  ])
    pumpkin(model, at(x, 0.14, z, 5 * x), radius);
  for (const [k, x] of [-0.75, 0, 0.72, 1.25].entries())
    leafage.leaf(
      at(x, 0.1, 0.05, k * 2.1),
      'broad',
      [
        [0.1, 0],
        [0.48, 0.25],
        [0.42, 0.6],
      ],
      {
        width: 0.5,
        colours: [0x6f7a2c, 0xb6a53c],
      },
    );
};

/** The largest of this harvest, which is to say the largest. */
export function harvestHeap(model: SolidModel): void {
  pumpkin(model, at(0, 0, 0, 0.3), 0.95);
  pumpkin(model, at(1.05, 0, 0.45), 0.44);
  pumpkin(model, at(0.75, 0, -0.85), 0.36);
  pumpkin(model, at(-0.95, 0, 0.55), 0.38);
  for (const [x, z, turn] of [
    [0.42, 0.3, 0.4],
    [-0.42, 0.25, -0.4],
    [0.05, -0.5, 2.8],
  ])
    strawDoll(model, at(x, 1.24, z, turn), 1.05);
  lathe(model, at(-0.75, 0, -0.7), [0.34, 0, 0.42, 0.4, 0.38, 0.4, 0, 0.34], paleHoney, 9);
  for (const turn of around(4))
    model.lump(at(-0.75 + 0.16 * Math.sin(turn), 0.42, -0.7 + 0.16 * Math.cos(turn)), [0.13, 0.13, 0.13], cutLeaves[2]);
}
