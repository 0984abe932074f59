/*
 * Keeps time as a plain number with a set of alarms beside it. Timers only enter the set, and
 * `advance` runs those that fall due, earliest first.
 */
import type { Clock } from '../platform';

interface Alarm {
  at: number;
  run: () => void;
  everyMs?: number;
}

/** Stands still until it is told to go on. */
export class HandClock implements Clock {
  private time = 1_800_000_000_000;
  private readonly alarms = new Set<Alarm>();

  now = (): number => this.time;
  setTimeout = (run: () => void, ms: number): Alarm => this.add({ at: this.time + ms, run });
  setInterval = (run: () => void, ms: number): Alarm => this.add({ at: this.time + ms, run, everyMs: ms });
  clearTimeout = (alarm: unknown): void => void this.alarms.delete(alarm as Alarm);
  clearInterval = this.clearTimeout;

  get armed(): number {
    return this.alarms.size;
  }

  advance(ms: number): void {
    const end = this.time + ms;
    // Looked up afresh each round, so alarms set or cleared by a callback count at once. With an
    // interval of 100, `advance(250)` runs it at 100 and 200 and leaves it due at 300.
    for (let next = this.nextBefore(end); next; next = this.nextBefore(end)) {
      this.time = Math.max(this.time, next.at);
      // Done before the callback runs, so that it can clear its own interval.
      if (next.everyMs) next.at += next.everyMs;
      else this.alarms.delete(next);
      next.run();
    }
    this.time = end;
  }

  private add(alarm: Alarm): Alarm {
    this.alarms.add(alarm);
    return alarm;
  }

  private nextBefore(end: number): Alarm | undefined {
    return [...this.alarms].filter(({ at }) => at <= end).sort((a, b) => a.at - b.at)[0];
  }
}
