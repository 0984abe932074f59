import { soundEffects } from '../../../game/audio/soundEffects';
import { byId } from '../../kit/elements';

const SHOWN_MS = 1600;
const PROGRESS_MS = 2600;

/** The short line over the banner: why something was refused, or how far a quest has come. */
export class ErrorLine {
  private readonly errorEl = byId('error-line');
  progressFeed: ((text: string) => void) | null = null;
  private errorTimer = 0;
  private lastMirroredErrorText = '';

  constructor(
    private readonly mirror: (text: string) => void,
    private readonly announce: (text: string) => void,
  ) {}

  /** A key hammered on a cooldown fills the line again and again, but the log only once. Who can't see is told each time. */
  showLocalizedError(text: string): void {
    if (!text.trim()) return;
    this.show(text, false, SHOWN_MS);
    soundEffects.error();
    if (text !== this.lastMirroredErrorText) this.mirror(text);
    else this.announce(text);
    this.lastMirroredErrorText = text;
  }

  showProgress(text: string): void {
    if (this.progressFeed) this.progressFeed(text);
    else this.show(text, true, PROGRESS_MS);
  }

  private show(text: string, isProgress: boolean, ms: number): void {
    this.errorEl.textContent = text;
    this.errorEl.classList.toggle('progress', isProgress);
    this.errorEl.classList.add('shown');
    clearTimeout(this.errorTimer);
    this.errorTimer = window.setTimeout(() => this.errorEl.classList.remove('shown'), ms);
  }
}
