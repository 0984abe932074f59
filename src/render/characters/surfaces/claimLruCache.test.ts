import { expect, test } from 'vitest';
import { ClaimLruCache } from './claimLruCache';

function cacheOf(maxIdle: number, ...claimed: string[]) {
  const evicted: string[] = [];
  const cache = new ClaimLruCache<string>(maxIdle, (value) => evicted.push(value));
  for (const key of claimed) cache.claim(key, () => key);
  return { cache, evicted };
}

test('what was released longest ago goes first, and nothing that is claimed', () => {
  const { cache, evicted } = cacheOf(1.7, 'a', 'a', 'b', 'c');
  expect(['c', 'a', 'b', 'b', 'nobody'].map((key) => cache.release(key))).toEqual([true, true, true, false, false]);
  expect([evicted, cache.size, cache.idleSize]).toEqual([['c'], 2, 1]);
});

test('a reset takes the idle now and the claimed with their last claim, unless they are claimed anew', () => {
  const { cache, evicted } = cacheOf(9, 'idle', 'held', 'wanted');
  cache.release('idle');
  cache.reset();
  expect(evicted).toEqual(['idle']);
  cache.claim('wanted', () => 'made twice');
  for (const key of ['held', 'wanted', 'wanted']) cache.release(key);
  expect([evicted, cache.peek('wanted')]).toEqual([['idle', 'held'], 'wanted']);
});
