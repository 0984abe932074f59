// not built yet
import type { GameWorld } from '../sim/world/gameWorld';

export class MusicPlayer {
  enabled = true;
  init(): void {}
  pauseForMenu(): void {}
  resumeFromMenu(): void {}
  setEnabled(on: boolean): void {
    this.enabled = on;
  }
  setVolume(_volume: number): void {}
}
export const musicPlayer = new MusicPlayer();

export class MusicContextTracker {
  constructor(_player: MusicPlayer) {}
  update(_world: GameWorld, _now: number): void {}
}
