// The people of the far lands.

/** To the tip of the hat. */
export const farFolkHeights: Record<string, number> = {
  // Farshore
  warden_coalfast: 1.86,
  riftwatch_ollun: 1.86,
  quartermaster_edda: 1.8,
  mender_saul: 1.82,
  bellkeeper_tam: 1.88,
  fisher_nell: 1.72,
  // Veiled Hollow
  keeper_saelwyn: 1.97,
  loremother_bryn: 1.71,
  provisioner_fenna: 1.8,
  wardsmith_orun: 1.88,
  archivist_tullo: 1.92,
  huntsman_deral: 1.81,
  // Drakelands
  gatecaptain_brannoc: 2.08,
  quartermaster_sela: 1.76,
  scout_yerrin: 1.74,
  // Frostveil
  warden_kaldra: 1.8,
  hearthkeeper_maeve: 1.77,
  scout_einna: 1.74,
  aurorist_veyla: 1.8,
  trapper_brosk: 1.95,
  // Amberfall
  reeve_ottoline: 1.86,
  waywatcher_sorrel: 1.83,
  ferrymaster_caddow: 1.99,
  orchardist_pomeline: 1.76,
  // Willowfen
  waykeeper_pell: 1.94,
  bridgewright_alden: 1.86,
  netter_maris: 1.74,
  mother_sedge: 1.9,
  // Nightbloom
  lamplighter_sorrel: 2.03,
  lira_dewsong: 1.73,
  weaver_amelle: 1.77,
  astronomer_cassian: 2.02,
  // Wraithwood
  lampman_cobb: 1.8,
  sexton_marrow: 2.03,
  widow_tansy: 1.76,
  vicar_creel: 1.73,
  // Palmreach
  strandwatcher_pell: 1.85,
  salvage_boss_ryna: 1.76,
  pearlmother_isha: 1.68,
  hermit_okku: 2.0,
  // Evergarden
  gatewarden_pell: 1.99,
  head_gardener_amaranth: 1.79,
  wickmother_sorrel: 1.76,
  gardener_yew: 1.76,
  // Galecrest
  watcher_maren: 1.79,
  harbormaster_odile: 1.76,
  keeper_bram: 1.84,
  salvager_edda: 1.74,
};

export const farFolkCarryingUpright = [
  'mender_saul',
  'fisher_nell',
  'keeper_saelwyn',
  'huntsman_deral',
  'scout_yerrin',
  'hearthkeeper_maeve',
  'scout_einna',
  'aurorist_veyla',
  'waywatcher_sorrel',
  'ferrymaster_caddow',
  'waykeeper_pell',
  'netter_maris',
  'mother_sedge',
  'lamplighter_sorrel',
  'lampman_cobb',
  'widow_tansy',
  'vicar_creel',
  'strandwatcher_pell',
  'hermit_okku',
  'gatewarden_pell',
  'gardener_yew',
  'watcher_maren',
  'keeper_bram',
  'salvager_edda',
];
