// How often the realm has turned to each of its helpers.

const MINUTE_MS = 60_000;

export const USAGE_WINDOWS = [
  { key: 'minute', labelKey: 'usage.windowMinute', minutes: 1 },
  { key: 'hour', labelKey: 'usage.windowHour', minutes: 60 },
  { key: 'day', labelKey: 'usage.windowDay', minutes: 24 * 60 },
];
const MINUTES_KEPT = 24 * 60;

export class Usage {
  /** Of each helper, its calls by the minute. */
  private readonly calls = new Map<string, Map<number, number>>();

  constructor(private readonly now: () => number) {}

  /** So that one that nobody has needed yet is listed too. */
  expect(helper: string | undefined): void {
    if (helper && !this.calls.has(helper)) this.calls.set(helper, new Map());
  }

  note(helper: string): void {
    this.expect(helper);
    const minutes = this.calls.get(helper) as Map<number, number>;
    const minute = Math.floor(this.now() / MINUTE_MS);
    minutes.set(minute, (minutes.get(minute) ?? 0) + 1);
    for (const old of minutes.keys()) {
      if (old > minute - MINUTES_KEPT) break;
      minutes.delete(old);
    }
  }

  metrics(): { labelKey: string; counts: Record<string, number> }[] {
    const minute = Math.floor(this.now() / MINUTE_MS);
    return Array.from(this.calls, ([helper, byMinute]) => ({
      labelKey: `usage.${helper}`,
      counts: Object.fromEntries(
        USAGE_WINDOWS.map(({ key, minutes }) => {
          const recent = [...byMinute].filter(([at]) => at > minute - minutes);
          return [key, recent.reduce((sum, [, calls]) => sum + calls, 0)];
        }),
      ),
    }));
  }
}
