/*
 * Estimates allocation and clean-up from repeated heap readings. Each sample is held against a
 * baseline: a rise counts as allocation, a fall of 2 MB or more as a collection, and a smaller
 * fall is left pending. The summary turns the running sums into averages and rates, and needs at
 * least two samples.
 */
import { rounded } from './samples';

const BYTES_PER_MB = 1024 * 1024;
const COLLECTION_MB = 2;
const WINDOW_SAMPLES = 60;

/** A heap rises while the game plays and falls when the browser cleans up. */
export class HeapFloorSampler {
  private readonly window: number[] = [];
  private samples = 0;
  private firstAtMs = 0;
  private lastAtMs = 0;
  private lastUsedMb = 0;
  private baselineMb = 0;
  private dropCount = 0;
  private dropTotalMb = 0;
  private riseTotalMb = 0;

  constructor(private readonly readUsedHeapBytes: () => number | null) {}

  sample(at: number): void {
    const bytes = this.readUsedHeapBytes();
    if (bytes === null || !Number.isFinite(bytes) || bytes < 0) return;
    const mb = bytes / BYTES_PER_MB;
    const delta = mb - this.baselineMb;
    if (this.samples === 0) {
      this.firstAtMs = at;
      this.baselineMb = mb;
    } else if (delta > 0) {
      this.riseTotalMb += delta;
      this.baselineMb = mb;
    } else if (-delta >= COLLECTION_MB) {
      // A small fall leaves the baseline alone, so small falls can add up: from 100 MB, readings
      // of 99 and then 97.5 make one drop of 2.5.
      this.dropCount++;
      this.dropTotalMb -= delta;
      this.baselineMb = mb;
    }
    this.samples++;
    this.lastAtMs = at;
    this.lastUsedMb = mb;
    this.window.push(mb);
    // Only the amplitude looks at these last 60 readings; the other figures run since the last
    // reset.
    if (this.window.length > WINDOW_SAMPLES) this.window.shift();
  }

  summary() {
    if (this.samples < 2) return null;
    const seconds = Math.max(0.001, (this.lastAtMs - this.firstAtMs) / 1000);
    return {
      samples: this.samples,
      seconds: rounded(seconds),
      gcDropCount: this.dropCount,
      avgDropMb: rounded(this.dropTotalMb / Math.max(1, this.dropCount)),
      allocRateMbPerSec: rounded(this.riseTotalMb / seconds),
      amplitudeMb: rounded(Math.max(...this.window) - Math.min(...this.window)),
      lastUsedMb: rounded(this.lastUsedMb),
    };
  }

  reset(): void {
    this.window.length = 0;
    this.samples = this.firstAtMs = this.lastAtMs = this.lastUsedMb = this.baselineMb = 0;
    this.dropCount = this.dropTotalMb = this.riseTotalMb = 0;
  }
}
