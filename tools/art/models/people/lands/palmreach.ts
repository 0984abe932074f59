// The people of Drifthaven: bare arms, shells, and whatever the wrecks have brought.

import { figureRows } from '../../kit/figureRows';
import { bead } from '../../kit/grids';
import { armoury } from '../../weapons/armoury';
import { bareChest, belt, cuts, fringe, mantle, necklace, skirt, strap, tunic, waistcoat } from '../garments';
import { strawHat } from '../hats';
import { crest, kerchief, tricorn } from '../headwear';
import { armBands, bareArms, boots, bootTops, hands, shinWraps, sleeves, trousers } from '../limbs';
import { held, type Person, skinTones } from '../person';
import { scrollCase } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { DRESS, GREY, legsAndBoots, WHITE } from '../workClothes';
import { personFigure, specimen, spyglass, staffWith, wreath } from './belongings';

/**
 * Dresses four townspeople and a navigator, then joins their rows into one export. Bare skin is
 * made by choice of pieces: bareChest stands in for a tunic, bareArms for sleeves, and trousers
 * painted 'skin' for cloth legs. The palettes are kept to what an outfit names, so one of them has
 * no 'cloth' at all. The navigator lacks a trade and greeting and takes the personFigure route,
 * while the rest go through folkRows.
 */
const folk: Record<string, Townsperson> = {
  npc_strandwatcher_pell: {
    trade: 'lookingOut',
    greeting: 'wave',
    face: { nose: 1.2, mouth: 'smile', grin: 0.7, eyes: 'narrow' },
    skin: skinTones.brown,
    hair: ['tied', 0x2a2426],
    colors: { cloth: 0xe07838, cape: 0xd8c080 },
    build: { chest: 1.08 },
    // trousers('skin') gives him bare legs below the knee-length skirt, with wraps and low boots
    // added separately. legsAndBoots would replace those three pieces, not join them.
    wears: (t) => [
      strawHat('cape'),
      bareChest(t),
      necklace(t, 'white'),
      strap(t),
      skirt(cuts.knee, 'cloth', 'white'),
      belt('linen', 0.02, null),
      bareArms(),
      hands(),
      trousers('skin'),
      shinWraps('linen'),
      boots('leather', 0.2),
      held(armoury.spear_a(), 'r', { paint: { wood: 'leather', gold: 'steel' } }),
    ],
  },
  npc_salvage_boss_ryna: {
    trade: 'shouldering',
    greeting: 'salute',
    face: { female: true, jaw: 1.15, smirk: 1, brows: 'straight', worry: -0.4 },
    skin: skinTones.tan,
    hair: ['curls', 0x8a3020],
    colors: { cloth: 0xb45030, cape: 0x284858, trousers: 0xd0c8b0 },
    build: { chest: 1.1, armGirth: 1.15 },
    // The shirt is tunic in 'white' and the palette's cloth goes to the waistcoat over it, so
    // 0xb45030 colours the waistcoat and skirt but not the shirt.
    wears: (t) => [
      tricorn('cape', 'gold'),
      tunic(t, 'white'),
      waistcoat(t, 'cloth'),
      skirt(cuts.tails, 'cloth', 'gold'),
      belt('cape', 0.05),
      bareArms(),
      armBands('gold'),
      hands(),
      legsAndBoots(0.42),
      bootTops('leather', 1.25),
      held(armoury.axe_a(), 'r', { paint: { wood: 'leather' } }),
    ],
  },
  npc_pearlmother_isha: {
    trade: 'sampling',
    greeting: 'welcome',
    face: { female: true, age: 1, cheeks: 1.2, mouth: 'smile' },
    skin: skinTones.deep,
    hair: ['long', WHITE],
    colors: { cloth: 0x38a8a0, cape: 0xf07888 },
    build: { belly: 0.1, waist: 1.28, chest: 1.12, trunk: 0.92 },
    // necklace is called twice to give two strings. Their last numbers, 0.12 and 0.24, keep them
    // apart; with equal values they would lie over each other.
    wears: (t) => [
      wreath('leaf', 'cape'),
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', 'white'),
      boots(),
      necklace(t, 'white', 0.016, 0.12),
      necklace(t, 'white', 0.013, 0.24),
      belt('cape', 0.03, null),
      bareArms(),
      armBands('white'),
      hands(),
      held(specimen('white', 0.045)),
    ],
  },
  npc_hermit_okku: {
    trade: 'praying',
    greeting: 'bow',
    face: { cheeks: 0.8, nose: 1.4, eyes: 'round', quirk: 1, age: 0.9 },
    skin: skinTones.brown,
    hair: ['long', GREY],
    beard: 'braided',
    colors: { cape: 0xd83828 },
    build: { chest: 0.88, waist: 0.86, armGirth: 0.82, trunk: 1.06 },
    // No piece here names 'cloth', which his palette does not define; adding a cloth garment means
    // adding that colour too. The staff is topped with two beads, the larger, 0.1, at 0.08 up and
    // the smaller, 0.06, at 0.22.
    wears: (t) => [
      crest('cape', 0.16, 1.78),
      bareChest(t),
      mantle('leaf', 1.4, 0.07),
      fringe('leaf', 0.55, 0.07),
      necklace(t, 'white'),
      bareArms(),
      hands(),
      trousers('skin'),
      shinWraps('linen'),
      boots('leather', 0.2),
      held(staffWith('linen', bead([0, 0.08, 0], 0.1), bead([0, 0.22, 0], 0.06))),
    ],
  },
};

/**
 * Her trousers have a colour of their own in the palette, 0xd0c8b0, set apart from cloth and cape.
 */
const navigatorSuli: Person = {
  face: { female: true, eyes: 'almond', brows: 'straight', worry: 0.5 },
  skin: skinTones.deep,
  hair: ['braid', 0x2a2426],
  colors: { cloth: 0x3878a8, cape: 0xe8b838, trousers: 0xd0c8b0 },
  build: { waist: 0.92 },
  // The spread makes a new cut from cuts.tails, so the tear of 0.3 touches this skirt alone and
  // the shared cut stays whole. torn comes after the spread so that it wins over any value copied
  // in.
  wears: (t) => [
    kerchief('cape'),
    tunic(t, 'white'),
    waistcoat(t, 'cloth'),
    skirt({ ...cuts.tails, torn: 0.3 }, 'cloth', null),
    belt('cape', 0.035),
    scrollCase(),
    sleeves('rolled', 'white'),
    hands(),
    legsAndBoots(),
    held(spyglass()),
  ],
};

/**
 * Townspeople first, then the navigator, in one flat array. Both builders are given the same 2.
 */
export const rows = [...folkRows(folk, 2), ...figureRows({ navigator_suli: () => personFigure(navigatorSuli) }, 2)];
