// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function fetchSfxPack(..._: any[]): any {
  throw new Error('not built: fetchSfxPack');
}
