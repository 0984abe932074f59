// Blows, shots and spells. A player sees himself from behind: each winds up beside or above his back, where it shows, goes
// across, and stays for a moment on the other side. The weight goes along.
import { BLOW_SHARE } from '../../../../src/game/content/models/blows';
import { type Act, act, ON_GUARD, ON_GUARD_WITH_STAFF, type Some } from './acts';
import type { Key } from './posing';

/** The trunk turned left, bent forward and leaning right, the eyes staying on the foe. */
const leaning = (left: number, bend: number, right: number): Some => ({
  hips: [bend * 0.2, left * 0.35, right * 0.3],
  spine: [bend * 0.4, left * 0.25, right * 0.35],
  chest: [bend * 0.4, left * 0.4, right * 0.35],
  head: [-bend * 0.6, -left * 0.8, -right * 0.7],
});

/** The hips go back over one leg, and with the left foot's step `far` ahead across to the other. `k` is 1 from right to left. */
function stride(at: number, seconds: number, far: number, k: number): Key[] {
  const stepped = [0.19, 0, 0.25 + 0.3 * far, 0, 0];
  return [
    [0, ON_GUARD],
    [at * 0.3, { footL: ON_GUARD.footL }],
    [
      at * 0.6,
      {
        move: [-0.13 * k, -0.05, -0.1 * far],
        footL: [0.17, 0.1 * far, 0.16, -10, 0],
        footR: ON_GUARD.footR,
        cloak: [2],
      },
    ],
    [at * 0.95, { footL: stepped }],
    [at, { move: [0.09 * k, -0.19 - 0.07 * far, 0.25 * far], footR: [0.14, 0.06, -0.17, 34, 26], cloak: [24] }],
    [at + 0.08, { move: [0.13 * k, -0.21 - 0.1 * far, 0.29 * far], footR: [0.14, 0.08, -0.14, 42, 24], cloak: [36] }],
    [seconds * 0.72, { move: [0.1 * k, -0.2 - 0.06 * far, 0.22 * far], footL: stepped }],
    [seconds * 0.86, { footL: [0.15, 0.07, 0.25 + 0.12 * far, 0, 2], footR: ON_GUARD.footR, cloak: [4] }],
  ];
}

/** `keys` is given the moment of the blow. */
const swing = (seconds: number, far: number, k: 1 | -1, keys: (at: number) => Key[]): Act =>
  act(seconds, ...stride(BLOW_SHARE * seconds, seconds, far, k), ...keys(BLOW_SHARE * seconds));

/** From over the right shoulder down past the left hip. */
export const DOWNWARD = swing(0.72, 1, 1, (at) => [
  [
    0.2,
    {
      ...leaning(-64, -14, 18),
      armR: [-142, 72, 27],
      handR: [21, 39, -63],
      armL: [-66, -14, 10],
      handL: [38, 0, 0, 0.2],
    },
  ],
  [at - 0.05, { ...leaning(-20, 4, 4), armR: [-173, 71, 30], handR: [26, 85, -47] }],
  [
    at,
    { ...leaning(34, 28, -12), armR: [-73, 20, 30], handR: [60, 107, -25], armL: [10, 0, 20], handL: [50, 0, 0, 0.9] },
  ],
  [at + 0.07, { ...leaning(66, 38, -20), armR: [-52, -2, -26], handR: [59, 88, 17], armL: [40, 0, 34] }],
  [0.5, { ...leaning(62, 32, -17), armR: [-63, 11, -33], handR: [30, 72, 24], armL: [36, 0, 30] }],
]);

const AIMING: Some = {
  armR: [-54, 30, -18],
  handR: [40, 2],
  armL: [-74, 12, -30],
  handL: [24, 0, 0, 0.6],
  footL: [0.14, 0, 0.26, 0, 6],
  footR: [0.16, 0, -0.2, 0, 44],
};
const CASTING: Some = { move: [0, -0.07, -0.01], footL: [0.1, 0, 0.16], footR: [0.1, 0, -0.14, 0, 30], cloak: [12, 2] };
const UPLIFTED: Some = {
  head: [-24, 0, 0],
  armL: [-113, -12, 14],
  handL: [38, -12, 0, -0.7],
  armR: [-125, -40, 1],
  handR: [18, 64, -75],
};

export const strikes: Record<string, Act> = {
  // Back from the left, and out as far as the arm goes.
  '1H_Melee_Attack_Slice_Diagonal': swing(0.72, 0.9, -1, (at) => [
    [
      0.2,
      { ...leaning(66, 4, -16), armR: [11, 28, 101], handR: [118, 31, -95], armL: [22, 0, 26], handL: [60, 0, 0, 0.8] },
    ],
    [at - 0.05, { ...leaning(40, 12, -6), armR: [26, 36, 97], handR: [102, 34, -95] }],
    [at, { ...leaning(-14, 20, 6), armR: [8, 90, 86], handR: [35, 52, -88], armL: [-20, 0, 16] }],
    [
      at + 0.08,
      {
        ...leaning(-66, 14, 20),
        armR: [-26, 91, 81],
        handR: [0, 27, -95],
        armL: [-60, 10, 6],
        handL: [70, 0, 0, 0.9],
      },
    ],
    [0.5, { ...leaning(-66, 10, 18), armR: [-26, 81, 89], handR: [0, 28, -95], armL: [-56, 10, 6] }],
  ]),
  '2H_Melee_Attack_Chop': swing(0.84, 1.1, 1, (at) => [
    [
      0.25,
      {
        ...leaning(-46, -24, 18),
        armR: [-110, 31, -12],
        handR: [37, 17, -59],
        armL: [-85, 12, -10],
        handL: [47, -30, 11, 1],
      },
    ],
    [
      at - 0.055,
      {
        ...leaning(-14, -6, 6),
        armR: [-134, 24, -6],
        handR: [27, 51, -62],
        armL: [-99, 24, -22],
        handL: [54, -34, 15, 1],
      },
    ],
    [
      at,
      {
        ...leaning(20, 40, -10),
        armR: [-71, 13, -15],
        handR: [90, 115, 3],
        armL: [-59, 35, -32],
        handL: [47, -45, 21, 1],
      },
    ],
    [
      at + 0.08,
      {
        ...leaning(50, 54, -22),
        armR: [-68, -4, -32],
        handR: [39, 79, 26],
        armL: [-56, 34, -27],
        handL: [23, -13, 14, 1],
      },
    ],
    [
      0.6,
      {
        ...leaning(50, 48, -20),
        armR: [-67, 5, -35],
        handR: [30, 72, 33],
        armL: [-57, 29, -27],
        handL: [19, -8, 11, 1],
      },
    ],
  ]),
  // A dagger hardly shows, so the other arm is flung back.
  Stab: swing(0.52, 1.1, 1, (at) => [
    [
      0.14,
      {
        ...leaning(-70, 8, 16),
        armR: [-49, 59, 65],
        handR: [77, 78, 6],
        armL: [-74, -6, 10],
        handL: [30, 0, 0, 0.4],
      },
    ],
    [
      at,
      { ...leaning(56, 28, -10), armR: [-53, -3, 42], handR: [62, 75, -70], armL: [30, 0, 44], handL: [40, 0, 0, 0.6] },
    ],
    [at + 0.07, { ...leaning(72, 34, -18), armR: [-63, -11, 2], handR: [66, 107, -12], armL: [48, 0, 56] }],
    [0.38, { ...leaning(64, 30, -16), armR: [-62, 8, -17], handR: [79, 115, 12], armL: [44, 0, 50] }],
  ]),
  Offhand_Slice: swing(0.6, 0.7, -1, (at) => [
    [
      0.15,
      { ...leaning(62, -10, -18), armL: [-117, 24, -11], handL: [40, 28, -85, 1], armR: [-50, -6, 6], handR: [70, 30] },
    ],
    [at, { ...leaning(-26, 24, 10), armL: [-76, 0, -5], handL: [63, 109, -21, 1], armR: [20, 0, 26], handR: [60, 40] }],
    [
      at + 0.08,
      { ...leaning(-66, 32, 20), armL: [-55, -9, -31], handL: [47, 86, 14, 1], armR: [36, 0, 40], handR: [50, 40] },
    ],
    [0.43, { ...leaning(-60, 28, 17), armL: [-57, 12, -36], handL: [38, 77, 28, 1] }],
  ]),
  Punch: swing(0.5, 0.9, 1, (at) => [
    [0.13, { ...leaning(-64, 8, 18), armR: [24, 0, 26], handR: [118, 0], armL: [-64, -10, 16], handL: [70, 0, 0, 1] }],
    [
      at,
      { ...leaning(58, 22, -12), armR: [-104, -30, -18], handR: [8, 0, 40], armL: [30, 0, 50], handL: [80, 0, 0, 1] },
    ],
    [at + 0.08, { ...leaning(86, 24, -20), armR: [-98, 16, -10], handR: [16, 0, 40], armL: [40, 0, 66] }],
  ]),
  Hunter_Melee_Slash: swing(0.68, 0.9, 1, (at) => [
    [
      0.19,
      { ...leaning(-72, 0, 18), armR: [-92, -34, 16], handR: [60, 10], armL: [-60, -6, 8], handL: [60, 0, 0, 0.6] },
    ],
    [at, { ...leaning(28, 24, -8), armR: [-84, 6, -22], handR: [26, 10], armL: [10, 0, 24], handL: [50, 0, 0, 0.6] }],
    [at + 0.08, { ...leaning(72, 28, -20), armR: [-72, 42, -20], handR: [24, 20], armL: [40, 0, 44] }],
    [0.5, { ...leaning(64, 24, -17), armR: [-66, 50, -18], handR: [26, 20], armL: [36, 0, 38] }],
  ]),
  // The bolt is away at once; the stock kicks, and the free hand flies off it.
  Ranged_Shoot: act(
    0.8,
    [0, ON_GUARD],
    [0.07, { ...leaning(-24, 6, 4), ...AIMING, move: [0, -0.1, 0.03] }],
    [
      0.15,
      {
        ...leaning(-54, -20, 16),
        move: [-0.08, -0.08, -0.13],
        armR: [-103, 24, -20],
        handR: [10, 30, -10],
        armL: [-70, -40, 40],
        handL: [20, 0, 0, -0.3],
        footL: [0.14, 0, 0.26, 0, 6],
        footR: [0.2, 0, -0.3, 0, 50],
        cloak: [3],
      },
    ],
    [
      0.36,
      { ...leaning(-40, 0, 8), ...AIMING, move: [-0.04, -0.12, -0.06], footR: [0.2, 0, -0.3, 0, 50], cloak: [12] },
    ],
    [0.58, { ...leaning(-28, 4, 4), ...AIMING, move: [0, -0.12, 0] }],
  ),
  // Both arms are held wide of the body, and what gathers shines between them.
  Cast: act(
    1.2,
    [
      0,
      {
        ...CASTING,
        ...leaning(-10, 2, 2),
        armL: [-23, -14, 44],
        handL: [47, -54, 7, -0.5],
        armR: [-22, -13, 8],
        handR: [78, 11, -14],
      },
    ],
    [
      0.3,
      {
        ...leaning(-4, -2, -4),
        armL: [-33, -5, 66],
        handL: [58, -49, 0, -0.7],
        armR: [-23, -23, 12],
        handR: [78, 19, -24],
        cloak: [20, -3],
      },
    ],
    [
      0.6,
      {
        ...leaning(8, 3, -3),
        move: [0.03, -0.1, -0.01],
        armL: [-26, 31, 87],
        handL: [59, -33, -8, -0.7],
        armR: [-24, -47, 18],
        handR: [89, 31, -36],
        cloak: [12, 3],
      },
    ],
    [
      0.9,
      {
        ...leaning(0, 4, 4),
        armL: [-12, 20, 62],
        handL: [59, -40, 3, -0.3],
        armR: [-18, -29, 12],
        handR: [98, 26, -23],
        cloak: [18, -2],
      },
    ],
  ),
  // The staff goes out as the hand goes ahead.
  Spellcast_Throw: act(
    0.6,
    [0, ON_GUARD_WITH_STAFF],
    [
      0.06,
      {
        ...leaning(34, -8, -14),
        move: [0.05, -0.06, -0.06],
        armL: [-104, -6, -6],
        handL: [47, -19, 4, 0.2],
        armR: [-30, 10, -6],
        handR: [88, 14],
      },
    ],
    [
      0.15,
      {
        ...leaning(-44, 20, 16),
        move: [-0.07, -0.16, 0.12],
        armL: [-96, -24, -14],
        handL: [8, -60, 16, -0.8],
        armR: [-18, -8, 21],
        handR: [111, 27, -44],
        footL: [0.1, 0, 0.34],
        footR: [0.12, 0.05, -0.2, 30, 30],
        cloak: [26],
      },
    ],
    [
      0.34,
      {
        ...leaning(-56, 18, 18),
        move: [-0.09, -0.16, 0.13],
        armL: [-90, -10, -16],
        handL: [12, -54, 16, -0.6],
        armR: [-38, 4, 34],
        handR: [93, 36, -56],
        footL: [0.1, 0, 0.34],
        footR: [0.12, 0.06, -0.2, 34, 30],
      },
    ],
  ),
  Spellcast_Raise: act(
    1,
    [0, ON_GUARD_WITH_STAFF],
    [
      0.16,
      {
        ...leaning(0, 24, 0),
        move: [0, -0.17, 0],
        armL: [-25, 13, 4],
        handL: [46, -43, 13, 0.4],
        armR: [-17, 10, -1],
        handR: [72, 0],
        footL: [0.12, 0, 0.12],
        footR: [0.14, 0, -0.12, 0, 30],
      },
    ],
    [0.42, { ...leaning(0, -16, 0), ...UPLIFTED, move: [0, -0.01, 0], cloak: [22] }],
    [0.68, { ...leaning(0, -14, 0), ...UPLIFTED, move: [0, -0.02, 0] }],
  ),
};
