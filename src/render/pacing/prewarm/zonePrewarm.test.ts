/*
 * Checks which bodies a ZonePrewarm readies for a hall or a stretch of land, in what order and how
 * many. Bodies are mocked: each carries its template id as key and as the name of its root, by
 * which the fake programs answer whether it is refused or linked. What reaches poolVisual leaves
 * its key in pooled, and the assertions read that list. The clock moves only when a person's body
 * is made.
 */
import { Group, Scene } from 'three';
import { beforeEach, expect, it, vi } from 'vitest';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { dungeonDefs } from '../../../game/content/instances/dungeonDefs';
import { dungeonInstanceOrigin } from '../../../game/content/instances/space';
import type { Entity } from '../../../game/sim/world/entity';
import { GpuWorkQueue } from '../gpuWorkQueue';
import { prewarmEntity, zoneTemplateIds } from './prewarmEntity';
import { ZonePrewarm, type ZonePrewarmHost } from './zonePrewarm';

const SECONDS_A_PERSON = 2;
const now = vi.spyOn(performance, 'now');
let seconds = 0;
/** Whose programs are refused, and whose are there already. */
const refused = new Set<string>();
const linked = new Set<string>();
const pooled: string[] = [];

// Bodies need model files; who is made ready, and how often, doesn't.
vi.mock('../../characters/definitions', () => ({
  entityAssetCheck: () => null,
  entityBody: ({ templateId }: Entity) => ({ key: templateId, look: null }),
}));
vi.mock('../../characters/characterVisual', () => ({
  createEntityVisual({ templateId: key, kind }: Entity) {
    // Each person costs two seconds of the five, so the third is begun at 4 and the fourth, due at
    // 6, is not.
    if (kind === 'npc') seconds += SECONDS_A_PERSON;
    return { key, root: Object.assign(new Group(), { name: key }) };
  },
}));

beforeEach(() => {
  vi.stubGlobal('requestIdleCallback', (run: () => void) => setTimeout(run));
  now.mockImplementation(() => seconds * 1000);
  for (const list of [refused, linked]) list.clear();
  pooled.length = 0;
});

function prewarmFor(at: { x: number; z: number }, inhabitants: string[], constrainedMemory = false) {
  const pos = { ...at, y: 0 };
  const backgroundGpuWork = new GpuWorkQueue();
  backgroundGpuWork.covered = false;
  const scene = new Scene();
  const prewarm = new ZonePrewarm({
    scene,
    backgroundGpuWork,
    gatesCompiles: true,
    isShutDown: false,
    profile: { constrainedMemory },
    sim: { player: { pos }, entities: new Map(inhabitants.map((id) => [id, prewarmEntity('mob', id, pos)])) },
    programs: {
      // A refusal comes back as a result, not as a throw.
      prepare: async ({ name }: Group) => ({ failed: refused.has(name) }),
      isLinked: ({ name }: Group) => linked.has(name),
    },
    poolVisual: ({ key }: { key: string }) => pooled.push(key),
  } as unknown as ZonePrewarmHost);
  return { scene, warm: () => prewarm.prewarmZoneAt(at.x, at.z) };
}

it('has a whole pack wait for the hall, and tries once more only what was refused', async () => {
  const { x, z } = dungeonInstanceOrigin(dungeonDefs.sunken_bastion.index, 0);
  const hall = { x, z: z + 98 };
  const inhabitants = ['vael_the_mistcaller', 'drowned_dead'];
  const { scene, warm } = prewarmFor(hall, inhabitants);
  refused.add('vael_the_mistcaller');
  const pack = Array(3).fill('drowned_dead');

  await expect(warm()).rejects.toThrow('No programs for vael_the_mistcaller');
  // One drowned_dead in the hall gives three bodies, and the refused body is pooled like the
  // others. The splice empties the list, so the next check sees new bodies only.
  expect(pooled.splice(0)).toEqual([...pack, 'drowned_thrall', 'vael_the_mistcaller']);
  refused.clear();
  await warm();
  // The call before made up for the refused one alone; this one must add nothing.
  await warm();
  expect([pooled.splice(0), scene.children]).toEqual([['vael_the_mistcaller'], []]);

  // Where memory is tight a hall's bodies are met one by one.
  await prewarmFor(hall, inhabitants, true).warm();
  expect(pooled).toEqual([]);
});

it("of a land's people makes ready as many as five seconds allow, and on tight memory holds one of a kind", async () => {
  const { id, hub } = builtinWorld.zones[0];
  const [mobs, people] = (['mob', 'npc'] as const).map((kind) => zoneTemplateIds(id, kind, []));
  // The last by name is marked as linked, so its coming out first shows that linked bodies go
  // ahead of the sorted rest.
  const [known] = mobs.slice(-1);
  linked.add(known);
  await prewarmFor(hub, [], true).warm();
  // With three people or fewer the time limit would not be put to the test.
  expect(people.length).toBeGreaterThan(3);
  expect(pooled).toEqual([known, ...mobs.slice(0, -1), ...people.slice(0, 3)]);
});
