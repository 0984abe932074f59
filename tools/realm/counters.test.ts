import { expect, it } from 'vitest';
import { dealThroughKills } from './testKills';

it('killed at any moment, a realm has kept all that it has shown, once', { timeout: 180_000 }, async () => {
  const { sent, bought, hoarded } = await dealThroughKills(1, 3);
  expect([sent > 5, bought > 0, hoarded > 0]).toEqual([true, true, true]);
});
