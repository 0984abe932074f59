import { expect, it, vi } from 'vitest';
import { hashPassword } from './passwords';

const hashed: string[] = [];
vi.mock('node:crypto', async (original) => ({
  ...(await original<object>()),
  scrypt: (
    password: string,
    _salt: Buffer,
    _length: number,
    _options: object,
    done: (error: null, key: Buffer) => void,
  ) => {
    hashed.push(password);
    setImmediate(done, null, Buffer.alloc(32));
  },
}));

const from = (address: string) => ({ address, store: { addresses: { isHome: () => address === 'home' } } });

it('lets each household have its turn before any has a second, and first who has signed in from there', async () => {
  const flood = Array.from({ length: 8 }, (_, n) => hashPassword(`flood ${n}`, from('10.0.0.1')));
  // All of one /48.
  const network = Array.from({ length: 5 }, (_, n) => `2001:db8:7:${n}00::1`);
  const others = ['10.0.0.2', ...network, '10.0.0.3', 'home'].map((address) => hashPassword(address, from(address)));
  await Promise.all([...flood, ...others]);
  const turns = ['flood 0', 'flood 1', 'home', 'flood 2', '10.0.0.2', ...network.slice(0, 4), '10.0.0.3', 'flood 3'];
  expect(hashed.slice(0, turns.length + 1)).toEqual([...turns, network[4]]);
  expect(hashed).toHaveLength(16);
});
