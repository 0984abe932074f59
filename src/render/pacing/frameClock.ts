import {
  FRAME_PHASES,
  type FramePhase,
  type RendererFrameStats,
  type RendererPerfStats,
  WORLD_PHASES,
  type WorldPhase,
} from '../../game/perf/rendererStats';
import { SampleRing, sampleStats } from '../../game/perf/samples';

const KEPT_FRAMES = 600;
const recordOf = <Key extends string, Value>(keys: readonly Key[], value: (key: Key) => Value) =>
  Object.fromEntries(keys.map((key) => [key, value(key)])) as Record<Key, Value>;

/** Says where a frame's time goes: each mark books the time since the one before. */
export class FrameClock {
  readonly last: RendererFrameStats = {
    phaseMs: recordOf(FRAME_PHASES, () => 0),
    worldPhaseMs: recordOf(WORLD_PHASES, () => 0),
    cameraPosition: { x: 0, y: 0, z: 0 },
    playerPosition: { x: 0, y: 0, z: 0 },
    biome: '',
    createdViews: 0,
    createdViewTypes: [],
    removedViews: 0,
    candidateViews: 0,
    activeViews: 0,
    visibleViews: 0,
  };
  startedAt = 0;
  private readonly history = recordOf(FRAME_PHASES, () => new SampleRing(KEPT_FRAMES));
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
    for (const phase of FRAME_PHASES) this.history[phase].push(this.last.phaseMs[phase]);
  }

  reset(): void {
    for (const phase of FRAME_PHASES) this.history[phase].clear();
  }

  summaries(): RendererPerfStats['phaseMs'] {
    return recordOf(FRAME_PHASES, (phase) => sampleStats(this.history[phase].toArray()));
  }
}
