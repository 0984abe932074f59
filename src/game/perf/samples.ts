/** Keeps the newest numbers in storage that is made once. */
export class SampleRing {
  private readonly data: Float64Array;
  private start = 0;
  private size = 0;

  constructor(
    readonly capacity: number,
    fault = 'sample ring capacity must be a positive integer',
  ) {
    if (!Number.isInteger(capacity) || capacity <= 0) throw new RangeError(fault);
    this.data = new Float64Array(capacity);
  }

  get length(): number {
    return this.size;
  }

  push(value: number): void {
    this.data[(this.start + this.size) % this.capacity] = value;
    if (this.size < this.capacity) this.size++;
    else this.start = (this.start + 1) % this.capacity;
  }

  /** The oldest is 0. */
  at(index: number): number {
    return this.data[(this.start + index) % this.capacity];
  }

  clear(): void {
    this.start = this.size = 0;
  }

  /** Oldest first. */
  toArray(): number[] {
    return Array.from({ length: this.size }, (_, i) => this.at(i));
  }
}

/** The same with a time beside each value; times must not go back. */
export class TimedSampleRing {
  private readonly times: SampleRing;
  private readonly values: SampleRing;

  constructor(capacity: number) {
    const fault = 'timed sample ring capacity must be a positive integer';
    this.times = new SampleRing(capacity, fault);
    this.values = new SampleRing(capacity, fault);
  }

  get length(): number {
    return this.times.length;
  }

  push(at: number, value: number): void {
    this.times.push(at);
    this.values.push(value);
  }

  clear(): void {
    this.times.clear();
    this.values.clear();
  }

  entries(): { at: number; value: number }[] {
    return Array.from({ length: this.length }, (_, i) => ({ at: this.times.at(i), value: this.values.at(i) }));
  }

  /** The largest value from a moment on; 0 when there is none. */
  maxSince(since: number): number {
    let max = 0;
    for (let i = this.firstSince(since); i < this.length; i++) max = Math.max(max, this.values.at(i));
    return max;
  }

  /** Fills `out` with the values from a moment on; answers how many there are. */
  copySince(since: number, out: Float64Array): number {
    const first = this.firstSince(since);
    const count = Math.min(out.length, this.length - first);
    for (let i = 0; i < count; i++) out[i] = this.values.at(first + i);
    return count;
  }

  snapshotSince(since: number): { values: number[]; firstAt: number | null; lastAt: number | null } {
    const first = this.firstSince(since);
    const count = this.length - first;
    if (count === 0) return { values: [], firstAt: null, lastAt: null };
    const values = Array.from({ length: count }, (_, i) => this.values.at(first + i));
    return { values, firstAt: this.times.at(first), lastAt: this.times.at(this.length - 1) };
  }

  private firstSince(since: number): number {
    let first = 0;
    while (first < this.length && this.times.at(first) < since) first++;
    return first;
  }
}

/** A map that keeps nothing alive and can still list what lives. */
export class WeakRegistry<Key extends object, Value> {
  private values = new WeakMap<Key, Value>();
  private refFor = new WeakMap<Key, WeakRef<Key>>();
  private readonly refs = new Set<WeakRef<Key>>();

  set(key: Key, value: Value): void {
    if (!this.refFor.has(key)) {
      const ref = new WeakRef(key);
      this.refFor.set(key, ref);
      this.refs.add(ref);
    }
    this.values.set(key, value);
  }

  get(key: Key): Value | undefined {
    return this.values.get(key);
  }

  has(key: Key): boolean {
    return this.values.has(key);
  }

  delete(key: Key): void {
    const ref = this.refFor.get(key);
    if (ref) this.refs.delete(ref);
    this.refFor.delete(key);
    this.values.delete(key);
  }

  /** Forgets what has died as it goes. */
  *entries(): Generator<[Key, Value]> {
    for (const ref of this.refs) {
      const key = ref.deref();
      if (key && this.values.has(key)) yield [key, this.values.get(key) as Value];
      else this.refs.delete(ref);
    }
  }

  count(): number {
    return [...this.entries()].length;
  }

  clear(): void {
    this.values = new WeakMap();
    this.refFor = new WeakMap();
    this.refs.clear();
  }
}

/** Milliseconds, to two decimals. */
export interface SampleStats {
  count: number;
  avg: number;
  p50: number;
  p95: number;
  p99: number;
  max: number;
  /** How many were 50 ms or more. */
  long50: number;
}

export const rounded = (value: number): number => Math.round(value * 100) / 100;

export const percentileOf = (sorted: ArrayLike<number>, share: number): number =>
  rounded(sorted[Math.min(sorted.length - 1, Math.floor(share * sorted.length))] ?? 0);

export function sampleStats(samples: readonly number[]): SampleStats {
  const sorted = samples.toSorted((a, b) => a - b);
  const count = sorted.length;
  return {
    count,
    avg: rounded(sorted.reduce((sum, value) => sum + value, 0) / Math.max(1, count)),
    p50: percentileOf(sorted, 0.5),
    p95: percentileOf(sorted, 0.95),
    p99: percentileOf(sorted, 0.99),
    max: percentileOf(sorted, 1),
    long50: sorted.filter((value) => value >= 50).length,
  };
}
