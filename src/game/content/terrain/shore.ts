import { terrainHeight } from './lattice';
import { currentWaterLevel } from './water';

export interface ShoreValues {
  /** Positive over water. */
  shoreDepth: Float32Array;
  shoreSlope: Float32Array;
}

const SLOPE_REACH = 1.5; // yards

export function waterDepthAt(x: number, z: number, seed: number): number {
  return currentWaterLevel() - terrainHeight(x, z, seed);
}

export function waterShoreSlopeAt(x: number, z: number, seed: number): number {
  const alongX = terrainHeight(x + SLOPE_REACH, z, seed) - terrainHeight(x - SLOPE_REACH, z, seed);
  const alongZ = terrainHeight(x, z + SLOPE_REACH, seed) - terrainHeight(x, z - SLOPE_REACH, seed);
  return Math.max(Math.hypot(alongX, alongZ) / (2 * SLOPE_REACH), 0.001);
}

/** Measures many points, pausing now and then. */
export function* measureShore(x: Float32Array, z: Float32Array, seed: number): Generator<void, ShoreValues> {
  const count = Math.min(x.length, z.length);
  const shoreDepth = new Float32Array(count);
  const shoreSlope = new Float32Array(count);
  for (let point = 0; point < count; point++) {
    shoreDepth[point] = waterDepthAt(x[point], z[point], seed);
    shoreSlope[point] = waterShoreSlopeAt(x[point], z[point], seed);
    if (point % 64 === 63) yield;
  }
  return { shoreDepth, shoreSlope };
}
