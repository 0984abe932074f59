import { setImmediate } from 'node:timers/promises';
import { expect, it } from 'vitest';
import { Cores } from './cores';

it('gives everybody cores of his own in the order of asking, and leaves none idle that somebody can use', async () => {
  const cores = new Cores([4, 5, 6, 7]);
  const busy = new Map<string, readonly number[]>();
  const finish = new Map<string, () => void>();
  const begin = (name: string, wanted: number) =>
    cores.lend(wanted, (lent) => {
      busy.set(name, lent);
      return new Promise<void>((resolve) => finish.set(name, resolve));
    });
  const end = async (name: string) => {
    finish.get(name)?.();
    busy.delete(name);
    await setImmediate();
  };
  begin('all of a larger machine', 8);
  begin('three', 3);
  begin('two', 2);
  begin('one', 1);
  await setImmediate();
  expect([...busy]).toEqual([['all of a larger machine', [4, 5, 6, 7]]]);
  await end('all of a larger machine');
  expect([...busy.keys()]).toEqual(['three', 'one']);
  expect([...busy.values()].flat().sort()).toEqual([4, 5, 6, 7]);
  await end('one');
  expect([...busy.keys()]).toEqual(['three']);
  await end('three');
  expect(busy.get('two')).toHaveLength(2);
});
