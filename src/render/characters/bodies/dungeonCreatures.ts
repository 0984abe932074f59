// Who lives in the dungeons. All are painted for their halls and take no tint.
import { type BodyTable, painted, person, variants, withStaff } from './bodyRows';

const MUDFIN_FACE = [0.06, 0.1, 0.42] as const;
const SERPENT_FACE = [0.06, 0.14, 0.36] as const;
const TROLL_FACE = [0.15, 0.12, 0.3] as const;
const WIDOW_FACE = [0.02, 0.1, 0.3] as const;
const OGRE_FACE = [0.14, 0.08, 0.26] as const;
const DRAKE_FACE = [0.06, 0.2, 0.46] as const;

const hollowCrypt = variants({
  crypt_shambler: painted('crypt_shambler', 1.75),
  hollow_acolyte: person('hollow_acolyte', 2.1, withStaff),
  bonechill_widow: painted('bonechill_widow', 1.4, WIDOW_FACE),
  sexton_marrow: painted('crypt_sexton', 2.1),
});

const sunkenBastion = variants({
  bastion_revenant: painted('bastion_revenant', 1.95),
  tidebound_acolyte: person('tidebound_acolyte', 2, withStaff),
  drowned_thrall: painted('drowned_thrall', 1.75),
  knight_commander_olen: painted('knight_commander', 2.8),
  vael_the_mistcaller: painted('fogbinder', 2.1, undefined, { hover: 0.3 }),
});

const gravewyrmSanctum = variants({
  sanctum_boneguard: painted('sanctum_boneguard', 2.1),
  sanctum_drakonid: painted('sanctum_drakonid', 2),
  raised_bonewalker: painted('raised_bonewalker', 1.7),
  korgath_the_bound: painted('korgath', 2.7, OGRE_FACE),
  grand_necromancer_velkhar: person('velkhar', 2.6, withStaff),
  korzul_the_gravewyrm: painted('korzul', 2.9, DRAKE_FACE),
});

const drownedTemple = variants({
  glimmermere_wader: painted('glimmermere_wader', 1.7, MUDFIN_FACE),
  drowned_votary: painted('drowned_votary', 1.75),
  sethrael_palecoil: painted('palecoil', 2, SERPENT_FACE),
  drowned_templeguard: painted('drowned_templeguard', 2),
  pale_choir_acolyte: person('pale_singer', 2),
  glimmerscale_lurker: painted('glimmerscale_lurker', 1.3, WIDOW_FACE),
  pearlguard_sentinel: painted('pearlguard_sentinel', 2, [0, 0.1, 0.4], { hover: 0.1 }),
  choirmother_selthe: person('choirmother', 2.5, withStaff),
  moonspawn: painted('moonspawn', 1.4, MUDFIN_FACE),
  ysolei: painted('ysolei', 2.5, undefined, { hover: 0.2 }),
});

const royalHall = variants({
  nythraxis_skeleton_warrior: painted('royal_guard', 2.1, undefined, withStaff),
  nythraxis_heroic_warrior_add: person('spirit_aldren', 2.15),
  nythraxis_heroic_priest_add: person('spirit_malric', 2.2),
  nythraxis_heroic_rogue_add: painted('spirit_voss', 1.85),
  nythraxis_scourge_of_thornpeak: painted('nythraxis', 2.5),
});

/** The basin's people stand under keys of their own. */
const wildheartBasin: BodyTable = {
  mob_wildheart_stalker: painted('wildheart_stalker', 1.9, TROLL_FACE, withStaff),
  mob_wildheart_ravager: painted('wildheart_ravager', 2, TROLL_FACE),
  mob_wildheart_hexcaller: painted('wildheart_hexcaller', 1.9, TROLL_FACE, withStaff),
  mob_wildheart_beastmaster: painted('wildheart_beastmaster', 2.1, TROLL_FACE),
  mob_wildheart_high_priest: painted('wildheart_high_priest', 2.4, TROLL_FACE, withStaff),
};

export const dungeonBodies: BodyTable = {
  ...hollowCrypt,
  ...sunkenBastion,
  ...gravewyrmSanctum,
  ...royalHall,
  ...wildheartBasin,
  ...drownedTemple,
  skel_boss: person('morthen', 2.5, withStaff),
};
