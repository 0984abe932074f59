// Feet first: the path of a foot is written down, the legs are solved from hip to foot, so planted feet never slide.

import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { curve } from './maths';

/** Stances are whole 24ths of the cycle, because gaits have 24 keys: between two keys a foot that lands would be dragged. */
export interface Pace {
  /** Metres a second, and seconds a cycle. */
  speed: number;
  seconds: number;
  /** The share of the cycle that a foot is on the ground. */
  stance: number;
}

export interface Stride extends Pace {
  /** Radians of the sole: landing, leaving, folded up behind. */
  heel: number;
  toe: number;
  kick: number;
  /** When in the stance the heel leaves; below 1 `early` lifts the foot sooner. */
  rise: number;
  early: number;
  lift: number;
  ahead: number;
}

/** Metres and degrees. */
export interface PawStep {
  ahead: number;
  lift: number;
  land: number;
  leave: number;
  fold: number;
}

const { PI, cos, max, sin } = Math;
const TURN = 2 * PI;
const ROUNDING = 1e-6; // the key on which a foot leaves still belongs to the ground
export const ANKLE_HEIGHT = 0.09;
const [ANKLE_Z, BALL, HEEL] = [-0.01, 0.14, -0.07]; // along the sole, from the leg's middle

const fraction = (t: number) => t - Math.floor(t + ROUNDING);

/** Place of the ankle when the sole is tipped by `pitch` radians; above 0 the heel is up. */
function ankle(z: number, pitch: number, size: number) {
  const pivot = pitch > 0 ? BALL : HEEL;
  const d = ANKLE_Z - pivot;
  return {
    z: z + size * (pivot + cos(pitch) * d + sin(pitch) * ANKLE_HEIGHT),
    y: size * (cos(pitch) * ANKLE_HEIGHT - sin(pitch) * d),
  };
}

/** One foot of the given `size` (1 is a person's) at a phase of its cycle. */
export function footPath(phase: number, row: Stride, size: number) {
  const p = max(0, fraction(phase));
  const stride = row.speed * row.seconds * row.stance;
  if (p <= row.stance + ROUNDING) {
    // On the ground it goes backward at exactly the speed of the walker.
    const u = p / row.stance;
    const pitch = u < 0.2 ? -row.heel * (1 - u / 0.2) : row.toe * smoothstep(row.rise, 1.02, u) ** 1.2;
    return { ...ankle(stride * (0.5 - u) + row.ahead, pitch, size), pitch, toes: max(0, pitch) };
  }
  const u = (p - row.stance) / (1 - row.stance);
  const [from, to] = [ankle(row.ahead - stride / 2, row.toe, size), ankle(row.ahead + stride / 2, -row.heel, size)];
  return {
    z: lerp(from.z, to.z, u - (sin(TURN * u) / TURN) * 0.55),
    y: lerp(from.y, to.y, u) + row.lift * sin(PI * u ** row.early),
    pitch: curve([0, row.toe], [0.28, row.kick], [0.72, 0.15], [1, -row.heel])(u),
    toes: 0.3 * sin(PI * u),
  };
}

export function pawPath(phase: number, pace: Pace, step: PawStep) {
  const p = max(0, fraction(phase));
  const stride = pace.speed * pace.seconds * pace.stance;
  if (p <= pace.stance + ROUNDING) {
    const u = p / pace.stance;
    return {
      z: stride * (0.5 - u) + step.ahead,
      y: 0.012 * smoothstep(0.8, 1, u),
      pitch: lerp(step.land, step.leave, u ** 1.5),
    };
  }
  const u = (p - pace.stance) / (1 - pace.stance);
  return {
    z: lerp(-stride / 2, stride / 2, u - (sin(TURN * u) / TURN) * 0.6) + step.ahead,
    y: step.lift * sin(PI * u ** 0.85) + 0.012 * (1 - u),
    pitch: curve([0, step.leave], [0.35, step.fold], [0.75, step.land * 0.6 + step.fold * 0.15], [1, step.land])(u),
  };
}
