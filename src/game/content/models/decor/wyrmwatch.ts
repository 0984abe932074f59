// Wyrmwatch's own village, and the crossbow over its well.

import { building, type DecorModel, model } from './decorModel';

const house = (name: string, size: DecorModel['size']) => building(name, size, 0xb98d5e, 0.1);

/** The tower's legs. */
const posts = [-1.7, 1.7].flatMap((x) => [-1.75, 1.6].map((z) => ({ x, z, r: 0.25 })));

export const wyrmwatchDecor = {
  hedgehogHouse: house('hedgehogHouse', [5.2, 8, 5.2]),
  boltInn: house('boltInn', [6.2, 7.8, 7.2]),
  bowWell: model('bowWell', [3.2, 4.9, 3.2]),
  greatBow: { ...model('greatBow', [15.2, 8.5, 10.6]), aloft: 2.55, lamp: { x: -3, y: 2, z: 3, look: 'gateLantern' } },
  shieldStall: { ...model('shieldStall', [2.9, 2.7, 2.5]), lamp: { x: 0.8, y: 1.4, z: 1 } },
  hideTent: model('hideTent', [3.4, 2.3, 3.4], { hw: 1.5, hd: 1.5 }),
  shodFence: model('shodFence', [2, 1.95, 0.5], { hw: 1, hd: 0.2 }),
  skyTower: model('skyTower', [4.6, 9.5, 4.8], ...posts),
  hatStand: model('hatStand', [1.35, 2.5, 1.4], { r: 0.4 }),
  wetHides: model('wetHides', [2.5, 2, 1.45], { hw: 1.1, hd: 0.48 }),
  longList: { ...model('longList', [2, 0.25, 6.3]), draped: true },
  ashBank: { ...model('ashBank', [3.4, 0.5, 1.4]), draped: true },
  spentBolt: model('spentBolt', [2.2, 3.65, 1.55], { x: -0.5, r: 0.45 }),
  lastCow: model('lastCow', [1.4, 1.5, 2.25], { r: 0.62 }),
} satisfies Record<string, DecorModel>;
