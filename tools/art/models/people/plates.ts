// Armour of steel. What tells it from cloth are hard edges: faces that end in a line, a rim, and light that jumps.

import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Brush, type Part, shaped } from '../kit/body';
import type { Field } from '../kit/field';
import { drape, joinShapes, lathe, loft, placed, type Shape, tube } from '../kit/grids';
import { along, bump, several, turn, type Vec } from '../kit/maths';
import { spike } from '../kit/sketch';
import { overTrunk, trunkWeights } from './garments';

const { PI, abs, cos, max, sin } = Math;
const pair = { pair: true };

/** A dark body, the sky in a narrow band above the horizon, and a streak where the sun would stand. */
export const polished: Brush = ({ normal: [aside, up, ahead], open }) =>
  (0.4 +
    0.2 * smoothstep(-0.1, 0.6, up) +
    0.42 * bump(up, 0.55, 0.2) * abs(ahead) +
    0.34 * bump(abs(aside), 0.42, 0.16)) *
  (0.7 + 0.3 * open);
const bright = { shade: () => 0.92 };

/** A shoulder cap with a keel, and two lames under it. Without `both` only on the left, where a shield would be. */
export function pauldron(size = 1, both = false, swatch = 'steel', rim = 'gold'): Part[] {
  const set = (i: number, shape: Shape) =>
    placed(
      shape,
      [0.212 + i * 0.027, 1.428 - i * 0.046, -0.002],
      turn(0, 0, -32 - i * 15),
      [0.1 - i * 0.014, 0.085, 0.108 - i * 0.013].map((v) => v * size),
    );
  const faceted = (...profile: Vec[]) => lathe(profile, 8, { flat: true });
  const edge = (width: number) =>
    lathe(
      [
        [0.94, -0.2],
        [1.1, -0.22],
        [1, width - 0.14],
      ],
      8,
      { flat: true, loop: true },
    );
  const cap = () => set(0, faceted([1, -0.15], [0.92, 0.3], [0.58, 0.68], [0.01, 0.84]));
  const lame = (i: number) => set(i + 1, faceted([1, -0.15], [0.86, 0.5]));
  const keel = () =>
    set(
      0,
      tube(
        several(5, (i) => [
          0,
          [0.28, 0.68, 0.86, 0.68, 0.28][i],
          [-0.93, -0.58, 0, 0.58, 0.93][i],
          i % 4 ? 0.085 : 0.04,
        ]),
        4,
        4,
      ),
    );
  const rivet = (i: number) =>
    set(0, placed(spike([0, 0.14, 0.84], [0, 0.17, 0.98], 0.09), [0, 0, 0], turn(0, (i + 0.5) * 45)));
  const follows = () => ({ 'clavicle.l': 0.55, 'upperarm.l': 0.45 });
  return [
    shaped(swatch, follows, () => joinShapes(cap(), ...several(2, lame)), { pair: both, shade: polished }),
    shaped(swatch, follows, () => joinShapes(...several(2, (i) => set(i + 1, edge(0.1)))), { pair: both, ...bright }),
    shaped(rim, follows, () => joinShapes(set(0, edge(0.2)), keel(), ...several(4, rivet)), { pair: both }),
  ];
}

/** From the middle to the side: how high a plate reaches, round the neck and under the arm. */
const NECKLINE = [[1.375], [1.392], [1.405], [1.33], [1.26]];

/** Breast and back, each of two halves that meet in a ridge. */
export function breastplate(torso: Field, swatch = 'steel', rim = 'gold'): Part[] {
  const half = (back: boolean) => (u: number, v: number) => {
    const y = lerp(along(NECKLINE, Math.min(1, max(0, u)))[0], 1.065 + 0.045 * u, v);
    const ridge = back ? 0 : 0.014 * (1 - u) ** 3 * sin(PI * (0.15 + 0.7 * v));
    return overTrunk(torso, back ? 180 - u * 90 : u * 90, y, 0.021 + ridge);
  };
  const sheet = (back: boolean) => drape(half(back), [0, 1], [0, 1], 4, back ? 3 : 4, 0.01);
  const border = (back: boolean, v: number) =>
    tube(
      several(5, (i) => [...half(back)(i / 4, v), 0.0095]),
      4,
      v ? 4 : 6,
    );
  return [
    shaped(swatch, trunkWeights, () => joinShapes(sheet(false), sheet(true)), { pair: true, shade: polished }),
    shaped(rim, trunkWeights, () => joinShapes(border(false, 0), border(false, 1), border(true, 0)), pair),
  ];
}

export const kneeGuards = (swatch = 'steel'): Part[] => [
  shaped(
    swatch,
    () => ({ 'thigh.l': 0.4, 'shin.l': 0.6 }),
    () =>
      placed(
        lathe(
          [
            [0.066, -0.03],
            [0.068, 0.012],
            [0.05, 0.036],
            [0.001, 0.058],
          ],
          6,
          { flat: true },
        ),
        [0.112, 0.49, 0.04],
        turn(90),
        [1, 1, 1.15],
      ),
    { pair: true, shade: polished },
  ),
];

/** A ridge down the shin, and a flared lip at either end. */
export function greaves(swatch = 'steel'): Part[] {
  const ring = (y: number, radius: number) =>
    several(5, (i) => {
      const angle = ((i - 2) * PI) / 3.7;
      return [
        0.113 + radius * sin(angle),
        y + (i === 2 && y > 0.4 ? 0.025 : 0),
        radius * cos(angle) * (i === 2 ? 1.14 : 1) - 0.008,
      ];
    });
  const plate =
    (...rings: Vec[][]) =>
    () =>
      loft(rings, { flat: true });
  return [
    shaped(swatch, 'shin.l', plate(ring(0.13, 0.064), ring(0.2, 0.064), ring(0.33, 0.076), ring(0.41, 0.076)), {
      ...pair,
      shade: polished,
    }),
    shaped(swatch, 'shin.l', plate(ring(0.118, 0.074), ring(0.14, 0.068)), { ...pair, ...bright }),
    shaped(swatch, 'shin.l', plate(ring(0.401, 0.08), ring(0.422, 0.085)), { ...pair, ...bright }),
  ];
}
