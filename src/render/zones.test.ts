/*
 * Runs the preparation of zones against builders that do no work, so that order, joining, retries
 * and progress are checked without drawing anything. The zones are those of the active world, and
 * places such as (0, 0) or (0, 500) depend on its map; only the last test makes up its own. Each
 * test gets a new preparer and replaces just the builders it cares about. Some hold a stage open
 * with a promise they resolve by hand, and an empty timeout lets all promise steps that are due
 * run before the next look.
 */
import { describe, expect, it, vi } from 'vitest';
import { zoneContaining } from '../game/content/activeWorld';
import type { Point } from '../game/content/shared/geometry';
import type { ZoneDef } from '../game/content/zones/zoneDef';
import { orderZonesForBuild, type ZoneBuilders, ZonePreparer } from './zones';

function preparer(overrides: Partial<ZoneBuilders> = {}) {
  const build = {
    sky: async () => {},
    terrain: async (_, progress) => [0, 1, 2].forEach((done) => void progress(done, 2)),
    escalate: vi.fn(),
    water: async () => {},
    features: async () => {},
    prepared: vi.fn(),
    ...overrides,
  } satisfies ZoneBuilders;
  return { build, zones: new ZonePreparer(build) };
}

describe('preparing zones', () => {
  it('reports its progress, and has nothing to do a second time or outside every zone', async () => {
    const { zones, build } = preparer();
    const reports: number[] = [];
    await zones.prepareZoneAt(0, 0, (done) => reports.push(done));
    // The sky is under way at 5, then the ground reports 0, 1 and 2 of 2: 5 + 0, 5 + round(41.5) =
    // 47 and 5 + 83 = 88. Its end gives 89, the end of all stages 96.
    expect(reports).toEqual([0, 5, 5, 47, 88, 89, 96, 100]);
    for (const x of [0, 50_000]) {
      const progress = vi.fn();
      await zones.prepareZoneAt(x, 0, progress);
      expect(progress.mock.calls).toEqual([[1, 1]]);
    }
    expect(build.prepared).toHaveBeenCalledTimes(1);
  });

  it('waits for what stands in the zone', async () => {
    let finish = () => {};
    const { zones } = preparer({ features: () => new Promise<void>((resolve) => (finish = resolve)) });
    const preparing = zones.prepareZoneAt(0, 0);
    // By now every other stage has finished, so it is the features alone that hold the zone back.
    await new Promise((resolve) => setTimeout(resolve));
    expect(zones.isZonePreparedAt(0, 0)).toBe(false);
    finish();
    await preparing;
    expect(zones.isZonePreparedAt(0, 0)).toBe(true);
  });

  it('lets an urgent caller join and hurry a background preparation, and gives him the ground as he sees it', async () => {
    const terrain = vi.fn(async () => {});
    const { zones, build } = preparer({ terrain });
    void zones.prepareZoneAt(0, 0, undefined, { pace: 'idle' });
    // The same zone as above. This call waits for the running preparation and then asks for the
    // ground once more from its own place, hence two terrain calls but one prepared.
    await zones.prepareZoneAt(5, 5);
    expect(build.escalate).toHaveBeenCalledTimes(1);
    expect(build.prepared).toHaveBeenCalledTimes(1);
    const places = () => terrain.mock.calls.map((call: unknown[]) => (call[2] as { priority: Point }).priority);
    expect(places()).toEqual([
      { x: 0, z: 0 },
      { x: 5, z: 5 },
    ]);
    // Ground that nobody has seen for a while is let go, here as beyond the border.
    terrain.mockClear();
    await zones.prepareZonesAround(0, 150, 160);
    await zones.prepareZonesAround(0, 150, 160);
    // Two zones in two rounds. A zone that is already prepared still has its ground asked for,
    // because seenFrom is given.
    expect(places()).toEqual(Array(4).fill({ x: 0, z: 150 }));
  });

  it('goes on without a sky, but not without ground, which it tries again', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const terrain = vi.fn().mockRejectedValueOnce(new Error('no ground')).mockResolvedValue(undefined);
    const { zones } = preparer({ terrain, sky: () => Promise.reject(new Error('no sky')) });
    await expect(zones.prepareZoneAt(0, 0)).rejects.toThrow('no ground');
    expect(zones.isZonePreparedAt(0, 0)).toBe(false);
    // The failed preparation has removed itself from the pending ones, so this call starts a new
    // one instead of joining it.
    await zones.prepareZoneAt(0, 0);
    expect(zones.isZonePreparedAt(0, 0)).toBe(true);
  });

  it('looks again after a while for a land that failed, from where the camera is', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const now = vi.spyOn(performance, 'now').mockReturnValue(0);
    const terrain = vi.fn().mockRejectedValueOnce(new Error('no ground')).mockResolvedValue(undefined);
    const { zones } = preparer({ terrain });
    const look = async (ms: number) => {
      now.mockReturnValue(ms);
      const looked = zones.queueVisibleZonePrepares({ x: 120, z: 0 }, { x: 120, z: 9 }, 30);
      await new Promise((resolve) => setTimeout(resolve));
      return looked;
    };
    // The first look fails at 0 and sets the next for 1000, so 900 is too early. The look at 1000
    // succeeds and sets no other, so a resting camera is refused from then on.
    expect([await look(0), await look(900), await look(1000), await look(1e5)]).toEqual([true, false, true, false]);
    expect(terrain.mock.calls.map(([, , { priority }]) => priority)).toEqual(Array(2).fill({ x: 120, z: 0 }));
    now.mockRestore();
  });

  it('never counts a zone as prepared on ground that was thrown away meanwhile', async () => {
    const finish: (() => void)[] = [];
    const terrain = () =>
      finish.length < 2 ? new Promise<void>((resolve) => finish.push(resolve)) : Promise.resolve();
    const { zones } = preparer({ terrain });
    const stale = zones.prepareZoneAt(0, 0);
    // Begins a second preparation at once, which fills finish[1]. The first then ends as one that
    // is no longer current and must not mark the zone.
    zones.restart();
    finish[0]();
    await stale;
    expect(zones.isZonePreparedAt(0, 0)).toBe(false);
    finish[1]();
    await zones.prepareZoneAt(0, 0);
    expect(zones.isZonePreparedAt(0, 0)).toBe(true);
  });

  it('makes ready who lives in the lands nearby, and in the others when one comes to them', async () => {
    const prewarm = vi.fn(async (_x: number, _z: number) => {});
    const { zones, build } = preparer({ prewarm });
    const look = async (z: number) => {
      prewarm.mockClear();
      zones.queueVisibleZonePrepares({ x: 0, z }, { x: 0, z: z + 1 }, 900);
      await vi.waitFor(() => expect(zones.stats().queued).toBe(0));
      // An empty queue only means that the last zone was taken off it; its preparation may still
      // be running.
      await new Promise((resolve) => setTimeout(resolve));
      return prewarm.mock.calls.map(([x, at]) => zoneContaining(x, at)?.id);
    };
    const inVale = await look(0);
    // The far land is prepared all the same, but lies more than 200 yards off, so its creatures
    // wait until the camera comes near.
    expect([inVale.includes('eastbrook_vale'), inVale.includes('thornpeak_heights')]).toEqual([true, false]);
    expect(build.prepared).toHaveBeenCalledWith('thornpeak_heights');
    expect(await look(500)).toContain('thornpeak_heights');
  });

  it('builds what lies ahead before what is nearer but behind', () => {
    const rows = [
      ['behind', -200, -50],
      ['here', -50, 100],
      ['ahead', 100, 300],
      ['beyond', 301, 400],
    ] as const;
    const zones = rows.map(([id, zMin, zMax]) => ({ id, zMin, zMax }) as ZoneDef);
    const order = (dirZ: number) => orderZonesForBuild(zones, 0, 0, 300, 0, dirZ).map(({ id }) => id);
    // Urgency is distance less 64 times alignment: here 0 - 64 = -64, ahead 100 - 64 = 36, behind
    // 50 + 64 = 114. Without a direction the last two keep 100 and 50 and change places. The zone
    // at 301 is outside the radius of 300.
    expect(order(9)).toEqual(['here', 'ahead', 'behind']);
    expect(order(0)).toEqual(['here', 'behind', 'ahead']);
  });
});
