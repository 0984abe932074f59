// What people do, as keys in seconds. A blow winds up for two fifths of its time, strikes in two frames, overshoots and returns slowly.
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

/** The whole trunk turned left and bent forward, the eyes staying on the foe. */
export const trunk = (left: number, bend: number): Some => ({
  hips: [bend * 0.2, left * 0.35, 1],
  spine: [bend * 0.4, left * 0.25, 0],
  chest: [bend * 0.4, left * 0.4, 0],
  head: [-bend * 0.6, -left * 0.8, 0],
});
/** The left foot steps in as the weight comes forward at `blow`. */
export const lunge = (blow: number, seconds: number, far = 1): Key[] => [
  [blow * 0.45, { footL: [0.02, 0, 0.05] }],
  [
    blow * 0.62,
    { move: [0.018, -0.03, -0.07 * far], footL: [0.02, 0.06, 0.14 * far], footR: [0.025, 0, -0.05], cloak: [2] },
  ],
  [blow * 0.95, { footL: [0.02, 0, 0.34 * far] }],
  [blow, { move: [0.018, -0.1 * far, 0.13 * far], cloak: [16] }],
  [blow + 0.08, { move: [0.018, -0.115 * far, 0.15 * far], footR: [0.025, 0.055, -0.03, 28, 20], cloak: [26] }],
  [seconds * 0.68, { footL: [0.02, 0, 0.34 * far] }],
  [seconds * 0.84, { footL: [0.02, 0.04, 0.18 * far], cloak: [4] }],
];
export const GUARD: Some = { armL: [-25, 10, -8], handL: [70, 0, 0, 0.9] };
const flinch = (aside: number): Act =>
  act(
    0.4,
    [
      0.07,
      {
        move: [aside * -0.04, -0.04, -0.05],
        spine: [-7, aside * 8, aside * 5],
        chest: [-9, aside * 12, aside * 5],
        head: [-16, aside * -24, aside * 8],
        armL: [-14, 0, 2],
        armR: [-10, 0, 0],
        handL: [48, 0, 0, 0.6],
        cloak: [10],
      },
    ],
    [0.2, { move: [0, -0.045, -0.03], spine: [6, 0, 0], chest: [5, 0, 0], head: [10, 0, 0] }],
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
        legL: [-36, 9, 60],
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
        handL: [12],
        handR: [6, 92],
        legL: [-32, 10, 56],
        legR: [-3, 14, 10, 22],
        cloak: [-8],
      },
    ],
  ],
};

export const CHOP = act(
  0.72,
  ...lunge(0.32, 0.72),
  [0.1, { armR: [-60, 0, -6] }],
  [0.2, { ...trunk(-48, -18), armR: [-158, 0, 6], handR: [74, 58], armL: [-48, 0, -8], handL: [60, 0, 0, 0.2] }],
  [0.27, { armR: [-128, 0, -8], handR: [48, 50] }],
  [0.32, { ...trunk(40, 30), armR: [-70, 0, -22], handR: [16, 56], armL: [22, 0, -8], handL: [52, 0, 0, 0.9] }],
  [0.39, { ...trunk(52, 38), armR: [-44, 0, -34], handR: [14, 58], armL: [34, 0, -8] }],
  [0.55, { armR: [-14, 0, -20] }],
);
export const STAB = act(
  0.5,
  ...lunge(0.2, 0.5, 0.8),
  [0.11, { ...trunk(-40, 0), armR: [38, 0, -6], handR: [100, 62], ...GUARD }],
  [0.2, { ...trunk(42, 22), armR: [-92, -22, -22], handR: [10, 84] }],
  [0.27, { ...trunk(48, 24), armR: [-96, -26, -22], handR: [6, 84], armL: [24, 0, -8] }],
);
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
  '1H_Melee_Attack_Chop': CHOP,
};
