// The garrison of Wyrmwatch: blackened steel, red cloth, and a scarf against the ash.

import { turn } from '../../kit/maths';
import { armoury } from '../../weapons/armoury';
import { armingShirt, belt, cape, cuts, scarf, skirt, tunic, waistcoat } from '../garments';
import { faceCloth, hood } from '../hats';
import { crest, openHelm } from '../headwear';
import { hands, shinWraps, sleeves } from '../limbs';
import { fixed, held, skinTones } from '../person';
import { breastplate, greaves, pauldron } from '../plates';
import { keyRing } from '../props';
import { openBook, quill } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { legsAndBoots } from '../workClothes';

/**
 * Describes three members of a garrison as data, each with a manner, looks, colours and a wears
 * function that puts together clothing, armour and held things. Swatch names tie the two halves
 * together: a colour set under colors shows wherever a garment asks for it by that name. The table
 * becomes the exported rows through folkRows.
 */
const folk: Record<string, Townsperson> = {
  npc_gatecaptain_brannoc: {
    trade: 'standingGuard',
    greeting: 'salute',
    face: { jaw: 1.4, nose: 1.4, brows: 'heavy', worry: -0.8, age: 0.6 },
    skin: skinTones.fair,
    hair: ['crop', 0xa84820],
    beard: 'braided',
    colors: { cloth: 0x403838, cape: 0xb82828, steel: { colors: [0x686870], dark: 0.4, light: 1.8 } },
    build: { chest: 1.22, waist: 1.14, armGirth: 1.25 },
    // The helm's bowl tops out near 1.835, so the crest's base is raised from 1.8 to 1.82: its
    // roots stay just under the metal and its tips reach about 1.97. The helm is drawn in steel by
    // default and so takes the darkened steel set above.
    wears: (t) => [
      openHelm(),
      crest('cape', 0.15, 1.82),
      armingShirt(t),
      breastplate(t),
      pauldron(1.3, true),
      cape(1.15),
      skirt(cuts.knee, 'cape', 'gold'),
      belt(),
      sleeves('long', 'cloth', 'leather'),
      hands('leather'),
      legsAndBoots(),
      greaves(),
      held(armoury.sword_b()),
    ],
  },
  npc_quartermaster_sela: {
    trade: 'writing',
    greeting: 'wave',
    face: { female: true, quirk: 0.9, mouth: 'frown', age: 0.3 },
    skin: skinTones.deep,
    hair: ['bun', 0x2a2426],
    colors: { cloth: 0xa83830, cape: 0x484044, trousers: 0x3c3838 },
    build: { waist: 1.08 },
    // The key ring is fixed to the hips, at the left and a little forward, and so moves with them
    // and not with a hand.
    wears: (t) => [
      tunic(t, 'cloth'),
      skirt(cuts.tails, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      waistcoat(t, 'cape'),
      scarf('linen'),
      fixed(keyRing('steel'), 'hips', [0.18, 1.02, 0.1], turn(80, 50)),
      sleeves('rolled', 'cloth'),
      hands(),
      held(openBook('cape'), 'l'),
      held(quill()),
    ],
  },
  npc_scout_yerrin: {
    trade: 'lookingOut',
    greeting: 'salute',
    face: { female: true, eyes: 'narrow', worry: -0.5 },
    skin: skinTones.tan,
    hair: ['crop', 0x2a2426],
    colors: { cloth: 0xb88850, cape: 0xe0c898, mask: 0xa83028, trousers: 0x584840 },
    build: { waist: 0.92 },
    // The mask is shaped from the skin field, so it repeats female from the face above. Eyes and
    // worry do not alter that field and are left out; a nose, jaw or cheeks given to the face
    // would not reach the mask by themselves.
    wears: (t) => [
      hood('cape', 0.3),
      faceCloth('mask', { female: true }),
      tunic(t, 'cloth'),
      skirt(cuts.short, 'cloth', null),
      belt(),
      legsAndBoots(0.42),
      cape(0.95, 'cape', null, 0.35),
      sleeves('long', 'cloth', 'linen'),
      hands(),
      shinWraps('linen'),
      held(armoury.spear_a(), 'r', { paint: { wood: 'leather', gold: 'steel' } }),
    ],
  },
};

export const rows = folkRows(folk, 2);
