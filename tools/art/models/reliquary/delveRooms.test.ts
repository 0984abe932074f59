// Every room of the delves as it is drawn, measured where one walks.
import { Group, Mesh, Raycaster, Vector3 } from 'three';
import { expect, it, vi } from 'vitest';
import { reliquaryModuleLayouts } from '../../../../src/game/content/instances/delves/delveRooms';
import { delveInterior } from '../../../../src/game/content/instances/delves/delveSpace';
import { buildInterior } from '../../../../src/render/interiors/buildInterior';
import { insideOf } from '../../../../src/render/interiors/halls';
import { spread } from '../solid/solidModel';

vi.mock('../../../../src/render/assets/loaders', async () =>
  (await import('../../testArt')).loadersOf('interiors', 'reliquaryHalls', 'drownedOrgan'),
);

const DOWN = new Vector3(0, -1, 0);
/** Yards over the floor that a third of the picture shows, and how much of their own colour must be left there. */
const OVER_HEADS = [6, 10];
const SEEN = 0.5;
/** Yards that a foot may hang over the ground, or sink into it, before anybody sees it. */
const SLACK = 0.2;
const EVERY = 9.3; // yards
const AROUND = [
  [-2.5, 0],
  [2.5, 0],
  [0, -2.5],
  [0, 2.5],
];

it('has a piece for all that stands in the delves, ground where feet find it, and walls up to the vault', async () => {
  const warn = vi.spyOn(console, 'warn');
  const wrong: string[] = [];
  for (const [id, { zMin, zMax, wallX, shellPolygon }] of Object.entries(reliquaryModuleLayouts)) {
    const { floorAt, colliders, ...interior } = delveInterior(id);
    const { group } = await buildInterior({ floorAt, colliders, ...interior }, true);
    const ground = new Group();
    const walls = new Group();
    for (const mesh of group.getObjectsByProperty('isMesh', true)) {
      if (!(mesh instanceof Mesh)) continue;
      if (/shell/.test(mesh.material.name)) ground.add(new Mesh(mesh.geometry, mesh.material));
      if (/shell|overhead/.test(mesh.material.name)) walls.add(new Mesh(mesh.geometry, mesh.material));
    }
    for (const y of OVER_HEADS) {
      const dark = spread(0, 2 * Math.PI, 25).filter((turn) => {
        const way = new Vector3(Math.sin(turn), 0, Math.cos(turn));
        const [seen] = new Raycaster(new Vector3(0, y, (zMin + zMax) / 2), way).intersectObject(walls);
        const colours = seen?.object instanceof Mesh && seen.object.geometry.attributes.color;
        return !colours || !seen.face || colours.getW(seen.face.a) < SEEN;
      });
      // Here and there a vault has come down.
      if (dark.length > 5) wrong.push(`${id}: ${dark.length} of 25 looks to the side, ${y} yards up, end in the dark`);
    }
    for (let z = zMin + 3; z < zMax - 3; z += EVERY)
      for (let x = -wallX + 3; x < wallX - 2; x += EVERY) {
        const isAtWall = shellPolygon && AROUND.some(([dx, dz]) => !insideOf(shellPolygon, x + dx, z + dz));
        if (isAtWall || colliders.some((shape) => Math.hypot(shape.x - x, shape.z - z) < 3)) continue;
        const feet = floorAt(x, z);
        const stone = new Raycaster(new Vector3(x, feet + 2, z), DOWN).intersectObject(ground)[0]?.point.y ?? -9;
        if (Math.abs(feet - stone) > SLACK)
          wrong.push(
            `${id} ${x.toFixed(1)}, ${z.toFixed(1)}: feet at ${feet.toFixed(2)}, ground at ${stone.toFixed(2)}`,
          );
      }
  }
  expect([wrong, warn.mock.calls]).toEqual([[], []]);
});
