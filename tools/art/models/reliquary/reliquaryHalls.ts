// What sets the rooms of the Collapsed Reliquary apart: the dead on their shelves, the bells, the saints without faces.

import type { ArtRow } from '../../pipeline/artRow';
import { goldenHands } from '../delves/goldenHands';
import { anyAshlar, anyFlag, coldFlag, darkWood, joint, oldWood } from '../interiors/paints';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { packRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { bellAt, bones, candle, marble, marbleShade, oldBone, smallSkull } from './parts';
import { piers } from './piers';

const dust = p.paint('ossuary_dust', 0xb9a886, 'Plaster');

/** A bay of a charnel wall: four shelves of the dead, and candles for those who ask them something. Looks to +z. */
function charnelBay(model: SolidModel): void {
  const [half, top] = [1.9, 3.5];
  model.box(at(0, 0, -0.3), [2 * half, top, 0.2], joint, { bevel: 0 });
  for (const side of bothSides)
    model.box(at(side * (half - 0.16), 0, 0), [0.34, top, 0.72], anyAshlar(model), { bevel: 0.05 });
  model.box(at(0, top, 0), [2 * half + 0.24, 0.3, 0.86], anyFlag(model), { bevel: 0.06, closed: true });
  model.box(at(0, top + 0.28, -0.05), [2 * half - 0.5, 0.22, 0.6], anyAshlar(model), { taper: 0.75, bevel: 0.05 });
  for (const [shelf, y] of [0, 0.82, 1.64, 2.46].entries()) {
    model.box(at(0, y, 0), [2 * half - 0.6, 0.14, 0.7], anyFlag(model), { bevel: 0.03, closed: true });
    for (const x of spread(-half + 0.58, half - 0.58, 7)) {
      if (model.random() < 0.1) continue;
      // Between two rows of skulls lie the long bones, their ends outward.
      if (shelf % 2)
        for (const rise of [0.2, 0.36, 0.52])
          model.lump(
            at(x + model.stray(0.05), y + rise, 0.2),
            [0.14, 0.085, 0.1 + 0.06 * model.random()],
            model.pick(bones),
            { rough: 0.1 },
          );
      else smallSkull(model, x + model.stray(0.04), y + 0.13, 0.06 + model.stray(0.05), 0.42);
    }
  }
  for (const x of [-1.2, -1, 1.1]) candle(model, x + model.stray(0.08), 0.14, 0.42, 0.14 + 0.16 * model.random());
}

function boneHeap(model: SolidModel): void {
  model.lump(at(0, 0, 0), [0.95, 0.3, 0.85], dust, { rough: 0.12 });
  for (const [k, turn] of around(16).entries()) {
    const out = 0.2 + 0.65 * model.random();
    const lean: Triple = [0.5 * model.stray(1), 0.14 + 0.2 * model.random(), 0.5 * model.stray(1)];
    const [x, z] = [out * Math.sin(turn), out * Math.cos(turn)];
    bough(
      model,
      [
        [x - lean[0], 0.24 - 0.16 * out + 0.02 * (k % 3), z - lean[2]],
        [x + lean[0], 0.3 + lean[1] - 0.2 * out, z + lean[2]],
      ],
      0.045,
      model.pick(bones),
      { tip: 0.9, sides: 4 },
    );
  }
  for (const [x, y, z] of [
    [0, 0.32, 0.1],
    [-0.5, 0.14, 0.45],
    [0.55, 0.12, 0.35],
    [0.2, 0.16, -0.6],
    [-0.55, 0.12, -0.35],
  ])
    smallSkull(model, x, y, z, 0.4);
}

/** Hangs in a frame that was meant to be carried. */
function bellStand(model: SolidModel): void {
  for (const side of bothSides) {
    for (const lean of bothSides)
      model.beam([1.35 * side, 0, 0.75 * lean], [1.2 * side, 3.3, 0.12 * lean], 0.24, lean > 0 ? oldWood : darkWood);
    model.beam([1.3 * side, 1, -0.55], [1.3 * side, 1, 0.55], 0.16, darkWood);
  }
  model.beam([-1.5, 3.25, 0], [1.5, 3.25, 0], 0.3, darkWood);
  model.hoop(at(0, 3, 0), 0.2, 0.06, 0.4, p.iron);
  bellAt(model, 1.25, 1.7);
  model.pole([0.9, 3.1, 0.12], [0.95, 0.5, 0.5], 0.035, p.sacking, { sides: 4 });
}

/** From the dark above; its mouth is where it is placed. */
function bellHung(model: SolidModel): void {
  bellAt(model, 0, 2);
  model.box(at(0, 1.96, 0), [1.5, 0.3, 0.34], darkWood, { closed: true, bevel: 0.04 });
  for (const side of bothSides) model.pole([0.55 * side, 2.2, 0], [0.5 * side, 5, 0], 0.05, p.iron);
}

function bellFallen(model: SolidModel): void {
  model.lump(at(0, 0, 0), [0.9, 0.14, 0.8], dust, { rough: 0.12 });
  model.within(at(-0.1, 0.5, 0, 0.4, 0, 1.25), () => bellAt(model, -0.45, 1.05));
  for (const [x, z] of [
    [0.6, 0.4],
    [-0.5, -0.55],
    [0.3, -0.6],
  ])
    model.box(at(x, 0, z, 3 * model.random()), [0.34, 0.2, 0.26], anyAshlar(model), { jitter: 0.05 });
}

function plinth(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.5, 0.22, 1.3], anyFlag(model), { bevel: 0.05 });
  model.box(at(0, 0.2, 0), [1.2, 0.62, 1], anyAshlar(model), { bevel: 0.05 });
  model.box(at(0, 0.8, 0), [1.38, 0.16, 1.18], coldFlag, { bevel: 0.04, closed: true });
}

/** Robed, with folded hands, and nobody can say who it was. */
function saint(model: SolidModel): void {
  plinth(model);
  model.turned(
    at(0, 0.94, 0),
    [
      [0.5, 0],
      [0.4, 0.5],
      [0.34, 1.15],
      [0.4, 1.6],
      [0.36, 1.95],
      [0.15, 2.1],
    ],
    marble,
    { sides: 10, rough: 0.07 },
  );
  for (const side of bothSides) {
    bough(
      model,
      [
        [0.38 * side, 2.75, 0],
        [0.44 * side, 2.2, 0.14],
        [0.06 * side, 2.25, 0.42],
      ],
      0.13,
      marbleShade,
      { tip: 0.6, sides: 6 },
    );
    model.box(at(0.3 * side, 0.94, 0.32), [0.12, 1.3, 0.1], marbleShade, { taper: 0.6, jitter: 0.02 });
  }
  // The neck broke off at a slant.
  model.box(at(0, 3, 0, 0.3, 0.35), [0.2, 0.16, 0.2], marbleShade, { jitter: 0.05 });
  for (const x of [-0.5, 0.44]) candle(model, x, 0.95, 0.45, 0.16 + 0.1 * model.random());
}

function saintFeet(model: SolidModel): void {
  plinth(model);
  for (const side of bothSides) {
    model.box(at(0.2 * side, 0.95, 0.16), [0.2, 0.14, 0.42], marble, { bevel: 0.05, taper: 0.8 });
    model.turned(
      at(0.2 * side, 0.98, 0.02),
      [
        [0.12, 0],
        [0.1, side > 0 ? 0.46 : 0.28],
        [0, side > 0 ? 0.4 : 0.32],
      ],
      marbleShade,
      { sides: 7, rough: 0.12 },
    );
  }
  model.box(at(-0.3, 0.95, -0.34, 0.4), [0.36, 0.3, 0.24], marbleShade, { jitter: 0.08 });
  candle(model, 0.46, 0.95, 0.42, 0.2);
}

/** Larger than a man's, and its nose is gone. */
function saintHead(model: SolidModel): void {
  model.lump(at(0, 0, 0), [0.85, 0.12, 0.8], dust, { rough: 0.12 });
  model.within(at(0, 0.08, 0, 0.5, -0.35, 0.5), () => {
    model.lump(at(0, 0.5, 0), [0.5, 0.62, 0.56], marble, { rough: 0.05 });
    model.lump(at(0, 0.62, -0.14), [0.58, 0.62, 0.56], marbleShade, { rough: 0.08 });
    for (const side of bothSides) {
      model.lump(at(0.2 * side, 0.58, 0.46), [0.11, 0.05, 0.05], marbleShade, { rough: 0.04 });
      model.box(at(0.2 * side, 0.66, 0.44), [0.26, 0.06, 0.12], marble, { closed: true });
    }
    model.box(at(0, 0.24, 0.46), [0.22, 0.045, 0.08], marbleShade, { closed: true });
    model.box(at(0, 0.36, 0.48), [0.12, 0.2, 0.08], marbleShade, { jitter: 0.04 });
  });
  for (const [x, z] of [
    [0.62, -0.4],
    [-0.66, 0.3],
    [-0.4, -0.6],
  ])
    model.box(at(x, 0, z, 3 * model.random()), [0.3, 0.18, 0.24], marbleShade, { jitter: 0.06 });
}

/** Where the Deacon's choir stood, and in part still does. Looks to +z. */
function choirStall(model: SolidModel): void {
  model.box(at(0, 0, 0), [3.8, 0.24, 1], darkWood, { bevel: 0.03 });
  model.box(at(0, 0.22, -0.42), [3.8, 2.3, 0.14], oldWood, { bevel: 0.02 });
  model.box(at(0, 2.5, -0.28), [4, 0.16, 0.62], darkWood, { bevel: 0.03, closed: true });
  for (const x of spread(-1.85, 1.85, 4)) {
    model.box(at(x, 0.22, -0.08), [0.12, 1.25, 0.72], darkWood, { bevel: 0.02 });
    model.box(at(x, 1.45, -0.2), [0.12, 1.1, 0.5], oldWood, { taper: 0.7 });
    model.lump(at(x, 1.5, 0.24), [0.09, 0.1, 0.1], darkWood, { rough: 0.04 });
  }
  for (const x of [-1.23, 0, 1.23]) {
    model.box(at(x, 0.62, -0.1), [1, 0.08, 0.56], oldWood, { closed: true });
    model.disc(at(x, 1.95, -0.35), 0.22, 0.04, p.gold, 8);
  }
  smallSkull(model, 0.1, 0.7, 0, 0.4);
  for (const x of [-1.7, 1.65]) candle(model, x, 2.64, -0.2, 0.2);
}

/** What fell when the roof came down, with a lamp that somebody has set on it since. */
function rubbleHeap(model: SolidModel): void {
  model.lump(at(0, 0, 0), [1, 0.22, 0.9], dust, { rough: 0.14 });
  for (const [k, turn] of around(9).entries()) {
    const out = 0.15 + 0.55 * model.random();
    const size = 0.32 + 0.26 * model.random();
    model.box(
      at(out * Math.sin(turn), 0.06 * (k % 3), out * Math.cos(turn), 3 * model.random(), model.stray(0.4), 0),
      [1.3 * size, size, 0.9 * size],
      anyAshlar(model),
      { jitter: 0.07 },
    );
  }
  model.box(at(0.05, 0.42, 0, 0.6, 0.15, 0.1), [0.62, 0.36, 0.5], anyFlag(model), { jitter: 0.05 });
  candle(model, 0.1, 0.8, 0.05, 0.18);
  candle(model, -0.1, 0.78, -0.05, 0.1);
}

/** Of ribs and thigh bones, on a chain. Placed by its hoop. */
function boneChandelier(model: SolidModel): void {
  for (const turn of around(10)) {
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    const next = turn + 0.63;
    bough(
      model,
      [
        [1.3 * sin, 0.1, 1.3 * cos],
        [1.3 * Math.sin(next), 0.1, 1.3 * Math.cos(next)],
      ],
      0.07,
      model.pick(bones),
      { tip: 1, sides: 4 },
    );
    candle(model, 1.3 * sin, 0.16, 1.3 * cos, 0.16);
    bough(
      model,
      [
        [1.25 * sin, 0.14, 1.25 * cos],
        [0.7 * sin, 0.9, 0.7 * cos],
        [0.1 * sin, 1.5, 0.1 * cos],
      ],
      0.05,
      oldBone,
      { tip: 0.6, sides: 4 },
    );
  }
  smallSkull(model, 0, 0.9, 0, 0.5);
  model.pole([0, 1.4, 0], [0, 4.5, 0], 0.05, p.iron);
}

export const reliquaryPieces = {
  charnel_bay: charnelBay,
  bone_heap: boneHeap,
  bell_stand: bellStand,
  bell_hung: bellHung,
  bell_fallen: bellFallen,
  saint,
  saint_feet: saintFeet,
  saint_head: saintHead,
  choir_stall: choirStall,
  rubble_heap: rubbleHeap,
  bone_chandelier: boneChandelier,
  ...goldenHands,
  ...piers,
};

export const rows: ArtRow[] = [
  packRow(
    '/models/dungeon/reliquary.glb',
    3,
    Object.fromEntries(Object.entries(reliquaryPieces).map(([name, build]) => [name, { build }])),
  ),
];
