import { setImmediate } from 'node:timers/promises';
import { expect, it } from 'vitest';
import { Cores } from './cores';

it('runs side by side what the cores carry, and lets nobody wait for ever', async () => {
  const cores = new Cores(4);
  const log: string[] = [];
  const finish = new Map<string, () => void>();
  const begin = (name: string, wanted: number) =>
    cores.lend(wanted, () => {
      log.push(name);
      return new Promise<void>((resolve) => finish.set(name, resolve));
    });
  const end = async (name: string) => {
    finish.get(name)?.();
    await setImmediate();
  };
  begin('half', 2);
  begin('one', 1);
  begin('all of a larger machine', 8);
  begin('another one', 1);
  await setImmediate();
  expect(log).toEqual(['half', 'one']);
  await end('half');
  expect(log).toHaveLength(2);
  await end('one');
  expect(log).toEqual(['half', 'one', 'all of a larger machine']);
  await end('all of a larger machine');
  expect(log.at(-1)).toBe('another one');
});
