// Highwatch's own village, and the wall that it is there for.

import { building, type DecorModel, floor, model } from './decorModel';
import { GATE_TOWERS } from './garrison';

const GREY = 0x6c727b;
const gateTowers = [-1, 1].map((side) => ({ x: side * GATE_TOWERS.x, hw: GATE_TOWERS.half, hd: GATE_TOWERS.half }));
const wall = { hw: 3, hd: 0.8 };

export const highwatchDecor = {
  towerHouse: building('towerHouse', [6.4, 8, 5.7], GREY, 0.3),
  garrisonInn: building('garrisonInn', [6.3, 7.8, 7.2], GREY, 0.3),
  watchChapel: building('watchChapel', [4.9, 10.8, 7.7], GREY, 0.3),
  hornWell: model('hornWell', [3.2, 1.2, 3.2]),
  hornCradle: { ...model('hornCradle', [2.5, 3, 2.9]), aloft: 0.95 },
  greatHorn: { ...model('greatHorn', [13.6, 5.8, 6.3]), aloft: 3.6 },
  hornReed: { ...model('hornReed', [7.5, 2.9, 2.1]), aloft: 1.4 },
  hornStep: { ...model('hornStep', [1, 1.6, 1], { r: 0.42 }), fire: { y: 0.65, size: 0.5 } },
  leeStall: { ...model('leeStall', [2.7, 2.8, 2.1]), lamp: { x: 0.8, y: 1.4, z: 1 } },
  leeFire: { ...model('leeFire', [1.2, 1.5, 0.9], { r: 0.42 }), fire: { y: 0.75, size: 0.85, look: 'lantern' } },
  spearRail: model('spearRail', [2, 2.35, 0.55]),
  snowBank: { ...model('snowBank', [5.2, 0.6, 2]), draped: true },
  duckboards: floor('duckboards', [1.2, 0.15, 3]),
  watchWall: { ...model('watchWall', [6, 6.7, 3.5], wall), draped: true },
  hoardedWall: { ...model('hoardedWall', [6.2, 6.5, 3.6], wall), draped: true },
  breachedWall: { ...model('breachedWall', [6, 6.7, 4], wall), draped: true },
  watchTower: {
    // Windows and a Mac would take a file of its own name for the vale's `watchtower`.
    ...model('fireTower', [5.8, 11.4, 5.8], { hw: 2.1, hd: 2.1 }),
    footing: GREY,
    fire: { y: 7.7, size: 1.5 },
  },
  hornGate: {
    ...model('hornGate', [15.6, 12.2, 5.6], ...gateTowers),
    footing: GREY,
    lamp: { x: 0, y: 4, look: 'gateLantern' },
  },
} satisfies Record<string, DecorModel>;
