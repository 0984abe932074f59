// Keeps hills out of the picture: the lens looks over a crest behind the player, and comes closer before a cliff.

import type { Vector3 } from 'three';
import { clamp, followShare, lerp } from '../../game/content/shared/numbers';
import { landHeight } from '../../game/content/terrain/height';

// Yards.
const STEP = 0.75;
const MOST_STEPS = 24;
/** Below the point that is looked at: what hides the player from there down may. */
const WAIST = 0.9;
const OVER_CREST = 0.3;
/** A lens that skims a slope sees little else. For each yard that the ground rises behind him it stands so much higher. */
const OVER_SLOPE = { share: 0.2, most: 2 };
/** Beside the lens too: a slope there would hide half of the view. */
const BESIDE = 2.2;
const CLOSEST = 3.6;
/** Rise over run. Rather than look down more steeply than this, it comes closer. */
const STEEPEST = 1.2;
/** Of the way, a second. Until it is near enough it rises, so that nothing jerks. */
const YIELD_RATE = 9;
const RETURN_RATE = 3;

export class GroundGuard {
  /** The share of the boom that is left. */
  private share = 1;
  /** Yards that the lens stands higher than the boom would have it. */
  private lift = 0;
  /** By step: rise over run, from the player's waist, of a sight line over the ground there. */
  private readonly rises = new Float64Array(MOST_STEPS + 1);

  keepOver(eye: Vector3, lookAt: Vector3, dt: number, seed: number): void {
    const length = eye.distanceTo(lookAt);
    const away = Math.hypot(eye.x - lookAt.x, eye.z - lookAt.z);
    const waist = lookAt.y - WAIST;
    const steps = clamp(Math.ceil(away / STEP), 1, MOST_STEPS);
    const steepest = Math.max(STEEPEST, (eye.y - waist) / Math.max(away, 0.01));
    const sideX = (BESIDE * (eye.z - lookAt.z)) / Math.max(away, 0.01);
    const sideZ = (-BESIDE * (eye.x - lookAt.x)) / Math.max(away, 0.01);
    let free = 1;
    let before = 0;
    for (let step = 1; step <= steps; step++) {
      const share = step / steps;
      const wide = Math.sqrt(share);
      const x = lerp(lookAt.x, eye.x, share);
      const z = lerp(lookAt.z, eye.z, share);
      const beside = Math.max(
        landHeight(x + wide * sideX, z + wide * sideZ, seed),
        landHeight(x - wide * sideX, z - wide * sideZ, seed),
      );
      const run = Math.max(share * away, 0.01);
      const rise = (landHeight(x, z, seed) + OVER_CREST - waist) / run;
      // For what is only beside the way it never looks down too steeply.
      this.rises[step] = Math.max(rise, Math.min((beside + OVER_CREST - waist) / run, STEEPEST));
      if (free === 1 && rise > steepest) free = (step - (step > 1 ? (rise - steepest) / (rise - before) : 0)) / steps;
      before = rise;
    }
    this.share = lerp(this.share, free, followShare(free < this.share ? YIELD_RATE : RETURN_RATE, dt));
    if (this.share < 0.999) eye.lerpVectors(lookAt, eye, this.share);
    const back = this.share * away;
    const unlifted = eye.y;
    eye.y = Math.max(eye.y, waist + this.riseAt(this.share * steps) * back);
    const ground = landHeight(eye.x, eye.z, seed);
    eye.y = Math.max(eye.y, ground + clamp(OVER_SLOPE.share * (ground - waist), 0, OVER_SLOPE.most));
    const nearest = Math.min(CLOSEST, length);
    if (back < nearest) eye.y = Math.max(eye.y, lookAt.y + Math.sqrt(nearest ** 2 - back ** 2) * (1 - this.share));
    this.lift = lerp(this.lift, eye.y - unlifted, followShare(YIELD_RATE, dt));
    eye.y = unlifted + this.lift;
    const now = eye.distanceTo(lookAt);
    if (now > length) eye.lerpVectors(lookAt, eye, length / now);
  }

  /** The steepest as far as that, between two steps as well. */
  private riseAt(steps: number): number {
    const whole = Math.max(1, Math.floor(steps));
    let most = this.rises[1];
    for (let step = 2; step <= whole; step++) most = Math.max(most, this.rises[step]);
    if (steps <= whole) return most;
    return Math.max(most, lerp(this.rises[whole], this.rises[whole + 1], steps - whole));
  }
}
