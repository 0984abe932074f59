import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { preloadPreviewAssets } from './definitions';
import { fetchModel } from './modelStore';

const arrived = new Set<string>();
vi.mock('./modelStore', async (original) => ({
  ...(await original<object>()),
  hasModel: (url: string) => arrived.has(url),
  fetchModel: vi.fn(),
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('the first figure is asked for three times, each time only for what is still missing', async () => {
  const fetch = vi.mocked(fetchModel);
  let stumbles = 1;
  fetch.mockImplementation(async (url) => {
    if (url.includes('animations') && stumbles-- > 0) throw new Error('lost');
    arrived.add(url);
    return {} as never;
  });
  const loaded = preloadPreviewAssets();
  await vi.runAllTimersAsync();
  await loaded;
  expect(fetch.mock.calls.length).toBe(arrived.size + 1);

  arrived.clear();
  fetch.mockReset().mockRejectedValue('no network');
  const failed = expect(preloadPreviewAssets()).rejects.toThrow(
    /^character preview assets failed to load \(\d\): no network/,
  );
  await vi.runAllTimersAsync();
  await failed;
});
