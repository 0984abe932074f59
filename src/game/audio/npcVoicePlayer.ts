import { clamp } from '../content/shared/numbers';
import { persistently } from '../files/persistently';
import { isPageHidden, onPageHiddenChange } from '../settings/pageHidden';
import { audioUnlock } from './audioUnlock';

/** Speech lies a little under the effects. */
const VOICE_FACTOR = 0.9;
/** A line that the browser would let begin only later than this is left out: its speaker has long been answered. */
const MOST_LATE_MS = 1000;

/** Speaks one line at a time, streamed apart from the other sounds. A line without a recording is silent. */
export class NpcVoicePlayer {
  private element: HTMLAudioElement | null = null;
  private enabled = true;
  private volume = 0.9;
  private playGain = 1;
  private distanceGain = 1;
  private wantedUntil = 0;

  /** Line id (`greeting__{npc}`, `quest__{quest}__offer`, `quest__{quest}__complete`, `yell__{slug}`) → address. */
  constructor(private readonly lines: ReadonlyMap<string, string>) {
    onPageHiddenChange(() => this.applyVolume());
  }

  play(lineId: string, { gain = 1 } = {}): void {
    const url = this.lines.get(lineId);
    if (!this.enabled || !url) return;
    this.stop();
    this.element ??= new Audio();
    this.element.src = url;
    this.playGain = gain;
    this.setDistanceGain(1);
    this.wantedUntil = performance.now() + MOST_LATE_MS;
    audioUnlock.play(this.element, () => performance.now() < this.wantedUntil);
  }

  stop(): void {
    this.wantedUntil = 0;
    if (!this.element) return;
    this.element.pause();
    this.element.currentTime = 0;
  }

  isPlaying(): boolean {
    if (!this.element) return false;
    // One whose file never came doesn't count as paused.
    const { paused, ended, error } = this.element;
    return !paused && !ended && !error;
  }

  setEnabled(on: boolean): void {
    this.enabled = on;
    if (!on) this.stop();
  }

  setVolume(volume: number): void {
    this.volume = clamp(volume, 0, 1);
    this.applyVolume();
  }

  setDistanceGain(gain: number): void {
    this.distanceGain = clamp(gain, 0, 1);
    this.applyVolume();
  }

  private applyVolume(): void {
    if (!this.element) return;
    const heard = isPageHidden() ? 0 : this.volume * VOICE_FACTOR * this.playGain * this.distanceGain;
    this.element.volume = clamp(heard, 0, 1);
    // An iPhone leaves the volume to its own keys, but can be told to be silent.
    this.element.muted = heard === 0;
  }
}

const recorded = new Map<string, string>();

/** Who talks to the player. */
export const npcVoicePlayer = new NpcVoicePlayer(recorded);
/** What is shouted has a voice of its own, so that it never cuts off who talks to the player. */
export const yellPlayer = new NpcVoicePlayer(recorded);

/** Which lines there are is asked for once the player stands in the world: until then nobody speaks. */
export async function fetchVoiceLines(): Promise<void> {
  const lines = await persistently(async (): Promise<Record<string, string>> => {
    const answer = await fetch('/audio/voice/lines.json');
    return answer.ok ? answer.json() : {};
  });
  for (const [file, mark] of Object.entries(lines))
    recorded.set(file.slice(file.indexOf('/') + 1), `/audio/voice/${file}.mp3?v=${mark}`);
}
