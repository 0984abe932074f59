// A cliff of overlapping ledges. Computed as a plain field of tone, then painted over: see strokeMap.

import { latticeHash } from '../../../../src/game/content/shared/noise';
import { clamp01, FULL_TURN, mod, smoothstep } from '../../../../src/game/content/shared/numbers';
import { dice, mix, pictureOf, rgb, strokeMap } from '../brush';
import type { Tile } from './groundTiles';

const SIDE = 1024;
const [dark, middle, bright, moss] = [0x3e3f4a, 0x85827b, 0xc9c1ae, 0x76804e].map(rgb);

/** The block a point lies in: distance to its edge, number, and place inside it. Odd rows are shifted by half. */
function block(x: number, y: number, columns: number, rows: number, seed: number) {
  const u = (x / SIDE) * columns;
  const v = (y / SIDE) * rows;
  const found = { id: 0, dx: 0, dy: 0, edge: 0 };
  let nearest = 9;
  let second = 9;
  for (let j = Math.floor(v) - 2; j <= Math.floor(v) + 2; j++) {
    for (let i = Math.floor(u) - 2; i <= Math.floor(u) + 2; i++) {
      const column = mod(i, columns);
      const row = mod(j, rows);
      const dx = i + 0.5 + (latticeHash(column, row, seed) - 0.5) * 0.9 + mod(j, 2) * 0.5 - u;
      const dy = j + 0.5 + (latticeHash(column, row, seed + 1) - 0.5) * 0.8 - v;
      const distance = 0.6 * Math.max(Math.abs(dx) * 0.9, Math.abs(dy)) + 0.5 * Math.sqrt(dx * dx + dy * dy);
      if (distance < nearest) {
        second = nearest;
        nearest = distance;
        found.id = row * columns + column;
        found.dx = dx;
        found.dy = dy;
      } else if (distance < second) second = distance;
    }
  }
  found.edge = second - nearest;
  return found;
}

export function cliffTile(): Tile {
  const random = dice(21);
  const count = SIDE * SIDE;
  const [tones, heights, mossy] = [0, 1, 2].map(() => new Float32Array(count));
  for (let pixel = 0; pixel < count; pixel++) {
    const [x, y] = [pixel % SIDE, Math.floor(pixel / SIDE)];
    const [u, v] = [(x / SIDE) * FULL_TURN, (y / SIDE) * FULL_TURN];
    const bentX = x + 26 * Math.sin(2 * v + 0.1 * FULL_TURN) + 12 * Math.sin(5 * v + 3 * u);
    const bentY = y + 30 * Math.sin(u) + 14 * Math.sin(3 * u + 0.3 * FULL_TURN) + 7 * Math.sin(7 * u + 2 * v);
    const ledge = block(bentX, bentY, 4, 8, 3);
    const chip = block(bentX, bentY, 9, 17, 9);
    const ledgeChance = latticeHash(ledge.id, 1, 5) - 0.5;
    const solid = smoothstep(0, 0.075, ledge.edge); // 0 in the cracks
    const solidChip = smoothstep(0, 0.07, chip.edge);

    const face =
      0.46 +
      ledgeChance * 0.26 +
      ledge.dy * 0.55 +
      ledge.dx * ledgeChance * 0.7 +
      (latticeHash(chip.id, 2, 5) - 0.5) * 0.16 +
      chip.dy * 0.14;
    const rim = ledge.dy > 0 ? 0.16 * smoothstep(0.18, 0.06, ledge.edge) * solid : 0; // light along upper edges
    tones[pixel] = clamp01(face * (0.3 + 0.7 * solid) * (0.84 + 0.16 * solidChip) + rim);
    heights[pixel] = clamp01(
      (0.55 + ledge.dy * 0.25 + ledgeChance * 0.3) * (0.2 + 0.8 * solid) * (0.8 + 0.2 * solidChip),
    );
    mossy[pixel] = smoothstep(0.74, 0.9, latticeHash(ledge.id, 7, 8)) * smoothstep(0, 0.5, ledge.dy) * 0.6;
  }

  const under = strokeMap({
    width: SIDE,
    height: SIDE,
    random,
    passes: [
      [9000, 64, 2.6],
      [16000, 30, 2.4],
      [26000, 15, 2.2],
    ],
    angle: (x) => 0.25 * Math.sin((FULL_TURN * x) / SIDE) + (random() - 0.5) + (random() < 0.25 ? 1.2 : 0), // nearly level, a quarter steep
  });
  const mean = [0, 0, 0];
  const painted = Array.from(under, (from, pixel) => {
    const tone = tones[pixel] * 0.28 + tones[from] * 0.72 + (latticeHash(from, 3, 3) - 0.5) * 0.05;
    const stone = tone < 0.45 ? mix(dark, middle, tone / 0.45) : mix(middle, bright, (tone - 0.45) / 0.55);
    const colour = mix(stone, moss, mossy[from]);
    colour.forEach((part, k) => {
      mean[k] += part / count;
    });
    return colour;
  });
  const relief = heights.map((height, pixel) => height * 0.45 + heights[under[pixel]] * 0.55);
  return {
    colour: pictureOf(SIDE, SIDE, (pixel) => painted[pixel].map((part, k) => (part * middle[k]) / mean[k])), // the shader divides by `middle`
    heights: relief,
    bumps: 5,
  };
}
