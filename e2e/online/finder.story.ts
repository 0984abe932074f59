import { expect, test } from 'vitest';
import { lookForGroup } from './finder';

test('by keyboard alone he queues, publishes a listing, confirms, and is the healer of five', async () => {
  expect(await lookForGroup()).toEqual({ roles: ['healer', 'tank', 'dps', 'dps', 'dps'], faults: [] });
});
