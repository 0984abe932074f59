import { describe, expect, it } from 'vitest';
import { buildTerrainChunk, type ChunkParams } from './chunk';
import { answerZoneBuildRequest } from './chunkMessages';
import { terrainHeight } from './lattice';

const SEED = 20061;
const SIDE = 35;
// Shore, meadow and cliff.
const lakeside: ChunkParams = {
  x0: -128,
  z0: 64,
  size: 64,
  spacing: 2,
  seed: SEED,
  withSplat: true,
  skirtSpan: 2,
  lowShade: false,
};
const chunk = buildTerrainChunk(lakeside);
const three = (values: Float32Array, vertex: number) => [...values.subarray(vertex * 3, vertex * 3 + 3)];

describe('a chunk of ground', () => {
  it('is exactly what feet stand on, every triangle facing up', () => {
    let area = 0;
    for (let i = 0; i < chunk.indices.length; i += 3) {
      const [a, b, c] = [0, 1, 2].map((corner) => three(chunk.positions, chunk.indices[i + corner]));
      const fromAbove = ((b[2] - a[2]) * (c[0] - a[0]) - (b[0] - a[0]) * (c[2] - a[2])) / 2;
      if (fromAbove === 0) continue; // the skirt
      area += fromAbove;
      const [x, y, z] = a.map((part, k) => (part + b[k] + c[k]) / 3);
      expect(Math.abs(y - terrainHeight(x, z, SEED))).toBeLessThan(1e-4);
    }
    expect(area).toBe(64 * 64);
  });

  it('meets its neighbour without a seam, over a skirt', () => {
    const east = buildTerrainChunk({ ...lakeside, x0: -64 });
    for (let row = 1; row < SIDE - 1; row++) {
      for (const field of ['positions', 'normals', 'colors'] as const) {
        expect(three(chunk[field], row * SIDE + SIDE - 2)).toEqual(three(east[field], row * SIDE + 1));
      }
      expect(east.positions[row * SIDE * 3 + 1]).toBeLessThan(east.positions[(row * SIDE + 1) * 3 + 1] - 0.29);
    }
  });

  it('has grass, rock and sand, in shares that sum to 1', () => {
    const most = [0, 0, 0, 0];
    for (let vertex = 0; vertex < SIDE * SIDE; vertex++) {
      const shares = [...(chunk.splats?.subarray(vertex * 4, vertex * 4 + 4) ?? [])];
      expect(shares.reduce((sum, share) => sum + share)).toBeCloseTo(1, 5);
      for (const [material, share] of shares.entries()) most[material] = Math.max(most[material], share);
    }
    expect(Math.min(most[0], most[2], most[3])).toBeGreaterThan(0.9);
  });

  it('is refused when its indices would overflow', () => {
    const reply = answerZoneBuildRequest({ ...lakeside, id: 7, kind: 'chunk', size: 506 });
    expect(reply).toEqual({
      id: 7,
      ok: false,
      error: 'Terrain chunk has 65536 vertices; Uint16 indices require at most 65535',
    });
  });
});
