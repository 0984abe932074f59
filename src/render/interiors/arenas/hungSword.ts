// The sword over the sand. Nobody knows whose it was; it hangs by four chains from the pillars, with its flat to both gates.

import { Color, Vector3 } from 'three';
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

/** Where iron is bound round it for the chains: the half of that which stands up, and out. */
export const STRAPS = [
  { x: SWORD.guard - 1.5, half: 0.66, out: 0.6 },
  { x: SWORD.to - 6, half: 1.2, out: 0.42 },
] as const;
const LUG = 0.3; // yards that each strap stands up over the steel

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
  for (const { x, half, out } of STRAPS) {
    box(x - 0.32, x + 0.32, -half, half, out, iron);
    box(x - 0.14, x + 0.14, half, half + LUG, 0.2, iron);
  }
  return work.mould();
}

/** Of a link: shares of its length and of its breadth, once round. */
const LINK: readonly (readonly [along: number, out: number])[] = [
  [-1, 0.4],
  [-0.6, 1],
  [0.6, 1],
  [1, 0.4],
  [1, -0.4],
  [0.6, -1],
  [-0.6, -1],
  [-1, -0.4],
];

/** From a bolt on top of a pillar to a strap of the sword; every second link stands on edge. */
export function makeChain(bolt: Pos, strap: (typeof STRAPS)[number], sword: { y: number; z: number }): Mould {
  const work = new Stonework('plain');
  const from = new Vector3(bolt.x, bolt.y + 0.32, bolt.z);
  const to = new Vector3(strap.x, sword.y + strap.half + LUG / 2, sword.z);
  const way = to.clone().sub(from).normalize();
  const across = new Vector3(0, 1, 0).cross(way).normalize();
  const up = way.clone().cross(across);
  const count = Math.round(from.distanceTo(to) / 0.72);
  const half = (0.62 * from.distanceTo(to)) / count;
  const middle = new Vector3();
  for (let k = 0; k < count; k++) {
    const share = (k + 0.5) / count;
    middle.lerpVectors(from, to, share).y -= 1.7 * share * (1 - share);
    const [side, face] = k % 2 ? [across, up] : [up, across];
    /** Of the four edges of its iron, from the outer near one round. */
    const corner = (n: number, edge: number): Triple => {
      const [along, out] = LINK[n % LINK.length];
      const isInner = edge % 4 > 1;
      return middle
        .clone()
        .addScaledVector(way, along * (isInner ? half - 0.11 : half))
        .addScaledVector(side, out * (isInner ? 0.15 : 0.28))
        .addScaledVector(face, edge % 4 === 0 || edge % 4 === 3 ? 0.07 : -0.07)
        .toArray();
    };
    for (const n of LINK.keys())
      for (const [edge, tone] of [1.1, 0.8, 0.7, 1].entries())
        work.face([corner(n, edge), corner(n, edge + 1), corner(n + 1, edge + 1), corner(n + 1, edge)], iron, tone);
  }
  return work.mould();
}
