// The rooms of both delves as halls, by module.
import type { CollisionShape, Point } from '../../shared/geometry';
import { own } from '../../shared/records';
import { pointGrid } from '../halls';
import { dungeonInteriorColliders } from '../rooms';
import {
  type DelveHallLayout,
  isLitanyRoom,
  litanyModuleIds,
  litanyRoomColliders,
  litanyRoomFrame,
} from './litanyRooms';

/**
 * Supplies the geometry of the rooms of both delves under one lookup by module id. The Reliquary
 * rooms are written out here as variations on one shared hall, while the Litany rooms are
 * converted from their own records when the module loads. Colliders and lengths are then derived
 * from that combined table, and the lengths decide where each room of a run begins. Unknown ids
 * give no colliders and length 0 rather than an error; only `litanyModuleFrame` throws.
 */
export type ReliquaryRoomId =
  'reliquary_sunken_ossuary' | 'reliquary_bell_niche' | 'reliquary_saintless_hall' | 'reliquary_finale';

const AISLE = [-14, 14];
const ALONG_THE_WALLS = [-19, 19];

/**
 * The side walls must match the ends: the middle is (-19 + 91) / 2 = 36 and the half length (91 +
 * 19) / 2 = 55. Change `zMin` or `zMax` and both have to follow.
 */
const RELIQUARY_ROOM = { zMin: -19, zMax: 91, sideWallZ: 36, sideWallHd: 55, wallX: 25, doorZ: -17 };

/**
 * Order and exact z values matter. `reliquary_finale` takes the first four entries, and
 * `reliquary_bell_niche` drops two by comparing z with 31 and 59.5.
 */
const clutter: readonly Point[] = [
  { x: 0, z: 12 },
  { x: 9.5, z: 21.5 },
  { x: -14, z: 31 },
  { x: 9.2, z: 40.5 },
  { x: -13, z: 50 },
  { x: 7.5, z: 59.5 },
  { x: -14, z: 69 },
  { x: 11, z: 78.5 },
];

/**
 * The shared hall is spread first so that a room's own fields win, which is how the ossuary clears
 * `doorZ`. In the bell niche the stubs reach from 15 - 10 = 5 out to the wall at 25, leaving a gap
 * 10 wide.
 */
const reliquaryRooms: Record<ReliquaryRoomId, DelveHallLayout> = {
  reliquary_sunken_ossuary: {
    ...RELIQUARY_ROOM,
    doorZ: undefined,
    pillars: pointGrid(14, 66, 26, AISLE),
    tombs: pointGrid(18, 68, 25, ALONG_THE_WALLS),
    stubs: [],
    dais: { x: 0, z: 80, r: 9 },
    clutter,
  },
  reliquary_bell_niche: {
    ...RELIQUARY_ROOM,
    pillars: pointGrid(16, 66, 25, AISLE),
    tombs: [],
    stubs: [-15, 15].flatMap((x) => [32, 62].map((z) => ({ x, z, hw: 10, hd: 5 }))),
    dais: { x: 0, z: 80, r: 8 },
    // Two of them would lie within the walls that jut out here.
    clutter: clutter.filter(({ z }) => z !== 31 && z !== 59.5),
  },
  reliquary_saintless_hall: {
    ...RELIQUARY_ROOM,
    pillars: pointGrid(14, 66, 26, AISLE),
    tombs: pointGrid(20, 68, 24, ALONG_THE_WALLS),
    stubs: [],
    dais: { x: 0, z: 80, r: 8 },
    clutter,
  },
  reliquary_finale: {
    ...RELIQUARY_ROOM,
    pillars: pointGrid(12, 28, 16, AISLE),
    tombs: pointGrid(16, 28, 12, ALONG_THE_WALLS),
    stubs: [],
    dais: { x: 0, z: 80, r: 12 },
    clutter: clutter.slice(0, 4),
  },
};

export function litanyModuleFrame(id: string): DelveHallLayout {
  const frame = litanyRoomFrame(id);
  if (!frame) throw new Error(`Expected Litany geometry for ${id}`);
  return frame;
}

/**
 * Holds the Litany rooms too, in spite of its name.
 */
export const reliquaryModuleLayouts: Readonly<Record<string, DelveHallLayout>> = {
  ...reliquaryRooms,
  ...Object.fromEntries(litanyModuleIds.map((id) => [id, litanyModuleFrame(id)])),
};

/**
 * Litany rooms take their own path, which builds shell and props separately. Pools are passed
 * along there, since `withHazards` is left at its default of true.
 */
export function delveModuleColliders(id: string): CollisionShape[] {
  if (isLitanyRoom(id)) return litanyRoomColliders(id);
  const layout = own(reliquaryModuleLayouts, id);
  return layout ? dungeonInteriorColliders(layout) : [];
}

/** Where one arrives. */
export const delveModuleEntry = ({ zMin }: Pick<DelveHallLayout, 'zMin'>): Point => ({ x: 0, z: zMin + 8 });
/** The way on, in all rooms but the last. */
export const delveModulePassage = ({ zMax }: Pick<DelveHallLayout, 'zMax'>): Point => ({ x: 0, z: zMax - 2 });

/**
 * `litany_sluice` gives 62 + 12 = 74. After a first room of 110, `delveModuleOffset` puts the
 * second at 8 + 110 + 16 = 134.
 */
export function delveModuleLength(id: string): number {
  const layout = own(reliquaryModuleLayouts, id);
  return layout ? layout.zMax - layout.zMin : 0;
}
