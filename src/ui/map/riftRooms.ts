import type { InteriorSite } from '../../game/content/instances/interiors';
import type { RiftFloor } from '../../game/content/instances/rifts/riftFloor';
import type { InteriorLayout } from '../../game/content/instances/rooms';
import type { Point } from '../../game/content/shared/geometry';
import type { Bounds } from '../../game/content/zones/zoneDef';

export const riftFloorOf = ({ interior }: InteriorSite): RiftFloor | undefined => interior.dress?.riftFloor;

export function riftRoomBounds(layout: InteriorLayout): Bounds {
  const around = (points: readonly Point[]): Bounds => ({
    minX: Math.min(...points.map(({ x }) => x)),
    maxX: Math.max(...points.map(({ x }) => x)),
    minZ: Math.min(...points.map(({ z }) => z)),
    maxZ: Math.max(...points.map(({ z }) => z)),
  });
  if (layout.rooms)
    return around(
      layout.rooms.flatMap(({ x0, x1, z0, z1 }) => [
        { x: x0, z: z0 },
        { x: x1, z: z1 },
      ]),
    );
  if (layout.shellPolygon) return around(layout.shellPolygon);
  const { wallX, endWallHw = 24, zMin, zMax } = layout;
  const half = Math.max(wallX, endWallHw);
  return { minX: -half, maxX: half, minZ: zMin, maxZ: zMax };
}
