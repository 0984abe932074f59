// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import {
  defaultPerfOverlayConfig,
  normalizePerfOverlayConfig,
  PerfOverlayConfigStore,
  perfOverlayPanelPosition,
} from './config';
import { PerfFrameSampler } from './frameSampler';
import { perfOverlayMetricPreset, perfOverlayMetrics } from './metrics';
import { applyPerfOrnaments } from './ornaments';
import { ActionCount } from './perfOverlay';
import { watchReducedMotion } from './reducedMotion';
import { perfOverlayRows } from './rows';
import { createPerfSampleCollector } from './sample';

// The config store keeps its settings in localStorage, where a second store finds them, so one
// test's patch would otherwise reach the next.
beforeEach(() => localStorage.clear());

it('rates the slowest frames once there are enough', () => {
  const sampler = new PerfFrameSampler(100, 250);
  // Nineteen frames are still too few for a low to be given, hence the null.
  for (let i = 0; i < 19; i++) sampler.step(0.01, i);
  expect(sampler.lowFps(1)).toBeNull();
  // Of the 129 frames stepped, the sampler keeps the last 100, which are `i` from 10 to 109. The
  // slow ones among them are 20, 40, 60, 80 and 100, which makes five hitches; the one at 0 has
  // dropped out. The slowest one percent is a single frame of 0.1 s, or 10 fps.
  for (let i = 0; i < 110; i++) sampler.step(i % 20 === 0 ? 0.1 : 0.01, i);
  expect(Math.round(sampler.lowFps(1) ?? 0)).toBe(10);
  expect(sampler.hitches()).toBe(5);
  expect(sampler.orderedSamples()).toHaveLength(100);
  // A repaint falls due at 250, and 260 comes only ten milliseconds after it.
  expect([sampler.step(0, 249), sampler.step(0, 250), sampler.step(0, 260)]).toEqual([false, true, false]);
});

it('makes sense of whatever was stored', () => {
  const defaults = defaultPerfOverlayConfig();
  // The last entry is an object whose fields are each of a wrong kind, down to a colour of three
  // digits and a number for a switch.
  for (const rubbish of [null, 'x', [], { opacity: {}, metrics: 'all', textColor: '#fff', enabled: 1 }])
    expect(normalizePerfOverlayConfig(rubbish)).toEqual(defaults);
  // A number out of range is pulled to the nearest bound and a numeric string is read as a number
  // first, so '0.5' ends at 0.85. Null counts as 0, and an unknown metric is dropped.
  const stored = {
    opacity: 2,
    fontScale: '0.5',
    textColor: '#FFAA00',
    posX: null,
    metrics: { fps: false, gone: true },
  };
  expect(normalizePerfOverlayConfig(stored)).toEqual({
    ...defaults,
    opacity: 1,
    fontScale: 0.85,
    textColor: '#ffaa00',
    posX: 0,
    metrics: { ...defaults.metrics, fps: false },
  });
  const store = new PerfOverlayConfigStore();
  store.patch({ enabled: true, posX: 1 });
  store.setMetric('gpu', true);
  expect(new PerfOverlayConfigStore().get()).toMatchObject({
    enabled: true,
    posX: 1,
    metrics: { gpu: true, fps: true },
  });
});

it('stands within the screen', () => {
  const at = (x: number, y: number, width: number) =>
    perfOverlayPanelPosition(x, y, { width: 800, height: 600 }, { width, height: 100 });
  // The margin is 8, so the far corner is 800 - 200 - 8 = 592 and 600 - 100 - 8 = 492. A panel
  // wider than the screen keeps to the left margin, and NaN counts as the start.
  expect([at(0, 0, 200), at(1, 1, 200), at(1, Number.NaN, 900)]).toEqual([
    { left: 8, top: 8 },
    { left: 592, top: 492 },
    { left: 8, top: 8 },
  ]);
});

it('shows every reading, and the badges of a lost line', () => {
  const meter = new PerfFrameSampler(100, 250);
  // A metric without a value gets no row, so there must be frames enough here for the lows as
  // well.
  for (let i = 0; i < 40; i++) meter.step(0.05, i);
  const renderer = {
    calls: 1,
    triangles: 2,
    geometries: 3,
    textures: 4,
    programs: 5,
    effectiveRenderScale: 1,
    glRenderer: 'Card',
  };
  // A session that exists but isn't connected is what brings the badge; null would mean playing
  // offline, without one.
  const session = { connected: false, snapshotIntervalMs: 50, serverTickHz: 20 };
  const collect = createPerfSampleCollector({
    meter,
    getRenderer: () => renderer,
    getOnline: () => session,
    getEchoMs: () => 200,
    getJitterMs: () => 3,
    getPredLeadMs: () => 80,
    getEntityCount: () => 7,
    getApm: () => 30,
    readMemory: () => ({ usedMB: 90, limitMB: 100 }),
    readConnectionType: () => 'wifi',
  });
  const config = { ...defaultPerfOverlayConfig(), metrics: perfOverlayMetricPreset('everything') };
  const { rows, badges, graph } = perfOverlayRows(collect(), config);
  expect(rows.map(({ key }) => key)).toEqual(perfOverlayMetrics.map(({ key }) => key));
  expect(rows.find(({ key }) => key === 'memory')?.severity).toBe('bad');
  expect(badges).toEqual(['offline']);
  expect(graph?.samples).toHaveLength(40);
  const plain = perfOverlayRows(collect(), { ...config, thresholds: false, graph: false });
  expect([plain.graph, new Set(plain.rows.map(({ severity }) => severity))]).toEqual([null, new Set(['neutral'])]);
});

it('counts the buttons of a pad among the actions of a minute, from when it began to count', () => {
  // The 40 presses made before the count began must stay out of it.
  let presses = 40;
  const actions = new ActionCount(() => presses);
  presses += 3;
  // Asking twice shows that a reading doesn't add the same three presses again.
  expect([actions.perMinute(), actions.perMinute()]).toEqual([3, 3]);
});

it('paints the same frame each time, in colours that an image can show', () => {
  const drawn = () => {
    const element = document.createElement('div');
    document.body.append(element);
    applyPerfOrnaments(element);
    return element.style.cssText;
  };
  expect(drawn()).toBe(drawn());
  expect(drawn()).toContain('--perf-ornament-gilt');
});

it('tells of a new wish for less motion once a frame, to the latest listener', () => {
  // Frames are held here and run by hand, so all three events arrive while one frame is pending.
  const frames: FrameRequestCallback[] = [];
  const media = new EventTarget();
  const view = {
    matchMedia: () => media,
    requestAnimationFrame: (run: FrameRequestCallback) => frames.push(run),
    cancelAnimationFrame() {},
  } as unknown as Window;
  const [first, second] = [vi.fn(), vi.fn()];
  watchReducedMotion(view, first);
  const watch = watchReducedMotion(view, second);
  for (let i = 0; i < 3; i++) media.dispatchEvent(new Event('change'));
  for (const run of frames) run(0);
  watch.dispose();
  // After the disposal this event must ask for no further frame, which the count of one confirms.
  media.dispatchEvent(new Event('change'));
  expect([frames.length, first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0, 1]);
});
