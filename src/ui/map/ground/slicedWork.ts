const SLICE_MS = 6;
const IDLE_RESERVE_MS = 3;
/** A busy or hidden page has no idle moments; the work must end all the same. */
const PATIENCE_MS = 60;

/** Long work, done between frames in slices that nobody feels. What was asked for last goes first. */
export class SlicedWork {
  private readonly jobs: Iterator<unknown>[] = [];
  private scheduled = false;

  add(job: Iterator<unknown>): void {
    this.jobs.push(job);
    this.schedule();
  }

  /** For what may wait until all else is done. */
  addLast(job: Iterator<unknown>): void {
    this.jobs.unshift(job);
    this.schedule();
  }

  /** For what a player is looking at. The job that it passes keeps its place in its own work. */
  hurry(job: Iterator<unknown>): void {
    const index = this.jobs.indexOf(job);
    if (index >= 0) this.jobs.push(...this.jobs.splice(index, 1));
  }

  private schedule(): void {
    if (this.scheduled || this.jobs.length === 0) return;
    this.scheduled = true;
    if (typeof requestIdleCallback === 'function')
      requestIdleCallback((idle) => this.pump(idle), { timeout: PATIENCE_MS });
    else setTimeout(() => this.pump(), PATIENCE_MS);
  }

  private pump(idle?: IdleDeadline): void {
    const end = performance.now() + SLICE_MS;
    const hasTime = () => !idle || idle.didTimeout || idle.timeRemaining() > IDLE_RESERVE_MS;
    this.scheduled = false;
    do {
      if (this.jobs.at(-1)?.next().done) this.jobs.pop();
    } while (this.jobs.length > 0 && performance.now() < end && hasTime());
    this.schedule();
  }
}
