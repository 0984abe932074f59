// What people built on the field. Each wall and tower is one record, by which it stops feet and eyes, is drawn and is
// put on the map.
import type { CollisionShape, Point } from '../../shared/geometry';
import { bgFieldHeightLocal } from './ground';
import { BG_FIELD_HALF_X, BG_FIELD_HALF_Z, bgFieldYards, bothSides } from './places';

export type FieldWallStyle = 'keep' | 'ruin' | 'drystone';

/** A box along its own x axis. */
export interface FieldWall extends Point {
  style: FieldWallStyle;
  rot: number;
  hw: number;
  hd: number;
  /** Over the ground in its middle. */
  height: number;
}

export type FieldPostKind =
  'tower' | 'turret' | 'column' | 'statue' | 'crates' | 'pole' | 'headstone' | 'brazier' | 'lantern';

/** What stands on a round foot. */
export interface FieldPost extends Point {
  kind: FieldPostKind;
  rot: number;
  r: number;
  height: number;
}

type WallRow = [style: FieldWallStyle, x1: number, z1: number, x2: number, z2: number, height: number];

const HALF_THICKNESS: Record<FieldWallStyle, number> = { keep: 1, ruin: 0.7, drystone: 0.35 };

// biome-ignore format: a table
const halfWalls: WallRow[] = [
  // The keep. Its postern leads to the graveyard.
  ['keep', -17, -138.5, 17, -138.5, 6.5],
  ['keep', -17, -138.5, -17, -108, 6.5],
  ['keep', 17, -138.5, 17, -132, 6.5],
  ['keep', 17, -128, 17, -108, 6.5],
  ['keep', -17, -108, -5, -108, 6.5],
  ['keep', 5, -108, 17, -108, 6.5],
  // The graveyard.
  ['drystone', 24, -136.4, 42.4, -136.4, 1.1],
  ['drystone', 42.4, -136.4, 42.4, -123.6, 1.1],
  ['drystone', 38.5, -123.6, 42.4, -123.6, 1.1],
  ['drystone', 24, -123.6, 32.5, -123.6, 1.1],
  ['drystone', 24, -136.4, 24, -132, 1.1],
  // The long wall and its three gaps.
  ['ruin', -49, -56, -38, -56, 4.6],
  ['ruin', -38, -56, -29.5, -56, 3.4],
  ['ruin', -22.5, -56, -13, -56, 3.6],
  ['ruin', -13, -56, -3, -56, 5.2],
  ['ruin', -3, -56, 9, -56, 5.6],
  ['ruin', 17, -56, 26, -56, 5.6],
  ['ruin', 26, -56, 36.8, -56, 3.5],
  ['ruin', 43.2, -56, 49, -56, 4.4],
  // The hall.
  ['ruin', -15, -15, -6, -15, 5],
  ['ruin', -6, -15, 3.3, -15, 3.6],
  ['ruin', 9.7, -15, 15, -15, 4.8],
  ['ruin', -15, -15, -15, -3.5, 4.6],
  ['ruin', -15, 3.5, -15, 15, 3.4],
  // What is left of the court about it.
  ['ruin', -35, -38, -27, -38, 3.4],
  ['ruin', -35, -38, -35, -30, 2.8],
  ['ruin', -23.5, -15, -23.5, -7, 3.2],
  ['ruin', 30.5, -25, 30.5, -16, 3.4],
  ['ruin', 30.5, -25, 25, -25, 2.7],
  ['ruin', -6, -39, 1, -36.5, 2.8],
  // Over the meadow.
  ['drystone', -12, -73.5, -4, -71, 1.1],
  ['drystone', 9, -91, 16, -95, 1.1],
  ['drystone', 46.5, -84, 46.5, -72, 1.1],
];

// biome-ignore format: a table
const halfPosts: [FieldPostKind, x: number, z: number, r: number, height: number, rot?: number][] = [
  ['tower', -17, -108, 3, 10.5],
  ['tower', 17, -108, 3, 10.5],
  ['turret', -17, -138, 2.5, 9],
  ['turret', 17, -138, 2.5, 9],
  ['pole', 0, -126, 0.35, 9],
  ['brazier', -4.6, -120.5, 0.5, 1.2],
  ['brazier', 4.6, -120.5, 0.5, 1.2],
  ['crates', -12.8, -134.6, 1.7, 1.7, 0.3],
  ['crates', -13.4, -113, 1.4, 1.7, 1.9],
  ['crates', 12.6, -112.6, 1.4, 1.7, 0.8],
  ['lantern', -11, -11, 0.3, 3],
  ['lantern', 11, -11, 0.3, 3],
  ['column', -7, -7, 0.75, 4.6],
  ['column', 7, -7, 0.75, 3.1],
  ['column', 22, -9, 0.75, 4.4],
  ['column', 22, -17, 0.75, 1.9],
  ['column', -43, -5.5, 0.75, 4.2],
  ['column', -33, -5.5, 0.75, 2.6],
];

const headstones: FieldPost[] = bgFieldYards.flatMap((yard) =>
  [-0.75, -0.3, 0.3, 0.75].flatMap((f) =>
    [-0.62, 0.62].map((g): FieldPost => {
      const [x, z] = [yard.x + f * yard.hw, yard.z + g * yard.hd];
      return { kind: 'headstone', x, z, rot: yard.z < 0 ? 0 : Math.PI, r: 0.4, height: 1.1 };
    }),
  ),
);

export const fieldWalls: readonly FieldWall[] = bothSides(
  halfWalls.map(([style, x1, z1, x2, z2, height]) => {
    const hd = HALF_THICKNESS[style];
    return {
      style,
      x: (x1 + x2) / 2,
      z: (z1 + z2) / 2,
      rot: Math.atan2(z1 - z2, x2 - x1),
      hw: Math.hypot(x2 - x1, z2 - z1) / 2,
      hd,
      height,
    };
  }),
);

export const fieldPosts: readonly FieldPost[] = [
  ...bothSides(halfPosts.map(([kind, x, z, r, height, rot = 0]): FieldPost => ({ kind, x, z, rot, r, height }))),
  { kind: 'statue', x: 0, z: 0, rot: 0, r: 1.7, height: 4.2 },
  ...headstones,
];

/** One may stand on what is lower than this. */
const CLIMBABLE = 2; // yards

function heights({
  x,
  z,
  height,
}: FieldWall | FieldPost): Pick<CollisionShape, 'moveTopY' | 'standable' | 'cameraTopY'> {
  const top = bgFieldHeightLocal(x, z) + height;
  return height < CLIMBABLE ? { moveTopY: top, standable: true, cameraTopY: top } : { cameraTopY: top };
}

/** Nobody leaves the field, however high he leaps. */
const edges: CollisionShape[] = bothSides([
  { type: 'obb', x: BG_FIELD_HALF_X + 1, z: 0, hw: 2, hd: BG_FIELD_HALF_Z + 3, rot: 0 },
  { type: 'obb', x: 0, z: -BG_FIELD_HALF_Z - 1, hw: BG_FIELD_HALF_X + 3, hd: 2, rot: 0 },
]);

export function stoneColliders(): CollisionShape[] {
  return [
    ...edges,
    ...fieldWalls.map(
      (wall): CollisionShape => ({
        type: 'obb',
        x: wall.x,
        z: wall.z,
        hw: wall.hw,
        hd: wall.hd,
        rot: wall.rot,
        ...heights(wall),
      }),
    ),
    ...fieldPosts.map(
      (post): CollisionShape => ({ type: 'circle', x: post.x, z: post.z, r: post.r, ...heights(post) }),
    ),
  ];
}
