// Silent: the voices are not built yet.
export class NpcVoicePlayer {
  play(_lineId: string, _options?: { gain?: number }): void {}
  stop(): void {}
  isPlaying(): boolean {
    return false;
  }
  setEnabled(_on: boolean): void {}
  setVolume(_volume: number): void {}
  setDistanceGain(_gain: number): void {}
}

export const npcVoicePlayer = new NpcVoicePlayer();
