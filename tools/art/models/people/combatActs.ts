import { type Act, act, blow, CAST, GUARD, ON_GUARD, ON_GUARD_WITH_STAFF, STAB, STAFF_ARM, trunk } from './acts';

export const combatActs: Record<string, Act> = {
  '1H_Melee_Attack_Slice_Diagonal': blow(0.72, 0.9, (at) => [
    [0.2, { ...trunk(-88, -4), armR: [-104, -66, -6], handR: [58, 30, -60], armL: [-70, 26, -6] }],
    [at - 0.055, { armR: [-98, -52, -14], handR: [34, 48, -70] }],
    [at, { ...trunk(14, 22), armR: [-88, -8, -22], handR: [8, 80, -70], armL: [10, 0, 8] }],
    [at + 0.1, { ...trunk(84, 32), armR: [-62, 44, -26], handR: [18, 80, -60], armL: [44, 0, 16] }],
    [0.58, { ...trunk(26, 24), armR: [-30, 16, -12], handR: [52, 48, -20] }],
  ]),
  '2H_Melee_Attack_Chop': blow(0.84, 1.1, (at) => [
    [0.1, { armR: [-50, 14, -30], armL: [-50, 22, -34], handL: [50, 30, 0, 1] }],
    [0.25, { ...trunk(-38, -28), armR: [-156, 0, -36], handR: [66, 36], armL: [-152, 0, -42], handL: [72, 40, 0, 1] }],
    [at - 0.055, { armR: [-130, 6, -38], handR: [38, 44], armL: [-124, 10, -44] }],
    [at, { ...trunk(16, 38), armR: [-82, 8, -38], handR: [14, 58], armL: [-72, 20, -42], handL: [26, 40, 0, 1] }],
    [at + 0.09, { ...trunk(26, 52), armR: [-62, 8, -38], handR: [12, 46], armL: [-52, 20, -42] }],
  ]),
  Stab: STAB,
  Offhand_Slice: blow(0.6, 0.7, (at) => [
    [0.16, { ...trunk(56, -4), armL: [-104, -56, -10], handL: [62, 30, -60, 1] }],
    [at, { ...trunk(-18, 22), armL: [-88, -8, -22], handL: [10, 78, -70, 1] }],
    [at + 0.09, { ...trunk(-66, 28), armL: [-60, 44, -26], handL: [18, 80, -60, 1], armR: [30, 0, 14] }],
  ]),
  Punch: blow(0.5, 0.9, (at) => [
    [0.12, { ...trunk(-56, 8), armR: [26, 0, 0], handR: [118, 0], ...GUARD }],
    [at, { ...trunk(54, 24), armR: [-104, -36, -22], handR: [8, 0, 40] }],
    [at + 0.08, { ...trunk(60, 26), armR: [-102, -38, -22], handR: [14, 0, 40], ...GUARD }],
  ]),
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
    0.68,
    [0, ON_GUARD],
    [0.18, { ...trunk(-8, 6), footR: [0, 0.36, 0.16, 20], move: [0.07, -0.03, 0.02], ...GUARD }],
    [
      0.3,
      { ...trunk(16, -26), footR: [-0.03, 0.68, 0.78, -62], move: [0.07, -0.05, 0.1], armR: [24, 0, 16], cloak: [16] },
    ],
    [0.46, { ...trunk(4, -4), footR: [0, 0.3, 0.24, 6] }],
  ),
  Hunter_Melee_Slash: blow(0.68, 0.9, (at) => [
    [0.19, { ...trunk(-76, -2), armR: [-60, -44, -4], handR: [84, 10], ...GUARD }],
    [at, { ...trunk(28, 22), armR: [-84, 6, -22], handR: [26, 10] }],
    [at + 0.09, { ...trunk(68, 28), armR: [-62, 40, -24], handR: [40, 20] }],
  ]),
  Cast: CAST,
  Spellcast_Throw: act(
    0.6,
    [0, ON_GUARD_WITH_STAFF],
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
        armR: [-6, 0, 8],
        handR: [92, 6],
        footL: [0.03, 0, 0.2],
      },
    ],
  ),
  Spellcast_Raise: act(
    1,
    [0, STAFF_ARM],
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
  // Behind the shield, which comes up between him and the foe.
  Raise_Guard: act(
    0.9,
    [0, ON_GUARD],
    [
      0.2,
      {
        ...trunk(-40, 16),
        move: [0, -0.24, 0.06],
        armL: [-84, 30, -14],
        handL: [72, 0, 0, 1],
        armR: [16, -10, 20],
        handR: [84, 20, 0, 1],
        footL: [0.13, 0, 0.32, 0, 2],
        cloak: [12],
      },
    ],
    [
      0.6,
      { ...trunk(-38, 18), move: [0, -0.26, 0.05], armL: [-80, 30, -14], handL: [74, 0, 0, 1], armR: [14, -10, 18] },
    ],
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
