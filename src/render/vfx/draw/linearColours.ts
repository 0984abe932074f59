import { Color } from 'three';

const known = new Map<number, Color>();

/** A colour as the shaders take it, which costs three powers to work out. Effects have some hundred, and ask thousands of times a frame. */
export function linearColour(hex: number): Readonly<Color> {
  let colour = known.get(hex);
  if (!colour) {
    colour = new Color(hex);
    known.set(hex, colour);
  }
  return colour;
}
