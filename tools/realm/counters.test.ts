import { it } from 'vitest';
import { dealThroughKills } from './testKills';

it('killed at any moment, a realm has kept all that it has shown, once', async () => {
  await dealThroughKills(1, 3);
});
