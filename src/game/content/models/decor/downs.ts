// The Galecrest and the Evergarden.

import { type DecorModel, model } from './decorModel';

export const downsDecor = {
  oldBeacon: { ...model('oldBeacon', [19.56, 26.8, 19.56], { r: 9.4 }), footing: 0x9ba3a8 },
  quay: {
    ...model('quay', [7, 4.4, 3.4], { hw: 3.5, hd: 1.5, top: 3.2 }),
    draught: 2.2,
    lamp: { x: 3.2, y: 4.2, z: 1.5 },
  },
  wreckRibs: model('wreckRibs', [6.9, 5.6, 15.2], { hw: 0.5, hd: 6.5, top: 0.7 }),
  brokenMast: model('brokenMast', [4.6, 7.2, 1.86], { x: 1.2, r: 0.6 }),
  windThorn: model('windThorn', [4.9, 3.2, 2.2], { x: -2.25, z: -0.13, r: 0.3 }),
  gorse: model('gorse', [1.85, 1, 1.7]),
  combedGrass: model('combedGrass', [1.95, 1.26, 2.1]),

  topiaryCone: model('topiaryCone', [1.57, 3.4, 1.57], { r: 0.6 }),
  topiaryBalls: model('topiaryBalls', [1.36, 3, 1.33], { r: 0.45 }),
  roseBush: model('roseBush', [1.42, 1.25, 1.45]),
  gardenUrn: model('gardenUrn', [1.14, 2.5, 1.16], { r: 0.5 }),
  gardenBench: model('gardenBench', [2.4, 1.12, 0.73], { hw: 1.2, hd: 0.35, top: 0.6 }),
  gazebo: { ...model('gazebo', [7.5, 7.4, 7.5], { r: 3.5 }), footing: 0xc4b28a },
} satisfies Record<string, DecorModel>;
