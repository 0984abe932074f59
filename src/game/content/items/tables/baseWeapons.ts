/*
 * Defines the basic weapons, from the plain starting arms to rare quest and boss pieces, keyed by
 * item id. Rows go through weapon or dagger, which take the same columns, and a last object adds
 * stats, classes, a hand or a buying price where a row needs them. The result is spread first into
 * baseItems, so an armor or goods row with the same id would silently take a weapon's place. Names
 * may drift from ids, as with bristleback_maul, now shown as Gallowglass Hammer, so look weapons
 * up by id.
 */
import { classGroups } from '../classGroups';
import { dagger, items, weapon } from './rows';

/**
 * Classes are limited row by row, not by the sort of weapon: the Vale Apprentice Staff is held to
 * staffClasses, while the Hickory Shortstaff names no class. To compare rows, divide the middle of
 * the damage range by the swing time: the Eastbrook Arming Sword gives (5 + 9) / 2 / 2.2, about
 * 3.2 a second, and the two-handed Eastbrook Greatsword (9 + 15) / 2 / 3.4, about 3.5. In the five
 * rows with a buyValue it is ten times the price before it, but it is written out, so changing one
 * does not move the other.
 */
const { mailClasses, clothClasses, leatherClasses, druidClasses, staffClasses } = classGroups;

// name, quality, [least damage, most damage, seconds a swing], copper from a vendor
export const baseWeapons = items({
  worn_sword: weapon('Pitted Shortsword', 'common', [2, 5, 2], 10),
  gnarled_staff: weapon('Bogoak Staff', 'common', [3, 6, 2.9], 12, { stats: { int: 1 } }),
  rusty_dagger: dagger('Rusty Dagger', 'common', [2, 4, 1.8], 10),
  training_mace: weapon('Training Mace', 'common', [2, 5, 2.6], 10),
  rusty_hatchet: weapon('Rusty Hatchet', 'common', [2, 5, 2.2], 10),
  redbrook_blade: weapon('Redbrook Militia Blade', 'uncommon', [6, 11, 2.2], 120, {
    stats: { str: 2 },
    requiredClass: mailClasses,
  }),
  apprentice_staff: weapon('Vale Apprentice Staff', 'uncommon', [7, 12, 3], 120, {
    stats: { int: 3, sta: 1 },
    requiredClass: staffClasses,
  }),
  keen_dirk: dagger('Keen Dirk', 'uncommon', [4, 8, 1.7], 120, { stats: { agi: 2 }, requiredClass: leatherClasses }),
  bristleback_maul: weapon('Gallowglass Hammer', 'uncommon', [7, 12, 2.8], 160, {
    stats: { str: 2, sta: 1 },
    requiredClass: mailClasses,
  }),
  gorraks_cruel_chopper: weapon("Gorrak's Cruel Chopper", 'uncommon', [8, 13, 2.4], 180, {
    stats: { str: 2, sta: 1 },
    requiredClass: mailClasses,
  }),
  tunnelkings_spade: weapon("Tunnelking's Spade", 'uncommon', [9, 15, 2.7], 190, {
    stats: { str: 3, sta: 2 },
    requiredClass: mailClasses,
  }),
  moggers_copper_cudgel: weapon("Mogger's Copper Cudgel", 'rare', [9, 15, 2.6], 850, {
    stats: { str: 3, sta: 2 },
    requiredClass: mailClasses,
  }),
  moggers_shiv: dagger("Mogger's Shiv", 'rare', [6, 11, 1.7], 850, {
    stats: { agi: 4, sta: 2 },
    requiredClass: leatherClasses,
  }),
  valeborn_spellblade: weapon('Valeborn Spellblade', 'rare', [8, 14, 2.2], 850, {
    stats: { int: 4, spi: 2 },
    requiredClass: clothClasses,
  }),
  eastbrook_arming_sword: weapon('Eastbrook Arming Sword', 'common', [5, 9, 2.2], 140, { buyValue: 1400 }),
  eastbrook_greatsword: weapon('Eastbrook Greatsword', 'common', [9, 15, 3.4], 160, {
    hand: 'twohand',
    buyValue: 1600,
  }),
  bronzework_mace: weapon('Bronzework Mace', 'common', [6, 10, 2.6], 140, { buyValue: 1400 }),
  vale_carving_knife: dagger('Vale Carving Knife', 'common', [4, 7, 1.8], 120, { buyValue: 1200 }),
  hickory_shortstaff: weapon('Hickory Shortstaff', 'common', [6, 11, 3], 150, { stats: { int: 1 }, buyValue: 1500 }),
  gravecaller_blade: weapon("Gravecaller's Broadblade", 'rare', [9, 16, 2.4], 800, { stats: { str: 4, sta: 3 } }),
  widowfang_dirk: dagger('Widowfang Dirk', 'rare', [6, 10, 1.7], 800, { stats: { agi: 4, sta: 3 } }),
  gravecaller_staff: weapon('Staff of the Hollow', 'rare', [10, 17, 3], 800, { stats: { int: 5, spi: 2 } }),
  verlans_oathblade: weapon("Verlan's Oathblade", 'rare', [10, 16, 2.5], 880, {
    stats: { str: 4, sta: 2 },
    requiredClass: mailClasses,
  }),
  hollow_vigil_staff: weapon('Staff of the Hollow Vigil', 'rare', [11, 18, 3], 880, {
    stats: { int: 5, spi: 2 },
    requiredClass: staffClasses,
  }),
  gravewardens_shiv: dagger("Gravewarden's Shiv", 'rare', [7, 11, 1.7], 880, {
    stats: { agi: 4, sta: 2 },
    requiredClass: leatherClasses,
  }),
  maldrecs_soulbinder: weapon("Maldrec's Soulbinder", 'rare', [11, 18, 3], 850, { stats: { int: 4, spi: 3 } }),
  briarroot_staff: weapon('Briarroot Staff', 'uncommon', [29, 40, 3.3], 320, {
    hand: 'twohand',
    stats: { str: 2, sta: 2 },
    requiredClass: druidClasses,
  }),
  gorraks_cleaver: weapon("Gorrak's Cleaver", 'uncommon', [8, 14, 2.5], 180, {
    stats: { str: 3 },
    requiredClass: mailClasses,
  }),
  crossroads_saber: weapon('Crossroads Saber', 'uncommon', [8, 14, 2.5], 170, { stats: { str: 2 } }),
  tradesman_hatchet: weapon("Tradesman's Hatchet", 'uncommon', [7, 13, 2.3], 160, { stats: { str: 1, sta: 1 } }),
  drovers_staff: weapon("Drover's Staff", 'uncommon', [9, 15, 3], 175, {
    stats: { int: 3, spi: 2 },
    requiredClass: staffClasses,
  }),
  caravan_warden_dirk: dagger('Caravan Warden Dirk', 'uncommon', [5, 9, 1.7], 170, {
    stats: { agi: 3 },
    requiredClass: leatherClasses,
  }),
});
