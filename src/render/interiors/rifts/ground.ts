// The floor of a rift, at the height at which it is walked on.

import { Color } from 'three';
import type { RiftFloor, RiftPlatform } from '../../../game/content/instances/rifts/riftFloor';
import { DAIS, type HallLayout } from '../../../game/content/instances/rooms';
import type { Point } from '../../../game/content/shared/geometry';
import { drawAt, floorKind, floorQuadKind } from '../dressings';
import { CELL, insideOf, placeDaisStone } from '../halls';
import type { Works } from '../works';

const QUARTER = Math.PI / 2;
const STEP_HEIGHT = 0.15; // yards
const PLAIN = 'floor_tile_large';

export type FloorAt = (x: number, z: number) => number;

/** A tile is laid if any of it is within the walls: what is beyond them nobody sees. */
function isUnderRoof(outline: readonly Point[] | undefined, x: number, z: number, half: number): boolean {
  if (!outline || insideOf(outline, x, z)) return true;
  for (const dx of [-half, 0, half])
    for (const dz of [-half, 0, half]) if (insideOf(outline, x + dx, z + dz)) return true;
  return false;
}

/** Stretches of the floor that lie at one height. */
export function levelsOf(
  { zMin, zMax }: HallLayout,
  platform: RiftPlatform | null,
): [from: number, to: number, y: number][] {
  if (!platform) return [[zMin - 2, zMax + 2, 0]];
  return [
    [zMin - 2, platform.rampZ0, 0],
    [platform.rampZ1, zMax + 2, platform.height],
  ];
}

export function* placeRiftGround(works: Works, floor: RiftFloor, layout: HallLayout): Generator<void> {
  const { cast, dressing, floorTint: tint } = works;
  const { wallX = 23, floorHalfX = wallX, shellPolygon } = layout;
  const { iceZone, hazards, platform } = floor;
  const finish = { tint, shell: true };
  const columns = Math.ceil((2 * floorHalfX) / CELL);
  // Stones would stick out of the ice, and out of what is molten.
  const isCovered = (x: number, z: number) =>
    (iceZone !== null && Math.abs(x - iceZone.x) < iceZone.hw + 2 && Math.abs(z - iceZone.z) < iceZone.hd + 2) ||
    hazards.some((pool) => Math.hypot(pool.x - x, pool.z - z) < pool.r + 3);

  for (const [from, to, y] of levelsOf(layout, platform)) {
    const rows = Math.max(1, Math.round((to - from) / CELL));
    const depth = (to - from) / rows;
    cast.lift = y;
    for (let row = 0; row < rows; row++) {
      const z = from + (row + 0.5) * depth;
      for (let column = 0; column < columns; column++) {
        const x = (column + 0.5 - columns / 2) * CELL;
        if (!isUnderRoof(shellPolygon, x, z, CELL / 2)) continue;
        const drawn = floorKind(dressing, drawAt(x * 1.31, z));
        const plain = drawn === 'grate' || isCovered(x, z);
        if (drawn === 'quad' && !plain) {
          for (const dx of [-1, 1])
            for (const dz of [-1, 1]) {
              const kind = floorQuadKind(dressing, drawAt(x + dx, z + dz));
              cast.add(kind, x + dx, 0, z + (dz * depth) / CELL, 0, [1, 1, depth / CELL], finish);
            }
          continue;
        }
        const turn = Math.floor(drawAt(z, x) * 2) * 2 * QUARTER;
        cast.add(plain ? PLAIN : drawn, x, 0, z, turn, [1, 1, depth / CELL], finish);
      }
      yield;
    }
  }
  cast.lift = 0;
  if (platform) placeClimb(works, layout, platform);
  yield;
  cast.lift = platform?.height ?? 0;
  placeDaisStone(works, layout);
  cast.lift = 0;
}

const stone = new Color(0x9a9286);
const shade = new Color();

/** Broad steps from wall to wall, in blocks of unlike length. */
export function placeClimb({ cast, floorTint }: Works, { wallX = 23 }: HallLayout, platform: RiftPlatform): void {
  const { rampZ0, rampZ1, height } = platform;
  const steps = Math.max(4, Math.round(height / STEP_HEIGHT));
  const depth = (rampZ1 - rampZ0) / steps;
  for (let step = 0; step < steps; step++) {
    const [z0, z1] = [rampZ0 + step * depth, rampZ0 + (step + 1) * depth];
    const [below, top] = [(height * step) / steps, (height * (step + 1)) / steps];
    // What shows in the joints.
    shade.copy(stone).multiply(floorTint).multiplyScalar(0.3);
    cast.face(
      [
        [-wallX, top - 0.05, z1],
        [wallX, top - 0.05, z1],
        [wallX, top - 0.05, z0],
        [-wallX, top - 0.05, z0],
      ],
      shade,
    );
    for (let x = -wallX; x < wallX; ) {
      const end = Math.min(wallX, x + 1.8 + 1.6 * drawAt(x, step));
      const tone = 0.84 + 0.3 * drawAt(step, x);
      const [left, right] = [x + 0.03, end - 0.03];
      shade.copy(stone).multiply(floorTint).multiplyScalar(tone);
      cast.face(
        [
          [left, top, z1],
          [right, top, z1],
          [right, top, z0 + 0.05],
          [left, top, z0 + 0.05],
        ],
        shade,
      );
      // A worn edge that catches the light, and the riser under it.
      shade.multiplyScalar(1.2);
      cast.face(
        [
          [left, top, z0 + 0.05],
          [right, top, z0 + 0.05],
          [right, top - 0.04, z0],
          [left, top - 0.04, z0],
        ],
        shade,
      );
      shade.multiplyScalar(0.42);
      cast.face(
        [
          [left, top - 0.04, z0],
          [right, top - 0.04, z0],
          [right, below, z0],
          [left, below, z0],
        ],
        shade,
      );
      x = end;
    }
  }
}

/** The top of the dais. */
export const daisTop = ({ daisRaised }: HallLayout, platform: RiftPlatform | null): number =>
  (platform?.height ?? 0) + (daisRaised ? DAIS.height : 0);
