// What a player bends down for: things to gather and things that quests ask for. Each of the latter has a glint.

import { at, type Triple } from '../solid/faces';
import { beddedRock, looseStones } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { crate, woodpile } from '../solid/wares';

const brightOre = p.paint('bright_ore', 0xffa860, 'Metal');
const verdigris = p.paint('verdigris', 0x4fb59a, 'Metal');
const ironbark = p.paint('ironbark', 0x7d7068, 'Bark');
const silverLeaf = p.paint('silver_leaf', 0xd5e6ea, 'Leaves');

export function ore(model: SolidModel): void {
  beddedRock(model, at(0, 0, 0, 0, 0, 0.12), [0.72, 0.62, 0.62], { bed: 0.3, narrowing: 0.4, turf: false });
  looseStones(model, [1.1, 1.1], 9, 0.3);
  for (const [k, angle] of around(9).entries()) {
    const out = k % 2 ? 0.42 : 0.2;
    const foot: Triple = [out * Math.sin(angle), 0.72 - out, out * Math.cos(angle)];
    model.turned(
      at(...foot, angle, k % 2 ? 0.9 : 0.35),
      [
        [0.11, 0],
        [0.14, 0.34],
        [0, 0.52 + 0.1 * model.random()],
      ],
      k % 4 === 3 ? verdigris : brightOre,
      { sides: 5, vary: 0.2 },
    );
  }
}

/** The work at a young tree's foot; the tree itself grows with the others. */
export function wood(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [0.58, 0],
      [0.4, 0.25],
      [0.36, 0.62],
      [0.27, 0.82],
    ],
    ironbark,
    { sides: 9, rough: 0.06, vary: 0.16 },
  );
  model.turned(
    at(0, 0.78, 0),
    [
      [0.29, 0],
      [0.26, 0.14],
      [0.31, 0.34],
    ],
    p.paleWood,
    { sides: 9, vary: 0.14 },
  );
  model.turned(
    at(0, 1.1, 0),
    [
      [0.33, 0],
      [0.3, 0.6],
      [0.12, 1.1],
    ],
    ironbark,
    { sides: 9, rough: 0.06, vary: 0.16 },
  );
  // Somebody began, and left his axe in it.
  model.box(at(0, 0.82, 0.38), [0.06, 0.24, 0.36], p.steel, { closed: true });
  model.beam([0, 0.85, 0.5], [0.12, 1.6, 0.75], 0.07, p.paleWood);
  woodpile(model, at(-0.95, 0, 0, 0.3), 3, 3, 1.2);
  for (const angle of around(11, 0.3)) {
    const out = 0.65 + 0.45 * model.random();
    model.box(at(out * Math.sin(angle), 0, out * Math.cos(angle), 3 * angle), [0.2, 0.07, 0.09], p.paleWood);
  }
}

function leafOf(model: SolidModel, turn: number, length: number, lean: number, paint: p.Paint): void {
  model.within(at(0, 0, 0, turn, lean), () => {
    const [width, bend] = [length * 0.2, length * 0.16];
    for (const side of bothSides)
      model.sheet(
        [
          [0, 0, 0],
          [side * width, length * 0.55, -0.03],
          [0, length, bend],
          [0, length * 0.55, 0],
        ],
        paint,
        side > 0 ? 1 : 0.88,
      );
  });
}

export function herb(model: SolidModel): void {
  for (const turn of around(7)) leafOf(model, turn, 0.42, 0.95, p.teal);
  for (const turn of around(3, 0.3)) leafOf(model, turn, 0.76, 0.28, silverLeaf);
  model.beam([0, 0, 0], [0, 0.55, 0], 0.03, p.leaf);
  model.turned(
    at(0, 0.5, 0),
    [
      [0, 0],
      [0.07, 0.08],
      [0, 0.2],
    ],
    p.crystal,
    { sides: 5 },
  );
}

export function reeds(model: SolidModel): void {
  for (const turn of around(9)) leafOf(model, turn, 0.6, 0.3 + model.stray(0.2), p.leaf);
  for (const angle of around(3)) {
    const [x, z] = [0.14 * Math.sin(angle), 0.14 * Math.cos(angle)];
    model.beam([x / 2, 0, z / 2], [x, 0.7, z], 0.02, p.paleLeaf);
    model.pole([x, 0.5, z], [x, 0.66, z], 0.035, p.leather, { sides: 5 });
  }
}

export function lilies(model: SolidModel): void {
  for (const [k, angle] of around(5).entries()) {
    model.turned(
      at(0.3 * Math.sin(angle), 0.01 + 0.004 * k, 0.3 * Math.cos(angle), angle),
      [
        [0.2, 0],
        [0, 0.01],
      ],
      k % 2 ? p.leaf : p.paleLeaf,
    );
  }
  for (const turn of around(6)) leafOf(model, turn, 0.17, 0.7, p.blossom);
}

export function fish(model: SolidModel): void {
  const flat = at(0, 0.17, -0.22, 0, Math.PI / 2).multiply(at(0, 0, 0).makeScale(0.45, 1, 1));
  model.turned(
    flat,
    [
      [0.03, 0],
      [0.12, 0.16],
      [0.16, 0.32],
      [0.1, 0.48],
      [0, 0.57],
    ],
    p.paleLeaf,
    { sides: 6, vary: 0.2 },
  );
  model.sheet(
    [
      [0, 0.17, -0.18],
      [0, 0.3, -0.35],
      [0, 0.04, -0.35],
    ],
    p.pumpkin,
  );
  model.sheet(
    [
      [0, 0.3, 0.2],
      [0, 0.4, 0.1],
      [0, 0.26, -0.1],
    ],
    p.pumpkin,
  );
}

function glint(model: SolidModel, foot: Triple, size: number, paint = p.glint): void {
  model.turned(
    at(...foot),
    [
      [0, 0],
      [size * 0.3, size * 0.5],
      [0, size],
    ],
    paint,
    { sides: 4, vary: 0 },
  );
}

export function supplyCrate(model: SolidModel): void {
  crate(model, at(0, 0, 0), 0.8);
  for (const turn of [0, Math.PI / 2]) model.box(at(0, 0, 0, turn), [0.2, 0.83, 0.84], p.greenRoof);
  for (const turn of around(4)) model.disc(at(0, 0, 0, turn).multiply(at(0, 0.45, 0.42)), 0.1, 0.03, p.glint, 6);
  model.turned(
    at(0, 0.83, 0),
    [
      [0.13, 0],
      [0, 0.07],
    ],
    p.glint,
    { sides: 6 },
  );
}

/** A closed eye over an open mouth, on a stone that leans in the grass. */
export function gravecallerSigil(model: SolidModel): void {
  model.lump(at(0, 0.05, -0.12), [0.34, 0.22, 0.28], p.rock);
  model.within(at(0, 0.5, 0, 0, -0.35), () => {
    model.disc(at(0, 0, -0.05), 0.38, 0.1, p.darkStone);
    model.hoop(at(0, 0, 0), 0.42, 0.06, 0.14, p.witchlight);
    for (const side of bothSides) model.beam([side * 0.2, 0.19, 0.05], [0, 0.1, 0.05], 0.04, p.witchlight);
    model.hoop(at(0, -0.13, 0.05), 0.11, 0.04, 0.03, p.witchlight, 7);
  });
}

/** Caught on a stone, one corner lifting. */
export function ledgerPage(model: SolidModel): void {
  model.lump(at(0, 0.05, 0), [0.2, 0.22, 0.2], p.rock);
  model.within(at(0, 0.17, 0.26, 0, -1.3), () => {
    model.sheet(
      [
        [-0.2, 0, 0],
        [0.2, 0, 0],
        [0.2, 0.42, 0],
        [-0.2, 0.42, 0],
      ],
      p.linen,
    );
    model.sheet(
      [
        [-0.2, 0.42, 0],
        [0.2, 0.42, 0],
        [0.16, 0.52, 0.1],
        [-0.2, 0.54, 0.02],
      ],
      p.linen,
    );
    for (const y of spread(0.07, 0.35, 5))
      model.box(at(-0.03, y, 0.004), [0.24 + model.stray(0.04), 0.018, 0.006], p.leather);
  });
  glint(model, [-0.12, 0.34, -0.1], 0.14);
}

export function grimoire(model: SolidModel): void {
  model.lump(at(0, 0.05, 0), [0.26, 0.2, 0.26], p.rock);
  model.within(at(0, 0.24, 0, 0, 0.4), () => {
    for (const y of [0, 0.13]) model.box(at(0, y, 0), [0.44, 0.035, 0.56], p.lilac, { closed: true });
    model.box(at(0.01, 0.03, 0), [0.4, 0.1, 0.52], p.bone);
    model.box(at(-0.21, 0, 0), [0.05, 0.165, 0.56], p.leather);
    model.box(at(0.19, -0.005, 0), [0.1, 0.175, 0.1], p.steel);
    model.hoop(at(0, 0.165, 0, 0, Math.PI / 2), 0.13, 0.035, 0.02, p.witchlight, 7);
    glint(model, [0, 0.14, 0], 0.16, p.witchlight);
  });
}
