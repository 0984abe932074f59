// What those who live off the fen leave standing about.

import { type DecorModel, model } from './decorModel';

export const fenbridgeDecor = {
  mirelightPost: {
    ...model('mirelightPost', [1.3, 3, 0.56], { x: -0.35, r: 0.2 }),
    lamp: { x: 0.35, y: 2.3, look: 'mirelight' },
  },
  smokingRack: model('smokingRack', [3.2, 2.1, 1.2], { hw: 1.5, hd: 0.45 }),
  eelTraps: model('eelTraps', [1.35, 1.2, 1.6], { r: 0.7, top: 0.9 }),
  dryingNet: model('dryingNet', [4.1, 2.2, 0.5], { hw: 2, hd: 0.12 }),
  reedSheaves: model('reedSheaves', [1.6, 2, 1.6], { r: 0.7 }),
} satisfies Record<string, DecorModel>;
