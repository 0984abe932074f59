// The shrine rite at the end of the Drowned Litany.
import type { RITE_SHRINE_KINDS } from '../../shared/constants';
import type { LootTier } from './lockTables';

export type RiteIntensityId = 'gentle' | 'steady' | 'solemn';

export interface RiteIntensity {
  intensity: RiteIntensityId;
  /** How long the sequence is. */
  symbols: number;
  tries: number;
  /** How often the shrines show it. */
  playbacks: number;
  /** What a faultless rite opens. Each mistake costs one tier. */
  best: LootTier;
}

/** In the order of the panel. */
export const riteIntensities: readonly RiteIntensity[] = [
  { intensity: 'gentle', symbols: 3, tries: 3, playbacks: 2, best: 'low' },
  { intensity: 'steady', symbols: 4, tries: 2, playbacks: 2, best: 'medium' },
  { intensity: 'solemn', symbols: 6, tries: 1, playbacks: 1, best: 'premium' },
];

export type RiteShrineKind = (typeof RITE_SHRINE_KINDS)[number];
