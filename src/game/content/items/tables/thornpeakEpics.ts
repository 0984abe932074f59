// What the great enemies of the peaks leave behind: Korzul and his court, Thunzharr, and King Nythraxis.

import type { PlayerClass } from '../../shared/constants';
import { RAID_ITEM_LEVELS } from '../budget';
import { classGroups } from '../classGroups';
import type { ArmorType, ItemDef, ItemStats } from '../item';
import { type BodySlot, type Grade, gradedArmor, gradedDagger, gradedWeapon } from './gradedRows';
import { armor, held, items, weapon } from './rows';

/**
 * Builds the epic and legendary rows of the peaks along two paths. Set pieces, and some single
 * ones, go through the graded builders, which take a grade and stat proportions. The rest go
 * through weapon(), armor() and held() with final stat points and, for weapons, a written swing.
 * Set pieces first pass through a function made by piecesOf, which fills in the set id, armour
 * type and class list. Moving a row from one path to the other means rewriting its stats, since {
 * str: 3, sta: 2 } is a ratio on one and five points on the other.
 */
const { mailClasses, clothClasses, leatherClasses, staffClasses, meleeClasses, greatswordClasses } = classGroups;
/**
 * These three groups serve only rows outside the sets: the Wraithfire Orb, the two druid staves
 * and mauls, and the hunter's greatblade and quiver.
 */
const { casterOffhandClasses, druidClasses, hunterClasses } = classGroups;

/**
 * A grade pairs a quality with a level. Rows that sit lower write their own pair, as the
 * Barrowlord Sabatons do with ['epic', 16] and the Mournweave Windings with ['epic', 19].
 */
const boss: Grade = ['epic', 20];
/**
 * Follows RAID_ITEM_LEVELS, so a change to that constant moves the raid helmets and shoulders
 * together. The 20 is written separately from the one in boss, and the two must be changed
 * together to keep the same gap.
 */
const raid: Grade = ['epic', 20 + RAID_ITEM_LEVELS];
/**
 * Given to the raid pieces of three sets and to several single raid rows. The Galecall raid pieces
 * and the Wraithfire Orb take crit instead.
 */
const hit = { hitRating: 20 };
const crit = { critRating: 20 };
/**
 * Named after the field it fills, so that rows can write it in shorthand. As a const it also keeps
 * the literal type 'twohand' instead of widening to string.
 */
const hand = 'twohand';

/** Writes the pieces of one set. Their stats are proportions, not points. */
function piecesOf(set: string, armorType: ArmorType, requiredClass: readonly PlayerClass[]) {
  // Returns a row builder that remembers the set, armour type and classes. The caller's extras are
  // spread last, so they add to these fields or override them; when none are given, the spread
  // adds nothing. The Barrowlord Warplate therefore reaches gradedArmor as 'chest', 'mail', { str:
  // 4, sta: 5 }, 9000 and { set: 'deathlord', requiredClass: mailClasses }.
  return (name: string, grade: Grade, slot: BodySlot, lean: ItemStats, sellValue: number, more?: Partial<ItemDef>) =>
    gradedArmor(name, grade, slot, armorType, lean, sellValue, { set, requiredClass, ...more });
}
/**
 * The string is the set id stored on each piece, and it differs from the name players read:
 * 'deathlord' here, Barrowlord in the item names. Changing one does not change the other.
 */
const barrowlord = piecesOf('deathlord', 'mail', mailClasses);
const mournweave = piecesOf('necromancers', 'cloth', clothClasses);
const nightfang = piecesOf('wyrmshadow', 'leather', leatherClasses);
/**
 * From here on, the four sets share one shape: gloves and waist at the boss grade selling for
 * 3600, helmet and shoulder at the raid grade selling for 12000 with a rating of 20.
 */
const bonewrought = piecesOf('crownforged', 'mail', mailClasses);
/**
 * Spreading into a new array adds the druid for this set alone. Pushing onto leatherClasses would
 * also open the Nightfang set and the Fang of Korzul to druids, since they hold that same array.
 */
const direfang = piecesOf('nighttalon', 'leather', [...leatherClasses, 'druid']);
const wraithfire = piecesOf('soulflame', 'cloth', clothClasses);
/**
 * Limited to shamans, although its armour type is mail like that of the sets open to all of
 * mailClasses.
 */
const galecall = piecesOf('stormcallers', 'mail', ['shaman']);

// biome-ignore format: a table
export const thornpeakEpics = items({
  deathlord_warplate: barrowlord('Barrowlord Warplate', boss, 'chest', { str: 4, sta: 5 }, 9000),
  deathlord_legguards: barrowlord('Barrowlord Legguards', boss, 'legs', { str: 1, sta: 1 }, 9000),
  deathlord_sabatons: barrowlord('Barrowlord Sabatons', ['epic', 16], 'feet', { str: 3, sta: 2 }, 9000),
  deathlords_dread_visage: barrowlord('Barrowlord Death-Mask', boss, 'helmet', { str: 3, sta: 2 }, 9000),

  necromancers_starshroud: mournweave('Mournweave Shroud', boss, 'chest', { int: 2, spi: 1 }, 9000),
  necromancers_soulsteps: mournweave('Mournweave Hush-Slippers', boss, 'feet', { int: 1, spi: 1 }, 9000),
  necromancers_legwraps: mournweave('Mournweave Windings', ['epic', 19], 'legs', { int: 3, spi: 2 }, 9000),
  necromancers_soulspire_mantle: mournweave('Mournweave Pall', boss, 'shoulder', { int: 5, spi: 2 }, 9000),

  wyrmshadow_harness: nightfang('Nightfang Harness', boss, 'chest', { agi: 2, sta: 1 }, 9000),
  wyrmshadow_treads: nightfang('Nightfang Softsoles', boss, 'feet', { agi: 3, sta: 1 }, 9000),
  wyrmshadow_legguards: nightfang('Nightfang Chausses', boss, 'legs', { agi: 3, sta: 2 }, 9000),
  wyrmshadow_talongrips: nightfang('Nightfang Talons', boss, 'gloves', { agi: 3, sta: 1 }, 9000),

  crownforged_gauntlets: bonewrought('Bonewrought Knuckles', boss, 'gloves', { str: 3, sta: 2 }, 3600),
  crownforged_girdle: bonewrought('Bonewrought Girdle', boss, 'waist', { str: 2, sta: 3 }, 3600),
  crownforged_dreadhelm: bonewrought('Bonewrought Dreadhelm', raid, 'helmet', { str: 1, sta: 1 }, 12000, hit),
  crownforged_warspaulders: bonewrought('Bonewrought Yoke', raid, 'shoulder', { str: 3, sta: 2 }, 12000, hit),

  nighttalon_grips: direfang('Direfang Claws', boss, 'gloves', { agi: 2, sta: 1 }, 3600),
  nighttalon_waistband: direfang('Direfang Trophy-Belt', boss, 'waist', { agi: 3, sta: 2 }, 3600),
  nighttalon_crown: direfang('Direfang Muzzle', raid, 'helmet', { agi: 3, sta: 2 }, 12000, hit),
  nighttalon_shoulderguards: direfang('Direfang Hackles', raid, 'shoulder', { agi: 2, sta: 1 }, 12000, hit),

  soulflame_gloves: wraithfire('Wraithfire Gloves', boss, 'gloves', { int: 2, spi: 1 }, 3600),
  soulflame_cord: wraithfire('Wraithfire Wick', boss, 'waist', { int: 3, spi: 2 }, 3600),
  soulflame_cowl: wraithfire('Wraithfire Cowl', raid, 'helmet', { int: 2, spi: 1 }, 12000, hit),
  soulflame_mantle: wraithfire('Wraithfire Mantle', raid, 'shoulder', { int: 3, spi: 2 }, 12000, hit),

  stormcallers_handguards: galecall('Galecall Handguards', boss, 'gloves', { str: 3, sta: 2 }, 3600),
  stormcallers_waistguard: galecall('Galecall Thunder-Belt', boss, 'waist', { str: 1, sta: 1 }, 3600),
  stormcallers_crown: galecall('Galecall Crown', raid, 'helmet', { str: 3, sta: 2 }, 12000, crit),
  stormcallers_spaulders: galecall('Galecall Storm-Vanes', raid, 'shoulder', { str: 1, sta: 1 }, 12000, crit),

  vestments_of_the_waking_grove: gradedArmor('Vestments of the Waking Grove', boss, 'chest', 'leather', { int: 3, spi: 2 }, 9000),
  wildgrowth_leggings: gradedArmor('Leggings of the First Thaw', boss, 'legs', 'leather', { int: 1, spi: 1 }, 8400),
  grovewardens_grips: gradedArmor('Grips of the Patient Gardener', boss, 'gloves', 'leather', { int: 2, spi: 1 }, 7200),
  verdant_walkers: gradedArmor('Greenstep Walkers', boss, 'feet', 'leather', { int: 2, spi: 3 }, 7200),

  staff_of_the_gravewyrm: gradedWeapon('Spine of the Gravewyrm', boss, 3, { int: 2, spi: 1 }, 8000, { requiredClass: staffClasses }),
  fang_of_korzul: gradedDagger('Fang of Korzul', boss, 1.7, { agi: 2, sta: 1 }, 8000, { requiredClass: leatherClasses }),
  wyrmfang_greatblade: weapon('Wyrmfang Greatblade', 'epic', [33, 53, 2.6], 8000, {
    hand, stats: { str: 14, sta: 9 }, requiredClass: greatswordClasses,
  }),
  nightfangs_greatstaff: weapon("Nightfang's Greatstaff", 'epic', [51, 69, 3.6], 9000, {
    hand, stats: { str: 9, agi: 7, sta: 7 }, requiredClass: druidClasses,
  }),
  bonewrought_greatsword: weapon('Bonewrought Greatsword', 'epic', [45, 75, 3.4], 12000, {
    hand, stats: { str: 14, sta: 12 }, ...hit, requiredClass: greatswordClasses,
  }),
  direfang_greatblade: weapon('Direfang Greatblade', 'epic', [40, 66, 3], 12000, {
    hand, stats: { agi: 14, sta: 12 }, ...hit, requiredClass: hunterClasses,
  }),
  maul_of_the_scourged_wilds: weapon('Maul of the Scourged Wilds', 'epic', [56, 75, 3.7], 14000, {
    hand, stats: { str: 10, agi: 8, sta: 8 }, ...hit, requiredClass: druidClasses,
  }),
  bonewrought_bulwark: armor('Bonewrought Bulwark', 'epic', 'offhand', 'mail', { armor: 680, sta: 10, str: 5 }, 12000, {
    shield: true, blockValue: 30, ...hit, requiredClass: mailClasses,
  }),
  wraithfire_orb: held('Wraithfire Orb', 'epic', { int: 7, spi: 5, sta: 3 }, 12000, {
    ...crit, requiredClass: casterOffhandClasses,
  }),
  direfang_quiver: held('Direfang Quiver', 'epic', { agi: 5, sta: 4 }, 12000, {
    occupiesHand: false, ...hit, requiredClass: hunterClasses,
  }),

  deathless_heartwood: weapon('Heartwood of the Deathless Crown', 'legendary', [42, 68, 3.2], 25000, {
    stats: { spi: 17, sta: 13, int: 14 },
    requiredClass: staffClasses,
    weaponProcs: [
      {
        id: 'deathbloom', name: 'Deathbloom', trigger: 'spellDamage', chance: 0.15,
        effects: [{ kind: 'dot', name: 'Deathbloom', school: 'nature', perTick: 12, interval: 2, duration: 8 }],
      },
      {
        id: 'lifebloom', name: 'Lifebloom', trigger: 'heal', chance: 0.15,
        effects: [{ kind: 'hot', name: 'Lifebloom', perTick: 10, interval: 2, duration: 8 }],
      },
    ],
  }),
  kingsbane_last_oath: weapon('Thronebane, Last Oath of Thornpeak', 'legendary', [46, 74, 2.8], 25000, {
    stats: { str: 15, agi: 15, sta: 14 },
    requiredClass: meleeClasses,
    weaponProcs: [
      {
        id: 'thronebane_arc', name: 'Chain Arc', trigger: 'weaponHit', chance: 0.1,
        effects: [
          { kind: 'chainArc', school: 'nature', damage: 42, jumps: 3, falloff: 0.6, radius: 8 },
          { kind: 'attackSlow', name: 'Thunderclap', mult: 1.2, duration: 6 },
        ],
      },
    ],
  }),
});
