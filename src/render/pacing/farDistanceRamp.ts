// Just after the curtain lifts, programs are still linking and frames are uneven. So the land is shown to its full reach
// step by step, each after some calm frames.

/** Yards. The last must lie beyond the reach of every preset. */
const CAPS = [240, 340, 440, 520, 640, 760, 10_000];
const CALM_FRAMES = 8;
const CALM_FRAME_MS = 20;
/** A machine that never gets that fast, or whose ground doesn't come, is shown the land all the same. */
const PATIENCE_MS = 4000;

export interface RampFrame {
  enabled: boolean;
  targetFar: number;
  /** No program is still on its way. */
  compileReady: boolean;
  /** How far out there is ground. */
  terrainReadyFar: number;
  frameMs: number;
  /** Something else holds the frame rate down, so long frames mean nothing. */
  externallyPaced: boolean;
}
type HoldReason = 'inactive' | 'stabilizing' | 'compile-debt' | 'terrain' | 'frame' | 'advanced' | 'complete';

export class FarDistanceRamp {
  active = false;
  demandFar: number;
  holdReason: HoldReason = 'inactive';
  armedAtMs: number | null = null;
  private cap = 0;
  private step = 0;
  private stableFrames = 0;
  private steppedAtMs = 0;
  private transitions: { from: number; to: number; atMs: number }[] = [];

  constructor(
    readonly targetFar: number,
    private readonly now = () => performance.now(),
  ) {
    this.demandFar = targetFar;
  }

  /** Begins anew, if it is wanted at all; answers how far to show now. */
  arm(currentFar: number, enable: boolean): number {
    this.transitions = [];
    this.step = this.stableFrames = 0;
    this.steppedAtMs = this.now();
    this.cap = Math.min(this.targetFar, CAPS[0]);
    this.active = enable && this.cap < this.targetFar;
    this.armedAtMs = enable ? this.now() : null;
    this.holdReason = !enable ? 'inactive' : this.active ? 'stabilizing' : 'complete';
    this.demandFar = enable ? this.cap : currentFar;
    return Math.min(currentFar, this.demandFar);
  }

  nextCap(target: number): number {
    return Math.min(target, CAPS[Math.min(this.step + 1, CAPS.length - 1)]);
  }

  reasonFor(frame: RampFrame): HoldReason {
    if (!frame.compileReady) return 'compile-debt';
    if (frame.terrainReadyFar < this.nextCap(frame.targetFar)) return 'terrain';
    return frame.externallyPaced || frame.frameMs <= CALM_FRAME_MS ? 'stabilizing' : 'frame';
  }

  /** Once a frame; answers how far to show. */
  advanceFromFrame(frame: RampFrame): number {
    const { targetFar } = frame;
    if (!frame.enabled || !this.active) {
      this.demandFar = targetFar;
      return targetFar;
    }
    this.holdReason = this.reasonFor(frame);
    const isCalm = this.holdReason === 'stabilizing' && Number.isFinite(frame.frameMs);
    this.stableFrames = isCalm ? this.stableFrames + 1 : 0;
    const isHeld = this.holdReason === 'frame' || this.holdReason === 'terrain';
    const isOverdue = isHeld && this.now() - this.steppedAtMs > PATIENCE_MS;
    if (this.cap >= targetFar) this.finish(targetFar);
    else if (this.stableFrames >= CALM_FRAMES || isOverdue) {
      const to = this.nextCap(targetFar);
      this.transitions.push({ from: this.cap, to, atMs: this.now() });
      this.cap = to;
      this.step = Math.min(this.step + 1, CAPS.length - 1);
      this.stableFrames = 0;
      this.steppedAtMs = this.now();
      this.holdReason = 'advanced';
      if (to >= targetFar) this.active = false;
    }
    this.demandFar = this.cap;
    return this.cap;
  }

  snapshot() {
    const { active, demandFar, targetFar, stableFrames, armedAtMs, holdReason } = this;
    return {
      active,
      cap: demandFar,
      targetFar,
      nextCap: active ? this.nextCap(targetFar) : null,
      stableFrames,
      armedAtMs,
      holdReason,
      transitions: [...this.transitions],
    };
  }

  private finish(targetFar: number): void {
    this.cap = targetFar;
    this.active = false;
    this.stableFrames = 0;
    this.holdReason = 'complete';
  }
}
