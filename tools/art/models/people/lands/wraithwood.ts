// The people of Gallowmere: in mourning, each with a light or something white about him.

import { figureRows } from '../../kit/figureRows';
import { bead, hoop, placed } from '../../kit/grids';
import { turn } from '../../kit/maths';
import { belt, bib, cape, collar, cuts, mantle, panel, scarf, skirt, tunic, waistcoat } from '../garments';
import { hood, tallHat } from '../hats';
import { boots, hands, sleeves } from '../limbs';
import { fixed, held, type Person, skinTones } from '../person';
import { keyRing, lanternStaff } from '../props';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { apron, GREY, legsAndBoots, WHITE } from '../workClothes';
import { handbell, litCandle, personFigure, souwester, spade, staffWith } from './belongings';

const folk: Record<string, Townsperson> = {
  npc_lampman_cobb: {
    trade: 'praying',
    greeting: 'wave',
    face: { nose: 1.7, cheeks: 1.1, worry: 0.9, droop: 0.7, age: 0.6 },
    skin: skinTones.warm,
    hair: ['crop', 0x6a5a4c],
    beard: 'short',
    colors: { cloth: 0x786048, cape: 0xc9a86a },
    build: { trunk: 0.92, belly: 0.06, waist: 1.15 },
    wears: (t) => [
      souwester('cape'),
      tunic(t, 'cloth'),
      skirt(cuts.knee, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      cape(0.75, 'cape', null),
      scarf('linen'),
      sleeves('long', 'cloth', 'cape'),
      hands(),
      held(lanternStaff(), 'r', { by: turn(0, -60), paint: { iron: 'dark', wood: 'leather' } }),
    ],
  },
  npc_sexton_marrow: {
    trade: 'hawking',
    greeting: 'bow',
    face: { cheeks: 0.8, jaw: 0.9, nose: 1.4, mouth: 'frown', droop: 1, age: 0.9 },
    skin: skinTones.fair,
    hair: ['long', GREY],
    colors: { cloth: 0x50505c, cape: 0x34343c, trousers: 0x3c3c44 },
    build: { chest: 0.88, waist: 0.86, armGirth: 0.82, trunk: 1.06 },
    wears: (t) => [
      tallHat('cape', 'white'),
      tunic(t, 'cloth'),
      skirt(cuts.tails, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      bib(t, 'white', 0.04),
      collar('white', 0.1, 0.5),
      fixed(keyRing('steel'), 'hips', [0.18, 1.02, 0.1], turn(80, 50)),
      sleeves('long', 'cloth', 'white'),
      hands(),
      held(handbell()),
    ],
  },
  npc_widow_tansy: {
    trade: 'sampling',
    greeting: 'bow',
    face: { female: true, droop: 0.7, worry: 0.6, age: 0.5 },
    skin: skinTones.fair,
    hair: ['bun', 0x2a2426],
    colors: { cloth: 0x9880b0, cape: 0x38303c },
    build: { waist: 0.92 },
    wears: (t) => [
      hood('cape', 0.05),
      tunic(t, 'cloth'),
      skirt(cuts.robe, 'cloth', 'cape'),
      boots(),
      cape(1.1, 'cape', 'white'),
      apron(t, 'white', 0.9),
      sleeves('long', 'cloth', 'white'),
      hands(),
      held(litCandle()),
    ],
  },
  npc_vicar_creel: {
    trade: 'praying',
    greeting: 'bow',
    face: { nose: 1.3, cheeks: 0.85, worry: 1, age: 1, eyes: 'round' },
    skin: skinTones.brown,
    hair: ['bald_top', WHITE],
    beard: 'full',
    colors: { cloth: 0x78846c, cape: 0xe0dcc8 },
    build: { chest: 0.92, armGirth: 0.85, trunk: 0.9 },
    wears: (t) => [
      tunic(t, 'cloth'),
      skirt({ ...cuts.robe, torn: 0.2 }, 'cloth', null),
      boots(),
      bib(t, 'cape', 0.06, true),
      panel(cuts.robe, 'cape', 0.2, 0.85),
      mantle('cloth', 1.1),
      belt('linen', 0.014, null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      held(staffWith('gold', placed(hoop(0.12, 0.012, 0.014), [0, 0.13, 0], turn(0, 0, 90)), bead([0, 0.13, 0], 0.05))),
    ],
  },
};

const gravediggerMosley: Person = {
  face: { nose: 1.8, jaw: 1.2, worry: 1, eyes: 'round', age: 0.6 },
  skin: skinTones.warm,
  hair: ['bald_top', 0x6a5a4c],
  beard: 'short',
  colors: { cloth: 0x8a7a5a, cape: 0xa84838, trousers: 0x484440 },
  build: { belly: 0.1, waist: 1.28, chest: 1.12 },
  wears: (t) => [
    tunic(t, 'linen'),
    waistcoat(t, 'cloth'),
    scarf(),
    belt(),
    sleeves('rolled'),
    hands(),
    legsAndBoots(0.42),
    held(spade(), 'r', { size: 0.85 }),
  ],
};

export const rows = [
  ...folkRows(folk, 2),
  ...figureRows({ gravedigger_mosley: () => personFigure(gravediggerMosley) }, 2),
];
