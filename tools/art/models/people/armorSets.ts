// The nine sets of armour, slot by slot, and the plain clothes worn where there is none.
import type { ArmorSetId, BARE_SLOTS, BodySlot } from '../../../../src/game/content/models/bodyParts';
import type { Part } from '../kit/body';
import type { Field } from '../kit/field';
import { dye, type Palette, type Swatch } from '../kit/paint';
import {
  armingShirt,
  badge,
  belt,
  bib,
  cape,
  collar,
  cuts,
  disc,
  fringe,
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
import {
  antlers,
  closedHelm,
  curledHorns,
  faceCloth,
  halfHelm,
  hood,
  pointedHat,
  sunCirclet,
  wingedHelm,
} from './hats';
import { feather } from './headwear';
import {
  armBands,
  bareArms,
  boots,
  bootTops,
  bracers,
  hands,
  shinWraps,
  shoulderSpines,
  sleeves,
  trousers,
} from './limbs';
import { furCuffs, PELT } from './pelts';
import { breastplate, greaves, kneeGuards, pauldron } from './plates';
import { quiver } from './quiver';

/** Only the chest differs between men and women. */
export type Outfit<Slot extends string = BodySlot> = Record<Slot, (torso: Field) => Part[]> & { colors: Palette };

/** Dyes find steel by its greyness, leather and gold by their hues: keep the cloth of a set inside its kit's band. */
export const commonColors: Palette = {
  linen: dye(0xe6dcc4),
  trousers: dye(0x4c5a78),
  leather: { colors: [0x6e4230, 0x8e5a3c, 0xb07c54], dark: 0.38, cool: 6 },
  steel: { colors: [0x939aa2], dark: 0.34, light: 1.44, deepen: -0.5 },
  gold: { colors: [0xe6b25c], dark: 0.45, light: 1.25, cool: 8 },
  bone: dye(0xe2dac4),
  fur: { colors: [0x7a6a5c, 0xb0a08a, 0xe6dcc8], dark: 0.45, deepen: -0.4 },
  dark: { colors: [0x3a2c2a], dark: 0.6 },
  white: { colors: [0xf6efe2], dark: 0.6, deepen: -0.7 },
  /** A binding that hardly shows, until it is of gold. */
  rim: { colors: [0x6a5630], dark: 0.5 },
};

export const plainClothes: Outfit<(typeof BARE_SLOTS)[number]> = {
  colors: {},
  /** Over a plain tunic. */
  chest: () => [...skirt({ width: 0.2, depth: 0.15, reach: 0.19 }, 'linen', null), ...belt('leather', 0.016, null)],
  arms: () => sleeves('rolled'),
  legs: () => trousers(),
  hands: () => [...hands(), ...bracers()],
  feet: () => [...boots(), ...bootTops()],
};

/** Old enough for dyes to know it from linen. */
const IVORY: Swatch = { colors: [0xe2ca92], dark: 0.5, light: 1.1, cool: 0, deepen: 0.2 };

/** Faintly blue, which tells it from steel, and shows as it darkens. */
export const WHITE = dye(0xdce6f8, { deepen: -0.2 });

const ROBE = { ...cuts.robe, reach: 0.72, slit: [0.03, 0.3] };
const TORN_ROBE = { width: 0.262, depth: 0.24, reach: 0.8, torn: 0.2 };

export const armorSets: Record<ArmorSetId, Outfit> = {
  knight: {
    colors: { cloth: dye(0xac3a42), cape: dye(0x2f6c7a), trousers: dye(0x565c66) },
    chest: (torso) => [
      ...armingShirt(torso),
      ...breastplate(torso),
      ...skirt(cuts.short),
      ...belt(),
      ...scarf(),
      ...badge(torso, 'gold', disc(0.034), [0, 1.29], 0.02),
    ],
    arms: () => [...sleeves('long', 'cloth', 'leather'), ...pauldron(1.2), ...pauldron(0.85, true)],
    legs: () => [...trousers(), ...kneeGuards()],
    back: () => cape(0.7),
    head: closedHelm,
    hands: () => [...hands('leather'), ...bracers('steel', 0.014)],
    feet: () => [...boots(), ...greaves()],
  },
  barbarian: {
    colors: {
      cloth: dye(0x2f8a90),
      trousers: dye(0x6a4c42),
      steel: { colors: [0x8e9092], light: 1.35 },
      bone: IVORY,
      fur: { colors: [0x74695f, 0x968c82, 0xbcb4aa, 0xe4dfd6, 0xe8cb88], dark: 0.45, deepen: -0.2 },
    },
    chest: (torso) => [
      ...tunic(torso),
      ...waistcoat(torso, 'leather'),
      ...mantle('fur', 0.95),
      ...skirt({ ...cuts.short, torn: 0.2 }, 'leather', 'rim'),
      ...panel(cuts.short, 'cloth', 0.34, 1.35),
      ...belt('dark', 0.04, 'steel'),
      ...necklace(torso, 'bone', 0.012, 0.2),
    ],
    arms: () => [...bareArms(), ...armBands('cloth'), ...pauldron(1.1, false, 'steel', 'leather')],
    legs: () => [...trousers(), ...kneeGuards('leather')],
    back: () => cape(0.62, 'cloth', 'rim', 0.2),
    head: () => halfHelm(),
    hands: () => [...hands(), ...bracers('fur', 0.016)],
    feet: () => [...boots(), ...shinWraps('fur'), ...bootTops('fur', 1.12)],
  },
  druid: {
    colors: { cloth: dye(0x5a8c42), cape: dye(0x3f6e38), trousers: PELT, bone: IVORY },
    chest: (torso) => [
      ...tunic(torso, 'leather'),
      ...mantle('cloth', 1, 0.055),
      ...skirt({ ...cuts.knee, torn: 0.2 }, 'cape', null),
      ...fringe('cloth', 0.36),
      ...belt('bone', 0.018, null),
      ...strap(torso, 1, 'bone', 0.014),
      ...pouch(100),
    ],
    arms: () => [...bareArms(), ...armBands('gold'), ...pauldron(0.95, true, 'leather', 'cloth')],
    legs: () => [...trousers(), ...furCuffs('trousers')],
    back: () => cape(0.82, 'cape', 'rim', 0.18),
    head: antlers,
    hands: () => [...hands(), ...bracers('cloth', 0.008)],
    feet: () => [...boots(), ...shinWraps('cloth')],
  },
  rogue: {
    colors: { cloth: dye(0x57427e), trousers: dye(0x3e3c48) },
    chest: (torso) => [
      ...tunic(torso, 'trousers'),
      ...strap(torso, 1, 'rim'),
      ...strap(torso, -1, 'rim'),
      ...skirt(cuts.tails, 'cloth', 'rim'),
      ...belt('leather', 0.028, 'steel'),
      ...scarf('cloth'),
      ...pouch(48),
    ],
    arms: () => [...sleeves('long', 'trousers', 'leather'), ...pauldron(0.82, true, 'leather', 'steel')],
    legs: () => [...trousers(), ...kneeGuards('leather')],
    back: () => cape(0.4, 'cloth', 'rim'),
    head: () => [...hood('cloth', 0.16), ...faceCloth('trousers')],
    hands: () => [...hands('trousers'), ...bracers()],
    feet: () => [...boots('trousers'), ...bootTops('leather', 1.08)],
  },
  mage: {
    colors: { cloth: dye(0x3868b4), cape: dye(0x28467e), trousers: dye(0x4a4658) },
    chest: (torso) => [
      ...tunic(torso),
      ...bib(torso, 'cape', 0.036),
      ...collar('cloth', 0.15),
      ...skirt({ ...cuts.knee, reach: 0.64 }),
      ...belt(),
      ...badge(torso, 'gold', star(5, 0.052)),
      ...pouch(-70),
    ],
    arms: () => sleeves('bell', 'cloth', 'gold'),
    legs: () => trousers(),
    back: () => cape(0.9),
    head: () => pointedHat('cloth'),
    hands: () => [...hands(), ...bracers('cape')],
    feet: () => [...boots('leather', 0.35, 0.055), ...bootTops('cloth')],
  },
  priest: {
    colors: { cloth: dye(0x58a4d0), linen: dye(0xf2efe8), trousers: dye(0xd8d4cc) },
    chest: (torso) => [
      ...tunic(torso, 'linen'),
      ...bib(torso, 'gold', 0.04),
      ...skirt(ROBE, 'linen'),
      ...panel(ROBE, 'gold', 0.17, 0.97),
      ...belt('cloth', 0.036, null),
      ...scarf('cloth'),
    ],
    arms: () => sleeves('bell', 'cloth', 'linen'),
    legs: () => trousers(),
    back: () => cape(0.78, 'cloth'),
    head: sunCirclet,
    hands: () => [...hands(), ...bracers('gold')],
    feet: () => [...boots('linen'), ...bootTops('gold', 0.92)],
  },
  warlock: {
    colors: { cloth: dye(0x6c346e), cape: dye(0x4c2a52), trousers: dye(0x38323e), bone: IVORY },
    chest: (torso) => [
      ...tunic(torso),
      ...waistcoat(torso, 'trousers'),
      ...collar('cape', 0.17, 0.75),
      ...skirt(TORN_ROBE, 'cloth', 'rim'),
      ...panel(TORN_ROBE, 'trousers', 0.26, 0.8),
      ...belt('dark', 0.03, 'bone'),
      ...necklace(torso, 'bone', 0.011, 0.16),
    ],
    arms: () => [...sleeves('bell', 'cloth', 'trousers'), ...shoulderSpines('bone')],
    legs: () => trousers(),
    back: () => cape(0.95, 'cape', 'rim', 0.22),
    head: () => [...hood('cape', 0.05), ...curledHorns('bone')],
    hands: () => [...hands('trousers'), ...bracers('bone', 0.008)],
    feet: () => boots('trousers', 0.35, 0.06),
  },
  paladin: {
    colors: {
      cloth: dye(0x3a62b0),
      linen: WHITE,
      trousers: dye(0x6c7280),
      steel: { colors: [0xc9c3b2], dark: 0.36, light: 1.28, cool: 0, deepen: -0.8 },
    },
    chest: (torso) => [
      ...armingShirt(torso),
      ...breastplate(torso),
      ...badge(torso, 'gold', star(8, 0.062), [0, 1.25], 0.022),
      ...skirt(cuts.short),
      ...panel(cuts.short, 'linen', 0.42, 1.75, 0, 'gold'),
      ...panel(cuts.short, 'linen', 0.42, 1.75, Math.PI, 'gold'),
      ...belt(),
      ...scarf('linen'),
    ],
    arms: () => [...sleeves('long', 'trousers', 'leather'), ...pauldron(1.3, true)],
    legs: () => [...trousers(), ...kneeGuards()],
    back: () => cape(0.5, 'linen'),
    head: wingedHelm,
    hands: () => [...hands('leather'), ...bracers('steel', 0.014)],
    feet: () => [...boots(), ...greaves()],
  },
  hunter: {
    colors: {
      cloth: dye(0x4f8a3c),
      trousers: dye(0x6a4c42),
      bone: IVORY,
      fur: { colors: [0x74695f, 0xa8a097, 0xe4dfd6], dark: 0.45, deepen: -0.4 },
    },
    chest: (torso) => [
      ...tunic(torso),
      ...waistcoat(torso, 'leather'),
      ...strap(torso, -1, 'bone', 0.014),
      ...skirt({ ...cuts.short, reach: 0.3, torn: 0.3 }, 'cloth', 'rim'),
      ...belt(),
      ...pouch(70),
      ...scarf('cloth'),
    ],
    arms: () => sleeves('rolled', 'cloth'),
    legs: () => trousers(),
    back: quiver,
    head: () => [
      ...hood('cloth', 0.24),
      ...feather('bone', [0.125, 1.7, 0.05], [0.15, 1.8, 0], [0.16, 1.88, -0.11], [0.15, 1.87, -0.26]),
    ],
    hands: () => [...hands(), ...bracers()],
    feet: () => [...boots('leather', 0.42), ...bootTops('fur')],
  },
};
