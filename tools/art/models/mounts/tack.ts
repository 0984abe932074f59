// Saddle, stirrups and reins. All riders sit in one pose, so these have one measure on every mount.
import { clamp01 } from '../../../../src/game/content/shared/numbers';
import { type Binding, type Part, shaped } from '../kit/body';
import { bead, loft } from '../kit/grids';
import { between, plus, several, type Vec } from '../kit/maths';
import { cord, on, onBoth } from '../kit/sketch';

const { PI, cos, sin } = Math;

/** From the seat: the rider's left fist, and the ball of his left foot. */
export const FIST = [0.19, 0.28, 0.47];
export const STIRRUP = [0.48, -0.6, 0.14];

/** Along z: where, how high above the seat, half width, and how far the skirt reaches down. */
const TREE = [
  [-0.29, 0.13, 0.1, 0.1],
  [-0.24, 0.135, 0.19, 0.26],
  [-0.16, 0.03, 0.21, 0.2],
  [0, 0, 0.2, 0.2],
  [0.15, 0.02, 0.17, 0.2],
  [0.23, 0.1, 0.12, 0.24],
  [0.27, 0.08, 0.06, 0.14],
];

/** Its lowest point is `seat`. */
export function saddle(seat: Vec, joint: string, leather = 'leather', trim = 'gold'): Part[] {
  const rings = TREE.map(([z, top, half, skirt]) =>
    several(10, (i) => {
      const [x, y] = [sin((PI * i) / 5), cos((PI * i) / 5)];
      return plus(seat, [x * half * (1 - 0.25 * y), top - (skirt * (1 - y)) / 2, z]);
    }),
  );
  const cantle = [
    [-0.2, -0.03, -0.24],
    [-0.13, 0.11, -0.255],
    [0, 0.145, -0.265],
    [0.13, 0.11, -0.255],
    [0.2, -0.03, -0.24],
  ];
  return [
    ...on(leather, joint, loft(rings)),
    ...on(trim, joint, cord(0.02, ...cantle.map((p) => plus(seat, p))), bead(plus(seat, [0, 0.125, 0.24]), 0.04)),
  ];
}

export function stirrups(seat: Vec, joint: string, metal = 'gold'): Part[] {
  const from = (...points: Vec[]) => points.map((p) => plus(seat, p));
  const iron = [
    [0, 0.15, 0],
    [0.07, 0.06, 0],
    [0.06, -0.01, 0],
    [-0.06, -0.01, 0],
    [-0.07, 0.06, 0],
    [0, 0.15, 0],
  ];
  return [
    ...onBoth(
      'leather',
      joint,
      cord(0.015, ...from([0.17, -0.06, 0.08], [0.31, -0.22, 0.11], plus(STIRRUP, [0, 0.15, 0]))),
    ),
    ...onBoth(metal, joint, cord(0.014, ...from(...iron.map((p) => plus(STIRRUP, p))))),
  ];
}

/** From the `bit` on the left, `wide` round the neck, to the fists. They stretch between head and back. */
export function reins(seat: Vec, joint: string, bit: Vec, wide: number): Part {
  const fist = plus(seat, FIST);
  const slack = plus(between(bit, fist, 0.55), [0, -0.07, 0]).with(0, wide);
  const bind: Binding = (_x, _y, z) => {
    const ahead = clamp01((z - fist[2]) / (bit[2] - fist[2]));
    return { head: ahead, [joint]: 1 - ahead };
  };
  const loop = plus(fist, [0, -0.07, -0.1]).with(0, 0);
  return shaped('leather', bind, () => cord(0.013, bit, slack, fist, loop), { pair: true });
}
