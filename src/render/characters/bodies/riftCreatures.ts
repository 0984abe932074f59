// What comes through the rifts, and their lords.
import { type BodyTable, painted, person, variants, withStaff } from './bodyRows';

const WOLF_FACE = [0.04, 0.1, 0.24] as const;
const WIDOW_FACE = [0.02, 0.1, 0.3] as const;
const ROCK_FACE = [0.12, 0.08, 0.34] as const;
const TROLL_FACE = [0.15, 0.12, 0.3] as const;
const OGRE_FACE = [0.14, 0.08, 0.26] as const;
const DRAKE_FACE = [0.06, 0.2, 0.46] as const;
const MUDFIN_FACE = [0.06, 0.1, 0.42] as const;
const KOBOLD_FACE = [0.15, 0.06, 0.28] as const;

const foes = variants({
  rift_spawnling: painted('rift_spawnling', 1.4),
  rift_bonewalker: painted('rift_bonewalker', 1.87),
  rift_frost_revenant: painted('frost_revenant', 2.01),
  rift_rime_elemental: painted('rift_rime', 2.11, ROCK_FACE, { hover: 0.19 }),
  rift_ember_fiend: painted('ember_fiend', 1.95),
  rift_magma_brute: painted('magma_brute', 2.09, ROCK_FACE, { hover: 0.25 }),
  rift_venom_weaver: painted('venom_weaver', 1.17, WIDOW_FACE),
  rift_thornback: painted('thornback', 1.46, WOLF_FACE),
  rift_boneclad: painted('rift_boneclad', 2.07),
  rift_marrow_troll: painted('marrow_troll', 1.84, TROLL_FACE),
  rift_void_acolyte: person('void_acolyte', 1.86),
  rift_dread_stalker: painted('dread_stalker', 1.8),
  rift_storm_caller: painted('storm_caller', 2.22, ROCK_FACE, { hover: 0.28 }),
  rift_stormscale: painted('stormscale', 1.62, DRAKE_FACE),
  rift_tide_thrall: painted('tide_thrall', 1.52, MUDFIN_FACE),
  rift_deep_lurker: painted('deep_lurker', 1.6, KOBOLD_FACE),
  rift_stone_ogre: painted('stone_ogre', 2.37, OGRE_FACE),
  rift_hellguard: painted('hellguard', 2.13, undefined, withStaff),
  rift_pact_acolyte: person('pact_acolyte', 2.08),
});

const lords = variants({
  rift_boss_frost: painted('hoarfrost_warden', 2.38),
  rift_boss_ember: painted('emberforge_tyrant', 2.22),
  rift_boss_venom: painted('vysska', 1.59, WIDOW_FACE),
  rift_boss_necro: painted('bonelord', 2.35, undefined, withStaff),
  rift_boss_brute: painted('grask', 2.7, OGRE_FACE),
  rift_boss_arcane: painted('nyxaris', 2.11, undefined, { hover: 0.3 }),
  rift_boss_storm: painted('vharok', 2.41, DRAKE_FACE),
  rift_boss_tide: painted('abyssal_maw', 2.28, MUDFIN_FACE),
  rift_boss_pitlord: painted('azgorath', 2.47),
});

export const riftBodies: BodyTable = { ...foes, ...lords, rift_ritualist: person('velkor', 2.3, withStaff) };
