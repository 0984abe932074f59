import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { crowdsOf, Held, householdOf } from './households';
import { Allowance, Throttle } from './routes/throttle';

/** Five households of one /48, and a stranger. */
const network = Array.from({ length: 5 }, (_, n) => `2001:db8:7:${n}00::1`);
const stranger = '2001:db8:8::1';

it('knows a household by the beginning of a long address', () => {
  const [one, other] = ['2001:db8:0:7::1', '2001:db8:0:ff:ffff:1:2:3'].map(householdOf);
  expect(one).toBe(other);
  const households = ['2001:db8::7:0:0:1', '2001:db8:0:100::1', '::1', '192.0.2.1', '192.0.2.2'].map(householdOf);
  expect(new Set(households).size).toBe(5);
});

it('gives a network four times what it gives a household', () => {
  let now = 0;
  const throttle = new Throttle(2, 1000, () => now);
  const allowance = new Allowance(2, 2, () => now);
  const held = new Held();
  const ways = {
    throttle: (address: string) => throttle.take(crowdsOf(address)) === 0,
    allowance: (address: string) => allowance.take(crowdsOf(address)),
    held: (address: string) => {
      const isFree = held.by(crowdsOf(address)) < 2;
      if (isFree) held.change(crowdsOf(address), 1);
      return isFree;
    },
  };
  for (const [name, take] of Object.entries(ways)) {
    const admitted = [...network, stranger].map((address) => [1, 2, 3].filter(() => take(address)).length);
    expect(admitted, name).toEqual([...Array(4).fill(2), 0, 2]);
  }
  expect(held.holders).toBe(5);
  now += 1000;
  expect([ways.throttle(network[4]), ways.allowance(network[4])]).toEqual([true, true]);
});

it('takes this machine for many households, since a proxy may stand on it, but not where a password is guessed', () => {
  const throttle = new Throttle(2, 1000, () => 0);
  const admitted = (address: string, about?: string) =>
    Array.from({ length: 99 }, () => throttle.take(crowdsOf(address, about))).filter((waitMs) => waitMs === 0).length;
  expect([admitted('127.0.0.1'), admitted('::1'), admitted('127.0.0.1', 'ann')]).toEqual([50, 50, 2]);
});

it('is asked for a household’s name only by what knows it again', () => {
  const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.ts'),
  );
  const asking = files.filter((file) => readFileSync(`${import.meta.dirname}/${file}`, 'utf8').includes('householdOf'));
  expect(asking.filter((file) => !/^(store.|households)/.test(file))).toEqual([]);
});
