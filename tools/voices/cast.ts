// Who speaks with which voice. Whoever stands in one place with others must be known with closed eyes.

export interface Voice {
  /** Voices of the model and their shares. Blend within one sex, and give the first one two thirds: it sets the accent. */
  blend: string;
  /** 1 is the model's own. */
  pace?: number;
  /** A larger body: lower and darker, without speaking more slowly. */
  size?: number;
  /** What the place or the throat adds (`rooms.ts`). */
  room?: 'spirit' | 'crypt' | 'beast' | 'dragon' | 'stone' | 'drowned';
  /** What he calls a player whose name and trade a recording can't know. */
  calls?: string;
}

const aldric: Voice = { blend: 'bm_george:2 am_michael:1', pace: 0.95 };
const halven: Voice = { blend: 'am_michael:2 im_nicola:1', pace: 0.9, size: 0.96 };
const maren: Voice = { blend: 'af_nova:2 af_sky:1', pace: 1.08 };

/** By their template. */
export const people: Readonly<Record<string, Voice>> = {
  // Eastbrook
  the_merchant: { blend: 'em_alex:2 bm_fable:1', pace: 0.95, calls: 'stranger' },
  marshal_redbrook: { blend: 'bm_lewis:2 bm_daniel:1', calls: 'soldier' },
  trader_wilkes: { blend: 'am_puck:2 bm_fable:1', pace: 1.08, size: 0.97 },
  apothecary_lin: { blend: 'bf_lily:2 bf_emma:1' },
  brother_aldric: aldric,
  smith_haldren: { blend: 'am_onyx:2 am_fenrir:1', size: 1.03, calls: 'stranger' },
  fisherman_brandt: { blend: 'am_santa:2 bm_lewis:1', pace: 0.95, size: 1.04 },
  foreman_odell: { blend: 'am_fenrir:2 am_liam:1', size: 1.05 },
  bursar_fernando: { blend: 'im_nicola:2 bm_daniel:1', size: 0.93 },
  card_master: { blend: 'jm_kumo:2 bm_fable:1' },
  groundskeeper_bram: { blend: 'am_liam:2 bm_george:1', size: 1.06 },
  chronicler_saul: { blend: 'bm_daniel:2 am_echo:1', size: 0.95 },
  forgemistress_darva: { blend: 'af_kore:2 af_nova:1', size: 1.04, calls: 'stranger' },
  cook_marlow: { blend: 'hm_psi:2 bm_fable:1', size: 1.04 },
  weaver_ottilie: { blend: 'bf_isabella:2 bf_alice:1', calls: 'dear' },
  tinker_gizzel: { blend: 'am_eric:2 am_puck:1', pace: 1.05, size: 0.87 },
  fury: { blend: 'am_adam:2 jm_kumo:1', pace: 0.92, size: 1.08 },
  brother_halven: halven,
  // Fenbridge
  warden_fenwick: { blend: 'bm_daniel:2 bm_lewis:1', pace: 0.97, size: 1.05, calls: 'traveller' },
  brother_aldric_fen: aldric,
  provisioner_hale: { blend: 'am_puck:2 am_liam:1', pace: 1.06 },
  herbalist_yara: { blend: 'bf_emma:2 if_sara:1', pace: 0.88, size: 1.04 },
  scout_maren: maren,
  bursar_petra_vell: { blend: 'bf_isabella:2 hf_beta:1', pace: 0.95 },
  chronicler_osric_fenn: { blend: 'bm_fable:2 am_eric:1', size: 0.95 },
  tanner_hesk: { blend: 'am_onyx:2 im_nicola:1', pace: 0.95, calls: 'stranger' },
  brother_halven_marsh: halven,
  // Highwatch and the stables
  captain_thessaly: { blend: 'af_kore:2 bf_emma:1', pace: 0.98, size: 1.02, calls: 'soldier' },
  brother_aldric_highwatch: aldric,
  brother_aldric_raid: aldric,
  scout_maren_highwatch: maren,
  quartermaster_bree: { blend: 'bf_emma:2 bf_alice:1', pace: 0.98, calls: 'soldier' },
  armorer_hode: { blend: 'bm_lewis:2 am_onyx:1', size: 1.04 },
  heroic_quartermaster: { blend: 'hm_omega:2 bm_lewis:1', pace: 0.95, size: 0.96 },
  warmarshal_draven_kole: { blend: 'am_fenrir:2 am_adam:1', size: 1.08, pace: 0.95, calls: 'soldier' },
  loremaster_caddis: { blend: 'am_santa:2 bm_fable:1', pace: 1.02 },
  auctioneer_voss: { blend: 'am_eric:2 bm_daniel:1', size: 0.97, pace: 1.06 },
  bursar_aldous_crane: { blend: 'bm_daniel:2 im_nicola:1', pace: 0.93, size: 0.97 },
  stablemaster_marla: { blend: 'af_heart:2 af_kore:1', pace: 0.97, size: 1.04 },
  chronicler_edda_hartwell: { blend: 'bf_lily:2 af_sarah:1', size: 1.03 },
  alchemist_verane: { blend: 'bf_isabella:2 ff_siwis:1', pace: 1.03 },
  tidewatcher_ondrel: { blend: 'bm_george:2 hm_psi:1', pace: 0.92, size: 1.03, calls: 'stranger' },
  // Eldergleam
  keeper_saelwyn: { blend: 'bf_emma:2 ff_siwis:1', pace: 0.93, calls: 'stranger' },
  loremother_bryn: { blend: 'bf_alice:2 hf_beta:1', pace: 0.87, size: 1.06 },
  provisioner_fenna: { blend: 'af_heart:2 bf_lily:1', pace: 1.04 },
  wardsmith_orun: { blend: 'bm_lewis:2 jm_kumo:1', pace: 0.93, size: 1.03 },
  archivist_tullo: { blend: 'bm_fable:2 am_santa:1', pace: 1.05, size: 0.95 },
  huntsman_deral: { blend: 'am_echo:2 am_michael:1', pace: 0.93 },
  // Wyrmwatch
  gatecaptain_brannoc: { blend: 'am_adam:2 bm_lewis:1', size: 1.07 },
  quartermaster_sela: { blend: 'af_river:2 af_alloy:1', pace: 1.03 },
  scout_yerrin: { blend: 'af_sky:2 af_nicole:1', pace: 1.08 },
  // Icemantle
  warden_kaldra: { blend: 'af_kore:2 af_alloy:1', pace: 0.93, size: 1.05 },
  hearthkeeper_maeve: { blend: 'bf_alice:2 af_heart:1', pace: 0.98, size: 1.04 },
  scout_einna: { blend: 'af_sky:2 bf_lily:1' },
  aurorist_veyla: { blend: 'ff_siwis:2 bf_isabella:1', pace: 1.04 },
  trapper_brosk: { blend: 'am_onyx:2 am_michael:1', pace: 0.9, size: 1.04 },
  // Lanternmere
  reeve_ottoline: { blend: 'bf_isabella:2 bf_lily:1', size: 1.03 },
  waywatcher_sorrel: { blend: 'am_liam:2 am_echo:1', pace: 0.96 },
  ferrymaster_caddow: { blend: 'bm_lewis:2 am_santa:1', pace: 0.94, size: 1.04 },
  orchardist_pomeline: { blend: 'bf_alice:2 if_sara:1', pace: 0.96 },
  // Bridgemere
  waykeeper_pell: { blend: 'am_michael:2 am_liam:1', pace: 0.9 },
  bridgewright_alden: { blend: 'bm_george:2 bm_lewis:1', pace: 1.02, size: 1.04 },
  netter_maris: { blend: 'hf_beta:2 bf_emma:1', pace: 1.02 },
  mother_sedge: { blend: 'bf_lily:2 hf_beta:1', pace: 0.88, size: 1.08 },
  // Moonrest
  lamplighter_sorrel: { blend: 'am_michael:2 bm_lewis:1', pace: 0.92 },
  lira_dewsong: { blend: 'bf_emma:2 af_nicole:1', pace: 1.02 },
  weaver_amelle: { blend: 'af_sarah:2 bf_isabella:1', pace: 0.95 },
  astronomer_cassian: { blend: 'bm_fable:2 am_puck:1', pace: 1.06 },
  // Gallowmere
  lampman_cobb: { blend: 'bm_daniel:2 am_onyx:1', pace: 0.92, size: 1.03 },
  sexton_marrow: { blend: 'bm_lewis:2 hm_omega:1', pace: 0.88 },
  widow_tansy: { blend: 'bf_alice:2 bf_emma:1', pace: 0.9, size: 1.05 },
  vicar_creel: { blend: 'am_santa:2 bm_george:1', pace: 0.96 },
  // Drifthaven
  strandwatcher_pell: { blend: 'hm_psi:2 am_echo:1', pace: 1.04 },
  salvage_boss_ryna: { blend: 'af_alloy:2 af_aoede:1', pace: 1.02, size: 1.04, calls: 'stranger' },
  pearlmother_isha: { blend: 'hf_alpha:2 bf_emma:1', pace: 0.87, size: 1.08 },
  hermit_okku: { blend: 'im_nicola:2 hm_omega:1', pace: 0.88 },
  // The Evergarden
  gatewarden_pell: { blend: 'bm_daniel:2 bm_fable:1', pace: 0.95 },
  head_gardener_amaranth: { blend: 'bf_isabella:2 if_sara:1', pace: 0.97 },
  wickmother_sorrel: { blend: 'bf_lily:2 bf_alice:1', size: 1.06 },
  gardener_yew: { blend: 'am_santa:2 am_michael:1', pace: 0.88, size: 1.03 },
  // Wickharbor
  watcher_maren: { blend: 'af_sarah:2 af_sky:1' },
  harbormaster_odile: { blend: 'bf_emma:2 af_alloy:1', pace: 1.02, size: 1.05 },
  keeper_bram: { blend: 'bm_lewis:2 bm_george:1', pace: 0.92 },
  salvager_edda: { blend: 'bf_alice:2 bf_isabella:1', pace: 0.93, size: 1.1 },
  // The Farshore
  warden_coalfast: { blend: 'am_adam:2 am_michael:1', pace: 0.94, calls: 'soldier' },
  riftwatch_ollun: { blend: 'am_eric:2 bm_fable:1', pace: 1.02 },
  quartermaster_edda: { blend: 'af_river:2 af_kore:1', size: 1.04 },
  mender_saul: { blend: 'am_echo:2 am_onyx:1', size: 0.98 },
  bellkeeper_tam: { blend: 'am_puck:2 am_santa:1', pace: 1.04 },
  fisher_nell: { blend: 'af_jessica:2 bf_lily:1', pace: 1.08 },
  // At every graveyard
  spirit_healer: { blend: 'bf_emma:1 bf_isabella:1', pace: 0.85, room: 'spirit' },
};

/** By their template, too; some have a namesake among the people. */
export const creatures: Readonly<Record<string, Voice>> = {
  mogger: { blend: 'am_fenrir:2 am_onyx:1', size: 1.22, pace: 0.92, room: 'beast' },
  gorrak: { blend: 'am_fenrir:2 am_echo:1', size: 1.08 },
  grix_the_tunnelking: { blend: 'am_eric:2 am_puck:1', size: 0.82, pace: 1.08, room: 'beast' },
  captain_verlan: { blend: 'bm_daniel:2 am_adam:1', size: 1.06, room: 'crypt' },
  wraithbinder_maldrec: { blend: 'bm_lewis:2 im_nicola:1', pace: 0.9, room: 'crypt' },
  thunzharr_waking_peak: { blend: 'im_nicola:2 am_onyx:1', size: 1.32, pace: 0.82, room: 'stone' },
  sexton_marrow: { blend: 'am_santa:2 bm_lewis:1', size: 1.05, pace: 0.9, room: 'crypt' },
  morthen: { blend: 'bm_fable:2 jm_kumo:1', pace: 0.88, room: 'crypt' },
  knight_commander_olen: { blend: 'am_adam:2 bm_daniel:1', size: 1.08, room: 'crypt' },
  vael_the_mistcaller: { blend: 'hm_omega:2 bm_fable:1', pace: 0.88, room: 'drowned' },
  korgath_the_bound: { blend: 'am_onyx:2 am_fenrir:1', size: 1.3, pace: 0.9, room: 'beast' },
  grand_necromancer_velkhar: { blend: 'bm_george:2 bm_fable:1', pace: 0.93, room: 'crypt' },
  korzul_the_gravewyrm: { blend: 'bm_lewis:2 am_onyx:1', size: 1.24, pace: 0.85, room: 'dragon' },
  choirmother_selthe: { blend: 'bf_emma:2 ff_siwis:1', pace: 0.84, room: 'drowned' },
  ysolei: { blend: 'bf_isabella:2 af_sky:1', size: 1.06, pace: 0.85, room: 'drowned' },
  wildheart_high_priest: { blend: 'hm_psi:2 am_fenrir:1', size: 1.1, room: 'beast' },
  deacon_varric: { blend: 'bm_daniel:2 bm_george:1', pace: 0.9, room: 'crypt' },
  sister_nhalia_drowned_canticle: { blend: 'bf_alice:2 hf_beta:1', pace: 0.85, room: 'drowned' },
  rift_boss_frost: { blend: 'jm_kumo:2 bm_lewis:1', size: 1.1, pace: 0.85, room: 'crypt' },
  rift_boss_ember: { blend: 'am_adam:2 am_fenrir:1', size: 1.22, pace: 0.92, room: 'dragon' },
  rift_boss_venom: { blend: 'af_alloy:2 af_kore:1', size: 1.1, pace: 0.9, room: 'beast' },
  rift_boss_necro: { blend: 'bm_fable:2 bm_lewis:1', size: 1.06, pace: 0.88, room: 'crypt' },
  rift_boss_brute: { blend: 'am_fenrir:2 am_puck:1', size: 1.18, pace: 0.86, room: 'beast' },
  rift_boss_arcane: { blend: 'am_echo:2 hm_omega:1', pace: 0.88, room: 'spirit' },
  rift_boss_storm: { blend: 'am_onyx:2 bm_daniel:1', size: 1.17, pace: 0.84, room: 'dragon' },
  rift_boss_tide: { blend: 'im_nicola:2 bm_lewis:1', size: 1.25, pace: 0.8, room: 'drowned' },
  rift_boss_ritualist: { blend: 'bm_george:2 bm_daniel:1', pace: 0.84, room: 'crypt' },
  rift_boss_pitlord: { blend: 'am_adam:2 am_onyx:1', size: 1.35, pace: 0.86, room: 'dragon' },
  drakemaw_broodlord: { blend: 'am_fenrir:2 bm_lewis:1', size: 1.25, room: 'dragon' },
  cindraleth_maw_matriarch: { blend: 'af_kore:2 af_alloy:1', size: 1.25, pace: 0.88, room: 'dragon' },
  // The fallen king and his court
  nythraxis_scourge_of_thornpeak: { blend: 'bm_george:2 am_onyx:1', size: 1.2, pace: 0.82, room: 'crypt' },
  brother_aldric_raid: aldric,
  fallen_captain_aldren: { blend: 'bm_daniel:2 bm_lewis:1', size: 1.08, room: 'crypt' },
  corrupted_priest_malric: { blend: 'bm_fable:2 am_michael:1', size: 1.03, pace: 0.93, room: 'crypt' },
  deathstalker_voss: { blend: 'am_echo:2 am_liam:1', pace: 1.03, room: 'crypt' },
};
