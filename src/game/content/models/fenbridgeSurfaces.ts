// Fenbridge's atlas has the grid and cells of Eastbrook's, and two more. It holds the colours themselves, so that moss
// and damp can lie across stone and timber alike.

import { type TownSurface, townSurfaceList, townSurfaceOf } from './townSurfaces';

export const FENBRIDGE_ATLAS_URLS = {
  map: '/textures/town/fenbridge_surface.webp',
  normal: '/textures/town/fenbridge_surface_normal.webp',
  roughness: '/textures/town/fenbridge_surface_roughness.webp',
} as const;
/** Yards that a cell covers. Beyond them it repeats as its mirror image; its lower edge lies on the ground. */
export const FENBRIDGE_TILE = 8;

/** The base colours (sRGB) that ask for the two last cells. */
export const fenbridgeOwnColours = { reedThatch: 0x9a8c58, weatheredWood: 0x8c8674 };

export type FenbridgeSurface = TownSurface | keyof typeof fenbridgeOwnColours;
const ownSurfaces = Object.keys(fenbridgeOwnColours) as (keyof typeof fenbridgeOwnColours)[];
export const fenbridgeSurfaceList: FenbridgeSurface[] = [...townSurfaceList, ...ownSurfaces];

export function fenbridgeSurfaceOf(hex: number): FenbridgeSurface {
  return ownSurfaces.find((surface) => fenbridgeOwnColours[surface] === hex) ?? townSurfaceOf(hex);
}
