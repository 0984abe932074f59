import { Scene } from 'three';
import { expect, it, vi } from 'vitest';
import { builtinWorld } from '../../game/content/builtinWorld';
import { mirefenZone } from '../../game/content/zones/mirefen/zone';
import type { Frame, Stage } from '../stage';
import { Dressing } from './dressing';
import { fetchShare } from './zoneShare';

const empty = { decor: [], fences: [], greatTrees: [], stations: [], nodes: [], doors: [] };
vi.mock('./zoneShare', () => ({
  *zoneShare() {
    yield;
    return { ...empty, world: builtinWorld, zone: mirefenZone, holds: () => false };
  },
  fetchShare: vi.fn(async () => []),
}));

it("fetches the marsh's props not from the vale's square, but once on the way north, and lets them go far off", async () => {
  const pos = { x: 2, z: -2 };
  const stage = {
    scene: new Scene(),
    ambientPointSources: [],
    gatherNodeMeshes: [],
    seed: 20061,
    sim: { player: { pos } },
    attachZoneFeature: vi.fn(),
    detachZoneFeature: vi.fn(),
  };
  const dressing = new Dressing(stage as unknown as Stage);
  await dressing.ensureZone(mirefenZone);
  const fetchesAt = async (z: number) => {
    pos.z = z;
    dressing.sync({ outdoors: true, pixelHeight: 1 } as Frame);
    expect(dressing.isReadyAt(0, 200)).toBe(dressing.isDressed(mirefenZone));
    await dressing.ready;
    return vi.mocked(fetchShare).mock.calls.length;
  };
  const counts: number[] = [];
  for (const z of [-2, 20, 40, 100, 0, -40, 0, 40]) counts.push(await fetchesAt(z));
  expect(counts).toEqual([0, 0, 1, 1, 1, 1, 1, 2]);
  expect(dressing.isDressed(mirefenZone)).toBe(true);
});
