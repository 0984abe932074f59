// The skeleton: joints at rest, bones as limbs, skin weights, poses.

import { clamp } from '../../../../src/game/content/shared/numbers';
import { limb } from './field';
import type { GlbClip, GlbJoint } from './glb';
import {
  across,
  cross,
  dot,
  length,
  minus,
  plus,
  type Quat,
  REST,
  rotate,
  times,
  turnBetween,
  turnBy,
  undo,
  unit,
  type Vec,
} from './maths';

export type JointRow = readonly [parent: string | null, place: Vec, restTurn?: Quat];
/** The flesh that follows a joint. */
export type BoneRow = readonly [from: Vec, to: Vec, radius: number, endRadius?: number];
export type Shares = Record<string, number>;
export type WeightRule = (x: number, y: number, z: number) => Shares;

export interface Rig {
  /** Parents first. The second is the only joint that a clip moves; all others it only turns. */
  names: string[];
  joints: Record<string, JointRow>;
  place: Record<string, Vec>;
  bones: Record<string, BoneRow>;
  /** Pairs beside parent and child that may share a vertex. */
  kin: Record<string, string[]>;
}

/** `move` is from rest. `use` is the share of its length that the most stretched leg needs: above 1 a foot slides. */
export interface Pose {
  move: Vec;
  turns: Record<string, Quat>;
  use?: number;
}
export type Motion = (t: number) => Pose;

/** All joints that carry flesh rest unturned, so a clip is plain turns about the model's axes. */
export function makeRig(joints: Rig['joints'], bones: Rig['bones'], kin: Rig['kin'] = {}): Rig {
  const names = Object.keys(joints);
  return { names, joints, bones, kin, place: Object.fromEntries(names.map((name) => [name, joints[name][1]])) };
}

export const glbJoints = (rig: Rig): GlbJoint[] =>
  rig.names.map((name) => {
    const [parent, [x, y, z], q = REST] = rig.joints[name];
    return { name, parent, place: [x, y, z], rotation: [q[0], q[1], q[2], q[3]] };
  });

export const SIDES = [
  ['.l', 1],
  ['.r', -1],
] as const;
/** The same entries for both sides; `k` is 1 on the left and -1 on the right. */
export const sides = <Row>(make: (side: string, k: number) => Record<string, Row>) => ({
  ...make('.l', 1),
  ...make('.r', -1),
});
export const both = (...names: string[]) => names.flatMap((name) => [`${name}.l`, `${name}.r`]);

/** Weights by distance: the nearest bone and its kin, softened over `softness` metres (torso 0.03, fingers 0.008). */
export function weigher(rig: Rig, names: string[], softness = 0.03): WeightRule {
  const flesh = names.map((name) => limb(...rig.bones[name]));
  const follows = (a: string, b: string) => rig.joints[a][0] === b || rig.kin[a]?.includes(b);
  return (x, y, z) => {
    const far = flesh.map((field) => field(x, y, z));
    const nearest = Math.min(...far);
    const home = names[far.indexOf(nearest)];
    const shares: Shares = {};
    names.forEach((name, i) => {
      const weight =
        name === home || follows(name, home) || follows(home, name) ? Math.exp((nearest - far[i]) / softness) : 0;
      if (weight > 0.02) shares[name] = weight;
    });
    return shares;
  };
}

/** Every joint's place and turn in the model's space. */
export function solve(rig: Rig, pose: Pose) {
  const turns: Record<string, Quat> = {};
  const places: Record<string, Vec> = {};
  for (const name of rig.names) {
    const [parent, place] = rig.joints[name];
    const own = pose.turns[name] ?? REST;
    turns[name] = parent ? turnBy(turns[parent], own) : own;
    if (!parent) places[name] = place;
    else if (name === rig.names[1]) places[name] = plus(place, pose.move);
    else places[name] = plus(places[parent], rotate(turns[parent], minus(place, rig.place[parent])));
  }
  return { turns, places };
}

/** Turns two bones so that the joint `end` stands at `target`, turned as `endTurn`. The knee bends the way it does at rest. */
export function reach(rig: Rig, pose: Pose, [upper, lower, end]: string[], target: Vec, endTurn: Quat): void {
  const side = [1, 0, 0];
  const { turns, places } = solve(rig, pose);
  const root = turns[rig.joints[upper][0] ?? upper];
  const upperRest = minus(rig.place[lower], rig.place[upper]);
  const lowerRest = minus(rig.place[end], rig.place[lower]);
  const [a, b] = [length(upperRest), length(lowerRest)];
  const way = minus(target, places[upper]);
  const far = Math.min(length(way), (a + b) * 0.998);
  const ahead = unit(way);
  const sideNow = unit(across(rotate(root, side), ahead));
  const restAhead = unit(plus(upperRest, lowerRest));
  const bend = dot(upperRest, cross(unit(across(side, restAhead)), restAhead)) < 0 ? -1 : 1;
  const cosine = clamp((a * a + far * far - b * b) / (2 * a * far), -1, 1);
  const knee = plus(times(ahead, a * cosine), times(cross(sideNow, ahead), bend * a * Math.sqrt(1 - cosine * cosine)));
  const upperTurn = turnBetween(unit(upperRest), side, unit(knee), sideNow);
  const lowerTurn = turnBetween(unit(lowerRest), side, unit(minus(times(ahead, far), knee)), sideNow);
  pose.turns[upper] = turnBy(undo(root), upperTurn);
  pose.turns[lower] = turnBy(undo(upperTurn), lowerTurn);
  pose.turns[end] = turnBy(undo(lowerTurn), endTurn);
  pose.use = Math.max(pose.use ?? 0, length(way) / (a + b));
}

/** For a fall only angles are posed; this lowers the body until its lowest bone touches the ground. */
export function layDown(rig: Rig, pose: Pose, ignore = /^$/): Pose {
  const { turns, places } = solve(rig, pose);
  let lowest = Infinity;
  for (const [name, [from, to, radius, endRadius = radius]] of Object.entries(rig.bones)) {
    const height = (p: Vec, r: number) => places[name][1] + rotate(turns[name], minus(p, rig.place[name]))[1] - r * 0.8;
    if (!ignore.test(name)) lowest = Math.min(lowest, height(from, radius), height(to, endRadius));
  }
  return { ...pose, move: minus(pose.move, [0, lowest, 0]) };
}

/** Samples a motion into `keys` + 1 keys. */
export function clip(rig: Rig, seconds: number, keys: number, motion: Motion): GlbClip {
  const poses = Array.from({ length: keys + 1 }, (_, i) => motion(i / keys));
  const turns: Record<string, number[]> = {};
  for (const name of rig.names.filter((joint) => !/slot|stow|root|Spellbook/.test(joint))) {
    let last = REST;
    turns[name] = poses.flatMap((pose) => {
      const q = pose.turns[name] ?? REST;
      last = dot(q, last) + q[3] * last[3] < 0 ? times(q, -1) : q; // q and -q are one turn: take the shorter way
      return last;
    });
  }
  const mover = rig.names[1];
  return {
    times: poses.map((_, i) => (i / keys) * seconds),
    turns,
    moves: { [mover]: poses.flatMap(({ move }) => plus(rig.place[mover], move)) },
  };
}
