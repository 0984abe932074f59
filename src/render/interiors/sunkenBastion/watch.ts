// The garrison, which stands outside in the water and is still on watch. Only its outlines are ever seen: before the light
// of the lake, and as shadows on the floor.

import { DataTexture, LinearFilter, RGFormat, type Texture } from 'three';
import { clamp01 } from '../../../game/content/shared/numbers';
import { cachedForProfile } from '../../dressing/propAssets';

type Spot = readonly [x: number, y: number];
/** A limb: round at both ends, which need not be equally thick. */
type Limb = readonly [from: Spot, to: Spot, thick: number, end?: number];

interface Figure {
  limbs: readonly Limb[];
  lamps: readonly Spot[];
}

/** Yards that a figure takes up with his weapon, and texels. */
const WIDE = 2.4;
const TALL = 3.7;
const CELL = { width: 96, height: 148 };
/** Yards beside an outline that the texture tells apart. */
const SOFT = 0.4;

const MAN: readonly Limb[] = [
  [[-0.2, 0.1], [-0.21, 1], 0.15],
  [[0.22, 0.1], [0.2, 1], 0.15],
  [[0, 0.78], [0, 1.5], 0.42, 0.32],
  [[-0.34, 1.6], [0.34, 1.6], 0.18],
  [[0, 1.98], [0, 2.02], 0.18],
];
/** Iron, with a brim. */
const HAT: readonly Limb[] = [
  [[-0.34, 2.1], [0.34, 2.1], 0.045],
  [[0, 2.12], [0, 2.28], 0.2, 0.08],
];
const EYES: readonly Spot[] = [
  [-0.08, 1.97],
  [0.08, 1.97],
];

const figures: readonly Figure[] = [
  {
    limbs: [
      ...MAN,
      ...HAT,
      [[0.34, 1.58], [0.66, 1.3], 0.11],
      [[0.68, 0], [0.68, 3.2], 0.045],
      [[0.68, 3.1], [0.68, 3.55], 0.12, 0.02],
      [[-0.46, 1.35], [-0.46, 0.62], 0.36, 0.06],
    ],
    lamps: EYES,
  },
  {
    // With a lamp that burns under water.
    limbs: [
      ...MAN,
      ...HAT,
      [[0.34, 1.6], [0.8, 1.8], 0.1],
      [[0.82, 1.8], [0.82, 1.5], 0.03],
      [[0.82, 1.45], [0.82, 1.25], 0.13],
      [[-0.34, 1.58], [-0.6, 1.1], 0.11],
      [[-0.62, 0], [-0.62, 2.5], 0.045],
      [[-0.62, 2.35], [-0.9, 2.6], 0.16, 0.03],
    ],
    lamps: [...EYES, [0.82, 1.34]],
  },
  {
    // The colours, or what hangs from their pole.
    limbs: [
      ...MAN,
      ...HAT,
      [[0.34, 1.58], [0.5, 1.25], 0.11],
      [[0.52, 0], [0.52, 3.55], 0.045],
      [[0.46, 3.2], [-0.3, 3.05], 0.25, 0.15],
      [[-0.3, 3.05], [-0.85, 2.78], 0.14, 0.03],
      [[0.3, 2.9], [0.05, 2.6], 0.13, 0.02],
    ],
    lamps: EYES,
  },
  {
    // Leans on his sword, his head bowed and bare.
    limbs: [
      ...MAN,
      [[0.06, 1.94], [0.1, 1.96], 0.19],
      [[0, 1.2], [0, 0], 0.07],
      [[-0.22, 1.06], [0.22, 1.06], 0.045],
      [[-0.36, 1.56], [-0.04, 1.2], 0.11],
      [[0.36, 1.56], [0.04, 1.2], 0.11],
      [[-0.1, 1.5], [-0.3, 0.3], 0.3, 0.42],
    ],
    lamps: [],
  },
];

/** How far a point is outside it; below 0 within. */
function beside(x: number, y: number, [[ax, ay], [bx, by], thick, end = thick]: Limb): number {
  const [dx, dy] = [bx - ax, by - ay];
  const share = clamp01(((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy));
  return Math.hypot(x - ax - dx * share, y - ay - dy * share) - (thick + (end - thick) * share);
}

/** Red is how far within an outline a point lies, half of it on the line itself; green what shines there. */
export const watchTexture = (): Texture =>
  cachedForProfile('interior:watch', () => {
    const { width, height } = CELL;
    const texels = new Uint8Array(2 * width * height * figures.length);
    for (const [k, { limbs, lamps }] of figures.entries())
      for (let row = 0; row < height; row++)
        for (let column = 0; column < width; column++) {
          const [x, y] = [((column + 0.5) / width - 0.5) * WIDE, ((row + 0.5) / height) * TALL];
          const at = 2 * ((row * figures.length + k) * width + column);
          let out = SOFT;
          for (const limb of limbs) out = Math.min(out, beside(x, y, limb));
          texels[at] = 255 * clamp01(0.5 - out / (2 * SOFT));
          texels[at + 1] =
            255 * lamps.reduce((sum, [lx, ly]) => Math.max(sum, 1 - Math.hypot(x - lx, y - ly) / 0.2), 0);
        }
    const texture = new DataTexture(texels, width * figures.length, height, RGFormat);
    return Object.assign(texture, { magFilter: LinearFilter, minFilter: LinearFilter, needsUpdate: true });
  });

/**
 * `rank(place, row, step, soft)` answers who stands there, in a row of men some yards apart: how much of one covers the
 * point, and what shines on him. The place is along the row and above its ground.
 */
export const watchShader = /* glsl */ `
  uniform sampler2D uWatch;
  float luckOf(float n) { return fract(sin(n * 12.9898) * 43758.5453); }
  vec2 rank(vec2 place, float row, float step, float soft) {
    float man = floor(place.x / step), luck = luckOf(man + 31.7 * row);
    if (luck < 0.22) return vec2(0.0);
    float size = 1.0 + 0.22 * luckOf(7.0 * luck);
    vec2 from = vec2(place.x - (man + 0.5) * step - 0.5 * (step - ${WIDE}) * (2.0 * luckOf(3.0 * luck) - 1.0), place.y) / size;
    from.x += 0.025 * from.y * sin(0.6 * uTime + 40.0 * luck);
    vec2 cell = from / vec2(${WIDE}, ${TALL}) + vec2(0.5, 0.0);
    if (cell.x < 0.01 || cell.x > 0.99 || cell.y < 0.0 || cell.y > 0.99) return vec2(0.0);
    vec2 seen = textureLod(uWatch, vec2((floor(${figures.length}.0 * luckOf(11.0 * luck)) + cell.x) / ${figures.length}.0, cell.y), 0.0).rg;
    return vec2(smoothstep(0.5 - soft, 0.5 + soft, seen.r), seen.g);
  }`;
