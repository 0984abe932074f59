import { Group, Scene } from 'three';
import { expect, it, vi } from 'vitest';
import { dungeonDefs } from '../../../game/content/instances/dungeonDefs';
import { dungeonInstanceOrigin } from '../../../game/content/instances/space';
import type { Entity } from '../../../game/sim/world/entity';
import { GpuWorkQueue } from '../gpuWorkQueue';
import { prewarmEntity } from './prewarmEntity';
import { ZonePrewarm, type ZonePrewarmHost } from './zonePrewarm';

// Bodies need model files; who is made ready, and how often, doesn't.
vi.mock('../../characters/definitions', () => ({
  entityAssetCheck: () => null,
  entityBody: ({ templateId }: Entity) => ({ key: templateId, look: null }),
}));
vi.mock('../../characters/characterVisual', () => ({
  createEntityVisual: ({ templateId: key }: Entity) => ({ key, root: Object.assign(new Group(), { name: key }) }),
}));

it('has a whole pack wait for the hall, and tries once more only what was refused', async () => {
  const { x, z } = dungeonInstanceOrigin(dungeonDefs.sunken_bastion.index, 0);
  const at = { x, y: 0, z: z + 98 };
  const refused = new Set(['vael_the_mistcaller']);
  const pooled: string[] = [];
  const backgroundGpuWork = new GpuWorkQueue();
  backgroundGpuWork.covered = false;
  const scene = new Scene();
  const prewarm = new ZonePrewarm({
    ...{ scene, backgroundGpuWork, gatesCompiles: true, isShutDown: false },
    sim: {
      player: { pos: at },
      entities: new Map(['vael_the_mistcaller', 'drowned_dead'].map((id) => [id, prewarmEntity('mob', id, at)])),
    },
    programs: { prepare: async ({ name }: Group) => ({ failed: refused.has(name) }) },
    poolVisual: ({ key }: { key: string }) => pooled.push(key),
  } as unknown as ZonePrewarmHost);
  const pack = Array(3).fill('drowned_dead');

  await expect(prewarm.prewarmZoneAt(at.x, at.z)).rejects.toThrow('No programs for vael_the_mistcaller');
  expect(pooled.splice(0)).toEqual([...pack, 'drowned_thrall', 'vael_the_mistcaller']);
  refused.clear();
  await prewarm.prewarmZoneAt(at.x, at.z);
  await prewarm.prewarmZoneAt(at.x, at.z);
  expect([pooled, scene.children]).toEqual([['vael_the_mistcaller'], []]);
});
