// The cloud sheet of the whole sky, zenith at the top row, horizon in the middle. Red: light on the cloud, green: cover.

import type { Canvas } from '@napi-rs/canvas';
import { latticeHash, valueNoise } from '../../../../src/game/content/shared/noise';
import { clamp01, FULL_TURN, mod, smoothstep } from '../../../../src/game/content/shared/numbers';
import { dice, pictureOf, strokeMap } from '../brush';

const WIDTH = 2048;
const HEIGHT = WIDTH / 2;
const DEGREE = WIDTH / 360; // pixels

/** A ring of clouds. Sizes are degrees; they get smaller and flatter toward the horizon. */
export interface CloudBand {
  /**
   * Degrees from the horizon up to the flat base, before each cloud's own factor of about 0.85 to
   * 1.25.
   */
  above: number;
  clouds: number;
  length: number;
  height: number;
}

/** Round bumps: 1 in the middle of a bump, 0 between them. */
function bumps(x: number, y: number, seed: number): number {
  // Starting at 1 caps the squared distance, so a spot far from every point gives exactly 0. With
  // one point to a cell, the nine cells around are enough: one farther off is at least 1 away.
  let nearest = 1;
  for (let j = Math.floor(y) - 1; j <= Math.floor(y) + 1; j++) {
    for (let i = Math.floor(x) - 1; i <= Math.floor(x) + 1; i++) {
      const [dx, dy] = [i + latticeHash(i, j, seed) - x, j + latticeHash(i, j, seed + 7) - y];
      nearest = Math.min(nearest, dx * dx + dy * dy);
    }
  }
  return 1 - nearest;
}
/**
 * The weights add up to 1, so the sum keeps the 0 to 1 range of bumps.
 */
const billow = (x: number, y: number, seed: number) =>
  0.58 * bumps(x, y, seed) + 0.28 * bumps(x * 2.1, y * 2.1, seed + 3) + 0.14 * bumps(x * 4.3, y * 4.3, seed + 5);

export function cloudSheet(bands: readonly CloudBand[]): Canvas {
  // Clouds and strokes share this one stream, so an extra draw in a cloud changes all that
  // follows.
  const random = dice(5);
  const cover = new Float32Array(WIDTH * HEIGHT);
  const light = new Float32Array(WIDTH * HEIGHT);

  const addCloud = (band: CloudBand, k: number) => {
    const above = band.above * (0.85 + 0.4 * random());
    const middle = ((k + 0.15 + 0.7 * random()) / band.clouds) * WIDTH;
    const base = HEIGHT / 2 - above * DEGREE;
    // At 60 degrees up this is 2: the cloud is drawn twice as long, and its bumps are widened to
    // match.
    const wide = 1 / Math.cos((above * Math.PI) / 180); // the sheet is stretched toward the zenith
    const halfLength = (band.length * DEGREE * (0.45 + 0.75 * random()) * wide) / 2;
    const height = band.height * DEGREE * (0.55 + 0.6 * random());
    const seed = k * 17 + band.above;
    for (let y = Math.floor(base - height * 1.5); y < base + height * 0.25; y++) {
      for (let x = Math.floor(middle - halfLength * 1.2); x < middle + halfLength * 1.2; x++) {
        const u = (x - middle) / halfLength; // -1 to 1 along the cloud
        const v = (base - y) / height; // 0 at the flat base, 1 at the top
        const [bumpX, bumpY] = [(x - middle) / (height * 0.42) / wide, (y - base) / (height * 0.42)];
        const shake = (valueNoise(bumpX * 0.6, bumpY * 0.6, seed + 50) - 0.5) * 0.8;
        const bump = billow(bumpX + shake, bumpY + shake, seed);
        const outline = Math.max(0, 1 - u * u) ** 0.8 * (0.35 + 0.8 * valueNoise(u * 2.2 + 9, k * 3.3, seed + 1));
        // Positive within the cloud. With outline 0.75 and bump 0.62, v = 0.5 gives 0.86 - 0.51 -
        // 0.1 = 0.25, well inside, and v = 1 gives -0.26, outside. Below the base the factor 4
        // cuts it off quickly.
        const inside = outline * 1.15 + (bump - 0.62) * 0.75 - Math.max(0, v) * 1.02 - Math.max(0, -v) * 4 - 0.1;
        const share =
          smoothstep(0, 0.13, inside) * smoothstep(-0.2, 0.03, v + (valueNoise(x / 40, 3, seed) - 0.5) * 0.12);
        if (inside <= 0 || share <= 0.01) continue;
        // Positive where the bump falls away to the right and downward, so those flanks brighten
        // and the opposite ones darken.
        const towardLight = bump - billow(bumpX + shake + 0.16, bumpY + shake + 0.22, seed);
        const shine = clamp01(
          0.4 +
            0.42 * clamp01(v * 1.15) +
            1.5 * towardLight +
            0.22 * (bump - 0.6) +
            0.16 * smoothstep(0.35, 0.02, inside),
        );
        const pixel = y * WIDTH + mod(x, WIDTH);
        // Light builds up from 0 and so holds shine times cover. Two layers of share 0.5 and shine
        // 1 leave 0.75 in both fields, and the division after the loop brings back 1.
        light[pixel] = light[pixel] * (1 - share) + shine * share;
        cover[pixel] += share * (1 - cover[pixel]);
      }
    }
  };
  for (const band of bands) for (let k = 0; k < band.clouds; k++) addCloud(band, k);
  for (let pixel = 0; pixel < cover.length; pixel++)
    if (cover[pixel] > 0.003) light[pixel] = clamp01(light[pixel] / Math.max(cover[pixel], 0.02));
  // Comes after the division, because it reads light as plain brightness, no longer weighted by
  // cover.
  addStreaks(cover, light);

  const changes = (limit: number) => (x: number, y: number) => {
    // small strokes only where there is something to draw
    const pixel = y * WIDTH + x;
    const above = Math.max(0, pixel - 6 * WIDTH);
    const aside = Math.min(cover.length - 1, pixel + 6);
    return (
      Math.abs(cover[pixel] - cover[above]) +
        Math.abs(light[pixel] - light[above]) * cover[pixel] +
        Math.abs(cover[pixel] - cover[aside]) >=
      limit
    );
  };
  const under = strokeMap({
    width: WIDTH,
    height: HEIGHT,
    paintedHeight: HEIGHT * 0.52,
    random,
    passes: [
      [60000, 40, 3.2],
      [90000, 22, 3, changes(0.1)],
      [120000, 12, 2.6, changes(0.16)],
    ],
    angle: (x, y) => (valueNoise(x / 120, y / 120, 7) - 0.5) * 2.2,
    // The factor is 1 at the horizon and 2 at 60 degrees; the floor of 0.25 holds it at 4 near the
    // zenith, where the cosine reaches 0.
    stretch: (y) => 1 / Math.max(0.25, Math.cos(((HEIGHT / 2 - y) / HEIGHT) * Math.PI)),
  });
  return pictureOf(WIDTH, HEIGHT, (pixel) => {
    const from = under[pixel];
    // A stroke may start from a pixel without any light; the pixel's own value then stands in,
    // lest a dark fleck appear. A fifth of the own cover keeps some of the fine edge.
    return [(light[from] || light[pixel]) * 255, (cover[pixel] * 0.2 + cover[from] * 0.8) * 255, 0];
  });
}

/** Thin high cloud above 12 degrees, around the whole sky without a seam. */
function addStreaks(cover: Float32Array, light: Float32Array): void {
  for (let pixel = 0; pixel < cover.length / 2; pixel++) {
    const y = Math.floor(pixel / WIDTH);
    const above = (HEIGHT / 2 - y) / DEGREE;
    const angle = ((pixel % WIDTH) / WIDTH) * FULL_TURN;
    // Noise is read along a circle, so the last column meets the first without a jump.
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    const streak =
      valueNoise(c * 5 + y * 0.02, s * 5 + y * 0.09, 91) * 0.6 +
      valueNoise(c * 13 + y * 0.05, s * 13 + y * 0.2, 92) * 0.4;
    const share = 0.32 * smoothstep(0.56, 0.8, streak) * smoothstep(12, 30, above) * smoothstep(88, 60, above);
    if (share <= cover[pixel]) continue;
    // A mean weighted by cover: light 0.5 at cover 0.1, raised to share 0.3, becomes (0.05 + 0.19)
    // / 0.3 = 0.8. The test above also keeps share over 0 here.
    light[pixel] = (light[pixel] * cover[pixel] + 0.95 * (share - cover[pixel])) / share;
    cover[pixel] = share;
  }
}
