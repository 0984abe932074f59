// The village ground of the ball game. Pieces face the pitch, which lies toward +z.

import type { Matrix4 } from 'three';
import { SOWFIELD } from '../../../../src/game/content/contests/sowfield';
import type { ArtRow } from '../../pipeline/artRow';
import { fourCorners } from '../solid/block';
import * as crops from '../solid/crops';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { type PackedModel, packRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barrel, lantern } from '../solid/wares';
import { hayBales } from '../village/ridingSchool';

const cream = p.paint('cream_paint', 0xece2c6, 'Wood');
const white = p.paint('white_paint', 0xf6f0e2, 'Wood');
const ochre = p.paint('ochre_paint', 0xd0952e, 'Wood');
const barley = p.paint('barley', 0xdcb24e, 'Leaves');
const BOARD = 4; // yards; the stands' bays are as wide

const { steps, boards, mouth, goalDepth, crossbar, plinth, entrance } = SOWFIELD;

/** One length of the low wall round the pitch, painted on the side of the players. */
function board(paint: p.Paint) {
  return (model: SolidModel): void => {
    const top = boards.height - 0.1;
    for (const [k, y] of spread(0.06, top - 0.31, 3).entries())
      model.box(at(0, y, 0.02), [BOARD - 0.04, 0.31, 0.09], paint, { vary: 0.1, bevel: 0.02, jitter: k * 0.004 });
    for (const x of [-1, 1]) model.box(at(x, 0, -0.1), [0.18, top, 0.16], p.timber);
    for (const x of [-1, 1]) model.beam([x, top - 0.12, -0.12], [x, 0, -0.62], 0.11, p.timber);
    model.box(at(0, top, 0), [BOARD + 0.02, 0.1, 0.26], ochre, { closed: true });
  };
}

/** Three steps that one can walk up, and a rail behind the last. */
function standBay(model: SolidModel): void {
  const { count, depth, rise } = steps;
  for (let step = 0; step < count; step++) {
    const [front, top] = [-depth * step, rise * (step + 1)];
    model.box(at(0, rise * step, front - 0.05), [BOARD, rise - 0.07, 0.08], step % 2 ? white : p.townBlue, {
      bevel: 0,
    });
    for (const [k, z] of spread(front - 0.25, front - depth + 0.25, 4).entries())
      model.box(at(0, top - 0.08, z), [BOARD - 0.02, 0.08, 0.48], k === 0 ? p.paleWood : p.oak, {
        vary: 0.16,
        bevel: 0.015,
      });
  }
  const [back, floor] = [-depth * count, rise * count];
  // Slender, since whoever stands here is watched, and watches, from behind it.
  model.beam([-BOARD / 2, 0, back], [-BOARD / 2, floor + 1.1, back], 0.12, p.timber);
  for (const [y, thick] of [
    [0.55, 0.05],
    [1.05, 0.09],
  ])
    model.beam([-BOARD / 2, floor + y, back], [BOARD / 2, floor + y, back], thick, p.oak);
  model.box(at(0, 0, back + 0.06), [BOARD, floor - 0.1, 0.08], p.timber, { bevel: 0 });
}

/** Closes a bank at its side, which lies toward +x. */
function standEnd(model: SolidModel): void {
  const { count, depth, rise } = steps;
  for (let step = 0; step < count; step++) {
    const middle = -depth * (step + 0.5);
    for (const z of spread(middle - 0.75, middle + 0.75, 4))
      model.box(at(0, 0, z), [0.08, rise * (step + 1) - 0.04, 0.48], p.oak, { vary: 0.18 });
    model.box(at(0.02, rise * (step + 1) - 0.12, middle), [0.12, 0.14, depth], ochre, { closed: true });
  }
  const [back, floor] = [-depth * count, rise * count];
  model.beam([0, 0, back], [0, floor + 1.2, back], 0.2, p.timber);
  model.beam([0, 0, back + depth], [0, floor + 1.05, back + depth], 0.16, p.timber);
  for (const y of [0.52, 1.02]) model.beam([0, floor + y, back], [0, floor + y, back + depth], 0.1, p.oak);
}

/** Its net is hung by the game. */
function goal(model: SolidModel): void {
  const half = (mouth.maxZ - mouth.minZ) / 2;
  const [thick, low] = [0.17, 1.7];
  model.pole([-half - thick, crossbar + thick, 0], [half + thick, crossbar + thick, 0], thick, white, { sides: 8 });
  for (const side of bothSides) {
    const x = side * half;
    model.pole([x, 0, 0], [x, crossbar + thick, 0], thick, white, { sides: 8 });
    model.pole([x, 0.3, 0], [x, 0.75, 0], thick + 0.025, p.townBlue, { sides: 8 });
    model.box(at(x, 0, 0), [0.5, 0.16, 0.5], p.oak);
    model.lump(at(x, crossbar + 0.5, 0), [0.17, 0.17, 0.17], p.gold, { rough: 0 });
    model.pole([x, 0, -goalDepth], [x, low, -goalDepth], 0.09, p.paleWood);
    model.pole([x, crossbar, 0], [x, low, -goalDepth], 0.07, p.paleWood);
    model.pole([x, 0.07, 0], [x, 0.07, -goalDepth], 0.06, p.paleWood);
    model.beam([x, low - 0.1, -goalDepth], [x, 0, -goalDepth - 0.85], 0.1, p.timber);
  }
  for (const y of [0.07, low]) model.pole([-half, y, -goalDepth], [half, y, -goalDepth], 0.07, p.paleWood);
}

const sheaf = (model: SolidModel, place: Matrix4, height: number): void =>
  crops.sheaf(model, place, { height, radius: 0.27 * height, stalks: [barley, p.straw], cord: p.redCloth, count: 20 });

/** Two posts under a roof of their own, with room for the sign that is painted by the game. */
function gate(model: SolidModel): void {
  const x = entrance.halfW + 0.5;
  for (const side of bothSides) {
    model.box(at(side * x, 0, 0), [0.85, 0.55, 0.85], p.stone, { taper: 0.9 });
    model.beam([side * x, 0.4, 0], [side * x, 4.05, 0], 0.36, p.timber);
    model.beam([side * x, 3, 0], [side * (x - 1.1), 3.95, 0], 0.18, p.oak);
    sheaf(model, at(side * (x + 0.15), 0.5, 0.5), 1.3);
    sheaf(model, at(side * (x + 0.1), 0.5, -0.5), 1.2);
    model.beam([side * (x - 0.62), 3.95, 0], [side * (x - 0.62), 3.5, 0], 0.05, p.iron);
    lantern(model, at(side * (x - 0.62), 2.95, 0), 0.85);
    model.socket(`Lamp${side}`, [side * (x - 0.62), 3.15, 0]);
  }
  model.beam([-x - 0.5, 4.05, 0], [x + 0.5, 4.05, 0], 0.34, p.timber);
  const [run, eaves, ridge, length] = [0.95, 5.5, 6.2, 2.1];
  for (const side of bothSides) {
    model.beam([side * 1.95, 4.1, 0], [side * 1.95, eaves + 0.3, 0], 0.2, p.oak);
    for (let row = 0; row < 3; row++) {
      const [low, high] = [row / 3, (row + 1.25) / 3];
      for (const middle of spread(-length, length, 8)) {
        const lift = 0.035 * (1 - row / 3) + model.stray(0.012);
        const corner = (along: number, up: number): Triple => [
          middle + along * 0.31,
          eaves + (ridge - eaves) * Math.min(1, up) + 0.08 + lift,
          side * run * (1 - Math.min(1, up)),
        ];
        const shingle = [corner(-side, low), corner(side, low), corner(side, high), corner(-side, high)];
        model.sheet(shingle, p.blueRoof, 1 + model.stray(0.14));
      }
    }
  }
  model.beam([-length - 0.35, ridge + 0.1, 0], [length + 0.35, ridge + 0.1, 0], 0.15, ochre);
  for (const y of [4.22, 5.42]) model.box(at(0, y, 0), [3.75, 0.1, 0.16], p.gold, { closed: true });
}

/** The prize, on its stone. */
function cup(model: SolidModel): void {
  const { r, height } = plinth;
  model.turned(
    at(0, 0, 0),
    [
      [r, 0],
      [r, 0.2],
      [0.78 * r, 0.26],
      [0.7 * r, 0.95],
      [0.82 * r, 1.02],
      [0.82 * r, 1.14],
      [0, 1.14],
    ],
    p.stone,
    { sides: 8, rough: 0.02, vary: 0.1 },
  );
  for (const angle of around(4, 0.5))
    model.within(at(0, 0.45, 0, angle), () => model.disc(at(0, 0.15, 0.64 * r), 0.17, 0.04, p.gold, 8));
  const [foot, rim] = [1.14, height - 0.02];
  model.turned(
    at(0, 0, 0),
    [
      [0.26, foot],
      [0.4, rim],
      [0.44, rim],
      [0.44, rim + 0.05],
      [0.37, rim + 0.05],
      [0.3, foot + 0.12],
      [0, foot + 0.12],
    ],
    p.copper,
    { sides: 12, vary: 0.04 },
  );
  for (const y of [0.18, 0.44]) {
    const reach = 0.29 + 0.2 * y;
    model.turned(
      at(0, foot + y, 0),
      [
        [reach, 0],
        [reach + 0.03, 0.06],
      ],
      p.gold,
      { sides: 12 },
    );
  }
  const handle = spread(0, Math.PI, 7).map(
    (angle): Triple => [0.42 * Math.cos(angle), rim + 0.42 * Math.sin(angle), 0],
  );
  for (let k = 1; k < handle.length; k++) model.pole(handle[k - 1], handle[k], 0.03, p.iron, { sides: 5 });
  for (const side of bothSides) sheaf(model, at(side * 0.62, 1.1, 0, 0, 0, -0.35 * side), 0.5);
}

/** Carries bunting at its head and a lantern on an arm toward the pitch. */
function lampPole(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.5, 0.24, 0.5], p.stone);
  model.pole([0, 0.1, 0], [0, 5.2, 0], 0.12, p.timber, { taper: 0.7 });
  for (const [k, y] of spread(0.9, 4.5, 5).entries())
    model.turned(
      at(0, y, 0),
      [
        [0.13 - 0.007 * k, 0],
        [0.13 - 0.007 * k, 0.3],
      ],
      k % 2 ? p.townBlue : white,
      { sides: 6 },
    );
  model.beam([0, 4.15, 0], [0, 4.3, 0.85], 0.08, p.iron);
  model.beam([0, 3.6, 0], [0, 4.22, 0.55], 0.06, p.iron);
  lantern(model, at(0, 3.5, 0.8), 0.95);
  model.socket('Lamp', [0, 3.75, 0.8]);
  model.lump(at(0, 5.28, 0), [0.15, 0.15, 0.15], p.gold, { rough: 0 });
}

function flagpole(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.9, 0.35, 0.9], p.stone, { taper: 0.85 });
  model.pole([0, 0.2, 0], [0, 8.6, 0], 0.13, white, { taper: 0.6, sides: 8 });
  for (const y of [0.35, 6.15, 8.25])
    model.turned(
      at(0, y, 0),
      [
        [0.16, 0],
        [0.16, 0.1],
      ],
      p.gold,
      { sides: 8 },
    );
  model.lump(at(0, 8.72, 0), [0.2, 0.2, 0.2], p.gold, { rough: 0 });
}

function barrels(model: SolidModel): void {
  barrel(model, at(-0.55, 0, 0), 1.05);
  barrel(model, at(0.45, 0, 0.15, 1), 0.95);
  barrel(model, at(0, 0, -0.75, 2), 1);
  for (const [x, z, size] of [
    [0.9, -0.6, 0.3],
    [1.05, 0.6, 0.24],
    [-1.05, 0.65, 0.28],
  ]) {
    model.lump(at(x, 0.75 * size, z), [size, 0.78 * size, size], p.pumpkin, { rough: 0.06, vary: 0.12 });
    model.pole([x, 1.4 * size, z], [x + 0.05, 1.8 * size, z], 0.03, p.leaf, { sides: 4 });
  }
}

const skin = p.paint('skin', 0xd8a27a, 'Cloth');
const brownSkin = p.paint('brown_skin', 0x8d5b3c, 'Cloth');
const hair = p.paint('hair', 0x4a3020, 'Leaves');

interface Fan {
  tunic: p.Paint;
  skin?: p.Paint;
  hat?: p.Paint;
  /** How high his hands are: 1 is over his head. */
  arms: number;
  /** Waves a little flag. */
  flag?: p.Paint;
}

/** Somebody in the stands, on his feet. He is only ever seen from some way off. */
const fan =
  ({ tunic, skin: face = skin, hat, arms, flag }: Fan) =>
  (model: SolidModel): void => {
    for (const side of bothSides) {
      model.box(at(side * 0.1, 0, 0), [0.15, 0.62, 0.18], p.leather, { taper: 1.2 });
      const [shoulder, hand]: Triple[] = [
        [side * 0.24, 1.26, 0],
        [side * (0.36 - 0.1 * arms), 0.86 + 1.02 * arms, 0.26 - 0.14 * arms],
      ];
      model.pole(shoulder, hand, 0.065, tunic, { taper: 0.8, sides: 5 });
      model.lump(at(...hand), [0.07, 0.07, 0.07], face, { rough: 0 });
      if (!flag || side < 0) continue;
      const tip: Triple = [hand[0] + 0.06, hand[1] + 0.62, hand[2]];
      model.pole([hand[0], hand[1] - 0.1, hand[2]], tip, 0.015, p.paleWood, { sides: 4 });
      model.sheet(
        [[tip[0], tip[1] - 0.26, tip[2]], [tip[0] + 0.4, tip[1] - 0.2, tip[2]], [tip[0] + 0.38, tip[1], tip[2]], tip],
        flag,
      );
    }
    lathe(model, at(0, 0.5, 0), [0.25, 0, 0.2, 0.32, 0.25, 0.7, 0.12, 0.88, 0, 0.9], tunic, 7);
    model.lump(at(0, 1.55, 0.01), [0.14, 0.17, 0.15], face, { rough: 0.03 });
    if (hat) lathe(model, at(0, 1.62, 0), [0.3, 0, 0.15, 0.04, 0.13, 0.16, 0, 0.18], hat, 8);
    else model.lump(at(0, 1.63, -0.03), [0.16, 0.13, 0.16], hair, { rough: 0.1 });
  };

/** Where the sides rest between halves: a long bench, a bucket and a spare ball's crate. */
function bench(model: SolidModel): void {
  for (const z of [-0.12, 0.12]) model.box(at(0, 0.46, z), [3, 0.07, 0.21], p.paleWood, { vary: 0.12, closed: true });
  for (const x of [-1.25, 0, 1.25])
    for (const [, z] of fourCorners.slice(0, 3)) model.beam([x, 0, 0.2 * z], [x, 0.46, 0.1 * z], 0.09, p.timber);
  model.turned(
    at(1.9, 0, 0),
    [
      [0.2, 0],
      [0.28, 0.42],
      [0.24, 0.42],
      [0.2, 0.3],
      [0, 0.3],
    ],
    p.oak,
    { sides: 8 },
  );
}

const kit = {
  board_blue: board(p.townBlue),
  board_cream: board(cream),
  board_green: board(p.greenRoof),
  stand_bay: standBay,
  stand_end: standEnd,
  goal,
  gate,
  cup,
  lamp_pole: lampPole,
  flagpole,
  bales: hayBales,
  barrels,
  bench,
  fan_cheering: fan({ tunic: p.redCloth, hat: p.straw, arms: 1 }),
  fan_clapping: fan({ tunic: p.townBlue, arms: 0.45 }),
  fan_waving: fan({ tunic: p.saffron, skin: brownSkin, arms: 0.9, flag: p.teal }),
  fan_watching: fan({ tunic: p.greenRoof, skin: brownSkin, hat: p.sacking, arms: 0.05 }),
  fan_flag: fan({ tunic: p.linen, hat: p.redCloth, arms: 0.75, flag: p.redCloth }),
  fan_calm: fan({ tunic: p.lilac, arms: 0.2 }),
};
export type SowfieldPiece = keyof typeof kit;

export const rows: ArtRow[] = [
  packRow(
    '/models/sowfield/kit.glb',
    2,
    Object.fromEntries(
      Object.entries(kit).map(([name, build]): [string, PackedModel] => [name, { build, town: true }]),
    ),
  ),
];
