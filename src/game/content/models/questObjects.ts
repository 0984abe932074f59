// The things that quests send one to find: where their files lie, and how large they are drawn.

/** The largest side, in yards. */
const USUAL_SIZE = 0.9;
const sizes: Readonly<Record<string, number>> = {
  weathered_ledger_page: 0.6,
  morthen_grimoire: 0.6,
  fen_muster_order: 0.6,
  highwatch_summons: 0.6,
  bastion_ward_stone: 3,
  unknown_alien_weaponry: 1.6,
  ogre_war_totem: 2,
  moongate_rubbing: 1.5,
  grave_sir_aldren: 1.6,
  grave_high_priest_malric: 1.6,
  grave_captain_voss: 1.6,
  monument_overlook: 2,
  monument_court: 2,
  monument_north: 2,
  evergarden_statue_rubbing: 2,
  wyrmwatch_warning_banner: 2.2,
  gullhaven_watchbell: 1.8,
  hedgewick_tool_cart: 1.6,
  silkbound_remains: 1.6,
  crypt_ritual_circle: 8.2,
  kal7_object_energy_crystal: 2,
  kal7_object_waypoint_crystal: 1.9,
  kal7_object_survey_compass: 1.2,
  kal7_object_tracking_map: 1.2,
  kal7_object_gather_patch: 1.2,
  kal7_object_switch: 1.2,
};
const fileNames: Readonly<Record<string, string>> = { fen_muster_order: 'fenbridge_muster_order' };

export const questObjectSize = (itemId: string): number => sizes[itemId] ?? USUAL_SIZE;
export const questPropModel = (itemId: string): string => `/models/quest/${fileNames[itemId] ?? itemId}.glb`;

/** What is used where it stands: it stays, and shows that it was lit, rung, read or filled. */
const lasting: ReadonlySet<string> = new Set([
  'bastion_ward_stone',
  'evergarden_statue_rubbing',
  'gallowmere_grave_candle',
  'grave_captain_voss',
  'grave_high_priest_malric',
  'grave_sir_aldren',
  'gullhaven_watchbell',
  'hollow_sealstone',
  'monument_court',
  'monument_north',
  'monument_overlook',
  'moongate_rubbing',
  'shear_storm_lantern',
  'sunken_offering_bowl',
  'vigil_star_chart',
  'wyrmwatch_warning_banner',
]);
/** What a player carries off, although the rules keep it there for the next one. */
const carriedOff: ReadonlySet<string> = new Set([
  'amberfall_sap_bucket',
  'barrow_grave_offering',
  'bridgemere_toll_chest',
  'fenway_mooring_line',
  'gloamfield_nightbloom',
  'hearth_ember_cache',
  'hedgewick_tool_cart',
  'mere_ferry_lantern',
  'pearlwake_cargo_crate',
  'scorched_supply_crate',
  'silkbound_remains',
  'sprung_trap',
  'wreckfield_flotsam_crate',
]);

export const isLastingQuestObject = (itemId: string): boolean => lasting.has(itemId);
export const isCarriedOff = (itemId: string): boolean => carriedOff.has(itemId);
export const usedQuestModel = (itemId: string): string | null =>
  lasting.has(itemId) ? `/models/quest/${itemId}_used.glb` : null;
