// The people of Lanternmere, in plum, moss and slate, which stand out under golden leaves.

import { turn } from '../../kit/maths';
import { armoury } from '../../weapons/armoury';
import { belt, cape, collar, cuts, mantle, necklace, skirt, tunic } from '../garments';
import { kettleHelm, strawHat } from '../hats';
import { beret, reedHat } from '../headwear';
import { boots, bootTops, hands, sleeves } from '../limbs';
import { held, skinTones } from '../person';
import { herbBasket, lanternStaff } from '../props';
import { coin, purse } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { apron, DRESS, GREY, legsAndBoots } from '../workClothes';
import { ropeCoil, specimen } from './belongings';

/**
 * Describes four townspeople as data: how each behaves, the face, skin, hair and build, and a
 * wears function that lists clothes and held things. The garment functions take swatch names, and
 * colors gives the person's own values for some of them, so one colour can run through hat, trim
 * and belt. folkRows turns the whole table into the exported rows.
 */
const folk: Record<string, Townsperson> = {
  npc_reeve_ottoline: {
    trade: 'counting',
    greeting: 'welcome',
    face: { female: true, nose: 1.2, brows: 'arched', age: 0.6, smirk: 0.4 },
    skin: skinTones.brown,
    hair: ['curls', GREY],
    colors: { cloth: 0x782848, cape: 0xd89838 },
    build: { waist: 1.15, chest: 1.08 },
    // Here cape names a colour as well as a garment: plume, skirt trim, collar and belt all take
    // it and change with it. The purse is put in the left hand; the coin names no side and takes
    // the default of held.
    wears: (t) => [
      beret('cloth', 'cape'),
      tunic(t, 'cloth'),
      skirt(cuts.robe, 'cloth', 'cape'),
      boots(),
      necklace(t, 'gold', 0.02, 0.2),
      collar('cape', 0.12, 0.8),
      cape(0.9),
      belt('cape'),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      held(purse(), 'l'),
      held(coin()),
    ],
  },
  npc_waywatcher_sorrel: {
    trade: 'lookingOut',
    greeting: 'salute',
    face: { nose: 1.3, droop: 0.6, age: 0.4 },
    skin: skinTones.warm,
    hair: ['crop', 0x8a4828],
    beard: 'moustache',
    colors: { cloth: 0x586848, cape: 0xb84820, trousers: 0x484038 },
    // The paint map swaps swatches on this one spear, so its wood is drawn as leather and its gold
    // as steel.
    wears: (t) => [
      kettleHelm(),
      tunic(t, 'cloth'),
      skirt(cuts.knee, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      mantle('cape', 1.35, 0.06),
      cape(0.7, 'cape', null, 0.4),
      sleeves('long', 'cloth', 'leather'),
      hands('leather'),
      held(armoury.spear_a(), 'r', { paint: { wood: 'leather', gold: 'steel' } }),
    ],
  },
  npc_ferrymaster_caddow: {
    trade: 'praying',
    greeting: 'wave',
    face: { jaw: 1.2, nose: 1.5, eyes: 'narrow', age: 0.9 },
    skin: skinTones.tan,
    hair: ['tied', GREY],
    beard: 'full',
    colors: { cloth: 0x506c84, cape: 0x303c50 },
    build: { chest: 1.22, waist: 1.14, armGirth: 1.25 },
    // The rope coil names no swatch and so falls back to linen, the same as the hat.
    wears: (t) => [
      reedHat('linen'),
      tunic(t, 'cloth'),
      skirt(cuts.tails, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      ropeCoil(),
      sleeves('rolled', 'cloth'),
      hands(),
      bootTops(),
      held(lanternStaff(), 'r', { by: turn(0, -60), paint: { iron: 'dark', wood: 'leather' } }),
    ],
  },
  npc_orchardist_pomeline: {
    trade: 'sampling',
    greeting: 'wave',
    face: { female: true, cheeks: 1.25, mouth: 'smile', grin: 0.9 },
    skin: skinTones.fair,
    hair: ['braid', 0xc85828],
    colors: { cloth: 0x688838, cape: 0xe0c070, fruit: 0xd02828 },
    build: { waist: 1.06 },
    // The fruit colour is this person's own addition. The basket's leaf swatch is repainted with
    // it and the specimen in the other hand uses it too, so what she holds up matches what she
    // carries.
    wears: (t) => [
      strawHat('cape'),
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', null),
      boots(),
      apron(t, 'linen'),
      belt('leather', 0.016, null),
      sleeves('rolled', 'cloth'),
      hands(),
      held(herbBasket(), 'l', { paint: { leaf: 'fruit' } }),
      held(specimen('fruit', 0.05)),
    ],
  },
};

export const rows = folkRows(folk, 2);
