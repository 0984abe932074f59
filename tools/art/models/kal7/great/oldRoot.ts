import { coat } from '../../creatures/beastFigure';
import { boughs, foliage } from '../../foes/treants';
import { type Figure, shaped, solid } from '../../kit/body';
import { ball, carve, chain, form, grow, limb, mirrored } from '../../kit/field';
import { bead, placed, plate } from '../../kit/grids';
import { several, stray, turn, type Vec } from '../../kit/maths';
import { glow } from '../../kit/paint';
import { around, claw, on, onBoth, rod, spike } from '../../kit/sketch';
import { giant, place, twist } from './giants';

const { atan2, sin } = Math;

/** Wide below and above, furrowed, and with a face hardly larger than a person's. */
const bole = form(
  chain([0, 0.9, 0, 0.19], [0, 1.1, 0, 0.15], [0, 1.36, -0.01, 0.165], [0, 1.62, -0.02, 0.12]),
  (d, x, y, z) => d + 0.016 * sin(atan2(x, z) * 9 + 3.4 * sin(y * 5)) + 0.006 * sin(atan2(x, z) * 23 + y * 30),
  grow(0.016, mirrored(limb([0.012, 1.47, 0.15], [0.085, 1.51, 0.12], 0.021))),
  grow(0.014, limb([0, 1.46, 0.15], [0.004, 1.4, 0.172], 0.013, 0.019)),
  carve(0.01, mirrored(ball([0.042, 1.445, 0.15], [0.026, 0.02, 0.04]))),
  carve(0.01, ball([0, 1.34, 0.155], [0.05, 0.02, 0.05])),
);

/** An axe whose owner has run: its head sits in the bark. */
function leftAxe(at: Vec, left: number, lean: number) {
  const there = (shape: Parameters<typeof placed>[0]) => placed(shape, at, turn(70, left, lean), [0.6, 0.8, 0.6]);
  return {
    shaft: there(rod([0, -0.03, 0], [0, 0.3, 0], 0.012)),
    head: there(
      plate(
        [
          [0.03, -0.03],
          [-0.09, -0.06],
          [-0.1, 0.05],
          [0.03, 0.03],
        ],
        0.014,
      ),
    ),
  };
}

/** The first tree of its forest. Its crown has turned with rage, in the midst of summer. */
export function oldRoot(): Figure {
  const crowns: Vec[] = [
    [0.02, 1.98, -0.13],
    [0.3, 1.8, -0.08],
    [-0.31, 1.84, -0.06],
    [0.17, 1.96, 0.02],
    [-0.17, 2.0, 0],
    [0.12, 1.74, -0.24],
    [-0.16, 1.76, -0.23],
  ];
  const roots = (joints: readonly string[], far: Vec, girth: Vec) =>
    shaped(
      'bark',
      joints.slice(0, -1),
      () =>
        twist(
          joints.map((joint) => place[joint]),
          5,
          { far, girth, turns: 0.7, sides: 4 },
        ),
      { pair: true, tone: ({ y, normal, up }) => 0.3 + 0.25 * up + 0.2 * normal[1] + 0.08 * sin(y * 37) },
    );
  const axes = [
    leftAxe([0.1, 1.2, 0.11], 40, 10),
    leftAxe([-0.07, 1.12, 0.15], -20, -24),
    leftAxe([-0.1, 1.28, -0.13], 215, 12),
  ];
  const figure = giant({
    colors: {
      bark: coat(0x3c322c, 0x7c6a58, 0xb8a890),
      moss: coat(0x4c6828, 0x88a840, 0xc4d478),
      leaf: coat(0x7c2410, 0xc4541c, 0xe89030),
      steel: 0xc4c8d0,
      wood: 0xe0b068,
      bird: 0x18181c,
      beak: 0xf0a030,
      hex: glow(0xffb020),
    },
    build: { trunk: 1.5, arms: 1.5, armGirth: 2.2 },
    parts: [
      [
        solid('bark', ['hips', 'spine', 'chest'], 1600, bole, {
          cell: 0.009,
          tone: ({ edge, y }) => 0.42 + 2 * edge + 0.1 * sin(y * 23),
          softness: 0.05,
        }),
        roots(['clavicle.l', 'upperarm.l', 'forearm.l', 'hand.l'], [0.03, 0.034, 0.026, 0.024], [0.034, 0.034, 0.026]),
        roots(['hips', 'thigh.l', 'shin.l', 'foot.l'], [0.03, 0.036, 0.028, 0.04], [0.03, 0.036, 0.034]),
      ],
      boughs(crowns.slice(1, 5)),
      foliage(crowns, [0.16, 0.15, 0.16], 31, 0.061),
      onBoth('hex', 'chest', bead([0.041, 1.444, 0.128], [0.014, 0.011, 0.012], 10)),
      on('dark', 'chest', bead([0, 1.34, 0.125], [0.045, 0.018, 0.02], 7)),
      on(
        'moss',
        'chest',
        ...several(9, (i) => {
          const x = (i - 4) * 0.016;
          return claw(
            0.012,
            [x, 1.325, 0.145],
            [x * 1.2, 1.25, 0.172],
            [x + 0.012 * stray(i), 1.14 + 0.006 * (i - 4) ** 2, 0.17],
          );
        }),
      ),
      onBoth(
        'bark',
        'hand.l',
        ...several(5, (i) =>
          claw(0.02, [0.43, 0.9, (i - 2) * 0.016], [0.49, 0.81, (i - 2) * 0.036], [0.44, 0.69, (i - 2) * 0.046]),
        ),
      ),
      onBoth(
        'bark',
        'foot.l',
        around(8, claw(0.034, [0, 0.14, 0.02], [0.01, 0.05, 0.1], [0.03, 0.004, 0.19]), [0.115, 0, 0.01]),
      ),
      onBoth(
        'moss',
        'clavicle.l',
        ...several(4, (i) =>
          bead([0.12 + 0.03 * i, 1.45, 0.04 * stray(i * 3)], [0.04 + 0.01 * stray(i), 0.022, 0.05], 6),
        ),
      ),
      onBoth('bark', 'hand.l', bead([0.43, 0.915, 0], [0.034, 0.045, 0.04], 7)),
      on(
        'bark',
        'hips',
        around(11, claw(0.036, [0, 0.99, 0.12], [0.01, 0.9, 0.145], [0.03, 0.8, 0.13], [0.03, 0.7, 0.16])),
      ),
      // It still wears the ground that it stood up from, and a blackbird's nest.
      onBoth(
        'moss',
        'foot.l',
        ...several(4, (i) => bead([0.115 + 0.045 * stray(i), 0.1, 0.02 + 0.05 * stray(i + 4)], [0.045, 0.02, 0.04], 6)),
      ),
      on('wood', 'chest', ...axes.map(({ shaft }) => shaft)),
      on('steel', 'chest', ...axes.map(({ head }) => head)),
      on('wood', 'clavicle.l', bead([0.2, 1.49, 0.02], [0.034, 0.016, 0.034], 9)),
      on(
        'bird',
        'clavicle.l',
        bead([0.2, 1.515, 0.02], [0.013, 0.013, 0.024], 7),
        bead([0.2, 1.53, 0.04], 0.01, 6),
        spike([0.2, 1.513, 0], [0.2, 1.516, -0.035], 0.008),
      ),
      on('beak', 'clavicle.l', spike([0.2, 1.53, 0.048], [0.2, 1.529, 0.063], 0.004)),
    ],
  });
  return { ...figure, stuff: 'bark' };
}
