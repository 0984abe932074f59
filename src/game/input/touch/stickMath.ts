import type { StickMove } from '../inputManager';

export interface StickOffset {
  x: number;
  y: number;
}

/** A stick between two directions asks for both, over this share of its push: eight even sectors. */
const SECTOR = Math.sin(Math.PI / 8);

/** Shortens an offset to at most `longest`. */
export function clampLength(x: number, y: number, longest = 1): StickOffset {
  const length = Math.hypot(x, y);
  const share = length > longest ? longest / length : 1;
  return { x: x * share, y: y * share };
}

/** `x` and `y` from -1 to 1, right and down. */
export function moveFromStick({ x, y }: StickOffset, deadZone: number): StickMove {
  const length = Math.hypot(x, y);
  const least = length > deadZone ? length * SECTOR : Infinity;
  return { forward: y < -least, back: y > least, strafeLeft: x < -least, strafeRight: x > least };
}

/** Small pushes turn finely, a full one fast. */
export function lookFromStick({ x, y }: StickOffset): StickOffset {
  const curve = (push: number) => Math.sign(push) * Math.abs(push) ** 1.6;
  return { x: curve(x), y: curve(y) };
}

/** Where the thumb stands to the target above the joystick, in radii of the joystick from where it went down. */
export function autorunZone({ x, y }: StickOffset): 'locked' | 'near' | 'hidden' {
  if (Math.abs(x) > 0.9) return 'hidden';
  if (y < -1.75) return 'locked';
  return y < -1.15 ? 'near' : 'hidden';
}

const PINCH_STEP = 10; // pixels
const YARDS_PER_PIXEL = 0.035;

/** What the camera's distance changes by; 0 until the fingers have moved by a step. Spread fingers bring it near. */
export function pinchZoom(before: number, now: number): number {
  const change = now - before;
  return Math.abs(change) < PINCH_STEP ? 0 : -change * YARDS_PER_PIXEL;
}
