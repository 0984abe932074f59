// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class MusicPlayer {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: MusicPlayer');
  }
}
export class MusicContextTracker {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: MusicContextTracker');
  }
}
