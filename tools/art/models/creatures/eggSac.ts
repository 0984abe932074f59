// A widow's egg: a veined sack of silk that splits into petals.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, sculpt, shaped } from '../kit/body';
import { bead, drape, joinShapes } from '../kit/grids';
import { along, curve, plus, several, stray, times, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { type JointRow, makeRig, type Rig } from '../kit/rig';
import { cord, on, rod, vessel } from '../kit/sketch';
import { coat } from './beastFigure';
import { type Clips, looseClips } from './looseClips';

const { PI, cos, max, sin } = Math;
const TURN = 2 * PI;

/**
 * Sets both the number of hinges and the number of petal meshes, which find each other by the name
 * `petal_` and the index.
 */
export const PETALS = 5;
/** [radius, y] from the foot to the twisted tip. */
const EGG = [
  [0.2, 0.05],
  [0.36, 0.26],
  [0.36, 0.52],
  [0.22, 0.78],
  [0.07, 0.92],
  [0.015, 1],
];

/**
 * Counted from +z towards +x, in radians. Fractions are welcome: half a step either side of a
 * whole number is the seam between two petals.
 */
export const middleOfPetal = (i: number) => (TURN * i) / PETALS;

/** The rig and clips of an egg whose petals hinge where `onEgg` puts them. */
export function hatching(onEgg: (angle: number, v: number) => Vec): { rig: Rig; clips: Clips } {
  const joints: Record<string, JointRow> = {
    root: [null, [0, 0, 0]],
    base: ['root', [0, 0.05, 0]],
    yolk: ['base', [0, 0.4, 0]],
  };
  // Each petal hinges low on the shell, and hangs from `base` so that rocking the egg carries it
  // along.
  for (let i = 0; i < PETALS; i++) joints[`petal_${i}`] = ['base', onEgg(middleOfPetal(i), 0.08)];
  const rig = makeRig(joints, {});
  const opened = (degrees: (i: number) => number, rock = 0, sunk = 0) => ({
    move: [0, 0, 0],
    shifts: { yolk: [0, -sunk, 0] },
    turns: {
      base: turn(rock, 0, rock * 0.6),
      ...Object.fromEntries(
        several(PETALS, (i) => {
          // A quaternion takes half the angle, hence 360 and not 180: 76 degrees gives 0.663
          // radians.
          const half = (degrees(i) * PI) / 360;
          // The axis is level and runs along the shell, at right angles to the petal's outward
          // direction, so positive degrees always open it outward. For petal 0, which faces +z, it
          // is the x axis.
          return [`petal_${i}`, [cos(middleOfPetal(i)) * sin(half), 0, -sin(middleOfPetal(i)) * sin(half), cos(half)]];
        }),
      ),
    },
  });
  const split = curve([0, 0], [0.2, 5], [0.5, 84], [0.7, 68], [1, 76]);
  // Idle petals swing between 0 and 2.4 degrees, never past shut, and `+ i` sets them out of step.
  // The rocking waits until 0.6 and fades to nothing at 1, so the loop closes. In death the yolk
  // sinks 0.56, which takes its top from 0.7 to about 0.14.
  const clips = looseClips(rig, {
    Idle: [
      2.4,
      24,
      (t) =>
        opened(
          (i) => 1.2 + 1.2 * sin(TURN * 2 * t + i),
          2.5 * sin(TURN * 4 * t) * smoothstep(0.6, 0.75, t) * (1 - t) * 4,
        ),
    ],
    Hit: [0.4, 12, (t) => opened(() => 1 + 6 * sin(PI * t), -12 * sin(TURN * t) * (1 - t))],
    Death: [0.7, 18, (t) => opened((i) => split(t) * (1 + 0.1 * stray(i)), 0, 0.56 * smoothstep(0.3, 0.8, t))],
  });
  return { rig, clips };
}

export function eggSac(): Figure {
  const onEgg = (angle: number, v: number, lift = 0) => {
    const [radius, y] = along(EGG, Math.min(1, max(0, v)));
    return [(radius + lift) * sin(angle), y, (radius + lift) * cos(angle)];
  };
  const { rig, clips } = hatching(onEgg);
  const petals = several(PETALS, (i) => {
    // The right edge of one petal is the left edge of the next, at every height. The twist grows
    // with the square of `v`, up to half a radian at the tip.
    const seam = (u: number, v: number) => middleOfPetal(i + u - 0.5) + 0.5 * v * v;
    // The bulge is zero along all four edges, so neighbours still meet when the egg is shut.
    const skin = (u: number, v: number) => onEgg(seam(u, v), 0.02 + v * 0.96, 0.03 * sin(PI * u) * sin(PI * v));
    // Only the `u` = 0 edge gets a vein, which gives one to each seam; it leaves with this petal
    // when the egg opens.
    const vein = cord(0.011, ...several(6, (j) => onEgg(seam(0, j / 6), j / 6, 0.004)));
    const threads = several(3, (j) =>
      cord(
        0.007,
        ...several(3, (n) => plus(times(skin(n / 2, 0.2 + j * 0.17 + n * 0.04 * stray(i + j)), 1.03), [0, -0.01, 0])),
      ),
    );
    return [
      shaped('silk', `petal_${i}`, () => drape(skin, [0, 1], [0, 1], 4, 9, 0.016), { tone: ({ y }) => y }),
      ...on('vein', `petal_${i}`, vein),
      ...on('thread', `petal_${i}`, ...threads),
    ];
  }).flat();
  // A skirt of web moors it to the ground.
  const spoke = (i: number, share: number) => {
    // The cross threads of the last spoke ask for spoke 11. The remainder gives it the same stray
    // length as spoke 0, so the web closes.
    const [angle, far] = [(TURN * i) / 11, 0.34 + share * (0.4 + 0.1 * stray(i % 11))];
    return [far * sin(angle), 0.012 + 0.26 * (1 - share) ** 2, far * cos(angle)];
  };
  const moorings = several(11, (i) =>
    joinShapes(
      cord(0.008, spoke(i, 0), spoke(i, 0.5), spoke(i, 1)),
      ...[0.3, 0.6].map((share) => rod(spoke(i, share), spoke(i + 1, share), 0.005, 0.005, 3)),
    ),
  );
  const parts = [
    ...petals,
    ...on('thread', 'root', ...moorings),
    ...on(
      'silk',
      'root',
      vessel([0, 0, 0], [0.4, 0], [0.33, 0.07], [0.2, 0.12]),
      bead([0.36, 0.11, 0.24], 0.11),
      bead([-0.4, 0.09, -0.12], 0.09),
    ),
    ...on('vein', 'yolk', bead([0, 0.4, 0], [0.24, 0.3, 0.24])),
  ];
  const palette = { silk: coat(0x9484a8, 0xd0c4dc, 0xf4eef0), thread: dye(0xf4eef0), vein: glow(0xa6e05a) };
  return { pieces: sculpt(parts, rig), rig, clips, palette };
}
