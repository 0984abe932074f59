// What people do, as keys in seconds. A blow starts from the guard, winds up, lands at `BLOW_SHARE` of its time,
// overshoots and returns slowly.
import { BLOW_SHARE } from '../../../../src/game/content/models/blows';
import type { Footing, Key, Stance } from './posing';

export interface Act {
  seconds: number;
  keys: Key[];
  footing?: Footing;
  /** Ends in its last key's pose, not where it began. */
  stays?: boolean;
}
export type Some = Partial<Stance>;

export const act = (seconds: number, ...keys: Key[]): Act => ({ seconds, keys });
export const free = (done: Act): Act => ({ ...done, footing: 'free' });
export const lasting = (done: Act): Act => ({ ...done, stays: true });

/** Back and forth between two stances, `count` times from `from` to `to` seconds. */
export const toAndFro = (from: number, to: number, count: number, one: Some, other: Some): Key[] =>
  Array.from({ length: count * 2 + 1 }, (_, i) => [from + ((to - from) * i) / (count * 2), i % 2 ? other : one]);

/** The whole trunk turned left and bent forward, the eyes staying on the foe. */
export const trunk = (left: number, bend: number): Some => ({
  hips: [bend * 0.2, left * 0.35, 1],
  spine: [bend * 0.4, left * 0.25, 0],
  chest: [bend * 0.4, left * 0.4, 0],
  head: [-bend * 0.6, -left * 0.8, 0],
});
export const GUARD = { armL: [-34, 14, -2], handL: [78, 0, 0, 0.9] } satisfies Some;
/** Low and wide, the left side forward, the blade up and clear of the body, so that it shows from behind. */
export const ON_GUARD = {
  ...GUARD,
  move: [0, -0.17, -0.01],
  hips: [9, -26, 0],
  spine: [7, 3, 0],
  chest: [4, 3, 0],
  head: [-17, 20, 0],
  armR: [-2, -6, 12],
  handR: [88, 16, 0, 1],
  footL: [0.13, 0, 0.25, 0, 2],
  footR: [0.15, 0, -0.22, 0, 44],
  cloak: [7, 0],
} satisfies Some;
/** The right arm of one whose staff stands upright. */
export const STAFF_ARM = { armR: [-16, -4, 8], handR: [88, 12, 0, 1] } satisfies Some;
/** A caster stands taller than a swordsman, the free hand half raised. */
export const ON_GUARD_WITH_STAFF = {
  ...ON_GUARD,
  ...STAFF_ARM,
  move: [0, -0.08, -0.01],
  hips: [4, -14, 0],
  spine: [3, 1, 0],
  chest: [1, 1, 0],
  head: [-7, 12, 0],
  armL: [-22, 6, -4],
  handL: [62, -22, 10, -0.2],
  footL: [0.07, 0, 0.17, 0, 6],
  footR: [0.08, 0, -0.15, 0, 32],
} satisfies Some;

/** Out of the guard the weight goes back, then the left foot stamps forward and the whole body follows it at `blow`. */
export const lunge = (blow: number, seconds: number, far = 1): Key[] => {
  const stamped = [0.1, 0, 0.25 + 0.37 * far, 0, 0];
  return [
    [0, ON_GUARD],
    [blow * 0.3, { footL: ON_GUARD.footL }],
    [
      blow * 0.58,
      { move: [-0.03, -0.12, -0.15 * far], footL: [0.1, 0.13 * far, 0.2, -10, 0], footR: ON_GUARD.footR, cloak: [2] },
    ],
    [blow * 0.95, { footL: stamped }],
    [blow, { move: [0.03, -0.17 - 0.08 * far, 0.27 * far], footR: [0.14, 0.06, -0.17, 34, 26], cloak: [24] }],
    [blow + 0.09, { move: [0.04, -0.18 - 0.11 * far, 0.31 * far], footR: [0.14, 0.08, -0.14, 42, 24], cloak: [36] }],
    [seconds * 0.72, { footL: stamped }],
    [seconds * 0.86, { footL: [0.12, 0.07, 0.25 + 0.15 * far, 0, 2], footR: ON_GUARD.footR, cloak: [4] }],
  ];
};
/** An attack with its step. `keys` is given the moment of the blow. */
export const blow = (seconds: number, far: number, keys: (at: number) => Key[]): Act =>
  act(seconds, ...lunge(BLOW_SHARE * seconds, seconds, far), ...keys(BLOW_SHARE * seconds));

/** The right arm is thrown up, which suits a staff as well as a sword. */
const flinch = (aside: number): Act =>
  act(
    0.42,
    [0, { ...ON_GUARD, ...STAFF_ARM, move: [0, -0.13, -0.01] }],
    [
      0.07,
      {
        move: [aside * -0.05, -0.1, -0.11],
        hips: [0, -20, 0],
        spine: [-9, aside * 10, aside * 6],
        chest: [-11, aside * 14, aside * 6],
        head: [-18, aside * -24, aside * 8],
        armL: [-30, 0, 16],
        armR: [-2, -10, 22],
        handR: [70, 8],
        cloak: [16],
      },
    ],
    [0.22, { move: [0, -0.19, -0.06], spine: [11, 0, 0], chest: [8, 0, 0], head: [2, 12, 0] }],
  );

export const DEATH: Act = {
  footing: 'fallen',
  stays: true,
  seconds: 1.2,
  keys: [
    // knees, hips, shoulders and head touch the ground one after another
    [
      0.17,
      {
        hips: [14, -2],
        spine: [22],
        chest: [22],
        head: [36],
        armL: [-30],
        armR: [-22],
        legL: [-22, 4, 30],
        legR: [-18, 4, 32],
        cloak: [8],
      },
    ],
    [
      0.5,
      {
        move: [0, 0, 0.06],
        hips: [6, 12],
        spine: [20],
        chest: [20],
        head: [44, 14],
        armL: [12, 0, 6],
        armR: [8, 0, 4],
        legL: [-34, 6, 104, -10],
        legR: [-26, 8, 112, 8],
      },
    ],
    [
      0.72,
      {
        hips: [-30, 16],
        spine: [14],
        chest: [14],
        legL: [-30, 8, 112, -12],
        legR: [-16, 10, 104, 12],
        handR: [20, 80],
        cloak: [26],
      },
    ],
    [
      0.94,
      {
        move: [0, 0, 0.2],
        hips: [-86, 24],
        spine: [-5],
        chest: [-5],
        head: [36, 26],
        armL: [-24, 0, 44],
        armR: [-16, 0, 40],
        legL: [-28, 9, 50],
        legR: [-6, 12, 18, 16],
        cloak: [-4],
      },
    ],
    [1.02, { hips: [-82, 24], head: [-22, 34] }],
    [
      1.2,
      {
        move: [0, 0, 0.18],
        hips: [-88, 24],
        spine: [-1],
        chest: [-1, 0, 3],
        head: [-14, 46],
        armL: [4, 0, 36],
        armR: [4, 0, 32],
        handL: [6, 12, -100],
        handR: [6, 12, -84],
        // The knee sinks too: left standing, it would hold a skirt's front up like a sail.
        legL: [-5, 13, 12, 26],
        legR: [-3, 14, 10, 22],
        cloak: [-8],
      },
    ],
  ],
};

export const CHOP = blow(0.72, 1, (at) => [
  [0.09, { armR: [-70, -8, 16] }],
  [0.2, { ...trunk(-72, -20), armR: [-162, -6, 14], handR: [78, 52], armL: [-72, 6, -6], handL: [34, 0, 0, 0.2] }],
  [at - 0.055, { armR: [-140, -4, -4], handR: [52, 46] }],
  [at, { ...trunk(38, 30), armR: [-82, -20, -20], handR: [12, 66], armL: [26, 0, 6], handL: [56, 0, 0, 0.9] }],
  [at + 0.08, { ...trunk(62, 46), armR: [-50, -6, -34], handR: [12, 58], armL: [48, 0, 14] }],
  [0.56, { ...trunk(24, 30), armR: [-22, 0, -12], handR: [46, 44] }],
]);
export const STAB = blow(0.52, 1.1, (at) => [
  [0.13, { ...trunk(-62, 6), armR: [46, 0, 8], handR: [108, 58], armL: [-62, 10, -6], handL: [44, 0, 0, 0.4] }],
  [at, { ...trunk(56, 28), armR: [-102, -40, -22], handR: [8, 88], armL: [34, 0, 8], handL: [70, 0, 0, 0.9] }],
  [at + 0.08, { ...trunk(62, 32), armR: [-106, -44, -22], handR: [6, 86], armL: [42, 0, 10] }],
]);
export const HITS = { Hit_A: flinch(0), Hit_B: flinch(1), Hit_C: flinch(-1) };

const CASTING: Some = {
  move: [0, -0.05, -0.01],
  ...trunk(-16, 4),
  footL: [0.04, 0, 0.15],
  footR: [0.05, 0, -0.13, 0, 28],
  armL: [-52, 14, -8],
  handL: [52, -42, 20, -0.5],
  armR: [-18, 0, 6],
  handR: [88, 22],
  cloak: [12, 2],
};
export const CAST = act(
  1.2,
  [0, CASTING],
  [0.3, { armL: [-62, 8, -6], handL: [44, -50, 20, -0.7], cloak: [17, -3] }],
  [0.6, { move: [0, -0.065, -0.01], armL: [-56, 0, -4], armR: [-24, 0, 10], handR: [92, 26], cloak: [12, 3] }],
  [0.9, { armL: [-46, 8, -8], handL: [60, -36, 20, -0.3], cloak: [18, -2] }],
);

const AIRBORNE: Some = {
  hips: [4, 0, 0],
  legL: [-48, 4, 70, 10],
  legR: [6, 4, 52, 26],
  armL: [10, 0, 22],
  armR: [-14, 0, 14],
  handL: [40],
  handR: [44, 60],
};

export const movingActs: Record<string, Act> = {
  Jump: free(
    lasting(
      act(
        0.35,
        [0, { legL: [-30, 3, 44], legR: [10, 3, 16, 30], armL: [24], cloak: [8] }],
        [0.25, { ...AIRBORNE, cloak: [2] }],
      ),
    ),
  ),
  Fall: free(
    act(
      0.8,
      [0, { ...AIRBORNE, legL: [-30, 6, 44, 10], armL: [0, 0, 40], armR: [-10, 0, 30], cloak: [44, 4] }],
      [0.4, { legL: [-18, 6, 34, 16], legR: [-8, 6, 56, 20], armL: [-14, 0, 48], armR: [2, 0, 38], cloak: [56, -4] }],
    ),
  ),
  Land: act(0.3, [
    0.08,
    { move: [0, -0.17, -0.03], ...trunk(0, 22), armL: [-16, 0, 6], armR: [-16, 0, 4], cloak: [22] },
  ]),
  Death: DEATH,
};
