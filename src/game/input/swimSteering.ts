import type { MoveInput } from '../content/shared/moveInput';
import { clamp } from '../content/shared/numbers';

// Camera pitches in radians; more is looking further down.
const DIVE_PITCH = 0.62;
const DIVE_HYSTERESIS = 0.12;
const FULL_DIVE_PITCH = 1.1;
const SURFACE_PITCH = 0;
const SURFACE_LATCH_PITCH = 0.1;
const FULL_SURFACE_PITCH = -0.35;
const LEAST_STEER = 0.25;

const ramp = (pitch: number, from: number, to: number): number => clamp((pitch - from) / (to - from), LEAST_STEER, 1);

/** A swimmer goes where he looks. Both states latch, so that a hand near a threshold doesn't flutter. */
export class SwimSteering {
  private lookingDown = false;
  private lookingUp = false;

  steer(out: MoveInput, pitch: number, moving: boolean, diveAsked: boolean): void {
    this.lookingDown = pitch >= DIVE_PITCH - (this.lookingDown ? DIVE_HYSTERESIS : 0);
    this.lookingUp = pitch <= (this.lookingUp ? SURFACE_LATCH_PITCH : SURFACE_PITCH);
    out.dive = diveAsked || (moving && this.lookingDown);
    out.surface = moving && this.lookingUp;
    if (diveAsked) out.swimSteer = 1;
    else if (out.dive) out.swimSteer = ramp(pitch, DIVE_PITCH, FULL_DIVE_PITCH);
    else out.swimSteer = out.surface ? ramp(pitch, SURFACE_PITCH, FULL_SURFACE_PITCH) : undefined;
  }
}
