// Wickharbor's own village, and the light that it flies.

import { building, type DecorModel, model } from './decorModel';

const built = (name: string, size: DecorModel['size']) => building(name, size, 0xcfc9ba, 0.35);

export const wickharborDecor = {
  beamHouse: built('beamHouse', [5, 8, 5]),
  leeHouse: built('leeHouse', [5, 8, 5]),
  luffHouse: built('luffHouse', [5, 8, 5]),
  galeInn: built('galeInn', [6, 7.8, 7]),
  harbourHall: built('harbourHall', [10.4, 15, 7.9]),
  leeTavern: built('leeTavern', [9.4, 10.9, 8.2]),
  woolMarket: built('woolMarket', [7.8, 5.9, 7.1]),
  netLoft: built('netLoft', [9.8, 8.2, 7.1]),
  slipYard: built('slipYard', [10.2, 10, 7.8]),
  steading: built('steading', [7.8, 7.9, 6.7]),
  anchorWell: model('anchorWell', [5.6, 6.7, 5.6]),
  wickKite: { ...model('wickKite', [29.85, 8.1, 11.45]), aloft: 5.3, lamp: { x: 4, y: 0.5 } },
  hoodStall: model('hoodStall', [2.4, 2.6, 2]),
  leaningPales: model('leaningPales', [2.2, 1.15, 0.25]),
  galeWashing: model('galeWashing', [3.8, 2.8, 5.5], ...[-2.5, 2.5].map((z) => ({ x: 0.1, z, r: 0.15 }))),
  hatNet: model('hatNet', [2.4, 3.3, 5.2], ...[-2.5, 2.5].map((z) => ({ x: 0.1, z, r: 0.15 }))),
  footGrass: { ...model('footGrass', [3.7, 0.95, 1.7]), draped: true },
  windrow: { ...model('windrow', [6.3, 0.45, 2.1]), draped: true },
  spareLine: { ...model('spareLine', [6.2, 0.3, 3.7]), draped: true },
} satisfies Record<string, DecorModel>;
