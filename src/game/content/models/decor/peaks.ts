// What the places of the peaks are made of.

import { type DecorModel, model } from './decorModel';

export const peaksDecor = {
  tor: model('tor', [7.4, 9.2, 4.8], { x: -1.4, r: 2 }, { x: 1.3, r: 2.2 }),
  rockTeeth: { ...model('rockTeeth', [6, 3.3, 2.5], { hw: 2.8, hd: 0.9 }), draped: true },
  stormCrag: {
    ...model('stormCrag', [8.5, 11.9, 4.8], { hw: 3.6, hd: 1.9 }),
    lamp: { x: 0, y: 3, z: 2.5, look: 'crystal' },
  },
  stormShards: model('stormShards', [1.4, 1.5, 1.5]),
  mereCrystals: { ...model('mereCrystals', [1.9, 3.2, 1.8], { r: 0.7 }), lamp: { x: 0, y: 2, look: 'crystal' } },
  cairn: model('cairn', [1.5, 1.9, 1.2], { r: 0.55 }),
  beacon: { ...model('beacon', [2.7, 5.4, 2.6], { r: 1.3 }), footing: 0x5a6474, fire: { y: 4.6, size: 2.3 } },
  catDen: model('catDen', [7.9, 5.4, 6], { x: -1.5, r: 2.3 }, { x: 1.5, r: 2.3 }),
  burrow: { ...model('burrow', [5.2, 2.4, 4.4], { r: 2.1 }), draped: true, lamp: { x: 0, y: 2, z: 2.4 } },
  headframe: model('headframe', [3.6, 6, 2.8], { r: 1.5 }),

  ogreStakes: { ...model('ogreStakes', [5, 4.9, 2.2], { z: 0.5, hw: 2.5, hd: 0.6 }), draped: true },
  ogreGate: { ...model('ogreGate', [10.9, 8.4, 2.8], { x: -4.4, r: 0.9 }, { x: 4.4, r: 0.9 }), draped: true },
  ogreHut: { ...model('ogreHut', [7.1, 6, 7], { r: 3.1 }), draped: true },
  cauldron: { ...model('cauldron', [2.9, 2.3, 2.8], { r: 1.3 }), lamp: { x: 0, y: 0.8, look: 'forge' } },
  wyrmPavilion: { ...model('wyrmPavilion', [6.9, 6.4, 6.9], { r: 2.6 }), draped: true },
  wyrmBanner: model('wyrmBanner', [2.7, 5.3, 0.71], { r: 0.15 }),
  brokenArms: { ...model('brokenArms', [3.2, 2, 3.1]), draped: true },
  fallenStandard: model('fallenStandard', [1.9, 4.6, 1.1], { x: -0.2, r: 0.4 }),
  wreckedCatapult: { ...model('wreckedCatapult', [3.1, 4.3, 4.5], { hw: 1.3, hd: 2.1 }), draped: true },
  stablesSign: model('stablesSign', [2.9, 4, 0.81], { r: 0.2 }),

  sanctumFront: {
    ...model('sanctumFront', [26.9, 18.4, 10.5], { z: -1.4, hw: 13, hd: 3.9 }),
    lamp: { x: 0, y: 4, z: 5, look: 'crystal' },
  },
  wyrmPillar: model('wyrmPillar', [1.6, 6.6, 1.8], { r: 0.8 }),
  wyrmAltar: {
    ...model('wyrmAltar', [3.8, 4.5, 4.6], { hw: 1.8, hd: 2.2 }),
    lamp: { x: 0, y: 1.6, z: 2.4, look: 'forge' },
  },
} satisfies Record<string, DecorModel>;
