import { rounded } from './samples';

const BYTES_PER_MB = 1024 * 1024;
const COLLECTION_MB = 2;
const WINDOW_SAMPLES = 60;
const KEPT_VALLEYS = 120;

interface FloorValley {
  atMs: number;
  floorMb: number;
}

/** A heap rises while the game plays and falls when the browser cleans up. What is left after each fall should stay level. */
export class HeapFloorSampler {
  private readonly window: number[] = [];
  private readonly floorValleys: FloorValley[] = [];
  private samples = 0;
  private firstAtMs = 0;
  private lastAtMs = 0;
  private lastUsedMb = 0;
  private baselineMb = 0;
  private dropCount = 0;
  private dropTotalMb = 0;
  private riseTotalMb = 0;
  private firstFloorMb = 0;
  private lastFloorMb = 0;
  private floorSamples = 0;

  constructor(
    private readonly readUsedHeapBytes: () => number | null,
    private readonly recordFloorSeries: () => boolean = () => false,
  ) {}

  sample(at: number): void {
    const bytes = this.readUsedHeapBytes();
    if (bytes === null || !Number.isFinite(bytes) || bytes < 0) return;
    const mb = bytes / BYTES_PER_MB;
    const delta = mb - this.baselineMb;
    if (this.samples === 0) {
      this.firstAtMs = at;
      this.firstFloorMb = mb;
      this.noteFloor(at, mb);
    } else if (delta > 0) {
      this.riseTotalMb += delta;
      this.baselineMb = mb;
    } else if (-delta >= COLLECTION_MB) {
      this.dropCount++;
      this.dropTotalMb -= delta;
      this.noteFloor(at, mb);
    }
    this.samples++;
    this.lastAtMs = at;
    this.lastUsedMb = mb;
    this.window.push(mb);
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

  floorTrend() {
    if (this.samples < 2 || this.floorSamples === 0) return null;
    return {
      startMb: rounded(this.firstFloorMb),
      endMb: rounded(this.lastFloorMb),
      growthMb: rounded(this.lastFloorMb - this.firstFloorMb),
      floorSamples: this.floorSamples,
    };
  }

  floorSeries(): FloorValley[] {
    return this.floorValleys.map((valley) => ({ ...valley }));
  }

  reset(): void {
    this.window.length = this.floorValleys.length = 0;
    this.samples = this.firstAtMs = this.lastAtMs = this.lastUsedMb = this.baselineMb = 0;
    this.dropCount = this.dropTotalMb = this.riseTotalMb = 0;
    this.firstFloorMb = this.lastFloorMb = this.floorSamples = 0;
  }

  private noteFloor(atMs: number, floorMb: number): void {
    this.baselineMb = this.lastFloorMb = floorMb;
    this.floorSamples++;
    if (!this.recordFloorSeries()) return;
    this.floorValleys.push({ atMs, floorMb });
    if (this.floorValleys.length > KEPT_VALLEYS) this.floorValleys.shift();
  }
}
