import type { Point } from '../shared/geometry';
import type { BlockerSegment, TerrainEdit } from '../zones/assembly';
import type { InteriorSite } from './interiors';

/** A walled yard far off the map: a cell within an outer wall. */
export const jailOrigin: Point = { x: -12_000, z: -12_000 };
const HALF_YARD = 38; // yards
const HALF_CELL = 17;

/** On the east wall of the cell. */
export const jailPortalPoint: Point = { x: jailOrigin.x + HALF_CELL, z: jailOrigin.z - 4.25 };

/** From its origin. */
function square(half: number): BlockerSegment[] {
  return [
    { x1: -half, z1: -half, x2: half, z2: -half },
    { x1: half, z1: -half, x2: half, z2: half },
    { x1: half, z1: half, x2: -half, z2: half },
    { x1: -half, z1: half, x2: -half, z2: -half },
  ];
}

export const jailWallSegments: readonly BlockerSegment[] = [...square(HALF_YARD), ...square(HALF_CELL)];

export const jailTerrainEdit: TerrainEdit = { ...jailOrigin, radius: 48, delta: 0, falloff: 'flat', mode: 'level' };

/** With what one sees of it from outside. */
export const isInJail = (x: number, z: number): boolean =>
  Math.abs(x - jailOrigin.x) < HALF_YARD + 10 && Math.abs(z - jailOrigin.z) < HALF_YARD + 10;

/** It lies in the open world, so it is no instance; but it is drawn as one. */
export const jailSite: InteriorSite = {
  origin: jailOrigin,
  interior: {
    key: 'jail',
    kind: 'crypt',
    layout: {
      zMin: -HALF_YARD,
      zMax: HALF_YARD,
      sideWallZ: 0,
      sideWallHd: HALF_YARD,
      wallX: HALF_YARD,
      // The cell's four sides.
      stubs: [-HALF_CELL, HALF_CELL].flatMap((at) => [
        { x: at, z: 0, hw: 0.6, hd: HALF_CELL },
        { x: 0, z: at, hw: HALF_CELL, hd: 0.6 },
      ]),
      pillars: [],
      tombs: [],
      dais: { x: 0, z: 0, r: 0 },
    },
    colliders: [],
    floorAt: () => 0,
  },
  extent: { minX: -HALF_YARD, maxX: HALF_YARD, minZ: -HALF_YARD, maxZ: HALF_YARD },
};
