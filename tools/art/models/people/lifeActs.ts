// Sitting, swimming, climbing, working, and the emotes.

import { type Act, act, free, lasting, type Some, toAndFro, trunk } from './acts';
import { emoteActs } from './emoteActs';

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

/** The weight is on the left leg: that hip rises, the shoulders answer it, and the other foot is free. */
const POSED: Some = {
  move: [0.056, -0.022, 0],
  hips: [0, -8, 6],
  spine: [1, 3, -6],
  chest: [-2, 6, -4],
  head: [1, 2, 4],
  armL: [8, 0, -9],
  handL: [34],
  footL: [0, 0, 0, 0, 10],
  footR: [0.08, 0, 0.05, 0, 30],
};

export const lifeActs: Record<string, Act> = {
  Stand_Posed: act(
    3.2,
    [0, POSED],
    [1.7, { ...POSED, move: [0.061, -0.028, 0], chest: [-4.5, 7, -4], head: [2, 5, 4], cloak: [4, 1] }],
  ),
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
  Craft: act(
    1.2,
    ...toAndFro(
      0,
      1.2,
      2,
      {
        ...trunk(-6, 14),
        head: [16],
        footL: [0.04, 0, 0.12],
        footR: [0.04, 0, -0.1],
        armL: [-26, 34, -18],
        handL: [58, 0, 0, 0.6],
        armR: [-52, 8, -8],
        handR: [92, 0],
      },
      { ...trunk(4, 22), move: [0, -0.03, 0], armR: [-26, 20, -16], handR: [42, 50] },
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
  ...emoteActs,
};
