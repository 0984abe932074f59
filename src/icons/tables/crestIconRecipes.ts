import { readRecipeRows } from './recipeRows';

/** Those of classes, families and statuses are files as well. */
export const crestIconRecipes = readRecipeRows(`
  class_warrior     fury/steel            sword+shield
  class_paladin     holy/holyGold         shield+sunburst
  class_hunter      nature/leather        bow+paw:leafGreen
  class_rogue       shadow/steel          dagger+droplet:blood
  class_priest      storm/silverWhite     cross+sunburst:holyGold
  class_shaman      frost/sky             totem+lightning:gold
  class_mage        arcane/arcanePink     staff+snowflake:ice
  class_warlock     shadow/venom          imp_head+flame:ember
  class_druid       earth/leafGreen       paw+leaf

  talent_armor      steel/steel           chestplate
  talent_crit       fury/gold             crosshair
  talent_generic    parchment/gold        sigil_rune
  talent_choice     parchment/sky         scroll
  talent_str        fury/steel            fist
  talent_agi        nature/leafGreen      boot
  talent_sta        earth/blood           heart
  talent_int        arcane/sky            eye
  talent_spi        holy/silverWhite      moon

  family_beast      earth/earthBrown      paw
  family_humanoid   leather/leather       fist
  family_mudfin     drink/sky             fish
  family_spider     shadow/silverWhite    web
  family_burrower   earth/steel           pickaxe
  family_undead     shadow/bone           skull
  family_troll      nature/bone           fang
  family_ogre       fury/earthBrown       mace
  family_elemental  storm/sky             lightning
  family_dragonkin  fire/ember            wing
  family_reptile    nature/venom          claw_slash
  family_demon      fire/blood            imp_head
  family_sheep      cloth/bone            sheep_head

  prof_engineering      steel/gold            gear(-5,-5,0.95)+gear:silverWhite(17,16,0.55)
  prof_alchemy          nature/venom          potion                                              sparkle
  prof_cooking          food/ember            flame:gold@behind+meat
  prof_leatherworking   wood/leather          pelt
  prof_tailoring        cloth/sky             robe+needle:silverWhite
  prof_inscription      storm/bone            scroll+sigil_rune:blood
  prof_enchanting       arcane/arcanePink     sigil_rune                                          glow sparkle
  prof_jewelcrafting    shadow/ice            gem                                                 sparkle
  prof_weaponcrafting   fire/steel            sword+mace:gold
  prof_armorcrafting    storm/steel           chestplate+mace:gold
  gather_mining         earth/steel           pickaxe+gem:ember
  gather_logging        wood/steel            axe
  gather_herbalism      nature/leafGreen      leaf@pair
  gather_fishing        drink/silverWhite     fishing_rod+fish:gold
  masterwork_seal       treasure/gold         sunburst:holyGold(0,0,1.3)+mace:steel(0,0,0.75)     sparkle

  pair_engineering_alchemy            fury/gold      gear(0,-3,1.2)+potion:venom(0,-3,0.62)                    glow
  pair_alchemy_cooking                nature/gold    leaf:leafGreen(-17,-6,0.7,-0.9)+leaf:leafGreen(17,-6,0.7,0.2)+potion:ember(0,-2,0.9)
  pair_leatherworking_tailoring       arcane/leather pelt(0,-3,1.05)+needle:silverWhite(0,-3,0.9)
  pair_weaponcrafting_armorcrafting   fire/steel     shield:gold(0,-2,1.05)+sword(0,-4,0.9)                    glow

  deed_cat_progression       parchment/gold         scroll+sunburst:gold
  deed_cat_exploration       nature/sky             boot+leaf:gold
  deed_cat_chronicle         parchment/sky          scroll+sigil_rune:gold
  deed_cat_combat            fury/steel             sword+skull:bone
  deed_cat_dungeons          shadow/bone            skull+flame:venom
  deed_cat_pvp               fury/gold              shield+sword:steel
  deed_cat_collection        treasure/gold          gem+paw:leather
  deed_cat_hidden            shadow/silverWhite     eye+moon:silverWhite
  prog_level_20              treasure/gold          sunburst+boot:leather              glow
  prog_veteran               storm/steel            shield+scroll:bone                 glow
  prog_champion              holy/gold              shield+sunburst:holyGold           glow
  prog_paragon               storm/silverWhite      helm+sunburst:gold                 glow
  prog_mythic                arcane/arcanePink      wing+sunburst:holyGold             glow
  prog_eternal               arcane/gold            moon+sunburst:holyGold             glow
  prog_craft_125             fire/steel             mace+gear:gold                     glow
  prog_gather_all            nature/earthBrown      pickaxe+leaf:leafGreen             glow
  exp_all_lands              nature/gold            boot+wing:silverWhite              glow
  chr_chroniclers            parchment/leather      scroll+eye:sky                     glow
  cmb_kills_2500             blood/steel            axe+skull:bone                     glow
  cmb_thunzharr_10           storm/sky              lightning+moon:silverWhite         glow
  dgn_all_heroic             shadow/venom           skull+sunburst:gold                glow
  dgn_bosses_50              shadow/gold            skull+sword:steel                  glow
  dgn_nythraxis_deathless    shadow/arcanePink      heart+skull:bone                   glow
  dgn_rift_s                 arcane/shadowPurple    eye+lightning:sky                  glow
  pvp_duel_25                fury/leather           fist+sword:steel                   glow
  pvp_bg_win_25              fury/leafGreen         leaf+shield:steel                  glow
  pvp_rating_1v1             blood/gold             sword+sunburst:gold                glow
  pvp_rating_2v2             blood/silverWhite      shield+fist:gold                   glow
  col_items_250              treasure/leather       gem+scroll:bone                    glow
  col_curator                treasure/silverWhite   ascension_seal+gem:gold(0,0,0.5)   glow
  hid_deaths_100             shadow/steel           skull+moon:silverWhite             glow

  curator_seal_1    wood/leather       ascension_seal+scroll:bone(0,0,0.5)
  curator_seal_2    steel/steel        ascension_seal+gem:sky(0,0,0.5)
  curator_seal_3    storm/silverWhite  ascension_seal+eye:sky(0,0,0.55)
  curator_seal_4    treasure/gold      ascension_seal+moon:silverWhite(0,0,0.5)          glow
  curator_seal_5    arcane/holyGold    ascension_seal+sunburst:holyGold(0,0,0.6)         glow sparkle

  status_npc        parchment/gold        scroll
  status_boss       fury/gold             skull
  status_dead       junk/bone             skull
  status_combat     blood/steel           sword
`);
