// The words in which a land's grounds are written down.

import { fractalNoise } from '../../shared/noise';
import { smoothstep } from '../../shared/numbers';
import { currentWaterLevel } from '../water';
import type { GroundKind } from './groundKinds';
import type { GroundShape } from './groundPaint';

export interface BiomeGround {
  /** They lie over the meadow in this order, and under every place. A share is 0 to 1. */
  layers: readonly { ground: GroundKind; share(at: GroundShape): number }[];
  /** Where its roads aren't plain earth. */
  road?: GroundKind;
  /** How much of that road is so; all of it without this. */
  roadShare?: (at: GroundShape) => number;
}

/** 0 to 1, in patches of about so many yards. */
export const patches = ({ x, z }: GroundShape, yards: number, salt: number): number =>
  fractalNoise(x / yards, z / yards, salt, 2);
export const aboveWater = ({ height }: GroundShape): number => height - currentWaterLevel();
export const flatter = (than: number, { slope }: GroundShape): number =>
  1 - smoothstep(than - 0.15, than + 0.15, slope);
