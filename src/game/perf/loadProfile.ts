import { rounded } from './samples';

export type LoadPhase =
  | 'sim-build'
  | 'realm-connect'
  | 'assets'
  | 'scene-build'
  | 'zones'
  | 'prewarm'
  | 'first-frame-wait'
  | 'settle-cover'
  | 'curtain-fade';

export interface LoadSummary {
  totalMs: number;
  phases: Partial<Record<LoadPhase, number>>;
  unattributedMs: number;
}

/** Where the time from Enter World to the first step goes. Each phase ends where the next begins. */
export class LoadProfile {
  private readonly startedAt = performance.now();
  private readonly phases: LoadSummary['phases'] = {};
  private current: { phase: LoadPhase; start: number } | null = null;

  begin(phase: LoadPhase): void {
    this.endPhase();
    this.current = { phase, start: performance.now() };
  }

  finish(): LoadSummary {
    this.endPhase();
    const totalMs = rounded(performance.measure('entry', { start: this.startedAt }).duration);
    const attributed = Object.values(this.phases).reduce((sum, ms) => sum + ms, 0);
    return { totalMs, phases: this.phases, unattributedMs: rounded(totalMs - attributed) };
  }

  private endPhase(): void {
    if (!this.current) return;
    const { phase, start } = this.current;
    this.phases[phase] = rounded(performance.measure(phase, { start }).duration);
    this.current = null;
  }
}
