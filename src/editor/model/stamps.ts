// What one touch of a brush does to the ground.

import { clamp01 } from '../../game/content/shared/numbers';
import type { TerrainEdit } from '../../game/content/zones/assembly';
import type { Bounds } from '../../game/content/zones/zoneDef';

export const brushSizes = { min: 4, max: 60 }; // yards
export const brushStrengths = { min: 1, max: 30 };

export const EMPTY_BOUNDS: Readonly<Bounds> = { minX: Infinity, maxX: -Infinity, minZ: Infinity, maxZ: -Infinity };

export const squareAround = (x: number, z: number, reach: number): Bounds => ({
  minX: x - reach,
  maxX: x + reach,
  minZ: z - reach,
  maxZ: z + reach,
});

export const editBounds = ({ x, z, radius }: TerrainEdit): Bounds => squareAround(x, z, radius);

export const unionBounds = (a: Readonly<Bounds>, b: Readonly<Bounds>): Bounds => ({
  minX: Math.min(a.minX, b.minX),
  maxX: Math.max(a.maxX, b.maxX),
  minZ: Math.min(a.minZ, b.minZ),
  maxZ: Math.max(a.maxZ, b.maxZ),
});

export const isEmpty = ({ minX, maxX }: Readonly<Bounds>): boolean => minX > maxX;

type HeightAt = (x: number, z: number) => number;
/** As shares of the radius, with how much of the disc each ring stands for. */
const RINGS = [
  { at: 0.4, weight: 0.3 },
  { at: 0.8, weight: 0.7 },
];
const POINTS_ROUND = 8;
/** Of the way to the mean: the ground round the middle moves along, and would else be carried past it. */
const MOST = 0.7;

/** Moves the middle towards the mean of all ground under the brush. */
export function smoothStamp(x: number, z: number, radius: number, strength: number, heightAt: HeightAt): TerrainEdit {
  let mean = 0;
  for (const { at, weight } of RINGS) {
    for (let i = 0; i < POINTS_ROUND; i++) {
      const angle = (2 * Math.PI * i) / POINTS_ROUND;
      const height = heightAt(x + at * radius * Math.sin(angle), z + at * radius * Math.cos(angle));
      mean += (weight * height) / POINTS_ROUND;
    }
  }
  const delta = MOST * clamp01(strength / brushStrengths.max) * (mean - heightAt(x, z));
  return { x, z, radius, delta, falloff: 'smooth' };
}

export const flattenStamp = (
  x: number,
  z: number,
  radius: number,
  target: number,
  hasHardEdge: boolean,
): TerrainEdit => ({ x, z, radius, delta: target, falloff: hasHardEdge ? 'flat' : 'smooth', mode: 'level' });
