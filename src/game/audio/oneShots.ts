import { bufferKey, type ClipStore } from './clipStore';
import { type SoundStage, setPannerPos } from './soundStage';

export interface PlayOptions {
  gain?: number;
  rate?: number;
  /** Seconds, as are the last two. */
  cooldown?: number;
  cooldownKey?: string;
  jitter?: boolean;
  attack?: number;
  /** Also cuts the sound short, to attack and release together. */
  release?: number;
}

interface Voice {
  readonly volume: GainNode;
  readonly panner: PannerNode | null;
}

export const MOST_VOICES = 24;
const ENVELOPE_FLOOR = 0.0001;
/** A clip that loads later than `lateBy` seconds no longer belongs to what was seen. */
const IN_WORLD = { cooldown: 0.03, lateBy: 0.12, rateJitter: 0.06, gainJitter: 0.1 };
const IN_INTERFACE = { cooldown: 0, lateBy: 0.25, rateJitter: 0.05, gainJitter: 0 };

const around = (spread: number) => 1 + (Math.random() * 2 - 1) * spread;

/** Shapes a one-shot and starts it. */
export function applyEnvelope(
  source: AudioBufferSourceNode,
  { gain }: GainNode,
  level: number,
  now: number,
  options: PlayOptions,
): void {
  const release = Math.max(0, options.release ?? 0);
  source.start();
  if (release === 0 && (options.attack ?? 0) <= 0) {
    gain.value = level;
    return;
  }
  const attack = Math.max(0.001, options.attack ?? 0);
  gain.setValueAtTime(ENVELOPE_FLOOR, now);
  gain.linearRampToValueAtTime(level, now + attack);
  if (release === 0) return;
  const length = (source.buffer?.duration ?? Infinity) / (source.playbackRate.value || 1);
  const end = now + Math.min(length, attack + release);
  gain.setTargetAtTime(ENVELOPE_FLOOR, Math.max(now + attack, end - release), release / 3);
  source.stop(end + 0.03);
}

/** Sounds that play once. The cap and the cooldowns keep a busy fight from turning into noise. */
export class OneShots {
  active = 0;
  private readonly pendingOneShots = new Set<string>();
  /** Kept for the next sounds: browsers clear old nodes away by the hundred, and the picture stands still meanwhile. */
  private readonly idle: Voice[] = [];

  constructor(
    private readonly stage: SoundStage,
    private readonly store: ClipStore,
  ) {}

  /** Without a place it is heard the same from everywhere. Answers whether it started. */
  play(
    key: string,
    at: readonly [x: number, y: number, z: number] | null,
    options: PlayOptions,
    variant?: number,
  ): boolean {
    const { stage, store } = this;
    if (at && stage.tooFar(at[0], at[2])) return false;
    const rules = at ? IN_WORLD : IN_INTERFACE;
    const { gain = 1, rate = 1, cooldown = rules.cooldown, jitter = true } = options;
    const cooldownKey = (at && options.cooldownKey) ?? key;
    // Most of what a crowd's fight asks for ends here.
    if (this.active >= MOST_VOICES || stage.isCoolingDown(cooldownKey, cooldown)) return false;
    const take = variant ?? store.nextVariantIndex(key);
    const buffer = store.buffer(key, take);
    if (!buffer) {
      this.whenLoaded(key, take, rules.lateBy, () => this.play(key, at, options, take));
      return false;
    }
    if (at || cooldown > 0) stage.startCooldown(cooldownKey);
    store.commitVariant(key, take);

    const entry = store.entry(key);
    const playbackRate = rate * (entry?.playbackRate ?? 1) * (jitter ? around(rules.rateJitter) : 1);
    const level = gain * (entry?.gain ?? 1) * (jitter ? around(rules.gainJitter) : 1);
    const source = new AudioBufferSourceNode(stage.ctx, { buffer, playbackRate });
    const voice = this.takeVoice(at);
    source.connect(voice.volume);
    this.active++;
    source.onended = () => {
      this.active--;
      source.disconnect();
      this.idle.push(voice);
    };
    applyEnvelope(source, voice.volume, level, stage.ctx.currentTime, options);
    return true;
  }

  private takeVoice(at: readonly [x: number, y: number, z: number] | null): Voice {
    const { idle, stage } = this;
    const index = idle.findIndex(({ panner }) => (panner !== null) === (at !== null));
    if (index < 0) {
      const voice = { volume: new GainNode(stage.ctx), panner: at && stage.makePanner(...at) };
      voice.volume.connect(voice.panner ?? stage.master);
      return voice;
    }
    const [voice] = idle.splice(index, 1);
    voice.volume.gain.cancelScheduledValues(0);
    if (voice.panner && at) setPannerPos(voice.panner, ...at);
    return voice;
  }

  private whenLoaded(key: string, variant: number, lateBy: number, replay: () => void): void {
    const cacheKey = bufferKey(key, variant);
    if (this.pendingOneShots.has(cacheKey)) return;
    this.pendingOneShots.add(cacheKey);
    const { ctx } = this.stage;
    const askedAt = ctx.currentTime;
    void this.store.loadBuffer(key, variant).then((buffer) => {
      this.pendingOneShots.delete(cacheKey);
      if (buffer && ctx.currentTime - askedAt < lateBy) replay();
    });
    // On a slow line every take would otherwise be missed once.
    this.store.preload(key);
  }
}
