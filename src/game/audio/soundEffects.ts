// Silent: the cues are not built yet.
import type { PlayOptions } from './audioEngine';

export class SoundEffects {
  feedbackEnabled = true;
  init(): void {}
  setVolume(_volume: number): void {}
  setFeedbackEnabled(on: boolean): void {
    this.feedbackEnabled = on;
  }
  play(_key: string, _options?: PlayOptions): void {}
  playFeedback(_key: string, _options?: PlayOptions): void {}
  gatherCast(_nodeType?: string): void {}
  gather(_nodeType: string): void {}
  gatherRareTier(_tier: string): void {}
  craftSuccess(_family: string): void {}
  bagOpen(): void {}
  bagClose(): void {}
  click(): void {}
  coin(): void {}
  levelUp(): void {}
  achievement(): void {}
  playerDeath(): void {}
  lootItem(): void {}
  questDone(): void {}
  readyCheck(): void {}
  weaponSheathe(): void {}
  weaponUnsheathe(): void {}
  whisper(): void {}
  sheep(): void {}
  error(): void {}
  duelChallenge(): void {}
  invitePrompt(): void {}
  partyInvite(): void {}
  duelCountdownTick(): void {}
  duelStart(): void {}
  duelEnd(): void {}
  fishCast(): void {}
  fishBite(): void {}
  fishReel(): void {}
  craftCast(): void {}
  masterwork(): void {}
  disenchant(): void {}
  salvage(): void {}
  enchant(): void {}
}

export const soundEffects = new SoundEffects();
