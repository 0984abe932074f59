/** What a body is doing this frame, as the renderer reads it from the world. */
export interface CharacterMotionState {
  dead: boolean;
  airborne: boolean;
  casting: boolean;
  castingAbility: string | null;
  spinning: boolean;
  swimming: boolean;
  /** Swimming below the surface. */
  submerged: boolean;
  wading: boolean;
  sitting: boolean;
  mounted: boolean;
  /** Radians; above 0 the swimmer dives. */
  swimPitch: number;
  /** How far it has pulled itself up onto a ledge, 0 to 1; null when it doesn't climb. */
  climb: number | null;
  moving: boolean;
  running: boolean;
  /** Yards a second, in the world. */
  speed: number;
  backwards: boolean;
  /** Backs away by playing the forward gait in reverse, even if there is a clip for it. */
  reverseBackpedal: boolean;
}

/** Standing still. */
export function createMotionState(): CharacterMotionState {
  return {
    dead: false,
    airborne: false,
    casting: false,
    castingAbility: null,
    spinning: false,
    swimming: false,
    submerged: false,
    wading: false,
    sitting: false,
    mounted: false,
    swimPitch: 0,
    climb: null,
    moving: false,
    running: false,
    speed: 0,
    backwards: false,
    reverseBackpedal: false,
  };
}
