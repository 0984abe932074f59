/** At most so many in any stretch of so long, for each key. */
export class Throttle {
  private readonly times = new Map<string, number[]>();
  private sweepAt = 0;

  constructor(
    private readonly most: number,
    private readonly windowMs: number,
    private readonly now: () => number,
  ) {}

  /** Counts one and answers 0; or, with no room for it, answers the milliseconds until there is. */
  take(key: string): number {
    const now = this.now();
    if (now >= this.sweepAt) this.sweep(now);
    const recent = (this.times.get(key) ?? []).filter((at) => at > now - this.windowMs);
    if (recent.length >= this.most) return recent[0] + this.windowMs - now;
    this.times.set(key, [...recent, now]);
    return 0;
  }

  /** The last one turned out not to count. */
  giveBack(key: string): void {
    this.times.get(key)?.pop();
  }

  private sweep(now: number): void {
    for (const [key, times] of this.times) if (times.every((at) => at <= now - this.windowMs)) this.times.delete(key);
    this.sweepAt = now + this.windowMs;
  }
}
