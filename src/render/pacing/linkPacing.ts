// How many links may be under way at once. Too many stall the page, since every frame that asks the driver waits for
// them; so the window widens while links settle quickly and halves when they don't.
import type { LinkWindowStats } from '../../game/perf/rendererStats';
import { recordRendererWatchdog } from './watchdog';

type Clock = () => number;
const MOST_TRANSITIONS = 32;
const count = (links: number): number => (Number.isFinite(links) ? Math.max(0, links) : 0);

export interface LinkPacingKnobs {
  source: 'default' | 'query';
  mode: 'adaptive' | 'limited' | 'unlimited';
  linksPerSecond: number;
  burst: number;
  compileBatchRoots: number | null;
  hardMaxMs: number | null;
}

/** The switches of the address count only beside `perf`, for measuring. */
export function readLinkPacingKnobs(search: string): LinkPacingKnobs {
  const query = new URLSearchParams(search);
  const given = (name: string) => (query.has('perf') ? query.get(name) : null);
  const positive = (name: string) => {
    const value = Number(given(name));
    return Number.isFinite(value) && value > 0 ? value : null;
  };
  const asksAdaptive = given('linkmode') === 'adaptive';
  const isAdaptive = asksAdaptive || given('linkrate') === null;
  const rate = positive('linkrate');
  return {
    source: given('linkrate') === null && !asksAdaptive ? 'default' : 'query',
    mode: isAdaptive ? 'adaptive' : rate ? 'limited' : 'unlimited',
    linksPerSecond: isAdaptive ? Infinity : (rate ?? Infinity),
    burst: positive('linkburst') ?? 8,
    compileBatchRoots: positive('compileroots'),
    hardMaxMs: positive('prewarmdeadline'),
  };
}

export class TokenBucket {
  readonly unlimited: boolean;
  charged = 0;
  private readonly rate: number;
  private readonly burst: number;
  private left: number;
  private refilledAt: number;

  constructor(
    linksPerSecond: number,
    burst: number,
    private readonly now: Clock,
  ) {
    this.unlimited = !(linksPerSecond > 0 && Number.isFinite(linksPerSecond));
    this.rate = this.unlimited ? Infinity : linksPerSecond;
    this.left = this.burst = this.unlimited ? Infinity : burst;
    this.refilledAt = now();
  }

  tokens(): number {
    if (this.unlimited) return Infinity;
    const now = this.now();
    this.left = Math.min(this.burst, this.left + ((now - this.refilledAt) * this.rate) / 1000);
    this.refilledAt = now;
    return this.left;
  }

  waitMs(): number {
    const tokens = this.tokens();
    return tokens >= 1 ? 0 : Math.ceil(((1 - tokens) * 1000) / this.rate);
  }

  /** May go below nothing, so that a unit of many links delays those after it. */
  charge(links: number): void {
    this.charged += count(links);
    if (!this.unlimited) this.left = this.tokens() - count(links);
  }
}

export interface LinkWindowOptions {
  minWindowLinks: number;
  maxWindowLinks: number;
  initialWindowLinks: number;
  initialLinkEstimate: number;
  increaseLinks: number;
  fastSettlementMs: number;
  slowSettlementMs: number;
  noProgressMs: number;
  maxSleepMs: number;
}
const WINDOW: LinkWindowOptions = {
  minWindowLinks: 2,
  maxWindowLinks: 24,
  initialWindowLinks: 6,
  initialLinkEstimate: 2,
  increaseLinks: 2,
  fastSettlementMs: 120,
  slowSettlementMs: 600,
  noProgressMs: 8000,
  maxSleepMs: 16,
};

type WindowState = 'ramp' | 'steady' | 'backoff' | 'stalled' | 'revealed';
interface InFlight {
  submittedAt: number;
  links: number;
  cheap: boolean;
}

export class AdaptiveLinkWindow {
  state: WindowState = 'ramp';
  windowLinks: number;
  readonly options: LinkWindowOptions;
  private readonly inFlight = new Map<string, InFlight>();
  private readonly transitions: LinkWindowStats['transitions'] = [];
  private readonly seen = { submittedUnits: 0, settledUnits: 0, failedUnits: 0, backoffCount: 0, noProgressCount: 0 };
  private estimate: number;
  private syncEnds = 0;
  private maxObserved: number;
  private peakInFlight = 0;
  private lastProgressAt: number;
  private lastSettlementMs: number | null = null;

  constructor(
    private readonly now: Clock,
    given: Partial<LinkWindowOptions> = {},
  ) {
    const wanted = { ...WINDOW, ...given };
    const atLeast = (value: number, least: number) => (Number.isFinite(value) ? Math.max(least, value) : least);
    const minWindowLinks = atLeast(wanted.minWindowLinks, 1);
    const maxWindowLinks = atLeast(wanted.maxWindowLinks, minWindowLinks);
    const fastSettlementMs = atLeast(wanted.fastSettlementMs, 0);
    this.options = {
      minWindowLinks,
      maxWindowLinks,
      initialWindowLinks: Math.min(maxWindowLinks, atLeast(wanted.initialWindowLinks, minWindowLinks)),
      initialLinkEstimate: atLeast(wanted.initialLinkEstimate, 1),
      increaseLinks: atLeast(wanted.increaseLinks, 1),
      fastSettlementMs,
      slowSettlementMs: atLeast(wanted.slowSettlementMs, fastSettlementMs),
      noProgressMs: atLeast(wanted.noProgressMs, 1),
      maxSleepMs: atLeast(wanted.maxSleepMs, 1),
    };
    this.windowLinks = this.maxObserved = this.options.initialWindowLinks;
    this.estimate = this.options.initialLinkEstimate;
    this.lastProgressAt = now();
  }

  private get inFlightLinks(): number {
    let links = 0;
    for (const unit of this.inFlight.values()) links += unit.links;
    return links;
  }

  /** True when the next unit may be submitted, false when none may any more, else the milliseconds to sleep. */
  slot(): boolean | number {
    if (this.isFinal) return false;
    const idleMs = this.now() - this.lastProgressAt;
    const { noProgressMs, maxSleepMs } = this.options;
    if (this.inFlight.size > 0 && idleMs >= noProgressMs) {
      this.seen.noProgressCount++;
      this.enter('stalled', 'no-progress');
      return false;
    }
    if (this.inFlight.size === 0 || this.inFlightLinks + this.estimate <= this.windowLinks) return true;
    return Math.min(maxSleepMs, noProgressMs - idleMs);
  }

  submit(id: string): void {
    if (this.inFlight.has(id)) return;
    if (this.inFlight.size === 0) this.lastProgressAt = this.now();
    this.inFlight.set(id, { submittedAt: this.now(), links: this.estimate, cheap: false });
    this.seen.submittedUnits++;
    this.peakInFlight = Math.max(this.peakInFlight, this.inFlightLinks);
  }

  syncEnd(id: string, links: number): void {
    const unit = this.inFlight.get(id);
    if (!unit) return;
    unit.cheap = Number.isFinite(links) && links <= 0;
    unit.links = links > 0 && Number.isFinite(links) ? links : 1;
    this.peakInFlight = Math.max(this.peakInFlight, this.inFlightLinks);
    this.estimate =
      this.syncEnds++ === 0 ? unit.links : Math.max(1, Math.round(this.estimate * 0.75 + unit.links * 0.25));
  }

  settle(id: string, failed = false): void {
    const unit = this.inFlight.get(id);
    if (!unit) return;
    this.inFlight.delete(id);
    this.lastProgressAt = this.now();
    if (failed) {
      this.seen.failedUnits++;
      this.backOff('failed');
      return;
    }
    this.seen.settledUnits++;
    this.lastSettlementMs = Math.max(0, this.now() - unit.submittedAt);
    if (this.isFinal) return;
    const { fastSettlementMs, slowSettlementMs, increaseLinks, maxWindowLinks } = this.options;
    if (this.lastSettlementMs <= fastSettlementMs) {
      if (unit.cheap) return;
      this.windowLinks = Math.min(maxWindowLinks, this.windowLinks + increaseLinks);
      this.maxObserved = Math.max(this.maxObserved, this.windowLinks);
      this.enter(this.windowLinks === maxWindowLinks ? 'steady' : 'ramp', 'fast-settlement');
    } else if (this.lastSettlementMs >= slowSettlementMs) this.backOff('slow-settlement');
    else this.enter('steady', 'mid-settlement');
  }

  reveal(): void {
    this.enter('revealed', 'reveal');
  }

  snapshot() {
    const { state, windowLinks, options, seen } = this;
    return {
      state,
      windowLinks,
      minWindowLinks: options.minWindowLinks,
      maxWindowLinks: options.maxWindowLinks,
      maxWindowObserved: this.maxObserved,
      estimatedLinksPerUnit: this.estimate,
      inFlightLinks: this.inFlightLinks,
      inFlightUnits: this.inFlight.size,
      peakInFlightLinks: this.peakInFlight,
      ...seen,
      lastSettlementMs: this.lastSettlementMs,
      transitions: [...this.transitions],
    };
  }

  private get isFinal(): boolean {
    return this.state === 'stalled' || this.state === 'revealed';
  }

  private backOff(reason: string): void {
    if (this.isFinal) return;
    this.windowLinks = Math.max(this.options.minWindowLinks, Math.floor(this.windowLinks / 2));
    this.seen.backoffCount++;
    this.enter('backoff', reason);
  }

  private enter(to: WindowState, reason: string): void {
    if (to === this.state) return;
    const { windowLinks, inFlightLinks, state: from } = this;
    if (this.transitions.length < MOST_TRANSITIONS)
      this.transitions.push({ atMs: Math.round(this.now()), from, to, reason, windowLinks, inFlightLinks });
    this.state = to;
  }
}

export interface LaneLimits {
  laneMaxMs: number;
  /** Settlements in a row that brought no new program. */
  zeroDeltaStreakLimit: number;
  minZeroDeltaSettles: number;
  noUsefulLinkMs: number;
}
const LANE: LaneLimits = { laneMaxMs: 8000, zeroDeltaStreakLimit: 24, minZeroDeltaSettles: 8, noUsefulLinkMs: 1500 };

/** Ends the submitting once it brings nothing new, or has gone on for too long. */
export class LaneLimiter {
  private readonly limits: LaneLimits;
  private startedAt: number | null = null;
  private usefulAt = 0;
  private latestAt = 0;
  private reason: 'lane-max' | 'no-useful-link' | null = null;
  private readonly seen = {
    submissions: 0,
    usefulSettles: 0,
    zeroDeltaSettles: 0,
    zeroDeltaStreak: 0,
    syncEnds: 0,
    zeroDeltaSyncEnds: 0,
  };

  constructor(limits: Partial<LaneLimits> = {}) {
    this.limits = { ...LANE, ...limits };
  }

  submit(now: number): void {
    if (!Number.isFinite(now)) return;
    if (this.startedAt === null) this.startedAt = this.usefulAt = now;
    this.latestAt = Math.max(this.latestAt, now);
    this.seen.submissions++;
  }

  syncEnd(links: number): void {
    this.seen.syncEnds++;
    if (links === 0) this.seen.zeroDeltaSyncEnds++;
  }

  settle(now: number, links: number | undefined): void {
    this.latestAt = Math.max(this.latestAt, now);
    if (links === undefined) return;
    if (links > 0) {
      this.seen.usefulSettles++;
      this.seen.zeroDeltaStreak = 0;
      this.usefulAt = now;
    } else {
      this.seen.zeroDeltaSettles++;
      this.seen.zeroDeltaStreak++;
    }
  }

  shouldStop(now: number) {
    const { limits, seen, startedAt } = this;
    const elapsedMs = startedAt === null ? 0 : now - startedAt;
    if (startedAt !== null && !this.reason) {
      const streak = seen.zeroDeltaStreak;
      const isUseless =
        streak >= limits.zeroDeltaStreakLimit ||
        (streak >= limits.minZeroDeltaSettles && now - this.usefulAt >= limits.noUsefulLinkMs);
      if (elapsedMs >= limits.laneMaxMs) this.reason = 'lane-max';
      else if (isUseless) this.reason = 'no-useful-link';
    }
    return { stop: this.reason !== null, reason: this.reason, elapsedMs, submissions: seen.submissions };
  }

  snapshot() {
    const { startedAt, latestAt, usefulAt, reason } = this;
    return {
      ...this.seen,
      elapsedMs: startedAt === null ? 0 : latestAt - startedAt,
      sinceUsefulMs: startedAt === null ? 0 : latestAt - usefulAt,
      stopped: reason !== null,
      reason,
    };
  }
}

export class LinkRateController {
  readonly knobs: LinkPacingKnobs;
  readonly budget: TokenBucket;
  readonly window: AdaptiveLinkWindow | null;
  private readonly lane: LaneLimiter;
  private readonly linksOf = new Map<string, number>();
  private chargedLinks = 0;
  private stopNoted = false;

  constructor(
    search: string,
    private readonly now: Clock = () => performance.now(),
    private readonly sleep = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms)),
    limits: Partial<LaneLimits> = {},
  ) {
    this.knobs = readLinkPacingKnobs(search);
    this.budget = new TokenBucket(this.knobs.linksPerSecond, this.knobs.burst, now);
    this.window = this.knobs.mode === 'adaptive' ? new AdaptiveLinkWindow(now) : null;
    this.lane = new LaneLimiter(limits);
  }

  /** False when nothing more may be submitted. */
  async awaitSlot(cancelled: () => boolean): Promise<boolean> {
    while (!cancelled()) {
      const slot = this.window ? this.window.slot() : this.budget.waitMs() || true;
      if (typeof slot === 'boolean') return slot;
      await this.sleep(slot);
    }
    return false;
  }

  markSubmitted(id: string): void {
    this.lane.submit(this.now());
    this.window?.submit(id);
  }

  markSyncEnd(id: string, links: number): void {
    const known = count(links);
    this.chargedLinks += known;
    this.linksOf.set(id, known);
    this.lane.syncEnd(known);
    if (this.window) this.window.syncEnd(id, known);
    else this.budget.charge(known);
  }

  markSettled(id: string): void {
    this.lane.settle(this.now(), this.linksOf.get(id));
    this.linksOf.delete(id);
    this.window?.settle(id);
  }

  markFailed(id: string): void {
    this.linksOf.delete(id);
    this.window?.settle(id, true);
  }

  markReveal(): void {
    this.window?.reveal();
  }

  shouldStop(now = this.now()) {
    const verdict = this.lane.shouldStop(now);
    if (verdict.stop && !this.stopNoted) {
      this.stopNoted = true;
      const { reason, elapsedMs, submissions } = verdict;
      recordRendererWatchdog({ kind: 'submit-stop', key: reason ?? 'unknown', ageMs: elapsedMs, units: submissions });
    }
    return verdict;
  }

  receipt(compileBatchRoots: number, hardMaxMs: number) {
    const { knobs, window, budget } = this;
    const limited = knobs.mode === 'limited';
    return {
      available: true,
      source: knobs.source,
      mode: knobs.mode,
      linksPerSecond: limited ? knobs.linksPerSecond : null,
      burst: window ? null : knobs.burst,
      compileBatchRoots,
      hardMaxMs,
      chargedLinks: window ? this.chargedLinks : budget.charged,
      scope: window ? 'compile-unit-lifecycle' : 'compile-unit-sync-prologue',
      submitStop: this.lane.snapshot(),
      ...(window && { adaptive: window.snapshot() }),
    };
  }
}
