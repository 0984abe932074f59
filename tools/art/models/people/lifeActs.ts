// Sitting, swimming, climbing, working, and the emotes.

import { type Act, act, free, lasting, type Some, trunk } from './acts';
import type { Key } from './posing';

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
  handR: [36, 42],
  cloak: [16],
};
/** The hips rise by his own flesh above the saddle. Reins and stirrups of every mount are made to these hands and feet. */
const ASTRIDE: Some = {
  move: [0, 0.1, 0],
  hips: [0, 0, 0],
  spine: [4, 0, 0],
  chest: [1, 0, 0],
  head: [-4, 0, 0],
  legL: [-44, 34, 66, -22],
  legR: [-44, 34, 66, -22],
  armL: [-22, 20, -14],
  armR: [-22, 20, -14],
  handL: [72, 0, 0, 1],
  handR: [72, 0, 0, 1],
  cloak: [14],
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
  Ride: free(act(1, [0, ASTRIDE], [0.5, { spine: [6, 0, 0], chest: [0, 0, 0], cloak: [19] }])),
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
