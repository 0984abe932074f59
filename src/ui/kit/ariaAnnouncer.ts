const DEFAULT_INTERVAL_MS = 1200;
/** Can't be heard, but makes a repeated text a change that screen readers read again. */
const REANNOUNCE_MARK = '\u00a0';

/** Feeds a polite live region no faster than it can be listened to; only the newest text waits. */
export class AriaAnnouncer {
  private pending: string | null = null;
  private lastAnnounce = -Infinity;
  private lastWritten = '';

  constructor(
    private readonly setText: (text: string) => void,
    private readonly interval = DEFAULT_INTERVAL_MS,
  ) {}

  push(text: string, now: number): void {
    if (!text.trim()) return;
    this.pending = text.trim();
    this.flush(now);
  }

  flush(now: number): void {
    if (this.pending === null || now - this.lastAnnounce < this.interval) return;
    this.lastWritten = this.pending === this.lastWritten ? this.pending + REANNOUNCE_MARK : this.pending;
    this.setText(this.lastWritten);
    this.pending = null;
    this.lastAnnounce = now;
  }
}
