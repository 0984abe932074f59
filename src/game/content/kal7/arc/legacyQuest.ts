// The one quest of a land that the campaign hasn't reached: three clues, and home again.
import type { Point } from '../../shared/geometry';
import type { Kal7Beat } from './arcQuest';

export interface Kal7LegacyQuest {
  readonly id: string;
  readonly name: string;
  readonly giverTemplateId: string;
  readonly sites: readonly Point[];
  /** What the giver says when it is taken, while it lasts, and at its end. */
  readonly words: Readonly<Record<Kal7Beat, string>>;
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
  words: {
    accept:
      'I keep two bridges. Last night something got over the river, and it used neither. The grass lies flat in three places, north of the town. Have a look at them for me, I would like to know what I am not being paid for.',
    reveal:
      'North of the town, three places. The wolves up there won’t touch you, they are more frightened than you are.',
    complete:
      'Burnt grass, and no ashes. So somebody carried a light over my river, and took care that nobody should see him by it. I shall hang a lamp on each bridge tonight, and wait. Here, that is for your boots.',
  },
  copperReward: 300,
  xpReward: 900,
};
