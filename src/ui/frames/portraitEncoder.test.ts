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
