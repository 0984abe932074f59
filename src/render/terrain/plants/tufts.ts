// Where grass, reeds and flowers grow in one small square. They read the ground's finished vertices,
// and so keep off roads, rock and sand and take the very colour they stand on.
import { hasCustomTopology, zoneAt } from '../../../game/content/activeWorld';
import { distXZ } from '../../../game/content/shared/geometry';
import { fractalNoise, latticeHash, valueNoise } from '../../../game/content/shared/noise';
import { smoothstep } from '../../../game/content/shared/numbers';
import type { Steps } from '../../../game/content/shared/steps';
import { biomeAt, biomeLooks } from '../../../game/content/terrain/biomes';
import type { ChunkBuffers } from '../../../game/content/terrain/chunk';
import { onSowfield, scatterInBounds } from '../../../game/content/terrain/growth/scatter';
import { LATTICE_CELL, terrainHeight } from '../../../game/content/terrain/lattice';
import { linearRgb, lushnessAt } from '../../../game/content/terrain/paint/palette';
import { placeValue } from '../../../game/content/terrain/paint/places';
import { roadsideDistance } from '../../../game/content/terrain/roads';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import { isTrodden } from '../../../game/content/towns/keptClear';
import { touchesProp } from '../../../game/content/towns/propColliders';
import type { BiomeId, Circle } from '../../../game/content/zones/zoneDef';
import { CHUNK_SIDE, FINE_SIZE } from '../ground';
import { GARDEN_FLOWERS, groundDecorSlot, wildflowerSlot } from './gardenPlanting';
import { WILD_COLOURS } from './grassMaterial';

export const GRASS_CHUNK_SIZE = 16; // yards
/** Floats a tuft: foot and size; colour and rank; turn, stretch and kind. */
export const TUFT_STRIDE = 11;
export const RANK_OFFSET = 7;

/** Of all but common grass, which grows as the land is. */
const SIZES: Partial<Record<Plant, number>> = { reed: 0.8, tall: 0.9, flower: 0.52 };
/** Near the player there are this many times a biome's number of plants. */
const NEAR_DENSITY = 4.4;
const TRIES_A_STEP = 50;
/** Yards from a prop, and from a road's middle, within which grass stands tall. */
const SHELTER = 0.75;
const VERGE = 4.2;
/** Yards above the water up to which they grow, the noise from which a bed begins, and their share of its tufts. */
const LAKE_REEDS = { upTo: 0.75, bedsFrom: 0.56, share: 0.5, stretch: 2.6, colour: linearRgb(0x74884a) };
/** None stand in the built-in lands' sea: only so many radii from a lake's middle. */
const LAKESIDE = 1.7;
/** In ice. */
const NO_REEDS = { ...LAKE_REEDS, share: 0 };
const MIRE_REEDS = { upTo: 0.7, bedsFrom: 0.5, share: 0.7, stretch: 3.7, colour: linearRgb(0x64684a) };
// Steps of a sequence of which every beginning covers the square evenly: thinning out is drawing fewer.
export const SPREAD = { x: 0.7548777, z: 0.5698403 };

/** Tufts in rising rank. */
export function growTufts(
  x0: number,
  z0: number,
  ground: ChunkBuffers,
  seed: number,
  density: number,
): Steps<Float32Array> {
  const meadow = new Meadow(x0, z0, ground, seed);
  return sowTufts(meadow.look.plants, density, (index, tufts, at) => {
    const plant = meadow.plantAt(index);
    if (plant) meadow.write(plant, tufts, at);
    return plant !== null;
  });
}

/** `sow` writes what grows at the place of a number, and answers whether anything does. `plants` grow on 100 square yards. */
export function* sowTufts(
  plants: number,
  density: number,
  sow: (index: number, tufts: Float32Array, at: number) => boolean,
): Steps<Float32Array> {
  const tries = Math.round((plants * NEAR_DENSITY * density * GRASS_CHUNK_SIZE ** 2) / 100);
  const tufts = new Float32Array(tries * TUFT_STRIDE);
  let end = 0;
  for (let index = 0; index < tries; index++) {
    if (index % TRIES_A_STEP === 0) yield;
    if (!sow(index, tufts, end)) continue;
    tufts[end + RANK_OFFSET] = index / tries;
    end += TUFT_STRIDE;
  }
  return tufts.slice(0, end);
}

type Plant = 'reed' | 'tall' | 'flower' | 'grass';

/** A square of land, and the one place in it that is looked at just now. */
class Meadow {
  readonly look: (typeof biomeLooks)[BiomeId];
  private readonly reeds: typeof LAKE_REEDS;
  private readonly isGarden: boolean;
  private readonly hub: Circle;
  private readonly lakes: readonly Circle[];
  private readonly waterLevel = currentWaterLevel();
  private readonly trunks: ReturnType<typeof scatterInBounds>;
  private readonly salt: number;
  private index = 0;
  private x = 0;
  private y = 0;
  private z = 0;
  /** From 0, bare, to 1, all grass. */
  private green = 0;
  private inTown = false;
  /** 0: none. */
  private flower = 0;
  // Among the ground's vertices: the one before it, and how far it is to the next ones.
  private vertex = 0;
  private u = 0;
  private v = 0;

  constructor(
    private readonly x0: number,
    private readonly z0: number,
    private readonly ground: ChunkBuffers,
    private readonly seed: number,
  ) {
    const [x, z] = [x0 + GRASS_CHUNK_SIZE / 2, z0 + GRASS_CHUNK_SIZE / 2];
    const biome = biomeAt(x, z);
    this.look = biomeLooks[biome];
    this.reeds = biome === 'frost' ? NO_REEDS : this.look.boggy ? MIRE_REEDS : LAKE_REEDS;
    this.isGarden = biome === 'garden' && !hasCustomTopology();
    const { hub, lakes } = zoneAt(x, z);
    this.hub = hub;
    this.lakes = lakes;
    this.trunks = scatterInBounds(seed, {
      minX: x0 - 2,
      maxX: x0 + GRASS_CHUNK_SIZE + 2,
      minZ: z0 - 2,
      maxZ: z0 + GRASS_CHUNK_SIZE + 2,
    });
    this.salt = x0 * 31 + z0 * 7919;
  }

  /** What grows at the place of that number, if anything does. */
  plantAt(index: number): Plant | null {
    this.index = index;
    const x = this.x0 + ((index * SPREAD.x + 0.03 * this.roll(5)) % 1) * GRASS_CHUNK_SIZE;
    const z = this.z0 + ((index * SPREAD.z + 0.03 * this.roll(6)) % 1) * GRASS_CHUNK_SIZE;
    const y = terrainHeight(x, z, this.seed);
    const { hub, seed, waterLevel } = this;
    const fromHub = Math.sqrt((x - hub.x) ** 2 + (z - hub.z) ** 2) / hub.radius;
    if (y < waterLevel - 0.35 || fromHub < 0.5) return null;
    this.x = x;
    this.y = y;
    this.z = z;
    this.inTown = fromHub < 1.1;
    this.findVertex();
    this.green = this.sample(this.ground.splats, 4, 0) - this.sample(this.ground.extras, 4, 1);

    const isReed = this.isReed();
    if (!isReed && (y < waterLevel + 0.1 || this.green < 0.36 + 0.35 * this.roll(8))) return null;
    const byProp = touchesProp(seed, x, z, SHELTER);
    if (byProp ? touchesProp(seed, x, z, 0.1) : this.inTown && this.roll(15) > 0.5) return null;
    if (isReed) return 'reed';
    if (this.isTall(byProp)) return 'tall';
    this.flower = this.flowerHere();
    return this.flower > 0 ? 'flower' : 'grass';
  }

  private isReed(): boolean {
    const { x, y, z, reeds } = this;
    const isBed =
      y < this.waterLevel + reeds.upTo &&
      (this.look.boggy ||
        hasCustomTopology() ||
        this.lakes.some((lake) => distXZ(lake, { x, z }) < LAKESIDE * lake.radius)) &&
      fractalNoise(x * 0.09, z * 0.09, 23, 2) > reeds.bedsFrom;
    return this.roll(16) < placeValue('reeds', x, z, y, isBed ? reeds.share : 0) && roadsideDistance(x, z) > 3;
  }

  /** No scythe and no hoof gets at a wall's foot, a trunk or a road's verge; and here and there stands a clump. */
  private isTall(byProp: boolean): boolean {
    const { x, z } = this;
    const isSheltered =
      (byProp && !isTrodden(x, z, SHELTER)) ||
      this.trunks.some((tree) => (x - tree.x) ** 2 + (z - tree.z) ** 2 < (1.3 * tree.scale) ** 2);
    if (isSheltered) return this.roll(17) < 0.8;
    const onVerge = this.green < 0.85 && roadsideDistance(x, z) < VERGE;
    return valueNoise(x * 0.75, z * 0.75, 31) > (onVerge ? 0.52 : this.inTown || onSowfield(x, z) ? 1 : 0.8);
  }

  private flowerHere(): number {
    const { x, y, z, look, isGarden } = this;
    const planted = isGarden ? groundDecorSlot(x, z) : -1;
    const sown = isGarden && planted < 0 ? wildflowerSlot(x, z) : planted;
    if (sown >= 0) return WILD_COLOURS + GARDEN_FLOWERS.indexOf(sown) + 1;
    const drift = smoothstep(0.66, 0.72, fractalNoise(x * 0.1, z * 0.1, 55, 2));
    const isWild = drift > 0 && this.roll(14) < 0.42 * drift * placeValue('flowers', x, z, y, look.flowers ?? 1);
    return isWild ? 1 + Math.floor(fractalNoise(x * 0.03, z * 0.03, 66, 1) * 3.99) : 0; // one colour a drift
  }

  write(plant: Plant, tufts: Float32Array, at: number): void {
    const { x, y, z, green, reeds, look } = this;
    const { colors, extras } = this.ground;
    const isReed = plant === 'reed';
    const height = placeValue('grassHeight', x, z, y, look.grassHeight ?? 1);
    const shade = (0.88 + 0.24 * this.roll(10)) * (plant === 'tall' ? 0.7 : 1);
    const red = () => this.sample(colors, 3, 0) * (0.6 + 0.4 * Math.max(green, this.sample(extras, 4, 2)));
    const stretches = {
      reed: reeds.stretch,
      tall: Math.max(1.7 * Math.min(1, height), height),
      flower: 1.9,
      grass: Math.max(0, height),
    };
    tufts[at] = x;
    tufts[at + 1] = y - 0.03;
    tufts[at + 2] = z;
    tufts[at + 3] = (SIZES[plant] ?? this.grassSize()) * (0.75 + 0.5 * this.roll(9));
    tufts[at + 4] = shade * (isReed ? reeds.colour.r : red());
    tufts[at + 5] = shade * (isReed ? reeds.colour.g : this.sample(colors, 3, 1));
    tufts[at + 6] = shade * (isReed ? reeds.colour.b : this.sample(colors, 3, 2));
    tufts[at + 8] = 40 * this.roll(11);
    tufts[at + 9] = (0.85 + 0.3 * this.roll(12)) * stretches[plant];
    tufts[at + 10] = plant === 'flower' ? this.flower : 0;
  }

  private grassSize(): number {
    const lushness = Math.max(-1, lushnessAt(this.x, this.z, this.seed));
    return (this.inTown ? 0.55 : 0.66 + 0.22 * lushness) * (0.6 + 0.4 * this.green);
  }

  private roll(kind: number): number {
    return latticeHash(this.index, this.salt, kind);
  }

  private findVertex(): void {
    const column = (this.x - Math.floor(this.x / FINE_SIZE) * FINE_SIZE) / LATTICE_CELL;
    const row = (this.z - Math.floor(this.z / FINE_SIZE) * FINE_SIZE) / LATTICE_CELL;
    this.vertex = (Math.floor(row) + 1) * CHUNK_SIDE + Math.floor(column) + 1;
    this.u = column % 1;
    this.v = row % 1;
  }

  /** One number of the ground's vertices, which have `size` of them, in between them. */
  private sample(field: Float32Array | null, size: number, part: number): number {
    if (!field) return 0;
    const { u, v } = this;
    const [a, below] = [this.vertex * size + part, CHUNK_SIDE * size];
    return (
      (field[a] * (1 - u) + field[a + size] * u) * (1 - v) +
      (field[a + below] * (1 - u) + field[a + below + size] * u) * v
    );
  }
}
