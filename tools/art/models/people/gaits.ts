// Standing, walking and running: the clips that are made of waves and not of keys.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { ANKLE_HEIGHT, footPath, type Stride } from '../kit/gait';
import { plus } from '../kit/maths';
import type { Rig } from '../kit/rig';
import { ON_GUARD } from './acts';
import { AT_EASE, footScale, legScale, type Stance } from './posing';

/** The hips sink by `low`, bob twice and sway once a cycle; the trunk turns against the pelvis, the arms against the legs. */
const WALKING = {
  low: 0.065,
  bob: 0.022,
  bobPhase: 0.6,
  sway: 0.022,
  narrow: 0.03,
  pelvis: 8,
  tilt: 3,
  shoulders: 9,
  lean: 6,
  trail: 0.35,
  arm: 30,
  armBack: -2,
  armOut: -13,
  elbow: 22,
  elbowSwing: 22,
  swordArm: 0.6,
  swordElbow: 0.8,
  blade: 20,
  cloak: 12,
  flap: 4,
  fist: 0.1,
};
export type Gait = Stride & typeof WALKING;

export const WALK: Gait = {
  ...WALKING,
  speed: 2.5,
  seconds: 0.7,
  stance: 11 / 24,
  heel: 0.35,
  toe: 0.95,
  rise: 0.42,
  kick: 1.1,
  lift: 0.07,
  early: 0.8,
  ahead: -0.02,
};
export const RUN: Gait = {
  speed: 7,
  seconds: 0.58,
  stance: 5 / 24,
  heel: 0.12,
  toe: 1.05,
  rise: 0.3,
  kick: 1.75,
  lift: 0.3,
  early: 0.85,
  ahead: -0.12,
  low: 0.115,
  bob: 0.045,
  bobPhase: 2.6,
  sway: 0.012,
  narrow: 0.045,
  pelvis: 11,
  tilt: 4,
  shoulders: 16,
  lean: 15,
  trail: 0.3,
  arm: 52,
  armBack: -6,
  armOut: -14,
  elbow: 72,
  elbowSwing: 26,
  swordArm: 0.55,
  swordElbow: 0.62,
  blade: 14,
  cloak: 15,
  flap: 7,
  fist: 0.7,
};
/** Played from its end, it is the backward jog. */
export const JOG: Gait = {
  ...WALK,
  seconds: 1.1,
  stance: 6 / 24,
  heel: 0,
  toe: 0.6,
  kick: 0.7,
  lift: 0.12,
  ahead: -0.08,
  low: 0.085,
  bobPhase: 2.4,
  bob: 0.03,
  lean: 2,
  arm: 20,
  elbow: 50,
  cloak: 1,
  flap: 1,
  fist: 0.5,
};
export const WADE: Gait = {
  ...JOG,
  speed: 3.5,
  seconds: 0.9,
  heel: 0.1,
  lift: 0.28,
  low: 0.11,
  lean: 12,
  arm: 26,
  armOut: 16,
  cloak: 8,
};
/** Stepping round on the spot. */
export const SHUFFLE: Gait = {
  ...WALK,
  speed: 0,
  seconds: 0.56,
  stance: 13 / 24,
  heel: 0,
  toe: 0.2,
  kick: 0.3,
  lift: 0.06,
  ahead: 0,
  low: 0.025,
  bob: 0.008,
  narrow: -0.015,
  pelvis: 3,
  shoulders: 3,
  lean: 2,
  arm: 5,
  elbowSwing: 6,
  swordElbow: 1.2,
  blade: 34,
  cloak: 5,
};

const { PI, cos, sin } = Math;

/** Short legs take quicker steps, so that they cover the same ground. */
export const gaitSeconds = (rig: Rig, gait: Gait) => gait.seconds * legScale(rig);

export function striding(rig: Rig, gait: Gait, t: number): Stance {
  const size = legScale(rig);
  const a = 2 * PI * t;
  const { lean, pelvis, shoulders, tilt, trail } = gait;
  const foot = (phase: number) => {
    const { y, z, pitch } = footPath(phase, gait, footScale(rig) / size);
    return [
      -gait.narrow + 0.01,
      y - (ANKLE_HEIGHT * footScale(rig)) / size,
      z - rig.place['foot.l'][2] / size,
      (pitch * 180) / PI,
      6,
    ];
  };
  const swing = gait.arm * cos(a - 0.25);
  const elbow = (k: number) => gait.elbow + gait.elbowSwing * (0.5 - 0.5 * k * cos(a - 0.7));
  // The right arm swings less and levels its wrist, else a sword would cut through the runner's head.
  const swordSwing = gait.armBack - swing * gait.swordArm;
  const swordElbow = elbow(-1) * gait.swordElbow;
  return {
    ...AT_EASE,
    move: [gait.sway * sin(a + 0.4), -gait.low - gait.bob * cos(2 * a + gait.bobPhase), 0],
    hips: [lean * 0.35, -pelvis * cos(a), tilt * sin(a)],
    spine: [lean * 0.3, pelvis * 0.8 * cos(a - trail), -tilt * 0.8 * sin(a - trail)],
    chest: [lean * 0.35 + 1.5 * cos(2 * a), shoulders * cos(a - trail * 2), -tilt * 0.3 * sin(a)],
    head: [-lean * 0.9 - 1.5 * cos(2 * a - 0.5), -shoulders * 0.8 * cos(a - trail * 2), 0],
    armL: [gait.armBack + swing, 0, gait.armOut],
    armR: [swordSwing, 0, gait.armOut + 5],
    handL: [elbow(1), -4 * cos(a - 0.7), 0, gait.fist],
    handR: [swordElbow, gait.blade - (swordSwing - swordElbow) * 0.85, 0, 1],
    footL: foot(t),
    footR: foot(t + 0.5),
    // A wave runs down the cloth: its hem follows each step late, and swings farthest.
    cloak: [gait.cloak + gait.flap * cos(2 * a - 0.8), gait.flap * sin(a - 0.5), 3 * gait.flap * cos(2 * a - 2.4)],
  };
}

/** Breathing, one glance, weight on one hip. */
export function standing(t: number): Stance {
  const a = 2 * PI * t;
  const breath = sin(a);
  const glance = smoothstep(0.15, 0.35, t) * (1 - smoothstep(0.6, 0.85, t));
  return {
    ...AT_EASE,
    move: [0.018 + 0.006 * sin(a + 1), -0.016 - 0.005 * breath, 0.005],
    spine: [1.5 - 0.6 * breath, 2, -2],
    chest: [-1 - 1.5 * breath, 5, -1.5],
    head: [1 + 1.2 * sin(a - 0.6), 1 + 7 * glance, 1.5],
    armL: [6 + breath, 0, -12 + 1.5 * breath],
    armR: [3 - breath, 0, -13 + 1.5 * breath],
    handL: [26 + 2 * sin(a - 0.5), 0, 0, 0.12 * sin(a - 0.9)],
    handR: [34 + 2 * sin(a - 0.4), 64, 0, 1],
    cloak: [2.5 + 1.4 * sin(a - 0.8), 1.2 * sin(a - 0.4)],
  };
}

/** Never quite still: the weight rocks between the feet, and the hands follow it. */
export function onGuard(t: number, guard: typeof ON_GUARD = ON_GUARD): Stance {
  const a = 2 * PI * t;
  return {
    ...AT_EASE,
    ...guard,
    move: plus(guard.move, [0.014 * sin(a), 0.014 * cos(2 * a), 0.018 * sin(a)]),
    chest: plus(guard.chest, [1.5 * cos(2 * a - 0.6), 2 * sin(a - 0.4), 0]),
    armL: plus(guard.armL, [3 * cos(2 * a - 1), 0, 0]),
    armR: plus(guard.armR, [3 * cos(2 * a - 1), 2 * sin(a - 1), 0]),
    cloak: [guard.cloak[0] + 2 * cos(2 * a - 1.4), 2 * sin(a - 0.8)],
  };
}
