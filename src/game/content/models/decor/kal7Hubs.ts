// The great things of KAL7's maps that no other land has.

import { type DecorModel, model } from './decorModel';

export const kal7HubDecor = {
  greatCandle: { ...model('greatCandle', [2.4, 7.2, 2.4], { r: 0.95 }), lamp: { x: 0, y: 6.4, z: 1 } },
  skyLanterns: { ...model('skyLanterns', [19.6, 13.5, 12.1]), aloft: 3.4, lamp: { x: 0, y: 2 } },
  blackSun: {
    ...model('blackSun', [13, 15.5, 4.6], { x: -2.6, r: 1 }, { x: 2.6, r: 1 }),
    lamp: { x: 0, y: 5, z: 2.5, look: 'gateLantern' },
  },
} satisfies Record<string, DecorModel>;
