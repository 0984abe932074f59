import {
  Camera,
  Group,
  Mesh,
  MeshStandardMaterial,
  type Object3D,
  PlaneGeometry,
  Scene,
  type WebGLRenderer,
} from 'three';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { AttachCancelledError, attachGated } from '../compiling';
import { CompileQueue, waitForProgramsReady } from './compileQueue';
import { buildCompileUnits, createSharedDedupe, prewarmUnitLifecycle, submitPrewarmUnit } from './compileUnits';
import { linkAside } from './linkAside';
import { AdaptiveLinkWindow, LaneLimiter, LinkRateController, readLinkPacingKnobs, TokenBucket } from './linkPacing';
import { programKeysUnder } from './programKeys';
import { ResourceScope } from './resourceScope';
import { createWatchedRevealGate } from './revealGate';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('links under way', () => {
  it('widen their window while they settle fast, and halve it when they are slow; without progress they end', () => {
    let now = 0;
    const window = new AdaptiveLinkWindow(() => now, { minWindowLinks: 1, initialWindowLinks: 5, increaseLinks: 2 });
    const unit = (id: string, links: number, ms: number) => {
      window.submit(id);
      window.syncEnd(id, links);
      now += ms;
      window.settle(id);
      return window.windowLinks;
    };
    expect([unit('a', 4, 10), unit('b', 0, 10), unit('c', 8, 900)]).toEqual([7, 7, 3]);
    window.submit('never');
    now += 8000;
    expect([window.slot(), window.state]).toEqual([false, 'stalled']);
    window.settle('never');
    expect([window.slot(), window.windowLinks]).toEqual([false, 3]);
  });

  it.each([
    ['linkrate=5', { mode: 'adaptive', source: 'default' }],
    ['perf&linkrate=5', { mode: 'limited', source: 'query', linksPerSecond: 5, burst: 8 }],
    ['perf&linkrate=0', { mode: 'unlimited', source: 'query' }],
    ['perf&linkrate=5&linkmode=adaptive', { mode: 'adaptive', source: 'query' }],
  ])('are paced as the address says: %s', (search, knobs) => {
    expect(readLinkPacingKnobs(search)).toMatchObject(knobs);
  });

  it('of many at once delay those after them, and a lane that brings nothing new ends', () => {
    const bucket = new TokenBucket(5, 8, () => 0);
    bucket.charge(20);
    expect([bucket.tokens(), bucket.waitMs()]).toEqual([-12, 2600]);
    const lane = new LaneLimiter({ zeroDeltaStreakLimit: 3 });
    lane.submit(0);
    for (let i = 0; i < 3; i++) lane.settle(i, 0);
    expect(lane.shouldStop(4)).toMatchObject({ stop: true, reason: 'no-useful-link' });
  });
});

it('cuts the scene into units without asking for a program twice, and notes what became of each', async () => {
  const thing = (options = {}) => new Mesh(new PlaneGeometry(), new MeshStandardMaterial(options));
  const roots = [thing(), thing(), thing({ transparent: true }), new Group()];
  const compile = vi.fn(async (root: Object3D) => {
    if (root === roots[2]) throw new Error('no link');
  });
  const sharedDedupe = createSharedDedupe();
  const build = () =>
    buildCompileUnits([{ id: 'scene', roots }], compile, { sharedDedupe, dedupeKeys: programKeysUnder, batchSize: 2 });
  const units = build();
  expect(units.map((unit) => unit.roots)).toEqual([[roots[0], roots[2]], [roots[3]]]);
  expect(build()).toEqual([]);

  const lifecycle = prewarmUnitLifecycle(() => 0);
  const pacing = new LinkRateController('');
  const onError = vi.fn();
  const deps = { lifecycle, pacing, programCount: () => 1, onError };
  await submitPrewarmUnit(units[0], 'programs.compile', deps).done;
  lifecycle.recordFor(units[1], 'programs.compile');
  lifecycle.markReveal();
  expect(lifecycle.records.map(({ statusAtReveal }) => statusAtReveal)).toEqual(['failed', 'deferred']);
  expect(onError).toHaveBeenCalledOnce();
});

it('a compile that never ends is only told so, and holds up nobody', async () => {
  vi.useFakeTimers();
  const tokens: { fired: boolean }[] = [];
  const program = { isReady: () => false };
  const records = { get: () => ({ programs: new Map([['p', program]]) }) };
  const outcome = new CompileQueue().runPieces(
    [
      {
        id: 'never',
        run(token) {
          tokens.push(token);
          return waitForProgramsReady(records, [new MeshStandardMaterial()], token);
        },
      },
      { id: 'fails', run: () => Promise.reject(new Error('no link')) },
    ],
    50,
  );
  await vi.advanceTimersByTimeAsync(200);
  expect(await outcome).toEqual({ failed: true, timedOut: true });
  expect(tokens[0].fired).toBe(true);
  expect(vi.getTimerCount()).toBe(0);
});

describe('a new thing', () => {
  it('is hidden while it compiles, shown when that fails or never ends, and left alone when it was cancelled', async () => {
    vi.useFakeTimers();
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const scene = new Group();
    const [plain, failing, endless, cancelled] = [new Group(), new Group(), new Group(), new Group()];
    await attachGated(scene, plain);
    await attachGated(scene, failing, () => Promise.reject(new Error('no link')));
    expect([plain.visible, failing.visible, warn.mock.calls.length]).toEqual([true, true, 0]);

    const scope = new ResourceScope();
    void attachGated(scene, endless, () => new Promise(() => {}));
    let finish = () => {};
    const gone = attachGated(
      scene,
      cancelled,
      () => new Promise<void>((resolve) => (finish = resolve)),
      () => scope.isRetired,
    );
    expect(endless.visible).toBe(false);
    const late = { dispose: vi.fn() };
    scope.dispose();
    scope.add(late);
    finish();
    await expect(gone).rejects.toThrow(AttachCancelledError);
    vi.advanceTimersByTime(20_000);
    expect([endless.visible, cancelled.visible, warn.mock.calls.length]).toEqual([true, false, 1]);
    expect(late.dispose).toHaveBeenCalledOnce();
  });

  it('of a family waits for the first picture, then until all of it is ready, or for ten seconds', async () => {
    vi.useFakeTimers();
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const roots = [new Group(), new Group()];
    const compile = vi.fn((root: Object3D) => (root === roots[0] ? Promise.resolve() : new Promise(() => {})));
    let paint = () => {};
    const painted = new Promise<void>((resolve) => (paint = resolve));
    const gate = createWatchedRevealGate({ compile, startAfterInitialPaint: () => painted }, (key) =>
      key === 'empty' ? [] : roots,
    );
    expect([gate.allow('town', false), gate.allow('town', true), gate.heldImminentKeys()]).toEqual([false, false, 1]);
    await vi.advanceTimersByTimeAsync(10);
    expect(compile).not.toHaveBeenCalled();
    paint();
    await vi.advanceTimersByTimeAsync(10);
    expect(roots.map((root) => gate.rootReady('town', root))).toEqual([true, false]);
    expect(compile).toHaveBeenCalledTimes(2);
    await vi.advanceTimersByTimeAsync(10_000);
    expect([gate.allow('town', false), warn.mock.calls.length]).toEqual([true, 1]);
    gate.allow('empty', false);
    expect(gate.state('empty')).toBe('warm');
  });

  it('such as a portrait is drawn all the same, and only the first waits where links never complete', async () => {
    vi.useFakeTimers();
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const webgl = { compile: vi.fn(), compileAsync: vi.fn(() => new Promise(() => {})) } as unknown as WebGLRenderer;
    const link = () => linkAside(webgl, new Scene(), new Camera(), 'a portrait');
    const first = vi.fn();
    void link().then(first);
    await vi.advanceTimersByTimeAsync(1000);
    expect(first).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(10_000);
    await link();
    expect([first.mock.calls.length, warn.mock.calls.length]).toEqual([1, 1]);
  });
});
