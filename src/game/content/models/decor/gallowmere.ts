// Gallowmere's own village. Plots, wells, stalls and fences have their bodies from the records that name them.

import { building, type DecorModel, floor, model } from './decorModel';

const tarred = (name: string, size: DecorModel['size']) => building(name, size, 0x5d645f, 0.3);

export const gallowmereDecor = {
  tarredHouse: tarred('tarredHouse', [6, 8, 6]),
  tarredInn: tarred('tarredInn', [6, 7.8, 7]),
  rooflessChapel: { ...tarred('rooflessChapel', [5, 10.8, 7]), lamp: { x: 0, y: 1.6, z: -1.2, look: 'mirelight' } },
  gallowsWell: { ...model('gallowsWell', [3.3, 1.6, 3.3]), lamp: { x: 0, y: 4.5, look: 'chandelier' } },
  candleWheel: { ...model('candleWheel', [7.9, 9.5, 6.2]), aloft: 6 },
  gallowsPost: model('gallowsPost', [2.9, 16.4, 1.8], { x: 0.5, r: 0.5 }),
  candleStall: { ...model('candleStall', [2.4, 2.4, 2]), lamp: { x: 0, y: 1.4, z: 1 } },
  coffinFence: model('coffinFence', [2, 1.5, 0.18]),
  ledgerRing: { ...model('ledgerRing', [15.7, 0.21, 15.7]), draped: true },
  ledgerPath: floor('ledgerPath', [3.2, 0.14, 8]),
} satisfies Record<string, DecorModel>;
