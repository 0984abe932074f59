// What townspeople do all day, as loops in seconds, and how they look up from it.

import { lerp } from '../../../../../src/game/content/shared/numbers';
import type { Part } from '../../kit/body';
import { plus, several, times, unit, type Vec } from '../../kit/maths';
import { type Some, trunk } from '../acts';
import type { Grip } from './reaching';
import { fleshingBeam, handLoom, mixingTable, raisingBlock } from './workplaces';

export type Moment = Some & { left?: Grip; right?: Grip };
export type Beat = readonly [seconds: number, moment: Moment];
export interface Routine {
  seconds: number;
  /** A hand that has a grip in any beat is led by its grips throughout, and returns to the first. */
  beats: Beat[];
  /** What stands before the worker. */
  workplace?: () => Part[][];
}

const routine = (seconds: number, beats: Beat[], workplace?: Routine['workplace']): Routine => ({
  seconds,
  beats,
  workplace,
});
/** The moments in turn, `count` times over, from one second to another. */
const repeat = (from: number, to: number, count: number, ...moments: Moment[]): Beat[] =>
  several(count * moments.length + 1, (i) => [lerp(from, to, i / count / moments.length), moments[i % moments.length]]);
const bent = (forward: number, left = 0, nod = forward): Some => ({
  ...trunk(left, forward),
  head: [nod, -left * 0.5, 0],
});
const FIST = [26, 0, 0, 1];
const OPEN = [26, 0, 0, -0.6];

const ON_BLOCK: Moment = { ...bent(17, 8), move: [0, -0.05, 0], right: [-0.15, 0.92, 0.26, 0.25, 0, 1] };
const ON_STAFF = [-0.38, 1.04, 0.2, -0.12, 1, 0.02];
const BOOK = [0.1, 1.08, 0.32, 0, 1, -0.45];
const quillAt = (x: number, up = 0): Moment => ({ right: [x - 0.06, 1.27 + up, 0.3, -0.5, 0.8, -0.3] });
const ladleAt = (angle: number): Moment => ({
  ...bent(9, 5 * Math.sin(angle)),
  right: [
    -0.1 + 0.07 * Math.sin(angle),
    1.14,
    0.36 + 0.06 * Math.cos(angle),
    0.2 + 0.12 * Math.sin(angle),
    -1,
    0.5 + 0.1 * Math.cos(angle),
  ],
});
/** Both hands on one long handle, the left nearer its working end. */
const twoHanded = (at: Vec, aim: Vec, apart: number): Moment => ({
  right: [...at, ...aim],
  left: [...plus(at, times(unit(aim), apart)), ...aim],
});
const scanning = (seconds: number): Beat[] => [
  [seconds * 0.2, { head: [-3, 48, 0], chest: [-3, 12, 0], move: [0.03, -0.016, 0] }],
  [seconds * 0.38, { head: [-4, 54, 0], chest: [-1, 14, 0] }],
  [seconds * 0.58, { head: [-3, -46, 0], chest: [-3, -10, 0], move: [-0.025, -0.016, 0] }],
  [seconds * 0.8, { head: [-1, -52, 0], chest: [-1, -12, 0] }],
];
const ON_HIP = [0.2, 1.03, 0.07, -0.5, -0.3, 1];

export const trades = {
  hammering: routine(
    4.4,
    [
      [0, { left: [0.27, 0.93, 0.27, -0.55, -0.24, 0.8], handL: FIST, footL: [0.06, 0, 0.1], footR: [0.07, 0, -0.1] }],
      ...[0, 1, 2].flatMap((blow): Beat[] => [
        [blow, ON_BLOCK],
        [blow + 0.14, { right: [-0.16, 1, 0.26, 0.25, 0.3, 1] }],
        [blow + 0.75, { ...bent(2, -16, 22), move: [0, -0.025, -0.02], right: [-0.32, 1.52, 0.16, 0.1, 0.8, -0.5] }],
        [blow + 0.9, { right: [-0.24, 1.25, 0.32, 0.2, 0.9, 0.5] }],
      ]),
      [3, { ...ON_BLOCK, left: [0.27, 0.93, 0.27, -0.55, -0.24, 0.8] }],
      [3.6, { ...bent(4, 10, 12), right: [-0.28, 0.98, 0.2, 0.1, 0.2, 1], left: [0.26, 1.1, 0.25, -0.5, 0.3, 0.8] }],
      [4.1, { right: [-0.26, 1.3, 0.26, 0.1, 1, 0.1] }],
    ],
    raisingBlock,
  ),
  /** A blade in the left hand, a stone in the right. */
  honing: routine(5, [
    [0, { left: [0.2, 1.08, 0.24, -0.6, 0.15, 0.7], handL: FIST }],
    ...repeat(
      0,
      3,
      3,
      { ...bent(8, 8, 26), right: [0.04, 1.16, 0.34, 0.7, 0, 0.6] },
      { ...bent(11, -4, 24), right: [-0.17, 1.22, 0.52, 0.7, 0, 0.6] },
    ),
    [3, { left: [0.2, 1.08, 0.24, -0.6, 0.15, 0.7] }],
    [3.6, { ...bent(-2, 10, -8), left: [0.1, 1.34, 0.36, -0.1, 1, 0.25], right: [-0.3, 0.98, 0.16, 0.2, 0, 1] }],
    [4.3, { head: [-14, 4, 10], left: [0.12, 1.36, 0.36, 0.05, 1, 0.3], right: [-0.3, 0.98, 0.16, 0.2, 0, 1] }],
  ]),
  stirring: routine(
    6,
    [
      [0, { left: ON_HIP, handL: FIST }],
      ...repeat(0, 3.9, 3, ...several(4, (i) => ladleAt((i * Math.PI) / 2))),
      [4.6, { ...bent(2, 0, 4), right: [-0.44, 1.3, 0.24, 0.9, 0.42, -0.05] }],
      [5.2, { head: [-8, 0, 6], right: [-0.44, 1.31, 0.22, 0.9, 0.45, -0.05] }],
    ],
    mixingTable,
  ),
  /** The deck in the left hand, a fan of cards in the right. */
  shuffling: routine(4.5, [
    [0, { ...bent(3, 0, 20), left: [0.07, 1.14, 0.28, -0.2, 0.6, 1] }],
    ...repeat(0, 2, 4, { right: [-0.07, 1.14, 0.26, 0.6, 0.3, 0.6] }, { right: [-0.13, 1.25, 0.27, 0.5, 0.7, 0.5] }),
    [2, bent(3, 0, 20)],
    [2.7, { ...bent(-3, -14, -4), right: [-0.42, 1.36, 0.3, -0.2, 1, 0.1], left: [0.12, 1.1, 0.24, -0.2, 0.6, 1] }],
    [3.2, { right: [-0.4, 1.38, 0.3, 0.35, 1, 0.1] }],
    [3.7, { ...bent(-2, -8, 0), right: [-0.42, 1.36, 0.3, -0.3, 1, 0.1] }],
  ]),
  weaving: routine(
    3.6,
    repeat(
      0,
      3.6,
      2,
      { ...bent(8, -10, 18), right: [-0.36, 1.08, 0.4, 1, 0, 0.1], left: [0.18, 1.22, 0.42, -1, 0, 0] },
      { ...bent(10, 12, 18), right: [0, 1.08, 0.42, 1, 0, 0], left: [0.2, 1.24, 0.42, -1, 0, 0] },
      { ...bent(13, 0, 20), right: [-0.2, 1.04, 0.3, 1, 0, 0.3], left: [0.16, 1.06, 0.44, -1, 0, 0] },
    ),
    handLoom,
  ),
  /** An open book on the left hand, a quill in the right. */
  writing: routine(6, [
    [0, { ...bent(6, 4, 30), left: BOOK }],
    ...repeat(
      0,
      3.6,
      2,
      quillAt(-0.02),
      quillAt(0.02, 0.014),
      quillAt(0.035),
      quillAt(0.07, 0.014),
      quillAt(0.1),
      quillAt(0.04, 0.04),
    ),
    [3.6, bent(6, 4, 28)],
    [4.3, { ...bent(-2, -8, -16), right: [-0.07, 1.42, 0.2, -0.3, 1, 0] }],
    [5.3, { head: [-20, -16, 8], right: [-0.06, 1.44, 0.19, -0.2, 1, 0] }],
  ]),
  /** From the left hand's purse, coin by coin; the last is held to the light. */
  counting: routine(5, [
    [0, { ...bent(4, 0, 26), left: [0.09, 1.16, 0.27, 0, 0.2, 1], handL: FIST }],
    ...repeat(0, 2.7, 3, { right: [-0.02, 1.24, 0.28, 0.6, 0, 1] }, { right: [-0.16, 1.2, 0.27, 0.2, 0.5, 1] }),
    [2.7, bent(4, 0, 26)],
    [3.4, { ...bent(-3, -10, -14), right: [-0.14, 1.62, 0.32, 0.3, 1, 0] }],
    [4.3, { head: [-16, -14, 9], right: [-0.12, 1.63, 0.29, 0.5, 1, -0.2] }],
  ]),
  /** Something in the right hand is swirled, smelt and looked through. */
  sampling: routine(5.4, [
    ...repeat(0, 2, 3, { right: [-0.15, 1.22, 0.3, 0.25, 1, 0] }, { right: [-0.18, 1.22, 0.33, -0.2, 1, 0.2] }),
    [0, bent(2, -6, 20)],
    [2.7, { ...bent(7, 0, 12), right: [-0.05, 1.4, 0.24, 0.1, 1, -0.1] }],
    [3.3, { ...bent(-3, 0, -8), right: [-0.06, 1.42, 0.25, 0.1, 1, -0.1] }],
    [4, { ...bent(-4, -14, -18), right: [-0.26, 1.62, 0.36, 0, 1, 0] }],
    [4.6, { head: [-20, -18, 8], right: [-0.25, 1.63, 0.35, 0.2, 1, 0] }],
  ]),
  raking: routine(4.8, [
    [0, { handL: FIST, footL: [0.04, 0, 0.16], footR: [0.05, 0, -0.12] }],
    ...repeat(
      0,
      4.8,
      3,
      { ...bent(20, -14, 10), move: [0, -0.06, 0.05], ...twoHanded([-0.04, 0.84, 0.38], [0.2, -0.95, 0.45], -0.3) },
      { ...bent(12, -24, 18), move: [0, -0.04, -0.05], ...twoHanded([-0.16, 0.86, 0.2], [-0.15, -0.95, 0.2], -0.3) },
      { ...bent(12, -18, 14), move: [0, -0.03, 0], ...twoHanded([-0.1, 0.95, 0.34], [0, -0.9, 0.5], -0.3) },
    ),
  ]),
  scraping: routine(
    3.9,
    repeat(
      0,
      3.9,
      3,
      { ...bent(12, 0, 22), handL: FIST, right: [-0.17, 1.03, 0.36, 1, 0, 0], left: [0.17, 1.03, 0.36, -1, 0, 0] },
      {
        ...bent(32, 0, 8),
        move: [0, -0.06, 0.04],
        right: [-0.17, 0.88, 0.62, 1, 0, 0],
        left: [0.17, 0.88, 0.62, -1, 0, 0],
      },
    ),
    fleshingBeam,
  ),
  tinkering: routine(4.2, [
    [0, { ...bent(8, 0, 28), left: [0.1, 1.1, 0.3, -0.2, 1, 0.3], handL: FIST }],
    ...repeat(0, 2.1, 3, { right: [-0.3, 1.1, 0.24, 1, 0.35, 0.25] }, { right: [-0.25, 1.28, 0.36, 1, -0.1, -0.1] }),
    [2.1, { ...bent(8, 0, 28), left: [0.1, 1.1, 0.3, -0.2, 1, 0.3] }],
    ...repeat(
      2.7,
      3.5,
      3,
      { head: [0, 0, -16], left: [0.32, 1.48, 0.12, 0, 1, 0] },
      { left: [0.33, 1.42, 0.14, 0.2, 1, 0] },
    ),
    [3, { ...bent(0), right: [-0.3, 1, 0.15, 0.2, 0.3, 1] }],
  ]),
  angling: routine(6, [
    [0, { ...bent(2, -8, 10), right: [-0.2, 1.06, 0.24, 0, 1, 0.25], left: ON_HIP, handL: FIST }],
    ...repeat(1.2, 2.6, 3, { right: [-0.2, 1.08, 0.25, 0, 1, 0.3] }, { right: [-0.2, 1.14, 0.24, 0, 1, 0.12] }),
    [3.6, { ...bent(-4, -12, -14), right: [-0.24, 1.28, 0.22, 0.1, 1, 0] }],
    [4.8, { ...bent(-3, -6, -10), head: [-10, 10, 10], right: [-0.22, 1.26, 0.24, 0.2, 1, 0.05] }],
  ]),
  /** Calls to either side, and holds up what the right hand has. */
  hawking: routine(6, [
    [0, { left: ON_HIP, right: [-0.26, 1.1, 0.26, 0, 1, 0.3] }],
    [0.9, { ...trunk(24, -4), head: [-10, 30, 0], left: [0.13, 1.52, 0.17, -0.2, 0.3, -1], handL: OPEN }],
    [
      1.9,
      {
        ...trunk(30, 2),
        head: [-6, 36, 0],
        left: [0.15, 1.52, 0.18, -0.2, 0.3, -1],
        right: [-0.26, 1.1, 0.26, 0, 1, 0.3],
      },
    ],
    [2.8, { ...trunk(-20, -4), head: [-10, -26, 0], left: [0.38, 1.15, 0.26, 0.6, 0.7, 0], handL: OPEN }],
    ...repeat(2.8, 4.6, 3, { right: [-0.36, 1.62, 0.26, 0.25, 1, 0.1] }, { right: [-0.41, 1.57, 0.3, -0.25, 1, 0.3] }),
    [4.6, { ...trunk(-24, -2), head: [-6, -32, 0], left: [0.36, 1.12, 0.24, 0.6, 0.7, 0] }],
  ]),
  /** The hands rest on the pommel of a sword that stands on its point. */
  standingGuard: routine(8, [
    [
      0,
      {
        right: [-0.02, 1.02, 0.3, 0, -1, 0.03],
        left: [0.03, 1.13, 0.29, -0.4, -1, 0],
        handL: FIST,
        footL: [0.08, 0, 0],
        footR: [0.08, 0, 0],
      },
    ],
    ...scanning(8),
  ]),
  /** With a spear or a bow upright, shading the eyes. */
  lookingOut: routine(8, [
    [0, { right: ON_STAFF, left: ON_HIP, handL: OPEN }],
    ...scanning(8),
    [1.4, { left: [0.11, 1.73, 0.15, 0.3, 0, -1] }],
    [3, { left: [0.13, 1.73, 0.14, 0.3, 0, -1] }],
    [4, { left: ON_HIP }],
  ]),
  /** A weapon or a pick on the shoulder, and now and then a wipe of the brow. */
  shouldering: routine(7, [
    [
      0,
      {
        right: [-0.2, 1.28, 0.26, -0.12, 0.62, -0.8],
        left: ON_HIP,
        handL: FIST,
        footL: [0.07, 0, 0.04],
        footR: [0.07, 0, -0.04],
      },
    ],
    ...scanning(4.6),
    ...repeat(
      1,
      2.6,
      2,
      { right: [-0.2, 1.28, 0.26, -0.12, 0.62, -0.8] },
      { right: [-0.2, 1.3, 0.26, -0.12, 0.9, -0.6] },
    ),
    [4.4, { left: ON_HIP }],
    [5.1, { head: [12, 6, 0], left: [-0.05, 1.7, 0.19, 0, 0.3, -1] }],
    [5.9, { head: [-4, -12, 0], left: [0.2, 1.7, 0.14, 0, 0.3, -1] }],
  ]),
  /** The right hand keeps its staff; the left goes from the heart to a blessing. */
  praying: routine(8, [
    [0, { ...bent(7, 0, 30), right: ON_STAFF, left: [0.03, 1.29, 0.18, 0.2, 1, -0.2], handL: OPEN }],
    [1.8, bent(9, 0, 36)],
    [3.4, { ...bent(7, 0, 30), left: [0.03, 1.29, 0.18, 0.2, 1, -0.2] }],
    [4.6, { ...bent(-4, 6, -20), left: [0.24, 1.55, 0.36, -1, 0, -0.2] }],
    [5.4, { left: [0.12, 1.48, 0.4, -1, 0, -0.2] }],
    [6.4, { ...bent(-2, 8, -10), left: [0.34, 1.46, 0.34, -1, 0, -0.2] }],
  ]),
} satisfies Record<string, Routine>;

const AT_SIDE = [0.31, 0.88, 0.1, 0, -0.2, 1];

/** All with the left hand or none, since the right one holds the tool. */
export const greetings = {
  wave: routine(2, [
    [0, { left: AT_SIDE }],
    [0.4, { head: [-6, 0, -8], chest: [-3, 0, 4], handL: OPEN }],
    ...repeat(0.4, 1.4, 2, { left: [0.34, 1.7, 0.2, -1, -0.2, 0] }, { left: [0.5, 1.64, 0.18, -1, 0.5, 0] }),
    [1.4, { head: [4, 0, -6], handL: OPEN }],
  ]),
  salute: routine(1.8, [
    [0, { left: AT_SIDE }],
    ...repeat(
      0.4,
      1.2,
      1,
      { left: [-0.03, 1.33, 0.2, 0, 1, -0.2], handL: FIST, ...bent(-3, 0, -4) },
      { left: [-0.03, 1.33, 0.17, 0, 1, -0.2], ...bent(6, 0, 22) },
    ),
  ]),
  welcome: routine(2, [
    [0, { left: AT_SIDE }],
    [0.5, { ...bent(4, -6, 14), left: [0.08, 1.24, 0.26, 0, 1, -0.2], handL: OPEN }],
    [1.1, { ...bent(10, 10, 0), left: [0.5, 1.14, 0.32, 0.6, 0.5, -0.6] }],
    [1.45, { left: [0.52, 1.12, 0.3, 0.6, 0.5, -0.6], handL: OPEN }],
  ]),
  bow: routine(1.9, [
    [0.6, { ...bent(30, 0, 16), move: [0, -0.04, -0.06] }],
    [1.1, { ...bent(33, 0, 18), move: [0, -0.045, -0.06] }],
  ]),
} satisfies Record<string, Routine>;
