import { soundEffects } from '../../../game/audio/soundEffects';
import { byId } from '../../kit/elements';

const SHOWN_MS = 1600;
const PROGRESS_MS = 2600;

/** The short line over the banner: why something was refused, or how far a quest has come. */
export class ErrorLine {
  private readonly root = byId('error-line');
  progressFeed: ((text: string) => void) | null = null;
  private timer = 0;
  private lastMirrored = '';

  constructor(
    private readonly mirror: (text: string) => void,
    private readonly announce: (text: string) => void,
  ) {}

  /** A key hammered on a cooldown fills the line again and again, but the log only once. Who can't see is told each time. */
  showError(text: string): void {
    if (!text.trim()) return;
    this.show(text, false, SHOWN_MS);
    soundEffects.error();
    if (text !== this.lastMirrored) this.mirror(text);
    else this.announce(text);
    this.lastMirrored = text;
  }

  showProgress(text: string): void {
    if (this.progressFeed) this.progressFeed(text);
    else this.show(text, true, PROGRESS_MS);
  }

  private show(text: string, isProgress: boolean, ms: number): void {
    this.root.textContent = text;
    this.root.classList.toggle('progress', isProgress);
    this.root.classList.add('shown');
    clearTimeout(this.timer);
    this.timer = window.setTimeout(() => this.root.classList.remove('shown'), ms);
  }
}
