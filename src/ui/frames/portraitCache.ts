import { createKeyedRetry } from '../../game/files/keyedRetry';
import type { HudPicture, PortraitFramingName, PortraitSubject } from '../hud/services';
import { PortraitEncoder, portraitFraming } from './portraitEncoder';

const PORTRAIT_SIZE = 192; // pixels
const KEPT = 96;

interface Entry {
  url: string | null;
  /** Who to tell. */
  readonly waiting: Set<() => void>;
  /** Somebody has asked to see it; else it was only taken in advance. */
  wanted: boolean;
}

/** Faces by look: ten wolves cost one picture. A look that can't be taken is tried ever more rarely. */
export class PortraitCache {
  private readonly entries = new Map<string, Entry>();
  private readonly attempts = createKeyedRetry();

  constructor(
    private readonly picture: HudPicture,
    private readonly encoder = new PortraitEncoder(),
  ) {}

  urlOf(subject: PortraitSubject, onReady?: () => void, framing: PortraitFramingName = 'headshot'): string | null {
    const key = this.keyOf(subject, framing);
    const entry = this.entryOf(key);
    entry.wanted = true;
    if (!entry.url) {
      if (onReady) entry.waiting.add(onReady);
      this.attempts.request(key, performance.now(), () => this.take(subject, framing, entry));
    }
    return entry.url;
  }

  /** For a face that may be asked for later. It never takes the place of one that was. */
  async prepare(subject: PortraitSubject, framing: PortraitFramingName = 'headshot'): Promise<void> {
    const key = this.keyOf(subject, framing);
    if (this.entries.get(key)?.url || this.attempts.pending(key)) return;
    const entry = this.entryOf(key);
    if (!(await this.take(subject, framing, entry)) && !entry.wanted) this.entries.delete(key);
  }

  /** Lets go of what portraits are taken with; the next one makes it anew. */
  release(): void {
    this.picture.releaseStudio();
    this.encoder.reset();
    this.attempts.clear();
  }

  private keyOf(subject: PortraitSubject, framing: PortraitFramingName): string {
    return `${this.picture.portraitKey(subject)}|${framing}`;
  }

  /** A map keeps the order of insertion, so its first key is the one unused the longest. */
  private entryOf(key: string): Entry {
    const { entries } = this;
    const entry = entries.get(key) ?? { url: null, waiting: new Set(), wanted: false };
    entries.delete(key);
    entries.set(key, entry);
    if (entries.size > KEPT) {
      const spare =
        [...entries].find(([other, { wanted }]) => !wanted && other !== key) ?? entries.entries().next().value;
      if (spare) entries.delete(spare[0]);
    }
    return entry;
  }

  private async take(subject: PortraitSubject, framing: PortraitFramingName, entry: Entry): Promise<boolean> {
    const { encoder } = this;
    const how = encoder.takesBitmaps ? 'transfer' : 'readback';
    try {
      const shot = await this.picture.capturePortrait(subject, portraitFraming(framing), PORTRAIT_SIZE, how);
      entry.url = shot && (await encoder.encode(shot, PORTRAIT_SIZE));
    } catch (error) {
      console.warn('A portrait could not be taken', error);
    }
    // The worker has just been given up: the other way is left.
    if (!entry.url && how === 'transfer' && !encoder.takesBitmaps) return this.take(subject, framing, entry);
    if (!entry.url) return false;
    for (const tell of entry.waiting) tell();
    entry.waiting.clear();
    return true;
  }
}
