/**
 * Icon recipes held as one text table, one icon per row, with runs of spaces between the fields.
 * The fields are an id, a pair of names joined by a slash, a glyph expression and optional effect
 * words. In the expression, plus signs join up to three glyphs, and a glyph may carry a name after
 * a colon, a bracketed number list and a placement after an at sign. Numbers count by position, so
 * a skipped one keeps its comma: in gem(,,0.9,0.6) the first two are blank. Expressions contain no
 * spaces, since a space ends the field. Blank lines part the groups.
 */
export const thornpeakRows = `
  highwatch_summons              parchment/leather      scroll+shield:sky
  ridge_stalker_pelt             parchment/steel        pelt+paw:silverWhite
  glowing_wax                    parchment/ember        candle                               glow drips
  ogre_war_totem                 parchment/blood        staff+skull:bone(8,-14,0.6)
  storm_core                     storm/sky              gem+lightning:gold@inside            glow arcs
  kazzix_heartshard              frost/ice              heart+gem:silverWhite                glow
  wyrmcult_orders                fire/bone              scroll+flame:ember                   crack
  ritual_phylactery              shadow/arcanePink      potion+skull:bone                    glow
  vanguard_bone                  parchment/bone         bone+shield:sky
  gravewyrm_sigil                blood/ember            sigil_rune+fang:bone                 glow
  blessed_embers                 holy/ember             flame@heap                           sparkle
  sanctum_key_shard              parchment/gold         gem(,,0.9,0.6)+sigil_rune:ember      crack
  runed_bone_shard               shadow/bone            bone+sigil_rune:sky                  glow
  grave_sir_aldren               earth/steel            cross+sword:silverWhite
  grave_high_priest_malric       earth/steel            cross+candle:gold
  grave_captain_voss             earth/steel            cross+dagger:silverWhite
  ancient_crypt_door             shadow/steel           crate+skull:bone@inside
  captains_crest                 parchment/steel        moon(,,,1.57)+sword:silverWhite
  priests_sigil                  parchment/steel        moon(,,,-1.57)+candle:gold
  royal_seal                     parchment/blood        scroll+dagger:steel
  crypt_keystone                 shadow/steel           coin+sigil_rune:sky@inside           glow
  crypt_ritual_circle            shadow/sky             ascension_seal                       glow
  kings_signet                   shadow/gold            coin+skull:bone@inside               glow

  reins_shadowjump_toad          shadow/leather         belt+eye:gold
  reins_stormfeather_griffin     frost/leather          belt+wing:gold
  reins_thunderstrut_gobbler     treasure/leather       belt+wing:blood                      glow sparkle
  trail_hardtack                 frost/bone             bread                                crack
  meltwater_flask                frost/steel            waterskin
  roast_mountain_goat            frost/ember            meat+flame
  glacier_melt                   frost/ice              waterskin+snowflake:silverWhite
  old_cragmaws_pelt              frost/earthBrown       pelt+claw_slash:silverWhite          sparkle
  emberwing_cinderscale          fire/ember             droplet(,,,3.14)                     glow
  ogre_toe_ring                  junk/gold              coin+boot:leather
  cracked_ogre_tusk              junk/bone              fang(,,1.1,3.14)                     crack
  inert_storm_shard              junk/steel             gem(,,,0.5)                          crack
  frayed_prayer_beads            junk/blood             coin@heap
  cracked_wyrm_scale             junk/shadowPurple      droplet(,,,3.14)                     crack

  highwatch_warblade             frost/steel            sword
  highwatch_greatsword           frost/steel            sword(,,1.1)+shield:sky
  highwatch_wallshield           frost/steel            shield
  craghorn_staff                 frost/bone             staff
  icevein_dirk                   frost/ice              dagger
  boneglass_shiv                 blood/bone             dagger+gem:ice                       glow drips
  ironvein_pickblade             earth/steel            dagger+pickaxe
  ironvein_lantern_staff         earth/steel            staff+candle:gold
  drogmars_skullcleaver          fury/steel             axe+skull:bone                       glow
  ogre_bonecharm_staff           fury/earthBrown        staff+bone:bone                      glow
  gutripper_shiv                 fury/bone              dagger+meat:blood                    glow
  brutoks_maul                   fury/earthBrown        mace+skull:bone                      glow crack
  crag_warden_cudgel             frost/steel            mace+shield:sky                      glow
  skullsplitter_dirk             fury/steel             dagger+bone:bone                     glow
  zealotsbane_blade              blood/silverWhite      sword+cross:holyGold
  emberwood_staff                fire/earthBrown        staff+lightning:gold
  cultist_flayer                 blood/steel            dagger+sigil_rune:ember
  emberfang_warblade             fire/ember             sword+fang:bone                      glow
  staff_of_velkhar               shadow/arcanePink      staff+skull:bone                     glow
  cragthorn_greatstaff           frost/earthBrown       staff(,,1.1)+paw:leafGreen           glow
  gravewyrm_thornmaul            shadow/leafGreen       mace(,,1.1)+tendrils                 glow
  staff_of_the_gravewyrm         shadow/bone            staff+wing:venom                     glow sparkle
  fang_of_korzul                 shadow/bone            dagger+wing:venom                    glow sparkle
  wyrmfang_greatblade            shadow/bone            sword(,,1.1)+wing:venom              glow sparkle
  nightfangs_greatstaff          shadow/shadowPurple    staff(,,1.1)+paw:silverWhite         glow sparkle
  bonewrought_greatsword         blood/bone             sword(,,1.1)+bone                    glow sparkle
  direfang_greatblade            nature/silverWhite     sword(,,1.1)+fang:blood              glow sparkle
  maul_of_the_scourged_wilds     nature/bone            mace(,,1.1)+skull:venom              glow sparkle
  deathless_heartwood            treasure/leafGreen     sunburst:holyGold@behind+staff+heart:blood  glow sparkle
  kingsbane_last_oath            treasure/silverWhite   sunburst:holyGold@behind+sword+lightning:sky  glow arcs
  bonewrought_bulwark            blood/bone             shield+bone                          glow sparkle
  wraithfire_orb                 shadow/ice             coin+flame:sky@inside                glow sparkle
  cragmaw_huntquiver             frost/steel            arrow@pair+paw:earthBrown            glow
  gravewyrm_bone_quiver          shadow/bone            arrow@pair+bone                      glow
  direfang_quiver                nature/silverWhite     arrow@pair+fang:blood                glow sparkle

  highwatch_breastplate          frost/steel            chestplate
  peakwool_robe                  frost/cloth            robe
  stalkerhide_jerkin             frost/leather          jerkin
  skullsmasher_warbelt           fury/steel             chestplate+belt:leather
  boneplate_vest                 storm/bone             chestplate+shield:sky
  revenant_silk_robe             storm/sky              robe+bone:bone
  nightwalk_jerkin               storm/earthBrown       jerkin+moon:silverWhite
  boneguard_breastplate          shadow/bone            chestplate+bone                      glow
  shadowmeld_tunic               shadow/shadowPurple    tunic+moon:ice                       glow
  gravewyrm_scale_hauberk        shadow/steel           hauberk+wing:venom                   glow
  wyrmcult_grand_robe            fire/blood             robe+sigil_rune:gold                 glow
  wyrmscale_jerkin               shadow/venom           jerkin+wing:bone                     glow
  moonbark_vestments             nature/silverWhite     robe+leaf:leafGreen                  glow
  stormvotive_hauberk            fire/steel             hauberk+candle:gold                  glow
  vestments_of_the_waking_grove  nature/leafGreen       robe+sunburst:holyGold               glow sparkle
  windguard_leggings             frost/leather          trousers
  stormshard_leggings            storm/ice              trousers+gem:sky
  emberwing_legguards            fire/steel             trousers+wing:ember                  glow
  korgaths_chainwraps            fury/steel             trousers+belt                        glow
  thunderward_legguards          storm/steel            trousers+lightning:gold              glow
  thornpeak_wildwraps            nature/leather         trousers+snowflake:ice               glow
  wildgrowth_leggings            nature/leafGreen       trousers+sunburst:holyGold           glow sparkle
  cragwalker_boots               frost/leather          boot
  ridgestalker_treads            frost/cloth            boot+pelt:silverWhite
  cragmaw_prowlboots             frost/earthBrown       boot+paw:silverWhite                 glow
  drogmar_warboots               fury/steel             boot+skull:bone
  marrowlord_boneboots           storm/bone             boot+bone
  gravewyrm_stalkers_treads      shadow/venom           boot+wing:bone                       glow
  gravewyrm_sabatons             shadow/steel           boot+wing:venom                      glow
  wyrmcult_soulsteps             fire/blood             boot+sigil_rune:gold                 glow
  revenantstep_treads            earth/leather          boot+cross:bone
  verdant_walkers                nature/leafGreen       boot+sunburst:holyGold               glow sparkle
  cragmaw_huntcord               frost/earthBrown       belt+claw_slash:silverWhite          glow
  wildgrove_cinch                nature/earthBrown      belt+tendrils:leafGreen
  cragprowl_belt                 earth/leather          belt+bell:gold
  cragward_pauldrons             frost/steel            pauldron+gem:bone
  shardsong_mantle               fire/blood             pauldron+bell:gold                   glow
  cryptbloom_shoulderguards      shadow/leather         pauldron+ascension_seal:silverWhite  glow
  peaksong_helm                  frost/steel            helm+wing:silverWhite                glow
  stormroot_cowl                 storm/earthBrown       void_brute+tendrils:leafGreen        glow
  stormchant_gauntlets           earth/steel            gauntlet+flame:ember                 glow
  shardfang_grips                frost/leather          gauntlet+snowflake:ice               glow
  wyrmcult_spellgrips            fire/blood             hand+potion:arcanePink               glow
  grovewardens_grips             nature/leafGreen       gauntlet+sunburst:holyGold           glow sparkle

  deathlord_warplate             earth/steel            chestplate+skull:venom               glow sparkle
  deathlord_legguards            earth/steel            trousers+skull:venom                 glow sparkle
  deathlord_sabatons             earth/steel            boot+skull:venom                     glow sparkle
  deathlords_dread_visage        earth/steel            helm+skull:venom                     glow sparkle
  necromancers_starshroud        arcane/shadowPurple    robe+droplet:silverWhite             glow sparkle
  necromancers_soulsteps         arcane/shadowPurple    boot+droplet:silverWhite             glow sparkle
  necromancers_legwraps          arcane/shadowPurple    trousers+droplet:silverWhite         glow sparkle
  necromancers_soulspire_mantle  arcane/shadowPurple    pauldron+droplet:silverWhite         glow sparkle
  wyrmshadow_harness             shadow/leather         jerkin+fang:ice                      glow sparkle
  wyrmshadow_treads              shadow/leather         boot+fang:ice                        glow sparkle
  wyrmshadow_legguards           shadow/leather         trousers+fang:ice                    glow sparkle
  wyrmshadow_talongrips          shadow/leather         gauntlet+fang:ice                    glow sparkle
  crownforged_gauntlets          blood/bone             gauntlet+bone                        glow sparkle
  crownforged_girdle             blood/bone             belt+bone                            glow sparkle
  crownforged_dreadhelm          blood/bone             helm+bone                            glow sparkle
  crownforged_warspaulders       blood/bone             pauldron+bone                        glow sparkle
  nighttalon_grips               nature/earthBrown      gauntlet+fang:blood                  glow sparkle
  nighttalon_waistband           nature/earthBrown      belt+fang:blood                      glow sparkle
  nighttalon_crown               nature/earthBrown      helm+fang:blood                      glow sparkle
  nighttalon_shoulderguards      nature/earthBrown      pauldron+fang:blood                  glow sparkle
  soulflame_gloves               shadow/ice             hand+flame:sky                       glow sparkle
  soulflame_cord                 shadow/ice             belt+flame:sky                       glow sparkle
  soulflame_cowl                 shadow/ice             void_brute+flame:sky                 glow sparkle
  soulflame_mantle               shadow/ice             pauldron+flame:sky                   glow sparkle
  stormcallers_handguards        storm/sky              gauntlet+lightning:gold              glow arcs
  stormcallers_waistguard        storm/sky              belt+lightning:gold                  glow arcs
  stormcallers_crown             storm/sky              helm+lightning:gold                  glow arcs
  stormcallers_spaulders         storm/sky              pauldron+lightning:gold              glow arcs
`;
