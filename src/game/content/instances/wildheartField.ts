// The Wildheart Basin: a valley under the open sky instead of a hall. Its ground is one function, its landmarks one list.

import { TREE_HEIGHT, TREE_TRUNK_RADIUS } from '../models/sizes';
import type { CollisionShape, Point } from '../shared/geometry';
import { hash01 } from '../shared/noise';
import { FULL_TURN, smoothstep } from '../shared/numbers';
import { rotateOffset } from '../towns/plan';

function bump(x: number, z: number, cx: number, cz: number, rx: number, rz: number): number {
  const [u, v] = [(x - cx) / rx, (z - cz) / rz];
  return 1 - smoothstep(0.25, 1, Math.sqrt(u * u + v * v));
}

/** The middle of the stream. */
export const wildheartRiverX = (z: number): number => 7 * Math.sin(0.047 * z - 0.8) + 3 * Math.sin(0.019 * z + 1.2);

/** 1 in the pool and the stream, falling to 0 over their banks: where nothing should grow. */
export function wildheartWaterMask(x: number, z: number): number {
  const fromStream = Math.abs(x - wildheartRiverX(z));
  const stream = (1 - smoothstep(2.8, 8.2, fromStream)) * smoothstep(25, 42, z) * (1 - smoothstep(160, 178, z));
  return Math.max(bump(x, z, 0, 104, 35, 52), stream);
}

const PLAZA_HEIGHT = 10.5;

export function wildheartFloor(x: number, z: number): number {
  const aside = Math.abs(x);
  const undulation = 0.34 * Math.sin(0.067 * x + 0.026 * z) + 0.24 * Math.sin(0.029 * x - 0.057 * z + 1.7);
  const terraces = 0.8 * smoothstep(34, 62, z) + 1.2 * smoothstep(90, 122, z) + 1.8 * smoothstep(148, 182, z);
  const pool = -3.3 * bump(x, z, 0, 104, 42, 64);
  const bed =
    -0.85 *
    (1 - smoothstep(3.4, 10.5, Math.abs(x - wildheartRiverX(z)))) *
    smoothstep(25, 44, z) *
    (1 - smoothstep(162, 184, z));
  const mounds =
    4.2 * bump(x, z, -37, 96, 31, 73) +
    3.8 * bump(x, z, 38, 108, 30, 68) +
    4.6 * bump(x, z, 0, 132, 28, 28) +
    3.6 * bump(x, z, 0, 176, 46, 43);
  const walls = (11 + 5 * smoothstep(80, 210, z)) * smoothstep(52, 77, aside);
  const wild = (undulation + terraces + pool + bed + mounds + walls) * smoothstep(8, 34, z);
  const plaza = smoothstep(188, 211, z) * (1 - smoothstep(33, 46, aside));
  return wild + (PLAZA_HEIGHT - wild) * plaza;
}

/** One wades through the pool, and nobody's head goes under. */
export const WILDHEART_POOL_LEVEL = -1.8;
const STREAM_REACH = 7; // yards from its middle

export const wildheartStreamLevel = (z: number): number =>
  Math.max(WILDHEART_POOL_LEVEL + 0.02, wildheartFloor(wildheartRiverX(z), z) + 0.32);

/** Whether feet splash. */
export function isWildheartWater(x: number, z: number): boolean {
  const floor = wildheartFloor(x, z);
  const byStream = z > 36 && z < 172 && Math.abs(x - wildheartRiverX(z)) < STREAM_REACH;
  return floor < (byStream ? wildheartStreamLevel(z) : WILDHEART_POOL_LEVEL);
}

export const WILDHEART_TRAILS = [-1, 1];

/** Two trails part behind the gate, go round the pool and meet before the arena. */
export function wildheartTrailX(side: number, z: number): number {
  const along = Math.min(1, Math.max(0, (z - 24) / 172));
  return side * 32 * Math.sin(Math.PI * along) ** 0.8 + 2.5 * Math.sin(0.09 * z + side);
}

export function wildheartTrailDistance(x: number, z: number): number {
  // It widens toward gate and plaza.
  const breadth = 7 * (1 - smoothstep(16, 34, z)) + 24 * smoothstep(178, 204, z);
  return Math.max(0, Math.min(...WILDHEART_TRAILS.map((side) => Math.abs(x - wildheartTrailX(side, z)))) - breadth);
}

/** Where springs come down the sides of the valley. */
export const wildheartSprings: readonly Point[] = [
  { x: -72, z: 92 },
  { x: 72, z: 145 },
  { x: -70, z: 188 },
];

/** Clear of the trails, the water and the arena. */
export function isWildheartWild(x: number, z: number, fromTrail: number): boolean {
  return (
    wildheartTrailDistance(x, z) >= fromTrail &&
    wildheartWaterMask(x, z) <= 0.22 &&
    !isAtSpring(x, z) &&
    (z < 186 || Math.abs(x) > 38) &&
    (z > 22 || Math.abs(x) > 17)
  );
}

const isAtSpring = (x: number, z: number): boolean =>
  wildheartSprings.some((at) => Math.abs(z - at.z) < 5.5 && Math.abs(x) > 46 && Math.sign(x) === Math.sign(at.x));

export interface WildheartTree extends Point {
  rot: number;
  scale: number;
  /** 0, 1 or 2. */
  variant: number;
}

/** Most stand along the sides of the valley, a few further in. */
export const wildheartTrees: readonly WildheartTree[] = Array.from({ length: 96 }, (_, k) => {
  const roll = (salt: number) => hash01(k, salt, 7121);
  const inside = k % 4 === 0;
  const x = inside ? -57 + roll(2) * 114 : (k % 2 ? -1 : 1) * (63 + roll(1) * 13);
  const z = 18 + roll(3) * 216;
  if (isAtSpring(x, z) || (inside && !isWildheartWild(x, z, 17))) return [];
  return { x, z, rot: roll(8) * FULL_TURN, scale: 1 + roll(4) * 0.8, variant: k % 3 };
}).flat();

export type WildheartPropKind =
  | 'wildheart_jaguar_gate'
  | 'wildheart_mask_totem'
  | 'wildheart_rope_bridge'
  | 'wildheart_canopy_platform'
  | 'wildheart_beast_den'
  | 'wildheart_ritual_pyramid'
  | 'wildheart_jungle_canopy_tree'
  | 'wildheart_giant_fern'
  | 'wildheart_ancestor_ruin'
  | 'wildheart_limestone_cliff';

export interface WildheartProp extends Point {
  kind: WildheartPropKind;
  rot: number;
  scale: number;
}

type PropRow = [x: number, z: number, rot: number, scale?: number];

const QUARTER = Math.PI / 2;

function placed(kind: WildheartPropKind, rows: PropRow[]): WildheartProp[] {
  return rows.map(([x, z, rot, scale = 1]) => ({ kind, x, z, rot, scale }));
}

// biome-ignore format: a table
const landmarks: [WildheartPropKind, ...PropRow][] = [
  ['wildheart_jaguar_gate', 0, 16, 0, 1.1],
  ['wildheart_mask_totem', -18, 25, 0.18, 0.9],
  ['wildheart_mask_totem', 18, 25, -0.18, 0.9],
  ['wildheart_rope_bridge', 0, 48, QUARTER, 1.05],
  ['wildheart_canopy_platform', -57, 61, 0.55],
  ['wildheart_beast_den', -49, 86, 0.45, 1.05],
  ['wildheart_mask_totem', -24, 69, 0.25, 1.05],
  ['wildheart_mask_totem', -55, 107, 0.1],
  ['wildheart_rope_bridge', -30, 118, 0.12],
  ['wildheart_canopy_platform', 57, 73, -0.5, 1.05],
  ['wildheart_beast_den', 49, 104, -0.5, 0.95],
  ['wildheart_mask_totem', 25, 83, -0.2, 1.05],
  ['wildheart_mask_totem', 57, 126, Math.PI, 1.1],
  ['wildheart_rope_bridge', 30, 136, -0.14, 1.05],
  ['wildheart_beast_den', 0, 132, Math.PI, 1.15],
  ['wildheart_mask_totem', -19, 125, 0.55, 1.15],
  ['wildheart_mask_totem', 19, 125, -0.55, 1.15],
  ['wildheart_mask_totem', -16, 148, 0.2],
  ['wildheart_mask_totem', 16, 148, -0.2],
  ['wildheart_canopy_platform', -59, 161, QUARTER, 1.08],
  ['wildheart_canopy_platform', 59, 173, -QUARTER],
  ['wildheart_rope_bridge', -27, 174, QUARTER, 0.9],
  ['wildheart_rope_bridge', 27, 174, QUARTER, 0.9],
  ['wildheart_mask_totem', -28, 194, 0.12, 1.3],
  ['wildheart_mask_totem', 28, 194, -0.12, 1.3],
  ['wildheart_mask_totem', -17, 212, 0.22, 1.2],
  ['wildheart_mask_totem', 17, 212, -0.22, 1.2],
  ['wildheart_ritual_pyramid', 0, 237, 0, 1.15],
];

// biome-ignore format: a table
const trees: PropRow[] = [
  [-66, 31, 0.4, 1.05], [64, 49, -0.7, 1.1], [56, 94, 0.25, 0.95], [-66, 112, 1.1, 1.15], [67, 130, -1.2, 1.05],
  [-54, 143, 0.65, 0.92], [-65, 174, -0.4, 1.1], [66, 193, 0.8, 1.15], [48, 220, -0.5, 1.05], [-48, 223, 0.45, 1.08],
];

// biome-ignore format: a table
const ferns: PropRow[] = [
  [-44, 43, 0.2], [-58, 52, -0.6], [45, 55, 0.8], [61, 66, -0.2], [-49, 75, 1.1], [48, 82, -1.1], [-27, 90, 0.4],
  [27, 94, -0.3], [-62, 101, 0.7], [63, 110, -0.8], [-24, 118, -0.4], [24, 121, 0.5], [-48, 129, 0.9], [46, 136, -0.7],
  [-31, 143, -0.25], [32, 148, 0.35], [-60, 157, 1.2], [61, 166, -1.1], [-41, 177, 0.4], [43, 181, -0.45],
  [-58, 196, -0.8], [58, 201, 0.85], [-35, 216, 0.2], [36, 220, -0.25],
];

// biome-ignore format: a table
const ruins: PropRow[] = [[-54, 126, 0.55, 1.05], [54, 150, -0.7, 1], [-40, 202, 0.25, 1.12], [42, 205, -0.3, 1.08]];

const sideCliffs: PropRow[] = [0, 38, 78, 119, 160, 202, 231].flatMap((z, i): PropRow[] => [
  [-76 + (i % 2) * 2, z, QUARTER + 0.31 * i, 0.9 + (i % 3) * 0.12],
  [76 - (i % 2) * 2, z, -QUARTER - 0.27 * i, 0.94 + ((i + 1) % 3) * 0.11],
]);
const endCliffs = [-58, 0, 58].map((x, i): PropRow => [x, 241, Math.PI + 0.36 * i, 1.02 + (i % 2) * 0.14]);

export const wildheartProps: readonly WildheartProp[] = [
  ...landmarks.flatMap(([kind, ...row]) => placed(kind, [row])),
  ...placed('wildheart_jungle_canopy_tree', trees),
  ...placed(
    'wildheart_giant_fern',
    ferns.map(([x, z, rot], i) => [x, z, rot, 0.82 + (i % 4) * 0.1]),
  ),
  ...placed('wildheart_ancestor_ruin', ruins),
  ...placed('wildheart_limestone_cliff', [...sideCliffs, ...endCliffs]),
];

/** The closed edge of the valley. */
export const wildheartBounds = { minX: -78, maxX: 78, minZ: -20, maxZ: 243 };

/** Yards at scale 1, in the frame of the prop; what is missing is walked through, under or over. */
const bodies: Partial<Record<WildheartPropKind, (Point & ({ r: number } | { hw: number; hd: number }))[]>> = {
  wildheart_jaguar_gate: [-10.5, 10.5].map((x) => ({ x, z: 0, hw: 2.5, hd: 3 })),
  wildheart_mask_totem: [{ x: 0, z: 0, r: 0.5 }],
  wildheart_beast_den: [{ x: 0, z: 0, r: 4.2 }],
  wildheart_canopy_platform: [-2, 2].flatMap((x) => [-2, 2].map((z) => ({ x, z, r: 0.4 }))),
  // Its steps lead up the near side.
  wildheart_ritual_pyramid: [
    { x: 0, z: 1.5, hw: 13, hd: 8.5 },
    { x: 0, z: -8.5, hw: 2.7, hd: 1.6 },
  ],
  wildheart_jungle_canopy_tree: [{ x: 0, z: 0, r: 2 }],
  wildheart_ancestor_ruin: [{ x: 0, z: 0, hw: 3.2, hd: 0.8 }],
  // A block, and a lower one that leans on its corner.
  wildheart_limestone_cliff: [
    { x: 0, z: 0, hw: 5.8, hd: 4 },
    { x: 4.6, z: 2.2, r: 2.8 },
  ],
};

const propColliders = wildheartProps.flatMap(({ kind, x, z, rot, scale }) =>
  (bodies[kind] ?? []).map((body): CollisionShape => {
    const at = rotateOffset({ x, z }, rot, body.x * scale, body.z * scale);
    return 'r' in body
      ? { type: 'circle', ...at, r: body.r * scale }
      : { type: 'obb', ...at, hw: body.hw * scale, hd: body.hd * scale, rot };
  }),
);

export const wildheartColliders: readonly CollisionShape[] = [
  ...propColliders,
  ...wildheartTrees.map(
    ({ x, z, scale }): CollisionShape => ({
      type: 'circle',
      x,
      z,
      r: TREE_TRUNK_RADIUS * scale,
      cameraTopY: wildheartFloor(x, z) + TREE_HEIGHT * scale,
    }),
  ),
];
