// Which model a weapon item shows, and how each model sits in the hand. A model's name is that of its file.
import type { ArmorRank } from './bodyParts';

const byMember = (groups: Record<string, readonly string[]>): Readonly<Record<string, string>> =>
  Object.fromEntries(Object.entries(groups).flatMap(([group, members]) => members.map((member) => [member, group])));

/** Item id to model name. */
export const itemWeaponModels = byMember({
  sword_a: ['worn_sword'],
  sword_b: ['eastbrook_arming_sword', 'ironedge_longsword', 'veilsteel_blade'],
  adv_sword_1handed: ['thorium_warblade', 'highwatch_warblade'],
  sword_c: ['gravecaller_blade', 'emberfang_warblade'],
  sword_d: ['redbrook_blade', 'crossroads_saber'],
  sword_e: ['mistcallers_edge', 'zealotsbane_blade', 'hoarfrost_edge'],
  sword_f: ['kingsbane_last_oath'],
  sword_g: ['valeborn_spellblade', 'maldrecs_soulbinder'],
  adv_sword_2handed: ['eastbrook_greatsword', 'highwatch_greatsword', 'verlans_oathblade', 'moonscale_saber'],
  adv_sword_2handed_color: [
    'wyrmfang_greatblade',
    'deathless_greatblade',
    'final_argument_greatblade',
    'bonewrought_greatsword',
    'direfang_greatblade',
    'wildheart_tuskblade',
    'greatfang_of_the_basin',
  ],
  dagger_a: [
    'rusty_dagger',
    'vale_carving_knife',
    'mirefen_skinner',
    'ironvein_pickblade',
    'caravan_warden_dirk',
    'mirejaw_fang_knife',
  ],
  dagger_b: [
    'icevein_dirk',
    'keen_dirk',
    'whetted_iron_dirk',
    'mistbinder_kris',
    'mirejaw_biteblade',
    'cultist_flayer',
    'tideglass_dirk',
    'duskfang_dirk',
  ],
  dagger_c: [
    'moggers_shiv',
    'widowfang_dirk',
    'nhalias_dirgeblade',
    'riptide_dirk',
    'gutripper_shiv',
    'fang_of_korzul',
    'drowned_choir_fang',
  ],
  adv_dagger: [
    'gravewardens_shiv',
    'drownedmoon_kris',
    'sloomtooth_tidefang',
    'skullsplitter_dirk',
    'first_blood_razor',
    'mistcallers_fang',
    'wildheart_fangknife',
    'voidsong_dirk',
  ],
  ice_fang: ['rimefang'],
  redskull_dagger: ['marrowpoint'],
  purple_dagger: ['duskwhisper'],
  whittler_s_knife: ['boneglass_shiv'],
  staff_a: ['gnarled_staff', 'hickory_shortstaff', 'fenreed_staff'],
  staff_b: ['craghorn_staff', 'apprentice_staff', 'briarroot_staff', 'gleamwood_stave'],
  staff_c: [
    'gravecaller_staff',
    'staff_of_drowned_prayers',
    'mirejaw_oracle_staff',
    'hollow_vigil_staff',
    'cragthorn_greatstaff',
  ],
  staff_d: ['emberwood_staff', 'ironvein_lantern_staff', 'elderwood_battle_staff', 'staff_of_velkhar'],
  adv_staff: [
    'vaels_mist_staff',
    'ogre_bonecharm_staff',
    'nightfangs_greatstaff',
    'emberglass_warstaff',
    'lunar_tide_greatstaff',
  ],
  adv_druid_staff: ['staff_of_the_gravewyrm', 'deathless_heartwood', 'drovers_staff', 'wildheart_hexwood_staff'],
  wand_a: ['drowned_tide_scepter', 'corpse_candle_focus'],
  wand_b: ['drownedmoon_scepter', 'nhalias_litany_rod', 'stormcallers_focus'],
  adv_wand: ['palecoil_rod', 'scepter_of_the_deathless_court'],
  hammer_a: ['training_mace', 'bronzework_mace', 'copper_flanged_mace'],
  hammer_b: ['moggers_copper_cudgel', 'crag_warden_cudgel'],
  hammer_c: ['voss_sanctified_mace', 'bogiron_mace'],
  hammer_d: [
    'bristleback_maul',
    'brutoks_maul',
    'drownedmoon_maul',
    'nhalias_bell_maul',
    'ironshod_maul',
    'fenshadow_maul',
    'gravewyrm_thornmaul',
    'maul_of_the_scourged_wilds',
    'wildsoul_maul',
  ],
  axe_a: ['rusty_hatchet', 'copper_bearded_axe'],
  axe_b: ['drogmars_skullcleaver'],
  axe_c: ['deacons_cleaver'],
  axe_d: ['gorraks_cruel_chopper', 'arcanite_war_axe'],
  adv_axe_1handed: ['gorraks_cleaver', 'tradesman_hatchet', 'gravewyrm_cleaver', 'pitlords_cleaver'],
  adv_axe_2handed: ['tunnelkings_spade'],
  scythe: ['fen_reaver_glaive'],
  spear_a: ['tidereaver_gaff', 'ironbark_boar_spear', 'fanglords_beastspear'],
});

/** Model name to family. */
export const weaponFamilies = byMember({
  '1H_Axe': ['axe_1handed'],
  '2H_Axe': ['axe_2handed'],
  '1H_Crossbow': ['crossbow_1handed'],
  '2H_Crossbow': ['crossbow_2handed'],
  '1H_Sword': ['sword_1handed'],
  '2H_Sword': ['sword_2handed'],
  '2H_Staff': ['staff'],
  Knife: ['dagger'],
  '1H_Wand': ['wand'],
  VAR_SWORD: [
    'sword_a',
    'sword_b',
    'sword_c',
    'sword_d',
    'sword_e',
    'sword_f',
    'sword_g',
    'adv_sword_1handed',
    'adv_sword_2handed',
    'adv_sword_2handed_color',
    'emberfang_sword',
    'redskull_sword',
    'purple_sword',
    'wrought_iron_longsword',
    'guildmark_arming_sword',
    'solheim_last_light_of_the_dawn',
    'cinderbrand',
    'rude_awakening_sword',
  ],
  VAR_DAGGER: [
    'dagger_a',
    'dagger_b',
    'dagger_c',
    'adv_dagger',
    'redskull_dagger',
    'purple_dagger',
    'ice_fang',
    'frostbite',
    'astravyr_fang_of_the_fallen_star',
    'whittler_s_knife',
    'ashspark_shiv',
    'guildmark_dirk',
  ],
  VAR_STAFF: [
    'staff_a',
    'staff_b',
    'staff_c',
    'staff_d',
    'adv_staff',
    'adv_druid_staff',
    'redskull_staff',
    'purple_staff',
    'cosmarch_spire_of_the_endless_void',
    'hoarfrost_vigil',
    'knotted_oak_stave',
    'forgeheart_stave',
    'brasscrown_walking_staff',
  ],
  VAR_AXE: [
    'axe_a',
    'axe_b',
    'axe_c',
    'axe_d',
    'hammer_a',
    'hammer_b',
    'hammer_c',
    'hammer_d',
    'adv_axe_1handed',
    'adv_axe_2handed',
    'redskull_hammer',
    'purple_axe',
    'notched_woodaxe',
    'iron_field_hammer',
    'skyrender_the_firmament_s_wound',
    'glaciersplit',
    'brasscap_hatchet',
    'emberbite',
  ],
  VAR_POLEARM: ['halberd', 'spear_a', 'spear_b', 'scythe'],
  VAR_WAND: [
    'wand_a',
    'wand_b',
    'adv_wand',
    'redskull_wand',
    'purple_wand',
    'peeled_birch_wand',
    'emberwish_mote_of_the_dying_sun',
    'shard_of_everwinter',
    'emberwrought_wand',
    'lacquered_rod',
  ],
  VAR_CROSSBOW: [
    'simple_farmhand_crossbow',
    'meteorlatch_the_sky_s_last_judgment',
    'cinderlatch',
    'encore_the_second_falling_star',
  ],
  VAR_MACE: ['starfall_judgment_of_the_heavens', 'rimecrusher', 'tempered_flanged_mace'],
  VAR_BOW: ['winterbite', 'fletcher_s_guild_bow'],
  VAR_HAMMER: ['smoulderfall'],
});

export interface GripOffset {
  /** Metres. */
  position?: readonly [number, number, number];
  /** Degrees about x, y and z. */
  rotation?: readonly [number, number, number];
  scale?: number;
}

export const weaponGripOffsets: Readonly<Record<string, GripOffset>> = {
  notched_woodaxe: { position: [0.1249, 0.0794, 0.0321], rotation: [180, -8.7527, 180], scale: 0.85 },
  peeled_birch_wand: { position: [0.01, 0.02, 0.02] },
  knotted_oak_stave: { position: [-0.1, 0.57, 0.02], rotation: [-180, 0, 0], scale: 0.85 },
  redskull_sword: { scale: 1.3 },
  simple_farmhand_crossbow: { position: [0.155, 0.0684, 0.2319], rotation: [95.2624, 0, 0], scale: 0.65 },
  guildmark_arming_sword: { position: [0, 0.01, 0], rotation: [15, 5, 0], scale: 0.95 },
  brasscap_hatchet: { position: [0.0585, 0.0588, 0.0529], rotation: [-162.524, 1.1883, -177.4091], scale: 0.9 },
  solheim_last_light_of_the_dawn: { position: [-0.1787, -0.0279, -0.273], rotation: [-2.9988, 0, 0], scale: 1.4 },
  skyrender_the_firmament_s_wound: {
    position: [0.0662, 0.0855, -0.0044],
    rotation: [4.898, 0.5818, -34.2432],
    scale: 1.3,
  },
  cosmarch_spire_of_the_endless_void: {
    position: [-0.0725, 0.7123, 0.0769],
    rotation: [-149.1828, -80.6499, -141.918],
    scale: 1.5,
  },
  emberwish_mote_of_the_dying_sun: {
    position: [-0.2681, 0.2224, 0.0872],
    rotation: [135.4907, -79.3213, 111.7394],
    scale: 1.3,
  },
  meteorlatch_the_sky_s_last_judgment: { position: [-0.2705, 0.0871, -0.0149], rotation: [90.1927, -3.4743, 93.1768] },
  wrought_iron_longsword: { scale: 0.85 },
  iron_field_hammer: { scale: 0.75 },
  astravyr_fang_of_the_fallen_star: { scale: 1.2 },
  starfall_judgment_of_the_heavens: {
    position: [-0.0598, 0.1954, -0.0137],
    rotation: [53.2074, 68.0435, -51.3048],
    scale: 1.65,
  },
  ice_fang: { scale: 1.25 },
  purple_dagger: { position: [0, 0.23, 0], scale: 0.55 },
  redskull_dagger: { position: [0, 0.44, 0] },
  glaciersplit: { position: [0.0713, 0.0779, -0.0096], rotation: [180, -7.6717, -165.7991], scale: 1.35 },
  rimecrusher: { rotation: [-50.9571, -60.9258, -57.8216], scale: 1.8 },
  frostbite: { position: [-0.0279, 0.0048, 0.0849], scale: 1.55 },
  winterbite: { position: [-0.0439, -0.0034, 0.0066], rotation: [-164.6994, -29.0522, -148.7048], scale: 1.39 },
  cinderlatch: { position: [0.1565, 0.1562, -0.0917], rotation: [94.6767, -12.6224, 138.9958], scale: 0.65 },
  encore_the_second_falling_star: {
    position: [-0.0268, 0.0704, -0.0141],
    rotation: [-140.4492, 5.0614, 104.6019],
    scale: 1.2,
  },
  emberbite: { position: [-0.0061, 0.1097, 0] },
  smoulderfall: { rotation: [0, 0, -12.429], scale: 0.9 },
  ashspark_shiv: { position: [0, -0.0745, 0.0717], rotation: [14.7156, 0, 0] },
  forgeheart_stave: { position: [0, 0.1168, 0], scale: 1.1 },
  emberwrought_wand: { position: [-0.1158, 0.7129, 0], rotation: [101.5834, 80.5884, 78.5684], scale: 1.2 },
  tempered_flanged_mace: { position: [0, 0.12, 0], rotation: [5, 0, 0] },
  guildmark_dirk: { position: [-0.0006, -0.0285, 0.0472], rotation: [-180, -89.2652, -180], scale: 1.1 },
  lacquered_rod: { position: [0.0606, 0.1259, -0.0094], rotation: [0, 0, -46.2693] },
  fletcher_s_guild_bow: { position: [-0.2237, 0, 0.0851], scale: 1.39 },
  shard_of_everwinter: { position: [0, 0.0687, 0.1538], rotation: [35.7041, 0, 0] },
};

/** The models that have a file. */
export const weaponModelList = [
  'sword_a',
  'sword_b',
  'sword_c',
  'sword_d',
  'sword_g',
  'adv_sword_2handed',
  'dagger_a',
  'dagger_b',
  'dagger_c',
  'adv_dagger',
  'staff_a',
  'staff_b',
  'staff_c',
  'adv_druid_staff',
  'axe_a',
  'axe_d',
  'adv_axe_1handed',
  'adv_axe_2handed',
  'hammer_a',
  'hammer_b',
  'hammer_d',
  'wand_a',
  'spear_a',
  'crossbow_2handed',
  'shield_round',
  'offhand_lantern',
  'spellbook_open',
  'offhand_orb',
  'sword_e',
  'sword_f',
  'adv_sword_1handed',
  'adv_sword_2handed_color',
  'whittler_s_knife',
  'staff_d',
  'adv_staff',
  'axe_b',
  'axe_c',
  'hammer_c',
  'scythe',
  'wand_b',
  'adv_wand',
  'fishing_rod',
  'work_mallet',
] as const;
export type WeaponModel = (typeof weaponModelList)[number];

/** The looks that a weapon can wear; each has a file of its own, by its skin's id. */
export const weaponSkinModels = [
  'guildmark_arming_sword',
  'brasscap_hatchet',
  'tempered_flanged_mace',
  'guildmark_dirk',
  'brasscrown_walking_staff',
  'lacquered_rod',
  'fletcher_s_guild_bow',
  'cinderbrand',
  'emberbite',
  'smoulderfall',
  'ashspark_shiv',
  'forgeheart_stave',
  'emberwrought_wand',
  'cinderlatch',
  'glaciersplit',
  'rimecrusher',
  'frostbite',
  'hoarfrost_vigil',
  'shard_of_everwinter',
  'winterbite',
  'solheim_last_light_of_the_dawn',
  'skyrender_the_firmament_s_wound',
  'starfall_judgment_of_the_heavens',
  'astravyr_fang_of_the_fallen_star',
  'cosmarch_spire_of_the_endless_void',
  'emberwish_mote_of_the_dying_sun',
  'meteorlatch_the_sky_s_last_judgment',
  'encore_the_second_falling_star',
] as const;
export type WeaponSkinModel = (typeof weaponSkinModels)[number];

/** By cast, what takes the weapons' place in the hand. Null: the work is done with bare hands. */
export const workTools: Readonly<Record<string, WeaponModel | null | undefined>> = {
  fishing: 'fishing_rod',
  crafting: 'work_mallet',
  salvaging: 'work_mallet',
  disenchanting: null,
  enchanting_apply: null,
  tool_recharge: null,
};

/** Where the line leaves the rod, in metres from the grip. */
export const ROD_TIP = [0, 1.95, 0.3] as const;

const familyStandIns: Record<string, WeaponModel> = {
  '1H_Axe': 'axe_a',
  '2H_Axe': 'adv_axe_2handed',
  '1H_Crossbow': 'crossbow_2handed',
  '1H_Sword': 'sword_b',
  '2H_Sword': 'adv_sword_2handed',
  '2H_Staff': 'staff_b',
  Knife: 'dagger_a',
  '1H_Wand': 'wand_a',
  VAR_SWORD: 'sword_b',
  VAR_DAGGER: 'dagger_b',
  VAR_STAFF: 'staff_b',
  VAR_AXE: 'adv_axe_1handed',
  VAR_POLEARM: 'spear_a',
  VAR_WAND: 'wand_a',
  VAR_CROSSBOW: 'crossbow_2handed',
  VAR_MACE: 'hammer_a',
  VAR_BOW: 'crossbow_2handed',
  VAR_HAMMER: 'hammer_d',
};
/** Where the family's plain model would be the wrong kind of weapon. */
const ownStandIns: Record<string, WeaponModel> = {
  redskull_hammer: 'hammer_d',
  iron_field_hammer: 'hammer_a',
};

const furtherModels = new Set<string>();

/** Of another game in the same engine: families by name. An item that shows one bears the same name. */
export function addWeaponModels(families: Readonly<Record<string, string>>): void {
  Object.assign(weaponFamilies, families);
  for (const name of Object.keys(families)) {
    furtherModels.add(name);
    Object.assign(itemWeaponModels, { [name]: name });
  }
}

/** The file that shows a model: its own, or the plain one of its family. */
export function shownWeaponModel(name: string): string {
  if (furtherModels.has(name)) return name;
  return (
    [...weaponModelList, ...weaponSkinModels].find((model) => model === name) ??
    ownStandIns[name] ??
    familyStandIns[weaponFamilies[name]] ??
    'sword_b'
  );
}

/** A plain one, a skin and what nobody owns have no rank. */
export function weaponModelUrl(name: string, rank: ArmorRank = 'common'): string {
  return `/models/weapons/${shownWeaponModel(name)}${rank === 'common' || furtherModels.has(name) ? '' : `_${rank}`}.glb`;
}
