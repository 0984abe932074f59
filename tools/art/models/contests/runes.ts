// The three runes of the battleground: a wing, a blade and a shield, thick enough to be told apart from any side.

import type { ArtRow } from '../../pipeline/artRow';
import { at, type Triple } from '../solid/faces';
import { modelRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { bothSides, type SolidModel } from '../solid/solidModel';

/** The game lays the rune's own colour over them. */
const bright = p.paint('rune_bright', 0xffffff, 'Metal');
const plain = p.paint('rune_plain', 0xd0d0d0, 'Metal');
const deep = p.paint('rune_deep', 0x9a9a9a, 'Metal');

/**
 * Corners in the x-y plane. The first is not repeated at the end, since `slab` closes the loop
 * itself.
 */
type Outline = [x: number, y: number][];

/** A flat figure with sloping edges on both faces. Counter-clockwise. */
function slab(model: SolidModel, outline: Outline, half: number, paint: p.Paint, inset = 0.82): void {
  // The mean of the corners, not of the area. The wedges fan out from it, so it has to lie where
  // every corner can be seen, as it does in a convex outline.
  const middle = outline.reduce(([x, y], [px, py]) => [x + px / outline.length, y + py / outline.length], [0, 0]);
  // A smaller `inset` gives longer slopes: at 0.5 the blade's tip, at 0.86 with its middle at
  // 0.556, is drawn in to 0.708 on the faces.
  const inner = outline.map(([x, y]) => [middle[0] + (x - middle[0]) * inset, middle[1] + (y - middle[1]) * inset]);
  for (const side of bothSides) {
    const face = inner.map(([x, y]): Triple => [x, y, side * half]);
    for (const k of outline.keys()) {
      const next = (k + 1) % outline.length;
      const rim: Triple[] = [
        [outline[k][0], outline[k][1], 0],
        [outline[next][0], outline[next][1], 0],
        face[next],
        face[k],
      ];
      // Seen from behind, the same corners run clockwise, so the back reverses them to face
      // outward. The tone swings between 0.5 and 1 from edge to edge (0.75, 0.92, 0.5 for the
      // first three), which tells the slopes apart.
      model.face(side > 0 ? rim : rim.reverse(), paint, 0.75 + 0.25 * Math.sin(2.4 * k));
      const wedge: Triple[] = [[middle[0], middle[1], side * half], face[k], face[next]];
      model.face(side > 0 ? wedge : wedge.reverse(), paint, 1);
    }
  }
}

/** Five feathers, the longest on top. */
function sprint(model: SolidModel): void {
  // From k = 0 to 4 the length falls from 0.78 to 0.34 and the tilt goes from 0.42 to -0.38. Steps
  // of 0.02 in z keep overlapping feathers out of one plane.
  for (let k = 0; k < 5; k++) {
    const length = 0.78 - 0.11 * k;
    model.within(at(-0.3, 0.62 - 0.13 * k, 0.02 * k, 0, 0, 0.42 - 0.2 * k), () =>
      slab(
        model,
        [
          [0, -0.07],
          [0.7 * length, -0.08],
          [length, 0.04],
          [0.6 * length, 0.08],
          [0, 0.07],
        ],
        0.07,
        k % 2 ? plain : bright,
      ),
    );
  }
  model.lump(at(-0.3, 0.42, 0), [0.11, 0.3, 0.09], deep, { rough: 0.04 });
}

function damage(model: SolidModel): void {
  slab(
    model,
    [
      [-0.085, 0.26],
      [0.085, 0.26],
      [0.12, 0.7],
      [0, 0.86],
      [-0.12, 0.7],
    ],
    0.07,
    bright,
    0.5,
  );
  model.box(at(0, 0.19, 0), [0.46, 0.08, 0.13], plain, { bevel: 0.025, closed: true });
  // Both ends are sunk into their neighbours, the guard above and the knob below, so no gap shows.
  model.pole([0, 0.05, 0], [0, 0.2, 0], 0.045, deep);
  model.lump(at(0, 0.04, 0), [0.07, 0.06, 0.07], plain, { rough: 0.04 });
}

function defense(model: SolidModel): void {
  slab(
    model,
    [
      [0, 0],
      [0.24, 0.2],
      [0.33, 0.5],
      [0.31, 0.78],
      [0, 0.84],
      [-0.31, 0.78],
      [-0.33, 0.5],
      [-0.24, 0.2],
    ],
    0.09,
    plain,
  );
  // The two bars differ by 0.01 in depth, so their faces don't flicker where they cross.
  model.box(at(0, 0.12, 0), [0.09, 0.64, 0.24], bright, { bevel: 0.03, closed: true });
  model.box(at(0, 0.46, 0), [0.5, 0.09, 0.23], bright, { bevel: 0.03, closed: true });
}

/**
 * The functions' names become the file names: renaming one moves its model.
 */
export const rows: ArtRow[] = Object.entries({ sprint, damage, defense }).map(([name, build]) =>
  modelRow(`/models/runes/${name}.glb`, build),
);
