// Feet and eyes read one record; here the floor that is drawn from it is measured, theme by theme.
import { Group, Mesh, Raycaster, Vector3 } from 'three';
import { expect, it, vi } from 'vitest';
import { buildRiftFloor } from '../../../../src/game/content/instances/rifts/buildRiftFloor';
import type { RiftFloor } from '../../../../src/game/content/instances/rifts/riftFloor';
import { RIFT_THEME_IDS } from '../../../../src/game/content/instances/rifts/riftFloor';
import { riftInterior } from '../../../../src/game/content/instances/rifts/riftInterior';
import { buildInterior } from '../../../../src/render/interiors/buildInterior';

vi.mock('../../../../src/render/assets/loaders', async () =>
  (await import('../../testArt')).loadersOf('interiors', 'riftHalls'),
);

/** The first floor of its kind. */
function floorWith(test: (floor: RiftFloor) => unknown): RiftFloor {
  for (let seed = 1; seed < 2000; seed++)
    for (let index = 0; index < 3; index++) {
      const floor = buildRiftFloor(seed, 22, index);
      if (test(floor)) return floor;
    }
  throw new Error('no such floor');
}

const DOWN = new Vector3(0, -1, 0);
/** Yards that a foot may hang over the stone, or sink into it, before anybody sees it. */
const SLACK = 0.17;

const floors: [string, (floor: RiftFloor) => unknown][] = [
  ...RIFT_THEME_IDS.map((id): [string, (floor: RiftFloor) => unknown] => [id, ({ themeId }) => themeId === id]),
  ['raised', ({ platform, style }) => platform && style.daisRaised],
  ['hand-built', ({ authored }) => authored],
];

it('builds each theme from pieces that exist, and lays the floor where feet find it', async () => {
  const warned = vi.spyOn(console, 'warn');
  const wrong: string[] = [];
  for (const [name, isMeant] of floors) {
    const interior = riftInterior(floorWith(isMeant));
    const { group } = await buildInterior(interior, true);
    const shell = new Group();
    for (const mesh of group.getObjectsByProperty('isMesh', true))
      if (mesh instanceof Mesh && /shell/.test(mesh.material.name)) shell.add(new Mesh(mesh.geometry, mesh.material));
    shell.updateMatrixWorld(true);
    const { layout, floorAt } = interior;
    const middles: (readonly [number, number])[] = layout.rooms
      ? layout.rooms.map(({ x0, x1, z0, z1 }) => [(x0 + x1) / 2 + 0.3, (z0 + z1) / 2 + 0.3])
      : Array.from({ length: Math.floor((layout.zMax - layout.zMin) / 5) }, (_, k) => [1.3, layout.zMin + 3.1 + 5 * k]);
    for (const [x, z] of middles) {
      const stood = floorAt(x, z);
      const [hit] = new Raycaster(new Vector3(x, stood + 2, z), DOWN).intersectObject(shell);
      if (!hit || Math.abs(hit.point.y - stood) > SLACK)
        wrong.push(`${name} at ${x}, ${z}: feet at ${stood.toFixed(2)}, stone at ${hit?.point.y.toFixed(2)}`);
    }
  }
  expect(wrong).toEqual([]);
  expect(warned.mock.calls).toEqual([]);
});
