// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function sharedVfxTextures(..._: any[]): any {
  throw new Error('not built: sharedVfxTextures');
}
