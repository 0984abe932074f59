/*
 * Checks when the rings are rebuilt and how they follow the terrain, with a real scene graph but
 * no renderer. The first test compares object identity across calls of `setRings`; the second
 * moves the player with `sync` and reads the vertices and the instance buffer.
 */
import { type InstancedMesh, type Mesh, Scene, Vector3 } from 'three';
import { expect, it } from 'vitest';
import { DEFAULT_SEED } from '../../game/content/shared/constants';
import { groundHeight } from '../../game/content/terrain/height';
import type { GraphicsProfile } from '../../game/settings/graphics';
import type { Frame } from '../stage';
import { PlayerAuraRings } from './playerAuraRings';

/**
 * The scale sits just below a rounding step: 1.2344 still rounds to 1.234, while 1.2346 gives
 * 1.235.
 */
const RING = { id: 'enrage', scale: 1.2341, color: '#ff0000', opacity: 1, visible: true };
const profile = { tier: 'low', bloom: false } as GraphicsProfile;
const build = () =>
  new PlayerAuraRings({ scene: new Scene(), seed: DEFAULT_SEED, profile, compileGate: async () => {} });

it('builds anew only for another list or size', () => {
  const rings = build();
  rings.setRings([RING]);
  const [built] = rings.group.children;
  rings.setRings([{ ...RING, scale: 1.2344, color: '#00ff00', visible: false }]);
  expect(rings.group.children[0]).toBe(built);
  expect(rings.group.visible).toBe(false);
  rings.setRings([{ ...RING, scale: 1.2346 }]);
  expect([rings.group.children.length, built.parent]).toEqual([1, null]);
});

it('lies on a slope, also a ring that was dark while he walked there, and rests under reduced motion', () => {
  const rings = build();
  const standAt = (x: number, z: number, time = 0) =>
    rings.sync({ focus: new Vector3(x, groundHeight(x, z, DEFAULT_SEED), z), time, reducedMotion: true } as Frame);
  // Stays lit throughout, so the group is still synced while the first ring is dark.
  const other = { ...RING, id: 'revenge_free' };
  rings.setRings([RING, other]);
  standAt(0, 0);
  rings.setRings([{ ...RING, visible: false }, other]);
  standAt(-5, -66);
  rings.setRings([RING, other]);
  standAt(-5, -66);

  // Relies on the order in which a ring adds its meshes: ornaments, glow, core.
  const [ornaments, , core] = rings.group.children[0].children as [InstancedMesh, Mesh, Mesh];
  const { position } = core.geometry.attributes;
  for (let vertex = 0; vertex < position.count; vertex++) {
    const { x, y, z } = new Vector3().fromBufferAttribute(position, vertex).add(rings.group.position);
    expect(y - groundHeight(x, z, DEFAULT_SEED)).toBeCloseTo(0.055, 3);
  }
  // Three.js raises the version at each requested upload, so an equal number proves that the
  // ornaments weren't placed again although time went on.
  const { version } = ornaments.instanceMatrix;
  standAt(-5, -66, 3);
  expect(ornaments.instanceMatrix.version).toBe(version);
});
