// The first quest of a world without the campaign: three clues, and home again.
import type { Point } from '../../shared/geometry';

export interface Kal7LegacyQuest {
  readonly id: string;
  readonly name: string;
  readonly giverTemplateId: string;
  readonly sites: readonly Point[];
  readonly copperReward: number;
  readonly xpReward: number;
}

export const kal7LegacyQuest: Kal7LegacyQuest = {
  id: 'kal7_m01_q01',
  name: 'Tracks at the Ford',
  giverTemplateId: 'kal7_tarek_duas_pontes',
  sites: [
    { x: 42, z: 58 },
    { x: -36, z: 84 },
    { x: 18, z: 112 },
  ],
  copperReward: 300,
  xpReward: 900,
};
