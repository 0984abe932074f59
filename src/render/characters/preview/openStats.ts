export interface PreviewOpenSample {
  settledAtMs: number;
  syncMs: number;
  frameGapMs: number;
  waitMs: number;
  priority: number;
}

type Measure = 'syncMs' | 'frameGapMs' | 'waitMs';
const tenths = (ms: number) => Math.round(ms * 10) / 10;
const total = (samples: PreviewOpenSample[], measure: Measure) =>
  tenths(samples.reduce((sum, sample) => sum + sample[measure], 0));
const worst = (samples: PreviewOpenSample[], measure: Measure) =>
  tenths(Math.max(0, ...samples.map((sample) => sample[measure])));
const worstOfEach = (samples: PreviewOpenSample[]) => ({
  units: samples.length,
  worstSyncMs: worst(samples, 'syncMs'),
  worstFrameGapMs: worst(samples, 'frameGapMs'),
  worstWaitMs: worst(samples, 'waitMs'),
});

/** How long previews took from opening to their first picture, over the last while. */
export class PreviewOpenStats {
  private samples: PreviewOpenSample[] = [];
  private readonly windowMs: number;
  private readonly sampleLimit: number;

  constructor({ windowMs = 60_000, sampleLimit = 64 } = {}) {
    this.windowMs = Math.max(1, windowMs);
    this.sampleLimit = Math.max(1, sampleLimit);
  }

  record(sample: PreviewOpenSample): void {
    this.samples.push(sample);
    this.prune(sample.settledAtMs);
  }

  private prune(now: number): void {
    this.samples = this.samples
      .filter(({ settledAtMs }) => settledAtMs >= now - this.windowMs)
      .slice(-this.sampleLimit);
  }

  stats(now: number) {
    this.prune(now);
    const { samples, windowMs } = this;
    const lanes = [...new Set(samples.map(({ priority }) => priority))]
      .sort((a, b) => b - a)
      .map((priority) => {
        const lane = samples.filter((sample) => sample.priority === priority);
        return { priority, ...worstOfEach(lane), totalWaitMs: total(lane, 'waitMs') };
      });
    return {
      windowMs,
      ...worstOfEach(samples),
      totalSyncMs: total(samples, 'syncMs'),
      totalFrameGapMs: total(samples, 'frameGapMs'),
      lanes,
    };
  }
}
