// What people do, as keys in seconds. A blow winds up for two fifths of its time, strikes in two frames, overshoots and returns slowly.
import type { Footing, Key, Stance } from './posing';

export interface Act {
  seconds: number;
  keys: Key[];
  footing?: Footing;
  /** Ends in its last key's pose, not where it began. */
  stays?: boolean;
}
type Some = Partial<Stance>;

const act = (seconds: number, ...keys: Key[]): Act => ({ seconds, keys });
const free = (done: Act): Act => ({ ...done, footing: 'free' });
const lasting = (done: Act): Act => ({ ...done, stays: true });

/** The whole trunk turned left and bent forward, the eyes staying on the foe. */
const trunk = (left: number, bend: number): Some => ({
  hips: [bend * 0.2, left * 0.35, 1],
  spine: [bend * 0.4, left * 0.25, 0],
  chest: [bend * 0.4, left * 0.4, 0],
  head: [-bend * 0.6, -left * 0.8, 0],
});
/** The left foot steps in as the weight comes forward at `blow`. */
const lunge = (blow: number, seconds: number, far = 1): Key[] => [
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
const GUARD: Some = { armL: [-25, 10, -8], handL: [70, 0, 0, 0.9] };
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

export const combatActs: Record<string, Act> = {
  '1H_Melee_Attack_Slice_Diagonal': act(
    0.72,
    ...lunge(0.32, 0.72, 0.85),
    [0.2, { ...trunk(-66, -6), armR: [-104, -62, -10], handR: [62, 30, -60], ...GUARD }],
    [0.27, { armR: [-96, -44, -16], handR: [36, 52, -70] }],
    [0.32, { ...trunk(14, 18), armR: [-84, 0, -22], handR: [10, 76, -70] }],
    [0.41, { ...trunk(62, 26), armR: [-58, 44, -26], handR: [18, 80, -60], armL: [30, 0, 0] }],
    [0.56, { armR: [-24, 16, -18] }],
  ),
  '2H_Melee_Attack_Chop': act(
    0.8,
    ...lunge(0.4, 0.8, 1.1),
    [0.1, { armR: [-50, 14, -30], armL: [-50, 22, -34], handL: [50, 30, 0, 1] }],
    [0.27, { ...trunk(-22, -24), armR: [-152, 0, -36], handR: [62, 40], armL: [-150, 0, -42], handL: [70, 40, 0, 1] }],
    [0.35, { armR: [-124, 6, -38], handR: [36, 44], armL: [-120, 10, -44] }],
    [0.4, { ...trunk(16, 36), armR: [-76, 8, -38], handR: [14, 56], armL: [-66, 20, -42], handL: [26, 40, 0, 1] }],
    [0.48, { ...trunk(22, 46), armR: [-58, 8, -38], handR: [12, 50], armL: [-48, 20, -42] }],
  ),
  Stab: STAB,
  Offhand_Slice: act(
    0.6,
    [0.16, { ...trunk(50, -6), armL: [-104, -56, -10], handL: [62, 30, -60, 1], move: [0.03, -0.03, -0.04] }],
    [0.26, { ...trunk(-14, 18), armL: [-84, 0, -22], handL: [10, 76, -70, 1], move: [0, -0.08, 0.07], cloak: [14] }],
    [0.34, { ...trunk(-52, 22), armL: [-58, 44, -26], handL: [18, 80, -60, 1], armR: [24, 0, 0] }],
  ),
  Punch: act(
    0.5,
    ...lunge(0.2, 0.5, 0.7),
    [0.11, { ...trunk(-36, 4), armR: [20, 0, -4], handR: [116, 0], ...GUARD }],
    [0.2, { ...trunk(44, 18), armR: [-98, -26, -22], handR: [8, 0, 40] }],
    [0.28, { ...trunk(48, 20), armR: [-96, -28, -22], handR: [14, 0, 40], ...GUARD }],
  ),
  Ranged_Shoot: act(
    0.8,
    [
      0.14,
      {
        ...trunk(-24, 2),
        armR: [-52, 30, -18],
        handR: [42, 2],
        armL: [-72, 12, -30],
        handL: [24, 0, 0, 0.6],
        footL: [0.02, 0, 0.14],
      },
    ],
    [0.35, { ...trunk(-26, 3), armR: [-54, 32, -18], handR: [40, 2], armL: [-74, 12, -30], move: [0.01, -0.03, 0.01] }],
    [
      0.41,
      { ...trunk(-30, -7), armR: [-50, 32, -18], handR: [62, 0], armL: [-82, 12, -30], move: [0.01, -0.03, -0.04] },
    ],
    [
      0.58,
      { armR: [-50, 28, -18], handR: [44, 4], armL: [-68, 12, -28], handL: [26, 0, 0, 0.6], footL: [0.02, 0, 0.14] },
    ],
  ),
  Hunter_Melee_Kick: act(
    0.7,
    [0.18, { ...trunk(-8, 6), footR: [0, 0.36, 0.16, 20], move: [0.07, -0.03, 0.02], ...GUARD }],
    [
      0.3,
      { ...trunk(16, -26), footR: [-0.03, 0.68, 0.78, -62], move: [0.07, -0.05, 0.1], armR: [24, 0, 16], cloak: [16] },
    ],
    [0.46, { ...trunk(4, -4), footR: [0, 0.3, 0.24, 6] }],
  ),
  Hunter_Melee_Slash: act(
    0.7,
    ...lunge(0.3, 0.7, 0.7),
    [0.19, { ...trunk(-56, -4), armR: [-60, -44, -4], handR: [84, 10], ...GUARD }],
    [0.3, { ...trunk(26, 16), armR: [-80, 16, -22], handR: [30, 10] }],
    [0.39, { ...trunk(52, 20), armR: [-62, 40, -24], handR: [40, 20] }],
  ),
  Cast: CAST,
  Spellcast_Throw: act(
    0.6,
    [0.07, { ...trunk(18, -6), armL: [-30, 0, 4], handL: [104, -30, 0, 0], armR: [-18, 0, 4], handR: [84, 24] }],
    [
      0.16,
      {
        ...trunk(-42, 16),
        move: [0, -0.07, 0.08],
        armL: [-100, -30, -22],
        handL: [6, -62, 20, -0.8],
        footL: [0.03, 0, 0.2],
        cloak: [22],
      },
    ],
    [
      0.34,
      {
        ...trunk(-36, 12),
        armL: [-94, -26, -22],
        handL: [12, -54, 20, -0.6],
        armR: [4, 0, 4],
        handR: [80, 20],
        footL: [0.03, 0, 0.2],
      },
    ],
  ),
  Spellcast_Raise: act(
    1,
    [
      0.22,
      {
        move: [0, -0.08, 0],
        ...trunk(0, 14),
        armL: [-24, 20, -14],
        handL: [100, 0, 0, 0.4],
        armR: [-24, 10, -10],
        handR: [96, 30],
      },
    ],
    [
      0.5,
      {
        move: [0, -0.01, 0],
        ...trunk(0, -14),
        head: [-24, 0, 0],
        armL: [-150, 0, 8],
        handL: [14, -30, 0, -0.7],
        armR: [-136, 0, 4],
        handR: [18, 66],
        cloak: [20],
      },
    ],
    [0.68, { ...trunk(0, -12), armL: [-146, 0, 12], armR: [-132, 0, 8], handR: [20, 66] }],
  ),
  Shout: act(
    0.9,
    [
      0.2,
      {
        move: [0, -0.09, 0],
        ...trunk(0, 22),
        armL: [-30, 20, -14],
        handL: [110, 0, 0, 1],
        armR: [-26, 10, -8],
        handR: [96, 50],
      },
    ],
    [
      0.35,
      {
        move: [0, -0.06, 0.04],
        ...trunk(0, -20),
        head: [-16, 0, 0],
        armL: [14, -24, 32],
        handL: [84, 0, 0, 1],
        armR: [14, -24, 32],
        handR: [78, 40],
        cloak: [22],
      },
    ],
    [0.6, { ...trunk(0, -16), armL: [16, -26, 28], handL: [80, 0, 0, 1], armR: [16, -26, 28], handR: [74, 40] }],
  ),
  Flourish: act(
    1.6,
    [0, { move: [0, -0.42, -0.06], ...trunk(0, 44), armL: [-40], armR: [-30] }],
    [0.6, { move: [0.018, -0.02, 0], ...trunk(0, -6), armL: [6], armR: [-40] }],
    [1, { armR: [-156, 0, 0], handR: [12, 80], head: [-20, -10, 0] }],
    [1.6, { move: [0.018, -0.016, 0.005], ...trunk(1, 0), armL: [6], armR: [3] }],
  ),
  Stow: act(0.8, [
    0.4,
    { ...trunk(22, 6), head: [16, 14, 0], armR: [-22, 58, -26], handR: [62, 70], armL: [16, 0, -4] },
  ]),
};

const SEATED: Some = {
  move: [0, -0.79, -0.12],
  hips: [-14, 0, 0],
  spine: [16, 0, 0],
  chest: [12, 0, 0],
  head: [-8, 0, 0],
  footL: [0.06, 0, 0.42, -4, 14],
  footR: [0.1, 0, 0.56, -22, 24],
  armL: [-40, 0, -12],
  handL: [34, 20],
  armR: [-26, 0, -2],
  handR: [36, 70],
  cloak: [16],
};
const PRONE: Some = {
  move: [0, -0.1, -0.2],
  hips: [76, 0, 0],
  spine: [-4, 0, 0],
  chest: [-6, 0, 0],
  head: [-56, 0, 0],
  cloak: [2],
};
const breaststroke = (lying: Some): Act =>
  free(
    act(
      1.2,
      [
        0,
        {
          ...lying,
          armL: [-165, 0, -26],
          armR: [-165, 0, -26],
          handL: [8],
          handR: [8, 80],
          legL: [0, 2, 6, 50],
          legR: [0, 2, 6, 50],
        },
      ],
      [
        0.4,
        {
          armL: [-120, 0, 46],
          armR: [-120, 0, 46],
          handL: [24],
          handR: [24, 80],
          legL: [2, 4, 14, 50],
          legR: [2, 4, 14, 50],
        },
      ],
      [
        0.72,
        {
          armL: [-34, 0, 0],
          armR: [-34, 0, 0],
          handL: [112],
          handR: [112, 80],
          legL: [-44, 22, 100, 10],
          legR: [-44, 22, 100, 10],
        },
      ],
      [0.98, { armL: [-124, 0, -28], armR: [-124, 0, -28], legL: [-10, 26, 30, 20], legR: [-10, 26, 30, 20] }],
    ),
  );
/** Back and forth between two stances, `count` times from `from` to `to` seconds. */
const toAndFro = (from: number, to: number, count: number, one: Some, other: Some): Key[] =>
  Array.from({ length: count * 2 + 1 }, (_, i) => [from + ((to - from) * i) / (count * 2), i % 2 ? other : one]);
const step = (k: number): Some => ({
  move: [0.07 * k, -0.04, 0],
  hips: [0, 16 * k, -8 * k],
  chest: [0, -20 * k, 10 * k],
  head: [0, 8 * k, 8 * k],
  armL: k > 0 ? [-150, 0, 0] : [10, 0, 20],
  armR: k > 0 ? [10, 0, 20] : [-140, 0, 0],
  handL: [50, 0, 0, 1],
  handR: [50, 70],
  footL: [0.04, k > 0 ? 0 : 0.14, 0.08, 0],
  footR: [0.04, k > 0 ? 0.14 : 0, 0.04, 0],
  cloak: [10, 10 * k],
});
const BETWEEN_STEPS: Some = { move: [0, -0.13, 0], footL: [0.04, 0, 0.06], footR: [0.04, 0, 0.02] };
const HANGING: Some = {
  armL: [-160, 0, -16],
  armR: [-160, 0, -16],
  handL: [20, 0, 0, 0.6],
  handR: [20, 70],
  head: [-24],
  legL: [-20, 4, 40],
  legR: [0, 4, 24],
};
const HEAVING: Some = {
  ...trunk(0, 36),
  armL: [-50, 0, 6],
  armR: [-50, 0, 6],
  handL: [100, 0, 0, 0.6],
  handR: [100, 70],
  legL: [-96, 10, 116],
  legR: [-6, 4, 36],
};

export const lifeActs: Record<string, Act> = {
  Sit_Down: lasting(
    act(
      0.8,
      [0.35, { move: [0, -0.42, -0.1], ...trunk(0, 36), armL: [-26], footL: [0.03, 0, 0.1], footR: [0.04, 0, 0.04] }],
      [0.75, SEATED],
    ),
  ),
  Sit_Idle: act(3, [0, SEATED], [1.5, { spine: [14, 0, 0], chest: [9, 0, 0], head: [-8, 12, 0] }]),
  Ride: free(
    act(
      1,
      [
        0,
        {
          hips: [4, 0, 0],
          legL: [-58, 26, 76],
          legR: [-58, 26, 76],
          armL: [-28, 14, -16],
          armR: [-24, 8, -12],
          handL: [58, 0, 0, 1],
          handR: [56, 60],
          cloak: [18],
        },
      ],
      [0.5, { move: [0.018, 0.01, 0.005], spine: [5, 0, 0], cloak: [26] }],
    ),
  ),
  Swim: breaststroke(PRONE),
  Swim_Surface: breaststroke({ ...PRONE, move: [0, -0.3, -0.25], hips: [64, 0, 0] }),
  Swim_Idle: free(
    act(
      2,
      ...toAndFro(
        0,
        2,
        1,
        {
          move: [0, -0.56, 0],
          hips: [12, 0, 0],
          armL: [-50, -34, 26],
          armR: [-50, -34, 26],
          legL: [-44, 8, 70, 30],
          legR: [-6, 8, 24, 36],
          cloak: [34],
        },
        { armL: [-56, 10, 8], armR: [-56, 10, 8], legL: [-6, 8, 24, 36], legR: [-44, 8, 70, 30], cloak: [44] },
      ),
    ),
  ),
  Climb_1: free(lasting(act(0.8, [0.2, HANGING], [0.8, HEAVING]))),
  Climb_2: free(
    lasting(
      act(
        0.8,
        [0, HEAVING],
        [0.8, { ...trunk(0, 6), armL: [6], armR: [3], handL: [26], handR: [34], legL: [-8, 3, 14], legR: [0, 3, 10] }],
      ),
    ),
  ),
  Interact: act(
    1.2,
    ...toAndFro(
      0,
      1.2,
      1,
      {
        move: [0, -0.36, -0.1],
        ...trunk(0, 48),
        head: [4],
        footL: [0.04, 0, 0.16],
        footR: [0.04, 0.05, -0.16, 30],
        armL: [-66, 14, -18],
        handL: [22, 0, 0, 0],
        armR: [-40, 0, -10],
        handR: [70, 60],
      },
      { move: [0, -0.34, -0.11], armL: [-42, 14, -14], handL: [66, 0, 0, 1], armR: [-62, 6, -14], handR: [30, 60] },
    ),
  ),
  Fish: act(
    2,
    ...toAndFro(
      0,
      2,
      1,
      { armR: [-26, 16, -18], handR: [60, 44], armL: [-24, 36, -22], handL: [62, 20, 0, 1], head: [8] },
      { handR: [64, 42], head: [10, 4] },
    ),
  ),
  Emote_wave: act(
    1.8,
    ...toAndFro(
      0.35,
      1.45,
      2,
      { armL: [-40, -40, 52], handL: [100, 0, 60, -0.7], head: [0, 0, -6] },
      { armL: [-44, -70, 62], handL: [72, 0, 60, -0.7] },
    ),
  ),
  Emote_bow: act(
    2,
    ...toAndFro(
      0.6,
      1.3,
      1,
      {
        move: [0, -0.04, -0.1],
        hips: [26, 0, 0],
        spine: [16],
        chest: [14],
        head: [16],
        armL: [-26, 62, -14],
        handL: [96],
        armR: [22, 0, 14],
      },
      {},
    ),
  ),
  Emote_cheer: act(
    1.8,
    ...toAndFro(
      0.3,
      1.4,
      2,
      {
        move: [0, -0.005, 0],
        head: [-18],
        armL: [-166, 0, 6],
        armR: [-160, 0, 6],
        handL: [10, 0, 0, 1],
        handR: [14, 76],
      },
      { move: [0, -0.09, 0], armL: [-124, 0, 12], armR: [-122, 0, 12], handL: [66, 0, 0, 1], handR: [60, 76] },
    ),
  ),
  Emote_dance: act(1.5, [0, step(1)], [0.375, BETWEEN_STEPS], [0.75, step(-1)], [1.125, BETWEEN_STEPS]),
  Emote_laugh: act(
    2,
    ...toAndFro(
      0.3,
      1.6,
      4,
      { chest: [-14], spine: [-5], head: [-26], armL: [-8, 56, -10], handL: [84] },
      { chest: [-6], spine: [0], head: [-14] },
    ),
  ),
};
