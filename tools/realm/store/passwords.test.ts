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

it('lets each household have its turn before any has a second', async () => {
  const flood = Array.from({ length: 8 }, (_, n) => hashPassword(`flood ${n}`, '10.0.0.1'));
  await Promise.all([...flood, ...['10.0.0.2', '10.0.0.3'].map((address) => hashPassword(address, address))]);
  expect(hashed.slice(0, 5)).toEqual(['flood 0', 'flood 1', 'flood 2', '10.0.0.2', '10.0.0.3']);
  expect(hashed).toHaveLength(10);
});
