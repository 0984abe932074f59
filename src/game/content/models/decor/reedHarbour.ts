// The harbour of KAL7's twelfth map: reed halls, reed boats, and the one ship that nobody has seen.

import { building, type DecorModel, floor, model } from './decorModel';

const TARRED = 0x2f2b2a;

export const reedHarbourDecor = {
  reedHouse: building('reedHouse', [6, 8, 6], TARRED),
  pilotsInn: building('pilotsInn', [6, 7.8, 7], TARRED),
  bellHall: building('bellHall', [5, 10.8, 7], TARRED),
  fishStall: { ...model('fishStall', [2.4, 2.75, 2.2]), lamp: { x: 0, y: 1.6, z: 1 } },
  tideWell: model('tideWell', [3.2, 4, 3.1]),
  boaAurora: { ...model('boaAurora', [14.6, 31, 38], { hw: 3.8, hd: 14 }), draught: 1.3 },
  reedBoat: { ...model('reedBoat', [3, 11.6, 9], { hw: 0.9, hd: 3.4 }), draught: 0.35 },
  heronLight: { ...model('heronLight', [7, 24.5, 16], { r: 2.9 }), lamp: { x: 0, y: 20.5, z: 6 } },
  tallReeds: model('tallReeds', [5, 5, 5]),
  tarredPier: { ...model('tarredPier', [3.7, 9.6, 15.4], { hw: 1.55, hd: 5.9, top: 2.46 }), draught: 1.6 },
  wharfSquare: floor('wharfSquare', [13.4, 0.3, 13.4]),
} satisfies Record<string, DecorModel>;
