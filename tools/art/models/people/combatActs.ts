import { type Act, act, GUARD, ON_GUARD, trunk } from './acts';
import { strikes } from './strikes';

export const combatActs: Record<string, Act> = {
  ...strikes,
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
