import type { BuildLedgerSnapshot, BuildStats } from '../../game/perf/rendererStats';
import { rounded } from '../../game/perf/samples';

const SMOOTHING = 0.2;

/**
 * By the beginning of a kind: spans of the wall's clock, in which others worked too, and parts of what is recorded as a
 * whole say nothing about a frame.
 */
const NOT_IN_FRAME = /^(zone-wall|part):/;

export class BuildLedger {
  /** The running frame's; rewritten. */
  readonly frameSpend = { totalMs: 0, viewMs: 0, zoneMs: 0, count: 0, firstAtMs: 0 };
  private readonly kinds = new Map<string, BuildStats>();
  private readonly worst = { ms: 0, count: 0, atMs: 0 };
  private readonly slowest: BuildLedgerSnapshot['slowest'] = [];
  private readonly slowestLimit: number;

  constructor(slowestLimit = 24) {
    this.slowestLimit = Math.max(1, Math.floor(slowestLimit) || 1);
  }

  record(kind: string, ms: number, atMs = performance.now()): void {
    if (!(Number.isFinite(ms) && ms >= 0)) return;
    this.countKind(kind, ms, atMs);
    if (NOT_IN_FRAME.test(kind)) return;

    const { frameSpend, slowest } = this;
    if (frameSpend.count === 0) frameSpend.firstAtMs = atMs;
    frameSpend.count++;
    frameSpend.totalMs += ms;
    if (kind.startsWith('view:')) frameSpend.viewMs += ms;
    if (kind.startsWith('zone:')) frameSpend.zoneMs += ms;

    if (slowest.length >= this.slowestLimit) {
      if (ms <= slowest[slowest.length - 1].ms) return;
      slowest.pop();
    }
    let place = slowest.length;
    while (place > 0 && slowest[place - 1].ms < ms) place--;
    slowest.splice(place, 0, { kind, ms, atMs });
  }

  beginFrame(): void {
    const { frameSpend, worst } = this;
    if (frameSpend.totalMs > worst.ms) {
      worst.ms = frameSpend.totalMs;
      worst.count = frameSpend.count;
      worst.atMs = frameSpend.firstAtMs;
    }
    frameSpend.totalMs = frameSpend.viewMs = frameSpend.zoneMs = frameSpend.count = frameSpend.firstAtMs = 0;
  }

  snapshot(): BuildLedgerSnapshot {
    const { worst } = this;
    const shown = (kind: BuildStats): BuildStats => ({
      count: kind.count,
      lastMs: rounded(kind.lastMs),
      emaMs: rounded(kind.emaMs),
      maxMs: rounded(kind.maxMs),
      maxAtMs: Math.round(kind.maxAtMs),
      totalMs: rounded(kind.totalMs),
    });
    return {
      kinds: Object.fromEntries([...this.kinds].map(([name, kind]) => [name, shown(kind)])),
      worstFrame: { ms: rounded(worst.ms), count: worst.count, atMs: Math.round(worst.atMs) },
      slowest: this.slowest.map(({ kind, ms, atMs }) => ({ kind, ms: rounded(ms), atMs: Math.round(atMs) })),
    };
  }

  private countKind(kind: string, ms: number, atMs: number): void {
    let stats = this.kinds.get(kind);
    if (!stats) {
      stats = { count: 0, lastMs: 0, emaMs: ms, maxMs: -1, maxAtMs: 0, totalMs: 0 };
      this.kinds.set(kind, stats);
    }
    stats.count++;
    stats.lastMs = ms;
    stats.emaMs += (ms - stats.emaMs) * SMOOTHING;
    stats.totalMs += ms;
    if (ms <= stats.maxMs) return;
    stats.maxMs = ms;
    stats.maxAtMs = atMs;
  }
}

/** The page's one: much that is built has no renderer at hand. */
export const buildLedger = new BuildLedger();

/** Books a piece of work that the page's thread has just done. */
export function recordBuild(kind: string, startedAt: number): void {
  const now = performance.now();
  buildLedger.record(kind, now - startedAt, now);
}
