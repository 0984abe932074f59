import { Color } from 'three';

/** The greys of a covered sky, as factors on the brightness that they replace; the share of the sun that it holds back. */
export const OVERCAST = {
  /** What the clouds take from the sun comes back from all of the sky. */
  scatter: 1.1,
  horizon: new Color(0.56, 0.65, 0.56),
  zenith: new Color(0.5, 0.59, 0.56),
  fill: new Color(1.05, 1.15, 1.1),
  dimming: 0.5,
  /** A sun that nobody sees: how much of a shadow's darkness is left, and how many times wider its edge is. */
  shadow: { darkness: 0.65, edge: 2.5 },
  start: 12,
};

const scratch = new Color();

/** Takes a share of a colour's own hue, and leaves its brightness to the grey. */
export function drain(colour: Color, grey: Color, share: number): void {
  const brightness = 0.2126 * colour.r + 0.7152 * colour.g + 0.0722 * colour.b;
  colour.lerp(scratch.copy(grey).multiplyScalar(brightness), share);
}
