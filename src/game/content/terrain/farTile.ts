// The country beyond the streamed ground: the same paint on a coarse grid that lies a little lower.

import { hasCustomTopology } from '../activeWorld';
import { fractalNoise } from '../shared/noise';
import { clamp, clamp01, lerp, smoothstep } from '../shared/numbers';
import type { Bounds } from '../zones/zoneDef';
import { type ChunkBuffers, createTerrainChunkJob, terrainBounds, terrainChunkSteps } from './chunk';
import { terrainHeight } from './lattice';
import { groundBounds, type Square, squaresBeyond } from './squares';
import { currentWaterLevel } from './water';

export interface FarTerrainSettings {
  enabled: boolean;
  spacing: number;
  /** Outer radius of the far ring. */
  envelopeFar: number;
  cameraFar: number;
}

const SETTINGS: Record<string, FarTerrainSettings | undefined> = {
  medium: { enabled: true, spacing: 16, envelopeFar: 2200, cameraFar: 2600 },
  high: { enabled: true, spacing: 12, envelopeFar: 3200, cameraFar: 3600 },
  ultra: { enabled: true, spacing: 12, envelopeFar: 3200, cameraFar: 3600 },
  insane: { enabled: true, spacing: 8, envelopeFar: 3200, cameraFar: 3600 },
};
const FAR_SINK = 1.2; // yards; it keeps a far tile under the near ground at their seam
const SEA_FLOOR_DEPTH = 6;
const OFFSHORE_DEPTH = 1.5;
const RIM = { drop: 3, overWater: 1.4 };
const FADE_OUT = 90; // yards beyond the land's bounds

/** A custom map without a coast goes on as land, for as far as one sees. */
export const isSurroundedBySea = (): boolean => !hasCustomTopology();

export function farTerrainSettings(tier: string, disabled = false): FarTerrainSettings {
  return (disabled ? undefined : SETTINGS[tier]) ?? { enabled: false, spacing: 0, envelopeFar: 0, cameraFar: 950 };
}

/** Where the coast begins; where there is none, the end of the ground that can be walked on, so that no step shows. */
const landBounds = (): Bounds => (isSurroundedBySea() ? terrainBounds() : groundBounds());

export function farTerrainHeight(x: number, z: number, seed: number, land = landBounds()): number {
  const { minX, maxX, minZ, maxZ } = land;
  const [edgeX, edgeZ] = [clamp(x, minX, maxX), clamp(z, minZ, maxZ)];
  const outside = Math.hypot(x - edgeX, z - edgeZ);
  // On lattice points a height costs one sample instead of four.
  const groundAt = (atX: number, atZ: number) => terrainHeight(2 * Math.round(atX / 2), 2 * Math.round(atZ / 2), seed);
  const waterLevel = currentWaterLevel();
  const edge = outside > 0 ? groundAt(edgeX, edgeZ) : 0;
  const beyond = isSurroundedBySea()
    ? waterLevel - SEA_FLOOR_DEPTH
    : Math.max(edge - RIM.drop, waterLevel + RIM.overWater);
  if (outside >= FADE_OUT) return beyond;
  let height = lerp(groundAt(x, z), beyond, smoothstep(0, FADE_OUT, outside));
  // No shoals off a coast that lies under water.
  if (outside > 0 && isSurroundedBySea() && edge < waterLevel) height = Math.min(height, waterLevel - OFFSHORE_DEPTH);
  const peak = clamp01((height - 16) / 14);
  if (peak === 0) return height;
  const wear =
    3.5 * (1 - fractalNoise(0.045 * x, 0.045 * z, seed + 977, 3)) +
    1.25 * (1 - fractalNoise(0.13 * x, 0.13 * z, seed + 991, 2));
  return height - peak * wear;
}

/** The land that goes on beyond the near ground, as far as one sees. */
export const rimSquares = (reach: number): Square[] =>
  isSurroundedBySea() ? [] : squaresBeyond(groundBounds(), reach);

/** Pauses after each row, so that the caller can spread a tile over frames. */
export function* buildFarTile(tile: Square, spacing: number, seed: number): Generator<void, ChunkBuffers> {
  const params = { ...tile, spacing, seed, withSplat: true, skirtSpan: spacing, lowShade: false };
  const land = landBounds();
  const heightAt = (x: number, z: number) => farTerrainHeight(x, z, seed, land);
  const buffers = yield* terrainChunkSteps(createTerrainChunkJob(params, heightAt));
  // Shores stay where they are, or the sea would eat the lowlands.
  const shore = currentWaterLevel();
  for (let y = 1; y < buffers.positions.length; y += 3) {
    buffers.positions[y] -= FAR_SINK * smoothstep(shore, shore + 4, buffers.positions[y]);
  }
  return buffers;
}
