import type { Crowd } from '../households';

type Caller = string | readonly Crowd[];

const crowdsIn = (caller: Caller): readonly Crowd[] =>
  typeof caller === 'string' ? [{ key: caller, worth: 1 }] : caller;

/** At most so many in any stretch of so long, for each key or household. */
export class Throttle {
  private readonly times = new Map<string, number[]>();
  private sweepAt = 0;

  constructor(
    private readonly most: number,
    private readonly windowMs: number,
    private readonly now: () => number,
  ) {}

  /** Counts one and answers 0; or, with no room for it, answers the milliseconds until there is. */
  take(caller: Caller): number {
    const now = this.now();
    if (now >= this.sweepAt) this.sweep(now);
    const counts = crowdsIn(caller).map(({ key, worth }) => ({ key, worth, recent: this.recent(key, now) }));
    const full = counts.filter(({ recent, worth }) => recent.length >= this.most * worth);
    if (full.length > 0) return Math.max(...full.map(({ recent }) => recent[0])) + this.windowMs - now;
    for (const { key, recent } of counts) {
      recent.push(now);
      this.times.set(key, recent);
    }
    return 0;
  }

  /** The last one turned out not to count. */
  giveBack(caller: Caller): void {
    for (const { key } of crowdsIn(caller)) this.times.get(key)?.pop();
  }

  /** In place: a whole network's are thousands. */
  private recent(key: string, now: number): number[] {
    const times = this.times.get(key) ?? [];
    const first = times.findIndex((at) => at > now - this.windowMs);
    times.splice(0, first < 0 ? times.length : first);
    return times;
  }

  private sweep(now: number): void {
    for (const [key, times] of this.times) if (times.every((at) => at <= now - this.windowMs)) this.times.delete(key);
    this.sweepAt = now + this.windowMs;
  }
}

/** So many at once, and from then on so many a second. */
export class Allowance {
  /** When all of it is there again. Whoever isn't listed has all of it. */
  private readonly wholeAt = new Map<string, number>();
  private sweepAt = 0;

  constructor(
    private readonly atOnce: number,
    private readonly aSecond: number,
    private readonly now: () => number,
  ) {}

  /** False when there is nothing left for him. */
  take(caller: Caller): boolean {
    const now = this.now();
    const wholeAgainMs = (this.atOnce / this.aSecond) * 1000;
    if (now >= this.sweepAt) {
      for (const [key, at] of this.wholeAt) if (at <= now) this.wholeAt.delete(key);
      this.sweepAt = now + wholeAgainMs;
    }
    const after = crowdsIn(caller).map(({ key, worth }) => {
      const at = Math.max(now, this.wholeAt.get(key) ?? 0) + 1000 / this.aSecond / worth;
      return { key, at };
    });
    if (after.some(({ at }) => at - now > wholeAgainMs)) return false;
    for (const { key, at } of after) this.wholeAt.set(key, at);
    return true;
  }
}
