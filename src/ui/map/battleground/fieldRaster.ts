// The ground of the battleground as a map shows it: its paints toned by height, with contour lines and hill shade.

import { bgFieldHeightLocal } from '../../../game/content/contests/field/ground';
import { paintIdAt } from '../../../game/content/contests/field/paint';
import { valueNoise } from '../../../game/content/shared/noise';
import { clamp, clamp01, lerp, mod } from '../../../game/content/shared/numbers';

interface GroundClass {
  colour: readonly [number, number, number];
  /** How much its tone wavers. */
  noise: number;
}

const PAVED = 1;
const classes: readonly GroundClass[] = [
  { colour: [136, 150, 84], noise: 0.24 }, // meadow
  { colour: [186, 172, 146], noise: 0.1 }, // paving
  { colour: [134, 108, 78], noise: 0.18 }, // earth
  { colour: [164, 154, 134], noise: 0.14 }, // gravel
  { colour: [158, 158, 96], noise: 0.24 }, // dry grass
  { colour: [110, 130, 76], noise: 0.24 }, // moss
];
/** By the paint's number. */
const classOf: Record<number, number> = { 200: 4, 201: 0, 206: PAVED, 211: 2, 212: 3, 216: 5, 217: PAVED };

const HIGH = [204, 192, 138] as const;
const LOW = [88, 104, 72] as const;
const RAMP = { from: -2, to: 4.5, share: 0.34 };
const CONTOUR = { spacing: 1, gain: 1.1, cap: 0.28, dark: 0.76 };
const EDGE = 0.82;
const SHADE = { gain: 0.34, from: 0.62, to: 1.32 };
const SEED = 1220;

/** `direction` -1 turns the picture by half. `originX` and `originZ` are those of its upper left corner. */
export function renderTerrainMapRaster(
  pixels: Uint8ClampedArray,
  width: number,
  height: number,
  scale: number,
  originX: number,
  originZ: number,
  direction: 1 | -1,
): void {
  let above = new Float32Array(width);
  let here = new Float32Array(width);
  const grounds = new Uint8Array(width);
  for (let row = 0, at = 0; row < height; row++) {
    const z = originZ - (direction * (row + 0.5)) / scale;
    let ground = 0;
    for (let column = 0; column < width; column++, at += 4) {
      const x = originX - (direction * (column + 0.5)) / scale;
      const level = bgFieldHeightLocal(x, z);
      here[column] = level;
      const left = column > 0 ? here[column - 1] : level;
      const over = row > 0 ? above[column] : level;
      const leftGround = ground;
      const overGround = grounds[column];
      ground = classOf[paintIdAt(x, z)] ?? 0;
      grounds[column] = ground;
      const { colour, noise } = classes[ground];
      const share = clamp01((level - RAMP.from) / (RAMP.to - RAMP.from));

      // Both halves of the field get one pattern.
      const side = z < 0 || (z === 0 && x < 0) ? -1 : 1;
      const broad = valueNoise(side * x * 0.16, side * z * 0.16, SEED) - 0.5;
      const fine = valueNoise(side * x * 0.7, side * z * 0.7, SEED + 1) - 0.5;

      let light = clamp(1 + (level - left + level - over) * SHADE.gain * scale, SHADE.from, SHADE.to);
      const steep = Math.min(Math.max(Math.abs(level - left), Math.abs(level - over)) * CONTOUR.gain, CONTOUR.cap);
      if (ground !== PAVED && steep > 0 && mod(level, CONTOUR.spacing) < steep) light *= CONTOUR.dark;
      if ((column > 0 && ground !== leftGround) || (row > 0 && ground !== overGround)) light *= EDGE;
      for (let part = 0; part < 3; part++) {
        const toned = lerp(colour[part], lerp(LOW[part], HIGH[part], share), RAMP.share);
        pixels[at + part] = toned * (1 + (broad * (part === 1 ? 0.8 : 1) + 0.6 * fine) * noise) * light;
      }
      pixels[at + 3] = 255;
    }
    [above, here] = [here, above];
  }
}
