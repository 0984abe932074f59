import { warfareVendorItems } from '../../items/tables/warfareItems';
import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

const ALDRIC_GREETING =
  'Three graveyards I have followed this song through, each higher and colder than the last. I did not know ' +
  'that I had so much walking in me, or so much temper.';

export const thornpeakNpcs = keyedById<NpcDef>({
  captain_thessaly: {
    name: 'Captain Thessaly',
    title: 'Highwatch Captain',
    pos: { x: 4, z: 664 },
    facing: -2,
    color: 0x85929e,
    greeting:
      'I was promised two hundred spears, $C, and I have forty-one. Forty-two, if you mean to stay. Stand where ' +
      'they can count you.',
    questIds: [
      'q_highwatch_summons',
      'q_stalkers',
      'q_stalkers_return',
      'q_old_cragmaw',
      'q_ogre_bounty',
      'q_crushers',
      'q_drogmar',
      'q_revenants',
      'q_revenant_vanguard',
    ],
  },
  brother_aldric_highwatch: {
    name: 'Brother Aldric',
    title: 'Priest of the Vale',
    pos: { x: -10, z: 656 },
    facing: 0.8,
    color: 0xf7f9f9,
    greeting: ALDRIC_GREETING,
    questIds: [
      'q_zealots',
      'q_cult_orders',
      'q_necromancers',
      'q_wyrm_sigils',
      'q_breaking_the_seal',
      'q_voice_below',
      'q_sanctum_gate',
      'q_velkhar',
      'q_gravewyrm',
      'q_nythraxis_restless_dead',
      'q_nythraxis_graves',
      'q_nythraxis_sealed_crypt',
      'q_nythraxis_bound_guardian',
      'q_nythraxis_scourges_end',
    ],
  },
  brother_aldric_raid: {
    name: 'Brother Aldric',
    title: 'Priest of the Vale',
    pos: { x: 0, z: 0 },
    facing: 0,
    color: 0xd7d0b4,
    greeting: ALDRIC_GREETING,
    questIds: ['q_nythraxis_scourges_end'],
    dynamic: true,
  },
  scout_maren_highwatch: {
    name: 'Scout Maren',
    title: "Marshal's Scout",
    pos: { x: 7, z: 670 },
    facing: -2.4,
    color: 0x6e8b3d,
    greeting: 'No mud. No reeds. Nothing to lie behind for a mile. Lovely view, $C, and everything in it can see us.',
    questIds: ['q_ogre_edges', 'q_ogre_totems', 'q_korgath'],
  },
  quartermaster_bree: {
    name: 'Quartermaster Bree',
    title: 'Highwatch Quartermaster',
    pos: { x: -5, z: 668 },
    facing: 1.6,
    color: 0xca8a2a,
    greeting:
      'Is that all you are wearing, $C? Up here? Come in to the counter before I have to enter you under losses.',
    questIds: ['q_stalker_pelts', 'q_stalker_cloaks', 'q_glowing_wax'],
    vendorItems: [
      'trail_hardtack',
      'meltwater_flask',
      'roast_mountain_goat',
      'glacier_melt',
      'healing_potion',
      'mana_potion',
      'highwatch_breastplate',
      'peakwool_robe',
      'stalkerhide_jerkin',
      'cragwalker_boots',
      'windguard_leggings',
      'copper_mining_pick',
      'iron_mining_pick',
      'mithril_mining_pick',
      'handaxe',
      'felling_axe',
      'ironbark_axe',
      'gathering_sickle',
      'bronze_sickle',
      'silverleaf_sickle',
      'simple_fishing_pole',
      'silverstream_fishing_rod',
      'arcanite_bar',
    ],
  },
  armorer_hode: {
    name: 'Armorer Hode',
    title: 'Master Armorer',
    pos: { x: -2, z: 672 },
    facing: 2.8,
    color: 0x717d7e,
    greeting:
      'Cheap steel snaps in this cold, $C. Mine does not. That is the whole of my conversation, but you are welcome ' +
      'to look.',
    questIds: [],
    vendorItems: [
      'highwatch_warblade',
      'highwatch_greatsword',
      'highwatch_wallshield',
      'craghorn_staff',
      'icevein_dirk',
    ],
  },
  heroic_quartermaster: {
    name: 'Quartermaster Vex',
    title: 'Heroic Quartermaster',
    pos: { x: -8, z: 665 },
    facing: 1.2,
    color: 0x8e44ad,
    greeting:
      'My stock is for those who went down into the dark, came out, and asked whether it came any darker. I shall ' +
      'know them when I see them.',
    questIds: [],
    heroicVendor: true,
  },
  warmarshal_draven_kole: {
    name: 'Warmarshal Draven Kole',
    title: 'Master of the Warfare Stores',
    pos: { x: -11, z: 669 },
    facing: 2.26,
    color: 0x7d2f3f,
    greeting: 'Wolves and ogres are weather, $C. Come to me when you have beaten somebody who had a plan of his own.',
    questIds: [],
    vendorItems: warfareVendorItems,
    warfareVendor: true,
  },
  loremaster_caddis: {
    name: 'Loremaster Caddis',
    title: 'Loremaster',
    pos: { x: 12, z: 655 },
    facing: -1.2,
    color: 0x3b6ea5,
    greeting:
      'You are standing on the oldest rock in the kingdom. Second oldest, if you follow Harbin, but nobody who has ' +
      'met Harbin follows him.',
    questIds: ['q_kobold_tunnels', 'q_elementals', 'q_shard_cores', 'q_kazzix'],
  },
  auctioneer_voss: {
    name: 'Auctioneer Voss',
    title: 'Keeper of the World Market',
    pos: { x: 16, z: 666 },
    facing: -2.2,
    color: 0x8e5ad6,
    greeting:
      'No relation to the deacon. Nor to the assassin. It is a very common name, and I have had a card printed to ' +
      'say so.',
    questIds: [],
    market: true,
  },
  bursar_aldous_crane: {
    name: 'Bursar Aldous Crane',
    title: 'The Gilded Strongbox',
    pos: { x: -12, z: 663 },
    facing: Math.PI / 2,
    color: 0xc9a227,
    greeting:
      'The Strongbox regrets that coin may freeze to the fingers. Any so removed from the premises will be counted ' +
      'as a withdrawal.',
    questIds: [],
    banker: true,
  },
  stablemaster_marla: {
    name: 'Marla Hitchen',
    title: 'Stablemaster',
    pos: { x: 367, z: 608 },
    facing: Math.PI,
    color: 0x8b5a2b,
    greeting:
      'Whoa, there. Steady. Let me see you walk up and down, $C. Hm. Good shoulder, bit heavy in front. I have made ' +
      'riders out of worse.',
    questIds: ['q_riding_lessons'],
    vendorItems: ['riding_training', 'reins_valorsteed'],
  },
  chronicler_edda_hartwell: {
    name: 'Chronicler Quennet',
    title: 'The Peaks Chronicle',
    pos: { x: 2, z: 643 },
    facing: 3.1,
    color: 0x5a6fd6,
    greeting:
      'The ink freezes by noon, $N, so I keep the Chronicle short. If you must do something memorable, do it in the ' +
      'morning.',
    questIds: [],
  },
  alchemist_verane: {
    name: 'Alchemist Verane',
    title: 'Master of the Apothecary',
    pos: { x: 8.5, z: 658 },
    facing: -0.4,
    color: 0x58b09c,
    greeting:
      'Water boils too soon at this height, and so every recipe ever written is wrong. I have corrected ninety of ' +
      'them. Do not lean on the bench.',
    questIds: ['q_prof_workorder_apothecary'],
    vendorItems: [
      'minor_healing_potion',
      'minor_mana_potion',
      'lesser_healing_potion',
      'lesser_mana_potion',
      'elixir_of_the_bear',
      'glass_vial',
    ],
  },
});
