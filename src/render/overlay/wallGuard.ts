// Before a hill the camera rises. Before a castle's wall that would throw it into the sky, so there it comes closer.

import type { Vector3 } from 'three';
import { beaconLanternAt } from '../../game/content/castles/beaconStair';
import { isAmongStonework, raisedGroundAt } from '../../game/content/castles/castles';
import { followShare, lerp } from '../../game/content/shared/numbers';
import { InteriorWalls } from './interiorWalls';

// Yards.
const STEP = 0.2;
const CLEARANCE = 0.35;
/** With no more room than this behind the player, it goes up over his head. */
const CLOSEST = 3.6;
const LONGEST_BOOM = 30;
/** In a room there may be no more: the player himself then fades. */
const NEAREST_INDOORS = 1.5;
const RETURN_RATE = 3; // a second

export class WallGuard {
  /** The share of the boom that is left. */
  private share = 1;
  readonly interior = new InteriorWalls();

  /** It gives way at once, and comes back at leisure. */
  keepOut(eye: Vector3, lookAt: Vector3, dt: number): void {
    if (this.interior.enter(lookAt)) {
      this.keepInRoom(eye, lookAt, dt);
      return;
    }
    const free = isAmongStonework(lookAt.x, lookAt.z, LONGEST_BOOM) ? freeShare(eye, lookAt) : 1;
    this.share = Math.min(free, lerp(this.share, 1, followShare(RETURN_RATE, dt)));
    if (this.share > 0.999) return;
    const nearest = Math.min(CLOSEST, eye.distanceTo(lookAt));
    eye.lerpVectors(lookAt, eye, this.share);
    const back = Math.hypot(eye.x - lookAt.x, eye.z - lookAt.z);
    if (back < nearest) eye.y = Math.max(eye.y, lookAt.y + Math.sqrt(nearest ** 2 - back ** 2));
  }

  private keepInRoom(eye: Vector3, lookAt: Vector3, dt: number): void {
    const length = eye.distanceTo(lookAt);
    const free = Math.max(this.interior.freeShare(eye, lookAt), Math.min(1, NEAREST_INDOORS / length));
    this.share = Math.min(free, lerp(this.share, 1, followShare(RETURN_RATE, dt)));
    if (this.share < 0.999) eye.lerpVectors(lookAt, eye, this.share);
  }
}

function freeShare(eye: Vector3, lookAt: Vector3): number {
  const length = Math.max(STEP, eye.distanceTo(lookAt));
  for (let out = STEP; out <= length + CLEARANCE; out += STEP) {
    const share = out / length;
    const [x, z] = [lerp(lookAt.x, eye.x, share), lerp(lookAt.z, eye.z, share)];
    const stone = Math.max(raisedGroundAt(x, z), beaconLanternAt(x, z));
    // Never quite over him: it wouldn't know which way is up.
    if (stone + CLEARANCE > lerp(lookAt.y, eye.y, share)) return Math.max(0.1, out - STEP - CLEARANCE) / length;
  }
  return 1;
}
