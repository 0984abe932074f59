// Work is said by where the hands are and where the tool points; the arms find their own angles.

import { clamp } from '../../../../../src/game/content/shared/numbers';
import { across, length, minus, plus, rotate, times, turnBetween, turnBy, undo, unit, type Vec } from '../../kit/maths';
import { type Pose, type Rig, solve } from '../../kit/rig';

/** Where the fist is (left, up, ahead), then where its tool points. */
export type Grip = Vec;

const AHEAD = [0, 0, 1];
const ROUNDS = 3; // the wrist's place and the hand's turn depend on each other

export function gripAt(rig: Rig, pose: Pose, side: 'l' | 'r', grip: Grip): void {
  const k = side === 'l' ? 1 : -1;
  const [clavicle, upper, lower, hand, slot] = ['clavicle', 'upperarm', 'forearm', 'hand', 'handslot'].map(
    (joint) => `${joint}.${side}`,
  );
  const { turns, places } = solve(rig, pose);
  const upperRest = minus(rig.place[lower], rig.place[upper]);
  const lowerRest = minus(rig.place[hand], rig.place[lower]);
  const [a, b] = [length(upperRest), length(lowerRest)];
  const [fist, aim] = [grip.slice(0, 3), unit(grip.slice(3))];
  let wrist: Vec = fist;
  for (let round = 0; round < ROUNDS; round++) {
    const way = minus(wrist, places[upper]);
    const far = Math.min(length(way), (a + b) * 0.99);
    const cosine = clamp((a * a + far * far - b * b) / (2 * a * far), -1, 1);
    const elbowOut = unit(across([k * 0.7, -1, -0.5], unit(way)));
    const toElbow = plus(times(unit(way), cosine), times(elbowOut, Math.sqrt(1 - cosine * cosine)));
    const toWrist = unit(minus(times(unit(way), far), times(toElbow, a)));
    const upperTurn = turnBetween(unit(upperRest), AHEAD, toElbow, toWrist);
    // The forearm takes a share of the wrist's twist, as a real one does.
    const thumbSide = plus(unit(across(times(toElbow, -1), toWrist)), times(across(aim, toWrist), 0.8));
    const lowerTurn = turnBetween(unit(lowerRest), AHEAD, toWrist, thumbSide);
    const handTurn = turnBetween(AHEAD, [0, -1, 0], aim, plus(toWrist, [-k * 0.25, -0.2, 0]));
    pose.turns[upper] = turnBy(undo(turns[clavicle]), upperTurn);
    pose.turns[lower] = turnBy(undo(upperTurn), lowerTurn);
    pose.turns[hand] = turnBy(undo(lowerTurn), handTurn);
    wrist = minus(fist, rotate(handTurn, minus(rig.place[slot], rig.place[hand])));
  }
}
