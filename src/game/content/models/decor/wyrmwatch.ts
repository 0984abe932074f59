// Wyrmwatch's own village, and the crossbow over its well.

import { building, type DecorModel, model } from './decorModel';

const house = (name: string, size: DecorModel['size']) => building(name, size, 0xb98d5e, 0.1);

export const wyrmwatchDecor = {
  hedgehogHouse: house('hedgehogHouse', [5.2, 8, 5.2]),
  boltInn: house('boltInn', [6.2, 7.8, 7.2]),
  bowWell: model('bowWell', [3.2, 4.9, 3.2]),
  greatBow: { ...model('greatBow', [16.5, 10.5, 10.5]), aloft: 2.05 },
  shieldStall: { ...model('shieldStall', [2.9, 2.7, 2.5]), lamp: { x: 0.8, y: 1.4, z: 1 } },
  hideTent: model('hideTent', [3.4, 2.3, 3.4], { hw: 1.5, hd: 1.5 }),
  shodFence: model('shodFence', [2, 1.95, 0.5]),
  skyTower: model('skyTower', [4.6, 9.5, 4.8]),
  dragonChart: { ...model('dragonChart', [20.4, 0.14, 27.2]), draped: true },
  longList: { ...model('longList', [2, 0.25, 6.3]), draped: true },
  ashBank: { ...model('ashBank', [3.4, 0.5, 1.4]), draped: true },
  spentBolt: model('spentBolt', [2.2, 3.65, 1.55], { x: -0.5, r: 0.45 }),
  lastCow: model('lastCow', [1.4, 1.5, 2.25], { r: 0.62 }),
} satisfies Record<string, DecorModel>;
