// Lanternmere's own village. Plots, the well, stalls and fences have their bodies from the records that name them.

import { building, type DecorModel, model } from './decorModel';

const hung = (name: string, size: DecorModel['size'], ...piles: DecorModel['bodies']): DecorModel => ({
  ...building(name, size, 0xa98c64),
  piles,
});

export const lanternmereDecor = {
  lanternHouse: hung('lanternHouse', [6, 8, 6], { r: 2.35 }),
  pressInn: hung('pressInn', [6, 7.8, 7], { hw: 2.3, hd: 2.7 }),
  lanternChapel: hung('lanternChapel', [5, 10.8, 7], { z: 1.3, r: 1.7 }, { z: -1.4, hw: 2, hd: 1.8 }),
  mapleWell: model('mapleWell', [4.9, 8, 4.9]),
  mapleCrown: { ...model('mapleCrown', [16.5, 8, 16.5]), aloft: 6.5 },
  greatLantern: { ...model('greatLantern', [3.6, 5.2, 3.6]), aloft: 3.4, lamp: { x: 0, y: 0.4 } },
  lanternString: { ...model('lanternString', [12, 2.53, 0.65]), aloft: 6.3 },
  mereString: {
    ...model('mereString', [20.8, 7, 0.8], ...[-10, 0, 10].map((x) => ({ x, r: 0.15 }))),
    draught: 1.3,
    lamp: { x: 0, y: 4 },
  },
  pumpkinStall: { ...model('pumpkinStall', [2.5, 2.6, 2.4]), lamp: { x: 0, y: 1.6, z: 1 } },
  lanternFence: model('lanternFence', [2.1, 1.53, 0.37]),
  lanternYoke: { ...model('lanternYoke', [2.2, 4.1, 0.8], { r: 0.2 }), lamp: { x: 0.5, y: 2.6 } },
  leafFloor: { ...model('leafFloor', [17.1, 0.1, 20]), draped: true },
  harvestBank: { ...model('harvestBank', [3.4, 0.7, 1.5]), draped: true },
  harvestHeap: model('harvestHeap', [2.9, 1.9, 2.2], { r: 0.95 }),
} satisfies Record<string, DecorModel>;
