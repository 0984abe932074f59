import { armor, dagger, goods, items, material, weapon } from './rows';

/** What the crafts consume, then what they make. */
export const professionItems = items({
  rough_hide: material('Rough Hide', 'common', 5),
  spider_silk: material('Spider Silk', 'common', 5),
  venom_gland: material('Venom Gland', 'common', 6),
  game_meat: material('Game Meat', 'common', 4),
  homespun_cloth: material('Homespun Cloth', 'common', 4),
  sharp_claw: material('Sharp Claw', 'common', 5),
  curved_tusk: material('Curved Tusk', 'common', 5),
  pristine_hide: material('Pristine Hide', 'rare', 25),
  pristine_silk: material('Pristine Silk', 'rare', 25),
  pristine_venom_gland: material('Pristine Venom Gland', 'rare', 30),
  pristine_claw: material('Pristine Claw', 'rare', 25),
  prime_cut: material('Prime Cut', 'rare', 20),
  smithing_flux: material('Smithing Flux', 'common', 5, { buyValue: 20 }),
  spool_of_thread: material('Spool of Thread', 'common', 3, { buyValue: 12 }),
  tanning_agent: material('Tanning Agent', 'common', 4, { buyValue: 16 }),
  cooking_salt: material('Cooking Salt', 'common', 2, { buyValue: 8 }),
  glass_vial: material('Glass Vial', 'common', 3, { buyValue: 12 }),

  // weaponcrafting
  copper_bearded_axe: weapon('Copper Bearded Axe', 'common', [6, 11, 2.7], 40),
  copper_flanged_mace: weapon('Copper Flanged Mace', 'common', [7, 11, 2.9], 42),
  ironbark_boar_spear: weapon('Ironbark Boar Spear', 'common', [30, 41, 3.2], 36, { hand: 'twohand' }),
  ironedge_longsword: weapon('Ironedge Longsword', 'uncommon', [8, 13, 2.4], 52, { stats: { str: 4, sta: 2 } }),
  ironshod_maul: weapon('Ironshod Maul', 'uncommon', [36, 51, 3.3], 95, { hand: 'twohand', stats: { str: 5, sta: 3 } }),
  whetted_iron_dirk: dagger('Whetted Iron Dirk', 'uncommon', [16, 24, 1.8], 45, { stats: { agi: 5, sta: 2 } }),
  thorium_warblade: weapon('Osmium Warblade', 'rare', [20, 32, 2.5], 275, { stats: { str: 9, sta: 4 } }),
  arcanite_war_axe: weapon('Glyphsteel War Axe', 'rare', [22, 34, 2.7], 300, { stats: { agi: 9, sta: 4 } }),
  elderwood_battle_staff: weapon('Highpine Battle Staff', 'rare', [19, 31, 3], 285, { stats: { int: 9, spi: 4 } }),

  // armorcrafting
  riveted_copper_girdle: armor('Riveted Copper Girdle', 'common', 'waist', 'mail', { armor: 33 }, 42),
  coppermail_sabatons: armor('Coppermail Sabatons', 'common', 'feet', 'mail', { armor: 38 }, 40),
  coppermail_gauntlets: armor('Coppermail Gauntlets', 'common', 'gloves', 'mail', { armor: 36 }, 26),
  ironlink_hauberk: armor('Ironlink Hauberk', 'uncommon', 'chest', 'mail', { armor: 88, str: 3, sta: 3 }, 80),
  ironlink_legguards: armor('Ironlink Legguards', 'uncommon', 'legs', 'mail', { armor: 78, agi: 3, sta: 3 }, 78),
  ironlink_spaulders: armor('Ironlink Spaulders', 'uncommon', 'shoulder', 'mail', { armor: 66, str: 3, sta: 2 }, 48),
  thoriumscale_greathelm: armor('Osmiumscale Greathelm', 'rare', 'helmet', 'mail', { armor: 102, str: 6, sta: 5 }, 340),
  thoriumscale_cuirass: armor('Osmiumscale Cuirass', 'rare', 'chest', 'mail', { armor: 122, str: 6, sta: 7 }, 420),
  thoriumscale_leggings: armor('Osmiumscale Leggings', 'rare', 'legs', 'mail', { armor: 110, str: 6, sta: 6 }, 350),

  // tailoring
  homespun_hood: armor('Homespun Hood', 'common', 'helmet', 'cloth', { armor: 22 }, 28),
  homespun_mitts: armor('Homespun Mitts', 'common', 'gloves', 'cloth', { armor: 17 }, 20),
  silverthread_slippers: armor('Palethread Slippers', 'common', 'feet', 'cloth', { armor: 18 }, 24),
  goldweave_robe: armor('Gildenweave Robe', 'uncommon', 'chest', 'cloth', { armor: 41, int: 4, spi: 2 }, 140),
  goldweave_leggings: armor('Gildenweave Leggings', 'uncommon', 'legs', 'cloth', { armor: 37, int: 3, spi: 2 }, 125),
  silkspun_satchel: goods('bag', 'Silkspun Satchel', 'uncommon', 150, { bagSlots: 10 }),
  silkbinders_raiment: armor("Silkbinder's Raiment", 'rare', 'chest', 'cloth', { armor: 52, int: 8, spi: 5 }, 340),
  sunweave_mantle: armor('Sunweave Mantle', 'rare', 'shoulder', 'cloth', { armor: 40, int: 6, spi: 4 }, 175),
  sunweave_treads: armor('Sunweave Treads', 'rare', 'feet', 'cloth', { armor: 34, int: 5, spi: 3 }, 260),

  // leatherworking
  fenbridge_hide_leggings: armor('Fenbridge Hide Leggings', 'common', 'legs', 'leather', { armor: 36 }, 32),
  fenbridge_hide_boots: armor('Fenbridge Hide Boots', 'common', 'feet', 'leather', { armor: 26 }, 22),
  fenbridge_hide_belt: armor('Fenbridge Hide Belt', 'common', 'waist', 'leather', { armor: 28 }, 25),
  marshstalker_jerkin: armor('Marshstalker Jerkin', 'uncommon', 'chest', 'leather', { armor: 58, agi: 4, sta: 2 }, 40),
  marshstalker_hood: armor('Marshstalker Hood', 'uncommon', 'helmet', 'leather', { armor: 38, agi: 3, sta: 2 }, 34),
  marshstalker_spaulders: armor(
    'Marshstalker Spaulders',
    'uncommon',
    'shoulder',
    'leather',
    { armor: 44, agi: 3, sta: 2 },
    34,
  ),
  mirewarden_jerkin: armor('Mirewarden Jerkin', 'rare', 'chest', 'leather', { armor: 72, agi: 8, sta: 5 }, 120),
  mirewarden_leggings: armor('Mirewarden Leggings', 'rare', 'legs', 'leather', { armor: 64, agi: 7, sta: 5 }, 88),
  mirewarden_treads: armor('Mirewarden Treads', 'rare', 'feet', 'leather', { armor: 44, agi: 5, sta: 3 }, 78),

  // cooking
  pan_seared_perch: goods('food', 'Pan-Seared River Perch', 'common', 6, { foodHp: 90 }),
  hunters_game_skewer: goods('food', "Hunter's Game Skewer", 'common', 12, { foodHp: 117 }),
  herbed_marsh_pike: goods('food', 'Herbed Marsh Pike', 'common', 12, { foodHp: 117 }),
  ashwood_smoked_eel: goods('food', 'Ashwood Smoked Eel', 'uncommon', 25, { foodHp: 243 }),
  goldleaf_game_stew: goods('food', 'Goldleaf Game Stew', 'uncommon', 25, { foodHp: 243 }),
  frostgill_chowder: goods('food', 'Frostgill Chowder', 'uncommon', 40, { foodHp: 432 }),
  silvered_carp_supper: goods('food', 'Silvered Carp Supper', 'rare', 75, { foodHp: 552 }),
  anglers_feast_platter: goods('food', "Angler's Feast Platter", 'rare', 60, { foodHp: 552 }),
  marlows_grand_roast: goods('food', "Marlow's Grand Roast", 'rare', 150, { foodHp: 980 }),

  // alchemy
  silverleaf_healing_draught: goods('potion', 'Sheenleaf Healing Draught', 'common', 12, { potionHp: 120 }),
  silverleaf_mana_draught: goods('potion', 'Sheenleaf Mana Draught', 'common', 12, { potionMana: 160 }),
  elixir_of_the_boar: goods('elixir', 'Elixir of the Boar', 'common', 10, {
    elixir: { aura: 'Might of the Boar', kind: 'buff_sta', value: 6, duration: 600 },
  }),
  goldleaf_healing_draught: goods('potion', 'Goldleaf Healing Draught', 'uncommon', 22, { potionHp: 200 }),
  goldleaf_mana_draught: goods('potion', 'Goldleaf Mana Draught', 'uncommon', 22, { potionMana: 260 }),
  venomfire_elixir: goods('elixir', 'Vipersear Elixir', 'uncommon', 15, {
    elixir: { aura: 'Vipersear Vigor', kind: 'buff_sta', value: 9, duration: 900 },
  }),
  sunpetal_healing_draught: goods('potion', 'Sunpetal Healing Draught', 'rare', 32, { potionHp: 335 }),
  sunpetal_mana_draught: goods('potion', 'Sunpetal Mana Draught', 'rare', 32, { potionMana: 425 }),
  elixir_of_the_serpent: goods('elixir', 'Elixir of the Serpent', 'rare', 20, {
    elixir: { aura: 'Might of the Serpent', kind: 'buff_sta', value: 12, duration: 900 },
  }),
});
