// Every recipe of the world, in the order in which the windows list them.
import { craftStationTypes } from './crafts';
import { type RecipeDef, type RecipeTerms, recipe } from './recipe';
import { trainerRecipes } from './trainerRecipes';

/**
 * Spread into a row's terms, this makes the recipe one that a trainer teaches; rows without it are
 * known to everybody. The `as const` keeps 'trainer' a literal, since a widened string[] would not
 * fit `RecipeTerms`.
 */
const TAUGHT = { acquisition: ['trainer'] } as const;

/**
 * Names no station and no trainer. The one number serves as both the budget and the level, so the
 * two can't drift apart in these rows.
 */
function starter(professionId: string, level: number): RecipeTerms {
  return { professionId, skillReq: 0, itemLevelBudget: level, level };
}

/**
 * The level stays 20 whatever the skill or budget, and the station follows from the craft.
 * `TAUGHT` is not part of the result: a row that a trainer should teach has to spread it in, as
 * the fishing rods do.
 */
function atStation(professionId: string, skillReq: number, itemLevelBudget: number): RecipeTerms {
  return { professionId, skillReq, itemLevelBudget, level: 20, stationType: craftStationTypes[professionId] };
}

/**
 * The craft that makes the piece is given apart from the pair that is asked for. `pairIdOf` takes
 * the pair in either order, but the two must be neighbours on the ring: otherwise it returns null,
 * and `checkAttunement` answers 'wrong_pair' to every crafter who has a pair.
 */
function ofPair(professionId: string, itemLevelBudget: number, craftA: string, craftB: string): RecipeTerms {
  // Tier 1 begins at skill 25, as `craftTier` divides by 25 and rounds down; 24 in either craft is
  // still tier 0.
  const comboRequirement = { craftA, craftB, minTier: 1 };
  return { professionId, skillReq: 25, itemLevelBudget, level: 15, ...TAUGHT, comboRequirement };
}

// biome-ignore format: a table
const starterRecipes = [
  recipe('eastbrook_arming_sword', starter('weaponcrafting', 10), { wolf_fang: 2, bone_fragments: 4, smithing_flux: 6 }),
  recipe('eastbrook_chain_vest', starter('armorcrafting', 10), { copper_ore: 4, smithing_flux: 9 }),
  recipe('eastbrook_wool_trousers', starter('tailoring', 8), { homespun_cloth: 3, spool_of_thread: 9 }),
  recipe('tanned_leather_jerkin', starter('leatherworking', 9), { rough_hide: 4, spider_leg: 2, spool_of_thread: 5 }),
  recipe('tough_jerky', starter('cooking', 1), { spider_leg: 1 }),
  recipe('minor_healing_potion', starter('alchemy', 1), { linen_scrap: 1, spider_leg: 1, silverleaf_herb: 2 }),
  recipe('eastbrook_ritual_vestments', starter('tailoring', 9), { linen_scrap: 3, spider_leg: 1, homespun_cloth: 3, spool_of_thread: 5 }),
  recipe('eastbrook_druids_hide', starter('leatherworking', 9), { rough_hide: 5, spider_leg: 2, spool_of_thread: 5 }),
  recipe('eastbrook_warded_leggings', starter('armorcrafting', 10), { bone_fragments: 3, copper_ore: 4, smithing_flux: 4 }),
];

/**
 * `recipe` spreads the terms into a new row each time, so several rows can share this one object.
 */
const RARE_TOOL = atStation('engineering', 75, 20);
const EPIC_TOOL = atStation('engineering', 150, 30);

/** Each tool is made from the one below it. */
const gatheringToolRecipes = [
  recipe('thorium_mining_pick', RARE_TOOL, { fine_iron_ore: 4, mithril_mining_pick: 1 }),
  recipe('arcanite_mining_pick', EPIC_TOOL, { arcanite_bar: 2, fine_thorium_ore: 2, thorium_mining_pick: 1 }),
  recipe('ashwood_axe', RARE_TOOL, { fine_ashwood_log: 4, ironbark_axe: 1 }),
  recipe('elderwood_axe', EPIC_TOOL, { fine_elderwood_log: 2, ashwood_axe: 1 }),
  recipe('goldleaf_sickle', RARE_TOOL, { fine_goldleaf_herb: 4, silverleaf_sickle: 1 }),
  recipe('sunpetal_sickle', EPIC_TOOL, { fine_sunpetal_herb: 2, goldleaf_sickle: 1 }),
];

/**
 * A chain like the tools, with the first rod used up in making the second, but these have to be
 * learned from a trainer.
 */
const fishingRodRecipes = [
  recipe('stormreel_fishing_rod', { ...RARE_TOOL, ...TAUGHT }, { glimmerfin_koi: 4, silverstream_fishing_rod: 1 }),
  recipe(
    'tidewrought_fishing_rod',
    { ...atStation('engineering', 125, 30), ...TAUGHT },
    { glimmerfin_koi: 2, raw_stonescale_carp: 8, stormreel_fishing_rod: 1 },
  ),
];

/**
 * Both charms cost the same, so one set of terms and reagents is mapped over the two product ids.
 */
const toolEffectRecipes = ['gatherers_cache', 'artisans_eye'].map((charm) =>
  recipe(
    charm,
    { ...atStation('enchanting', 25, 15), ...TAUGHT },
    { arcane_shard: 5, arcane_essence: 4, arcane_dust: 6 },
  ),
);

// biome-ignore format: a table
const stationSpecialtyRecipes = [
  recipe('wardweave_cowl', atStation('tailoring', 75, 20), { sunpetal_herb: 2, goldleaf_herb: 2, pristine_silk: 2, spider_silk: 4, spool_of_thread: 2 }),
  recipe('duskhide_wraps', atStation('leatherworking', 75, 20), { thorium_ore: 6, pristine_hide: 3, rough_hide: 2, tanning_agent: 1 }),
  recipe('sootscale_mantle', atStation('armorcrafting', 75, 20), { thorium_ore: 7, smithing_flux: 5 }),
];

/** Their products also drop, so the recipes have names of their own. */
// biome-ignore format: a table
export const comboRecipes: readonly RecipeDef[] = Object.entries({
  recipe_ironbound_warplate_helm: recipe('boundstone_helm', ofPair('armorcrafting', 20, 'armorcrafting', 'weaponcrafting'),
    { arcanite_bar: 1, thorium_ore: 5, wolf_fang: 4, smithing_flux: 2 }),
  recipe_forgeguard_bulwark_gauntlets: recipe('gravewyrm_gauntlets', ofPair('weaponcrafting', 18, 'armorcrafting', 'weaponcrafting'),
    { thorium_ore: 6, iron_ore: 3, smithing_flux: 2 }),
  recipe_volatile_flux_elixir: recipe('elixir_of_the_bear', ofPair('alchemy', 16, 'alchemy', 'engineering'),
    { linen_scrap: 2, spider_leg: 2, venom_gland: 2, glass_vial: 1 }),
}).map(([id, row]) => ({ ...row, id }));

/**
 * The order matters to the lookups below as well: they return the first match, so a later row with
 * the same id or product would not be found.
 */
export const recipeIndex: readonly RecipeDef[] = [
  ...starterRecipes,
  ...gatheringToolRecipes,
  ...fishingRodRecipes,
  ...toolEffectRecipes,
  ...stationSpecialtyRecipes,
  ...comboRecipes,
  ...trainerRecipes,
];

/**
 * The id can't be derived from the product for the combo recipes: 'recipe_boundstone_helm' gives
 * undefined here, while 'recipe_ironbound_warplate_helm' finds the helm.
 */
export function recipeById(id: string): RecipeDef | undefined {
  return recipeIndex.find((row) => row.id === id);
}

/**
 * Relies on each product having a single recipe, which the tests check by counting distinct
 * products.
 */
export function recipeForItem(itemId: string): RecipeDef | undefined {
  return recipeIndex.find((row) => row.resultItemId === itemId);
}
