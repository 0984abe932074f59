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

test('what can’t wait takes the place of a celebration, and the next one comes after it', () => {
  const queue = new BannerQueue<string>();
  for (const deed of ['x', 'y']) queue.enqueue('deed', deed);
  queue.hideLive();
  expect([queue.enqueue('ambient', '3'), queue.enqueue('ambient', '2'), queue.advance()]).toEqual([
    'show',
    'show',
    'y',
  ]);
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
