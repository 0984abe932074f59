import type { ClipStore } from './clipStore';
import { AUDIBLE_RANGE, type SoundStage, setPannerPos } from './soundStage';

const GLIDE = 0.25; // time constant, seconds
const NEAR = 5; // yards at full level
const RELEASE_MARGIN_MS = 200;

export type LoopPlace = [x?: number, y?: number, z?: number, maxDistance?: number, immediate?: boolean];

interface RunningLoop {
  key: string;
  source: AudioBufferSourceNode;
  volume: GainNode;
  panner: PannerNode | null;
  target: number;
  x?: number;
  y?: number;
  z?: number;
}

/** Waits for its clip; the newest wish wins. */
interface PendingLoop {
  key: string;
  variant: number;
  level: number;
  place: LoopPlace;
}

function release({ source, volume, panner }: RunningLoop): void {
  source.stop();
  for (const node of [source, volume, panner]) node?.disconnect();
}

/** Loops by name. Asking again for what already plays changes nothing, so callers may ask every frame. */
export class Loops {
  readonly running = new Map<string, RunningLoop>();
  private readonly pending = new Map<string, PendingLoop>();

  constructor(
    private readonly stage: SoundStage,
    private readonly store: ClipStore,
  ) {}

  /** Positional when x, y and z are given. It fades in, unless `immediate`. */
  loop(
    id: string,
    key: string,
    level: number,
    x?: number,
    y?: number,
    z?: number,
    maxDistance = AUDIBLE_RANGE,
    immediate = false,
  ): void {
    if ((this.running.get(id)?.key ?? key) !== key) this.unloop(id, 0);
    const known = this.running.get(id);
    const loop = known ?? this.start(id, key, level, [x, y, z, maxDistance, immediate]);
    if (!loop) return;
    const { panner, volume } = loop;
    if (panner && x !== undefined && y !== undefined && z !== undefined) {
      if (x !== loop.x || y !== loop.y || z !== loop.z) setPannerPos(panner, x, y, z);
      loop.x = x;
      loop.y = y;
      loop.z = z;
      if (panner.maxDistance !== maxDistance) panner.maxDistance = maxDistance;
    }
    const target = level * (this.store.entry(key)?.gain ?? 1);
    if (target === loop.target) return;
    loop.target = target;
    if (immediate && !known) volume.gain.value = target;
    else volume.gain.setTargetAtTime(target, this.stage.ctx.currentTime, GLIDE);
  }

  unloop(id: string, fade = 0.4): void {
    this.pending.delete(id);
    const loop = this.running.get(id);
    if (!loop) return;
    this.running.delete(id);
    if (fade <= 0) {
      release(loop);
      return;
    }
    loop.volume.gain.setTargetAtTime(0, this.stage.ctx.currentTime, fade / 3);
    setTimeout(() => release(loop), fade * 1000 + RELEASE_MARGIN_MS);
  }

  private start(id: string, key: string, level: number, place: LoopPlace): RunningLoop | null {
    const { stage, store } = this;
    const waiting = this.pending.get(id);
    const variant = waiting?.key === key ? waiting.variant : store.nextVariantIndex(key);
    const buffer = store.buffer(key, variant);
    if (!buffer) {
      if (store.hasFailed(key, variant)) this.pending.delete(id);
      else if (waiting?.key === key) Object.assign(waiting, { level, place });
      else void this.startWhenLoaded(id, { key, variant, level, place });
      return null;
    }
    const [x, y, z, maxDistance] = place;
    const placed = x !== undefined && y !== undefined && z !== undefined;
    const playbackRate = store.entry(key)?.playbackRate ?? 1;
    const span = store.loopSpans.get(buffer);
    const source = new AudioBufferSourceNode(stage.ctx, { buffer, loop: true, playbackRate, ...span });
    const volume = new GainNode(stage.ctx, { gain: 0 });
    const panner = placed ? stage.makePanner(x, y, z, NEAR, maxDistance) : null;
    source.connect(volume).connect(panner ?? stage.master);
    // Two fires side by side must not crackle in step.
    source.start(0, placed && !place[4] ? Math.random() * (span?.loopEnd ?? buffer.duration) : 0);
    store.commitVariant(key, variant);
    this.pending.delete(id);
    const loop = { key, source, volume, panner, target: -1, x, y, z };
    this.running.set(id, loop);
    return loop;
  }

  private async startWhenLoaded(id: string, wish: PendingLoop): Promise<void> {
    this.pending.set(id, wish);
    await this.store.loadBuffer(wish.key, wish.variant);
    if (this.pending.get(id) === wish) this.loop(id, wish.key, wish.level, ...wish.place);
  }
}
