// The Farshore and the Willowfen.

import { type DecorModel, floor, model } from './decorModel';

export const shoreDecor = {
  farshoreShrub: model('farshoreShrub', [1.37, 0.96, 1.04]),
  farshoreCoral: model('farshoreCoral', [0.84, 1, 0.89]),
  farshoreDriftwood: model('farshoreDriftwood', [2.5, 0.98, 0.93]),
  farshoreTuft: model('farshoreTuft', [0.26, 0.32, 0.23]),
  riftCrack: { ...model('riftCrack', [12.2, 0.68, 5.3]), draped: true },
  riftShards: { ...model('riftShards', [2.5, 4.5, 2.9], { r: 0.6 }), lamp: { x: 0, y: 2, look: 'ritual' } },
  splitCliff: {
    ...model('splitCliff', [9.6, 11, 5.8], { hw: 4.2, hd: 2.5 }),
    lamp: { x: 0, y: 3, z: 3, look: 'ritual' },
  },
  splitStump: {
    ...model('splitStump', [9.6, 4.8, 5.6], { hw: 4.2, hd: 2.5 }),
    lamp: { x: 0, y: 2, z: 3, look: 'ritual' },
  },
  splitNeedle: {
    ...model('splitNeedle', [10.8, 17.9, 5.1], { hw: 4.5, hd: 2.4 }),
    lamp: { x: 0, y: 3, z: 3, look: 'ritual' },
  },
  leaningCliff: {
    ...model('leaningCliff', [18.7, 19.7, 7.4], { x: 2.2, hw: 5.8, hd: 3.4 }),
    lamp: { x: -4, y: 3, z: 3, look: 'ritual' },
  },
  shoreMark: model('shoreMark', [1.54, 4.2, 0.76], { r: 0.2 }),

  waterLilies: { ...model('waterLilies', [0.86, 0.13, 0.81]), draught: -0.01 },
  giantLily: { ...model('giantLily', [3.8, 0.55, 3.2]), draught: -0.02 },
  fenMushrooms: model('fenMushrooms', [0.45, 0.4, 0.33]),
  fenLog: model('fenLog', [1, 0.25, 0.21]),
  irisClump: model('irisClump', [1.12, 1.49, 1.04]),
  bogshineBulbs: model('bogshineBulbs', [1.13, 1.61, 1.02]),
  boardwalk: floor('boardwalk', [4, 0.16, 3.7]),
  fenwayGate: {
    ...model('fenwayGate', [8.8, 6.8, 3.8], { x: -3.6, hw: 0.3, hd: 1.2 }, { x: 3.6, hw: 0.3, hd: 1.2 }),
    lamp: { x: 0, y: 3.4, look: 'gateLantern' },
  },
  stiltHut: {
    ...model('stiltHut', [5.3, 6.6, 5.8], { r: 2 }),
    rigid: true,
    lamp: { x: 0, y: 3, z: 3, look: 'windows' },
  },
  amberSteps: floor('amberSteps', [4, 0.27, 5.1]),
  amberPillar: { ...model('amberPillar', [1.5, 4.5, 1.31], { r: 0.6 }), lamp: { x: 0, y: 4 } },
} satisfies Record<string, DecorModel>;
