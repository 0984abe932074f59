// People with a name and a body of their own, and the nameless among them.
import { townsfolkClips } from '../motion/clipSets';
import { type BodyTable, creature, lightlyTinted, person, untinted } from './bodyRows';
import { farFolkCarryingUpright, farFolkHeights } from './farFolk';

/** To the tip of the hat. */
const heights: Record<string, number> = {
  // Eastbrook
  the_merchant: 1.95,
  marshal_redbrook: 1.9,
  trader_wilkes: 1.74,
  apothecary_lin: 1.7,
  aldric: 1.8,
  smith_haldren: 1.86,
  fisherman_brandt: 1.8,
  foreman_odell: 1.96,
  bursar_fernando: 1.9,
  card_master: 2,
  groundskeeper_bram: 1.8,
  chronicler_saul: 1.72,
  forgemistress_darva: 1.84,
  cook_marlow: 1.98,
  weaver_ottilie: 1.74,
  tinker_gizzel: 1.4,
  fury: 1.98,
  brother_halven: 1.82,
  // Fenbridge
  warden_fenwick: 1.92,
  provisioner_hale: 1.8,
  herbalist_yara: 1.68,
  scout_maren: 1.78,
  bursar_petra_vell: 1.84,
  chronicler_osric_fenn: 1.98,
  tanner_hesk: 1.84,
  // Highwatch and the stables
  captain_thessaly: 2.04,
  quartermaster_bree: 1.76,
  armorer_hode: 1.72,
  heroic_quartermaster: 1.88,
  warmarshal_draven_kole: 2,
  loremaster_caddis: 2.02,
  auctioneer_voss: 1.82,
  bursar_aldous_crane: 2.06,
  stablemaster_marla: 1.76,
  chronicler_edda_hartwell: 1.72,
  alchemist_verane: 1.72,
  tidewatcher_ondrel: 1.84,
  ...farFolkHeights,
};

/** Whose tool would point at the ground, or spill, if the arm hung down. */
const CARRY_UPRIGHT = new Set([
  'aldric',
  'fisherman_brandt',
  'groundskeeper_bram',
  'cook_marlow',
  'card_master',
  'brother_halven',
  'warden_fenwick',
  'provisioner_hale',
  'scout_maren',
  'loremaster_caddis',
  'stablemaster_marla',
  'alchemist_verane',
  ...farFolkCarryingUpright,
]);

/** Each brings these two in his own file. */
const workingClips = { ...townsfolkClips, work: 'Work', greeting: 'Greet' };

export const folkBodies: BodyTable = {
  npc_villager: person('npc_villager', 1.75, lightlyTinted),
  npc_knight: person('npc_knight', 1.9, { ...lightlyTinted, upright: true }),
  npc_spirit_healer: creature('npc_spirit_healer', 2.3, undefined, { ...untinted, hover: 0.35, halo: 0xfff2c4 }),
  ...Object.fromEntries(
    Object.entries(heights).map(([id, height]) => [
      `npc_${id}`,
      person(`npc_${id}`, height, { clips: workingClips, upright: CARRY_UPRIGHT.has(id) }),
    ]),
  ),
};

/** Who stands in several towns, with a template for each that begins alike. */
export const travellers = [
  ['brother_aldric', 'npc_aldric'],
  ['brother_halven', 'npc_brother_halven'],
  ['scout_maren', 'npc_scout_maren'],
] as const;

/** For those without a body of their own: the first row that fits the title says what they hold. */
const propsByTitle: readonly (readonly [RegExp, string])[] = [
  [/guard|warden|captain|marshal|sergeant|knight/i, 'sword_shield'],
  [/watch|sentinel|sentry|fisher|ferry/i, 'spear'],
  [/scout|hunt|ranger|tracker|trapper/i, 'crossbow'],
  [/smith|armou?rer|forge|mason|wright|foreman|miner/i, 'hammer'],
  [/wood|forester|lumber/i, 'woodaxe'],
  [/farm|garden|reap|harvest|orchard|grave/i, 'scythe'],
  [/cook|tann|herbal|carver|skinner/i, 'knife'],
  [/chronic|lore|scholar|archiv|scribe|astronom/i, 'tome'],
  [/druid|grove|shepherd|hermit/i, 'oak_stave'],
  [/priest|mage|seer|witch|oracle/i, 'staff'],
  [/elder|mayor|reeve|steward|keeper/i, 'walking_staff'],
];

export const propSetOfTitle = (title: string) => propsByTitle.find(([pattern]) => pattern.test(title))?.[1] ?? 'none';
