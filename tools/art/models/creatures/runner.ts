// The skeleton of what goes on two hind legs with its back level, and how it stands, runs and leaps.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped } from '../kit/body';
import { chain } from '../kit/field';
import { type Pace, pawPath } from '../kit/gait';
import { joinShapes } from '../kit/grids';
import { between, curve, minus, plus, rotate, turn, type Vec } from '../kit/maths';
import {
  type BoneRow,
  clip,
  type JointRow,
  layDown,
  type Motion,
  makeRig,
  type Pose,
  type Rig,
  reach,
  SIDES,
  sides,
} from '../kit/rig';
import { horn, onBoth, rod } from '../kit/sketch';
import type { Clips } from './looseClips';

const { PI, cos, sin } = Math;
const TURN = 2 * PI;

/** Places of the left side. */
export interface RunnerFrame {
  /**
   * The five places from here to the jaw lie on the midline: each is used once and is not
   * mirrored.
   */
  hips: Vec;
  chest: Vec;
  neck: Vec;
  head: Vec;
  jaw: Vec;
  /**
   * Three joints and an end point: the fourth place only closes the last tail bone and gets no
   * joint.
   */
  tail: readonly [Vec, Vec, Vec, Vec];
  /**
   * Only this field is mirrored, so its x must be given for the left leg.
   */
  leg: readonly [hip: Vec, knee: Vec, hock: Vec, toes: Vec];
  /**
   * Bone radii are fractions of this number. With 0.2 the hips get 0.2, the chest 0.18 and the
   * neck 0.1.
   */
  girth: number;
}

export function runnerRig({ hips, chest, neck, head, jaw, tail, leg, girth }: RunnerFrame): Rig {
  // Multiplies x by the sign of the side and leaves height and depth alone. The result is a new
  // array, so the frame can serve both sides.
  const legOn = (k: number) => leg.map((place) => place.with(0, k * place[0]));
  const joints: Record<string, JointRow> = {
    root: [null, [0, 0, 0]],
    hips: ['root', hips],
    chest: ['hips', chest],
    neck: ['chest', neck],
    head: ['neck', head],
    jaw: ['head', jaw],
    tail_1: ['hips', tail[0]],
    tail_2: ['tail_1', tail[1]],
    tail_3: ['tail_2', tail[2]],
    ...sides<JointRow>((s, k) => ({
      [`thigh${s}`]: ['hips', legOn(k)[0]],
      [`shin${s}`]: [`thigh${s}`, legOn(k)[1]],
      [`foot${s}`]: [`shin${s}`, legOn(k)[2]],
      [`toes${s}`]: [`foot${s}`, legOn(k)[3]],
    })),
  };
  // A row holds two ends and a radius, with a second radius where the limb tapers. The jaw and the
  // toes are joints without a row here. Several bones start or stop short of their joints, such as
  // the thigh, which begins 30% of the way down to the knee.
  const bones: Record<string, BoneRow> = {
    hips: [between(hips, tail[0], 0.4), between(hips, chest, 0.5), girth],
    chest: [chest, between(chest, neck, 0.5), girth * 0.9],
    neck: [neck, between(neck, head, 0.7), girth * 0.5],
    head: [head, plus(head, [0, 0, girth]), girth * 0.5],
    tail_1: [tail[0], tail[1], girth * 0.55],
    tail_2: [tail[1], tail[2], girth * 0.4],
    tail_3: [tail[2], tail[3], girth * 0.3],
    ...sides<BoneRow>((s, k) => {
      const [hip, knee, hock, toes] = legOn(k);
      return {
        [`thigh${s}`]: [between(hip, knee, 0.3), knee, girth * 0.55, girth * 0.4],
        [`shin${s}`]: [knee, hock, girth * 0.35, girth * 0.2],
        [`foot${s}`]: [hock, toes, girth * 0.2],
      };
    }),
  };
  return makeRig(joints, bones);
}

/** The left leg down to the hock, with radii at hip, knee and hock. */
export const drumstick = ({ leg: [hip, knee, hock] }: RunnerFrame, [top, middle, low]: Vec) =>
  chain([...between(hip, knee, 0.15), top], [...knee, middle], [...hock, low]);

/** Bare shanks, and three clawed toes on each. */
export function talons({ leg: [, , hock, ball] }: RunnerFrame, swatch: string, radius: number): Part[] {
  // Places a point on a toe, measured in radii from the ball of the foot. The outer toes splay by
  // half their reach and are 15% shorter: with radius 0.02, u 1 and far 3.4 the point lies 0.034
  // to the side and 0.058 ahead. A negative far starts the toe behind the ball, so the three toes
  // cross inside the foot.
  const toe = (u: number, far: number, y = 0) =>
    plus(ball, [u * far * radius * 0.5, y * radius, far * radius * (1 - Math.abs(u) * 0.15)]);
  return [
    shaped(swatch, 'foot.l', () => joinShapes(rod(hock, ball, radius * 1.15, radius, 7)), {
      pair: true,
      tone: () => 0.3,
    }),
    shaped(
      swatch,
      'toes.l',
      () => joinShapes(...[-1, 0, 1].map((u) => rod(toe(u, -0.5), toe(u, 3.4, -0.15), radius * 0.9, radius * 0.6, 6))),
      { pair: true, tone: () => 0.3 },
    ),
    ...onBoth(
      'bone',
      'toes.l',
      ...[-1, 0, 1].map((u) => horn(radius * 0.55, toe(u, 3.2), toe(u, 4.2, 0.1), toe(u, 5, -0.75))),
    ),
  ];
}

/**
 * Tells for one side (k is 1 on the left, -1 on the right) how far the toes are lifted and moved
 * ahead from their rest place, and the pitch of the foot in degrees.
 */
type FootOf = (k: number) => { y: number; z: number; pitch: number };

/** The toes lie flat for as long as they touch the ground. */
function onFeet(rig: Rig, pose: Pose, footOf: FootOf): Pose {
  // Writes the leg turns into the pose it was given, so a motion must build a fresh turns object
  // at each call. The hip turns and the body's move have to be in the pose already.
  for (const [s, k] of SIDES) {
    const { y, z, pitch } = footOf(k);
    const toes = rig.place[`toes${s}`];
    // The foot pivots about its toes: the rest offset from toes to hock is pitched, then added to
    // the moved toes. With y, z and pitch at 0 this gives back the hock's rest place.
    const hock = plus(plus(toes, [0, y, z]), rotate(turn(pitch), minus(rig.place[`foot${s}`], toes)));
    reach(rig, pose, [`thigh${s}`, `shin${s}`, `foot${s}`], hock, turn(pitch));
    // The first term cancels the pitch of the foot up to a height of 0.02. Above that the toes
    // curl, by the full 55 degrees from 0.25 on: a pitch of 30 gives -30 on the ground and 25 at
    // the top.
    pose.turns[`toes${s}`] = turn(-pitch + 55 * smoothstep(0.02, 0.25, y));
  }
  return pose;
}

/**
 * The sway grows towards the tip and lags 0.8 radians more at each joint, so a wave runs down the
 * tail. The lift sits on the first joint alone, since the others hang from it.
 */
export const swishing = (lift: number, sway: number, a: number) => ({
  tail_1: turn(lift, sway * sin(a)),
  tail_2: turn(0, sway * 1.3 * sin(a - 0.8)),
  tail_3: turn(0, sway * 1.6 * sin(a - 1.6)),
});

/** A bird's glances: quick, and then held. */
export const perched =
  (rig: Rig): Motion =>
  (t) => {
    const a = TURN * t;
    // The steps add up to 1 from 0.25 to 0.5, -0.8 from 0.56 to 0.8, and 0 again from 0.85, so the
    // loop closes. The head therefore turns 20 degrees one way and 16 the other.
    const look = smoothstep(0.2, 0.25, t) - 1.8 * smoothstep(0.5, 0.56, t) + 0.8 * smoothstep(0.8, 0.85, t);
    const turns = {
      chest: turn(sin(a)),
      neck: turn(-2 * sin(a), 10 * look),
      head: turn(0, 20 * look, 8 * look),
      jaw: turn(4 + 3 * sin(2 * a)),
      ...swishing(0, 4, a),
    };
    return onFeet(rig, { move: [0, -0.008 * (1 + sin(a)), 0], turns }, (k) => ({ y: 0, z: 0.09 * k, pitch: 0 }));
  };

/** `haste` is 0 at a walk and 1 at a run. */
export const loping =
  (rig: Rig, pace: Pace, haste: number): Motion =>
  (t) => {
    const a = TURN * t;
    const step = { ahead: -0.04, lift: 0.16 + 0.22 * haste, land: -24, leave: 30 + 14 * haste, fold: 20 };
    // Peaks at half the stance and again half a cycle later, once for each leg. The body is lowest
    // there, at -0.075, and highest between, at -0.005.
    const dip = cos(2 * (a - PI * pace.stance));
    const turns = {
      hips: turn(5 * haste + 1.5 * dip, -4 * cos(a), 2 * sin(a)),
      neck: turn(16 * haste + 7 * dip, 4 * cos(a)),
      head: turn(-19 * haste - 8 * dip),
      jaw: turn(4 + 10 * haste),
      ...swishing(-4 * haste + 3 * dip, 6, a - 1),
    };
    // The right leg runs half a cycle behind the left on the same path.
    return onFeet(rig, { move: [0, -0.04 - 0.035 * dip, 0], turns }, (k) => pawPath(t + (k > 0 ? 0 : 0.5), pace, step));
  };

/**
 * Gives a still pose, not a motion. With stretched at 0 both feet keep their rest places; with
 * both values at 1 they are 0.26 up, pitched by 50 degrees, the left 0.2 behind and the right
 * 0.52.
 */
export const bounding = (rig: Rig) => (rising: number, stretched: number) =>
  onFeet(
    rig,
    {
      move: [0, 0, 0],
      turns: { hips: turn(-4 - 10 * rising), neck: turn(12), head: turn(-10), jaw: turn(20), ...swishing(8, 0, 0) },
    },
    (k) => ({
      y: 0.26 * stretched,
      z: (0.16 * k - 0.36 * rising) * stretched,
      pitch: (15 + 35 * rising) * stretched,
    }),
  );

/**
 * Drops the two foot bones from the list of bone names, which leaves out what lies below the hock.
 */
export const aboveTheHock = (rig: Rig) => Object.keys(rig.bones).filter((name) => !name.startsWith('foot'));

/** For one that fights. */
export function runnerClips(rig: Rig, walk: Pace, run: Pace): Clips {
  /** `thrust` is 1 with the jaws at the foe, and below 0 drawn back. */
  const poised = (thrust: number, gape: number, a = 0) => {
    // Neck and head nearly cancel, so the skull stays close to level while the neck reaches out:
    // at thrust 1 the hips, neck and head turn by 15, 56 and -52, a sum of 19 degrees, against 5
    // at thrust 0.
    const turns = {
      hips: turn(5 + 10 * thrust),
      neck: turn(18 + 38 * thrust),
      head: turn(-18 - 34 * thrust),
      jaw: turn(gape),
      ...swishing(4, 7, a),
    };
    return onFeet(rig, { move: [0, -0.08, 0.26 * thrust], turns }, (k) => ({ y: 0, z: 0.16 * k, pitch: 0 }));
  };
  // The jaws are widest at 0.36, during the rush, and shut at 0.47, just after the body is
  // furthest forward at 0.45. Both curves end where they began.
  const lunge = curve([0, 0], [0.28, -0.6], [0.45, 1], [0.6, 0.8], [1, 0]);
  const gape = curve([0, 12], [0.36, 42], [0.47, 0], [1, 12]);
  // These curves share one clock and must be retimed together. The crouch ends at 0.22, the feet
  // leave the ground and land at 0.53, and the body sinks deepest just after, at 0.54. The small
  // second lift, from 0.76 to 0.96, carries the feet back while their forward shift returns to 0.
  const leap = {
    y: curve([0, -0.08], [0.22, -0.25], [0.36, 0.34], [0.45, 0.12], [0.54, -0.22], [0.72, -0.15], [1, -0.08]),
    z: curve([0, 0], [0.22, -0.14], [0.45, 0.3], [0.72, 0.26], [1, 0]),
    bend: curve([0, 5], [0.22, 20], [0.35, -34], [0.45, -14], [0.56, 18], [1, 5]),
    lift: curve([0, 0], [0.22, 0], [0.36, 0.46], [0.45, 0.26], [0.53, 0], [0.76, 0], [0.86, 0.08], [0.96, 0], [1, 0]),
    feet: curve([0, 0], [0.22, 0], [0.36, 0.34], [0.45, 0.66], [0.53, 0.5], [0.76, 0.46], [0.96, 0], [1, 0]),
  };
  /** Claws first, with both feet off the ground. */
  const leaping: Motion = (t) => {
    const bend = leap.bend(t);
    const turns = {
      hips: turn(bend),
      neck: turn(18 - bend * 0.5),
      head: turn(-18 - bend * 0.4),
      jaw: turn(12 + 60 * leap.lift(t)),
      ...swishing(4 - bend * 0.5, 0, 0),
    };
    return onFeet(rig, { move: [0, leap.y(t), leap.z(t)], turns }, (k) => ({
      y: leap.lift(t - 0.01 * k),
      z: 0.16 * k + leap.feet(t - 0.01 * k),
      pitch: -70 * leap.lift(t),
    }));
  };
  const pain = curve([0, 0], [0.2, 1], [1, 0]);
  // Leans the wrong way first, falls by 0.65, bounces to 0.93 and then lies still.
  const topple = curve([0, 0], [0.2, -0.08], [0.65, 1], [0.76, 0.93], [0.86, 1], [1, 1]);
  const falling: Motion = (t) => {
    const down = topple(t);
    const legs = sides((s, k) => ({ [`thigh${s}`]: turn((k * 16 - 24) * down), [`shin${s}`]: turn(28 * down) }));
    const turns = { hips: turn(0, 0, 86 * down), neck: turn(34 * down), jaw: turn(22 * t), ...legs };
    // The legs are turned directly here, not through onFeet, because the feet no longer hold the
    // ground.
    return layDown(rig, { move: [0, 0, 0], turns });
  };
  // Walk and Run last as long as their pace says, so one loop is one full stride. Turn changes the
  // speed in a copy, which leaves the walk's own pace alone.
  return {
    Idle: clip(rig, 3, 36, perched(rig)),
    Ready: clip(rig, 1.4, 20, (t) => poised(0.06 * sin(TURN * t), 12, TURN * t)),
    Walk: clip(rig, walk.seconds, 24, loping(rig, walk, 0)),
    Run: clip(rig, run.seconds, 24, loping(rig, run, 1)),
    Turn: clip(rig, 0.6, 12, loping(rig, { ...walk, speed: 0 }, 0)),
    Attack: clip(rig, 0.8, 24, (t) => poised(lunge(t), gape(t))),
    Attack_2: clip(rig, 0.8, 24, leaping),
    Hit: clip(rig, 0.4, 12, (t) => poised(-0.7 * pain(t), 12 + 20 * pain(t))),
    Cast: clip(rig, 1, 12, (t) => poised(-1, 34 + 5 * sin(TURN * t), TURN * t)),
    Death: clip(rig, 1.2, 30, falling),
  };
}
