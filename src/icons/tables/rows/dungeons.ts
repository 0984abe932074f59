/**
 * Describes icons for a set of items as text rows, each pairing an id with two slash-joined names,
 * a composed drawing and optional effects. Most drawings set a base shape, such as boot or staff,
 * and add a second piece with its own colour as the distinguishing mark. Related items vary one
 * part and keep the rest: the three moonshroud rows change the base shape but share
 * moon:silverWhite, while the three drownstep rows keep boot+droplet and change the names and
 * colours. The whole table is a single constant string, so an edit to one row leaves the others as
 * they were.
 */
export const dungeonRows = `
  moongate_rubbing             parchment/ice          scroll+moon:shadowPurple
  drowned_offering             drink/bone             moon(,6,,-1.57)+candle:silverWhite(,-8,0.5)
  palecoil_heartscale          frost/silverWhite      shield(,,0.9,3.14)+heart:ice@inside     glow
  pale_pearl                   drink/silverWhite      coin(,,0.75)+droplet:sky
  moonpale_scale               frost/sky              shield(,,0.8,3.14)+moon:silverWhite
  briny_idol                   drink/venom            totem+droplet:sky                       drips
  reins_aether_hover_cycle     arcane/steel           gear+bolt:ice                           glow sparkle

  moonscale_saber              frost/silverWhite      sword+fish:ice
  palecoil_rod                 frost/ice              staff(,,0.85)+moon:silverWhite
  tideglass_dirk               drink/ice              dagger+gem:sky
  drownedmoon_maul             drink/steel            mace+moon:silverWhite                   glow
  drownedmoon_scepter          drink/gold             staff+moon:silverWhite                  glow
  drownedmoon_kris             drink/silverWhite      dagger+bell:ice                         glow
  tidewatchers_wraps           frost/cloth            trousers+eye:ice
  drownstep_sabatons           frost/steel            boot+droplet:sky                        glow
  drownstep_slippers           frost/cloth            boot+droplet:ice                        glow
  drownstep_treads             frost/leather          boot+droplet:venom                      glow
  moonshroud_breastplate       frost/steel            chestplate+moon:silverWhite             glow
  moonshroud_robe              frost/cloth            robe+moon:silverWhite                   glow
  moonshroud_tunic             frost/leather          tunic+moon:silverWhite                  glow
  ysols_pearl_greaves          drink/silverWhite      trousers+coin:silverWhite               glow
  selthes_seastriders          drink/leather          boot+wing:sky                           glow
  tidehymn_slippers            drink/cloth            boot+scroll:bone
  pearlward_aegis              drink/silverWhite      shield+coin:sky@inside                  glow

  duskwhisper                  shadow/shadowPurple    dagger+moon:arcanePink                  glow sparkle
  wildheart_tuskblade          nature/gold            sword(,,1.1)+fang:bone                  glow sparkle
  wildheart_hexwood_staff      nature/earthBrown      staff+eye:venom                         glow sparkle
  wildheart_fangknife          nature/bone            dagger+fang:blood                       glow sparkle
  fanglords_beastspear         nature/earthBrown      arrow+fang:bone                         glow
  bloodmane_warleggings        nature/steel           trousers+paw:blood
  vineclaw_stalking_breeches   nature/leather         trousers+tendrils:venom
  sunbone_ritual_sarong        nature/gold            trousers+sunburst:bone

  morthens_cryptforged_hauberk shadow/steel           hauberk+cross:bone                      glow sparkle
  cryptplate_helm              shadow/steel           helm+cross:bone                         glow sparkle
  shadowpulse_handwraps        shadow/shadowPurple    hand+eye:arcanePink                     glow sparkle
  shadowpulse_slippers         shadow/shadowPurple    boot+eye:arcanePink                     glow sparkle
  bonechill_striders           frost/bone             boot+web:ice                            glow sparkle
  bonechill_cord               frost/bone             belt+web:ice                            glow sparkle
  lunarward_cinch              nature/sky             belt+moon:silverWhite                   glow sparkle

  mistcallers_fang             storm/steel            dagger+bell:silverWhite                 glow sparkle
  tidebound_spaulders          drink/leather          pauldron+droplet:sky                    glow sparkle
  tideguard_faceguard          drink/leather          helm+shield:sky                         glow sparkle
  sash_of_the_sunken_court     drink/cloth            belt+coin:gold                          glow sparkle
  sunken_court_mantle          drink/cloth            pauldron+coin:gold                      glow sparkle
  mistforged_pauldrons         storm/steel            pauldron+bell:silverWhite               glow sparkle
  dreamroot_boots              nature/shadowPurple    boot+tendrils:pink                      glow sparkle

  lunar_tide_greatstaff        frost/silverWhite      staff(,,1.1)+droplet:ice                glow sparkle
  tidewoven_trousers           frost/leather          trousers+droplet:ice                    glow sparkle
  choirmothers_casque          frost/silverWhite      helm+bell:gold                          glow sparkle
  lunar_choir_leggings         frost/cloth            trousers+bell:silverWhite               glow sparkle
  choir_blessed_spaulders      frost/silverWhite      pauldron+bell:gold                      glow sparkle
  tideworn_warboots            frost/steel            boot+fish:ice                           glow sparkle
  stormbark_mantle             nature/sky             pauldron+lightning:silverWhite          glow sparkle

  gravewyrm_cleaver            shadow/bone            axe(,,1.1)+wing:venom                   glow sparkle
  shroud_of_the_gravewyrm      shadow/cloth           robe+wing:venom                         glow sparkle
  sanctum_prowlers_grips       shadow/leather         gauntlet+wing:venom                     glow sparkle
  gravewyrm_claws              shadow/steel           gauntlet+claw_slash:venom               glow sparkle
  gravescale_girdle            shadow/steel           belt+wing:venom                         glow sparkle
  wyrmchoir_handwraps          shadow/gold            gauntlet+bell:venom                     glow sparkle
  wildsoul_maul                nature/leafGreen       mace(,,1.1)+paw:gold                    glow sparkle

  basin_stalkers_tunic         nature/leather         tunic+paw:gold                          glow sparkle
  verdant_heart_vestment       nature/leafGreen       tunic+heart:venom                       glow sparkle
  sunbone_ritual_hauberk       nature/bone            hauberk+sunburst:gold                   glow sparkle
  sunbone_oracles_crown        nature/bone            void_brute+sunburst:gold                glow sparkle
  greatfang_of_the_basin       nature/bone            sword(,,1.1)+paw:blood                  glow sparkle
  bloodmane_war_legguards      nature/blood           trousers+paw:gold                       glow sparkle

  scepter_of_the_deathless_court  blood/gold          staff(,,0.85)+skull:bone                glow arcs
  deathless_greatblade            blood/steel         sword(,,1.1)+skull:bone                 glow arcs
  stormcallers_focus              blood/sky           staff(,,0.85)+lightning:gold            glow arcs
  deathless_warguard_legmail      blood/steel         trousers+skull:bone                     glow sparkle
  soulrend_diadem                 blood/shadowPurple  void_brute+skull:bone                   glow sparkle
  scourgehide_carapace            blood/leather       jerkin+skull:bone                       glow sparkle
  soulforged_warplate             blood/gold          chestplate+flame:ice                    glow sparkle

  seal_of_the_nine_oaths       steel/steel            ring+gem:blood(,-14,0.36)               glow
  orwens_coldlight_band        frost/silverWhite      ring+gem:ice(,-14,0.36)                 glow
  tamsks_gambit                junk/gold              ring+coin:venom(,-14,0.36)              glow
  oath_of_the_round_table      holy/gold              ring+shield:steel(,-15,0.4)             glow
  quorrs_deathless_signet      shadow/bone            ring+skull:bone(,-15,0.42)              glow
  architects_cornerstone       arcane/gold            ring+gem:arcanePink(,-14,0.36)          glow
  yumis_keepsake_locket        cloth/gold             amulet+heart:pink(,11,0.36)             glow
  vethra_meridian              storm/silverWhite      amulet+sunburst:sky(,11,0.42)           glow
  swiftfang_talisman           nature/leather         amulet+fang:bone(,11,0.42)              glow
  medallion_of_endless_profit  treasure/gold          amulet+coin:gold(,11,0.42)              glow
`;
