import { expect, it } from 'vitest';
import { drownVeil } from './drownVeil';

it('takes the red out of red cloth, and leaves stone as it is', () => {
  const stone = [0.5, 0.49, 0.48];
  const [r, g, b, ...rest] = drownVeil(new Float32Array([0.45, 0.05, 0.05, ...stone]));
  expect(b).toBeGreaterThan(g);
  expect(g).toBeGreaterThan(r);
  for (const [part, value] of rest.entries()) expect(value).toBeCloseTo(stone[part]);
});
