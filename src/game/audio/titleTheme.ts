import { artAddress } from '../files/artAddress';
import { musicUrl, TITLE_TRACK } from './musicTracks';
import { streamAsHeard } from './streamAsHeard';

const FADE_STEP_MS = 50;
/** Of the level, each step: gone in about three seconds. */
const FADE_KEEPS = 0.92;

/** The music of the start screens: a plain stream, which needs no audio context and so no click to be made. */
export class TitleTheme {
  readonly element = Object.assign(new Audio(), { preload: 'none', loop: true });
  private over = false;

  constructor() {
    streamAsHeard(this.element, artAddress(musicUrl(TITLE_TRACK)));
  }

  /** Before the first click most browsers refuse. */
  setPlaying(on: boolean): void {
    if (this.over) return;
    if (on) this.element.play().catch(() => {});
    else this.element.pause();
  }

  /** For good: the world has music of its own. */
  fadeOut(): void {
    const { element } = this;
    this.over = true;
    // Counted here, for some phones ignore an element's volume.
    let level = element.volume;
    const timer = setInterval(() => {
      level *= FADE_KEEPS;
      element.volume = level;
      if (level > 0.003) return;
      element.pause();
      clearInterval(timer);
    }, FADE_STEP_MS);
  }
}
