// Drifthaven's own village, and the whale that it was built in.

import { building, type DecorModel, floor, model } from './decorModel';

/** Houses stand on poles, which go on down to the ground wherever that falls away. */
const onPoles = (name: string, size: DecorModel['size']) => building(name, size, 0x9a8d7a);

export const drifthavenDecor = {
  thatchHouse: onPoles('thatchHouse', [5, 8, 5]),
  castawayInn: onPoles('castawayInn', [6, 7.8, 7]),
  boneWell: model('boneWell', [3.2, 3.3, 3]),
  sailStall: { ...model('sailStall', [2.4, 2.7, 2.1]), lamp: { x: 0, y: 1.7, z: 1 } },
  jawFoot: model('jawFoot', [3.3, 9.4, 1.7], { x: -0.35, r: 0.9 }),
  jawArch: { ...model('jawArch', [12.1, 10.6, 2.5]), aloft: 5.6, lamp: { x: 0, y: 0.4, look: 'mirelight' } },
  whaleRib: model('whaleRib', [3, 8.9, 1.6], { x: -0.27, r: 0.4 }),
  ribLights: { ...model('ribLights', [6, 1.1, 0.3]), aloft: 7.2, lamp: { x: 0, y: 0 } },
  spineWalk: floor('spineWalk', [3, 0.15, 4.8]),
  strangersFire: { ...model('strangersFire', [4, 0.44, 4.2]), fire: { y: 0.2, size: 3 } },
  bottleTree: { ...model('bottleTree', [1.75, 3.5, 2], { r: 0.25 }), lamp: { x: 0, y: 2.2 } },
  compassRose: { ...model('compassRose', [12.3, 0.18, 12.3]), draped: true },
  wrack: { ...model('wrack', [3.9, 0.27, 3.7]), draped: true },
  houseDrift: { ...model('houseDrift', [8.1, 0.64, 8]), draped: true },
} satisfies Record<string, DecorModel>;
