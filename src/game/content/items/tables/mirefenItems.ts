/*
 * Builds the item table for the marsh and the Sunken Bastion, from quest objects and armor skins
 * to gear, vendor stock and scrap. Each entry calls a row builder that takes the common fields by
 * position and the rarer ones in a trailing object, and the finished rows go through items
 * together, once, when the module loads. Two small helpers wrap the general goods builder so that
 * the armor plates share one set of restrictions. Numbers are written out by hand rather than
 * derived from a level, so balance rests on comparing a row with its neighbours.
 */
import { classGroups } from '../classGroups';
import type { ItemQuality, ItemUse } from '../item';
import { armor, dagger, goods, items, material, questItem, reins, weapon } from './rows';

/**
 * These lists say who may use a piece, and rows pass them on by reference, so one list serves many
 * rows and must not be changed in place. The choice follows the stats more than the kind of item:
 * strength weapons name mailClasses, agility daggers leatherClasses, while Voss's Sanctified Mace,
 * with intellect and spirit, names clothClasses. A row may also leave the class out, as Trollhide
 * Leggings and the vendor's gear do; then no class requirement is set here, even if the stats
 * plainly favour someone.
 */
const { mailClasses, clothClasses, leatherClasses, druidClasses, staffClasses } = classGroups;

/**
 * A plate is a tool whose whole purpose is its `use`, so it is worth 0 and carries the three flags
 * against vendor sale, discarding and market listing. The flags are set here and the helper takes
 * no extra fields, so a row can't drop one by oversight; an item that needs other rules should
 * call goods itself. Alien Armor Plate calls this directly because its use opens a catalog,
 * whereas the coloured plates go through chroma. Both helpers are constants, so they must stand
 * above the table that calls them while the module loads.
 */
const plate = (name: string, quality: ItemQuality, use: ItemUse) =>
  goods('tool', name, quality, 0, { use, noVendorSell: true, noDiscard: true, noMarketList: true });
/**
 * Fixes the kind of use, so a coloured plate differs only in name, quality and chroma. The id is a
 * plain string: a misspelt one still compiles here. In the table it equals the item key without
 * its `_armor_plate` ending, so amber_crimson_armor_plate carries 'amber_crimson'. Order matters,
 * since amber_crimson and crimson_amber are two separate chromas with separate items. Quality
 * isn't worked out from the id either; each row states it, from uncommon for the two-way colour
 * pairs up to epic for the imperial and vanguard ones.
 */
const chroma = (name: string, quality: ItemQuality, chromaId: string) =>
  plate(name, quality, { type: 'mechChroma', chromaId });

/**
 * Weapon triples are weakest blow, strongest blow and seconds a swing, so Deacon's Cleaver at [11,
 * 18, 2.4] averages 14.5 a swing, about 6 a second. Vendor rows state buyValue beside the sale
 * price, and neither follows from the other: gear costs ten times its price, as 250 and 2500, but
 * the rye loaf has 25 and 400. Keys are what other tables share: fen_muster_order and
 * rusted_censer, among others, also key interactableTexts, so rename both together. The label is
 * separate, as mistcallers_edge reads Fogbinder's Edge.
 */
export const mirefenItems = items({
  fen_muster_order: questItem('Fenbridge Muster Order', 'q_fenbridge_muster'),
  mire_prowler_pelt: questItem('Mire Prowler Pelt', 'q_prowler_pelts'),
  lost_caravan_goods: questItem('Lost Caravan Goods', 'q_fen_supplies'),
  the_codfather: questItem('The Codfather', 'q_the_codfather'),
  waterlogged_idol: questItem('Waterlogged Idol', 'q_idols'),
  widow_venom_sac: questItem('Widow Venom Sac', 'q_widows'),
  rusted_censer: questItem('Rusted Censer', 'q_drowned_censers'),
  troll_fetish: questItem('Mirefen Troll Fetish', 'q_troll_fetishes'),
  grubjaw_tusk: questItem("Grubjaw's Tusk", 'q_grubjaw'),
  cult_cipher: questItem('Gravecaller Cipher', 'q_summoners'),
  bastion_ward_stone: questItem('Bastion Ward Stone', 'q_bastion_door'),
  unknown_alien_weaponry: questItem('Unknown Alien Weaponry', 'q_aldrics_fallen_star', { quality: 'rare' }),

  alien_armor_plate: plate('Alien Armor Plate', 'rare', { type: 'skinSelect', catalog: 'mech' }),
  amber_crimson_armor_plate: chroma('Amber Crimson', 'uncommon', 'amber_crimson'),
  crimson_amber_armor_plate: chroma('Crimson Amber', 'uncommon', 'crimson_amber'),
  cyan_magenta_armor_plate: chroma('Cyan Magenta', 'uncommon', 'cyan_magenta'),
  magenta_cyan_armor_plate: chroma('Magenta Cyan', 'uncommon', 'magenta_cyan'),
  orange_steel_armor_plate: chroma('Orange Steel', 'uncommon', 'orange_steel'),
  steel_orange_armor_plate: chroma('Steel Orange', 'uncommon', 'steel_orange'),
  forest_pink_armor_plate: chroma('Forest Pink', 'uncommon', 'forest_pink'),
  pink_forest_armor_plate: chroma('Pink Forest', 'uncommon', 'pink_forest'),
  amethyst_silver_armor_plate: chroma('Amethyst Silver', 'rare', 'amethyst_silver'),
  ivory_copper_armor_plate: chroma('Ivory Copper', 'rare', 'ivory_copper'),
  onyx_gold_armor_plate: chroma('Onyx Gold', 'rare', 'onyx_gold'),
  imperial_crimson_armor_plate: chroma('Imperial Crimson', 'epic', 'imperial_crimson'),
  imperial_gold_armor_plate: chroma('Imperial Gold', 'epic', 'imperial_gold'),
  vanguard_azure_armor_plate: chroma('Vanguard Azure', 'epic', 'vanguard_azure'),
  vanguard_chrome_armor_plate: chroma('Vanguard Chrome', 'epic', 'vanguard_chrome'),

  // Rewards, and what the marsh and the Sunken Bastion drop.
  deacons_cleaver: weapon("Deacon's Cleaver", 'uncommon', [11, 18, 2.4], 300, {
    stats: { str: 4 },
    requiredClass: mailClasses,
  }),
  staff_of_drowned_prayers: weapon('Staff of Drowned Prayers', 'uncommon', [12, 20, 3], 300, {
    stats: { int: 5, spi: 2 },
    requiredClass: staffClasses,
  }),
  mistbinder_kris: dagger('Mistbinder Kris', 'uncommon', [7, 12, 1.7], 300, {
    stats: { agi: 4 },
    requiredClass: leatherClasses,
  }),
  drownedguard_breastplate: armor(
    'Drownedguard Breastplate',
    'uncommon',
    'chest',
    'mail',
    { armor: 130, sta: 4 },
    350,
    { requiredClass: mailClasses },
  ),
  reins_stalkglider_snail: reins('Reins of the Moss-Shell Stalk-Glider', 'rare', 'stalkglider_snail'),
  fenmist_robe: armor('Fenmist Robe', 'uncommon', 'chest', 'cloth', { armor: 45, int: 5, spi: 3 }, 350, {
    requiredClass: clothClasses,
  }),
  eelskin_tunic: armor('Eelskin Tunic', 'uncommon', 'chest', 'leather', { armor: 80, agi: 5 }, 350, {
    requiredClass: leatherClasses,
  }),
  trollhide_leggings: armor('Trollhide Leggings', 'uncommon', 'legs', 'cloth', { armor: 55, sta: 3, str: 2 }, 280),
  marshstrider_boots: armor('Marshstrider Boots', 'uncommon', 'feet', 'cloth', { armor: 40, agi: 2, sta: 2 }, 250),
  broodmother_silk_robe: armor(
    "Broodmother's Silk Robe",
    'uncommon',
    'chest',
    'cloth',
    { armor: 42, int: 4, spi: 2 },
    300,
    { requiredClass: clothClasses },
  ),
  voss_sanctified_mace: weapon("Voss's Sanctified Mace", 'uncommon', [12, 20, 2.6], 420, {
    stats: { int: 3, spi: 2 },
    requiredClass: clothClasses,
  }),
  mirejaw_biteblade: dagger('Mirejaw Biteblade', 'uncommon', [8, 14, 1.7], 480, {
    stats: { agi: 5, sta: 2 },
    requiredClass: leatherClasses,
  }),
  mirejaw_scale_vest: armor('Mirejaw Scale Vest', 'uncommon', 'chest', 'mail', { armor: 115, str: 2, sta: 3 }, 480, {
    requiredClass: mailClasses,
  }),
  tidereaver_gaff: weapon('Tidereaver Gaff', 'rare', [17, 28, 2.5], 1400, {
    stats: { str: 5, sta: 4 },
    requiredClass: mailClasses,
  }),
  sloomtooth_tidefang: dagger("Sloomtooth's Tidefang", 'rare', [10, 17, 1.7], 1400, {
    stats: { agi: 6, sta: 3 },
    requiredClass: leatherClasses,
  }),
  drowned_tide_scepter: weapon('Drowned Tide Scepter', 'rare', [16, 28, 3], 1400, {
    stats: { int: 6, spi: 3 },
    requiredClass: clothClasses,
  }),
  nhalias_funeral_wraps: armor(
    "Nhalia's Funeral Wraps",
    'uncommon',
    'legs',
    'cloth',
    { armor: 48, int: 5, spi: 2 },
    480,
    { requiredClass: clothClasses },
  ),
  fen_reaver_glaive: weapon('Fen Reaver Glaive', 'rare', [16, 26, 2.4], 1400, {
    stats: { str: 5, sta: 3 },
    requiredClass: mailClasses,
  }),
  nhalias_dirgeblade: dagger("Nhalia's Dirgeblade", 'rare', [10, 16, 1.7], 1400, {
    stats: { agi: 6, sta: 3 },
    requiredClass: leatherClasses,
  }),
  mirejaw_oracle_staff: weapon('Mirejaw Oracle Staff', 'rare', [16, 27, 3], 1400, {
    stats: { int: 6, spi: 3 },
    requiredClass: staffClasses,
  }),
  mistcallers_edge: weapon("Fogbinder's Edge", 'rare', [14, 23, 2.3], 1200, {
    stats: { str: 4, sta: 3 },
    requiredClass: mailClasses,
  }),
  vaels_mist_staff: weapon("Vael's Mist-Staff", 'rare', [15, 26, 3], 1200, {
    stats: { int: 6, spi: 3 },
    requiredClass: staffClasses,
  }),
  riptide_dirk: dagger('Riptide Dirk', 'rare', [9, 15, 1.7], 1200, {
    stats: { agi: 5, sta: 2 },
    requiredClass: leatherClasses,
  }),
  knight_commanders_greaves: armor("Knight-Commander's Greaves", 'rare', 'legs', 'cloth', { armor: 95, sta: 4 }, 1000),
  tidescale_vest: armor('Tidescale Vest', 'rare', 'chest', 'mail', { armor: 90, sta: 3, agi: 2 }, 1100),
  tideguard_greaves: armor('Tideguard Greaves', 'rare', 'legs', 'mail', { armor: 125, str: 3, sta: 5 }, 1100, {
    requiredClass: mailClasses,
  }),
  tideguard_sabatons: armor('Tideguard Sabatons', 'rare', 'feet', 'mail', { armor: 105, str: 2, sta: 4 }, 1100, {
    requiredClass: mailClasses,
  }),
  drowned_prayer_leggings: armor(
    'Drowned Prayer Leggings',
    'rare',
    'legs',
    'cloth',
    { armor: 48, int: 6, spi: 4 },
    1100,
    { requiredClass: clothClasses },
  ),
  drowned_prayer_sandals: armor(
    'Drowned Prayer Sandals',
    'rare',
    'feet',
    'cloth',
    { armor: 42, int: 5, spi: 3 },
    1100,
    { requiredClass: clothClasses },
  ),
  eelscale_leggings: armor('Eelscale Leggings', 'rare', 'legs', 'leather', { armor: 86, agi: 6, sta: 3 }, 1100, {
    requiredClass: leatherClasses,
  }),
  eelscale_treads: armor('Eelscale Treads', 'rare', 'feet', 'leather', { armor: 72, agi: 5, sta: 3 }, 1100, {
    requiredClass: leatherClasses,
  }),
  fenbark_leggings: armor('Fenbark Leggings', 'uncommon', 'legs', 'leather', { armor: 48, int: 3, spi: 1 }, 320),
  mirebloom_treads: armor('Mirebloom Treads', 'uncommon', 'feet', 'leather', { armor: 28, int: 2, spi: 1 }, 300),
  fenwarden_sabatons: armor('Fenwarden Sabatons', 'uncommon', 'feet', 'mail', { armor: 42, int: 2, spi: 1 }, 310),
  marshlight_hauberk: armor('Marshlight Hauberk', 'uncommon', 'chest', 'mail', { armor: 110, int: 3, spi: 2 }, 380),
  duskthorn_mantle: armor('Duskthorn Mantle', 'uncommon', 'shoulder', 'leather', { armor: 34, int: 3, spi: 1 }, 340),
  fenshadow_maul: weapon('Fenshadow Maul', 'uncommon', [35, 48, 3.4], 420, {
    hand: 'twohand',
    stats: { str: 3, agi: 2, sta: 2 },
    requiredClass: druidClasses,
  }),

  // Sold in Fenbridge.
  fenbridge_rye: goods('food', 'Fenbridge Rye Loaf', 'common', 25, { foodHp: 243, buyValue: 400 }),
  marsh_mint_tea: goods('drink', 'Marsh Mint Tea', 'common', 25, { drinkMana: 288, buyValue: 400 }),
  smoked_eel: goods('food', 'Smoked Mirefen Eel', 'common', 60, { foodHp: 432, buyValue: 1000 }),
  silvermist_cordial: goods('drink', 'Silvermist Cordial', 'common', 60, { drinkMana: 436, buyValue: 1000 }),
  bogiron_mace: weapon('Bogiron Mace', 'common', [8, 14, 2.6], 250, { buyValue: 2500 }),
  fenreed_staff: weapon('Fenreed Staff', 'common', [9, 16, 3], 250, { stats: { int: 1 }, buyValue: 2500 }),
  mirefen_skinner: dagger('Mirefen Skinner', 'common', [6, 10, 1.8], 250, { buyValue: 2500 }),
  bogiron_hauberk: armor('Bogiron Hauberk', 'common', 'chest', 'mail', { armor: 100 }, 300, { buyValue: 3000 }),
  marshcloth_robe: armor('Marshcloth Robe', 'common', 'chest', 'cloth', { armor: 32 }, 200, { buyValue: 2000 }),
  reedwoven_jerkin: armor('Reedwoven Jerkin', 'common', 'chest', 'leather', { armor: 62 }, 250, { buyValue: 2500 }),
  fenwalker_boots: armor('Fenwalker Boots', 'common', 'feet', 'leather', { armor: 30 }, 150, { buyValue: 1500 }),
  reedwoven_trousers: armor('Reedwoven Trousers', 'common', 'legs', 'leather', { armor: 40 }, 180, { buyValue: 1800 }),

  bogiron_nugget: material('Bogiron Nugget', 'poor', 12),
  soggy_moccasin: material('Soggy Moccasin', 'poor', 9),
  cracked_fetish: material('Cracked Fetish', 'poor', 14),
  chipped_tusk: material('Chipped Tusk', 'poor', 15),
  deepfen_pearl: material('Deepfen Pearl', 'poor', 600),
});
