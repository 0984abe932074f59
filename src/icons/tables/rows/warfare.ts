/**
 * Icon recipes in the row layout that thornpeakRows uses, mostly built as matching sets. Each of
 * the first five groups has seven rows sharing one slash pair, one second glyph and one effect, so
 * just the id and the first glyph change; recolouring a set means editing all seven rows. In the
 * last group the amulet and ring rows give their second glyph a bracketed list with a blank first
 * slot, (,11,0.42) on amulets and (,-15,0.42) on rings. Column widths vary, as razorwind_torque
 * shows with a single space before its effect, so the fields are told apart by whitespace and not
 * by position.
 */
export const warfareRows = `
  furyforged_warhelm           fury/steel             helm+fist:blood                      glow
  furyforged_warspaulders      fury/steel             pauldron+fist:blood                  glow
  furyforged_warplate          fury/steel             hauberk+fist:blood                   glow
  furyforged_girdle            fury/steel             belt+fist:blood                      glow
  furyforged_legguards         fury/steel             trousers+fist:blood                  glow
  furyforged_gauntlets         fury/steel             gauntlet+fist:blood                  glow
  furyforged_sabatons          fury/steel             boot+fist:blood                      glow

  stormbound_crown             storm/silverWhite      helm+lightning:gold                  glow
  stormbound_spaulders         storm/silverWhite      pauldron+lightning:gold              glow
  stormbound_hauberk           storm/silverWhite      hauberk+lightning:gold               glow
  stormbound_waistguard        storm/silverWhite      belt+lightning:gold                  glow
  stormbound_legmail           storm/silverWhite      trousers+lightning:gold              glow
  stormbound_handguards        storm/silverWhite      gauntlet+lightning:gold              glow
  stormbound_greaves           storm/silverWhite      boot+lightning:gold                  glow

  ashstalker_cowl              fire/leather           void_brute+paw:ember                 glow
  ashstalker_shoulderguards    fire/leather           pauldron+paw:ember                   glow
  ashstalker_harness           fire/leather           jerkin+paw:ember                     glow
  ashstalker_waistband         fire/leather           belt+paw:ember                       glow
  ashstalker_legguards         fire/leather           trousers+paw:ember                   glow
  ashstalker_grips             fire/leather           gauntlet+paw:ember                   glow
  ashstalker_treads            fire/leather           boot+paw:ember                       glow

  cinderweave_cowl             fire/cloth             void_brute+flame:gold                glow
  cinderweave_mantle           fire/cloth             pauldron+flame:gold                  glow
  cinderweave_raiment          fire/cloth             robe+flame:gold                      glow
  cinderweave_cord             fire/cloth             belt+flame:gold                      glow
  cinderweave_legwraps         fire/cloth             trousers+flame:gold                  glow
  cinderweave_handwraps        fire/cloth             gauntlet+flame:gold                  glow
  cinderweave_slippers         fire/cloth             boot+flame:gold                      glow

  thornhide_headdress          nature/leather         void_brute+leaf:gold                 glow
  thornhide_mantle             nature/leather         pauldron+leaf:gold                   glow
  thornhide_vestment           nature/leather         tunic+leaf:gold                      glow
  thornhide_cinch              nature/leather         belt+leaf:gold                       glow
  thornhide_leggings           nature/leather         trousers+leaf:gold                   glow
  thornhide_gloves             nature/leather         gauntlet+leaf:gold                   glow
  thornhide_boots              nature/leather         boot+leaf:gold                       glow

  final_oath_medallion         fury/gold              amulet+sword:blood(,11,0.42)         glow
  razorwind_torque             storm/leafGreen        amulet+wing:silverWhite(,11,0.42) glow
  cinder_sigil_pendant         fire/gold              amulet+sigil_rune:ember(,11,0.42)    glow
  iron_vow_band                fury/steel             ring+shield:steel(,-15,0.42)         glow
  unbroken_circle              fury/gold              ring+sword:steel(,-15,0.42)          glow
  fleetblood_band              storm/blood            ring+droplet:blood(,-15,0.42)        glow
  last_step_signet             storm/steel            ring+boot:leather(,-15,0.42)         glow
  ashen_focus_ring             fire/bone              ring+flame:ember(,-15,0.42)          glow
  spellbreakers_seal           arcane/steel           ring+sigil_rune:sky(,-15,0.42)       glow
  final_argument_greatblade    fury/steel             sword+skull:blood                    glow
  first_blood_razor            fury/silverWhite       dagger+droplet:blood                 glow
  emberglass_warstaff          fire/ember             staff(,,0.85)+gem:gold               glow
`;
