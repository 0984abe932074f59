// The middle of the first seal, before the door: a crown over a sword, and the words about them. It has split, and its halves
// have slid past each other.

import { Color } from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import { type Stonework, stripBetween, type Triple } from '../stonework';

type Corner = readonly [u: number, v: number];

const basalt = new Color(0x3a3644);
const slate = new Color(0x6c6876);
const gilt = new Color(0xd4b06a);
const abyss = new Color(0x0c0a12);

/** Where it has split: the way that the crack goes, and by how much each half has slid along it and away from it. */
const SPLIT = { turn: 0.72, slid: 0.62, apart: 0.42 };
const [alongU, alongV] = [Math.sin(SPLIT.turn), Math.cos(SPLIT.turn)];
const sideOf = ([u, v]: Corner): number => u * alongV - v * alongU;

/** What of a convex outline lies on one side of the split. */
function halfOf(outline: readonly Corner[], side: number): Corner[] {
  const kept: Corner[] = [];
  for (const [k, corner] of outline.entries()) {
    const next = outline[(k + 1) % outline.length];
    const [here, there] = [side * sideOf(corner), side * sideOf(next)];
    if (here >= 0) kept.push(corner);
    if (here * there < 0) {
      const share = here / (here - there);
      kept.push([lerp(corner[0], next[0], share), lerp(corner[1], next[1], share)]);
    }
  }
  return kept;
}

/** Drawn for an eye that looks along the floor. */
const TALL = 1.24;
const CROWN: readonly (readonly Corner[])[] = [
  [
    [-3.9, -1.1],
    [3.9, -1.1],
    [4.05, 0.1],
    [-4.05, 0.1],
  ],
  [
    [-4.1, 0.42],
    [4.1, 0.42],
    [4.3, 1.5],
    [-4.3, 1.5],
  ],
  ...[
    [-4.3, -2.7, -5, 4.1],
    [-2.55, -0.95, -2.1, 3.5],
    [-0.8, 0.8, 0, 5.2],
    [0.95, 2.55, 2.1, 3.5],
    [2.7, 4.3, 5, 4.1],
  ].map(([from, to, tip, high]): Corner[] => [
    [from, 1.5],
    [to, 1.5],
    [tip, high],
  ]),
];
const SWORD: readonly (readonly Corner[])[] = [
  [
    [-1.5, -2],
    [1.5, -2],
    [1.5, -1.6],
    [-1.5, -1.6],
  ],
  [
    [-0.42, -4.6],
    [0, -5.8],
    [0.42, -4.6],
    [0.42, -2.2],
    [-0.42, -2.2],
  ],
];

export function layRoundel(
  work: Stonework,
  { x, z }: Point,
  letters: readonly (readonly (readonly number[])[])[],
): void {
  /** `v` leads away from who comes in. */
  const lay = (outline: readonly Corner[], y: number, colour: Color, tone = 1) => {
    for (const side of [-1, 1]) {
      const half = halfOf(outline, side);
      if (half.length < 3) continue;
      const [du, dv] = [
        side * (SPLIT.slid * alongU + SPLIT.apart * alongV),
        side * (SPLIT.slid * alongV - SPLIT.apart * alongU),
      ];
      const corners = half.map(([u, v]): Triple => [x + u + du, y, z + v + dv]).reverse();
      work.face(corners, colour, tone);
    }
  };
  const round = (radius: number, from: number, to: number, steps: number): Corner[] =>
    Array.from({ length: steps + 1 }, (_, k) => {
      const turn = lerp(from, to, k / steps);
      return [radius * Math.sin(turn), radius * Math.cos(turn)];
    });
  const ring = (inner: number, outer: number, count: number, colour: Color, y: number, gap = 0.05) => {
    for (let k = 0; k < count; k++) {
      const [from, to] = [(FULL_TURN * (k + 0.2)) / count, (FULL_TURN * (k + 1.2)) / count];
      const steps = Math.max(1, Math.round(24 / count));
      const outline = [
        ...round(outer - gap, from + gap / outer, to - gap / outer, steps).reverse(),
        ...round(inner + gap, from + gap / Math.max(inner, 1), to - gap / Math.max(inner, 1), steps),
      ];
      lay(outline, y, colour, 0.84 + 0.32 * drawAt(k, outer));
    }
  };
  lay(round(11.3, 0, FULL_TURN, 40).slice(1).reverse(), 0.036, abyss);
  ring(10.5, 11.15, 24, slate, 0.042);
  ring(7.5, 10.45, 12, basalt, 0.042);
  ring(4.4, 7.45, 10, slate, 0.042);
  ring(0, 4.4, 5, slate, 0.042);
  for (const radius of [7.75, 10.2]) ring(radius - 0.06, radius + 0.06, 36, gilt, 0.048, 0);
  const count = 22;
  for (let k = 0; k < count; k++) {
    const turn = (FULL_TURN * k) / count;
    const onto = (u: number, v: number): Corner => {
      const [out, aside] = [8.98 - 0.78 * v, 0.5 * u];
      return [out * Math.sin(turn) + aside * Math.cos(turn), out * Math.cos(turn) - aside * Math.sin(turn)];
    };
    for (const way of letters[Math.floor(letters.length * drawAt(k, 5))])
      for (let at = 2; at < way.length; at += 2) {
        const stroke = stripBetween(onto(way[at - 2], way[at - 1]), onto(way[at], way[at + 1]), 0.15);
        lay(stroke.reverse(), 0.049, gilt, 0.5 + 0.5 * drawAt(k + at, 9));
      }
  }
  for (const [k, part] of [...CROWN, ...SWORD].entries())
    lay(
      part.map(([u, v]) => [u, TALL * v]),
      0.05,
      gilt,
      0.86 + 0.1 * (k % 3),
    );
  for (const u of [-2.6, 0, 2.6])
    lay(
      [
        [u - 0.45, -0.5],
        [u, -0.85],
        [u + 0.45, -0.5],
        [u, -0.15],
      ],
      0.055,
      basalt,
    );
}
