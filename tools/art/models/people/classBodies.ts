// The nine classes as they are shown to whoever has made no look of their own, each in eight colourings.

import { PLAYER_CLASSES, type PlayerClass } from '../../../../src/game/content/shared/constants';
import type { ArtRow } from '../../pipeline/artRow';
import { type Part, sheetOf, swatchesOf, writeFigure } from '../kit/body';
import type { Field } from '../kit/field';
import { dye, type Palette } from '../kit/paint';
import { armorSets, plainClothes } from './armorSets';
import { badge, belt, cape, cuts, disc, scarf, skirt, strap, tunic } from './garments';
import { bareArms, boots, bootTops, bracers, hands, sleeves, trousers } from './limbs';
import { figureOf, type Person, paletteOf, partsOf, skinTones } from './person';
import { pauldron } from './plates';

const { paladin, hunter, barbarian, druid, rogue, mage, priest, warlock } = armorSets;
type Dresser = (torso: Field) => Part[];
const dressed =
  (...pieces: Dresser[]): Person['wears'] =>
  (torso) =>
    pieces.map((dress) => dress(torso));

const classes: Record<PlayerClass, Person> = {
  warrior: {
    hair: ['short', 0x7c482c],
    colors: { cloth: 0xb23f3c, cape: 0x2f6c7a },
    build: { chest: 1.06, armGirth: 1.08 },
    wears: (torso) => [
      tunic(torso),
      strap(torso),
      skirt(cuts.short),
      belt(),
      scarf(),
      cape(),
      badge(torso, 'gold', disc(0.028), [0.066, 1.4]),
      sleeves('rolled'),
      pauldron(1.15),
      hands(),
      bracers(),
      trousers(),
      boots(),
      bootTops(),
    ],
  },
  paladin: {
    face: { female: true, eyes: 'almond' },
    skin: skinTones.brown,
    eyes: 0x9a6a2a,
    hair: ['bun', 0x2e2226],
    colors: paladin.colors,
    wears: dressed(paladin.chest, paladin.arms, paladin.back, paladin.hands, paladin.legs, paladin.feet),
  },
  hunter: {
    face: { female: true, eyes: 'narrow', brows: 'straight' },
    skin: skinTones.tan,
    eyes: 0x5a8a4a,
    hair: ['crop', 0x8a3c22],
    colors: hunter.colors,
    build: { armGirth: 0.9, legGirth: 0.94 },
    wears: dressed(hunter.head, hunter.chest, hunter.back, hunter.arms, hunter.hands, hunter.legs, hunter.feet),
  },
  rogue: {
    face: { eyes: 'narrow', brows: 'heavy' },
    skin: skinTones.fair,
    hair: ['crop', 0x2a2428],
    colors: { cloth: 0x46424f, trousers: 0x7a2e34 },
    build: { chest: 0.95, waist: 0.92, armGirth: 0.9, legGirth: 0.92 },
    wears: dressed(
      rogue.chest,
      rogue.head,
      rogue.arms,
      rogue.hands,
      () => trousers('cloth'),
      () => [...boots('cloth'), ...bootTops('leather', 1.1)],
    ),
  },
  priest: {
    face: { female: true, mouth: 'smile' },
    skin: skinTones.fair,
    eyes: 0x5a8a4a,
    hair: ['long', 0xd09a52],
    colors: { ...priest.colors, cloth: 0x7cb2d8 },
    build: { armGirth: 0.92 },
    wears: dressed(
      priest.chest,
      priest.arms,
      priest.back,
      () => hands(),
      () => boots(),
    ),
  },
  shaman: {
    face: { nose: 1.25, jaw: 1.15, brows: 'heavy' },
    skin: skinTones.tan,
    hair: ['mohawk', 0xb4552a],
    beard: 'braided',
    colors: barbarian.colors,
    build: { chest: 1.2, waist: 1.18, armGirth: 1.25, legGirth: 1.16, trunk: 0.94, neck: 1.15, hands: 1.1 },
    wears: dressed(barbarian.chest, barbarian.arms, barbarian.hands, barbarian.legs, barbarian.feet),
  },
  mage: {
    face: { female: true, eyes: 'almond' },
    skin: skinTones.warm,
    eyes: 0x7a5ab0,
    hair: ['bob', 0xe4e0ea],
    colors: mage.colors,
    build: { waist: 0.94, armGirth: 0.94, trunk: 1.04 },
    wears: dressed(mage.chest, mage.back, mage.arms, mage.head, mage.legs, mage.feet, () => hands()),
  },
  warlock: {
    face: { cheeks: 0.8, nose: 1.2, eyes: 'narrow', brows: 'arched', mouth: 'frown' },
    skin: 0xd8c4b4,
    eyes: 0x8ac03a,
    hair: ['swept', 0x28202e],
    beard: 'moustache',
    colors: warlock.colors,
    build: { chest: 0.94, waist: 0.9, armGirth: 0.9, trunk: 1.05 },
    wears: dressed(warlock.chest, warlock.arms, warlock.back, warlock.feet, () => hands()),
  },
  druid: {
    face: { jaw: 1.1, ears: 'pointed' },
    skin: skinTones.brown,
    eyes: 0xc89a3a,
    hair: ['swept', 0x3c3028],
    beard: 'full',
    colors: druid.colors,
    build: { chest: 1.12, armGirth: 1.22, neck: 1.1 },
    wears: dressed(druid.chest, druid.head, () => bareArms(), druid.hands, druid.back, plainClothes.legs, druid.feet),
  },
};

/** Cloth, cape and hair of skins 1 to 7. */
const colorings = [
  [0x3462a8, 0xd8c8a0, 0x2c2426],
  [0x3f8446, 0x7a4a2c, 0xb8582c],
  [0xc8922e, 0x7a2c34, 0x5a3a26],
  [0x6c3f9c, 0x34304a, 0xdcd8d4],
  [0x3c3a44, 0xa8342e, 0xd8b468],
  [0xe4dcc8, 0x2f6272, 0x8a4426],
  [0x2c8c8a, 0xd87a3a, 0x46506e],
];

function recolored(person: Person, [cloth, capeColor, hair]: number[]): Palette {
  return { ...paletteOf(person), cloth: dye(cloth), cape: dye(capeColor), hair: dye(hair) };
}

export const rows: ArtRow[] = PLAYER_CLASSES.flatMap((cls): ArtRow[] => {
  const person = classes[cls];
  return [
    {
      path: `/models/characters/${cls}.glb`,
      wave: 1,
      cost: 3,
      make: () => writeFigure('body', figureOf(partsOf(person), paletteOf(person), person.build)),
    },
    ...colorings.map((coloring, i) => ({
      path: `/textures/characters/player_${cls}/skin_${i + 1}.webp`,
      wave: 1,
      make: () => sheetOf(swatchesOf(partsOf(person)), recolored(person, coloring), 'webp'),
    })),
  ];
});
