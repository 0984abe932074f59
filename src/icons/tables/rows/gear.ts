/**
 * Holds icon recipes for weapons and a few off-hand items as one block of text, one item to a
 * line. A row runs from left to right: an item id, two names joined by a slash, an expression
 * naming the shapes to draw, and sometimes a closing effect word such as glow. The constant does
 * no work of its own; it is plain data that has to be split into rows and fields before use. The
 * second constant uses the same layout for worn armour, so a change to the row grammar affects
 * both.
 */
export const weaponRows = `
  worn_sword              steel/steel           sword                                   crack
  gnarled_staff           steel/earthBrown      staff
  rusty_dagger            junk/leather          dagger
  training_mace           steel/earthBrown      mace
  rusty_hatchet           steel/leather         axe
  redbrook_blade          steel/steel           sword+sunburst@topLeft                  glow
  apprentice_staff        steel/sky             staff
  keen_dirk               steel/silverWhite     dagger                                  sparkle
  bristleback_maul        fury/steel            mace
  gorraks_cruel_chopper   blood/steel           axe
  tunnelkings_spade       earth/gold            axe
  moggers_copper_cudgel   steel/ember           mace                                    glow
  moggers_shiv            blood/steel           dagger                                  glow
  valeborn_spellblade     arcane/sky            sword                                   glow
  eastbrook_arming_sword  storm/steel           sword
  eastbrook_greatsword    earth/steel           sword(,,1.1)
  bronzework_mace         food/gold             mace
  vale_carving_knife      wood/steel            dagger
  hickory_shortstaff      cloth/leather         staff
  gravecaller_blade       shadow/steel          sword                                   glow
  widowfang_dirk          shadow/venom          dagger                                  glow
  gravecaller_staff       shadow/venom          staff                                   glow
  verlans_oathblade       holy/steel            sword                                   glow
  hollow_vigil_staff      storm/holyGold        staff                                   glow
  gravewardens_shiv       junk/bone             dagger                                  glow
  maldrecs_soulbinder     shadow/arcanePink     sword                                   glow
  briarroot_staff         nature/leafGreen      staff
  gorraks_cleaver         fury/steel            axe
  crossroads_saber        treasure/steel        sword
  tradesman_hatchet       wood/steel            axe
  drovers_staff           drink/gold            staff
  caravan_warden_dirk     storm/gold            dagger
  copper_bearded_axe      steel/ember           axe
  copper_flanged_mace     storm/ember           mace
  ironbark_boar_spear     nature/steel          arrow
  ironedge_longsword      junk/steel            sword
  ironshod_maul           storm/steel           mace
  whetted_iron_dirk       storm/steel           dagger
  thorium_warblade        frost/silverWhite     sword                                   glow
  arcanite_war_axe        arcane/silverWhite    axe                                     glow
  elderwood_battle_staff  nature/gold           staff                                   glow
  eastbrook_buckler       steel/earthBrown      shield
  valefire_lantern        shadow/ember          candle                                  glow
  moggers_hide_quiver     leather/steel         arrow@pair+pelt:earthBrown
`;

/**
 * Seven groups separated by blank lines, in the order chest, feet, head, waist, hands, legs,
 * shoulders. The blank lines are part of the string, as are the line breaks just after the opening
 * backtick and just before the closing one. Splitting on line breaks therefore yields empty
 * entries at both ends and between groups, and these have to be skipped rather than read as items.
 */
export const armorRows = `
  recruit_tunic               storm/leather         tunic
  footpad_jerkin              junk/earthBrown       jerkin
  apprentice_robe             cloth/sky             robe
  woven_robe                  nature/cloth          robe+needle:steel
  shadow_jerkin               shadow/earthBrown     jerkin+moon:silverWhite
  eastbrook_chain_vest        storm/steel           hauberk
  valespun_robe               cloth/bone            robe
  tanned_leather_jerkin       nature/leather        jerkin
  eastbrook_ritual_vestments  arcane/silverWhite    robe+sigil_rune:gold
  eastbrook_druids_hide       nature/earthBrown     jerkin+paw:gold
  militia_vest                fury/steel            chestplate+shield
  hollowbone_hauberk          junk/steel            hauberk+bone:bone                       glow
  gravewoven_raiment          shadow/cloth          robe+skull:bone                         glow
  cryptstalker_jerkin         shadow/leather        jerkin+dagger:steel                     glow
  mosshide_vest               earth/leafGreen       jerkin
  bramblehide_jerkin          nature/earthBrown     jerkin+tendrils:leafGreen
  outrider_brigandine         earth/steel           jerkin+boot:leather
  caravan_quilted_vest        parchment/blood       tunic
  wanderers_chestguard        drink/leather         jerkin+wing:silverWhite
  ironlink_hauberk            junk/steel            hauberk+gear
  thoriumscale_cuirass        frost/silverWhite     chestplate+gem:sky                      glow
  goldweave_robe              cloth/gold            robe                                    sparkle
  silkbinders_raiment         arcane/pink           robe+web:silverWhite                    glow
  marshstalker_jerkin         drink/earthBrown      jerkin+leaf:leafGreen
  mirewarden_jerkin           nature/leather        jerkin+shield:leafGreen                 glow

  greyjaw_hide_boots          storm/leather         boot+paw:silverWhite
  hobnail_boots               earth/steel           boot
  oiled_boots                 junk/leather          boot+droplet:gold
  sableweb_slippers           shadow/cloth          boot+web:silverWhite
  moggers_stomper_boots       fury/earthBrown       boot                                    crack
  marrowtread_boots           junk/steel            boot+bone:bone                          glow
  sextons_slippers            cloth/silverWhite     boot+candle                             glow
  gravewalker_softboots       shadow/leather        boot+moon:silverWhite                   glow
  gravepath_treads            nature/earthBrown     boot+skull:bone                         glow
  outrider_sabatons           storm/steel           boot+wing:silverWhite
  milepost_boots              nature/leather        boot
  coppermail_sabatons         steel/ember           boot
  silverthread_slippers       cloth/silverWhite     boot
  sunweave_treads             cloth/holyGold        boot+sunburst                           glow
  fenbridge_hide_boots        drink/earthBrown      boot
  mirewarden_treads           nature/leather        boot+shield:leafGreen                   glow

  boundstone_helm             earth/steel           helm+gem:sky                            glow
  acolytes_circlet            cloth/gold            ascension_seal
  cryptbone_helm              junk/bone             helm
  wardweave_cowl              arcane/cloth          void_brute+sigil_rune:sky               glow
  monarch_crown_helm          arcane/gold           helm+gem:blood                          glow
  roadwardens_helm            storm/steel           helm
  wayfarers_hood              nature/leather        void_brute
  thoriumscale_greathelm      frost/silverWhite     helm+gem:sky                            glow
  homespun_hood               cloth/bone            void_brute
  marshstalker_hood           drink/earthBrown      void_brute+leaf:leafGreen

  boundstone_girdle           earth/steel           belt+gem:sky                            glow
  silk_sash                   cloth/pink            belt
  mistveil_cord               storm/silverWhite     belt
  votive_chain_belt           holy/steel            belt+candle
  sturdy_belt                 steel/leather         belt
  sableweb_cord               shadow/cloth          belt+web:silverWhite
  riveted_copper_girdle       steel/ember           belt
  fenbridge_hide_belt         drink/earthBrown      belt

  gravewyrm_gauntlets         shadow/steel          gauntlet+fang:bone                      glow
  mistveil_grips              storm/silverWhite     hand
  duskhide_wraps              shadow/leather        fist                                    glow
  thornling_grips             nature/leather        gauntlet+tendrils:leafGreen
  acolyte_chain_grips         holy/steel            gauntlet
  roughspun_gloves            cloth/leather         hand
  mossy_handwraps             earth/leafGreen       fist
  coppermail_gauntlets        steel/ember           gauntlet
  homespun_mitts              cloth/bone            fist

  eastbrook_wool_trousers     cloth/bone            trousers
  eastbrook_warded_leggings   storm/steel           trousers+sigil_rune:sky
  trail_leggings              nature/leather        trousers
  quilted_trousers            parchment/sky         trousers
  greyjaw_pelt_cloak          earth/steel           trousers+paw:silverWhite
  cryptbone_greaves           junk/bone             trousers+skull
  hollowbound_legguards       shadow/leather        trousers                                glow
  oathbound_greaves           holy/steel            trousers
  outrider_legguards          earth/steel           trousers+wing:silverWhite
  pilgrims_leggings           cloth/leather         trousers+cross:holyGold
  ironlink_legguards          junk/steel            trousers+gear
  thoriumscale_leggings       frost/silverWhite     trousers+gem:sky                        glow
  goldweave_leggings          cloth/gold            trousers                                sparkle
  fenbridge_hide_leggings     drink/earthBrown      trousers
  mirewarden_leggings         nature/leather        trousers+shield:leafGreen               glow

  cryptbone_pauldrons         junk/bone             pauldron
  gravewyrm_mantle            shadow/steel          pauldron+fang:bone                      glow
  sootscale_mantle            fire/steel            pauldron+flame:ember                    glow
  reinforced_pauldrons        storm/steel           pauldron
  embroidered_mantle          cloth/sky             pauldron+needle:steel
  bristlehide_spaulders       nature/earthBrown     pauldron+fang:bone
  ironlink_spaulders          junk/steel            pauldron+gear
  sunweave_mantle             cloth/holyGold        pauldron+sunburst                       glow
  marshstalker_spaulders      drink/earthBrown      pauldron+leaf:leafGreen
`;
