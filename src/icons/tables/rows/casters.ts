/**
 * Holds icon recipes for caster skills as plain text, one string per class, in the columns
 * readRecipeRows splits. Nothing is checked here: each background, palette, glyph and effect name
 * is looked up on parsing, and an unknown one throws. Whitespace splits the columns, so a space
 * inside a layer list would turn the rest into effect names. Ids must be unique across all strings
 * given to one readRecipeRows call, or it throws. In smite the unplaced sunburst becomes a badge
 * at (18, 18) scaled 0.52, and the bolt moves to (-4, -4) at 0.94.
 */
export const priestRows = `
  smite                 fire/holyGold         bolt+sunburst
  lesser_heal           holy/silverWhite      hand                                    sparkle
  power_word_fortitude  storm/holyGold        cross+heart:blood
  holy_nova             holy/holyGold         sunburst                                glow arcs
  shadow_word_pain      shadow/bone           skull+sigil_rune:shadowPurple
  veilstep              shadow/silverWhite    boot                                    sparkle
  mind_blast            arcane/shadowPurple   eye                                     glow crack
  power_word_shield     frost/holyGold        shield+sigil_rune                       glow
  renew                 holy/leafGreen        heart:leafGreen                         sparkle
  psychic_scream        shadow/shadowPurple   roar                                    arcs
  scouring_mercy        fire/holyGold         hand+flame
  prayer_of_healing     holy/silverWhite      cross@heap
  seraphic_vigil        storm/silverWhite     wing+eye:holyGold
  summon_tithefiend     shadow/shadowPurple   imp_head+coin:gold
  shadowform            arcane/shadowPurple   void_brute                              glow
  power_infusion        holy/ember            flame+cross:silverWhite
  heal                  nature/holyGold       cross                                   glow
  mind_flay             shadow/arcanePink     tendrils+eye
  martyrs_aegis         blood/holyGold        shield+droplet:blood
  choir_of_deliverance  storm/holyGold        bell@heap
  flash_heal            holy/silverWhite      cross+lightning:gold
  silence               shadow/steel          bell                                    crack
  mind_sear             shadow/arcanePink     flame+eye
  inner_focus           storm/holyGold        candle                                  glow
  desperate_prayer      blood/holyGold        hand@pair                               sparkle
`;

export const shamanRows = `
  frostbrand_weapon   frost/steel           axe+snowflake:ice
  lightning_bolt      storm/sky             lightning                               glow
  healing_wave        nature/sky            droplet+heart:leafGreen                 sparkle
  rockbiter_weapon    earth/steel           mace+gem:earthBrown
  lightning_shield    arcane/sky            shield+lightning:gold@inside
  earth_shock         earth/gold            lightning                               crack
  thunder_reservoir   storm/gold            potion+lightning
  flametongue_weapon  fire/steel            axe+flame:ember
  elemental_mastery   storm/ember           ascension_seal+lightning:sky
  galeheart_weapon    storm/silverWhite     axe+wing
  warspirit_cadence   fury/steel            axe@pair                                arcs
  stormstrike         storm/gold            lightning@behind+mace
  lifespring_weapon   nature/steel          mace+droplet:sky
  tidecall            drink/sky             droplet                                 arcs
  flame_shock         fire/gold             flame+lightning
  ghost_wolf          storm/ice             paw                                     glow
  frost_shock         frost/ice             snowflake+lightning:gold
  chain_heal          drink/leafGreen       heart@volley
  unleash_weapon      fury/sky              sunburst@behind+axe:steel
  chain_lightning     shadow/sky            lightning@heap                          glow
  stormsurge          storm/silverWhite     ascension_seal@behind+lightning         arcs
  earthquake          earth/earthBrown      sunburst                                crack
  bloodlust           blood/gold            roar+lightning
  elemental_trance    nature/sky            eye+lightning
  ancestor_return     storm/sky             void_brute+heart:leafGreen
  stoneward           earth/steel           shield                                  crack
  earthbind           earth/earthBrown      tendrils+boot:steel
  healing_stream      drink/sky             droplet@heap                            sparkle
  primal_exaltation   holy/earthBrown       ascension_seal+paw
`;

/**
 * Numbers in parentheses fill x, y, scale and turn by position, and an empty slot sets nothing, so
 * ice_lance gives only a turn of -0.785. Next to a place they override it: in dragons_breath the
 * claw_slash keeps its bottomRight position but takes scale 0.75. Without a place they still stop
 * a layer from becoming a corner badge. In flamestrike the seal lies behind, the flame is the main
 * layer at 0.94 and the lightning is the badge at 0.52. The blank line before double_blink only
 * groups the rows, as the parser skips a row with an empty id.
 */
export const mageRows = `
  fireball                fire/ember            bolt+flame@bottomRight                  glow
  frost_armor             frost/ice             chestplate+snowflake@topRight
  arcane_intellect        arcane/sky            eye                                     sparkle
  frostbolt               frost/ice             bolt                                    glow
  conjure_water           arcane/sky            potion                                  sparkle
  conjure_food            arcane/gold           bread                                   sparkle
  frost_nova              storm/ice             snowflake                               glow arcs
  arcane_missiles         arcane/arcanePink     bolt@volley                             glow
  temporal_barrier        arcane/gold           shield+hourglass
  arcane_surge            shadow/arcanePink     sunburst                                glow
  temporal_mend           arcane/leafGreen      heart+hourglass
  fire_blast              blood/ember           flame@heap
  pyroblast               fire/ember            sunburst@behind+flame(,,0.9)            glow
  hot_streak              fury/gold             lightning+flame:ember
  cauterize               blood/ember           heart+flame@inside
  blazing_barrier         fire/gold             shield+flame:ember@inside
  ice_lance               frost/ice             dagger(,,,-0.785)                       glow motion
  fingers_of_frost        frost/ice             hand                                    sparkle
  brain_freeze            storm/ice             skull+snowflake
  ice_barrier             frost/ice             shield+snowflake@inside
  blink                   arcane/sky            boot                                    sparkle motion
  polymorph               arcane/pink           sheep_head                              sparkle
  arcane_explosion        arcane/arcanePink     ascension_seal                          glow arcs
  temporal_echo           cloth/gold            hourglass@pair
  collective_reversal     holy/arcanePink       hourglass+wing:silverWhite
  flurry                  storm/ice             bolt@volley
  counterspell            shadow/arcanePink     sigil_rune+hand:silverWhite             crack
  presence_of_mind        cloth/sky             gem                                     glow
  summon_water_elemental  drink/sky             void_brute+droplet
  perfect_moment          treasure/arcanePink   sunburst@behind+hourglass               sparkle
  scorch                  fire/bone             hand+flame:ember
  combustion              blood/ember           eye+flame
  ignition                shadow/ember          candle                                  glow
  blizzard                frost/ice             snowflake@volley
  shatter                 storm/ice             gem                                     crack
  fireball_form           fire/ember            void_brute                              glow
  evocation               shadow/arcanePink     droplet                                 glow sparkle
  temporal_cascade        arcane/gold           hourglass@volley
  flamestrike             fire/gold             ascension_seal@behind+flame:ember+lightning
  icy_veins               frost/ice             heart+snowflake
  cone_of_cold            frost/ice             roar+snowflake
  arcane_power            arcane/gold           helm                                    glow
  temporal_rewind         storm/gold            hourglass(,,,-0.6)                      arcs
  temporal_hourglass      arcane/gold           hourglass                               glow
  dragons_breath          fire/ember            flame(,,1.15)+claw_slash@bottomRight(,,0.75)  arcs glow
  deep_freeze             frost/silverWhite     snowflake@behind+fist:ice
  ice_block               frost/ice             gem                                     glow
  frozen_orb              storm/ice             coin+snowflake@inside                   glow
  temporal_reversal       nature/gold           hourglass+cross:holyGold
  meteor                  fire/ember            meteor                                  glow
  glacial_spike           frost/ice             fang(,,1.1,3.14)                        glow
  glacial_front           storm/ice             gem@heap
  temporal_acceleration   fury/gold             hourglass+lightning                     motion
  ice_floes               frost/ice             boot+snowflake
  spellsteal              arcane/silverWhite    hand+gem:sky
  mass_barrier            arcane/sky            shield@heap
  greater_invisibility    cloth/silverWhite     void_brute@behind+eye:sky@inside
  rings_of_frost          frost/ice             crosshair+snowflake
  cold_snap               frost/ice             hourglass+snowflake
  overload                arcane/arcanePink     lightning                               glow
  power_echo              arcane/sky            sunburst@pair
  rune_of_power           arcane/gold           sigil_rune                              glow

  double_blink            arcane/sky            boot@pair
  blink_while_casting     storm/arcanePink      boot+bolt
  warded                  cloth/sky             shield+sigil_rune
  temporal_rift           shadow/arcanePink     hourglass                               crack
  snap_polymorph          shadow/pink           sheep_head+lightning:gold
  twin_frost_nova         storm/ice             snowflake@pair
  overflowing_power       arcane/sky            potion                                  glow drips
  elemental_convergence   storm/sky             ascension_seal
`;

/**
 * The parts of a layer must come in the order glyph, palette, place, numbers, as in
 * void_brute:shadowPurple@behind; in another order the pattern fails, the whole text is taken for
 * a glyph name and the lookup throws. In coven each eye has its own numbers, so none becomes a
 * badge and none is moved aside; a written 0, as in the third eye's x, does set the value, unlike
 * an empty slot. In corpse_explosion the crossed place makes two bones at 0.95, the second a
 * quarter turn from the first. In rain_of_fire one flame becomes three, growing from 0.6 through
 * 0.72 to 0.84.
 */
export const warlockRows = `
  voidfeast               shadow/shadowPurple   roar+gem:arcanePink
  death_coil              shadow/venom          bolt+skull
  summon_succubus         shadow/pink           imp_head+heart
  summon_felhunter        shadow/venom          paw+eye
  summon_felguard         blood/steel           helm+axe
  summon_doomguard        fire/shadowPurple     wing+imp_head:blood
  shadow_bolt             shadow/shadowPurple   bolt                                    glow
  demon_skin              junk/venom            chestplate+imp_head
  summon_imp              shadow/ember          imp_head                                glow
  immolate                fire/ember            flame                                   glow
  corruption              shadow/venom          skull                                   drips
  life_tap                blood/sky             droplet+hand:bone
  evil_eye                shadow/venom          eye                                     glow
  needle_of_fate          shadow/silverWhite    needle                                  glow
  soul_harvest            shadow/steel          moon+flame:sky
  raise_graveguard        junk/bone             skull+shield:steel
  chaos_bolt              fire/venom            bolt                                    glow
  conflagrate             blood/ember           sunburst+flame
  summon_voidwalker       storm/shadowPurple    void_brute
  fear                    arcane/bone           skull                                   arcs
  soul_lance              shadow/bone           arrow                                   glow
  curse_of_agony          blood/shadowPurple    sigil_rune+skull:bone
  sentence                shadow/blood          scroll+eye:venom
  raise_skeletal_warrior  shadow/bone           skull+sword:steel
  drain_life              shadow/venom          hand+heart:blood
  bone_armor              shadow/bone           chestplate+bone
  rain_of_fire            fire/ember            flame@rain                              drips
  spell_lock              shadow/steel          roar+sigil_rune:arcanePink
  cursed_accomplice       cloth/shadowPurple    void_brute+eye:venom
  corpse_explosion        nature/bone           sunburst:venom@behind+bone@crossed
  searing_pain            fire/bone             skull+flame:ember
  siphon_life             shadow/blood          heart+tendrils:venom
  raise_bone_mage         arcane/bone           skull+staff:sky
  shadowburn              fire/shadowPurple     flame                                   glow
  hex_of_violence         blood/shadowPurple    fist+sigil_rune
  ossuary_mark            junk/bone             crosshair+skull@inside
  cinderhide              fire/earthBrown       pelt+flame:ember
  umbral_anchor           shadow/venom          ascension_seal
  cruel_pact              blood/bone            scroll+dagger:steel
  reaping_command         nature/steel          moon+skull:bone
  desolation              earth/ember           skull                                   crack
  coven                   shadow/venom          eye(-11,-8,0.58)+eye:shadowPurple(10,-7,0.54)+eye(0,10,0.64)  glow arcs
  sacrifice_undead        shadow/bone           bone+flame:sky
  ruinous_brand           fire/blood            sigil_rune                              crack
  soulwell                shadow/venom          gem@heap                                glow
  vicarious_suffering     shadow/blood          heart@pair
  funeral_harvest         shadow/bone           candle+skull
  litany_of_guilt         cloth/shadowPurple    bell+skull:bone
  raise_gravewing         shadow/bone           wing+skull
  duskfire_claim          shadow/ember          hand+flame
  possess_evil_eye        arcane/venom          void_brute:shadowPurple@behind+eye
  unholy_command          shadow/venom          gauntlet+skull:bone
  summon_infernal         fire/earthBrown       void_brute+meteor:ember
  hour_of_judgment        blood/venom           hourglass+eye
  army_of_the_dead        shadow/bone           skull@heap
  metamorphosis           frost/shadowPurple    void_brute+skull:bone                   glow
  sacrilegious_march      shadow/ember          boot+flame
  curse_of_exhaustion     shadow/steel          boot+sigil_rune:shadowPurple
  howl_of_terror          shadow/bone           roar@pair
  dark_pact               blood/shadowPurple    shield+droplet:blood
  abyssal_rift            arcane/shadowPurple   crosshair                               glow crack
  maledict_gaze           blood/venom           eye                                     glow arcs
  soul_fragments          shadow/shadowPurple   gem
  destruction_ruin        fire/shadowPurple     meteor
  pyre_guardian           fire/ember            void_brute+flame:gold
`;

/**
 * A main layer with a place ignores the shift that makes room for a badge: in hurricane the three
 * leaves keep their heap positions at 0.58, the unplaced lightning still goes to the corner, and
 * the recipe ends up with four pieces. The three commas in claw_slash(,,,1.1) matter, since with
 * two the 1.1 would be read as a scale and not a turn. The palette after the slash belongs to the
 * whole recipe, and a layer's own one is set on that layer alone, as with the leafGreen leaf in
 * wrath. Only ids are checked for repeats, so rows sharing a glyph, such as growl and
 * challenging_roar, differ just by colours and effects.
 */
export const druidRows = `
  wrath                  nature/gold           bolt+leaf:leafGreen
  healing_touch          holy/leafGreen        hand+leaf                               sparkle
  mark_of_the_wild       arcane/pink           paw                                     glow
  rejuvenation           shadow/leafGreen      leaf                                    glow sparkle
  moonfire               storm/silverWhite     moon                                    glow
  bear_form              nature/earthBrown     paw
  maul                   earth/bone            paw+claw_slash:blood
  growl                  earth/leather         roar
  moonkin_form           shadow/leather        wing+moon:silverWhite
  feral_charge           nature/gold           paw+lightning                           motion
  swiftmend              nature/pink           ascension_seal+leaf:leafGreen           sparkle
  thorns                 earth/leafGreen       shield+tendrils
  enrage                 fury/earthBrown       paw                                     glow
  entangling_roots       nature/earthBrown     tendrils
  demoralizing_roar      shadow/earthBrown     roar+paw
  starfire               arcane/silverWhite    sunburst+arrow:sky
  cat_form               shadow/gold           eye+paw
  claw                   earth/bone            claw_slash
  ferocious_bite         blood/bone            roar                                    drips
  swipe                  nature/bone           claw_slash(,,,1.1)                      arcs
  moonseed               shadow/silverWhite    droplet+moon
  regrowth               nature/leafGreen      leaf@heap                               sparkle
  bash                   steel/earthBrown      paw+sunburst:gold
  rake                   blood/gold            claw_slash                              drips
  barkskin               nature/earthBrown     chestplate+leaf:leafGreen
  travel_form            nature/bone           tendrils+boot:leather                   motion
  prowl                  shadow/steel          paw+moon:silverWhite
  bear_charge            earth/steel           paw                                     motion
  frenzied_regeneration  fury/leafGreen        heart+paw:earthBrown
  faerie_fire            arcane/leafGreen      flame                                   sparkle
  overbloom              nature/pink           ascension_seal                          glow sparkle
  insect_swarm           nature/gold           wing@heap
  rip                    junk/blood            fang                                    drips
  dash                   storm/gold            paw@volley                              motion
  tigers_fury            fire/gold             eye+claw_slash:bone
  primal_reflexes        nature/gold           eye+wing:sky
  skull_bash             earth/bone            skull+sunburst:gold
  pounce                 shadow/gold           paw@pair
  hibernate              frost/silverWhite     moon+paw:earthBrown
  challenging_roar       fury/earthBrown       roar                                    arcs
  hurricane              storm/silverWhite     leaf:leafGreen@heap+lightning           arcs
  marrowbreak            blood/bone            bone                                    crack
  moonlash               arcane/silverWhite    moon                                    motion
  sunlance               holy/ember            arrow+sunburst
  typhoon                drink/sky             droplet(,,,1.2)                         arcs motion
  berserk                blood/ember           eye+paw:bone
  innervate              nature/sky            potion+leaf:leafGreen
  tranquility            drink/leafGreen       tendrils                                sparkle
  redharvest             blood/steel           moon+paw:bone
`;
