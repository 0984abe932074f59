// The people of the vale, and the bandits in its woods. They all play the common clips, so their legs keep the common length.

import { shaped } from '../kit/body';
import { figureRows } from '../kit/figureRows';
import { bead, tube } from '../kit/grids';
import { turn } from '../kit/maths';
import { armoury } from '../weapons/armoury';
import { knob, shaft, shield } from '../weapons/fittings';
import {
  armingShirt,
  badge,
  bareChest,
  belt,
  cape,
  collar,
  cuts,
  mantle,
  necklace,
  panel,
  pouch,
  scarf,
  skirt,
  star,
  strap,
  tunic,
  waistcoat,
} from './garments';
import { faceCloth, hood, kettleHelm, minersHelm, turban, woollenCap } from './hats';
import { onHead } from './head';
import { armBands, bareArms, boots, bootTops, bracers, hands, shinWraps, sleeves, trousers } from './limbs';
import { figureOf, fixed, held, type Person, paletteOf, partsOf, skinTones } from './person';
import { breastplate, greaves, kneeGuards, pauldron } from './plates';
import { backpack, fishingRod, herbBasket, keyRing, lanternStaff, pickaxe } from './props';
import { coin, loaf, purse, sprig, whetstone } from './trades/tools';
import { folkRows, type Townsperson } from './trades/townsperson';
import { tradesfolk } from './tradesfolk';
import { apron, DRESS, GREY, legsAndBoots, SMOCK, WHITE } from './workClothes';

const { fair, tan, brown, deep } = skinTones;
const { robe, knee, short, rags } = cuts;

const pencil = () =>
  onHead(
    shaped('gold', 'head', () =>
      tube(
        [
          [0.112, 1.69, -0.06, 0.007],
          [0.112, 1.665, 0.06, 0.007],
        ],
        5,
      ),
    ),
  );
const rings = () => [
  shaped('gold', 'fingers.l', () => bead([0.483, 0.8, 0], [0.016, 0.012, 0.058], 6), { pair: true }),
];
const eyePatch = () =>
  onHead(
    shaped('dark', 'head', () => bead([0.042, 1.654, 0.092], [0.032, 0.026, 0.012])),
    shaped('dark', 'head', () =>
      tube(
        [
          [0.1, 1.63, 0.02, 0.004],
          [0.05, 1.65, 0.1, 0.004],
          [-0.02, 1.72, 0.1, 0.004],
          [-0.085, 1.74, 0.02, 0.004],
        ],
        4,
      ),
    ),
  );

const nameless: Record<string, Person> = {
  bandit: {
    face: { eyes: 'narrow', brows: 'heavy' },
    hair: ['crop', 0x3a2c26],
    colors: { cloth: 0xa83a34, cape: 0x5c5448, trousers: 0x4a4440, linen: 0xb4a68a },
    build: { chest: 1.06 },
    wears: (t) => [
      hood('cape', 0.2),
      faceCloth('cloth'),
      tunic(t, 'linen'),
      waistcoat(t, 'leather'),
      mantle('cape', 0.85, 0.06),
      skirt(rags, 'cape', null),
      belt('cloth', 0.04, null),
      pouch(60),
      bareArms(),
      armBands('cloth'),
      hands(),
      bracers(),
      legsAndBoots(),
      shinWraps('linen'),
      held(armoury.sword_d(), 'r', { size: 0.8, paint: { copper: 'leather' } }),
    ],
  },
  npc_villager: {
    face: { nose: 1.2, mouth: 'smile' },
    hair: ['short', 0x9a6a3a],
    colors: { cloth: 0x8a9a5a, trousers: 0x6a5848 },
    wears: (t) => [
      tunic(t),
      skirt(SMOCK, 'cloth', null),
      apron(t, 'linen', 0.8),
      belt('leather', 0.014, null),
      sleeves('rolled'),
      hands(),
      legsAndBoots(0.26),
    ],
  },
  npc_knight: {
    face: { jaw: 1.15 },
    hair: ['crop', 0x5a3c28],
    beard: 'moustache',
    colors: { cloth: 0x2f5fb0, trousers: 0x565c66 },
    build: { chest: 1.08 },
    wears: (t) => [
      kettleHelm(),
      armingShirt(t),
      breastplate(t),
      skirt(short),
      belt(),
      sleeves('long', 'cloth', 'leather'),
      pauldron(1, true),
      hands('leather'),
      legsAndBoots(),
      greaves(),
      held(armoury.spear_a(), 'r', { paint: { wood: 'leather' } }),
      held(shield(), 'l', { size: 0.85 }),
    ],
  },
};

const named: Record<string, Townsperson> = {
  npc_the_merchant: {
    trade: 'counting',
    greeting: 'welcome',
    face: { cheeks: 1.2, nose: 1.3, mouth: 'smile', brows: 'arched', grin: 0.8, age: 0.35 },
    skin: brown,
    eyes: 0x6a4a2a,
    hair: ['crop', 0x2a2224],
    beard: 'short',
    colors: { cloth: 0x8a2c4a, cape: 0xe0ae3c, gem: 0x3cb8a8 },
    build: { belly: 0.11, waist: 1.25, chest: 1.15, armGirth: 1.15 },
    wears: (t) => [
      turban('cape', 'gem'),
      tunic(t, 'linen'),
      waistcoat(t, 'cloth'),
      skirt(DRESS),
      belt('gem', 0.05, null),
      necklace(t, 'gold'),
      pouch(55),
      sleeves('bell', 'cloth', 'gold'),
      hands(),
      rings(),
      held(purse(), 'l'),
      held(coin()),
      boots('cape', 0.35, 0.07),
    ],
  },
  npc_marshal_redbrook: {
    trade: 'standingGuard',
    greeting: 'salute',
    face: { jaw: 1.15, brows: 'heavy', eyes: 'narrow', age: 0.8, worry: -0.6 },
    hair: ['braid', GREY],
    beard: 'moustache',
    colors: { cloth: 0x7a2c30, cape: 0xc8962f, trousers: 0x3e4250 },
    build: { chest: 1.14, armGirth: 1.12 },
    wears: (t) => [
      armingShirt(t),
      breastplate(t),
      badge(t, 'gold', star(6, 0.05), [0, 1.29], 0.02),
      skirt(knee),
      belt(),
      cape(1.05, 'cape', 'linen'),
      collar('cape', 0.07),
      sleeves('long', 'cloth', 'leather'),
      pauldron(1.2, true),
      hands('leather'),
      bracers('steel', 0.012),
      legsAndBoots(),
      greaves(),
      held(armoury.sword_b()),
    ],
  },
  npc_trader_wilkes: {
    trade: 'hawking',
    greeting: 'wave',
    face: { nose: 1.35, mouth: 'smile', cheeks: 1.08, age: 0.4, worry: 0.6, grin: 0.5 },
    skin: fair,
    hair: ['bald_top', 0xa85a2c],
    beard: 'moustache',
    colors: { cloth: 0x2e8450, cape: 0xa84a3a, trousers: 0x7a6650 },
    build: { belly: 0.04, waist: 1.08 },
    wears: (t) => [
      pencil(),
      tunic(t, 'linen'),
      waistcoat(t, 'cloth'),
      belt(),
      pouch(50),
      pouch(-60),
      backpack(),
      sleeves('rolled'),
      hands(),
      legsAndBoots(),
      bootTops(),
      held(loaf()),
    ],
  },
  npc_apothecary_lin: {
    trade: 'sampling',
    greeting: 'bow',
    face: { female: true, eyes: 'almond', mouth: 'smile', droop: 0.3, smirk: 0.6 },
    skin: fair,
    eyes: 0x5a4030,
    hair: ['bun', 0x26222c],
    colors: { cloth: 0x7d4ca0, cape: 0x55785a },
    build: { armGirth: 0.9, head: 1.04 },
    wears: (t) => [
      tunic(t, 'cape'),
      mantle('cloth', 1.15, 0.075),
      skirt(DRESS, 'cape', 'cloth'),
      panel(DRESS, 'linen', 0.7, 0.7),
      belt('leather', 0.018, null),
      pouch(-65),
      sleeves('long'),
      hands(),
      boots(),
      held(herbBasket(), 'l'),
      held(sprig()),
    ],
  },
  npc_aldric: {
    trade: 'praying',
    greeting: 'welcome',
    face: { eyes: 'narrow', cheeks: 0.9, nose: 1.15, age: 1, droop: 0.3, worry: 0.9 },
    skin: fair,
    hair: ['bald_top', GREY],
    beard: 'short',
    colors: { linen: WHITE, cloth: 0xc8b890 },
    wears: (t) => [
      tunic(t, 'linen'),
      scarf('cloth'),
      cape(0.36, 'cloth'),
      badge(t, 'gold', star(8, 0.05), [0, 1.28], 0.004),
      skirt(robe, 'linen'),
      panel(robe, 'gold', 0.14, 0.8),
      belt('leather', 0.014, null),
      sleeves('bell', 'linen', 'gold'),
      hands(),
      boots(),
      held(lanternStaff(), 'r', { by: turn(0, -60) }),
    ],
  },
  npc_smith_haldren: {
    trade: 'honing',
    greeting: 'bow',
    face: { jaw: 1.25, nose: 1.3, brows: 'heavy', age: 0.3, droop: 0.4, quirk: 0.7 },
    skin: tan,
    hair: ['bald', 0x2e2624],
    beard: 'full',
    colors: { cloth: 0x707b7c, trousers: 0x423c3a },
    build: { chest: 1.3, waist: 1.2, armGirth: 1.6, hands: 1.25, neck: 1.25, legGirth: 1.15 },
    wears: (t) => [
      tunic(t),
      apron(t, 'leather', 1.1),
      belt('dark', 0.02, null),
      bareArms(),
      hands(),
      bracers('dark'),
      legsAndBoots(),
      held(armoury.sword_a(), 'l', { size: 0.8 }),
      held(whetstone()),
    ],
  },
  npc_fisherman_brandt: {
    trade: 'angling',
    greeting: 'wave',
    face: { nose: 1.45, eyes: 'narrow', mouth: 'smile', brows: 'heavy', age: 1, worry: 0.4 },
    skin: tan,
    hair: ['crop', WHITE],
    beard: 'full',
    colors: { cloth: 0x2a6aa0, cape: 0xc4483a, trousers: 0xc8a43c },
    build: { belly: 0.03 },
    wears: (t) => [
      woollenCap('cape'),
      tunic(t),
      skirt({ ...SMOCK, reach: 0.15 }, 'cloth', 'linen'),
      scarf('cloth'),
      sleeves('long', 'cloth', 'linen'),
      hands(),
      legsAndBoots(0.42),
      bootTops('leather', 1.15),
      held(fishingRod()),
    ],
  },
  npc_foreman_odell: {
    trade: 'shouldering',
    greeting: 'wave',
    face: { jaw: 1.2, mouth: 'frown', brows: 'heavy', age: 0.5, worry: -0.8 },
    skin: deep,
    eyes: 0x7a5a34,
    hair: ['crop', 0x242022],
    beard: 'short',
    colors: { cloth: 0xa8522a, trousers: 0x4a4a52 },
    build: { chest: 1.16, waist: 1.12, armGirth: 1.15 },
    wears: (t) => [
      minersHelm(),
      tunic(t),
      collar('cloth', 0.08),
      strap(t),
      skirt(knee, 'cloth', 'leather'),
      belt('leather', 0.035, 'steel'),
      sleeves('long', 'cloth', 'leather'),
      hands('leather'),
      legsAndBoots(),
      held(pickaxe()),
    ],
  },
  ...tradesfolk,
  npc_fury: {
    trade: 'shouldering',
    greeting: 'salute',
    face: { jaw: 1.25, brows: 'heavy', mouth: 'frown', eyes: 'narrow', age: 0.7, worry: -1, smirk: -0.9 },
    skin: tan,
    hair: ['mohawk', GREY],
    beard: 'short',
    colors: { cloth: 0x9a2a2c },
    build: { chest: 1.26, armGirth: 1.35, neck: 1.2, legGirth: 1.12 },
    wears: (t) => [
      eyePatch(),
      bareChest(t),
      strap(t),
      skirt({ ...short, torn: 0.2 }, 'cloth', null),
      belt('leather', 0.055),
      bareArms(),
      pauldron(1.45),
      hands(),
      bracers('steel', 0.014),
      trousers('skin'),
      kneeGuards(),
      boots(),
      greaves(),
      held(armoury.adv_axe_1handed()),
    ],
  },
  npc_brother_halven: {
    trade: 'praying',
    greeting: 'bow',
    face: { cheeks: 0.85, eyes: 'narrow', age: 0.9, droop: 0.6 },
    skin: 0xd8c4b4,
    hair: ['crop', GREY],
    beard: 'braided',
    colors: { cloth: 0x5a5450, cape: 0x3e3a40 },
    wears: (t) => [
      hood('cape', 0.28),
      tunic(t),
      mantle('cape', 1, 0.07),
      necklace(t, 'bone', 0.015, 0.24),
      skirt({ ...robe, torn: 0.1 }, 'cloth', null),
      belt('linen', 0.014, null),
      sleeves('bell', 'cloth', 'cape'),
      hands(),
      boots(),
      fixed(keyRing('bone'), 'hips', [0.18, 1.02, 0.1], turn(80, 50)),
      held([shaft(-1, 0.62, 0.021, 0.02), knob('bone', 0.66, 0.05)]),
    ],
  },
};

const plainFigure = (person: Person) => () => figureOf(partsOf(person), paletteOf(person), person.build);

export const rows = [
  ...figureRows(Object.fromEntries(Object.entries(nameless).map(([file, person]) => [file, plainFigure(person)]))),
  ...folkRows(named),
];
