const LEAST_FRAMES_FOR_LOWS = 20;
const SMOOTHING = 0.08;
const HITCH_MS = 50;
const GRAPH_FRAMES = 120;

/** The last few seconds of frame times. Stepping it allocates nothing; sorting waits until somebody looks. */
export class PerfFrameSampler {
  private ema: number;
  private readonly ring: number[] = [];
  private head = 0;
  private lastPaintMs = 0;

  constructor(
    private readonly cap: number,
    private readonly repaintMs: number,
    initialFps = 60,
  ) {
    this.ema = initialFps;
  }

  /** A frame took `dt` seconds. Answers whether it is time to repaint. */
  step(dt: number, now: number): boolean {
    if (dt > 0) {
      this.ema += (1 / dt - this.ema) * SMOOTHING;
      if (this.ring.length < this.cap) this.ring.push(dt * 1000);
      else {
        this.ring[this.head] = dt * 1000;
        this.head = (this.head + 1) % this.cap;
      }
    }
    if (now - this.lastPaintMs < this.repaintMs) return false;
    this.lastPaintMs = now;
    return true;
  }

  get fps(): number {
    return this.ema;
  }

  get frameTimeMs(): number {
    return this.ema > 0 ? 1000 / this.ema : 0;
  }

  /** The rate of the slowest frames: `lowFps(1)` is reached or beaten by 99 in a hundred. */
  lowFps(percent: number): number | null {
    const { length } = this.ring;
    if (length < LEAST_FRAMES_FOR_LOWS) return null;
    const sorted = this.ring.toSorted((a, b) => a - b);
    const place = Math.round((1 - percent / 100) * (length - 1));
    const ms = sorted[Math.min(length - 1, Math.max(0, place))];
    return ms > 0 ? 1000 / ms : null;
  }

  hitches(thresholdMs = HITCH_MS): number {
    let count = 0;
    for (const ms of this.ring) if (ms > thresholdMs) count++;
    return count;
  }

  graphSamples(count = GRAPH_FRAMES): number[] {
    return this.orderedSamples().slice(-count);
  }

  /** Oldest first. */
  orderedSamples(): number[] {
    return [...this.ring.slice(this.head), ...this.ring.slice(0, this.head)];
  }
}
