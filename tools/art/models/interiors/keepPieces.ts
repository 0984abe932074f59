// What furnishes the two castles. True size.

import { bough, hornedSkull, tusk } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { coals } from '../solid/fires';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { skull } from '../solid/wares';
import { anyAshlar, oldWood } from './paints';

const basalt = p.paint('basalt', 0x4a4449, 'Stone');
const paleBasalt = p.paint('basalt_edge', 0x665c60, 'Stone');
const velvet = p.paint('velvet', 0x7a1f26, 'Cloth');

/** No flame: the game lights it. */
export function infernalBrazier(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [0.6, 0],
      [0.52, 0.14],
      [0.2, 0.26],
      [0.16, 0.7],
      [0.3, 0.86],
    ],
    basalt,
    { sides: 8 },
  );
  model.turned(
    at(0, 0.86, 0),
    [
      [0.3, 0],
      [0.66, 0.2],
      [0.74, 0.4],
      [0.64, 0.42],
      [0.5, 0.26],
      [0, 0.24],
    ],
    p.iron,
    { sides: 10 },
  );
  for (const turn of around(5)) {
    model.within(at(0, 0, 0, turn), () => {
      tusk(model, at(0, 1.02, 0.68, Math.PI / 2, 0.25), 0.58, 0.07, { paint: p.iron, sweep: 1 });
      model.lump(at(0.18, 1.14, 0.2), [0.15, 0.09, 0.15], p.ember, { rough: 0.2 });
    });
  }
}

/** A horned warden with folded wings, his hands on a sword. */
export function infernalStatue(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.4, 0.3, 1.2], basalt, { bevel: 0.06 });
  model.box(at(0, 0.28, 0), [1.14, 0.22, 0.96], paleBasalt, { bevel: 0.05 });
  model.turned(
    at(0, 0.5, 0),
    [
      [0.46, 0],
      [0.32, 0.7],
      [0.3, 1.05],
      [0.46, 1.45],
      [0.34, 1.68],
      [0.12, 1.75],
    ],
    basalt,
    { sides: 9, rough: 0.04 },
  );
  model.lump(at(0, 2.42, 0.06), [0.2, 0.26, 0.22], paleBasalt, { rough: 0.06 });
  for (const side of bothSides) {
    bough(
      model,
      [
        [0.12 * side, 2.55, 0.02],
        [0.32 * side, 2.68, -0.05],
        [0.38 * side, 2.98, 0.02],
      ],
      0.075,
      paleBasalt,
      { sides: 5 },
    );
    model.pole([0.42 * side, 1.9, 0.02], [0.1 * side, 1.45, 0.42], 0.11, paleBasalt, { taper: 0.8 });
    const wing: Triple[] = [
      [0.2 * side, 2.1, -0.3],
      [0.72 * side, 2.62, -0.42],
      [0.62 * side, 1.5, -0.46],
      [0.3 * side, 0.72, -0.36],
    ];
    model.sheet(wing, basalt, 0.9);
    model.beam([0.2 * side, 2.05, -0.3], [0.72 * side, 2.62, -0.42], 0.09, paleBasalt);
    model.beam([0.72 * side, 2.62, -0.42], [0.3 * side, 0.72, -0.38], 0.06, paleBasalt);
  }
  model.box(at(0, 0.55, 0.46), [0.11, 0.9, 0.05], p.steel, { taper: 1.1 });
  model.box(at(0, 1.42, 0.46), [0.46, 0.08, 0.09], p.gold, { closed: true });
  model.box(at(0, 1.48, 0.46), [0.08, 0.26, 0.08], p.leather);
}

export function boneThrone(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.6, 0.24, 1.5], basalt, { bevel: 0.06 });
  model.box(at(0, 0.22, 0), [1.1, 0.42, 1], paleBasalt, { bevel: 0.05 });
  model.box(at(0, 0.62, 0.05), [0.96, 0.1, 0.86], velvet, { bevel: 0.03 });
  for (const x of spread(-0.5, 0.5, 6)) {
    const height = 1.9 - 1.3 * Math.abs(x);
    bough(
      model,
      [
        [x, 0.6, -0.45],
        [1.15 * x, 0.6 + 0.6 * height, -0.55],
        [1.5 * x, 0.66 + height, -0.46],
      ],
      0.09,
      p.bone,
      { tip: 0.3 },
    );
  }
  model.box(at(0, 0.7, -0.42, 0, -0.08), [0.8, 1.1, 0.08], velvet);
  hornedSkull(model, at(0, 1.9, -0.35), 0.5);
  for (const side of bothSides) {
    model.pole([side * 0.6, 0.95, -0.4], [side * 0.62, 0.95, 0.5], 0.08, p.bone);
    model.pole([side * 0.6, 0.2, 0.42], [side * 0.62, 0.95, 0.42], 0.08, p.bone);
    skull(model, at(side * 0.62, 0.98, 0.5), 0.26);
  }
}

/** A hearth in a hood, an anvil before it. */
export function hellForge(model: SolidModel): void {
  model.box(at(0, 0, -0.35), [2.5, 0.8, 1.5], basalt, { bevel: 0.07 });
  model.box(at(0, 0.78, -0.3), [1.7, 0.06, 1], p.gloom, { jitter: 0.05 });
  for (const side of bothSides) {
    model.box(at(side * 1.05, 0.78, -0.35), [0.4, 0.85, 1.4], anyAshlar(model), { bevel: 0.05 });
    coals(model, at(side * 0.42, 0.82, -0.2), [0.42, 0.4], p.gloom);
  }
  model.box(at(0, 1.6, -0.4), [2.6, 0.24, 1.5], paleBasalt, { closed: true, bevel: 0.05 });
  model.box(at(0, 1.82, -0.5), [2, 0.8, 1.1], basalt, { taper: 0.55 });
  model.box(at(0.1, 0, 0.82), [0.4, 0.42, 0.4], p.timber);
  model.box(at(0.1, 0.42, 0.82), [0.3, 0.12, 0.26], p.iron);
  model.box(at(0.1, 0.52, 0.82), [0.72, 0.16, 0.3], p.iron, { closed: true, bevel: 0.04 });
}

export function slagCauldron(model: SolidModel): void {
  for (const turn of around(3))
    model.beam(
      [0.5 * Math.sin(turn), 0.5, 0.5 * Math.cos(turn)],
      [0.62 * Math.sin(turn), 0, 0.62 * Math.cos(turn)],
      0.13,
      p.iron,
    );
  model.turned(
    at(0, 0.25, 0),
    [
      [0, 0],
      [0.42, 0.06],
      [0.68, 0.5],
      [0.62, 0.95],
      [0.7, 1.08],
      [0.6, 1.08],
      [0.56, 0.9],
    ],
    p.iron,
    { sides: 11 },
  );
  model.turned(
    at(0, 1.16, 0),
    [
      [0.57, 0],
      [0, 0.03],
    ],
    p.ember,
    { sides: 9 },
  );
  model.beam([0.2, 1.15, 0.1], [0.62, 1.62, 0.35], 0.06, p.timber);
}

export function hangingCage(model: SolidModel): void {
  for (const y of [0, 1.9]) model.hoop(at(0, y + 0.05, 0, 0, Math.PI / 2), 0.9, 0.1, 0.1, p.iron, 12);
  model.disc(at(0, 0.04, 0, 0, -Math.PI / 2), 0.86, 0.05, p.timber, 12);
  for (const turn of around(10)) {
    const [x, z] = [0.85 * Math.sin(turn), 0.85 * Math.cos(turn)];
    model.pole([x, 0.05, z], [x, 1.95, z], 0.035, p.iron, { sides: 4 });
    model.beam([x, 1.95, z], [0, 2.45, 0], 0.05, p.iron);
  }
  model.pole([0, 2.4, 0], [0, 3, 0], 0.06, p.iron, { sides: 5 });
  skull(model, at(0.3, 0.1, 0.2, 0.8), 0.27);
  model.beam([-0.4, 0.13, 0.1], [0.1, 0.13, -0.3], 0.06, p.bone);
}

export function infernalAltar(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.7, 0.18, 1.1], basalt, { bevel: 0.05 });
  model.box(at(0, 0.16, 0), [1.2, 0.72, 0.72], paleBasalt, { taper: 0.85, bevel: 0.05 });
  model.box(at(0, 0.86, 0), [1.64, 0.2, 1.04], basalt, { closed: true, bevel: 0.05 });
  model.box(at(0, 1.05, 0), [0.5, 0.03, 1.08], velvet, { closed: true });
  model.disc(at(0, 0.5, 0.33, 0, -0.06), 0.22, 0.05, p.ember, 8);
  for (const side of bothSides) skull(model, at(side * 0.6, 1.05, 0.1, side * 0.4), 0.24);
  model.turned(
    at(0, 1.07, 0),
    [
      [0.08, 0],
      [0.03, 0.04],
      [0.12, 0.14],
      [0.1, 0.13],
      [0, 0.08],
    ],
    p.gold,
    { sides: 8 },
  );
}

export function obsidianFang(model: SolidModel): void {
  const glass = p.paint('obsidian', 0x2a2530, 'Rock');
  for (const [turn, size] of [
    [0, 1],
    [2.1, 0.5],
    [4.2, 0.42],
  ])
    model.within(
      at(size < 1 ? 0.34 * Math.sin(turn) : 0, 0, size < 1 ? 0.34 * Math.cos(turn) : 0, turn, 0.1 / size),
      () =>
        model.turned(
          at(0, 0, 0),
          [
            [0.36 * size, 0],
            [0.44 * size, 0.7 * size],
            [0.2 * size, 2 * size],
            [0, 3 * size],
          ],
          glass,
          { sides: 5 },
        ),
    );
  model.turned(
    at(0, 0.02, 0),
    [
      [0.5, 0],
      [0, 0.06],
    ],
    p.ember,
    { sides: 7 },
  );
}

/** Along z, its pile a little raised. White in the middle, so that each hall dyes its own. */
export function rug(model: SolidModel): void {
  const [ground, border] = [p.paint('rug_ground', 0xffffff, 'Cloth'), p.paint('rug_border', 0xe6b560, 'Cloth')];
  model.box(at(0, 0, 0), [4.4, 0.03, 9], ground, { jitter: 0, vary: 0 });
  model.box(at(0, 0.02, 0), [4, 0.02, 8.6], border, { jitter: 0, vary: 0 });
  model.box(at(0, 0.03, 0), [3.6, 0.02, 8.2], ground, { jitter: 0, vary: 0 });
  for (const z of spread(-2.8, 2.8, 3)) model.box(at(0, 0.04, z, Math.PI / 4), [1.1, 0.02, 1.1], border, { jitter: 0 });
  for (const z of bothSides)
    for (const x of spread(-2.1, 2.1, 15)) model.box(at(x, 0, 4.6 * z), [0.08, 0.02, 0.26], border, { jitter: 0 });
}

export function bookcase(model: SolidModel): void {
  const bindings = [0x7a2e2a, 0x2f4d6b, 0x46603a, 0x8a6a34, 0x4f3a5e].map((hex, k) =>
    p.paint(`binding_${k}`, hex, 'Cloth'),
  );
  model.box(at(0, 0, -0.2), [2.2, 2.8, 0.12], oldWood, { bevel: 0 });
  for (const x of [-1.1, 0, 1.1]) model.box(at(x, 0, 0), [0.1, 2.85, 0.5], p.timber, { bevel: 0.02 });
  for (const y of spread(0.05, 2.78, 5)) model.box(at(0, y, 0), [2.2, 0.08, 0.5], p.timber, { closed: true });
  for (const y of spread(0.13, 2.18, 4))
    for (const bay of [-1.02, 0.08])
      for (let x = bay; x < bay + 0.86; ) {
        const width = 0.08 + 0.09 * model.random();
        if (model.random() < 0.88)
          model.box(
            at(x + width / 2, y, 0.02, 0, 0, model.stray(0.05)),
            [width, 0.36 + 0.14 * model.random(), 0.34],
            model.pick(bindings),
            {
              bevel: 0,
            },
          );
        x += width + 0.01;
      }
}

/** Four posts and a canopy; its head at -z. The cloth is dyed by the hall. */
export function greatBed(model: SolidModel): void {
  const cloth = p.paint('bed_cloth', 0xd8d2c6, 'Cloth');
  model.box(at(0, 0, 0), [2.3, 0.45, 2.9], p.oak, { bevel: 0.04 });
  model.box(at(0, 0.44, 0), [2.1, 0.26, 2.7], p.linen, { bevel: 0.09 });
  model.box(at(0, 0.5, 0.35), [2.22, 0.26, 2.1], cloth, { bevel: 0.08 });
  for (const x of bothSides) {
    model.lump(at(0.5 * x, 0.8, -1.05), [0.42, 0.14, 0.26], p.linen, { rough: 0.04 });
    for (const z of bothSides) model.pole([1.1 * x, 0, 1.4 * z], [1.1 * x, 2.7, 1.4 * z], 0.08, p.oak);
    model.sheet(
      [
        [1.08 * x, 0.6, -1.4],
        [1.12 * x, 0.6, -0.85],
        [1.08 * x, 2.66, -0.6],
        [1.08 * x, 2.66, -1.4],
      ],
      cloth,
    );
  }
  model.box(at(0, 0.4, -1.42), [2.2, 1.2, 0.1], p.oak, { bevel: 0.03 });
  model.box(at(0, 2.6, 0), [2.4, 0.26, 3], cloth, { closed: true, bevel: 0.03 });
}

/** Set for six. */
export function diningTable(model: SolidModel): void {
  model.box(at(0, 0.78, 0), [3.4, 0.12, 1.5], p.oak, { closed: true, bevel: 0.03 });
  for (const x of bothSides) {
    model.box(at(1.3 * x, 0, 0), [0.2, 0.8, 1.1], p.timber);
    model.box(at(1.3 * x, 0, 0), [0.3, 0.14, 1.4], p.timber);
  }
  model.box(at(0, 0.89, 0), [3.44, 0.02, 0.6], p.linen, { closed: true });
  for (const x of [-1.1, 0, 1.1])
    for (const z of bothSides) {
      model.disc(at(x, 0.9, 0.45 * z, 0, -Math.PI / 2), 0.18, 0.03, p.steel, 9);
      model.box(at(x, 0, 1.15 * z), [0.5, 0.5, 0.46], p.oak, { bevel: 0.03 });
      model.box(at(x, 0.48, 1.35 * z), [0.5, 0.8, 0.08], p.oak, { bevel: 0.02 });
    }
  model.turned(
    at(0, 0.9, 0),
    [
      [0.1, 0],
      [0.05, 0.08],
      [0.3, 0.2],
      [0.28, 0.22],
      [0, 0.18],
    ],
    p.gold,
    { sides: 9 },
  );
  for (const turn of around(5))
    model.lump(
      at(0.15 * Math.sin(turn), 1.17, 0.15 * Math.cos(turn)),
      [0.08, 0.08, 0.08],
      model.pick([p.pumpkin, p.blossom, p.paleLeaf]),
      { rough: 0 },
    );
}
