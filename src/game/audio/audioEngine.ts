import type { Id } from '../content/shared/constants';
import type { BiomeId } from '../content/zones/zoneDef';
import { isPageHidden, nextPaint, onPageHiddenChange } from '../settings/pageHidden';
import { type AbilityAudioOptions, AbilitySounds } from './abilitySounds';
import { Ambience, type AmbientPoint } from './ambience';
import { audioUnlock, newAudioContext } from './audioUnlock';
import { ClipStore } from './clipStore';
import { clips, SFX_PACK_URL } from './clips';
import type { AbilityPhase } from './cues';
import { fetchSfxPack } from './fetchSfxPack';
import { Loops } from './loops';
import { engineClipKeys, type MountEngineState, stepMountEngineSound } from './mountEngines';
import { OneShots, type PlayOptions } from './oneShots';
import { installProceduralBuffers, makeNoiseBuffer } from './proceduralBuffers';
import { catalogHashOf } from './sfxPackManifest';
import { SoundStage } from './soundStage';
import { Synthesizer } from './synthesis';

export type { PlayOptions };

const WAKE_EVERY_MS = 1000;
const MOUNT_ENGINE = { level: 0.85, stopFade: 0.15, startSecondsUntilLoaded: 1 };

// biome-ignore format: a table
const NECROMANCY_CUES = {
  lichTransform: { key: 'impact_shadow', name: 'transform', gain: 0.95, rate: 0.68, cooldown: 0.5, attack: 0.02, release: 0.65 },
  lichHeartbeat: { key: 'impact_bone', name: 'heartbeat', gain: 0.2, rate: 0.55, cooldown: 2.8, attack: 0.025, release: 0.22 },
  soul: { key: 'proj_shadow', name: 'soul', gain: 0.62, rate: 0.74, cooldown: 0.12, attack: 0.015, release: 0.48 },
};

function buildGraph() {
  const ctx = newAudioContext();
  const stage = new SoundStage(ctx);
  const store = new ClipStore(ctx, clips, fetchSfxPack(SFX_PACK_URL, catalogHashOf(clips), clips));
  const loops = new Loops(stage, store);
  const synthesizer = new Synthesizer(ctx, makeNoiseBuffer(ctx));
  return {
    ctx,
    stage,
    store,
    loops,
    synthesizer,
    oneShots: new OneShots(stage, store),
    ambience: new Ambience(stage, loops),
    abilities: new AbilitySounds(stage, synthesizer),
  };
}

/** All sound but music. Before `init`, and on a machine without sound, every call does nothing. */
export class AudioEngine {
  graph: ReturnType<typeof buildGraph> | null = null;
  footstepsEnabled = true;
  private volume = 1;
  private readonly mountEngines = new Map<Id, MountEngineState>();

  /** Call it inside a click. */
  init(): void {
    if (this.graph) return;
    try {
      this.graph = buildGraph();
    } catch {
      return;
    }
    const { ctx, store } = this.graph;
    this.setVolume(this.volume);
    audioUnlock.resumeWhenAllowed(ctx);
    store.preloadStartup();
    // Not within the click, whose button would hang meanwhile. Without the memory for them these few are silent.
    nextPaint()
      .then(() => installProceduralBuffers(ctx, store.buffers))
      .catch(() => {});
    // A hidden page has no frames, and nobody would end the loop of a cast.
    onPageHiddenChange((hidden) => {
      (hidden ? ctx.suspend() : ctx.resume()).catch(() => {});
      // After a call or another app a browser may refuse that, and give no answer.
      if (!hidden) audioUnlock.resumeWhenAllowed(ctx);
    });
    // Nothing tells when there is a loudspeaker again.
    setInterval(() => isPageHidden() || audioUnlock.resumeWhenAllowed(ctx), WAKE_EVERY_MS);
  }

  /** Null while it rests: all that was asked for meanwhile would sound at once afterwards. */
  private get awake() {
    const { graph } = this;
    return graph && (graph.ctx.state === 'running' || graph.ctx.currentTime === 0) ? graph : null;
  }

  setVolume(volume: number): void {
    this.volume = volume;
    if (this.graph) this.graph.stage.master.gain.value = volume;
  }

  setListener(x: number, y: number, z: number, forwardX: number, forwardY: number, forwardZ: number): void {
    this.graph?.stage.setListener(x, y, z, forwardX, forwardY, forwardZ);
  }

  preload(key: string): void {
    this.graph?.store.preload(key);
  }

  isBuffered(key: string): boolean {
    return this.graph?.store.buffer(key, 0) !== undefined;
  }

  /** Whether there is any take of the clip to fetch. */
  hasVariants(key: string): boolean {
    return this.graph?.store.entry(key) !== undefined;
  }

  /** Answers whether a voice started now. */
  playAt(key: string, x: number, y: number, z: number, options: PlayOptions = {}): boolean {
    return this.awake?.oneShots.play(key, [x, y, z], options) ?? false;
  }

  playUi(key: string, options: PlayOptions = {}): void {
    this.awake?.oneShots.play(key, null, options);
  }

  loop(...wish: Parameters<Loops['loop']>): void {
    this.graph?.loops.loop(...wish);
  }

  unloop(id: string, fade?: number): void {
    this.graph?.loops.unloop(id, fade);
  }

  ambience(
    biome: BiomeId,
    inDungeon: boolean,
    weather: 'rain' | 'snow' | null,
    nearWater: boolean,
    crowd?: number,
    points?: readonly AmbientPoint[],
  ): void {
    this.graph?.ambience.update(biome, inDungeon, weather, nearWater, crowd, points);
  }

  abilityAudio(
    phase: AbilityPhase,
    palette: string,
    power: number,
    x: number,
    y: number,
    z: number,
    options: AbilityAudioOptions = {},
  ): void {
    this.awake?.abilities.play(phase, palette, power, x, y, z, options);
  }

  goalHorn(): void {
    this.graph?.synthesizer.goalHorn(this.graph.stage.master);
  }

  /** Cooldowns are kept by `id`, or else by the spot. */
  necromancy(kind: string, x: number, y: number, z: number, id?: Id | string): void {
    const { key, name, ...options } =
      NECROMANCY_CUES[kind === 'lichTransform' || kind === 'lichHeartbeat' ? kind : 'soul'];
    const scope = id ?? `${Math.round(4 * x)}:${Math.round(4 * z)}`;
    this.playAt(key, x, y, z, { ...options, jitter: false, cooldownKey: `necromancy:${name}:${scope}` });
  }

  /** To be called every frame. False for a mount that has no engine. */
  mountEngine(x: number, y: number, z: number, mountKey: string, moving: boolean, entityId: Id): boolean {
    const keys = engineClipKeys(mountKey);
    if (!keys || !this.graph) return keys !== undefined;
    const { ctx, store } = this.graph;
    const { level, stopFade, startSecondsUntilLoaded } = MOUNT_ENGINE;
    const startSeconds = store.buffer(keys.startKey, 0)?.duration ?? startSecondsUntilLoaded;
    const { next, action } = stepMountEngineSound(
      this.mountEngines.get(entityId),
      moving,
      ctx.currentTime,
      startSeconds,
    );
    this.mountEngines.set(entityId, next);
    if (action === 'playStart') this.playAt(keys.startKey, x, y, z, { gain: level, cooldown: 0, jitter: false });
    if (action === 'playStop') this.playAt(keys.stopKey, x, y, z, { gain: level, cooldown: 0 });
    if (next.state === 'moving') this.loop(`mountEngine:${entityId}`, keys.loopKey, level, x, y, z, undefined, true);
    else this.unloop(`mountEngine:${entityId}`, stopFade);
    return true;
  }

  mountEngineReset(entityId: Id): void {
    if (this.mountEngines.delete(entityId)) this.unloop(`mountEngine:${entityId}`, MOUNT_ENGINE.stopFade);
  }
}

export const audioEngine = new AudioEngine();
