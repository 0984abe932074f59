// Pictures of KAL7's skills and ultimates, fetched with that game.
import { readRecipeRows } from './recipeRows';

/** Each class in the order of its bar, which its ultimate ends. */
export const kal7SkillIconRecipes = readRecipeRows(`
  kal7_skill_1102  shadow/silverWhite    sword                                  arcs
  kal7_skill_1104  blood/steel           shield                                 crack
  kal7_skill_1304  earth/steel           pauldron                               motion
  kal7_skill_1401  earth/gold            mace                                   crack
  kal7_skill_1501  storm/ice             whirl+sword:steel(,,0.66)
  kal7_skill_1302  fury/gold             sunburst:blood@behind+roar             arcs glow
  kal7_skill_1103  fury/ember            boot+flame:gold                        motion
  kal7_skill_1201  steel/steel           chain
  kal7_skill_1301  holy/steel            sword@crossed
  kal7_skill_1601  shadow/holyGold       moon+sword:silverWhite(,,0.6)          glow
  kal7_skill_1502  treasure/steel        chestplate+shield:gold
  kal7_skill_1101  blood/ember           fist+flame:gold@behind                 glow
  kal7_ultimate_1  fire/ember            flame+sword:gold(1,-3,0.82)            glow arcs motion

  kal7_skill_2101  fire/ember            meteor                                 glow
  kal7_skill_2111  frost/ice             snowflake                              glow
  kal7_skill_2501  shadow/shadowPurple   whirl                                  glow
  kal7_skill_2301  storm/gold            lightning@volley
  kal7_skill_2503  arcane/sky            shield+sigil_rune:silverWhite@inside   glow
  kal7_skill_2203  frost/silverWhite     snowflake@volley                       drips
  kal7_skill_2303  arcane/gold           chain:steel+lightning:gold(,,0.8)      arcs
  kal7_skill_2201  fire/gold             flame@heap
  kal7_skill_2502  shadow/venom          skull+void_brute:shadowPurple          glow
  kal7_skill_2103  blood/ember           flame+skull:bone(,7,0.5)
  kal7_skill_2204  holy/ember            wing+flame:gold                        glow sparkle
  kal7_skill_2202  storm/ice             gem                                    crack
  kal7_ultimate_2  fire/ember            whirl:gold@behind+dragon_head          glow arcs

  kal7_skill_3506  storm/silverWhite     moon                                   arcs
  kal7_skill_3101  holy/silverWhite      sunburst:holyGold@behind+sword         glow
  kal7_skill_3301  arcane/silverWhite    sigil_rune:arcanePink@behind+moon(,,0.7)  glow
  kal7_skill_3104  steel/ice             dagger@volley                          drips
  kal7_skill_3503  nature/leafGreen      heart                                  sparkle
  kal7_skill_3103  storm/steel           dagger@pair                            motion
  kal7_skill_3501  holy/gold             shield+sunburst:holyGold@inside
  kal7_skill_3201  parchment/silverWhite pill(,,1.15)                           arcs
  kal7_skill_3505  fury/bone             scroll+flame:ember                     glow
  kal7_skill_3203  frost/silverWhite     wing+sword:steel
  kal7_skill_3404  arcane/holyGold       sigil_rune                             arcs glow
  kal7_skill_3504  holy/leafGreen        cross+heart:leafGreen                  glow sparkle
  kal7_ultimate_3  holy/silverWhite      sunburst:gold+lightning:silverWhite(,,0.86)  glow arcs sparkle

  kal7_skill_4101  wood/steel            crossbow                               motion
  kal7_skill_4106  blood/steel           arrow+droplet:blood
  kal7_skill_4102  arcane/arcanePink     arrow@volley
  kal7_skill_4103  fire/steel            pill+flame:ember                       glow
  kal7_skill_4107  holy/gold             sunburst@behind+arrow:silverWhite      glow
  kal7_skill_4108  storm/holyGold        bow                                    glow
  kal7_skill_4111  arcane/gold           eye                                    glow
  kal7_skill_4105  frost/ice             web+snowflake:silverWhite(,,0.6)
  kal7_skill_4109  blood/ember           meteor                                 crack
  kal7_skill_4104  nature/venom          pill+skull:venom                       drips
  kal7_skill_4110  steel/blood           crosshair+arrow:steel(,,0.7)
  kal7_skill_4112  shadow/cloth          robe
  kal7_ultimate_4  treasure/silverWhite  arrow@heap                             glow motion sparkle

  kal7_skill_5201  storm/steel           spear+claw_slash:sky
  kal7_skill_5101  frost/steel           moon:ice@behind+spear
  kal7_skill_5104  fire/ember            boot                                   glow
  kal7_skill_5301  steel/gold            spear@crossed
  kal7_skill_5401  storm/sky             whirl                                  glow arcs
  kal7_skill_5102  fury/gold             tendrils:ember@behind+dragon_head(,,0.86)
  kal7_skill_5103  nature/ice            dragon_head                            glow
  kal7_skill_5303  earth/steel           spear                                  crack
  kal7_skill_5403  cloth/silverWhite     shield+whirl:sky@inside
  kal7_skill_5205  treasure/steel        spear+shield:blood                     motion
  kal7_skill_5304  shadow/arcanePink     tendrils+heart:pink(,,0.7)             glow
  kal7_skill_5202  arcane/sky            lightning+boot:steel                   motion
  kal7_ultimate_5  storm/gold            dragon_head+spear:silverWhite          glow arcs sparkle
`);
