// What the station masters teach: for six crafts, three recipes at each of three tiers.
// Beside what vendors sell, a tier takes the goods of one zone: the vale's, the marsh's, the peaks'.
import { craftStationTypes } from './crafts';
import { type ReagentCounts, type RecipeDef, recipe } from './recipe';

const TIERS = [
  { skillReq: 0, itemLevelBudget: 10, level: 10 },
  { skillReq: 25, itemLevelBudget: 16, level: 15 },
  { skillReq: 50, itemLevelBudget: 20, level: 20 },
];

const PORTIONS: Record<string, number> = {
  ashwood_smoked_eel: 2,
  goldleaf_game_stew: 2,
  anglers_feast_platter: 3,
  elixir_of_the_serpent: 2,
};

function taughtIn(professionId: string, ...tiers: Record<string, ReagentCounts>[]): RecipeDef[] {
  const taught = { stationType: craftStationTypes[professionId], acquisition: ['trainer'] as const };
  return tiers.flatMap((products, tier) =>
    Object.entries(products).map(([itemId, counts]) =>
      recipe(itemId, { professionId, ...TIERS[tier], ...taught }, counts, PORTIONS[itemId]),
    ),
  );
}

export const trainerRecipes: readonly RecipeDef[] = [
  ...taughtIn(
    'weaponcrafting',
    {
      copper_bearded_axe: { copper_ore: 4, ironbark_log: 2, smithing_flux: 1 },
      copper_flanged_mace: { copper_ore: 5, bone_fragments: 2, smithing_flux: 1 },
      ironbark_boar_spear: { ironbark_log: 4, copper_ore: 2, curved_tusk: 2, smithing_flux: 1 },
    },
    {
      ironedge_longsword: { iron_ore: 5, rough_hide: 1, smithing_flux: 2 },
      ironshod_maul: { iron_ore: 6, ashwood_log: 1, smithing_flux: 2 },
      whetted_iron_dirk: { iron_ore: 3, curved_tusk: 2, smithing_flux: 1 },
    },
    {
      thorium_warblade: { thorium_ore: 4, arcanite_bar: 1, smithing_flux: 2 },
      arcanite_war_axe: { thorium_ore: 3, arcanite_bar: 1, elderwood_log: 1, smithing_flux: 2 },
      elderwood_battle_staff: { elderwood_log: 3, thorium_ore: 2, smithing_flux: 1 },
    },
  ),
  ...taughtIn(
    'armorcrafting',
    {
      riveted_copper_girdle: { copper_ore: 4, rough_hide: 2, smithing_flux: 1 },
      coppermail_sabatons: { copper_ore: 5, rough_hide: 1, smithing_flux: 1 },
      coppermail_gauntlets: { copper_ore: 3, rough_hide: 1, smithing_flux: 1 },
    },
    {
      ironlink_hauberk: { iron_ore: 6, rough_hide: 2, smithing_flux: 2 },
      ironlink_legguards: { iron_ore: 5, rough_hide: 2, smithing_flux: 2 },
      ironlink_spaulders: { iron_ore: 4, rough_hide: 2, smithing_flux: 1 },
    },
    {
      thoriumscale_greathelm: { thorium_ore: 4, arcanite_bar: 1, rough_hide: 1, smithing_flux: 2 },
      thoriumscale_cuirass: { thorium_ore: 4, arcanite_bar: 1, iron_ore: 4, smithing_flux: 2 },
      thoriumscale_leggings: { thorium_ore: 5, arcanite_bar: 1, rough_hide: 2, smithing_flux: 2 },
    },
  ),
  ...taughtIn(
    'tailoring',
    {
      homespun_hood: { homespun_cloth: 4, linen_scrap: 1, spool_of_thread: 1 },
      homespun_mitts: { homespun_cloth: 3, spool_of_thread: 1 },
      silverthread_slippers: { linen_scrap: 2, spider_silk: 2, silverleaf_herb: 1, spool_of_thread: 1 },
    },
    {
      goldweave_robe: { homespun_cloth: 5, goldleaf_herb: 2, spool_of_thread: 2 },
      goldweave_leggings: { homespun_cloth: 4, goldleaf_herb: 2, spool_of_thread: 1 },
      silkspun_satchel: { spider_silk: 6, goldleaf_herb: 2, spool_of_thread: 3 },
    },
    {
      silkbinders_raiment: { pristine_silk: 1, sunpetal_herb: 2, spider_silk: 4, spool_of_thread: 2 },
      sunweave_mantle: { sunpetal_herb: 1, homespun_cloth: 4, spider_silk: 2, spool_of_thread: 2 },
      sunweave_treads: { sunpetal_herb: 2, homespun_cloth: 3, spider_silk: 2, spool_of_thread: 2 },
    },
  ),
  ...taughtIn(
    'leatherworking',
    {
      fenbridge_hide_leggings: { rough_hide: 4, tanning_agent: 1 },
      fenbridge_hide_boots: { rough_hide: 2, tanning_agent: 1 },
      fenbridge_hide_belt: { rough_hide: 2, wolf_fang: 1, tanning_agent: 1 },
    },
    {
      marshstalker_jerkin: { rough_hide: 5, sharp_claw: 2, tanning_agent: 2 },
      marshstalker_hood: { rough_hide: 3, homespun_cloth: 1, tanning_agent: 1 },
      marshstalker_spaulders: { rough_hide: 4, spool_of_thread: 1, tanning_agent: 1 },
    },
    {
      mirewarden_jerkin: { pristine_hide: 1, rough_hide: 6, thorium_ore: 1, tanning_agent: 2 },
      mirewarden_leggings: { rough_hide: 5, sharp_claw: 2, thorium_ore: 1, tanning_agent: 1 },
      mirewarden_treads: { pristine_claw: 1, sharp_claw: 2, rough_hide: 4, spider_silk: 2, thorium_ore: 1 },
    },
  ),
  ...taughtIn(
    'cooking',
    {
      pan_seared_perch: { raw_river_perch: 2, cooking_salt: 1 },
      hunters_game_skewer: { game_meat: 2, ironbark_log: 1, cooking_salt: 1 },
      herbed_marsh_pike: { raw_marsh_pike: 2, silverleaf_herb: 1, cooking_salt: 1 },
    },
    {
      ashwood_smoked_eel: { raw_bog_eel: 2, ashwood_log: 1, cooking_salt: 1 },
      goldleaf_game_stew: { game_meat: 3, goldleaf_herb: 1, cooking_salt: 1 },
      frostgill_chowder: { raw_frostgill_trout: 2, raw_mirror_trout: 2, goldleaf_herb: 1, cooking_salt: 1 },
    },
    {
      silvered_carp_supper: { raw_stonescale_carp: 3, sunpetal_herb: 1, cooking_salt: 1 },
      anglers_feast_platter: { raw_frostgill_trout: 2, raw_bog_eel: 2, sunpetal_herb: 1, cooking_salt: 2 },
      marlows_grand_roast: { prime_cut: 1, game_meat: 4, sunpetal_herb: 1, cooking_salt: 2 },
    },
  ),
  ...taughtIn(
    'alchemy',
    {
      silverleaf_healing_draught: { silverleaf_herb: 4, glass_vial: 1 },
      silverleaf_mana_draught: { silverleaf_herb: 3, spider_leg: 1, glass_vial: 1 },
      elixir_of_the_boar: { venom_gland: 1, silverleaf_herb: 2, glass_vial: 1 },
    },
    {
      goldleaf_healing_draught: { goldleaf_herb: 2, glass_vial: 1 },
      goldleaf_mana_draught: { goldleaf_herb: 2, spider_leg: 1, glass_vial: 1 },
      venomfire_elixir: { venom_gland: 3, goldleaf_herb: 1, glass_vial: 1 },
    },
    {
      sunpetal_healing_draught: { sunpetal_herb: 2, glass_vial: 1 },
      sunpetal_mana_draught: { sunpetal_herb: 3, glass_vial: 1 },
      elixir_of_the_serpent: { pristine_venom_gland: 1, venom_gland: 2, sunpetal_herb: 1, glass_vial: 1 },
    },
  ),
];
