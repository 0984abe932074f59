// The nine classes as they are shown to whoever has made no look of their own, each in eight colourings.

import { PLAYER_CLASSES, type PlayerClass } from '../../../../src/game/content/shared/constants';
import type { ArtRow } from '../../pipeline/artRow';
import { type Part, sheetOf, swatchesOf, writeFigure } from '../kit/body';
import type { Field } from '../kit/field';
import { joinShapes, lathe, tube } from '../kit/grids';
import { several, turn } from '../kit/maths';
import { dye, type Palette } from '../kit/paint';
import { piece } from '../weapons/fittings';
import { armorSets, plainClothes } from './armorSets';
import {
  armingShirt,
  badge,
  belt,
  cape,
  cuts,
  disc,
  panel,
  pouch,
  scarf,
  skirt,
  star,
  strap,
  tunic,
  waistcoat,
} from './garments';
import { hood } from './hats';
import { bareArms, boots, bootTops, bracers, hands, sleeves, trousers } from './limbs';
import { figureOf, fixed, type Person, paletteOf, partsOf, skinTones } from './person';
import { breastplate, pauldron } from './plates';

const { knight, barbarian, druid, rogue, mage, priest, warlock } = armorSets;
type Dresser = (torso: Field) => Part[];
const dressed =
  (...pieces: Dresser[]): Person['wears'] =>
  (torso) =>
    pieces.map((dress) => dress(torso));

function quiver(): Part[] {
  const arrow = (i: number, from: number, to: number, radius: number) =>
    tube(
      [
        [(i - 1.5) * 0.018, from, (i % 2) * 0.02 - 0.01, radius],
        [(i - 1.5) * 0.03, to, (i % 2) * 0.03 - 0.015, radius * 0.7],
      ],
      4,
    );
  return fixed(
    [
      piece('leather', () =>
        lathe(
          [
            [0.04, -0.28],
            [0.052, -0.25],
            [0.058, 0.2],
            [0.068, 0.21],
            [0.068, 0.25],
          ],
          8,
        ),
      ),
      piece('white', () =>
        joinShapes(...several(4, (i) => arrow(i, 0.2, 0.34, 0.005)), ...several(4, (i) => arrow(i, 0.32, 0.43, 0.017))),
      ),
    ],
    'chest',
    [0, 1.26, -0.19],
    turn(0, 0, 26),
  );
}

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
    colors: {
      cloth: 0xf0e6cc,
      cape: 0x3a62b0,
      trousers: 0x8a8f98,
      steel: { colors: [0xdcc48a], dark: 0.4, light: 1.25 },
    },
    wears: (torso) => [
      armingShirt(torso, 'cape'),
      breastplate(torso),
      badge(torso, 'white', star(8, 0.055), [0, 1.26], 0.02),
      skirt(cuts.short, 'cape'),
      panel(cuts.short, 'cloth', 0.42, 1.75),
      panel(cuts.short, 'cloth', 0.42, 1.75, Math.PI),
      belt(),
      scarf('cloth'),
      cape(0.5, 'cloth'),
      sleeves('long', 'trousers'),
      pauldron(1.25, true),
      knight.hands(torso),
      knight.legs(torso),
      knight.feet(torso),
    ],
  },
  hunter: {
    face: { female: true, eyes: 'narrow', brows: 'straight' },
    skin: skinTones.tan,
    eyes: 0x5a8a4a,
    hair: ['crop', 0x8a3c22],
    colors: { cloth: 0x4f8a3c, trousers: 0x6a5440 },
    build: { armGirth: 0.9, legGirth: 0.94 },
    wears: (torso) => [
      hood('cloth', 0.24),
      tunic(torso),
      waistcoat(torso, 'leather'),
      strap(torso, -1, 'dark', 0.014),
      skirt({ ...cuts.short, reach: 0.3, torn: 0.3 }, 'cloth', null),
      belt(),
      pouch(70),
      scarf('cloth'),
      quiver(),
      sleeves('rolled'),
      hands(),
      bracers(),
      trousers(),
      boots('leather', 0.42),
      bootTops('fur'),
    ],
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
