// Other builds than the common one. Everybody is sculpted on the same skeleton and then stretched, bone by bone:
// clothes, hair and props follow without knowing of it.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Piece, topShares, type Vertex } from '../kit/body';
import { across, bump, dot, minus, plus, times, unit, type Vec } from '../kit/maths';
import { type BoneRow, type JointRow, makeRig, type Rig } from '../kit/rig';
import { ELBOW, humanRig, SHOULDER } from './rig';

/** Factors, all 1 by default. Who keeps `legs` and `feet` can play the clips that all people share. */
export interface Build {
  legs?: number;
  arms?: number;
  trunk?: number;
  /** Girths. */
  chest?: number;
  waist?: number;
  armGirth?: number;
  legGirth?: number;
  neck?: number;
  /** Sizes. */
  head?: number;
  hands?: number;
  feet?: number;
  /** Metres that the belly stands out. */
  belly?: number;
}

type Stretch = (offset: Vec) => Vec;
const boxed =
  (x: number, y = x, z = x): Stretch =>
  ([a, b, c]) => [a * x, b * y, c * z];

function stretchOf(joint: string, build: Build): Stretch {
  const {
    legs = 1,
    arms = 1,
    trunk = 1,
    chest = 1,
    waist = 1,
    armGirth = 1,
    legGirth = 1,
    neck = 1,
    head = 1,
    hands = 1,
    feet = 1,
  } = build;
  const [x, y] = unit(minus(ELBOW, SHOULDER));
  const axis = [joint.endsWith('.r') ? -x : x, y, 0];
  const rules: [RegExp, Stretch][] = [
    [/^(hips|spine)/, boxed(waist, trunk, waist)],
    [/^skirt/, boxed(waist, legs, waist)],
    [/^(chest|cloak)/, boxed(chest, trunk, chest)],
    [/^clavicle/, boxed(chest, (chest + armGirth) / 2, chest)],
    [/^neck/, boxed(neck, 1, neck)],
    [/^(head|hair)/, boxed(head)],
    [/arm/, (offset) => plus(times(axis, dot(offset, axis) * arms), times(across(offset, axis), armGirth))],
    [/^(hand|finger)/, boxed(hands)],
    [/^(thigh|shin)/, boxed(legGirth, legs, legGirth)],
    [/^(foot|toes)/, boxed(feet)],
  ];
  return rules.find(([pattern]) => pattern.test(joint))?.[1] ?? boxed(1);
}

function bellied([x, y, z]: Vec, belly: number): Vec {
  const swell = belly * bump(y, 1.07, 0.2) * smoothstep(0.3, 0.2, Math.abs(x));
  return [x * (1 + swell * 2.2), y, z + swell * smoothstep(-0.12, 0.14, z)];
}

/** With `jointsStay` only the flesh changes: for sliders, which must leave the skeleton as it is. */
export function rebuilder(build: Build, jointsStay = false) {
  const stretch = Object.fromEntries(humanRig.names.map((name) => [name, stretchOf(name, build)]));
  const place: Record<string, Vec> = {};
  const carried = (joint: string, point: Vec) =>
    plus(place[joint], stretch[joint](minus(point, humanRig.place[joint])));
  for (const name of humanRig.names) {
    const [parent, rest] = humanRig.joints[name];
    place[name] = parent && !jointsStay ? carried(parent, rest) : rest;
  }
  const sink = jointsStay ? 0 : place['foot.l'][1] - humanRig.place['foot.l'][1] * (build.feet ?? 1);
  for (const name of humanRig.names.slice(1)) place[name] = minus(place[name], [0, sink, 0]);

  const joints = humanRig.names.map((name): [string, JointRow] => [
    name,
    [humanRig.joints[name][0], place[name], humanRig.joints[name][2]],
  ]);
  const bones = Object.entries(humanRig.bones).map(
    ([name, [from, to, radius, endRadius = radius]]): [string, BoneRow] => {
      const girth = stretch[name]([0, 0, 1])[2];
      return [name, [carried(name, from), carried(name, to), radius * girth, endRadius * girth]];
    },
  );
  const rig: Rig = makeRig(Object.fromEntries(joints), Object.fromEntries(bones), humanRig.kin);
  const moved = ({ place: point, shares }: Vertex): Vec => {
    const top = topShares(shares);
    const swollen = build.belly && !/arm|hand|finger/.test(top[0][0]) ? bellied(point, build.belly) : point;
    return top.map(([joint, share]) => times(carried(joint, swollen), share)).reduce(plus);
  };
  return { rig, moved };
}

export function rebuilt(pieces: Piece[], build: Build): { pieces: Piece[]; rig: Rig } {
  const { rig, moved } = rebuilder(build);
  return {
    rig,
    pieces: pieces.map((piece) => ({
      ...piece,
      vertices: piece.vertices.map((vertex) => ({ ...vertex, place: moved(vertex) })),
    })),
  };
}
