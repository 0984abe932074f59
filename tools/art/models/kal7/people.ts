// Living people whom KAL7's story sends against the player. He has heard of each before, and must know him from afar.

import { backBanner, blackSun } from '../foes/trappings';
import { solid } from '../kit/body';
import { ball, carve, form, keep, thicker } from '../kit/field';
import { figureRows } from '../kit/figureRows';
import {
  armingShirt,
  belt,
  cape,
  cuts,
  mantle,
  necklace,
  pouch,
  scarf,
  skirt,
  tunic,
  waistcoat,
} from '../people/garments';
import { turban } from '../people/hats';
import { type Face, onHead, skinField } from '../people/head';
import { crest, openHelm, tricorn } from '../people/headwear';
import { personFigure } from '../people/lands/belongings';
import { bareArms, boots, bootTops, bracers, hands, sleeves, trousers } from '../people/limbs';
import { held, type Person, skinTones } from '../people/person';
import { breastplate, greaves, pauldron } from '../people/plates';
import { fishSpear } from '../people/props';
import { GREY, legsAndBoots } from '../people/workClothes';
import { armoury } from '../weapons/armoury';
import { lantern } from '../weapons/fittings';

const { fair, warm, tan, brown } = skinTones;
const { robe, knee, tails } = cuts;
/** What the bastion's people wear: daylight, in a land that has none. */
const NOON = 0xf0dca0;

const masked: Face = { brows: 'heavy', eyes: 'narrow', mouth: 'frown', jaw: 1.1 };
const halfMask = () =>
  onHead(
    solid(
      'gold',
      'head',
      170,
      form(
        thicker(skinField(masked), 0.012),
        carve(0.003, ball([0.041, 1.652, 0.11], [0.021, 0.013, 0.05])),
        keep(0.004, (x, y, z) => Math.max(0.002 - x, 1.57 - y, y - 1.74, 0.02 - z)),
      ),
      { cell: 0.005 },
    ),
  );

const people: Record<string, Person> = {
  kal7_half_mask: {
    face: masked,
    skin: tan,
    hair: ['swept', 0x2e2624],
    beard: 'short',
    colors: { cloth: 0xa02c30, cape: 0x2c2838, trousers: 0x3a3434 },
    build: { chest: 1.15, armGirth: 1.15 },
    wears: (t) => [
      halfMask(),
      tunic(t, 'linen'),
      waistcoat(t, 'cloth'),
      scarf('cloth'),
      cape(1.1, 'cape', 'gold', 0.2),
      skirt(tails),
      belt('leather', 0.04),
      sleeves('long', 'linen', 'leather'),
      pauldron(1.1, false, 'gold', 'leather'),
      hands('leather'),
      legsAndBoots(),
      held(armoury.sword_b()),
    ],
  },
  kal7_barge_captain: {
    face: { nose: 1.3, brows: 'heavy', mouth: 'frown', age: 0.6, worry: -0.8 },
    skin: warm,
    hair: ['tied', 0x3a2c26],
    beard: 'full',
    colors: { cloth: 0x2c5cb0, cape: 0x1c2c50, trousers: 0xd8d0c0 },
    build: { belly: 0.06, waist: 1.15, chest: 1.2, armGirth: 1.2 },
    wears: (t) => [
      tricorn('cape', 'gold'),
      tunic(t, 'white'),
      waistcoat(t, 'cloth'),
      scarf('white'),
      skirt(tails),
      belt('leather', 0.04),
      pouch(55),
      pouch(-55),
      sleeves('bell', 'cloth', 'gold'),
      hands(),
      trousers(),
      boots('cape', 0.4, 0.04),
      held(fishSpear()),
    ],
  },
  kal7_shade_king: {
    face: { cheeks: 1.2, nose: 1.5, brows: 'heavy', mouth: 'frown', worry: 0.6 },
    skin: brown,
    hair: ['crop', 0x2a2224],
    beard: 'braided',
    colors: { cloth: 0x3454b4, cape: 0x2c2c70, gem: 0xe05048, trousers: 0x2c3460 },
    build: { belly: 0.12, waist: 1.35, chest: 1.3, armGirth: 1.4, legGirth: 1.2 },
    wears: (t) => [
      turban('cloth', 'gem'),
      waistcoat(t, 'cloth'),
      necklace(t, 'gold', 0.018),
      cape(1.1, 'cape', 'gold'),
      skirt(knee, 'cloth'),
      belt('gem', 0.05, null),
      pouch(55),
      pouch(-55),
      pouch(20),
      bareArms(),
      bracers('gold', 0.012),
      hands(),
      trousers(),
      boots('cape', 0.35, 0.07),
      held(armoury.sword_d(), 'r', { size: 1.15 }),
    ],
  },
  kal7_bastion_captain: {
    face: { nose: 1.2, eyes: 'narrow', brows: 'arched', mouth: 'frown', age: 0.7, worry: 0.5 },
    skin: fair,
    eyes: 0x7fa6c9,
    hair: ['crop', GREY],
    beard: 'full',
    colors: { cloth: NOON, cape: 0x7fa6c9, trousers: 0x3a4450 },
    build: { chest: 1.15, armGirth: 1.15 },
    wears: (t) => [
      openHelm(),
      crest('cape', 0.14, 1.82),
      armingShirt(t),
      breastplate(t),
      backBanner('cloth', 'gold', 1.05),
      scarf('cape'),
      skirt(knee),
      belt(),
      sleeves('long', 'cloth', 'leather'),
      pauldron(1.2, true),
      hands('leather'),
      bracers('steel', 0.012),
      legsAndBoots(),
      greaves(),
      held(armoury.sword_b()),
    ],
  },
  // He carries his lantern as others do a child, under a sun that has gone black.
  kal7_aldemar: {
    face: { cheeks: 0.85, nose: 1.15, mouth: 'neutral', age: 0.4, droop: 0.7, worry: 1 },
    skin: fair,
    eyes: 0x6a8aa8,
    hair: ['swept', 0x9c948c],
    beard: 'short',
    colors: { cloth: NOON, trousers: 0x4a4450 },
    build: { trunk: 1.08, chest: 1.12, armGirth: 1.1 },
    wears: (t) => [
      ...blackSun(),
      armingShirt(t),
      breastplate(t, 'gold', 'steel'),
      mantle('white', 0.9),
      cape(1.3, 'cloth', 'gold'),
      skirt({ ...robe, slit: [0.05, 0.4] }),
      belt(),
      sleeves('long', 'cloth', 'gold'),
      hands('leather'),
      bracers('gold', 0.012),
      legsAndBoots(),
      bootTops(),
      held(lantern('gold'), 'l', { size: 1.25 }),
      held(armoury.sword_b(), 'r', { size: 1.1 }),
    ],
  },
};

export const rows = figureRows(
  Object.fromEntries(Object.entries(people).map(([file, person]) => [file, () => personFigure(person)])),
  3,
);
