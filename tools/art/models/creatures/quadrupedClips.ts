// Clips of a four-legged beast, written for a wolf. Other beasts take shorter or longer steps by the length of their legs.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Pace, type PawStep, pawPath } from '../kit/gait';
import type { GlbClip } from '../kit/glb';
import { curve, plus, rotate, times, turn } from '../kit/maths';
import { clip, layDown, type Motion, type Pose, type Rig, reach, SIDES } from '../kit/rig';
import { BLOWS } from './blows/blows';
import { type Blow, striking } from './blows/strike';
import { type Beast, LEGS, type Leg, uneven } from './quadruped';

/**
 * `begin` is kept apart from the steps because it is looked up by leg and side together, as in
 * 'hind.l', while the two steps are shared by left and right.
 */
export type BeastGait = Pace & Record<Leg, PawStep> & { begin: Record<string, number> };
/**
 * Where a paw should be at one moment: z ahead of its resting place and y over the ground, both in
 * leg lengths. `narrow` multiplies its sideways distance from the middle; left out it counts as 1,
 * and below 0 the paw crosses to the other side.
 */
type PawOf = (leg: Leg, side: string) => { z: number; y: number; pitch: number; narrow?: number };
/**
 * Takes a pose whose `move` is in leg lengths and gives back one in the rig's own measure, with
 * the legs solved.
 */
export type Stand = (pose: Pose, pawOf: PawOf) => Pose;

const { PI, cos, sin } = Math;
const TURN = 2 * PI;

// `begin`: when each leg lands, in whole 24ths of the cycle. A trot moves diagonal pairs, a gallop the hind legs, then the fore legs.
const TROT: BeastGait = {
  speed: 2.5,
  seconds: 0.54,
  stance: 11 / 24,
  begin: { 'hind.l': 0, 'fore.r': 1 / 24, 'hind.r': 12 / 24, 'fore.l': 13 / 24 },
  fore: { ahead: 0.02, land: -14, leave: 34, fold: 95, lift: 0.09 },
  hind: { ahead: 0.01, land: -8, leave: 30, fold: 52, lift: 0.08 },
};
/**
 * The hind legs land 3/24 apart and the fore legs 2/24, with 8/24 between the second hind leg and
 * the first fore leg.
 */
export const GALLOP: BeastGait = {
  speed: 7,
  seconds: 0.46,
  stance: 5 / 24,
  begin: { 'hind.l': 0, 'hind.r': 3 / 24, 'fore.r': 11 / 24, 'fore.l': 13 / 24 },
  fore: { ahead: 0.05, land: -20, leave: 44, fold: 110, lift: 0.2 },
  hind: { ahead: 0.04, land: -16, leave: 44, fold: 60, lift: 0.17 },
};

/** The tail trails by `lag` radians a joint: plain sines close the loop, no spring is simulated. */
export const tail = (first: number, rest: number, sway: number, a: number, lag = 0.7) => ({
  tail_1: turn(first, sway * sin(a)),
  tail_2: turn(rest, sway * 1.2 * sin(a - lag)),
  tail_3: turn(rest, sway * 1.4 * sin(a - lag * 2)),
});

/**
 * Each swing is a sine of whole turns, and the look and the twitch are 0 at both ends, so the last
 * frame meets the first.
 */
export const idle =
  (stand: Stand): Motion =>
  (t) => {
    const a = TURN * t;
    const breath = sin(a);
    // Rises from 0 to 1 between 0.2 and 0.32, holds, and is back at 0 by 0.78. The product of two
    // steps makes one window without a jump.
    const look = smoothstep(0.2, 0.32, t) * (1 - smoothstep(0.62, 0.78, t));
    const twitch = smoothstep(0.42, 0.46, t) * (1 - smoothstep(0.48, 0.54, t));
    const turns = {
      hips: turn(0, 0, 0.8 * breath),
      spine: turn(-0.6 * breath),
      chest: turn(0.8 * breath),
      neck: turn(6 - 2 * breath - 4 * look, 12 * look),
      head: turn(-4 + 1.5 * sin(a - 0.5) - 4 * look, 16 * look, 4 * look),
      jaw: turn(4 + 3 * sin(a * 3)),
      'ear.l': turn(-10 * look),
      'ear.r': turn(-14 * twitch),
      ...tail(4, -2 + breath, 7, a),
    };
    // The paws stay on the ground while the body sinks 0.01 to 0.02 leg lengths, so the breathing
    // shows in the bend of the legs.
    return stand({ move: [0.01 * breath, -0.015 - 0.005 * breath, 0], turns }, (leg, s) => ({
      z: uneven(leg, s),
      y: 0,
      pitch: 0,
    }));
  };

/**
 * Swaying runs once a cycle, bobbing twice (`2 * a`), because two diagonal pairs land in each
 * cycle.
 */
export const trot =
  (stand: Stand, gait = TROT): Motion =>
  (t) => {
    const a = TURN * t;
    const turns = {
      hips: turn(1.5 * sin(2 * a), 3 * cos(a), 2.5 * sin(a)),
      spine: turn(0, -3 * cos(a - 0.3), -2 * sin(a)),
      chest: turn(1.5 * sin(2 * a + 0.6), -3 * cos(a - 0.6), -2 * sin(a)),
      neck: turn(14 + 2.5 * sin(2 * a + 1), 2 * cos(a)),
      head: turn(-12 - 2.5 * sin(2 * a + 0.4), 2 * cos(a)),
      jaw: turn(8 + 2 * sin(2 * a)),
      'ear.l': turn(-12),
      'ear.r': turn(-12),
      tail_1: turn(10 + 3 * sin(2 * a), 6 * sin(a)),
      tail_2: turn(-6 + 4 * sin(2 * a - 0.8), 7 * sin(a - 0.7)),
      tail_3: turn(-6 + 4 * sin(2 * a - 0.8), 8 * sin(a - 1.4)),
    };
    // The body is lowest near t = 0.07 and 0.57, just after each pair has landed. Each leg's phase
    // is 0 when it lands; at t = 0 the left fore leg gets -13/24, so pawPath has to take phases
    // below 0.
    return stand({ move: [0, -0.035 - 0.02 * cos(2 * a - 0.9), 0], turns }, (leg, s) =>
      pawPath(t - gait.begin[leg + s], gait, gait[leg]),
    );
  };

/** The back gives the gallop its weight: it bends once a cycle, the head is held level against it. */
export const gallop =
  (stand: Stand, gait = GALLOP, supple = 1): Motion =>
  (t) => {
    const a = TURN * (t - 0.12);
    // Hips and spine take this with opposite signs: at f = 1 that is -13 and 13, which cancel
    // before the chest. `supple` scales only this bending; the terms in sin(a) stay.
    const f = cos(a) * supple;
    const turns = {
      hips: turn(-13 * f + 2, 3),
      spine: turn(13 * f + 5 * sin(a), -1),
      chest: turn(9 * f - 6 * sin(a - 0.3), -2),
      neck: turn(20 - 8 * f),
      head: turn(-20 + 2 * f + 5 * sin(a)),
      jaw: turn(14 + 5 * f),
      'ear.l': turn(-38),
      'ear.r': turn(-38),
      tail_1: turn(24 + 12 * cos(a - 0.8)),
      tail_2: turn(6 + 14 * cos(a - 1.6)),
      tail_3: turn(-4 + 16 * cos(a - 2.4)),
    };
    const pose = { move: [0, -0.06 + 0.05 * sin(a + 2.4) + 0.02 * cos(2 * a), 0], turns };
    // `narrow` comes after the spread so that it holds whatever pawPath returns. The paws land at
    // 0.8 of their usual distance from the middle.
    return stand(pose, (leg, s) => ({ ...pawPath(t - gait.begin[leg + s], gait, gait[leg]), narrow: 0.8 }));
  };

/**
 * No paw is held to the ground here: the legs are turned by hand and layDown takes the place of
 * `stand`. The roll overshoots to 92, falls back to 84 and settles at 90, which reads as a body
 * bouncing once.
 */
function death(rig: Rig, size: number): Motion {
  const c = {
    roll: curve([0, 0], [0.2, 3], [0.45, 20], [0.66, 74], [0.74, 92], [0.81, 84], [1, 90]),
    bend: curve([0, 0], [0.2, 8], [0.45, 10], [1, 0]),
    neck: curve([0, 6], [0.18, -22], [0.45, 26], [0.72, 10], [0.82, 26], [1, 18]),
    head: curve([0, -4], [0.18, -18], [0.5, 18], [0.8, -8], [1, 6]),
    fore: curve([0, 0], [0.25, 16], [0.5, 58], [0.8, 26], [1, 34]),
    hind: curve([0, 0], [0.25, 10], [0.5, 46], [0.8, 14], [1, 20]),
    tail: curve([0, 4], [0.2, 24], [0.6, -10], [0.84, 14], [1, 4]),
  };
  return (t) => {
    const turns = {
      hips: turn(c.bend(t), 0, c.roll(t)),
      spine: turn(0, 4 * t),
      chest: turn(c.bend(t) * 0.4, 6 * t),
      neck: turn(c.neck(t), -8 * t, c.roll(t) * -0.1),
      head: turn(c.head(t), 0, c.roll(t) * -0.06),
      jaw: turn(6 + 16 * t),
      'ear.l': turn(-30 * t),
      'ear.r': turn(-30 * t),
      ...tail(c.tail(t), c.tail(t), 4, 3 * t),
    };
    // The right legs fold only 0.7 as far, so that the pairs don't move as one: at t = 0.5 the
    // fore legs get 58 and 40.6.
    for (const [s, k] of [
      ['.l', 1],
      ['.r', 0.7],
    ] as const) {
      const [f, h] = [c.fore(t) * k, c.hind(t) * k];
      // The shares of a hind leg add up to -0.1 of `h`, so its foot nearly keeps its direction
      // however far the leg folds; only the 12 * t opens it slowly.
      Object.assign(turns, {
        [`fore_upper${s}`]: turn(f * -0.7 - 12 * t),
        [`fore_lower${s}`]: turn(-f),
        [`fore_foot${s}`]: turn(f * 0.9),
        [`hind_upper${s}`]: turn(h * -0.8),
        [`hind_lower${s}`]: turn(h * 1.5),
        [`hind_foot${s}`]: turn(h * -0.8 + 12 * t),
      });
    }
    // `stand` would have scaled the move by the legs; without it `size` has to do so here.
    return layDown(rig, { move: [-0.18 * size * smoothstep(0.3, 0.8, t), 0, 0], turns }, /ear|tail/);
  };
}

const flinch =
  (stand: Stand): Motion =>
  (t) => {
    // Back at 0 at the end, where the hips, neck, jaw, height and paws match the start of `idle`,
    // so the clips join without a visible jump.
    const pain = curve([0, 0], [0.18, 1], [0.5, 0.45], [1, 0])(t);
    const turns = {
      hips: turn(-3 * pain, 6 * pain),
      chest: turn(0, -8 * pain, 7 * pain),
      neck: turn(6 - 16 * pain, -16 * pain),
      head: turn(-4 - 8 * pain, -12 * pain),
      jaw: turn(4 + 18 * pain),
      'ear.l': turn(-40 * pain),
      'ear.r': turn(-40 * pain),
      ...tail(4 - 24 * pain, -2, 0, 0),
    };
    return stand({ move: [0, -0.015 - 0.05 * pain, -0.09 * pain], turns }, (leg, s) => ({
      z: uneven(leg, s),
      y: 0,
      pitch: 0,
    }));
  };

/** Head low, ears flat, teeth bared. */
const snarl =
  (stand: Stand): Motion =>
  (t) => {
    // The blows start and end with hips at 5, jaw at 13, and the body at y -0.06 and z -0.03, as
    // this pose does at t = 0. Change one and the other has to follow.
    const a = TURN * t;
    const turns = {
      hips: turn(5, 2 * sin(a)),
      chest: turn(3 + sin(2 * a), -3 * sin(a)),
      neck: turn(14, 4 * sin(a - 0.6)),
      head: turn(-20 + 1.5 * sin(2 * a)),
      jaw: turn(13 + 4 * sin(4 * a)),
      'ear.l': turn(-34),
      'ear.r': turn(-34),
      ...tail(14, 4, 6, a),
    };
    return stand({ move: [0.012 * sin(a), -0.06, -0.03], turns }, (leg, s) => ({
      z: uneven(leg, s),
      y: 0,
      pitch: 0,
      narrow: 1.25,
    }));
  };

const howl =
  (stand: Stand): Motion =>
  (t) => {
    // It starts and ends at 0, so the howl can loop. Negative pitch lifts the muzzle: the neck
    // swings between -21 and -27.
    const swell = sin(TURN * t);
    const turns = {
      hips: turn(-5),
      neck: turn(-24 - 3 * swell),
      head: turn(-22),
      jaw: turn(22 + 5 * swell),
      'ear.l': turn(-25),
      'ear.r': turn(-25),
      ...tail(0, 0, 4, TURN * t),
    };
    return stand({ move: [0, -0.08, -0.02], turns }, (leg, s) => ({ z: uneven(leg, s), y: 0, pitch: 0 }));
  };

/** The pitch of the paw gives wrist or hock; the two bones above it are solved. */
export const standing =
  ({ rig, paws, frame }: Beast): Stand =>
  (given, pawOf) => {
    // The caller's `move` is left as it was, but the copy is shallow and `turns` is still the
    // caller's object. Each motion therefore builds new turns for every frame.
    const pose = { ...given, move: times(given.move, frame.legs) };
    for (const leg of LEGS) {
      for (const [side] of SIDES) {
        const { z, y, pitch, narrow = 1 } = pawOf(leg, side);
        const [fx, fy, fz] = rig.place[`${leg}_foot${side}`];
        // The foot joint is swung about the paw's point on the ground, then carried to where the
        // paw should be. With z, y and pitch at 0 and narrow at 1 this gives [fx, fy, fz], the
        // resting place.
        const target = plus(
          [fx * narrow, y * frame.legs, paws[leg] + z * frame.legs],
          rotate(turn(pitch), [0, fy, fz - paws[leg]]),
        );
        // What it returns isn't used: it works on `pose` itself. It gets the same pitch as the
        // target above, or the paw would come off its point.
        reach(
          rig,
          pose,
          ['upper', 'lower', 'foot'].map((joint) => `${leg}_${joint}${side}`),
          target,
          turn(pitch),
        );
      }
    }
    return pose;
  };

export function quadrupedClips(beast: Beast): Record<string, GlbClip> {
  const { rig, frame } = beast;
  const stand = standing(beast);
  // With speed 0 and flatter paws the trot steps in place; order, timing and lift stay those of
  // TROT.
  const onTheSpot = {
    ...TROT,
    speed: 0,
    fore: { ...TROT.fore, land: 0, leave: 8, fold: 50 },
    hind: { ...TROT.hind, land: 0, leave: 8, fold: 26 },
  };
  const [first, second] = BLOWS[frame.strikes ?? 'wolf'];
  // The count grows with the length, 28 to the second: 0.9 seconds give 25.
  const blow = (row: Blow) => clip(rig, row.seconds, Math.round(row.seconds * 28), striking(beast, stand, row));
  // Walk and Run last longer on longer legs because `stand` stretches their steps by the same
  // factor, which keeps the speed over the ground: legs of 1.2 make the walk 0.648 seconds.
  return {
    Idle: clip(rig, 2.8, 28, idle(stand)),
    Ready: clip(rig, 1.4, 24, snarl(stand)),
    Walk: clip(rig, TROT.seconds * frame.legs, 24, trot(stand)),
    Run: clip(rig, GALLOP.seconds * frame.legs, 24, gallop(stand)),
    Turn: clip(rig, 0.5, 12, trot(stand, onTheSpot)),
    Attack: blow(first),
    Attack_2: blow(second),
    Hit: clip(rig, 0.4, 12, flinch(stand)),
    Cast: clip(rig, 1, 10, howl(stand)),
    Death: clip(rig, 1.2, 36, death(rig, frame.legs)),
  };
}
