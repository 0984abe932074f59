// The stag that a druid travels as: long legs, a pale ruff, and antlers like boughs that have come into leaf.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, lockShade, type Part, shaped, solid } from '../kit/body';
import { ball, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead } from '../kit/grids';
import { FUR, HAIR, strands, tuft } from '../kit/locks';
import { along, plus, several, stray, type Vec } from '../kit/maths';
import { dye } from '../kit/paint';
import { horn, on, onBoth } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { hooves } from './beastParts';
import { blade } from './hide';
import { HOOFED_LEGS, hoofedLeg } from './horse';
import { beastEyes, beastOf, fleshBones, LEGS, onSkin } from './quadruped';

/**
 * Shapes a stag on a frame of joints, `deer`: fields are melted into one body, which is then
 * dressed in locks, hooves, eyes and antlers. `deerParts` gives the animal without its antlers,
 * and `stag` adds dapples, antlers and leaves and hands the lot to `quadruped` with the colours.
 * Height is y and the nose points along +z; shapes off the middle are given at positive x, the
 * left, and mirrored. Frame, body and antler are exported, so moving a point here also moves what
 * is built on them elsewhere.
 */
const { cos, sin } = Math;

export const deer = beastOf({
  strikes: 'stag',
  legs: 1.2,
  legShape: HOOFED_LEGS,
  track: 0.12,
  fore: 0.36,
  hind: -0.42,
  back: 0.95,
  girth: 0.17,
  neck: [0, 1.06, 0.44],
  head: [0, 1.46, 0.66],
  jaw: [0, 1.4, 0.74],
  nose: [0, 1.39, 0.98],
  ear: [0.07, 1.54, 0.66],
  tail: [
    [0, 1.08, -0.6],
    [0, 1.12, -0.68],
    [0, 1.17, -0.73],
    [0, 1.22, -0.76],
  ],
});

const BEAM = [
  [0.045, 1.55, 0.7],
  [0.17, 1.7, 0.6],
  [0.34, 1.86, 0.52],
  [0.36, 2.1, 0.56],
];
const TINES = [
  [0.1, 0.03, 0.12, 0.2],
  [0.36, -0.02, 0.2, 0.17],
  [0.58, 0.17, 0.12, -0.1],
  [0.72, -0.14, 0.17, 0.06],
];

export const deerTrunk = melt(
  0.1,
  ball([0, 0.9, 0.28], [0.185, 0.25, 0.26]),
  ball([0, 0.92, -0.06], [0.18, 0.195, 0.34]),
  ball([0, 0.95, -0.42], [0.18, 0.19, 0.22]),
);
/**
 * Kept apart from the body because the ruff is cast on to the neck alone.
 */
const neck = limb([0, 1, 0.4], [0, 1.44, 0.65], 0.16, 0.085);
const skull = melt(
  0.04,
  ball([0, 1.48, 0.72], [0.09, 0.092, 0.115]),
  limb([0, 1.46, 0.78], [0, 1.395, 0.95], 0.064, 0.042),
);
export const deerBody = mirrored(
  form(
    deerTrunk,
    grow(0.06, neck),
    grow(0.03, skull),
    ...LEGS.map((leg) => grow(0.04, hoofedLeg(deer.frame, leg, 0.68))),
  ),
);

/** All but the antlers. `mane` is the length of the ruff, 1 on a stag. */
export function deerParts(mane = 1): Part[] {
  // Three rows of five a side, stepping down the neck's own axis. At angle 0 the ray leaves square
  // to that axis, forward and down; by the fifth tuft, at 2.72 radians, it has swung round almost
  // to the nape.
  const ruff = several(15, (i) => {
    const [row, angle] = [Math.floor(i / 5), (i % 5) * 0.68];
    const { at } = onSkin(
      neck,
      [0, 1.33 - row * 0.11, 0.59 - row * 0.062],
      [sin(angle), -0.5 * cos(angle), 0.86 * cos(angle)],
    );
    // The last measure goes with the square of `mane`, so a short ruff lies flatter: at 0.5 the
    // length halves to 0.11 but this drops to a quarter, 0.0125.
    return tuft(deerBody, at, [0, -1, -0.35], 0.22 * mane, 0.055, 0.05 * mane * mane);
  });
  return [
    solid('fur', fleshBones(deer), 2700, deerBody, {
      cell: 0.012,
      softness: 0.03,
      // Higher is paler. A level back comes to 0.26 and the belly to 0.7; the rump behind z -0.62
      // gains 0.55 and the muzzle 0.4, while the shins lose 0.35. Edges given in falling order
      // make a step that rises as the value drops.
      tone: ({ y, z, normal }) =>
        0.48 -
        0.22 * normal[1] +
        0.55 * smoothstep(-0.54, -0.62, z) * smoothstep(0.7, 0.85, y) +
        0.4 * smoothstep(0.86, 0.93, z) -
        0.35 * smoothstep(0.55, 0.25, y),
      importance: (_x, y) => (y > 1.35 ? 3 : 1),
    }),
    shaped('fur', ['chest', 'neck'], () => strands(ruff, FUR, { mirror: true }), {
      tone: ({ along }) => 0.7 + 0.3 * along,
      shade: lockShade,
    }),
    shaped(
      'fur',
      'tail_1',
      () => strands([blade([0, 1.05, -0.58], [0, 1.22, -0.76], 0.055, [0, -0.6, -1], 0.02)], HAIR),
      { tone: () => 1 },
    ),
    shaped(
      'fur',
      'ear.l',
      () => strands([blade([0.06, 1.52, 0.67], [0.25, 1.6, 0.63], 0.045, [0, 0.2, -1], 0.015, 4)], HAIR),
      { pair: true, tone: () => 0.6 },
    ),
    ...on('dark', 'head', bead([0, 1.405, 0.985], [0.027, 0.02, 0.016])),
    hooves(deer, 0.042),
    ...beastEyes(deerBody, {
      at: [0.07, 1.5, 0.785],
      yaw: 56,
      size: 0.03,
      round: 0.75,
      slant: 0.15,
      pupil: [0.5, 0.48],
    }),
  ];
}

/**
 * Twelve a side, from z 0.12 back to -0.485, fanned out in threes by the changing sideways lean.
 * The rays meet the trunk without neck or legs, so none can land on a thigh. `size` scales length
 * and width but not the last measure, 0.006.
 */
export const dapples = (size = 1) =>
  several(12, (i) =>
    tuft(
      deerBody,
      onSkin(deerTrunk, [0, 0.93, 0.12 - i * 0.055], [0.45 + (i % 3) * 0.4, 1, 0]).at,
      [0, 0, -1],
      0.055 * size,
      0.016 * size,
      0.006,
    ),
  );

/** The left antler. A tine is its share of the way along the beam, and its reach from there. */
export const antler = (radius: number, beam: Vec[], tines: Vec[]) => [
  horn(radius, ...beam),
  ...tines.map(([share, ...way]) => {
    const root = along(beam, share);
    // The middle point has 70% of the sideways reach but 35% of the rise, so the tine leaves the
    // beam low and then sweeps up. For a reach of [-0.02, 0.2, 0.17] it lies at [-0.014, 0.07,
    // 0.11] from the root.
    return horn(radius * 0.7, root, plus(root, [way[0] * 0.7, way[1] * 0.35, way[2] * 0.65]), plus(root, way));
  }),
];

export function stag(): Figure {
  // Rooted from 0.4 to 0.8 of the way up the beam, which leaves the base bare; each trails back by
  // the same 0.11.
  const leaves = several(6, (i) => {
    const root = along(BEAM, 0.4 + i * 0.08);
    return blade(root, plus(root, [0.11 * stray(i), -0.06 + 0.04 * stray(i + 2), -0.11]), 0.032, [0.5, 1, 0]);
  });
  const parts = [
    ...deerParts(),
    shaped('fur', ['hips', 'spine', 'chest'], () => strands(dapples(), FUR, { mirror: true }), { tone: () => 1 }),
    ...onBoth('bone', 'head', ...antler(0.03, BEAM, TINES)),
    shaped('leaf', 'head', () => strands(leaves, FUR, { mirror: true })),
  ];
  return quadruped(deer, parts, {
    fur: coat(0x54382c, 0x9a6438, 0xc8965c, 0xf6ecd6),
    leaf: dye(0x7cc04a),
    eye: dye(0x8a5a2c),
  });
}
