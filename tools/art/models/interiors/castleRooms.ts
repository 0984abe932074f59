// What tells the castles' rooms of books and of green apart from their other rooms.

import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { oldWood } from './paints';

const bindings = [0x6e2a26, 0x2c4258, 0x43533a, 0x8a6a3c, 0x54303a, 0x5c3a26, 0x3a2c28].map((hex, k) =>
  p.paint(`tome_${k}`, hex, 'Cloth'),
);
const parchment = p.paint('parchment', 0xd8c8a0, 'Cloth');
const shelfShade = p.paint('shelf_shade', 0x33241b, 'Wood');

const SHELVES = { width: 3, height: 4, depth: 0.5, cupboard: 0.62, rows: 6 };

/** Spines in runs of one binding, as sets are bought; here and there a gap, a pile, or scrolls. */
function shelfOfBooks(model: SolidModel, from: number, to: number, y: number, room: number): void {
  let [binding, left, tall] = [model.pick(bindings), 0, room];
  for (let x = from; x < to - 0.1; ) {
    if (left-- <= 0) {
      [binding, left, tall] = [model.pick(bindings), 2 + Math.floor(4 * model.random()), 0.66 + 0.26 * model.random()];
      const draw = model.random();
      if (draw < 0.12 && x + 0.4 < to) {
        for (let k = 0; k < 3; k++)
          model.box(at(x + 0.2, y + 0.085 * k, 0.02, model.stray(0.1)), [0.36, 0.08, 0.3], model.pick(bindings), {
            bevel: 0,
          });
        x += 0.42;
        continue;
      }
      if (draw < 0.2 && x + 0.3 < to) {
        for (const [dx, dy] of [
          [0.06, 0.06],
          [0.19, 0.06],
          [0.125, 0.17],
        ])
          model.disc(at(x + dx, y + dy, -0.1), 0.06, 0.3, parchment, 6);
        x += 0.28;
        continue;
      }
      if (draw < 0.28) x += 0.1;
    }
    const width = Math.min(to - x, 0.09 + 0.07 * model.random());
    const height = room * tall * (0.96 + 0.04 * model.random());
    const front = 0.17 + model.stray(0.03);
    model.box(at(x + width / 2, y, front - 0.15), [width - 0.008, height, 0.3], binding, { bevel: 0, vary: 0.16 });
    if (width > 0.12) {
      const [u, v, top] = [x + 0.02, x + width - 0.025, y + 0.78 * height];
      model.face(
        [
          [u, top - 0.05, front + 0.004],
          [v, top - 0.05, front + 0.004],
          [v, top, front + 0.004],
          [u, top, front + 0.004],
        ],
        p.gold,
      );
    }
    x += width;
  }
}

/** As high as two men. Its back is at -z. */
export function tallShelves(model: SolidModel): void {
  const { width, height, depth, cupboard, rows } = SHELVES;
  const half = width / 2;
  model.box(at(0, 0, -0.2), [width, height, 0.1], shelfShade, { bevel: 0, jitter: 0 });
  model.box(at(0, 0, 0), [width, cupboard, depth], oldWood, { bevel: 0.02 });
  model.box(at(0, 0, 0.02), [width, 0.12, depth], p.timber, { bevel: 0.02 });
  for (const x of [-0.75, 0.75]) {
    model.box(at(x, 0.17, depth / 2 - 0.02), [1.24, 0.38, 0.05], p.oak, { bevel: 0.02 });
    for (const side of bothSides) model.lump(at(x + 0.07 * side, 0.37, depth / 2 + 0.05), [0.03, 0.03, 0.03], p.gold);
  }
  for (const x of [-half + 0.05, 0, half - 0.05])
    model.box(at(x, cupboard, 0), [0.1, height - cupboard, depth], p.timber, { bevel: 0.02 });
  const step = (height - 0.2 - cupboard) / rows;
  for (let row = 0; row <= rows; row++)
    model.box(at(0, cupboard + row * step - 0.05, 0), [width, 0.06, depth - 0.02], p.oak, { closed: true, bevel: 0 });
  for (let row = 0; row < rows; row++)
    for (const [from, to] of [
      [-half + 0.11, -0.06],
      [0.06, half - 0.11],
    ])
      shelfOfBooks(model, from, to, cupboard + row * step + 0.01, step - 0.08);
  model.box(at(0, height - 0.2, 0.03), [width, 0.14, depth + 0.06], p.timber, { closed: true, bevel: 0.03 });
  model.box(at(0, height - 0.07, 0.05), [width, 0.07, depth + 0.12], p.oak, { closed: true, bevel: 0.02 });
}

/** Leans on shelves behind it: its foot is a yard before them. */
export function bookLadder(model: SolidModel): void {
  const [foot, top]: [Triple, Triple] = [
    [0, 0, 0.55],
    [0, 3.5, -0.42],
  ];
  for (const x of [-0.26, 0.26]) model.beam([x, foot[1], foot[2]], [0.86 * x, top[1], top[2]], 0.08, p.paleWood);
  for (const share of spread(0.08, 0.94, 10)) {
    const [y, z] = [top[1] * share, foot[2] + (top[2] - foot[2]) * share];
    model.pole([-0.27, y, z], [0.27, y, z], 0.03, p.oak, { sides: 5 });
  }
}

/** On the floor, for want of a shelf. */
export function bookStack(model: SolidModel): void {
  for (const [x, z, count] of [
    [0, 0, 9],
    [0.5, 0.16, 5],
    [0.1, 0.5, 3],
  ]) {
    let y = 0;
    for (let k = 0; k < count; k++) {
      const [thick, size] = [0.07 + 0.05 * model.random(), 0.92 + 0.16 * model.random()];
      const place = at(x + model.stray(0.03), y, z + model.stray(0.03), model.stray(0.35));
      model.within(place, () => {
        model.box(at(0, 0.012, 0.012), [0.4 * size, thick - 0.024, 0.29 * size], parchment, { bevel: 0 });
        model.box(at(0, 0, 0), [0.42 * size, 0.014, 0.3 * size], model.pick(bindings), { bevel: 0, closed: true });
        const cover = model.pick(bindings);
        model.box(at(0, thick - 0.014, 0), [0.42 * size, 0.014, 0.3 * size], cover, { bevel: 0 });
        model.box(at(0, 0, -0.15 * size), [0.42 * size, thick, 0.02], cover, { bevel: 0 });
      });
      y += thick;
    }
  }
}

/** Brass, with three globes. The game lights it. */
export function readingLamp(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [0.3, 0],
      [0.26, 0.07],
      [0.07, 0.14],
      [0.045, 0.3],
      [0.04, 1.7],
      [0.08, 1.78],
      [0, 1.86],
    ],
    p.gold,
    { sides: 8 },
  );
  for (const turn of around(3))
    model.within(at(0, 0, 0, turn), () => {
      bough(
        model,
        [
          [0, 1.55, 0],
          [0, 1.5, 0.2],
          [0, 1.66, 0.34],
        ],
        0.03,
        p.gold,
        { tip: 0.8, sides: 4 },
      );
      model.disc(at(0, 1.67, 0.34, 0, -Math.PI / 2), 0.1, 0.03, p.gold, 7);
      model.lump(at(0, 1.82, 0.34), [0.115, 0.14, 0.115], p.pane, { rough: 0, vary: 0 });
    });
}

const earth = p.paint('garden_earth', 0x4a3626, 'Plaster');
const kerb = p.paint('garden_kerb', 0xb8ac96, 'Stone');
const greens = [0x3f7036, 0x5b8c3c, 0x7aa648].map((hex, k) => p.paint(`garden_green_${k}`, hex, 'Leaves'));
const ivyGreens = [0x2f5a30, 0x437538, 0x62913f].map((hex, k) => p.paint(`ivy_${k}`, hex, 'Leaves'));
const petals = [0xf2e6ee, 0xe58aa6, 0xe9c04a].map((hex, k) => p.paint(`garden_petal_${k}`, hex, 'Leaves'));

/** A pointed leaf with a fold, which leans outward from `place`. */
function frond(model: SolidModel, [x, y, z]: Triple, turn: number, length: number, lean: number, breadth = 0.32): void {
  const [out, up] = [length * Math.sin(lean), length * Math.cos(lean)];
  const half = (breadth * length) / 2;
  model.within(at(x, y, z, turn), () =>
    model.blade(
      [
        [0, 0, 0],
        [half, 0.62 * up, 0.5 * out],
        [0, up, out],
        [-half, 0.62 * up, 0.5 * out],
      ],
      model.pick(greens),
      0.82 + model.stray(0.18),
    ),
  );
}

const BED = { width: 6, depth: 3.5 };

/** Its back is at -z. Level with the floor, so that one may step into it; what grows there gives way like grass. */
export function gardenBed(model: SolidModel): void {
  const [hw, hd] = [BED.width / 2, BED.depth / 2];
  model.face(
    [
      [-hw, 0.035, hd],
      [hw, 0.035, hd],
      [hw, 0.035, -hd],
      [-hw, 0.035, -hd],
    ],
    earth,
  );
  for (let k = 0; k < 70; k++) {
    const [x, z, size] = [model.stray(hw - 0.2), model.stray(hd - 0.2), 0.05 + 0.08 * model.random()];
    model.lump(at(x, 0.03, z), [size, 0.5 * size, size], earth, { vary: 0.3 });
  }
  for (const z of [-hd, hd])
    for (const x of spread(-hw + 0.35, hw - 0.35, 9))
      model.box(at(x, 0, z), [0.64, 0.1 + model.stray(0.015), 0.22], kerb, { bevel: 0.03, vary: 0.1 });
  for (const x of [-hw, hw])
    for (const z of spread(-hd + 0.35, hd - 0.3, 5))
      model.box(at(x, 0, z), [0.22, 0.1 + model.stray(0.015), 0.66], kerb, { bevel: 0.03, vary: 0.1 });

  // Ferns behind, broad leaves before them, and flowers along the edge.
  for (const [count, z, size, fronds] of [
    [6, -1.1, 1, 13],
    [7, -0.2, 0.62, 9],
  ])
    for (const x of spread(-hw + 0.55, hw - 0.55, count)) {
      const [px, pz] = [x + model.stray(0.25), z + model.stray(0.25)];
      for (const turn of around(fronds, model.random()))
        frond(model, [px, 0.04, pz], turn, size * (0.8 + 0.4 * model.random()), 0.3 + 0.75 * model.random());
    }
  for (let k = 0; k < 44; k++) {
    const [x, z, tall] = [model.stray(hw - 0.3), 0.55 + 0.95 * model.random(), 0.26 + 0.24 * model.random()];
    for (const turn of around(3, model.random())) frond(model, [x, 0.04, z], turn, 0.26, 0.8);
    model.pole([x, 0.04, z], [x, tall, z], 0.012, greens[0], { sides: 3 });
    // Each kind in its own drift.
    const petal = petals[x < -0.8 ? 0 : x < 1.1 ? 1 : 2];
    for (const turn of around(5, model.random()))
      model.within(at(x, tall, z, turn), () =>
        model.blade(
          [
            [0, 0, 0],
            [0.06, 0.03, 0.08],
            [0, 0.045, 0.15],
            [-0.06, 0.03, 0.08],
          ],
          petal,
        ),
      );
  }
}

/** Of an orange tree, about the point where its trunk forks. */
function orangeCrown(model: SolidModel, fork: Triple): void {
  for (const [dx, dy, dz, size] of [
    [0, 0.95, 0, 0.72],
    [0.5, 0.74, 0.3, 0.5],
    [-0.48, 0.8, 0.32, 0.52],
    [0.1, 0.72, -0.55, 0.52],
    [-0.32, 1.15, -0.22, 0.46],
  ]) {
    const [x, y, z] = [fork[0] + dx, fork[1] + dy, fork[2] + dz];
    bough(model, [fork, [x, y - 0.3 * size, z]], 0.07, p.bark, { tip: 0.4, sides: 4 });
    model.lump(at(x, y, z), [0.92 * size, 0.76 * size, 0.92 * size], greens[0], { rough: 0.2, vary: 0.2 });
    for (let k = 0; k < 110 * size; k++) {
      const [turn, rise] = [6.28 * model.random(), 1.75 * model.random() - 0.75];
      const out = 0.88 * size * Math.sqrt(1 - 0.8 * rise * rise);
      frond(
        model,
        [x + out * Math.sin(turn), y + 0.72 * size * rise, z + out * Math.cos(turn)],
        turn,
        0.28,
        1.5 - 0.8 * rise,
        0.66,
      );
    }
    for (const turn of around(3, size))
      model.lump(
        at(x + size * Math.sin(turn), y - 0.25 * size, z + size * Math.cos(turn)),
        [0.085, 0.085, 0.085],
        p.pumpkin,
        { rough: 0 },
      );
  }
}

/** An old tree, rooted in a ring of stones. */
export function gardenTree(model: SolidModel): void {
  for (const turn of around(9))
    model.box(at(0.48 * Math.sin(turn), 0, 0.48 * Math.cos(turn), turn), [0.34, 0.24, 0.14], kerb, { bevel: 0.03 });
  model.disc(at(0, 0.16, 0, 0, -Math.PI / 2), 0.46, 0.03, earth, 9);
  const fork: Triple = [0.06, 1.6, -0.04];
  bough(model, [[0, 0.1, 0], [-0.08, 0.85, 0.05], fork], 0.15, p.bark, { tip: 0.7, sides: 7 });
  orangeCrown(model, fork);
}

/** A young one in a tub. */
export function planter(model: SolidModel): void {
  model.box(at(0, 0, 0), [1, 0.8, 1], p.linen, { taper: 1.08, bevel: 0.04 });
  model.box(at(0, 0.72, 0), [1.16, 0.12, 1.16], p.oak, { closed: true });
  model.box(at(0, 0.8, 0), [0.9, 0.05, 0.9], earth);
  model.pole([0, 0.8, 0], [0.02, 1.62, 0], 0.09, p.bark, { taper: 0.8 });
  orangeCrown(model, [0.02, 1.6, 0]);
}

/** Climbs a wall at its back, from the ground to above a man's reach. */
export function wallIvy(model: SolidModel): void {
  for (const [from, to, top] of [
    [-1.1, -1.9, 3.3],
    [-0.7, -0.8, 4.6],
    [-0.1, 0.3, 5.2],
    [0.6, 1.2, 4.3],
    [1.1, 2, 3],
  ]) {
    const stem = spread(0, 1, 8).map(
      (share): Triple => [from + (to - from) * share + 0.16 * Math.sin(7 * share + from), top * share, 0.04],
    );
    bough(model, stem, 0.045, p.bark, { tip: 0.3, sides: 4 });
    for (const [k, [x, y]] of stem.entries())
      for (let leaf = 0; leaf < 24 - 2 * k; leaf++) {
        const [u, v] = [x + model.stray(0.62 - 0.05 * k), Math.max(0.05, y + model.stray(0.42))];
        const [size, out] = [0.15 + 0.08 * model.random(), 0.05 + 0.12 * model.random()];
        model.within(at(u, v, out, model.stray(0.5), model.stray(0.4), model.stray(0.6)), () =>
          model.face(
            [
              [0, -size, 0.04],
              [0.9 * size, 0.3 * size, 0],
              [0, 0.75 * size, 0.03],
              [-0.9 * size, 0.3 * size, 0],
            ],
            model.pick(ivyGreens),
            0.85 + model.stray(0.2),
          ),
        );
      }
  }
}
