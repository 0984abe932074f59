import { type RecipeTable, readRecipeRows } from './recipeRows';

/** Auras whose icon is a file as well. */
export const auraArtRecipes = readRecipeRows(`
  mob_aoe_slow                     frost/ice             boot
  mob_arcane_rot                   arcane/arcanePink     skull
  mob_bleed                        blood/blood           claw_slash
  mob_blind                        shadow/bone           eye
  mob_charge_stun                  steel/gold            boot
  mob_chill_on_hit                 frost/ice             snowflake
  mob_cinder                       fire/ember            flame
  mob_concuss                      earth/steel           mace
  mob_corrode                      nature/venom          droplet
  mob_cost_tax                     arcane/shadowPurple   coin
  mob_crit_vuln                    blood/gold            crosshair
  mob_demoralize                   shadow/bone           roar
  mob_disarm                       steel/leather         hand
  mob_enervate                     shadow/shadowPurple   fist
  mob_enfeeble                     shadow/venom          fist
  mob_ensnare                      nature/silverWhite    web
  mob_expose                       steel/blood           chestplate
  mob_frenzy_on_hit                fury/blood            fang
  mob_frostbite                    frost/ice             fang
  mob_heal_absorb                  shadow/leafGreen      heart
  mob_hex                          shadow/arcanePink     eye
  mob_lockout                      arcane/steel          sigil_rune
  mob_mortal_strike                blood/steel           sword
  mob_pack_frenzy                  fury/earthBrown       paw
  mob_plague                       nature/venom          skull
  mob_polymorph_hex                arcane/pink           sheep_head
  mob_rally                        fury/gold             bell
  mob_rampage                      fury/blood            axe
  mob_silence                      shadow/steel          bell
  mob_siphon_spirit                shadow/sky            droplet
  mob_slow_strike                  steel/earthBrown      boot
  mob_smolder                      fire/ember            meteor
  mob_soulrot                      shadow/venom          void_brute
  mob_spell_vuln                   arcane/arcanePink     crosshair
  mob_stack_poison                 nature/venom          potion
  mob_stagger_hit                  earth/earthBrown      mace
  mob_stoneskin                    earth/steel           shield
  mob_stun_on_hit                  fury/gold             fist
  mob_tongues                      shadow/shadowPurple   scroll
  mob_venom                        nature/venom          fang
  mob_vulnerability                blood/bone            crosshair
  mob_warcry                       fury/gold             roar
  mob_ward_allies                  holy/holyGold         shield
  mob_wither                       shadow/earthBrown     leaf

  affliction_doom                  shadow/shadowPurple   hourglass
  battle_trance                    fury/gold             eye
  bg_battle_rune                   fury/blood            sigil_rune
  bg_carried_flag                  treasure/gold         ascension_seal
  bg_carrier_vulnerability         blood/gold            ascension_seal
  bg_sprint_rune                   storm/sky             sigil_rune
  bg_ward_rune                     holy/holyGold         sigil_rune
  boneglass_cut                    blood/bone            dagger
  brood_burn_hatchling_burn        fire/gold             flame
  brood_burn_seared_scales         fire/blood            flame
  brood_counter_stun               fire/gold             wing
  brood_ward                       fire/gold             shield
  cauterize_fatigue                fire/bone             heart
  cauterizing                      fire/ember            heart
  cheater_mark                     junk/blood            skull
  convergence_cd                   storm/steel           hourglass
  convergence_mark                 storm/sky             crosshair
  deathbloom                       nature/shadowPurple   leaf
  destruction_ruin                 fire/shadowPurple     meteor
  elemental_convergence            storm/sky             ascension_seal
  elixir_buff_sta                  drink/venom           potion
  fear_incap                       shadow/bone           skull
  heating_up                       fire/ember            sunburst
  hunter_enduring_courser_burst    nature/leafGreen      boot
  hunter_enduring_courser_icd      nature/steel          hourglass
  hunter_pack_rally_haste          nature/gold           paw
  hunter_pack_rally_speed          nature/sky            paw
  hunter_pack_rally_spellhaste     nature/arcanePink     paw
  hunter_predators_pace            earth/earthBrown      claw_slash
  hunter_predators_pace_icd        earth/steel           hourglass
  icicles                          frost/ice             dagger
  lifebloom                        nature/leafGreen      heart
  marrowpoint_rend                 blood/bone            claw_slash
  moontide                         arcane/silverWhite    moon
  nhalia_cantor_shield             shadow/sky            shield
  nythraxis_deathless_stun         shadow/gold           skull
  nythraxis_dread_curse            shadow/venom          eye
  nythraxis_final_stand            fury/bone             void_brute
  nythraxis_gravebreaker           fury/steel            sword
  nythraxis_soul_rend              shadow/blood          claw_slash
  nythraxis_transition_pause       earth/bone            boot
  nythraxis_transition_stun        earth/gold            boot
  nythraxis_wardstone_calls        holy/gold             sunburst
  nythraxis_wardstone_lit          holy/holyGold         gem
  old_blood                        blood/blood           droplet
  resurrection_sickness            shadow/silverWhite    heart
  sated                            blood/earthBrown      meat
  set_bonesplinter                 junk/bone             bone
  set_clearcasting                 arcane/sky            gem
  set_fangrush                     fury/bone             fang
  set_gravemight                   shadow/bone           fist
  set_ragged_gash                  blood/steel           claw_slash
  set_soulblaze                    shadow/ember          flame
  set_warfare_ashen_step           fire/bone             boot
  set_warfare_emberward            fire/ember            shield
  set_warfare_thornguard           nature/leafGreen      shield
  set_warfare_unbroken_oath        steel/gold            shield
  shaman_ancestral_bulwark         earth/earthBrown      shield
  shaman_ancestral_bulwark_icd     earth/bone            hourglass
  shaman_gathering_winds           storm/sky             wing
  shaman_gathering_winds_icd       storm/bone            hourglass
  shaman_mending_current           drink/sky             heart
  shaman_pyrebrand_mastery         fire/gold              lightning
  shaman_stonebound_armor          earth/steel           chestplate
  shaman_stonebound_dr             earth/gold            shield
  shaman_stonebound_stamina        earth/blood           heart
  shaman_stonebound_unleash_guard  earth/steel           gauntlet
  shaman_stonebound_ward_smooth    earth/leafGreen       shield
  shaman_stormcast                 storm/sky             lightning
  shaman_stormcast_cheap           storm/gold            lightning
  shaman_thunder_charges           storm/silverWhite     lightning
  shaman_warspirit_cadence         storm/blood           axe
  shaman_wayfarer_grace            storm/leafGreen       boot
  shaman_wayfarer_grace_icd        storm/leafGreen       hourglass
  soul_fragments                   shadow/shadowPurple   gem
  stomp_stun                       earth/earthBrown      boot
  thronebane_arc_slow              storm/steel           boot
  unstuck_sickness                 junk/steel            boot
  verdance                         nature/leafGreen      leaf
  voidsong_echo                    shadow/arcanePink     bell
  water_jet                        drink/sky             bolt
  water_jet_slow                   drink/sky             boot
  winters_chill                    frost/silverWhite     snowflake
  wlk_forbidden_reflection         shadow/arcanePink     void_brute
  wlk_forbidden_reflection_lock    shadow/steel          hourglass
  wlk_leaden_hex_root              shadow/steel          tendrils
  wlk_leaden_hex_root_lock         shadow/bone           hourglass
  wlk_leaden_hex_slow              shadow/steel          boot

  bad_air                          junk/venom            flame+skull:bone
  pow_berserker                    fury/steel            axe@pair                                glow
  pow_colossus                     earth/gold            fist                                    glow
  pow_moon_boots                   shadow/silverWhite    boot+moon
  pow_speed_demon                  fire/gold             imp_head+lightning
`);

/** What talents and the classes' own rules leave behind. */
const classAuraRecipes = readRecipeRows(`
  on_kill_speed                  earth/gold            boot
  mob_terrify                    shadow/ember          skull

  pal_steady_hands               holy/steel            gauntlet
  paladin_divine_steed           holy/silverWhite      boot
  paladin_perpetual_sun          storm/holyGold        sunburst
  paladin_solar_reprisal         fire/holyGold         shield
  recurring_grace                holy/pink             shield
  veilbound_mark                 shadow/holyGold       crosshair

  hunter_chain_mark              fire/steel            crosshair
  hunter_chain_reaction          fire/steel            gear
  hunter_crippling_pursuit       earth/steel           hourglass
  hunter_crippling_root          earth/steel           tendrils
  hunter_efficient_rhythm        earth/gold            bell
  hunter_efficient_rhythm_ready  treasure/silverWhite  arrow
  hunter_fang_chorus             nature/bone           fang@pair
  hunter_ferocity                fury/bone             claw_slash
  hunter_frenzy                  blood/ember           roar
  hunter_guise_courser           treasure/earthBrown   boot
  hunter_guise_harrier           storm/leather         wing
  hunter_guise_marten            nature/gold           paw
  hunter_guise_mastery_icd       nature/bone           hourglass
  hunter_overdraw                fury/gold             bow
  hunter_shared_recovery         nature/pink           heart
  hunter_unleash_ready           fire/gold             paw
  shrapnel_wound                 blood/steel           gear

  gloam                          shadow/silverWhite    moon
  redline                        fury/blood            lightning
  rog_cheap_trick                treasure/steel        coin
  rog_dusk_economy               shadow/gold           coin
  rog_knifes_dividend            treasure/steel        dagger
  rogue_dusk_economy             shadow/gold           coin
  rogue_shadow_veil              cloth/shadowPurple    void_brute
  rogue_veiled_edge              shadow/silverWhite    dagger
  venom_ritual                   shadow/venom          fang

  pri_gloam_siphon               shadow/arcanePink     droplet
  pri_measured_faith             storm/holyGold        hourglass
  pri_mercy_deferred             holy/sky              heart
  pri_resolve_unbroken           steel/holyGold        cross
  pri_warding_refrain            holy/sky              bell
  priest_doctrine                holy/silverWhite      scroll
  priest_effigy                  shadow/bone           needle
  priest_gloomtithe              shadow/shadowPurple   coin
  priest_incarnate_spirit        holy/silverWhite      wing
  priest_living_covenant         nature/holyGold       sigil_rune
  priest_processional_grace      holy/sky              boot
  priest_sheltering_step         storm/holyGold        shield
  priest_veil_unbound            shadow/silverWhite    wing

  sha_storm_recall               storm/sky             hourglass
  sha_ward_cycle                 storm/sky             shield
  sha_warded_elements            storm/ember           shield
  shaman_echoing_elements        storm/ember           ascension_seal
  shaman_flow_state              drink/silverWhite     droplet
  shaman_galeheart_unleash       storm/silverWhite     axe
  shaman_living_weapon           nature/sky            mace
  shaman_primal_exaltation       holy/earthBrown       ascension_seal
  shaman_primal_mastery          fire/sky              ascension_seal
  shaman_stoneward               earth/bone            shield
  shaman_stormsurge              shadow/silverWhite    lightning
  shaman_unleash_weapon          fury/sky              axe
  shaman_ward_cycle_icd          storm/gold            hourglass

  ignite                         blood/ember           flame
  mag_glassward_reflex           arcane/ice            shield

  demonic_sentence               shadow/ember          scroll
  lich_form                      frost/bone            skull
  pyre_guardian                  fire/ember            void_brute+flame:gold
  pyrebrand_power                fire/gold             sigil_rune
  wlk_blacktide                  shadow/shadowPurple   droplet
  wlk_blood_credit               blood/gold            coin
  wlk_grave_rhythm               shadow/bone           bell
  wlk_hexstorm                   shadow/venom          lightning
  wlk_shadow_credit              shadow/silverWhite    coin

  dru_bear_blood_mending         blood/leafGreen       paw
  dru_blooddrunk                 fury/blood            droplet
  dru_highmoon_tithe             storm/gold            moon
  dru_oakhide_reflex             nature/earthBrown     shield
  dru_quickening                 nature/gold           lightning
  dru_seedspread                 earth/leafGreen       leaf
  loping_stride                  nature/bone           boot
  natures_fury                   fury/leafGreen        leaf
`);

/** Only auras that need a picture of their own: all others borrow that of their ability. */
export const auraIconRecipes: RecipeTable = new Map([...auraArtRecipes, ...classAuraRecipes]);
