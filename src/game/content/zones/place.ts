// What makes one stretch of land unlike the next: its ground, what grows on it, its light. Heights stay as they are.

import type { Point } from '../shared/geometry';
import type { GroundKind } from '../terrain/paint/groundKinds';
import type { Circle } from './zoneDef';

export type UndergrowthKind = 'bush' | 'bushFlowers' | 'fern' | 'mushroom';

export interface TreeSpecies {
  model: 'oak' | 'pine' | 'twisted' | 'dead';
  /** sRGB. */
  leaves?: number;
  /** Factor on the bark's light. */
  bark?: number;
}

/** Places lie over each other in the order of their list: each changes only what it names. */
export interface Place extends Circle {
  /** Draws the circle out into a band that ends here: a path, a bank, a gully. */
  to?: Point;
  /** Yards inside its ragged rim over which it fades in. A third of the radius if absent. */
  edge?: number;
  /** Below 1 the land shows through, in patches. */
  strength?: number;
  /** Keeps it to ground that lies so many yards above the water: `[-1, 1]` is a pool's rim, `[30, 99]` a summit. */
  heights?: readonly [from: number, to: number];
  ground?: GroundKind;
  /** Roads lie on its ground, even where that is bare: for what covers a whole land. */
  belowRoads?: boolean;

  /** Factors on what would grow here anyway. Grass also keeps off all ground that isn't grassy. */
  grassHeight?: number;
  flowers?: number;
  /** 1 is a closed bed of reeds, on dry ground too. */
  reeds?: number;
  /** In place of the biome's. 1 is a plant every 3.4 yards; a kind named twice grows twice as often. */
  undergrowth?: { density: number; kinds: readonly UndergrowthKind[] };
  /**
   * In place of the biome's trees and rocks, and inside camps too; trunks are bodies, and keep off roads, props and what
   * must be reached. Yards between them; no species makes a clearing.
   */
  trees?: { spacing: number; scale: readonly [least: number, most: number]; species: readonly TreeSpecies[] };

  /** 0 to 1: how far the light sinks and the air thickens for whoever stands in it. */
  gloom?: number;
  /** Roads have no lamps here. */
  unlit?: boolean;
}

export const NO_UNDERGROWTH: Place['undergrowth'] = { density: 0, kinds: [] };
export const NO_TREES: Place['trees'] = { spacing: 12, scale: [1, 1], species: [] };
