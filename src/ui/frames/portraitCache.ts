import type { Entity } from '../../game/sim/world/entity';
import type { HudPicture } from '../hud/services';
import { PortraitEncoder, portraitFraming } from './portraitEncoder';

const PORTRAIT_SIZE = 192; // pixels
const KEPT = 96;
const FIRST_RETRY_MS = 1000;
const LONGEST_RETRY_MS = 60_000;

interface Entry {
  url: string | null;
  /** Who to tell; null while no picture is being taken. */
  waiting: Set<() => void> | null;
  failures: number;
  retryAt: number;
}

/** Faces by look: ten wolves cost one picture. A look that can't be taken is tried ever more rarely. */
export class PortraitCache {
  private readonly entries = new Map<string, Entry>();

  constructor(
    private readonly picture: HudPicture,
    private readonly encoder = new PortraitEncoder(),
  ) {}

  urlOf(unit: Entity, onReady?: () => void): string | null {
    const key = this.picture.portraitKey(unit);
    const entry = this.entries.get(key) ?? { url: null, waiting: null, failures: 0, retryAt: 0 };
    // A map keeps the order of insertion, so its first key is the one unused the longest.
    this.entries.delete(key);
    this.entries.set(key, entry);
    if (this.entries.size > KEPT) this.entries.delete(this.entries.keys().next().value as string);
    if (!entry.url && !entry.waiting && performance.now() >= entry.retryAt) void this.take(unit, entry);
    if (onReady) entry.waiting?.add(onReady);
    return entry.url;
  }

  private async take(unit: Entity, entry: Entry): Promise<void> {
    const waiting = new Set<() => void>();
    entry.waiting = waiting;
    try {
      const bitmap = await this.picture.capturePortrait(unit, portraitFraming('headshot'), PORTRAIT_SIZE);
      entry.url = bitmap && (await this.encoder.encode(bitmap, PORTRAIT_SIZE));
    } catch (error) {
      console.warn('A portrait could not be taken', error);
    }
    entry.waiting = null;
    if (entry.url) for (const tell of waiting) tell();
    else entry.retryAt = performance.now() + Math.min(LONGEST_RETRY_MS, FIRST_RETRY_MS * 2 ** entry.failures++);
  }
}
