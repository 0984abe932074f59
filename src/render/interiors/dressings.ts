// Which pieces each place is laid, walled and hung with. A look is a row; the shares are relative.

import type { InteriorVariant, TorchStyle } from '../../game/content/instances/variants';
import { hash01 } from '../../game/content/shared/noise';
import type { RunOut } from './kitPlacements';

const SALT = 7121;

/** All choices come from places, so that an interior is built alike each time. The order of the two matters. */
export const drawAt = (a: number, b: number): number => hash01(a, b, SALT);

export type Shares = readonly (readonly [kind: string, share: number])[];

export function pick(shares: Shares, draw: number): string {
  let left = draw * shares.reduce((sum, [, share]) => sum + share, 0);
  for (const [kind, share] of shares) {
    left -= share;
    if (left < 0) return kind;
  }
  return shares[shares.length - 1][0];
}

/** Two floor rows are instructions: a `grate` over a shaft, and a `quad` of four small tiles. */
const floor = (...shares: number[]): Shares =>
  ['floor_tile_large', 'floor_tile_large_rocks', 'floor_dirt_large', 'floor_dirt_large_rocky', 'grate', 'quad'].flatMap(
    (kind, k) => (shares[k] ? [[kind, shares[k]] as const] : []),
  );
const quad = (...shares: number[]): Shares =>
  ['', '_broken_A', '_broken_B', '_weeds_A', '_weeds_B', '_decorated'].map(
    (form, k) => [`floor_tile_small${form}`, shares[k]] as const,
  );
const wall = (...shares: number[]): Shares =>
  ['wall', 'wall_pillar', 'wall_cracked', 'wall_arched', 'wall_archedwindow_gated'].flatMap((kind, k) =>
    shares[k] ? [[kind, shares[k]] as const] : [],
  );

export const floorKind = ({ floor }: Dressing, draw: number): string => pick(floor, draw);
export const floorQuadKind = ({ quad }: Dressing, draw: number): string => pick(quad, draw);
export const wallKind = ({ wall }: Dressing, draw: number): string => pick(wall, draw);
export const bannerKind = ({ banners }: Dressing, draw: number): string => pick(banners, draw);

export interface Dressing {
  floor: Shares;
  quad: Shares;
  wall: Shares;
  banners: Shares;
  /** Multiplied over the stone's own colour. */
  floorTint: number;
  wallTint: number;
  /** How far up its walls are seen, where something closes it overhead. */
  runOut?: RunOut;
}

const AMBER: TorchStyle = { flame: 0xffd27a, emissive: 0xff6a1c, light: 0xff9c48 };
const TEAL: TorchStyle = { flame: 0xb8fff0, emissive: 0x18b8a8, light: 0x37e6cf };
const MARSH: TorchStyle = { flame: 0xd8ffb0, emissive: 0x3fae5a, light: 0x8fe070 };

export const torchStyles: Record<InteriorVariant, TorchStyle> = {
  crypt: AMBER,
  bastion: { flame: 0xfff0b0, emissive: 0xe8a83c, light: 0xffd68a },
  sanctum: { flame: 0xe4ffa0, emissive: 0x4fc820, light: 0x8cf04a },
  temple: TEAL,
  nythraxis: { flame: 0xd4f0ff, emissive: 0x3c8cf0, light: 0x78b8ff },
  wildheart: { flame: 0xffd27a, emissive: 0xff6a1c, light: 0xffa850 },
  lastkeep: { flame: 0xffc070, emissive: 0xff4a18, light: 0xff8444 },
  dawnhold: { flame: 0xffe9b0, emissive: 0xffa040, light: 0xffd08a },
  arena: AMBER,
  arena_drowned: TEAL,
  battleground: AMBER,
  devu_maze: { flame: 0xffdc9a, emissive: 0xff8a3c, light: 0xffb066 },
  delve_ossuary: AMBER,
  delve_bell: AMBER,
  delve_hall: AMBER,
  delve_finale: { flame: 0xffb88a, emissive: 0xff3c1c, light: 0xff7448 },
  delve_marsh: MARSH,
  delve_marsh_apse: MARSH,
};

const paleBanners: Shares = [
  ['banner_thin_white', 6],
  ['banner_white', 4],
];

const crypt: Dressing = {
  floor: floor(70, 6, 6, 5, 0, 13),
  quad: quad(40, 18, 18, 7, 7, 10),
  wall: wall(50, 22, 14, 9, 5),
  banners: paleBanners,
  floorTint: 0xd4dcea,
  wallTint: 0xc2cddf,
};

const temple: Dressing = {
  floor: floor(52, 6, 4, 4, 9, 25),
  quad: quad(26, 16, 16, 18, 18, 6),
  wall: wall(38, 20, 18, 12, 12),
  banners: [
    ['banner_white', 5],
    ['banner_thin_white', 4],
    ['banner_blue', 2],
  ],
  floorTint: 0xa8c4e0,
  wallTint: 0xa4bcdc,
};

const delve: Dressing = {
  ...crypt,
  floor: floor(54, 10, 10, 8, 0, 18),
  wall: wall(40, 20, 26, 9, 5),
  banners: [
    ['banner_thin_white', 7],
    ['banner_white', 3],
  ],
  floorTint: 0xe9e4d8,
  wallTint: 0xe2dccc,
};
/** Its vaults, or what is left of them, are seen. */
const reliquary: Dressing = { ...delve, runOut: [7, 19] };

const marsh: Dressing = {
  ...delve,
  banners: [
    ['banner_red_drowned', 5],
    ['banner_triple_red_drowned', 4],
  ],
  floorTint: 0xa8b890,
  wallTint: 0x9cae88,
  runOut: [12, 30],
};

export const dressings: Record<InteriorVariant, Dressing> = {
  crypt,
  bastion: {
    floor: floor(56, 5, 4, 4, 8, 23),
    quad: quad(30, 15, 15, 18, 18, 4),
    wall: wall(44, 22, 18, 8, 8),
    banners: [
      ['banner_shield_blue', 4],
      ['banner_blue', 3],
      ['banner_triple_blue', 3],
    ],
    floorTint: 0xc0d8cc,
    wallTint: 0xb0ccc0,
  },
  sanctum: {
    floor: floor(68, 7, 4, 4, 0, 17),
    quad: quad(35, 12, 12, 8, 8, 25),
    wall: wall(46, 22, 12, 14, 6),
    banners: [
      ['banner_green', 4],
      ['banner_patternC_green', 3],
      ['banner_triple_green', 3],
    ],
    floorTint: 0xc4bad0,
    wallTint: 0xb0a4c0,
  },
  temple,
  nythraxis: {
    ...crypt,
    floorTint: 0xccb8cc,
    wallTint: 0xb8a0b8,
  },
  wildheart: crypt,
  battleground: crypt,
  devu_maze: {
    ...crypt,
    floor: floor(50, 8, 8, 6, 0, 28),
    wall: wall(66, 14, 14, 6, 0),
    floorTint: 0xd8ccc4,
    wallTint: 0xd0c4c0,
  },
  lastkeep: {
    floor: floor(72, 3, 0, 0, 0, 25),
    quad: [
      ['floor_tile_small', 70],
      ['floor_tile_small_decorated', 12],
      ['floor_tile_small_broken_A', 9],
      ['floor_tile_small_broken_B', 9],
    ],
    wall: wall(56, 24, 0, 13, 7),
    banners: [],
    floorTint: 0xccb4ac,
    wallTint: 0xc0a49c,
    runOut: [7, 20],
  },
  dawnhold: {
    floor: floor(70, 2, 0, 0, 0, 28),
    quad: [
      ['floor_tile_small', 62],
      ['floor_tile_small_weeds_A', 13],
      ['floor_tile_small_weeds_B', 13],
      ['floor_tile_small_decorated', 8],
      ['floor_tile_small_broken_A', 4],
    ],
    wall: wall(42, 26, 0, 20, 12),
    banners: [],
    floorTint: 0xfff0d4,
    wallTint: 0xfff6e4,
    runOut: [8, 24],
  },
  arena: {
    ...crypt,
    floor: floor(52, 16, 6, 5, 0, 21),
    banners: [
      ['banner_red', 5],
      ['banner_triple_red', 3],
    ],
    floorTint: 0xffe4b4,
    wallTint: 0xf0d8b4,
  },
  arena_drowned: { ...temple, wallTint: 0x8cb4c8 },
  delve_ossuary: { ...reliquary, wallTint: 0xece0bc },
  delve_bell: { ...reliquary, wallTint: 0xb4c8d4 },
  delve_hall: reliquary,
  delve_finale: { ...reliquary, wallTint: 0xd8aca0 },
  delve_marsh: marsh,
  /** Colder, under its windows. */
  delve_marsh_apse: { ...marsh, wallTint: 0xaab6b8, floorTint: 0xa4b0a6, runOut: [18, 44] },
};

export const isArena = (variant: InteriorVariant): boolean => variant === 'arena' || variant === 'arena_drowned';
