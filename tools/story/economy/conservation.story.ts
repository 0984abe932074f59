import { expect, it } from 'vitest';
import { haggle } from './haggle';

it('holds through a hundred thousand commands', () => {
  expect(haggle(2, 100_000).done.size).toBeGreaterThan(20);
});
