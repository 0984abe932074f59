// Which looping clip a body's motion asks for, and how fast it must play for the feet to hold the ground.

import { clamp } from '../../../game/content/shared/numbers';
import type { ClipSet } from '../visualDefinition';
import type { CharacterMotionState } from './motionState';

type Role = { [Name in keyof ClipSet]-?: ClipSet[Name] extends string | undefined ? Name : never }[keyof ClipSet];

/** The first clip that the body has is played. */
export const baseClipChains = {
  idle: ['idle'],
  turn: ['turn', 'idle'],
  walk: ['walk', 'idle'],
  walkBack: ['walkBack', 'walk'],
  run: ['run', 'walk'],
  cast: ['cast', 'idle'],
  spin: ['idle'],
  swim: ['swim', 'walk', 'idle'],
  swimSurface: ['swimSurface', 'swim', 'walk', 'idle'],
  swimIdle: ['swimIdle', 'swimSurface', 'swim', 'idle'],
  wade: ['wade', 'walk', 'idle'],
  ride: ['ride', 'sitIdle', 'idle'],
  sit: ['sitDown', 'sitIdle', 'idle'],
  jump: ['jump', 'idle'],
  fall: ['fall', 'jump', 'idle'],
} as const satisfies Record<string, readonly Role[]>;
export type BaseState = keyof typeof baseClipChains;

const JUMP_SECONDS = 0.35;
const SWIM_REFERENCE = 4; // metres a second
const WADE_REFERENCE = 3.5;

function groundState(motion: CharacterMotionState, canWalkBack: boolean): BaseState {
  if (motion.backwards && canWalkBack && !motion.reverseBackpedal) return 'walkBack';
  if (motion.wading) return 'wade';
  return motion.running ? 'run' : 'walk';
}

export function desiredBaseState(
  motion: CharacterMotionState,
  airSeconds: number,
  turning: boolean,
  canWalkBack: boolean,
): BaseState {
  // Who whirls his blades about is channelling too.
  if (motion.spinning) return 'spin';
  if (motion.casting && !motion.moving && !motion.swimming) return 'cast';
  if (motion.swimming) return !motion.moving ? 'swimIdle' : motion.submerged ? 'swim' : 'swimSurface';
  if (motion.mounted) return 'ride';
  if (motion.airborne) return airSeconds < JUMP_SECONDS ? 'jump' : 'fall';
  if (motion.moving) return groundState(motion, canWalkBack);
  if (motion.sitting) return 'sit';
  return turning ? 'turn' : 'idle';
}

/** Null for states whose clip doesn't depend on speed. `size` is how much larger than its file the body is drawn. */
export function locomotionClipSpeed(
  state: BaseState,
  motion: CharacterMotionState,
  walkRef = 2.5,
  runRef = 7,
  size = 1,
  reverses = motion.reverseBackpedal,
): number | null {
  const speed = motion.speed / size;
  const direction = reverses && motion.backwards ? -1 : 1;
  switch (state) {
    case 'swim':
    case 'swimSurface':
      return clamp(speed / SWIM_REFERENCE, 0.55, 1.4);
    case 'walkBack':
      return clamp(speed / walkRef, 0.6, 1.8);
    case 'walk':
      return direction * clamp(speed / walkRef, 0.6, 1.8);
    case 'wade':
      return direction * clamp(speed / WADE_REFERENCE, 0.65, 1.45);
    case 'run':
      return direction * clamp(speed / runRef, 0.6, 1.6);
    default:
      return null;
  }
}
