// What makes the camera feel held by someone: a spring behind the player, a look ahead, a jolt on landing,
// and slow orbits that it drifts into and out of.
import { clamp } from '../../game/content/shared/formulas';
import { followShare, smoothstep } from '../../game/content/shared/numbers';

const TELEPORT_DISTANCE = 6; // yards

export class CameraBoom {
  x = 0;
  y = 0;
  z = 0;
  vx = 0;
  vy = 0;
  vz = 0;
  active = false;
}

const AXES = [
  ['x', 'vx', 12],
  ['y', 'vy', 9],
  ['z', 'vz', 12],
] as const;
const LONGEST_LAG = { flat: 1.1, vertical: 1.6 };
const goal = { x: 0, y: 0, z: 0 };

export function cameraFollowSpring(boom: CameraBoom, x: number, y: number, z: number, dt: number, stiffness = 1): void {
  if (!boom.active || (boom.x - x) ** 2 + (boom.y - y) ** 2 + (boom.z - z) ** 2 > TELEPORT_DISTANCE ** 2) {
    Object.assign(boom, { x, y, z, vx: 0, vy: 0, vz: 0, active: true });
    return;
  }
  goal.x = x;
  goal.y = y;
  goal.z = z;
  const step = clamp(dt, 0, 0.25);
  // The closed form of a critically damped spring: stable at any frame time.
  for (const [axis, speed, frequency] of AXES) {
    const omega = frequency * stiffness;
    const offset = boom[axis] - goal[axis];
    const push = (boom[speed] + omega * offset) * step;
    const decay = Math.exp(-omega * step);
    boom[axis] = goal[axis] + (offset + push) * decay;
    boom[speed] = (boom[speed] - omega * push) * decay;
  }
  const lag = Math.hypot(boom.x - x, boom.z - z);
  if (lag > LONGEST_LAG.flat) {
    boom.x = x + ((boom.x - x) * LONGEST_LAG.flat) / lag;
    boom.z = z + ((boom.z - z) * LONGEST_LAG.flat) / lag;
  }
  boom.y = clamp(boom.y, y - LONGEST_LAG.vertical, y + LONGEST_LAG.vertical);
}

export class CameraFeel {
  leadX = 0;
  leadZ = 0;
  /** Degrees. */
  fovOffset = 0;
  shake = 0;
  detectorActive = false;
  lastY = 0;
  lastVy = 0;
  fallFrames = 0;
}

const FALL_SPEED = 7; // yards a second

/** 0 to 1 in the frame in which a real fall ends. */
export function landingShakeDetector(feel: CameraFeel, y: number, dt: number): number {
  if (dt <= 0) return 0;
  const dy = feel.detectorActive ? y - feel.lastY : 0;
  const teleported = Math.abs(dy) > TELEPORT_DISTANCE;
  const vy = teleported ? 0 : dy / clamp(dt, 0.0001, 0.1);
  const landed = !teleported && feel.lastVy < -FALL_SPEED && vy > -1 && feel.fallFrames >= 3;
  const weight = landed ? Math.min(1, (-feel.lastVy - FALL_SPEED) / 13) : 0;
  feel.detectorActive = true;
  feel.lastY = y;
  feel.lastVy = vy;
  feel.fallFrames = vy < -FALL_SPEED ? feel.fallFrames + 1 : 0;
  return weight;
}

const LEAD_SECONDS = 0.11; // about makes up for the spring's lag

export function stepCameraFeel(
  feel: CameraFeel,
  y: number,
  vx: number,
  vz: number,
  dt: number,
  motionAllowed: boolean,
): number {
  const lead = motionAllowed ? LEAD_SECONDS : 0;
  const follow = followShare(4, dt);
  feel.leadX += (vx * lead - feel.leadX) * follow;
  feel.leadZ += (vz * lead - feel.leadZ) * follow;
  feel.fovOffset *= motionAllowed ? Math.exp(-7 * dt) : 0;
  feel.shake *= motionAllowed ? Math.exp(-9 * dt) : 0;
  const landing = landingShakeDetector(feel, y, dt);
  return motionAllowed ? landing : 0;
}

export interface CameraPose {
  yaw: number;
  pitch: number;
  dist: number;
}

const ORBITS = {
  vista: { seconds: 5.2, rampSeconds: 1.4, yawRate: 0.1, pitch: 0.22, addedDistance: 6, distanceCap: 18 },
  deathDrift: { seconds: Infinity, rampSeconds: 2.5, yawRate: 0.07, pitch: 0.85, addedDistance: 4, distanceCap: 20 },
};
const RELEASE_SECONDS = 0.6;
const FARTHEST = 55;

/** A timed orbit, blended over the player's own camera. */
export class CameraDirector {
  kind: keyof typeof ORBITS | null = null;
  t = 0;
  weight = 0;
  private releasing = false;
  private releaseT = 0;
  private releaseFrom = 0;

  start(kind: keyof typeof ORBITS): void {
    this.kind = kind;
    this.t = this.weight = 0;
    this.releasing = false;
  }

  release(): void {
    if (!this.kind || this.releasing) return;
    this.releasing = true;
    this.releaseFrom = this.weight;
    this.releaseT = 0;
  }

  /** Changes the pose in place. */
  override(pose: CameraPose, dt: number, userMoved: boolean): void {
    if (!this.kind) return;
    const orbit = ORBITS[this.kind];
    const step = clamp(dt, 0, 0.1);
    if (userMoved) this.release();
    this.t += step;
    if (this.releasing) {
      this.releaseT += step;
      this.weight = this.releaseFrom * (1 - smoothstep(0, RELEASE_SECONDS, this.releaseT));
    } else {
      this.weight = smoothstep(0, orbit.rampSeconds, Math.min(this.t, orbit.seconds - this.t));
    }
    if (this.releasing ? this.weight <= 0.001 : this.t >= orbit.seconds) {
      this.kind = null;
      this.weight = 0;
      return;
    }
    const distance = Math.min(
      Math.max(pose.dist, Math.min(pose.dist + orbit.addedDistance, orbit.distanceCap)),
      FARTHEST,
    );
    // However long one has lain there, the way back is at most half a turn.
    const turned = orbit.yawRate * this.t;
    pose.yaw += Math.atan2(Math.sin(turned), Math.cos(turned)) * this.weight;
    pose.pitch += (orbit.pitch - pose.pitch) * this.weight;
    pose.dist += (distance - pose.dist) * this.weight;
  }
}
