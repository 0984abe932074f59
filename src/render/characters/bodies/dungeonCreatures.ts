// Who lives in the dungeons. All are painted for their halls and take no tint.
import { type BodyTable, painted, person, variants, withStaff } from './bodyRows';

/**
 * Tuned for this table: the widow's last number is 0.3 here but 0.26 among the delve creatures,
 * and the mudfin's triple differs from the one used for bipeds.
 */
const MUDFIN_FACE = [0.06, 0.1, 0.42] as const;
const SERPENT_FACE = [0.06, 0.14, 0.36] as const;
const TROLL_FACE = [0.15, 0.12, 0.3] as const;
const WIDOW_FACE = [0.02, 0.1, 0.3] as const;
const OGRE_FACE = [0.14, 0.08, 0.26] as const;
const DRAKE_FACE = [0.06, 0.2, 0.46] as const;

/**
 * Wrapped whole, as no row here has a visual key of its own. The left name must be the mob's
 * template id, while the file name is free: `sexton_marrow` is drawn from `crypt_sexton`.
 */
const hollowCrypt = variants({
  crypt_shambler: painted('crypt_shambler', 1.73),
  hollow_acolyte: person('hollow_acolyte', 2.29, withStaff),
  bonechill_widow: painted('bonechill_widow', 1.41, WIDOW_FACE),
  sexton_marrow: painted('crypt_sexton', 2.04),
});

/**
 * The hover follows an undefined face because it travels in the last argument.
 */
const sunkenBastion = variants({
  bastion_revenant: painted('bastion_revenant', 1.95),
  tidebound_acolyte: person('tidebound_acolyte', 2.08, withStaff),
  drowned_thrall: painted('drowned_thrall', 1.76),
  knight_commander_olen: painted('knight_commander', 2.93),
  vael_the_mistcaller: painted('fogbinder', 1.96, undefined, { hover: 0.32 }),
});

const gravewyrmSanctum = variants({
  sanctum_boneguard: painted('sanctum_boneguard', 2.1),
  sanctum_drakonid: painted('sanctum_drakonid', 2.03),
  raised_bonewalker: painted('raised_bonewalker', 1.71),
  korgath_the_bound: painted('korgath', 2.26, OGRE_FACE),
  grand_necromancer_velkhar: person('velkhar', 2.41, withStaff),
  korzul_the_gravewyrm: painted('korzul', 2.87, DRAKE_FACE),
});

/**
 * Some rows borrow the face of another build: the lurker uses the widow's and the moonspawn the
 * mudfin's, so adjusting either constant changes them too.
 */
const drownedTemple = variants({
  glimmermere_wader: painted('glimmermere_wader', 1.76, MUDFIN_FACE),
  drowned_votary: painted('drowned_votary', 1.78),
  sethrael_palecoil: painted('palecoil', 2.35, SERPENT_FACE),
  drowned_templeguard: painted('drowned_templeguard', 1.93),
  pale_choir_acolyte: person('pale_singer', 2.09),
  glimmerscale_lurker: painted('glimmerscale_lurker', 1.41, WIDOW_FACE),
  pearlguard_sentinel: painted('pearlguard_sentinel', 1.98, [0, 0.1, 0.4], { hover: 0.32 }),
  choirmother_selthe: person('choirmother', 2.38, withStaff),
  moonspawn: painted('moonspawn', 1.41, MUDFIN_FACE),
  ysolei: painted('ysolei', 2.37, undefined, { hover: 0.32 }),
});

/**
 * The heroic helpers are mixed: two are `person` rows moved by the shared clip files, while the
 * third is `painted` and depends on clips inside its own file.
 */
const royalHall = variants({
  nythraxis_skeleton_warrior: painted('royal_guard', 2.02, undefined, withStaff),
  nythraxis_heroic_warrior_add: person('spirit_aldren', 2.12),
  nythraxis_heroic_priest_add: person('spirit_malric', 2.12),
  nythraxis_heroic_rogue_add: painted('spirit_voss', 1.79),
  nythraxis_scourge_of_thornpeak: painted('nythraxis', 2.47),
});

/** The basin's people stand under keys of their own. */
const wildheartBasin: BodyTable = {
  mob_wildheart_stalker: painted('wildheart_stalker', 1.98, TROLL_FACE, withStaff),
  mob_wildheart_ravager: painted('wildheart_ravager', 1.96, TROLL_FACE),
  mob_wildheart_hexcaller: painted('wildheart_hexcaller', 2.13, TROLL_FACE, withStaff),
  mob_wildheart_beastmaster: painted('wildheart_beastmaster', 1.93, TROLL_FACE),
  mob_wildheart_high_priest: painted('wildheart_high_priest', 2.5, TROLL_FACE, withStaff),
};

/**
 * `skel_boss` is added outside `variants` and so keeps its plain key, like the basin's rows. The
 * other groups arrive with the `variant_` prefix already on. No key occurs twice, so the order of
 * the spreads has no effect.
 */
export const dungeonBodies: BodyTable = {
  ...hollowCrypt,
  ...sunkenBastion,
  ...gravewyrmSanctum,
  ...royalHall,
  ...wildheartBasin,
  ...drownedTemple,
  skel_boss: person('morthen', 2.63, withStaff),
};
