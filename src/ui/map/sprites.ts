// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function createMapSpriteCache(..._: any[]): any {
  throw new Error('not built: createMapSpriteCache');
}
export function readMapPalette(..._: any[]): any {
  throw new Error('not built: readMapPalette');
}
