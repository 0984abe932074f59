// Feet and eyes read one record; here the stone that is drawn from it is measured.
import { Group, Mesh, Raycaster, Vector3 } from 'three';
import { expect, it, vi } from 'vitest';
import { dungeonDefs } from '../../../../src/game/content/instances/dungeonDefs';
import { dungeonInterior } from '../../../../src/game/content/instances/interiors';
import { buildInterior } from '../../../../src/render/interiors/buildInterior';

vi.mock('../../../../src/render/assets/loaders', async () =>
  (await import('../../testArt')).loadersOf('interiors', 'hollowCryptHall', 'sunkenBastionHall'),
);

const DOWN = new Vector3(0, -1, 0);
/** Yards that a foot may hang over the stone, or sink into it, before anybody sees it. */
const FLOOR_SLACK = 0.17;
const TOP_SLACK = 0.3;

async function stoneOf(id: string) {
  const interior = dungeonInterior(dungeonDefs[id]);
  const { group } = await buildInterior(interior, true);
  const layers = (name: RegExp) => {
    const found = new Group();
    for (const mesh of group.getObjectsByProperty('isMesh', true))
      if (mesh instanceof Mesh && name.test(mesh.material.name)) found.add(new Mesh(mesh.geometry, mesh.material));
    found.updateMatrixWorld(true);
    return found;
  };
  const heightOn = (stone: Group, x: number, from: number, z: number) =>
    new Raycaster(new Vector3(x, from, z), DOWN).intersectObject(stone)[0]?.point.y ?? -Infinity;
  return { interior, heightOn, shell: layers(/shell/), all: layers(/shell|stone|plain/) };
}

it.each(['hollow_crypt', 'sunken_bastion', 'the_last_keep', 'dawnhold_castle'])(
  'feet stand on the stone of %s',
  async (id) => {
    const { interior, heightOn, shell, all } = await stoneOf(id);
    const { colliders, floorAt, layout } = interior;
    const wrong: string[] = [];
    const note = (what: string, x: number, z: number, stood: number, drawn: number) =>
      wrong.push(
        `${what} at ${x.toFixed(1)}, ${z.toFixed(1)}: feet at ${stood.toFixed(2)}, stone at ${drawn.toFixed(2)}`,
      );

    const spots = layout.rooms
      ? [
          ...layout.rooms.map(({ x0, x1, z0, z1 }) => [(x0 + x1) / 2 + 0.3, (z0 + z1) / 2 + 0.3]),
          ...(layout.doors ?? []).flatMap(({ x, z }) =>
            [-0.8, 0.1, 0.9].flatMap((off) => [
              [x + off, z],
              [x, z + off],
            ]),
          ),
        ]
      : [0, 3, 7, 10.2, 11.2, 13].map((out) => [out, layout.dais.z - 2]);
    for (const [x, z] of spots) {
      const blocked = colliders.some((shape) =>
        shape.type === 'circle'
          ? Math.hypot(x - shape.x, z - shape.z) < shape.r + 0.2
          : Math.abs(x - shape.x) < shape.hw && Math.abs(z - shape.z) < shape.hd,
      );
      if (blocked) continue;
      const [stood, drawn] = [floorAt(x, z), heightOn(shell, x, floorAt(x, z) + 2, z)];
      if (Math.abs(stood - drawn) > FLOOR_SLACK) note('floor', x, z, stood, drawn);
    }
    for (const { x, z, standable, moveTopY = 0 } of colliders) {
      // On a crate may stand another.
      const covered = colliders.some(
        (other) => (other.moveTopY ?? 0) > moveTopY && Math.hypot(other.x - x, other.z - z) < 1 && other.standable,
      );
      if (!standable || covered) continue;
      const drawn = heightOn(all, x + 0.07, moveTopY + 1.5, z + 0.07);
      if (Math.abs(moveTopY - drawn) > TOP_SLACK) note('top', x, z, moveTopY, drawn);
    }
    expect(wrong).toEqual([]);
  },
);
