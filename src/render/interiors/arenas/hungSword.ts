// The sword over the sand. Nobody knows whose it was; it hangs by four chains from the pillars, with its flat to both gates.

import { Color } from 'three';
import type { Pos } from '../../../game/content/shared/geometry';
import { lerp } from '../../../game/content/shared/numbers';
import { drawAt } from '../dressings';
import type { Mould } from '../moulds';
import { Stonework, type Triple } from '../stonework';

const steel = new Color(0xc3cad2);
const bright = new Color(0xf4f6f4);
const burnt = new Color(0x6b5f62);
const gold = new Color(0xe0a53c);
const hide = new Color(0x5e2a20);
const iron = new Color(0x40393a);

/** From its pommel to its point, and how far it stands out to either side of that line. */
export const SWORD = { from: -14.2, guard: -8.2, to: 14.6, half: 1.02 };
const THICK = 0.3;

/** Half its breadth at a place of the blade. */
const breadth = (x: number): number => {
  const left = (SWORD.to - x) / 4.2;
  return SWORD.half * (left < 1 ? Math.max(0, left) ** 0.8 : 1 + 0.06 * (left - 1));
};

export function makeSword(y: number, z: number): Mould {
  const work = new Stonework('plain');
  const at = (x: number, up: number, out: number): Triple => [x, y + up, z + out];
  /** On both flats. */
  const flat = (corners: readonly (readonly [x: number, up: number, out: number])[], colour: Color | Color[]) => {
    const side = corners.map(([x, up, out]) => at(x, up, out));
    const other = corners.map(([x, up, out]) => at(x, up, -out)).reverse();
    work.face(side, colour);
    work.face(other, Array.isArray(colour) ? [...colour].reverse() : colour);
  };
  const steps = 22;
  for (let k = 0; k < steps; k++) {
    const [x0, x1] = [k, k + 1].map((step) => lerp(SWORD.guard + 0.5, SWORD.to, step / steps));
    const [b0, b1] = [breadth(x0), breadth(x1)];
    const notch = drawAt(k, 3.3) < 0.16 ? 0.16 : 0;
    for (const side of [-1, 1]) {
      const ridge = [x0, 0.2 * side * b0, THICK] as const;
      const ridge1 = [x1, 0.2 * side * b1, THICK] as const;
      const edge = [x0, side * (b0 - notch), 0.02] as const;
      const edge1 = [x1, side * b1, 0.02] as const;
      const tone = steel.clone().lerp(burnt, 0.5 * drawAt(k, side) ** 2);
      const rim = side > 0 ? bright : steel;
      flat(
        side > 0 ? [ridge, ridge1, edge1, edge] : [edge, edge1, ridge1, ridge],
        side > 0 ? [tone, tone, rim, rim] : [rim, rim, tone, tone],
      );
    }
    // The groove, in which signs were cut.
    flat(
      [
        [x0, -0.2 * b0, THICK],
        [x1, -0.2 * b1, THICK],
        [x1, 0.2 * b1, THICK],
        [x0, 0.2 * b0, THICK],
      ],
      burnt,
    );
  }
  const box = (x0: number, x1: number, low: number, high: number, out: number, colour: Color) => {
    flat(
      [
        [x0, low, out],
        [x1, low, out],
        [x1, high, out],
        [x0, high, out],
      ],
      colour,
    );
    for (const [a, b, c, d, tone] of [
      [x0, high, x1, high, 1.15],
      [x1, low, x0, low, 0.5],
      [x1, high, x1, low, 0.8],
      [x0, low, x0, high, 0.8],
    ])
      work.face([at(a, b, out), at(c, d, out), at(c, d, -out), at(a, b, -out)], colour, tone);
  };
  box(SWORD.guard, SWORD.guard + 0.7, -2.3, 2.3, 0.5, gold);
  for (const side of [-1, 1])
    box(SWORD.guard - 0.1, SWORD.guard + 1.3, 1.9 * side - 0.45, 1.9 * side + 0.45, 0.56, gold);
  box(SWORD.from + 1, SWORD.guard, -0.42, 0.42, 0.4, hide);
  for (let x = SWORD.from + 1.4; x < SWORD.guard; x += 0.9) box(x, x + 0.2, -0.47, 0.47, 0.45, gold);
  box(SWORD.from - 0.3, SWORD.from + 1.1, -0.8, 0.8, 0.6, gold);
  return work.mould();
}

/** Flat links, every second one on edge. */
export function makeChain(from: Pos, to: Pos, size: number): Mould {
  const work = new Stonework('plain');
  const way = [to.x - from.x, to.y - from.y, to.z - from.z];
  const length = Math.hypot(...way);
  const [ax, ay, az] = way.map((part) => part / length);
  const flat = Math.hypot(ax, az) || 1;
  const [across, on]: [Triple, Triple] = [
    [az / flat, 0, -ax / flat],
    [(-ax * ay) / flat, flat, (-az * ay) / flat],
  ];
  const count = Math.round(length / (1.5 * size));
  for (let k = 0; k < count; k++) {
    const side = k % 2 ? across : on;
    const point = (along: number, out: number): Triple => {
      const s = ((k + along) * length) / count;
      return [from.x + ax * s + out * side[0], from.y + ay * s + out * side[1], from.z + az * s + out * side[2]];
    };
    for (const out of [-1, 1]) {
      const bar = [
        point(0, 0.2 * size * out),
        point(1, 0.2 * size * out),
        point(0.86, 0.46 * size * out),
        point(0.14, 0.46 * size * out),
      ];
      work.face(bar, iron);
      work.face([...bar].reverse(), iron, 0.8);
    }
  }
  return work.mould();
}
