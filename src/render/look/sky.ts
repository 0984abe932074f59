// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function createSkyDome(..._: any[]): any {
  throw new Error('not built: createSkyDome');
}
export function loadSkyTextures(..._: any[]): any {
  throw new Error('not built: loadSkyTextures');
}
