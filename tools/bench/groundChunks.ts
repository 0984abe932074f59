import { DEFAULT_SEED } from '../../src/game/content/shared/constants';
import { buildTerrainChunk } from '../../src/game/content/terrain/chunk';
import { LATTICE_CELL, terrainEditsMutated } from '../../src/game/content/terrain/lattice';
import { shapedHeight } from '../../src/game/content/terrain/shape';

const SIZE = 60; // yards
const CORNERS = [-120, -60, 0, 60].flatMap((x0) => [-120, -60, 0, 60].map((z0) => ({ x0, z0 })));
const ROUNDS = 4;

/** The best of a few rounds, each from an empty lattice, as a fresh worker has it. */
function millisecondsPerChunk(work: (corner: { x0: number; z0: number }) => void): number {
  const rounds = Array.from({ length: ROUNDS }, () => {
    terrainEditsMutated();
    const start = performance.now();
    CORNERS.forEach(work);
    return (performance.now() - start) / CORNERS.length;
  });
  return Math.min(...rounds);
}

/** What a worker does for a chunk, and the bare heights of the same points. */
export function measureGroundChunk(): { chunkMs: number; heightsMs: number } {
  const shape = { size: SIZE, spacing: LATTICE_CELL, skirtSpan: LATTICE_CELL, seed: DEFAULT_SEED };
  return {
    chunkMs: millisecondsPerChunk((corner) =>
      buildTerrainChunk({ ...corner, ...shape, withSplat: true, lowShade: false }),
    ),
    heightsMs: millisecondsPerChunk(({ x0, z0 }) => {
      for (let z = -LATTICE_CELL; z <= SIZE + LATTICE_CELL; z += LATTICE_CELL) {
        for (let x = -LATTICE_CELL; x <= SIZE + LATTICE_CELL; x += LATTICE_CELL)
          shapedHeight(x0 + x, z0 + z, DEFAULT_SEED);
      }
    }),
  };
}
