// What lives beyond the vale, the marsh and the peaks. Most are painted for their land and take no tint.
import { type BodyTable, creature, lightlyTinted, painted, person, rooted, variants } from './bodyRows';

/**
 * Shared by every row that names them, sometimes across groups.
 */
const DEER_FACE = [0.1, 0.12, 0.32] as const;
const WOLF_FACE = [0.04, 0.1, 0.24] as const;
const BULL_FACE = [0.02, 0.18, 0.46] as const;
const SHEEP_FACE = [0, 0.1, 0.28] as const;
const CRAB_FACE = [0.16, 0.1, 0.34] as const;
const SPIDER_FACE = [0.02, 0.1, 0.26] as const;
const TOAD_FACE = [0.12, 0.16, 0.6] as const;
const DRAKE_FACE = [0.06, 0.2, 0.46] as const;
const WISP_FACE = [0, 0, 0.3] as const;
/**
 * Used by the small folk and by `mob_demon` as well, so a change reaches both tables.
 */
const SMALL_FACE = [0.17, 0.04, 0.3] as const;
/**
 * Numbers may be negative, here and in the treant's triple.
 */
const SACK_FACE = [-0.2, 0.16, 0.42] as const;
const TREANT_FACE = [-0.02, 0.2, 0.42] as const;
const GIANT_FACE = [0.14, 0.08, 0.28] as const;
const MUDFIN_FACE = [0.06, 0.1, 0.42] as const;

/**
 * Rows made with `creature` still follow the entity's tint: the stag and the bull at full
 * strength, the raptor and the crab at 0.2. The `painted` ones never do. The raptor's key is also
 * on the hunter's list of companions, and its file has a different name from its key, which is
 * allowed because only the key is looked up.
 */
const beasts: BodyTable = {
  mob_fox: painted('fox', 0.96, [0.06, 0.08, 0.2]),
  mob_stag: creature('stag', 2, DEER_FACE),
  mob_veiled_stag: painted('veiled_stag', 2, DEER_FACE),
  mob_veiled_doe: painted('veiled_doe', 1.6, DEER_FACE),
  mob_gleamstag: painted('gleamstag', 2.4, DEER_FACE),
  mob_aurelhorn: painted('aurelhorn', 2.4, DEER_FACE),
  mob_bull: creature('bull', 1.9, BULL_FACE),
  mob_raptor: creature('velociraptor', 1.7, [0.08, 0.2, 0.34], lightlyTinted),
  mob_crab: creature('crab', 0.9, CRAB_FACE, lightlyTinted),
  ...variants({
    gilded_stag: painted('gilded_stag', 2.1, DEER_FACE),
    topiary_wolf: painted('topiary_wolf', 1.28, WOLF_FACE),
    topiary_stag: painted('topiary_stag', 2.1, DEER_FACE),
    the_topiary_bull: painted('topiary_bull', 1.9, BULL_FACE),
    snowdrift_wolf: painted('snowdrift_wolf', 1.2, WOLF_FACE),
    terrace_howler: painted('terrace_howler', 1.35, WOLF_FACE),
    void_stalker: painted('void_stalker', 1.35, WOLF_FACE),
    moor_ram: painted('moor_ram', 1.3, SHEEP_FACE),
    moonfleece_grazer: painted('moonfleece_grazer', 1.6, SHEEP_FACE),
    thicket_boar: painted('thicket_boar', 1.15, [0.04, 0.2, 0.32]),
    shoal_scuttler: painted('shoal_scuttler', 1.25, CRAB_FACE),
    old_marrowshell: painted('old_marrowshell', 1.3, CRAB_FACE),
    canopy_weaver: painted('canopy_weaver', 1.1, SPIDER_FACE),
    widowsilk_spinner: painted('widowsilk_spinner', 1.35, SPIDER_FACE),
    bogtoad: painted('bogtoad', 1.1, TOAD_FACE),
    drowsy_croaker: painted('drowsy_croaker', 1.7, TOAD_FACE),
  }),
};

/**
 * The egg is `rooted`, which swaps the whole clip set for idle, hit and death; it has no clip to
 * walk or attack with. The others keep the normal creature clips and share the weak tint. The
 * broodguard, broodlord and matriarch also share one face and differ in file and height, from 2 up
 * to 3.2.
 */
const brood: BodyTable = {
  mob_dragon_egg: creature('dragon_egg', 1, [0.5, 0, 0.56], rooted),
  mob_dragonkin_whelp: creature('dragonkin_whelp', 1.2, [0.12, 0.36, 0.8], lightlyTinted),
  mob_dragonkin_broodguard: creature('dragonkin_broodguard', 2, DRAKE_FACE, lightlyTinted),
  mob_dragonkin_broodlord: creature('dragonkin_broodlord', 2.6, DRAKE_FACE, lightlyTinted),
  mob_dragonkin_matriarch: creature('dragonkin_matriarch', 3.2, DRAKE_FACE, lightlyTinted),
};

/** Each hovers exactly as high as it was built, so that its death ends on the ground. */
const apparitions: BodyTable = {
  mob_ghost: painted('ghost', 1.6, [0.12, 0.04, 0.3], { hover: 0.39 }),
  mob_demon: creature('demon', 1.6, SMALL_FACE, lightlyTinted),
  mob_demonalt: creature('demonalt', 2.4, [0.08, 0.08, 0.3], { hover: 0.43 }),
  mob_nightkin: person('nightkin', 2.2),
  mob_glimmerwisp: painted('glimmerwisp', 1.2, WISP_FACE, { hover: 1.43 }),
  mob_duskwisp: painted('duskwisp', 1.32, WISP_FACE, { hover: 0.97 }),
  ...variants({
    ice_wisp: painted('ice_wisp', 1.32, WISP_FACE, { hover: 0.74 }),
    lily_wisp: painted('lily_wisp', 1.32, WISP_FACE, { hover: 0.82 }),
    gale_wisp: painted('gale_wisp', 1.1, WISP_FACE, { hover: 0.64 }),
  }),
};

/**
 * Plain keys stand outside `variants`, template ids inside, and a row put on the wrong side would
 * be stored under a key nobody asks for. The id and the file need not agree: `fen_sprite` is drawn
 * from `reed_sprite`. The id must exist among the mob templates, though, or a test reports the row
 * as written for nobody.
 */
const smallFolk: BodyTable = {
  mob_glub: painted('glub', 1.32, SACK_FACE),
  mob_mushroom_pixie: painted('mushroom_pixie', 1.08, [0.26, 0.04, 0.48]),
  ...variants({
    corrupted_sporeling: painted('corrupted_sporeling', 1.25, SACK_FACE),
    fen_sprite: painted('reed_sprite', 1.8, SMALL_FACE),
    harvest_sprite: painted('harvest_sprite', 1.5, SMALL_FACE),
    willow_sprite: painted('willow_sprite', 1.5, SMALL_FACE),
    hedge_gnome: painted('hedge_gnome', 1.55, SMALL_FACE),
    downs_bandit: painted('downs_bandit', 1.35, SMALL_FACE),
    wreck_thief: painted('wreck_thief', 1.35, SMALL_FACE),
    breach_wretch: painted('breach_wretch', 1.5, SMALL_FACE),
  }),
};

/**
 * Three kinds of tint meet here: the treant and the yeti take it weakly, the golem at full
 * strength, and the painted variants not at all. The rime elemental also hovers, by 0.22, which is
 * passed in the same last argument that `painted` merges after its own `untinted`.
 */
const giants: BodyTable = {
  mob_treant: creature('treant', 2.8, TREANT_FACE, lightlyTinted),
  mob_yeti: creature('yeti', 2.4, [0.16, 0.1, 0.36], lightlyTinted),
  skel_golem: creature('skel_golem', 2.8, GIANT_FACE),
  ...variants({
    orchard_treant: painted('orchard_treant', 3, TREANT_FACE),
    gravenbark_shambler: painted('gravenbark_shambler', 2.9, TREANT_FACE),
    ancient_guardian: painted('ancient_guardian', 2.6, GIANT_FACE),
    waking_warden: painted('waking_warden', 3.1, GIANT_FACE),
    idol_guardian: painted('idol_guardian', 3.1, [0.2, 0.16, 0.42]),
    rime_elemental: painted('rime_elemental', 1.95, [0.17, 0.06, 0.32], { hover: 0.22 }),
    sundered_horror: painted('sundered_horror', 2.9, GIANT_FACE),
    dune_troll: painted('dune_troll', 2.4, [0.15, 0.12, 0.3]),
    mere_lurker: painted('mere_lurker', 1.35, MUDFIN_FACE),
    the_meredark: painted('meredark', 2.2, MUDFIN_FACE),
  }),
};

/**
 * The written undefined equals leaving the argument out, since the face defaults to undefined in
 * `painted`. `creature` has no such default and demands the argument.
 */
const dead = variants({
  ashbone_raider: painted('ashbone_raider', 1.95, undefined),
  ashbone_warcaller: painted('ashbone_warcaller', 2.4, undefined),
  barrow_wight: painted('barrow_wight', 1.8, undefined),
  barrow_king: painted('barrow_king', 2.2, undefined),
  drowned_deckhand: painted('drowned_deckhand', 1.85, undefined),
  the_wreck_warden: painted('wreck_warden', 2.6, undefined),
  pale_huntsman: painted('pale_huntsman', 2.4, undefined),
});

/** The four who are escorted, and one who is fought. To the rules they are creatures. */
const people = variants({
  fisher_bram: person('fisher_bram', 1.86),
  apprentice_wren: person('apprentice_wren', 1.68),
  castaway_navigator: person('navigator_suli', 1.82),
  gravedigger_mosley: person('gravedigger_mosley', 1.8),
  hedge_knight: person('hedge_knight', 2.05),
});

/**
 * A test resolves every far mob to a key that must be found here or among the beasts; a row in the
 * biped table would not satisfy it. It also wants as many different files as there are kinds, so a
 * new mob of the far lands needs a model of its own and not just another row on an existing file.
 * The groups have no key in common, so none overwrites another.
 */
export const farCreatureBodies: BodyTable = {
  ...beasts,
  ...brood,
  ...apparitions,
  ...smallFolk,
  ...giants,
  ...dead,
  ...people,
};
