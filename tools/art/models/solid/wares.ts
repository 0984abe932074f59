// Small things that stand about everywhere, each on the origin of the place it is given.

import type { Matrix4 } from 'three';
import { fourCorners } from './block';
import { at, type Triple } from './faces';
import * as p from './paints';
import { around, bothSides, type SolidModel, spread } from './solidModel';

export function barrel(model: SolidModel, place: Matrix4, height = 0.9): void {
  const r = height * 0.42;
  model.turned(
    place,
    [
      [r * 0.8, 0],
      [r, height * 0.32],
      [r, height * 0.68],
      [r * 0.8, height],
      [r * 0.7, height],
    ],
    p.oak,
    { sides: 9, vary: 0.16 },
  );
  model.turned(
    place,
    [
      [r * 0.72, height * 0.96],
      [0, height * 0.96],
    ],
    p.paleWood,
    { sides: 9 },
  );
  for (const [y, from, to] of [
    [0.16, 0.93, 0.99],
    [0.74, 0.99, 0.93],
  ]) {
    model.turned(
      place,
      [
        [r * from, height * y],
        [r * to, height * (y + 0.1)],
      ],
      p.iron,
      { sides: 9 },
    );
  }
}

export function crate(model: SolidModel, place: Matrix4, side = 0.8): void {
  const [half, lath] = [side * 0.44, side * 0.13];
  model.within(place, () => {
    model.box(at(0, 0, 0), [side * 0.9, side * 0.96, side * 0.9], p.paleWood, { bevel: 0 });
    for (const [k, [x, z]] of fourCorners.entries()) {
      const [nextX, nextZ] = fourCorners[(k + 1) % 4];
      model.box(at(x * half, 0, z * half), [lath, side, lath], p.oak);
      for (const y of [lath / 2, side - lath / 2])
        model.beam([x * half, y, z * half], [nextX * half, y, nextZ * half], lath * 0.9, p.oak);
      model.beam([x * half, lath, z * half], [nextX * half, side - lath, nextZ * half], lath * 0.7, p.oak);
    }
  });
}

export function sack(model: SolidModel, place: Matrix4, height = 0.7): void {
  const shape = [
    [0.3, 0],
    [0.4, 0.3],
    [0.33, 0.66],
    [0.1, 0.84],
    [0.2, 1],
    [0, 0.96],
  ];
  model.turned(
    place,
    shape.map(([r, y]) => [r * height, y * height]),
    p.sacking,
    { sides: 7, rough: 0.1 },
  );
}

export function pot(model: SolidModel, place: Matrix4, height: number, paint = p.copper): void {
  const shape = [
    [0.28, 0],
    [0.48, 0.45],
    [0.26, 0.85],
    [0.34, 1],
    [0, 0.8],
  ];
  model.turned(
    place,
    shape.map(([r, y]) => [r * height, y * height]),
    paint,
    { sides: 7 },
  );
}

/** Logs along z, stacked `count` wide at the foot. */
export function woodpile(model: SolidModel, place: Matrix4, count: number, rows: number, length = 0.55): void {
  const radius = 0.14;
  model.within(place, () => {
    for (let row = 0; row < rows; row++) {
      for (let log = 0; log < count - row; log++) {
        const [x, y, z] = [(log - (count - row - 1) / 2) * 2 * radius, radius * (0.9 + 1.7 * row), model.stray(0.05)];
        model.pole([x, y, z - length / 2], [x, y, z + length / 2], radius * (1 + model.stray(0.1)), p.bark, {
          sides: 5,
          ends: p.paleWood,
        });
      }
    }
  });
}

/** Leaves with blossoms on them, along x. */
export function flowers(model: SolidModel, place: Matrix4, width: number): void {
  const bloom = model.pick([p.blossom, p.saffron, p.lilac, p.blossom]);
  model.within(place, () => {
    model.box(at(0, 0, 0), [width, 0.15, 0.24], p.leaf, { taper: 0.9, jitter: 0.2 });
    for (const x of spread(-width / 2 + 0.1, width / 2 - 0.1, Math.round(width / 0.22))) {
      const head = at(x, 0.08 + 0.08 * model.random(), model.stray(0.08), model.random() * 3, 0.3);
      model.turned(
        head,
        [
          [0.03, 0],
          [0.12, 0.09],
          [0, 0.17],
        ],
        model.random() < 0.25 ? p.paleLeaf : bloom,
        { sides: 4 },
      );
    }
  });
}

/** Tip up, its flat toward +z. */
export function sword(model: SolidModel, place: Matrix4, length: number): void {
  const k = length;
  model.within(place, () => {
    model.box(at(0, 0, 0), [0.05 * k, 0.18 * k, 0.04 * k], p.leather);
    model.box(at(0, 0.17 * k, 0), [0.26 * k, 0.045 * k, 0.05 * k], p.gold, { closed: true });
    model.box(at(0, 0.2 * k, 0), [0.09 * k, 0.66 * k, 0.025 * k], p.steel);
    model.box(at(0, 0.86 * k, 0), [0.09 * k, 0.14 * k, 0.025 * k], p.steel, { taper: 0.05 });
  });
}

export function shield(model: SolidModel, place: Matrix4, radius: number, paint = p.townBlue): void {
  model.disc(place, radius * 0.95, 0.07, paint);
  model.hoop(place.clone().multiply(at(0, 0, 0.05)), radius, radius * 0.14, 0.1, p.steel);
  model.turned(
    place.clone().multiply(at(0, 0, 0.07, 0, Math.PI / 2)),
    [
      [radius * 0.28, 0],
      [0, radius * 0.22],
    ],
    p.gold,
    { sides: 6 },
  );
}

/** Spoked, in the x-y plane. */
export function wheel(model: SolidModel, place: Matrix4, radius: number, paint = p.oak): void {
  model.hoop(place, radius, radius * 0.17, 0.13, paint);
  model.within(place, () => {
    model.disc(at(0, 0, -0.1), radius * 0.18, 0.2, p.iron, 6);
    for (const angle of around(6).slice(0, 3)) {
      const tip: Triple = [Math.cos(angle) * radius * 0.88, Math.sin(angle) * radius * 0.88, 0];
      model.beam(tip, [-tip[0], -tip[1], 0], 0.08, p.timber);
    }
  });
}

export function gear(model: SolidModel, place: Matrix4, radius: number, paint = p.copper): void {
  model.within(place, () => {
    model.hoop(at(0, 0, 0), radius * 0.8, radius * 0.24, 0.12, paint);
    model.disc(at(0, 0, -0.08), radius * 0.18, 0.2, p.iron, 6);
    for (const angle of around(10)) {
      model.within(at(0, 0, 0, 0, 0, angle), () =>
        model.box(at(0, radius * 0.72, 0), [radius * 0.26, radius * 0.28, 0.11], paint, { taper: 0.7 }),
      );
    }
    for (const turn of [0.4, 0.4 + Math.PI / 2]) {
      model.within(at(0, 0, 0, 0, 0, turn), () =>
        model.box(at(0, -radius * 0.6, 0), [radius * 0.14, radius * 1.2, 0.08], paint),
      );
    }
  });
}

export function lantern(model: SolidModel, place: Matrix4, size = 1, glass = p.pane): void {
  model.within(place.clone().multiply(at(0, 0, 0).makeScale(size, size, size)), () => {
    model.box(at(0, 0, 0), [0.34, 0.05, 0.34], p.iron, { closed: true });
    model.box(at(0, 0.04, 0), [0.24, 0.42, 0.24], glass, { taper: 1.2, vary: 0 });
    for (const [x, z] of fourCorners) model.beam([x * 0.14, 0, z * 0.14], [x * 0.17, 0.48, z * 0.17], 0.04, p.iron);
    model.box(at(0, 0.46, 0), [0.52, 0.07, 0.52], p.blueRoof, { closed: true });
    model.box(at(0, 0.52, 0), [0.42, 0.2, 0.42], p.blueRoof, { taper: 0.2 });
  });
}

/** Hangs from `place` in soft folds, and ends in two tails. */
export function banner(
  model: SolidModel,
  place: Matrix4,
  width: number,
  length: number,
  cloth = p.townBlue,
  band = p.linen,
): void {
  const half = width / 2;
  const edge = (step: number, side: number): Triple => [
    side * half,
    (-length * step) / 5,
    0.035 * Math.sin(step * 1.7 + side),
  ];
  model.within(place, () => {
    model.beam([-half - 0.08, 0, 0], [half + 0.08, 0.02, 0], 0.08);
    for (let step = 0; step < 4; step++) {
      model.sheet([edge(step + 1, -1), edge(step + 1, 1), edge(step, 1), edge(step, -1)], step === 1 ? band : cloth);
    }
    for (const side of bothSides) model.sheet([edge(4, side), edge(5, side), [0, -0.8 * length, 0]], cloth);
  });
}

export function skull(model: SolidModel, place: Matrix4, size: number): void {
  model.within(place, () => {
    model.lump(at(0, size * 0.6, 0), [size * 0.55, size * 0.5, size * 0.58], p.bone, { rough: 0.04 });
    model.box(at(0, 0, size * 0.2), [size * 0.55, size * 0.4, size * 0.55], p.bone);
    for (const side of bothSides)
      model.disc(at(side * size * 0.21, size * 0.55, size * 0.42), size * 0.14, size * 0.1, p.gloom, 5);
  });
}
