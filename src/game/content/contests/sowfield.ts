// The ground of the ball game: one record for its rules, its bodies and its picture. West is low x, where side A keeps goal.
import type { CollisionShape, Point } from '../shared/geometry';
import type { Bounds } from '../zones/zoneDef';

export interface CupGoal {
  /** Of the goal line. */
  readonly x: number;
  /** Away from the pitch. */
  readonly outward: 1 | -1;
}

export interface CupStand extends Bounds {
  /** The side from which its steps rise, away from the pitch. */
  readonly frontZ: number;
  readonly outward: 1 | -1;
}

const pitch: Bounds = { minX: -47, maxX: 25, minZ: -132, maxZ: -92 };
const centre: Point = { x: -11, z: -112 };

/** Yards, in the world's own frame. A practice pitch is the same, moved by its match's `origin`. */
export const SOWFIELD = {
  /** Levelled, and blending out into the land. */
  pad: { minX: -58, maxX: 36, minZ: -142, maxZ: -82, height: 5, blend: 14 },
  height: 5,
  pitch,
  centre,
  boards: { height: 1.1, halfWidth: 0.25 },
  entrance: { x: -6, halfW: 3, z: pitch.maxZ },
  goals: { west: { x: pitch.minX, outward: -1 }, east: { x: pitch.maxX, outward: 1 } } satisfies Record<
    string,
    CupGoal
  >,
  mouth: { minZ: -118.6, maxZ: -105.4 },
  goalDepth: 3,
  crossbar: 2.5,
  postRadius: 0.35,
  /** How far it reaches into the pitch, and beyond each post. */
  goalBox: { deep: 10, wider: 4 },
  steps: { count: 3, depth: 2, rise: 0.5 },
  stands: [
    { minX: -44, maxX: -12, minZ: -90, maxZ: -84, frontZ: -90, outward: 1 },
    { minX: -40, maxX: 18, minZ: -140, maxZ: -134, frontZ: -134, outward: -1 },
  ] satisfies CupStand[],
  /** Where the Copper Pail is shown. */
  plinth: { x: 0, z: -87, r: 0.9, height: 1.8 },
} as const;

const WATCHING_FROM = 6; // yards round the pad

function box(minX: number, maxX: number, minZ: number, maxZ: number, top: number): CollisionShape {
  const size = { hw: (maxX - minX) / 2, hd: (maxZ - minZ) / 2 };
  return { type: 'obb', x: minX + size.hw, z: minZ + size.hd, ...size, rot: 0, cameraTopY: top };
}

function boardsAndGoals(): CollisionShape[] {
  const { height, boards, entrance, goals, mouth, goalDepth, postRadius } = SOWFIELD;
  const { minX, maxX, minZ, maxZ } = pitch;
  const { halfWidth: t } = boards;
  const top = height + boards.height;
  const alongX = (from: number, to: number, z: number) => box(from, to, z - t, z + t, top);
  const alongZ = (x: number, from: number, to: number) => box(x - t, x + t, from, to, top);
  const netZ = (mouth.minZ + mouth.maxZ) / 2;
  return [
    alongX(minX, entrance.x - entrance.halfW, maxZ),
    alongX(entrance.x + entrance.halfW, maxX, maxZ),
    alongX(minX, maxX, minZ),
    ...[minX, maxX].flatMap((x) => [alongZ(x, minZ, mouth.minZ), alongZ(x, mouth.maxZ, maxZ)]),
    ...[goals.west, goals.east].flatMap(({ x, outward }): CollisionShape[] => {
      const back = x + outward * goalDepth;
      const [near, far] = [Math.min(x, back), Math.max(x, back)];
      const ends = [mouth.minZ, mouth.maxZ];
      return [
        ...ends.map((z) => ({ type: 'circle' as const, x, z, r: postRadius, cameraTopY: height + 2.4 })),
        box(back - 0.6 * t, back + 0.6 * t, netZ - 6.6, netZ + 6.6, top),
        ...ends.map((z) => box(near, far, z - 0.6 * t, z + 0.6 * t, top)),
      ];
    }),
  ];
}

/** Boards, goals, railings and the plinth. The steps of the stands are `valeCupStandSteps`. */
export function valeCupStadiumColliders(): CollisionShape[] {
  const { height, steps, stands, plinth } = SOWFIELD;
  return [
    ...boardsAndGoals(),
    ...stands.map((stand) => {
      const z = stand.frontZ + stand.outward * steps.depth * steps.count;
      return box(stand.minX - 0.2, stand.maxX + 0.2, z - 0.3, z + 0.3, height + steps.rise * steps.count + 1.1);
    }),
    { type: 'circle', x: plinth.x, z: plinth.z, r: plinth.r, cameraTopY: height + plinth.height },
  ];
}

/** The same boards on level ground at height 0, and without the entrance. */
export function practicePitchColliders({ x, z }: Point): CollisionShape[] {
  const { height, boards, entrance } = SOWFIELD;
  const { halfWidth: t } = boards;
  const gate = { minX: entrance.x - entrance.halfW, maxX: entrance.x + entrance.halfW };
  return [...boardsAndGoals(), box(gate.minX, gate.maxX, entrance.z - t, entrance.z + t, height + boards.height)].map(
    (shape) => ({ ...shape, x: shape.x + x, z: shape.z + z, cameraTopY: (shape.cameraTopY ?? 0) - height }),
  );
}

/** Each reaches back under those above it. */
export function valeCupStandSteps(): CollisionShape[] {
  const { height, steps, stands } = SOWFIELD;
  return stands.flatMap(({ minX, maxX, frontZ, outward }) =>
    Array.from({ length: steps.count }, (_, step) => {
      const front = frontZ + outward * steps.depth * step;
      const back = frontZ + outward * steps.depth * steps.count;
      const top = height + steps.rise * (step + 1);
      const body = box(minX, maxX, Math.min(front, back), Math.max(front, back), top);
      return { ...body, moveTopY: top, standable: true };
    }),
  );
}

const holds = ({ minX, maxX, minZ, maxZ }: Bounds, x: number, z: number, margin = 0): boolean =>
  x >= minX - margin && x <= maxX + margin && z >= minZ - margin && z <= maxZ + margin;

/** In the frame of a pitch: on it, or in one of its goals. */
export function isInCupEnclosure(x: number, z: number): boolean {
  const { mouth, goalDepth } = SOWFIELD;
  return holds(pitch, x, z) || (z > mouth.minZ && z < mouth.maxZ && holds(pitch, x, z, goalDepth));
}

/** In the world: near enough to watch and to bet. */
export function isAtCupStands(x: number, z: number): boolean {
  return holds(SOWFIELD.pad, x, z, WATCHING_FROM) && !isInCupEnclosure(x, z);
}
