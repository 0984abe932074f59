// The town's atlas: 4 by 4 cells of near-white relief, multiplied over a model's own colours.

export const TOWN_ATLAS_URL = '/textures/town/eastbrook_surface.webp';
export const TOWN_ATLAS_NORMAL_URL = '/textures/town/eastbrook_surface_normal.webp';
export const TOWN_ATLAS_ROUGHNESS_URL = '/textures/town/eastbrook_surface_roughness.webp';
export const TOWN_ATLAS_COLUMNS = 4;
/** The share of a cell's side that is left at each edge, lest neighbours bleed in. */
export const TOWN_ATLAS_GUTTER = 1 / 32;

/** In the order of the cells, row by row from the top, each with the base colours (sRGB) that ask for it. */
export const townSurfaces = {
  lightStoneBlocks: [0xa9a69c, 0xb9ab8c],
  mediumGrayStone: [0x7d7f80],
  darkStoneBlocks: [0x4c4e52],
  warmPlaster: [0xe2cfa8],
  horizontalWarmTimber: [0x8a5a32, 0xc9a46a],
  verticalDarkTimber: [0x5d4330],
  cobaltPaintedPlanks: [0x2f5fb0],
  cobaltRoofShingles: [0x2a5f96, 0xa5482f, 0x4f7a55],
  warmGoldMetal: [0xc8962f],
  darkForgedMetal: [0x3a3836],
  darkBrownLeather: [0x5a3a24],
  cyanCrystal: [0x7fe6f2],
  blueCreamCanvas: [0xe9ddbe],
  plain: [],
} satisfies Record<string, number[]>;

export type TownSurface = keyof typeof townSurfaces;
export const townSurfaceList = Object.keys(townSurfaces) as TownSurface[];

/** Farther than this from every listed colour, a flower or a dyed cloth stays plain. */
const NEAR = 10;

export function townSurfaceOf(hex: number): TownSurface {
  const apart = (other: number) =>
    Math.hypot(...[16, 8, 0].map((shift) => ((hex >> shift) & 255) - ((other >> shift) & 255)));
  const gap = (surface: TownSurface) =>
    Math.min(surface === 'plain' ? NEAR : Infinity, ...townSurfaces[surface].map(apart));
  return townSurfaceList.reduce((nearest, surface) => (gap(surface) < gap(nearest) ? surface : nearest));
}
