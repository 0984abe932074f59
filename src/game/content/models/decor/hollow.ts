// The Veiled Hollow and the Wraithwood. Houses and set pieces have their bodies from the records that name them.

import { type DecorModel, model } from './decorModel';

function grown(house: DecorModel): DecorModel {
  const [width, , depth] = house.size;
  const lamp = { x: 0, y: 2.4, z: depth / 2 + 1, look: 'windows' } as const;
  return { ...house, footing: 0x7a5a70, piles: [{ r: 0.42 * Math.min(width, depth) }], lamp };
}
const shining = (y: number) => ({ x: 0, y, look: 'ritual' }) as const;
const posts = (apart: number, r: number) => [-apart, apart].map((x) => ({ x, r }));

export const hollowDecor = {
  hollowHouse: grown(model('hollowHouse', [7.2, 8, 6.5])),
  hollowInn: grown(model('hollowInn', [6.7, 8.5, 6.7])),
  hollowChapel: grown(model('hollowChapel', [4.9, 10.5, 7.2])),
  hollowSmith: {
    ...grown(model('hollowSmith', [7.2, 6.2, 6.1])),
    lamp: { x: 2.4, y: 1.2, z: 2.6, look: 'forge' },
  },
  hollowMarket: grown(model('hollowMarket', [8.5, 5.1, 5.5])),

  pixieMushroomHouse: model('pixieMushroomHouse', [3.5, 4, 3.4]),
  mushroomGiantPurple: model('mushroomGiantPurple', [0.99, 1, 0.98], { r: 0.16 }),
  mushroomGlowCluster: model('mushroomGlowCluster', [0.44, 0.4, 0.45]),
  flowerGlow: model('flowerGlow', [0.29, 0.51, 0.27]),
  crystalAmethystCluster: model('crystalAmethystCluster', [4.5, 6, 4.4], { r: 1.6 }),
  crystalMoundCave: { ...model('crystalMoundCave', [9.9, 11, 10.6]), rigid: true, lamp: shining(8) },
  starHeartCrystal: { ...model('starHeartCrystal', [9, 5.5, 8.6]), lamp: shining(4) },
  stagShrine: { ...model('stagShrine', [3.9, 4.2, 3.9]), lamp: { x: 0, y: 4, look: 'crystal' } },
  kkWall: model('kkWall', [4.1, 4.4, 1.27]),
  kkWallCracked: model('kkWallCracked', [4.1, 4.4, 1.27]),
  kkPillar: model('kkPillar', [2.2, 5, 2.2]),
  gateCrystal: { ...model('gateCrystal', [10.5, 9, 2.6], ...posts(4, 1.1)), lamp: shining(4) },
  gateTree: { ...model('gateTree', [9.3, 9, 3.2], ...posts(3.8, 0.9)), lamp: shining(4) },
  blossomTree: model('blossomTree', [3.2, 4.1, 2.8], { r: 0.25 }),

  crowgate: { ...model('crowgate', [11.9, 10, 1.97], ...posts(5, 0.8)), lamp: { x: 0, y: 4.6, look: 'mirelight' } },
  gallows: model('gallows', [2.8, 5.7, 1.15], { x: -0.8, r: 0.3 }),
  bramble: model('bramble', [2.6, 1.17, 2.5]),
  corpseCandles: model('corpseCandles', [1.08, 0.82, 1.08]),
} satisfies Record<string, DecorModel>;
