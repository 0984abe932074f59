/**
 * Holds icon recipes for everything from tools, bags, food and potions to gathered materials, fish
 * and currency, as one block of text with one item per line. Each row gives an id, a slash pair, a
 * shape expression and up to two effect words, and blank lines split the rows into themed groups.
 * The table only stores text, and its meaning appears once the rows are split and their names
 * looked up. Many rows are variations on a neighbour, so the differences between related rows
 * matter as much as any single row.
 */
export const goodsRows = `
  riding_training                 parchment/leather     scroll+boot
  simple_fishing_pole             wood/earthBrown       fishing_rod
  ironreel_fishing_rod            drink/steel           fishing_rod
  silverstream_fishing_rod        storm/silverWhite     fishing_rod
  stormreel_fishing_rod           shadow/sky            fishing_rod                             glow
  tidewrought_fishing_rod         drink/gold            fishing_rod                             glow sparkle
  copper_mining_pick              junk/ember            pickaxe
  iron_mining_pick                earth/steel           pickaxe
  mithril_mining_pick             storm/silverWhite     pickaxe
  thorium_mining_pick             earth/sky             pickaxe                                 glow
  arcanite_mining_pick            arcane/silverWhite    pickaxe                                 glow sparkle
  handaxe                         wood/steel            axe+leaf:leafGreen
  felling_axe                     nature/steel          axe+leaf:gold
  ironbark_axe                    junk/leather          axe+leaf:leafGreen
  ashwood_axe                     storm/silverWhite     axe+leaf:bone                           glow
  elderwood_axe                   nature/gold           axe+leaf:leafGreen                      glow sparkle
  gathering_sickle                nature/steel          moon+leaf:leafGreen
  bronze_sickle                   nature/ember          moon+leaf:leafGreen
  silverleaf_sickle               storm/silverWhite     moon+leaf
  goldleaf_sickle                 earth/gold            moon+leaf                               glow
  sunpetal_sickle                 fire/holyGold         moon+leaf                               glow sparkle
  event_skin_token                arcane/gold           crate                                   glow sparkle
  heroic_mark                     holy/holyGold         sigil_rune                              glow
  gatherers_cache                 nature/gold           crate+leaf:leafGreen                    glow
  artisans_eye                    treasure/sky          gear:steel+eye@inside                   glow
  reins_valorsteed                storm/leather         belt+wing:silverWhite
  reins_grag_bear                 nature/leather        belt+paw:earthBrown                     glow
  reins_terrorspark_groundshaker  fire/steel            gear+lightning:gold                     glow sparkle

  backpack                        leather/earthBrown    sack:earthBrown
  linen_pouch                     cloth/bone            sack
  travelers_knapsack              nature/leather        sack
  wolfhide_satchel                leather/earthBrown    sack:earthBrown+paw@bottomRight
  gravewoven_bag                  shadow/cloth          sack+skull:bone                         glow
  mistcallers_duffel              storm/sky             sack                                    glow sparkle
  silkspun_satchel                arcane/silverWhite    sack+web

  baked_bread                     nature/gold           bread
  roasted_boar                    food/ember            meat
  conjured_bread                  arcane/gold           bread                                   sparkle
  conjured_bread2                 shadow/gold           bread(,,,0.7)                           sparkle
  conjured_bread3                 arcane/gold           bread+droplet                           sparkle
  conjured_bread4                 arcane/gold           bread@heap                              glow sparkle
  brightwood_venison              nature/blood          meat
  tough_jerky                     parchment/earthBrown  claw_slash
  pan_seared_perch                food/gold             fish+flame:ember
  hunters_game_skewer             food/ember            arrow:steel+meat@inside
  herbed_marsh_pike               food/bone             fish+leaf:leafGreen
  ashwood_smoked_eel              junk/earthBrown       fish+flame:silverWhite
  goldleaf_game_stew              food/ember            meat+leaf:gold
  frostgill_chowder               food/ice              fish+droplet:bone
  silvered_carp_supper            food/silverWhite      fish+bread                              glow
  anglers_feast_platter           treasure/ember        fish@heap                               glow
  marlows_grand_roast             treasure/ember        meat@pair                               glow

  spring_water                    drink/sky             waterskin
  conjured_water                  arcane/sky            droplet                                 sparkle
  conjured_water2                 arcane/sky            waterskin                               sparkle
  conjured_water3                 arcane/ice            droplet@pair                            sparkle
  conjured_water4                 arcane/silverWhite    droplet@heap                            glow sparkle

  minor_healing_potion            junk/blood            potion(,,0.85)
  minor_mana_potion               junk/sky              potion(,,0.85)
  lesser_healing_potion           earth/blood           potion
  lesser_mana_potion              earth/sky             potion
  healing_potion                  blood/ember           potion+heart:blood                      glow
  mana_potion                     frost/sky             potion+droplet                          glow
  soul_stone                      shadow/venom          gem                                     glow
  silverleaf_healing_draught      nature/blood          potion+leaf:silverWhite
  silverleaf_mana_draught         nature/sky            potion+leaf:silverWhite
  goldleaf_healing_draught        storm/blood           potion+leaf:gold
  goldleaf_mana_draught           cloth/sky             potion+leaf:gold
  sunpetal_healing_draught        holy/blood            potion+sunburst:holyGold                glow
  sunpetal_mana_draught           holy/sky              potion+sunburst:holyGold                glow
  elixir_of_the_bear              earth/gold            potion+paw:earthBrown                   sparkle
  elixir_of_the_boar              earth/ember           potion+fang:bone                        sparkle
  venomfire_elixir                fire/venom            potion+flame                            sparkle
  elixir_of_the_serpent           shadow/venom          potion+fang:bone                        sparkle

  boar_hide                       parchment/earthBrown  pelt
  firebottle                      parchment/ember       potion+flame                            glow
  murloc_hut                      drink/sky             crate+fish
  gravecaller_sigil               shadow/venom          sigil_rune                              glow
  blessed_wax                     holy/holyGold         candle                                  sparkle
  ghostly_essence                 shadow/ice            flame                                   glow
  restless_skull                  parchment/bone        skull
  webwood_silk                    shadow/silverWhite    web+droplet
  supply_crate                    parchment/earthBrown  crate
  greyjaw_fang                    blood/bone            fang                                    glow
  chunk_of_ore                    parchment/steel       gem                                     crack
  weathered_ledger_page           earth/leather         scroll                                  crack
  morthen_grimoire                shadow/shadowPurple   scroll+skull(10,8,0.55)                 glow

  copper_ore                      junk/ember            gem@heap
  iron_ore                        earth/steel           gem@heap
  thorium_ore                     junk/sky              gem@heap
  fine_copper_ore                 treasure/ember        gem@heap                                sparkle
  fine_iron_ore                   treasure/steel        gem@heap                                sparkle
  fine_thorium_ore                treasure/sky          gem@heap                                sparkle
  arcanite_bar                    arcane/steel          gem+sigil_rune:gold
  ironbark_log                    nature/earthBrown     staff(-9,-4)+staff(7,1)+leaf:leafGreen
  ashwood_log                     storm/bone            staff(-9,-4)+staff(7,1)+leaf:leafGreen
  elderwood_log                   nature/ember          staff(-9,-4)+staff(7,1)+leaf:leafGreen
  fine_ironbark_log               treasure/earthBrown   staff(-9,-4)+staff(7,1)+leaf:leafGreen  sparkle
  fine_ashwood_log                treasure/bone         staff(-9,-4)+staff(7,1)+leaf:leafGreen  sparkle
  fine_elderwood_log              treasure/ember        staff(-9,-4)+staff(7,1)+leaf:leafGreen  sparkle
  silverleaf_herb                 nature/silverWhite    leaf@pair
  goldleaf_herb                   nature/gold           leaf@pair
  sunpetal_herb                   nature/ember          ascension_seal+leaf:leafGreen
  fine_silverleaf_herb            treasure/silverWhite  leaf@heap                               sparkle
  fine_goldleaf_herb              earth/gold            leaf@heap                               sparkle
  fine_sunpetal_herb              treasure/ember        ascension_seal+leaf:leafGreen           sparkle

  raw_mirror_trout                drink/sky             droplet:sky(-4,0,1.1,1.55)+fang:silverWhite(18,-1,0.45,1.55)
  raw_river_perch                 drink/gold            fish
  raw_marsh_pike                  drink/leafGreen       fish
  raw_bog_eel                     nature/steel          fish(,,,0.8)
  raw_frostgill_trout             frost/ice             fish+snowflake
  raw_stonescale_carp             drink/earthBrown      fish
  glimmerfin_koi                  drink/ember           fish                                    sparkle
  the_codfather                   treasure/gold         droplet:sky(-5,0,1.2,1.55)+fang:gold(18,-1,0.5,1.55)  sparkle
  tangled_weed                    junk/leafGreen        tendrils
  soggy_boot                      junk/earthBrown       boot+droplet:sky

  soft_down                       junk/silverWhite      wing
  amber_hide                      junk/gold             pelt
  stag_antler                     junk/bone             tendrils
  wolf_fang                       junk/bone             fang
  bandit_bandana                  junk/blood            pelt(,,,0.78)
  mudfin_scale                    junk/venom            droplet(,,,3.14)
  tallow_candle                   junk/gold             candle
  spider_leg                      junk/shadowPurple     claw_slash
  bone_fragments                  junk/bone             bone(-6,-4,0.8)+bone(8,6,0.7,1.2)       crack
  linen_scrap                     cloth/bone            pelt
  arcane_dust                     arcane/silverWhite    sack                                    sparkle
  arcane_essence                  shadow/arcanePink     flame                                   glow
  arcane_shard                    shadow/arcanePink     gem                                     glow
  resonant_thread                 arcane/silverWhite    needle                                  glow arcs
  resonant_hide                   arcane/leather        pelt                                    glow arcs
  resonant_links                  arcane/steel          belt                                    glow arcs
  resonant_steel                  arcane/steel          gear                                    glow arcs
  resonant_timber                 arcane/earthBrown     staff(-9,-4)+staff(7,1)+leaf:leafGreen  glow arcs
  rough_hide                      junk/leather          pelt
  spider_silk                     junk/silverWhite      web
  venom_gland                     junk/venom            heart                                   drips
  game_meat                       junk/blood            meat
  homespun_cloth                  cloth/silverWhite     pelt+needle:steel
  sharp_claw                      earth/steel           fang(,,,0.8)
  curved_tusk                     earth/bone            fang(,,,3.14)
  pristine_hide                   treasure/earthBrown   pelt                                    glow sparkle
  pristine_silk                   arcane/silverWhite    web                                     glow sparkle
  pristine_venom_gland            treasure/venom        heart                                   glow drips
  pristine_claw                   treasure/silverWhite  fang(,,,0.8)                            glow sparkle
  prime_cut                       treasure/blood        meat                                    glow sparkle
  smithing_flux                   fire/steel            sack+flame:ember
  spool_of_thread                 cloth/steel           needle
  tanning_agent                   leather/gold          potion+pelt:earthBrown
  cooking_salt                    food/silverWhite      sack+meat:ember
  glass_vial                      storm/silverWhite     potion
  last_keep_signet                treasure/gold         coin+gem:blood@inside                   glow

  coin_gold                       treasure/gold         coin                                    sparkle
  coin_silver                     steel/silverWhite     coin
  coin_copper                     junk/earthBrown       coin
  qel_token                       storm/sky             gem
  honor                           steel/blood           ascension_seal
  delve_mark                      earth/bone            sigil_rune
  slot_empty                      junk/silverWhite
`;
