// Foes and companions on the human rig. Heights are to the tip of horn or banner.
import { heroClips } from '../motion/clipSets';
import {
  type BodyTable,
  creature,
  heroClipFiles,
  lightlyTinted,
  PERSON_HEIGHT,
  person,
  untinted,
  variants,
  withStaff,
} from './bodyRows';

/**
 * Each triple is shared by rows of similar build, so changing one alters several bodies at once.
 * `as const` makes it a readonly tuple of three instead of a plain number array.
 */
const BRUTE_FACE = [0.09, 0.03, 0.22] as const;
const KOBOLD_FACE = [0.15, 0.06, 0.28] as const;
const MUDFIN_FACE = [0.1, 0.08, 0.36] as const;
const TROLL_FACE = [0.15, 0.12, 0.3] as const;
const OGRE_FACE = [0.14, 0.08, 0.26] as const;

/**
 * The two builders have opposite defaults. `creature` tints by entity unless told `untinted`, and
 * expects the file to bring its own clips; `person` has no tint unless one is passed, and adds the
 * shared clip files. So the bandit must ask for its light tint, while Captain Verlan needs nothing
 * to keep his own colours. The skeletons pass undefined because the face argument of `creature` is
 * required.
 */
const vale: BodyTable = {
  mob_bruiser: creature('bruiser', 2.1, BRUTE_FACE, lightlyTinted),
  mob_kobold_digger: creature('kobold_digger', 1.3, KOBOLD_FACE),
  mob_grix: creature('grix', 1.4, KOBOLD_FACE),
  mob_murloc: creature('murloc', 1.4, MUDFIN_FACE),
  skel_minion: creature('skel_minion', 1.7, undefined),
  skel_warrior: creature('skel_warrior', 1.8, undefined),
  mob_bandit: person('bandit', PERSON_HEIGHT, lightlyTinted),
  ...variants({
    mogger: creature('mogger', 2.15, [0.18, 0.04, 0.3], untinted),
    gorrak: creature('gorrak', 2.35, BRUTE_FACE, untinted),
    captain_verlan: person('captain_verlan', 2.6),
    wraithbinder_maldrec: person('wraithbinder_maldrec', 1.95, withStaff),
    restless_bones: creature('restless_bones', 1.8, undefined, untinted),
  }),
};

/**
 * The dark caster merges two fragments into the single `more` argument. They set different fields,
 * tint on one side and `upright` on the other, so their order does not matter.
 */
const marsh: BodyTable = {
  mob_troll: creature('troll', 2.3, TROLL_FACE),
  mob_grubjaw: creature('grubjaw', 2.4, [0.08, 0.14, 0.38], untinted),
  mob_dark_caster: person('dark_caster', 1.85, { ...lightlyTinted, ...withStaff }),
  ...variants({
    deepfen_murloc: creature('deepfen_murloc', 1.45, MUDFIN_FACE, untinted),
    mirejaw_frenzy: creature('mirejaw_frenzy', 1.55, MUDFIN_FACE, untinted),
    mirejaw_the_ravenous: creature('mirejaw', 2.2, [0.06, 0.2, 0.5], untinted),
    sloomtooth_the_drowned: creature('sloomtooth', 2.1, MUDFIN_FACE, untinted),
    drowned_dead: creature('drowned_dead', 1.78, undefined, untinted),
    drowned_warlord: creature('drowned_warlord', 2.15, undefined, untinted),
    gravecaller_summoner: person('gravecaller_summoner', 2.05, withStaff),
    gravecaller_mender: person('gravecaller_mender', 1.75),
    nhalia_mourner: person('nhalia_mourner', 1.8, withStaff),
    sister_nhalia: person('sister_nhalia', 2.2),
    deacon_voss: person('deacon_voss', 2.2, withStaff),
  }),
};

/**
 * The necromancer asks for the tint by hand, which gives a person the same unweakened 'entity'
 * tint that `creature` has by default, not the 0.2 of `lightlyTinted`.
 */
const peaks: BodyTable = {
  mob_kobold: creature('kobold', 1.3, KOBOLD_FACE),
  mob_ogre: creature('ogre', 2.6, OGRE_FACE),
  skel_rogue: creature('skel_rogue', 1.8, undefined),
  skel_necromancer: person('skel_necromancer', 1.9, { tint: 'entity' }),
  ...variants({
    ironvein_sapper: creature('ironvein_sapper', 1.4, KOBOLD_FACE, lightlyTinted),
    ironvein_foreman: creature('ironvein_foreman', 2.2, KOBOLD_FACE, untinted),
    ogre_crusher: creature('ogre_crusher', 2.75, OGRE_FACE, untinted),
    brakka_wallbreaker: creature('brakka', 2.4, OGRE_FACE, untinted),
    warlord_drogmar: creature('drogmar', 3.4, OGRE_FACE, untinted),
    brutok_skullsmasher: creature('brutok', 2.8, OGRE_FACE, untinted),
    wyrmcult_zealot: person('wyrmcult_zealot', 1.92),
    wyrmcult_necromancer: person('wyrmcult_necromancer', 2.08, withStaff),
    threnos_first_voice: person('threnos', 2.15, withStaff),
    boneclad_revenant: creature('boneclad_revenant', 1.9, undefined, untinted),
    varkas_boneguard: person('boneguard', 1.85, withStaff),
    marrowlord_varkas: creature('varkas', 2.35, undefined, untinted),
    fallen_captain_aldren: person('captain_aldren', 2.15),
    corrupted_priest_malric: person('priest_malric', 2.2),
    deathstalker_voss: creature('deathstalker_voss', 1.85, undefined, untinted),
    bound_guardian: creature('bound_guardian', 2.6, undefined, untinted),
  }),
};

/**
 * The metamorph replaces clips and clip files together. `heroClipFiles` is the townsfolk list plus
 * `life`, so changing only one of the two fields could leave the clip set naming clips that were
 * never loaded.
 */
const warlock: BodyTable = {
  mob_emberkin: creature('emberkin', 1.2, [0.16, 0.03, 0.28], untinted),
  skel_mage: person('skel_mage', 2, { tint: 'entity' }),
  mob_pyre_colossus: creature('pyre_colossus', 3.2, [0.1, 0.08, 0.3], untinted),
  form_metamorph: person('metamorph', 2.6, { clips: heroClips, animUrls: heroClipFiles }),
};

/**
 * In a spread a later table would silently replace an equal key of an earlier one. The four share
 * no key, so their order is free.
 */
export const bipedBodies: BodyTable = { ...vale, ...marsh, ...peaks, ...warlock };
