import { expect, it, vi } from 'vitest';
import { createEntryDiagnostics, graphicsRecoveryFor } from './createEntryDiagnostics';
import { createFrameHitchSampler, type HitchFrameInput } from './frameHitches';
import { HeapFloorSampler } from './heapFloorSampler';
import { createHitchSampler } from './hitchForensics';
import { attributeSpanPhases } from './loadProfile';
import type { SceneCensus } from './rendererStats';
import { SampleRing, TimedSampleRing, WeakRegistry } from './samples';
import { monitorByHand, silentRenderer } from './testSnapshot';

it('keeps the newest samples', () => {
  const ring = new SampleRing(3);
  for (const value of [1, 2, 3, 4, 5]) ring.push(value);
  expect(ring.toArray()).toEqual([3, 4, 5]);
  expect(() => new SampleRing(2.5)).toThrow(RangeError);

  const timed = new TimedSampleRing(3);
  for (const at of [1, 2, 3, 4]) timed.push(at, at * 10);
  expect(timed.snapshotSince(3)).toEqual({ values: [30, 40], firstAt: 3, lastAt: 4 });
  expect(timed.snapshotSince(5)).toEqual({ values: [], firstAt: null, lastAt: null });
});

it('lists what it holds once, whatever was set or deleted', () => {
  const registry = new WeakRegistry<object, number>();
  const [a, b] = [{}, {}];
  registry.set(a, 1);
  registry.set(b, 2);
  registry.set(a, 3);
  registry.delete(b);
  registry.set(b, 4);
  expect([...registry.entries()].map(([, value]) => value)).toEqual([3, 4]);
  expect(registry.count()).toBe(2);
});

it('reports the same frame rate after 20 s in a hidden tab', () => {
  const { perf, time, frames } = monitorByHand();
  frames(250, 20);
  perf.hidden();
  time.now += 20_000;
  perf.visible();
  perf.frame(20_000);
  frames(100, 20);
  expect(perf.report()).toMatchObject({
    seconds: 27,
    fps: 50,
    frameMs: { max: 20 },
    windows: { last10s: { fps: 50, frames: 350 } },
  });
});

it('remembers the worst ten seconds until they are drained', () => {
  const { perf, frames } = monitorByHand();
  const play = (seconds: number, ms: number) => {
    for (let second = 0; second < seconds; second++) {
      frames(1000 / ms, ms);
      perf.tick();
    }
  };
  play(12, 50);
  play(30, 10);
  expect(perf.report().windows.worst10s?.frameMs.p95).toBe(50);
  perf.drainWorstWindow();
  play(2, 10);
  expect(perf.report().windows.worst10s?.frameMs.p95).toBe(10);
});

it('tells of a stutter once, and not of its own census', () => {
  const census = { rows: [] } as unknown as SceneCensus;
  const { perf, time, frames } = monitorByHand({ ...silentRenderer(), captureSceneCensus: () => census });
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const longest = () => perf.report().windows.worst10s?.frameMs.max;
  frames(100, 10);
  frames(1, 400);
  perf.tick();
  expect(longest()).toBe(400);
  time.now += 5;
  perf.drainWorstWindow();
  frames(100, 10);
  perf.runSceneCensus();
  frames(1, 900);
  frames(100, 10);
  perf.tick();
  expect(longest()).toBe(10);
});

it('tells a clean-up of the heap from a ripple', () => {
  const values = [100, 103, 102, 99];
  const sampler = new HeapFloorSampler(() => (values.shift() ?? 0) * 1024 * 1024);
  for (let at = 0; at < 4; at++) sampler.sample(at * 1000);
  expect(sampler.summary()).toMatchObject({ gcDropCount: 1, avgDropMb: 4, allocRateMbPerSec: 1, amplitudeMb: 4 });
});

it('keeps what had changed around a slow frame', () => {
  const sampler = createHitchSampler({ hitchFrameMs: 50, sampleEveryMs: 5000, limit: 2 });
  sampler.sample(0, 900, { programs: 10 });
  sampler.sample(5000, 20, { programs: 11 });
  sampler.sample(10_000, 80, { programs: 12, biome: 'vale' });
  expect(sampler.records()).toEqual([
    { atMs: 10_000, worstFrameMs: 80, intervalMs: 5000, diff: { programs: { from: 11, to: 12 } } },
  ]);
});

it('names the first cause that holds', () => {
  const calm: HitchFrameInput = {
    atMs: 0,
    frameMs: 16,
    submitMs: 2,
    programs: 50,
    textures: 80,
    createdViews: 0,
    zoneBuildMs: 0,
    viewBuildMs: 0,
    rendererMs: 5,
    heapMb: 100,
  };
  const sampler = createFrameHitchSampler();
  const causeOf = (change: Partial<HitchFrameInput>) => {
    sampler.frame(calm);
    return sampler.frame({ ...calm, frameMs: 60, ...change })?.cause;
  };
  expect(sampler.frame({ ...calm, frameMs: 32.9, programs: 9 })).toBeNull();
  expect(causeOf({ programs: 51, textures: 81 })).toBe('shader-compile');
  expect(causeOf({ textures: 81, zoneBuildMs: 9 })).toBe('texture-upload');
  expect(causeOf({ zoneBuildMs: 4, createdViews: 1 })).toBe('zone-build');
  expect(causeOf({ createdViews: 1 })).toBe('view-create');
  expect(causeOf({ heapMb: 92 })).toBe('gc');
  expect(causeOf({})).toBe('off-frame');
  expect(causeOf({ rendererMs: 45 })).toBe('other');
  expect(sampler.summary()).toMatchObject({ hitches: 7, byCause: { gc: 1 } });
});

it('hangs spans beneath those that hold them', () => {
  const span = (name: string, startTime: number, end: number) => ({ name, startTime, duration: end - startTime });
  const spans = [
    span('before', 0, 8),
    span('entry', 10, 110),
    span('zones', 10, 60),
    span('zone:vale', 12, 40),
    span('load', 60, 70),
    span('load', 75, 85.0005),
  ];
  const { phases, ...rest } = attributeSpanPhases(spans, 'entry');
  expect(rest).toEqual({ totalMs: 100, unattributedMs: 30 });
  expect(phases.map(({ name, ms, count, startMs }) => [name, ms, count, startMs])).toEqual([
    ['before', 8, 1, -10],
    ['zones', 50, 1, 0],
    ['load', 20, 2, 50],
  ]);
  expect(phases[1]).toMatchObject({ selfMs: 22, children: [{ name: 'zone:vale', ms: 28 }] });
});

it.each([
  ['a recent checkpoint of an old entry', { preset: 6, at: 0, checkpoint: 'rendering', checkpointAt: 870_000 }, 4],
  ['a custom mix', { preset: 5, at: 899_000 }, 2],
  ['an entry too long ago', { preset: 3, at: 0 }, undefined],
  ['an entry in the future', { preset: 3, at: 950_000 }, undefined],
  ['the lowest preset', { preset: 1, at: 899_000 }, undefined],
  ['a broken record', { preset: '3' }, undefined],
])('advises after %s', (_, record, preset) => expect(graphicsRecoveryFor(record, 900_000)?.to).toBe(preset));

it('records how far an entry came, through a change of graphics', () => {
  vi.stubGlobal('addEventListener', () => {});
  vi.stubGlobal('removeEventListener', () => {});
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const stored: unknown[] = [];
  const entry = createEntryDiagnostics(
    () => ({ tier: 'high', nested: {} }),
    {
      start: (preset) => void stored.push(preset),
      checkpoint: (name, _, facts) => void stored.push([name, facts]),
      clear: () => void stored.push('clear'),
    },
    () => 0,
  );
  const tier = 'high';
  entry.start(3);
  for (const now of [0, 10, 20]) entry.renderedFrame(now);
  entry.checkpoint('connection-lost', { attempt: 1 });
  entry.checkpoint('first-paint');
  entry.checkpoint('connection-restored');
  entry.suspend();
  entry.markStable();
  entry.resume(2);
  entry.renderedFrame(9000);
  entry.checkpoint('far-vista-ready');
  entry.checkpoint('rendering');
  expect(stored).toEqual([
    3,
    ['scene-build-start', { tier }],
    ['first-frame', { tier, frame: 1 }],
    ['connection-lost', { tier, attempt: 1 }],
    ['connection-restored', { tier }],
    'clear',
    2,
    ['connection-restored', { tier }],
    ['runtime-stable', { tier }],
    ['far-vista-ready', { tier }],
    'clear',
  ]);
});
