// The people of Bridgemere: sleeves rolled, boots to the knee, and reeds woven into everything.

import { made, rod } from '../../kit/sketch';
import { shaft } from '../../weapons/fittings';
import { belt, cuts, fringe, mantle, necklace, pouch, skirt, tunic, waistcoat } from '../garments';
import { pointedHat } from '../hats';
import { kerchief, reedHat } from '../headwear';
import { bareArms, boots, bootTops, hands, sleeves } from '../limbs';
import { held, skinTones } from '../person';
import { fishingRod } from '../props';
import { flask, pannier } from '../trades/tools';
import { folkRows, type Townsperson } from '../trades/townsperson';
import { DRESS, GREY, legsAndBoots } from '../workClothes';
import { bedroll, crook, ropeCoil } from './belongings';

/**
 * Sets out four townspeople and exports their rows through folkRows. Each wears function calls
 * small garment builders and returns their pieces as a list, with the prop in hand at the end.
 * Plant and rope materials such as 'linen' and 'leaf' are named directly and are not in the
 * palettes, so recolouring a person leaves them unchanged. Two entries go past the ready-made
 * pieces: one builds a tool from a shaft and a rod, the other alters a stock skirt.
 */
const folk: Record<string, Townsperson> = {
  npc_waykeeper_pell: {
    trade: 'praying',
    greeting: 'wave',
    face: { nose: 1.3, mouth: 'smile', age: 0.5, droop: 0.5 },
    skin: skinTones.warm,
    hair: ['crop', 0xb89858],
    beard: 'short',
    colors: { cloth: 0xd0b860, cape: 0x488078, trousers: 0x585040 },
    build: { chest: 0.88, waist: 0.86, armGirth: 0.82, trunk: 1.06 },
    // Hat and mantle both name 'linen', which makes them look like one woven stuff. The bedroll
    // takes 'cape' instead, the same teal as the skirt trim and far from the straw-coloured tunic.
    wears: (t) => [
      reedHat('linen'),
      tunic(t, 'cloth'),
      skirt(cuts.short, 'cloth', 'cape'),
      belt(),
      legsAndBoots(0.42),
      mantle('linen', 1.5, 0.03),
      bedroll('cape'),
      sleeves('rolled', 'cloth'),
      hands(),
      bootTops(),
      held(crook()),
    ],
  },
  npc_bridgewright_alden: {
    trade: 'shouldering',
    greeting: 'wave',
    face: { jaw: 1.35, nose: 1.2, brows: 'heavy', smirk: 0.5 },
    skin: skinTones.brown,
    hair: ['bald', 0x2a2426],
    beard: 'full',
    colors: { cloth: 0xb86038, trousers: 0x485058 },
    build: { chest: 1.22, waist: 1.14, armGirth: 1.25 },
    // pouch(70) and pouch(-70) mirror each other, one on each side. The mallet is made in place:
    // shaft gives one part, made gives a list that must be spread beside it. The rod's ends share
    // the height 0.64 and differ only from -0.16 to 0.16, so the head is 0.32 long and lies across
    // the handle.
    wears: (t) => [
      tunic(t, 'linen'),
      waistcoat(t, 'cloth'),
      ropeCoil('fur'),
      belt('leather', 0.04),
      pouch(70),
      pouch(-70),
      sleeves('rolled'),
      hands(),
      legsAndBoots(0.42),
      bootTops(),
      held([shaft(-0.25, 0.6), ...made('wood', rod([0, 0.64, -0.16], [0, 0.64, 0.16], 0.09, 0.09, 8))]),
    ],
  },
  npc_netter_maris: {
    trade: 'angling',
    greeting: 'wave',
    face: { female: true, eyes: 'almond', smirk: 0.9, quirk: 0.6 },
    skin: skinTones.tan,
    hair: ['tied', 0x2a2426],
    colors: { cloth: 0x4890a8, cape: 0xe88868, trousers: 0x485048 },
    build: { waist: 0.94 },
    // A linen fringe hangs where others wear a skirt. Tunic and hands are called without a paint
    // and take their defaults.
    wears: (t) => [
      kerchief('cape'),
      tunic(t),
      fringe('linen', 0.36, 0.02),
      belt(),
      pannier('dark'),
      bareArms(),
      hands(),
      legsAndBoots(0.42),
      bootTops('leather', 1.25),
      held(fishingRod()),
    ],
  },
  npc_mother_sedge: {
    trade: 'sampling',
    greeting: 'bow',
    face: { female: true, nose: 1.9, age: 1, eyes: 'narrow', mouth: 'smile', quirk: 1 },
    skin: skinTones.warm,
    hair: ['long', GREY],
    colors: { cloth: 0x585078, cape: 0x7d8a5a },
    build: { chest: 0.92, armGirth: 0.85, trunk: 0.9 },
    // The spread copies DRESS before adding torn, so the other dresses that use the shared cut do
    // not become ragged. torn stands last so that 0.25 overrides any value in the copy.
    wears: (t) => [
      pointedHat('cape'),
      tunic(t, 'cloth'),
      skirt({ ...DRESS, torn: 0.25 }, 'cloth', null),
      boots(),
      mantle('leaf', 1.4, 0.03),
      fringe('leaf', 0.5, 0.03),
      necklace(t, 'white'),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      held(flask('hex')),
    ],
  },
};

/**
 * The rows are built once, when this module is first loaded, so later changes to folk would not
 * call folkRows again.
 */
export const rows = folkRows(folk, 2);
