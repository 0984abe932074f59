/** What a frame knew of the line to its realm. */
export interface NetFrameRecord {
  enabled: boolean;
  moveInput: boolean;
  displayFacing: number | null;
  echoMs: number;
  jitterMs: number;
  alpha: number;
  frameDt: number;
  snapAgeMs: number;
  snapIntervalMs: number;
}

/** One record, written over in every frame. */
export class NetFrameProbe {
  private record: NetFrameRecord | null = null;

  write(
    enabled: boolean,
    moveInput: boolean,
    displayFacing: number | null,
    echoMs: number,
    jitterMs: number,
    alpha: number,
    frameDt: number,
    snapAgeMs: number,
    snapIntervalMs: number,
  ): NetFrameRecord {
    this.record ??= {
      enabled,
      moveInput,
      displayFacing,
      echoMs,
      jitterMs,
      alpha,
      frameDt,
      snapAgeMs,
      snapIntervalMs,
    };
    const { record } = this;
    record.enabled = enabled;
    record.moveInput = moveInput;
    record.displayFacing = displayFacing;
    record.echoMs = echoMs;
    record.jitterMs = jitterMs;
    record.alpha = alpha;
    record.frameDt = frameDt;
    record.snapAgeMs = snapAgeMs;
    record.snapIntervalMs = snapIntervalMs;
    return record;
  }

  /** A copy. */
  read(): NetFrameRecord | null {
    return this.record && { ...this.record };
  }
}
