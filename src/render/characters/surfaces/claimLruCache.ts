interface Entry<Value> {
  value: Value;
  claims: number;
  retired: boolean;
}

/** Keeps what is claimed, and of the rest the `maxIdle` most recently released. */
export class ClaimLruCache<Value> {
  private readonly entries = new Map<string, Entry<Value>>();
  private readonly maxIdle: number;
  private idle = 0;

  constructor(
    maxIdle: number,
    private readonly onEvict: (value: Value) => void,
  ) {
    this.maxIdle = Number.isFinite(maxIdle) ? Math.max(0, Math.floor(maxIdle)) : 0;
  }

  get size(): number {
    return this.entries.size;
  }

  get idleSize(): number {
    return this.idle;
  }

  peek(key: string): Value | undefined {
    return this.entries.get(key)?.value;
  }

  claim(key: string, create: () => Value): Value {
    const entry = this.entries.get(key);
    if (!entry) {
      const value = create();
      this.entries.set(key, { value, claims: 1, retired: false });
      return value;
    }
    if (entry.claims++ === 0) this.idle--;
    entry.retired = false;
    return entry.value;
  }

  release(key: string): boolean {
    const entry = this.entries.get(key);
    if (!entry?.claims) return false;
    if (--entry.claims > 0) return true;
    this.idle++;
    if (entry.retired) {
      this.evict(key, entry);
      return true;
    }
    this.entries.delete(key);
    this.entries.set(key, entry);
    this.evictIdleOverflow();
    return true;
  }

  /** Empties the cache; what is still claimed goes with its last claim. */
  reset(): void {
    for (const [key, entry] of this.entries) {
      if (entry.claims) entry.retired = true;
      else this.evict(key, entry);
    }
  }

  evictIdleOverflow(): void {
    for (const [key, entry] of this.entries) {
      if (this.idle <= this.maxIdle) return;
      if (!entry.claims) this.evict(key, entry);
    }
  }

  /** Empties the cache, and leaves the values to the caller. */
  drain(): Value[] {
    const values = Array.from(this.entries.values(), ({ value }) => value);
    this.entries.clear();
    this.idle = 0;
    return values;
  }

  private evict(key: string, entry: Entry<Value>): void {
    this.entries.delete(key);
    this.idle--;
    this.onEvict(entry.value);
  }
}
