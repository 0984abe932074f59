import { TICK_SECONDS, TIMER_EPSILON } from '../content/shared/constants';

/** Five ticks: a slow machine or a hidden page slows the world, and never makes it race. */
const MOST_OWED_SECONDS = 0.25;

/** Cuts frames of any length into the world's fixed ticks. */
export class TickClock {
  private owed = 0;

  /** How far the picture stands between the last two ticks, 0 to 1. */
  get alpha(): number {
    return this.owed / TICK_SECONDS;
  }

  /** Answers how many ticks are due. */
  advance(seconds: number): number {
    this.owed = Math.min(this.owed + seconds, MOST_OWED_SECONDS);
    const ticks = Math.floor(this.owed / TICK_SECONDS + TIMER_EPSILON);
    this.owed = Math.max(0, this.owed - ticks * TICK_SECONDS);
    return ticks;
  }
}
