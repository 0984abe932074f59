// The organ that the Litany was sung to. It has grown along the walls like reed, and still sounds under water. Drawn at a
// third of its size, for it is seen from afar.

import type { ArtRow } from '../../pipeline/artRow';
import { at, type Triple } from '../solid/faces';
import { packRow } from '../solid/modelRow';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { choirWindow } from './choirWindow';
import { greatOrgan } from './greatOrgan';
import { bogOak, breath, deepBreath, pewter, pipe, tarnish, verdigris } from './organPipes';

/** About 1.4 wide: pipes that rise to one side. */
const rank =
  (heights: readonly number[]) =>
  (model: SolidModel): void => {
    model.box(at(0, 0, 0), [1.42, 0.14, 0.3], bogOak, { bevel: 0 });
    for (const [k, x] of spread(-0.54, 0.54, heights.length).entries())
      pipe(
        model,
        x + model.stray(0.02),
        0.1 + 0.05 * model.random(),
        0.02 * (k % 2),
        0.15 + 0.014 * (k % 3),
        heights[k],
      );
  };

/** They reach into the room over people's heads. Drawn from the wall, true to size. */
function trumpets(model: SolidModel): void {
  for (const [k, x] of spread(-1.5, 1.5, 5).entries()) {
    const reach = 3.1 + 0.9 * (k % 2);
    const place = at(x, 0, 0, 0.24 * x, Math.PI / 2 - 0.24);
    model.turned(
      place,
      [
        [0.08, 0],
        [0.12, 0.7 * reach],
        [0.2, 0.88 * reach],
        [0.42, reach],
      ],
      k % 2 ? pewter : tarnish,
      {
        sides: 8,
      },
    );
    model.within(place, () =>
      model.face(
        around(8).map((turn) => [0.36 * Math.sin(turn), reach - 0.06, 0.36 * Math.cos(turn)]),
        breath,
      ),
    );
  }
  model.beam([-1.8, -0.1, 0.1], [1.8, -0.1, 0.1], 0.34, bogOak);
}

/** The way on leads through the mouth of the greatest pipe. Towers stand on both sides, with trumpets before them. */
function organFront(model: SolidModel): void {
  const [radius, lip, half] = [0.98, 1.34, 0.62];
  const arc = spread(-Math.PI / 2, Math.PI / 2, 13);
  const round = (turn: number, y: number, out = radius): Triple => [
    out * Math.sin(turn),
    y,
    0.62 * out * Math.cos(turn),
  ];
  for (let k = 1; k < arc.length; k++) {
    const [a, b] = [arc[k - 1], arc[k]];
    const isOpen = Math.abs(Math.sin((a + b) / 2) * radius) < half;
    for (const [from, to] of spread(isOpen ? lip : 0, 4.4, 5)
      .map((y, n, all) => [y, all[n + 1]])
      .slice(0, -1))
      model.face(
        [round(a, from), round(b, from), round(b, to), round(a, to)],
        pewter,
        0.45 + 0.55 * Math.cos((a + b) / 2 - 0.2),
      );
  }
  // What one sees in it, and its upper lip.
  model.face(
    [
      [-0.7, 0, 0.1],
      [0.7, 0, 0.1],
      [0.7, lip, 0.1],
      [-0.7, lip, 0.1],
    ],
    deepBreath,
  );
  for (const side of bothSides) {
    const corners: Triple[] = [
      [0.66 * side, lip - 0.04, 0.5],
      [0, lip - 0.04, 0.66],
      [0, 2.7, 0.63],
    ];
    model.face(side > 0 ? corners.reverse() : corners, tarnish, 0.5);
    model.beam([0.7 * side, 0, 0.46], [0.7 * side, lip, 0.46], 0.09, verdigris);
    model.beam([0.7 * side, lip, 0.48], [0, lip, 0.64], 0.08, pewter);
    model.box(at(1.6 * side, 0, 0), [1.24, 0.5, 0.5], bogOak, { bevel: 0.02 });
    for (const [k, out] of spread(1.14, 2.1, 5).entries())
      pipe(
        model,
        side * out,
        0.5,
        0.08 * Math.sin((k / 4) * Math.PI),
        0.12,
        2 + 1.5 * Math.sin(((k + 0.6) / 5.2) * Math.PI),
      );
    for (const [k, out] of spread(1.2, 2.04, 4).entries()) {
      const place = at(side * out, 1.5, 0.16, 0.2 * side * (k - 1), Math.PI / 2 - 0.12);
      const reach = 1.2 - 0.1 * k;
      model.turned(
        place,
        [
          [0.03, 0],
          [0.045, 0.7 * reach],
          [0.13, reach],
        ],
        pewter,
        { sides: 7 },
      );
      model.within(place, () =>
        model.face(
          around(7).map((turn) => [0.115 * Math.sin(turn), reach - 0.02, 0.115 * Math.cos(turn)]),
          breath,
        ),
      );
    }
  }
}

export const rows: ArtRow[] = [
  packRow('/models/dungeon/drowned_litany.glb', 3, {
    organ_rank_A: { build: rank([1, 1.35, 1.8, 2.4]) },
    organ_rank_B: { build: rank([2.5, 1.9, 1.4, 1.1]) },
    organ_trumpets: { build: trumpets },
    organ_front: { build: organFront },
    great_organ: { build: greatOrgan },
    choir_window: { build: choirWindow },
  }),
];
