// Walls and arms of a fortress in the mountains.

import { type DecorModel, model } from './decorModel';

const GREY = 0x70767e;
/** Yards from the middle of the way to that of each tower, and half a tower's side. */
export const GATE_TOWERS = { x: 5, half: 2 } as const;
const gateTowers = [-1, 1].map((side) => ({ x: side * GATE_TOWERS.x, hw: GATE_TOWERS.half, hd: GATE_TOWERS.half }));
const wall = { hw: 3, hd: 0.8 };

export const garrisonDecor = {
  rampart: { ...model('rampart', [6, 5, 1.9], wall), draped: true },
  rampartMended: { ...model('rampartMended', [6, 5, 4], wall), draped: true },
  beaconTower: {
    ...model('beaconTower', [5, 10.6, 5], { hw: 2.1, hd: 2.1 }),
    footing: GREY,
    fire: { y: 10.2, size: 2.4 },
  },
  gatehouse: {
    ...model('gatehouse', [14.8, 12.2, 4.8], ...gateTowers),
    footing: GREY,
    lamp: { x: 0, y: 4, look: 'gateLantern' },
  },
  garrisonBanner: model('garrisonBanner', [1.3, 5.2, 0.7], { r: 0.3 }),
  ballista: model('ballista', [3, 1.9, 3.2], { r: 1.2 }),
  archeryButt: model('archeryButt', [1.4, 1.9, 1], { r: 0.55 }),
} satisfies Record<string, DecorModel>;
