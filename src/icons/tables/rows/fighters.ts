/**
 * Supplies four tables of ability icons as constant strings, one for each exported name, all with
 * the same row layout: id, slash-joined name pair, drawing, then optional effect words. The tables
 * are independent and share no state, so they can be read in any order. Drawings are often a
 * single bare shape, which leaves the name pair, the placement and the effects to separate one
 * ability from another. Where a parenthesised list appears in these tables it fills only the
 * fourth slot, which is why three commas come before the number.
 */
export const warriorRows = `
  heroic_strike          fury/steel            sword+claw_slash                        glow
  battle_shout           earth/gold            roar                                    arcs
  battle_stance          steel/gold            axe
  overpower              fury/gold             sword+sunburst@topLeft
  charge                 storm/leather         boot+lightning:gold                     motion
  hamstring              blood/bone            boot+dagger:steel
  taunt                  earth/gold            bell                                    arcs
  slam                   steel/steel           mace                                    crack
  measured_fury          steel/gold            hourglass+droplet:blood
  seasoned_soldier       earth/steel           helm+sword
  sudden_death           shadow/bone           skull+sword:steel
  mortal_strike          blood/steel           sword(,,,3.14)+heart:blood
  enrage_passive         fury/bone             imp_head
  diabolical_twinstrike  shadow/ember          sword@crossed                           glow
  cleaving_blows         earth/steel           axe@pair
  berserker_stance       fury/steel            helm+flame:ember
  bloodthirst            blood/bone            fang+droplet:blood
  thunder_clap           storm/sky             lightning                               glow arcs
  sunder_armor           earth/steel           chestplate+axe                          crack
  shield_slam            steel/gold            shield+fist:steel
  defensive_stance       storm/steel           shield
  bloodrage              junk/blood            droplet                                 glow
  stormthrow             storm/steel           axe+lightning:gold
  raging_gale            fury/steel            sword@crossed
  revenge                blood/steel           shield@behind+sword
  raised_guard           holy/steel            shield                                  arcs
  pummel                 steel/leather         fist+bell:gold
  deep_wounds            junk/blood            claw_slash                              drips
  whirlwind              storm/steel           ascension_seal@behind+axe@pair          arcs
  red_harvest            blood/steel           moon+droplet:blood
  furious_mending        fury/leafGreen        heart+fist:gold
  last_stand             earth/blood           heart+shield:steel
  berserker_rage         fire/bone             fist                                    glow
  execute                blood/bone            skull+axe:steel
  breachmaker            fury/steel            shield+pickaxe                          crack
  demoralizing_shout     shadow/bone           roar                                    arcs
  defiant_bellow         steel/blood           roar+shield:steel
  heroic_leap            storm/gold            wing+boot:steel
  razor_howl             blood/steel           roar+dagger
  cleave                 fury/steel            moon@behind+axe                         motion
  iron_resolve           steel/steel           heart                                   glow
  faultline              earth/steel           sunburst:ember@behind+pickaxe           crack
  intimidating_shout     shadow/ember          skull+roar:bone
  emboldening_roar       holy/blood            roar                                    sparkle
  shield_wall            steel/steel           shield@heap
  reckless_vow           blood/gold            scroll+sword:steel
  red_banner             fury/gold             ascension_seal
  sweeping_strikes       earth/gold            sword(,,,1.57)                          arcs
  rallying_cry           holy/gold             bell+heart:blood
  intervene              storm/gold            shield+boot:leather
  die_by_sword           steel/steel           sword(,,,0.785)+shield:gold
  victory_rush           holy/steel            sword+heart:leafGreen
  piercing_howl          storm/bone            roar+boot:leather
  storm_bolt             storm/gold            mace+lightning:sky
  recklessness           blood/ember           eye                                     glow
  avatar                 earth/steel           sunburst:gold@behind+helm               glow
  bladestorm             storm/steel           sword@heap                              arcs
  sanguine_aura          blood/gold            ascension_seal@behind+droplet:blood     sparkle

  pursuit                earth/gold            boot+sword:steel                        motion
  crushing_charge        fury/steel            boot+mace
  second_wind            nature/leafGreen      heart+wing:sky
  lingering_dread        shadow/bone           roar+hourglass
  anger_management       fury/gold             hourglass
  combat_mastery         steel/gold            sword@crossed
  battle_rhythm          earth/gold            bell+sword:steel
  bloodbath              junk/blood            droplet@heap
  colossal_might         fury/steel            gauntlet                                glow
`;

/**
 * aegis_first_dawn is the fullest row: shield+sunburst@behind+sigil_rune@bottomRight has three
 * pieces, two with their own placement, and is followed by three effects. Its effects begin with
 * arcs, while holy_light writes glow sparkle, so the effect column holds a list of one or more
 * words and must be read to the end of the line. The behind placement is found on first pieces, as
 * in devotion_aura, and here on a middle piece, so written order alone does not decide what sits
 * at the back. In bastion_sweep, shield(,,,0.6) leaves three slots empty and sets the fourth to
 * 0.6.
 */
export const paladinRows = `
  seal_of_righteousness  storm/holyGold        sigil_rune+sword:steel
  devotion_aura          storm/gold            sunburst@behind+chestplate
  blessing_of_might      fury/gold             fist                                    glow
  crusader_strike        fury/gold             sword+cross
  exorcism               holy/bone             skull+cross:silverWhite
  rebuke                 storm/gold            hand                                    arcs
  holy_taunt             fury/holyGold         bell+sunburst
  holy_shock             fire/holyGold         sunburst                                glow
  flash_of_light         storm/holyGold        cross                                   sparkle
  sacred_bulwark         holy/steel            shield+cross:silverWhite
  holy_light             holy/silverWhite      hand                                    glow sparkle
  divine_ascension       arcane/holyGold       ascension_seal                          glow
  hammer_of_justice      storm/gold            mace                                    crack
  hammer_of_grace        nature/holyGold       mace+heart                              sparkle
  devotion_ward          steel/holyGold        ascension_seal@behind+shield
  solar_step             fire/gold             boot+sunburst:holyGold
  dawn_devotion          fury/holyGold         sunburst+sword:steel
  sacred_form            holy/silverWhite      sunburst@behind+helm
  vowkeeper_strike       holy/steel            sword+shield
  righteous_fury         fire/holyGold         flame+shield:steel
  consecration           earth/holyGold        ascension_seal+flame:ember              glow
  recall_the_fallen      storm/holyGold        wing+cross
  divine_protection      frost/holyGold        shield                                  glow
  sacred_challenge       blood/holyGold        gauntlet                                arcs
  retribution_aura       arcane/gold           ascension_seal@behind+sword@crossed
  bastion_rite           earth/gold            shield+candle
  grace_devotion         frost/holyGold        droplet+sunburst
  lay_on_hands           holy/silverWhite      hand@pair                               glow
  mercy_lance            frost/holyGold        arrow+heart
  final_edict            blood/gold            scroll+mace
  solar_invocation       holy/ember            sunburst+hand:silverWhite
  faithforged_guard      steel/gold            gauntlet+sunburst:holyGold
  radiant_devotion       arcane/holyGold       sunburst                                sparkle
  life_covenant          nature/holyGold       heart+sigil_rune
  sunward_disc           storm/gold            coin+sunburst:holyGold                  motion
  hushbrand              shadow/holyGold       sigil_rune+bell
  bastion_sweep          fury/gold             shield(,,,0.6)                          arcs
  guardian_covenant      storm/silverWhite     shield+heart:holyGold
  dawnfall               holy/ember            meteor                                  glow
  dawns_embrace          holy/pink             sunburst@behind+heart
  holy_shield            holy/silverWhite      shield@heap
  valkyrs_calling        storm/silverWhite     wing+sword:gold
  avenging_wrath         fury/holyGold         wing                                    glow
  radiant_chorus         holy/silverWhite      bell@pair                               sparkle
  oath_chain             steel/gold            belt+cross:holyGold
  hammer_of_wrath        fire/gold             sunburst@behind+mace                    motion
  beacon_of_light        storm/holyGold        sunburst@behind+candle
  sun_gods_verdict       fire/holyGold         sunburst@behind+eye
  aegis_first_dawn       holy/holyGold         shield+sunburst@behind+sigil_rune@bottomRight  arcs glow sparkle
  veilbound_march        shadow/holyGold       boot                                    glow
  aura_mastery           holy/silverWhite      ascension_seal                          arcs
`;

/**
 * Which piece carries a placement changes the result even when the shapes match: measured_shot is
 * bow+crosshair, while aimed_shot is crosshair@behind+bow, naming the same two shapes with the
 * crosshair sent to the back. A lone paw serves three abilities, dismiss_pet, bloodtrail_assault
 * and unleash_beast, which differ by name pair and by effect: arcs, drips and glow. The placements
 * volley, pair and heap stand in for extra pieces, so arrow@volley needs no list of arrows. In
 * tame_beast both pieces state a colour, hand:leather and paw:gold, so neither repeats the pink in
 * its pair.
 */
export const hunterRows = `
  mend_pet               nature/leather        paw+heart:leafGreen
  wyvern_sting           shadow/venom          arrow+moon:silverWhite
  raptor_strike          blood/steel           dagger+claw_slash:bone
  trueshot_aura          earth/gold            crosshair
  aspect_of_the_hawk     storm/leather         wing                                    glow
  serpent_sting          nature/bone           fang+droplet:venom
  trailbreak             earth/leafGreen       boot+leaf                               motion
  arcane_shot            arcane/arcanePink     arrow                                   glow
  aspect_of_the_monkey   nature/gold           paw+wing:sky
  aspect_of_the_cheetah  treasure/earthBrown   paw+boot                                motion
  pack_command           fury/bone             paw+roar
  measured_shot          steel/gold            bow+crosshair
  hunting_momentum       earth/gold            arrow+lightning
  fieldcraft_reentry     nature/steel          boot+dagger
  bloodhook              blood/steel           pickaxe+droplet:blood
  wildheart              earth/leafGreen       heart+paw:gold
  concussive_shot        storm/steel           arrow+bell:gold
  shellskin              nature/earthBrown     pauldron+shield:steel
  counter_shot           shadow/steel          arrow+roar:bone
  tame_beast             nature/pink           hand:leather+paw:gold                   sparkle
  dismiss_pet            storm/silverWhite     paw                                     arcs
  revive_pet             holy/earthBrown       paw+cross:silverWhite
  wing_clip              blood/bone            wing+dagger:steel
  bestial_wrath          fury/earthBrown       roar+paw:gold                           glow
  cold_focus             frost/ice             eye+crosshair
  mongoose_bite          blood/bone            fang@pair
  volley                 nature/steel          arrow@volley
  frostjaw_trap          frost/steel           roar+snowflake:ice
  aimed_shot             earth/gold            crosshair@behind+bow
  shrapnel_charge        fire/steel            gear+flame:ember                        crack
  rapid_fire             fury/gold             bow+lightning
  stampede               earth/bone            paw@volley
  bloodtrail_assault     junk/blood            paw                                     drips
  unleash_beast          fire/bone             paw                                     glow
  startle_shot           storm/gold            arrow+eye
  deterrence             steel/earthBrown      pelt+shield:steel
  multi_shot             earth/steel           arrow@pair
  frost_trap             frost/ice             web+snowflake
  aspect_of_the_wild     nature/gold           sunburst@behind+fang:bone
  pack_rally             nature/gold           paw@heap
`;

/**
 * The columns sit closer together here than in the other three tables because the ids are shorter,
 * so splitting must rely on whitespace and not on a shared width. The first piece may carry a
 * colour as well as the second: ambush has void_brute:shadowPurple@behind and adrenaline_rush has
 * heart:blood. Numbers in the fourth slot may be negative, as in boot(,,,-0.7) for kick and
 * dagger(,,,-1.57) for hemorrhage, while backstab uses 2.67 on the same dagger shape. rupture ends
 * with two effects, crack and drips, on one plain heart.
 */
export const rogueRows = `
  sinister_strike   fury/steel            dagger                                  glow
  eviscerate        blood/bone            claw_slash+skull
  garrote           shadow/silverWhite    needle+droplet:blood
  stealth           shadow/steel          void_brute
  backstab          shadow/steel          dagger(,,,2.67)                         motion
  ambush            storm/steel           void_brute:shadowPurple@behind+dagger
  gouge             blood/gold            eye+dagger:steel
  kick              earth/steel           boot(,,,-0.7)                           arcs
  evasion           storm/silverWhite     boot@behind+wing
  kidney_shot       blood/leather         fist(,,,1.57)+lightning:gold
  cheap_shot        earth/bone            fist+sunburst:gold
  slice_and_dice    blood/steel           dagger@pair                             motion
  sprint            nature/gold           boot+wing:silverWhite                   motion
  sap               shadow/leather        mace+moon:silverWhite
  crippling_poison  junk/venom            potion+boot:leather
  venom_dart        nature/steel          needle+droplet:venom
  expose_armor      earth/steel           chestplate+dagger                       crack
  rupture           junk/blood            heart                                   crack drips
  instant_poison    nature/bone           fang@pair+droplet:venom
  deadly_poison     shadow/venom          potion+skull:bone
  vanish            junk/silverWhite      void_brute@behind+boot:shadowPurple
  adrenaline_rush   fury/gold             heart:blood+lightning
  blind             earth/bone            eye                                     sparkle
  cold_blood        frost/ice             heart+dagger:steel
  blade_flurry      storm/steel           sword@crossed                           arcs
  hemorrhage        blood/steel           dagger(,,,-1.57)+droplet:blood
  smoke_screen      junk/silverWhite      flame@heap
  flurry_of_knives  steel/steel           dagger@heap
  veilstrike        shadow/shadowPurple   moon+dagger:steel
  ghostly_strike    frost/silverWhite     skull@behind+dagger
  cloak_of_shadows  cloth/shadowPurple    pelt                                    glow
  shadowstep        shadow/silverWhite    boot+moon
  body_blow         fury/leather          fist                                    motion
  knockout_blow     shadow/gold           fist+moon:silverWhite                   sparkle
  thieves_chorus    treasure/gold         coin+bell
  preparation       parchment/steel       hourglass+dagger
  venomrend         shadow/venom          claw_slash                              drips
`;
