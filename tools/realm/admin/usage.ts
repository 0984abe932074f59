// How often the realm has turned to each outside provider.

const MINUTE_MS = 60_000;

export const USAGE_WINDOWS = [
  { key: 'minute', labelKey: 'usage.windowMinute', minutes: 1 },
  { key: 'hour', labelKey: 'usage.windowHour', minutes: 60 },
  { key: 'day', labelKey: 'usage.windowDay', minutes: 24 * 60 },
];
const MINUTES_KEPT = 24 * 60;

export class Usage {
  /** Of each provider, its calls by the minute. */
  private readonly calls = new Map<string, Map<number, number>>();

  constructor(private readonly now: () => number) {}

  /** So that one that nobody has needed yet is listed too. */
  expect(provider: string | undefined): void {
    if (provider && !this.calls.has(provider)) this.calls.set(provider, new Map());
  }

  note(provider: string): void {
    this.expect(provider);
    const minutes = this.calls.get(provider) as Map<number, number>;
    const minute = Math.floor(this.now() / MINUTE_MS);
    minutes.set(minute, (minutes.get(minute) ?? 0) + 1);
    for (const old of minutes.keys()) {
      if (old > minute - MINUTES_KEPT) break;
      minutes.delete(old);
    }
  }

  metrics(): { labelKey: string; counts: Record<string, number> }[] {
    const minute = Math.floor(this.now() / MINUTE_MS);
    return Array.from(this.calls, ([provider, byMinute]) => ({
      labelKey: `usage.${provider}`,
      counts: Object.fromEntries(
        USAGE_WINDOWS.map(({ key, minutes }) => {
          const recent = [...byMinute].filter(([at]) => at > minute - minutes);
          return [key, recent.reduce((sum, [, calls]) => sum + calls, 0)];
        }),
      ),
    }));
  }
}
