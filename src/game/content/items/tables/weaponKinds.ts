const ids = (text: string) => text.trim().split(/\s+/);

/** The shape of every weapon: it picks the model in the hand, the skins that fit and who may wield it. */
export const weaponsByKind = {
  sword: ids(`
    worn_sword ironedge_longsword thorium_warblade redbrook_blade valeborn_spellblade eastbrook_arming_sword
    eastbrook_greatsword gravecaller_blade verlans_oathblade maldrecs_soulbinder crossroads_saber mistcallers_edge
    zealotsbane_blade emberfang_warblade wyrmfang_greatblade kingsbane_last_oath highwatch_warblade
    highwatch_greatsword moonscale_saber deathless_greatblade final_argument_greatblade veilsteel_blade
    bonewrought_greatsword direfang_greatblade hoarfrost_edge wildheart_tuskblade greatfang_of_the_basin`),
  dagger: ids(`
    rusty_dagger whetted_iron_dirk keen_dirk moggers_shiv vale_carving_knife widowfang_dirk gravewardens_shiv
    caravan_warden_dirk mistbinder_kris mirejaw_biteblade sloomtooth_tidefang nhalias_dirgeblade riptide_dirk
    mirefen_skinner cultist_flayer ironvein_pickblade skullsplitter_dirk gutripper_shiv fang_of_korzul rimefang
    marrowpoint duskwhisper boneglass_shiv icevein_dirk tideglass_dirk drownedmoon_kris mirejaw_fang_knife
    drowned_choir_fang mistcallers_fang first_blood_razor duskfang_dirk wildheart_fangknife voidsong_dirk`),
  mace: ids(`
    training_mace copper_flanged_mace ironshod_maul bristleback_maul moggers_copper_cudgel bronzework_mace
    voss_sanctified_mace bogiron_mace brutoks_maul crag_warden_cudgel drownedmoon_maul nhalias_bell_maul
    fenshadow_maul gravewyrm_thornmaul maul_of_the_scourged_wilds wildsoul_maul`),
  axe: ids(`
    rusty_hatchet copper_bearded_axe arcanite_war_axe gorraks_cruel_chopper tunnelkings_spade gorraks_cleaver
    tradesman_hatchet deacons_cleaver drogmars_skullcleaver gravewyrm_cleaver pitlords_cleaver`),
  staff: ids(`
    gnarled_staff elderwood_battle_staff apprentice_staff hickory_shortstaff gravecaller_staff hollow_vigil_staff
    drovers_staff staff_of_drowned_prayers mirejaw_oracle_staff vaels_mist_staff fenreed_staff emberwood_staff
    ironvein_lantern_staff ogre_bonecharm_staff staff_of_velkhar staff_of_the_gravewyrm deathless_heartwood
    craghorn_staff lunar_tide_greatstaff emberglass_warstaff briarroot_staff cragthorn_greatstaff
    nightfangs_greatstaff gleamwood_stave wildheart_hexwood_staff`),
  wand: ids(`
    drowned_tide_scepter palecoil_rod drownedmoon_scepter corpse_candle_focus nhalias_litany_rod
    scepter_of_the_deathless_court stormcallers_focus`),
  polearm: ids(`
    tidereaver_gaff ironbark_boar_spear fen_reaver_glaive fanglords_beastspear`),
};
