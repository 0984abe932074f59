// The emotes. The camera stands behind a player, so each has an outline of its own from there.
import type { EmoteId } from '../../../../src/game/content/shared/emotes';
import { type Act, act, type Some, toAndFro, trunk } from './acts';
import type { Key } from './posing';

const held = (from: number, to: number, stance: Some): Key[] => [
  [from, stance],
  [to, stance],
];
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
const CLAPPING: Some = {
  move: [0, -0.01, 0],
  hips: [0, 0, 0],
  spine: [0, 0, 0],
  chest: [-5, 0, 0],
  head: [-8],
  handL: [96, 0, 0, -0.6],
  handR: [96, 0, -50],
};
const SHRUGGING: Some = {
  move: [0, -0.05, 0],
  chest: [-6, 0, 0],
  armL: [2, -66, 10],
  armR: [2, -66, 10],
  handL: [88, 20, -70, -0.7],
  handR: [88, 60],
};

export const emoteActs: Record<`Emote_${EmoteId}`, Act> = {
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
      { chest: [-20], spine: [-9], head: [-32], armL: [4, 78, 22], handL: [100], armR: [16, 0, 14] },
      { chest: [-8], spine: [-2], head: [-16] },
    ),
  ),
  Emote_question: act(
    2.2,
    ...toAndFro(
      0.45,
      1.75,
      3,
      {
        move: [-0.06, -0.03, 0],
        hips: [0, 0, -7],
        spine: [2, 0, 7],
        chest: [0, 0, 8],
        head: [6, -10, 18],
        armL: [-35, 35, 115],
        handL: [142, 10, 0, 0.4],
        footL: [0.1, 0, 0.14, 0, 30],
      },
      { handL: [132, 24, 0, 0.7] },
    ),
  ),
  // Ahead and a little to the side: an arm held straight out would hide behind the body from the camera.
  Emote_point: act(
    2,
    [0.25, { ...trunk(10, -4), armL: [-60, 10, 10], handL: [110, 0, 0, 0.6], footL: [0.05, 0.08, 0.16] }],
    ...held(0.5, 1.55, {
      ...trunk(-22, 12),
      move: [0.04, -0.08, 0.1],
      head: [-10, 34, 0],
      armL: [-92, -30, 30],
      handL: [4, 0, 0, 0.35],
      armR: [24, 0, 2],
      footL: [0.12, 0, 0.36, 0, 24],
      footR: [0.05, 0.02, -0.14, 14, 34],
    }),
  ),
  Emote_clap: act(
    2.2,
    ...toAndFro(
      0.35,
      1.85,
      5,
      { ...CLAPPING, armL: [-18, 34, 30], armR: [-18, 34, 30] },
      { ...CLAPPING, move: [0, -0.035, 0], armL: [-3, 76, 36], armR: [-3, 76, 36] },
    ),
  ),
  // Heels together, a fist on the heart, and the weapon held up.
  Emote_salute: act(
    2.2,
    [0.3, { armR: [-50, 20, -10], handR: [110, 30] }],
    ...held(0.6, 1.7, {
      move: [0, -0.002, 0],
      hips: [0, 0, 0],
      spine: [-2, 0, 0],
      chest: [-6, 0, 0],
      head: [-10, 0, 0],
      armL: [-22, 66, -8],
      handL: [118, 0, 0, 1],
      armR: [-148, 0, 4],
      handR: [8, 62],
      footL: [-0.02, 0, 0, 0, 20],
      footR: [-0.02, 0, 0, 0, 20],
    }),
  ),
  Emote_kneel: act(
    3,
    [0.3, { move: [0.03, -0.12, 0], footL: [0.04, 0, 0.2], footR: [0.04, 0.1, -0.24, 30, 6] }],
    ...held(0.75, 2.35, {
      move: [0, -0.45, -0.06],
      hips: [6, 0, 0],
      spine: [8, 0, 0],
      chest: [8, 0, 0],
      head: [26, 0, 0],
      armL: [-34, 30, -4],
      handL: [62, 20],
      armR: [-10, -10, 6],
      handR: [60, 50],
      footL: [0.05, 0, 0.32, 0, 8],
      footR: [0.04, 0.1, -0.5, 66, 0],
      cloak: [16],
    }),
    [2.7, { move: [0.03, -0.12, 0], footL: [0.04, 0, 0.2], footR: [0.04, 0.1, -0.24, 30, 6] }],
  ),
  Emote_cry: act(
    2.8,
    ...toAndFro(
      0.5,
      2.3,
      5,
      {
        move: [0, -0.13, -0.04],
        hips: [2, 0, 0],
        spine: [12, 6, 3],
        chest: [20, 8, 4],
        head: [30, 10, 0],
        armL: [-15, 87, 68],
        handL: [110, 10, 0, 0.2],
        armR: [6, 0, -16],
        handR: [8, 70],
        footL: [0, 0, 0.03, 0, -8],
        footR: [0, 0, -0.03, 0, -8],
      },
      { move: [0, -0.1, -0.04], spine: [9, -6, -3], chest: [13, -8, -4], head: [26, -10, 0] },
    ),
  ),
  Emote_shrug: act(
    1.8,
    [0.35, SHRUGGING],
    [0.6, { ...SHRUGGING, move: [0, -0.002, 0], armL: [-4, -72, 26], armR: [-4, -72, 26], head: [-4, 0, -16] }],
    [1.3, { ...SHRUGGING, head: [2, 0, -12] }],
  ),
};
