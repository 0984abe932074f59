import { expect, it } from 'vitest';
import { dealThroughKills } from './testKills';

it('survives forty kills', async () => {
  expect((await dealThroughKills(2, 40)).sent).toBeGreaterThan(100);
});
