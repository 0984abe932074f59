// Petals and leaves as large as walls: veined from foot to tip, with an edge that turns outward.

import type { Matrix4 } from 'three';
import type { Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import type { SolidModel } from '../solid/solidModel';

/** A place on a petal: at one of its rows, and from its left edge (-1) to its right (1) as one sees it from outside. */
export type PetalPoint = (row: number, side: number) => Triple;

export interface PetalLook {
  /** From foot to tip. What is never seen has none. */
  paints?: readonly Paint[];
  /** Of the side that looks inward, or up once it has opened. */
  inside?: readonly Paint[];
  /** The first row whose inside is seen. */
  opens?: number;
  /** 0 for what is small. */
  veins?: number;
}

/** Of the half of a petal. */
const VEIN_WIDTH = 0.09;
/** By how many paints they lag behind: they carry the colour of the foot upward. */
const FOOT_IN_VEINS = 2;

/** Where the faces of a petal meet from edge to edge, and how light it is there. */
function linesAcross(veins: number): [side: number, tone: number][] {
  if (veins === 0) return [-1, 0, 1].map((side) => [side, 1]);
  const middles = Array.from({ length: veins }, (_, k) => (2 * (k + 1)) / (veins + 1) - 1);
  const within = middles.flatMap((side): [number, number][] => [
    [side - VEIN_WIDTH, 1],
    [side, 0.72],
    [side + VEIN_WIDTH, 1],
  ]);
  return [[-1, 1], ...within, [1, 1]];
}

export function petalSkin(model: SolidModel, rows: number, point: PetalPoint, look: PetalLook): void {
  const { paints = [], inside = [], opens = 0, veins = 3 } = look;
  const paintAt = (choice: readonly Paint[], row: number, isVein: boolean): Paint | undefined => {
    const place = Math.min(choice.length - 1, Math.floor((choice.length * (row - 0.5)) / (rows - 1)));
    const carried = choice[Math.max(0, place - FOOT_IN_VEINS)];
    // What shines at the foot stays there.
    return isVein && carried?.stuff ? carried : choice[place];
  };
  const light = 0.97 + model.stray(0.03);
  const lines = linesAcross(veins);
  // Toward their feet petals lie edge to edge, with shade in between. Veins run out before the tip.
  const toneAt = (row: number, [side, vein]: (typeof lines)[number]): number => {
    const up = row / (rows - 1);
    return light * (1 - 0.45 * (1 - up) * side ** 4) * (vein + (1 - vein) * up ** 3);
  };
  for (let row = 1; row < rows; row++) {
    for (let column = 1; column < lines.length; column++) {
      const [left, right] = [lines[column - 1], lines[column]];
      const places = [
        [row - 1, left],
        [row - 1, right],
        [row, right],
        [row, left],
      ] as const;
      const isVein = left[1] !== right[1];
      const corners = places.map(([up, [side]]) => point(up, side));
      const tones = places.map(([up, line]) => toneAt(up, line));
      const [outer, inner] = [paints, inside].map((choice) => paintAt(choice, row, isVein));
      if (outer) model.face(corners, outer, tones);
      if (inner && row > opens) model.face(corners.toReversed(), inner, tones.toReversed());
    }
  }
}

/** Of a leaf: how far it reaches, how high, and half its width in yards. */
type LeafRow = readonly [out: number, y: number, half: number];

/** With a row more between each two, on the curve through all. */
export function smoothed(rows: readonly LeafRow[]): LeafRow[] {
  return rows.flatMap((row, k) => {
    const next = rows[k + 1];
    if (!next) return [row];
    const [before, after] = [rows[k - 1] ?? row, rows[k + 2] ?? next];
    const part = (i: 0 | 1 | 2) => (9 * (row[i] + next[i]) - before[i] - after[i]) / 16;
    return [row, [part(0), part(1), part(2)] as const];
  });
}

/** It grows from `place` along +z. */
export function leaf(
  model: SolidModel,
  place: Matrix4,
  rows: readonly LeafRow[],
  { fold = 0.25, veins = 1, ...look }: PetalLook & { fold?: number },
): void {
  const point: PetalPoint = (row, side) => {
    const [out, y, half] = rows[row];
    return [side * half, y + fold * half * Math.abs(side), out];
  };
  model.within(place, () => petalSkin(model, rows.length, point, { inside: look.paints, ...look, veins }));
}
