// The rooms of the Drowned Litany: islands and causeways in blackwater. One record a room is the truth for feet, eyes,
// hazards, picture and plan. Room-local: x across, z along, the way in toward low z.
import type { CollisionShape, Point } from '../../shared/geometry';
import { own } from '../../shared/records';
import { type Box, dungeonInteriorColliders, type HallLayout, interiorPropColliders } from '../rooms';
import type { MarshPropKind } from '../variants';

/**
 * Turns a compact table of figures into full room records and answers questions about them by room
 * id. `layOut` expands each row once, when the module loads, and the lookups, the water test, the
 * hall view and the colliders all read those finished records. Because they share one source,
 * moving a pool or island in the table changes the ground, the hazards and the collisions
 * together. The lookups accept any string and answer null, false or an empty list for an id that
 * is no Litany room, so callers can ask about rooms of the other delve too.
 */
export type LitanyRoomId =
  | 'litany_sluice'
  | 'litany_ledger'
  | 'litany_ring'
  | 'litany_baptistry'
  | 'litany_choir_loft'
  | 'litany_causeway'
  | 'litany_apse';

/** Blackwater. `rx` and `rz` make an ellipse of it. */
export interface LitanyHazard extends Point {
  /**
   * Radius of a round pool, and the fallback for `rx` and `rz` wherever they are absent. Readers
   * must apply that fallback themselves.
   */
  r: number;
  /**
   * Half the width across x. Given together with `rz`, as in the apse, where the shallow pool
   * reaches 22 to either side but only 17 along z.
   */
  rx?: number;
  rz?: number;
  /** Without one it is deep. */
  tier?: 'shallow' | 'deep';
  blocksMovement?: boolean;
}

export interface LitanyDressing extends Point {
  kind: MarshPropKind;
  rot: number;
}

export interface LitanyRoomLayout {
  moduleId: LitanyRoomId;
  profile: 'crescent' | 'island_cluster' | 'ring' | 'sinkhole' | 'fan' | 'y_split' | 'asymmetric_apse';
  /**
   * Half the width of `bounds`, not the reach of the outline. In `litany_sluice` it is 14, while
   * the outline goes out to x -19.
   */
  wallX: number;
  /**
   * With `zMax` it fixes the room's length, and so where all later rooms of a run stand. The
   * arrival point lies 8 beyond it: z -4 in the sluice.
   */
  zMin: number;
  zMax: number;
  /**
   * Derived from `wallX`, `zMin` and `zMax`, so it can be narrower than the outline. Test against
   * `walkable` where the true edge matters.
   */
  bounds: { xMin: number; xMax: number; zMin: number; zMax: number };
  doorZ: number;
  dais: Point & { r: number };
  /** Some point inside the outline. */
  pole: Point;
  /** The first is the room's shell. */
  walkable: readonly { points: readonly Point[] }[];
  /**
   * Pools may overlap, and a deep heart lies inside its shallow pool as an entry of its own.
   * Anything that reads depth has to let the deep one prevail.
   */
  hazards: readonly LitanyHazard[];
  /** Dry ground, also where it lies amid a pool. */
  islands: readonly Box[];
  /**
   * Empty in every Litany room, as are `tombs` and `clutter`. They are present because the hall
   * layout asks for them.
   */
  stubs: readonly Box[];
  pillars: readonly Point[];
  tombs: readonly Point[];
  clutter: readonly Point[];
  dressing: readonly LitanyDressing[];
}

type Spot = readonly [x: number, z: number];
type Pool = readonly [tier: 'shallow' | 'deep', x: number, z: number, r: number, rx?: number, rz?: number];

/**
 * A room as it is typed into the table. The picked fields pass into the layout unchanged; those
 * below are short forms that `layOut` unpacks.
 */
interface RoomRow extends Pick<LitanyRoomLayout, 'profile' | 'wallX' | 'zMin' | 'zMax' | 'dais' | 'pole'> {
  /**
   * Corners in order around the room, starting at the entrance end, going up the side of positive
   * x and back down the other. The first corner is not repeated at the end.
   */
  outline: readonly Spot[];
  pools: readonly Pool[];
  /**
   * The last two figures are half sizes. `[0, -9, 5, 3]` is dry from x -5 to 5 and from z -12 to
   * -6.
   */
  islands: readonly (readonly [x: number, z: number, halfWidth: number, halfDepth: number])[];
  pillars: readonly Spot[];
  /**
   * Grouped by kind to keep the table short. A spot without a third figure gets rotation 0.
   */
  dressing: Partial<Record<MarshPropKind, readonly (readonly [x: number, z: number, rot?: number])[]>>;
}

/**
 * As a `const` it has the literal type `'shallow'`, which the pool tuples require; a `let` would
 * widen to string and the table would not compile.
 */
const SHALLOW = 'shallow';
const DEEP = 'deep';

// A shallow pool with a deep heart is two entries about one centre.
// biome-ignore format: a table
const roomRows: Record<LitanyRoomId, RoomRow> = {
  litany_sluice: {
    profile: 'crescent',
    wallX: 14,
    zMin: -12,
    zMax: 62,
    dais: { x: 0, z: 59, r: 5 },
    pole: { x: 0, z: 25 },
    outline: [
      [-7, -14], [7, -14], [13.5, -4], [15, 10], [15.5, 26], [15, 42], [15, 54], [15, 58], [7, 65], [-7, 65],
      [-13, 54], [-18.5, 40], [-19, 24], [-18, 8], [-13, -4],
    ],
    pools: [
      [SHALLOW, -8, 18, 8], [DEEP, -8, 18, 5], [SHALLOW, 5, 33, 8], [DEEP, 5, 33, 5], [SHALLOW, -6, 47, 7],
      [DEEP, -6, 47, 4],
    ],
    islands: [[0, -9, 5, 3], [9, 5, 3, 3], [11, 22, 3, 3], [8, 40, 3, 3], [2, 54, 4, 3], [0, 59, 4, 3]],
    pillars: [[-9, 16], [-7, 36], [5, 30], [-3, 50]],
    dressing: {
      dead_tree: [[-9, 16], [-7, 36], [5, 30], [-3, 50]],
      reed_cluster: [[-8, 27], [-8, 9], [7, 24], [7, 42], [-7, 39]],
      sluice_post: [[-12, 1], [12, 1]],
      bone_pile: [[9, 44]],
      corpse_candle: [[4, 49]],
    },
  },
  litany_ledger: {
    profile: 'island_cluster',
    wallX: 22,
    zMin: -14,
    zMax: 86,
    dais: { x: 0, z: 82, r: 6 },
    pole: { x: 0, z: 36 },
    outline: [
      [-8, -16], [8, -16], [15, -6], [18, 4], [20, 12], [21, 24], [20, 34], [18, 42], [20, 52], [21, 62], [18, 72],
      [14, 84], [7, 89], [-7, 89], [-14, 84], [-20, 72], [-20, 62], [-21, 51], [-20, 33], [-22, 22], [-22, 12],
      [-19, 4], [-15, -6],
    ],
    pools: [
      [SHALLOW, 9, 24, 9], [DEEP, 9, 24, 6], [SHALLOW, 0, 40, 7], [SHALLOW, -9, 42, 9], [DEEP, -9, 42, 6],
      [SHALLOW, 10, 60, 8], [DEEP, 10, 60, 5],
    ],
    islands: [
      [0, -11, 5, 3], [-12, 8, 4, 3], [-6, 24, 4, 3], [3, 40, 4, 4], [9, 56, 4, 3], [2, 72, 4, 3], [0, 82, 5, 3],
    ],
    pillars: [[16, 30], [-16, 42], [15, 62], [-15, 16]],
    dressing: {
      dead_tree: [[16, 30], [-16, 42], [15, 62], [-15, 16]],
      reed_cluster: [[14, 14.5], [14, 33.5], [-13, 32.5], [-13, 51.5], [13, 51.5], [13, 68.5]],
      corpse_candle: [[-6, 24], [3, 33]],
      plank_bridge: [[9, 51.5, 1.571]],
    },
  },
  litany_ring: {
    profile: 'ring',
    wallX: 25,
    zMin: -16,
    zMax: 90,
    dais: { x: 0, z: 82, r: 6 },
    pole: { x: 0, z: 37 },
    outline: [
      [-9, -17], [9, -17], [20, -10], [26.2, -2], [26.2, 15], [26.2, 37], [26.2, 41], [26.2, 63], [24.7, 75],
      [22, 82], [15, 88], [8, 92], [-8, 92], [-15, 88], [-22, 82], [-24.7, 75], [-26.2, 63], [-26.2, 41],
      [-26.2, 37], [-26.2, 15], [-26.2, -2], [-20, -10],
    ],
    pools: [[SHALLOW, 0, 40, 17], [DEEP, 0, 40, 13], [SHALLOW, 6, 12, 7], [SHALLOW, -6, 66, 7]],
    islands: [
      [-20, 4, 4, 5], [-21, 26, 4, 11], [-21, 52, 4, 11], [-16, 72, 4, 5], [20, 4, 4, 5], [21, 26, 4, 11],
      [21, 52, 4, 11], [16, 72, 4, 5], [0, -13, 5, 3], [0, 82, 6, 4], [0, 20, 3, 3], [0, 40, 3, 3], [0, 60, 3, 3],
    ],
    pillars: [[-8, 40], [8, 40], [0, 30]],
    dressing: {
      dead_tree: [[-8, 40], [8, 40], [0, 30]],
      root_wall: [
        [-23, 4, 1.571], [-23, 26, 1.571], [-23, 52, 1.571], [-23, 72, 1.571], [23, 4, -1.571], [23, 26, -1.571],
        [23, 52, -1.571], [23, 72, -1.571],
      ],
      reed_cluster: [[0, 58.5], [0, 21.5], [-14, 29], [14, 29]],
    },
  },
  litany_baptistry: {
    profile: 'sinkhole',
    wallX: 18,
    zMin: -12,
    zMax: 72,
    dais: { x: 0, z: 64, r: 6 },
    pole: { x: 0, z: 30 },
    outline: [
      [-7, -14], [7, -14], [13, -6], [20, 4], [21, 16], [21, 30], [21, 42], [20, 54], [15, 65], [8, 73], [-8, 73],
      [-15, 64], [-21, 56], [-21, 42], [-21, 30], [-21, 16], [-20, 4], [-13, -6],
    ],
    pools: [[SHALLOW, 0, 38, 14], [DEEP, 0, 38, 10], [SHALLOW, 12, 24, 7], [SHALLOW, -12, 50, 7]],
    islands: [[0, -9, 5, 3], [15, 9, 4, 4], [16, 34, 4, 5], [12, 56, 4, 4], [0, 64, 6, 4]],
    pillars: [[8, 34], [-8, 34], [8, 46], [-8, 46]],
    dressing: {
      dead_tree: [[8, 34], [-8, 34], [8, 46], [-8, 46]],
      bone_pile: [[0, 23], [0, 53], [12, 60]],
      corpse_candle: [[15, 34], [-15, 42]],
      plank_bridge: [[16, 20, 0.785]],
    },
  },
  litany_choir_loft: {
    profile: 'fan',
    wallX: 25,
    zMin: -12,
    zMax: 84,
    dais: { x: 0, z: 74, r: 6 },
    pole: { x: 0, z: 35 },
    outline: [
      [-6, -14], [6, -14], [10, -4], [13, 3], [16, 14], [20, 18], [25.7, 21], [25.5, 34], [25.5, 40], [25.5, 48],
      [25.5, 60], [22, 66], [15, 76], [8, 86], [-8, 86], [-15, 76], [-22, 66], [-25.5, 60], [-25.5, 48],
      [-25.5, 40], [-25.5, 34], [-25.7, 21], [-20, 18], [-17.2, 14], [-13, 3], [-10, -4],
    ],
    pools: [
      [SHALLOW, -12, 22, 7], [DEEP, -12, 22, 4], [SHALLOW, -11, 36, 7], [SHALLOW, 2, 30, 7], [SHALLOW, -3, 46, 7],
      [DEEP, -3, 46, 4], [SHALLOW, 15, 28, 8], [DEEP, 15, 28, 5], [SHALLOW, 9, 46, 7],
    ],
    islands: [
      [0, -9, 4, 3], [-7, 8, 4, 3], [-20, 28, 4, 6], [-14, 54, 4, 5], [0, 74, 6, 4], [7, 8, 3, 6], [20, 28, 4, 6],
      [14, 54, 4, 5],
    ],
    pillars: [[-20, 48], [20, 48], [-12, 18], [12, 18]],
    dressing: {
      dead_tree: [[-20, 48], [20, 48], [-12, 18], [12, 18]],
      reed_cluster: [[-16, 14], [-11, 28], [2, 22], [16, 20], [9, 38], [-3, 54]],
      shrine_fragment: [[-20, 64], [20, 64]],
    },
  },
  litany_causeway: {
    profile: 'y_split',
    wallX: 15,
    zMin: -14,
    zMax: 92,
    dais: { x: 0, z: 82, r: 4 },
    pole: { x: 0, z: 39 },
    outline: [
      [-6, -14], [6, -14], [9, -4], [11.5, 6], [13, 16], [13, 30], [13.5, 40], [13, 52], [13, 64], [11, 74],
      [9, 84], [6, 94], [-6, 94], [-10.5, 84], [-11, 74], [-13, 64], [-13, 52], [-13.5, 40], [-13, 30], [-13, 16],
      [-11.5, 6], [-9, -4],
    ],
    pools: [
      [SHALLOW, -10, 10, 8], [SHALLOW, 10, 10, 8], [SHALLOW, -11, 30, 9], [SHALLOW, 11, 30, 9],
      [SHALLOW, -10, 50, 9], [SHALLOW, 10, 50, 9], [SHALLOW, -11, 70, 9], [SHALLOW, 11, 70, 9], [DEEP, 0, 22, 4],
      [DEEP, 0, 50, 4], [DEEP, 0, 72, 4],
    ],
    islands: [
      [0, -9, 4, 4], [0, 9, 3, 5], [0, 22, 2, 2], [0, 35, 3, 5], [0, 50, 2, 2], [0, 61, 3, 5], [0, 72, 2, 2],
      [0, 82, 4, 4],
    ],
    pillars: [[-10, 16], [10, 30], [-10, 52], [10, 64], [-8, 82]],
    dressing: {
      dead_tree: [[-10, 16], [10, 30], [-10, 52], [10, 64], [-8, 82]],
      plank_bridge: [[0, 22], [0, 50], [0, 72]],
      reed_cluster: [[-10, 18.3], [10, 18.3], [-11, 39.3], [11, 39.3], [-10, 59.3], [10, 59.3]],
    },
  },
  litany_apse: {
    profile: 'asymmetric_apse',
    wallX: 25,
    zMin: -16,
    zMax: 92,
    dais: { x: 0, z: 72, r: 12 },
    pole: { x: 0, z: 40 },
    outline: [
      [-6, -19], [6, -19], [10, -10], [14, 0], [23, 6], [24, 30], [21.5, 41], [23.9, 48], [23.6, 91], [10, 94],
      [-10, 94], [-23.6, 91], [-23.9, 48], [-18, 41], [-24, 30], [-26, 7], [-17, -1], [-10, -10],
    ],
    pools: [[SHALLOW, 0, 56, 22, 22, 17], [DEEP, 0, 56, 21, 21, 14], [DEEP, -12, 22, 6], [DEEP, 12, 26, 6]],
    islands: [
      [0, -13, 5, 3], [-12, 6, 5, 4], [12, 8, 5, 4], [-10, 30, 4, 4], [10, 32, 4, 4], [0, 44, 5, 4], [0, 60, 9, 9],
      [0, 72, 11, 11],
    ],
    pillars: [[-16, 12], [16, 14], [-16, 26], [16, 28]],
    dressing: {
      dead_tree: [[-18, 52], [18, 54]],
      broken_bell_frame: [[0, 88]],
      shrine_fragment: [[0, 72]],
      bone_pile: [[-22, 6], [22, 8]],
      reed_cluster: [[-12, 29], [12, 33]],
    },
  },
};

/**
 * One value for all Litany rooms, whatever their `zMin`. It equals the `doorZ` of the Reliquary
 * hall.
 */
const DOOR_Z = -17;
const at = ([x, z]: Spot): Point => ({ x, z });

/**
 * Expands one row. `rx` and `rz` are copied only when `rx` is given, so a round pool such as
 * `[SHALLOW, -8, 18, 8]` carries just `r`, and readers fall back to it for both axes.
 */
function layOut(moduleId: LitanyRoomId): LitanyRoomLayout {
  // Takes the short forms out first, so that `...row` below carries only fields already in their
  // final shape. A new compact field must be named here, or its raw tuples would leak into the
  // layout.
  const { outline, pools, islands, pillars, dressing, ...row } = roomRows[moduleId];
  const { wallX, zMin, zMax } = row;
  return {
    moduleId,
    ...row,
    bounds: { xMin: -wallX, xMax: wallX, zMin, zMax },
    doorZ: DOOR_Z,
    walkable: [{ points: outline.map(at) }],
    hazards: pools.map(([tier, x, z, r, rx, rz]) => ({ x, z, r, ...(rx && { rx, rz }), tier })),
    islands: islands.map(([x, z, hw, hd]) => ({ x, z, hw, hd })),
    stubs: [],
    pillars: pillars.map(at),
    tombs: [],
    clutter: [],
    dressing: Object.entries(dressing).flatMap(([kind, spots]) =>
      spots.map(([x, z, rot = 0]) => ({ kind: kind as MarshPropKind, x, z, rot })),
    ),
  };
}

/**
 * In the order of the table. The cast is needed because `Object.keys` is typed as returning plain
 * strings.
 */
export const litanyModuleIds = Object.keys(roomRows) as readonly LitanyRoomId[];
export const litanyRoomLayouts = Object.fromEntries(litanyModuleIds.map((id) => [id, layOut(id)])) as Readonly<
  Record<LitanyRoomId, LitanyRoomLayout>
>;

export const litanyRoomLayout = (id: string): LitanyRoomLayout | null =>
  own<LitanyRoomLayout>(litanyRoomLayouts, id) ?? null;
/**
 * A type guard: after it the compiler accepts the id as a key of `litanyRoomLayouts`, as
 * `delveInterior` relies on.
 */
export const isLitanyRoom = (id: string): id is LitanyRoomId => litanyRoomLayout(id) !== null;
/**
 * Returns an empty list, not null, for other rooms. `delveModules` takes that emptiness as the
 * sign of a crypt, so a Litany room must keep at least one pool.
 */
export const litanyRoomHazards = (id: string): readonly LitanyHazard[] => litanyRoomLayout(id)?.hazards ?? [];
export const litanyRoomDressing = (id: string): readonly LitanyDressing[] => litanyRoomLayout(id)?.dressing ?? [];

export type BlackwaterDepth = 'deep' | 'shallow';

/** How deep one stands there, in the room's own frame. An island amid a pool is dry. */
export function blackwaterDepthIn(id: string, { x, z }: Point): BlackwaterDepth | null {
  const room = litanyRoomLayout(id);
  // Islands are tested before any pool, so they win wherever the two overlap. Edges count as dry:
  // in the apse, z 51 at x 0 is still on the island about z 60, whose half depth is 9.
  if (
    !room ||
    room.islands.some((island) => Math.abs(x - island.x) <= island.hw && Math.abs(z - island.z) <= island.hd)
  )
    return null;
  // Stays null when no pool contains the point, so null means dry ground as well as an unknown
  // room.
  let depth: BlackwaterDepth | null = null;
  // `r` has to come first, as the defaults of `rx` and `rz` read it. The centre stays inside
  // `pool` so that it does not hide the x and z of the point asked about.
  for (const { r, rx = r, rz = r, tier = 'deep', ...pool } of room.hazards) {
    // The ellipse test, with the rim counted as water. In the apse, (8, 41) gives about 1.29 for
    // the deep pool and 0.91 for the shallow one about the same centre, so the answer is shallow.
    if (((x - pool.x) / rx) ** 2 + ((z - pool.z) / rz) ** 2 > 1) continue;
    // Deep water ends the search, while shallow is only remembered in case a deep pool follows. In
    // the sluice, (-8, 20) lies in both pools about (-8, 18) and gives deep; (-8, 24) is 6 from
    // their centre, beyond the deep radius of 5, and gives shallow. The order of the table
    // therefore does not matter.
    if (tier === 'deep') return 'deep';
    depth = tier;
  }
  return depth;
}

/** The same room as a hall, for all that asks any interior. */
export interface DelveHallLayout extends HallLayout {
  /**
   * Set along with `litanyModuleId` for Litany rooms only; the Reliquary halls leave both out.
   */
  shellPole?: Point;
  litanyModuleId?: LitanyRoomId;
}

/**
 * The frame shares its arrays with the room record instead of copying them, so changing one would
 * change both. `profile`, `bounds` and `dressing` are not carried over and must be read from the
 * layout itself.
 */
export function litanyRoomFrame(id: string): DelveHallLayout | null {
  const room = litanyRoomLayout(id);
  if (!room) return null;
  const { zMin, zMax, wallX, doorZ, dais, pillars, tombs, stubs, clutter, hazards, islands } = room;
  // Middle and half length are worked out from the ends, so they cannot drift from them. For the
  // apse, from -16 to 92, they come to 38 and 54.
  return {
    zMin,
    zMax,
    sideWallZ: (zMin + zMax) / 2,
    sideWallHd: (zMax - zMin) / 2,
    wallX,
    doorZ,
    dais,
    pillars,
    tombs,
    stubs,
    clutter,
    hazards,
    islands,
    shellPolygon: room.walkable[0].points,
    shellPole: room.pole,
    litanyModuleId: room.moduleId,
  };
}

/** Pools that stop feet stop no eyes: sight leaves them out. */
export function litanyRoomColliders(id: string, withHazards = true): CollisionShape[] {
  // Null only for an id that is no Litany room, which yields an empty list of colliders.
  const frame = litanyRoomFrame(id);
  if (!frame) return [];
  // The prop lists are emptied here because the next call receives the full frame. Left in, the
  // same pillars would be handed to both builders, and `withHazards` is passed only to the second.
  const shell = dungeonInteriorColliders({ ...frame, stubs: [], pillars: [], tombs: [], clutter: [] });
  return [...shell, ...interiorPropColliders(frame, withHazards)];
}
