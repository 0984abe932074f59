// What stands in each room of the delves: its dead, and what can be worked.
import type { Point } from '../../shared/geometry';
import { keyedById } from '../../zones/keyedById';
import { type LitanyHazard, litanyRoomHazards } from './litanyRooms';

/**
 * Builds the table that says what each delve room holds. The compact rows in `rooms` give name,
 * creatures and objects, and `always` and `slots` expand them into the exported shapes. When the
 * module loads, each row is joined with the water that `litanyRoomHazards` reports for the same
 * id, and that answer also decides whether the room is a cave or a crypt. The room id ties
 * everything together: it is the key here, the `layout` value and the key of the geometry tables.
 */
export type DelveObjectKind =
  | 'pressure_plate'
  | 'sluice_valve'
  | 'grave_tablet'
  | 'corpse_candle'
  | 'bell_rope'
  | 'locked_door'
  | 'cracked_grave'
  | 'destructible_wall'
  | 'module_exit'
  | 'reward_chest'
  | 'locked_chest'
  | 'drowned_reliquary'
  | 'rite_shrine_bell'
  | 'rite_shrine_candle'
  | 'rite_shrine_reed'
  | 'rite_shrine_skull'
  | 'surface_exit';

/**
 * `mobId` is a plain string, so the compiler does not catch a misspelt one. The ids used below are
 * keys of the creature tables in `mobs.ts`, and renaming one there means renaming it here too.
 */
export interface DelveSpawn extends Point {
  mobId: string;
}

/**
 * Set ids need not be unique across rooms: `boss` names the set of both `reliquary_finale` and
 * `litany_apse`. Anything that looks up a set must know the room as well.
 */
export interface DelveSpawnSet {
  id: string;
  weight: number;
  spawns: readonly DelveSpawn[];
}

export interface DelveModuleDef {
  id: string;
  name: string;
  interior: 'crypt' | 'cave';
  /**
   * Holds the room's own id, since the geometry tables are keyed by the same ids.
   */
  layout: string;
  /**
   * Rooms are not placed in a run by this figure. `delveModuleOffset` goes by `delveModuleLength`,
   * which measures the layout itself.
   */
  length: number;
  spawnSets: readonly DelveSpawnSet[];
  /** Each variant is an object of its own. */
  interactableSlots: readonly (Point & { variants: readonly DelveObjectKind[] })[];
  hazards?: readonly LitanyHazard[];
}

/**
 * Tuples keep the tables to one line a creature, but x and z are both numbers, so swapping them
 * compiles without complaint.
 */
type Spawn = readonly [mobId: string, x: number, z: number];
type Slot = readonly [kind: DelveObjectKind, x: number, z: number];

/**
 * Equals the span of the Reliquary rooms, from z -19 to z 91. It is written into every record.
 */
const LENGTH = 110;
/**
 * Wraps the rows in a single set of weight 1, so the room has no other set to choose from. A room
 * with alternatives needs its array written out with several sets instead.
 */
const always = (id: string, ...spawns: Spawn[]): readonly DelveSpawnSet[] => [
  { id, weight: 1, spawns: spawns.map(([mobId, x, z]) => ({ mobId, x, z })) },
];
/**
 * Gives each place exactly one variant. `['locked_door', 0, 47]` becomes `{ x: 0, z: 47, variants:
 * ['locked_door'] }`; a place with several possible objects cannot be written in this short form.
 */
const slots = (...rows: Slot[]): DelveModuleDef['interactableSlots'] =>
  rows.map(([kind, x, z]) => ({ x, z, variants: [kind] }));

/**
 * Keys are typed as any string, so a misspelt Litany id still compiles. It would then find no
 * hazards and come out as a crypt without water.
 */
const rooms: Record<string, Pick<DelveModuleDef, 'name' | 'spawnSets' | 'interactableSlots'>> = {
  reliquary_sunken_ossuary: {
    name: 'Sunken Ossuary',
    spawnSets: always(
      'ossuary_trash',
      ['reliquary_ledger_wraith', -5, 26],
      ['reliquary_funeral_ringer', 5, 28],
      ['reliquary_ledger_wraith', -4, 54],
      ['reliquary_funeral_ringer', 4, 56],
    ),
    interactableSlots: slots(['pressure_plate', 0, 32], ['pressure_plate', 0, 40], ['locked_door', 0, 47]),
  },
  reliquary_bell_niche: {
    name: 'Bell Niche',
    spawnSets: always(
      'bell_niche_trash',
      ['reliquary_funeral_ringer', -6, 26],
      ['reliquary_funeral_ringer', 6, 28],
      ['reliquary_funeral_ringer', -4, 54],
      ['reliquary_gravecall_acolyte', 4, 58],
    ),
    interactableSlots: [],
  },
  reliquary_saintless_hall: {
    name: 'Saintless Hall',
    spawnSets: always(
      'saintless_hall_trash',
      ['reliquary_gravecall_acolyte', -4, 26],
      ['reliquary_funeral_ringer', 4, 28],
      ['reliquary_saintless_effigy', 0, 58],
    ),
    interactableSlots: [],
  },
  reliquary_finale: {
    name: 'The Deacon’s Choir',
    spawnSets: always('boss', ['deacon_varric', 0, 72]),
    interactableSlots: slots(['cracked_grave', -8, 58], ['cracked_grave', 8, 58], ['pressure_plate', 0, 50]),
  },
  litany_sluice: {
    name: 'The Sluice',
    spawnSets: always(
      'sluice_trash',
      ['deepfen_spearjaw', 10, 24],
      ['mirefen_widowling', 10, 32],
      ['deepfen_spearjaw', 8, 40],
      ['deepfen_spearjaw', 5, 46],
      ['drowned_cantor', 11, 52],
      ['grave_silt_bulwark', 6, 58],
    ),
    interactableSlots: slots(['sluice_valve', -12, 8], ['sluice_valve', 12, 54]),
  },
  litany_ledger: {
    name: 'The Ledger',
    spawnSets: always(
      'ledger_trash',
      ['reedbound_acolyte', -6, 26],
      ['mirefen_widowling', 6, 28],
      ['reedbound_acolyte', -5, 42],
      ['mirefen_widowling', 5, 44],
      ['mirefen_widowling', -4, 56],
      ['drowned_cantor', 4, 58],
    ),
    interactableSlots: slots(
      ['grave_tablet', -18, 14],
      ['grave_tablet', 16, 12],
      ['grave_tablet', -16, 68],
      ['grave_tablet', 10, 76],
    ),
  },
  litany_ring: {
    name: 'The Ring',
    spawnSets: always(
      'ring_trash',
      ['deepfen_spearjaw', -6, 26],
      ['reedbound_acolyte', 14, 28],
      ['drowned_cantor', -4, 42],
      ['reedbound_acolyte', 4, 44],
      ['sump_troll_devourer', 0, 58],
    ),
    interactableSlots: slots(['corpse_candle', 20, 42], ['corpse_candle', -20, 42]),
  },
  litany_baptistry: {
    name: 'The Baptistry',
    spawnSets: always(
      'baptistry_trash',
      ['mirefen_widowling', -7, 26],
      ['mirefen_widowling', 7, 26],
      ['deepfen_spearjaw', -4, 40],
      ['deepfen_spearjaw', 4, 40],
      ['drowned_cantor', 0, 52],
      ['grave_silt_bulwark', 0, 60],
    ),
    interactableSlots: [],
  },
  litany_choir_loft: {
    name: 'The Choir Loft',
    spawnSets: always(
      'choir_loft_trash',
      ['choir_thrall', -8, 26],
      ['choir_thrall', 8, 26],
      ['drowned_cantor', -6, 42],
      ['drowned_cantor', 0, 44],
      ['reedbound_acolyte', 6, 42],
      ['grave_silt_bulwark', 0, 58],
    ),
    interactableSlots: slots(['bell_rope', -18, 44], ['bell_rope', 18, 44]),
  },
  litany_causeway: {
    name: 'The Causeway',
    spawnSets: always(
      'causeway_trash',
      ['deepfen_spearjaw', -6, 26],
      ['deepfen_spearjaw', 6, 28],
      ['reedbound_acolyte', -5, 42],
      ['reedbound_acolyte', 5, 44],
      ['deepfen_spearjaw', -4, 56],
      ['sump_troll_devourer', 4, 58],
    ),
    interactableSlots: [],
  },
  litany_apse: {
    name: 'The Drowned Apse',
    spawnSets: always('boss', ['sister_nhalia_drowned_canticle', 0, 72]),
    interactableSlots: [],
  },
};

/**
 * The records built here carry no `id` of their own, as the key stands for it.
 * `Object.fromEntries` keeps the order of `rooms`.
 */
export const delveModules = keyedById<DelveModuleDef>(
  Object.fromEntries(
    Object.entries(rooms).map(([id, room]) => {
      // Empty for the four Reliquary rooms, which have no Litany layout, and filled for the seven
      // Litany rooms, as each of their rows lists pools.
      const hazards = litanyRoomHazards(id);
      // A Litany room whose pools were all removed would turn into a crypt here, because only the
      // presence of hazards is tested. `hazards` is left off entirely when there are none, so
      // readers must allow for undefined.
      const place = hazards.length > 0 ? { interior: 'cave' as const, hazards } : { interior: 'crypt' as const };
      return [id, { ...place, layout: id, length: LENGTH, ...room }];
    }),
  ),
);
