/**
 * Holds one multi-line string that acts as a table of icon descriptions, one per row. Whitespace
 * separates the columns: an id, a pair of names joined by a slash, a drawing made of shapes joined
 * by plus signs, and optional effect words such as glow, sparkle or arcs. Data runs left to right
 * within a row and no row refers to another, so a row can be read alone. Nothing is computed here;
 * the table is a constant with no state and no required call order. Blank lines split the rows
 * into groups and carry no data of their own.
 */
export const delveAndRiftRows = `
  reliquary_plate_chest        parchment/steel        hauberk+cross:gold
  reliquary_leather_chest      parchment/leather      jerkin+skull:bone
  reliquary_cloth_chest        parchment/cloth        robe+candle:gold
  reliquary_legs               parchment/bone         trousers+cross:gold
  reliquary_helm               parchment/steel        helm+bone:bone
  reliquary_shoulder           parchment/earthBrown   pauldron+bone:bone
  reliquary_gloves_rog         parchment/bone         gauntlet+bone:steel
  deacon_reliquary_helm        holy/gold              helm+candle:ember                       glow
  varric_shadow_cowl           shadow/blood           void_brute+cross:gold                   glow

  siltguard_helm               drink/earthBrown       helm+totem:steel
  bulwark_rusted_pauldrons     drink/earthBrown       pauldron+cross:steel
  nhalias_bell_maul            drink/gold             mace+bell:venom                         glow
  reedstalker_jerkin           drink/leafGreen        jerkin+leaf:gold
  mirejaw_fang_knife           drink/bone             dagger+fish:bone
  widow_silk_hood              drink/silverWhite      void_brute+web:venom                    glow
  cantors_drowned_sash         drink/cloth            belt+bell:bone
  corpse_candle_focus          drink/bone             candle+skull:venom
  nhalias_litany_rod           drink/leafGreen        staff(,,0.85)+bell:gold                 glow
  blackwater_vanguard_chest    drink/steel            chestplate+droplet:shadowPurple         glow sparkle
  siltstep_leggings            drink/leather          trousers+paw:venom                      glow sparkle
  sunken_reliquary_hood        drink/shadowPurple     void_brute+eye:ice                      glow sparkle
  litany_legs                  drink/earthBrown       trousers+leaf:venom
  litany_shoulder              drink/shadowPurple     pauldron+droplet:ice
  litany_gloves_rog            drink/leafGreen        gauntlet+leaf:gold
  litany_plate_chest           drink/earthBrown       hauberk+skull:venom
  litany_leather_chest         drink/leather          tunic+droplet:venom
  litany_cloth_chest           drink/silverWhite      robe+bell:venom
  litany_helm                  drink/leafGreen        void_brute+droplet:sky
  sister_nhalia_choir_plate    drink/silverWhite      chestplate+bell:gold                    glow
  drowned_choir_fang           drink/leafGreen        dagger+fang:silverWhite                 glow

  rift_essence                 arcane/arcanePink      droplet+sigil_rune:shadowPurple@behind  glow
  rift_gem_crimson             arcane/blood           gem                                     glow sparkle
  rift_gem_azure               arcane/sky             gem                                     glow sparkle
  rift_gem_verdant             arcane/leafGreen       gem                                     glow sparkle
  riftbound_band_of_might      arcane/steel           ring+fist:blood(,-15,0.42)              glow sparkle
  riftbound_band_of_insight    arcane/steel           ring+eye:sky(,-15,0.42)                 glow sparkle
  riftbound_band_of_guile      arcane/steel           ring+moon:venom(,-15,0.42)              glow sparkle
  hoarfrost_edge               frost/ice              sword+snowflake:silverWhite             glow
  emberforge_gauntlets         fire/steel             gauntlet+flame:ember                    glow
  broodmother_carapace         nature/venom           jerkin+web:silverWhite                  glow
  bonelord_mantle              shadow/bone            pauldron+skull:venom                    glow
  graskbreaker_girdle          steel/leather          belt+fist:blood                         glow
  voidscar_handwraps           shadow/arcanePink      hand+tendrils:shadowPurple               glow
  stormscale_treads            storm/sky              boot+lightning:silverWhite              glow
  abyssal_loop                 drink/venom            ring+eye:ice(,-15,0.42)                 glow
  pactbound_vestments          blood/cloth            robe+sigil_rune:blood                   glow
  pitlords_cleaver             fire/blood             axe+imp_head:ember                      glow
  emberforged_bulwark          fire/gold              chestplate+flame:ember                  glow sparkle
  stormsunder_hood             storm/silverWhite      void_brute+lightning:sky                glow sparkle
  voidweave_mantle             shadow/arcanePink      pauldron+eye:shadowPurple               glow sparkle
  abysswrought_band            drink/shadowPurple     ring+fang:venom(,-15,0.42)              glow sparkle
  rimefang                     frost/silverWhite      dagger+fang:ice                         glow sparkle
  heart_of_the_rift            arcane/gold            amulet+heart:arcanePink(,11,0.42)       glow arcs
  voidsong_dirk                shadow/silverWhite     dagger+sunburst:arcanePink              glow arcs
`;
