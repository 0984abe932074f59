// How creatures of human build strike. Each has two blows that differ from afar: one from above, one from the side.
// They are worked out when asked for, else they would be part of everybody's art.
import { BLOW_SHARE } from '../../../../src/game/content/models/blows';
import type { Rig } from '../kit/rig';
import { type Act, act, blow, CHOP, STAB, trunk } from './acts';
import type { Key } from './posing';

export type Blows = readonly [Act, Act];

/** Keys timed by the moment of the blow. */
export const during = (seconds: number, keys: (at: number) => Key[]): Key[] => keys(BLOW_SHARE * seconds);

/** Metres: the radius of a chest and of a thigh, together. Whoever has more is slow to lift his arms, and slow to recover. */
const HEAVY = 0.3;
const isHeavy = ({ bones }: Rig) => bones.chest[2] + bones['thigh.l'][2] > HEAVY;

/** Drawn from the left hip, and swung out as far as the arm goes. */
const backhand = (seconds: number, far: number, ...settling: Key[]): Act =>
  blow(seconds, far, (at) => [
    [
      at * 0.56,
      { ...trunk(66, 16), armR: [-64, 74, -16], handR: [76, 34, 40], armL: [18, 0, 22], handL: [60, 0, 0, 0.8] },
    ],
    [at * 0.82, { ...trunk(58, 14), armR: [-72, 66, -14], handR: [64, 40, 40] }],
    [at, { ...trunk(-4, 20), armR: [-88, 8, -8], handR: [8, 72, 50], armL: [4, 0, 26] }],
    [at * 1.24, { ...trunk(-74, 12), armR: [-74, -58, 10], handR: [10, 70, 40], armL: [-46, 10, 10] }],
    ...settling,
  ]);

/** Both fists go up together, hang there, and come down with all that stands behind them. */
export const slam = () =>
  blow(1.15, 0.85, (at) => [
    [0.14, { ...trunk(0, 26), armR: [-30, 14, -12], armL: [-30, 20, -16], handL: [60, 20, 0, 1] }],
    [
      at - 0.17,
      { ...trunk(-8, -34), armR: [-166, 0, -24], handR: [64, 36], armL: [-162, 0, -30], handL: [66, 40, 0, 1] },
    ],
    [at - 0.08, { ...trunk(-8, -38), armR: [-172, 0, -26], handR: [70, 36], armL: [-168, 0, -32] }],
    [at, { ...trunk(4, 48), armR: [-80, 8, -30], handR: [10, 62], armL: [-74, 20, -34], handL: [18, 40, 0, 1] }],
    [at + 0.09, { ...trunk(6, 62), armR: [-74, 8, -30], handR: [12, 26], armL: [-68, 20, -34] }],
    [
      at + 0.3,
      {
        ...trunk(4, 54),
        move: [0.03, -0.3, 0.27],
        cloak: [8],
        armR: [-70, 4, -24],
        handR: [22, 40],
        armL: [-64, 12, -26],
      },
    ],
  ]);
const sweep = () =>
  backhand(1.1, 0.85, [0.82, { ...trunk(-52, 26), move: [0.03, -0.27, 0.22], cloak: [8], armR: [-40, -40, 10] }]);

/**
 * Of who has no weight: one dives flat through his foe, soars up behind him and drifts back over his head; the other rises with
 * arms spread like a cross, and wraps himself round whoever stands there.
 */
export const spectreBlows = (): Blows => [
  act(
    1.2,
    ...during(1.2, (at) => [
      [
        at * 0.56,
        {
          ...trunk(0, -34),
          move: [0, 0.3, -0.42],
          armR: [10, 0, 56],
          armL: [10, 0, 56],
          handL: [30, 0, 0, 0],
          legL: [-30, 3, 20],
          legR: [-30, 3, 20],
          cloak: [4],
        },
      ],
      [at * 0.78, { ...trunk(0, 10), hips: [44], move: [0, 0.42, -0.3], armR: [-110, 0, 20], armL: [-110, 0, 20] }],
      [
        at,
        {
          hips: [74],
          spine: [8],
          chest: [8],
          head: [-60],
          move: [0, 0.14, 0.4],
          armR: [-172, 0, -6],
          handR: [6, 20],
          armL: [-172, 0, -6],
          handL: [6, 0, 0, -0.4],
          legL: [14, 3, 6],
          legR: [14, 3, 6],
          cloak: [0],
        },
      ],
      [at + 0.16, { hips: [66], head: [-64], move: [0, 0.3, 1.6], armR: [14, 0, 24], armL: [14, 0, 24], cloak: [6] }],
      [
        at + 0.32,
        { hips: [-14], spine: [-8], chest: [-8], head: [0], move: [0, 0.8, 1.9], armR: [0, 0, 60], armL: [0, 0, 60] },
      ],
      [at + 0.48, { hips: [-16], spine: [0], chest: [0], head: [10], move: [0, 0.9, 0.9], cloak: [10] }],
    ]),
  ),
  act(
    1,
    ...during(1, (at) => [
      [
        at * 0.62,
        {
          ...trunk(0, -26),
          move: [0, 0.46, -0.2],
          armR: [-10, 0, 92],
          handR: [6, 0],
          armL: [-10, 0, 92],
          handL: [6, 0, 0, -0.4],
          legL: [6, 3, 0],
          legR: [6, 3, 0],
        },
      ],
      [at * 0.84, { ...trunk(0, -32), move: [0, 0.52, -0.24], armR: [0, 0, 100], armL: [0, 0, 100] }],
      [at, { ...trunk(0, 44), move: [0, 0.04, 0.36], armR: [-120, -10, 10], armL: [-120, -10, 10], cloak: [0] }],
      [
        at + 0.12,
        {
          ...trunk(0, 74),
          move: [0, -0.14, 0.4],
          armR: [-110, 50, 0],
          handR: [70, 0],
          armL: [-110, 50, 0],
          handL: [70, 0, 0, 0],
          legL: [-50, 3, 60],
          legR: [-50, 3, 60],
          cloak: [-6],
        },
      ],
      [at + 0.28, { ...trunk(0, 66), move: [0, -0.1, 0.3] }],
    ]),
  ),
];

/** For bodies without a pair of their own. */
export function foeBlows(rig: Rig, attack = CHOP): Blows {
  if (attack === STAB) return [STAB, backhand(0.56, 0.9)];
  if (attack === CHOP && isHeavy(rig)) return [slam(), sweep()];
  return [attack, backhand(0.74, 1)];
}
