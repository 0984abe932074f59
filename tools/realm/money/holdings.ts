// How much of the game's own token an address holds.
import { RAIL_DECIMALS } from '../../../src/game/session/api/storeRecords';
import type { Chain } from './outside';

const FRESH_MS = 30_000;
const MANY = 1000;

export class Holdings {
  private readonly counts = { hits: 0, misses: 0, staleRefreshes: 0, stores: 0, failures: 0, evictions: 0 };
  private readonly known = new Map<string, { at: number; balance: Promise<number> }>();

  constructor(
    private readonly chain: Chain | null,
    private readonly now: () => number,
  ) {}

  /** For who looks after the realm: how it fares. */
  get cache() {
    return { entries: this.known.size, maxEntries: MANY, ...this.counts };
  }

  /** Whole tokens, with their fraction; null where there is no chain to ask. */
  async qelOf(address: string, fresh = false): Promise<number | null> {
    const { chain, known, counts } = this;
    if (!chain) return null;
    const now = this.now();
    let entry = known.get(address);
    if (!fresh && entry && now - entry.at < FRESH_MS) counts.hits++;
    else {
      if (entry) counts.staleRefreshes++;
      counts.misses++;
      counts.stores++;
      if (known.size >= MANY) {
        counts.evictions += known.size;
        known.clear();
      }
      const balance = chain.balanceOf('qel', address).then((amount) => Number(amount) / 10 ** RAIL_DECIMALS.qel);
      entry = { at: now, balance };
      known.set(address, entry);
      // A failure isn't kept: whoever asks next has it read again.
      balance.catch(() => {
        counts.failures++;
        known.delete(address);
      });
    }
    return entry.balance;
  }
}
