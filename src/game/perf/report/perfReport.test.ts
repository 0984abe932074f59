// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { DevTraceRecord } from '../monitor/devTrace';
import type { CompileUnitStats, PrewarmStats } from '../rendererStats';
import { calmRenderer, snapshotOf } from '../testSnapshot';
import { compileUnitDigest, gpuRendererBucket } from './perfReport';
import { startPerfReporter } from './perfReporter';

// The first hit wins, and a name that fits no family falls through to the slug at the end, where a
// run of other signs shrinks to one dash: '@@' becomes '-'. The empty name is caught before that.
it.each([
  ['ANGLE (Apple, ANGLE Metal Renderer: Apple M1 Pro, Unspecified Version)', 'apple-m1-pro'],
  ['Apple GPU', 'apple'],
  ['ANGLE (Intel, Intel(R) Iris(R) Xe Graphics)', 'intel-iris'],
  ['Intel HD Graphics 4000', 'intel-uhd'],
  ['Intel(R) Arc(TM) A770', 'intel'],
  ['ANGLE (NVIDIA, NVIDIA GeForce RTX 3060)', 'nvidia'],
  ['AMD Radeon RX 6600', 'amd'],
  ['Mali-G78 MC14', 'mali-g78-mc14'],
  ['Google SwiftShader', 'software'],
  ['@@', '-'],
  ['', 'unknown'],
])('groups "%s"', (renderer, bucket) => expect(gpuRendererBucket(renderer)).toBe(bucket));

it('keeps a failed unit among the twelve that it reports', () => {
  // `syncMs` falls from 13 to 1, so by weight alone u12 would be left out. Its failure lifts it to
  // the front, and u11, with 2 ms, goes instead. The digest ranks the units without reordering
  // them, so the expected ids stand in their old order.
  const units = Array.from({ length: 13 }, (_, i) => ({
    id: `u${i}`,
    failedAtMs: i === 12 ? 5 : null,
    syncMs: 13 - i,
  }));
  const ids = compileUnitDigest(units as unknown as CompileUnitStats[])?.map(({ id }) => id);
  expect(ids).toEqual(units.filter(({ id }) => id !== 'u11').map(({ id }) => id));
});

const prewarm = { manifestEntries: [], compileUnits: [], prewarmPacing: undefined } as unknown as PrewarmStats;
const perf = {
  report: vi.fn(() => snapshotOf(20, { seconds: 40, renderer: { ...calmRenderer, prewarm } })),
  drainWorstWindow: vi.fn(),
};
const answers = vi.fn(async () => new Response(null, { status: 204 }));
const bodies = () =>
  answers.mock.calls.map((call) => JSON.parse((call as unknown as [string, RequestInit])[1].body as string));
const options = {
  perf,
  settings: { get: () => 3 } as unknown as Parameters<typeof startPerfReporter>[0]['settings'],
  tokenProvider: () => null,
  characterIdProvider: () => null,
};
let stop = (): void => {};
beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', answers);
  for (const level of ['debug', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
  // Has to come while the clock is still fake, for it clears a timer that the fake clock handed
  // out.
  stop();
  vi.useRealTimers();
  vi.clearAllMocks();
});

it('reports within the minute, sends long lists once, and says good-bye once', async () => {
  stop = startPerfReporter(options);
  answers.mockResolvedValueOnce(new Response('busy', { status: 500 }));
  // Twenty seconds stretched by the largest jitter, 1.2, make 24, and sixty make 72. Stepping by
  // these upper bounds makes sure of three sends whatever the session id; with short delays a
  // fourth fits in, hence the `slice` below.
  await vi.advanceTimersByTimeAsync(24_000);
  expect(window.__perfReporter?.state).toMatchObject({ failCount: 1, lastError: 'HTTP 500: busy' });
  await vi.advanceTimersByTimeAsync(72_000);
  await vi.advanceTimersByTimeAsync(72_000);
  // The 500 commits no key, so the second report carries the lists again. That one arrives, and
  // the third leaves them out.
  const lists = bodies().map(({ rawSummary }) => rawSummary.rendererPrewarmSummary.prewarmListsUnchanged ?? false);
  expect(lists.slice(0, 3)).toEqual([false, false, true]);
  expect(perf.drainWorstWindow).toHaveBeenCalledTimes(lists.length - 1);

  // Both events fall within the two seconds of rest. `fetch` is reached before the first await, so
  // its call can be counted at once.
  const before = answers.mock.calls.length;
  dispatchEvent(new Event('pagehide'));
  dispatchEvent(new Event('pagehide'));
  expect(answers.mock.calls.length).toBe(before + 1);
  expect((answers.mock.calls.at(-1) as unknown as [string, RequestInit])[1].keepalive).toBe(true);
});

it('waits until there is something to report', async () => {
  // Nine seconds are fewer than the fifteen wanted. The retry has no jitter, so exactly 15 seconds
  // more are enough.
  perf.report.mockReturnValueOnce(snapshotOf(20, { seconds: 9 }));
  stop = startPerfReporter(options);
  await vi.advanceTimersByTimeAsync(24_000);
  const state = window.__perfReporter?.state;
  expect([answers.mock.calls.length, state?.lastSkipReason]).toEqual([0, 'not-ready']);
  await vi.advanceTimersByTimeAsync(15_000);
  expect(answers).toHaveBeenCalledTimes(1);
});

it('leaves a developer’s trace behind where it would be too much', async () => {
  // Some 100 KB fit the 250 000 bytes of a timed report but not the 60 000 of a leaving page.
  const devTrace = { spans: ['x'.repeat(100_000)] } as unknown as DevTraceRecord;
  perf.report.mockImplementation(() => ({ ...snapshotOf(20, { seconds: 40, devTrace }) }));
  stop = startPerfReporter(options);
  await vi.advanceTimersByTimeAsync(24_000);
  dispatchEvent(new Event('pagehide'));
  expect(bodies().map(({ rawSummary }) => 'devTrace' in rawSummary)).toEqual([true, false]);
  expect((answers.mock.calls.at(-1) as unknown as [string, RequestInit])[1].keepalive).toBe(true);
});

it('says nothing when the address forbids it', async () => {
  history.replaceState(null, '', '?perf_report=0');
  stop = startPerfReporter(options);
  await vi.advanceTimersByTimeAsync(600_000);
  dispatchEvent(new Event('pagehide'));
  expect(answers).not.toHaveBeenCalled();
  // The tests share one address, so the switch must not linger.
  history.replaceState(null, '', '?');
});
