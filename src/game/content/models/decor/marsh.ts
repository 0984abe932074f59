// What the places of the marsh are made of.

import { type DecorModel, model } from './decorModel';

export const marshDecor = {
  mossTree: model('mossTree', [6.9, 7.7, 7.1], { r: 0.8 }),
  reedBed: model('reedBed', [4.4, 2.2, 4.4]),
  prowlerNest: { ...model('prowlerNest', [4, 0.65, 3.8]), draped: true },
  eggSacs: model('eggSacs', [3.2, 1.6, 3.2]),
  witchStake: { ...model('witchStake', [1, 2.2, 0.42]), lamp: { x: 0.3, y: 1.7, look: 'mirelight' } },
  pilings: { ...model('pilings', [4.1, 1.1, 0.55]), draped: true },

  sunkenBelfry: {
    ...model('sunkenBelfry', [5.6, 12.5, 4.8], { x: 0.5, hw: 2, hd: 2 }),
    lamp: { x: 0, y: 3, z: 3, look: 'mirelight' },
  },
  sunkenNave: {
    ...model('sunkenNave', [8.2, 7.5, 10.7], { z: 0.5, hw: 3.7, hd: 4.6 }),
    lamp: { x: 0, y: 3, z: 6, look: 'mirelight' },
  },
  bastionGate: {
    ...model('bastionGate', [19.6, 12.8, 6.9], { hw: 4, hd: 1.6 }, { x: -5.6, r: 2.8 }, { x: 5.6, r: 2.8 }),
    lamp: { x: 0, y: 3.6, z: 3, look: 'mirelight' },
  },
  bastionTower: { ...model('bastionTower', [8.5, 10.9, 7.1], { x: 0.8, r: 2.9 }), rigid: true },
  bastionWall: model('bastionWall', [8.3, 5.9, 2.8], { hw: 4, hd: 0.9 }),

  trollMound: model('trollMound', [9.5, 6.3, 9.8], { r: 4.5 }),
  boneTotem: model('boneTotem', [2.5, 4.7, 0.93], { r: 0.2 }),
  giantRibs: {
    ...model('giantRibs', [4.7, 3.5, 6.1], { x: -2, hw: 0.25, hd: 2.7 }, { x: 2, hw: 0.25, hd: 2.7 }),
    draped: true,
  },
  fishTotem: model('fishTotem', [1.5, 3.8, 0.36], { r: 0.15 }),
  graveBanner: model('graveBanner', [1.7, 5, 0.39], { r: 0.15 }),
  callingAltar: {
    ...model('callingAltar', [4.8, 5.4, 2.7], { hw: 2.1, hd: 1.1 }),
    lamp: { x: 0, y: 1.8, z: 1, look: 'ritual' },
  },
  coffins: { ...model('coffins', [2.1, 0.97, 2.1], { hw: 1, hd: 1, top: 0.8 }), draped: true },
} satisfies Record<string, DecorModel>;
