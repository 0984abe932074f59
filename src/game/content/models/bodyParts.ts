// The parts of the modular body. The client prunes the model by these names and the art tools build it by them.
import type { ItemQuality } from '../items/item';

export const GENDERS = ['male', 'female'] as const;
export type Gender = (typeof GENDERS)[number];

export const hairListByGender = {
  male: ['short', 'swept', 'crop', 'tied', 'long', 'mohawk', 'bald_top', 'bald'],
  female: ['bob', 'long', 'braid', 'bun', 'tied', 'short', 'curls', 'bald'],
} as const;
export type HairStyle = (typeof hairListByGender)[Gender][number];
/** Every style can be worn by either gender; the lists above are what each is offered first. */
export const hairList: readonly HairStyle[] = [...new Set([...hairListByGender.male, ...hairListByGender.female])];
export const beardList = ['none', 'short', 'full', 'braided', 'moustache'] as const;
export const browsList = ['straight', 'arched', 'heavy'] as const;
export const eyeShapeList = ['round', 'almond', 'narrow'] as const;
export const earsList = ['round', 'pointed', 'long'] as const;
export const mouthList = ['neutral', 'smile', 'frown'] as const;
export const earringsList = ['none', 'stud', 'hoop'] as const;
export const earringMaterialList = ['default', 'gold', 'silver', 'copper'] as const;
export const outfitList = ['classic', 'royal', 'wild', 'ashen', 'blue', 'green', 'ochre', 'violet'] as const;
export const faceSliderList = [
  'jaw',
  'chin',
  'cheek',
  'nose_width',
  'nose_length',
  'brow',
  'eye_size',
  'mouth_width',
] as const;
export const bodySliderList = ['weight', 'muscle'] as const;
export type BeardStyle = (typeof beardList)[number];
export type BrowShape = (typeof browsList)[number];
export type EyeShape = (typeof eyeShapeList)[number];
export type EarShape = (typeof earsList)[number];
export type MouthShape = (typeof mouthList)[number];
export type FaceSlider = (typeof faceSliderList)[number];
export type BodySlider = (typeof bodySliderList)[number];

/** Lipstick, blush and eyeshadow share one set of shades. */
export const makeupList = ['none', 'rose', 'plum', 'coral'] as const;
export const makeupColors: Readonly<Record<string, number | null>> = {
  none: null,
  rose: 0xb5545c,
  plum: 0x7a3b5e,
  coral: 0xd97a5a,
};

/** Ids that stored looks may still carry. */
export const hairAliases: Readonly<Record<string, HairStyle>> = { ponytail: 'tied', buzz: 'crop' };
export const beardAliases: Readonly<Record<string, BeardStyle>> = { mustache: 'moustache', stubble: 'short' };
export const defaultLashes: Readonly<Record<Gender, boolean>> = { male: false, female: true };

export const BODY_SLOTS = ['chest', 'arms', 'legs', 'back', 'head', 'hands', 'feet'] as const;
export type BodySlot = (typeof BODY_SLOTS)[number];
/** Slots that show plain travelling clothes, or skin, while no armour covers them. */
export const BARE_SLOTS = ['chest', 'arms', 'legs', 'hands', 'feet'] as const;

export const armorSetList = [
  'knight',
  'barbarian',
  'druid',
  'rogue',
  'mage',
  'priest',
  'warlock',
  'paladin',
  'hunter',
] as const;
export type ArmorSetId = (typeof armorSetList)[number];
/** What beginners wear over a plain tunic, until they find the armour or the robe of their class. */
export const gownList = ['paladin_tabard', 'shaman_smock', 'mage_gown', 'priest_gown', 'warlock_gown'] as const;
export type GownId = (typeof gownList)[number];
/** How dear a piece looks. What has no rank is coloured as its wearer's outfit. */
export type ArmorRank = 'common' | 'uncommon' | 'rare' | 'epic';
export const rankByQuality: Readonly<Record<ItemQuality, ArmorRank>> = {
  poor: 'common',
  common: 'common',
  uncommon: 'uncommon',
  rare: 'rare',
  epic: 'epic',
  legendary: 'epic',
};
/** Where a dear piece has more to it than a plain one, and from which rank on. Each rank wears those below it too. */
export const crestList = [
  ['arms', 'rare'],
  ['arms', 'epic'],
  ['chest', 'epic'],
  ['head', 'epic'],
] as const satisfies readonly (readonly [BodySlot, ArmorRank])[];
export type WornArmor = Partial<Record<Exclude<BodySlot, 'chest'>, ArmorSetId | null>> & {
  chest?: ArmorSetId | GownId | null;
  ranks?: Partial<Record<BodySlot, ArmorRank>>;
};

/** `full` hides hair, ears, beard and earrings; `half` presses the hair flat; `open` hides nothing. */
export type HelmCoverage = 'full' | 'half' | 'open';
export interface BodyKit {
  /** Hue of the cloth and the half width of its band, degrees. */
  ref: number;
  band: number;
  helm: HelmCoverage;
}
export const bodyKits: Readonly<Record<ArmorSetId, BodyKit>> = {
  knight: { ref: 350, band: 22, helm: 'full' },
  barbarian: { ref: 185, band: 22, helm: 'half' },
  druid: { ref: 110, band: 68, helm: 'open' },
  rogue: { ref: 265, band: 22, helm: 'half' },
  mage: { ref: 215, band: 22, helm: 'open' },
  priest: { ref: 200, band: 22, helm: 'open' },
  warlock: { ref: 300, band: 22, helm: 'half' },
  paladin: { ref: 220, band: 22, helm: 'half' },
  hunter: { ref: 106, band: 30, helm: 'half' },
};
export const HAIR_UNDER_HELM: HairStyle = 'crop';

const prefix = (gender: string) => (gender === 'female' ? 'f' : 'm');

/** Node names in the model file. */
export const partNode = {
  head: (gender: string) => `${prefix(gender)}_head`,
  eye: (gender: string, shape: string) => `${prefix(gender)}_eye_${shape}`,
  white: (gender: string, shape: string) => `${prefix(gender)}_white_${shape}`,
  lash: (gender: string, shape: string) => `${prefix(gender)}_lash_${shape}`,
  mouth: (gender: string, mouth: string) => `${prefix(gender)}_mouth_${mouth}`,
  ear: (gender: string, ears: string) => `${prefix(gender)}_ear_${ears}`,
  brow: (gender: string, brows: string) => `${prefix(gender)}_brow_${brows}`,
  hair: (gender: string, hair: string) => `${prefix(gender)}_hair_${hair}`,
  beard: (gender: string, beard: string) => `${prefix(gender)}_beard_${beard}`,
  bare: (gender: string, slot: string) => `${prefix(gender)}_bare_${slot}`,
  armor: (gender: string, set: string, slot: string) => `${prefix(gender)}_armor_${set}_${slot}`,
  crest: (gender: string, set: string, slot: string, rank: string) => `${prefix(gender)}_crest_${set}_${slot}_${rank}`,
  earring: (earrings: string) => `earring_${earrings}`,
};
