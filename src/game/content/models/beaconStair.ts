// The stair that winds round the Old Beacon, as feet, bodies and the model all know it. It rises by turning: its places
// are angles in radians, counted from its first step the way a bearing grows.

import { FULL_TURN, lerp, mod } from '../shared/numbers';

export const BEACON_STAIR = {
  x: 497,
  z: 303,
  /** The headland is levelled to this height around it. */
  ground: 8.2,
  /** The drum that it winds round, with a gallery on top. */
  coreRadius: 4.5,
  coreHeight: 12,
  /** The bearing of its first step, beside the door where the road arrives. */
  startAngle: 0.45,
  flight1End: 1.75,
  /** It looks over the sea, and the second one over the land. */
  balcony1End: 2.45,
  flight2End: 4.05,
  balcony2End: 4.75,
  stairOut: 7.2,
  /** So wide that the camera has room behind who looks out. */
  balconyOut: 9.4,
} as const;

export const BEACON_PARAPET = { height: 1.3, thickness: 0.35 };
/** The tower goes on above the gallery. */
export const BEACON_LANTERN = { radius: 2.1, top: 26.8 };

const { startAngle, flight1End, balcony1End, flight2End, balcony2End, coreHeight, stairOut, balconyOut } = BEACON_STAIR;
const BALCONY_1 = (coreHeight * flight1End) / (flight1End + flight2End - balcony1End);

/** How far round the stair a bearing lies. */
export const stairTurnOf = (bearing: number): number => mod(bearing - startAngle, FULL_TURN);

/** Both flights are equally steep. */
export function stairHeightAt(turn: number): number {
  if (turn <= flight1End) return (BALCONY_1 * turn) / flight1End;
  if (turn <= balcony1End) return BALCONY_1;
  return lerp(BALCONY_1, coreHeight, Math.min(1, (turn - balcony1End) / (flight2End - balcony1End)));
}

/** Its outer edge; 0 where there is none. */
export function stairReachAt(turn: number): number {
  if (turn > balcony2End) return 0;
  return (turn > flight1End && turn <= balcony1End) || turn > flight2End ? balconyOut : stairOut;
}
