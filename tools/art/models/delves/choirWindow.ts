// Two lancets under a pointed arch, as they stand high in the Litany's walls. Half of the glass is gone, and what is left
// has taken the colours of the deep. Drawn at half its size.

import { anyFlag, coldFlag, joint } from '../interiors/paints';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';

const night = p.paint('choir_night', 0xc4e6f4, null);
const panes = [
  p.paint('choir_pane_deep', 0x23485a, null),
  p.paint('choir_pane_sea', 0x2c5f62, null),
  p.paint('choir_pane_pale', 0x41707c, null),
  p.paint('choir_pane_dusk', 0x35414f, null),
];

/** Half the width of the whole, where its arch begins, and how far beyond the middle each side of that is struck from. */
const [HALF, SPRING, BEYOND] = [1, 3, 0.9];
const LEAD = 0.022;
const BACK = 0.04;

/** Of an arch of that half width, so far above its spring. */
const archHalf = (half: number, up: number): number => {
  const radius = half * (1 + BEYOND);
  return Math.sqrt(Math.max(0, radius * radius - up * up)) - half * BEYOND;
};
const archRise = (half: number): number => half * Math.sqrt((1 + BEYOND) ** 2 - BEYOND ** 2);

function glaze(model: SolidModel, middle: number, half: number, foot: number, spring: number): void {
  const top = spring + archRise(half);
  const rows = Math.round((top - foot) / 0.36);
  const widthAt = (y: number) => (y < spring ? half : archHalf(half, y - spring));
  for (let row = 0; row < rows; row++) {
    const [low, high] = [row, row + 1].map((k) => foot + ((top - foot) * k) / rows);
    for (const side of [0, 1]) {
      const share = (low - foot) / (top - foot);
      // What broke, broke from the middle outward, and took the lead with it.
      const isGone = model.random() < 1.25 - 2.6 * Math.abs(share - 0.55);
      const lead = isGone ? 0 : LEAD;
      const edge = (y: number, across: number) => middle + widthAt(y) * (2 * across - 1);
      const corners: Triple[] = [
        [edge(low, side / 2) + lead, low + lead, BACK],
        [edge(low, (side + 1) / 2) - lead, low + lead, BACK],
        [edge(high, (side + 1) / 2) - lead, high, BACK],
        [edge(high, side / 2) + lead, high, BACK],
      ];
      model.face(corners, isGone ? night : model.pick(panes));
    }
  }
}

function archOf(model: SolidModel, middle: number, half: number, spring: number, width: number, depth: number): void {
  const steps = spread(0, 1, 6);
  for (const side of bothSides)
    for (let k = 1; k < steps.length; k++) {
      const [from, to] = [steps[k - 1], steps[k]].map((share): Triple => {
        const up = archRise(half) * Math.sin((share * Math.PI) / 2);
        return [middle + side * archHalf(half, up), spring + up, depth / 2];
      });
      model.beam(from, to, width, anyFlag(model), depth);
    }
}

export function choirWindow(model: SolidModel): void {
  const dark: Triple[] = [
    ...[-1, 1].map((side): Triple => [side * HALF, 0.1, 0.01]),
    ...[0, 0.5, 0.85, 1].map((share): Triple => {
      const up = share * archRise(HALF);
      return [archHalf(HALF, up), SPRING + up, 0.01];
    }),
    ...[0.85, 0.5, 0].map((share): Triple => {
      const up = share * archRise(HALF);
      return [-archHalf(HALF, up), SPRING + up, 0.01];
    }),
  ];
  model.face(dark, joint, 0.4);
  for (const side of bothSides) glaze(model, 0.49 * side, 0.41, 0.16, SPRING - 0.3);
  // The eye over them.
  const eye = SPRING + 0.85;
  const rim = spread(0, 2 * Math.PI, 9).slice(0, -1);
  model.face(
    rim.map((turn): Triple => [0.3 * Math.cos(turn), eye + 0.3 * Math.sin(turn), BACK]),
    night,
  );
  model.hoop(at(0, eye, 0.1), 0.42, 0.1, 0.14, coldFlag, 8);
  for (const side of bothSides) {
    archOf(model, 0.49 * side, 0.46, SPRING - 0.3, 0.08, 0.14);
    for (const [k, y] of spread(0, SPRING - 0.75, 4).entries())
      model.box(at(side * (HALF + 0.06), y, 0.12), [k % 2 ? 0.26 : 0.34, 0.75, 0.3], anyFlag(model), { bevel: 0.03 });
  }
  archOf(model, 0, HALF + 0.06, SPRING, 0.26, 0.3);
  model.box(at(0, 0, 0.08), [0.11, SPRING + 0.3, 0.16], coldFlag, { bevel: 0.02 });
  model.box(at(0, 0, 0.14), [2.6, 0.14, 0.42], coldFlag, { bevel: 0.03 });
}
