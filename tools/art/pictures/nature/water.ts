/*
 * Sums random waves into a field of heights that repeats at its edges, then turns each field into
 * a normal map; the table sets how many waves, how short and how steep.
 */
import { FULL_TURN } from '../../../../src/game/content/shared/numbers';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import type { ArtRow } from '../../pipeline/artRow';
import { normalMap } from '../brush';

const SIDE = 512;

/** Sharpened waves, all within 50 degrees of the wind; whole wave counts, so that the tile closes. */
function waveHeights(random: SeededRandom, count: number, fewest: number, most: number): Float32Array {
  const heights = new Float32Array(SIDE * SIDE);
  for (let wave = 0; wave < count; wave++) {
    const [periods, angle, phase] = [random.range(fewest, most), random.range(-0.85, 0.85), random.range(0, FULL_TURN)];
    // Rounding makes the tile close: 12.4 periods at an angle of 0.5 become 11 across and 6 down.
    const [alongX, alongY] = [Math.cos(angle), Math.sin(angle)].map((part) => Math.round(periods * part));
    for (let pixel = 0; pixel < heights.length; pixel++) {
      const turns = (alongX * (pixel % SIDE) + alongY * Math.floor(pixel / SIDE)) / SIDE;
      // Crests are sharp where the sine is 0, once a turn. Dividing by the periods keeps short
      // waves low.
      heights[pixel] += (1 - Math.abs(Math.sin(turns * Math.PI + phase))) / periods;
    }
  }
  return heights;
}

const maps: [file: string, waves: number, fewest: number, most: number, strength: number][] = [
  ['water_1_normal', 40, 12, 30, 1.2],
  ['water_2_normal', 30, 5, 14, 1.6],
  ['waternormals', 16, 1, 5, 2],
];

export const rows: ArtRow[] = maps.map(([file, waves, fewest, most, strength]) => ({
  path: `/textures/water/${file}.jpg`,
  wave: 1,
  make: (random) =>
    normalMap(waveHeights(random, waves, fewest, most), SIDE, 4.5 * strength).toBuffer('image/jpeg', 92),
}));
