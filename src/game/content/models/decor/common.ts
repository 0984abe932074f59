// What may stand in any zone.

import { DOCK_DECK, DOCK_PILES } from '../sizes';
import { type DecorBody, type DecorModel, model } from './decorModel';

const dockPiles = DOCK_PILES.z.flatMap((z) =>
  [-DOCK_PILES.x, DOCK_PILES.x].map((x) => ({ x, z, r: DOCK_PILES.radius })),
);
/** Posts under its walls, and boards between them. */
const hutPiles: readonly DecorBody[] = [
  { hw: 1.24, hd: 1 },
  ...[-1.3, 0, 1.3].flatMap((x) => [-1.05, 1.05].map((z) => ({ x, z, r: 0.13 }))),
];
const TARRED_WOOD = 0x54422f;

export const commonDecor = {
  tent: model('tent', [3.4, 2.3, 3.4], { hw: 1.5, hd: 1.5 }),
  crate: model('crate', [0.9, 0.9, 0.9], { hw: 0.45, hd: 0.45, top: 0.9 }),
  crateBarrel: model('crateBarrel', [0.9, 1, 0.9], { r: 0.45, top: 1 }),
  campfire: { ...model('campfire', [1.2, 0.35, 1.2]), fire: { y: 0.2, size: 1 } },
  brazier: { ...model('brazier', [1, 1.45, 1], { r: 0.42 }), fire: { y: 1.3, size: 0.85 } },
  dock: { ...model('dock', [3, 1.6, 9], { hw: 1.5, hd: 4.5, top: DOCK_DECK }), footing: TARRED_WOOD, piles: dockPiles },
  dockHut: { ...model('dockHut', [3.4, 3, 3], { hw: 1.55, hd: 1.35 }), footing: TARRED_WOOD, piles: hutPiles },
  mudHut: { ...model('mudHut', [3.6, 2.8, 3.6], { r: 1.7 }), footing: 0x86704f },
  ruinColumn: model('ruinColumn', [1.1, 3.8, 1.1], { r: 0.5 }),
  ruinColumnBroken: model('ruinColumnBroken', [1.1, 1.9, 1.1], { r: 0.5, top: 1.8 }),
  headstone: model('headstone', [0.7, 0.9, 0.2], { hw: 0.35, hd: 0.1, top: 0.9 }),
  graveCross: model('graveCross', [0.78, 1.4, 0.41], { r: 0.25 }),
  graveObelisk: model('graveObelisk', [0.73, 1.8, 0.72], { r: 0.34 }),
  graveBed: { ...model('graveBed', [1.1, 0.3, 1.7]), draped: true },
  mineMouth: model('mineMouth', [7.5, 6.3, 4.4], { hw: 3.2, hd: 1.8 }),
  delveMarker: model('delveMarker', [1, 2.2, 0.6], { hw: 0.45, hd: 0.28 }),
  reeds: { ...model('reeds', [0.55, 0.7, 0.65]), url: '/models/nature/reeds.glb' },
  ruinWall: model('ruinWall', [5.3, 4.5, 1.2], { hw: 2.55, hd: 0.36 }),
  webbedStump: model('webbedStump', [3.2, 3.5, 1.6], { x: -0.7, r: 0.55 }),
  mineCart: model('mineCart', [1.06, 1.15, 1.52], { hw: 0.5, hd: 0.75, top: 1 }),
  boulders: model('boulders', [4.2, 2.9, 3.9], { r: 1.85 }),
  stakes: model('stakes', [3.95, 2.1, 0.7], { hw: 1.95, hd: 0.25 }),
  warBanner: model('warBanner', [1.06, 3.8, 0.7], { r: 0.25 }),
  farmhouse: { ...model('farmhouse', [7, 6.2, 5], { hw: 3.5, hd: 2.5 }), footing: 0x7d7f80 },
  windmill: {
    ...model('windmill', [5, 10, 5], { r: 2.45 }),
    footing: 0x7d7f80,
    spinner: { key: 'windmillSails', y: 7.4, z: 2.65 },
  },
  windmillSails: model('windmillSails', [9.6, 9.6, 0.35]),
  haystack: model('haystack', [2.5, 2.6, 2.5], { r: 1.15 }),
  cart: model('cart', [1.9, 1.65, 3.1], { z: -0.45, hw: 0.9, hd: 1.05, top: 1.2 }),
  wheat: model('wheat', [2.1, 1.25, 2.05]),
  cabbages: model('cabbages', [2.3, 0.55, 1.1]),
  pumpkins: model('pumpkins', [2.3, 0.65, 1.1]),
  scarecrow: model('scarecrow', [1.9, 2.4, 0.8], { r: 0.2 }),
  signpost: model('signpost', [1.75, 2.4, 0.55], { r: 0.2 }),
  stores: model('stores', [1.8, 1.43, 1.45], { hw: 0.88, hd: 0.68, top: 1 }),
  woodpile: model('woodpile', [2.26, 1.1, 1], { hw: 1.1, hd: 0.48, top: 0.95 }),
  planter: model('planter', [1.7, 0.72, 0.7], { hw: 0.85, hd: 0.35, top: 0.42 }),
  washingLine: model('washingLine', [4.2, 2.25, 0.3], { x: -2, r: 0.1 }, { x: 2, r: 0.1 }),
  weaponRack: model('weaponRack', [1.9, 2.2, 0.7], { hw: 0.95, hd: 0.32 }),
  paving: { ...model('paving', [16, 0.02, 16]), flat: true },
} satisfies Record<string, DecorModel>;
