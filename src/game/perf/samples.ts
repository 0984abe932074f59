/** Keeps the newest numbers in storage that is made once. */
export class SampleRing {
  private readonly data: Float64Array;
  private start = 0;
  private size = 0;

  constructor(readonly capacity: number) {
    if (!Number.isInteger(capacity) || capacity <= 0)
      throw new RangeError('sample ring capacity must be a positive integer');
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

  clear(): void {
    this.start = this.size = 0;
  }

  /** Oldest first. */
  toArray(): number[] {
    return Array.from({ length: this.size }, (_, i) => this.data[(this.start + i) % this.capacity]);
  }
}

/** The same with a time beside each value; times must not go back. */
export class TimedSampleRing {
  private readonly times: SampleRing;
  private readonly values: SampleRing;

  constructor(capacity: number) {
    this.times = new SampleRing(capacity);
    this.values = new SampleRing(capacity);
  }

  push(at: number, value: number): void {
    this.times.push(at);
    this.values.push(value);
  }

  clear(): void {
    this.times.clear();
    this.values.clear();
  }

  snapshotSince(since: number): { values: number[]; firstAt: number | null; lastAt: number | null } {
    const times = this.times.toArray().filter((at) => at >= since);
    const values = this.values.toArray().slice(this.values.length - times.length);
    return { values, firstAt: times[0] ?? null, lastAt: times.at(-1) ?? null };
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

export function sampleStats(samples: readonly number[]): SampleStats {
  const sorted = samples.toSorted((a, b) => a - b);
  const count = sorted.length;
  const percentile = (share: number) => rounded(sorted[Math.min(count - 1, Math.floor(share * count))] ?? 0);
  return {
    count,
    avg: rounded(sorted.reduce((sum, value) => sum + value, 0) / Math.max(1, count)),
    p50: percentile(0.5),
    p95: percentile(0.95),
    p99: percentile(0.99),
    max: percentile(1),
    long50: sorted.filter((value) => value >= 50).length,
  };
}
