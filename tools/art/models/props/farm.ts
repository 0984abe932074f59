// The fields outside the wall, and the clutter of people who live somewhere.

import { pumpkin } from '../solid/crops';
import { at, between, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import * as wares from '../solid/wares';
import { archedDoor, casement, chimney, ivy, plankDoor } from '../town/fittings';
import { spire } from '../town/roofs';
import { raiseShell, TERRACE } from '../town/shell';

const hay = p.paint('hay', 0xe6cb7e, 'Leaves');

export function farmhouse(model: SolidModel): void {
  const on = raiseShell(model, { width: 7, depth: 5, eaves: 3.1, ridge: 5.6, roof: p.thatch, sag: 0.045 });
  plankDoor(model, on('front', -0.2, TERRACE), p.redRoof);
  for (const along of [-1.9, 1.7]) casement(model, on('front', along, 1.2), { shutters: p.redRoof, flowerBox: true });
  for (const side of ['left', 'right', 'back'] as const) casement(model, on(side, 0, 1.2), { shutters: p.redRoof });
  ivy(model, on('right', 1.2, TERRACE), 1.2, 2.6);
  wares.woodpile(model, on('back', 1.7, TERRACE, 0.25), 5, 3, 0.45);
  chimney(model, at(1.8, 4, -0.4), 2.2);
}

/** The tower alone: its sails are a model of their own, so that they can turn. */
export function windmill(model: SolidModel): void {
  for (const angle of around(16))
    model.box(at(0, 0, 0, angle).multiply(at(0, 0, 2.25)), [0.95, 0.9 + model.stray(0.15), 0.45], model.anyStone(), {
      vary: 0.14,
    });
  model.turned(
    at(0, 0, 0),
    spread(0, 7.2, 7).map((y) => [2.45 - 0.1 * y, y]),
    p.plaster,
    { vary: 0.04 },
  );
  for (const angle of around(8, 0.5))
    model.beam(
      [2.42 * Math.sin(angle), 0.5, 2.42 * Math.cos(angle)],
      [1.75 * Math.sin(angle), 7.2, 1.75 * Math.cos(angle)],
      0.2,
    );
  for (const y of [3.3, 7])
    model.turned(
      at(0, y, 0),
      [
        [2.3 - 0.1 * y, 0],
        [2.58 - 0.1 * y, 0],
        [2.56 - 0.1 * y, 0.22],
        [2.3 - 0.1 * y, 0.22],
      ],
      p.timber,
    );
  archedDoor(model, at(0, 0.1, 2.3), 1.1, 2.1, p.redRoof);
  for (const turn of around(4))
    casement(model, at(0, 0, 0, turn).multiply(at(0, 4.6, 1.84, 0, -0.09)), { size: 0.75, shutters: null });
  model.within(at(0, 7.2, 0), () => spire(model, 2.05, 2.2, p.redRoof, 8));
  model.pole([0, 7.4, 1], [0, 7.4, 2.5], 0.2, p.timber);
}

/** They turn round the z axis through the middle of their box. */
export function windmillSails(model: SolidModel): void {
  const reach = 4.8;
  model.disc(at(0, reach, -0.1), 0.36, 0.35, p.iron, 8);
  for (const angle of around(4)) {
    model.within(at(0, reach, 0, 0, 0, angle), () => {
      model.beam([0, 0, 0.08], [0, reach, 0.08], 0.18, p.oak);
      model.beam([1.1, 1.2, 0], [1.25, reach - 0.1, 0], 0.08, p.oak);
      for (const y of spread(1.25, reach - 0.15, 6)) model.beam([-0.25, y, 0.02], [1.25, y, 0.02], 0.07, p.oak);
      model.sheet(
        [
          [0.05, 1.3, -0.04],
          [1.08, 1.3, -0.04],
          [1.2, reach - 0.2, -0.04],
          [0.05, reach - 0.2, -0.04],
        ],
        angle === 0 ? p.sacking : p.linen,
      );
    });
  }
}

export function haystack(model: SolidModel): void {
  const radiusAt = (y: number) => 1.12 * Math.sqrt(Math.max(0, 1 - (Math.max(0, y - 0.5) / 1.8) ** 1.7));
  model.turned(
    at(0, 0, 0),
    spread(0, 2.3, 7).map((y) => [0.95 * radiusAt(y), y]),
    p.thatch,
    { sides: 12 },
  );
  // Wisps that hang over each other like thatch, each a little astray.
  for (const y of spread(0.45, 2.3, 9)) {
    const foot = y - 0.5;
    for (const angle of around(Math.round(10 + 34 * radiusAt(foot)), model.random())) {
      const [swing, lift] = [model.stray(0.14), 0.03 + 0.13 * model.random()];
      const tip: Triple = [swing, foot + model.stray(0.12), radiusAt(foot) + lift];
      model.within(at(0, 0, 0, angle), () =>
        model.blade(
          [[0.1, y, radiusAt(y)], [-0.1, y, radiusAt(y)], tip],
          model.pick([p.straw, p.straw, p.thatch, hay]),
          0.8 + 0.08 * y + model.stray(0.1),
        ),
      );
    }
  }
  model.pole([0, 2.1, 0], [0.05, 2.6, 0], 0.05, p.bark);
  model.beam([0.5, 0, 1.15], [0.3, 1.9, 0.75], 0.05, p.paleWood);
}

export function cart(model: SolidModel): void {
  for (const side of bothSides) {
    wares.wheel(model, at(side * 0.85, 0.6, -0.45, Math.PI / 2), 0.6);
    model.beam([side * 0.55, 0.85, -1.5], [side * 0.45, 0.12, 1.6], 0.1);
  }
  model.within(at(0, 0.68, -0.5, 0, 0.23), () => {
    model.box(at(0, 0, 0), [1.4, 0.1, 2], p.oak, { closed: true });
    for (const y of [0.14, 0.4]) {
      for (const side of bothSides) {
        model.box(at(side * 0.7, y, 0), [0.07, 0.2, 2], p.oak, { vary: 0.18, closed: true });
        model.box(at(0, y, side * 0.98), [1.4, 0.2, 0.07], p.oak, { vary: 0.18, closed: true });
      }
    }
    for (const [x, z] of [
      [-0.3, 0.55],
      [0.3, 0.5],
    ])
      wares.sack(model, at(x, 0.1, z), 0.8);
    for (const [x, y, z] of [
      [-0.3, 0.4, -0.1],
      [0.3, 0.4, -0.2],
      [0, 0.4, -0.65],
      [0, 0.72, -0.3],
    ])
      gourd(model, [x, y - 0.2, z], 0.3);
  });
}

const gourd = (model: SolidModel, [x, y, z]: Triple, radius: number): void =>
  pumpkin(model, at(x, y, z, model.random()), radius, { skin: p.pumpkin, stalk: p.leaf });

/** A heaped row of earth along x; it reaches below its box so that slopes don't show its underside. */
function furrow(model: SolidModel): void {
  model.box(at(0, 0, 0), [2.3, 0.22, 1.1], p.soil, { taper: 0.8, jitter: 0.2, vary: 0.08 });
}

function blade(model: SolidModel, foot: Triple, tip: Triple, width: number, paint: p.Paint): void {
  const turn = model.random() * Math.PI;
  const [dx, dz] = [width * Math.cos(turn), width * Math.sin(turn)];
  const [x, y, z] = between(foot, tip, 0.6);
  model.blade([foot, [x + dx, y, z + dz], tip, [x - dx, y, z - dz]], paint, 1 + model.stray(0.12));
}

export function wheat(model: SolidModel): void {
  for (let k = 0; k < 46; k++) {
    const foot: Triple = [model.stray(0.95), 0, model.stray(0.95)];
    const tip: Triple = [foot[0] + 0.1 + model.stray(0.1), 1.1 + model.stray(0.15), foot[2] + model.stray(0.1)];
    blade(model, foot, between(foot, tip, 0.8), 0.12, k % 4 ? p.straw : p.thatch);
    blade(model, between(foot, tip, 0.68), tip, 0.075, p.saffron);
  }
}

export function cabbages(model: SolidModel): void {
  furrow(model);
  for (const x of spread(-0.7, 0.7, 3)) {
    model.lump(at(x, 0.36, model.stray(0.06)), [0.21, 0.19, 0.21], p.paleLeaf, { rough: 0.06 });
    model.turned(
      at(x, 0.2, 0, model.random()),
      [
        [0.1, 0],
        [0.34, 0.18],
        [0.1, 0.08],
      ],
      p.leaf,
      { sides: 6, rough: 0.2 },
    );
  }
}

export function pumpkins(model: SolidModel): void {
  furrow(model);
  for (const x of [-0.55, 0.5]) gourd(model, [x, 0.16, model.stray(0.12)], 0.28 + model.stray(0.05));
  for (const x of spread(-0.95, 0.95, 6))
    blade(model, [x, 0.2, 0], [x + model.stray(0.2), 0.4, model.stray(0.55)], 0.16, p.leaf);
}

export function scarecrow(model: SolidModel): void {
  model.pole([0, 0, 0], [0.04, 1.9, 0], 0.05, p.bark);
  model.beam([-0.75, 1.55, 0], [0.75, 1.68, 0], 0.17, p.teal);
  model.turned(
    at(0.03, 0.85, 0),
    [
      [0.32, 0],
      [0.2, 0.4],
      [0.26, 0.8],
      [0, 0.88],
    ],
    p.teal,
    { sides: 6, rough: 0.15 },
  );
  for (const side of bothSides)
    model.pole([side * 0.72, 1.61 + side * 0.06, 0], [side * 0.95, 1.55 + side * 0.06, 0], 0.05, p.straw, {
      taper: 2.2,
    });
  gourd(model, [0.04, 1.72, 0], 0.24);
  for (const side of bothSides) model.disc(at(0.04 + side * 0.09, 1.92, 0.2), 0.045, 0.04, p.gloom, 3);
  model.turned(
    at(0.04, 2.02, 0, 0, 0, 0.2),
    [
      [0, 0],
      [0.42, 0],
      [0.17, 0.07],
      [0, 0.38],
    ],
    p.leather,
  );
  // and the crow that is meant to mind
  model.lump(at(-0.55, 1.76, 0), [0.08, 0.1, 0.16], p.gloom);
  model.lump(at(-0.55, 1.89, 0.09), [0.06, 0.06, 0.06], p.gloom);
  model.pole([-0.55, 1.89, 0.13], [-0.55, 1.87, 0.24], 0.025, p.saffron, { taper: 0.1, sides: 4 });
}

export function signpost(model: SolidModel): void {
  model.beam([0, 0, 0], [0.03, 2.4, 0], 0.16);
  for (const [y, turn] of [
    [2.05, 0.1],
    [1.68, 2.9],
  ]) {
    model.within(at(0.02, y, 0, turn, 0, model.stray(0.06)), () => {
      model.box(at(0.22, 0, 0.1), [0.9, 0.26, 0.06], p.paleWood, { closed: true });
      model.box(at(0.66, 0.13, 0.1, 0, 0, -Math.PI / 2), [0.36, 0.22, 0.06], p.paleWood, { taper: 0.05, closed: true });
      model.box(at(0.25, 0.1, 0.1), [0.55, 0.05, 0.07], p.timber);
    });
  }
  model.lump(at(0, 0.05, 0), [0.3, 0.2, 0.3], p.rock);
}

export function stores(model: SolidModel): void {
  wares.crate(model, at(-0.45, 0, -0.25, 0.1), 0.85);
  wares.crate(model, at(-0.42, 0.85, -0.25, 0.5), 0.58);
  wares.barrel(model, at(0.48, 0, -0.25), 1);
  wares.sack(model, at(-0.2, 0, 0.45), 0.7);
  wares.pot(model, at(0.4, 0, 0.45), 0.5, p.teal);
}

export function woodpile(model: SolidModel): void {
  wares.woodpile(model, at(0, 0, 0), 7, 4, 0.9);
  for (const side of bothSides) model.beam([side * 1.05, 0, 0], [side * 1.08, 1.1, 0], 0.1);
}

export function planter(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.7, 0.4, 0.7], p.warmStone, { bevel: 0.06 });
  for (const z of [-0.13, 0.13]) wares.flowers(model, at(0, 0.4, z), 1.45);
}

export function washingLine(model: SolidModel): void {
  const line = (x: number): Triple => [x, 2.1 - 0.25 * (1 - (x / 2) ** 2), 0];
  for (const side of bothSides) model.beam([side * 2.05, 0, 0], [side * 2, 2.25, 0], 0.11);
  const knots = spread(-2, 2, 7);
  for (let k = 1; k < knots.length; k++) model.beam(line(knots[k - 1]), line(knots[k]), 0.025, p.sacking);
  for (const [left, right, drop, cloth] of [
    [-1.6, -0.5, 0.75, p.linen],
    [-0.3, 0.35, 0.55, p.redCloth],
    [0.55, 1.3, 0.7, p.linen],
    [1.5, 1.64, 0.4, p.teal],
  ] as const) {
    const hem = (x: number): Triple => [x, line(x)[1] - drop, 0.18 + model.stray(0.08)];
    model.sheet([hem(left), hem(right), line(right), line(left)], cloth);
  }
}

export function weaponRack(model: SolidModel): void {
  for (const side of bothSides)
    for (const z of [-0.3, 0.3]) model.beam([side * 0.85, 0, z], [side * 0.85, 1.35, 0], 0.1);
  for (const y of [0.35, 1.2]) model.beam([-0.95, y, 0.02], [0.95, y, 0.02], 0.1, p.oak);
  for (const x of [-0.55, -0.2]) {
    model.pole([x, 0, 0.25], [x, 1.8, 0], 0.035, p.paleWood, { sides: 5 });
    model.turned(
      at(x, 1.78, 0),
      [
        [0.03, 0],
        [0.08, 0.1],
        [0, 0.4],
      ],
      p.steel,
      { sides: 4 },
    );
  }
  wares.shield(model, at(0.42, 0.75, 0.14, 0, -0.15), 0.38);
}

/** Flagstones in rings round the well, thinning out toward the edge. They lie just above the ground. */
export function paving(model: SolidModel): void {
  const [lift, course] = [0.02, 0.62];
  for (let inner = 1.4; inner < 8; inner += course) {
    const count = Math.round((2 * Math.PI * inner) / 0.8);
    const joints = around(count, model.random()).map((angle) => angle + model.stray(0.2) / inner);
    for (const [k, from] of joints.entries()) {
      if (model.random() < (inner - 5.6) / 2.6) continue;
      const to = joints[k + 1] ?? joints[0] + 2 * Math.PI;
      const corner = (along: number, out: number): Triple => {
        const angle = from + (to - from) * along;
        const radius = inner + course * out + model.stray(0.02);
        return [radius * Math.sin(angle), lift, radius * Math.cos(angle)];
      };
      const outline = [
        [0.04, 0.2],
        [0.04, 0.8],
        [0.17, 0.95],
        [0.83, 0.95],
        [0.96, 0.8],
        [0.96, 0.2],
        [0.83, 0.05],
        [0.17, 0.05],
      ];
      const isBand = Math.abs(inner - 4.5) < 0.3;
      model.face(
        outline.map(([along, out]) => corner(along, out)),
        isBand ? p.greyStone : model.pick([p.warmStone, p.warmStone, p.stone]),
        0.74 + model.stray(0.1),
      );
    }
  }
}
