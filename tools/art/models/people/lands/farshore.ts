// The people of Gullhaven: fishers in salt-bleached wool who have had to become a garrison.

import { crystal } from '../../creatures/stones';
import { figureRows } from '../../kit/figureRows';
import { turn } from '../../kit/maths';
import { glow } from '../../kit/paint';
import { made } from '../../kit/sketch';
import { armoury } from '../../weapons/armoury';
import { armingShirt, belt, cape, cuts, mantle, pouch, scarf, skirt, strap, tunic } from '../garments';
import { goggles, woollenCap } from '../hats';
import { kerchief, spectacles } from '../headwear';
import { armBands, bareArms, boots, bootTops, bracers, hands, sleeves } from '../limbs';
import { held, type Person, skinTones } from '../person';
import { breastplate, greaves, pauldron } from '../plates';
import { lanternStaff } from '../props';
import { flask, scrollCase, whetstone } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { apron, DRESS, GREY, legsAndBoots, WHITE } from '../workClothes';
import { handbell, personFigure, ropeCoil, souwester } from './belongings';

/**
 * Sets out six townspeople and one further villager, and exports the rows built from them. Every
 * entry pairs fixed data, such as face, skin, hair and palette, with a wears function, so garments
 * are built when that function is called and not when the module loads. The function's argument is
 * passed on to pieces such as the tunic, apron, breastplate and strap, while skirts, belts and
 * boots do without it. The six go to folkRows with their trades and greetings; the villager has
 * neither and is wrapped by personFigure for figureRows.
 */
const folk: Record<string, Townsperson> = {
  npc_warden_coalfast: {
    trade: 'standingGuard',
    greeting: 'salute',
    face: { jaw: 1.35, nose: 1.3, brows: 'heavy', mouth: 'frown', age: 0.8, droop: 0.6 },
    skin: skinTones.deep,
    hair: ['crop', GREY],
    beard: 'full',
    colors: { cloth: 0x3c4c60, cape: 0xd06048 },
    build: { chest: 1.22, waist: 1.14, armGirth: 1.25 },
    // Breastplate and pauldron are both given 'steel' and 'leather', so the plates match; change
    // the pair together. Neither name is in his palette, so recolouring his cloth or cape leaves
    // the armour as it is.
    wears: (t) => [
      armingShirt(t),
      breastplate(t, 'steel', 'leather'),
      pauldron(1.15, false, 'steel', 'leather'),
      cape(1.1, 'cape', null, 0.3),
      scarf(),
      skirt(cuts.knee, 'cloth', null),
      belt(),
      sleeves('long', 'cloth', 'leather'),
      hands('leather'),
      legsAndBoots(),
      greaves(),
      held(armoury.sword_b()),
    ],
  },
  npc_riftwatch_ollun: {
    trade: 'sampling',
    greeting: 'bow',
    face: { nose: 1.5, cheeks: 0.85, worry: 1, quirk: 0.8 },
    skin: skinTones.fair,
    hair: ['swept', 0x8a5a34],
    colors: { cloth: 0x8c84a0, cape: 0x4c4068, gem: glow(0xc060ff) },
    build: { chest: 0.88, waist: 0.86, armGirth: 0.82, trunk: 1.06 },
    // The crystal starts at the origin and runs 0.3 upwards, so it rises from the point where it
    // is held. made ties the shape to the paint name 'gem', which the palette above defines as a
    // glow; rename one and the other must follow.
    wears: (t) => [
      goggles(),
      tunic(t, 'cloth'),
      skirt(cuts.tails, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      strap(t),
      scrollCase(),
      sleeves('long', 'cloth', 'cape'),
      hands('leather'),
      held(made('gem', crystal([0, 0, 0], [0, 0.3, 0], 0.04))),
    ],
  },
  npc_quartermaster_edda: {
    trade: 'honing',
    greeting: 'wave',
    face: { female: true, jaw: 1.15, eyes: 'narrow', smirk: 0.7, age: 0.4 },
    skin: skinTones.tan,
    hair: ['braid', 0xc8a060],
    colors: { cloth: 0x58808c, cape: 0xd06048 },
    build: { chest: 1.22, waist: 1.14, armGirth: 1.25 },
    // Her two props serve the honing trade: the sword goes in 'l' at 0.8 of its size, and the
    // whetstone takes the default hand. There is no skirt, so legsAndBoots is called without the
    // 0.42 that goes with the skirted coats here.
    wears: (t) => [
      kerchief('cape'),
      tunic(t),
      apron(t, 'leather', 1.1),
      belt(),
      bareArms(),
      bracers(),
      hands(),
      legsAndBoots(),
      held(armoury.sword_a(), 'l', { size: 0.8 }),
      held(whetstone()),
    ],
  },
  npc_mender_saul: {
    trade: 'sampling',
    greeting: 'bow',
    face: { nose: 1.2, droop: 1, worry: 0.7, age: 0.6 },
    skin: skinTones.brown,
    hair: ['bald_top', GREY],
    beard: 'short',
    colors: { cloth: 0x789078, cape: 0xb84840 },
    build: { chest: 0.88, waist: 0.86, armGirth: 0.82, trunk: 1.06 },
    // The belt's third place holds a paint name where one is wanted, as in 'steel' for another
    // wearer; null asks for none. Giving it forces the paint and the 0.016 to be written out as
    // well.
    wears: (t) => [
      spectacles('dark'),
      tunic(t),
      apron(t, 'white', 1.3),
      strap(t, -1),
      belt('leather', 0.016, null),
      pouch(75),
      sleeves('rolled', 'cloth'),
      armBands('cape'),
      hands(),
      legsAndBoots(),
      held(flask('leaf')),
    ],
  },
  npc_bellkeeper_tam: {
    trade: 'hawking',
    greeting: 'wave',
    face: { cheeks: 1.2, nose: 1.4, mouth: 'smile', grin: 0.6, age: 0.9 },
    skin: skinTones.fair,
    hair: ['crop', WHITE],
    beard: 'moustache',
    colors: { cloth: 0xc8b890, cape: 0x38688c },
    build: { belly: 0.1, waist: 1.28, chest: 1.12 },
    // Cap, skirt trim and cuffs all name 'cape', so the single number 0x38688c recolours the three
    // at once. The rope names 'leather' and stays as it is.
    wears: (t) => [
      woollenCap('cape'),
      tunic(t, 'cloth'),
      skirt(cuts.short, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      ropeCoil('leather'),
      sleeves('long', 'cloth', 'cape'),
      hands(),
      held(handbell()),
    ],
  },
  npc_fisher_nell: {
    trade: 'lookingOut',
    greeting: 'bow',
    face: { female: true, worry: 1, mouth: 'frown', eyes: 'round' },
    skin: skinTones.warm,
    hair: ['long', 0xa04828],
    colors: { cloth: 0x6890a8, cape: 0xe0d0b0 },
    build: { waist: 0.9, armGirth: 0.88 },
    // The lantern staff needs its own turn, passed as 'by', to sit differently in the hand from an
    // ordinary prop. Its paint map renames two materials at once, 'iron' to 'dark' and 'wood' to
    // 'leather'.
    wears: (t) => [
      tunic(t, 'cloth'),
      skirt(DRESS, 'cloth', 'cape'),
      boots(),
      mantle('cape', 1.2, 0.06),
      apron(t, 'linen'),
      belt('leather', 0.014, null),
      sleeves('long', 'cloth', 'cape'),
      hands(),
      held(lanternStaff(), 'r', { by: turn(0, -60), paint: { iron: 'dark', wood: 'leather' } }),
    ],
  },
};

/**
 * He gives no trade or greeting, which each townsperson above does, so he is typed as a plain
 * Person and cannot simply be moved into folk.
 */
const fisherBram: Person = {
  face: { jaw: 1.2, nose: 1.3, worry: 0.8 },
  skin: skinTones.tan,
  hair: ['crop', 0x4a3428],
  beard: 'short',
  colors: { cloth: 0x38688c, cape: 0xd8b040 },
  build: { chest: 1.1 },
  // No held piece is listed, so both hands stay empty.
  wears: (t) => [
    souwester('cape'),
    tunic(t),
    skirt(cuts.rags, 'cloth', null),
    belt('linen', 0.014, null),
    sleeves('rolled', 'cloth'),
    bracers('white'),
    hands(),
    legsAndBoots(0.42),
    bootTops(),
  ],
};

/**
 * The key fisher_bram is the name his row is built under, and it has no npc_ prefix, unlike the
 * keys in folk. Renaming the constant would not change it.
 */
export const rows = [...folkRows(folk, 2), ...figureRows({ fisher_bram: () => personFigure(fisherBram) }, 2)];
