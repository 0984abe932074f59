import { BufferGeometry, PlaneGeometry } from 'three';
import { expect, it } from 'vitest';
import { runAtOnce } from '../../../game/content/shared/steps';
import { mergeAll } from './geometry';
import { thinLeaves } from './thinLeaves';

it('leaves every fourth leaf of a crown standing where it was, and larger', () => {
  const crown = mergeAll(Array.from({ length: 400 }, (_, n) => new PlaneGeometry(1, 1).translate(3 * n, 0, 0)));
  const thinned = runAtOnce(thinLeaves(crown ?? new BufferGeometry(), 4));
  const { position, uv } = thinned.attributes;
  expect(position.count / 4).toBeCloseTo(100, -1);
  expect([uv.count, thinned.index?.count]).toEqual([position.count, 1.5 * position.count]);
  for (let corner = 0; corner < position.count; corner += 4) {
    const xs = [0, 1, 2, 3].map((n) => position.getX(corner + n));
    const [left, right] = [Math.min(...xs), Math.max(...xs)];
    expect((left + right) / 2 / 3).toBeCloseTo(Math.round((left + right) / 2 / 3), 3);
    expect(right - left).toBeGreaterThan(1.5);
  }
});
