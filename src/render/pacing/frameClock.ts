import {
  FRAME_PHASES,
  type FramePhase,
  type RendererFrameStats,
  type RendererPerfStats,
  WORLD_PHASES,
  type WorldPhase,
} from '../../game/perf/rendererStats';

const KEPT_FRAMES = 120;
const recordOf = <Key extends string, Value>(keys: readonly Key[], value: (key: Key) => Value) =>
  Object.fromEntries(keys.map((key) => [key, value(key)])) as Record<Key, Value>;

/** Says where a frame's time goes: each mark books the time since the one before. */
export class FrameClock {
  readonly last: RendererFrameStats = {
    phaseMs: recordOf(FRAME_PHASES, () => 0),
    worldPhaseMs: recordOf(WORLD_PHASES, () => 0),
    createdViews: 0,
    removedViews: 0,
    candidateViews: 0,
    activeViews: 0,
    visibleViews: 0,
  };
  private readonly history = recordOf(FRAME_PHASES, () => new Float32Array(KEPT_FRAMES));
  private frames = 0;
  private startedAt = 0;
  private markedAt = 0;

  begin(): void {
    this.startedAt = this.markedAt = performance.now();
    for (const phase of FRAME_PHASES) this.last.phaseMs[phase] = 0;
    for (const phase of WORLD_PHASES) this.last.worldPhaseMs[phase] = 0;
  }

  mark(phase: FramePhase): number {
    const now = performance.now();
    const elapsed = now - this.markedAt;
    this.last.phaseMs[phase] += elapsed;
    this.markedAt = now;
    return elapsed;
  }

  markWorld(phase: WorldPhase): void {
    this.last.worldPhaseMs[phase] += this.mark('world');
  }

  end(): void {
    this.last.phaseMs.total = this.markedAt - this.startedAt;
    for (const phase of FRAME_PHASES) this.history[phase][this.frames % KEPT_FRAMES] = this.last.phaseMs[phase];
    this.frames++;
  }

  reset(): void {
    this.frames = 0;
  }

  summaries(): RendererPerfStats['phaseMs'] {
    return recordOf(FRAME_PHASES, (phase) => {
      const times = this.history[phase].slice(0, Math.max(1, Math.min(KEPT_FRAMES, this.frames))).sort();
      const mean = times.reduce((sum, time) => sum + time, 0) / times.length;
      return { mean, p95: times[Math.floor(times.length * 0.95)], max: times[times.length - 1] };
    });
  }
}
