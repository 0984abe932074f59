// The start page loads this file: it may import neither the rules nor the tables of the world.
import { isPageHidden, onPageHiddenChange } from '../settings/pageHidden';
import { read, write } from '../settings/storage';
import { audioUnlock, newAudioContext } from './audioUnlock';
import { MusicStream } from './musicStream';
import { BOSS_TRACK, COMBAT_TRACKS, SOWFIELD_TRACKS, ZONE_TRACKS } from './musicTracks';

export type SowfieldTrack = keyof typeof SOWFIELD_TRACKS;

const COMPRESSOR = { threshold: -18, knee: 18, ratio: 2.2, attack: 0.015, release: 0.25 };
/** Takes back the third that the compressor adds, and 2 dB more, so that steps and voices stand out. */
const MASTER_LEVEL = 0.6;
const BOSS_LEVEL = 0.6;
const SOWFIELD_LEVEL = 0.5;
/** Under somebody who speaks. */
const STEPPED_BACK = 0.4;
const KEEPER_EVERY_MS = 1000;
/** Time constants in seconds: a fight cuts in, peace returns over three seconds. */
const FADE = { quick: 0.35, slow: 1, switch: 0.12, bossIn: 0.25, bossOut: 0.12, sowfield: 0.5 };

function buildGraph() {
  const ctx = newAudioContext();
  const output = new DynamicsCompressorNode(ctx, COMPRESSOR);
  const master = new GainNode(ctx, { gain: 0 });
  master.connect(output).connect(ctx.destination);
  return {
    ctx,
    output,
    master,
    zones: new Map<string, MusicStream>(),
    combat: COMBAT_TRACKS.map((track) => new MusicStream(ctx, track, master)),
    boss: new MusicStream(ctx, BOSS_TRACK, output),
    sowfield: Object.values(SOWFIELD_TRACKS).map((track) => new MusicStream(ctx, track, output)),
  };
}

/** Streams the music of the world in a context of its own, and fades from piece to piece. */
export class MusicPlayer {
  graph: ReturnType<typeof buildGraph> | null = null;
  enabled = read('qel_music') !== '0';
  private volume = 0.5;
  private menuPaused = false;
  private steppedBack = false;
  private zone = '';
  private combat = false;
  private combatIndex = -1;
  private bossActive = false;
  private sowfieldTrack: SowfieldTrack | null = null;

  /** Call it inside a click. */
  init(): void {
    if (this.graph) return;
    try {
      this.graph = buildGraph();
    } catch {
      return;
    }
    audioUnlock.resumeWhenAllowed(this.graph.ctx);
    setInterval(() => this.streamKeeper(), KEEPER_EVERY_MS);
    onPageHiddenChange(() => this.applyLevels());
    this.applyLevels();
  }

  setEnabled(on: boolean): void {
    this.enabled = on;
    write('qel_music', on ? '1' : '0');
    this.applyLevels();
  }

  setVolume(volume: number): void {
    this.volume = volume;
    this.applyLevels();
  }

  /** While somebody speaks. */
  stepBack(on: boolean): void {
    if (on === this.steppedBack) return;
    this.steppedBack = on;
    this.applyLevels();
  }

  pauseForMenu(): void {
    this.menuPaused = true;
    this.applyLevels();
  }

  resumeFromMenu(): void {
    this.menuPaused = false;
    this.applyLevels();
  }

  update(zone: string, combat: boolean): void {
    if (!this.graph || (zone === this.zone && combat === this.combat)) return;
    const { ctx, master, zones, combat: fights } = this.graph;
    if (combat && !this.combat) {
      this.combatIndex = Math.floor(Math.random() * fights.length);
      fights[this.combatIndex].rewindIfResting();
    }
    this.zone = zone;
    this.combat = combat;
    if (!combat && ZONE_TRACKS.has(zone) && !zones.has(zone)) zones.set(zone, new MusicStream(ctx, zone, master));
    for (const [key, stream] of zones) {
      if (key === zone && !combat) stream.fadeTo(1, FADE.slow);
      else stream.fadeTo(0, FADE.quick);
    }
    for (const [index, stream] of fights.entries()) {
      if (combat && index === this.combatIndex) stream.fadeTo(1, FADE.quick);
      else stream.fadeTo(0, FADE.slow);
    }
    this.streamKeeper();
  }

  setBossCombat(on: boolean): void {
    if (on === this.bossActive) return;
    this.bossActive = on;
    if (on) this.graph?.boss.rewindIfResting();
    this.applyLevels();
  }

  setSowfieldTrack(track: SowfieldTrack | null): void {
    if (track === this.sowfieldTrack) return;
    this.sowfieldTrack = track;
    this.applyLevels();
  }

  /** A dungeon's piece begins at its beginning. */
  resetForDungeonEntry(zone: string): void {
    const element = this.graph?.zones.get(zone)?.element;
    if (element) element.currentTime = 0;
  }

  private get audible(): boolean {
    return this.enabled && !this.menuPaused && this.volume > 0 && !isPageHidden();
  }

  private applyLevels(): void {
    if (!this.graph) return;
    const { ctx, master, boss, sowfield } = this.graph;
    const volume = this.audible ? this.volume * (this.steppedBack ? STEPPED_BACK : 1) : 0;
    // The boss has the stage to himself: two pieces in two keys are noise.
    master.gain.setTargetAtTime(this.bossActive ? 0 : MASTER_LEVEL * volume, ctx.currentTime, FADE.switch);
    const bossLevel = this.bossActive ? BOSS_LEVEL * volume : 0;
    boss.fadeTo(bossLevel, bossLevel > 0 ? FADE.bossIn : FADE.bossOut);
    const wanted = this.sowfieldTrack && SOWFIELD_TRACKS[this.sowfieldTrack];
    for (const stream of sowfield) stream.fadeTo(stream.track === wanted ? SOWFIELD_LEVEL * volume : 0, FADE.sowfield);
    this.streamKeeper();
  }

  private streamKeeper(): void {
    if (!this.graph) return;
    const { zones, combat, boss, sowfield } = this.graph;
    const { audible } = this;
    // Fetched before any fight, but after the piece that is to be heard now.
    const isPlaying = [...zones.values()].some(({ isFetched }) => isFetched);
    if (audible && isPlaying) for (const stream of combat) stream.ensureElement();
    for (const stream of [...zones.values(), ...combat, boss]) stream.keep(audible && stream.target > 0);
    // The stadium's two pieces run in step, and only their levels tell which is heard.
    for (const stream of sowfield) stream.keep(audible && this.sowfieldTrack !== null);
  }
}

export const musicPlayer = new MusicPlayer();
