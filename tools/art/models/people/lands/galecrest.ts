// The people of Wickharbor: blue serge and oilskin, all of it buttoned against the wind.

import { turn } from '../../kit/maths';
import { armoury } from '../../weapons/armoury';
import { belt, bib, cape, cuts, pouch, scarf, skirt, tunic } from '../garments';
import { goggles, woollenCap } from '../hats';
import { tricorn } from '../headwear';
import { bootTops, hands, sleeves } from '../limbs';
import { held, skinTones } from '../person';
import { pauldron } from '../plates';
import { lanternStaff } from '../props';
import { openBook, quill } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { GREY, legsAndBoots, WHITE } from '../workClothes';
import { bedroll, boathook, ropeCoil, souwester } from './belongings';

/**
 * Describes four townspeople and hands them to folkRows, whose result is the whole export. Each
 * wears function lists clothing and then the props, and those props are picked to suit the trade
 * named beside them, such as book and quill for writing. Props arrive with material names of their
 * own, which held can swap through its paint option without touching the wearer's palette. No
 * plain Person is defined, so personFigure and figureRows are not needed.
 */
const folk: Record<string, Townsperson> = {
  npc_watcher_maren: {
    trade: 'lookingOut',
    greeting: 'salute',
    face: { female: true, eyes: 'narrow', cheeks: 1.1, age: 0.3 },
    skin: skinTones.fair,
    hair: ['tied', 0xd0b070],
    colors: { cloth: 0x788898, cape: 0xc84038, trousers: 0x404850 },
    // Both of the spear's named materials are swapped, 'wood' for 'leather' and 'gold' for
    // 'steel'. Dropping the second entry would bring the gold back. The cap and cuffs share
    // 'white', which her palette does not set.
    wears: (t) => [
      woollenCap('white'),
      tunic(t, 'cloth'),
      skirt(cuts.knee, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      scarf(),
      cape(1.05, 'cape', null, 0.15),
      sleeves('long', 'cloth', 'white'),
      hands('leather'),
      bootTops(),
      held(armoury.spear_a(), 'r', { paint: { wood: 'leather', gold: 'steel' } }),
    ],
  },
  npc_harbormaster_odile: {
    trade: 'writing',
    greeting: 'salute',
    face: { female: true, jaw: 1.1, nose: 1.25, quirk: 0.8, age: 0.7 },
    skin: skinTones.brown,
    hair: ['bun', GREY],
    colors: { cloth: 0x284888, cape: 0x20284c, trousers: 0xe0dcd0 },
    build: { chest: 1.1, waist: 1.12 },
    // Hat trim, skirt trim, pauldron and cuffs all name 'gold', so they read as one set of braid;
    // change them together. The book is sent to 'l', leaving the default hand for the quill.
    wears: (t) => [
      tricorn('cape', 'gold'),
      tunic(t, 'cloth'),
      skirt(cuts.tails, 'cloth', 'gold'),
      belt(),
      legsAndBoots(0.42),
      bib(t, 'white', 0.05),
      pauldron(0.7, true, 'gold', 'gold'),
      sleeves('long', 'cloth', 'gold'),
      hands(),
      held(openBook('cape'), 'l'),
      held(quill()),
    ],
  },
  npc_keeper_bram: {
    trade: 'praying',
    greeting: 'wave',
    face: { nose: 1.6, eyes: 'narrow', brows: 'heavy', age: 1, mouth: 'smile' },
    skin: skinTones.warm,
    hair: ['crop', WHITE],
    beard: 'full',
    colors: { cloth: 0xe0b030, cape: 0x305078 },
    build: { belly: 0.1, waist: 1.28, chest: 1.12 },
    // Hat, coat and skirt all name 'cloth', so one yellow covers him from head to knee, and 'cape'
    // appears by name only at the cuffs. The skirt's null asks for no trim.
    wears: (t) => [
      souwester('cloth'),
      tunic(t, 'cloth'),
      skirt(cuts.knee, 'cloth', null),
      belt(),
      legsAndBoots(0.42),
      scarf(),
      sleeves('long', 'cloth', 'cape'),
      hands(),
      bootTops('leather', 1.2),
      held(lanternStaff(), 'r', { by: turn(0, -60), paint: { iron: 'dark', wood: 'leather' } }),
    ],
  },
  npc_salvager_edda: {
    trade: 'lookingOut',
    greeting: 'wave',
    face: { female: true, smirk: -0.9, brows: 'heavy', nose: 1.2 },
    skin: skinTones.tan,
    hair: ['short', 0x9a4828],
    colors: { cloth: 0x487870, cape: 0xc8a878, trousers: 0x584838 },
    build: { armGirth: 1.1 },
    // The ragged skirt and the rope coil borrow the 'cape' colour though no cape is worn, which
    // sets them apart from the green tunic. The belt spells out its paint, its 0.035 and a 'steel'
    // third paint, where the other three use belt() as it comes.
    wears: (t) => [
      goggles(),
      tunic(t),
      skirt(cuts.rags, 'cape', null),
      belt('leather', 0.035, 'steel'),
      pouch(75),
      ropeCoil('cape'),
      bedroll('linen'),
      sleeves('rolled', 'cloth'),
      hands('leather'),
      legsAndBoots(0.42),
      bootTops(),
      held(boathook(), 'r', { paint: { wood: 'leather' } }),
    ],
  },
};

/**
 * A new entry in folk gets its row through this call, with no second list to update.
 */
export const rows = folkRows(folk, 2);
