// What the places of the vale are made of. Other zones may borrow it.

import { type DecorModel, model } from './decorModel';

const draped = (decor: DecorModel): DecorModel => ({ ...decor, draped: true });

export const valeDecor = {
  crag: model('crag', [8.5, 8, 6.2], { x: -1.7, r: 2.4 }, { x: 1.3, r: 2.8 }),
  outcrop: model('outcrop', [3.3, 2.1, 2.2], { r: 1.15 }),
  spoilHeap: draped(model('spoilHeap', [5.2, 2.2, 5.3], { r: 1.6 })),
  rails: draped(model('rails', [4, 0.23, 1.5])),
  lanternPost: { ...model('lanternPost', [1.3, 2.9, 0.56], { x: -0.35, r: 0.2 }), lamp: { x: 0.4, y: 2.2 } },

  greatWeb: draped(model('greatWeb', [7.3, 6.4, 2], { x: -2.7, r: 0.45 }, { x: 2.7, r: 0.45 })),
  cocoonTree: model('cocoonTree', [5.4, 6.1, 2.3], { r: 0.55 }),
  groundWeb: draped(model('groundWeb', [4.2, 0.45, 3.7])),
  cocoons: draped(model('cocoons', [1.9, 1.2, 1.9])),

  chapelWindow: draped(model('chapelWindow', [5.4, 5.5, 1.7], { hw: 2.6, hd: 0.45 })),
  chapelGable: draped(
    model('chapelGable', [10.1, 8.3, 1.7], { x: -3.2, hw: 1.8, hd: 0.45 }, { x: 3.2, hw: 1.8, hd: 0.45 }),
  ),
  lowWall: draped(model('lowWall', [4, 1.7, 1.6], { hw: 2, hd: 0.4, top: 1.05 })),
  rubble: draped(model('rubble', [3, 0.42, 2.4])),
  fallenColumn: draped(model('fallenColumn', [4.1, 1.1, 1.2], { hw: 1.9, hd: 0.45, top: 0.9 })),
  shrine: { ...model('shrine', [7.9, 8.5, 7.9], { r: 3.8 }), lamp: { x: 0, y: 3, look: 'crystal' } },
  menhir: model('menhir', [2, 3.4, 1.6], { r: 0.6 }),

  stockade: draped(model('stockade', [4, 3.1, 0.88], { hw: 2, hd: 0.3 })),
  watchtower: draped(model('watchtower', [3.1, 5.9, 3.1], { r: 1.6 })),
  wagon: model('wagon', [3.1, 2.5, 4.8], { hw: 1.05, hd: 1.7 }),
  spit: draped(model('spit', [2.4, 1.5, 4.7])),

  fallenTrunk: draped(model('fallenTrunk', [6.3, 1.7, 2.1], { hw: 2.9, hd: 0.42, top: 0.85 })),
  den: model('den', [7.4, 3.8, 5.5], { x: -1.3, r: 2.2 }, { x: 1.3, r: 2.2 }),
  bones: draped(model('bones', [2.2, 0.62, 1.7])),
  stones: draped(model('stones', [2.1, 0.59, 1.9])),
  cattails: draped(model('cattails', [2.8, 2, 2.5])),
  lilyPads: { ...model('lilyPads', [3.2, 0.21, 2.7]), draught: -0.04 },
  boat: { ...model('boat', [1.7, 0.94, 4.1], { hw: 0.7, hd: 1.8, top: 0.5 }), draught: 0.14 },
} satisfies Record<string, DecorModel>;
