import { Group, type Mesh, type MeshBasicMaterial } from 'three';
import { expect, it } from 'vitest';
import type { Entity } from '../../../game/sim/world/entity';
import type { Stage } from '../../stage';
import { RiftDeathZoneVisuals } from './riftDeathZones';
import { RiftSigns } from './riftSigns';

it('a death zone fills as its time runs out, follows the floor, and leaves nothing behind', () => {
  const scene = new Group();
  const visuals = new RiftDeathZoneVisuals(scene, (x) => 0.5 * x);
  const zone = { x: 12.01, z: -3.5, radius: 6, remaining: 4, total: 4 };
  const sweep = () => scene.children[0].children[2] as Mesh<never, MeshBasicMaterial>;
  visuals.sync([zone]);
  const first = scene.children[0];
  visuals.sync([{ ...zone, x: 12.04, remaining: 1 }]);
  visuals.update(0.05);
  expect(scene.children).toEqual([first]);
  expect([sweep().scale.x, sweep().material.opacity, sweep().position.y]).toEqual([0.75, 0.6, 0.5 * 12.01 + 0.14]);
  let freed = 0;
  for (const mesh of first.children as Mesh[]) mesh.geometry.addEventListener('dispose', () => freed++);
  visuals.sync([]);
  expect([scene.children.length, freed]).toEqual([0, 3]);
});

it('hears each portal, boulder and slider by a name that stays his, and no longer than he is there', () => {
  const unit = (id: number, fields: Partial<Entity>) => [id, { id, pos: { x: id, y: 0, z: 0 }, ...fields }] as const;
  const entities = new Map([
    unit(1, { templateId: 'rift_portal' }),
    unit(2, { templateId: 'rift_roller' }),
    unit(3, { templateId: 'warrior', riftSliding: true }),
  ] as unknown as [number, Entity][]);
  const heard = [{ id: 'a fire' }] as Stage['ambientPointSources'];
  const sim = { entities, player: { pos: { x: 0 } } };
  const signs = new RiftSigns({ sim, ambientPointSources: heard } as unknown as Stage);
  const names = (index: number) => {
    signs.sync({ index, dt: 0.05 } as never);
    return heard.map(({ id }) => id);
  };
  expect(names(0)).toEqual(['a fire', 'rift_portal:1', 'rift_roller:2', 'rift_ice_glide:3']);
  expect(heard[2]).toMatchObject({ kind: 'rift_roller', x: 2 });
  entities.delete(1);
  Object.assign(entities.get(3) ?? {}, { riftSliding: false });
  expect(names(10)).toEqual(['a fire', 'rift_roller:2']);
});
