// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// for nameplates and maps
export class TextSpriteCache {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: TextSpriteCache');
  }
}
