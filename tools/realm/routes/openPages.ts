/** A page pings every 45 s: after two that didn't come, the visitor has left. */
const PRESENT_MS = 100_000;
/** Anybody may ping, under any number of names. */
const MAX_VISITS = 10_000;

/** Who has which kind of page open right now. Nothing of it is kept. */
export class OpenPages {
  /** In the order of their last ping. */
  private readonly visits = new Map<string, { page: string; at: number }>();

  constructor(private readonly now: () => number) {}

  note(visitorId: string, page: string): void {
    const key = JSON.stringify([visitorId, page]);
    this.visits.delete(key);
    this.visits.set(key, { page, at: this.now() });
    this.forgetTheGone();
  }

  visitorsByPage(): Map<string, number> {
    this.forgetTheGone();
    const counts = new Map<string, number>();
    for (const { page } of this.visits.values()) counts.set(page, (counts.get(page) ?? 0) + 1);
    return counts;
  }

  private forgetTheGone(): void {
    for (const [key, { at }] of this.visits) {
      if (at > this.now() - PRESENT_MS && this.visits.size <= MAX_VISITS) return;
      this.visits.delete(key);
    }
  }
}
