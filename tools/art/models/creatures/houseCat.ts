// The familiar that two teams fight over: round, well fed, and sure that all of it is about supper.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Brush, type Figure, lockShade, shaped, solid } from '../kit/body';
import { ball, chain, form, grow, limb, melt, mirrored } from '../kit/field';
import { figureRows } from '../kit/figureRows';
import { bead } from '../kit/grids';
import { HAIR, strands } from '../kit/locks';
import { several } from '../kit/maths';
import { coat, quadruped } from './beastFigure';
import { legs, mouth, paws } from './beastParts';
import { blade, plumage } from './hide';
import { beastEyes, beastOf, type FurRow, fleshBones, furRows } from './quadruped';

/**
 * Builds the cat by melting trunk, skull, tail and legs into a single skin, then hanging loose
 * pieces on it. One tone function colours that skin from cream to the dark points by position, and
 * the separate ears, tail fur and jaw carry tones chosen to blend with it. The joints of beast
 * place tail, legs and paws, while trunk, skull and face are given in plain coordinates, so a
 * change to the frame must be matched there by hand.
 */
const beast = beastOf({
  strikes: 'cat',
  legs: 0.5,
  track: 0.095,
  fore: 0.17,
  hind: -0.2,
  back: 0.42,
  girth: 0.13,
  neck: [0, 0.47, 0.23],
  head: [0, 0.57, 0.31],
  jaw: [0, 0.53, 0.36],
  nose: [0, 0.56, 0.5],
  ear: [0.08, 0.68, 0.31],
  tail: [
    [0, 0.44, -0.32],
    [0, 0.56, -0.43],
    [0, 0.72, -0.46],
    [0, 0.88, -0.4],
  ],
});

function houseCat(): Figure {
  const trunk = melt(
    0.08,
    ball([0, 0.35, 0.13], [0.155, 0.18, 0.16]),
    ball([0, 0.31, -0.05], [0.19, 0.2, 0.21]),
    ball([0, 0.37, -0.2], [0.15, 0.155, 0.14]),
    limb([0, 0.44, 0.2], [0, 0.55, 0.29], 0.11, 0.1),
  );
  // The second and third balls sit off the midline as cheek and muzzle, and get their twins when
  // the body is mirrored.
  const skull = melt(
    0.03,
    ball([0, 0.6, 0.35], [0.15, 0.128, 0.125]),
    ball([0.066, 0.558, 0.4], [0.078, 0.064, 0.062]),
    ball([0.024, 0.55, 0.462], [0.034, 0.028, 0.028]),
  );
  // The radii are matched to the frame's tail points by index, so a fifth point would need a fifth
  // radius. They swell to 0.058 before the tip, for a plump tail.
  const tail = chain(...beast.frame.tail.map((point, i) => [...point, [0.045, 0.055, 0.058, 0.03][i]]));
  const limbs = [...legs(beast, [0.07, 0.048, 0.04], [0.095, 0.056, 0.04]), ...paws(beast, 0.78)];
  // The parts melt over just 0.03, which leaves creases between head, legs and barrel instead of
  // smoothing them into one lump.
  const body = mirrored(form(trunk, grow(0.03, skull), grow(0.03, tail), ...limbs.map((leg) => grow(0.03, leg))));
  /** Cream, with a darker mask, ears, feet and tail. */
  const points: Brush = ({ x, y, z }) =>
    Math.max(
      smoothstep(0.16, 0.05, y),
      smoothstep(-0.34, -0.44, z) * smoothstep(0.48, 0.62, y),
      0.8 * smoothstep(0.11, 0.05, Math.hypot(x * 0.8, y - 0.56)) * smoothstep(0.38, 0.45, z),
    );
  // Away from the mask a level back is 0.68 and a side 0.78. Where points is 1, as on the soles'
  // edges, a side drops to 0.06.
  const tone: Brush = (spot) => 0.78 - 0.1 * spot.normal[1] - 0.72 * points(spot);
  const bib = several(3, (i) =>
    blade(
      [0.075 - 0.02 * i, 0.52 - 0.03 * i, 0.34],
      [0.17 - 0.05 * i, 0.44 - 0.06 * i, 0.3 + 0.03 * i],
      0.05,
      [0.3, 0, 1],
    ),
  );
  // Three rows climb the upright end of the tail, from height 0.58 to 0.82, stepping back slightly
  // to follow it. The tail's own field is used, so the rows cannot land on the rump.
  const plume = furRows(
    tail,
    several(3, (i): FurRow => [-0.42 - 0.012 * i, 0.58 + 0.12 * i, [0.4, 1.2, 2, 2.8], 0.13, 0.04, 0.03]),
  );
  const parts = [
    solid('fur', fleshBones(beast), 2600, body, {
      cell: 0.0095,
      softness: 0.024,
      tone,
      importance: (_x, _y, z) => (z > 0.3 ? 3 : 1),
    }),
    plumage('fur', 'head', bib, [0.85, 1]),
    shaped('fur', ['tail_1', 'tail_2', 'tail_3'], () => strands(plume, HAIR, { mirror: true }), {
      // Flat and dark, to sit with the tail beneath it, which is near its darkest at these
      // heights.
      tone: () => 0.14,
      shade: lockShade,
    }),
    shaped(
      'fur',
      'ear.l',
      () => strands([blade([0.074, 0.685, 0.33], [0.108, 0.845, 0.33], 0.066, [-0.3, 0, -1], 0.012, 4)], HAIR),
      { pair: true, tone: ({ along }) => 0.3 - 0.28 * along },
    ),
    solid('fur', 'jaw', 60, limb([0, 0.528, 0.37], [0, 0.524, 0.455], 0.034, 0.018), {
      cell: 0.006,
      loose: true,
      // The jaw is a loose piece outside the body's tone, so it is given the pale end of the coat
      // by hand.
      tone: () => 0.95,
    }),
    mouth([0, 0.534, 0.425], [0.022, 0.01, 0.03]),
    shaped('tongue', 'head', () => bead([0, 0.566, 0.49], [0.016, 0.011, 0.009])),
    ...beastEyes(body, {
      at: [0.064, 0.602, 0.455],
      yaw: 22,
      size: 0.036,
      slant: 0.1,
      round: 0.86,
      pupil: [0.2, 0.56],
    }),
  ];
  return quadruped(beast, parts, { fur: coat(0x6a4c3a, 0xb08a62, 0xf2e0c8, 0xfffaf0) });
}

export const rows = figureRows({ house_cat: houseCat }, 3);
