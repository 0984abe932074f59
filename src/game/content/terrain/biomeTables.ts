import type { BiomeId } from '../zones/zoneDef';

/** The lie of the land, in yards. */
export interface BiomeParams {
  /** Height from the deepest hollow to the highest hill. */
  hill: number;
  base: number;
  crag: number;
  hubHeight: number;
}

export const biomeParams: Record<BiomeId, BiomeParams> = {
  vale: { hill: 32, base: 4.5, crag: 0, hubHeight: 2.5 },
  marsh: { hill: 9, base: -0.8, crag: 0, hubHeight: 0.6 },
  peaks: { hill: 44, base: 13, crag: 16, hubHeight: 12 },
  beach: { hill: 8, base: 0.5, crag: 0, hubHeight: 1 },
  desert: { hill: 18, base: 3, crag: 4, hubHeight: 3 },
  volcano: { hill: 34, base: 8, crag: 12, hubHeight: 6 },
  cave: { hill: 10, base: 2, crag: 6, hubHeight: 2 },
  dusk: { hill: 18, base: 4.5, crag: 3, hubHeight: 3.5 },
  ember: { hill: 20, base: 5, crag: 6, hubHeight: 5 },
  frost: { hill: 30, base: 8, crag: 8, hubHeight: 6.5 },
  amber: { hill: 22, base: 5, crag: 0, hubHeight: 3.5 },
  fen: { hill: 8, base: -0.6, crag: 0, hubHeight: 0.8 },
  night: { hill: 16, base: 4, crag: 2, hubHeight: 3 },
  haunt: { hill: 18, base: 4, crag: 3, hubHeight: 3 },
  jungle: { hill: 18, base: 4.5, crag: 3, hubHeight: 3 },
  garden: { hill: 12, base: 3.5, crag: 0, hubHeight: 3 },
  gale: { hill: 26, base: 7, crag: 8, hubHeight: 5 },
};

/** What falls there, or drifts about. */
export type Weather = 'rain' | 'snow' | 'leaves' | 'petals' | 'ash' | 'motes';

/** Colours are sRGB. */
export interface BiomeLook {
  grass: number;
  grassDark: number;
  grassYellow: number;
  dirt: number;
  sand: number;
  haze: number;
  /** Factor on the daylight. */
  light: number;
  /** How far one sees, in yards. */
  far: number;
  /** Rise over run above which the ground turns to rock. */
  rockSlope: number;
  /** Tufts and plants on 100 square yards. */
  plants: number;
  /** Factor on the meadow's flowers; 1 if absent. */
  flowers?: number;
  /** Factor on the height of its grass; 1 if absent. */
  grassHeight?: number;
  /** How far the wind lays the grass over, as a share of its height. */
  gale?: number;
  /** Wet land: trees and bushes stand down to the water, and reeds in beds. */
  boggy?: boolean;
  /** 0 to 1: how far cloud takes the blue from the sky and the edge from the sun. */
  overcast?: number;
  weather?: Weather;
  /** `still` water, 0 to 1, has neither waves nor foam. */
  water: { deep: number; shallow: number; clearTo: number; still?: number };
}

// biome-ignore format: a table
export const biomeLooks: Record<BiomeId, BiomeLook> = {
  vale: {
    grass: 0x7c9c46, grassDark: 0x567a38, grassYellow: 0xb2a655, dirt: 0x93724c, sand: 0xc9b687, haze: 0xb1d0e9,
    light: 1, far: 900, rockSlope: 0.55, plants: 90, water: { deep: 0x1f5470, shallow: 0x5fa3a8, clearTo: 1.1 },
  },
  marsh: {
    grass: 0x5f7a45, grassDark: 0x3f5634, grassYellow: 0x7f7f48, dirt: 0x5c4b36, sand: 0x8b8062, haze: 0xb2bfaf,
    light: 0.96, far: 250, rockSlope: 0.62, plants: 75, flowers: 0, boggy: true, overcast: 0.9, weather: 'rain',
    water: { deep: 0x0b1210, shallow: 0x1f281d, clearTo: 0.18, still: 1 },
  },
  peaks: {
    grass: 0x6e8557, grassDark: 0x4d643f, grassYellow: 0x93915c, dirt: 0x625e5a, sand: 0xa39b88, haze: 0xa8c3de,
    light: 1.02, far: 1100, rockSlope: 0.45, plants: 35, flowers: 0, weather: 'snow', water: { deep: 0x1d4a66, shallow: 0x8fc3ce, clearTo: 1.5 },
  },
  beach: {
    grass: 0xa4ac74, grassDark: 0x7c9068, grassYellow: 0xcdc48a, dirt: 0xa98c62, sand: 0xe2d2a2, haze: 0xb1d0e9,
    light: 1, far: 1000, rockSlope: 0.7, plants: 50, flowers: 0, grassHeight: 1.7, gale: 0.25,
    water: { deep: 0x0f6a86, shallow: 0x6fd3c6, clearTo: 2.2 },
  },
  desert: {
    grass: 0xa09a58, grassDark: 0x7f7b48, grassYellow: 0xc2ac63, dirt: 0xb08a58, sand: 0xddc08a, haze: 0xebc790,
    light: 1.08, far: 950, rockSlope: 0.55, plants: 6, water: { deep: 0x2a4650, shallow: 0x8a9a88, clearTo: 0.6 },
  },
  volcano: {
    grass: 0x5a5a42, grassDark: 0x403f34, grassYellow: 0x7a6a45, dirt: 0x4c4038, sand: 0x6b5b4e, haze: 0xb96a41,
    light: 0.8, far: 520, rockSlope: 0.35, plants: 6, water: { deep: 0x2a4650, shallow: 0x8a9a88, clearTo: 0.6 },
  },
  cave: {
    grass: 0x4d5a48, grassDark: 0x38433a, grassYellow: 0x63624a, dirt: 0x4d463e, sand: 0x746b5c, haze: 0x77856c,
    light: 0.6, far: 260, rockSlope: 0.4, plants: 6, water: { deep: 0x2a4650, shallow: 0x8a9a88, clearTo: 0.6 },
  },
  dusk: {
    grass: 0x4c8f84, grassDark: 0x336a68, grassYellow: 0x87875f, dirt: 0x66574f, sand: 0x9c8f86, haze: 0xbe888d,
    light: 0.9, far: 520, rockSlope: 0.52, plants: 55, weather: 'motes', water: { deep: 0x34286c, shallow: 0x9478d0, clearTo: 1 },
  },
  ember: {
    grass: 0x86804a, grassDark: 0x615c39, grassYellow: 0xa98f4e, dirt: 0x6b4b38, sand: 0xa07a55, haze: 0xb96a41,
    light: 0.95, far: 700, rockSlope: 0.5, plants: 45, flowers: 0, weather: 'ash', water: { deep: 0x2a4650, shallow: 0x8a9a88, clearTo: 0.6 },
  },
  frost: {
    grass: 0x9fb3ae, grassDark: 0x7e9794, grassYellow: 0xb5b79c, dirt: 0x7e766c, sand: 0xc8ccc8, haze: 0xd1e2f0,
    light: 0.92, far: 600, rockSlope: 0.5, plants: 20, flowers: 0, weather: 'snow', water: { deep: 0x1d4a66, shallow: 0x8fc3ce, clearTo: 1.5 },
  },
  amber: {
    grass: 0xa58a3e, grassDark: 0x7e6a33, grassYellow: 0xc9a44a, dirt: 0x80603f, sand: 0xc6ac7a, haze: 0xebc790,
    light: 1.02, far: 640, rockSlope: 0.52, plants: 70, weather: 'leaves', water: { deep: 0x1f5470, shallow: 0x5fa3a8, clearTo: 1.1 },
  },
  fen: {
    grass: 0x74ac4a, grassDark: 0x4f8440, grassYellow: 0x93935a, dirt: 0x5e5140, sand: 0x97906e, haze: 0xb8d6b9,
    light: 1.04, far: 620, rockSlope: 0.6, plants: 70, grassHeight: 1.3, boggy: true,
    water: { deep: 0x1f5a4c, shallow: 0x6fae80, clearTo: 0.7, still: 0.7 },
  },
  night: {
    grass: 0x4c629c, grassDark: 0x384a7c, grassYellow: 0x6a7560, dirt: 0x4d4a52, sand: 0x7d7c88, haze: 0x454c88,
    light: 1, far: 520, rockSlope: 0.55, plants: 55, flowers: 2, weather: 'motes', water: { deep: 0x1c2a5c, shallow: 0x5c7fb8, clearTo: 1 },
  },
  haunt: {
    grass: 0x56634a, grassDark: 0x3d4838, grassYellow: 0x767050, dirt: 0x54473c, sand: 0x837a68, haze: 0x77856c,
    light: 0.8, far: 170, rockSlope: 0.58, plants: 55, flowers: 0, overcast: 0.7, weather: 'rain',
    water: { deep: 0x18241e, shallow: 0x48543c, clearTo: 0.4, still: 0.8 },
  },
  jungle: {
    grass: 0x4f8f3e, grassDark: 0x356b32, grassYellow: 0x8c9c45, dirt: 0x75583a, sand: 0xd9c792, haze: 0xb0d9c4,
    light: 1, far: 680, rockSlope: 0.6, plants: 95, grassHeight: 1.5, water: { deep: 0x0c8ca4, shallow: 0x5ce8d4, clearTo: 2.2 },
  },
  garden: {
    grass: 0x72ab4c, grassDark: 0x4f8539, grassYellow: 0xa6b458, dirt: 0x94795a, sand: 0xd3c59c, haze: 0xcbd5e8,
    light: 1.05, far: 950, rockSlope: 0.6, plants: 12, grassHeight: 0.6, flowers: 2, weather: 'petals', water: { deep: 0x1f5470, shallow: 0x5fa3a8, clearTo: 1.1 },
  },
  gale: {
    grass: 0x7e9b57, grassDark: 0x5a7846, grassYellow: 0xa8a562, dirt: 0x7c6a52, sand: 0xbdb08c, haze: 0xb7ccd5,
    light: 1.02, far: 1000, rockSlope: 0.5, plants: 70, grassHeight: 1.5, gale: 0.95, flowers: 0.3,
    water: { deep: 0x1f5470, shallow: 0x5fa3a8, clearTo: 1.1 },
  },
};
