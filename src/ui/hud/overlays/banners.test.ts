import { expect, test } from 'vitest';
import { type BannerClass, BannerQueue } from './banners';

function shownAfter(arrivals: [BannerClass, string][]): string[] {
  const queue = new BannerQueue<string>();
  const shown = arrivals.filter(([kind, text]) => queue.enqueue(kind, text) === 'show').map(([, text]) => text);
  for (let next = queue.advance(); next; next = queue.advance()) shown.push(next);
  return shown;
}

test('an ambient banner replaces its like, but waits behind every celebration, and only the newest does', () => {
  expect(
    shownAfter([
      ['ambient', 'a'],
      ['ambient', 'b'],
    ]),
  ).toEqual(['a', 'b']);
  expect(
    shownAfter([
      ['deed', 'x'],
      ['ambient', 'a'],
      ['ambient', 'b'],
      ['deed', 'y'],
    ]),
  ).toEqual(['x', 'y', 'b']);
});

test('a level goes before waiting deeds, and a seventh waiting celebration is dropped', () => {
  expect(
    shownAfter([
      ['deed', 'x'],
      ['deed', 'y'],
      ['levelup', '4'],
    ]),
  ).toEqual(['x', '4', 'y']);
  expect(shownAfter([...'abcdefgh'].map((text) => ['deed', text]))).toEqual([...'abcdefg']);
});
