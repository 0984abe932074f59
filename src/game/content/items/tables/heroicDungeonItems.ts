// What only a heroic run brings: the pieces its bosses add to their usual loot, and what its marks buy.

import type { PlayerClass } from '../../shared/constants';
import { classGroups } from '../classGroups';
import type { ArmorType, ItemDef, ItemSlot, ItemStats } from '../item';
import { armor, dagger, goods, items, weapon } from './rows';

const { mailClasses, clothClasses, leatherClasses, druidClasses, staffClasses } = classGroups;
/**
 * The spread builds a new array, so adding the druid here leaves the shared leatherClasses group
 * as it was, and pieces that pass leatherClasses directly don't gain the druid. It goes on agility
 * leather such as Bonechill Cord; leather that leans on intellect takes druidClasses instead.
 */
const prowlers: readonly PlayerClass[] = [...leatherClasses, 'druid'];
/**
 * Mail with intellect needs its own pair of classes, because mailClasses goes on the strength
 * pieces of these tables. Stormcaller's Focus, a weapon with intellect, uses the pair too.
 */
const blessedMail: readonly PlayerClass[] = ['paladin', 'shaman'];
/**
 * Rows take this by shorthand, so the constant's name is also the property name: renaming it would
 * change the key written into the weapon and jewel rows. Pieces and jewels get it from their
 * helpers, while weapons and the dagger have to name it themselves.
 */
const requiredLevel = 20;
/**
 * Used by shorthand as well, so the name must stay equal to the property it fills. Only the
 * weapons that list it are marked, such as Wildsoul Maul; a new two-handed row has to add it by
 * hand, since neither the damage numbers nor the swing time set it.
 */
const hand = 'twohand';

/** All pieces of a slot protect and sell alike; they differ in what they add. */
const ARMOR_BY_SLOT = {
  chest: { mail: 335, leather: 172, cloth: 90, sellValue: 14_000 },
  helmet: { mail: 292, leather: 168, cloth: 76, sellValue: 12_000 },
  legs: { mail: 315, leather: 132, cloth: 72, sellValue: 12_000 },
  shoulder: { mail: 240, leather: 148, cloth: 56, sellValue: 11_000 },
  gloves: { mail: 224, leather: 104, cloth: 52, sellValue: 9500 },
  waist: { mail: 224, leather: 100, cloth: 48, sellValue: 9500 },
  feet: { mail: 212, leather: 96, cloth: 44, sellValue: 9500 },
} satisfies Partial<Record<ItemSlot, Record<ArmorType | 'sellValue', number>>>;

/**
 * Rows give only what sets a piece apart; armor and price come from the slot table, which must be
 * initialised before the first table below calls this. The primary stats keep a fixed sum per
 * slot, by hand and not by any check: chest 22, legs 20, helmet 18, shoulder 16, gloves and waist
 * 15, feet 14. Stormbark Mantle reaches its 16 as 9 + 5 + 2. A new row should keep to its slot's
 * sum, or it will outweigh its neighbours.
 */
function piece(
  name: string,
  slot: keyof typeof ARMOR_BY_SLOT,
  armorType: ArmorType,
  stats: ItemStats,
  requiredClass: readonly PlayerClass[],
  more?: Partial<ItemDef>,
) {
  // The computed key picks the armor column while sellValue is read from the same entry: 'chest'
  // with 'mail' gives 335 and 14_000, 'feet' with 'cloth' gives 44 and 9500. The slot type comes
  // from the table's own keys, so a slot without an entry fails to compile instead of yielding
  // undefined.
  const { [armorType]: protection, sellValue } = ARMOR_BY_SLOT[slot];
  // `more` is spread last, so a row may replace the shared level or its class list as well as add
  // a rating. Left out, it spreads as nothing, and the piece keeps just the level and classes.
  const own = { requiredLevel, requiredClass, ...more };
  // Spreading the stats after the slot's armor means an armor value inside a row's stats would win
  // over the table. No row here passes one, which is what keeps pieces of the same slot and type
  // equally protective.
  return armor(name, 'epic', slot, armorType, { armor: protection, ...stats }, sellValue, own);
}

/**
 * Rings and necklaces have no armor type, so they bypass piece and its slot table. There is no
 * class argument either: level 20 is the only requirement set here, and the stats alone suggest
 * who a jewel suits.
 */
function jewel(name: string, slot: 'ring' | 'neck', stats: ItemStats, rating: Partial<ItemDef>) {
  // The price depends on the slot alone, 4500 for a ring and 6000 for a necklace. The rating
  // object is spread last, so a key repeated there would replace the slot, stats or level before
  // it.
  return goods('armor', name, 'epic', slot === 'ring' ? 4500 : 6000, { slot, stats, requiredLevel, ...rating });
}

// biome-ignore format: a table
export const heroicDungeonItems = items({
  morthens_cryptforged_hauberk: piece("Morthen's Cryptforged Hauberk", 'chest', 'mail', { str: 12, sta: 10 }, mailClasses, { hitRating: 40 }),
  shadowpulse_handwraps: piece('Shadowpulse Handwraps', 'gloves', 'cloth', { int: 9, spi: 6 }, clothClasses, { hitRating: 40 }),
  bonechill_striders: piece('Bonechill Striders', 'feet', 'leather', { agi: 9, sta: 5 }, leatherClasses, { hitRating: 40 }),
  cryptplate_helm: piece('Cryptplate Helm', 'helmet', 'mail', { str: 10, sta: 8 }, mailClasses, { hitRating: 40 }),
  shadowpulse_slippers: piece('Shadowpulse Slippers', 'feet', 'cloth', { int: 8, spi: 6 }, clothClasses, { critRating: 40 }),
  bonechill_cord: piece('Bonechill Cord', 'waist', 'leather', { agi: 9, sta: 6 }, prowlers, { hitRating: 40 }),
  mistcallers_fang: dagger("Mistcaller's Fang", 'epic', [22, 36, 1.8], 15_000, { stats: { agi: 13, sta: 9 }, critRating: 50, requiredLevel, requiredClass: leatherClasses }),
  tidebound_spaulders: piece('Tidebound Spaulders', 'shoulder', 'leather', { agi: 10, sta: 6 }, prowlers, { critRating: 40 }),
  sash_of_the_sunken_court: piece('Sash of the Sunken Court', 'waist', 'cloth', { int: 9, sta: 6 }, clothClasses, { hitRating: 40 }),
  mistforged_pauldrons: piece('Mistforged Pauldrons', 'shoulder', 'mail', { str: 9, sta: 7 }, mailClasses, { critRating: 40 }),
  tideguard_faceguard: piece('Tideguard Faceguard', 'helmet', 'leather', { agi: 10, sta: 8 }, leatherClasses, { critRating: 40 }),
  sunken_court_mantle: piece('Sunken Court Mantle', 'shoulder', 'cloth', { int: 9, spi: 7 }, clothClasses, { hasteRating: 40 }),
  lunar_tide_greatstaff: weapon('Lunar Tide Greatstaff', 'epic', [36, 60, 3], 15_000, { stats: { int: 13, spi: 9 }, hitRating: 50, requiredLevel, requiredClass: staffClasses }),
  tidewoven_trousers: piece('Tidewoven Trousers', 'legs', 'leather', { agi: 12, sta: 8 }, leatherClasses, { hitRating: 40 }),
  choirmothers_casque: piece("Choirmother's Casque", 'helmet', 'mail', { int: 10, spi: 8 }, blessedMail, { hasteRating: 40 }),
  lunar_choir_leggings: piece('Lunar Choir Leggings', 'legs', 'cloth', { int: 12, spi: 8 }, clothClasses, { hitRating: 40 }),
  choir_blessed_spaulders: piece('Choir-Blessed Spaulders', 'shoulder', 'mail', { int: 9, spi: 7 }, blessedMail, { critRating: 40 }),
  tideworn_warboots: piece('Tideworn Warboots', 'feet', 'mail', { str: 8, sta: 6 }, mailClasses, { hitRating: 40 }),
  gravewyrm_cleaver: weapon('Gravewyrm Cleaver', 'epic', [31, 52, 2.6], 15_000, { stats: { str: 13, sta: 9 }, critRating: 50, requiredLevel, requiredClass: mailClasses }),
  shroud_of_the_gravewyrm: piece('Shroud of the Gravewyrm', 'chest', 'cloth', { int: 12, spi: 10 }, clothClasses, { critRating: 40 }),
  sanctum_prowlers_grips: piece("Sanctum Prowler's Grips", 'gloves', 'leather', { agi: 9, sta: 6 }, prowlers, { hitRating: 40 }),
  gravewyrm_claws: piece('Gravewyrm Claws', 'gloves', 'mail', { str: 9, sta: 6 }, mailClasses, { critRating: 40 }),
  gravescale_girdle: piece('Gravescale Girdle', 'waist', 'mail', { str: 9, sta: 6 }, mailClasses, { hitRating: 40 }),
  wyrmchoir_handwraps: piece('Wyrmchoir Handwraps', 'gloves', 'mail', { int: 9, spi: 6 }, blessedMail, { hasteRating: 40 }),
  lunarward_cinch: piece('Lunarward Cinch', 'waist', 'leather', { int: 9, spi: 6 }, druidClasses, { hasteRating: 40 }),
  dreamroot_boots: piece('Dreamroot Boots', 'feet', 'leather', { int: 8, spi: 6 }, druidClasses, { critRating: 40 }),
  stormbark_mantle: piece('Stormbark Mantle', 'shoulder', 'leather', { int: 9, spi: 5, sta: 2 }, druidClasses, { critRating: 40 }),
  wildsoul_maul: weapon('Wildsoul Maul', 'epic', [55, 78, 3.6], 15_000, { hand, stats: { str: 13, agi: 9, sta: 7 }, hitRating: 50, requiredLevel, requiredClass: druidClasses }),
  basin_stalkers_tunic: piece("Basin Stalker's Tunic", 'chest', 'leather', { agi: 13, sta: 9 }, prowlers, { hitRating: 40 }),
  verdant_heart_vestment: piece('Verdant-Heart Vestment', 'chest', 'leather', { int: 13, spi: 9 }, druidClasses, { hasteRating: 40 }),
  sunbone_ritual_hauberk: piece('Sunbone Ritual Hauberk', 'chest', 'mail', { int: 12, spi: 10 }, blessedMail, { hasteRating: 40 }),
  greatfang_of_the_basin: weapon('Greatfang of the Basin', 'epic', [50, 75, 3.4], 15_000, { hand, stats: { str: 17, sta: 12 }, hitRating: 50, requiredLevel, requiredClass: mailClasses }),
  sunbone_oracles_crown: piece("Sunbone Oracle's Crown", 'helmet', 'cloth', { int: 11, spi: 7 }, clothClasses, { critRating: 40 }),
  bloodmane_war_legguards: piece('Bloodmane War-Legguards', 'legs', 'mail', { str: 11, sta: 9 }, mailClasses, { hitRating: 40 }),
  scepter_of_the_deathless_court: weapon('Scepter of the Deathless Court', 'epic', [29, 51, 2.4], 16_000, { stats: { int: 13, spi: 10 }, critRating: 20, hasteRating: 65, requiredLevel, requiredClass: clothClasses }),
  deathless_greatblade: weapon('Deathless Greatblade', 'epic', [52, 78, 3.4], 16_000, { hand, stats: { str: 18, sta: 12 }, hitRating: 65, critRating: 20, requiredLevel, requiredClass: mailClasses }),
  stormcallers_focus: weapon("Stormcaller's Focus", 'epic', [31, 52, 2.5], 16_000, { stats: { int: 14, spi: 9 }, critRating: 20, hasteRating: 65, requiredLevel, requiredClass: blessedMail }),
});

/**
 * These pieces keep the stat sums of the heroic ones but carry no rating: the legmail has the
 * strength 11 and stamina 9 of Bloodmane War-Legguards without its 40 hit. The legmail also names
 * a price of its own, so armor receives 12_000 from the slot table and 13_000 among the extra
 * fields.
 */
export const deathlessArmourItems = items({
  deathless_warguard_legmail: piece('Deathless Warguard Legmail', 'legs', 'mail', { str: 11, sta: 9 }, mailClasses, {
    sellValue: 13_000,
  }),
  soulrend_diadem: piece('Soulrend Diadem', 'helmet', 'cloth', { int: 10, spi: 8 }, clothClasses),
  scourgehide_carapace: piece('Scourgehide Carapace', 'chest', 'leather', { agi: 12, sta: 10 }, prowlers),
  soulforged_warplate: piece('Soulforged Warplate', 'chest', 'mail', { int: 12, spi: 10 }, blessedMail),
});

/**
 * Stats add up to 11 on each ring and 12 on each necklace, with a single rating of 25 beside them.
 * Seal of the Nine Oaths splits its sum 7 and 4, Oath of the Round Table 6 and 5. Nothing enforces
 * the sums, so check them when adding or changing a jewel.
 */
export const epicJewelleryItems = items({
  seal_of_the_nine_oaths: jewel('Seal of the Nine Oaths', 'ring', { str: 7, sta: 4 }, { hitRating: 25 }),
  orwens_coldlight_band: jewel("Orwen's Coldlight Band", 'ring', { int: 7, sta: 4 }, { hitRating: 25 }),
  tamsks_gambit: jewel("Tamsk's Gambit", 'ring', { agi: 7, sta: 4 }, { critRating: 25 }),
  oath_of_the_round_table: jewel('Oath of the Round Table', 'ring', { sta: 6, str: 5 }, { hitRating: 25 }),
  quorrs_deathless_signet: jewel("Quorr's Deathless Signet", 'ring', { spi: 6, int: 5 }, { hasteRating: 25 }),
  architects_cornerstone: jewel("The Architect's Cornerstone", 'ring', { int: 6, spi: 5 }, { hasteRating: 25 }),
  yumis_keepsake_locket: jewel("Devu's Keepsake Locket", 'neck', { agi: 7, sta: 5 }, { hasteRating: 25 }),
  vethra_meridian: jewel('Vethra Meridian', 'neck', { int: 7, spi: 5 }, { critRating: 25 }),
  swiftfang_talisman: jewel('Swiftfang Talisman', 'neck', { str: 6, agi: 6 }, { hitRating: 25 }),
  medallion_of_endless_profit: jewel('Medallion of Endless Profit', 'neck', { str: 7, sta: 5 }, { critRating: 25 }),
});
