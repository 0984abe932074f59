// Where grass, reeds and flowers grow in one small square. They read the ground's finished vertices,
// and so keep off roads, rock and sand and take the very colour they stand on.
import { zoneAt } from '../../game/content/activeWorld';
import { fractalNoise, latticeHash } from '../../game/content/shared/noise';
import { smoothstep } from '../../game/content/shared/numbers';
import { biomeAt, biomeLooks } from '../../game/content/terrain/biomes';
import type { ChunkBuffers } from '../../game/content/terrain/chunk';
import { LATTICE_CELL, terrainHeight } from '../../game/content/terrain/lattice';
import { linearRgb } from '../../game/content/terrain/palette';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { touchesProp } from '../../game/content/towns/propColliders';
import { CHUNK_SIDE, FINE_SIZE } from './ground';

export const GRASS_CHUNK_SIZE = 16; // yards
/** Floats a tuft: foot and size; colour and rank; turn, stretch and kind. */
export const TUFT_STRIDE = 11;
export const RANK_OFFSET = 7;

/** Near the player there are this many times a biome's number of plants. */
const NEAR_DENSITY = 4.4;
const REED = linearRgb(0x74884a);
// Steps of a sequence of which every beginning covers the square evenly: thinning out is drawing fewer.
const SPREAD = { x: 0.7548777, z: 0.5698403 };

/** Tufts in rising rank. */
export function growTufts(x0: number, z0: number, ground: ChunkBuffers, seed: number, density: number): Float32Array {
  const { colors, splats, extras } = ground;
  const middle = GRASS_CHUNK_SIZE / 2;
  const { plants } = biomeLooks[biomeAt(x0 + middle, z0 + middle)];
  const { hub } = zoneAt(x0 + middle, z0 + middle);
  const tries = Math.round((plants * NEAR_DENSITY * density * GRASS_CHUNK_SIZE ** 2) / 100);
  const waterLevel = currentWaterLevel();
  const salt = x0 * 31 + z0 * 7919;
  const tufts = new Float32Array(tries * TUFT_STRIDE);
  let [vertex, u, v, count, index] = [0, 0, 0, 0, 0];
  const roll = (kind: number): number => latticeHash(index, salt, kind);
  const sample = (field: Float32Array | null, size: number, part: number): number => {
    if (!field) return 0;
    const [a, below] = [vertex * size + part, CHUNK_SIDE * size];
    return (
      (field[a] * (1 - u) + field[a + size] * u) * (1 - v) +
      (field[a + below] * (1 - u) + field[a + below + size] * u) * v
    );
  };

  for (; index < tries; index++) {
    const x = x0 + ((index * SPREAD.x + 0.03 * roll(5)) % 1) * GRASS_CHUNK_SIZE;
    const z = z0 + ((index * SPREAD.z + 0.03 * roll(6)) % 1) * GRASS_CHUNK_SIZE;
    const y = terrainHeight(x, z, seed);
    const fromHub = Math.sqrt((x - hub.x) ** 2 + (z - hub.z) ** 2) / hub.radius;
    if (y < waterLevel - 0.35 || fromHub < 0.5) continue;
    const column = (x - Math.floor(x / FINE_SIZE) * FINE_SIZE) / LATTICE_CELL;
    const row = (z - Math.floor(z / FINE_SIZE) * FINE_SIZE) / LATTICE_CELL;
    vertex = (Math.floor(row) + 1) * CHUNK_SIDE + Math.floor(column) + 1;
    u = column % 1;
    v = row % 1;

    const reed = y < waterLevel + 0.75;
    const meadow = sample(splats, 4, 0) - sample(extras, 4, 1);
    if (reed ? fractalNoise(x * 0.09, z * 0.09, 23, 2) < 0.56 || roll(8) > 0.5 : meadow < 0.42 + 0.35 * roll(8))
      continue;
    const inTown = fromHub < 1.1;
    if (inTown && (roll(15) > 0.5 || touchesProp(seed, x, z, 0.25))) continue;

    const drift = reed ? 0 : smoothstep(0.54, 0.7, fractalNoise(x * 0.07, z * 0.07, 55, 2));
    const flower = drift > 0 && roll(14) < 0.015 + 0.13 * drift;
    const patch = inTown ? 0.55 : 0.5 + 0.6 * smoothstep(0.42, 0.72, fractalNoise(x * 0.11, z * 0.11, 31, 2));
    const size = flower ? 0.3 + 0.28 * patch : reed ? 0.8 : patch * (0.6 + 0.4 * meadow);
    // Where it stands taller it is lusher and darker, which gives the meadow patches.
    const shade = (0.92 + 0.16 * roll(10)) * (1.14 - 0.28 * patch);
    const at = count++ * TUFT_STRIDE;
    tufts[at] = x;
    tufts[at + 1] = y - 0.03;
    tufts[at + 2] = z;
    tufts[at + 3] = size * (0.75 + 0.5 * roll(9));
    tufts[at + 4] = shade * (reed ? REED.r : sample(colors, 3, 0) * (0.6 + 0.4 * meadow));
    tufts[at + 5] = shade * (reed ? REED.g : sample(colors, 3, 1));
    tufts[at + 6] = shade * (reed ? REED.b : sample(colors, 3, 2));
    tufts[at + RANK_OFFSET] = index / tries;
    tufts[at + 8] = 40 * roll(11);
    tufts[at + 9] = (0.85 + 0.3 * roll(12)) * (reed ? 2.1 : flower ? 1.4 : 1);
    tufts[at + 10] = flower ? 1 + Math.floor(fractalNoise(x * 0.03, z * 0.03, 66, 1) * 3.99) : 0; // one colour a drift
  }
  return tufts.slice(0, count * TUFT_STRIDE);
}
