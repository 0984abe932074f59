import { type RecipeTable, readRecipeRows } from './recipeRows';
import { druidRows, mageRows, priestRows, shamanRows, warlockRows } from './rows/casters';
import { hunterRows, paladinRows, rogueRows, warriorRows } from './rows/fighters';

const commonRows = `
  attack                    steel/steel           sword                                   motion
  emberkin_felbolt          fire/venom            bolt+imp_head:ember
  gloomshade_abyssal_chain  shadow/steel          belt+void_brute:shadowPurple

  sport_kick                nature/steel          boot+boarball@bottomRight
  sport_boot                nature/gold           boot+boarball@topRight                  motion
  sport_hoof                fury/steel            boot+boarball@bottomRight               motion
  sport_punt                frost/steel           gauntlet+boarball@topRight              motion
  sport_shoot               fury/gold             boarball                                motion
  sport_pass                nature/leafGreen      boarball                                arcs
  sport_feint               storm/steel           boot                                    motion
  sport_dive                frost/gold            gauntlet+boarball@topRight
  sport_shoulder            blood/steel           shield                                  crack
  sport_second_wind         storm/gold            boot                                    arcs

  auto_shot                 steel/steel           crossbow
  pet_attack                fury/steel            claw_slash
  pet_growl                 fury/gold             roar
  pet_water_jet             frost/ice             bolt+snowflake@over                     drips
  pet_feed                  food/ember            meat
  pet_mend                  nature/leafGreen      heart
  pet_passive               parchment/sky         moon
  pet_defensive             steel/steel           shield
  pet_aggressive            blood/blood           fang
`;

/** These are files as well. */
export const warlockTalentRecipes = readRecipeRows(`
  wlk_r5_bane                 shadow/venom          skull
  wlk_r5_improved_corruption  shadow/venom          droplet
  wlk_r5_improved_immolate    fire/ember            flame
  wlk_r8_voidfeast            shadow/shadowPurple   void_brute
  wlk_r8_howl_of_terror       shadow/bone           roar
  wlk_r8_curse_of_exhaustion  shadow/earthBrown     boot
  wlk_r11_improved_life_tap   blood/sky             droplet
  wlk_r11_fel_concentration   shadow/venom          eye
  wlk_r11_demon_armor         shadow/steel          chestplate
  wlk_r14_amplify_curse       shadow/arcanePink     sigil_rune
  wlk_r14_ruin                fire/blood            meteor
  wlk_r14_shadow_mastery      shadow/shadowPurple   moon
  wlk_r17_death_coil          shadow/leafGreen      skull
  wlk_r17_improved_fear       shadow/silverWhite    skull
  wlk_r17_demonic_resilience  fire/steel            shield
  wlk_r20_chaos_bolt          fire/venom            bolt
  wlk_r20_grimoire_of_haste   shadow/gold           scroll
  wlk_r20_curse_mastery       shadow/gold           eye
`);

/** Abilities, talents and pet commands. Neighbours on a bar differ in glyph or ground, never only in shade. */
export const abilityIconRecipes: RecipeTable = new Map([
  ...readRecipeRows(
    commonRows,
    druidRows,
    hunterRows,
    mageRows,
    paladinRows,
    priestRows,
    rogueRows,
    shamanRows,
    warlockRows,
    warriorRows,
  ),
  ...warlockTalentRecipes,
]);
