// The Amberfall, the Palmreach, the Drakelands and the Frostveil.

import { type DecorModel, model } from './decorModel';

export const farWildsDecor = {
  orchardTree: model('orchardTree', [4.3, 5, 4.3], { r: 0.4 }),
  leafDrift: { ...model('leafDrift', [2.6, 0.4, 2.4]), draped: true },
  floatingLantern: model('floatingLantern', [0.59, 0.68, 0.59]),
  lanternFerry: { ...model('lanternFerry', [2.5, 3.1, 7.8], { hw: 1, hd: 2.6 }), draught: 0.3, lamp: { x: 0, y: 2.6 } },
  wreckedFerry: model('wreckedFerry', [5.3, 3.2, 6.9], { hw: 1.2, hd: 2.8 }),
  leaningMonolith: {
    ...model('leaningMonolith', [7.5, 14.2, 4.1], { x: -1.6, hw: 2.2, hd: 1.2 }),
    rigid: true,
    lamp: { x: 0, y: 3, z: 3 },
  },
  sapKettle: {
    ...model('sapKettle', [2.8, 1.65, 1.8], { hw: 1.5, hd: 0.9 }),
    lamp: { x: -0.5, y: 1.8, look: 'forge' },
  },

  palm: model('palm', [6.7, 8.4, 6.4], { x: 0.2, z: 0.15, r: 0.35 }),
  broadLeaves: model('broadLeaves', [2.5, 1.7, 2.4]),
  vineTangle: model('vineTangle', [6.1, 7.2, 3.4]),
  pearlwake: model('pearlwake', [10.1, 12.4, 22.7], { x: 2, z: -1.5, hw: 3.2, hd: 8.5 }),
  sunkenIdol: {
    ...model('sunkenIdol', [12.5, 10.5, 7.2], { x: -1.7, hw: 3.2, hd: 2.7 }),
    lamp: { x: -2, y: 4, z: 4, look: 'crystal' },
  },

  basaltColumns: model('basaltColumns', [0.83, 0.64, 0.82], { r: 0.4 }),
  bloodglassShards: model('bloodglassShards', [0.77, 0.85, 0.85], { r: 0.2 }),
  ashThorn: model('ashThorn', [1.05, 1.3, 1.01]),
  drakeSkeleton: model('drakeSkeleton', [6, 6.2, 20.6], { z: 8, r: 1.2 }),

  snowDrift: { ...model('snowDrift', [3.2, 1.1, 2.2]), draped: true },
  iceCrystals: model('iceCrystals', [1.3, 1.5, 1.3]),
  frozenReeds: model('frozenReeds', [1.83, 2.1, 1.87]),
  frozenFall: model('frozenFall', [10.1, 9.5, 5], { hw: 4.8, hd: 2 }),
  auroraStone: { ...model('auroraStone', [2.2, 5.6, 2], { r: 0.8 }), lamp: { x: 0, y: 4.4, look: 'crystal' } },
  sledge: model('sledge', [1.2, 1.37, 3], { hw: 0.6, hd: 1.3, top: 1.2 }),
} satisfies Record<string, DecorModel>;
