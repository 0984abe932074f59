// How much preparing may a frame bear: each piece of work asks before it runs. The budget learns what its kind costs.
import { isArrivalPriority } from './gpuPriority';

export interface GpuPrepBudgetOptions {
  /** What a frame should take. */
  targetFrameMs: number;
  /** Always granted, and as a share of the frame when frames take longer than that. */
  minSliceMs: number;
  overrunSliceShare: number;
  /** Refusals after which work runs all the same. */
  maxDeferFrames: number;
  cosmeticMaxDeferFrames: number;
  /** Of a kind that has never been measured. */
  unknownCostMs: number;
  emaAlpha: number;
  frameEmaAlpha: number;
}

export interface AdmissionRequest {
  kind: string;
  cls: 'actionable' | 'visible' | 'approaching' | 'cosmetic' | (string & {});
  priority: number;
  /** Asked for while the world is hidden behind the loading cover. */
  cover: boolean;
  deferredFrames: number;
}

const REASONS = [
  'actionable-floor',
  'fits',
  'progress',
  'starvation',
  'legacy',
  'first-sample',
  'cover',
  'no-headroom',
  'unknown-cap',
  'pressure',
  'cover-not-arrival',
] as const;
export type AdmissionReason = (typeof REASONS)[number];

export interface AdmissionDecision {
  admit: boolean;
  reason: AdmissionReason;
  predictedMs: number;
  /** Given with a refusal. */
  headroomMs?: number;
}

const DEFAULTS: GpuPrepBudgetOptions = {
  targetFrameMs: 1000 / 60,
  minSliceMs: 1,
  overrunSliceShare: 0.1,
  maxDeferFrames: 30,
  cosmeticMaxDeferFrames: 240,
  unknownCostMs: 4,
  emaAlpha: 0.25,
  frameEmaAlpha: 0.1,
};
const SHARES: ReadonlySet<string> = new Set(['overrunSliceShare', 'emaAlpha', 'frameEmaAlpha']);
const MOST_KINDS = 64;

const shown = (ms: number): number => Math.round(ms * 100) / 100;

function validOptions(given: Partial<GpuPrepBudgetOptions>): GpuPrepBudgetOptions {
  const options = { ...DEFAULTS };
  for (const [name, value] of Object.entries(given) as [keyof GpuPrepBudgetOptions, number | undefined][]) {
    if (value === undefined || !Number.isFinite(value) || value <= 0 || (SHARES.has(name) && value > 1)) continue;
    options[name] = name.endsWith('Frames') ? Math.max(1, Math.floor(value)) : value;
  }
  return options;
}

/** A label names its thing after a colon; the cost is that of the kind. */
export const kindOf = (label: string): string => label.split(':', 1)[0].trim().toLowerCase() || 'work';

export class GpuPrepBudget {
  private readonly options: GpuPrepBudgetOptions;
  private readonly kinds = new Map<string, { emaMs: number; samples: number }>();
  private readonly decisions = Object.fromEntries(REASONS.map((reason) => [reason, 0])) as Record<
    AdmissionReason,
    number
  >;
  private frameEmaMs: number;
  private frameSamples = 0;
  private spentMs = 0;
  private unknownAdmitted = false;
  private progressGranted = false;
  private degrading = false;
  private legacy = false;

  constructor(options: Partial<GpuPrepBudgetOptions> = {}) {
    this.options = validOptions(options);
    this.frameEmaMs = this.options.targetFrameMs;
  }

  noteFrame(frameMs: number, targetMs?: number): void {
    const { options } = this;
    if (targetMs !== undefined && Number.isFinite(targetMs) && targetMs > 0) options.targetFrameMs = targetMs;
    this.spentMs = 0;
    this.unknownAdmitted = this.progressGranted = false;
    if (!Number.isFinite(frameMs) || frameMs < 0) return;
    if (this.frameSamples++ === 0) this.frameEmaMs = frameMs;
    else this.frameEmaMs += (frameMs - this.frameEmaMs) * options.frameEmaAlpha;
  }

  /** Whether the quality governor is taking something away just now. */
  notePressure(degrading: boolean): void {
    this.degrading = degrading;
  }

  /** Frames that overrun still leave a slice, or a slow machine would never be done. */
  headroomMs(): number {
    const { minSliceMs, overrunSliceShare, targetFrameMs } = this.options;
    const slice = Math.max(minSliceMs, this.frameEmaMs * overrunSliceShare);
    return Math.max(0, Math.max(slice, targetFrameMs - this.frameEmaMs) - this.spentMs);
  }

  predictMs(kind: string): number {
    return this.kinds.get(kindOf(kind))?.emaMs ?? this.options.unknownCostMs;
  }

  record(kind: string, ms: number): void {
    if (!Number.isFinite(ms) || ms < 0) return;
    const key = kindOf(kind);
    const known = this.kinds.get(key);
    if (known) {
      known.emaMs += (ms - known.emaMs) * this.options.emaAlpha;
      known.samples++;
    } else if (this.kinds.size < MOST_KINDS) this.kinds.set(key, { emaMs: ms, samples: 1 });
  }

  admit(request: AdmissionRequest): AdmissionDecision {
    const predictedMs = this.predictMs(request.kind);
    const headroomMs = this.headroomMs();
    const [admit, reason] = this.judge(request, predictedMs, headroomMs);
    this.decisions[reason]++;
    return admit ? { admit, reason, predictedMs } : { admit, reason, predictedMs, headroomMs };
  }

  private judge(
    { kind, cls, priority, cover, deferredFrames }: AdmissionRequest,
    predictedMs: number,
    headroomMs: number,
  ): [admit: boolean, reason: AdmissionReason] {
    if (this.legacy) return [true, 'legacy'];
    if (cover) return isArrivalPriority(priority) ? [true, 'cover'] : [false, 'cover-not-arrival'];
    if (cls === 'actionable') return [true, 'actionable-floor'];
    const { maxDeferFrames, cosmeticMaxDeferFrames } = this.options;
    const deferred = Number.isFinite(deferredFrames) ? deferredFrames : 0;
    if (deferred >= (cls === 'cosmetic' ? cosmeticMaxDeferFrames : maxDeferFrames)) return [true, 'starvation'];
    if (cls === 'cosmetic' && this.degrading) return [false, 'pressure'];
    const isKnown = this.kinds.has(kindOf(kind));
    const isSeen = cls === 'visible' || cls === 'approaching';
    if (isSeen && !this.progressGranted && isKnown && headroomMs > 0 && predictedMs > headroomMs) {
      this.progressGranted = true;
      return [true, 'progress'];
    }
    if (!isKnown) {
      if (this.unknownAdmitted) return [false, 'unknown-cap'];
      this.unknownAdmitted = true;
      return [true, 'first-sample'];
    }
    return predictedMs <= headroomMs ? [true, 'fits'] : [false, 'no-headroom'];
  }

  spend(ms: number): void {
    if (Number.isFinite(ms) && ms > 0) this.spentMs += ms;
  }

  setLegacy(on: boolean): void {
    this.legacy = on;
  }

  snapshot() {
    const kinds = [...this.kinds].map(([kind, { emaMs, samples }]) => ({ kind, emaMs: shown(emaMs), samples }));
    return {
      frameEmaMs: shown(this.frameEmaMs),
      headroomMs: shown(this.headroomMs()),
      spentThisFrameMs: shown(this.spentMs),
      legacy: this.legacy,
      degrading: this.degrading,
      kinds: kinds.sort((a, b) => b.emaMs - a.emaMs || (a.kind < b.kind ? -1 : 1)),
      decisions: { ...this.decisions },
    };
  }
}
