import type { Stage } from '../stage';
import type { PlacedAssets } from './placedAssets';

let make: ((stage: Stage) => PlacedAssets) | null = null;

/** From now on a renderer has a layer for what was placed. Its code comes with whoever needs it. */
export function drawPlacedAssets(maker: (stage: Stage) => PlacedAssets): void {
  make = maker;
}

export const placedLayerFor = (stage: Stage): PlacedAssets | null => make?.(stage) ?? null;
