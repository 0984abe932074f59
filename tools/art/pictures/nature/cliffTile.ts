// A cliff of bedded rock, split by joints. Computed as a plain field of tone, then painted over: see strokeMap.

import { latticeHash } from '../../../../src/game/content/shared/noise';
import { clamp01, FULL_TURN, mod, smoothstep } from '../../../../src/game/content/shared/numbers';
import { dice, mix, pictureOf, rgb, strokeMap } from '../brush';
import type { Tile } from './groundTiles';

const SIDE = 1024;
const [dark, middle, bright, moss] = [0x3e3f4a, 0x85827b, 0xc9c1ae, 0x76804e].map(rgb);

/** Where beds part, as shares of the tile's height: thick ones that stand, between packs of thin ones that crumble. */
const PARTINGS = [0, 0.17, 0.2, 0.245, 0.275, 0.52, 0.57, 0.6, 0.74, 0.775, 0.93, 0.965, 1];

/** The slab that a point lies in: its number, how far down and across it the point is, and pixels to its joints. */
function slabAt(x: number, y: number) {
  const v = mod(y / SIDE, 1);
  const bed = PARTINGS.findLastIndex((parting) => parting <= v);
  const thickness = PARTINGS[bed + 1] - PARTINGS[bed];
  const down = (v - PARTINGS[bed]) / thickness;
  const count = thickness > 0.1 ? 4 + (bed % 3) : 3;
  const u = (x / SIDE) * count + 7.3 * latticeHash(bed, 0, 2);
  // Joints lean, each its own way, and break in the middle.
  const joint = (k: number) => {
    const chance = (salt: number) => latticeHash(mod(k, count), bed, salt) - 0.5;
    return k + 0.7 * chance(3) + 2.2 * thickness * (chance(4) * (down - 0.5) + chance(5) * Math.abs(down - 0.5));
  };
  let k = Math.floor(u) + 1;
  while (joint(k) > u) k--;
  const [left, right] = [joint(k), joint(k + 1)];
  return {
    bed,
    id: bed * 16 + mod(k, count),
    down,
    across: (u - left) / (right - left),
    toJoint: (Math.min(u - left, right - u) * SIDE) / count,
    belowTop: down * thickness * SIDE,
    aboveFoot: (1 - down) * thickness * SIDE,
  };
}

export function cliffTile(): Tile {
  const random = dice(21);
  const count = SIDE * SIDE;
  const [tones, heights, mossy] = [0, 1, 2].map(() => new Float32Array(count));
  for (let pixel = 0; pixel < count; pixel++) {
    const [x, y] = [pixel % SIDE, Math.floor(pixel / SIDE)];
    const [u, v] = [(x / SIDE) * FULL_TURN, (y / SIDE) * FULL_TURN];
    const bentX = x + 7 * Math.sin(9 * v + 3 * u);
    const bentY = y + 22 * Math.sin(u + 2 * v) + 11 * Math.sin(3 * u + 3 * v + 2) + 4 * Math.sin(11 * u + 5 * v);
    const { bed, id, down, across, toJoint, belowTop, aboveFoot } = slabAt(bentX, bentY);
    const chance = (salt: number) => latticeHash(id, salt, 5) - 0.5;
    const proud = chance(1) + 0.5;
    // Two flat facets that meet in a slanting edge: split stone, where a gradient would make a cushion.
    const facet = across + chance(2) * (down - 0.5) > 0.5 + 0.6 * chance(3) ? 1 : -1;
    const joint = (1 - smoothstep(1, 3 + 7 * proud, toJoint)) * (chance(6) > -0.2 ? 1 : 0.25);
    const undercut = 1 - smoothstep(2, 5 + 22 * proud * proud, aboveFoot);
    const lip = (1 - smoothstep(4, 6 + 12 * proud, belowTop)) * proud;

    const face = 0.47 + 0.2 * (latticeHash(bed, 1, 6) - 0.5) + 0.16 * chance(1) + 0.11 * facet * chance(4);
    tones[pixel] = clamp01(face * (1 - 0.62 * joint) * (1 - 0.7 * undercut) + 0.26 * lip);
    heights[pixel] = clamp01(
      (0.4 + 0.4 * proud + 0.2 * facet * (across - 0.5)) * (1 - 0.6 * joint) * (1 - 0.6 * undercut),
    );
    mossy[pixel] = chance(7) > 0.2 ? 0.6 * (1 - smoothstep(6, 34, belowTop)) : 0;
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
    const tone = tones[pixel] * 0.5 + tones[from] * 0.5 + (latticeHash(from, 3, 3) - 0.5) * 0.05;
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
