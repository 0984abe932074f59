// Who counts as one when something is bounded by where it comes from. A household has a single short address, or the half of
// a long one. Whoever has a /48 has 65,536 of those: so what is counted by household is counted by /48 too, with ten times
// the limit. Every such limit takes what `crowdsOf` answers, which names both.
import { isIPv6 } from 'node:net';

const HOUSEHOLDS_OF_A_NETWORK = 10;

export interface Crowd {
  key: string;
  /** For how many households' limit it is good. */
  worth: number;
}

/** Those whom a call from there counts for, the household first. `about`: what is counted apart for each of them. */
export function crowdsOf(address: string, about = ''): readonly Crowd[] {
  const household = { key: `${householdOf(address)} ${about}`, worth: 1 };
  if (!isIPv6(address)) return [household];
  const network = firstGroups(address, 3);
  return [household, { key: `${network}/48 ${about}`, worth: HOUSEHOLDS_OF_A_NETWORK }];
}

/** For what is shared out, as turns are: a household has one lane, and a network ten. */
export function laneOf(address: string): string {
  if (!isIPv6(address)) return address;
  const [last = '0'] = firstGroups(address, 4).split(':').slice(3);
  return `${firstGroups(address, 3)}/48 ${Number.parseInt(last, 16) % HOUSEHOLDS_OF_A_NETWORK}`;
}

/** By which one is known again. No limit goes by it. */
export function householdOf(address: string): string {
  return isIPv6(address) ? firstGroups(address, 4) : address;
}

function firstGroups(address: string, count: number): string {
  const [before, after] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const gap = after ? Array(8 - before.length - after.length).fill('0') : [];
  return [...before, ...gap, ...(after ?? [])].slice(0, count).join(':');
}

/** What they have of something at once. */
export class Held {
  /** How many households have any. Of a network that is never more than ten. */
  holders = 0;
  private readonly amounts = new Map<string, number>();
  private readonly holdersIn = new Map<string, number>();

  change(crowds: readonly Crowd[], by: number): void {
    const [{ key: household }] = crowds;
    const before = this.amounts.has(household);
    for (const { key } of crowds) add(this.amounts, key, by);
    const joined = Number(this.amounts.has(household)) - Number(before);
    if (joined === 0) return;
    const { key: widest, worth } = crowds[crowds.length - 1];
    const counted = () => Math.min(worth, this.holdersIn.get(widest) ?? 0);
    this.holders -= counted();
    add(this.holdersIn, widest, joined);
    this.holders += counted();
  }

  /** To be held against the limit of one household: a tenth of what his network has, if that is more than his own. */
  by(crowds: readonly Crowd[]): number {
    return Math.max(0, ...crowds.map(({ key, worth }) => (this.amounts.get(key) ?? 0) / worth));
  }
}

function add(amounts: Map<string, number>, key: string, by: number): void {
  const left = (amounts.get(key) ?? 0) + by;
  if (left > 0) amounts.set(key, left);
  else amounts.delete(key);
}
