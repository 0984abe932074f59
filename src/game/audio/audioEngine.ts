// Silent: the sound graph is not built yet.
export interface PlayOptions {
  gain?: number;
  rate?: number;
  /** Seconds. */
  cooldown?: number;
  cooldownKey?: string;
  jitter?: boolean;
}

export class AudioEngine {
  init(): void {}
  setVolume(_volume: number): void {}
  setListener(_x: number, _y: number, _z: number, _fx: number, _fy: number, _fz: number): void {}
  preload(_key: string): void {}
  isBuffered(_key: string): boolean {
    return false;
  }
  hasVariants(_key: string): boolean {
    return false;
  }
  playAt(_key: string, _x: number, _y: number, _z: number, _options?: PlayOptions): boolean {
    return false;
  }
  playUi(_key: string, _options?: PlayOptions): void {}
  loop(_id: string, _key: string, _level: number, _x?: number, _y?: number, _z?: number, _maxDistance?: number): void {}
  unloop(_id: string, _fade?: number): void {}
}

export const audioEngine = new AudioEngine();
