// Every frame that took too long, with what had happened in it.
import { rounded } from './samples';

/**
 * Source of the type, of the zeroed counters and of the hitch rules in the diagnosis, which follow
 * this order. Which cause wins for a frame is decided in classifyHitch.
 */
export const HITCH_CAUSES = [
  'shader-compile',
  'texture-upload',
  'zone-build',
  'view-create',
  'gc',
  'off-frame',
  'other',
] as const;
export type HitchCause = (typeof HITCH_CAUSES)[number];

/**
 * What the caller measures for one frame. Programs and textures are running counts, and the
 * sampler works out the change itself.
 */
export interface HitchFrameInput {
  atMs: number;
  frameMs: number;
  submitMs: number;
  /** Live counts. */
  programs: number;
  textures: number;
  createdViews: number;
  zoneBuildMs: number;
  viewBuildMs: number;
  rendererMs: number;
  /** 0 where the heap can't be read. */
  heapMb: number;
}

/**
 * Holds changes since the frame before, not the counts themselves; a negative delta means that
 * some were released.
 */
export interface HitchRecord {
  atMs: number;
  frameMs: number;
  submitMs: number;
  programDelta: number;
  textureDelta: number;
  createdViews: number;
  zoneBuildMs: number;
  viewBuildMs: number;
  rendererMs: number;
  heapDropMb: number;
  cause: HitchCause;
}

export interface HitchSummary {
  frames: number;
  hitches: number;
  byCause: Record<HitchCause, number>;
  programGrowthFrames: number;
  programsAdded: number;
  /** Oldest first. */
  recent: HitchRecord[];
}

const ZONE_BUILD_MS = 4;
const COLLECTED_MB = 8;

/** The first that holds. */
export function classifyHitch(frame: Omit<HitchRecord, 'cause'>): HitchCause {
  // Several things can happen in one frame, so order matters: a frame with a new program and a new
  // texture counts as 'shader-compile' only.
  if (frame.programDelta > 0) return 'shader-compile';
  if (frame.textureDelta > 0) return 'texture-upload';
  if (frame.zoneBuildMs >= ZONE_BUILD_MS) return 'zone-build';
  if (frame.createdViews > 0) return 'view-create';
  if (frame.heapDropMb >= COLLECTED_MB) return 'gc';
  // With nothing else to blame, the renderer's share decides: 20 ms of a 50 ms frame is less than
  // half, so the time went elsewhere.
  return frame.rendererMs < frame.frameMs / 2 ? 'off-frame' : 'other';
}

const noCauses = () => Object.fromEntries(HITCH_CAUSES.map((cause) => [cause, 0])) as Record<HitchCause, number>;

/**
 * Keeps its state in the closure, so each sampler counts for itself. Frames must be passed in
 * order, one call each, since every delta is taken against the call before.
 */
export function createFrameHitchSampler({ hitchFrameMs = 33, recentLimit = 60 } = {}) {
  const recent: HitchRecord[] = [];
  let byCause = noCauses();
  const totals = { frames: 0, hitches: 0, programGrowthFrames: 0, programsAdded: 0 };
  // -1 means that no frame has been seen. The first one then has deltas of 0, and programs that
  // already existed aren't taken for new ones.
  const last = { programs: -1, textures: -1, heapMb: 0 };

  return {
    frame(input: HitchFrameInput): HitchRecord | null {
      totals.frames++;
      const programDelta = last.programs < 0 ? 0 : input.programs - last.programs;
      const textureDelta = last.textures < 0 ? 0 : input.textures - last.textures;
      // Updated on smooth frames too, before the early return, so that a hitch is charged only
      // with what changed in its own frame.
      last.programs = input.programs;
      last.textures = input.textures;
      let heapDropMb = 0;
      // An unreadable heap leaves the last reading in place, so the next readable one is compared
      // with that.
      if (input.heapMb > 0) {
        // Rounded to a tenth, and growth counts as 0: from 120 to 111.5 MB is a drop of 8.5,
        // enough for 'gc'.
        if (last.heapMb > 0) heapDropMb = Math.max(0, Math.round((last.heapMb - input.heapMb) * 10) / 10);
        last.heapMb = input.heapMb;
      }
      // Counted before the check for a hitch, so the totals include programs added in smooth
      // frames.
      if (programDelta > 0) {
        totals.programGrowthFrames++;
        totals.programsAdded += programDelta;
      }
      if (input.frameMs < hitchFrameMs) return null;

      const frame = {
        atMs: Math.round(input.atMs),
        frameMs: rounded(input.frameMs),
        submitMs: rounded(input.submitMs),
        programDelta,
        textureDelta,
        createdViews: input.createdViews,
        zoneBuildMs: rounded(input.zoneBuildMs),
        viewBuildMs: rounded(input.viewBuildMs),
        rendererMs: rounded(input.rendererMs),
        heapDropMb,
      };
      const record = { ...frame, cause: classifyHitch(frame) };
      totals.hitches++;
      byCause[record.cause]++;
      recent.push(record);
      // Only the list is limited; the totals and byCause still include the records that fall out.
      if (recent.length > recentLimit) recent.shift();
      return record;
    },
    // Copies the counters and each record, so a summary doesn't change as more frames arrive, and
    // its holder can't alter the sampler.
    summary: (): HitchSummary => ({
      ...totals,
      byCause: { ...byCause },
      recent: recent.map((record) => ({ ...record })),
    }),
    reset(): void {
      totals.frames = totals.hitches = totals.programGrowthFrames = totals.programsAdded = 0;
      // Back to unseen, so the first frame after a reset isn't compared with one from before it.
      last.programs = last.textures = -1;
      last.heapMb = 0;
      byCause = noCauses();
      recent.length = 0;
    },
  };
}
