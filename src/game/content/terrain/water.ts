import { activeWorld } from '../activeWorld';
import { WATER_LEVEL } from './forms/shaper';
import { terrainHeight } from './lattice';

export { WATER_LEVEL };

/** Of every lake and of the sea: a custom map may set its own. */
export function currentWaterLevel(): number {
  return activeWorld().waterLevel ?? WATER_LEVEL;
}

/** Minus infinity where there is no water. */
export function waterSurfaceHeight(x: number, z: number, seed: number): number {
  const level = currentWaterLevel();
  return terrainHeight(x, z, seed) < level ? level : -Infinity;
}
