// Who counts as one when something is bounded by where it comes from. A household has a single short address, or all long ones
// that begin with the same 56 bits, as providers hand them out. Some give a /48, which is 256 times as much: so what is counted
// by household is counted by /48 too, with four times the limit. Every such limit takes what `crowdsOf` answers, which names both.
// Phones have a /64 each, and customers of some providers a /60: of those many count as one, as they do behind a short address
// that a whole company shares. So a limit must leave room for dozens who do what players do.
import { isIPv6 } from 'node:net';

/** Of a realm's 200 places, one household can take 40. Whoever has a whole network must leave some, too. */
const HOUSEHOLDS_OF_A_NETWORK = 4;
/** All players may call from it: through a proxy that the realm's keeper hasn't named. */
const HOUSEHOLDS_OF_THIS_MACHINE = 25;
const THIS_MACHINE = ['127.0.0.1', '::1'].map(householdOf);

export interface Crowd {
  key: string;
  /** For how many households' limit it is good. */
  worth: number;
}

/**
 * Those whom a call from there counts for, the household first. `about`: an account at which each of them may guess so often. There
 * this machine is worth no more than any household.
 */
export function crowdsOf(address: string, about = ''): readonly Crowd[] {
  const household = householdOf(address);
  if (!about && THIS_MACHINE.includes(household)) return [{ key: household, worth: HOUSEHOLDS_OF_THIS_MACHINE }];
  return crowdsAround(household).map(({ first, worth }) => ({ key: `${first} ${about}`, worth }));
}

/**
 * The same for what is kept, by the name of his household: those from `first` to `last` are counted together. Here too this machine
 * is worth no more, or nothing would be left for others once its keeper has named the proxy.
 */
export function crowdsAround(household: string): readonly { first: string; last: string; worth: number }[] {
  const own = { first: household, last: household, worth: 1 };
  const network = networkOf(household);
  return network ? [own, { first: network, last: `${network}g`, worth: HOUSEHOLDS_OF_A_NETWORK }] : [own];
}

/** For what is shared out, as turns are: a household has one lane, and a network four. */
export function laneOf(address: string): string {
  const household = householdOf(address);
  const network = networkOf(household);
  return network ? `${network} ${Number.parseInt(household.slice(-2), 16) % HOUSEHOLDS_OF_A_NETWORK}` : household;
}

/** By which one is known again. No limit goes by it alone. Tables keep it: a new rule needs a migration that works it out anew. */
export function householdOf(address: string): string {
  if (!isIPv6(address)) return address;
  const [before, after] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const gap = after ? Array(8 - before.length - after.length).fill('') : [];
  const groups = [...before, ...gap, ...(after ?? [])].map((group) => group.padStart(4, '0'));
  return groups.join('').slice(0, 56 / 4);
}

/** The /48 around a household with a long address: their names begin alike. */
const networkOf = (household: string): string | undefined => /^[\da-f]{12}(?=[\da-f]{2}$)/.exec(household)?.[0];

export const shareHousehold = (one: string, other: string): boolean => householdOf(one) === householdOf(other);

/** What they have of something at once. */
export class Held {
  /** How many households have any. Of a network that is never more than four; this machine is always as many as it is worth. */
  holders = 0;
  private readonly amounts = new Map<string, number>();
  private readonly holdersIn = new Map<string, number>();

  change(crowds: readonly Crowd[], by: number): void {
    const [{ key: household, worth: size }] = crowds;
    const before = this.amounts.has(household);
    for (const { key } of crowds) add(this.amounts, key, by);
    const joined = size * (Number(this.amounts.has(household)) - Number(before));
    if (joined === 0) return;
    const { key: widest, worth } = crowds[crowds.length - 1];
    const counted = () => Math.min(worth, this.holdersIn.get(widest) ?? 0);
    this.holders -= counted();
    add(this.holdersIn, widest, joined);
    this.holders += counted();
  }

  /** To be held against the limit of one household: a quarter of what his network has, if that is more than his own. */
  by(crowds: readonly Crowd[]): number {
    return Math.max(0, ...crowds.map(({ key, worth }) => (this.amounts.get(key) ?? 0) / worth));
  }
}

function add(amounts: Map<string, number>, key: string, by: number): void {
  const left = (amounts.get(key) ?? 0) + by;
  if (left > 0) amounts.set(key, left);
  else amounts.delete(key);
}
