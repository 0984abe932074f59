// What the stream of snapshots costs the page, and how evenly it comes.

const RING_CAPACITY = 256; // samples

export interface NetDigest {
  /** Of all samples ever pushed; the rest is of those still held. */
  count: number;
  p50: number;
  p95: number;
  max: number;
}

export class NetSampleRing {
  private readonly values: number[] = [];
  private next = 0;
  private total = 0;
  private cached: NetDigest | null = null;

  push(value: number): void {
    this.total++;
    this.values[this.next] = value;
    this.next = (this.next + 1) % RING_CAPACITY;
    this.cached = null;
  }

  digest(): NetDigest {
    if (this.cached) return this.cached;
    const sorted = this.values.toSorted((a, b) => a - b);
    const quantile = (share: number) => Math.round((sorted[Math.ceil(share * sorted.length) - 1] ?? 0) * 100) / 100;
    this.cached = { count: this.total, p50: quantile(0.5), p95: quantile(0.95), max: quantile(1) };
    return this.cached;
  }
}

export interface SnapshotSample {
  approxBytes: number;
  /** Units that the snapshot spoke of, and units that it left as they were. */
  entCount: number;
  keepCount: number;
  parseMs: number;
  applyMs: number;
  /** Since the snapshot before; null for the first of a connection. */
  rawGapMs: number | null;
  nowMs: number;
}

/** Long enough that a few late snapshots don't count. */
const PACE_MS = 2000;

const saturated = (count: number) => Math.min(count, Number.MAX_SAFE_INTEGER);
const SNAPSHOTS_IN_A_FRAME = ['r0', 'r1', 'r2', 'r3plus'] as const;

export class NetPipelineStats {
  lastSnapshotAtMs = 0;
  lastRafAtMs = 0;
  /** As measured over the last seconds; 0 until then. */
  intervalMs = 0;
  tickHz = 0;
  private readonly pace = { sinceMs: 0, tick: 0, snapshots: 0 };
  private readonly parseRing = new NetSampleRing();
  private readonly applyRing = new NetSampleRing();
  private readonly gapRing = new NetSampleRing();
  private readonly totals = { snapshots: 0, resets: 0, approxBytesTotal: 0, entCountTotal: 0, keepCountTotal: 0 };
  private readonly histogram = { r0: 0, r1: 0, r2: 0, r3plus: 0 };
  private pendingSinceRaf = 0;
  private inputBackpressureSheds = 0;
  private inputBackpressurePeakBytes = 0;

  recordSnapshot(sample: SnapshotSample): void {
    const { totals } = this;
    totals.snapshots++;
    totals.approxBytesTotal = saturated(totals.approxBytesTotal + sample.approxBytes);
    totals.entCountTotal = saturated(totals.entCountTotal + sample.entCount);
    totals.keepCountTotal = saturated(totals.keepCountTotal + sample.keepCount);
    this.pendingSinceRaf++;
    this.parseRing.push(sample.parseMs);
    this.applyRing.push(sample.applyMs);
    if (sample.rawGapMs !== null) this.gapRing.push(sample.rawGapMs);
    this.lastSnapshotAtMs = sample.nowMs;
  }

  noteTick(tick: number, nowMs: number): void {
    const { pace } = this;
    const elapsed = nowMs - pace.sinceMs;
    pace.snapshots++;
    if (elapsed < PACE_MS) return;
    // After a pause, or at the very first, there is nothing to compare with.
    if (elapsed < 2 * PACE_MS && tick > pace.tick) {
      this.intervalMs = elapsed / pace.snapshots;
      this.tickHz = (1000 * (tick - pace.tick)) / elapsed;
    }
    pace.sinceMs = nowMs;
    pace.tick = tick;
    pace.snapshots = 0;
  }

  onAnimationFrame(nowMs: number): void {
    this.histogram[SNAPSHOTS_IN_A_FRAME[Math.min(this.pendingSinceRaf, 3)]]++;
    this.pendingSinceRaf = 0;
    this.lastRafAtMs = nowMs;
  }

  noteReset(): void {
    this.totals.resets++;
    this.pendingSinceRaf = 0;
  }

  noteVisibilityChange(): void {
    this.pendingSinceRaf = 0;
  }

  noteInputBackpressure(bufferedBytes: number): void {
    this.inputBackpressureSheds = saturated(this.inputBackpressureSheds + 1);
    this.inputBackpressurePeakBytes = Math.max(this.inputBackpressurePeakBytes, saturated(Math.floor(bufferedBytes)));
  }

  summary() {
    return {
      ...this.totals,
      parseMs: this.parseRing.digest(),
      applyMs: this.applyRing.digest(),
      gapMs: this.gapRing.digest(),
      snapshotsPerRaf: { ...this.histogram },
      inputBackpressure: { sheds: this.inputBackpressureSheds, peakBufferedBytes: this.inputBackpressurePeakBytes },
    };
  }
}
