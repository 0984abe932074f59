// Halls that the marsh has taken: pools with glowing rims, and what grows and hangs about them.

import { AdditiveBlending, CircleGeometry, DoubleSide, Mesh, MeshBasicMaterial, RingGeometry } from 'three';
import type { HallLayout } from '../../game/content/instances/rooms';
import type { MarshPropKind } from '../../game/content/instances/variants';
import type { Point } from '../../game/content/shared/geometry';
import { drawAt } from './dressings';
import type { Works } from './works';

const QUARTER = Math.PI / 2;

/** What some of them glow with: height, strength. */
const LIGHTS: Partial<Record<MarshPropKind, readonly [number, number]>> = {
  corpse_candle: [1.7, 12],
  shrine_fragment: [1.6, 7],
};

export function placeMarshProp(works: Works, kind: MarshPropKind, { x, z }: Point, yaw = 0): void {
  if (kind === 'bone_pile') return;
  const { cast, fires, torch } = works;
  cast.add(kind, x, 0, z, yaw);
  if (kind === 'broken_bell_frame') cast.add('bell_fragment', x, 0, z + 1.2, yaw);
  const light = LIGHTS[kind];
  if (light) fires.light(x, light[0], z, torch.light, light[1], 7, 0.6);
}

type Layer = readonly [from: number, to: number, y: number, colour: number, opacity: number, order: number];

// From the bottom up, radii as shares of the pool's. What begins at its middle is water, the rest shines.
// biome-ignore format: a table
const POOLS: Record<'shallow' | 'deep', { layers: readonly Layer[]; glow: readonly [colour: number, y: number, scale: number] }> = {
  shallow: {
    layers: [[0, 1, 0.1, 0x123f4c, 0.72, 1], [0.8, 1.04, 0.13, 0x4adaaa, 0.6, 2], [0.98, 1.06, 0.15, 0x6fe8c4, 0.5, 3]],
    glow: [0x3abcaa, 0.16, 0.8],
  },
  deep: {
    layers: [
      [0, 0.72, 0.1, 0x020a06, 0.94, 1], [0, 1, 0.14, 0x061812, 0.88, 2], [0.78, 1.02, 0.16, 0x5fd47a, 0.62, 3],
      [1.02, 1.18, 0.13, 0x1a4a32, 0.28, 2],
    ],
    glow: [0x3fae6a, 0.17, 0.85],
  },
};

export function buildMarshPools({ group, fires }: Works, hazards: NonNullable<HallLayout['hazards']>): void {
  for (const { x, z, r, rx = r, rz = r, tier } of hazards) {
    const { layers, glow } = POOLS[tier === 'shallow' ? 'shallow' : 'deep'];
    for (const [from, to, y, color, opacity, renderOrder] of layers) {
      const shines = from > 0;
      const shape = shines ? new RingGeometry(from, to, 40) : new CircleGeometry(to, 36);
      const material = new MeshBasicMaterial({ color, opacity, transparent: true, depthWrite: false });
      if (shines) Object.assign(material, { side: DoubleSide, blending: AdditiveBlending });
      const mesh = Object.assign(new Mesh(shape.rotateX(-QUARTER), material), { renderOrder });
      mesh.scale.set(1.08 * rx, 1, 1.08 * rz);
      mesh.position.set(x, y, z);
      group.add(mesh);
    }
    fires.addTorchGlow(x, z, glow[0], glow[1], (glow[2] * Math.max(rx, rz)) / 4);
    fires.light(x, 1.5, z, glow[0], 9, 2.2 * Math.max(rx, rz) + 2, 0.3);
  }
}

/** Instead of coffins: shrines sunk to the knees, and the reeds around them. */
export function placeMarshTombs(works: Works, { tombs }: HallLayout): void {
  for (const tomb of tombs) {
    const side = tomb.x < 0 ? 1 : -1;
    works.cast.add('coffin', tomb.x, -0.35, tomb.z, 0, 1, { tint: works.wallTint });
    placeMarshProp(
      works,
      drawAt(tomb.x, tomb.z) < 0.5 ? 'reed_cluster' : 'corpse_candle',
      { x: tomb.x + 1.7 * side, z: tomb.z + 1.6 },
      tomb.z,
    );
  }
}

const AISLE: readonly MarshPropKind[] = ['reed_cluster', 'reed_cluster', 'root_wall', 'sluice_post', 'dead_tree'];

export function placeMarshClutter(works: Works, { clutter = [], zMax }: HallLayout): void {
  for (const spot of clutter)
    if (spot.z <= zMax - 4)
      placeMarshProp(works, AISLE[Math.floor(drawAt(spot.x, spot.z) * AISLE.length)], spot, drawAt(spot.z, spot.x) * 6);
}

export function dressCorridorWalls(
  works: Works,
  { zMin, zMax }: HallLayout,
  wallAt: (z: number, side: number) => number,
): void {
  const { cast } = works;
  for (let z = zMin + 22; z < zMax - 10; z += 17)
    for (const side of [-1, 1]) {
      const v = drawAt(side * 5.1, z);
      const [kind, ahead, scale] =
        v < 0.45 ? ['rubble_half', 0, 1.2] : v < 0.75 ? ['gravemarker_A', 0, 1.45] : ['plaque_candles', 1.5, 1.3];
      cast.add(String(kind), wallAt(z, side), 0, z + Number(ahead), -side * QUARTER, Number(scale));
      if (v > 0.55) cast.add('skull_candle', wallAt(z + 2.2, side) - 1.3 * side, 0, z + 2.2, 6 * v, 1.1);
      placeMarshProp(works, 'reed_cluster', { x: wallAt(z + 6, side), z: z + 6 }, 9 * v);
    }
  cast.add('shrine_candles', wallAt(zMin + 4, -1), 0, zMin + 4, Math.PI / 4, 1.45);
  cast.add('gravestone', wallAt(zMax - 5, 1), 0, zMax - 5, -0.75 * Math.PI, 1.55);
}
