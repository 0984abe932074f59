// Where the crafts are plied. The working side looks to +z.

import { fourCorners } from '../solid/block';
import { at } from '../solid/faces';
import { coals } from '../solid/fires';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { gear, pot } from '../solid/wares';

export function forge(model: SolidModel): void {
  model.turned(
    at(-0.25, 0, 0.38),
    [
      [0.36, 0],
      [0.3, 0.5],
      [0, 0.5],
    ],
    p.bark,
    { rough: 0.06 },
  );
  // This frame sits on the top of the stump, at 0.5, with the same x and z. Move the two together.
  model.within(at(-0.25, 0.5, 0.38), () => {
    model.box(at(0, 0, 0), [0.46, 0.24, 0.3], p.iron, { taper: 0.5 });
    model.box(at(0, 0.22, 0), [0.58, 0.17, 0.26], p.steel, { closed: true });
    model.pole([-0.28, 0.31, 0], [-0.6, 0.36, 0], 0.09, p.steel, { taper: 0.1 });
    // The glowing bar lies on the steel block, whose top is at 0.22 + 0.17 = 0.39.
    model.box(at(0.05, 0.39, 0, 0.4), [0.36, 0.03, 0.07], p.ember);
  });
  // The hearth is stacked with small overlaps so that no gap shows: the coals sink 0.02 into the
  // block, and the hood starts at 1.25, below the 1.3 where the back stone ends.
  model.within(at(0.15, 0, -0.35), () => {
    model.box(at(0, 0, 0), [1.15, 0.72, 0.7], p.darkStone, { bevel: 0.07 });
    coals(model, at(0, 0.7, 0.1), [0.42, 0.2], p.darkStone);
    model.box(at(0, 0.7, -0.25), [1.1, 0.6, 0.22], p.greyStone);
    model.box(at(0, 1.25, -0.08), [1.15, 0.55, 0.62], p.iron, { taper: 0.35, closed: true });
  });
  model.lump(at(0.62, 0.42, 0.25, 0.3, 0.3), [0.22, 0.14, 0.36], p.leather);
  model.beam([0.62, 0, 0.25], [0.62, 0.4, 0.25], 0.12);
  model.beam([0.62, 0.55, 0.1], [0.7, 0.75, 0.72], 0.06, p.oak);
}

export function kitchens(model: SolidModel): void {
  for (const angle of around(9))
    model.lump(at(0.55 * Math.sin(angle), 0.1, 0.55 * Math.cos(angle), angle), [0.21, 0.16, 0.15], model.anyStone(0.5));
  coals(model, at(0, 0.06, 0), [0.34, 0.34], p.darkStone);
  // Pairs of radius and height, from the middle of the base outward and up to the lip, which ends
  // at 0.32 + 0.56 = 0.88.
  model.turned(
    at(0, 0.32, 0),
    [
      [0, 0],
      [0.28, 0.03],
      [0.42, 0.26],
      [0.35, 0.5],
      [0.41, 0.56],
      [0.33, 0.56],
    ],
    p.iron,
    { sides: 10 },
  );
  // The surface of the stew. At 0.83 the pot is about 0.36 wide from its middle, so the disc meets
  // the wall; a change to the pot's profile has to be followed here.
  model.turned(
    at(0, 0.83, 0),
    [
      [0.36, 0],
      [0, 0.02],
    ],
    p.pumpkin,
    { sides: 10 },
  );
  model.beam([0.1, 0.8, 0.05], [0.32, 1.2, 0.25], 0.045, p.paleWood);
  model.beam([-0.82, 1.55, 0], [0.82, 1.55, 0], 0.09, p.oak);
  for (const side of bothSides) {
    model.beam([side * 0.76, 0, 0], [side * 0.72, 1.6, 0], 0.1);
    // From the middle of the crossbar down to the pot's lip at 0.88.
    model.beam([0, 1.52, 0], [side * 0.35, 0.88, 0], 0.025, p.iron);
    // Each hangs with its tip at 1.54, just under the bar at 1.55.
    model.turned(
      at(side * 0.54, 1, 0),
      [
        [0, 0],
        [0.12, 0.06],
        [0.13, 0.2],
        [0.03, 0.42],
        [0.02, 0.54],
      ],
      p.redRoof,
      { sides: 6 },
    );
  }
}

export function loom(model: SolidModel): void {
  for (const side of bothSides) {
    model.beam([side * 0.68, 0, 0.15], [side * 0.68, 1.9, -0.15], 0.12, p.oak);
    model.beam([side * 0.68, 0, -0.55], [side * 0.68, 1.4, -0.08], 0.09);
  }
  for (const [y, z] of [
    [1.75, -0.1],
    [0.4, 0.12],
  ])
    model.pole([-0.8, y, z], [0.8, y, z], 0.07, p.paleWood);
  // The slant of the cloth, which runs about 0.06 in front of the middle of both rollers: 0.184
  // against 0.12 at the lower one and -0.04 against -0.1 at the upper one.
  const depthAt = (y: number) => 0.25 - 0.165 * y;
  // Five bands of 0.15 reach from the lower roller at 0.4 up to 1.15. There the bare threads take
  // over and go on to the upper roller at 1.75, so a further band would need their start raised.
  for (const [k, cloth] of [p.lilac, p.linen, p.lilac, p.saffron, p.lilac].entries()) {
    const [low, high] = [0.4 + k * 0.15, 0.55 + k * 0.15];
    model.sheet(
      [
        [-0.55, low, depthAt(low)],
        [0.55, low, depthAt(low)],
        [0.55, high, depthAt(high)],
        [-0.55, high, depthAt(high)],
      ],
      cloth,
    );
  }
  for (const x of spread(-0.52, 0.52, 9))
    model.beam([x, 1.15, depthAt(1.15)], [x, 1.75, depthAt(1.75)], 0.022, p.linen);
  model.beam([-0.1, 1.2, 0.1], [0.35, 1.23, 0.1], 0.06);
  model.turned(
    at(0.45, 0, 0.5),
    [
      [0.18, 0],
      [0.26, 0.24],
      [0, 0.2],
    ],
    p.straw,
  );
  for (const [x, wool] of [
    [0.36, p.redCloth],
    [0.55, p.teal],
  ] as const)
    model.lump(at(x, 0.28, 0.5), [0.11, 0.11, 0.11], wool, { rough: 0.03 });
}

export function workbench(model: SolidModel): void {
  // The back legs rise to 1.5 to carry the upright board; the front ones end at 0.8, inside the
  // bench top.
  for (const [x, z] of fourCorners) model.beam([x * 0.66, 0, z * 0.3], [x * 0.62, z > 0 ? 0.8 : 1.5, z * 0.3], 0.12);
  model.box(at(0, 0.78, 0), [1.55, 0.12, 0.8], p.paleWood, { closed: true });
  model.box(at(0, 1.05, -0.3), [1.3, 0.4, 0.06], p.oak, { closed: true });
  model.box(at(0, 0.22, 0), [1.3, 0.06, 0.55], p.oak);
  // Both gears share z -0.18, which puts them in one plane in front of the board at -0.3.
  gear(model, at(-0.28, 1.2, -0.18), 0.29);
  gear(model, at(0.18, 1.26, -0.18), 0.19, p.gold);
  // Two jaws stand on the bench top at 0.9, and the steel bar passes through both along z.
  for (const z of [0.2, 0.36]) model.box(at(0.52, 0.9, z), [0.24, 0.22, 0.09], p.iron);
  model.beam([0.52, 0.97, 0.1], [0.52, 0.97, 0.55], 0.04, p.steel);
  model.lump(at(-0.3, 1.02, 0.15), [0.14, 0.14, 0.14], p.iron, { rough: 0 });
  model.beam([-0.3, 1.12, 0.15], [-0.22, 1.27, 0.2], 0.025, p.linen);
  // Stands on the lower shelf, whose top is at 0.22 + 0.06 = 0.28.
  pot(model, at(-0.2, 0.28, 0.05), 0.34);
}
