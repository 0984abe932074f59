// The wind in a film of a scene: it moves leaves and blades after they are painted, so that each stroke keeps its shape.

import { clamp, FULL_TURN, lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { softBlur } from './fields';
import type { Lit } from './lighting';
import { HEIGHT, type Stage, WIDTH } from './stage';

/** What a pixel shows may be blown about, be the ground of such things, or hold them where they touch it. */
export const [LOOSE, GROUND, FIRM] = [1, 0, -1];

const FARTHEST_ASIDE = 3.5; // pixels
/** Leaves of which a yard is so many pixels long move two thirds as far. */
const NEAR = 60;
/** What is farther away moves so little that nothing need hold it. */
const HOLDS_WITHIN = 60; // yards

/** One long wave and a short one run with the wind. */
const wave = (x: number, y: number, moment: number): number =>
  Math.sin(FULL_TURN * (5 * moment - x / 620 - y / 410)) +
  0.4 * Math.sin(FULL_TURN * (13 * moment - x / 150 + y / 190));

export function blown({ view, moment }: Stage, { nearness, hold }: Lit, paint: Float32Array): Float32Array {
  if (!moment) return paint;
  const freedom = nearness.map((near, pixel) =>
    hold[pixel] === LOOSE ? FARTHEST_ASIDE * (1 - Math.exp((-near * view.focal) / NEAR)) : 0,
  );
  const grip = nearness.map((near, pixel) => (hold[pixel] === FIRM && near > 1 / HOLDS_WITHIN ? 1 : 0));
  const [free, held] = [softBlur(freedom, WIDTH, 1, 7), softBlur(grip, WIDTH, 1, 5)];
  const moved = paint.slice();
  for (let pixel = 0; pixel < free.length; pixel++) {
    const reach = free[pixel] * smoothstep(0.5, 0, held[pixel]);
    if (reach < 0.04) continue;
    const [x, y] = [pixel % WIDTH, Math.floor(pixel / WIDTH)];
    const aside = reach * (wave(x, y, moment) - wave(x, y, 0));
    const fromX = clamp(x - aside, 0, WIDTH - 2);
    const fromY = clamp(y - aside / 4, 0, HEIGHT - 2);
    const [column, row] = [Math.floor(fromX), Math.floor(fromY)];
    const upper = (row * WIDTH + column) * 3;
    const lower = upper + WIDTH * 3;
    for (let part = 0; part < 3; part++) {
      moved[pixel * 3 + part] = lerp(
        lerp(paint[upper + part], paint[upper + 3 + part], fromX - column),
        lerp(paint[lower + part], paint[lower + 3 + part], fromX - column),
        fromY - row,
      );
    }
  }
  return moved;
}
