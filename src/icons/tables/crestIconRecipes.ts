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

  status_npc        parchment/gold        scroll
  status_boss       fury/gold             skull
  status_dead       junk/bone             skull
  status_combat     blood/steel           sword
`);
