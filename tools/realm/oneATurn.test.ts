import { setImmediate } from 'node:timers/promises';
import { expect, it } from 'vitest';
import { oneATurn } from './oneATurn';

it('leaves a turn of the event loop between two calls', async () => {
  const seen: number[] = [];
  const see = oneATurn((call: number) => seen.push(call));
  for (const call of [1, 2, 3]) see(call);
  const lengths = [seen.length];
  for (let turn = 0; turn < 3; turn++) {
    await setImmediate();
    lengths.push(seen.length);
  }
  expect(lengths).toEqual([0, 1, 2, 3]);
  see(4);
  await setImmediate();
  expect(seen).toEqual([1, 2, 3, 4]);
});
