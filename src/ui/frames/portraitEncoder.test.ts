// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { PortraitEncoder } from './portraitEncoder';

test('replies find their requests; a worker that falls silent is ended and all who wait are answered', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('OffscreenCanvas', class {});
  const worker = { postMessage: vi.fn(), terminate: vi.fn() } as unknown as Worker;
  const encoder = new PortraitEncoder(() => worker);
  const urls = [1, 2, 3].map(() => encoder.encode({} as ImageBitmap, 64));
  worker.onmessage?.({ data: { requestId: 2, url: 'data:second' } } as MessageEvent);
  vi.advanceTimersByTime(10_000);
  expect(await Promise.all(urls)).toEqual([null, 'data:second', null]);
  expect(worker.terminate).toHaveBeenCalledOnce();
});

test('after a picture that the worker could not pack, others come as pixels, until the graphics change', async () => {
  vi.stubGlobal('OffscreenCanvas', class {});
  const workers = [1, 2].map(() => ({ postMessage: vi.fn(), terminate: vi.fn() }) as unknown as Worker);
  const made = workers.values();
  const encoder = new PortraitEncoder(() => made.next().value as Worker);
  const urls = [1, 2].map(() => encoder.encode({} as ImageBitmap, 64));
  workers[0].onmessage?.({ data: { requestId: 1, error: 'no 2D context' } } as MessageEvent);
  expect([await urls[0], encoder.takesBitmaps]).toEqual([null, false]);
  workers[0].onmessage?.({ data: { requestId: 2, url: 'data:second' } } as MessageEvent);
  expect(await urls[1]).toBe('data:second');

  encoder.reset();
  const next = encoder.encode({} as ImageBitmap, 64);
  workers[0].onerror?.({} as ErrorEvent);
  workers[1].onmessage?.({ data: { requestId: 3, url: 'data:third' } } as MessageEvent);
  expect([await next, encoder.takesBitmaps]).toEqual(['data:third', true]);
});
