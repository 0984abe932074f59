import { builtinWorld } from '../../src/game/content/builtinWorld';
import { DEFAULT_SEED } from '../../src/game/content/shared/constants';
import { buildTerrainChunk, zoneRectangle } from '../../src/game/content/terrain/chunk';
import { shapedHeight } from '../../src/game/content/terrain/forms/shape';
import { LATTICE_CELL, terrainEditsMutated } from '../../src/game/content/terrain/lattice';

const SIZE = 60; // yards
const CORNERS = [-120, -60, 0, 60].flatMap((x0) => [-120, -60, 0, 60].map((z0) => ({ x0, z0 })));
const ROUNDS = 4;

/** The best of a few rounds, each from an empty lattice, as a fresh worker has it. */
function millisecondsPerChunk(work: (corner: { x0: number; z0: number }) => void, { x, z } = { x: 0, z: 0 }): number {
  const rounds = Array.from({ length: ROUNDS }, () => {
    terrainEditsMutated();
    const start = performance.now();
    for (const { x0, z0 } of CORNERS) work({ x0: x0 + x, z0: z0 + z });
    return (performance.now() - start) / CORNERS.length;
  });
  return Math.min(...rounds);
}

const SHAPE = { size: SIZE, spacing: LATTICE_CELL, skirtSpan: LATTICE_CELL, seed: DEFAULT_SEED };
const buildChunk = (corner: { x0: number; z0: number }) =>
  buildTerrainChunk({ ...corner, ...SHAPE, withSplat: true, lowShade: false });

/** Of the zone whose chunks take longest: those about its hub, or those about its middle. */
export function measureCostliestGround(): { zone: string; chunkMs: number } {
  const costs = builtinWorld.zones.flatMap((zone) => {
    const { minX, maxX, minZ, maxZ } = zoneRectangle(zone);
    return [zone.hub, { x: (minX + maxX) / 2, z: (minZ + maxZ) / 2 }].map(({ x, z }) => ({
      zone: zone.name,
      chunkMs: millisecondsPerChunk(buildChunk, { x: SIZE * Math.round(x / SIZE), z: SIZE * Math.round(z / SIZE) }),
    }));
  });
  return costs.reduce((most, cost) => (cost.chunkMs > most.chunkMs ? cost : most));
}

/** What a worker does for a chunk, and the bare heights of the same points. */
export function measureGroundChunk(): { chunkMs: number; heightsMs: number } {
  return {
    chunkMs: millisecondsPerChunk(buildChunk),
    heightsMs: millisecondsPerChunk(({ x0, z0 }) => {
      for (let z = -LATTICE_CELL; z <= SIZE + LATTICE_CELL; z += LATTICE_CELL) {
        for (let x = -LATTICE_CELL; x <= SIZE + LATTICE_CELL; x += LATTICE_CELL)
          shapedHeight(x0 + x, z0 + z, DEFAULT_SEED);
      }
    }),
  };
}
