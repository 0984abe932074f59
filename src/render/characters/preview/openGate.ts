/** Holds a preview's drawing back while its programs compile, but never for longer than `escapeMs`. */
export class PreviewOpenGate {
  linkedSig: string | null = null;
  isArmed = false;
  private armedAt = 0;
  private token = 0;

  constructor(private readonly escapeMs = 1500) {}

  /** False when there is nothing to wait for. */
  arm(signature: string | null, now: number): boolean {
    if (signature === null || this.isLinked(signature)) return false;
    this.token++;
    this.isArmed = true;
    this.armedAt = now;
    return true;
  }

  armedAgeMs(now: number): number {
    return this.isArmed ? now - this.armedAt : 0;
  }

  shouldRender(now: number): boolean {
    return !this.isArmed || this.armedAgeMs(now) >= this.escapeMs;
  }

  /** Gives up waiting, once; answers for how long it had. */
  takeEscape(now: number): number | null {
    if (!this.isArmed || !this.shouldRender(now)) return null;
    const age = this.armedAgeMs(now);
    this.isArmed = false;
    return age;
  }

  beginWarm(): number | null {
    return this.isArmed ? this.token : null;
  }

  /** False for a warm-up that was cancelled or overtaken meanwhile. */
  finishWarm(token: number, signature: string | null): boolean {
    if (token !== this.token) return false;
    this.linkedSig = signature;
    this.isArmed = false;
    return true;
  }

  cancel(): void {
    this.token++;
    this.isArmed = false;
  }

  noteLinked(signature: string | null): void {
    this.linkedSig = signature;
  }

  forgetLinked(): void {
    this.linkedSig = null;
  }

  isLinked(signature: string | null): boolean {
    return signature !== null && signature === this.linkedSig;
  }
}
