// The rift that the pact has built: two floors by hand, met now and then in place of a drawn one.

import type { Point } from '../../shared/geometry';
import type { Box, KeepDecor, Room } from '../rooms';
import type { RiftFloor, RiftObject, RiftPool, RiftRooms, RiftSpawn } from './riftFloor';
import { AUTHORED_FLOORS, AUTHORED_THEME_NAME, riftPlan, riftRandom } from './riftPlan';
import { rollRiftStyle } from './riftStyle';

/**
 * Added to the floor index, so that the two floors draw their styles from different seeds.
 */
const STYLE_SALT = 49530;

/**
 * Serves only the style roll below. The floor's own name comes from riftPlan, and its themeId is
 * written out separately in the builder.
 */
const infernal = {
  name: AUTHORED_THEME_NAME,
  nouns: [],
  kit: 'bastion',
  torch: { flame: 0xffb060, emissive: 0xff3a10, light: 0xff6a38 },
  fog: { color: 0x1c0606, near: 18, far: 92 },
  wallTint: 0xb87868,
  floorTint: 0xa86858,
} as const;

/**
 * Takes edges, low before high on each axis. Unlike the keeps' rows, it always sets a lift, 0
 * where none is given.
 */
const room = (x0: number, x1: number, z0: number, z1: number, lift = 0): Room => ({ x0, x1, z0, z1, lift });
/**
 * Takes a middle and half extents. box(0, -14, 4, 1) spans x -4 to 4 and z -15 to -13, so it cuts
 * through the edge at z -14 where the first two rooms of the ritual floor meet. An illusion wall
 * repeats the box of a doorway; change both together, since that doorway is the hidden room's only
 * one.
 */
const box = (x: number, z: number, hw: number, hd: number): Box => ({ x, z, hw, hd });
/**
 * A pool is shallow unless its row says otherwise, so only the deep ones name their tier.
 */
const pool = (x: number, z: number, r: number, tier: RiftPool['tier'] = 'shallow'): RiftPool => ({ x, z, r, tier });

/**
 * The r that set gives each piece, by key. A key missing here yields a piece without r.
 */
const RADII: Record<string, number> = {
  infernal_brazier: 0.85,
  infernal_statue: 0.75,
  infernal_altar: 1,
  hell_forge: 1.3,
  slag_cauldron: 0.7,
  obsidian_fang: 0.6,
  bone_pile: 0.5,
  hanging_cage: 1,
};
/**
 * Puts the same piece, with one yaw, at several places. set('slag_cauldron', 0.6, ...) with two
 * places gives two entries, each with yaw 0.6 and r 0.7. Pieces that need a scale, such as the
 * pentagram, are written out instead.
 */
const set = (key: string, yaw: number, ...places: [x: number, z: number][]): KeepDecor[] =>
  places.map(([x, z]) => ({ key, x, z, yaw, ...(RADII[key] && { r: RADII[key] }) }));

const QUARTER = Math.PI / 2;
/** The height of the upper floors. */
const UP = 2.4;

/**
 * One creature, despite the name. The lines of the tables group those that stand together, but the
 * code sees a flat list.
 */
type Pack = [templateId: string, x: number, z: number];
const GUARD = 'rift_hellguard';
const ACOLYTE = 'rift_pact_acolyte';

/**
 * Holds what differs between the two floors. Whatever they share is filled in by the builder.
 */
interface AuthoredFloor {
  /**
   * The seven measures left out are the same for both floors and are added when the floor is
   * built. zMax stays, because the floors end at 74 and 72.
   */
  layout: Omit<RiftRooms, 'zMin' | 'sideWallZ' | 'sideWallHd' | 'wallX' | 'endWallHw' | 'floorHalfX' | 'doorZ'>;
  /**
   * Must lie in the first room, clear of its decor: both floors put it on the middle line, at z
   * -24 and -26.
   */
  entry: Point;
  packs: Pack[];
  /**
   * Has no level yet, like the packs. It is a miniboss on the first floor and the boss on the
   * second, and joins the spawns last.
   */
  lord: Omit<RiftSpawn, 'level'>;
  objects: RiftObject[];
  /**
   * Null where nothing bars the way. The ritual's gate has the x and z of the gate in its objects,
   * and its half width of 18 closes the whole room from x -18 to 18. It is marked to open on the
   * orb, and no switch is listed, so its switch coordinates are plain zeros.
   */
  gate: RiftFloor['gate'];
}

// biome-ignore format: plans
const ritual: AuthoredFloor = {
  layout: {
    zMax: 74,
    rooms: [
      room(-10, 10, -34, -14),
      room(-18, 18, -14, 28),
      room(-36, -18, -6, 20, UP),
      room(18, 36, -8, 10, UP),
      // The vault, behind a wall that isn't there.
      room(18, 36, 10, 22, UP),
      room(-18, 18, 28, 54, UP),
      room(-18, 18, 54, 74, UP),
    ],
    doors: [box(0, -14, 4, 1), box(-18, 8, 1, 3), box(18, 0, 1, 3), box(27, 10, 3, 1), box(0, 28, 6, 1), box(0, 54, 18, 1)],
    illusionWalls: [box(27, 10, 3, 1)],
    hazards: [
      pool(-12.5, 17, 3.4), pool(12.5, 14, 3.8, 'deep'), pool(12.4, -8.5, 2.8), pool(-12.6, -7, 3), pool(12.5, 23.5, 2.6),
      pool(-13, 33.5, 2.8, 'deep'), pool(13, 33.5, 2.8, 'deep'), pool(-13.4, 49, 2.6), pool(13.4, 49, 2.6),
    ],
    decor: [
      { key: 'pentagram', x: 0, z: 42, yaw: 0, scale: 6 },
      { key: 'rug', x: 0, z: -20, yaw: 0 },
      ...set('infernal_brazier', 0, [-8, -31], [8, -31], [-6, -11.5], [6, -11.5], [-16, 25.5], [8.5, 25.8], [-16.2, 41], [16.2, 41], [-9, 71.5], [9, 71.5], [-34, -4], [-34, 18], [34, -6]),
      ...set('infernal_statue', Math.PI, [-8, 52], [8, 52]),
      ...set('hell_forge', -QUARTER, [34, 3]),
      ...set('slag_cauldron', 0.6, [33.8, 6.4], [-33.5, 13]),
      ...set('obsidian_fang', 0.4, [-16.4, 11.4], [16.6, 8.4], [-16.4, 60], [16.4, 62]),
      ...set('infernal_altar', QUARTER, [-34, 7]),
      ...set('bone_pile', 1.1, [-20.5, -3.6], [20, 20], [-15, 70]),
      ...set('hanging_cage', 0.3, [-22, 17.5]),
    ],
    dais: { x: 0, z: 42, r: 8 },
  },
  entry: { x: 0, z: -24 },
  packs: [
    [GUARD, -7, 3], [ACOLYTE, -4, 6.5],
    [GUARD, 6, 13], [ACOLYTE, 4, 18], [ACOLYTE, 0, 20],
    [GUARD, -26, 4], [ACOLYTE, -28, 9], [ACOLYTE, -25, 13],
    [GUARD, 27, 1], [ACOLYTE, 29, 5],
    [ACOLYTE, -8, 38], [ACOLYTE, 8, 38],
    [GUARD, -5, 61], [GUARD, 5, 61], [ACOLYTE, 0, 65],
  ],
  lord: { templateId: 'rift_boss_ritualist', x: 0, z: 42, miniboss: true },
  objects: [
    { kind: 'infernal_orb', name: 'Blood Orb', x: 0, z: 50 },
    { kind: 'gate', name: 'Temple Gate', x: 0, z: 56 },
    { kind: 'descent', name: 'Rift Descent', x: 0, z: 70 },
    { kind: 'treasure', name: 'Hidden Cache', x: 34, z: 16 },
  ],
  gate: { x: 0, z: 56, hw: 18, hd: 1.6, switchX: 0, switchZ: 0, openOnOrb: true },
};

// biome-ignore format: plans
const pit: AuthoredFloor = {
  layout: {
    zMax: 72,
    rooms: [
      room(-10, 10, -34, -16, UP),
      room(-20, 20, -16, 4, UP),
      room(-36, -20, -12, 8, UP),
      room(-24, 24, 4, 48),
      room(24, 36, 6, 20),
      // The smith's hoard, behind another such wall.
      room(24, 36, 20, 34),
      room(-36, -24, 14, 36),
      room(-20, 20, 48, 72, UP),
    ],
    doors: [box(0, -16, 4, 1), box(-20, -2, 1, 3), box(0, 4, 7, 1), box(24, 13, 1, 3), box(30, 20, 3, 1), box(-24, 25, 1, 3), box(0, 48, 7, 1)],
    illusionWalls: [box(30, 20, 3, 1)],
    hazards: [
      pool(-14, 14, 4.6, 'deep'), pool(13.5, 24, 4.8, 'deep'), pool(-13, 38, 4, 'deep'), pool(15, 39, 3.4), pool(-15.8, -11.4, 2.6),
      pool(15.6, -11.6, 2.8), pool(-15.6, 68, 2.6), pool(15.6, 68, 2.6), pool(-15.8, 53, 2.4), pool(15.8, 53, 2.4),
    ],
    decor: [
      { key: 'pentagram', x: 0, z: 58, yaw: 0, scale: 6 },
      ...set('infernal_brazier', 0, [-8, -31], [8, -31], [-9.4, 1.6], [9.4, 1.6], [-10, 45.6], [10, 45.6], [-18, 60], [18, 60], [-34, -10], [-34, 34], [-34, 16]),
      ...set('infernal_statue', 0, [-9.5, 50.6], [9.5, 50.6]),
      ...set('hell_forge', -QUARTER, [34.2, 13]),
      ...set('hell_forge', QUARTER, [-34.2, 25]),
      ...set('slag_cauldron', 0.6, [33.6, 8.4], [-33.4, 30]),
      ...set('obsidian_fang', 0.4, [-22, 7], [22, 46], [-22, 46], [0, 26]),
      ...set('hanging_cage', 0.4, [-33, 5], [-24, -9.5], [-28, 5.5]),
      ...set('bone_pile', 2, [-30, -9], [5, 35], [25.6, 32]),
    ],
    dais: { x: 0, z: 58, r: 8 },
  },
  entry: { x: 0, z: -26 },
  packs: [
    [GUARD, -6, -1], [ACOLYTE, 3, -1.5], [ACOLYTE, 8, -2],
    [GUARD, -28, -3], [ACOLYTE, -30, 1],
    [GUARD, 3, 14], [ACOLYTE, 6, 17], [ACOLYTE, 0, 18],
    [GUARD, 29, 12], [ACOLYTE, 30, 16],
    [GUARD, -29, 22], [ACOLYTE, -30, 28],
    [GUARD, -4, 33], [GUARD, 2, 37], [ACOLYTE, -2, 40],
  ],
  lord: { templateId: 'rift_boss_pitlord', x: 0, z: 58, boss: true },
  objects: [
    { kind: 'chest', name: 'Rift Cache', x: 0, z: 64 },
    { kind: 'treasure', name: 'Forge Cache', x: 32, z: 26 },
  ],
  gate: null,
};

/**
 * Index 0 gives the ritual floor and any other the pit; makeFloor clamps the index before it calls
 * this. The seed changes only the name and the style, never the rooms, creatures or objects.
 */
export function buildAuthoredRiftFloor(seed: number, baseLevel: number, floorIndex: number): RiftFloor {
  // These are the module's own tables, not copies. Entry, objects, gate and the lists within
  // layout are shared by all floors built from them, so nobody may write to them.
  const { layout, entry, packs, lord, objects, gate } = floorIndex === 0 ? ritual : pit;
  const level = baseLevel;
  const common = packs.map(([templateId, x, z]): RiftSpawn => ({ templateId, x, z, level }));
  // Only the outer layout object is new. The side walls, centred on z 31 with a half depth of 65,
  // run from -34 to 96 and so pass the end of either floor, and wallX is 36 because the outermost
  // rooms reach x -36 and 36.
  return {
    seed,
    baseLevel,
    floorIndex,
    floorCount: AUTHORED_FLOORS,
    isBoss: floorIndex === AUTHORED_FLOORS - 1,
    authored: true,
    name: riftPlan(seed, baseLevel).name,
    themeName: AUTHORED_THEME_NAME,
    themeId: 'infernal',
    layout: {
      ...layout,
      zMin: -34,
      sideWallZ: 31,
      sideWallHd: 65,
      wallX: 36,
      endWallHw: 37,
      floorHalfX: 36,
      doorZ: -32,
    },
    style: rollRiftStyle(riftRandom(seed, STYLE_SALT + floorIndex), infernal),
    entry,
    spawns: [...common, { ...lord, level }],
    objects,
    puzzle: { kind: 'none', pylonCount: 0 },
    hazards: layout.hazards as RiftPool[],
    iceZone: null,
    rollers: [],
    platform: null,
    gate,
  };
}
