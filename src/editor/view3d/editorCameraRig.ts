import type { Pos } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';

export interface CameraPose {
  pos: Pos;
  target: Pos;
}

const LIFT = 2; // yards above the orbit
const FLYING = 1.4; // of the distance, a second

/** Looks at a point of the land, and flies over it. */
export class EditorCameraRig {
  readonly minPitch = 0.08;
  readonly maxPitch = 1.45;
  readonly minDist = 6;
  readonly maxDist = 220;
  readonly target: Pos = { x: 0, y: 0, z: 0 };
  yaw = Math.PI;
  pitch = 0.62;
  dist = 70;
  private readonly poseOut: CameraPose = { pos: { x: 0, y: 0, z: 0 }, target: { x: 0, y: 0, z: 0 } };

  /** The next call overwrites the answer. */
  pose(): CameraPose {
    const { target, yaw, pitch, dist, poseOut } = this;
    const flat = Math.cos(pitch) * dist;
    poseOut.pos.x = target.x - Math.sin(yaw) * flat;
    poseOut.pos.y = target.y + Math.sin(pitch) * dist + LIFT;
    poseOut.pos.z = target.z - Math.cos(yaw) * flat;
    Object.assign(poseOut.target, target);
    return poseOut;
  }

  orbit(dx: number, dy: number): void {
    this.yaw -= dx * 0.005;
    this.pitch = clamp(this.pitch + dy * 0.005, this.minPitch, this.maxPitch);
  }

  zoom(delta: number): void {
    this.dist = clamp(this.dist * Math.exp(delta * 0.001), this.minDist, this.maxDist);
  }

  pan(dx: number, dy: number): void {
    this.move(dy, -dx, this.dist * 0.0016);
  }

  fly(forward: number, right: number, up: number, dt: number): void {
    const share = this.dist * dt * FLYING;
    this.move(forward, right, share);
    this.target.y += up * share;
  }

  private move(forward: number, right: number, share: number): void {
    const { yaw, target } = this;
    // Seen from above, right is to the west of forward.
    target.x += (forward * Math.sin(yaw) - right * Math.cos(yaw)) * share;
    target.z += (forward * Math.cos(yaw) + right * Math.sin(yaw)) * share;
  }
}
