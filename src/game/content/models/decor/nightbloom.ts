// The Nightbloom.

import { type DecorModel, model } from './decorModel';

const moonlit = (y: number) => ({ x: 0, y, look: 'crystal' }) as const;

export const nightbloomDecor = {
  nightgate: { ...model('nightgate', [12.8, 12.3, 2.8], { x: -5, r: 1.3 }, { x: 5, r: 1.3 }), lamp: moonlit(5) },
  moonwell: { ...model('moonwell', [6.2, 7.2, 6.2], { r: 3.1 }), draught: 0.3, lamp: moonlit(3) },
  moonPillar: { ...model('moonPillar', [1.29, 4.6, 1.29], { r: 0.5 }), lamp: moonlit(3.6) },
  vigilStone: model('vigilStone', [2.3, 6.3, 1.41], { hw: 1, hd: 0.55 }),
  starGlass: model('starGlass', [1.7, 3, 2.1], { r: 0.6 }),
  kingsBarrow: model('kingsBarrow', [15.6, 4.7, 16.2], { r: 7.4 }),
  smallBarrow: model('smallBarrow', [7.8, 2.2, 8], { r: 3.5 }),
  moonBells: model('moonBells', [0.67, 2.13, 1.75]),
  silverFern: model('silverFern', [1.63, 1, 1.77]),
} satisfies Record<string, DecorModel>;
