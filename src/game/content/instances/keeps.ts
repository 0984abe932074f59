// The inside of the two castles: rooms on several floors, joined by doorways. Rules, picture and plan read these.

import type { Point } from '../shared/geometry';
import type { Box, KeepDecor, KeepInteriorLayout, KeepRoom, Ledge } from './rooms';

/**
 * A room is its low and high x, its low and high z, then perhaps a lift. The edges are plain
 * numbers, so the compiler can't catch swapped columns: keep x0 below x1 and z0 below z1. Rooms
 * that join share an edge, as hall_entrance ends at z 8 where great_hall begins. A stair takes a
 * lift between those of its neighbours: stair_grand has 4.5, between the council's 3 and the
 * gallery's 6.
 */
type RoomRow = [id: string, x0: number, x1: number, z0: number, z1: number, lift?: number];
/**
 * A middle and two half extents, not corners. Ledges add a fifth number, their top. The ledge
 * [12.2, 12.15, 1.6, 0.95, 1.3] covers z 11.2 to 13.1 and the next starts at 19.2, which keeps
 * free the doorway at z 13.6 to 16.4 in the wall at x 14. If a doorway moves, the ledges before it
 * must follow.
 */
type BoxRow = [x: number, z: number, hw: number, hd: number];

/**
 * Spreading an undefined lift adds nothing, so a room without one has no such property at all, and
 * a lift of 0 is dropped the same way. In the tables a missing lift is the lowest floor:
 * gaol_stair, at 1.5, lies halfway between the entrance's 3 and the gaol, which has none.
 */
const rooms = (rows: RoomRow[]): KeepRoom[] =>
  rows.map(([id, x0, x1, z0, z1, lift]) => ({ id, x0, x1, z0, z1, ...(lift && { lift }) }));
/**
 * A doorway lies on the edge that two rooms share and overlaps both. [0, 8, 3.5, 1] spans x -3.5
 * to 3.5 and z 7 to 9, across the edge at z 8. In a wall that runs along z the half extents trade
 * places: [-10, -5, 1, 1.4] is 2 deep in x and 2.8 wide in z. Whoever moves a room's edge must
 * move its doorways too.
 */
const doors = (rows: BoxRow[]): Box[] => rows.map(([x, z, hw, hd]) => ({ x, z, hw, hd }));
/** They end where a door behind them opens. */
const ledges = (rows: [...BoxRow, top: number][]): Ledge[] =>
  rows.map(([x, z, hw, hd, top]) => ({ x, z, hw, hd, top }));

/**
 * Names the numbers of a pair, ready to be spread into an entry. This and the other helpers are
 * constants that the two layouts call while the module loads, so they must stay above the tables.
 */
const point = ([x, z]: [number, number]): Point => ({ x, z });
/**
 * The fixed yaw and r leave only x and z to the table. A brazier that needs another turn or size
 * has to be written out as an object in decor.
 */
const braziers = (places: [number, number][]): KeepDecor[] =>
  places.map((place) => ({ key: 'infernal_brazier', ...point(place), yaw: 0, r: 0.85 }));
/**
 * One yaw holds for the whole list, hence a call for each direction. The pair at x -8 and 8, z 43,
 * takes a quarter turn each, in opposite senses.
 */
const statues = (yaw: number, places: [number, number][]): KeepDecor[] =>
  places.map((place) => ({ key: 'infernal_statue', ...point(place), yaw, r: 0.75 }));
/**
 * The third number is a yaw in radians, not a size, so each pile can lie its own way. Because of
 * it these rows can't go through point, which takes pairs.
 */
const bones = (places: [x: number, z: number, yaw: number][]): KeepDecor[] =>
  places.map(([x, z, yaw]) => ({ key: 'bone_pile', x, z, yaw, r: 0.5 }));

/**
 * Ninety degrees in radians; the negative turns a piece the other way.
 */
const QUARTER = Math.PI / 2;

// biome-ignore format: a table
export const lastKeepInteriorLayout: KeepInteriorLayout = {
  rooms: rooms([
    ['hall_entrance', -10, 12, -16, 8, 3],
    ['guard_room', -24, -10, -14, 4, 3],
    ['armory', -24, -14, 4, 18, 3],
    ['great_hall', -14, 14, 8, 40, 3],
    ['throne_room', -14, 14, 40, 56, 3],
    ['throne_dais', -7, 7, 56, 62, 4.2],
    ['ballroom', -38, -14, 18, 44, 3],
    ['kitchen', -38, -24, 44, 58, 3],
    ['pantry', -24, -14, 46, 56, 3],
    ['steward_office', 14, 22, 10, 20, 3],
    ['dining_parlor', 14, 22, 22, 36, 3],
    ['council', 14, 32, 42, 56, 3],
    ['treasury', 32, 42, 44, 54, 3],
    ['stair_grand', 14, 24, 56, 66, 4.5],
    ['stair_servants', -34, -24, 58, 68, 4.5],
    ['gallery', -24, 24, 66, 78, 6],
    ['royal_chamber', -42, -24, 68, 84, 6],
    ['guest_west', -24, -17, 78, 90, 6],
    ['guest_mid', -17, -10, 78, 90, 6],
    ['guest_east', 8, 24, 78, 90, 6],
    ['servants_quarters', -42, -34, 58, 68, 6],
    ['solar', -8, 8, 78, 90, 6],
    ['chapel', -8, 8, 90, 100, 6],
    ['library', 24, 42, 60, 80, 6],
    ['tower_mid', 28, 38, 80, 90, 7.5],
    ['tower_lookout', 28, 38, 90, 100, 9],
    ['gaol_stair', 12, 22, -10, 0, 1.5],
    ['gaol', 22, 30, -16, 16],
    ['cell_north', 30, 38, 4, 11],
    ['cell_mid', 30, 38, -5, 2],
    ['cell_south', 30, 38, -14, -7],
    ['storeroom', 22, 38, 16, 30],
    ['wine_cellar', 22, 38, 30, 42],
  ]),
  doors: doors([
    [0, 8, 3.5, 1], [-10, -5, 1, 1.4], [-19, 4, 2, 1], [-19, 18, 2, 1], [-14, 31, 1, 3], [0, 40, 3.5, 1],
    [0, 56, 4.5, 1], [14, 15, 1, 1.4], [14, 24, 1, 1.4], [14, 45, 1, 1.4], [-31, 44, 2.5, 1], [-24, 51, 1, 2],
    [32, 49, 1, 1.2], [19, 56, 2, 1], [19, 66, 2, 1], [-29, 58, 2, 1], [-29, 68, 2, 1], [-34, 63, 1, 1.2],
    [-24, 73, 1, 2], [0, 78, 2.5, 1], [24, 72, 1, 2.5], [-20.5, 78, 1.2, 1], [-13.5, 78, 1.2, 1], [16, 78, 1.2, 1],
    [0, 90, 1.5, 1], [33, 80, 2, 1], [33, 90, 2, 1], [12, -5, 1, 1.5], [22, -5, 1, 1.5], [30, 7.5, 1, 1.2],
    [30, -1.5, 1, 1.2], [30, -10.5, 1, 1.2], [26, 16, 2, 1], [30, 30, 2.5, 1],
  ]),
  decor: [
    ...braziers([
      [-7, -13], [9, -13], [-22.5, -12.5], [-11.8, 2.4], [-16.2, 9.5], [-15.8, 16.3], [-11, 14], [11, 14], [-11, 26],
      [11, 26], [-11, 38], [11, 38], [-12, 42], [12, 42], [-12, 54], [12, 54], [-5, 60.6], [5, 60.6], [-35, 21],
      [-16.8, 23], [-35, 41], [-17, 41], [-26, 45.5], [-16.5, 47.5], [16, 18.5], [20.8, 23.5], [15.5, 34.5], [16.5, 43],
      [30, 44], [16, 52], [30, 52], [34, 52.5], [40, 45.5], [15.8, 61], [-25.8, 63], [-18, 68], [14, 68], [-18, 74.5],
      [14, 74.5], [-40, 70], [-26, 82], [-23, 80.6], [-11.3, 84.5], [22.5, 88.5], [-36, 59.8], [-6, 88], [6, 88],
      [33, 62.5], [36.5, 88], [33, 97], [17, -8.5], [24, -14], [29, 12], [36, 18], [36, 40], [24, 32],
    ]),
    ...statues(Math.PI, [[-5, 6], [5, 6], [-26, 42], [-9, 76.5], [8, 76.5]]),
    ...statues(QUARTER, [[-8, 43], [-36.5, 20.2]]),
    ...statues(-QUARTER, [[8, 43]]),
    ...bones([[23.5, 4, 2.8], [34, -10.5, 0.5], [34, -1, 1.7], [34, 7.5, 2.9], [24, 27, 0.8]]),
    { key: 'rug', x: 0, z: 26, yaw: 0 },
    { key: 'rug', x: 0, z: 49, yaw: QUARTER },
    { key: 'rug', x: 0, z: 72, yaw: QUARTER },
    { key: 'bone_throne', x: 0, z: 60.2, yaw: Math.PI, r: 0.83 },
    { key: 'hell_forge', x: -35.5, z: 51.5, yaw: QUARTER, r: 1.3 },
    { key: 'slag_cauldron', x: -34, z: 48.5, yaw: 0.6, r: 0.7 },
    { key: 'hanging_cage', x: -17, z: 53, yaw: 0.4, r: 1 },
    { key: 'hanging_cage', x: 26, z: -12, yaw: 0.3, r: 1 },
    { key: 'pentagram', x: 23, z: 48, yaw: 0, scale: 4.5 },
    { key: 'infernal_altar', x: 37, z: 51, yaw: 0, r: 1, scale: 1.2 },
  ],
  ledges: ledges([
    [12.2, 12.15, 1.6, 0.95, 1.3], [12.2, 20.9, 1.6, 1.7, 3.35], [12.2, 30, 1.6, 2.8, 3.35],
    [-35.2, 21.4, 2.6, 1.4, 1.2], [-29, 21.4, 2.6, 1.4, 3.25], [-22.8, 21.4, 1.8, 1.4, 3.25],
  ]),
};

// biome-ignore format: a table
export const dawnholdInteriorLayout: KeepInteriorLayout = {
  rooms: rooms([
    ['hall_entrance', -9, 9, -16, 0],
    ['great_parlor', -13, 13, 0, 24],
    ['dining_room', -27, -13, -2, 12],
    ['kitchen', -27, -13, 12, 26],
    ['garden_room', 13, 33, -4, 20],
    ['library_nook', 13, 27, 20, 30],
    ['chapel', -13, -3, 24, 34],
    ['stair_solar', 3, 13, 24, 34, 1.5],
    ['gallery', -9, 13, 34, 42, 3],
    ['bedroom_suite', -25, -9, 34, 48, 3],
    ['solar', 13, 27, 34, 46, 3],
    ['west_guard', -23, -9, -14, -4],
    ['east_guard', 9, 23, -14, -4],
    ['orangery', 33, 45, 0, 20],
    ['stair_east', 13, 27, 30, 34, 1.5],
    ['north_turret', -25, -9, 48, 56, 3],
  ]),
  doors: doors([
    [0, 0, 3, 1], [-13, 6, 1, 1.4], [-20, 12, 1.6, 1], [-13, 18, 1, 1.4], [13, 10, 1, 2.2], [20, 20, 1.5, 1],
    [-8, 24, 1.2, 1], [8, 24, 1.6, 1], [8, 34, 1.6, 1], [13, 27, 1, 1.4], [-9, 38, 1, 1.4], [13, 38, 1, 1.4],
    [-9, -8, 1, 1.4], [9, -9, 1, 1.4], [33, 11, 1, 1.4], [14.5, 30, 1.4, 1], [20.5, 34, 1.4, 1], [-21, 48, 1.4, 1],
  ]),
  decor: [
    ...braziers([
      [-6, -13.5], [6, -13.5], [-11, 3.2], [-11, 21], [11, 3.2], [-25.3, -0.5], [-14.7, 10.8], [-14.8, 24.8], [14.6, 8],
      [31.3, 14.5], [-7.5, 40.8], [11.2, 35.4], [-23.5, 35.5], [-10.4, 46.5], [14.5, 35.3],
    ]),
    ...statues(Math.PI, [[-5, -1.8], [5, -1.8], [-3.8, 22.9], [3.8, 22.9], [29.5, 18.4], [25.5, 44.5]]),
    ...statues(0, [[16.6, -2.3]]),
    { key: 'hell_forge', x: 11.6, z: 17, yaw: -QUARTER, r: 1.3 },
    { key: 'hell_forge', x: -25.3, z: 20, yaw: QUARTER, r: 1.3 },
    { key: 'slag_cauldron', x: -23.6, z: 17.2, yaw: 0.6, r: 0.7 },
    { key: 'rug', x: 0, z: 12, yaw: 0 },
    { key: 'rug', x: 2, z: 38, yaw: QUARTER },
  ],
  ledges: ledges([
    [-11.4, 8, 1.4, 0.6, 1.3], [-11.4, 13, 1.4, 2.6, 3.35], [-11.4, 21, 1.4, 1.6, 3.35],
    [31.2, 0, 1.4, 2.4, 1.2], [31.2, 6.5, 1.4, 2.4, 3.25], [31.2, 13.9, 1.4, 1.5, 3.25],
  ]),
};
