import { describe, expect, it, vi } from 'vitest';
import { graphicsProfile } from '../../game/settings/graphics';
import { RenderBudgetGovernor, type RenderBudgetSample, ShadowCadence } from './governor';
import { GPU_PRIORITY } from './gpuPriority';
import { GpuWorkQueue } from './gpuWorkQueue';
import { OpaqueDrawOrder } from './opaqueDrawOrder';
import { renderTargetSize } from './viewport';

const CALM = {
  dt: 0.016,
  frameMs: 16,
  totalMs: 4,
  submitMs: 2,
  calls: 200,
  triangles: 4e5,
  grassVisibleTufts: 4000,
  minRenderScale: 0.5,
  maxRenderScale: 1,
};

function governor(autoGovernor = true) {
  const made = new RenderBudgetGovernor({ ...graphicsProfile(), tier: 'medium', autoGovernor });
  const feed = (frames: number, sample: Partial<RenderBudgetSample> = {}) => {
    for (let i = 0; i < frames; i++) made.update({ ...CALM, ...sample });
    return made.state;
  };
  return { feed, start: { ...made.state.levels } };
}

describe('the governor', () => {
  it('lowers nothing for an idle machine held at 30 frames, nor when it is off', () => {
    const capped = governor();
    const state = capped.feed(90, { dt: 0.033, frameMs: 33.3 });
    expect(state).toMatchObject({ reason: 'frame-cap', levels: capped.start });
    capped.feed(1, { dt: 0.066, frameMs: 66.7 });
    expect(capped.feed(30, { dt: 0.033, frameMs: 33.3 }).levels, 'after a missed frame').toEqual(capped.start);
    const off = governor(false);
    expect(off.feed(90, { frameMs: 200, totalMs: 190 })).toMatchObject({
      mode: 'disabled',
      pressure: 0,
      levels: off.start,
    });
  });

  it('answers a stall at once, but other pressure only once a cooldown', () => {
    const stalled = governor();
    expect(stalled.feed(1, { submitMs: 45 }).reason).toBe('submit-stall');
    const { feed, start } = governor();
    feed(40);
    const { reason, levels } = structuredClone(feed(1, { calls: 800 }));
    expect([reason, levels.foliage < start.foliage, levels.grass]).toEqual(['draw', true, start.grass]);
    expect(feed(2, { calls: 800 }).levels).toEqual(levels);
  });

  it('stops at its floors and comes all the way back, grass first', () => {
    const { feed, start } = governor();
    const floors = { grass: 0.35, foliage: 0.35, vfx: 0.35, lighting: 0.35, resolution: 0.5 };
    expect(feed(600, { dt: 0.06, frameMs: 60, totalMs: 30 }).levels).toEqual(floors);
    for (let i = 0; i < 5000 && feed(1).mode !== 'recovering'; i++);
    expect(feed(0).levels).toEqual({ ...floors, grass: 0.43 });
    const { levels } = feed(40_000);
    expect(levels.resolution).toBe(1);
    expect(levels.foliage).toBeGreaterThanOrEqual(start.foliage);
  });

  it('draws shadows every other frame under lasting pressure', () => {
    const cadence = new ShadowCadence();
    const drawn = (frames: number, pressure: number) =>
      Array.from({ length: frames }, () => {
        cadence.update(0.5, pressure);
        return Number(cadence.renderThisFrame);
      }).join('');
    expect(drawn(7, 1)).toBe('1110101');
    expect(drawn(10, 0.5)).toBe('0101010111');
  });
});

it('draws solid things from front to back while a frame has few calls, and does not waver', () => {
  const orders: string[] = [];
  const order = new OpaqueDrawOrder({
    setOpaqueSort: (sort) => orders.push(sort ? 'front to back' : 'by material'),
  });
  const at = { x: 0, z: 0 };
  for (const calls of [400, 600, 900]) order.updateOpaqueDrawOrder(0.9, calls, at);
  expect(orders).toEqual(['front to back']);
  order.updateOpaqueDrawOrder(0.9, 900, at);
  expect(orders).toEqual(['front to back', 'by material']);
  order.updateOpaqueDrawOrder(0.1, 300, { x: 500, z: 0 });
  expect(orders).toHaveLength(3);
});

it('samples a render region half a pixel inside its edge', () => {
  const region = (scale: number) => renderTargetSize({ width: 1000, height: 500 }, 2, scale, 1, 0.3);
  expect(region(0.75)).toMatchObject({ targetWidth: 2000, renderWidth: 1500, renderHeight: 750, uvMaxX: 0.74975 });
  expect(region(1).uvMaxY).toBe(1);
  expect(region(0.3).renderScale).toBe(0.5);
});

it('runs GPU work by priority, lets a failure fail alone and refuses all after shutdown', async () => {
  const queue = Object.assign(new GpuWorkQueue(), { covered: false });
  const order: string[] = [];
  const failing = queue.run(() => Promise.reject(new Error('link failed')));
  const others = [queue.run(() => order.push('later')), queue.run(() => order.push('now'), GPU_PRIORITY.LIVE_VIEW)];
  await expect(failing).rejects.toThrow('link failed');
  await Promise.all(others);
  expect(order).toEqual(['now', 'later']);
  const dropped = expect(queue.run(() => order.push('never'))).rejects.toThrow('over');
  await queue.shutdown(new Error('over'));
  await dropped;
});

it('the report of GPU work says who has the turn, and who kept another waiting', async () => {
  const queue = Object.assign(new GpuWorkQueue(), { covered: false });
  let settle = () => {};
  const task = () => new Promise<void>((resolve) => (settle = resolve));
  const slow = queue.run(task, GPU_PRIORITY.LIVE_VIEW, 'link');
  await vi.waitFor(() => expect(queue.stats().active).toMatchObject({ label: 'link' }));
  const kept = queue.run(() => {}, GPU_PRIORITY.LIVE_VIEW, 'touch');
  setTimeout(settle, 5);
  await Promise.all([slow, kept]);
  expect(queue.stats().longestWaits).toContainEqual(expect.objectContaining({ label: 'touch', blockedBy: 'link' }));
});
