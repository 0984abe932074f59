import { TURN_RATE } from '../content/shared/constants';
import { wrapAngle } from '../content/shared/geometry';
import { clamp } from '../content/shared/numbers';

export interface TurnFacingState {
  /** What the client shows while it is ahead of the server. */
  facing: number | null;
  /** What it still sends. */
  wireFacing: number | null;
  releaseMs: number;
}

export interface TurnFacingInput {
  /** A facing that mouselook or steering already sends. */
  sentFacing: number | null;
  frameDt: number;
  turnAllowed: boolean;
  turnLeft: boolean;
  turnRight: boolean;
  serverFacing: number;
  /** From an input to its echo. */
  echoMs: number;
}

const LONGEST_STEP_SECONDS = 0.1;
const SNAP_MARGIN = 0.01;
const NEAR_WINDOW = 0.2;
// Radians a second at which the shown facing gives way to the server's.
const NEAR_RATE = 1;
const FAR_RATE = 6;
const LEAST_WAIT_MS = 250;

/** Over a socket, turn keys turn the character at once and the server catches up. Answers the facing to show. */
export function integrateTurnFacing(state: TurnFacingState, input: TurnFacingInput): number | null {
  const dt = clamp(input.frameDt, 0, LONGEST_STEP_SECONDS);
  state.wireFacing = null;
  if (input.sentFacing !== null) {
    state.facing = null;
    return null;
  }
  if (input.turnAllowed && (input.turnLeft || input.turnRight)) {
    const direction = Number(input.turnLeft) - Number(input.turnRight);
    state.facing = state.wireFacing = wrapAngle((state.facing ?? input.serverFacing) + direction * TURN_RATE * dt);
    state.releaseMs = 0;
    return state.facing;
  }
  if (state.facing === null) return null;

  const gap = wrapAngle(input.serverFacing - state.facing);
  if (Math.abs(gap) <= SNAP_MARGIN) {
    state.facing = null;
    return input.serverFacing;
  }
  const near = Math.abs(gap) <= NEAR_WINDOW;
  if (!near) state.releaseMs += dt * 1000;
  if (near || state.releaseMs >= Math.max(LEAST_WAIT_MS, 1.5 * input.echoMs + 120)) {
    const step = Math.min(Math.abs(gap), (near ? NEAR_RATE : FAR_RATE) * dt);
    state.facing = wrapAngle(state.facing + Math.sign(gap) * step);
  } else state.wireFacing = state.facing;
  return state.facing;
}
