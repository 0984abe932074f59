// The world moves in ticks and steps; these three turn that into what the eye expects.
import type { Pos } from '../game/content/shared/geometry';
import { clamp, followShare } from '../game/content/shared/numbers';

const TELEPORT_DISTANCE = 6; // yards

export function smoothViewPosition(
  position: Pos,
  target: Pos,
  ready: boolean,
  dt: number,
  smooth: boolean,
  snap: boolean,
  speedLimit = Infinity,
): void {
  const dx = target.x - position.x;
  const dy = target.y - position.y;
  const dz = target.z - position.z;
  if (!smooth || !ready || snap || dx * dx + dy * dy + dz * dz > TELEPORT_DISTANCE ** 2) {
    position.x = target.x;
    position.y = target.y;
    position.z = target.z;
    return;
  }
  if (!(dt > 0)) return;
  const share = followShare(30, dt);
  const longest = speedLimit * dt;
  const flatShare = Math.min(share, longest / Math.max(Math.sqrt(dx * dx + dz * dz), 1e-9));
  position.x += dx * flatShare;
  position.z += dz * flatShare;
  position.y += clamp(dy * share, -longest, longest);
}

export class GroundedHeightState {
  active = false;
  lastY = 0;
  wasGrounded = true;
  offset = 0;
}

const HIGHEST_STEP = 2;
const LONGEST_LAG = 0.95;

/** The height to draw: stairs and kerbs are eased, jumps and falls are not. */
export function smoothGroundedHeight(state: GroundedHeightState, y: number, grounded: boolean, dt: number): number {
  const step = state.active ? y - state.lastY : 0;
  const absorbed = Math.abs(step) <= HIGHEST_STEP && grounded && (state.wasGrounded || step > 0);
  state.active = true;
  state.lastY = y;
  state.wasGrounded = grounded;
  if (absorbed) state.offset = clamp(state.offset - step, -LONGEST_LAG, LONGEST_LAG);
  if (state.offset === 0) return y;
  state.offset *= Math.exp((absorbed ? -26 : -52) * clamp(dt, 0, 0.1));
  if (Math.abs(state.offset) < 0.0001) state.offset = 0;
  return y + state.offset;
}

export class LocomotionState {
  moveHold = 0;
  smoothSpeed = 0;
  gaitHold = 0;
  movingBackwards = false;
  dirPendingFrames = 0;
  runGait = false;
}
export interface LocomotionSample {
  speed: number;
  moving: boolean;
  backwards: boolean;
  running: boolean;
}

// Yards a second.
const TELEPORT_SPEED = 60;
const STANDING_SPEED = 0.4;
const RUN_START_SPEED = 4.2;
const RUN_STOP_SPEED = 3.4;
// Seconds.
const MOVE_HOLD = 0.1;
const GAIT_HOLD = 0.18;
const FRAMES_TO_REVERSE = 3;

/** Gait from a frame's displacement, with enough memory that clips don't flicker. */
export function smoothLocomotion(
  out: LocomotionSample,
  state: LocomotionState,
  dx: number,
  dz: number,
  facing: number,
  dt: number,
): void {
  const length = Math.sqrt(dx * dx + dz * dz);
  let speed = length / Math.max(dt, 0.0001);
  if (speed > TELEPORT_SPEED) speed = 0;
  const stepping = speed > STANDING_SPEED;
  state.moveHold = stepping ? MOVE_HOLD : Math.max(0, state.moveHold - dt);
  const moving = state.moveHold > 0;
  if (stepping || !moving) state.smoothSpeed += (speed - state.smoothSpeed) * Math.min(0.5, dt * 12);
  state.gaitHold -= dt;

  if (stepping) {
    const backwards = (dx * Math.sin(facing) + dz * Math.cos(facing)) / length < -0.3;
    state.dirPendingFrames = backwards === state.movingBackwards ? 0 : state.dirPendingFrames + 1;
    if (state.dirPendingFrames >= FRAMES_TO_REVERSE) {
      state.movingBackwards = backwards;
      state.dirPendingFrames = 0;
    }
  }
  if (moving) {
    const running = state.runGait ? state.smoothSpeed > RUN_STOP_SPEED : state.smoothSpeed >= RUN_START_SPEED;
    if (running !== state.runGait && state.gaitHold <= 0) {
      state.runGait = running;
      state.gaitHold = GAIT_HOLD;
    }
  } else {
    state.movingBackwards = state.runGait = false;
    state.dirPendingFrames = state.gaitHold = 0;
  }
  out.speed = state.smoothSpeed;
  out.moving = moving;
  out.backwards = state.movingBackwards;
  out.running = state.runGait;
}
