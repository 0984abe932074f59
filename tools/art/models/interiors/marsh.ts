// What the marsh has made of a flooded vault. True size along the longest side.

import { bough, streamer } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { moss } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { anyAshlar, anyFlag, flame, wax } from './paints';

const bogWood = p.paint('bog_wood', 0x4a3d30, 'Wood');
const bogBark = p.paint('bog_bark', 0x3c342b, 'Bark');
const greenBronze = p.paint('bell_bronze', 0x5f7d66, 'Metal');
const reed = p.paint('bog_reed', 0x5e7a44, 'Leaves');
const rope = p.sacking;

export function reedCluster(model: SolidModel): void {
  for (const [k, turn] of around(11).entries()) {
    const [out, height] = [0.12 + 0.3 * model.random(), 1.3 + 0.9 * model.random()];
    const foot: Triple = [out * Math.sin(turn), 0, out * Math.cos(turn)];
    const tip: Triple = [1.6 * foot[0] + model.stray(0.15), height, 1.6 * foot[2] + model.stray(0.15)];
    model.pole(foot, tip, 0.035, reed, { taper: 0.4, sides: 4 });
    if (k % 2) model.pole([tip[0], height - 0.28, tip[2]], [tip[0], height, tip[2]], 0.06, p.bark, { sides: 5 });
    else
      model.blade(
        [
          [foot[0] - 0.05, 0, foot[2]],
          [foot[0] + 0.05, 0, foot[2]],
          [tip[0] + 0.2, 0.8 * height, tip[2]],
        ],
        reed,
      );
  }
}

export function plankBridge(model: SolidModel): void {
  for (const z of [-0.6, 0.6]) model.beam([-2, 0.22, z], [2, 0.22, z], 0.18, bogWood);
  for (const x of spread(-1.85, 1.85, 11))
    if (model.random() > 0.08)
      model.box(
        at(x, 0.3, model.stray(0.06), model.stray(0.06)),
        [0.32, 0.1, 1.6],
        model.pick([bogWood, p.driftwood]),
        { closed: true },
      );
  for (const x of bothSides)
    for (const z of bothSides) model.pole([1.9 * x, 0, 0.7 * z], [1.9 * x, 0.95, 0.72 * z], 0.1, bogWood);
}

export function shrineFragment(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.4, 0.35, 1], anyFlag(model), { bevel: 0.06 });
  model.box(at(-0.15, 0.3, 0, 0, 0, 0.08), [0.8, 1.3, 0.5], anyAshlar(model), { bevel: 0.06, taper: 0.9 });
  model.box(at(-0.25, 1.5, 0, 0.2, 0, 0.2), [0.9, 0.4, 0.62], anyFlag(model), { jitter: 0.06 });
  model.box(at(0.75, 0, 0.35, 0.7, 0.3), [0.55, 0.5, 0.4], anyAshlar(model), { jitter: 0.08 });
  model.disc(at(-0.15, 0.95, 0.26, 0, 0, 0.08), 0.22, 0.04, p.witchlight, 8);
  model.lump(at(0.1, 0.38, 0.35), [0.45, 0.12, 0.2], moss);
}

/** It burns without anybody having lit it. */
export function corpseCandle(model: SolidModel): void {
  bough(
    model,
    [
      [0, 0, 0],
      [0.08, 0.4, 0.04],
      [-0.03, 0.8, 0],
    ],
    0.09,
    bogWood,
    { tip: 0.8 },
  );
  model.turned(
    at(-0.03, 0.78, 0),
    [
      [0.13, 0],
      [0.1, 0.06],
      [0.08, 0.2],
      [0, 0.2],
    ],
    wax,
    { sides: 7, rough: 0.08 },
  );
  model.turned(
    at(-0.03, 0.98, 0),
    [
      [0, 0],
      [0.06, 0.07],
      [0, 0.22],
    ],
    flame,
    { sides: 5 },
  );
}

function bell(model: SolidModel, y: number, size: number): void {
  const profile = [
    [0.5, 0],
    [0.42, 0.12],
    [0.32, 0.5],
    [0.24, 0.75],
    [0.08, 0.86],
    [0, 0.86],
  ].map(([r, h]): [number, number] => [r * size, h * size]);
  model.turned(at(0, y, 0), profile, greenBronze, { sides: 10, rough: 0.01 });
  model.turned(
    at(0, y + 0.16 * size, 0),
    [
      [0.42 * size, 0],
      [0.42 * size, 0.06 * size],
    ],
    p.gold,
    { sides: 10 },
  );
}

export function bellFragment(model: SolidModel): void {
  model.within(at(0, 0.3, 0, 0.4, 0, 1.1), () => bell(model, -0.3, 1));
  for (const turn of [1, 2.4, 4])
    model.box(at(0.75 * Math.sin(turn), 0, 0.75 * Math.cos(turn), turn), [0.3, 0.1, 0.18], greenBronze, {
      jitter: 0.1,
    });
}

export function brokenBellFrame(model: SolidModel): void {
  for (const side of bothSides) {
    model.box(at(1.1 * side, 0, 0), [0.25, side > 0 ? 2.8 : 2.5, 0.25], bogWood, { jitter: 0.04 });
    model.beam([1.1 * side, 1.2, 0], [1.1 * side, 0, 0.8], 0.14, bogWood);
  }
  model.beam([-1.35, 2.35, 0], [1.35, 2.7, 0], 0.22, bogWood);
  model.pole([0.2, 2.5, 0], [0.2, 2, 0], 0.04, rope, { sides: 4 });
  model.within(at(0.2, 0, 0, 0, 0, 0.14), () => bell(model, 1.05, 1.05));
}

export function deadTree(model: SolidModel): void {
  bough(
    model,
    [
      [0, 0, 0],
      [0.1, 1.2, 0.05],
      [-0.1, 2.4, 0],
      [0.15, 4, 0.1],
    ],
    0.3,
    bogBark,
    { tip: 0.12, sides: 7 },
  );
  for (const [k, turn] of around(5).entries()) {
    const y = 1.4 + 0.45 * k;
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    bough(
      model,
      [
        [0, y, 0],
        [0.55 * sin, y + 0.35, 0.55 * cos],
        [1.25 * sin, y + 0.3, 1.25 * cos],
        [1.6 * sin, y + 0.8, 1.6 * cos],
      ],
      0.11,
      bogBark,
    );
    streamer(model, [1.1 * sin, y + 0.3, 1.1 * cos], 0.9, 0.2, moss);
  }
  for (const turn of around(4, 0.5))
    bough(
      model,
      [
        [0.1 * Math.sin(turn), 0.4, 0.1 * Math.cos(turn)],
        [0.8 * Math.sin(turn), 0.02, 0.8 * Math.cos(turn)],
      ],
      0.15,
      bogBark,
    );
}

export function sluicePost(model: SolidModel): void {
  model.pole([0, 0, 0], [0.06, 2.4, 0], 0.17, bogWood, { taper: 0.8, sides: 7 });
  model.beam([-0.8, 2, 0], [0.9, 2.14, 0.05], 0.14, bogWood);
  model.pole([0.8, 2.1, 0], [0.86, 1, 0.05], 0.035, rope, { sides: 4 });
  model.hoop(at(0.86, 0.9, 0.05), 0.16, 0.04, 0.05, p.iron);
  model.box(at(0, 0.3, 0.2), [0.7, 0.8, 0.06], bogWood, { jitter: 0.04 });
}

export function rootWall(model: SolidModel): void {
  for (const [k, x] of spread(-1.3, 1.3, 9).entries()) {
    const [lean, height] = [model.stray(0.5), 1.3 + 0.9 * model.random()];
    bough(
      model,
      [
        [x, 0, model.stray(0.2)],
        [x + 0.5 * lean, 0.5 * height, 0.15 * (k % 2)],
        [x + lean, height, 0],
        [x + 1.5 * lean, 0.7 * height, 0.4],
      ],
      0.13,
      bogBark,
      { tip: 0.2 },
    );
  }
  for (const y of [0.4, 0.9])
    bough(
      model,
      [
        [-1.5, y, 0.05],
        [-0.3, y + 0.25, 0.18],
        [0.6, y - 0.1, 0.1],
        [1.5, y + 0.2, 0],
      ],
      0.09,
      bogBark,
      { tip: 0.5 },
    );
  for (const x of [-0.9, 0.2, 1]) streamer(model, [x, 1.3, 0.15], 0.7, 0.2, moss);
}
