// Gullhaven's own village. Plots, wells, stalls and fences have their bodies from the records that name them.

import { building, type DecorModel, floor, model } from './decorModel';

const beached = (name: string, size: DecorModel['size']) => building(name, size, 0x8d8371, 0.3);

export const gullhavenDecor = {
  hullHouse: beached('hullHouse', [6, 8, 6]),
  sternInn: beached('sternInn', [6, 7.8, 7]),
  prowChapel: beached('prowChapel', [5, 10.8, 7]),
  capstanWell: model('capstanWell', [3, 2.1, 3]),
  bellMast: model('bellMast', [1.9, 15.7, 1.9], { r: 0.5 }),
  bellYard: { ...model('bellYard', [13.8, 9, 2.9]), aloft: 5.9 },
  dinghyStall: model('dinghyStall', [2.4, 2.6, 2]),
  oarFence: model('oarFence', [2, 1.5, 0.26]),
  shipDeck: floor('shipDeck', [10.4, 0.27, 20]),
  hookWall: { ...model('hookWall', [4, 3.9, 0.9], { hw: 2, hd: 0.3 }), draped: true },
  mannedWall: { ...model('mannedWall', [4, 4.4, 1.2], { hw: 2, hd: 0.3 }), draped: true },
  boatTower: { ...model('boatTower', [4, 8.9, 5.3], { r: 2.4 }), draped: true },
  boatShelter: model('boatShelter', [3, 1.8, 3.5], { hw: 1.5, hd: 1.5 }),
  sandBank: { ...model('sandBank', [3.5, 0.55, 1.55]), draped: true },
  gangplank: floor('gangplank', [1.5, 0.14, 3.4]),
  netSpread: { ...model('netSpread', [5, 0.2, 3.5]), draped: true },
  strandline: { ...model('strandline', [4.5, 0.1, 1.3]), draped: true },
  crabPots: model('crabPots', [1.9, 0.75, 1], { hw: 0.85, hd: 0.3, top: 0.7 }),
} satisfies Record<string, DecorModel>;
