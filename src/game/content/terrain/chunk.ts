// One square of ground as flat buffers, made row by row. The same code runs in workers and on the page.

import { activeWorld, hasCustomTopology, zonesOf } from '../activeWorld';
import { worldBounds } from '../builtinWorld';
import { clamp, smoothstep } from '../shared/numbers';
import { runAtOnce, type Steps } from '../shared/steps';
import { type Bounds, type ZoneDef, zoneMaxX, zoneMinX } from '../zones/zoneDef';
import { scatterInBounds } from './growth/scatter';
import { terrainHeight } from './lattice';
import { type GroundShape, paintGround } from './paint/groundPaint';
import { roadDistance } from './roads';
import { wheelsAt } from './wheels';

export interface ChunkParams {
  x0: number;
  z0: number;
  size: number;
  spacing: number;
  seed: number;
  withSplat: boolean;
  /** How far the border ring drops for each unit of slope. */
  skirtSpan: number;
  /** For profiles without a shadow map: shade is painted in. */
  lowShade: boolean;
}

export interface ChunkBuffers {
  positions: Float32Array;
  normals: Float32Array;
  colors: Float32Array;
  uvs: Float32Array;
  splats: Float32Array | null;
  extras: Float32Array | null;
  /** Of a fine chunk with a road: yards across it, and 2 plus how clearly wheels have marked it. */
  wheels: Float32Array | null;
  indices: Uint16Array;
}

export interface TerrainChunkJob extends ChunkParams, ChunkBuffers {
  /** Quads a side, and vertices a side with the skirt's ring. */
  quads: number;
  side: number;
  step: number;
  bounds: Bounds;
  /** Reaches one step beyond the chunk, for the slopes at its edge. */
  heights: Float32Array;
  heightRows: number;
  /** How much of the trees' shade lies on each vertex. */
  shade: Float32Array;
  heightAt(x: number, z: number, seed: number): number;
}

/** Where the light comes from when there is no shadow map, and so where painted shade falls. */
export const FIXED_LIGHT = { x: -0.45, y: 0.8, z: -0.4 };
/** Yards between vertices. In a wider net a wheel's track would fall through. */
const FINEST_FOR_WHEELS = 2.5;
const ROAD_NET = 16; // yards

export function zoneRectangle(zone: ZoneDef): Bounds {
  return { minX: zoneMinX(zone), maxX: zoneMaxX(zone), minZ: zone.zMin, maxZ: zone.zMax };
}

/** The rectangle around the active world's zones. */
export function terrainBounds(): Bounds {
  if (!hasCustomTopology()) return worldBounds;
  const zones = zonesOf(activeWorld()).map(zoneRectangle);
  const least = (edge: keyof Bounds) => 60 * Math.floor(Math.min(...zones.map((zone) => zone[edge])) / 60);
  const most = (edge: keyof Bounds) => 60 * Math.ceil(Math.max(...zones.map((zone) => zone[edge])) / 60);
  return { minX: least('minX'), maxX: most('maxX'), minZ: least('minZ'), maxZ: most('maxZ') };
}

export function createTerrainChunkJob(params: ChunkParams, heightAt = terrainHeight): TerrainChunkJob {
  const quads = Math.max(4, Math.round(params.size / params.spacing));
  const side = quads + 3;
  const count = side * side;
  if (count > 65535) throw new Error(`Terrain chunk has ${count} vertices; Uint16 indices require at most 65535`);
  const floats = (each: number) => new Float32Array(count * each);
  const job: TerrainChunkJob = {
    ...params,
    quads,
    side,
    step: params.size / quads,
    bounds: terrainBounds(),
    heightAt,
    heights: floats(1),
    heightRows: 0,
    shade: floats(1),
    positions: floats(3),
    normals: floats(3),
    colors: floats(3),
    uvs: floats(2),
    splats: params.withSplat ? floats(4) : null,
    extras: params.withSplat ? floats(4) : null,
    wheels: params.withSplat && hasRoad(params) ? floats(2) : null,
    indices: new Uint16Array((side - 1) ** 2 * 6),
  };
  if (job.step <= 4) layTreeShade(job);
  return job;
}

/** Roads are asked for at the corners of a net that none slips through. */
function hasRoad({ x0, z0, size, spacing }: ChunkParams): boolean {
  if (spacing > FINEST_FOR_WHEELS) return false;
  const parts = Math.ceil(size / ROAD_NET);
  for (let n = 0; n < (parts + 1) ** 2; n++) {
    const [i, j] = [n % (parts + 1), Math.floor(n / (parts + 1))];
    if (roadDistance(x0 + (i * size) / parts, z0 + (j * size) / parts) < ROAD_NET) return true;
  }
  return false;
}

/** A pool of shade sets each tree on the ground, also where no shadow map reaches. */
function layTreeShade(job: TerrainChunkJob): void {
  const { x0, z0, size, step, side, quads, lowShade } = job;
  const margin = 11;
  const area = { minX: x0 - margin, maxX: x0 + size + margin, minZ: z0 - margin, maxZ: z0 + size + margin };
  for (const { kind, x, z, scale } of scatterInBounds(job.seed, area)) {
    if (kind === 'rock') continue;
    const radius = (kind === 'tree' ? 3.9 : 3) * scale;
    const thrown = lowShade ? (2.6 * scale) / FIXED_LIGHT.y : 0;
    const u = (x - FIXED_LIGHT.x * thrown - x0) / step;
    const v = (z - FIXED_LIGHT.z * thrown - z0) / step;
    const reach = radius / step;
    for (let j = Math.max(0, Math.ceil(v - reach)); j <= Math.min(quads, v + reach); j++) {
      for (let i = Math.max(0, Math.ceil(u - reach)); i <= Math.min(quads, u + reach); i++) {
        const amount = (lowShade ? 1 : 0.5) * (1 - smoothstep(0.55, 1, Math.hypot(i - u, j - v) / reach));
        job.shade[j * side + i] = Math.max(job.shade[j * side + i], amount);
      }
    }
  }
}

function fillHeightRows(job: TerrainChunkJob, last: number): void {
  for (; job.heightRows <= last; job.heightRows++) {
    const z = job.z0 + (job.heightRows - 1) * job.step;
    for (let column = 0; column < job.side; column++) {
      job.heights[job.heightRows * job.side + column] = job.heightAt(job.x0 + (column - 1) * job.step, z, job.seed);
    }
  }
}

const shape: GroundShape = { x: 0, z: 0, height: 0, slope: 0, curvature: 0 };

/** The outermost ring stands on the edge vertices and hangs down: a skirt that hides cracks to coarser neighbours. */
export function writeTerrainRow(job: TerrainChunkJob, row: number): void {
  const { side, quads, step, heights, bounds, positions, normals, colors, splats, extras, wheels } = job;
  const j = clamp(row - 1, 0, quads);
  fillHeightRows(job, j + 2);
  for (let column = 0; column < side; column++) {
    const i = clamp(column - 1, 0, quads);
    const here = (j + 1) * side + i + 1;
    const slopeX = (heights[here + 1] - heights[here - 1]) / (2 * step);
    const slopeZ = (heights[here + side] - heights[here - side]) / (2 * step);
    const around = heights[here + 1] + heights[here - 1] + heights[here + side] + heights[here - side];
    shape.x = job.x0 + i * step;
    shape.z = job.z0 + j * step;
    shape.height = heights[here];
    shape.slope = Math.sqrt(slopeX * slopeX + slopeZ * slopeZ);
    shape.curvature = (around - 4 * shape.height) / (step * step);
    const { color, splat, extra } = paintGround(shape, job.seed, bounds, job.lowShade);

    const vertex = row * side + column;
    const inSkirt = i !== column - 1 || j !== row - 1;
    const length = Math.sqrt(1 + shape.slope ** 2);
    const shade = job.shade[j * side + i];
    positions[vertex * 3] = shape.x;
    positions[vertex * 3 + 1] = shape.height - (inSkirt ? 0.3 + shape.slope * job.skirtSpan : 0);
    positions[vertex * 3 + 2] = shape.z;
    normals[vertex * 3] = -slopeX / length;
    normals[vertex * 3 + 1] = 1 / length;
    normals[vertex * 3 + 2] = -slopeZ / length;
    colors[vertex * 3] = color.r * (1 - 0.64 * shade); // shade is blue
    colors[vertex * 3 + 1] = color.g * (1 - 0.52 * shade);
    colors[vertex * 3 + 2] = color.b * (1 - 0.25 * shade);
    job.uvs[vertex * 2] = (shape.x - bounds.minX) / (bounds.maxX - bounds.minX);
    job.uvs[vertex * 2 + 1] = (shape.z - bounds.minZ) / (bounds.maxZ - bounds.minZ);
    for (let part = 0; splats && extras && part < 4; part++) {
      splats[vertex * 4 + part] = splat[part];
      extras[vertex * 4 + part] = extra[part];
    }
    if (!wheels) continue;
    const { across, worn } = wheelsAt(shape.x, shape.z);
    wheels[vertex * 2] = across;
    wheels[vertex * 2 + 1] = 2 + worn;
  }
}

/** Quads are stored in tiles of three by three, which keeps neighbours in the GPU's vertex cache. */
export function writeTiledIndices({ side, positions, indices }: TerrainChunkJob, row: number): void {
  const quads = side - 1;
  const tileRow = row - (row % 3);
  const tileHeight = Math.min(3, quads - tileRow);
  const drop = (from: number, to: number) => Math.abs(positions[from * 3 + 1] - positions[to * 3 + 1]);
  for (let column = 0; column < quads; column++) {
    const tileColumn = column - (column % 3);
    const tileWidth = Math.min(3, quads - tileColumn);
    const start = tileRow * quads + tileColumn * tileHeight + (row - tileRow) * tileWidth + column - tileColumn;
    const a = row * side + column;
    const b = a + 1;
    const d = a + side;
    const f = d + 1;
    // The flatter diagonal, else ridges look like saws. The lattice reads heights along the same one.
    const acrossBD = drop(b, d) <= drop(a, f);
    indices[start * 6] = a;
    indices[start * 6 + 1] = d;
    indices[start * 6 + 2] = acrossBD ? b : f;
    indices[start * 6 + 3] = acrossBD ? b : a;
    indices[start * 6 + 4] = acrossBD ? d : f;
    indices[start * 6 + 5] = acrossBD ? f : b;
  }
}

/** The whole build, pausing after each row. */
export function* terrainChunkSteps(job: TerrainChunkJob): Steps<ChunkBuffers> {
  for (let row = 0; row < job.side; row++) {
    writeTerrainRow(job, row);
    if (row > 0) writeTiledIndices(job, row - 1);
    yield;
  }
  const { positions, normals, colors, uvs, splats, extras, wheels, indices } = job;
  return { positions, normals, colors, uvs, splats, extras, wheels, indices };
}

export function buildTerrainChunk(params: ChunkParams): ChunkBuffers {
  return runAtOnce(terrainChunkSteps(createTerrainChunkJob(params)));
}
