// What the rooms of the two castles are lived in with. No piece may stand in a doorway: one goes round the large ones.

import type { CollisionShape } from '../shared/geometry';

/** A `torch` hangs on a wall and burns. `up` is the height above the floor. */
export type KeepPiece = readonly [kind: string, x: number, z: number, yaw: number, scale?: number, up?: number];

// The way that it faces: toward higher z, toward lower z, toward higher x, toward lower x.
const [N, S, E, W] = [0, Math.PI, Math.PI / 2, -Math.PI / 2];

// biome-ignore-start format: tables
const lastKeep: readonly KeepPiece[] = [
  // hall_entrance
  ['banner_triple_red', -5, -15, N, 1.4],
  ['banner_triple_red', 6, -15, N, 1.4],
  ['sword_shield', 11, 4, W, 1.5, 1.8],
  // guard_room, armory
  ['table_medium_decorated_a', -17, -9, 0.2, 1.3],
  ['stool', -17.4, -7.2, 1, 1.5],
  ['stool', -15.2, -9.8, 1, 1.5],
  ['sword_shield', -22.95, -4, E, 1.6, 1.8],
  ['sword_shield_broken', -22.95, 0, E, 1.6, 1.8],
  ['trunk_large_A', -12, -12.3, W, 1.2],
  ['sword_shield', -23, 8, E, 1.6, 1.8],
  ['sword_shield', -23, 11.5, E, 1.6, 1.8],
  ['sword_shield', -23, 15, E, 1.6, 1.8],
  ['crates_stacked', -16.3, 12.8, 0.1, 0.7],
  ['barrel_small_stack', -22, 16.4, 0.4, 1],
  ['chest', -22.3, 5.6, E, 1.2],
  // great_hall, throne_room, throne_dais
  ['dining_table', -6, 20, E, 1.15],
  ['dining_table', -6, 32, E, 1.15],
  ['dining_table', 5.4, 26, E, 1.15],
  ['banner_triple_red', -13, 22, E, 1.5],
  ['banner_triple_red', -13, 36, E, 1.5],
  ['banner_triple_red', 13, 37, W, 1.5],
  ['banner_triple_red', -13, 48, E, 1.5],
  ['banner_triple_red', 13, 49, W, 1.5],
  ['banner_patternC_green', -3.6, 61, S, 1.4],
  ['banner_triple_red', 0, 61, S, 1.6],
  ['banner_patternC_green', 3.6, 61, S, 1.4],
  ['skull_candle', -2.6, 59.8, 3, 1.3],
  ['skull_candle', 2.6, 59.8, 3, 1.3],
  // ballroom
  ['rug', -26, 31, N, 1.3],
  ['banner_triple_red', -37, 28, E, 1.5],
  ['banner_triple_red', -37, 36, E, 1.5],
  ['banner_red', -22, 43, S, 1.5],
  ['stool', -24.4, 42.3, 0, 1.6],
  ['stool', -22.9, 42.3, 0, 1.6],
  ['stool', -21.4, 42.3, 0, 1.6],
  ['candle_triple', -36.3, 32, 0, 1.8],
  // kitchen, pantry
  ['dining_table', -29.5, 51.5, 0.1, 0.9],
  ['barrel_large', -36, 56, 0, 0.6],
  ['keg', -34.4, 56.3, 0.4, 0.7],
  ['crates_stacked', -26, 56.3, 0.2, 0.65],
  ['crates_stacked', -22, 48, 0.1, 0.65],
  ['barrel_small_stack', -22.2, 54.3, 1, 1.1],
  ['box_small', -20, 54.6, 0.7, 1.1],
  ['keg', -15.7, 50, 0, 0.7],
  // steward_office, dining_parlor
  ['table_medium_decorated_a', 18.4, 13.4, S, 1.3],
  ['stool', 18.4, 12, 0, 1.5],
  ['bookcase', 20.75, 15.6, W, 0.95],
  ['trunk_large_A', 16, 11.7, N, 1.1],
  ['dining_table', 18, 29, E, 0.95],
  ['banner_red', 21, 29, W, 1.4],
  ['barrel_small_stack', 20.2, 34.4, 0.4, 1],
  // council, treasury
  ['bookcase', 23, 43.25, N, 1],
  ['bookcase', 27.5, 54.75, S, 1],
  ['banner_triple_red', 23, 55, S, 1.4],
  ['stool', 18.4, 48, 0, 1.6],
  ['stool', 27.6, 48, 0, 1.6],
  ['chest_gold', 40.2, 49.5, W, 1.4],
  ['chest_gold', 39.8, 52.4, W, 1.3],
  ['chest', 36, 45.6, N, 1.3],
  ['chest', 34, 45.7, 0.3, 1.2],
  ['coin_stack_medium', 38.4, 49, 0, 2],
  ['coin_stack_medium', 39, 47.4, 1, 2.4],
  ['coin_stack_medium', 37.2, 47, 2, 1.7],
  // stair_grand, stair_servants, gallery
  ['banner_red', 23, 61, W, 1.5],
  ['banner_red', 15, 63.5, E, 1.5],
  ['crates_stacked', -32.3, 60.3, 0.1, 0.6],
  ['torch', -33, 65.5, E],
  ['banner_triple_red', -13, 67, N, 1.4],
  ['banner_triple_red', 0, 67, N, 1.4],
  ['banner_triple_red', 8, 67, N, 1.4],
  ['sword_shield', -6, 77, S, 1.6, 1.8],
  ['sword_shield', 12, 77, S, 1.6, 1.8],
  ['rug', -12, 72, E, 1],
  ['rug', 13, 72, E, 1],
  // royal_chamber, guests, servants
  ['great_bed', -33, 80.8, S, 1.25],
  ['rug', -33, 75, E, 0.9],
  ['bookcase', -40.75, 76, E, 1],
  ['chest_gold', -26, 70, W, 1.3],
  ['trunk_large_A', -37.5, 82.2, S, 1.2],
  ['banner_triple_red', -29, 83, S, 1.3],
  ['great_bed', -21.7, 87, S, 0.85],
  ['trunk_large_A', -18.6, 82, W, 1],
  ['great_bed', -14.3, 87, S, 0.85],
  ['stool', -11.8, 80.5, 0, 1.4],
  ['great_bed', 19, 86.6, S, 0.95],
  ['dining_table', 13.5, 83, 0, 0.75],
  ['bookcase', 9.25, 86.5, E, 0.9],
  ['torch', 9, 81, E],
  ['prison_bed', -40, 62.6, N, 1],
  ['prison_bed', -40, 66, N, 1],
  ['trunk_large_A', -36, 66.4, S, 0.9],
  ['stool', -37.6, 60.4, 0, 1.3],
  // solar, chapel
  ['table_medium_decorated_a', -4, 82.5, 0.4, 1.3],
  ['stool', -4.6, 81, 0, 1.5],
  ['bookcase', 6.75, 83, W, 0.95],
  ['rug', 1.5, 84, N, 0.7],
  ['infernal_altar', 0, 97.6, S, 1.3],
  ['shrine_candles', -6.4, 96, E, 1.4],
  ['shrine_candles', 6.4, 96, W, 1.4],
  ['banner_triple_red', 0, 99, S, 1.4],
  ['candle_triple', -2, 97.8, 0, 1.7],
  ['candle_triple', 2, 97.8, 0, 1.7],
  // library
  ['bookcase', 28, 61.25, N, 1.05],
  ['bookcase', 30.4, 61.25, N, 1.05],
  ['bookcase', 36, 61.25, N, 1.05],
  ['bookcase', 38.4, 61.25, N, 1.05],
  ['bookcase', 40.75, 65, W, 1.05],
  ['bookcase', 40.75, 67.4, W, 1.05],
  ['bookcase', 40.75, 72, W, 1.05],
  ['bookcase', 40.75, 74.4, W, 1.05],
  ['table_medium_decorated_a', 33, 70, 0.1, 1.5],
  ['stool', 33, 68.4, 0, 1.5],
  ['stool', 34, 71.7, 0, 1.5],
  ['rug', 33, 70, N, 0.8],
  ['candle_triple', 26, 78, 0, 1.8],
  // tower_mid, tower_lookout
  ['barrel_small_stack', 30, 82, 0.4, 1],
  ['sword_shield', 29, 87, E, 1.5, 1.8],
  ['crates_stacked', 36, 82.2, 0, 0.55],
  ['table_medium_decorated_a', 30.6, 97.4, E, 1.1],
  ['banner_triple_red', 33, 99, S, 1.4],
  ['trunk_large_A', 36, 98.2, S, 1.1],
  // gaol_stair, gaol, cells
  ['torch', 17, -1, S],
  ['keyring_hanging', 23, -3, E, 1.6, 2.2],
  ['table_medium_decorated_a', 24.4, 8, E, 1.2],
  ['stool', 26, 8.6, 0, 1.4],
  ['torch', 23, 1.5, E],
  ['prison_bed', 36.2, 8.6, N, 1.1],
  ['torch', 34, 10, S],
  ['skull', 32, 5.8, 1, 1.3],
  ['prison_bed', 36.2, -2.6, N, 1.1],
  ['torch', 34, 1, S],
  ['bone_A', 32.2, 0.4, 1, 1.8],
  ['prison_bed', 36.2, -11.6, N, 1.1],
  ['torch', 34, -8, S],
  ['skull', 32.4, -12.4, 2, 1.3],
  // storeroom, wine_cellar
  ['crates_stacked', 35.4, 26.5, 0.1, 0.9],
  ['crates_stacked', 33.7, 28.2, 1.6, 0.75],
  ['box_stacked', 35.8, 22.6, 0.1, 0.5],
  ['barrel_small_stack', 24, 22, 0.5, 1.2],
  ['barrel_large', 35.8, 32.6, 0, 0.8],
  ['barrel_large', 35.8, 35, 0.8, 0.8],
  ['barrel_large', 35.8, 37.4, 1.7, 0.8],
  ['barrel_large', 33.2, 40, 0, 0.8],
  ['barrel_large', 30.8, 40, 1, 0.8],
  ['barrel_large', 28.4, 40, 2, 0.8],
  ['keg', 24, 39.6, 0, 0.9],
  ['keg', 24.1, 37.8, 1, 0.9],
];

const dawnhold: readonly KeepPiece[] = [
  // hall_entrance
  ['banner_white', -8, -8, E, 1.4],
  ['planter', -7, -12, 0, 0.9],
  ['planter', 7, -11, 0, 0.9],
  ['rug', 0, -8, N, 1],
  ['banner_blue', -4, -15, N, 1.4],
  ['banner_blue', 4, -15, N, 1.4],
  // great_parlor
  ['dining_table', -5.4, 12, E, 1.15],
  ['dining_table', 5.4, 12, E, 1.15],
  ['banner_triple_blue', 12, 12.6, W, 1.4],
  ['bookcase', 11.75, 20.6, W, 1.05],
  ['planter', -11.4, 1.9, 0, 0.8],
  ['planter', 11.4, 21.9, 0, 0.8],
  ['candle_triple', 0, 22.6, 0, 1.8],
  // dining_room, kitchen
  ['dining_table', -20, 4, N, 1.25],
  ['rug', -20, 4, E, 0.9],
  ['banner_triple_blue', -20, -1, N, 1.4],
  ['planter', -25.4, 10.2, 0, 0.8],
  ['dining_table', -18.4, 21, 0.1, 0.85],
  ['barrel_small_stack', -25.4, 24.2, 0.4, 1.1],
  ['crates_stacked', -21.4, 24.2, 0.1, 0.65],
  ['keg', -16, 13.8, 0, 0.7],
  // garden_room
  ['planter', 17, 3, 0, 1],
  ['planter', 17, 13.4, 0, 1],
  ['planter', 22, -2, 0, 1],
  ['planter', 28, -2, 0, 1],
  ['planter', 22.6, 18, 0, 1],
  ['rug', 23, 8, N, 1.1],
  ['table_medium_decorated_a', 23, 8, 0.2, 1.3],
  ['stool', 22, 6.6, 0, 1.5],
  ['stool', 24.4, 9.2, 0, 1.5],
  // library_nook, chapel
  ['bookcase', 25.75, 23, W, 1.05],
  ['bookcase', 25.75, 25.4, W, 1.05],
  ['bookcase', 24.6, 28.75, S, 1.05],
  ['bookcase', 15.6, 21.25, N, 1.05],
  ['table_medium_decorated_a', 21.4, 25.4, 0.3, 1.2],
  ['stool', 21.4, 24, 0, 1.5],
  ['candle_triple', 17.8, 28.5, 0, 1.9],
  ['shrine_candles', -8, 32.2, S, 2],
  ['shrine_candles', -11.4, 29, E, 1.4],
  ['shrine_candles', -4.6, 29, W, 1.4],
  ['rug', -8, 28.8, N, 0.5],
  ['banner_white', -10.6, 33, S, 1.4],
  ['banner_white', -5.4, 33, S, 1.4],
  // stairs, gallery
  ['torch', 4, 29, E],
  ['banner_blue', 12, 31.6, W, 1.3],
  ['torch', 26, 32, W],
  ['planter', -7.4, 35.6, 0, 0.8],
  ['banner_triple_blue', -2, 41, S, 1.4],
  ['banner_triple_blue', 6, 41, S, 1.4],
  // bedroom_suite, solar, north_turret
  ['great_bed', -17, 36.9, N, 1.2],
  ['rug', -17, 42, E, 0.9],
  ['bookcase', -23.75, 41.6, E, 1],
  ['chest_gold', -13, 36.4, N, 1.1],
  ['planter', -23.4, 46.2, 0, 0.8],
  ['table_medium_decorated_a', 20, 41, 0.3, 1.4],
  ['stool', 20, 39.4, 0, 1.5],
  ['rug', 20, 40.4, N, 0.9],
  ['planter', 15, 44.2, 0, 0.9],
  ['bookcase', 25.75, 39, W, 1],
  ['candle_triple', -11, 50, 0, 2],
  ['dining_table', -17, 52.4, 0, 0.9],
  ['banner_triple_blue', -17, 55, S, 1.4],
  ['planter', -23.4, 54.2, 0, 0.8],
  // guards
  ['table_medium_decorated_a', -18, -9, 0.2, 1.2],
  ['stool', -16.6, -8, 0, 1.5],
  ['sword_shield', -22, -9, E, 1.5, 1.8],
  ['torch', -16, -5, S],
  ['trunk_large_A', -20.4, -12.3, N, 1.1],
  ['prison_bed', 20.6, -11.4, N, 1],
  ['sword_shield', 22, -7, W, 1.5, 1.8],
  ['torch', 16, -13, N],
  ['trunk_large_A', 12, -12.3, N, 1.1],
  // orangery
  ['planter', 36, 3, 0, 1.15],
  ['planter', 40, 3, 0, 1.15],
  ['planter', 43, 7, 0, 1.15],
  ['planter', 43, 12, 0, 1.15],
  ['planter', 36, 17.4, 0, 1.15],
  ['planter', 40, 17.4, 0, 1.15],
  ['rug', 39, 10, N, 0.8],
  ['stool', 38, 10, 0, 1.5],
  ['torch', 44, 9.6, W],
  ['torch', 39, 19, S],
];
// biome-ignore-end format: tables

/** Carpets and covers are white in themselves. */
export const keepCloth: Readonly<Record<'lastkeep' | 'dawnhold', Readonly<Record<string, number>>>> = {
  lastkeep: { rug: 0x7a1a20, great_bed: 0x9a3438 },
  dawnhold: { rug: 0x2f6a5c, great_bed: 0x6c9cb8 },
};

export const keepFurniture = { lastkeep: lastKeep, dawnhold };

/** Half their width and depth, and their height, in yards at scale 1. All else hangs or is stepped over. */
const bodies: Readonly<Record<string, readonly [hw: number, hd: number, height: number]>> = {
  dining_table: [1.7, 1.35, 0.9],
  table_medium_decorated_a: [1, 0.55, 0.9],
  bookcase: [1.15, 0.25, 2.85],
  great_bed: [1.15, 1.45, 2.85],
  infernal_altar: [0.85, 0.55, 1.05],
  planter: [0.55, 0.55, 3.2],
  crates_stacked: [1, 1, 2.1],
  box_stacked: [1.6, 1.6, 2.8],
  barrel_large: [0.9, 0.9, 2.2],
  barrel_small_stack: [0.6, 0.55, 1.3],
  keg: [0.7, 0.7, 1.5],
};

export function keepFurnitureColliders(
  castle: keyof typeof keepFurniture,
  floorAt: (x: number, z: number) => number,
): CollisionShape[] {
  return keepFurniture[castle].flatMap(([kind, x, z, rot, scale = 1]): CollisionShape[] => {
    const body = bodies[kind];
    if (!body) return [];
    const [hw, hd, height] = body.map((yards) => yards * scale);
    return [{ type: 'obb', x, z, hw, hd, rot, cameraTopY: floorAt(x, z) + height }];
  });
}
