import { describe, expect, it, vi } from 'vitest';
import { setShellHidden } from '../../game/settings/pageHidden';
import { FarDistanceRamp, type RampFrame } from './farDistanceRamp';
import { GpuPrepBudget } from './gpuPrepBudget';
import { GPU_PRIORITY } from './gpuPriority';
import { GpuWorkQueue, yieldToMain } from './gpuWorkQueue';
import { cooperativeIdleWait, createSpeculativeIdleRunner, type IdleScheduler, runInIdleBatches } from './idle';

const request = { kind: 'upload', cls: 'visible', priority: GPU_PRIORITY.LIVE_VIEW, cover: false, deferredFrames: 0 };

describe('the budget for preparing', () => {
  it('leaves a slice of every frame, and one large visible thing always gets through', () => {
    const budget = new GpuPrepBudget({ targetFrameMs: 16.7, minSliceMs: 1, overrunSliceShare: 0.1 });
    budget.noteFrame(40);
    expect(budget.headroomMs()).toBeCloseTo(4);
    budget.record('upload:sky', 9);
    expect(budget.admit(request)).toMatchObject({ admit: true, reason: 'progress', predictedMs: 9 });
    expect(budget.admit(request)).toMatchObject({ admit: false, reason: 'no-headroom', headroomMs: 4 });
    budget.spend(4);
    budget.noteFrame(40);
    budget.spend(4);
    expect(budget.admit(request).admit).toBe(false);
    expect(budget.admit({ ...request, deferredFrames: 30 }).reason).toBe('starvation');
  });

  it('tries one unknown kind a frame, and keeps what is only pretty for calm times', () => {
    const budget = new GpuPrepBudget();
    const reasons = ['a', 'b'].map((kind) => budget.admit({ ...request, kind }).reason);
    expect(reasons).toEqual(['first-sample', 'unknown-cap']);
    budget.record('glow', 0.1);
    budget.notePressure(true);
    const cosmetic = { ...request, kind: 'glow', cls: 'cosmetic' };
    expect(budget.admit(cosmetic).reason).toBe('pressure');
    expect(budget.admit({ ...cosmetic, deferredFrames: 240 }).reason).toBe('starvation');
    const behindCurtain = { ...cosmetic, cover: true };
    expect(budget.admit(behindCurtain).reason).toBe('cover');
    expect(budget.admit({ ...behindCurtain, priority: GPU_PRIORITY.BACKGROUND }).reason).toBe('cover-not-arrival');
  });
});

it('the queue asks the budget, learns what each kind costs, and waits for the next frame when there is no room', async () => {
  const budget = new GpuPrepBudget({ targetFrameMs: 10, frameEmaAlpha: 1 });
  budget.noteFrame(10);
  budget.record('link', 5);
  budget.spend(5);
  const queue = Object.assign(new GpuWorkQueue(budget), { covered: false });
  const order: string[] = [];
  const late = queue.run(() => order.push('late'), GPU_PRIORITY.BACKGROUND, 'link:tree');
  const now = queue.run(() => order.push('now'), GPU_PRIORITY.ACTIONABLE_VIEW, 'link:me');
  await now;
  order.push('next frame');
  budget.noteFrame(1);
  queue.noteFrame(16);
  await late;
  expect(order).toEqual(['now', 'next frame', 'late']);
  expect(queue.stats()).toMatchObject({ units: 2, pending: 0, longestWaits: [{ label: 'link:tree' }, {}] });
  expect(budget.snapshot().kinds[0].samples).toBe(3);
});

it('lets all through while nobody can see the page', async () => {
  const budget = new GpuPrepBudget();
  budget.notePressure(true);
  budget.record('link', 50);
  const queue = Object.assign(new GpuWorkQueue(budget), { covered: false });
  const done = vi.fn();
  const refused = queue.run(done, GPU_PRIORITY.BACKGROUND, 'link:tree');
  await yieldToMain();
  await yieldToMain();
  expect(done).not.toHaveBeenCalled();
  setShellHidden(true);
  await queue.run(done, GPU_PRIORITY.BACKGROUND, 'link:house').finally(() => setShellHidden(false));
  await refused;
  expect(done).toHaveBeenCalledTimes(2);
});

describe('idle time', () => {
  const neverIdle: IdleScheduler = (callback) =>
    void Promise.resolve().then(() => callback({ didTimeout: true, timeRemaining: () => 0 }));

  it('is forced on a page that never has any, after two timeouts have been let pass', async () => {
    const scheduler = vi.fn(neverIdle);
    const outcome = await cooperativeIdleWait(50, { scheduler, maxTimeoutDeferrals: 2 });
    expect(outcome).toMatchObject({ forcedProgress: true, source: 'idle-timeout' });
    expect(scheduler).toHaveBeenCalledTimes(3);
    const done: number[] = [];
    await runInIdleBatches([1, 2, 3], (item) => done.push(item), { scheduler: neverIdle, batchSize: 2 });
    expect(done).toEqual([1, 2, 3]);
  });

  it('work in advance can be paused until somebody needs all of it', async () => {
    const run = vi.fn(async () => {});
    const units = ['a', 'b', 'c', 'd', 'e'].map((id) => ({ id, run: id === 'd' ? () => Promise.reject(id) : run }));
    const runner = createSpeculativeIdleRunner(units, { idle: async () => {} });
    runner.startPreview();
    while (runner.snapshot().completed < 2) await null;
    runner.pausePreview();
    await runner.whenPausedOrComplete();
    expect(runner.snapshot()).toMatchObject({ completed: 2, active: false });
    await runner.commit();
    expect(runner.snapshot()).toMatchObject({ completed: 5, failed: ['d'] });
  });
});

it('the land is shown to its full reach step by step, and only while frames are calm and nothing is owed', () => {
  let now = 0;
  const ramp = new FarDistanceRamp(440, () => now);
  const calm: RampFrame = {
    enabled: true,
    targetFar: 440,
    compileReady: true,
    terrainReadyFar: Infinity,
    frameMs: 16,
    externallyPaced: false,
  };
  const after = (frames: number, more: Partial<RampFrame> = {}) => {
    let far = 0;
    for (let i = 0; i < frames; i++) far = ramp.advanceFromFrame({ ...calm, ...more });
    return [far, ramp.holdReason];
  };
  expect(after(1)).toEqual([440, 'inactive']);
  expect(ramp.arm(440, true)).toBe(240);
  expect(after(7)).toEqual([240, 'stabilizing']);
  expect(after(1, { frameMs: 21 })).toEqual([240, 'frame']);
  expect(after(8, { frameMs: 33, externallyPaced: true })).toEqual([340, 'advanced']);
  expect(after(20, { compileReady: false })).toEqual([340, 'compile-debt']);
  expect(after(20, { terrainReadyFar: 400 })).toEqual([340, 'terrain']);
  expect(after(8)).toEqual([440, 'advanced']);
  expect(ramp.snapshot()).toMatchObject({ active: false, transitions: [{ to: 340 }, { to: 440 }] });
  // A slow machine is shown it all, only later.
  ramp.arm(440, true);
  now = 4001;
  expect([after(1, { frameMs: 25 }), after(9, { frameMs: 25 })]).toEqual([
    [340, 'advanced'],
    [340, 'frame'],
  ]);
  now = 8002;
  expect(after(1, { terrainReadyFar: 0 })).toEqual([440, 'advanced']);
});
