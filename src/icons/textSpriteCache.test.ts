/*
 * Checks the sprite cache without a real canvas, by counting paints apart from copies. The stubbed
 * document hands out canvases that share one fake context, whose fillText logs each text painted
 * into a sprite, while the separate pen records each copy through drawImage. Both records are
 * emptied before every test. One test covers reuse and eviction order, the other a cache with no
 * byte budget at a fractional pixel ratio.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { TextSpriteCache } from './textSpriteCache';

const style = { font: '12px serif', fill: '#fff', stroke: '#000' };
let painted: string[];
const drawImage = vi.fn();
/**
 * The cache calls nothing but drawImage on the target pen, so one mock is enough behind the cast.
 */
const pen = { drawImage } as unknown as CanvasRenderingContext2D;

beforeEach(() => {
  painted = [];
  drawImage.mockClear();
  // The metrics give a width and no bounding boxes, so renderTextSprite falls back to its floors:
  // half the advance to either side and the font size above the baseline.
  const context = {
    measureText: () => ({ width: 20 }),
    scale() {},
    strokeText() {},
    // A sprite calls fillText once when it is rendered, so the length of this log is the number of
    // renders.
    fillText: (text: string) => painted.push(text),
  };
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => context }) });
});

it('paints a text once, and between repaints forgets the longest unused', () => {
  const cache = new TextSpriteCache(2);
  // The second a is a hit and moves behind b, leaving the order b, a, c from oldest to newest. No
  // byte limit is set, so the third sprite stays although the limit is 2.
  for (const text of 'abac') cache.draw(pen, text, 0, 0, style);
  expect(cache.size).toBe(3);
  // One entry is over the limit, so b goes, being the longest unused; a and c remain.
  cache.beginRedraw();
  for (const text of 'acb') cache.draw(pen, text, 0, 0, style);
  // The first three letters are the first round's paints and the last is b painted again; a and c
  // came from the cache in the second round.
  expect(painted.join('')).toBe('abcb');
});

it('still shows what it has no room for, on whole device pixels', () => {
  // With a byte limit of 0, a new sprite is evicted as soon as it is stored, yet draw still
  // receives it and copies it.
  const cache = new TextSpriteCache(8, 0);
  cache.setPixelRatio(1.5);
  cache.draw(pen, 'a', 10.2, 0, style);
  expect([cache.size, cache.bytes]).toEqual([0, 0]);
  // The anchor lies 14 pixels into the sprite (half of 20 plus a pad of 4), so (10.2 - 14) * 1.5 =
  // -5.7 rounds to -6 device pixels, which is -4 in CSS pixels. Multiplying by 1.5 again must give
  // a whole number, give or take floating-point error.
  const left = drawImage.mock.calls[0][1] * 1.5;
  expect(left).toBeCloseTo(Math.round(left));
});
