// Who is met in the two delves, and who comes along.
import { type BodyTable, painted, person, variants, withStaff } from './bodyRows';

/**
 * These faces belong to this table alone; equally named constants in the neighbouring tables are
 * separate and may hold other numbers.
 */
const RUNNER_FACE = [0.08, 0.2, 0.34] as const;
const WIDOW_FACE = [0.02, 0.1, 0.26] as const;
const OGRE_FACE = [0.14, 0.08, 0.26] as const;
const TROLL_FACE = [0.15, 0.12, 0.3] as const;

/**
 * Neither builder used here tints, so both kinds of row keep their own colours. An undefined face
 * only holds the place before the last argument.
 */
const reliquary: BodyTable = {
  delve_skel_wraith: painted('ledger_wraith', 1.75, undefined, { hover: 0.35 }),
  delve_skel_ringer: painted('funeral_ringer', 2.05),
  delve_mob_acolyte: person('gravecall_acolyte', 2.13),
  delve_skel_effigy: painted('saintless_effigy', 2.19, undefined, withStaff),
  delve_skel_varric: person('deacon_varric', 2.4, withStaff),
  ...variants({
    reliquary_bonewalker: painted('reliquary_bonewalker', 1.75),
    acolyte_tessa: person('acolyte_tessa', 1.79, withStaff),
  }),
};

/**
 * The bell's `clips` replaces the whole default set, not single entries, so all it uses must be
 * listed; its run plays the walk clip.
 */
const litany: BodyTable = {
  mob_spearjaw: painted('spearjaw', 1.65, RUNNER_FACE),
  mob_reedbound_acolyte: person('reedbound_acolyte', 2.06),
  mob_choir_thrall: painted('choir_thrall', 1.78),
  mob_tolling_bell: painted('tolling_bell', 1.74, [-0.6, 0.2, 0.7], {
    clips: { idle: 'Idle', walk: 'Walk', run: 'Walk', hit: ['Hit'], death: 'Death' },
  }),
  npc_edda_reedhand: person('edda_reedhand', 1.89, withStaff),
  ...variants({
    drowned_cantor: painted('drowned_cantor', 2.14, undefined, withStaff),
    mirefen_widowling: painted('mirefen_widowling', 1.18, WIDOW_FACE),
    grave_silt_bulwark: painted('silt_bulwark', 2.3, OGRE_FACE),
    sump_troll_devourer: painted('sump_devourer', 2.04, TROLL_FACE),
    sister_nhalia_drowned_canticle: person('drowned_canticle', 2.5),
  }),
};

/**
 * No file may appear twice here or in the dungeon and rift tables; a test compares them all.
 */
export const delveBodies: BodyTable = { ...reliquary, ...litany };
