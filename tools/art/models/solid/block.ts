// The block everything is cut from: corners a little off, upper edges cut, so that each stone and beam catches a
// line of light.

import { Box3, Vector3 } from 'three';
import type { Triple } from './faces';

const THIN = 0.25; // yards; thinner parts get no cut edges, it wouldn't show
const BEVEL = 0.05; // yards
const JITTER = 0.015;
const [X, Y, Z] = [0, 1, 2];

export interface BlockCut {
  /** Width of the cut edges. */
  bevel?: number;
  /** How far the corners stray. */
  jitter?: number;
  /** Size of the top. */
  taper?: number;
  /** With a bottom face. */
  closed?: boolean;
}

/** Round a square, counter-clockwise from above. */
export const fourCorners = [
  [-1, 1],
  [1, 1],
  [1, -1],
  [-1, -1],
] as const;

function cutOf(smallest: number, bevel: number): number {
  return smallest < THIN ? 0 : Math.min(bevel, smallest * 0.3);
}

/** The room that is inside a block however its corners stray. It touches none of the block's own faces. */
export function blockCore(
  [width, height, depth]: Triple,
  { bevel = BEVEL, jitter = JITTER, taper = 1 }: BlockCut,
): Box3 {
  const smallest = Math.min(width, height, depth);
  const skin = 0.002 + smallest * jitter * 1.5 + cutOf(smallest, bevel) * (2 / 3);
  const [x, z] = [width, depth].map((side) => (side / 2) * Math.min(1, taper));
  return new Box3(new Vector3(-x, 0, -z), new Vector3(x, height, z)).expandByScalar(-skin);
}

/** The faces of a block that stands on the origin. */
export function blockFaces(
  [width, height, depth]: Triple,
  random: () => number,
  { bevel = BEVEL, jitter = JITTER, taper = 1, closed = false }: BlockCut,
): Triple[][] {
  const smallest = Math.min(width, height, depth);
  const strays = Array.from({ length: 24 }, () => (random() - 0.5) * smallest * jitter * 3);
  const cut = cutOf(smallest, bevel);

  // Each corner is three points, one on every face that meets there.
  const corner = ([x, y, z, face]: number[]): Triple => {
    const stray = 3 * ((x > 0 ? 4 : 0) + (y > 0 ? 2 : 0) + (z > 0 ? 1 : 0));
    const size = y > 0 ? taper : 1;
    return [
      x * (width / 2 - (face === X ? 0 : cut)) * size + strays[stray],
      y > 0 ? height - (face === Y ? 0 : cut) + strays[stray + 1] : 0,
      z * (depth / 2 - (face === Z ? 0 : cut)) * size + strays[stray + 2],
    ];
  };
  const top = fourCorners.map(([x, z]) => [x, 1, z, Y]);
  const bottom = fourCorners.map(([x, z]) => [x, -1, z, Y]).reverse();
  // biome-ignore format: a table
  const half = (s: number) => [
    [[s, -1, s, X], [s, -1, -s, X], [s, 1, -s, X], [s, 1, s, X]], // sides
    [[-s, -1, s, Z], [s, -1, s, Z], [s, 1, s, Z], [-s, 1, s, Z]],
    [[-s, 1, s, Z], [s, 1, s, Z], [s, 1, s, Y], [-s, 1, s, Y]], // upper edges
    [[s, 1, s, X], [s, 1, -s, X], [s, 1, -s, Y], [s, 1, s, Y]],
    [[s, -1, s, Z], [s, -1, s, X], [s, 1, s, X], [s, 1, s, Z]], // upright edges
    [[s, -1, -s, X], [s, -1, -s, Z], [s, 1, -s, Z], [s, 1, -s, X]],
    [[s, 1, s, Z], [s, 1, s, X], [s, 1, s, Y]], // upper corners
    [[s, 1, -s, X], [s, 1, -s, Z], [s, 1, -s, Y]],
  ].slice(0, cut > 0 ? undefined : 2);
  return [...half(1), ...half(-1), top, ...(closed ? [bottom] : [])].map((face) => face.map(corner));
}
