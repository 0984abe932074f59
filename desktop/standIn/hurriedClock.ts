import type { Clock, Timer } from '../platform';
import { systemClock } from '../systemClock';

interface Alarm {
  handle: Timer;
  dueAt: number;
  run: () => void;
}

/** The system's own, which a test may hurry: what would be due within a time is done at once. */
export class HurriedClock implements Clock {
  private readonly alarms = new Set<Alarm>();
  now = systemClock.now;

  setTimeout = (run: () => void, ms: number): Alarm => {
    const ring = (): void => {
      this.clearTimeout(alarm);
      run();
    };
    const alarm: Alarm = { handle: systemClock.setTimeout(ring, ms), dueAt: this.now() + ms, run: ring };
    this.alarms.add(alarm);
    return alarm;
  };

  setInterval = (run: () => void, ms: number): Alarm => {
    const alarm: Alarm = { handle: systemClock.setInterval(run, ms), dueAt: this.now() + ms, run };
    this.alarms.add(alarm);
    return alarm;
  };

  clearTimeout = (timer: Timer): void => {
    const alarm = timer as Alarm;
    // One call ends either kind.
    systemClock.clearTimeout(alarm.handle);
    this.alarms.delete(alarm);
  };
  clearInterval = this.clearTimeout;

  hurry(ms: number): void {
    const end = this.now() + ms;
    for (const alarm of [...this.alarms]) if (alarm.dueAt <= end) alarm.run();
  }
}
