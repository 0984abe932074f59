import { expect, test } from 'vitest';
import { cellReach } from './spriteAtlas';

test('of a sprite only what its picture fills is drawn', () => {
  const pixels = new Uint8ClampedArray(4 * 8 * 8);
  expect(cellReach(pixels, 8)).toEqual([0.375, 0.375]);
  pixels[4 * (4 * 8 + 5)] = 255;
  expect(cellReach(pixels, 8)).toEqual([0.75, 0.5]);
  pixels[0] = 255;
  expect(cellReach(pixels, 8)).toEqual([1, 1]);
});
