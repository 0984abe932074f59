// A floor as an interior among others: what feet, eyes, picture and plan ask of every room.

import type { CollisionShape, Point, Pos } from '../../shared/geometry';
import { clamp01 } from '../../shared/numbers';
import type { Interior, InteriorSite } from '../interiors';
import { type Box, daisLiftAt, dungeonInteriorColliders, roomLiftAt } from '../rooms';
import { instanceOrigin } from '../space';
import type { RiftFloor, RiftPool } from './riftFloor';

/** Of a point in the floor's own frame. */
export function riftFloorHeight({ layout, platform }: RiftFloor, { x, z }: Point): number {
  if (layout.rooms) return roomLiftAt(layout.rooms, layout.doors, x, z);
  const climbed = platform ? clamp01((z - platform.rampZ0) / (platform.rampZ1 - platform.rampZ0)) * platform.height : 0;
  return climbed + daisLiftAt(layout, x, z);
}

/** How deep one stands in whatever the theme's pools are filled with. */
export function riftPoolAt(hazards: readonly RiftPool[], x: number, z: number): RiftPool['tier'] | null {
  for (const pool of hazards) {
    const { r, rx = r, rz = r, tier } = pool;
    if (((x - pool.x) / rx) ** 2 + ((z - pool.z) / rz) ** 2 <= 1) return tier;
  }
  return null;
}

const sites = new WeakMap<RiftFloor, Interior>();

export function riftInterior(floor: RiftFloor): Interior {
  let interior = sites.get(floor);
  if (!interior) {
    const { seed, baseLevel, floorIndex, themeName, name, layout, style, iceZone } = floor;
    interior = {
      key: `rift:${seed}:${baseLevel}:${floorIndex}:${themeName}:${name}`,
      kind: 'rift',
      layout,
      colliders: dungeonInteriorColliders(layout),
      floorAt: (x, z) => riftFloorHeight(floor, { x, z }),
      ...(iceZone && { ice: iceZone }),
      dress: {
        variant: floor.authored ? 'lastkeep' : style.kit,
        torch: style.torch,
        wallTint: style.wallTint,
        floorTint: style.floorTint,
        riftFloor: floor,
      },
    };
    sites.set(floor, interior);
  }
  return interior;
}

/** Each run has a column of instance space, and each of its floors a row. */
export const riftOrigin = (slot: number, floorIndex: number): Point => instanceOrigin('rift', slot, floorIndex);

/** How far a floor reaches about its origin. */
const EXTENT = { minX: -40, maxX: 40, minZ: -160, maxZ: 160 };

export const riftSite = (floor: RiftFloor, origin: Point): InteriorSite => ({
  origin,
  interior: riftInterior(floor),
  extent: EXTENT,
});

/** A little less than it looks, and square: one who leans on it doesn't slip off to its side. */
export const BOULDER_HALF = 1.1; // yards
const BOULDER_HEIGHT = 2.3;

const upright = ({ x, z, hw, hd }: Box): CollisionShape => ({ type: 'obb', x, z, hw, hd, rot: 0 });

/** In the world's frame. */
export const riftObstacles = (origin: Point, gate: Box | null, boulders: readonly Pos[]): CollisionShape[] => [
  ...(gate ? [upright({ ...gate, x: origin.x + gate.x, z: origin.z + gate.z })] : []),
  ...boulders.map(({ x, y, z }) => ({
    ...upright({ x, z, hw: BOULDER_HALF, hd: BOULDER_HALF }),
    moveTopY: y + BOULDER_HEIGHT,
    cameraTopY: y + BOULDER_HEIGHT,
  })),
];
