// Hedgewick's own village: clipped out of yew and box, and not quite finished.

import { building, type DecorModel, model } from './decorModel';

/** Where the ground falls away, it stands on a wall of the path's brick. */
const BRICK = 0xa9745c;

export const hedgewickDecor = {
  clippedHouse: building('clippedHouse', [8, 8, 8], BRICK, 0.5),
  tallHouse: building('tallHouse', [8.8, 10.2, 8], BRICK, 0.6),
  broodyInn: building('broodyInn', [9, 7.8, 10], BRICK, 0.6),
  peacockTavern: building('peacockTavern', [9.6, 12.6, 8.2], BRICK, 0.6),
  spiralChapel: building('spiralChapel', [6.6, 15, 9.6], BRICK, 0.6),
  potSmithy: { ...building('potSmithy', [10.2, 9.6, 10.2], 0xa0522f), piles: [{ r: 4.6 }] },
  glassMarket: building('glassMarket', [7.8, 6.9, 6.2], BRICK, 0.2),
  greatShears: { ...model('greatShears', [7.7, 6.95, 4]), aloft: 2.88, lamp: { x: 0, y: 2.4, look: 'chandelier' } },
  shearHandles: model('shearHandles', [8.3, 6.5, 2.8], { x: -3.05, z: -0.4, r: 0.6 }, { x: 3.35, z: -0.4, r: 0.6 }),
  canWell: model('canWell', [3, 3.7, 3]),
  barrowStall: { ...model('barrowStall', [2.5, 2.7, 2.1]), lamp: { x: 0, y: 1.7, z: 0.8 } },
  roseCourt: { ...model('roseCourt', [12.1, 0.1, 11.85]), draped: true },
  hedgeFoot: { ...model('hedgeFoot', [4.1, 0.65, 1.8]), draped: true },
  knotBed: { ...model('knotBed', [5.7, 0.6, 5.7]), draped: true },
  petalDrift: { ...model('petalDrift', [4.7, 0.12, 2.3]), draped: true },
  ropedDaisy: model('ropedDaisy', [1.3, 0.82, 1.3]),
  clippingsHeap: { ...model('clippingsHeap', [2.7, 1.7, 2.6]), draped: true },
} satisfies Record<string, DecorModel>;
