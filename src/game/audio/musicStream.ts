import { artAddress } from '../files/artAddress';
import { audioUnlock } from './audioUnlock';
import { musicUrl } from './musicTracks';

/** Seconds that a stream plays on unheard: its fade has ended, and a fight that flares up again finds it where it was. */
const SILENCE_DELAY = 8;
/** Seconds between two attempts at a file that could not be fetched. */
const RETRY_DELAY = 10;

/** One looping track with a level of its own. It is fetched when it is first wanted, and rests when it is not. */
export class MusicStream {
  element: HTMLAudioElement | null = null;
  target = 0;
  readonly level: GainNode;
  private silentAt = -1;
  private retryAt = 0;

  constructor(
    private readonly ctx: AudioContext,
    readonly track: string,
    output: AudioNode,
  ) {
    this.level = new GainNode(ctx, { gain: 0 });
    this.level.connect(output);
  }

  /** `timeConstant` is about a third of the seconds that the fade is heard to take. */
  fadeTo(target: number, timeConstant: number): void {
    if (target === this.target) return;
    this.target = target;
    this.level.gain.setTargetAtTime(target, this.ctx.currentTime, timeConstant);
  }

  /** As far as the browser cares to fetch ahead. */
  get isFetched(): boolean {
    return this.element !== null && this.element.readyState === this.element.HAVE_ENOUGH_DATA;
  }

  ensureElement(): HTMLAudioElement {
    if (this.element) return this.element;
    this.element = Object.assign(new Audio(artAddress(musicUrl(this.track))), { loop: true, preload: 'auto' });
    this.ctx.createMediaElementSource(this.element).connect(this.level);
    return this.element;
  }

  rewindIfResting(): void {
    if (this.element?.paused) this.element.currentTime = 0;
  }

  /** A start that the browser refuses is tried again with the next call, and with the player's next touch. */
  keep(playing: boolean): void {
    const now = this.ctx.currentTime;
    if (playing) {
      this.silentAt = -1;
      const element = this.ensureElement();
      audioUnlock.resumeWhenAllowed(this.ctx);
      // What could not be fetched is asked for again by this alone.
      if (element.error && now >= this.retryAt) {
        this.retryAt = now + RETRY_DELAY;
        element.load();
      }
      if (element.paused) audioUnlock.play(element, () => this.silentAt < 0);
    } else if (this.silentAt < 0) this.silentAt = now;
    else if (now - this.silentAt > SILENCE_DELAY) this.element?.pause();
  }
}
