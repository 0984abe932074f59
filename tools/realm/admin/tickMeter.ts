// How long the stages of a tick take. What it keeps is made once, since it is asked in every tick.

/** Five minutes. */
const TICKS_KEPT = 6000;

export interface StageTimes {
  stage: string;
  median: number;
  p95: number;
  worst: number;
}

const WHOLE = 'tick';

export class TickMeter {
  private readonly stages = new Map<string, Float32Array>();
  private ticks = 0;
  private startedAt = 0;
  private lastAt = 0;

  /** A tick begins. */
  begin(): void {
    this.ticks++;
    for (const times of this.stages.values()) times[this.ticks % TICKS_KEPT] = 0;
    this.startedAt = this.lastAt = performance.now();
  }

  /** What has been done since the last call belongs to this stage. */
  readonly lap = (stage: string): void => {
    const now = performance.now();
    this.add(stage, now - this.lastAt);
    this.lastAt = now;
  };

  end(): void {
    this.add(WHOLE, performance.now() - this.startedAt);
  }

  /** In milliseconds, of the whole ticks that are kept. */
  worst(): number {
    return this.stages.get(WHOLE)?.reduce((worst, ms) => Math.max(worst, ms), 0) ?? 0;
  }

  /** In milliseconds, the whole tick first and then the dearest stages. */
  report(): { ticks: number; stages: StageTimes[] } {
    const count = Math.min(this.ticks, TICKS_KEPT);
    const stages = Array.from(this.stages, ([stage, times]): StageTimes => {
      // Until the ring is full, its first place is still empty.
      const sorted = (this.ticks < TICKS_KEPT ? times.slice(1, count + 1) : times.slice()).sort();
      const at = (share: number) => sorted[Math.min(count - 1, Math.floor(count * share))] ?? 0;
      return { stage, median: at(0.5), p95: at(0.95), worst: at(1) };
    });
    stages.sort((a, b) => Number(b.stage === WHOLE) - Number(a.stage === WHOLE) || b.p95 - a.p95);
    return { ticks: count, stages };
  }

  private add(stage: string, ms: number): void {
    let times = this.stages.get(stage);
    if (!times) {
      times = new Float32Array(TICKS_KEPT);
      this.stages.set(stage, times);
    }
    times[this.ticks % TICKS_KEPT] += ms;
  }
}
