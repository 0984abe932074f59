// How high the floor of a rift lies, and the steps between its levels.

import { Color } from 'three';
import type { RiftPlatform } from '../../../game/content/instances/rifts/riftFloor';
import { DAIS, type HallLayout } from '../../../game/content/instances/rooms';
import { drawAt } from '../dressings';
import type { Works } from '../works';

const STEP_HEIGHT = 0.15; // yards

export type FloorAt = (x: number, z: number) => number;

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

const stone = new Color(0x9a9286);
const shade = new Color();

/** Broad steps from wall to wall, in blocks of unlike length. */
export function placeClimb({ cast, floorTint }: Works, { wallX }: HallLayout, platform: RiftPlatform): void {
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
