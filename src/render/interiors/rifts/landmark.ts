// The one thing that a theme is remembered by: it stands at the wall behind the dais, which one walks toward from the first step.

import type { HallLayout } from '../../../game/content/instances/rooms';
import { WALL_FACE } from '../halls';
import { type Finish, UNDIMMED } from '../kitPlacements';
import type { RiftWorks } from './furniture';

interface Landmark {
  piece: string;
  size?: number;
  /** It stands in a light of its own. */
  light: number;
}

export function raiseLandmark(
  { cast, fires, floorAt }: RiftWorks,
  { dais, zMax }: HallLayout,
  { piece, size = 1, light }: Landmark,
): void {
  const y = floorAt(0, zMax - 1.5);
  const wall = { x: dais.x, z: zMax - WALL_FACE, yaw: Math.PI };
  const finish: Finish = { floor: y, overhead: true, runOut: UNDIMMED, seenFrom: wall };
  cast.add(piece, wall.x, y, wall.z, wall.yaw, size, finish);
  for (const side of [-1, 1]) fires.light(dais.x + 5 * side, y + 6, zMax - 7, light, 70, 20, 0.3);
}
