// The light that spells throw on fighters and ground. It falls on a body from behind, and so draws its rim; and spells
// that meet at one spot share what light it bears.
import { type Camera, Vector3 } from 'three';
import type { Pos } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import type { FlashLightPool } from '../look/flashLightPool';

/** What one great spell throws by itself. */
const BRIGHTEST = 18;
/** Weaker ones would only take a lamp from others. */
const FAINTEST = 0.4;
const SPOT = 3; // yards
/** Yards from what is struck, away from the eye. Light inside a body leaves but a glowing lump of it. */
const BEHIND = 1.2;
/** The pool lifts a flash by so much more, for it expects a point on the ground. */
const DROP = 0.3; // yards

const lamp = new Vector3();
const away = new Vector3();

export function throwLight(
  pool: FlashLightPool,
  eye: Camera,
  at: Pos,
  school: string,
  intensity: number,
  seconds: number,
  range?: number,
): void {
  lamp.copy(at).y -= DROP;
  away.subVectors(lamp, eye.position).setY(0).setLength(BEHIND);
  lamp.add(away);
  const room = Math.max(BRIGHTEST, intensity) - pool.shineNear(lamp, SPOT);
  const peak = clamp(room, 0, intensity);
  if (peak > FAINTEST) pool.pulse(lamp, school, peak, seconds, range);
}
