// What a solid is made of. All are drawn by one program, which these few numbers steer.
import { Color } from 'three';

/** Colour and cover; glow and gloss; how far it is lit, shines at its outline, and thins out there. */
export type Paint = Float32Array;

interface Traits {
  cover: number;
  glow?: Color;
  gloss?: number;
  lit?: number;
  rim?: number;
  soft?: number;
}

const tone = (colour: number, gain: number) => new Color(colour).multiplyScalar(gain);

function mixPaint(colour: Color, { cover, glow = new Color(0), gloss = 0, lit = 0, rim = 0, soft = 0 }: Traits): Paint {
  return Float32Array.of(...colour.toArray(), cover, ...glow.toArray(), gloss, lit, rim, soft);
}

/** Shines by itself. */
export const light = (colour: number, gain = 1.1): Paint => mixPaint(tone(colour, gain), { cover: 0.8 });

/** Likewise, but has no outline: flames, veils, coronas. */
export const haze = (colour: number, gain = 1.1, cover = 0.7): Paint =>
  mixPaint(tone(colour, gain), { cover, soft: 1 });

/** Likewise, but is nearly all outline: domes and shells. */
export const bubble = (colour: number, gain = 1.1, rim = 4): Paint =>
  mixPaint(tone(colour, gain), { cover: 0.75, rim });

/** Takes the light of the day, and may glow from within. */
export const matter = (colour: number, glow = 0, glowGain = 0, gloss = 0): Paint =>
  mixPaint(tone(colour, 1), { cover: 1, lit: 1, glow: tone(glow, glowGain), gloss });

/** Matter that gleams, and is densest where one looks along it. */
export const glass = (colour: number, glow: number, glowGain: number): Paint =>
  mixPaint(tone(colour, 1), { cover: 1, lit: 1, glow: tone(glow, glowGain), gloss: 1, rim: 1.1 });
