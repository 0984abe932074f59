interface Entry {
  image: HTMLImageElement;
  status: 'loading' | 'ready' | 'failed';
  failures: number;
  retryFrame: number;
}

const MOST_PICTURES = 160;
const FIRST_RETRY_FRAMES = 30;

/** Badge, emote and marker pictures. One that fails is asked for again after ever longer waits. */
export class NameplateImageCache {
  /** The least recently used comes first. */
  private readonly entries = new Map<string, Entry>();
  private frame = 0;

  beginFrame(): void {
    this.frame++;
  }

  get(url: string): HTMLImageElement | null {
    if (!url) return null;
    let entry = this.entries.get(url);
    if (!entry || (entry.status === 'failed' && this.frame >= entry.retryFrame)) {
      entry = this.load(url, entry?.failures ?? 0);
    }
    this.entries.delete(url);
    this.entries.set(url, entry);
    if (this.entries.size > MOST_PICTURES) this.entries.delete(this.entries.keys().next().value ?? '');
    return entry.status === 'ready' ? entry.image : null;
  }

  private load(url: string, failures: number): Entry {
    const image = new Image();
    const entry: Entry = { image, status: 'loading', failures, retryFrame: this.frame };
    image.referrerPolicy = 'no-referrer';
    image.onload = () => {
      entry.status = 'ready';
    };
    image.onerror = () => {
      entry.status = 'failed';
      entry.retryFrame = this.frame + FIRST_RETRY_FRAMES * 2 ** Math.min(5, entry.failures++);
    };
    image.src = url;
    if (image.complete && image.naturalWidth > 0) entry.status = 'ready';
    return entry;
  }
}
