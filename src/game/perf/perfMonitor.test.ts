import { expect, it } from 'vitest';
import { graphicsRecoveryFor } from './createEntryDiagnostics';
import { PerfMonitor } from './perfMonitor';
import type { RendererPerfStats } from './rendererStats';
import { SampleRing } from './samples';

it('keeps the newest samples', () => {
  const ring = new SampleRing(3);
  for (const value of [1, 2, 3, 4, 5]) ring.push(value);
  expect(ring.toArray()).toEqual([3, 4, 5]);
  expect(() => new SampleRing(2.5)).toThrow(RangeError);
});

it('reports the same frame rate after 20 s in a hidden tab', () => {
  let now = 1000;
  const perf = new PerfMonitor({ perfStats: () => ({}) as RendererPerfStats }, () => now);
  const frames = (count: number, ms: number) => {
    for (let i = 0; i < count; i++) {
      now += ms;
      perf.frame(ms);
    }
  };
  frames(250, 20);
  perf.hidden();
  now += 20_000;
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

it.each([
  ['a recent checkpoint of an old entry', { preset: 6, at: 0, checkpointAt: 870_000 }, 4],
  ['a custom mix', { preset: 5, at: 899_000 }, 2],
  ['an entry too long ago', { preset: 3, at: 0 }, undefined],
  ['an entry in the future', { preset: 3, at: 950_000 }, undefined],
  ['the lowest preset', { preset: 1, at: 899_000 }, undefined],
  ['a broken record', { preset: '3' }, undefined],
])('advises after %s', (_, record, preset) => expect(graphicsRecoveryFor(record, 900_000)?.to).toBe(preset));
