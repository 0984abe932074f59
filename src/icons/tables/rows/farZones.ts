/**
 * Lists icon recipes as rows of text in groups divided by blank lines, each row carrying an id, a
 * slash-joined name pair, a drawing and any effects. The drawings reuse a small stock of general
 * shapes for very different objects, so meaning comes from the combination and not from a shape's
 * name: bell(,,,3.14) is the base of both amberfall_sap_bucket and hearth_ember_cache. From the
 * thick_winter_pelt group onward, each group ends with a pauldron row that has the glow effect.
 * The string is constant and self-contained, and its rows can be read in any order.
 */
export const farZoneRows = `
  duskwisp_essence             shadow/shadowPurple    flame+moon:pink                      glow
  spore_heart                  shadow/venom           heart+tendrils:shadowPurple          drips
  gleaming_antler              arcane/bone            tendrils+sunburst:holyGold           glow
  wisp_mote                    shadow/pink            sunburst(,,0.7)                      glow sparkle
  starfall_shard               shadow/ice             gem(,,0.9,0.6)+meteor:pink           sparkle
  elder_bark                   nature/earthBrown      scroll+leaf:leafGreen                crack
  hollow_sealstone             shadow/steel           coin+sigil_rune:arcanePink@inside
  monument_overlook            arcane/steel           totem+eye:bone                       crack
  monument_court               drink/steel            totem+leaf:leafGreen                 crack
  monument_north               shadow/steel           totem+hourglass:bone                 crack
  guardian_core                junk/shadowPurple      gem+gear:steel                       glow
  wardens_seal                 arcane/gold            ascension_seal+moon:pink             glow
  gleamstag_charm              arcane/silverWhite     tendrils(,,0.8)+gem:pink             glow sparkle
  veilsteel_blade              shadow/cloth           sword+moon:pink
  duskfang_dirk                shadow/arcanePink      dagger+fang:pink
  gleamwood_stave              arcane/bone            staff+leaf:pink
  wardens_oathband             arcane/gold            gauntlet+sigil_rune:pink             glow
  wardplate_cuirass            shadow/steel           chestplate+sigil_rune:pink
  nightweave_tunic             shadow/leather         tunic+moon:pink
  veilcloth_robe               arcane/cloth           robe+moon:pink

  marrowpoint                  fury/bone              dagger+bone:ember                    glow drips
  ashbone_war_brand            junk/bone              bone+flame:ember                     crack
  emberwing_scale              fire/blood             shield(,,0.85)+wing:ember
  scorched_supply_crate        junk/earthBrown        crate+flame:ember
  wyrmwatch_warning_banner     earth/blood            pelt+wing:gold@inside
  cinderwalk_treads            fire/leather           boot+flame:ember
  mawscale_pauldrons           fury/ember             pauldron+fang:bone                   glow
  reins_drakemaw_raptor        fire/leather           belt+claw_slash:ember                glow sparkle

  thick_winter_pelt            frost/silverWhite      pelt+snowflake:ice
  aurora_mote                  frost/venom            sunburst(,,0.7)+snowflake:pink       glow sparkle
  hearth_ember_cache           frost/steel            bell(,,,3.14)+flame:ember@inside     glow
  sprung_trap                  frost/steel            fang@pair+gear:earthBrown
  hearthlined_treads           frost/leather          boot+flame:gold
  frostmane_mantle             frost/silverWhite      pauldron+paw:ice                     glow

  gilded_sap_clot              wood/gold              droplet+leaf:ember                   glow
  amberfall_sap_bucket         treasure/earthBrown    bell(,,,3.14)+droplet:gold           drips
  mere_ferry_lantern           drink/gold             candle+leaf:ember                    glow
  orchard_sapbinder_grips      treasure/leather       gauntlet+droplet:gold
  mantle_of_the_meredark       shadow/leafGreen       pauldron+fish:gold                   glow

  plump_fen_eel                nature/steel           fish(,,1.15,0.4)+leaf:venom
  wisplight_globe              nature/holyGold        coin+sunburst:silverWhite@inside     glow
  fenway_mooring_line          drink/leather          belt+dagger:leafGreen
  bridgemere_toll_chest        drink/earthBrown       crate+coin:gold                      drips
  eelskin_mudwaders            nature/steel           boot+fish:venom
  lilybed_mantle               drink/leafGreen        pauldron+leaf:pink                   glow

  moonfleece_tuft              shadow/silverWhite     sheep_head+moon:ice                  glow
  gloamfield_nightbloom        shadow/sky             sunburst+leaf:cloth                  glow
  vigil_star_chart             shadow/steel           scroll+sunburst:ice                  sparkle
  barrow_grave_offering        shadow/gold            potion+skull:bone
  moonfleece_mitts             shadow/silverWhite     gauntlet+moon:ice
  barrowshade_mantle           shadow/sky             pauldron+skull:gold                  glow

  widowsilk_skein              junk/silverWhite       web+needle:steel
  gallowmere_grave_candle      junk/bone              candle+cross:steel                   glow
  silkbound_remains            junk/bone              skull+web:silverWhite@over
  gravebound_silk_wraps        junk/silverWhite       gauntlet+web:venom
  mantle_of_the_unhorsed       nature/bone            pauldron+roar:silverWhite            glow

  pearlwake_cargo_crate        drink/leather          crate+coin:silverWhite
  canopy_silk_hank             nature/silverWhite     web+leaf:venom
  sunken_offering_bowl         nature/earthBrown      moon(,6,,-1.57)+coin:silverWhite(,-8,0.4)
  saltwalker_sandals           drink/bone             boot+sunburst:gold
  sunken_idol_mantle           nature/steel           pauldron+eye:gold                    glow

  hedgewick_shears             nature/steel           dagger@crossed+leaf:leafGreen
  evergarden_bloom_clipping    nature/leafGreen       leaf+sunburst:pink
  hedgewick_tool_cart          nature/earthBrown      crate(,,,0.4)+gear:steel
  evergarden_statue_rubbing    nature/bone            scroll+hand:steel
  dawnhold_posy                nature/leafGreen       tendrils(,12,0.7)+sunburst:pink(-13,-2,0.5)+sunburst:gold(12,-3,0.46)+sunburst:silverWhite(0,-14,0.54)
  shearkeeper_gloves           nature/bone            gauntlet+leaf:pink
  fountain_court_mantle        holy/leafGreen         pauldron+droplet:sky                 glow

  galecrest_ram_wool           storm/bone             sheep_head+needle:steel
  shear_storm_lantern          storm/steel            candle+lightning:sky                 motion
  wreckfield_flotsam_crate     storm/earthBrown       crate+tendrils:leafGreen             drips
  wickspun_treads              storm/bone             boot+sheep_head:silverWhite
  wreck_wardens_mantle         storm/steel            pauldron+candle:venom                glow

  breakscarred_steel           shadow/steel           gem(,,,0.5)+lightning:arcanePink     crack
  farshore_salt_moss           drink/leafGreen        tendrils+gem:silverWhite
  gullhaven_watchbell          drink/gold             bell+wing:silverWhite
  saltforged_grips             drink/steel            gauntlet+lightning:arcanePink
  mantle_of_the_unbroken_shore drink/bone             pauldron+bell:gold                   glow
`;
