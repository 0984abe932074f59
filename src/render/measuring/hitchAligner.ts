import type { HitchFrameInput } from '../../game/perf/frameHitches';

/**
 * How long a frame took is known only when the next one begins. So the length that frame N is given is paired with the
 * work of frame N − 1.
 */
export class HitchAligner {
  private started = false;
  private startedBefore = false;
  private createdViews = 0;
  private rendererMs = 0;
  private submitMs = 0;
  /** Used again for each frame. */
  private readonly sample: HitchFrameInput = {
    atMs: 0,
    frameMs: 0,
    submitMs: 0,
    programs: 0,
    textures: 0,
    createdViews: 0,
    zoneBuildMs: 0,
    viewBuildMs: 0,
    rendererMs: 0,
    heapMb: 0,
  };

  /** The building times are those since the frame before began. */
  atStart(programs: number, textures: number, zoneBuildMs: number, viewBuildMs: number): void {
    const { sample } = this;
    this.started = true;
    sample.programs = programs;
    sample.textures = textures;
    sample.zoneBuildMs = zoneBuildMs;
    sample.viewBuildMs = viewBuildMs;
  }

  atEnd(
    nowMs: number,
    frameMs: number,
    submitMs: number,
    createdViews: number,
    rendererMs: number,
    heapMb: number,
  ): HitchFrameInput | null {
    const { sample } = this;
    const isWhole = this.started && this.startedBefore;
    sample.atMs = nowMs;
    sample.frameMs = frameMs;
    sample.heapMb = heapMb;
    sample.submitMs = this.submitMs;
    sample.createdViews = this.createdViews;
    sample.rendererMs = this.rendererMs;
    this.startedBefore = this.started;
    this.started = false;
    this.submitMs = submitMs;
    this.createdViews = createdViews;
    this.rendererMs = rendererMs;
    return isWhole ? sample : null;
  }

  reset(): void {
    this.started = this.startedBefore = false;
  }
}
