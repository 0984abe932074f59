// Woods and hills by the dozen. The same seed and settings give the same ones.

import { SeededRandom } from '../../game/content/shared/random';
import type { Placement, TerrainEdit } from '../../game/content/zones/assembly';
import type { Bounds } from '../../game/content/zones/zoneDef';

interface Sowing {
  bounds: Bounds;
  seed: number;
  count: number;
  /** Where nothing may come. */
  avoid?(x: number, z: number): boolean;
}

export interface ScatterOptions extends Sowing {
  assetIds: readonly string[];
  minScale: number;
  maxScale: number;
}

export interface HillOptions extends Sowing {
  minRadius: number;
  maxRadius: number;
  minHeight: number;
  maxHeight: number;
}

const TRIES = 8; // for each that is wanted
const HILL_SEED = 0x9e3779b9;

function sow<T>({ bounds, seed, count, avoid }: Sowing, make: (x: number, z: number, random: SeededRandom) => T): T[] {
  const random = new SeededRandom(seed);
  const width = Math.max(0, bounds.maxX - bounds.minX);
  const depth = Math.max(0, bounds.maxZ - bounds.minZ);
  const sown: T[] = [];
  for (let i = 0; i < count * TRIES && sown.length < count; i++) {
    const x = bounds.minX + random.next() * width;
    const z = bounds.minZ + random.next() * depth;
    if (!avoid?.(x, z)) sown.push(make(x, z, random));
  }
  return sown;
}

export function scatterPlacements(options: ScatterOptions): Placement[] {
  const { assetIds, minScale, maxScale } = options;
  if (assetIds.length === 0) return [];
  return sow(options, (x, z, random) => {
    const assetId = random.pick(assetIds);
    const scale = random.range(minScale, maxScale);
    return { assetId, x, z, rotY: random.range(0, 2 * Math.PI), scale, collide: false };
  });
}

export function generateHills(options: HillOptions): TerrainEdit[] {
  const { seed, minRadius, maxRadius, minHeight, maxHeight } = options;
  return sow({ ...options, seed: (seed ^ HILL_SEED) >>> 0 }, (x, z, random) => {
    const radius = random.range(minRadius, maxRadius);
    return { x, z, radius, delta: random.range(minHeight, maxHeight), falloff: 'smooth' };
  });
}
