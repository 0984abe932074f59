// Walls are seen from the front only: from behind one looks through them into the hall. They are 4 long, 4 high and 1
// thick, and stand twice that size.

import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { banner } from '../solid/wares';
import { anyAshlar, anyFlag, ashlar, coldFlag, joint } from './paints';

const [HALF, FACE] = [2, 0.36]; // the wall's own plane, from which its stones stand out
/** Low and high by turns, from the floor up. */
const COURSES = [0.34, 0.62, 0.4, 0.62, 0.4, 0.62, 0.4];

interface Gap {
  x: number;
  halfWidth: number;
  from: number;
  to: number;
  /** Its upper end is round. */
  arched?: boolean;
}

/** A quad that looks to +z, and its four bevelled edges. */
function stoneFace(
  model: SolidModel,
  x0: number,
  x1: number,
  y0: number,
  y1: number,
  out: number,
  paint = ashlar,
): void {
  const edge = Math.min(0.045, (x1 - x0) / 4);
  const tone = 1 + model.stray(0.14);
  const z = FACE + out + model.stray(0.02);
  const front: Triple[] = [
    [x0 + edge, y0 + edge, z],
    [x1 - edge, y0 + edge, z],
    [x1 - edge, y1 - edge, z],
    [x0 + edge, y1 - edge, z],
  ];
  const back: Triple[] = [
    [x0, y0, FACE],
    [x1, y0, FACE],
    [x1, y1, FACE],
    [x0, y1, FACE],
  ];
  model.face(front, paint, tone);
  for (const [k, shade] of [0.6, 0.85, 1.12, 0.85].entries()) {
    const next = (k + 1) % 4;
    model.face([back[k], back[next], front[next], front[k]], paint, tone * shade);
  }
}

/** Dressed stones in courses, with `gap` left out of them, a foot and a cornice. */
function masonry(model: SolidModel, gap?: Gap): void {
  const halfAt = (y: number): number => {
    if (!gap || y < gap.from - 0.01 || y > gap.to) return 0;
    const rise = gap.arched ? Math.max(0, y - (gap.to - gap.halfWidth)) / gap.halfWidth : 0;
    return gap.halfWidth * Math.sqrt(Math.max(0, 1 - rise * rise));
  };
  let y = 0;
  for (const [row, height] of COURSES.entries()) {
    const width = row % 2 ? 1.05 : 0.8;
    for (let x = -HALF - (row % 2 ? 0 : width / 2); x < HALF - 0.02; ) {
      const end = Math.min(HALF, HALF - x < 1.3 * width ? HALF : x + width * (0.85 + 0.3 * model.random()));
      const start = Math.max(-HALF, x);
      const half = Math.min(halfAt(y + 0.02), halfAt(y + height - 0.02));
      const out = row === 0 ? 0.14 : 0.05 + 0.035 * model.random();
      const paint = anyAshlar(model);
      if (half > 0 && gap) {
        const [left, right] = [gap.x - half, gap.x + half];
        if (start < left) stoneFace(model, start, Math.min(end, left), y, y + height, out, paint);
        if (end > right) stoneFace(model, Math.max(start, right), end, y, y + height, out, paint);
      } else stoneFace(model, start, end, y, y + height, out, paint);
      x = end;
    }
    y += height;
  }
  // The cornice, and the ends, which show beside a door.
  stoneFace(model, -HALF, HALF, y, 3.78, 0.16, coldFlag);
  stoneFace(model, -HALF, HALF, 3.78, 4, 0.1);
  for (const side of bothSides) {
    const [near, far]: Triple[] = [
      [side * HALF, 0, FACE + 0.04],
      [side * HALF, 0, 0],
    ];
    const [low, high] = side > 0 ? [near, far] : [far, near];
    model.face([low, high, [high[0], 4, high[2]], [low[0], 4, low[2]]], ashlar, 0.9);
  }
  model.face(
    [
      [-HALF, 4, FACE + 0.1],
      [HALF, 4, FACE + 0.1],
      [HALF, 4, 0],
      [-HALF, 4, 0],
    ],
    ashlar,
  );
}

export const wall = (model: SolidModel): void => masonry(model);

/** Large, plain blocks, for what is too high up to be looked at. */
export function wallUpper(model: SolidModel): void {
  for (const [row, y] of [0, 1, 2, 3].entries())
    for (const x of row % 2 ? [-2, 0] : [-1, 1]) {
      const [from, to] = [Math.max(-HALF, x), Math.min(HALF, x + 2)];
      stoneFace(model, from, to, y, y + 1, 0.06, anyAshlar(model));
      if (row % 2 === 0 && x === 1) stoneFace(model, -HALF, -1, y, y + 1, 0.06, anyAshlar(model));
    }
}

/** A half column carries the cornice. */
export function wallPillar(model: SolidModel): void {
  masonry(model);
  model.box(at(0, 0, 0.42), [1, 0.36, 0.56], anyFlag(model), { bevel: 0.05 });
  for (const [k, y] of [0.36, 1.2, 2.05, 2.85].entries())
    model.box(at(0, y, 0.38), [k % 2 ? 0.72 : 0.78, [0.84, 0.85, 0.8, 0.6][k], 0.44], anyAshlar(model), {
      bevel: 0.05,
    });
  model.box(at(0, 3.42, 0.44), [0.95, 0.2, 0.6], anyFlag(model), { taper: 1.1 });
  model.box(at(0, 3.6, 0.44), [1.08, 0.24, 0.68], coldFlag, { bevel: 0.04 });
}

/** Stones have fallen from it and lie at its foot. */
export function wallCracked(model: SolidModel): void {
  masonry(model, { x: 0.35, halfWidth: 0.5, from: 0.96, to: 2.4 });
  model.face(
    [
      [-0.4, 0.9, FACE + 0.002],
      [1.1, 0.9, FACE + 0.002],
      [1.1, 2.45, FACE + 0.002],
      [-0.4, 2.45, FACE + 0.002],
    ],
    joint,
    0.7,
  );
  for (const [x, z, size] of [
    [0.1, 0.72, 0.3],
    [0.62, 0.85, 0.22],
    [0.95, 0.66, 0.16],
    [-0.45, 0.68, 0.14],
  ])
    model.box(at(x, 0, z, 3 * model.random(), 0.1, model.stray(0.3)), [1.3 * size, size, size], anyAshlar(model), {
      jitter: 0.07,
      bevel: 0.03,
    });
}

function niche(model: SolidModel, halfWidth: number, sill: number, spring: number): void {
  for (const side of bothSides)
    for (const [k, y] of spread(sill, spring - 0.4, 4).entries())
      model.box(at(side * (halfWidth + 0.1), y, FACE), [k % 2 ? 0.3 : 0.38, 0.48, 0.3], anyFlag(model), {
        bevel: 0.03,
      });
  for (const turn of spread(-1.35, 1.35, 7))
    model.box(
      at((halfWidth + 0.02) * Math.sin(turn), spring + (halfWidth + 0.02) * Math.cos(turn), FACE, 0, 0, -turn),
      [0.36, 0.3, turn === 0 ? 0.38 : 0.3],
      turn === 0 ? coldFlag : anyFlag(model),
      { taper: 1.2, bevel: 0.03, closed: true },
    );
}

function backOfNiche(
  model: SolidModel,
  halfWidth: number,
  from: number,
  to: number,
  paint: p.Paint,
  tone: number,
): void {
  model.face(
    [
      [-halfWidth, from, 0.06],
      [halfWidth, from, 0.06],
      [halfWidth, to, 0.06],
      [-halfWidth, to, 0.06],
    ],
    paint,
    tone,
  );
  for (const side of bothSides) {
    const [a, b]: Triple[] = [
      [side * halfWidth, from, 0.06],
      [side * halfWidth, from, FACE + 0.05],
    ];
    const [left, right] = side < 0 ? [b, a] : [a, b];
    // Turned toward the middle.
    model.face([left, right, [right[0], to, right[2]], [left[0], to, left[2]]], ashlar, 0.6);
  }
}

/** A blind arch, deep in shade. */
export function wallArched(model: SolidModel): void {
  masonry(model, { x: 0, halfWidth: 1, from: 0.34, to: 3, arched: true });
  backOfNiche(model, 1.05, 0.3, 3.1, ashlar, 0.55);
  niche(model, 1, 0.34, 2);
  model.box(at(0, 0.3, 0.3), [2.4, 0.12, 0.5], coldFlag, { bevel: 0.03 });
}

/** Barred. */
const windowOnto =
  (view: p.Paint, tone: number) =>
  (model: SolidModel): void => {
    masonry(model, { x: 0, halfWidth: 0.75, from: 1.36, to: 3, arched: true });
    backOfNiche(model, 0.8, 1.3, 3.05, view, tone);
    niche(model, 0.75, 1.36, 2.25);
    model.box(at(0, 1.26, 0.34), [2, 0.14, 0.5], coldFlag, { bevel: 0.03 });
    for (const x of spread(-0.5, 0.5, 4)) model.pole([x, 1.36, 0.24], [x, 2.95, 0.24], 0.035, p.iron, { sides: 4 });
    for (const y of [1.75, 2.3]) model.box(at(0, y, 0.24), [1.5, 0.06, 0.09], p.iron);
  };

export const wallArchedwindowGated = windowOnto(p.gloom, 0.6);
export const wallWindowLit = windowOnto(p.paint('dayGlow', 0xfff2d0, null), 1);

/** Bars from floor to lintel, seen from both sides. */
export function wallGated(model: SolidModel): void {
  for (const y of [0, 1.9, 3.6]) model.box(at(0, y, 0), [4, y === 1.9 ? 0.14 : 0.22, 0.3], p.iron, { closed: true });
  for (const x of spread(-1.85, 1.85, 11)) model.pole([x, 0.1, 0], [x, 3.7, 0], 0.055, p.iron, { sides: 5 });
  for (const side of bothSides) model.box(at(side * 1.9, 0, 0), [0.24, 4, 0.5], anyAshlar(model), { bevel: 0.04 });
}

/** Free-standing, with an opening 3 wide. */
export function arch(model: SolidModel): void {
  for (const side of bothSides) {
    model.box(at(side * 1.76, 0, 0), [0.5, 0.3, 1], anyFlag(model), { bevel: 0.05 });
    for (const [k, y] of [0.3, 0.95, 1.55].entries())
      model.box(at(side * 1.76, y, 0), [k % 2 ? 0.42 : 0.47, k === 2 ? 0.6 : 0.64, 0.84], anyAshlar(model), {
        bevel: 0.04,
      });
  }
  for (const turn of spread(-1.42, 1.42, 11)) {
    const key = Math.abs(turn) < 0.01;
    model.box(
      at(1.52 * Math.sin(turn), 2.05 + 1.42 * Math.cos(turn), 0, 0, 0, -turn),
      [0.42, key ? 0.52 : 0.44, key ? 1.02 : 0.84],
      key ? coldFlag : anyAshlar(model),
      { taper: 1.18, bevel: 0.03, closed: true },
    );
  }
}

/** Round, on a square foot and under a square head. */
export function pillar(model: SolidModel): void {
  model.box(at(0, 0, 0), [1, 0.2, 1], anyFlag(model), { bevel: 0.05 });
  model.turned(
    at(0, 0.2, 0),
    [
      [0.47, 0],
      [0.47, 0.08],
      [0.39, 0.16],
    ],
    coldFlag,
    { sides: 10 },
  );
  for (const [k, y] of [0.36, 1.1, 1.85, 2.55].entries())
    model.turned(
      at(0, y, 0, 0.3 * k),
      [
        [0.37, 0],
        [0.385, 0.05],
        [0.385, 0.66],
        [0.36, 0.72],
      ],
      anyAshlar(model),
      { sides: 10, rough: 0.012 },
    );
  model.turned(
    at(0, 3.24, 0),
    [
      [0.38, 0],
      [0.5, 0.3],
      [0.5, 0.36],
    ],
    coldFlag,
    { sides: 10 },
  );
  model.box(at(0, 3.58, 0), [1, 0.42, 1], anyFlag(model), { bevel: 0.05 });
}

const dyes = {
  blue: p.paint('banner_blue', 0x2f568f, 'Cloth'),
  green: p.paint('banner_green', 0x3f6f3c, 'Cloth'),
  white: p.paint('banner_white', 0xb9b3a4, 'Cloth'),
  red: p.paint('banner_red', 0x8c2c28, 'Cloth'),
};

export const hanging =
  (colour: keyof typeof dyes, form: 'plain' | 'thin' | 'triple' | 'shield' | 'pattern' = 'plain') =>
  (model: SolidModel): void => {
    const cloth = dyes[colour];
    const band = colour === 'white' ? p.paint('banner_band', 0x6d6a70, 'Cloth') : p.saffron;
    if (form === 'triple') {
      for (const x of [-0.8, 0.8]) banner(model, at(x, 3.2, 0.55), 0.55, 1.55, cloth, band);
      banner(model, at(0, 3.4, 0.58), 0.85, 2.2, cloth, band);
      return;
    }
    banner(model, at(0, 3.4, 0.55), form === 'thin' ? 0.6 : 1, 2.2, cloth, band);
    if (form === 'shield') {
      model.disc(at(0, 2.35, 0.6), 0.3, 0.05, p.steel, 8);
      model.disc(at(0, 2.35, 0.64), 0.2, 0.05, p.gold, 8);
    }
    if (form === 'pattern')
      for (const y of [1.75, 2.25])
        for (const side of [0.02, -0.02])
          model.face(
            side > 0
              ? [
                  [0, y - 0.22, 0.6],
                  [0.22, y, 0.6],
                  [0, y + 0.22, 0.6],
                  [-0.22, y, 0.6],
                ]
              : [
                  [-0.22, y, 0.5],
                  [0, y + 0.22, 0.5],
                  [0.22, y, 0.5],
                  [0, y - 0.22, 0.5],
                ],
            p.saffron,
          );
  };
