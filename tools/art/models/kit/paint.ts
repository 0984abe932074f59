// The paint sheet: 16 swatches in one small picture. Down a swatch runs the shade from lit to occluded,
// across it up to four colours, so that a coat fades from saddle to belly without a seam.
import { createCanvas } from '@napi-rs/canvas';
import { clamp01, lerp } from '../../../../src/game/content/shared/numbers';
import { along, between, type Vec } from './maths';

export interface Swatch {
  colors: number[];
  /** Lightness at the bottom and at the top, as shares of the colour's own. */
  dark?: number;
  light?: number;
  /** How far shadows turn toward blue (degrees) and gain saturation. */
  cool?: number;
  deepen?: number;
  /** Shines by itself, in a mesh of its own. */
  glows?: boolean;
}
export type Palette = Record<string, Swatch>;

const SIZE = 256;
const CELL = 64;
const [LEFT, WIDTH, TOP, HEIGHT] = [2, 60, 4, 56]; // the used part of a swatch: its rim keeps the neighbours out
const OWN_SHADE = 0.7; // where on the ramp the colour itself lies

export const channels = (color: number) => [color >> 16, (color >> 8) & 255, color & 255].map((v) => v / 255);

function toHsl([r, g, b]: Vec): Vec {
  const high = Math.max(r, g, b);
  const low = Math.min(r, g, b);
  const light = (high + low) / 2;
  const span = high - low;
  if (!span) return [0, 0, light];
  const sixth = high === r ? ((g - b) / span + 6) % 6 : high === g ? (b - r) / span + 2 : (r - g) / span + 4;
  return [sixth * 60, span / (1 - Math.abs(2 * light - 1)), light];
}

function fromHsl(hue: number, saturation: number, light: number): Vec {
  const reach = clamp01(saturation) * Math.min(light, 1 - light);
  return [0, 8, 4].map((n) => {
    const k = (n + hue / 30) % 12;
    return light - reach * Math.max(-1, Math.min(k - 3, 9 - k, 1));
  });
}

function hueToward(hue: number, goal: number, by: number): number {
  const way = ((goal - hue + 540) % 360) - 180;
  return (hue + Math.sign(way) * Math.min(Math.abs(way), by) + 360) % 360;
}

const packed = (color: Vec) => color.reduce((sum, v) => sum * 256 + Math.round(clamp01(v) * 255), 0);

/** Deep, plain and worn: the three tones of one dye. */
export function dye(color: number, more: Partial<Swatch> = {}): Swatch {
  const [h, s, l] = toHsl(channels(color));
  const deep = fromHsl(hueToward(h, 250, 4), s, l * 0.84);
  const worn = fromHsl(hueToward(h, 50, 4), s, lerp(l, 0.95, 0.13));
  return {
    colors: [packed(deep), color, packed(worn)],
    dark: lerp(0.38, 0.55, clamp01(l * 2 - 1)),
    deepen: l > 0.7 ? -0.7 : 0.1,
    cool: 8,
    ...more,
  };
}

export const glow = (color: number): Swatch => ({ colors: [color], dark: 0.8, glows: true });

/** Below its own shade a colour turns darker and cooler, above it lighter and warmer. */
function shaded([h, s, l]: Vec, shade: number, { dark = 0.42, light = 1.18, cool = 14, deepen = 0.12 }: Swatch): Vec {
  if (shade < OWN_SHADE) {
    const k = 1 - shade / OWN_SHADE;
    return fromHsl(hueToward(h, 250, cool * k), s * (1 + deepen * k), l * lerp(1, dark, k));
  }
  const k = (shade - OWN_SHADE) / (1 - OWN_SHADE);
  return fromHsl(hueToward(h, 50, (cool / 2) * k), s * (1 - 0.06 * k), Math.min(0.99, l * lerp(1, light, k)));
}

/** Place in the picture for swatch number n, `tone` across and `shade` up, both 0 to 1. */
export const paintUv = (n: number, tone: number, shade: number) => [
  (CELL * (n % 4) + LEFT + WIDTH * clamp01(tone)) / SIZE,
  (CELL * (n >> 2) + TOP + HEIGHT * (1 - clamp01(shade))) / SIZE,
];

export function paintSheet(swatches: Swatch[], format: 'png' | 'webp' = 'png'): Uint8Array {
  if (swatches.length > 16) throw new Error(`${swatches.length} swatches don't fit on one sheet`);
  const canvas = createCanvas(SIZE, SIZE);
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(SIZE, SIZE);
  image.data.fill(255);
  swatches.forEach((swatch, n) => {
    const stops = swatch.colors.map(channels);
    for (let x = 0; x < CELL; x++) {
      const tone = clamp01((x + 0.5 - LEFT) / WIDTH);
      const color = toHsl(
        stops.length > 2
          ? along(stops, tone).map((v) => clamp01(v))
          : between(stops[0], stops.at(-1) ?? stops[0], tone),
      );
      for (let y = 0; y < CELL; y++) {
        const rgb = shaded(color, clamp01(1 - (y + 0.5 - TOP) / HEIGHT), swatch);
        image.data.set(
          rgb.map((v) => v * 255),
          ((CELL * (n >> 2) + y) * SIZE + CELL * (n % 4) + x) * 4,
        );
      }
    }
  });
  pen.putImageData(image, 0, 0);
  return format === 'png' ? canvas.encodeSync('png') : canvas.encodeSync('webp', 100);
}
