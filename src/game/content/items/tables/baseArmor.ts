/*
 * Defines the basic armor and off-hand pieces, keyed by item id. Rows built with armor and held
 * state their stats outright, while rows built with found give a level and the stats to favour,
 * and leave the amounts to that helper. The finished table is spread into baseItems between the
 * weapons and the goods. An id that also stands in baseWeapons would replace that weapon, and one
 * that also stands in baseGoods would be replaced in turn, both without an error, so ids must be
 * unique across the three tables.
 */
import { classGroups } from '../classGroups';
import { armor, found, held, items } from './rows';

/**
 * Rows refer to these groups instead of listing classes, so a change to a group reaches the rows
 * of the weapon, delve and far zone tables that use it too. A group is set only where a row asks
 * for it: the Eastbrook Buckler names mailClasses, while the Eastbrook Chainmail Vest, also mail,
 * names none. In the same way only the lantern uses casterOffhandClasses and only the quiver
 * hunterClasses.
 */
const { mailClasses, clothClasses, leatherClasses, casterOffhandClasses, hunterClasses } = classGroups;

/**
 * Each of the three sets has three pieces here, tied together only by the text in set, so a
 * misspelt one leaves its set. Slots come from the row and not from the id: greyjaw_pelt_cloak is
 * worn on the legs. A buyValue is written by hand and has no fixed ratio to the price before it,
 * 1400 beside 140 for the Valespun Robe but 1600 beside 80 for the Tanned Leather Jerkin. The
 * three pieces found at level 20 set sellValue after the spread; placed before it, a sellValue
 * from found would win.
 */
export const baseArmor = items({
  // What a new character wears.
  recruit_tunic: armor("Recruit's Tunic", 'common', 'chest', 'leather', { armor: 20 }, 5),
  footpad_jerkin: armor("Footpad's Jerkin", 'common', 'chest', 'leather', { armor: 16 }, 5),
  apprentice_robe: armor("Apprentice's Robe", 'common', 'chest', 'cloth', { armor: 8 }, 5),

  // Set pieces and vendor goods, tuned by hand.
  woven_robe: armor('Valewoven Robe', 'uncommon', 'chest', 'cloth', { armor: 30, int: 3, spi: 2 }, 150, {
    set: 'vale_arcanist',
    requiredClass: clothClasses,
  }),
  shadow_jerkin: armor('Shadowstitch Jerkin', 'uncommon', 'chest', 'leather', { armor: 55, agi: 3 }, 150, {
    set: 'greyjaw_stalker',
    requiredClass: leatherClasses,
  }),
  greyjaw_hide_boots: armor('Greyjaw Hide Boots', 'uncommon', 'feet', 'leather', { armor: 28, agi: 1, sta: 1 }, 130, {
    set: 'greyjaw_stalker',
  }),
  boundstone_helm: armor('Boundstone Helm', 'rare', 'helmet', 'mail', { armor: 105, sta: 6, str: 5 }, 460, {
    set: 'boundstone_vanguard',
  }),
  boundstone_girdle: armor('Boundstone Girdle', 'rare', 'waist', 'mail', { armor: 60, sta: 6, str: 3 }, 340, {
    set: 'boundstone_vanguard',
  }),
  gravewyrm_gauntlets: armor('Gravewyrm Gauntlets', 'rare', 'gloves', 'mail', { armor: 72, str: 5, sta: 4 }, 390, {
    set: 'boundstone_vanguard',
  }),
  eastbrook_buckler: armor('Eastbrook Buckler', 'common', 'offhand', 'mail', { armor: 34, sta: 1 }, 130, {
    buyValue: 1300,
    requiredClass: mailClasses,
    shield: true,
    blockValue: 6,
  }),
  eastbrook_chain_vest: armor('Eastbrook Chainmail Vest', 'common', 'chest', 'mail', { armor: 60 }, 180, {
    buyValue: 1800,
  }),
  valespun_robe: armor('Valespun Robe', 'common', 'chest', 'cloth', { armor: 22 }, 140, { buyValue: 1400 }),
  tanned_leather_jerkin: armor('Tanned Leather Jerkin', 'common', 'chest', 'leather', { armor: 40 }, 80, {
    buyValue: 1600,
  }),
  hobnail_boots: armor('Hobnailed Boots', 'common', 'feet', 'mail', { armor: 18 }, 90, { buyValue: 900 }),
  eastbrook_wool_trousers: armor('Eastbrook Wool Trousers', 'common', 'legs', 'cloth', { armor: 24 }, 110, {
    buyValue: 1100,
  }),
  eastbrook_ritual_vestments: armor(
    'Eastbrook Ritual Vestments',
    'uncommon',
    'chest',
    'cloth',
    { armor: 30, int: 2, spi: 1 },
    72,
    { buyValue: 2100 },
  ),
  eastbrook_druids_hide: armor(
    "Eastbrook Druid's Hide",
    'uncommon',
    'chest',
    'leather',
    { armor: 52, int: 2, spi: 1 },
    84,
    { buyValue: 2300 },
  ),
  eastbrook_warded_leggings: armor(
    'Eastbrook Warded Leggings',
    'uncommon',
    'legs',
    'mail',
    { armor: 50, int: 2, spi: 1 },
    105,
    { buyValue: 2200 },
  ),
  valefire_lantern: held('Valefire Lantern', 'uncommon', { int: 1, spi: 1 }, 160, {
    requiredClass: casterOffhandClasses,
  }),
  moggers_hide_quiver: held("Mogger's Hide Quiver", 'uncommon', { agi: 1 }, 160, {
    requiredClass: hunterClasses,
    occupiesHand: false,
  }),
  acolytes_circlet: armor("Acolyte's Circlet", 'uncommon', 'helmet', 'cloth', { armor: 16, int: 2, spi: 1 }, 120, {
    set: 'vale_arcanist',
    requiredClass: clothClasses,
  }),
  silk_sash: armor('Woven Silk Sash', 'uncommon', 'waist', 'cloth', { armor: 10, int: 2, spi: 1 }, 100, {
    set: 'vale_arcanist',
    requiredClass: clothClasses,
  }),
  trail_leggings: armor('Trailworn Leggings', 'uncommon', 'legs', 'leather', { armor: 45, agi: 2 }, 120, {
    set: 'greyjaw_stalker',
  }),

  // Drops and rewards: their numbers follow from the level they are found at.
  militia_vest: found('Militia Vest', 'uncommon', 'chest', 'mail', 6, ['str', 'sta']),
  hollowbone_hauberk: found('Hollowbone Hauberk', 'rare', 'chest', 'mail', 7, ['str', 'sta']),
  gravewoven_raiment: found('Gravewoven Raiment', 'rare', 'chest', 'cloth', 7, ['int', 'spi']),
  cryptstalker_jerkin: found('Cryptstalker Jerkin', 'rare', 'chest', 'leather', 7, ['agi', 'sta']),
  mosshide_vest: found('Mosshide Vest', 'uncommon', 'chest', 'leather', 4, ['int', 'sta']),
  bramblehide_jerkin: found('Bramblehide Jerkin', 'uncommon', 'chest', 'leather', 6, ['agi', 'sta']),
  outrider_brigandine: found('Outrider Brigandine', 'uncommon', 'chest', 'mail', 6, ['str', 'sta']),
  caravan_quilted_vest: found('Caravan Quilted Vest', 'uncommon', 'chest', 'cloth', 6, ['sta', 'spi']),
  wanderers_chestguard: found("Wanderer's Chestguard", 'uncommon', 'chest', 'leather', 6, ['agi', 'sta']),
  oiled_boots: found('Oiled Leather Boots', 'uncommon', 'feet', 'leather', 6, ['agi', 'sta']),
  sableweb_slippers: found('Sableweb Slippers', 'uncommon', 'feet', 'cloth', 6, ['int', 'spi']),
  moggers_stomper_boots: found("Mogger's Stomper Boots", 'uncommon', 'feet', 'leather', 6, ['agi', 'sta']),
  marrowtread_boots: found('Marrowtread Boots', 'rare', 'feet', 'mail', 9, ['str', 'sta']),
  sextons_slippers: found("Sexton's Slippers", 'rare', 'feet', 'cloth', 9, ['int', 'spi']),
  gravewalker_softboots: found('Gravewalker Softboots', 'rare', 'feet', 'leather', 9, ['agi', 'sta']),
  gravepath_treads: found('Gravepath Treads', 'rare', 'feet', 'leather', 10, ['agi', 'sta']),
  outrider_sabatons: found('Outrider Sabatons', 'uncommon', 'feet', 'mail', 6, ['str', 'sta']),
  milepost_boots: found('Milepost Boots', 'uncommon', 'feet', 'leather', 2, ['agi', 'sta']),
  quilted_trousers: found('Quilted Trousers', 'uncommon', 'legs', 'cloth', 6, ['sta', 'spi']),
  greyjaw_pelt_cloak: found('Greyjaw Pelt Leggings', 'uncommon', 'legs', 'cloth', 4, ['sta', 'spi']),
  cryptbone_greaves: found('Cryptbone Greaves', 'uncommon', 'legs', 'mail', 6, ['str', 'sta']),
  hollowbound_legguards: found('Hollowbound Legguards', 'rare', 'legs', 'leather', 10, ['agi', 'sta']),
  oathbound_greaves: found('Oathbound Greaves', 'uncommon', 'legs', 'mail', 7, ['str', 'sta']),
  outrider_legguards: found('Outrider Legguards', 'uncommon', 'legs', 'mail', 6, ['str', 'sta']),
  pilgrims_leggings: found("Pilgrim's Leggings", 'uncommon', 'legs', 'cloth', 6, ['int', 'spi']),
  cryptbone_helm: found('Cryptbone Helm', 'uncommon', 'helmet', 'mail', 6, ['str', 'sta']),
  wardweave_cowl: { ...found('Wardweave Cowl', 'rare', 'helmet', 'cloth', 20, ['int', 'spi']), sellValue: 380 },
  monarch_crown_helm: found("Monarch's Crown", 'rare', 'helmet', 'cloth', 10, ['int', 'spi']),
  roadwardens_helm: found("Roadwarden's Helm", 'uncommon', 'helmet', 'mail', 6, ['str', 'sta']),
  wayfarers_hood: found("Wayfarer's Hood", 'uncommon', 'helmet', 'leather', 6, ['agi', 'sta']),
  cryptbone_pauldrons: found('Cryptbone Pauldrons', 'uncommon', 'shoulder', 'mail', 6, ['str', 'sta']),
  gravewyrm_mantle: found('Gravewyrm Mantle', 'rare', 'shoulder', 'mail', 12, ['str', 'sta']),
  sootscale_mantle: { ...found('Sootscale Mantle', 'rare', 'shoulder', 'mail', 20, ['str', 'sta']), sellValue: 360 },
  reinforced_pauldrons: found('Reinforced Pauldrons', 'uncommon', 'shoulder', 'mail', 6, ['str', 'sta']),
  embroidered_mantle: found('Embroidered Mantle', 'uncommon', 'shoulder', 'cloth', 6, ['int', 'spi']),
  bristlehide_spaulders: found('Bristlehide Spaulders', 'uncommon', 'shoulder', 'leather', 6, ['agi', 'sta']),
  mistveil_cord: found('Mistveil Cord', 'uncommon', 'waist', 'cloth', 6, ['int', 'spi']),
  votive_chain_belt: found('Votive Chain Belt', 'uncommon', 'waist', 'mail', 6, ['int', 'sta']),
  sturdy_belt: found('Sturdy Leather Belt', 'uncommon', 'waist', 'leather', 6, ['agi', 'sta']),
  sableweb_cord: found('Sableweb Cord', 'uncommon', 'waist', 'cloth', 6, ['int', 'spi']),
  mistveil_grips: found('Mistveil Grips', 'uncommon', 'gloves', 'cloth', 6, ['int', 'spi']),
  duskhide_wraps: { ...found('Duskhide Wraps', 'rare', 'gloves', 'leather', 20, ['agi', 'sta']), sellValue: 320 },
  thornling_grips: found('Thornling Grips', 'uncommon', 'gloves', 'leather', 6, ['int', 'sta']),
  acolyte_chain_grips: found('Acolyte Chain Grips', 'uncommon', 'gloves', 'mail', 4, ['int', 'sta']),
  roughspun_gloves: found('Roughspun Gloves', 'uncommon', 'gloves', 'cloth', 6, ['int', 'spi']),
  mossy_handwraps: found('Mossy Handwraps', 'uncommon', 'gloves', 'cloth', 6, ['int', 'spi']),
});
