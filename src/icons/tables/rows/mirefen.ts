/**
 * Holds icon recipes for a set of items that mixes quest objects, armour plates, weapons, worn
 * gear and consumables, as one block of text with one item per line. Rows have an id, a slash
 * pair, a shape expression and optional effect words, and blank lines separate the five groups.
 * Because kinds of item are mixed here, a row's group and first shape show what sort of picture it
 * gets. Like any plain string, it has no effect until its rows are split and their names resolved.
 */
export const mirefenRows = `
  fen_muster_order             parchment/leather      scroll+coin:blood
  mire_prowler_pelt            parchment/leafGreen    pelt+droplet:sky
  lost_caravan_goods           parchment/leather      sack(-9,-3,0.85)+crate:earthBrown(11,9,0.7)
  waterlogged_idol             drink/venom            void_brute+eye:bone                  drips
  widow_venom_sac              parchment/venom        droplet+web:silverWhite              drips
  rusted_censer                parchment/ember        bell+flame:silverWhite               crack
  troll_fetish                 parchment/leafGreen    bone@crossed+skull:bone@inside
  grubjaw_tusk                 parchment/gold         fang(,,1.1,3.14)+meat:blood
  cult_cipher                  shadow/bone            scroll+sigil_rune:arcanePink
  bastion_ward_stone           storm/steel            gem+sigil_rune:sky@inside            glow
  unknown_alien_weaponry       arcane/venom           meteor+gear:silverWhite              glow arcs

  alien_armor_plate            arcane/venom           shield+gear:silverWhite@inside       glow arcs
  amber_crimson_armor_plate    steel/gold             shield+gear:blood@inside
  crimson_amber_armor_plate    steel/blood            shield+gear:gold@inside
  cyan_magenta_armor_plate     steel/ice              shield+gear:arcanePink@inside
  magenta_cyan_armor_plate     steel/arcanePink       shield+gear:ice@inside
  orange_steel_armor_plate     steel/ember            shield+gear:steel@inside
  steel_orange_armor_plate     junk/steel             shield+gear:ember@inside
  forest_pink_armor_plate      steel/leafGreen        shield+gear:pink@inside
  pink_forest_armor_plate      steel/pink             shield+gear:leafGreen@inside
  amethyst_silver_armor_plate  storm/shadowPurple     shield+gear:silverWhite@inside       glow
  ivory_copper_armor_plate     storm/bone             shield+gear:ember@inside             glow
  onyx_gold_armor_plate        treasure/shadowPurple  shield+gear:gold@inside              glow
  imperial_crimson_armor_plate treasure/blood         shield+gear:holyGold@inside          glow sparkle
  imperial_gold_armor_plate    blood/holyGold         shield+gear:blood@inside             glow sparkle
  vanguard_azure_armor_plate   arcane/sky             shield+gear:silverWhite@inside       glow sparkle
  vanguard_chrome_armor_plate  arcane/silverWhite     shield+gear:sky@inside               glow sparkle

  deacons_cleaver              shadow/steel           axe+candle:gold
  staff_of_drowned_prayers     drink/bone             staff+bell:gold
  mistbinder_kris              drink/silverWhite      dagger+moon
  voss_sanctified_mace         shadow/holyGold        mace+eye:bone
  mirejaw_biteblade            drink/bone             dagger+fish:venom
  tidereaver_gaff              drink/steel            arrow+fish:sky                       glow
  sloomtooth_tidefang          frost/sky              dagger+fang:bone                     glow
  drowned_tide_scepter         drink/sky              staff(,,0.8)+droplet:ice             glow
  fen_reaver_glaive            nature/silverWhite     arrow+moon:steel                     glow
  nhalias_dirgeblade           shadow/silverWhite     dagger+droplet:arcanePink            glow
  mirejaw_oracle_staff         drink/venom            staff+eye:gold                       glow
  mistcallers_edge             storm/silverWhite      sword+moon:ice                       glow
  vaels_mist_staff             storm/silverWhite      staff+moon:ice                       glow
  riptide_dirk                 drink/ice              dagger+droplet:sky                   glow motion
  fenshadow_maul               nature/shadowPurple    mace(,,1.1)+paw:leafGreen
  bogiron_mace                 nature/leather         mace
  fenreed_staff                drink/leafGreen        staff
  mirefen_skinner              nature/steel           dagger

  drownedguard_breastplate     drink/steel            chestplate+tendrils:leafGreen
  fenmist_robe                 storm/silverWhite      robe+moon:ice
  eelskin_tunic                drink/venom            tunic+fish:steel
  broodmother_silk_robe        shadow/silverWhite     robe+web:venom
  mirejaw_scale_vest           drink/leafGreen        hauberk+fang:bone
  tidescale_vest               drink/sky              hauberk+droplet:ice                  glow
  marshlight_hauberk           nature/steel           hauberk+flame:venom
  bogiron_hauberk              nature/steel           hauberk
  marshcloth_robe              cloth/leafGreen        robe
  reedwoven_jerkin             drink/gold             jerkin
  trollhide_leggings           earth/leafGreen        trousers+fang:bone
  nhalias_funeral_wraps        shadow/cloth           trousers+droplet:arcanePink
  knight_commanders_greaves    holy/silverWhite       trousers+shield:sky                  glow
  tideguard_greaves            drink/steel            trousers+shield:sky                  glow
  drowned_prayer_leggings      drink/cloth            trousers+bell:gold                   glow
  eelscale_leggings            drink/venom            trousers+fish:steel                  glow
  fenbark_leggings             nature/earthBrown      trousers+leaf:leafGreen
  reedwoven_trousers           drink/gold             trousers
  marshstrider_boots           nature/cloth           boot+wing:leafGreen
  tideguard_sabatons           drink/steel            boot+shield:sky                      glow
  drowned_prayer_sandals       drink/cloth            boot+bell:gold                       glow
  eelscale_treads              drink/venom            boot+fish:steel                      glow
  mirebloom_treads             nature/leather         boot+ascension_seal:pink
  fenwarden_sabatons           nature/steel           boot+flame:venom
  fenwalker_boots              drink/gold             boot
  duskthorn_mantle             shadow/leather         pauldron+tendrils:leafGreen
  reins_stalkglider_snail      nature/leather         belt+leaf:venom                      glow

  fenbridge_rye                drink/earthBrown       bread
  marsh_mint_tea               nature/venom           waterskin+leaf:leafGreen
  smoked_eel                   food/earthBrown        fish(,,,0.8)+flame:silverWhite
  silvermist_cordial           storm/silverWhite      waterskin+moon:ice
  bogiron_nugget               junk/earthBrown        gem(,,0.8)
  soggy_moccasin               junk/leather           boot(,,0.85)+tendrils:leafGreen      drips
  cracked_fetish               junk/earthBrown        skull(,,0.85)                        crack
  chipped_tusk                 junk/gold              fang(,,,3.14)                        crack
  deepfen_pearl                drink/silverWhite      coin(,,0.75)                         sparkle
`;
