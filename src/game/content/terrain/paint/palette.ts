import { fractalNoise } from '../../shared/noise';
import { clamp01, lerp, smoothstep } from '../../shared/numbers';
import { type BiomeId, biomeList } from '../../zones/zoneDef';
import { blendBiomes } from '../biomes';
import { biomeLooks } from '../biomeTables';
import { terrainHeight } from '../lattice';
import { ROAD_HALF_WIDTH, roadsideDistance } from '../roads';
import { currentWaterLevel } from '../water';

/** In linear light. */
export interface Rgb {
  r: number;
  g: number;
  b: number;
}

const shades = ['grass', 'grassDark', 'grassYellow', 'dirt', 'sand'] as const;
export type GroundPalette = Record<(typeof shades)[number], Rgb>;

export function linearRgb(hex: number): Rgb {
  const decode = (byte: number) => (byte <= 10 ? byte / 255 / 12.92 : ((byte / 255 + 0.055) / 1.055) ** 2.4);
  return { r: decode(hex >> 16), g: decode((hex >> 8) & 255), b: decode(hex & 255) };
}

/** Moves `colour` toward `target`; a share of 1 copies it exactly. */
export function tint(colour: Rgb, target: Readonly<Rgb>, share: number): void {
  colour.r = lerp(target.r, colour.r, 1 - share);
  colour.g = lerp(target.g, colour.g, 1 - share);
  colour.b = lerp(target.b, colour.b, 1 - share);
}

const paletteOf = (biome: BiomeId) =>
  Object.fromEntries(shades.map((shade) => [shade, linearRgb(biomeLooks[biome][shade])])) as GroundPalette;
const palettes = Object.fromEntries(biomeList.map((biome) => [biome, paletteOf(biome)])) as Record<
  BiomeId,
  GroundPalette
>;

const working = paletteOf('vale');
let mixed = working;
/** Away from borders, which is nearly everywhere, the biome's own palette is the answer. */
function mixPalette(biome: BiomeId, share: number): void {
  if (share === 1) {
    mixed = palettes[biome];
    return;
  }
  for (const shade of shades) {
    tint(working[shade], mixed[shade], 1);
    tint(working[shade], palettes[biome][shade], share);
  }
  mixed = working;
}

/** The five colours of the ground at a point. The next call overwrites the answer. */
export function groundPaletteAt(x: number, z: number): Readonly<GroundPalette> {
  blendBiomes(x, z, mixPalette);
  return mixed;
}

const asked = { biome: 'vale' as BiomeId, share: 0 };
function mixShare(biome: BiomeId, share: number): void {
  asked.share = lerp(biome === asked.biome ? 1 : 0, asked.share, 1 - share);
}

/** How much of one biome there is at a point, 0 to 1. */
export function biomeShareAt(biome: BiomeId, x: number, z: number): number {
  asked.biome = biome;
  blendBiomes(x, z, mixShare);
  return asked.share;
}

const present = { count: 0, biomes: [] as BiomeId[], shares: [] as number[] };
function addShare(biome: BiomeId, share: number): void {
  if (share === 1) present.count = 0;
  for (let n = 0; n < present.count; n++) present.shares[n] *= 1 - share;
  present.biomes[present.count] = biome;
  present.shares[present.count++] = share;
}

/** All biomes that there are at a point, in the first `count` places of the lists. The next call overwrites the answer. */
export function biomeSharesAt(x: number, z: number): Readonly<typeof present> {
  blendBiomes(x, z, addShare);
  return present;
}

export const marshFactorAt = (x: number, z: number): number => biomeShareAt('marsh', x, z);

/** Patches of 5 to 20 yards: at 1 the meadow is lush, at -1 dry, and at -2 the earth lies bare. */
export function lushnessAt(x: number, z: number, seed: number): number {
  const damp = fractalNoise(0.1 * x + 0.04 * z, 0.1 * z - 0.04 * x, seed + 61, 2);
  return smoothstep(0.54, 0.63, damp) - smoothstep(0.53, 0.62, 1 - damp) - smoothstep(0.69, 0.77, 1 - damp);
}

/** The colour of the meadow at a point, with its worn patches, shores and roads: what plants are tinted with. */
export function groundColourAt<Colour extends Rgb>(x: number, z: number, seed: number, colour: Colour): Colour {
  const palette = groundPaletteAt(x, z);
  tint(colour, palette.grass, 1);
  tint(colour, palette.grassDark, fractalNoise(0.045 * x, 0.045 * z, seed + 53, 3));
  tint(colour, palette.grassYellow, 0.35 * fractalNoise(0.16 * x, 0.16 * z, seed + 59, 2));
  const wear =
    0.62 * fractalNoise(0.026 * x, 0.026 * z, seed + 83, 2) + 0.38 * fractalNoise(0.012 * x, 0.012 * z, seed + 89, 2);
  const worn = clamp01((wear - 0.58) * 3.2);
  tint(colour, palette.dirt, 0.5 * worn);
  tint(colour, palette.grassYellow, 0.35 * worn);
  tint(colour, palette.sand, clamp01((currentWaterLevel() + 1.6 - terrainHeight(x, z, seed)) / 1.6));
  tint(colour, palette.dirt, 0.85 * clamp01(1 - (roadsideDistance(x, z) - ROAD_HALF_WIDTH) / 1.4));
  return colour;
}
