// The words that human clips are written in. Angles are degrees; cloth and hair follow by rule at the end.

import { clamp, clamp01 } from '../../../../src/game/content/shared/numbers';
import { ANKLE_HEIGHT } from '../kit/gait';
import { curve, minus, plus, REST, rotate, times, turn, turnBy, undo, unit, type Vec } from '../kit/maths';
import { layDown, type Pose, type Rig, reach, SIDES, solve } from '../kit/rig';
import { humanRig } from './rig';

/** Standing at ease; the right arm as if it held a blade. Every clip says only what differs from this. */
export const AT_EASE = {
  /** Metres that the hips are moved: left, up, ahead. */
  move: [0.018, -0.016, 0.005],
  /** Bend forward, turn left, lean right. */
  hips: [0, -6, 2.5],
  spine: [1.5, 2, -2],
  chest: [-1, 5, -1.5],
  head: [1, 3, 1.5],
  /** Swing back, turn in across the body, raise sideways. */
  armL: [6, 0, -12],
  armR: [3, 0, -13],
  /** Bend of the elbow; tip of the wrist down, and its roll; how far the fist is closed (0 to 1). */
  handL: [26, 0, 0, 0],
  handR: [34, 64, 0, 1],
  /** On the ground: metres out from the hip, up, ahead; heel up; toes out. */
  footL: [0.02, 0, 0.05, 0, 14],
  footR: [0.025, 0, -0.05, 0, 16],
  /** Off the ground: swing back, spread, bend of the knee, point of the foot. */
  legL: [-4, 3, 8, 0],
  legR: [2, 3, 8, 0],
  /** Lift and sway; how far its lower half swings on by itself. */
  cloak: [2.5, 0, 0],
};
export type Stance = { [Channel in keyof typeof AT_EASE]: Vec };
export type Key = readonly [seconds: number, stance: Partial<Stance>];
/** How the legs are posed: solved to the feet, by their angles, or by their angles and then laid on the ground. */
export type Footing = 'planted' | 'free' | 'fallen';

/** A channel passes through the keys that name it. It starts at ease, and returns there unless the clip `stays`. */
export function keyed(seconds: number, keys: Key[], stays = false): (t: number) => Stance {
  const tracks = Object.entries(AT_EASE).map(([channel, rest]) => {
    const own = keys.flatMap(([at, stance]) => {
      const value = stance[channel as keyof Stance];
      return value ? [{ at: at / seconds, value }] : [];
    });
    if (own[0]?.at !== 0) own.unshift({ at: 0, value: rest });
    const last = own[own.length - 1];
    if (last.at < 1) own.push({ at: 1, value: stays ? last.value : own[0].value });
    return { channel, curves: rest.map((usual, i) => curve(...own.map(({ at, value }) => [at, value[i] ?? usual]))) };
  });
  return (t) =>
    Object.fromEntries(
      tracks.map(({ channel, curves }) => [channel, curves.map((value) => value(t))]),
    ) as unknown as Stance;
}

const { PI, atan2, max } = Math;

export const legScale = (rig: Rig) =>
  (rig.place['thigh.l'][1] - rig.place['foot.l'][1]) / (humanRig.place['thigh.l'][1] - ANKLE_HEIGHT);
export const footScale = (rig: Rig) => rig.place['foot.l'][1] / ANKLE_HEIGHT;

/** Long hair keeps most of the chest's direction. The front of a skirt goes before the foremost leg, its back behind the hindmost. */
function clothFollows(rig: Rig, pose: Pose): Pose {
  const { turns, places } = solve(rig, pose);
  const toChest = turnBy(undo(turns.head), turns.chest);
  const share = toChest[3] < 0 ? -0.75 : 0.75;
  pose.turns.hair = turnBy(unit(toChest.map((v, i) => v * share + (i === 3 ? 0.25 : 0))), pose.turns.hair ?? REST);

  const fromHips = (joint: string) => rotate(undo(turns.hips), minus(places[joint], places.hips));
  const swing = (from: Vec, to: Vec, beyond = 0) => atan2(to[2] + beyond - from[2], from[1] - to[1]);
  for (const [panel, s] of [
    ['skirt_f', 1],
    ['skirt_b', -1],
  ] as const) {
    const least =
      s < 0
        ? max(-1.2, -0.04 - 0.8 * max(0, Math.min(...SIDES.map(([side]) => swing([0, 0, 0], fromHips(`shin${side}`))))))
        : -0.04;
    const upper = max(least, ...SIDES.map(([side]) => s * swing([0, -0.02, 0], fromHips(`shin${side}`))));
    const upperTurn = turn((-s * upper * 180) / PI);
    const hinge = plus(
      minus(rig.place[panel], rig.place.hips),
      rotate(upperTurn, minus(rig.place[`${panel}2`], rig.place[panel])),
    );
    const lower = max(
      ...SIDES.map(([side]) => {
        const foot = fromHips(`foot${side}`);
        // A foot above the knee line lies on the cloth or doesn't touch it.
        if (foot[1] > hinge[1] - 0.08) return s * (foot[2] - hinge[2]) > 0 ? 1.3 : -0.2;
        return s * swing(hinge, foot, s > 0 ? 0.16 : -0.1);
      }),
    );
    pose.turns[panel] = upperTurn;
    pose.turns[`${panel}2`] = turn((-s * (clamp(lower, least - 0.1, 1.3) - upper) * 180) / PI);
  }
  return pose;
}

/** The stance on a skeleton of any build: what is given in metres shrinks and grows with its legs. */
export function poseOf(rig: Rig, stance: Stance, footing: Footing = 'planted'): Pose {
  const size = legScale(rig);
  const [lift, sway, ripple = 0] = stance.cloak;
  // Whoever stoops has the cape's lower half hanging off his back, not sticking out like a board.
  const droop = clamp((stance.hips[0] + stance.spine[0] + stance.chest[0]) * 0.55, 0, footing === 'free' ? 0 : 34);
  const halfHead = times(stance.head, 0.5);
  const by = (angles: Vec) => turn(angles[0], angles[1], angles[2]);
  const pose: Pose = {
    move: times(stance.move, size),
    turns: {
      hips: by(stance.hips),
      spine: by(stance.spine),
      chest: by(stance.chest),
      neck: by(halfHead),
      head: by(halfHead),
      cloak_1: turn(lift, 0, sway),
      cloak_2: turn(lift * 0.5 - droop + ripple, sway * 1.5, sway * 1.3),
    },
  };
  const { turns } = pose;
  for (const [side, k] of SIDES) {
    const [swing, inward, raise] = k > 0 ? stance.armL : stance.armR;
    const [elbow, wrist, roll, fist] = k > 0 ? stance.handL : stance.handR;
    const shrug = max(0, max(-swing, raise + 25) - 60) * 0.1;
    turns[`clavicle${side}`] = turn(0, 0, k * shrug);
    turns[`upperarm${side}`] = turn(swing, -k * inward, k * (raise - shrug));
    turns[`forearm${side}`] = turn(-elbow);
    turns[`hand${side}`] = turn(wrist, -k * roll, k * 5);
    turns[`fingers${side}`] = turn(0, 0, -28 * k * fist);
    turns[`fingertips${side}`] = turn(0, 0, -32 * k * fist);
    if (footing === 'planted') {
      const [out, up, ahead, heel, toesOut] = k > 0 ? stance.footL : stance.footR;
      const [x, y, z] = rig.place[`foot${side}`];
      const target = [x + k * (out - 0.01) * size, y + up * size, z + ahead * size];
      reach(rig, pose, [`thigh${side}`, `shin${side}`, `foot${side}`], target, turn(heel, toesOut * k));
      turns[`toes${side}`] = turn(-clamp(heel, 0, 55) * clamp01(2 - up * 8));
    } else {
      const [back, spread, knee, point] = k > 0 ? stance.legL : stance.legR;
      Object.assign(turns, {
        [`thigh${side}`]: turn(back, 0, k * spread),
        [`shin${side}`]: turn(knee),
        [`foot${side}`]: turn(point),
      });
    }
  }
  return clothFollows(rig, footing === 'fallen' ? layDown(rig, pose, /finger|hand|arm/) : pose);
}
