// The second blow of a four-legged beast: the light ones rake sideways, the heavy and the horned rise and fall on their foe.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { curve, minus, turn } from '../kit/maths';
import { type Motion, solve } from '../kit/rig';
import type { Beast } from './quadruped';
import type { Stand } from './quadrupedClips';

/** Metres: the girth from which on a beast throws its weight rather than its claws. */
const HEAVY = 0.25;
export const isHeavy = ({ frame }: Beast) => frame.girth >= HEAVY;

/** Up on the hind legs, a moment of hanging there, then both forefeet come down; it stays low until its weight has settled. */
export function rearing({ rig, frame }: Beast, stand: Stand): Motion {
  const c = {
    pitch: curve([0, 5], [0.14, 11], [0.31, -44], [0.37, -46], [0.45, -17], [0.55, 10], [0.72, 8], [1, 5]),
    y: curve(
      [0, -0.06],
      [0.14, -0.17],
      [0.32, 0.03],
      [0.37, 0.04],
      [0.45, -0.04],
      [0.56, -0.22],
      [0.7, -0.16],
      [1, -0.06],
    ),
    z: curve([0, -0.03], [0.14, -0.12], [0.34, -0.06], [0.45, 0.24], [0.56, 0.27], [0.76, 0.2], [1, -0.03]),
    neck: curve([0, 14], [0.14, 26], [0.34, 30], [0.45, 30], [0.56, 24], [1, 14]),
    head: curve([0, -20], [0.14, -32], [0.34, 4], [0.45, -4], [0.58, 8], [0.74, -12], [1, -20]),
    jaw: curve([0, 13], [0.14, 10], [0.3, 40], [0.42, 38], [0.5, 4], [0.7, 10], [1, 13]),
    /** How far the paws go with the shoulders; on the ground they are on their own. */
    lifted: curve([0, 0], [0.15, 0], [0.31, 1], [0.4, 1], [0.53, 0], [1, 0]),
    pawZ: curve([0, 0], [0.15, 0], [0.33, 0.16], [0.45, 0.5], [0.54, 0.42], [0.8, 0.4], [1, 0]),
    pawY: curve([0, 0], [0.15, 0], [0.3, 0.22], [0.38, 0.3], [0.45, 0.16], [0.53, 0], [0.8, 0], [0.9, 0.07], [1, 0]),
    fold: curve([0, 0], [0.15, 0], [0.32, 80], [0.45, -10], [0.53, 0], [1, 0]),
  };
  return (t) => {
    const pitch = c.pitch(t);
    const turns = {
      hips: turn(pitch),
      spine: turn(pitch * 0.12),
      chest: turn(pitch * 0.15),
      neck: turn(c.neck(t)),
      head: turn(c.head(t)),
      jaw: turn(c.jaw(t)),
      'ear.l': turn(-38),
      'ear.r': turn(-38),
      tail_1: turn(pitch * -0.8 - 6),
      tail_2: turn(pitch * 0.3 - 4),
      tail_3: turn(pitch * 0.3 - 4),
    };
    const move = [0, c.y(t), c.z(t)];
    const { places } = solve(rig, { move: move.map((v) => v * frame.legs), turns });
    return stand({ move, turns }, (leg, side) => {
      if (leg === 'hind') return { z: side === '.l' ? 0.04 : -0.05, y: 0, pitch: Math.max(0, c.z(t)) * 90 };
      const shoulder = `fore_upper${side}`;
      const [, up, ahead] = minus(places[shoulder], rig.place[shoulder]).map((v) => v / frame.legs);
      const late = t - (side === '.l' ? 0.02 : 0);
      const lifted = c.lifted(late);
      return { z: ahead * lifted + c.pawZ(late), y: up * lifted + c.pawY(late), pitch: c.fold(late) };
    });
  };
}

/** Crouched aside, then forward with one paw across and the jaws after it. */
export function raking(stand: Stand): Motion {
  const c = {
    aside: curve([0, 0], [0.26, -1], [0.34, -0.9], [0.45, 0.2], [0.56, 0.75], [0.68, 0.5], [1, 0]),
    y: curve([0, -0.06], [0.26, -0.2], [0.38, -0.02], [0.45, -0.05], [0.58, -0.15], [1, -0.06]),
    z: curve([0, -0.03], [0.27, -0.2], [0.45, 0.24], [0.58, 0.27], [0.74, 0.18], [1, -0.03]),
    pitch: curve([0, 5], [0.26, 4], [0.38, -13], [0.45, -8], [0.6, 8], [1, 5]),
    jaw: curve([0, 13], [0.28, 16], [0.4, 42], [0.47, 36], [0.52, 0], [0.7, 4], [1, 13]),
    clawZ: curve([0, 0], [0.2, -0.1], [0.34, 0.2], [0.45, 0.62], [0.56, 0.42], [0.78, 0.34], [1, 0]),
    clawY: curve([0, 0], [0.1, 0], [0.28, 0.4], [0.37, 0.68], [0.45, 0.46], [0.57, 0], [0.78, 0], [0.88, 0.07], [1, 0]),
    /** Out to the side, then across. */
    claw: curve([0, 1], [0.3, 3.4], [0.37, 3], [0.45, 0.5], [0.56, -0.4], [0.78, 0], [1, 1]),
    standZ: curve([0, 0], [0.28, 0], [0.44, 0.3], [0.78, 0.3], [1, 0]),
    standY: curve([0, 0], [0.28, 0], [0.36, 0.09], [0.44, 0], [0.78, 0], [0.88, 0.06], [1, 0]),
  };
  return (t) => {
    const aside = c.aside(t);
    const turns = {
      hips: turn(c.pitch(t), 10 * aside, -4 * aside),
      spine: turn(c.pitch(t) * -0.3, 8 * aside),
      chest: turn(c.pitch(t) * 0.4, 12 * aside, -6 * aside),
      neck: turn(18, 16 * aside),
      head: turn(-14, 22 * aside, 20 * aside),
      jaw: turn(c.jaw(t)),
      'ear.l': turn(-42),
      'ear.r': turn(-42),
      tail_1: turn(c.pitch(t) * -1.2 - 6, -26 * aside),
      tail_2: turn(-6, -18 * c.aside(t - 0.05)),
      tail_3: turn(-6, -18 * c.aside(t - 0.1)),
    };
    return stand({ move: [0, c.y(t), c.z(t)], turns }, (leg, side) => {
      if (leg === 'hind') return { z: side === '.l' ? -0.045 : 0.05, y: 0, pitch: Math.max(0, c.z(t)) * 120 };
      if (side === '.l') return { z: c.standZ(t), y: c.standY(t), pitch: 0 };
      return { z: c.clawZ(t), y: c.clawY(t), pitch: 90 * c.clawY(t) * smoothstep(0.45, 0.3, t), narrow: c.claw(t) };
    });
  };
}
