// Bridgemere's own village. Plots, wells, stalls and fences have their bodies from the records that name them.

import { building, type DecorModel, floor, model } from './decorModel';

/** Houses stand on legs, which go on down to the ground wherever that falls away to the moat. */
const onStilts = (name: string, size: DecorModel['size']) => building(name, size, 0x4a3e34);

export const bridgemereDecor = {
  nightcapHouse: onStilts('nightcapHouse', [6, 8, 6]),
  willowInn: onStilts('willowInn', [6, 7.8, 7]),
  eelTrapChapel: {
    ...onStilts('eelTrapChapel', [5, 10.8, 7]),
    lamp: { x: 0, y: 2.4, z: 4, look: 'windows' },
  },
  heronWell: model('heronWell', [3, 3.4, 3]),
  lilyStall: { ...model('lilyStall', [2.7, 2.8, 2.3]), lamp: { x: 0, y: 1.8, z: 1 } },
  ropeRail: model('ropeRail', [2.1, 1.2, 0.17]),
  innWillow: { ...model('innWillow', [15.5, 11.7, 14.5]), aloft: 5.6, lamp: { x: 4.5, y: 0.5, look: 'windows' } },
  fenwayMast: model('fenwayMast', [1, 10, 2.6], { r: 0.5 }),
  fenwayBoards: floor('fenwayBoards', [4, 0.18, 3.8]),
  fenwayRopes: { ...model('fenwayRopes', [11.8, 9.2, 0.5]), draped: true },
  tollHut: { ...model('tollHut', [9.2, 6.8, 4]), aloft: 3, lamp: { x: 0, y: 0.2, look: 'mirelight' } },
  willowRope: { ...model('willowRope', [30.2, 6, 0.45]), aloft: 4.8, lamp: { x: 0, y: 0, look: 'mirelight' } },
  eelRack: model('eelRack', [3.7, 2.5, 1.2], { hw: 1.7, hd: 0.4 }),
  eelWalk: { ...model('eelWalk', [11, 0.13, 16]), draped: true },
  gangway: floor('gangway', [4, 0.22, 1.85]),
  fenPuddle: { ...model('fenPuddle', [3.5, 0.85, 3.5]), draped: true },
  stiltPool: { ...model('stiltPool', [9.8, 0.85, 9.8]), draped: true },
} satisfies Record<string, DecorModel>;
