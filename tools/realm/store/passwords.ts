// A hash takes the time of several ticks, so it is worked out on another thread, and never by more than two at once.
import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { Turns } from '../turns';

interface Cost {
  N: number;
  r: number;
  p: number;
}

const COST: Cost = { N: 2 ** 15, r: 8, p: 3 };
const SALT_BYTES = 16;
const KEY_BYTES = 32;

const turns = new Turns(2);

/** Who waits for it: a call has all of this. */
export interface Asker {
  address: string;
  store: { addresses: { isHome(address: string): boolean } };
}

function derive(password: string, salt: Buffer, cost: Cost, { address, store }: Asker): Promise<Buffer> {
  const options = { ...cost, maxmem: 256 * cost.N * cost.r };
  const work = () =>
    new Promise<Buffer>((resolve, reject) =>
      scrypt(password.normalize('NFC'), salt, KEY_BYTES, options, (error, key) =>
        error ? reject(error) : resolve(key),
      ),
    );
  // Whose account he names makes no difference: how long he waits would tell whether there is one.
  return turns.take(address, work, store.addresses.isHome(address));
}

/** The cost goes with the hash, so that it can be raised without locking anybody out. */
export async function hashPassword(password: string, asker: Asker): Promise<string> {
  const salt = randomBytes(SALT_BYTES);
  const key = await derive(password, salt, COST, asker);
  return ['scrypt', COST.N, COST.r, COST.p, salt.toString('base64'), key.toString('base64')].join('$');
}

/** Every password has its own, which is no secret. */
export const saltOf = (hash: string | null | undefined): string => hash?.split('$')[4] ?? '';

/** Without a hash it takes as long, so that the time doesn't tell whether an account exists. */
export async function passwordMatches(
  password: string,
  hash: string | null | undefined,
  asker: Asker,
): Promise<boolean> {
  if (!hash) {
    await hashPassword(password, asker);
    return false;
  }
  const [, N, r, p, salt, key] = hash.split('$');
  const derived = await derive(
    password,
    Buffer.from(salt, 'base64'),
    { N: Number(N), r: Number(r), p: Number(p) },
    asker,
  );
  return timingSafeEqual(derived, Buffer.from(key, 'base64'));
}
