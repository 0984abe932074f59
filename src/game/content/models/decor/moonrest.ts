// Moonrest's own village. Plots, wells and stalls have their bodies from the records that name them.

import { building, type DecorModel, floor, model } from './decorModel';

const grown = (name: string, size: DecorModel['size'], ...piles: DecorModel['bodies']): DecorModel => ({
  ...building(name, size, 0x4a4a86),
  piles,
});

export const moonrestDecor = {
  bloomHouse: grown('bloomHouse', [6, 8, 6], { r: 2.1 }),
  openInn: grown('openInn', [6, 7.8, 7], { r: 2.4 }),
  budChapel: grown('budChapel', [5, 10.8, 7], { z: 0.75, r: 1.5 }, { z: -1.85, r: 1.6 }),
  moonPool: { ...model('moonPool', [3.6, 0.94, 3.6]), lamp: { x: 0, y: 5, look: 'moonlight' } },
  sphereStalk: model('sphereStalk', [3, 5.8, 3]),
  starSphere: { ...model('starSphere', [11, 12, 11]), aloft: 5 },
  bellStall: { ...model('bellStall', [2.7, 2.9, 2.4]), lamp: { x: 0, y: 1.9, z: 0.6 } },
  flowerCot: model('flowerCot', [1.5, 1.2, 2.1], { hw: 0.7, hd: 1 }),
  moonLoom: model('moonLoom', [1.9, 2.5, 0.9], { r: 0.6 }),
  skyFloor: { ...model('skyFloor', [15.7, 0.3, 15.7]), draped: true },
  starPath: floor('starPath', [2.6, 0.16, 8.2]),
  nightPots: model('nightPots', [1.6, 1.35, 1.5], { r: 0.6 }),
  fallenPetals: { ...model('fallenPetals', [3, 0.2, 2.3]), draped: true },
  nightBorder: { ...model('nightBorder', [3, 0.8, 1.2]), draped: true },
} satisfies Record<string, DecorModel>;
