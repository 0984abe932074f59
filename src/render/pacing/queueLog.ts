// What the queue of GPU work has done, for the performance report: who cost the page time, and who kept whom waiting.

interface Unit {
  label: string;
  priority: number;
  startedAt: number;
  waitMs: number;
  syncMs: number;
  frameGapMs: number;
  settled: boolean;
}
interface Wait {
  label: string;
  priority: number;
  waitMs: number;
  /** Who had the turn last while it waited. */
  blockedBy: string | null;
  blockedByPriority: number | null;
  waitedOnTailCap: boolean;
  tails: number;
}

const LIST_LENGTH = 8;
const WINDOW_MS = 10_000;
const MOST_RECENT = 256;
/** A turn that held the page for so long, or waits for the driver so long, is a stall. */
const STALL = { syncMs: 50, tailMs: 5000 };

const rounded = (ms: number): number => Math.round(ms * 10) / 10;

/** Keeps the largest few, largest first. */
function keepLargest<Item>(list: Item[], item: Item, size: (item: Item) => number): void {
  const place = list.findIndex((other) => size(other) < size(item));
  if (place < 0 && list.length >= LIST_LENGTH) return;
  list.splice(place < 0 ? list.length : place, 0, item);
  list.length = Math.min(list.length, LIST_LENGTH);
}

export class QueueLog {
  private readonly slowest: Unit[] = [];
  private readonly blockiest: Unit[] = [];
  private readonly longestWaits: Wait[] = [];
  private readonly stalled: Unit[] = [];
  private readonly recent: Unit[] = [];
  private readonly tails = new Set<Unit>();
  private readonly sinceFrame: Unit[] = [];
  private readonly totals = { units: 0, totalSyncMs: 0, worstSyncMs: 0, totalFrameGapMs: 0, worstFrameGapMs: 0 };
  private worstUnsharedFrameGapMs = 0;
  private worstWaitMs = 0;
  private stallCount = 0;
  private tailCaps = 0;
  private active: Unit | null = null;
  private last: Unit | null = null;
  private freeSince = 0;
  private lastFrameAt: number | null = null;

  constructor(private readonly now: () => number) {}

  begin(label: string, priority: number, queuedAt: number): Unit {
    const startedAt = this.now();
    const waitMs = startedAt - queuedAt;
    const blocker = this.freeSince > queuedAt ? this.last : null;
    const wait = {
      label,
      priority,
      waitMs,
      blockedBy: blocker?.label ?? null,
      blockedByPriority: blocker?.priority ?? null,
      waitedOnTailCap: this.tailCaps > 0,
      tails: this.tails.size,
    };
    this.tailCaps = 0;
    this.worstWaitMs = Math.max(this.worstWaitMs, waitMs);
    keepLargest(this.longestWaits, wait, (one) => one.waitMs);
    const unit = { label, priority, startedAt, waitMs, syncMs: 0, frameGapMs: 0, settled: false };
    this.active = this.last = unit;
    return unit;
  }

  /** The task has handed over to the driver. Answers how long it held the page. */
  endSync(unit: Unit): number {
    const { totals, recent } = this;
    unit.syncMs = this.now() - unit.startedAt;
    totals.units++;
    totals.totalSyncMs += unit.syncMs;
    totals.worstSyncMs = Math.max(totals.worstSyncMs, unit.syncMs);
    keepLargest(this.slowest, unit, ({ syncMs }) => syncMs);
    if (unit.syncMs >= STALL.syncMs) this.noteStall(unit);
    this.sinceFrame.push(unit);
    this.tails.add(unit);
    recent.push(unit);
    if (recent.length > MOST_RECENT) recent.shift();
    return unit.syncMs;
  }

  /** The next one may begin, though the driver may still be at work. */
  endTurn(): void {
    this.active = null;
    this.freeSince = this.now();
  }

  settle(unit: Unit): void {
    unit.settled = true;
    this.tails.delete(unit);
    if (unit.syncMs < STALL.syncMs && this.now() - unit.startedAt >= STALL.tailMs) this.noteStall(unit);
  }

  noteTailCap(unit: Unit): void {
    this.tailCaps++;
    this.noteStall(unit);
  }

  noteFrame(now: number): void {
    const { sinceFrame, totals } = this;
    const gap = this.lastFrameAt === null ? 0 : now - this.lastFrameAt;
    this.lastFrameAt = now;
    if (sinceFrame.length === 0) return;
    totals.totalFrameGapMs += gap;
    totals.worstFrameGapMs = Math.max(totals.worstFrameGapMs, gap);
    if (sinceFrame.length === 1) this.worstUnsharedFrameGapMs = Math.max(this.worstUnsharedFrameGapMs, gap);
    for (const unit of sinceFrame) {
      unit.frameGapMs = gap;
      keepLargest(this.blockiest, unit, ({ frameGapMs }) => frameGapMs);
    }
    sinceFrame.length = 0;
  }

  stats(pending: number) {
    const now = this.now();
    const aged = ({ label, priority, startedAt }: Unit) => ({ label, priority, ageMs: rounded(now - startedAt) });
    const cost = ({ label, priority, syncMs, frameGapMs }: Unit) => ({
      label,
      priority,
      syncMs: rounded(syncMs),
      frameGapMs: rounded(frameGapMs),
    });
    const { totals } = this;
    return {
      units: totals.units,
      totalSyncMs: rounded(totals.totalSyncMs),
      worstSyncMs: rounded(totals.worstSyncMs),
      totalFrameGapMs: rounded(totals.totalFrameGapMs),
      worstFrameGapMs: rounded(totals.worstFrameGapMs),
      worstUnsharedFrameGapMs: rounded(this.worstUnsharedFrameGapMs),
      pending,
      stallCount: this.stallCount,
      active: this.active && aged(this.active),
      waitingTails: [...this.tails].map(aged),
      stalls: this.stalled.map((unit) => ({ ...aged(unit), settled: unit.settled })),
      slowest: this.slowest.map(cost),
      blockiest: this.blockiest.map(cost),
      worstWaitMs: rounded(this.worstWaitMs),
      longestWaits: this.longestWaits.map((wait) => ({ ...wait, waitMs: rounded(wait.waitMs) })),
      recent: this.recentStats(now),
    };
  }

  private noteStall(unit: Unit): void {
    this.stallCount++;
    if (this.stalled.includes(unit)) return;
    this.stalled.push(unit);
    if (this.stalled.length > LIST_LENGTH) this.stalled.shift();
  }

  private recentStats(now: number) {
    const units = this.recent.filter(({ startedAt }) => startedAt >= now - WINDOW_MS);
    const summary = (some: Unit[]) => ({
      units: some.length,
      worstSyncMs: rounded(Math.max(0, ...some.map(({ syncMs }) => syncMs))),
      worstFrameGapMs: rounded(Math.max(0, ...some.map(({ frameGapMs }) => frameGapMs))),
      worstWaitMs: rounded(Math.max(0, ...some.map(({ waitMs }) => waitMs))),
    });
    const total = (some: Unit[], of: (unit: Unit) => number) => rounded(some.reduce((sum, unit) => sum + of(unit), 0));
    const priorities = [...new Set(units.map(({ priority }) => priority))].sort((a, b) => b - a);
    return {
      windowMs: WINDOW_MS,
      ...summary(units),
      totalSyncMs: total(units, ({ syncMs }) => syncMs),
      totalFrameGapMs: total(units, ({ frameGapMs }) => frameGapMs),
      lanes: priorities.map((priority) => {
        const own = units.filter((unit) => unit.priority === priority);
        return { priority, ...summary(own), totalWaitMs: total(own, ({ waitMs }) => waitMs) };
      }),
    };
  }
}
