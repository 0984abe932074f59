// What is found, earned and sold in the eleven zones beyond the vale, the marsh and the peaks.

import { classGroups } from '../classGroups';
import { armor, dagger, items, material, questItem, reins, weapon } from './rows';

/**
 * Only the Veiled Hollow weapons and Marrowpoint are bound to classes; the armor in these tables
 * names none.
 */
const { mailClasses, leatherClasses, staffClasses } = classGroups;
/**
 * Shared by the rows that must not be sold. It is either passed as the options or spread into a
 * larger object, as the sealstone does to add noDiscard. Quest rows do not get it by themselves
 * from this table: each one that wants it says so.
 */
const unsaleable = { noVendorSell: true };

/**
 * Three separate monuments name the same quest, q_monument_tour, so each stop has an item id of
 * its own. The Warden's Seal is written out as a plain object, since it belongs to the quest kind
 * but names no quest. The three weapons share one price and differ by class group, and the three
 * chest pieces share a price and a buyValue of 5200 and differ by armor type; keep each trio level
 * when tuning.
 */
export const veiledHollowItems = items({
  duskwisp_essence: questItem('Duskwisp Essence', 'q_veil_thinned'),
  spore_heart: questItem('Spore Heart', 'q_spore_hearts'),
  gleaming_antler: questItem('Gleaming Antler', 'q_gleaming_antlers'),
  wisp_mote: questItem('Wisp Mote', 'q_wisp_lights'),
  starfall_shard: questItem('Starfall Shard', 'q_shards_of_starfall'),
  elder_bark: questItem('Elder Bark', 'q_treant_accord'),
  hollow_sealstone: questItem('The Hollow Sealstone', 'q_seal_restored', { ...unsaleable, noDiscard: true }),
  monument_overlook: questItem('Weathered Monument', 'q_monument_tour', unsaleable),
  monument_court: questItem('Sunken Monument', 'q_monument_tour', unsaleable),
  monument_north: questItem('Forgotten Monument', 'q_monument_tour', unsaleable),
  guardian_core: material('Guardian Core', 'common', 180),
  wardens_seal: { name: "The Warden's Seal", kind: 'quest', sellValue: 0, ...unsaleable },
  gleamstag_charm: material('Gleamstag Charm', 'rare', 2500),
  veilsteel_blade: weapon('Veilsteel Blade', 'uncommon', [20, 32, 2.4], 950, {
    stats: { str: 6, sta: 3 },
    requiredClass: mailClasses,
  }),
  duskfang_dirk: dagger('Duskfang Dirk', 'uncommon', [13, 21, 1.7], 950, {
    stats: { agi: 6, sta: 2 },
    requiredClass: leatherClasses,
  }),
  gleamwood_stave: weapon('Gleamwood Stave', 'uncommon', [22, 35, 2.9], 950, {
    stats: { int: 7, sta: 2 },
    requiredClass: staffClasses,
  }),
  wardens_oathband: armor("Warden's Oathband", 'rare', 'gloves', 'cloth', { armor: 40, sta: 5, spi: 4 }, 1800),
  wardplate_cuirass: armor('Wardplate Cuirass', 'uncommon', 'chest', 'mail', { armor: 190, str: 5, sta: 4 }, 1100, {
    buyValue: 5200,
  }),
  nightweave_tunic: armor('Nightweave Tunic', 'uncommon', 'chest', 'leather', { armor: 120, agi: 5, sta: 4 }, 1100, {
    buyValue: 5200,
  }),
  veilcloth_robe: armor('Veilcloth Robe', 'uncommon', 'chest', 'cloth', { armor: 70, int: 5, sta: 4 }, 1100, {
    buyValue: 5200,
  }),
});

/**
 * Marrowpoint carries the only weapon proc in these tables. By its numbers a rend lasts 6 at one
 * tick every 2, so three ticks of 8 make 24 damage, and at a chance of 0.08 that is worth about
 * 1.9 a hit. Its required level is stated in the row instead of being left to itemRequiredLevel to
 * work out.
 */
export const drakelandsItems = items({
  last_keep_signet: material('Signet of the Last Keep', 'common', 25),
  marrowpoint: dagger('Marrowpoint', 'epic', [21, 34, 1.8], 9000, {
    stats: { agi: 13, sta: 5 },
    requiredClass: leatherClasses,
    requiredLevel: 20,
    weaponProcs: [
      {
        id: 'marrowpoint_rend',
        name: 'Marrow Rend',
        trigger: 'weaponHit',
        chance: 0.08,
        effects: [{ kind: 'dot', name: 'Marrow Rend', school: 'physical', perTick: 8, interval: 2, duration: 6 }],
      },
    ],
  }),
  ashbone_war_brand: questItem('Ashbone War-Brand', 'q_dk_marrow_and_ash'),
  emberwing_scale: questItem('Emberwing Scale', 'q_dk_scales_of_the_maw'),
  scorched_supply_crate: questItem('Scorched Supply Crate', 'q_dk_scorched_stores', unsaleable),
  wyrmwatch_warning_banner: questItem('Wyrmwatch Warning Banner', 'q_dk_banners_over_the_dunes', unsaleable),
  cinderwalk_treads: armor('Cinderwalk Treads', 'uncommon', 'feet', 'cloth', { armor: 58, sta: 4, spi: 3 }, 900),
  mawscale_pauldrons: armor('Mawscale Pauldrons', 'rare', 'shoulder', 'cloth', { armor: 72, sta: 6, int: 4 }, 2200),
  reins_drakemaw_raptor: reins('Reins of the Drakemaw Raptor', 'epic', 'drakemaw_raptor'),
});

/**
 * The treads have the same armor, stats and price as the Cinderwalk Treads of the Drakelands, and
 * the mantle differs from the Mawscale Pauldrons only in giving str for int. Tune such pairs
 * together if they are to stay equal.
 */
export const frostveilItems = items({
  thick_winter_pelt: questItem('Thick Winter Pelt', 'q_fv_winter_pelts'),
  aurora_mote: questItem('Aurora Mote', 'q_fv_aurora_motes'),
  hearth_ember_cache: questItem('Ember Cache', 'q_fv_ember_caches', unsaleable),
  sprung_trap: questItem('Sprung Fen Trap', 'q_fv_sprung_traps', unsaleable),
  hearthlined_treads: armor('Hearth-Lined Treads', 'uncommon', 'feet', 'cloth', { armor: 58, sta: 4, spi: 3 }, 900),
  frostmane_mantle: armor('Mantle of the Frostmane', 'rare', 'shoulder', 'cloth', { armor: 72, sta: 6, str: 4 }, 2200),
});

/**
 * Holds wearable rewards as well as quest items, despite the name. The clot can be told from the
 * bucket and the lantern by its missing unsaleable mark.
 */
export const amberfallQuestItems = items({
  gilded_sap_clot: questItem('Gilded Sap Clot', 'q_af_amber_from_the_herd'),
  amberfall_sap_bucket: questItem('Sap-Tap Bucket', 'q_af_sprites_and_spigots', unsaleable),
  mere_ferry_lantern: questItem('Ferry Lantern', 'q_af_lanterns_on_the_water', unsaleable),
  orchard_sapbinder_grips: armor('Sapbinder Grips', 'uncommon', 'gloves', 'cloth', { armor: 54, sta: 4, int: 3 }, 950),
  mantle_of_the_meredark: armor(
    'Mantle of the Meredark',
    'rare',
    'shoulder',
    'cloth',
    { armor: 74, sta: 6, spi: 4 },
    2300,
  ),
});

/**
 * The mantle's 76 armor, 6 sta, 4 spi and price of 2400 return unchanged in the Nightbloom,
 * Wraithwood and Palmreach tables, so a change here alone sets this zone apart from those three.
 */
export const willowfenItems = items({
  plump_fen_eel: questItem('Plump Fen Eel', 'q_wf_eels_for_the_smokehouse'),
  wisplight_globe: questItem('Wisplight Globe', 'q_wf_wisplight_charms'),
  fenway_mooring_line: questItem('Cut Mooring Line', 'q_wf_mind_the_moorings', unsaleable),
  bridgemere_toll_chest: questItem('Sunken Toll-Chest', 'q_wf_toll_and_tangle', unsaleable),
  eelskin_mudwaders: armor('Eelskin Mudwaders', 'uncommon', 'feet', 'cloth', { armor: 60, sta: 3, spi: 2 }, 1000),
  lilybed_mantle: armor('Mantle of the Lily-Bed', 'rare', 'shoulder', 'cloth', { armor: 76, sta: 6, spi: 4 }, 2400),
});

/**
 * Each of the four quest items names a different quest, so none of them can stand in for another.
 * The tuft alone lacks the unsaleable mark.
 */
export const nightbloomItems = items({
  moonfleece_tuft: questItem('Moonfleece Tuft', 'q_nb_wool_by_moonlight'),
  gloamfield_nightbloom: questItem('Nightbloom Blossom', 'q_nb_night_gardens', unsaleable),
  vigil_star_chart: questItem('Vigil Star Chart', 'q_nb_charts_of_the_stones', unsaleable),
  barrow_grave_offering: questItem('Scattered Grave Offering', 'q_nb_restless_mounds', unsaleable),
  moonfleece_mitts: armor('Moonfleece Mitts', 'uncommon', 'gloves', 'cloth', { armor: 54, sta: 3, spi: 3 }, 1000),
  barrowshade_mantle: armor('Barrowshade Mantle', 'rare', 'shoulder', 'cloth', { armor: 76, sta: 6, spi: 4 }, 2400),
});

/**
 * The wraps match the Moonfleece Mitts in stats and price but have 52 armor to their 54.
 */
export const wraithwoodItems = items({
  widowsilk_skein: questItem('Widowsilk Skein', 'q_ww_widows_skeins'),
  gallowmere_grave_candle: questItem('Grave-Candle', 'q_ww_candles_at_the_bounds', unsaleable),
  silkbound_remains: questItem('Silkbound Remains', 'q_ww_what_the_bark_holds', unsaleable),
  gravebound_silk_wraps: armor(
    'Gravebound Silk Wraps',
    'uncommon',
    'gloves',
    'cloth',
    { armor: 52, sta: 3, spi: 3 },
    1000,
  ),
  mantle_of_the_unhorsed: armor(
    'Mantle of the Unhorsed',
    'rare',
    'shoulder',
    'cloth',
    { armor: 76, sta: 6, spi: 4 },
    2400,
  ),
});

/**
 * The sandals are the one pair of boots in these tables that gives agi; the others pair sta with
 * spi. The bowl is shown as refilled while its id says sunken, and it is the id that must stay as
 * it is.
 */
export const palmreachItems = items({
  pearlwake_cargo_crate: questItem('Pearlwake Cargo Crate', 'q_pr_wreck_line_cargo', unsaleable),
  canopy_silk_hank: questItem('Canopy Silk Hank', 'q_pr_canopy_silk'),
  sunken_offering_bowl: questItem('Refilled Offering Bowl', 'q_pr_what_the_drums_guard', unsaleable),
  saltwalker_sandals: armor('Saltwalker Sandals', 'uncommon', 'feet', 'cloth', { armor: 60, sta: 2, agi: 3 }, 1000),
  sunken_idol_mantle: armor(
    'Mantle of the Sunken Idol',
    'rare',
    'shoulder',
    'cloth',
    { armor: 76, sta: 6, spi: 4 },
    2400,
  ),
});

/**
 * The posy is a common material at 25, just like the Signet of the Last Keep, and names no quest.
 * The mantle gives str where most of its fellows give spi.
 */
export const evergardenItems = items({
  dawnhold_posy: material('Dawnhold Garden Posy', 'common', 25),
  hedgewick_shears: questItem('Stolen Hedgewick Shears', 'q_eg_stolen_shears'),
  evergarden_bloom_clipping: questItem('Pruned Bloom Clipping', 'q_eg_bloom_clippings'),
  hedgewick_tool_cart: questItem('Spilled Tool Cart', 'q_eg_gnomes_in_the_green', unsaleable),
  evergarden_statue_rubbing: questItem('Statue Rubbing', 'q_eg_four_statues', unsaleable),
  shearkeeper_gloves: armor('Shearkeeper Gloves', 'uncommon', 'gloves', 'cloth', { armor: 52, sta: 3, spi: 3 }, 950),
  fountain_court_mantle: armor(
    'Mantle of the Fountain Court',
    'rare',
    'shoulder',
    'cloth',
    { armor: 74, sta: 6, str: 4 },
    2400,
  ),
});

/**
 * The treads have the highest armor of the five pairs of boots in these tables, 62 against 58 to
 * 60. The mantle is the Willowfen one with str in place of spi.
 */
export const galecrestItems = items({
  galecrest_ram_wool: questItem('Greasy Ram Wool', 'q_gc_wool_off_the_downs'),
  shear_storm_lantern: questItem('Doused Storm-Lantern', 'q_gc_lanterns_on_the_shear', unsaleable),
  wreckfield_flotsam_crate: questItem('Flotsam Crate', 'q_gc_dead_mens_cargo', unsaleable),
  wickspun_treads: armor('Wickspun Treads', 'uncommon', 'feet', 'cloth', { armor: 62, sta: 3, spi: 2 }, 1000),
  wreck_wardens_mantle: armor(
    'Mantle of the Wreck Warden',
    'rare',
    'shoulder',
    'cloth',
    { armor: 76, sta: 6, str: 4 },
    2400,
  ),
});

/**
 * Numbers here are on a much lower scale than in the other zones: the mantle has 30 armor at a
 * price of 600, where the other rare shoulders have 72 to 76 at 2200 to 2400. Do not copy a row
 * over from a neighbouring zone without scaling it down.
 */
export const farshoreItems = items({
  breakscarred_steel: questItem('Break-Scarred Steel', 'q_fs_steel_for_the_redoubt'),
  farshore_salt_moss: questItem('Farshore Salt Moss', 'q_fs_moss_and_mending'),
  gullhaven_watchbell: questItem('Coastal Watchbell', 'q_fs_the_three_bells', unsaleable),
  saltforged_grips: armor('Saltforged Grips', 'uncommon', 'gloves', 'cloth', { armor: 18, sta: 2, str: 2 }, 250),
  mantle_of_the_unbroken_shore: armor(
    'Mantle of the Unbroken Shore',
    'rare',
    'shoulder',
    'cloth',
    { armor: 30, sta: 3, str: 2 },
    600,
  ),
});

/**
 * Joins the eleven zone tables into one lookup by id. A new zone table has to be spread here to be
 * part of it, and must be declared above this line, because the spreads run as the module loads.
 * Ids must be unique across the zones: if two tables share one, the later spread wins without an
 * error. The rows themselves are not copied, so an entry here is the same object as in its zone's
 * table.
 */
export const farZoneItems = {
  ...veiledHollowItems,
  ...drakelandsItems,
  ...frostveilItems,
  ...amberfallQuestItems,
  ...willowfenItems,
  ...nightbloomItems,
  ...wraithwoodItems,
  ...palmreachItems,
  ...evergardenItems,
  ...galecrestItems,
  ...farshoreItems,
};
