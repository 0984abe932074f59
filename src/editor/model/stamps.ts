// What one touch of a brush does to the ground.

import { clamp01, lerp } from '../../game/content/shared/numbers';
import type { TerrainEdit } from '../../game/content/zones/assembly';
import type { Bounds } from '../../game/content/zones/zoneDef';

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
const POINTS_ROUND = 8;
const FULL_STRENGTH = 30;

/** Towards the mean of the ground round the middle: all the way at full strength. */
export function smoothStamp(x: number, z: number, radius: number, strength: number, heightAt: HeightAt): TerrainEdit {
  let sum = 0;
  for (let i = 0; i < POINTS_ROUND; i++) {
    const angle = (2 * Math.PI * i) / POINTS_ROUND;
    sum += heightAt(x + 0.7 * radius * Math.sin(angle), z + 0.7 * radius * Math.cos(angle));
  }
  const delta = lerp(heightAt(x, z), sum / POINTS_ROUND, clamp01(strength / FULL_STRENGTH));
  return { x, z, radius, delta, falloff: 'smooth', mode: 'level' };
}

export const flattenStamp = (
  x: number,
  z: number,
  radius: number,
  target: number,
  hasHardEdge: boolean,
): TerrainEdit => ({ x, z, radius, delta: target, falloff: hasHardEdge ? 'flat' : 'smooth', mode: 'level' });
