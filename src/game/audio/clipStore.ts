import { artAddress } from '../files/artAddress';
import { openParcel, takeFromParcel } from '../files/parcels';
import { persistently } from '../files/persistently';
import type { ClipCatalogue, SfxClipEntry } from './clips';
import { type LoopSpan, loopSpanOf, mp3LoopPath, readsOgg } from './mp3Loops';

/** Against 1 for every other take. */
export const REPEAT_VARIANT_WEIGHT = 0.25;
/** Seconds of padding that an MP3 encoder puts before the sound. */
const MP3_DELAY = 0.02506;

/** No clip key holds a `#`. */
export const bufferKey = (key: string, variant: number): string => (variant === 0 ? key : `${key}#${variant}`);

function peakOf(samples: Float32Array): number {
  let peak = 0;
  for (let i = 0; i < samples.length; i++) peak = Math.max(peak, Math.abs(samples[i]));
  return peak;
}

/**
 * Cuts exactly the encoder's padding, unless the browser has done so and the sound begins at once. A cut at a
 * threshold would keep the smear before a hard attack, and every hit would come late and soft.
 */
export function withoutMp3Delay(ctx: BaseAudioContext, decoded: AudioBuffer): AudioBuffer {
  const delay = Math.round(MP3_DELAY * decoded.sampleRate);
  const first = decoded.getChannelData(0);
  if (first.length <= delay || peakOf(first.subarray(0, delay)) > peakOf(first) / 4) return decoded;
  const cut = ctx.createBuffer(decoded.numberOfChannels, decoded.length - delay, decoded.sampleRate);
  for (let channel = 0; channel < decoded.numberOfChannels; channel++) {
    cut.getChannelData(channel).set(decoded.getChannelData(channel).subarray(delay));
  }
  return cut;
}

const fetchAlone = (url: string): Promise<ArrayBuffer | null> =>
  persistently(async () => {
    const response = await fetch(artAddress(url));
    return response.ok ? response.arrayBuffer() : null;
  });

/** Fetches each take once and keeps it. A take that failed is never asked for again. */
export class ClipStore {
  readonly buffers = new Map<string, AudioBuffer>();
  /** Of those that don't repeat as a whole. */
  readonly loopSpans = new WeakMap<AudioBuffer, LoopSpan>();
  private readonly loading = new Map<string, Promise<AudioBuffer | null>>();
  private readonly failedLoads = new Set<string>();
  private readonly lastVariant = new Map<string, number>();
  private readonly clipsReady: Promise<void>;

  /** Loads wait for `pack`, so that its files win over the built-in ones. */
  constructor(
    private readonly ctx: BaseAudioContext,
    private clips: ClipCatalogue,
    pack: Promise<ClipCatalogue>,
  ) {
    this.clipsReady = pack.then((table) => {
      this.clips = table;
    });
  }

  entry(key: string): SfxClipEntry | undefined {
    return this.clips.get(key);
  }

  buffer(key: string, variant: number): AudioBuffer | undefined {
    return this.buffers.get(bufferKey(key, variant));
  }

  hasFailed(key: string, variant: number): boolean {
    return this.failedLoads.has(bufferKey(key, variant));
  }

  /** Doesn't remember its choice: that is `commitVariant`, once the take really plays. */
  nextVariantIndex(key: string): number {
    const count = this.entry(key)?.variants.length ?? 1;
    const last = this.lastVariant.get(key);
    let chosen = 0;
    let total = 0;
    // Each candidate takes over with its share of the weight so far, which draws by weight in one pass.
    for (let variant = 0; variant < count; variant++) {
      if (this.hasFailed(key, variant)) continue;
      const weight = variant === last ? REPEAT_VARIANT_WEIGHT : 1;
      total += weight;
      if (Math.random() * total < weight) chosen = variant;
    }
    return chosen;
  }

  commitVariant(key: string, variant: number): void {
    this.lastVariant.set(key, variant);
  }

  /** All takes of a clip. */
  preload(key: string): void {
    const count = this.entry(key)?.variants.length ?? 1;
    for (let variant = 0; variant < count; variant++) void this.loadBuffer(key, variant);
  }

  preloadStartup(): void {
    openParcel('sounds');
    for (const [key, { preload }] of this.clips) if (preload === 'startup') this.preload(key);
  }

  loadBuffer(key: string, variant = 0): Promise<AudioBuffer | null> {
    const cacheKey = bufferKey(key, variant);
    const cached = this.buffers.get(cacheKey);
    if (cached || this.failedLoads.has(cacheKey)) return Promise.resolve(cached ?? null);
    const load =
      this.loading.get(cacheKey) ??
      this.fetchTake(key, variant)
        .catch(() => null)
        .then((buffer) => {
          if (buffer) this.buffers.set(cacheKey, buffer);
          else this.failedLoads.add(cacheKey);
          this.loading.delete(cacheKey);
          return buffer;
        });
    this.loading.set(cacheKey, load);
    return load;
  }

  private async fetchTake(key: string, variant: number): Promise<AudioBuffer | null> {
    await this.clipsReady;
    const entry = this.entry(key);
    const wanted = entry?.variants[variant]?.url;
    const isStandIn = entry?.loop && wanted?.includes('.ogg') && !readsOgg();
    const url = isStandIn ? mp3LoopPath(key) : wanted;
    const file = url && ((await takeFromParcel(url)) ?? (await fetchAlone(url)));
    if (!file) return null;
    const span = isStandIn && loopSpanOf(file);
    const decoded = await this.ctx.decodeAudioData(file);
    const buffer = url.includes('.mp3') ? withoutMp3Delay(this.ctx, decoded) : decoded;
    if (span) this.loopSpans.set(buffer, span);
    return buffer;
  }
}
