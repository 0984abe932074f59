// What a hub without models of its own is built of. Plots, wells, stalls, fences and jumps have their bodies from the
// records that name them, so most of these have none.

import { RACE_ARCH } from '../sizes';
import { building, type DecorModel, model } from './decorModel';

const GREY_STONE = 0x7d7f80;

export const villageDecor = {
  house: building('house', [6, 8, 6], GREY_STONE),
  inn: building('inn', [7, 7.8, 7], GREY_STONE),
  chapel: building('chapel', [5, 7.2, 7], GREY_STONE),
  bellTower: model('bellTower', [2.2, 10.8, 2.2]),
  well: model('well', [3, 3, 3]),
  stall: model('stall', [2.4, 2.6, 1.8]),
  stallSmithy: { ...model('stallSmithy', [2.4, 2.6, 1.8]), lamp: { x: 0, y: 1.4, z: 1, look: 'forge' } },
  fenceStone: model('fenceStone', [2, 1.1, 0.5]),
  fencePalisade: model('fencePalisade', [2, 2.2, 0.3]),
  mineMound: model('mineMound', [6.6, 5.2, 6.6], { r: 3 }),

  raceArch: model('raceArch', [RACE_ARCH.width, RACE_ARCH.height, RACE_ARCH.depth]),
  jumpVertical: model('jumpVertical', [7.5, 1.7, 0.8]),
  jumpOxer: model('jumpOxer', [8, 1.85, 1.8]),
  horseStalls: { ...model('horseStalls', [10, 4.6, 4.6], { hw: 4.8, hd: 2 }), lamp: { x: 0, y: 2.4, z: 2.6 } },
  trough: model('trough', [2.4, 0.7, 0.8], { hw: 1.2, hd: 0.4, top: 0.7 }),
  hayBales: model('hayBales', [2.5, 1.3, 1.5], { hw: 1.2, hd: 0.7, top: 0.7 }),
} satisfies Record<string, DecorModel>;
