// Icemantle's own village, and the hand in its well.

import { building, type DecorModel, model } from './decorModel';

/** Where the palm in the well is turned: to the fire, and to whoever comes up from the Snowline. */
export const PALM_FACES = 2.75; // radians

const hall = (name: string, size: DecorModel['size']) => building(name, size, 0xc8d6e6, 0.3);

export const icemantleDecor = {
  beastHall: hall('beastHall', [6, 8, 6.4]),
  hearthLodge: hall('hearthLodge', [6, 7.8, 7]),
  clawChapel: hall('clawChapel', [5, 10.8, 7]),
  winterWell: model('winterWell', [3.4, 2.2, 3.2]),
  winterHand: {
    ...model('winterHand', [9.1, 10, 4.6]),
    aloft: 1.2,
    lamp: { x: -1, y: 2.6, z: 2.6, look: 'gateLantern' },
  },
  hideStall: { ...model('hideStall', [2.7, 2.8, 2.3]), lamp: { x: 0.8, y: 1.4, z: 1 } },
  iceWall: model('iceWall', [2.1, 1.7, 0.9]),
  bootRing: { ...model('bootRing', [6.2, 0.4, 5.4]), draped: true },
  hallDrift: { ...model('hallDrift', [4.6, 0.95, 2]), draped: true },
} satisfies Record<string, DecorModel>;
