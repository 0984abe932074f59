// Where grass, reeds and flowers grow in one small square. They read the ground's finished vertices,
// and so keep off roads, rock and sand and take the very colour they stand on.
import { hasCustomTopology, zoneAt } from '../../../game/content/activeWorld';
import { fractalNoise, latticeHash, valueNoise } from '../../../game/content/shared/noise';
import { smoothstep } from '../../../game/content/shared/numbers';
import type { Steps } from '../../../game/content/shared/steps';
import { biomeAt, biomeLooks } from '../../../game/content/terrain/biomes';
import type { ChunkBuffers } from '../../../game/content/terrain/chunk';
import { scatterInBounds } from '../../../game/content/terrain/growth/scatter';
import { LATTICE_CELL, terrainHeight } from '../../../game/content/terrain/lattice';
import { linearRgb, lushnessAt } from '../../../game/content/terrain/paint/palette';
import { placeValue } from '../../../game/content/terrain/paint/places';
import { roadsideDistance } from '../../../game/content/terrain/roads';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import { isTrodden } from '../../../game/content/towns/keptClear';
import { touchesProp } from '../../../game/content/towns/propColliders';
import { CHUNK_SIDE, FINE_SIZE } from '../ground';
import { GARDEN_FLOWERS, groundDecorSlot, wildflowerSlot } from './gardenPlanting';
import { WILD_COLOURS } from './grassMaterial';

export const GRASS_CHUNK_SIZE = 16; // yards
/** Floats a tuft: foot and size; colour and rank; turn, stretch and kind. */
export const TUFT_STRIDE = 11;
export const RANK_OFFSET = 7;

/** Near the player there are this many times a biome's number of plants. */
const NEAR_DENSITY = 4.4;
const TRIES_A_STEP = 50;
/** Yards from a prop, and from a road's middle, within which grass stands tall. */
const SHELTER = 0.75;
const VERGE = 4.2;
/** Yards above the water up to which they grow, the noise from which a bed begins, and their share of its tufts. */
const LAKE_REEDS = { upTo: 0.75, bedsFrom: 0.56, share: 0.5, stretch: 2.6, colour: linearRgb(0x74884a) };
const MIRE_REEDS = { upTo: 0.7, bedsFrom: 0.5, share: 0.7, stretch: 3.7, colour: linearRgb(0x64684a) };
// Steps of a sequence of which every beginning covers the square evenly: thinning out is drawing fewer.
const SPREAD = { x: 0.7548777, z: 0.5698403 };

/** Tufts in rising rank. */
export function* growTufts(
  x0: number,
  z0: number,
  ground: ChunkBuffers,
  seed: number,
  density: number,
): Steps<Float32Array> {
  const { colors, splats, extras } = ground;
  const middle = GRASS_CHUNK_SIZE / 2;
  const { plants, flowers = 1, grassHeight = 1, boggy } = biomeLooks[biomeAt(x0 + middle, z0 + middle)];
  const reeds = boggy ? MIRE_REEDS : LAKE_REEDS;
  const isGarden = biomeAt(x0 + middle, z0 + middle) === 'garden' && !hasCustomTopology();
  const { hub } = zoneAt(x0 + middle, z0 + middle);
  const tries = Math.round((plants * NEAR_DENSITY * density * GRASS_CHUNK_SIZE ** 2) / 100);
  const waterLevel = currentWaterLevel();
  const trunks = scatterInBounds(seed, {
    minX: x0 - 2,
    maxX: x0 + GRASS_CHUNK_SIZE + 2,
    minZ: z0 - 2,
    maxZ: z0 + GRASS_CHUNK_SIZE + 2,
  });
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
    if (index % TRIES_A_STEP === 0) yield;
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

    const wildReeds = y < waterLevel + reeds.upTo && fractalNoise(x * 0.09, z * 0.09, 23, 2) > reeds.bedsFrom;
    const reed = roll(16) < placeValue('reeds', x, z, y, wildReeds ? reeds.share : 0) && roadsideDistance(x, z) > 3;
    const meadow = sample(splats, 4, 0) - sample(extras, 4, 1);
    if (!reed && (y < waterLevel + 0.1 || meadow < 0.36 + 0.35 * roll(8))) continue;
    const inTown = fromHub < 1.1;
    const byProp = touchesProp(seed, x, z, SHELTER);
    if (byProp ? touchesProp(seed, x, z, 0.1) : inTown && roll(15) > 0.5) continue;

    // No scythe and no hoof gets at a wall's foot, a trunk or a road's verge; and here and there stands a clump.
    const sheltered =
      (byProp && !isTrodden(x, z, SHELTER)) ||
      trunks.some((tree) => (x - tree.x) ** 2 + (z - tree.z) ** 2 < (1.3 * tree.scale) ** 2);
    const verge = meadow < 0.85 && roadsideDistance(x, z) < VERGE;
    const clump = valueNoise(x * 0.75, z * 0.75, 31);
    const tall = !reed && (sheltered ? roll(17) < 0.8 : clump > (verge ? 0.52 : inTown ? 1 : 0.8));
    const lushness = Math.max(-1, lushnessAt(x, z, seed));
    const drift = reed || tall ? 0 : smoothstep(0.66, 0.72, fractalNoise(x * 0.1, z * 0.1, 55, 2));
    const set = isGarden && !reed && !tall ? groundDecorSlot(x, z) : -1;
    const sown = isGarden && !reed && !tall && set < 0 ? wildflowerSlot(x, z) : set;
    const wild = drift > 0 && roll(14) < 0.42 * drift * placeValue('flowers', x, z, y, flowers);
    const flower = wild || sown >= 0;
    const growth = (inTown ? 0.55 : 0.66 + 0.22 * lushness) * (0.6 + 0.4 * meadow);
    const size = flower ? 0.52 : reed ? 0.8 : tall ? 0.9 : growth;
    const height = placeValue('grassHeight', x, z, y, grassHeight);
    const stretch = flower ? 1.9 : reed ? reeds.stretch : Math.max(tall ? 1.7 * Math.min(1, height) : 0, height);
    const shade = (0.88 + 0.24 * roll(10)) * (tall ? 0.7 : 1);
    const at = count++ * TUFT_STRIDE;
    tufts[at] = x;
    tufts[at + 1] = y - 0.03;
    tufts[at + 2] = z;
    tufts[at + 3] = size * (0.75 + 0.5 * roll(9));
    tufts[at + 4] =
      shade * (reed ? reeds.colour.r : sample(colors, 3, 0) * (0.6 + 0.4 * Math.max(meadow, sample(extras, 4, 2))));
    tufts[at + 5] = shade * (reed ? reeds.colour.g : sample(colors, 3, 1));
    tufts[at + 6] = shade * (reed ? reeds.colour.b : sample(colors, 3, 2));
    tufts[at + RANK_OFFSET] = index / tries;
    tufts[at + 8] = 40 * roll(11);
    tufts[at + 9] = (0.85 + 0.3 * roll(12)) * stretch;
    if (sown >= 0) tufts[at + 10] = WILD_COLOURS + GARDEN_FLOWERS.indexOf(sown) + 1;
    else tufts[at + 10] = flower ? 1 + Math.floor(fractalNoise(x * 0.03, z * 0.03, 66, 1) * 3.99) : 0; // one colour a drift
  }
  return tufts.slice(0, count * TUFT_STRIDE);
}
