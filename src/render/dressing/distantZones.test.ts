import { Scene } from 'three';
import { expect, it, vi } from 'vitest';
import { mirefenZone } from '../../game/content/zones/mirefen/zone';
import type { Frame, Stage } from '../stage';
import { Dressing } from './dressing';
import { fetchShare } from './zoneShare';

vi.mock('./zoneShare', () => ({ zoneShare: vi.fn(), fetchShare: vi.fn(() => new Promise(() => {})) }));

it("fetches the marsh's props not from the vale's square, but once on the way north", async () => {
  const pos = { x: 2, z: -2 };
  const stage = { scene: new Scene(), ambientPointSources: [], seed: 20061, sim: { player: { pos } } };
  const dressing = new Dressing(stage as unknown as Stage);
  await dressing.ensureZone(mirefenZone);
  const fetchesAt = (z: number) => {
    pos.z = z;
    dressing.sync({ outdoors: true } as Frame);
    return vi.mocked(fetchShare).mock.calls.length;
  };
  expect([-2, 20, 40, 100].map(fetchesAt)).toEqual([0, 0, 1, 1]);
});
