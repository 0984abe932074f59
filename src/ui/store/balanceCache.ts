export interface BalanceCacheDeps {
  enabled(): boolean;
  read(): Promise<number | null>;
  /** Milliseconds. */
  now(): number;
  onChanged(): void;
}

const FRESH_FOR_MS = 30_000;

/** The Sorvium balance as last heard. Views ask it as often as they paint; it asks the realm seldom. */
export class BalanceCache {
  private value: number | null = null;
  private pending = false;
  private lastWriteAt = 0;
  /** Of reads and resets. */
  private seq = 0;
  private writes = 0;

  constructor(private readonly deps: BalanceCacheDeps) {}

  get balance(): number | null {
    return this.value;
  }

  set(balance: number | null): void {
    const changed = balance !== this.value;
    this.writes++;
    this.value = balance;
    this.lastWriteAt = this.deps.now();
    if (changed) this.deps.onChanged();
  }

  /**
   * For who asks the realm for more than the balance, at the moment he asks. What he then hears of it counts only if nothing
   * else was heard meanwhile; he is told what holds.
   */
  ask(): (balance: number | null) => number | null {
    const { value } = this;
    return (balance) => {
      if (value === null || value === this.value) this.set(balance);
      return this.value;
    };
  }

  reset(): void {
    this.value = null;
    this.lastWriteAt = 0;
    this.pending = false;
    this.seq++;
  }

  refresh(force = false): void {
    const { deps } = this;
    if (!deps.enabled() || this.pending) return;
    if (!force && deps.now() - this.lastWriteAt < FRESH_FOR_MS) return;
    this.pending = true;
    const seq = ++this.seq;
    const { writes } = this;
    const overtaken = () => seq !== this.seq || writes !== this.writes;
    const store = (balance: number | null) => {
      if (!overtaken()) this.set(balance);
      if (seq === this.seq) this.pending = false;
    };
    deps.read().then(store, () => store(null));
  }
}
